/*
 * Builds whole characters from a line of text, recalculates them and looks for fragments in what a
 * player would read: the sheet in the first table, the line of an attack in the second. Both
 * tables feed `character`, which puts the new character alone into the stores, so a test has to
 * read its results before it builds another. The last two tests go past the text, to the enemies
 * known to the attack roller and to the computed animal companion.
 */
import { describe, expect, it } from 'vitest';
import { hatredsOf } from '../../src/rules/attack-roller/enemies';
import { modes } from '../../src/rules/attacks/combat-modes';
import { baneEntry, laid } from '../../src/rules/attacks/laid-powers';
import { contextOf } from '../../src/rules/character-context';
import { sheetSections } from '../../src/rules/sheet/sections';
import { attackTypes } from '../../src/text/attack-code';
import { attackLine, items } from './attacks/attack';
import { character, type More } from './character';
import { creatureOf } from './creatures/stat-block';
import { textOf } from './sheet/text';

/**
 * Joins the computed sections in the order of `sheetSections`, one per line, and hands them to
 * `textOf`, so that a case can look for a text without knowing which section holds it.
 */
function sheetOf(who: string, more: More): string {
  // `character` has already recalculated everything when it returns, so the section fields can be
  // read at once.
  const perso = character(who, more);
  return textOf(sheetSections.map(({ field }) => perso[field]).join('\n'));
}

/**
 * Sets the first archetype on top of the other options: `archetype(13, { on: [4454] })` becomes `{
 * on: [4454], with: { arch1: 13 } }`. The new `with` replaces one given in `more` as a whole, so
 * other fields cannot be passed through this helper.
 */
const archetype = (arch1: number, more: More = {}): More => ({ ...more, with: { arch1 } });

/**
 * `shown` lists fragments that the sheet must contain and `hidden` those that it must not. `who`
 * follows the syntax of `character`: race, then classes with levels, then scores after commas. An
 * ability that the line leaves out is not set from it, so a case whose numbers depend on a score
 * should name it.
 */
type Case = [rule: string, who: string, more: More, shown: string[], hidden?: string[]];

/**
 * Item ids for `worn: { armure: … }`, which `character` stores as the equipped armour before it
 * recalculates.
 */
const chainShirt = 1621;
const fullPlate = 1632;

// biome-ignore format: a table
const sheets: Record<string, Case[]> = {
  'a later step takes the place of the earlier ones': [
    ['armour training', 'human fighter 11, Dex 30', { worn: { armure: fullPlate } }, ['Dex +4', 'Armor Training III'], ['Training II,']],
    ['weapon training', 'human fighter 9', { owns: [3398, 3391, 3413] }, ['Weapon Training (bows +1, axes +2)']],
    ['favoured enemies', 'human ranger 5', { owns: [3771, 3772, 3801] }, ['Favored Enemy (animal +2, aberration +4)']],
    ['tactics have one counter', 'human cavalier 17', {}, ['Master Tactician (4/day)', 'as a swift action'], ['Greater Tactician']],
    ['rage', 'human barbarian 20, Str 10', { on: [3] }, ['Str 18', 'Mighty Rage'], ['Greater Rage']],
  ],
  'a bard inspires': [
    ['courage by the own level', 'human bard 11', { on: [[10, 0]] }, ['Attack +3 (competence +3), Damage +3']],
    ['courage in an ally, who enters the bonus', 'human fighter 1', { on: [[10, 2]] }, ['Attack +2 (competence +2)', '+2 (morale)']],
    ['competence', 'human bard 15, Wis 10', { on: [[3225, 0]] }, ['Perception +5']],
    ['greatness', 'human bard 15, Con 10', { on: [[3228, 13]] }, ['Attack +2', 'Fort +6', '13']],
    ['heroics', 'human bard 15', { on: [3231] }, ['AC 14', 'Will +13']],
  ],
  'features give what they say': [
    ['an antipaladin smites', 'human antipaladin 20, Cha 16', {}, ['Smite Good (7/d, +3/+20)', 'DR 10/Good', 'Unholy Champion (CL 20th)']],
    ['cruelties are named plainly', 'human antipaladin 6, Cha 10', { owns: [5345, 5350] }, ['Cruelty (DC 13 - dazed [1 rd], fatigued)']],
    ['a druid speaks Druidic', 'human druid 1', {}, ['Druidic']],
    ['an alchemist throws anything, and has no extracts of level 0', 'human alchemist 1, Int 14', {}, ['Feats Brew Potion, Throw Anything', '(-/2']],
    ['a summoner casts in light armour', 'human summoner 1, Cha 14', { worn: { armure: chainShirt } }, ['Summoner'], ['Spell failure']],
    ['a summoner merges for rounds and is a twin for minutes', 'human summoner 20', {}, ['Merge Forms (20 rd/d)', 'Twin Eidolon (20 min/d)']],
    ['a school adds no slots to a cleric', 'human wizard 3 cleric 3, Int 10, Wis 14', { with: { ecole: 53 } }, ['4/3+1/2+1']],
    ['hexes', 'human witch 8, Int 16', { owns: [5194, 5205] }, ['charm [3 rd, 2 steps]']],
    ['an evil eye on skills spares the saves', 'human fighter 1', { on: [[5207, '9/4']] }, ['Perception -4', 'Will +0']],
    ['metamagic arcana have a counter', 'human magus 6', { owns: [7678] }, ['Empowered Magic (1/day)']],
    ['a manoeuvre is mastered beside other classes, too', 'human magus 8 fighter 4, Str 16', { owns: [7690] }, ['CMB +13 (+15 to trip)']],
    ['a talent names its spell', 'human rogue 2', { owns: [4000], with: { talRoubMagie: '1096/0' } }, ['minor magic [']],
    ['evasion has its own name', 'human rogue 2', {}, ['Evasion'], ['Improved Evasion']],
    ['a feat adds a mercy', 'human paladin 3', { owns: [3639, 8362] }, ['Mercy (Fatigued, Shaken)', 'Extra Mercy [shaken]']],
    ['a gunslinger has deeds and firearms', 'human gunslinger 3', {}, ['Deeds (deadeye, ', 'Musket', 'Init +2']],
    ['a low score shortens nothing below zero', 'human witch 2 magus 7, Int 8', { owns: [5194] }, ['charm [0 rd', 'Knowledge Pool (1 spell)']],
    ['the levels of an assassin count against flanking', 'human fighter 5 assassin 5', {}, ['Improved Uncanny Dodge (level 5)']],
    ['a penalty alone has no empty brackets', 'human fighter 1', { on: [1295] }, ['Attack -2'], ['()']],
  ],
  'what one thing gives stands once, and follows the right level': [
    ['bombs are counted by the lasting Intelligence', 'human alchemist 8, Int 18', { on: [2625] }, ['Bomb (4d6, DC 20, 12/d)']],
    ['and so is ki by the lasting Wisdom', 'human monk 5, Wis 16', { on: [2626] }, ['Ki Pool (5 pts/d']],
    ["a summoner's call stands with the spell-like abilities", 'human summoner 16, Cha 18', {}, ['7/day &mdash; summon monster VIII'], ['Summon Monster (7/day)']],
    ['judgments give the reduction that they name', 'human inquisitor 5', { on: [[5015, 0]] }, ['DR 2/magic', 'resiliency [2, magic]']],
    ['a dancer inspires itself as the dance says', 'human bard 10', archetype(13, { on: [4454] }), ['Attack +2 (competence +2)']],
    ['an antipaladin commands undead as it channels', 'human antipaladin 8, Cha 16', { owns: [1353] }, ['Energy (DC 17', 'Command Undead (DC 17, 8 HD max)']],
    ['a master of undead commands more of them, who resist as well', 'human cleric 8, Cha 14', { owns: [1353, 4654] }, ['Command Undead (DC 16, 12 HD max)']],
    ['a desecrated place favours negative energy', 'human cleric 8, Cha 14', { owns: [31, 32], on: [[2385, 0]] }, ['Negative Energy (DC 19', 'Positive Energy (DC 16']],
    ['and a consecrated altar positive energy twice as much', 'human cleric 8, Cha 14', { owns: [31, 32], on: [[2621, 1]] }, ['Negative Energy (DC 16', 'Positive Energy (DC 22']],
    ['a hospitaler turns undead as it channels', 'human paladin 8, Cha 16', archetype(17, { owns: [1483, 1331] }), ['(DC 15, 3d6, 8/d)', 'Turn Undead (DC 15)', 'Lay on Hands (4d6, 7/d)']],
    ['who channels by touch has more touches', 'human paladin 8, Cha 16', { owns: [1331, 1331] }, ['Lay on Hands (4d6, 15/d)', '8 uses to channel']],
    ['a necromancer channels more often, and harder to resist', 'human wizard 8, Int 18', { owns: [1353, 3586, 1331, 1488] }, ['(9/d, DC 16', 'Command Undead (DC 16']],
    ['a cleric rages for its level', 'human cleric 8, Con 14', { with: { domaine_pre1: 190 } }, ['Rage (8 rd/d)']],
    ['an oracle resists channelled energy', 'human oracle 11', { owns: [5110], with: { mystere_ora: 110 } }, ['Channel Resistance (+4)']],
    ['the lion protects from whom it challenged', 'human cavalier 9', { owns: [4987] }, ['+3 (dodge) against attacks']],
    ['death knell raises the caster level alone', 'human cleric 8, Wis 16', { on: [3080] }, ['(4/5+1/4+1/4+1/2+1 ; CL 9th']],
    ['death ward holds negative levels off', 'human fighter 8', { on: [[1304, 2], 2670] }, ['hp 8/8', 'Fort +6', 'CMD 18'], ['Negative levels']],
    ['negative levels weaken everything', 'human fighter 8', { on: [[1304, 2]], with: { pv_classes: 60 } }, ['hp 50/50', 'Fort +4', 'CMD 16', 'Init -2']],
    ['whose Strength is damaged carries as much', 'human rogue 5, Str 12', { on: [[1298, 3]] }, ['Str 10', 'Medium Load 43.3 lbs']],
    ['but not whose Strength was drained', 'human rogue 5, Str 12', { on: [[4235, 2]] }, ['Str 10', 'Medium Load 33.3 lbs']],
  ],
  archetypes: [
    ['a savage barbarian is tough without armour', 'human barbarian 10', archetype(1), ['natural +2']],
    ['and not within it', 'human barbarian 10', archetype(1, { worn: { armure: chainShirt } }), ['AC 14']],
    ['a dervish dancer has dances', 'human bard 8', archetype(13), ['inspire courage [+2], rain of blows [+1], razor&apos;s kiss)']],
    ['an archivist belabors against a save', 'human bard 6, Cha 14', archetype(19), ['lamentable belaborment [DC 15]']],
    ['a martial artist gives up the body of diamond', 'human monk 20', archetype(14), ['exhaustion'], ['SR 30', 'DR 10']],
    ['a blight druid charms vermin by level', 'human druid 10, Cha 12', archetype(34), ['modifier of +11']],
    ['a monk of the empty hand has ki', 'human monk 4, Wis 14', archetype(56), ['Ki Pool (4 pts/d, magic)']],
    ['a hungry ghost kicks once a level', 'human monk 1', archetype(59), ['1/d)']],
    ['a ki mystic has ki early', 'human monk 3, Wis 14', archetype(61), ['Ki Pool (2 pts/d)']],
    ['a warrior of the holy light casts no spells', 'human paladin 8, Cha 16', archetype(65), ['Power of Faith'], ['Spells - Paladin']],
    ['a shapeshifter counts the uses of its forms', 'human ranger 3', archetype(67, { owns: [6631], on: [6631] }), ['swim 30 ft', '(1/day)']],
  ],
};

// The key of a group becomes the title of its block, and its cases are passed on as the second
// argument.
describe.each(Object.entries(sheets))('%s', (_, cases) => {
  // A case without a fifth entry forbids nothing; the default keeps the second loop working for
  // it.
  it.each(cases)('%s', (_, who, more, shown, hidden = []) => {
    // Both loops search the same sheet, so a replaced feature and its successor are judged on one
    // calculation.
    const sheet = sheetOf(who, more);
    // Fragments may stop in the middle of a bracket, as '(-/2' does, to pin down a number without
    // the text after it. Two rows can also be read against each other: with 2 entered for power
    // 1304, Fort is +4 and CMD 16, but with power 2670 as well they are +6 and 18.
    for (const text of shown) expect(sheet).toContain(text);
    // A forbidden fragment must not be part of a permitted one. 'Training II,' keeps its comma for
    // that reason: 'Armor Training III' contains 'Training II', but not with a comma right after
    // it.
    for (const text of hidden) expect(sheet).not.toContain(text);
  });
});

/**
 * An attack with one weapon; the ids after it are the combat modes switched on, none if they are
 * left out. The type of attack is left unset here.
 */
const melee = (item: number, ...chosen: number[]) => ({ weapons: [item], modes: chosen });
/**
 * Takes over weapon and modes from `melee` and adds the type, which makes the same shape a ranged
 * attack.
 */
const ranged = (item: number, ...chosen: number[]) => ({ ...melee(item, ...chosen), type: attackTypes.ranged });
const pistol = 8300;
/**
 * Two bombs, because the extra damage of power 122 has to reach the first and leave the second
 * alone: '1d6+3 fire' against '1d6+3 acid'.
 */
const [bomb, acidBomb] = [4183, 4184];
const improvisedWeapon = 4241;
/**
 * A weapon that carries a laid power is an object with its item and a list of pairs, power and
 * entry, instead of a bare id. `as const` keeps the pair a tuple, where TypeScript would otherwise
 * widen it to an array.
 */
const baneOfDragons = { weapons: [{ item: items.longsword, powers: [[laid.bane, baneEntry(4)] as const] }] };

// biome-ignore format: a table
it.each<[string, string, Parameters<typeof attackLine>[1], More, string]>([
  ['a cavalier on foot has no bonus', 'human cavalier 11', melee(items.longsword), {}, '+11/+6/+1 (1d8, 19-20/x2)'],
  ['but one on a mounted charge', 'human cavalier 11', melee(items.longsword, modes.mountedCharge), {}, '+15 (1d8, 17-20/x2)'],
  ['an antipaladin smites', 'human antipaladin 5, Cha 14', melee(items.longsword, modes.smiteGood), {}, '+7 (1d8+5'],
  ['a zen archer knows bows', 'human monk 1, Dex 14', ranged(items.longbow), archetype(53), 'longbow, +2'],
  ['a two-handed fighter trains', 'human fighter 5', { ...melee(items.greatsword), hands: 2 }, archetype(43, { owns: [3400] }), '+6 (2d6+1'],
  ["the razor's kiss waits for the dance", 'human bard 8', melee(items.longsword), archetype(13), '19-20'],
  ['a gunslinger trains with a pistol', 'human gunslinger 5, Dex 16', ranged(pistol), { owns: [8350] }, 'pistol, +8 (1d8+3'],
  ['bombs grow with a master chymist', 'human alchemist 7 master chymist 10', ranged(bomb), {}, 'and 8d6 fire'],
  ['the fire of a pyromaniac burns as a level later', 'gnome alchemist 2, Int 16', ranged(bomb), { owns: [122] }, '(1d6+3 fire and 1d6 fire,'],
  ['but no other bomb does', 'gnome alchemist 2, Int 16', ranged(acidBomb), { owns: [122] }, '(1d6+3 acid,'],
  ['a breaker fights with whatever is at hand', 'human barbarian 8', melee(improvisedWeapon), archetype(3), '+8/+3 (1d6+1'],
  ['a great inquisitor is a greater bane', 'human inquisitor 12', baneOfDragons, {}, '+4d6'],
])('attacks: %s', (_, who, attack, more, line) => {
  // Compares a part of the line, so a row can check just what its rule changes. For the cavalier
  // these are the bonus, +11 to +15, the number of attacks, three to one, and the threat range,
  // 19-20 to 17-20.
  expect(attackLine(who, attack, more)).toContain(line);
});

// The character is set to French, so a lookup that relied on the English names of the steps would
// miss them here.
it('the attack roller counts the last step of a favoured enemy, whatever the language calls it', () => {
  // Keys of the map that `hatredsOf` returns, not ids of powers.
  const [lawfulOutsiders, reptilians] = [38, 47];
  const ranger = character('human ranger 5', { owns: [3785, 3815, 3800], with: { langue: 'francais' } });
  // The context is made from the recalculated character, the same way for both enemies.
  const hatreds = hatredsOf(contextOf(ranger));
  // An enemy that is missing from the map gives `undefined`, which fails the comparison instead of
  // throwing. The expected bonuses differ, 4 and 2, so a single value applied to both would be
  // noticed.
  expect([hatreds.get(lawfulOutsiders)?.attack, hatreds.get(reptilians)?.attack]).toEqual([4, 2]);
});

// Two riders are built that differ in power 3 alone, the rage, so a difference in Strength between
// their mounts comes from it.
it('the mount of a mounted fury is faster, and stronger while its rider rages', () => {
  // `creatureOf` gets no character, just the name of the companion field. The rider must therefore
  // be built first, and each call replaces the rider and the allies of the call before.
  const horse = (on: number[]) => {
    character('human barbarian 6', archetype(5, { on, allies: { compagnon_animal: 411 } }));
    return creatureOf('compagnon_animal');
  };
  // Taken before the raging rider is built, since that one replaces the calm rider in the stores.
  const calm = horse([]).force_temp;
  // `Number` makes the `+` an addition even if the field should hold text. The speed is an
  // absolute 60, while the Strength is measured against the calm horse, so the test does not
  // depend on the horse's own score.
  expect(horse([3])).toMatchObject({ VD: 60, force_temp: Number(calm) + 2 });
});
