/** The situational texts below a section of the sheet: those of the powers in effect, and what the section adds itself. */

import { sizes } from '../../model/ids/sizes';
import type { WithFields } from '../../model/numbered-fields';
import { Pouvoirs } from '../../store/powers';
import { getValBazChp } from '../../text/bazar';
import { languageSuffix } from '../../text/language';
import { enlevePlM } from '../../text/signs';
import { genModAttDeg } from '../attacks/modifier-text';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { formInEffect } from '../forms/shape';
import { abilityCheck } from '../stats/ability-checks';
import { genJSTxt } from '../stats/saving-throws';
import { affToTxt } from '../texts/afflictions';
import { afflictionLines } from './afflictions';
import { countsOnce } from './clauses';
import { beyondCounted } from './counted';
import { groupEntete } from './paragraphs';
import { ruledText, SEPARATOR, type Section } from './table';
import { qualityTexts } from './weapon-qualities';

/**
 * Heading and text are passed to `said` separately, so callers hand over English words and not a
 * finished line.
 */
function entry(c: Context, heading: string, text: string): string {
  return `${c.said(heading)} - ${c.said(text)}`;
}

// Powers

/** What was entered for a power is no text by itself. */
const hasWords = /\p{L}/u;

/** By its row, else as the catalogue has it. Items that bring an affliction tell that where they have no other text. */
function textOfPower(c: Context, section: Section, id: number): string {
  // A power that the catalogue does not know yields an empty text, which `textsOfPowers` then
  // drops, as it has no letter in it.
  const power = Pouvoirs.getById(id);
  if (!power) return '';
  const text =
    ruledText(c, section, power) || getValBazChp(power.opt_bazar, `${section}_${languageSuffix(c.language)}`, 'str');
  // The affliction is a last resort: the row and the catalogue must both have left the text empty.
  // It is tied to the combat section so that the same item does not tell it again under the
  // others.
  const isAffliction = section === 'txtComb' && text === '' && power.type === 'objet' && power.affliction !== 0;
  return isAffliction ? affToTxt(c, power.affliction, c.language) : text;
}

/** Two equal bonuses may add up; those of one type and sentences without a figure say nothing new the second time. */
const isNews = (text: string, place: number, texts: readonly string[]) =>
  texts.indexOf(text) === place || (/\d/.test(text) && !text.split(SEPARATOR).every(countsOnce));

export function textsOfPowers(c: Context, section: Section): string[] {
  // Texts without a letter, such as a bare "3" or "7/2", are dropped first, because they are mere
  // entries. `isNews` then compares what is left by position, so it has to be given this filtered
  // list.
  const texts = c.active
    .map((power) => beyondCounted(c, section, power, textOfPower(c, section, power.numId)))
    .filter((text) => hasWords.test(text));
  // Of equal texts the first always stays. A later one stays if it has a digit and at least one of
  // its clauses is not of the kind that counts once. The order is that of strings, descending,
  // which brings texts with the same beginning together but does not rank numbers: "+2" comes
  // before "+10".
  return texts.filter(isNews).sort().reverse();
}

// What the sections add

const abilityLabels = {
  force: 'Str',
  constitution: 'Con',
  dexterite: 'Dex',
  intelligence: 'Int',
  sagesse: 'Wis',
  charisme: 'Cha',
} as const;

function abilityChecks(c: Context): string {
  // The order of the keys in `abilityLabels` is the order on the sheet. The plus is written before
  // every value, so a check of -1 first reads "+-1"; that is why the joined line goes through
  // `enlevePlM`.
  const checks = (Object.keys(abilityLabels) as (keyof typeof abilityLabels)[]).map(
    (ability) => `${c.said(abilityLabels[ability])} +${abilityCheck(c, ability)}`,
  );
  return entry(c, 'Ability checks', enlevePlM(checks.join(', ')));
}

/**
 * The keys are fields of the record, read by name in `saves`, so they must match it exactly.
 */
const needs = {
  pas_besoin_manger: 'you do not need to eat',
  pas_besoin_respirer: 'you do not need to breathe',
  pas_besoin_dormir: 'you do not need to sleep',
} as const;

function saves(c: Context): string[] {
  const breakdown = (['Vig', 'Ref', 'Vol'] as const).map((save) => genJSTxt(c, save)).join(', ');
  // Each field that is set gives its own line under the same heading, after the breakdown of the
  // three saves, which is always there.
  const spared = (Object.keys(needs) as (keyof typeof needs)[]).filter((need) => c.record[need]);
  return [entry(c, 'Modifiers', breakdown), ...spared.map((need) => entry(c, 'Needs', needs[need]))];
}

function swarm(c: Context): string[] {
  const isSwarm = isOfSubtype(c.record, 'nuee');
  // The size must be exactly tiny. Swarms of other sizes get no line from here.
  if (!isSwarm || c.record.typ_taille_temp !== sizes.tiny) return [];
  return [entry(c, 'Swarm', 'you take half damage from piercing and slashing weapons')];
}

/**
 * There may be no form in effect, hence the optional access. A base speed of 0 counts like a
 * missing one and gives no line, and empty modifiers leave no heading without text.
 */
function fight(c: Context): string[] {
  const form = formInEffect(c);
  const modifiers = genModAttDeg(c);
  return [
    ...(form?.VD_nag_base ? [entry(c, 'Underwater', 'you can breathe under water')] : []),
    ...(form?.VD_cre_base ? [entry(c, 'Underground', 'you can breathe when burrowing')] : []),
    ...(modifiers ? [entry(c, 'Modifiers', modifiers)] : []),
  ];
}

/**
 * Sections without an entry add nothing of their own; `genTxtCases` allows for that. Each function
 * returns a list, so the single line of ability checks is wrapped in one.
 */
const additions: Partial<Record<Section, (c: Context) => string[]>> = {
  txtJS: saves,
  txtCA: swarm,
  txtComb: fight,
  txtMan: (c) => [abilityChecks(c)],
};

/** What the bestiary says about a creature: `txtCA_ENi`. */
function ofCreature(c: Context, section: Section): string {
  // The field name is put together from section and language, which the type has to permit.
  // Without a creature, or without such a field, the text is empty.
  const texts: WithFields<`txt${string}i`, string> | undefined = c.creature;
  return texts?.[`${section}_${languageSuffix(c.language)}i`] ?? '';
}

/**
 * Gathers the texts from four sources: what the section adds, weapon qualities, powers and the
 * bestiary.
 */
export function genTxtCases(c: Context, section: Section): string {
  const texts = [
    ...(additions[section]?.(c) ?? []),
    ...qualityTexts(c, section),
    ...textsOfPowers(c, section),
    ofCreature(c, section),
  ];
  // Empty texts are removed before joining, or separators would follow each other with nothing
  // between them. The grouping by headings needs all the texts at once, so it comes after the last
  // source.
  const paragraphs = groupEntete(c, texts.filter(Boolean).join(SEPARATOR));
  // Afflictions stay out of the grouping and follow the paragraphs as lines of their own. If there
  // is neither, the filter below leaves an empty string without a stray line break.
  const afflictions = section === 'txtComb' ? afflictionLines(c) : [];
  return [paragraphs, ...afflictions].filter(Boolean).join('<br>');
}
