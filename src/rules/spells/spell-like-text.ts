/** The spell-like abilities on the sheet, with what is left of them. */

import { getTextLangue } from '../../app/language';
import { powerIds } from '../../model/ids/powers';
import type { Ability } from '../../model/tables/abilities';
import { Pouvoirs } from '../../store/powers';
import type { Language } from '../../text/language';
import { signed } from '../../text/signs';
import { readEntryOfCode, readSpellLike, type SpellLikeEntry } from '../../text/spell-like-codes';
import { type Context, modCar } from '../context';
import { total } from '../tables/stacking';
import { line } from '../texts/markup';
import { transParj } from '../texts/periods';
import { bonusDDSort } from './save-dcs';
import { type SpellAttacks, spellAttacks, spellDetails } from './spell-details';
import { getNivSort } from './spell-levels';
import { usesLeft } from './spell-like-uses';
import { genSortMetaNom, writtenSpell } from './spell-names';

const BANISHMENT = 2651;
const BANISH_EVIL = 8110;

/** The abilities that the DC of an entry can follow by its letter. */
const abilityOfDC: Readonly<Record<string, Ability>> = { s: 'sagesse', i: 'intelligence', c: 'charisme' };

/** Abilities of one caster level. */
interface Listed {
  c: Context;
  /**
   * The caster level of the code as a whole; an entry with a level of its own overrides it.
   */
  level: number;
  /** What their save DCs follow. */
  ability: Ability;
  attacks: SpellAttacks;
}

const isBanishingEvil = ({ c }: Listed, spell: number) => spell === BANISHMENT && c.owns(BANISH_EVIL);

/**
 * The save DC of one entry. With a Charisma modifier of 4 and no bonus, a spell of level 3 gets 10
 * + 4 + 3 = 17.
 */
function dcOf(listed: Listed, { spell, dc, feat, chosen, fromItem }: SpellLikeEntry): number {
  // A number in the entry is final. A letter gives NaN and an empty text 0, so both go on to the
  // calculation below.
  if (Number(dc)) return Number(dc);
  const { c, ability } = listed;
  const level = feat === powerIds.heightenSpell ? Number(chosen) : getNivSort(Pouvoirs.getById(spell));
  // From an item the creature's own modifier plays no part: the ability score is taken to be 10 +
  // level, so a spell of level 3 counts with the modifier of 13.
  if (fromItem) return 10 + level + modCar(10 + level);
  const bonus = bonusDDSort(c, spell, 0, feat ? [feat] : []) + (isBanishingEvil(listed, spell) ? 2 : 0);
  // A letter in the entry goes before the ability that the whole code follows.
  return 10 + c.modifier(abilityOfDC[dc] ?? ability) + level + bonus;
}

/**
 * The text of one entry, in an array so that the caller's `flatMap` drops an entry whose spell
 * isn't found.
 */
function written(listed: Listed, entry: SpellLikeEntry, uses: number): string[] {
  const { c, level: codeLevel, attacks } = listed;
  const spell = Pouvoirs.getById(entry.spell);
  if (!spell) return [];
  const level = entry.level ?? codeLevel;
  const metamagic = entry.feat ? [{ feat: entry.feat, chosen: entry.chosen }] : [];
  const text =
    genSortMetaNom(writtenSpell(spell, c.language), metamagic, c.language) +
    spellDetails(c, {
      spell,
      line: { kind: 'spellLike', fromItem: entry.fromItem },
      metamagic,
      casting: { level, metamagic: metamagic.map(({ feat }) => feat) },
      attacks,
      dc: dcOf(listed, entry),
      ownLevel: level === codeLevel ? undefined : level,
      isTouch: spell.sort_contact || isBanishingEvil(listed, spell.id),
    });
  // Constant and at-will abilities come with NaN, as their frequency has no number; they get no
  // count.
  if (Number.isNaN(uses)) return [text];
  // What was spent is looked up by spell, feat and caster level, so the level worked out above
  // must go in, not the entry's optional one. With 3 uses and 1 spent the text ends in "(x2)";
  // with none left it is struck through.
  const left = usesLeft(c, { ...entry, casterLevel: level }, uses);
  return [left > 0 ? `${text} (x${left})` : `<s>${text}</s>`];
}

/** "constant", "at will", "3/day" */
function writtenFrequency(frequency: string, language: Language): string {
  if (frequency === 'c') return 'constant';
  if (frequency === 'v') return getTextLangue('at will', language);
  // The last letter is the period, the number before it the count: "10i" becomes "10/min". Letters
  // other than `i` and `h` are left to `transParj`.
  const period = frequency.slice(-1);
  const short = { i: 'min', h: 'h' }[period];
  return `${Number.parseInt(frequency, 10)}/${short ?? transParj(period, language)}`;
}

/** `field` is the code whose abilities have save DCs by Charisma, or the one with those by Intelligence. */
export function genPouMagTxt(c: Context, field: 'pou_mag' | 'pou_mag_int' = 'pou_mag'): string {
  // The Intelligence code is kept on the character, so without one the result is empty.
  const code = field === 'pou_mag' ? c.record.pou_mag : c.character?.pou_mag_int;
  if (!code) return '';
  const { level, sections } = readSpellLike(code);
  const ability = field === 'pou_mag_int' ? 'intelligence' : 'charisme';
  // The attack bonuses don't depend on the entry, so they are worked out once for the whole code.
  const listed: Listed = { c, level, ability, attacks: spellAttacks(c) };
  const lines = sections.map(({ frequency, entries }) => {
    const uses = Number.parseInt(frequency, 10);
    const abilities = entries.flatMap((entry) => written(listed, readEntryOfCode(entry), uses));
    return line(` ${writtenFrequency(frequency, c.language)} &mdash; ${abilities.join(', ')}`);
  });
  const concentration = level + c.modifier('charisme') + total(c.active, 'concentration');
  const strength = `${c.casterLevel(level)} ; Concentration ${signed(concentration)}`;
  return line(`<b>${c.said('Spell-Like Abilities')}</b> (${strength})${lines.join('')}`);
}
