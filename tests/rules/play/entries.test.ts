/*
 * Checks what the player is asked when a power is activated and how the answers are packed into
 * one short string. askedBy gives the fields for a power together with a write and a read
 * function, entryFields describes each field, and offersOf lists its choices for a creature. The
 * cases send filled-in answers through write and read, compare exact strings, and look at the
 * French wording. Holy items use the same path but also have points to spend and grades to keep.
 */
import { describe, expect, it } from 'vitest';
import '../../../src/rules';
import type { Entered } from '../../../src/rules/play/entered';
import { askedBy, CASTER_LEVEL } from '../../../src/rules/play/entries';
import { entryFields, offersOf, sayEntry } from '../../../src/rules/play/entry-fields';
import { holyItemPoints, holyItems, holySymbol, holySymbolPoints } from '../../../src/rules/play/holy-items';
import { Pouvoirs_a_activer } from '../../../src/store/power-lists';
import { Pouvoirs } from '../../../src/store/powers';
import { creature, type Who } from '../creature';

const powerNamed = (name: string) => {
  const power = Pouvoirs_a_activer.find('nom_EN', name);
  // Stops with the name, so that a mistyped power is not mistaken for a wrong entry.
  if (!power) throw new Error(`no power ${name}`);
  return power;
};

const french: Who = { record: { langue: 'francais' } };
const ranger: Who = { record: { option_baz: '__adaptation:3771_2,3,/3793_7#21,__' } };

/** The last option of each field, and a number that none of them begins with. */
function fillIn(who: Who, id: number): Entered {
  const c = creature(who);
  const power = Pouvoirs.getById(id);
  if (!power) throw new Error(`no power ${id}`);
  const entered: Record<string, string | number | boolean | undefined> = { [CASTER_LEVEL]: 7 };
  // The answers so far are passed to offersOf, so the order of the fields matters when one choice
  // depends on another. A field without any offer is left undefined, and names that entryFields
  // does not know are skipped.
  for (const field of askedBy(c, power).fields) {
    const shown = entryFields[field];
    if (!shown) continue;
    if ('offers' in shown) entered[field] = offersOf(c, power, field, entered).at(-1)?.value;
    else entered[field] = 'isCheck' in shown ? true : 42;
  }
  for (const { box } of holyItems.pougest_holyArmor.abilities.slice(2)) entered[box] = true;
  // Spread last, these values win over what the loop filled in for the same fields.
  return { ...entered, pougest_holyVesselPou03: true, pougest_holyVesselPou03Opt: 4, [holySymbol.fields[1]]: 5 };
}

// Makes one test for each distinct kind of question among the powers, plus one for the kind no.
it.each(['no', ...new Set(Pouvoirs_a_activer.records.map((power) => power.variable_a_entrer))])(
  'reads back what was entered for a power that asks for %s',
  (kind) => {
    const c = creature(ranger);
    for (const power of Pouvoirs_a_activer.where(({ variable_a_entrer }) => variable_a_entrer === kind)) {
      const { write, read } = askedBy(c, power);
      const entry = write(fillIn(ranger, power.id));
      // The entry becomes a field of the active powers string, where underscores split fields and
      // commas split powers, so neither may occur in it, nor may it be empty.
      expect(entry, power.nom_EN).toMatch(/^[^_,]+$/);
      // Strings are compared instead of answers, because read may also fill in fields that were
      // never entered.
      expect(write(read(entry)), power.nom_EN).toBe(entry);
    }
  },
);

describe('what is kept with a power', () => {
  // Speed is kept in feet whatever the language: 18 entered in French is stored as 60. Of several
  // feats the last one filled in counts. The owned powers decide which mutagen field is read, so
  // the same answers give 2, 4 or 0. A power with nothing to ask stores -1, and an unticked box
  // stores 0.
  it.each<[string, Entered, string, Who?]>([
    ['Rage', {}, '-1'],
    ['Barkskin', { [CASTER_LEVEL]: 5 }, '5'],
    ['Lend Movement', { pougest_vd: 1, pougest_VDvariable: 60, pougest_volMan: 3 }, '1/60/3'],
    ['Lend Movement', { pougest_vd: 1, pougest_VDvariable: 18, pougest_volMan: 3 }, '1/60/3', french],
    ['Magic Fang, Greater', { pougest_armNat2: -1, [CASTER_LEVEL]: 9 }, '-1/9'],
    ['Knowledgeable Defense [Effect]', { pougest_variable: 4, pougest_JSOuAC: 1 }, '4/1'],
    ['Consecrate', { pougest_autelDedie: true }, '1'],
    ['Consecrate', { pougest_autelDedie: false }, '0'],
    ['Sanguine Elixir [Effect]', { [CASTER_LEVEL]: 9, pougest_lignage: 65, pougest_ligAb: '3294/9' }, '0/9/65/3294/9'],
    ['Weapon Master', { pougest_donLis1: 1321, pougest_donLis2: 1322 }, '1322'],
    ['Weapon Master', { pougest_donLis1: 1321 }, '1321'],
    ['Mutagen [Effect]', { pougest_CaracPhy1: 2, pougest_CaracPhy3: 4 }, '2'],
    ['Mutagen [Effect]', { pougest_CaracPhy1: 2, pougest_CaracPhy3: 4 }, '4', { owns: [4937] }],
    ['Mutagen [Effect]', { pougest_CaracPhy1: 2, pougest_CaracPhy3: 4 }, '0', { owns: [4937, 4954] }],
    ['Judgment [Resiliency]', {}, '0'],
    ['Mantis Form', {}, '836'],
  ])('%s %j: %s', (name, entered, entry, who = {}) => {
    expect(askedBy(creature(who), powerNamed(name)).write(entered)).toBe(entry);
  });
});

it('asks in French too', () => {
  // These words are spelled the same in both languages. sayEntry returning its input is the sign
  // of a missing translation, so they have to be left out of that check.
  const alike = [
    ...['', '4. Bonus', 'Adjacent', 'Age', 'Bonus', 'Chaos', 'Confusion', 'Constitution', 'Distance', 'Hallucination'],
    ...['Intelligence', 'Nature', 'Option', 'Variable', 'Variable #2', 'destruction', 'justice', 'protection'],
  ];
  const texts = Object.values(entryFields).flatMap((field) => [
    field.label,
    ...('offers' in field && typeof field.offers === 'object' ? Object.keys(field.offers) : []),
  ]);
  const missing = texts.filter((text) => sayEntry(text, 'francais') === text && !alike.includes(text));
  expect(missing).toEqual([]);
});

it('offers the alignments that a judgment protects from, and the enemies that a ranger is like', () => {
  // A lawful good judge is offered the opposites, evil and chaotic, and only from level 10 on. The
  // ranger's two offers match the two slash-split entries in its option_baz.
  const offered = (who: Who, power: string, field: string) =>
    offersOf(creature(who), powerNamed(power), field, {}).map(({ text }) => text);
  const judge = (level: number): Who => ({ levels: { 15: level }, record: { alignement: 'LG' } });
  expect(offered(judge(10), 'Judgment [Resiliency]', 'pougest_aliChoix')).toEqual(['evil', 'chaotic']);
  expect(offered(judge(9), 'Judgment [Resiliency]', 'pougest_aliChoix')).toEqual([]);
  expect(offered(ranger, 'Adaptation [Effect]', 'pougest_adaptation')).toHaveLength(2);
});

describe('holy items', () => {
  const armour = {
    pougest_holyArmorAlt: 2,
    pougest_holyArmorPou08: true,
    pougest_holyArmorPou10: true,
    pougest_holyArmorPou10Opt: 3,
  };
  const [DIVINE_DEFENDER, SACRED_SERVANT] = [63, 66];
  const paladin = (level: number, arch1: number) => creature({ levels: { 8: level }, record: { arch1 } }).record;

  // The result reads cost/available. The cost stays at 8 even when the level gives fewer points,
  // so overspending is shown and not cut off.
  it.each([
    [11, '8/3'],
    [5, '8/1'],
    [2, '8/0'],
  ])('cost points, of which a level %i gives some: %s', (level, points) => {
    expect(holyItemPoints(paladin(level, DIVINE_DEFENDER), holyItems.pougest_holyArmor, armour)).toBe(points);
  });

  it('keep their abilities with the grades', () => {
    const { write, read } = askedBy(creature({}), powerNamed('Divine Bond (Armor) [Effect]'));
    // Abilities are stored by power id, with # before the grade where there is one. The leading 2
    // is the bonus, so the grade 3 of the tenth ability ends up as 35#3.
    expect(write(armour)).toBe('2/41/35#3');
    // Abilities missing from the entry come back as false, and the third one still has a grade of
    // 3 to start from.
    expect(read('2/57/39#5')).toMatchObject({
      pougest_holyArmorAlt: 2,
      pougest_holyArmorPou01: true,
      pougest_holyArmorPou02: true,
      pougest_holyArmorPou02Opt: 5,
      pougest_holyArmorPou03: false,
      pougest_holyArmorPou03Opt: 3,
    });
  });

  it('count a symbol by its three bonuses', () => {
    const six = Object.fromEntries(holySymbol.fields.map((field) => [field, 6]));
    // Three bonuses of 6 cost 18, against the 6 points that level 20 gives.
    expect(holySymbolPoints(paladin(20, SACRED_SERVANT), six)).toBe('18/6');
  });
});
