/*
 * Runs feats, racial traits and spells through the finished character sheet, the attack line and
 * the prerequisite check. Characters are described by a short text such as 'human fighter 6, Str
 * 16' plus a `More` object for what they own, wear, have switched on or have stored in the record.
 * Most expectations are fragments of the English output, so a row fails when its rule no longer
 * reaches the player, wherever on the way it got lost. The last test reads the whole catalogue of
 * powers instead of a character.
 */
import { describe, expect, it } from 'vitest';
import { noPreparedSpells } from '../../src/model/perso/spells';
import { laid } from '../../src/rules/attacks/laid-powers';
import { featsToPayWith } from '../../src/rules/powers/masterpieces';
import { isRempCond } from '../../src/rules/prerequisites';
import { sheetSections } from '../../src/rules/sheet/sections';
import { Pouvoirs } from '../../src/store/powers';
import { attackTypes } from '../../src/text/attack-code';
import { ajoutSort } from '../../src/text/prepared-spells';
import { attackLine, items } from './attacks/attack';
import { character, type More } from './character';
import { textOf } from './sheet/text';

function sheetOf(who: string, more: More): string {
  // All sheet sections are joined before the text is taken, so a row need not know which section
  // shows its rule. In return, a fragment has to be distinctive enough not to turn up in another
  // section.
  const perso = character(who, more);
  return textOf(sheetSections.map(({ field }) => perso[field]).join('\n'));
}

const fighter = 'human fighter 6, Str 16';
const wizard = 'human wizard 9, Int 18';
const fullPlate = 1632;
/**
 * Puts one spell into the empty spell string at the given level and returns a partial record for
 * `with`. The level matters for the result: with Intelligence 18 the DC is 10 + level + 4, so the
 * pit at level 2 shows DC 16 and the breath at level 4 DC 18.
 */
const prepared = (spell: number, level: number) => ({ sorts_cla1: ajoutSort(noPreparedSpells, spell, 0, 0, level) });

/**
 * All strings in `shown` must occur. They are often cut short, as in '(+13', so that the words
 * that follow can change. In `more`, an entry of `on` is either a bare id or a pair of the id and
 * the value entered for it: [5651, 7] makes thorn body deal 1d6+7.
 */
type Case = [rule: string, who: string, more: More, shown: string[]];

// biome-ignore format: a table
const sheets: Record<string, Case[]> = {
  feats: [
    ['dirty tricks', fighter, { owns: [5054, 5055] }, ['CMB +9 (+13', 'CMD 19 (21', 'provokes no AO']],
    ['breadth of experience', 'dwarf fighter 1', { owns: [5441] }, ['Religion) +2']],
    ['a scion of lore is also noble', 'human fighter 1', { owns: [7580], with: { connaissances_noblesse_DM: 1 } }, ['(Nobility) +7']],
    ['what no figure says is told', fighter, { owns: [4693] }, ['Outflank &ndash; flanking']],
    ['a dazing assault costs accuracy', 'human fighter 11', { owns: [3521], on: [3521] }, ['Attack -5']],
    ['ultimate mercy raises the dead', 'human paladin 9, Cha 19', { owns: [7855] }, ['raise dead (10 uses']],
    ['a focus on fire', wizard, { owns: [1061, 1065], with: prepared(2881, 3) }, ['fireball (9d6 dam., DC 19)']],
    ['a quickened spell-like ability', 'tiefling fighter 10', { owns: [8732] }, ['quickened darkness']],
    ['an alchemist has the feat to brew', 'human alchemist 1', {}, ['Feats Brew Potion']],
  ],
  'racial traits': [
    ['a duergar is steady', 'duergar fighter 1, Str 16', { worn: { armure: fullPlate } }, ['Speed 20 ft']],
    ['a svirfneblin hates', 'svirfneblin fighter 1', {}, ['Hatred &ndash; +1 (racial)']],
  ],
  'spells in effect': [
    ['mass fly', fighter, { on: [[4560, 13]] }, ['fly 60 ft (good)']],
    ['fiery body', fighter, { on: [5650] }, ['Dex 16', 'fly 40 ft (perfect)', 'fire, poison', 'Vulnerability to Cold']],
    ['divine vessel', fighter, { on: [[5778, '15/2']] }, ['size L', 'natural +3', 'darkvision 60 ft']],
    ['a thousand cuts bring haste', fighter, { on: [[7960, 16]] }, ['Speed 60 ft']],
    ['age resistance', fighter, { on: [8058], with: { categorie_age: 4 } }, ['Str 16']],
    ['touch of idiocy', wizard, { on: [[2851, 4]] }, ['Int 14', 'Wis 6', 'Cha 6']],
    ['idiocy leaves 1 of a score', 'human fighter 1, Int 4, Cha 3', { on: [[2851, 6], [1303, 3]] }, ['Int 1,', 'Wis 4', 'Cha 0']],
    ['thorn body', fighter, { on: [[5651, 7]] }, ['takes 1d6+7 piercing damage']],
    ['draconic reservoir', fighter, { on: [[5794, 5]] }, ['absorbs 30 cold damage']],
    ['a lasting improvement of the mind', wizard, { on: [[8137, 3]] }, ['Int 20']],
  ],
  'spells to cast': [
    ['a pit', wizard, { with: prepared(5655, 2) }, ['create pitF (30-ft depth, DC 16)']],
    ['a breath', wizard, { with: prepared(5815, 4) }, ['breath (9d6 dam., DC 18)']],
    ['a hunter raises its companion', 'human hunter 10', {}, ['raise animal companion']],
    ['the ring of shooting stars', fighter, { worn: { doigt1: 2863 } }, ['shooting stars (DC 13)', 'ball lightning', 'spark shower']],
  ],
};

// The keys of `sheets` name the groups. Several rows can be checked by hand: a level 6 fighter
// with Strength 16 has CMB 6 + 3 = 9 and CMD 19, which the two feats raise to 13 and 21 for dirty
// tricks. The fireball has DC 10 + 3 + 4 = 17, and its two focus feats make 19. Idiocy with 6
// stops Intelligence 4 at 1, while the second effect in that row can still bring Charisma to 0.
describe.each(Object.entries(sheets))('%s', (_, cases) => {
  it.each(cases)('%s', (_, who, more, shown) => {
    const sheet = sheetOf(who, more);
    // One expectation per fragment, so a failure names the text that is missing.
    for (const text of shown) expect(sheet).toContain(text);
  });
});

const scimitar = 55;
/**
 * Describes a weapon that carries a power itself, in contrast to `on`, which switches a power on
 * for the character. `as const` keeps the pair a tuple; otherwise it would widen to an array of
 * numbers.
 */
const bearing = (item: number, power: number) => ({ weapons: [{ item, powers: [[power, 1] as const] }] });

// biome-ignore format: a table
it.each<[string, string, Parameters<typeof attackLine>[1], More, string]>([
  ['a dancing scimitar pierces', 'human fighter 6 duelist 3, Dex 16', { weapons: [scimitar] }, { owns: [4436] }, '+3 against living creatures'],
  ['lead blades', fighter, { weapons: [items.longsword] }, { on: [4750] }, '(2d6+3'],
  ['gravity bow', fighter, { ...bearing(items.lightCrossbow, laid.gravityBow), type: attackTypes.ranged }, {}, '(2d6'],
  ['weapon of awe', fighter, bearing(items.longsword, laid.weaponOfAwe), {}, '(1d8+5'],
  ['stone fist', 'human magus 8, Str 16', { weapons: [items.unarmedStrike] }, { on: [laid.stoneFist] }, '(1d6+3 / ignore'],
  ['thorn body', 'human monk 8, Str 16', { weapons: [items.unarmedStrike] }, { on: [[5651, 8]] }, '(1d10+3 and 1d6 piercing'],
])('attacks: %s', (_, who, attack, more, line) => {
  // Fragments that begin with '(' pin the start of the damage: '(2d6+3' proves that the
  // longsword's 1d8 was replaced and not that 2d6 was added behind it. Weapon of awe leaves the
  // die alone and turns the +3 of Strength 16 into +5.
  expect(attackLine(who, attack, more)).toContain(line);
});

// biome-ignore format: a table
it.each<[feat: string, who: string, more: More, isMet: boolean]>([
  ['Craft Wondrous Item', 'human wizard 2, Int 12', {}, false],
  ['Craft Wondrous Item', 'human wizard 3, Int 12', {}, true],
  ['Craft Wondrous Item', fighter, { owns: [1405] }, true],
  ['Craft Wondrous Item', 'human paladin 5, Cha 14', {}, false],
  ['Craft Wondrous Item', 'human paladin 6, Cha 14', {}, true],
  ['Moonlight Summons', 'human druid 3, Wis 14', { owns: [1046] }, true],
  ['Moonlight Summons', wizard, { owns: [1046] }, false],
  ['Channeled Shield Wall', 'human paladin 5', {}, true],
  ['Channeled Shield Wall', 'human fighter 1 paladin 4', {}, false],
  ['Forge Ring', fighter, { owns: [1405] }, false],
  ['Crossbow Mastery', 'human fighter 8, Dex 18', { owns: [1479, 1501, 1507] }, true],
  ['Crossbow Mastery', 'human fighter 8, Dex 18', { owns: [1501, 1507] }, false],
  ['Learn Ranger Trap', 'human ranger 8', { with: { survie_DM: 8 } }, true],
  ['Ki Throw', fighter, { owns: [1382, 1490] }, true],
  ['Spell Hex', 'human witch 9', {}, false],
  ['Spell Hex', 'human witch 10', {}, true],
  ['Defending Eidolon', 'human summoner 12', {}, true],
])('%s for a %s', (name, who, more, isMet) => {
  // Takes the first record of type 'don' with this English name. A misspelt name leaves `feat`
  // undefined, and the next line then throws instead of returning false.
  const [feat] = Pouvoirs.where(({ type, nom_EN }) => type === 'don' && nom_EN === name);
  // The rows come largely in pairs around a limit. A paladin meets Craft Wondrous Item at level 6
  // and not at 5, as the caster level is the level less 3. Fighter 1 paladin 4 fails Channeled
  // Shield Wall although paladin 5 passes, so the class level counts and not the total. Id 1405
  // opens Craft Wondrous Item to a fighter, but not Forge Ring.
  expect(isRempCond(feat.conditions, character(who, more), undefined, '', feat)).toBe(isMet);
});

// The wizard level is in the description because that class brings a feat of its own. `toEqual`
// compares the whole list, so this feat would make the test fail if it were offered as payment.
it('a masterpiece is paid for with a chosen feat, not with one that a class gives', () => {
  const bard = character('human bard 7 wizard 1', { owns: [1372] });
  expect(featsToPayWith(bard).map(({ nom_EN }) => nom_EN)).toEqual(['Dodge']);
});

it('what a player picks or switches on says what it is, and a feat what it asks for', () => {
  // Records that point to another one through `deroule_sur_pouId` are left out and need no summary
  // here.
  const picked = Pouvoirs.where(
    (power) => ['don', 'activeDon', 'sort', 'trait'].includes(power.type) && !power.deroule_sur_pouId,
  );
  // A summary is required in both languages, the text of the conditions only where the record has
  // conditions. An empty string counts as missing.
  const silent = picked.filter(
    (power) => !power.resume_EN || !power.resume_FR || (power.conditions && !(power.cond_EN && power.cond_FR)),
  );
  // Comparing names with an empty list, and not a count with 0, makes a failure print the records
  // that lack a text.
  expect(silent.map(({ nom_EN }) => nom_EN)).toEqual([]);
});
