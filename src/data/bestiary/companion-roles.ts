import type { CreatureRow } from '../../model/creature-row';

/** They have no statistics of their own: these follow from the animal or form chosen, and from the character. */
const is = { vrai_monstre: false, carac_depend_du_perso: true, generique: false };

/** The records that companions are computed in. */
export const companionRoles: readonly CreatureRow[] = [
  { id: 1, nom_EN: 'Familiar', nom_FR: 'Familier', is: { ...is, type_base: 'creature magique' } },
  { id: 2, nom_EN: 'Animal Companion', nom_FR: 'Compagnon animal', is: { ...is, type_base: 'animal' } },
  { id: 3, nom_EN: 'Mount', nom_FR: 'Destrier', is: { ...is, type_base: 'animal' } },
];

export const eidolonRole: CreatureRow = {
  id: 4,
  nom_EN: 'Eidolon',
  nom_FR: 'Eidolon',
  is: { ...is, type_base: 'exterieur' },
};
