/** The spells of a class slot, level by level: those learnt, or the whole list of a class that knows all its spells. */

import type { Classe } from '../../model/classe';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import type { ClassSlot } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Pouvoirs } from '../../store/powers';
import { effaceDoublons, effacerItemListe, entriesOf, findNumPou, isPouIn, listOf } from '../../text/id-lists';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { calcNivMal } from '../levels/option-levels';
import { castingClass, grimoireTousSorts, hasShieldOfTheSun } from './class-spells';
import { sortsSupDom } from './extra-spells';
import { filtreSortsNiv } from './spell-levels';
import { maxNivSorts } from './spells-per-day';

// What powers and archetypes add to a level

interface Slot {
  spellLevel: number;
  /** What the slot has at this level without the additions. */
  spells: string;
  /** What was learnt at all levels, or the class's whole list of this level. */
  learnt: string;
  isSpontaneous: boolean;
}

interface Addition {
  power: number;
  /** The class that the power works for; every class when it names none. */
  classId?: number;
  spells: (c: Context, slot: Slot) => string;
}

/** What a curse gives an oracle: spell level, the level that the curse has to have, spells. */
function fromCurse(power: number, rows: readonly (readonly [number, number, string])[]): Addition {
  const spells: Addition['spells'] = (c, { spellLevel }) =>
    rows
      .filter(([level, curseLevel]) => level === spellLevel && calcNivMal(c, power) >= curseLevel)
      .map(([, , spells]) => spells)
      .join('');
  return { power, classId: classIds.oracle, spells };
}

/** Summon Nature's Ally I to VI, each with Summon Monster of the same level. */
const summonings: readonly (readonly [ally: number, monster: number])[] = [
  [2490, 1149],
  [2491, 2375],
  [2492, 2376],
  [2493, 2377],
  [2494, 2378],
  [2495, 2379],
];

/** By spell level. */
const shadowySpells: readonly string[] = [
  '1103,1098,',
  '1100,1104,',
  '1156,2864,',
  '2860,2608,',
  '2882,2890,',
  '1205,2909,',
  '2931,2952,',
  '2972,2967,',
  '2675,3008,',
  '2392,3052,',
];

const additions: readonly Addition[] = [
  {
    power: 7584, // Blessing of the Harrow
    spells: (_, { spellLevel, learnt, isSpontaneous }) =>
      spellLevel === 3 && (!isSpontaneous || isPouIn(learnt, powerIds.harrowing)) ? `${powerIds.harrowing},` : '',
  },
  {
    power: 7667, // Greater Spell Access: two spells a level
    classId: classIds.magus,
    spells: (c, { spellLevel }) => {
      const chosen = [1, 2].map((n) => getValTiretCode(c.optionText('accesSortsSup'), 2 * spellLevel + n));
      return listOf(chosen.filter((spell) => spell > 0));
    },
  },
  {
    power: 7683, // Spell Blending
    classId: classIds.magus,
    spells: (c, { spellLevel }) => {
      const chosen = entriesOf(c.optionText('melangeDesSorts'));
      return listOf(chosen.filter((id) => Pouvoirs.getById(Number(id))?.Ens === spellLevel));
    },
  },
  {
    power: 7778, // Unsanctioned Knowledge
    classId: classIds.paladin,
    spells: (c, { spellLevel }) => findNumPou(c.optionText('conOfficieuses'), spellLevel),
  },
  fromCurse(powerIds.blackened, [
    [1, 0, '1136,'],
    [2, 5, '2609,2853,'],
    [4, 10, '2907,'],
    [7, 15, '2994,'],
  ]),
  fromCurse(powerIds.wolfScarredFace, [
    [1, 5, '3160,'],
    [3, 15, '3163,'],
  ]),
  {
    power: 7777, // Planar Preservationist
    classId: classIds.alchemist,
    spells: (_, { spells }) => {
      const summoning = summonings.find(([ally]) => isPouIn(spells, ally));
      return summoning ? `${summoning[1]},` : '';
    },
  },
  {
    power: powerIds.shadeOfTheUskwood,
    classId: classIds.druid,
    spells: (_, { spellLevel }) => shadowySpells[spellLevel],
  },
];

/** Further spells of the levels 1 to 4 for paladins with an archetype. */
const archetypeSpells: Readonly<Record<number, string>> = {
  90: '2666,3073,2488,2610,', // Oath against Chaos
  91: '3072,2867,2639,3099,', // Oath of Charity
  92: '2659,5646,2603,1685,', // Oath of Chastity
  93: '1121,7722,2851,2648,', // Oath against Corruption
  94: '2847,2525,2638,2595,', // Oath against Fiends
  95: '5644,1200,3092,2929,', // Oath of Loyalty
  96: '7723,2869,2669,2888,', // Oath against Undeath
  97: '3071,2846,866,2650,', // Oath against Savagery
  98: '5644,5646,5630,2610,', // Oath of Vengeance
  99: '1165,2624,2599,2897,', // Oath against the Wyrm
};

function ofPaladinArchetypes({ record }: Context, spellLevel: number): string {
  return Object.entries(archetypeSpells)
    .filter(([archetype]) => findNivArch(record, Number(archetype)) > 0)
    .map(([, spells]) => findNumPou(spells, spellLevel))
    .join('');
}

// The spells of a slot

/** The highest spell level that a slot casts. */
function highestLevel(c: Context, slot: ClassSlot, classe: Classe): number {
  if (hasShieldOfTheSun(c, classe.id)) return 4;
  return maxNivSorts(
    c.record[`classe${slot}_nls_nb` as `classe${1 | 2 | 3 | 4 | 5}_nls_nb`],
    classe.type_nb_sorts_jour,
  );
}

export function getGrimCla(c: Context<Perso>, slot: ClassSlot, spellLevel: number): string {
  const classId = castingClass(c, slot);
  const classe = Classes.getById(classId);
  if (!classe?.liste_de_sorts || spellLevel > highestLevel(c, slot, classe)) return '';
  const learnt = c.record[`grimoire${slot}`];
  const known = classe.tous_les_sorts_connus ? grimoireTousSorts(classId, spellLevel) : learnt;
  const ofLevel = filtreSortsNiv(known, classId, spellLevel, c.record.pouvoirs_du_perso);
  // A spell that a domain gives one level lower stands there.
  const spells = effacerItemListe(
    sortsSupDom(c, spellLevel - 1, classId),
    effaceDoublons(ofLevel + sortsSupDom(c, spellLevel, classId)),
  );

  const given = { spellLevel, spells, learnt: known, isSpontaneous: classe.LS_spontane };
  const added = additions
    .filter((addition) => c.owns(addition.power) && (addition.classId ?? classId) === classId)
    .map((addition) => addition.spells(c, given));
  const ofArchetypes = classId === classIds.paladin ? ofPaladinArchetypes(c, spellLevel) : '';
  const all = effaceDoublons(spells + added.join('') + ofArchetypes);
  return c.owns(powerIds.shadeOfTheUskwood) ? withoutFire(all) : all;
}

function withoutFire(spells: string): string {
  return listOf(entriesOf(spells).filter((id) => !Pouvoirs.getById(Number(id))?.reg_feu));
}
