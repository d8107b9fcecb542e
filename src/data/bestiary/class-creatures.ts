/** What class features and spells call up or turn into. Rules give them what follows from their master. */

import type { CreatureRow } from '../../model/creature-row';
import { undead } from './undead';
import { vermin } from './vermin';

/**
 * These flags are spread after the `is` group of a copied creature, so that they win over its own.
 * With the spreads the other way round, the copy would keep the flags of the bestiary entry.
 */
const called = { vrai_monstre: false, generique: false, conv_allies_nat: -1 };

/**
 * Takes the first row whose English name matches exactly, looking through the undead before the
 * vermin. It is called while the module loads, so renaming one of these creatures in the bestiary
 * makes the import throw.
 */
function like(name: string): CreatureRow {
  const row = [...undead, ...vermin].find(({ nom_EN }) => nom_EN === name);
  if (!row) throw new Error(`The bestiary has no ${name}`);
  return row;
}

/**
 * These are the very rows of the bestiary, so the entries below spread them into new objects
 * instead of changing them. Nested groups such as `fights` and `has` need their own spread, or a
 * single override would drop the rest of the group.
 */
const shadow = like('Shadow');
const mantis = like('Mantis, Giant');

/** A human corpse with the templates that make it walk. */
const raised: readonly (readonly [id: number, english: string, french: string, templates: string])[] = [
  [780, 'Skeleton', 'Squelette', 'squelette'],
  [781, 'Zombie', 'Zombi', 'zombi'],
  [782, 'Bloody Skeleton', 'Squelette sanglant', 'squelette_sanglant'],
  [783, 'Fast Zombie', 'Zombi rapide', 'zombi_rapide'],
  [784, 'Advanced Skeleton', 'Squelette évolué', 'squelette evoluee'],
  [785, 'Advanced Zombie', 'Zombi évolué', 'zombi evoluee'],
];

/**
 * In the copies the new id and names come after the spread, since they must replace those of the
 * source. The corpses share one set of abilities and differ by `templates`: 783 becomes "Fast
 * Zombie (Raise the Dead)" with `zombi_rapide`.
 */
export const classCreatures: readonly CreatureRow[] = [
  {
    id: 376,
    nom_EN: 'Centipede Swarm (Creeping Doom)',
    nom_FR: 'Nuée de mille-pattes (tempête de vermine)',
    is: { ...called, type_base: 'vermine', type_de_corps: 'vermineux', typ_taille: 2, FP_base: 4 },
    subtypes: 'nuee',
    abilities: [1, 19, 8, 0, 10, 2],
    body: { nbDVbase: 9, VD_esc_base: 30, espace_base: 10, allonge_base: 0 },
    attacks: [4713], // swarm 4d6
    fights: { bonus_croc_en_jambe: 99, distraction_base: true, poison_base: true, poison_code_base: '4713_83_C_0' },
    has: { dons_bonus: '1316,' },
    senses: { per_vib: 30 },
    skills: { perception_rac: 4 },
  },
  {
    ...shadow,
    id: 445,
    nom_EN: 'Summoned Shadow',
    nom_FR: 'Ombre convoquée',
    is: { ...shadow.is, ...called },
    // It makes no spawn, and channelled energy hardly turns it.
    fights: { ...shadow.fights, att_spe_base: '' },
    has: { ...shadow.has, resistance_a_la_canalisation_base: 4 },
  },
  ...raised.map(
    ([id, english, french, templates]): CreatureRow => ({
      id,
      nom_EN: `${english} (Raise the Dead)`,
      nom_FR: `${french} (relever les morts)`,
      is: { ...called, type_base: 'mort-vivant', alignement: 'NE' },
      templates,
      abilities: [15, 12, 0, 0, 10, 10],
    }),
  ),
  {
    ...mantis,
    id: 836,
    nom_EN: 'Giant Mantis (Mantis Form)',
    nom_FR: 'Mante géante (forme de mante)',
    is: { ...mantis.is, ...called, nomV_EN: '' },
    attacks: [3947, 3947], // a claw 1d6 for each sabre
    fights: { ...mantis.fights, etreinte_code_base: '3947' },
  },
];
