/** The spells that a creature has in scrolls, wands and staves. */

import { classIds } from '../../model/ids/classes';
import { itemKinds } from '../../model/ids/item-kinds';
import { powerIds } from '../../model/ids/powers';
import type { Objet } from '../../model/objet';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import { safeText } from '../../text/entities';
import { readEntries } from '../../text/item-entries';
import { languageSuffix } from '../../text/language';
import { readEntryOfCode, readSpellLike } from '../../text/spell-like-codes';
import { type Context, modCar } from '../context';
import { idSet } from '../id-sets';
import { listsOfBelongings } from '../items/belongings';
import { computedItem } from '../items/computed-items';
import { findObjPou, getNbItCh } from '../items/found-items';
import { levelIn } from '../levels/level-in';
import { bonusRecord } from '../tables/bonus-records';
import { line } from '../texts/markup';
import { casterLevelIn } from './caster-levels';
import { getNLSCaracSort, getNLSfBat } from './one-spell';
import { bonusDDSort, levelsPaidFor } from './save-dcs';
import { type SpellAttacks, spellAttacks, spellDetails } from './spell-details';
import { getNivSort, levelsOnLists } from './spell-levels';
import { genSortMetaNom, writtenSpell } from './spell-names';

/**
 * The text from getNbItCh has the units before the underscore and the charges after it, so "2_35"
 * gives 2 units and 35 charges.
 */
function unitsAndCharges(c: Context, item: number): readonly [units: number, charges: number] {
  const [units, charges] = getNbItCh(c, item).split('_').map(Number);
  return [units, charges];
}

// Scrolls and wands

const kinds = [
  { category: itemKinds.scroll, heading: 'Scrolls', priceOfLevel: 25, hasCharges: false },
  { category: itemKinds.wand, heading: 'Wands', priceOfLevel: 750, hasCharges: true },
] as const;
type Kind = (typeof kinds)[number];

/**
 * The level that the price was worked out from, without what other feats than Heighten Spell take of it. Dear
 * components and half prices say nothing about the level.
 */
function spellLevelOf({ prix, NLS, meta_lie1, meta_lie2 }: Objet, spell: Pouvoir, { priceOfLevel }: Kind): number {
  // A scroll of caster level 5 priced at 375 gives 375 / (25 * 5) = 3. A price raised by something
  // else gives a number that fits no level, which the checks below have to catch.
  const priced = Math.round(prix / (priceOfLevel * NLS));
  const feats = [meta_lie1, meta_lie2].filter(Boolean);
  // A result above 9 is no spell level, so the price holds more than the level; the code then
  // falls through to getNivSort.
  if (feats.includes(powerIds.heightenSpell) && priced <= 9) {
    // Heighten Spell itself takes nothing off, as levelsPaidFor gives 0 for it. With 6 worked out
    // and another feat that costs 2 levels, the spell counts as level 4.
    return feats.reduce((level, feat) => level - levelsPaidFor(feat), priced);
  }
  // Without feats the price is believed when some list has the spell at that level. With feats
  // other than Heighten Spell their levels are mixed into the price, so the level comes from the
  // lists alone.
  return feats.length === 0 && levelsOnLists(spell).includes(priced) ? priced : getNivSort(spell);
}

const CYPHER_MAGIC = 7529;
const WAND_MASTERY_OF_BARDS = 6162;
const WAND_MASTERY_OF_MAGI = 7682;

/** The caster level and the ability modifier: some wielders put their own in the place of the item's. */
function powerOf(c: Context, item: Objet, spell: Pouvoir, kind: Kind): { level: number; modifier: number } {
  // The extra level is for scrolls, the kind without charges; a wand keeps its own level.
  const level = item.NLS + (!kind.hasCharges && c.owns(CYPHER_MAGIC) ? 1 : 0);
  // By default the modifier is that of the lowest score that can cast the spell, 10 plus its
  // level: a level 3 spell asks for that of 13.
  const modifier = modCar(10 + spellLevelOf(item, spell, kind));
  // The comparison is with undefined because a spell that bards have at level 0 counts too. This
  // branch covers scrolls as well as wands, and returns before the magus is looked at.
  if (c.owns(WAND_MASTERY_OF_BARDS) && spell.Bar !== undefined) {
    // Below bard level 16 the 0 loses to the item's level in Math.max, while charisma may replace
    // the modifier at each bard level.
    const own = levelIn('bard', c.record) >= 16 ? casterLevelIn(c.record, classIds.bard) : 0;
    return { level: Math.max(level, own), modifier: Math.max(modifier, c.modifier('charisme')) };
  }
  // A magus changes the modifier of wands alone; the caster level stays that of the item.
  const isMagus = kind.hasCharges && c.owns(WAND_MASTERY_OF_MAGI);
  return { level, modifier: isMagus ? Math.max(modifier, c.modifier('intelligence')) : modifier };
}

function carriedSpell(c: Context, item: Objet, kind: Kind, attacks: SpellAttacks): string {
  const spell = Pouvoirs.getById(item.sort_lie);
  // The empty text is filtered out by genPouBagTxt, so an item without a known spell gets no line
  // and cannot keep a heading alive.
  if (!spell) return '';
  const { level, modifier } = powerOf(c, item, spell, kind);
  const metamagic = [item.meta_lie1, item.meta_lie2].map((feat) => ({ feat }));
  const details = spellDetails(c, {
    spell,
    line: { kind: 'carried' },
    metamagic,
    casting: { level, metamagic: [item.meta_lie1, item.meta_lie2], withoutPowers: true },
    attacks,
    dc: 10 + modifier + spellLevelOf(item, spell, kind),
  });
  const [units, charges] = unitsAndCharges(c, item.id);
  // Two wands with 35 charges give ", x2, 35 charges"; a single scroll adds nothing.
  const count = `${units > 1 ? `, x${units}` : ''}${kind.hasCharges ? `, ${charges} charges` : ''}`;
  const strength = c.casterLevel(level);
  return `${genSortMetaNom(writtenSpell(spell, c.language), metamagic, c.language)}${details} &mdash; ${strength}${count}`;
}

const BREAK = '</br>';

export function genPouBagTxt(c: Context): string {
  const lists = listsOfBelongings(c.record);
  // The set gives an item one line even when several lists or entries hold it; how many there are
  // comes from getNbItCh instead.
  const ids = new Set(lists.flatMap(readEntries).map(({ id }) => id));
  const items = [...ids].map(computedItem).filter((item) => item !== undefined);
  // Sorting happens once, before the split by kind, so both headings keep the order of name,
  // caster level and first feat.
  const sorted = inOrder(items, [`nomSL_${languageSuffix(c.language)}`, 'NLS', 'meta_lie1']);
  const attacks = spellAttacks(c);
  return kinds
    .map((kind) => {
      const ofKind = sorted.filter((item) => item.type1 === kind.category);
      const lines = ofKind.map((item) => carriedSpell(c, item, kind, attacks)).filter(Boolean);
      const heading = `<b>${c.said(kind.heading)}</b>`;
      // A kind without lines leaves out its heading too.
      return lines.length > 0 ? line([heading, ...lines].join(BREAK)) : '';
    })
    .join('');
}

// Staves and other things with charges

/** A spell of the item; who can cast it by a class does so as well as that class where that is better. */
function chargedSpell(c: Context, item: number, code: string, entry: string, attacks: SpellAttacks): string[] {
  const { spell: id, dc, feat, chosen, fromItem } = readEntryOfCode(entry);
  const spell = Pouvoirs.getById(id);
  // The caller uses flatMap, so an empty array drops the entry without leaving a stray comma.
  if (!spell) return [];
  const itemLevel = readSpellLike(code).level;
  // Entries that are cast as the item does skip the classes. They then share the path of a wielder
  // whose classes lack the spell, with own undefined.
  const own = fromItem ? undefined : getNLSCaracSort(c, id);
  // For a heightened spell the chosen value is the level itself, not a number of levels to add.
  const spellLevel = feat === powerIds.heightenSpell ? Number(chosen) : (own?.spellLevel ?? getNivSort(spell));
  const level = Math.max(itemLevel, own?.casterLevel ?? 0);
  // Without a class that casts the spell, negative infinity loses to the lowest modifier that the
  // spell needs.
  const modifier = Math.max(modCar(10 + spellLevel), own?.modifier ?? Number.NEGATIVE_INFINITY);
  const feats = feat ? [feat] : [];
  // The wielder's own focus feats and powers count here, except for entries cast as the item does.
  const bonus = fromItem ? 0 : bonusDDSort(c, id, 0, feats);
  const metamagic = feats.map((applied) => ({ feat: applied, chosen }));
  // A DC written in the entry wins. Otherwise a level 3 spell with modifier 4 and bonus 1 gets 10
  // + 4 + 3 + 1 = 18. The level is passed as ownLevel when it differs from the one that
  // genPouMagBatTxt prints beside the item's name.
  const details = spellDetails(c, {
    spell,
    line: { kind: 'charged', item },
    metamagic,
    casting: { level, metamagic: feats },
    attacks,
    dc: Number(dc) || 10 + modifier + spellLevel + bonus,
    ownLevel: level === getNLSfBat(c, code) ? undefined : level,
  });
  return [genSortMetaNom(writtenSpell(spell, c.language), metamagic, c.language) + details];
}

export function genPouMagBatTxt(c: Context, item: number, code: string): string {
  if (!code) return '';
  const attacks = spellAttacks(c);
  // Each section of the code holds the spells of one cost in charges and becomes one line.
  const lines = readSpellLike(code).sections.map(({ frequency: cost, entries }) => {
    const spells = entries.flatMap((entry) => chargedSpell(c, item, code, entry, attacks));
    return line(` ${cost} ch &mdash; ${spells.join(', ')}`);
  });
  const [units, charges] = unitsAndCharges(c, item);
  const count = `${units > 1 ? `x${units}, ` : ''}${charges} charges`;
  const name = safeText(computedItem(item)?.[`nom_${languageSuffix(c.language)}`] ?? '');
  // This must be the same getNLSfBat value that chargedSpell compares with, or spells would show
  // or hide their own level wrongly.
  const strength = c.casterLevel(getNLSfBat(c, code));
  return line(`<b>${name}</b> (${strength} ; ${count})${lines.join('')}`);
}

/** The spells of all items with charges that a creature has in use. */
export function chargedItemsText(c: Context): string {
  return [...idSet(c.record.pouvoirs_actifs)]
    .map((power) => {
      const code = bonusRecord(c, power)?.pou_mag_bat ?? '';
      const item = code && findObjPou(power);
      return item ? genPouMagBatTxt(c, item, code) : '';
    })
    .join('');
}
