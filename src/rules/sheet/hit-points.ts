/** The line of hit points under its life bar: "hp 15/22 (3d8+9), non-lethal 4 ; seriously wounded". */

import { getTextLangue } from '../../app/language';
import type { Language } from '../../text/language';
import type { Context } from '../context';
import { genLifeBar, isDead, type Life } from './life-bar';

/**
 * What a line of hit points is made from, whether it comes from the record or is read back from a
 * line already written.
 */
interface HitPoints extends Life {
  hitDice: string;
  /** " ; fast healing 2" */
  healing: string;
}

type State = readonly [word: string, colour: string];

/** The state up to a share of the maximum, in percent. */
const wounds: readonly (readonly [share: number, state: State])[] = [
  [11, ['nearly dying', '#f42f08']],
  [33, ['gravely wounded', '#f44a08']],
  [56, ['seriously wounded', '#f49308']],
  [90, ['wounded', '#f4d508']],
  [100, ['lightly wounded', '#6ba20c']],
];
const unscathed: State = ['unscathed', '#0b31f4'];
const disabled: State = ['disabled', '#a81c19'];
const unconscious: State = ['unconscious', '#831411'];
const dying: State = ['dying', '#5f0907'];
const dead: State = ['dead', '#6c08f4'];

/**
 * The order of the tests matters: death comes before all else, and the percentages are reached
 * only with points left and non-lethal damage below them.
 */
function stateOf(life: Life): State {
  if (isDead(life)) return dead;
  const { current, temporary, maximum, nonLethal } = life;
  // Temporary points count towards the state: 20 of 22 with 4 temporary makes 24, which is
  // unscathed.
  const left = current + temporary;
  if (left < 0) return dying;
  if (nonLethal > left) return unconscious;
  if (left === 0 || nonLethal === left) return disabled;
  const share = (left / maximum) * 100;
  // The first bound above the share wins: 11 of 22 is 50 percent, under 56 and so seriously
  // wounded. At 100 percent or more no bound matches.
  return wounds.find(([below]) => share < below)?.[1] ?? unscathed;
}

/** The coloured word for how the creature is. */
export function txtEtatPV(life: Life, language: Language): string {
  const [word, colour] = stateOf(life);
  return `<FONT COLOR="${colour}">${getTextLangue(word, language)}</font>`;
}

/**
 * changeHtmlPv reads this markup back through the pattern in written, so the two have to change
 * together.
 */
function headOf({ current, maximum, hitDice }: HitPoints, language: Language): string {
  return `<b>${getTextLangue('hp', language)}</b> <span>${current}/${maximum}</span> (${hitDice})`;
}

function lineOf(hitPoints: HitPoints, language: Language): string {
  // An amount of 0 is left out of the line, and changeHtmlPv takes a missing amount as 0 again.
  const amount = (label: string, value: number) => (value > 0 ? `, ${getTextLangue(label, language)} ${value}` : '');
  const { nonLethal, temporary, healing } = hitPoints;
  const damage = amount('non-lethal', nonLethal) + amount('temporary', temporary);
  const state = ` ; <b>${txtEtatPV(hitPoints, language)}</b><br>`;
  return `<div class="hit-points">${genLifeBar(hitPoints)}${headOf(hitPoints, language)}${damage}${healing}${state}</div>`;
}

/** What the creature regains by itself: regeneration, fast healing. */
function healingOf({ record, said }: Context): readonly [string, string] {
  // Each part brings its own leading semicolon, so the parts can be joined without a separator and
  // an absent one leaves no trace.
  const part = (label: string, value: string | number) => (value ? ` ; ${said(label)} ${value}` : '');
  return [part('regeneration', record.regeneration), part('fast healing', record.guerison_acceleree)];
}

/** The hit points at which the creature is dead. Without any Constitution left it dies, however many it has. */
function deathOf({ record }: Context): number {
  return record.constitution_temp === 0 ? Number.POSITIVE_INFINITY : record.valeur_pv_mort;
}

function hitPointsOf(c: Context): HitPoints {
  return {
    current: Number(c.slotValue('pv_total')),
    temporary: Number(c.slotValue('pv_temp')),
    nonLethal: Number(c.slotValue('deg_non_let')),
    maximum: c.record.pv_max,
    dead: deathOf(c),
    hitDice: c.slot.kind === 'familiar' ? `${c.level} ${c.said('HD')}` : c.record.DV,
    healing: healingOf(c).join(''),
  };
}

export function htmlViewPv(c: Context): string {
  return lineOf(hitPointsOf(c), c.language);
}

/**
 * Captures current, maximum, hit dice, the run of ", label number" amounts, and then whatever
 * stands before the state, which is the healing.
 */
const written = /<b>[^<]*<\/b> <span>(-?\d+)\/(-?\d+)<\/span> \(([^)]*)\)((?:, (?:&\w+;|[^,;])+ \d+)*)(.*?) ; <b>/;

/** The line after damage or healing: changes of the current, temporary and non-lethal hit points. */
export function changeHtmlPv(
  line: string,
  current: number,
  temporary: number,
  nonLethal: number,
  dead: number,
  language: Language,
): string {
  // The search starts at the end of the life bar. If that is not found, the slice keeps just the
  // last character, nothing matches and the line is returned unchanged.
  const found = written.exec(line.slice(line.indexOf('</div></div>')));
  if (!found) return line;
  const [, before, maximum, hitDice, damage, healing] = found;
  const amount = (label: string) => {
    // The label has to be in the language the line was written in. From ", non-lethal 4, temporary
    // 6" the split leaves "4, temporary 6", and parseInt stops after the 4.
    const [, value = ''] = damage.split(`, ${getTextLangue(label, language)} `);
    return Number.parseInt(value, 10) || 0;
  };
  // The line is built anew, so bar and state follow the new figures. Temporary and non-lethal
  // points stop at 0, but the current ones may fall below: 3 changed by -5 gives -2.
  return lineOf(
    {
      current: Number(before) + current,
      maximum: Number(maximum),
      temporary: Math.max(0, amount('temporary') + temporary),
      nonLethal: Math.max(0, amount('non-lethal') + nonLethal),
      dead,
      hitDice,
      healing,
    },
    language,
  );
}
