/*
 * Supplies the fixed choices that the app offers, as plain rows with an id and a name in English
 * and in French. Nothing is computed here: other code picks a row by its id and reads the name in
 * the language it needs. Ids are unique within a list and start again at 1 in the next, so an id
 * means nothing without its list. The places are the exception: 0 for carriedNowhere, 1 to 5 for
 * fixedPlaces and 6 to 10 for namedPlaces form one range, so the three can be joined without a
 * clash.
 */
import type { Row } from '../model/named-entry';
import type { Entrepot, ProprieteOption, TypAtt, TypeDePou } from '../model/pick-list-entries';

/**
 * Ids 1 to 3 are melee, 4 and 5 are at a distance, and 6 stands for natural attacks alone. A
 * double weapon has its own id, 3, and is not a case of 2, two weapons. The same number means
 * something else in another list: 2 is 'Feats' in powerTypes.
 */
export const attackTypes: readonly Row<TypAtt>[] = [
  { id: 1, nom_EN: 'Melee - 1 weapon', nom_FR: 'Corps-à-corps - 1 arme' },
  { id: 2, nom_EN: 'Melee - 2 weapons', nom_FR: 'Corps-à-corps - 2 armes' },
  { id: 3, nom_EN: 'Melee - Double Weapon', nom_FR: 'Corps-à-corps - arme double' },
  { id: 4, nom_EN: 'Distance - 1 weapon', nom_FR: 'Distance - 1 arme' },
  { id: 5, nom_EN: 'Distance - 2 weapons', nom_FR: 'Distance - 2 armes' },
  { id: 6, nom_EN: 'Natural Attacks Only', nom_FR: 'Armes naturelles uniquement' },
];

/** The kinds of power that lists can be narrowed to. */
export const powerTypes: readonly Row<TypeDePou>[] = [
  { id: 1, nom_EN: 'Spells', nom_FR: 'Sorts' },
  { id: 2, nom_EN: 'Feats', nom_FR: 'Dons' },
  { id: 3, nom_EN: 'Item Effects', nom_FR: "Pouvoirs d'objet" },
  { id: 4, nom_EN: 'Class Features', nom_FR: 'Pouvoirs de classe' },
  { id: 5, nom_EN: 'Conditions', nom_FR: 'États' },
  { id: 6, nom_EN: 'Fighting Options', nom_FR: 'Options de combat' },
  { id: 7, nom_EN: 'All', nom_FR: 'Tous' },
  { id: 8, nom_EN: 'Afflictions', nom_FR: 'Afflictions' },
  { id: 9, nom_EN: 'Monster Abilities', nom_FR: 'Pouvoirs de monstre' },
  { id: 10, nom_EN: 'Others', nom_FR: 'Autres' },
];

/** Places that are the same for every character. */
export const fixedPlaces: readonly Row<Entrepot>[] = [
  { id: 1, nom_EN: 'Backpack', nom_FR: 'Sac à dos', codeEnt: 'sac_a_dos' },
  { id: 2, nom_EN: 'Back', nom_FR: 'Dos', codeEnt: 'dos' },
  { id: 3, nom_EN: 'Belt', nom_FR: 'Ceinture', codeEnt: 'ceinture' },
  { id: 4, nom_EN: 'Boots', nom_FR: 'Bottes', codeEnt: 'bottes' },
  { id: 5, nom_EN: 'Mount', nom_FR: 'Monture', codeEnt: 'monture' },
];

/** Places that the player names; until a character is open they have these names. */
export const namedPlaces: readonly Row<Entrepot>[] = [
  { id: 6, nom_EN: 'Store #1', nom_FR: 'Entrepôt #1', codeEnt: 'entrepot1' },
  { id: 7, nom_EN: 'Store #2', nom_FR: 'Entrepôt #2', codeEnt: 'entrepot2' },
  { id: 8, nom_EN: 'Store #3', nom_FR: 'Entrepôt #3', codeEnt: 'entrepot3' },
  { id: 9, nom_EN: 'Store #4', nom_FR: 'Entrepôt #4', codeEnt: 'entrepot4' },
  { id: 10, nom_EN: 'Store #5', nom_FR: 'Entrepôt #5', codeEnt: 'entrepot5' },
];

/**
 * Kept out of both lists of places, so that code which goes through them does not meet it. Its id
 * is 0, which counts as false in a condition: test for undefined rather than for truth to tell it
 * from a missing place. It also has no codeEnt.
 */
export const carriedNowhere: Row<Entrepot> = { id: 0, nom_EN: 'Not carried', nom_FR: 'Non transporté' };

/** Grades of fortification. */
export const fortifications: readonly Row<ProprieteOption>[] = [
  { id: 1, nom_EN: 'Light', nom_FR: 'Légère', bonus: 1 },
  { id: 2, nom_EN: 'Moderate', nom_FR: 'Intermédiaire', bonus: 3 },
  { id: 3, nom_EN: 'Heavy', nom_FR: 'Lourde', bonus: 5 },
];

/** Grades of abilities such as shadow and energy resistance, which cost gold pieces and no bonus. */
export const grades: readonly Row<ProprieteOption>[] = [
  { id: 1, nom_EN: 'Normal', nom_FR: 'Normale' },
  { id: 2, nom_EN: 'Improved', nom_FR: 'Supérieure' },
  { id: 3, nom_EN: 'Greater', nom_FR: 'Suprême' },
];

/** Spell resistance that armour can give. */
export const spellResistances: readonly Row<ProprieteOption>[] = [
  { id: 1, nom_EN: '13', nom_FR: '13', bonus: 2 },
  { id: 2, nom_EN: '15', nom_FR: '15', bonus: 3 },
  { id: 3, nom_EN: '17', nom_FR: '17', bonus: 4 },
  { id: 4, nom_EN: '19', nom_FR: '19', bonus: 5 },
];
