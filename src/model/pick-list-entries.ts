/** Catalogue records that are little more than a name: entries of menus and pick lists. */

import { flag, int, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry } from './named-entry';

/** An entry of the viewer's More menu, with its picture. */
export const Menu = recordType('Menu', { ...namedEntry, icone: text() });
export type Menu = InstanceType<typeof Menu>;

export const TypeDePou = recordType('TypeDePou', namedEntry);
export type TypeDePou = InstanceType<typeof TypeDePou>;

export const TypeDObjet = recordType('TypeDObjet', namedEntry);
export type TypeDObjet = InstanceType<typeof TypeDObjet>;

/** A creature type or subtype. */
export const TypeDeMonstre = recordType('TypeDeMonstre', namedEntry);
export type TypeDeMonstre = InstanceType<typeof TypeDeMonstre>;

/** How an attack option attacks: with one weapon, with two, at a distance ... */
export const TypAtt = recordType('TypAtt', namedEntry);
export type TypAtt = InstanceType<typeof TypAtt>;

/** A place for things; `codeEnt` is the field that holds them. */
export const Entrepot = recordType('Entrepot', { ...namedEntry, codeEnt: text() });
export type Entrepot = InstanceType<typeof Entrepot>;

/** A grade of an item's special ability, with what it adds to the item's bonus. */
export const ProprieteOption = recordType('ProprieteOption', { ...namedEntry, bonus: int() });
export type ProprieteOption = InstanceType<typeof ProprieteOption>;

/** A region of origin. */
export const Region = recordType('Region', namedEntry);
export type Region = InstanceType<typeof Region>;

/** `nom_lic` marks a language that no picker offers; a character may still speak it. */
export const Langue = recordType('Langue', { ...namedEntry, nom_lic: flag() });
export type Langue = InstanceType<typeof Langue>;
