/** Saving throws: reflexes (`Ref`), fortitude (`Vig`) and will (`Vol`), or all three. */

import { powerIds } from '../../model/ids/powers';
import { contextOf } from '../character-context';
import { domainLevel } from '../levels/level-in';
import { type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, endsWithMark, ifChosen, part, penalty } from '../tables/entries';
import { hasShield, inLightArmour, shieldBonus } from './worn';

const PROTECTION_DOMAIN = 27;
const RESISTANT_TOUCH = 3754;

type NumberRule = BonusRule<number>;

const charisma: NumberRule = (c) => Math.max(0, c.modifier('charisme'));

bonus('JS_sac', {
  5606: charisma, // Bestow Grace
});

bonus('JS_mal', {
  2385: (c, given) => (c.record.type === 'mort-vivant' ? (amount(given) === 0 ? 1 : 2) : 0), // Desecrate
  4656: (c, given) => (c.record.type === 'mort-vivant' ? amount(given) : 0), // Bolster [Effect]
});

const robeOfTheArchmagi: NumberRule = (c, given) => (c.record.nls_profane_max > 0 ? 4 : amount(given));

bonus('JS_res', {
  2109: robeOfTheArchmagi, // Robe of the Archmagi [White]
  2110: robeOfTheArchmagi, // Robe of the Archmagi [Gray]
  2111: robeOfTheArchmagi, // Robe of the Archmagi [Black]
  1182: ifChosen(5, 1), // Polypurpose Panacea
  5739: (_, given) => Math.min(5, Math.floor(amount(given) / 4)), // Wrathful Mantle
  // Resistance: whoever lends it goes without it for that time.
  3753: (c) =>
    c.has(RESISTANT_TOUCH) && c.variable(RESISTANT_TOUCH).endsWith('1')
      ? 0
      : 1 + Math.floor(domainLevel(c, PROTECTION_DOMAIN) / 5),
  3754: (_, given) => (endsWithMark(given, '1') ? 0 : part(given, 1)), // Resistant Touch
});

bonus('JS_aut', {
  ...each([24, 5072, 5338], charisma),
  1304: (c, given) => penalty(given) - c.record.niveaux_negatifs_sup, // Negative levels
  2621: (c, given) => (c.record.type === 'mort-vivant' ? (amount(given) === 0 ? -1 : -2) : 0), // Consecrate
  7209: (c) => -2 * c.heroPoints, // Malediction
  3094: ifChosen(0, 0, -1), // Prayer
  2918: ifChosen(6, -4), // Bestow Curse
  7937: ifChosen(6, -2), // Disfiguring Touch
  4513: (_, given) => Math.min(4, amount(given)), // Feed
  // Skilled Rider [Mount]
  6607: (c) => {
    const rider = contextOf(c.master);
    return !c.isCharacter && rider.owns(powerIds.skilledRider) ? Math.max(0, rider.modifier('charisme')) : 0;
  },
  3722: (_, given) => (endsWithMark(given, '1') ? part(given, 1) : 0 - part(given, 1)), // Vision of Madness
});

bonus('JS_Ref_comp', {
  4089: (c) => (!hasShield(c) && inLightArmour(c) ? 2 : 0), // Grace
});

bonus('JS_Ref_aut', {
  6488: (c) => shieldBonus(c), // Shield Ward
});

/** A cavalier of the Sword keeps one save better while true to the alignment chosen: "LN_1". */
const byMyHonour =
  (save: number): NumberRule =>
  (c) =>
    c.optionText('ordCav_epee') === `${c.record.alignement_temp}_${save}` ? 2 : 0;

bonus('JS_Vig_mor', { 4964: byMyHonour(0) }); // By My Honor
bonus('JS_Ref_mor', { 4964: byMyHonour(1) }); // By My Honor
bonus('JS_Vol_mor', {
  4964: byMyHonour(2), // By My Honor
  3: (c) => (c.owns(powerIds.mightyRage) ? 4 : c.owns(powerIds.greaterRage) ? 3 : 2), // Rage
  7576: (c, _, id) => (Number(c.variable(id)) === 3 ? 2 : 0), // Andoren Falconry [Effect]
});
