/*
 * Generates one trait row for each skill that a trait can be taken for, instead of writing the
 * rows by hand. Each row takes its id from a base number plus its place in the choice list, so
 * reordering that list would change existing ids.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always } from '../effects';
import { craftChoices, professionChoices, type SkillChoice, skillChoices } from '../skill-choices';

interface Trait {
  readonly race: number;
  readonly nom_EN: string;
  readonly nom_FR: string;
}

/** A trait for one skill. The wizard finds the choices by the French name of the trait. */
function forOneSkill({ race, nom_EN, nom_FR }: Trait, choice: Omit<SkillChoice, 'skill'>, own: Partial<PouvoirRow>) {
  // The id comes after own, so own can replace the names but not the id.
  return {
    type: 'trait racial',
    race_du_trait_racial2: race,
    nom_EN: `${nom_EN} [${choice.nom_EN}]`,
    nom_FR: `${nom_FR} [${choice.nom_FR}]`,
    ...own,
    id: choice.id,
  };
}

const academician: Trait = { race: 4, nom_EN: 'Academician', nom_FR: 'Érudit' };
const practicality: Trait = { race: 5, nom_EN: 'Practicality', nom_FR: 'Sens pratique' };
const heartOfTheFields: Trait = { race: 6, nom_EN: 'Heart of the Fields', nom_FR: 'Au cœur des champs' };

const knowledge = skillChoices.filter(({ skill }) => skill.startsWith('connaissances_'));
const trades = [...craftChoices, ...professionChoices];

/** Half the holder's level, which the rules work out. */
const halfLevel = { toujours_actif: true, utilisations_quotidiennes: true };

/**
 * The second trade gets 930 + 1 = 931 for Practicality and 983 + 1 = 984 for Heart of the Fields.
 * Soothsayer is added by hand because skillChoices filters it out.
 */
export const traitChoices: readonly PouvoirRow[] = [
  ...knowledge.map((choice, place) =>
    forOneSkill(academician, { ...choice, id: 890 + place }, always({ [`${choice.skill}_rac`]: 2 })),
  ),
  ...trades.map((choice, place) =>
    forOneSkill(practicality, { ...choice, id: 930 + place }, always({ [`${choice.skill}_rac`]: 2 })),
  ),
  ...trades.map((choice, place) => forOneSkill(heartOfTheFields, { ...choice, id: 983 + place }, halfLevel)),
  forOneSkill(
    heartOfTheFields,
    { id: 2505, nom_EN: 'Profession (soothsayer)', nom_FR: 'Profession (devin)' },
    halfLevel,
  ),
];
