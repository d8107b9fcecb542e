import { itemKinds } from '../../../model/ids/item-kinds';
import type { ObjetRow } from '../../../model/objet';
import type { PouvoirRow } from '../../../model/pouvoir';
import { spells } from '../../powers/spells';
import { oilSpells, potionSpells } from './potion-spells';
import { spellCosts } from './spell-costs';
import { spellsWithoutItems } from './spells-without-items';

/** Potions, oils, scrolls and wands: one for each spell that they can hold. */
interface Kind {
  type1: number;
  /** Where the ids of its items begin. */
  run: number;
  /** Items that had ids before the run began, by their spells. */
  earlier: Readonly<Record<number, number>>;
  english: string;
  french: string;
  /** In gold pieces, for each spell level and caster level. */
  price: number;
  holds: (spell: PouvoirRow, level: number) => boolean;
  charges?: number;
  weight?: number;
}

const potion = { type1: itemKinds.potion, run: 20000, price: 50 };

const kinds: readonly Kind[] = [
  {
    ...potion,
    earlier: { 2356: 4298 },
    english: 'Potion',
    french: 'Potion',
    holds: ({ id }) => potionSpells.includes(id),
  },
  { ...potion, earlier: {}, english: 'Oil', french: 'Huile', holds: ({ id }) => oilSpells.includes(id) },
  {
    type1: itemKinds.scroll,
    run: 10000,
    earlier: { 2622: 122 },
    english: 'Scroll',
    french: 'Parchemin',
    price: 25,
    holds: () => true,
  },
  {
    type1: itemKinds.wand,
    run: 30000,
    earlier: { 2356: 3970 },
    english: 'Wand',
    french: 'Baguette',
    price: 750,
    holds: (_, level) => level <= 4,
    charges: 50,
    weight: 0.05,
  },
];

const RUN_LENGTH = 10_000;

/** Items that are written out go on from here, behind the run of the wands. */
export const firstIdBehindRuns = 40_000;

/** A spell whose id would reach into the next run has its items in runs ten times as long, from 100,000 on. */
const idInRun = (run: number, spell: number) => (spell < RUN_LENGTH ? run : 10 * run) + spell;

interface Casting {
  level: number;
  casterLevel: number;
}

/** As a wizard, cleric or druid casts the spell, at the lowest level; else as a bard, paladin or ranger does. */
function lowestCasting({ Ens, Pre, Dru, Bar, Pal, Rod }: PouvoirRow): Casting | undefined {
  const lowest = (levels: readonly (number | undefined)[]) =>
    Math.min(...levels.filter((level) => level !== undefined));
  const early = lowest([Ens, Pre, Dru]);
  const late = lowest([Bar, Pal, Rod]);
  if (Number.isFinite(early)) return { level: early, casterLevel: Math.max(1, 2 * early - 1) };
  return Number.isFinite(late) ? { level: late, casterLevel: Math.max(1, 3 * late - 2) } : undefined;
}

/** "Potion de soins légers", "Potion d'endurance aux énergies destructives". The h of "heurt" takes no elision. */
function frenchName(kind: string, spell: string): string {
  const name = spell.charAt(0).toLowerCase() + spell.slice(1);
  return `${kind} ${/^([aeiouâàéèêîôœ]|h(?!eurt|url|alo)|yeux)/.test(name) ? "d'" : 'de '}${name}`;
}

function holding(kind: Kind, spell: PouvoirRow): ObjetRow[] {
  const casting = lowestCasting(spell);
  if (!casting || spellsWithoutItems.has(spell.id) || !kind.holds(spell, casting.level)) return [];
  const { id, nom_EN, nom_FR = nom_EN, nomV_EN = nom_EN, nomV_FR = nom_FR } = spell;
  const { level, casterLevel } = casting;
  const { type1, run, earlier, english, french, price, charges, weight } = kind;
  return [
    {
      id: earlier[id] ?? idInRun(run, id),
      nom_EN: `${english} of ${nom_EN}`,
      nomV_EN: `${english} of ${nomV_EN}`,
      nom_FR: frenchName(french, nom_FR),
      type1,
      sort_lie: id,
      nomSL_EN: nomV_EN,
      nomSL_FR: nomV_FR,
      NLS_base: casterLevel,
      prix_base: price * (level || 0.5) * casterLevel + (spellCosts[id] ?? 0) * (charges ?? 1),
      ...(charges && { charges_max: charges }),
      ...(weight && { poids_base: weight }),
    },
  ];
}

export const spellItems: readonly ObjetRow[] = kinds.flatMap((kind) => spells.flatMap((spell) => holding(kind, spell)));
