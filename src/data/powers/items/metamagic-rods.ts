/*
 * Builds the rows and the prices of metamagic rods by crossing two feat lists with three
 * strengths. Each call to rods returns the first id with two arrays, powers and prices, laid out
 * alike: one strength after another, with the feats in list order inside each. A rod's id, its
 * power and its price can therefore be found from a single offset. Both sets of powers are then
 * joined and given the shared item fields by magic.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { limited, magic } from './item-rows';

type Feat = readonly [english: string, french: string, levels: number, gain: string, frenchGain: string];

/** With the spell levels that each costs. */
const coreFeats: readonly Feat[] = [
  ['Empower', "Extension d'effet", 2, 'half as much again', 'effets augmentés de moitié'],
  ['Extend', 'Extension de durée', 1, 'double duration', 'durée doublée'],
  ['Enlarge', 'Extension de portée', 1, 'double range', 'portée doublée'],
  ['Quicken', 'Incantation rapide', 4, 'a swift action', 'une action rapide'],
  ['Silent', 'Incantation silencieuse', 1, 'no verbal component', 'aucune composante verbale'],
  ['Maximize', 'Quintessence des sorts', 3, 'the highest numbers', 'effets au maximum'],
];

/**
 * Append only with care: the position in this list sets the id, and with 17 feats an insertion
 * shifts every later rod and both stronger grades.
 */
const advancedFeats: readonly Feat[] = [
  ['Bouncing', 'Sort bondissant', 1, 'a second target if the first resists', 'une autre cible si la première résiste'],
  ['Focused', 'Sort concentré', 1, '+2 DC against one target', '+2 au DD contre une cible'],
  ['Sickening', 'Sort écœurant', 2, 'sickened victims', 'des victimes fiévreuses'],
  ['Ectoplasmic', 'Sort ectoplasmique', 1, 'full effect on the incorporeal', 'plein effet sur les intangibles'],
  ['Elemental Fire', 'Sort élémentaire de feu', 1, 'fire damage', 'des dégâts de feu'],
  ['Elemental Acid', "Sort élémentaire d'acide", 1, 'acid damage', "des dégâts d'acide"],
  ['Elemental Cold', 'Sort élémentaire de froid', 1, 'cold damage', 'des dégâts de froid'],
  ['Elemental Electricity', "Sort élémentaire d'électricité", 1, 'electricity damage', "des dégâts d'électricité"],
  ['Reach', 'Sort éloigné', 1, 'the next longer range', 'la portée supérieure'],
  ['Dazing', 'Sort hébétant', 3, 'dazed victims', 'des victimes hébétées'],
  ['Intensified', 'Sort intense', 1, 'up to five more dice', "jusqu'à cinq dés de plus"],
  ['Merciful', 'Sort miséricordieux', 0, 'nonlethal damage', 'des dégâts non létaux'],
  ['Lingering', 'Sort persistant', 1, 'an area that lasts 1 round', 'une zone qui dure 1 round'],
  ['Disruptive', 'Sort perturbateur', 1, 'victims who must concentrate', 'des victimes qui doivent se concentrer'],
  ['Selective', 'Sort sélectif', 1, 'an area that spares allies', 'une zone qui épargne les alliés'],
  ['Persistent', 'Sort tenace', 2, 'saves that must succeed twice', 'des JS à réussir deux fois'],
  ['Thundering', 'Sort tonitruant', 2, 'deafened victims', 'des victimes assourdies'],
];

/** The highest spell level, the names, and the prices by the levels that the feat costs. */
const strengths = [
  [3, 'Lesser', 'inférieur', [1500, 3000, 9000, 14000, 35000]],
  [6, '', '', [5500, 11000, 32500, 54000, 75500]],
  [9, 'Greater', 'supérieur', [12250, 24500, 73000, 121500, 170000]],
] as const;

/** A rod for each feat in each strength, the weakest first. */
function rods(first: number, feats: readonly Feat[]) {
  // The id counts through a whole block of feats per strength. For the core list, Greater Quicken
  // has strength 2 and place 3, so 1707 + 2 * 6 + 3 = 1722. The && guards drop the comma or space
  // together with an absent grade word.
  const powers = strengths.flatMap(([highest, english, french], strength) =>
    feats.map(([feat, don, , gain, frenchGain], place) => ({
      id: first + strength * feats.length + place,
      nom_EN: `Rod of Metamagic, ${feat}${english && `, ${english}`}`,
      nomV_EN: `${english && `${english} `}${feat} Metamagic Rod`,
      nom_FR: `Sceptre de métamagie [${don}]${french && ` ${french}`}`,
      nomV_FR: `Sceptre ${french && `${french} `}[${don}]`,
      ...limited({
        txtSorts: [
          `Metamagic - 3/day, ${gain} for a spell up to level ${highest}`,
          `Métamagie - 3/j, ${frenchGain} pour un sort jusqu'au niveau ${highest}`,
        ],
      }),
    })),
  );
  // The loops must nest as they do above, so that prices[i] belongs to id first + i. The feat's
  // level cost is the index into the price row, so it must stay within 0 to 4: Merciful costs 0
  // and takes the first price, Lesser Quicken costs 4 and takes 35000.
  const prices = strengths.flatMap(([, , , byLevels]) => feats.map(([, , levels]) => byLevels[levels]));
  return { first, powers, prices };
}

export const coreRods = rods(1707, coreFeats);
export const advancedRods = rods(6961, advancedFeats);

export const metamagicRodPowers: readonly PouvoirRow[] = magic([...coreRods.powers, ...advancedRods.powers]);
