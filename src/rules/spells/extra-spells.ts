/** The spells that a class gains at each spell level besides its own choices: from domains, bloodlines, curses ... */

import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Domaines } from '../../store/domains';
import { findNumPou, isPouIn, listOf } from '../../text/id-lists';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { findNLSCla } from '../levels/class-levels';
import { optionBonus } from '../levels/favoured-class';
import { calcNivDomaine, calcNivLignage } from '../levels/feature-levels';
import { levelIn } from '../levels/level-in';

type Source = (c: Context, spellLevel: number, casterLevel: number) => string;

/** The kin of a first spell, which come with it. */
const besideFirstSpell: Readonly<Record<number, string>> = {
  [domainIds.purityDomain]: '1116,1115,1114,', // Protection from Chaos, Good and Law
  [domainIds.waterPatron]: '3070,', // Curse Water
};

/** Each domain, bloodline, mystery or patron has one spell a level; a few have several of the first. */
function spellOf(domain: number, spellLevel: number): string {
  const kin = spellLevel === 1 ? (besideFirstSpell[domain] ?? '') : '';
  return findNumPou(Domaines.getById(domain)?.sorts ?? '', spellLevel) + kin;
}

/** All of them, by their levels. */
export function spellsOfDomain(domain: number): string {
  return range(1, 9)
    .map((spellLevel) => spellOf(domain, spellLevel))
    .join('');
}

/** The domains that give a class spells; those of an inquisitor give none. */
function domainsOf({ record, character }: Context, classId: number): readonly number[] {
  if (classId === classIds.druid) return [record.domaine_dru];
  if (classId === classIds.cleric) return [record.domaine_pre1, record.domaine_pre2];
  return classId === classIds.paladin ? [character?.domaine_pal ?? 0] : [];
}

/** The domains that give a class this spell. */
export function domainsWith(c: Context, classId: number, spell: number): readonly number[] {
  return domainsOf(c, classId).filter((domain) => isPouIn(spellsOfDomain(domain), spell));
}

const ofDomains =
  (classId: number): Source =>
  (c, level) =>
    domainsOf(c, classId)
      .map((domain) => spellOf(domain, level))
      .join('');

/** Spells that a player chose with their levels: "1136_1/2609_2/". */
function chosenAt(choices: string, spellLevel: number): string {
  const chosen = choices.split('/').map((choice) => choice.split('_'));
  return listOf(chosen.filter(([, level]) => Number(level) === spellLevel).map(([spell]) => spell));
}

/** What an oracle's curse gives, with the level that it takes. */
const hauntings: readonly (readonly [spellLevel: number, curseLevel: number, spells: string])[] = [
  [0, 1, '1107,1100,'],
  [2, 5, '1195,1196,'],
  [5, 10, '1197,'],
  [7, 15, '1198,'],
];

function fromHaunting(c: Context, spellLevel: number, casterLevel: number): string {
  if (!c.owns(powerIds.haunted)) return '';
  const favoured = [raceIds.gnome, raceIds.halfling].map((race) =>
    Math.floor(optionBonus(c.record, classIds.oracle, race, powerIds.haunted) / 2),
  );
  const curseLevel = casterLevel + favoured[0] + favoured[1];
  return hauntings.map(([level, from, spells]) => (level === spellLevel && curseLevel >= from ? spells : '')).join('');
}

const RAGE_PROPHET_MYSTERY = 6016;
const CURE_SPELLS = 6026;
const INFLICT_SPELLS = 6027;
const cures = '2356,2363,2358,2360,2361,2362,2357,2359,';
const inflictions = '3066,3076,3086,3096,3102,3113,3124,3129,';

const ofOracles: Source = (c, spellLevel, casterLevel) => {
  const mystery = c.record.mystere_ora;
  const knowsMystery = calcNivDomaine(c, mystery) >= 2 * spellLevel;
  return [
    knowsMystery ? spellOf(mystery, spellLevel) : '',
    fromHaunting(c, spellLevel, casterLevel),
    c.owns(RAGE_PROPHET_MYSTERY) ? chosenAt(c.optionText('mystere_prophete_enrage'), spellLevel) : '',
    c.owns(CURE_SPELLS) ? findNumPou(cures, spellLevel) : '',
    c.owns(INFLICT_SPELLS) ? findNumPou(inflictions, spellLevel) : '',
  ].join('');
};

const ofWitches: Source = (c, spellLevel) => {
  return levelIn('witch', c.record) >= 2 * spellLevel ? spellOf(c.record.protecteur, spellLevel) : '';
};

const ARCANE_INVESTIGATION = 6145;

const ofBards: Source = (c, spellLevel) =>
  (c.owns(ARCANE_INVESTIGATION) ? chosenAt(c.optionText('investigation_magique'), spellLevel) : '') +
  (c.owns(powerIds.expandedRepertoire) ? chosenAt(c.optionText('repertoire_etendu'), spellLevel) : '');

const SUMMON_NATURES_ALLY = 2489;

/** By class: the caster level from which it gains those of a spell level, and the spells. */
const sources: Readonly<Record<number, { from: (spellLevel: number) => number; spells: Source }>> = {
  [classIds.druid]: {
    from: (level) => 2 * level - 1,
    spells: ofDomains(classIds.druid),
  },
  [classIds.sorcerer]: {
    from: (level) => 2 * level,
    spells: (c, level) =>
      calcNivLignage(c, c.record.lignage) >= 2 * level + 1 ? spellOf(c.record.lignage, level) : '',
  },
  [classIds.cleric]: {
    from: (level) => 2 * level - 1,
    spells: ofDomains(classIds.cleric),
  },
  [classIds.paladin]: {
    from: (level) => 3 * level + 1,
    spells: (c, level, casterLevel) => (level <= 4 ? ofDomains(classIds.paladin)(c, level, casterLevel) : ''),
  },
  [classIds.oracle]: { from: (level) => (level === 1 ? 1 : 2 * level), spells: ofOracles },
  [classIds.witch]: { from: (level) => 2 * level, spells: ofWitches },
  [classIds.hunter]: {
    from: (level) => 3 * level - 2,
    spells: (_, level) => (level >= 1 && level <= 6 ? `${SUMMON_NATURES_ALLY + level},` : ''), // Run: 2490-2495
  },
  [classIds.bard]: { from: () => 0, spells: ofBards },
};

export function sortsSupDom(
  c: Context,
  spellLevel: number,
  classId: number,
  casterLevel = findNLSCla(c.record, classId),
): string {
  const source = sources[classId];
  return source && casterLevel >= source.from(spellLevel) ? source.spells(c, spellLevel, casterLevel) : '';
}
