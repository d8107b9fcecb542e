/**
 * Characters that come with the app: the first two are there at the first start, and each can be imported by its
 * name. `character` and `allies` hold the fields that differ from a new record's.
 */
import type { Language } from '../text/language';

/**
 * Splits a character by how each value is stored: the name and book once, the look and story once
 * per language, and the rest as flat field values for two records. The keys of `character` and
 * `allies` are plain strings, so the compiler accepts a misspelled field name here without
 * complaint; compare new keys with the record's own fields.
 */
export interface SampleCharacter {
  /**
   * Doubles as the key for importing the character, so it has to be unique in the list. It is one
   * string for all languages, unlike the appearance and the story.
   */
  readonly name: string;
  /** The book that it is made from, in English. */
  readonly book: string;
  /**
   * Kept apart from `character` because the words depend on the language. `Record<Language, …>`
   * makes the compiler ask for an entry in each language, and the inner keys stay French in all of
   * them: Orlane's `cheveux` is 'Black' under `english` and 'Bruns' under `francais`.
   */
  readonly appearance: Record<Language, { peau: string; yeux: string; cheveux: string }>;
  /** Stands among the legends of the character. */
  readonly story: Record<Language, { titre: string; texte: string }>;
  /**
   * A field left out keeps the value of a new record, so changing a default in the model also
   * changes these characters: Orlane sets `race` to 6, while Corvin has no `race` and takes the
   * default. Several values are packed strings whose positions matter. Passed to
   * `attackOptionIcon`, Orlane's `att1` starts with 01011, so its fifth sign picks typAtt_1.png;
   * her `att2` starts with 11014 and picks typAtt_4.png.
   */
  readonly character: Record<string, string | number | boolean>;
  /**
   * Same rule for the record of allies, whose keys join a slot and a field, as in `familier_nom`.
   * An empty object, as both entries have, changes nothing, so the slots stay as in a new record.
   */
  readonly allies: Record<string, string | number | boolean>;
}

/**
 * Order counts: an entry put before Corvin would push him out of the first two, so add new ones at
 * the end. Equipment is repeated across fields and has to agree. Orlane's first weapon 996 stands
 * in `objets_equipes_arme1_base`, after the first /// of `att1` and as an entry of `sac_a_dos`;
 * replacing it means changing all three. In `langues`, each id is followed by a comma, the last
 * one too, as in '10,18,'.
 */
export const sampleCharacters: readonly SampleCharacter[] = [
  {
    name: 'Orlane',
    book: 'Core Rulebook',
    appearance: {
      english: { peau: 'White', yeux: 'Brown', cheveux: 'Black' },
      francais: { peau: 'Blanche', yeux: 'Marron', cheveux: 'Bruns' },
    },
    story: {
      english: {
        titre: 'The oath',
        texte:
          "Orlane grew up in a mill by the king's road and saw too many travellers robbed there. At sixteen she took her uncle's sword, at eighteen the oath. She talks first and strikes second, but nobody has seen her let a bandit go.",
      },
      francais: {
        titre: 'Le serment',
        texte:
          "Orlane a grandi dans un moulin au bord de la route royale, où elle a vu trop de voyageurs détroussés. À seize ans elle prit l'épée de son oncle, à dix-huit elle prêta serment. Elle parle d'abord et frappe ensuite, mais nul ne l'a vue laisser filer un brigand.",
      },
    },
    character: {
      PH: 3,
      classe1: 8,
      classe1_niv: 4,
      race: 6,
      age: 23,
      taille_ft: "5'9",
      poids: 150,
      origine_b: 0,
      origine_sup: '-',
      lateralite: 'right-handed',
      dieu_sup: 'Justice',
      langues: '10,',
      px: 9000,
      force: 18,
      constitution: 13,
      intelligence_comp_dernier_niv: 10,
      charisme: 16,
      pv_classes: 28,
      classe_pred1: 8,
      bonpv_pred1: 4,
      diplomatie_DM: 4,
      equitation_DM: 4,
      psychologie_DM: 4,
      pouvoirs_du_perso_base: '4250,4252,73,72,25,26,27,3686,1317,296,24,3634,3635,3636,3637,3639,1462,3654,',
      objets_equipes_armure_base: 1632,
      objets_equipes_bouclier_base: 1689,
      objets_equipes_arme1_base: 996,
      objets_equipes_arme2_base: 37,
      att1: '0101100100000000000000000000000000000000000///996_0_11000000000000000000000000000000000000000000000000000000000000000000000000000000000///',
      att2: '1101400100000000000000000000000000000000000///37_1967_12000000000000000000000000000000000000000000000000000000000000000000000000000000000///',
      sorts_cla1:
        '_0__1_2619,_2__3__4__5__6__7__8__9__10_///_0__1_1,_2__3__4__5__6__7__8__9__10_///_0__1_1,_2__3__4__5__6__7__8__9__10_///_0__1_0,_2__3__4__5__6__7__8__9__10_///_0__1_0,_2__3__4__5__6__7__8__9__10_',
      sac_a_dos:
        '1991_1_-1/_-1/,1994_1_-1/_-1/,1967_20_-1/_-1/,2_7_-1/_-1/,37_1_-1/_5/,2011_1_-1/_-1/,1632_1_-1/_45/,1_146_-1/_-1/,2073_1_-1/_-1/,996_1_-1/_15/,4298_1_-1/_1/,1689_1_-1/_30/,3_3_-1/_-1/,2051_3_-1/_-1/,2038_5_-1/_-1/,3970_1_50/_5/,2053_1_-1/_-1/,',
    },
    allies: {},
  },
  {
    name: 'Corvin',
    book: 'Core Rulebook',
    appearance: {
      english: { peau: 'White', yeux: 'Blue', cheveux: 'Blond' },
      francais: { peau: 'Blanche', yeux: 'Bleus', cheveux: 'Blonds' },
    },
    story: {
      english: {
        titre: 'The barn',
        texte:
          'A gold dragon is said to have slept in the family vineyard once. Corvin never believed it, until he sneezed and the barn was gone. He has travelled ever since to learn what else sleeps in his blood, and owes money in every inn.',
      },
      francais: {
        titre: 'La grange',
        texte:
          "Un dragon d'or aurait jadis dormi dans le vignoble familial. Corvin n'en croyait rien, jusqu'au jour où il éternua et où la grange disparut. Depuis, il voyage pour savoir ce qui dort encore dans son sang, et doit de l'argent dans chaque auberge.",
      },
    },
    character: {
      PH: 3,
      classe1: 4,
      classe1_niv: 4,
      age: 31,
      sexe: 'M',
      taille_ft: "5'11",
      taille_m: '1.8',
      poids: 150,
      origine_b: 0,
      origine_sup: '-',
      lateralite: 'right-handed',
      dieu_sup: '-',
      alignement: 'CG',
      langues: '10,18,',
      px: 9000,
      dexterite: 14,
      constitution: 14,
      intelligence_comp_dernier_niv: 10,
      charisme: 19,
      pv_classes: 18,
      classe_pred1: 4,
      classe_pred2: 1,
      bonpv_pred1: 4,
      lignage: 83,
      art_de_la_magie_DM: 4,
      utilisation_dobjets_magiques_DM: 4,
      pouvoirs_du_perso_base: '4250,4267,74,76,75,77,2821,43,15,16,6,1489,204,1049,',
      grimoire1: '1039,1095,1107,1098,1136,1138,1112,1043,1108,2609,',
      objets_equipes_arme1_base: 142,
      objets_equipes_arme2_base: 33,
      att1: '1101400100000000000000000000000000000000000///142_1967_12000000000000000000000000000000000000000000000000000000000000000000000000000000000///',
      att2: '0101100200000000000000000000000000000000000///33_0_12000000000000000000000000000000000000000000000000000000000000000000000000000000000///',
      entrepot1: '1_4390_-1/_-1/,',
      sac_a_dos:
        '1991_1_-1/_-1/,1994_1_-1/_-1/,1967_20_-1/_-1/,142_1_-1/_5/,126_1_-1/_2/,4298_4_-1/_1/1/1/1/,33_1_-1/_10/,3_4_-1/_-1/,2099_1_-1/_-1/,2038_2_-1/_-1/,3970_1_50/_5/,2053_1_-1/_-1/,',
    },
    allies: {},
  },
];
