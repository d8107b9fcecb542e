/** What the effects form holds before the player enters anything: the figures that the sheet names for a power. */

import { FIRST_BLOODLINE } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { weaponOf } from '../../store/items';
import { range } from '../../text/sequences';
import { givenWeapons } from '../attacks/attack-editing';
import { oracleCurses } from '../bonuses/granted-powers';
import type { Context } from '../context';
import { eqAttNat, naturalSlots, offeredKinds } from '../creatures/natural-attack-kinds';
import { formInEffect } from '../forms/shape';
import { levelIn, ownDomainLevel } from '../levels/level-in';
import { contextNamed } from '../slots/slots';
import { spellInformation } from '../spells/information';
import { getNLSCaracSort } from '../spells/one-spell';
import { protectionOf } from '../stats/gear-protection';
import { bonusValue, each } from '../tables/bonuses';
import { endsWithMark, part } from '../tables/entries';
import { entreParInfo } from '../tables/information-text';
import { calcVarPou } from '../tables/variables';
import { castersOf } from './casting';
import type { Entered } from './entered';
import { askedBy, CASTER_LEVEL } from './entries';
import { entryFields, HIGHEST_ENTRY, offersOf } from './entry-fields';
import { holySymbol, pointsFor } from './holy-items';

type Who = Context<Perso>;
type Start = Entered[string] | ((c: Who, power: Pouvoir, entered: Entered) => Entered[string]);

const firstNumber = (text: string | number) => Number(/\d+/.exec(String(text))?.[0]) || 0;

/** The number that the sheet names with a feature: 4 for "Strength Surge (+4, 8/d)". To those who lack it, 1 at least. */
const figureOf = (feature: number) => (c: Who) =>
  Math.max(1, firstNumber(entreParInfo(c, feature) || calcVarPou(c, feature)));

const levelOf = (classe: Parameters<typeof levelIn>[0]) => (c: Who) => levelIn(classe, c.record) || c.record.niveau;
const FIRST_BANNER = 5;
/** The lowest level that gives the bonus of the character's banner, where that is above the one of its own level. */
const bannerLevel = (c: Who) => Math.max(FIRST_BANNER, levelOf('cavalier')(c), 5 * (figureOf(4997)(c) - 1));
const charismaBonus = (c: Who) => Math.max(1, c.modifier('charisme'));
const spellLevel = (c: Who, spell: number) => getNLSCaracSort(c, spell)?.casterLevel ?? c.record.niveau;

const bristle = (c: Who, level: number) =>
  firstNumber(spellInformation(c, powerIds.bristle, { amount: '', level }, { kind: 'class' }));

/** What the character has given away is still its own figure. */
const lent = (own: (c: Who) => number) => (c: Who, power: Pouvoir) =>
  endsWithMark(c.variable(power.id), '1') ? part(c.variable(power.id), 1) : own(c);

const RESISTANCE = 3753;
const HIGHEST_LEVEL = 20;

const shieldBonus = (c: Who) => protectionOf(c, 'bouclier').bonus;

const variable = (start: Start) => ({ pougest_variable: start });
const both = (first: Start, second: Start) => ({ pougest_variable: first, pougest_variable2: second });
const curse = {
  pougest_malOra: (c: Who) =>
    Math.max(
      0,
      oracleCurses.findIndex((id) => c.owns(id)),
    ),
};

/** Of the bloodline that is entered: each is kept with its level, "3294/1". */
function firstPowerOfBloodline(c: Who, power: Pouvoir, entered: Entered): Entered[string] {
  const offered = offersOf(c, power, 'pougest_ligAb', entered).map(({ value }) => String(value));
  return offered.find((value) => value.endsWith('/1')) ?? offered[0];
}

/** By power and field. Without a row a field starts at the character's level, a choice at its first option. */
const starts: Readonly<Record<number, Readonly<Record<string, Start>>>> = {
  // Points that are lost: Touch of Gracelessness, Touch of Idiocy, Ability Damage, Negative levels, Ability Drain
  ...each([1179, 2851, ...range(1298, 1304), ...range(4235, 4240)], variable(1)),
  ...each([5725, 5801, 5832], variable(1)), // First round or hit: Coward's Lament, Natural Rhythm, Righteous Vigor
  ...each([3200, 3201], variable(2)), // Transmute Metal to Wood
  // Battle herald's commands: Pincer Maneuver, Sound the Charge, Inspired Tactics, Teamwork, Battle Magic ...
  ...each([5962, 5965, 5967, 5969, ...range(8513, 8516)], variable(figureOf(5943))),
  ...each([4998, 5006], variable(bannerLevel)), // Banner
  ...each([8051, 8052], variable(levelOf('inquisitor'))), // Lend Judgment
  ...each([5685, 8050], curse), // Oracle's Burden, Oracle's Vessel
  10: variable(figureOf(10)), // Inspire Courage
  1628: variable((c) => 5 + levelOf('paladin')(c)), // Holy Avenger
  3225: variable(figureOf(3225)), // Inspire Competence
  3681: both(charismaBonus, levelOf('paladin')), // Aura of Justice
  3722: variable(figureOf(3722)), // Vision of Madness
  3725: variable(figureOf(3725)), // Strength Surge
  3754: variable(lent((c) => Number(bonusValue('JS_res', RESISTANCE, c, 0)))), // Resistant Touch
  4656: variable(figureOf(4655)), // Bolster
  4991: variable(charismaBonus), // Lion's Call
  5148: { pougest_temperature: 1 }, // Ice Armor
  5301: variable(figureOf(5300)), // Knowledgeable Defense
  5387: both(charismaBonus, levelOf('antipaladin')), // Aura of Vengeance
  5765: variable((c, { id }) => spellLevel(c, id)), // Rally Point
  5805: variable((c, { id }) => bristle(c, spellLevel(c, id))), // Bristle
  5824: variable(1), // Resurgent Transformation
  6081: variable(figureOf(6079)), // Staggering Drunk
  6083: variable(figureOf(6082)), // Liquid Courage
  6087: variable(figureOf(6087)), // Reckless Abandon
  6092: variable(figureOf(6088)), // Roaring Drunk
  6128: variable(figureOf(6124)), // Satire
  6129: variable(figureOf(6125)), // Mockery
  6146: variable(figureOf(6140)), // Careful Teamwork
  6155: variable(lent(figureOf(6150))), // Stealspell, Greater
  6163: variable(figureOf(6156)), // Dweomercraft
  6305: variable(figureOf(6303)), // Fearful Touch
  6577: { pougest_kiUse: 0 }, // Iron Limb Defense
  6610: variable(levelOf('paladin')), // Shared Defense
  6622: variable((c) => pointsFor(c.record, holySymbol.archetype)), // Divine Bond (Lay on Hands)
  // Spindle of Perfect Knowledge: another skill than the first
  7193: { pougest_compConnaissances2: (c, power) => offersOf(c, power, 'pougest_compConnaissances2', {})[1].value },
  // Sanguine Elixir
  7898: { pougest_lignage: ({ record }) => record.lignage || FIRST_BLOODLINE, pougest_ligAb: firstPowerOfBloodline },
  7920: variable(lent(shieldBonus)), // Holy Shield
  8044: { pougest_VDvariable: (c, power) => askedBy(c, power).read(`1/${c.record.VD}/1`).pougest_VDvariable }, // Lend Movement
};

/** The features from which effects come that ask who has them. Other powers and spells are their own source. */
const sources: Readonly<Record<number, number>> = {
  3758: 3757, // Ward Against Death
  4640: 4638, // Deflection Aura
  6155: 6150, // Stealspell, Greater
  7898: 7897, // Sanguine Elixir
};

/** Whoever has the power to give is the caster, not the target, of what is switched on for itself. */
function gives(c: Who, { id }: Pouvoir): boolean {
  return c.owns(sources[id] ?? id) || getNLSCaracSort(c, id) !== undefined;
}

/** Fields whose answer depends on the creature that the power is put on. */
const whoFields = ['pougest_targetcaster', 'pougest_allyConjurateur'];

/** Natural attacks to choose from, and the same with all of them together. */
const [ONE_ATTACK, ONE_OR_ALL] = ['pougest_armNat', 'pougest_armNat2'];
const ALL_ATTACKS = -1;
const FISTS = offeredKinds.indexOf('coup');

/** What the shape taken or the creature has, or what its powers give a character. */
function naturalItemsOf(c: Who, prefix: string): readonly (number | '')[] {
  const target = contextNamed(c.master, prefix);
  const creature = target && (formInEffect(target) ?? target.creature);
  if (creature) {
    const now = naturalSlots.map((slot) => creature[`att_nat${slot}`]);
    return now.some(Boolean) ? now : naturalSlots.map((slot) => creature[`att_nat${slot}_base`]);
  }
  return givenWeapons(c).flat();
}

/** The first natural attack of the creature among those that spells are offered for, or all; without any, fists. */
function naturalAttackOf(c: Who, prefix: string, offersAll: boolean): number {
  const attacks = naturalItemsOf(c, prefix).flatMap((item) => {
    const { id, nat_nom: own = '', nat_nb = 0 } = weaponOf(Number(item)) ?? {};
    const place = offeredKinds.findIndex((kind) => kind === own || eqAttNat(kind, own));
    return place < 0 || id === weaponIds.unarmedStrike ? [] : Array<number>(nat_nb).fill(place);
  });
  return offersAll && attacks.length > 1 ? ALL_ATTACKS : (attacks[0] ?? FISTS);
}

function startOf(c: Who, power: Pouvoir, field: string, prefix: string, entered: Entered): Entered[string] {
  if (whoFields.includes(field)) return Number(prefix === '' && gives(c, power));
  if (field === ONE_ATTACK || field === ONE_OR_ALL) return naturalAttackOf(c, prefix, field === ONE_OR_ALL);
  const start = starts[power.id]?.[field];
  if (start !== undefined) return typeof start === 'function' ? start(c, power, entered) : start;
  if (field === 'pougest_variable') return c.record.niveau;
  const shown = entryFields[field];
  if ('offers' in shown) return offersOf(c, power, field, entered)[0]?.value;
  return 'isCheck' in shown ? false : shown.min;
}

/** What is offered for a power that the character puts on itself, or on the creature of a slot. */
export function startingEntry(c: Who, power: Pouvoir, prefix = ''): Entered {
  const { fields, read, write } = askedBy(c, power);
  const entered: Record<string, Entered[string]> = {};
  for (const field of fields) {
    if (field in entryFields) entered[field] = startOf(c, power, field, prefix, entered);
    else if (field !== CASTER_LEVEL) Object.assign(entered, read(write({})));
  }
  return { ...entered, [CASTER_LEVEL]: startingLevel(c, power) };
}

/** The answers that another creature changes. */
export function startingAnswers(c: Who, power: Pouvoir, prefix: string): Entered {
  const asked = askedBy(c, power).fields.filter((field) => [...whoFields, ONE_ATTACK, ONE_OR_ALL].includes(field));
  return Object.fromEntries(asked.map((field) => [field, startOf(c, power, field, prefix, {})]));
}

/** Features that grow with a level of their own. */
const featureLevels: Readonly<Record<number, (c: Who) => number>> = {
  ...each([5207, 5208], levelOf('witch')), // Evil Eye, Ward
  3755: (c) => ownDomainLevel(c, 3755) || c.record.niveau, // Aura of Protection
  6547: levelOf('wizard'), // Augment
  6616: levelOf('paladin'), // Power of Faith
  7898: levelOf('sorcerer'), // Sanguine Elixir
};

function startingLevel(c: Who, power: Pouvoir): number {
  const [caster] = castersOf(c.record, power.id);
  return featureLevels[power.id]?.(c) ?? (caster ? c.record[`classe${caster}_nls_pui`] : c.record.niveau);
}

/** The highest number that a power takes. */
export function mostFor(c: Who, { id }: Pouvoir): number {
  return id === powerIds.bristle ? bristle(c, getNLSCaracSort(c, id)?.casterLevel ?? HIGHEST_LEVEL) : HIGHEST_ENTRY;
}
