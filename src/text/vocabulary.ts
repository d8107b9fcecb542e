/** Small fixed vocabularies: headings of kinds, names of races, the French "of". */

import { chgtCharHtml } from './entities';
import { type Bilingual, bilingual, type Language } from './language';

function inEntities(word: Bilingual, language: Language): string {
  return chgtCharHtml(bilingual(word, language));
}

const traitKinds: Record<string, Bilingual> = {
  combat: ['Combat', 'Combat'],
  foi: ['Faith', 'Foi'],
  magie: ['Magic', 'Magie'],
  social: ['Social', 'Social'],
  racial: ['Racial', 'Racial'],
  regional: ['Regional', 'Régional'],
  religieux: ['Religion', 'Religieux'],
};

export function typTraitToLan(kind: string, language: Language): string {
  const word = kind.startsWith('AP') ? (['Campaign', 'Campagne'] as const) : traitKinds[kind];
  return word ? inEntities(word, language) : kind;
}

const races: Record<number, Bilingual> = {
  1: ['Half-elf', 'Demi-elfe'],
  2: ['Half-orc', 'Demi-orque'],
  3: ['Elf', 'Elfe'],
  4: ['Gnome', 'Gnome'],
  5: ['Halfling', 'Halfelin'],
  6: ['Human', 'Humain'],
  7: ['Dwarf', 'Nain'],
  8: ['Orc', 'Orque'],
  9: ['Aasimar', 'Aasimar'],
  10: ['Drow', 'Drow'],
  11: ['Duergar', 'Duergar'],
  12: ['Goblin', 'Gobelin'],
  13: ['Tiefling', 'Tieffelin'],
};

/** The name of a race by its number; a number that is not known is a human. */
export function numRacToLan(race: number, language: Language): string {
  const word = races[race];
  return word ? inEntities(word, language) : 'Human';
}

const headings: Record<string, Bilingual> = {
  sort: ['Spells', 'Sorts'],
  'trait racial': ['Racial Traits', 'Traits raciaux'],
  'option de combat': ['Fighting Options', 'Options de combat'],
  etat: ['Conditions', 'États'],
  don: ['Feats', 'Dons'],
  activeDon: ['Feats', 'Dons'],
  trait: ['Traits', 'Traits'],
  "pouvoir d'objet": ['Item Effects', "Pouvoirs d'objet"],
  "pouvoir d'objet alchimique": ['Alchemical Items', 'Objets alchimiques'],
  'pouvoir de classe': ['Class Features', 'Pouvoirs de classe'],
  'pouvoir de rage': ['Rage Powers', 'Pouvoirs de rage'],
  malefice: ['Hexes', 'Maléfices'],
  revelation: ['Revelations', 'Révélations'],
  'pouvoir de monstre': ['Monster Abilities', 'Pouvoirs de monstre'],
  affliction: ['Afflictions', 'Afflictions'],
  Evo: ['Evocation', 'Évocation'],
  Inv: ['Conjuration', 'Invocation'],
  Enc: ['Enchantment', 'Enchantement'],
  Ill: ['Illusion', 'Illusion'],
  Tra: ['Transmutation', 'Transmutation'],
  Nec: ['Necromancy', 'Nécromancie'],
  Abj: ['Abjuration', 'Abjuration'],
  Uni: ['Universal', 'Universelle'],
  Div: ['Divination', 'Divination'],
  1: ['Adventuring Gear', "Matériels d'aventurier"],
  2: ['Alchemical Creations', 'Substances alchimiques'],
  3: ['Locks, Keys, Tools & Kits', 'Outils, Kits, Serrures et Clés'],
  4: ['Clothing & Containers', 'Vêtements et Contenants'],
  5: ['Animals & Animal Gear', 'Animaux et Harnachement'],
  6: ['Books, Paper, & Writing Supplies', "Livres, Papiers et Matériel d'écriture"],
  7: ['Furniture, Trade Goods & Vehicles', 'Véhicules, Meubles et Biens commerciaux'],
  8: ['Religious Items, Toys & Games', 'Objets religieux, Jouets et Jeux'],
  9: ['Gems', 'Gemmes'],
  10: ['Art Objects', "Objets d'art"],
  11: ['Armors', 'Armures'],
  12: ['Shields', 'Boucliers'],
  13: ['Weapons', 'Armes'],
  14: ['Potions', 'Potions'],
  15: ['Rings', 'Anneaux'],
  16: ['Rods', 'Sceptres'],
  17: ['Scrolls', 'Parchemins'],
  18: ['Staves', 'Bâtons'],
  19: ['Wands', 'Baguettes'],
  20: ['Wondrous Items', 'Objets merveilleux'],
  21: ['Coins', 'Monnaies'],
  22: ['Jewelries', 'Bijoux'],
  23: ['Ammunition', 'Munitions'],
  24: ['Weapon & Armor Accessories', 'Accessoires pour armes et armures'],
  25: ['Cursed Items', 'Objets maudits'],
  26: ['Artefacts', 'Artefacts'],
  27: ['Poisons', 'Poisons'],
  28: ['Freaky Items', 'Objets insolites'],
};

/** The heading of a power type, a spell school or an item category. */
export function convTypeText(code: string | number, language: Language): string {
  const word = headings[code];
  return word ? inEntities(word, language) : String(code);
}

const powerTypeNumbers: Record<string, number> = {
  sort: 1,
  don: 2,
  activeDon: 2,
  "pouvoir d'objet": 3,
  'pouvoir de classe': 4,
  etat: 5,
  'option de combat': 6,
  affliction: 8,
  'pouvoir de monstre': 9,
};

export function convTypPou(type: string): number {
  return powerTypeNumbers[type] ?? 10;
}

/** The kinds of power that classes give. */
export function getPouDeClaLi(): readonly string[] {
  return classFeatureKinds;
}

const classFeatureKinds = [
  'pouvoir de classe',
  'decouverte',
  'revelation',
  'grace',
  'malefice',
  'grande decouverte',
  'pouvoir de rage',
  'talent de roublard',
  'astuce du chasseur',
  'arcane',
];

export function numToEle(element: number): string {
  return { 1: 'electricity', 2: 'cold', 3: 'acid' }[element] ?? 'fire';
}

const elided = /^([aeiouy]|&[eE]acute;|&egrave;|&Egrave;)/i;

/** The French "de" or "d'" before a word, the English "of ". */
export function tradOf(following: string, language: Language): string {
  return bilingual(['of ', elided.test(following) ? "d'" : 'de '], language);
}

/** A French name with its "le" or "l'". */
export function withArticle(name: string): string {
  return (elided.test(name) ? "l'" : 'le ') + name;
}

/** A kind of creature as several, within a sentence: "animals", "fey", "humanoïdes monstrueux". */
export function severalOf(kind: string, language: Language): string {
  const one = kind.toLowerCase();
  if (language !== 'francais') return one.replace(/(?<!fey|undead|vermin)(?= \(|$)/, 's');
  return one.replaceAll(/(?<![x ]|\(.*)(?=[ -]|$)/g, 's').replace('als', 'aux');
}

/** An ordinal such as 3rd, its ending raised. */
export function genClasLang(n: number, language: Language): string {
  const english = ['', 'st', 'nd', 'rd'][n] ?? 'th';
  const french = ['', 'er'][n] ?? 'e';
  const suffix = bilingual([english, french], language);
  return `${n}<span style="font-size:0.75em"><sup>${suffix}</sup></span>`;
}

export function premLetMaj(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

const romans: readonly (readonly [symbol: string, value: number])[] = [
  ['M', 1000],
  ['CM', 900],
  ['D', 500],
  ['CD', 400],
  ['C', 100],
  ['XC', 90],
  ['L', 50],
  ['XL', 40],
  ['X', 10],
  ['IX', 9],
  ['V', 5],
  ['IV', 4],
  ['I', 1],
];

export function transNumToRom(value: number | string): string {
  let rest = Math.min(Math.max(Number.parseInt(String(value), 10) || 1, 1), 3999);
  let numeral = '';
  for (const [symbol, worth] of romans) {
    while (rest >= worth) {
      numeral += symbol;
      rest -= worth;
    }
  }
  return numeral;
}

/** The value of a numeral in capitals, as far as it can be read: "IIII" is 4 and "XIIZ" 12. */
export function transRomToNum(numeral: string): number | undefined {
  if (numeral === '') return undefined;
  let rest = numeral;
  let value = 0;
  for (const [symbol, worth] of romans) {
    while (rest.startsWith(symbol)) {
      value += worth;
      rest = rest.slice(symbol.length);
    }
  }
  return value;
}
