/** Talents of rogues. Some bring a spell, a weapon or a feat; the feat is chosen with the other bonus feats. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import { Sorts } from '../../../store/power-lists';
import { findNivArch, findNivCla } from '../../levels/class-levels';
import { choicesOf } from '../../texts/choices';
import type { NewLevel } from '../new-level';
import { aboutPower as about } from './about';
import { add, inPlaceOf, isGained } from './features';
import { learn, variantOf } from './learnable';
import { ask, type ClassOption, type Details, type Offer } from './option';

/**
 * Offers the rogue talents open at a new level and writes the one chosen, with what it brings. The
 * talent is always the first answer, and the later questions read it: the two magic talents open
 * spells of level 0 or 1, WEAPON_TRAINING opens weapons, and any other talent opens neither. The
 * follow-up questions and their keep are exported as a pair, so they expect answers in the order
 * talent, spell, weapon.
 */
const TALENT = 3992;
const MASTER_TALENT = 3993;
const TALENT_OF_CLASS = 4209;

/**
 * A level with TALENT never opens master talents. With TALENT_OF_CLASS they need rogue level 10,
 * so 9 is too low; with neither feature the answer is true.
 */
function mayMaster(level: NewLevel): boolean {
  if (isGained(level, TALENT)) return false;
  return !isGained(level, TALENT_OF_CLASS) || findNivCla(level.character, classIds.rogue) >= 10;
}

const WEAPON_TRAINING = 4012;

const SWASHBUCKLER = 75;

const talents = learn({
  belongs: (power, level) =>
    power.type === 'talent de roublard' && (!power.talent_de_maitre_roublard || mayMaster(level)),
  hasConditions: true,
  ofFeats: 'talents',
  times: ({ id }, { character }) => (id === powerIds.combatTrick && findNivArch(character, SWASHBUCKLER) > 0 ? 2 : 1),
});

const spellLevels: Readonly<Record<number, number>> = { [powerIds.minorMagic]: 0, [powerIds.majorMagic]: 1 };

const spells: Offer = ({ language }, [talent]) => {
  // Without a talent the index becomes NaN, which finds nothing and leads to an empty list.
  const spellLevel = spellLevels[Number(talent)];
  // Compared with undefined because 0 is a real spell level: a truth test would lose the spells of
  // minor magic.
  return spellLevel === undefined
    ? []
    : choicesOf(
        Sorts.records.filter(({ Ens }) => Ens === spellLevel),
        language,
      );
};

const weapons: Offer = (level, [talent]) =>
  talent === WEAPON_TRAINING ? learn({ belongs: variantOf(powerIds.weaponFocus) })(level, []) : [];

export const detailsOfTalents: Details = {
  questions: [
    ask('lev3_talRoubSpell', 'Spell', spells, { about }),
    ask('lev3_talRoubArmePred', 'Weapon Focus', weapons),
  ],
  // Spells are offered for two talents only, so one that is not minor magic must belong to major
  // magic.
  keep(level, [talent, spell, weapon]) {
    add(level, weapon);
    if (spell !== undefined) {
      Object.assign(level.record, {
        [talent === powerIds.minorMagic ? 'talRoubMagMin' : 'talRoubMagMaj']: String(spell),
      });
    }
  },
};

const features = [TALENT, MASTER_TALENT, TALENT_OF_CLASS];

export const rogueTalent: ClassOption = {
  features,
  questions: [
    ask('lev3_talentderoub', 'Rogue Talent', talents, { event: 'changeRogueTalent', about }),
    ...detailsOfTalents.questions,
  ],
  take(level, answers) {
    inPlaceOf(...features)(level, [answers[0]]);
    detailsOfTalents.keep(level, answers);
  },
};
