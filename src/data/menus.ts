import type { Row } from '../model/named-entry';
import type { Menu } from '../model/pick-list-entries';

/** The entries of the viewer's More menu; the id says which screen an entry opens. */
export const menus: readonly Row<Menu>[] = [
  { id: 1, nom_EN: 'Spells', nom_FR: 'Sorts', icone: 'resources/icons/sorts2.png' },
  { id: 2, nom_EN: 'Skills', nom_FR: 'Compétences', icone: 'resources/icons/anatomy.png' },
  { id: 3, nom_EN: 'Legends', nom_FR: 'Épopées', icone: 'resources/icons/legende.png' },
  { id: 4, nom_EN: 'Shortcut', nom_FR: 'Raccourcis', icone: 'resources/icons/star.png' },
  { id: 5, nom_EN: 'Notes', nom_FR: 'Notes', icone: 'resources/icons/quill.png' },
  {
    id: 6,
    nom_EN: 'Dice Formula Definition',
    nom_FR: 'Définition des formules de dés',
    icone: 'resources/icons/d20_NB.png',
  },
  { id: 7, nom_EN: 'Level Up', nom_FR: 'Passer un niveau', icone: 'resources/icons/up2red.png' },
  { id: 8, nom_EN: 'Animal Companion', nom_FR: 'Compagnon animal', icone: 'resources/icons/compAni.png' },
  { id: 9, nom_EN: 'Familiar', nom_FR: 'Familier', icone: 'resources/icons/familier.png' },
  { id: 10, nom_EN: 'Mount', nom_FR: 'Destrier', icone: 'resources/icons/destrier.png' },
  { id: 11, nom_EN: 'Options', nom_FR: 'Options', icone: 'resources/icons/setting_dragon.png' },
  {
    id: 12,
    nom_EN: 'Character Management',
    nom_FR: 'Gestion du personnage',
    icone: 'resources/icons/frankenstein-creature.png',
  },
  {
    id: 13,
    nom_EN: 'Items Saves',
    nom_FR: 'Jets de sauvegarde des objets',
    icone: 'resources/icons/fairy-wand.png',
  },
  { id: 14, nom_EN: 'Eidolon', nom_FR: 'Eidolon', icone: 'resources/icons/eidolon.png' },
  {
    id: 15,
    nom_EN: 'Export Character Code',
    nom_FR: 'Exporter le code du personnage',
    icone: 'resources/icons/duality.png',
  },
];

/** For bards who have learned one. */
export const masterpiecesMenu: Row<Menu> = {
  id: 16,
  nom_EN: 'Masterpieces',
  nom_FR: "Chefs-d'œuvre",
  icone: 'resources/icons/masterpieces.png',
};
