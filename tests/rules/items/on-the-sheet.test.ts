/** What a whole character's sheet says of the things that it wears or carries. */

import { expect, it } from 'vitest';
import type { Objet } from '../../../src/model/objet';
import type { Perso } from '../../../src/model/perso';
import { computedItem } from '../../../src/rules/items/computed-items';
import { abilitiesFor, customKindOf } from '../../../src/rules/items/custom-kinds';
import { isOffered } from '../../../src/rules/items/for-sale';
import { sheetSections } from '../../../src/rules/sheet/sections';
import { Armes_temp1, Armures_temp1, Boucliers_temp1, Objets } from '../../../src/store/items';
import { attackLine } from '../attacks/attack';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';
import { owner } from './owner';

const FIGHTER = 'human fighter 6, Str 14, Dex 12';
const LEADERSHIP = 1474;
const BLEEDING_ATTACK = 3995;
const ALERTNESS = 1509;
const ALCHEMICAL_GREASE = 1611;

/**
 * Throws on an unknown name, so a case fails with that name and not later on an undefined item.
 */
function itemCalled(name: string): Objet {
  const item = Objets.find('nom_EN', name);
  if (!item) throw new Error(`no item is called ${name}`);
  return item;
}

/**
 * Joins all sections into one plain text, so a pattern may look anywhere on the sheet. Its parts
 * must still come in the order in which the sections are shown.
 */
const page = (perso: Perso) => textOf(sheetSections.map(({ field }) => perso[field]).join(' '));

// Two values are optional: who falls back to the fighter and more to nothing. The second is needed
// where the item changes something that its wearer must already have, such as Leadership, a
// bloodline or bleeding attacks.
it.each<[item: string, shown: RegExp, who?: string, more?: More]>([
  // Their own bonuses
  ['Robe of Eyes', /darkvision 120 ft ; Perception \+10/],
  ['Robe of Powerlessness', /Str 4, .* Int 6,/, 'human wizard 5, Str 14, Int 16'],
  ['Ring of Maniacal Devices', /Craft \(traps\) \+5/],
  ['Tremor Boots', /tremorsense 5 ft/],
  ['Moon Circlet', /darkvision 60 ft/],
  ['Giant-Hide Armor (Ogre)', /armor \+7.*giant form I \(in ogre\)/],
  ["Climber's Kit", /Climb \+4/],
  ['Earplugs', /Perception \+0.*-5 to hear/],
  ['Ioun Stone, Dark Blue Rhomboid', /Perception \+2/, FIGHTER, { owns: [ALERTNESS] }],
  ['Bedroll', /Appraise \+0.*Escape Artist \+6/, FIGHTER, { on: [ALCHEMICAL_GREASE] }],
  // What they change in their owner's powers
  ['Breastplate of Command', /Leadership \(8\)/, FIGHTER, { owns: [LEADERSHIP] }],
  ['Sash of the War Champion', /Bravery \(\+3\)/],
  ["Murderer's Blackcloth", /\+4 bleeding/, 'human rogue 5', { owns: [BLEEDING_ATTACK] }],
  [
    'Robe of Arcane Heritage [Draconic - Red]',
    /Resistances fire 10/,
    'human sorcerer 5, Cha 16',
    { with: { lignage: 78 } },
  ],
  ['Boots of Friendly Terrain [Forest]', /forest \+2/, 'human ranger 3'],
  // Their spells
  ['Ring of Spell Turning', /spell turning \(9 levels\)/],
  ['Boots, Winged', /fly \(5 min\)/],
  ['Eyes of Charming', /at will . charm person \(meeting a target's gaze, DC 16\)/],
  ['Ring of Shooting Stars', /ball lightning \(x1\).*3\/week . shooting stars \(DC 13\)/],
  ['Staff of the Woodlands', /CL 13th.*pass without trace/],
  ['Shield of the Sun', /Spells - Paladin/],
])('%s: %s', (name, shown, who = FIGHTER, more = {}) => {
  // Dashes still stand as entities in the text, so they are turned into "-" for the patterns.
  // Where a pattern has a lone dot between spaces, it matches that dash.
  expect(page(owner(who, itemCalled(name), more)).replaceAll('&mdash;', '-')).toMatch(shown);
});

it('a robe of arcane heritage gives no bloodline to a wearer who has none', () => {
  // Since the robe only builds on a bloodline that its wearer has, the fighter must not get the
  // first power of one.
  expect(page(owner(FIGHTER, itemCalled('Robe of Arcane Heritage [Aberrant]')))).not.toMatch(/acidic ray/i);
});

it('counts the uses of each of several pearls by themselves', () => {
  // Three pearls are owned, and the stored text records one use for the first of them.
  const perso = owner(FIGHTER, itemCalled('Pearl of Power [level 1]'), { with: { utilQuotPou: '1779_1_1/,' } }, 3);
  // The lookahead picks the digit right before "/day)", which is what each pearl has left: 0 for
  // the used one and 1 for the other two.
  expect(page(perso).match(/\d(?=\/day\))/g)).toEqual(['0', '1', '1']);
});

// The alchemist's +3 comes from Intelligence 16; Strength 18 would have given +4. The fighter's
// Strength 16 adds nothing to the fire.
it.each([
  ['human fighter 5, Str 16', "Alchemist's Fire", '(1d6 fire, 10 ft)'],
  ['human alchemist 5, Str 18, Int 16', 'Acid', '(1d6+3 acid, 10 ft)'],
  ['human fighter 5, Str 16', 'Holy Water', '(2d4 against undead and evil outsiders, 10 ft)'],
  ['human fighter 5, Str 16', 'Thunderstone', '(all within 10 feet: Fort DC 15 or deaf for 1 hour, 20 ft)'],
])('a %s throws %s', (who, flask, effect) => {
  expect(attackLine(who, { weapons: [itemCalled(flask).id], type: 4 })).toContain(effect);
});

it.each([
  ['weapon', 13, Armes_temp1],
  ['armour', 11, Armures_temp1],
  ['shield', 12, Boucliers_temp1],
])('has something for sale of every kind of %s', (_, category, kinds) => {
  // A kind is lacking when no item in the store is offered for it. Comparing names with an empty
  // list makes a failure say which kinds they are.
  const lacking = kinds.records.filter(({ id }) => !Objets.records.some((item) => isOffered(item, category, id)));
  expect(lacking.map(({ nom_EN }) => nom_EN)).toEqual([]);
});

// Disruption is for blunt weapons. The hooked hammer is blunt at one end only, and that is enough.
it.each([
  ['Longsword', false],
  ['Warhammer', true],
  ['Hammer, Gnome Hooked', true],
])('offers disruption for a %s: %s', (name, isOnOffer) => {
  const abilities = abilitiesFor(customKindOf(13), itemCalled(name).arme, 'EN');
  // Looks for the ability by its code, which does not depend on the language asked for.
  expect(abilities.some(({ code }) => code === 'pou_arme_destruction')).toBe(isOnOffer);
});

it('a weapon that awakens has the hit points of the character in use, whoever held it before', () => {
  const HOLY_AVENGER = 2612;
  // Creating a character also makes it the one in use, and computedItem answers for that one.
  // Going back to a paladin at the end shows that the fighter's value is not kept for the next
  // holder.
  const [paladin, fighter, paladinAgain] = ['paladin', 'fighter', 'paladin'].map((classe) => {
    character(`human ${classe} 5`);
    return computedItem(HOLY_AVENGER)?.pr ?? 0;
  });
  // A missing item would count as 0 for both, and this strict comparison would then fail.
  expect(fighter).toBeLessThan(paladin);
  expect(paladinAgain).toBe(paladin);
});
