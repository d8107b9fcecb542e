/** Spell-like abilities of several powers in one code. */

import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import { inOrder } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import { entriesOf } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';
import { intPar } from '../../text/parameters';
import {
  bareSpell,
  comptePouNLS,
  readSpellLike,
  type SpellLikeSection,
  writeSpellLike,
} from '../../text/spell-like-codes';
import type { Context } from '../context';

const CONSTANT = 'c';
const AT_WILL = 'v';
const periods = ['i', 'h', 'j', 's', 'o', 'a'] as const;

/** Plain entries of a spell stand before those with details. */
const places = ['', 'o', 'n', 'm', 'd'];
const placeOf = (entry: string) => places.indexOf(entry.charAt(bareSpell(entry).length));

function byName(entries: readonly string[], language: Language): string[] {
  const rows = entries.flatMap((entry) => {
    const spell = Pouvoirs.getById(Number(bareSpell(entry)));
    return spell
      ? [{ entry, name: spell[`nomCS_${languageSuffix(language)}`], spell: spell.id, place: placeOf(entry) }]
      : [];
  });
  return inOrder(rows, ['name', 'spell', 'place']).map(({ entry }) => entry);
}

const ITEM = 'objet';
const ofItem = (entry: string) => (entry.endsWith('o') ? entry : `${entry}o`);

const ownLevel = /n(\d+)(?=o?$)/;

/** An entry in a code with another caster level: its own one stands in it from now on. */
function atLevel(entry: string, from: number, to: number): string {
  const own = ownLevel.exec(entry)?.[1];
  if (own !== undefined) return Number(own) === to ? entry.replace(ownLevel, '') : entry;
  return from === to ? entry : entry.replace(/o?$/, `n${from}$&`);
}

/** How often each entry can be used in a period, in the order in which they come up by rising counts. */
function usesPer(period: string, sections: readonly SpellLikeSection[]): Map<string, number> {
  const ofPeriod = sections
    .filter(({ frequency }) => frequency.endsWith(period))
    .map(({ frequency, entries }) => ({ times: Number.parseInt(frequency, 10) || 0, entries }))
    .sort((a, b) => a.times - b.times);
  const uses = new Map<string, number>();
  for (const { times, entries } of ofPeriod) {
    for (const entry of entries) uses.set(entry, (uses.get(entry) ?? 0) + times);
  }
  return uses;
}

function countedSections(period: string, uses: ReadonlyMap<string, number>): SpellLikeSection[] {
  const counts = [...new Set(uses.values())].filter((count) => count > 0).sort((a, b) => b - a);
  return counts.map((count) => ({
    frequency: `${count}${period}`,
    entries: [...uses].filter(([, times]) => times === count).map(([entry]) => entry),
  }));
}

function merged(sections: readonly SpellLikeSection[], language: Language): SpellLikeSection[] {
  const entriesAt = (frequency: string) =>
    new Set(sections.filter((section) => section.frequency === frequency).flatMap(({ entries }) => entries));
  const constant = entriesAt(CONSTANT);
  const atWill = entriesAt(AT_WILL);
  const counted = sections.map(({ frequency, entries }) => ({
    frequency,
    entries: entries.filter((entry) => !constant.has(entry) && !atWill.has(entry)),
  }));
  const unlimited = [
    { frequency: CONSTANT, entries: byName([...constant], language) },
    {
      frequency: AT_WILL,
      entries: byName(
        [...atWill].filter((entry) => !constant.has(entry)),
        language,
      ),
    },
  ];
  const isKnown = /^(c|v|\d+[ihjsoa])$/;
  return [
    ...unlimited.filter(({ entries }) => entries.length > 0),
    ...periods.flatMap((period) => countedSections(period, usesPer(period, counted))),
    // A count without a period stands in the code of an item: it stays as it is.
    ...sections.filter(({ frequency }) => !isKnown.test(frequency)),
  ];
}

/** Two codes in one; `kind` is that of the power that the second one comes from. */
export function concatPouMag(code: string, added: string, kind: string, language: Language): string {
  const mark = kind === ITEM ? ofItem : (entry: string) => entry;
  if (!code || !added) {
    const { level, sections } = readSpellLike(code || added);
    const shown = sections.map(({ frequency, entries }) => ({
      frequency,
      entries: byName(entries, language).map(code ? (entry) => entry : mark),
    }));
    return code || added ? writeSpellLike({ level, sections: shown }) : '';
  }
  const [own, other] = [readSpellLike(code), readSpellLike(added)];
  const score = (level: number) => comptePouNLS(code, level) + comptePouNLS(added, level);
  const { level } = score(other.level) > score(own.level) ? other : own;
  const sectionsOf = (from: typeof own, marked: (entry: string) => string) =>
    from.sections.map(({ frequency, entries }) => ({
      frequency,
      entries: entries.map((entry) => marked(from.level === level ? entry : atLevel(entry, from.level, level))),
    }));
  const ofOwn = sectionsOf(own, (entry) => entry);
  const ofOther = sectionsOf(other, mark);
  const all = level === own.level ? [...ofOwn, ...ofOther] : [...ofOther, ...ofOwn];
  return writeSpellLike({ level, sections: merged(all, language) });
}

/**
 * The abilities that the powers in effect give, after those of a creature's own. In which order powers were switched on
 * makes no difference.
 */
export function spellLikeAbilities(c: Context, field: 'pou_mag' | 'pou_mag_int', own = ''): string {
  if (c.has(powerIds.antimagicField)) return '';
  const place = ({ id }: PouvoirBaz) => (c.switchedOn(id) ? id : 0);
  const giving = c.active.filter((power) => power[field] !== '').sort((a, b) => place(a) - place(b));
  return giving.reduce(
    (code, power) => concatPouMag(code, power[field], power.type, c.language),
    concatPouMag(own, '', '', c.language),
  );
}

// Feats that let a creature use a spell-like ability with metamagic

const feats: readonly (readonly [name: string, mark: string, finds: (name: string) => (spell: Pouvoir) => boolean])[] =
  [
    [
      'Empower Spell-Like Ability',
      'm1084',
      (name) =>
        ({ nom_EN }) =>
          nom_EN.toLowerCase().startsWith(name),
    ],
    [
      'Quicken Spell-Like Ability',
      'm1088',
      (name) =>
        ({ nom_EN, nomV_EN }) =>
          [nom_EN.toLowerCase(), nomV_EN.toLowerCase()].includes(name),
    ],
  ];

const timesPerDay = 3;

/** An ability that is used more often than the feat allows stands twice: with the feat, and as before. */
function withFeat(code: string, spell: number, mark: string, language: Language): string {
  const { level, sections } = readSpellLike(code);
  const entry = String(spell);
  const place = sections.findIndex(({ entries }) => entries.includes(entry));
  if (place < 0) return code;
  const { frequency, entries } = sections[place];
  const times = Number.parseInt(frequency, 10);
  const isDaily = frequency.endsWith('j');
  const changed = (others: string[]) =>
    writeSpellLike({ level, sections: sections.with(place, { frequency, entries: others }) });
  if (/[soa]$/.test(frequency) || (isDaily && times <= timesPerDay)) {
    return changed(entries.with(entries.indexOf(entry), entry + mark));
  }
  const added = `${level}///${timesPerDay}j_${entry}${mark},`;
  if (!isDaily) return concatPouMag(code, added, '', language);
  const left = changed(entries.toSpliced(entries.indexOf(entry), 1));
  return concatPouMag(left, `${added}///${times - timesPerDay}j_${entry},`, '', language);
}

/** The code with what a creature's feats change in it. */
export function chgtPouMagDons(code: string, ofCreature: string, language: Language): string {
  const names = entriesOf(ofCreature).map((id) => Pouvoirs.getById(Number(id))?.nom_EN ?? '');
  return feats.reduce((changed, [feat, mark, finds]) => {
    const chosen = names.filter((name) => name.startsWith(feat)).map((name) => intPar(name).toLowerCase());
    return chosen.filter(Boolean).reduce((result, name) => {
      const isSpell = finds(name);
      const spell = Pouvoirs.records.find((power) => power.type === 'sort' && isSpell(power));
      return spell ? withFeat(result, spell.id, mark, language) : result;
    }, changed);
  }, code);
}
