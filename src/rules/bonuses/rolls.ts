/**
 * Powers that help or hinder several kinds of rolls alike: attacks, damage, saving throws, skills, casting. Their bonus
 * stands in the table of the first field.
 */

import { bonus } from '../tables/bonuses';
import { amount, ifChosen, part, penalty } from '../tables/entries';
import { beyond, highest } from '../tables/stacking';
import { evilEye } from './armour-and-saves';
import { alsoTo, asIn, ifEntered, type NumberField, type NumberRule, toAll } from './shared-rows';

alsoTo('JS_aut', {
  1304: ['attaque_aut', 'comp_glob_aut', 'NLS_RM', 'DMD_aut', 'initiative_aut'], // Negative levels
  2621: ['attaque_aut', 'degats_aut'], // Consecrate
  2918: ['attaque_aut', 'comp_glob_aut'], // Bestow Curse
  3094: ['attaque_aut', 'degats_aut', 'comp_glob_aut'], // Prayer, for enemies
  4513: ['attaque_aut', 'comp_glob_aut'], // Feed
  5725: ['attaque_aut'], // Coward's Lament
  7209: ['attaque_aut', 'comp_glob_aut'], // Malediction
  7937: ['attaque_aut'], // Disfiguring Touch
});

bonus('PV', { 1304: (...creature) => 5 * asIn('JS_aut')(...creature) }); // Negative levels

alsoTo('JS_mal', {
  2385: ['attaque_mal', 'degats_mal'], // Desecrate
  4656: ['attaque_mal'], // Bolster [Effect]
});

alsoTo('test_de_carac', {
  4982: ['attaque_comp', 'degats_comp', 'JS_comp', 'comp_glob_com'], // Moment of Triumph
});

alsoTo('test_de_force', {
  3726: ['escalade', 'natation'], // Might of the Gods
});

alsoTo('CA_esq', {
  866: ['attaque_aut'], // Haste
  4457: ['attaque_aut'], // Rain of Blows (Battle Dance)
  5630: ['attaque_aut'], // Blessing of Fervor
  7959: ['attaque_mor', 'degats_mor', 'acrobaties_mor'], // Dance of a Hundred Cuts
  7960: ['attaque_mor', 'degats_mor', 'acrobaties_mor'], // Dance of a Thousand Cuts
});

alsoTo('CA_aut', {
  6616: ['attaque_mor', 'degats_mor'], // Power of Faith
});

toAll(['attaque_cha', 'degats_cha', 'JS_cha', 'comp_glob_cha'], {
  3094: (_, given) => (amount(given) === 0 ? 1 : 0), // Prayer, for allies
});

toAll(['attaque_cha', 'JS_cha', 'comp_glob_cha', 'test_de_carac_cha'], {
  6525: ifChosen(0, 2), // Foretell, for allies
});
toAll(['attaque_aut', 'JS_aut', 'comp_glob_aut', 'test_de_carac'], {
  6525: ifChosen(0, 0, -2), // Foretell, for enemies
});
toAll(['concentration', 'NLS_RM'], {
  6163: (_, given) => amount(given), // Dweomercraft
  6525: ifChosen(0, 2, -2), // Foretell
});

const divinePower = (given: number | '') => Math.min(6, Math.floor(amount(given) / 3));

/** Beside the luck that helps all skills or checks. */
const furtherLuck =
  (general: NumberField): NumberRule =>
  (c, given) =>
    beyond(divinePower(given), highest(c.active, general));

toAll(['attaque_cha', 'degats_cha'], { 2650: (_, given) => divinePower(given) }); // Divine Power
toAll(['escalade', 'natation'], { 2650: furtherLuck('comp_glob_cha') }); // Divine Power
toAll(['test_de_force'], { 2650: furtherLuck('test_de_carac_cha') }); // Divine Power

toAll(['attaque_aut', 'degats_aut'], {
  6128: (_, given) => penalty(given), // Satire
});

const charisma: NumberRule = (c) => Math.max(0, c.modifier('charisme'));

toAll(['JS_Vol_aut', 'test_de_sagesse', 'perception', 'premiers_secours', 'psychologie', 'survie'], {
  5073: charisma, // Guiding Star
});
toAll(['JS_Vol_aut'], {
  7736: charisma, // Pure of Mind
});

// One kind of roll is chosen

/** Blessing of the Harrow: what each suit helps. */
const suits: readonly (readonly NumberField[])[] = [
  ['attaque_int', 'comp_glob_com'],
  ['CA_int'],
  ['degats_aut'],
  ['JS_comp', 'comp_glob_int'],
  ['JS_int'],
  ['NLS_pui', 'concentration'],
];

for (const [suit, fields] of suits.entries()) toAll(fields, { 7595: ifEntered(suit, 1) }); // Blessing of the Harrow [Effect]

/** "5/2" helps one kind of roll by 5 and hinders the others as much. */
const visionOfMadness =
  (choice: number): NumberRule =>
  (_, given) =>
    String(given).endsWith(`${choice}`) ? part(given, 1) : 0 - part(given, 1);

toAll(['attaque_aut'], {
  3722: visionOfMadness(0), // Vision of Madness
  5207: evilEye(2), // Evil Eye
});
toAll(['comp_glob_aut'], {
  3722: visionOfMadness(2), // Vision of Madness
  5207: evilEye(4), // Evil Eye
});
