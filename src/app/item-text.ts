/**
 * An item that a player made is stored as a text, "Bone dagger___Dague d'os||type1:13||arme:5||": its names, then
 * fields with their values. An empty field ends it.
 */

import { sizes } from '../model/ids/sizes';
import type { Objet } from '../model/objet';
import { Armures } from '../store/armours';
import { Armes } from '../store/weapons';
import { integerOrText, isBetween, largestNumber } from '../text/numbers';
import { type Check, isTypedText, whole } from './field-values';

const isAmount: Check = (value) => isBetween(value, 0, largestNumber);
const isFlag: Check = (value) => value === 'true' || value === 'false';
const isId = whole(0, largestNumber);
const isCategory = whole(1, 28);
const isEnhancement = whole(0, 5);
const isArmour: Check = (id) => Armures.has(Number(id));
const isBazar: Check = (value) => /^(__[\w :,./-]*)?$/.test(value);

/** What a player can say about an item. All else about it is worked out. */
const checks: ReadonlyMap<string, Check> = new Map(
  Object.entries({
    livre: (book) => book === 'perso',
    type1: isCategory,
    type2: isCategory,
    taille: whole(sizes.fine, sizes.colossal),
    arme: (id) => Armes.has(Number(id)),
    armure: isArmour,
    bouclier: isArmour,
    munition: isId,
    arme_alt_base: isEnhancement,
    arme_alt2: isEnhancement,
    armure_bou_alt: isEnhancement,
    arc_for: whole(0, largestNumber),
    maitre_base: isFlag,
    pointes: isFlag,
    materiau: isBazar,
    pou_arme_txt_base: isBazar,
    pou_armure_txt: isBazar,
    poids_base: isAmount,
    prix_base: isAmount,
    NLS_base: whole(0, 100),
    sort_lie: isId,
    meta_lie1: isId,
    meta_lie2: isId,
    charges_max: whole(-1, 1000),
  } satisfies { [Field in keyof Objet]?: Check }),
);

type Pair = readonly [field: string, value: string];

function partsOf(text: string): { names: string[]; pairs: Pair[] } {
  const [names, ...pairs] = text.split('||');
  const end = pairs.indexOf('');
  return {
    names: names.split('___'),
    pairs: pairs.slice(0, end < 0 ? undefined : end).map((pair) => {
      const [field, ...value] = pair.split(':');
      return [field, value.join(':')];
    }),
  };
}

const isSound = ([field, value]: Pair) => checks.get(field)?.(value) ?? false;

/** Whether all of a text can be read, and says only what a player could have said. */
export function isItemText(text: string): boolean {
  const { names, pairs } = partsOf(text);
  return names.length <= 2 && isTypedText(text) && pairs.length > 0 && pairs.every(isSound);
}

/** The fields of the item. What a stored text says beyond what it may is passed over. */
export function readItemText(text: string): Record<string, string | number> {
  const { names, pairs } = partsOf(text);
  const [nom_EN, nom_FR = nom_EN] = names;
  const values = pairs.filter(isSound).map(([field, value]) => [field, integerOrText(value)]);
  return { ...Object.fromEntries(values), nom_EN, nom_FR };
}
