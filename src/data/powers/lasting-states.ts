import type { PouvoirRow } from '../../model/pouvoir';
import { always } from './effects';
import { onAttacks, powers } from './features';

/** Lasting harm, age and other states of a creature or of what it holds. */
export const lastingStates: readonly PouvoirRow[] = [
  ...powers({ type: 'etat', activation_utile: true, variable_a_entrer: 'var' }, [
    { id: 4235, nom_EN: 'Ability Drain [Strength]', nom_FR: 'Diminution permanente [Force]', activation_utile: true },
    {
      id: 4236,
      nom_EN: 'Ability Drain [Dexterity]',
      nom_FR: 'Diminution permanente [Dextérité]',
      activation_utile: true,
    },
    {
      id: 4237,
      nom_EN: 'Ability Drain [Constitution]',
      nom_FR: 'Diminution permanente [Constitution]',
      activation_utile: true,
    },
    {
      id: 4238,
      nom_EN: 'Ability Drain [Intelligence]',
      nom_FR: 'Diminution permanente [Intelligence]',
      activation_utile: true,
    },
    { id: 4239, nom_EN: 'Ability Drain [Wisdom]', nom_FR: 'Diminution permanente [Sagesse]', activation_utile: true },
    {
      id: 4240,
      nom_EN: 'Ability Drain [Charisma]',
      nom_FR: 'Diminution permanente [Charisme]',
      activation_utile: true,
    },
  ]),
  ...powers({ type: 'etat' }, [
    {
      id: 4228,
      nom_EN: 'Raised Ability',
      nom_FR: 'Caractéristique augmentée',
      activation_utile: true,
      variable_a_entrer: 'carac',
    },
    {
      id: 8137,
      nom_EN: 'Lasting Improvement',
      nom_FR: 'Amélioration durable',
      activation_utile: true,
      variable_a_entrer: 'phy',
    },
    { id: 2819, nom_EN: 'Broken', nom_FR: 'Cassé', ...onAttacks },
    {
      id: 4378,
      nom_EN: 'Middle Age',
      nom_FR: 'Âge mûr',
      ...always({ intelligence_aut: 1, sagesse_aut: 1, charisme_aut: 1 }),
    },
    {
      id: 4379,
      nom_EN: 'Old',
      nom_FR: 'Grand âge',
      ...always({ intelligence_aut: 2, sagesse_aut: 2, charisme_aut: 2 }),
    },
    {
      id: 4380,
      nom_EN: 'Venerable',
      nom_FR: 'Âge vénérable',
      ...always({ intelligence_aut: 3, sagesse_aut: 3, charisme_aut: 3 }),
    },
  ]),
];
