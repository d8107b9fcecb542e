/** Bloodlines of sorcerers, and the familiars and bonded objects of arcane casters. */

import { classIds } from '../../../model/ids/classes';
import { domainIds } from '../../../model/ids/domains';
import { powerIds } from '../../../model/ids/powers';
import { Competences_leveling } from '../../../store/skills';
import { range } from '../../../text/sequences';
import { powersIn } from '../../powers-in';
import { choicesOf } from '../../texts/choices';
import type { NewLevel } from '../new-level';
import { aboutDomain, aboutPower } from './about';
import { allOf } from './domains';
import { add, inPlaceOf, remove } from './features';
import { byParameter, textsWithValues } from './offers';
import { type Answer, ask, type ClassOption, type Offer } from './option';

/**
 * The class is tested as well, because the same bloodline chosen for another class brings neither
 * the skill nor the bond.
 */
const isArcaneSorcerer = ({ record }: NewLevel, bloodline: Answer) =>
  bloodline === domainIds.arcaneBloodline && record.classe === classIds.sorcerer;

const bond = (offer: Offer) => ask('lev3_magOpt', 'Arcane Bond', offer, { look: 'radio', panel: 'lev3_pacteMag' });
/**
 * The values "Familier" and "Objet" are compared literally in bondPower and arcaneBond, so they
 * have to change together.
 */
const bonds = textsWithValues({ Familiar: 'Familier', 'Bonded Object': 'Objet' });

const bondPower = (chosen: Answer) =>
  chosen === 'Familier' ? powerIds.arcaneBondWithFamiliar : powerIds.arcaneBondWithObject;

/**
 * The prefix is sought in the French name whatever language is shown; only the resulting choices
 * follow the language of the player.
 */
const knowledge: Offer = ({ language }) =>
  choicesOf(
    Competences_leveling.where(({ nomCS_FR }) => nomCS_FR.startsWith('Connaissances (')),
    language,
  );

const BLOODLINE = 15;

/** The arcane bloodline asks for a knowledge skill and an arcane bond. */
export const bloodline: ClassOption = {
  features: [BLOODLINE],
  questions: [
    ask('lev3_lignage', 'Bloodline', allOf('lignage'), { event: 'changeLignage', about: aboutDomain }),
    ask('lev3_compOptLignage', 'Skill', (level, answers) =>
      isArcaneSorcerer(level, answers[0]) ? knowledge(level, answers) : [],
    ),
    bond((level, answers) => (isArcaneSorcerer(level, answers[0]) ? bonds(level, answers) : [])),
  ],
  take(level, [chosen, skill, bondChosen]) {
    level.record.lignage = Number(chosen);
    // For everyone else the bloodline id is all that is kept, and the general feature stays in the
    // list.
    if (!isArcaneSorcerer(level, chosen)) return;
    add(level, bondPower(bondChosen));
    remove(level, BLOODLINE);
    // The field is overwritten, not extended, so a changed answer leaves no earlier skill behind.
    level.record.comp_cla_plus = `${skill},`;
  },
};

const ARCANE_BOND = 18;

export const arcaneBond: ClassOption = {
  features: [ARCANE_BOND],
  // Bards only have it from archetypes that bind an object.
  questions: [
    bond((level, answers) =>
      bonds(level, answers).filter(({ value }) => value === 'Objet' || level.record.classe !== classIds.bard),
    ),
  ],
  take(level, [chosen]) {
    add(level, bondPower(chosen));
    remove(level, ARCANE_BOND);
    // False is written too, so going from a familiar to an object clears the flag.
    level.record.magicien_fam = chosen === 'Familier';
  },
};

const BLOOD_OF_DRAGONS = 4065;

/** A draconic sorcerer has the dragon in the blood already. */
function dragonBloods({ character }: NewLevel): number[] {
  // Powers and draconic bloodlines are matched by position, so both id ranges have to run in the
  // same order. The third draconic bloodline has distance 2 and gets the third power. A distance
  // that falls outside the range, as with no bloodline, finds nothing, and the whole range is
  // offered.
  const all = range(powerIds.firstBloodOfDragons, 4075);
  const own = all[(character?.lignage ?? 0) - domainIds.firstDraconicBloodline];
  return own ? [own] : all;
}

export const bloodOfDragons: ClassOption = {
  features: [BLOOD_OF_DRAGONS],
  questions: [
    ask('lev3_sangDesDragons', 'Blood of Dragons', (level) => byParameter(powersIn(dragonBloods(level)), level), {
      about: aboutPower,
    }),
  ],
  take: inPlaceOf(BLOOD_OF_DRAGONS),
};
