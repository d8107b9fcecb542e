/** What a master can teach an animal companion, a mount or an eidolon. */

import type { AlliesPer } from '../../model/allies-per';
import type { Competence } from '../../model/competence';
import { classIds } from '../../model/ids/classes';
import { raceIds } from '../../model/ids/races';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import type { SlotName } from '../../model/tables/creature-slots';
import { skillIds } from '../../model/tables/skills-list';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { modCar } from '../context';
import { optionBonus } from '../levels/favoured-class';
import { calcVarCompAni, type GrowingKind } from './progression';

export const slotOfKind = {
  compAni: 'compagnon_animal',
  destrier: 'destrier',
  eidolon: 'eidolon',
} as const satisfies Record<GrowingKind, SlotName>;

/** What its slot keeps of it. Eidolons have neither tricks nor archetypes. */
export interface Training {
  /** Entered hit points; 0 for the average. */
  pvAut: number;
  nom: string;
  /** A digit for each ability: how often it was increased. */
  bonusCarac: string;
  dons: string;
  competences: string;
  archetype: number;
  /** Tricks learnt by training, and those that come with its level. */
  tours: string;
  tours_sup: string;
}

type Fields = Record<string, unknown>;

export function trainingOf(allies: AlliesPer, kind: GrowingKind): Training {
  const fields: Fields = allies;
  const read = (field: keyof Training) => fields[`${slotOfKind[kind]}_${field}`];
  const text = (field: keyof Training) => String(read(field) ?? '');
  return {
    pvAut: Number(read('pvAut')),
    nom: text('nom'),
    bonusCarac: text('bonusCarac'),
    dons: text('dons'),
    competences: text('competences'),
    archetype: Number(read('archetype') ?? 0),
    tours: text('tours'),
    tours_sup: text('tours_sup'),
  };
}

export function train(allies: AlliesPer, kind: GrowingKind, training: Partial<Training>): void {
  const fields: Fields = allies;
  for (const [field, value] of Object.entries(training)) {
    const name = `${slotOfKind[kind]}_${field}`;
    if (name in fields) fields[name] = value;
  }
}

// Skills

const pointsOfKind: Readonly<Record<GrowingKind, number>> = { compAni: 2, destrier: 2, eidolon: 6 };

const { druid, ranger, summoner } = classIds;
const { halfElf, halfling, human } = raceIds;

/** Skill points that masters of some races and classes add. */
const favoured: Readonly<Record<GrowingKind, (master: Perso) => number>> = {
  compAni: (master) =>
    optionBonus(master, ranger, human, 'pcCompAni') +
    optionBonus(master, ranger, halfElf) +
    (master.domaine_dru === 0 ? optionBonus(master, druid, halfElf) : 0),
  destrier: () => 0,
  eidolon: (master) => optionBonus(master, summoner, human, 'pcEidolon') + optionBonus(master, summoner, halfling),
};

export function skillPoints(master: Perso, kind: GrowingKind, intelligence: number): number {
  const perDie = Math.max(1, pointsOfKind[kind] + modCar(intelligence));
  return calcVarCompAni(master, kind, 'DV') * perDie + favoured[kind](master);
}

/** Class skills of every eidolon. Its summoner chooses four more. */
export function isClassSkillOfEidolons({ id, nom_FR }: Competence): boolean {
  return (
    [
      skillIds.bluff,
      skillIds.connaissances_plans,
      skillIds.perception,
      skillIds.psychologie,
      skillIds.discretion,
      skillIds.vol,
    ].includes(id) || nom_FR.startsWith('Artisanat')
  );
}

// Feats and tricks

export function featsAllowed(master: Perso, kind: GrowingKind): number {
  return Math.floor((calcVarCompAni(master, kind, 'DV') + 1) / 2);
}

const TEACHES_HUNTERS_TRICKS = 4746;

/** The tricks that a character can teach an animal. */
export function tricksFor(master: Perso): Pouvoir[] {
  const kinds = isPouIn(master.pouvoirs_du_perso, TEACHES_HUNTERS_TRICKS) ? ['tour', 'astuce du chasseur'] : ['tour'];
  return Pouvoirs.where(({ type }) => kinds.includes(type));
}
