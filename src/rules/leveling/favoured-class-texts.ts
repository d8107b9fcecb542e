/** What the favoured classes offer: for each class, the races and the text that they are offered. */

import { getTextLangue } from '../../app/language';
import { listOf } from '../../text/id-lists';
import type { Language } from '../../text/language';
import { racesOfParts } from '../levels/favoured-class';

/**
 * Holds the wording of the options that favoured classes give to races, and turns a class id and a
 * race id into the text for them. The table is searched by class and then by race; predOptText
 * puts a heading before the wording it finds. For a race of mixed blood it calls itself once for
 * each part and joins the results as numbered lines. isPossibleOpt later reads such a text back to
 * tell which numbers have an option. The two functions therefore share a text format, the number
 * prefix and the line-break separator, and a change to one needs the same change in the other.
 */
type Offer = readonly [races: readonly number[], text: string];

/**
 * Shared by classes 2 and 5, whose entries for race 3 have the same wording, so an edit here
 * changes both. The tuple carries its own race list, which is why it stands in those lists without
 * a race beside it. The English sentence is also what predOptText hands to getTextLangue, so its
 * exact wording matters beyond what an English reader sees.
 */
const elvenDefence: Offer = [[3], "Add +1 to the elf's CMD when resisting a disarm or sunder attempt."];

/**
 * Keyed by class id, with gaps: 18 and 20 have no entry, and 19 and 21 have one for races 4 and 6
 * only. A missing class or race means that nothing is offered. Within a class a race id stands in
 * one entry at most; a second would never be reached, since the search stops at the first match.
 * The strings end up inside markup, hence entities such as those around "elven" in class 10. None
 * may contain the line-break tag that separates numbered options, or isPossibleOpt would cut it in
 * two. Amounts and maximums in the wording are text, not values for a calculation.
 */
const offers: Readonly<Record<number, readonly Offer[]>> = {
  // Barbarian
  1: [
    [[1], "Add a +1/4 bonus to the barbarian's trap sense."],
    [[2], "Add 1 to the Half-orc's total number of rage rounds per day."],
    [[3], "Add 1 to the elf's base speed."],
    [[4], "Add a +1/2 bonus to the barbarian's trap sense."],
    [[5], 'Add a +1/2 bonus to trap sense or +1/3 to the bonus from the surprise accuracy rage power.'],
    [[6], 'Add a +1/2 bonus to trap sense or +1/3 to the bonus from the superstitious rage power.'],
    [[7], "Add 1 to the dwarf's total number of rage rounds per day."],
    [[8], "Add +1 to the barbarian's total number of rage rounds per day."],
  ],
  // Bard
  2: [
    [[1, 2], "Add +1 to the bard's total number of bardic performance rounds per day."],
    elvenDefence,
    [[4], "Add +1 to the bard's total number of bardic performance rounds per day"],
    [
      [5],
      'Add +1/2 on Bluff checks to pass secret messages, on Diplomacy checks to gather information and on Disguise checks to appear as an elven, half-elven or human child.',
    ],
    [
      [6],
      'Add one spell known from the bard spell list. It must be at least one level below the highest spell level the bard can cast.',
    ],
    [
      [7],
      'Reduce arcane spell failure chance for casting bard spells in medium armor by 1%. Once the total reaches 10%, the bard also gains Medium Armor Proficiency.',
    ],
  ],
  // Druid
  3: [
    [
      [1],
      "Select one cleric domain power at 1st level that can be used 3 + the druid's Wisdom modifier times per day. The druid gains +1/2 daily use of that power. A druid with an animal companion adds +1 skill rank to the companion instead.",
    ],
    [[2, 3], "Add +1/3 to the druid's natural armor bonus when using wild shape."],
    [
      [4],
      'The druid gains energy resistance 1 against acid, cold, electricity or fire. Each further choice adds 1 to the resistance against one of these energies (maximum 10 for each).',
    ],
    [[5], "Add a +1/4 luck bonus on the saving throws of the druid's animal companion."],
    [[6], "Add a +1/2 bonus on Diplomacy and Intimidate checks to change a creature's attitude."],
    [
      [7],
      "Select one domain power granted at 1st level that is normally usable for a number of times per day based on the druid's Wisdom modifier. The druid gains +1/2 daily use of that power.",
    ],
  ],
  // Sorcerer
  4: [
    [
      [1, 3, 4, 5],
      "Select one bloodline power at 1st level that can be used 3 + the sorcerer's Charisma modifier times per day. The sorcerer gains +1/2 daily use of that power.",
    ],
    [[2], 'Add +1/2 to fire spell damage.'],
    [
      [6],
      'Add one spell known from the sorcerer spell list. It must be at least one level below the highest spell level the sorcerer can cast.',
    ],
    [[7], 'Add +1/2 to acid and earth spell or spell-like ability damage.'],
  ],
  // Fighter
  5: [
    [[1], "Add +1 to the fighter's CMD when resisting a disarm or overrun."],
    [[2], 'Add +2 on rolls to stabilize when dying.'],
    elvenDefence,
    [[4], "Add +1 to the fighter's CMD when resisting a dirty trick or steal attempt."],
    [[5], "Add +1 to the fighter's CMD when resisting a grapple or trip."],
    [[6], "Add +1 to the Fighter's CMD when resisting two combat maneuvers of the character's choice."],
    [[7], "Add +1 to the fighter's CMD when resisting a bull rush or trip."],
  ],
  // Wizard
  6: [
    [
      [1],
      "When casting wizard enchantment spells, add +1/3 to the effective caster level of the wizard, but only to determine the spell's duration.",
    ],
    [[2], 'Add a +1 bonus on concentration checks made due to taking damage while casting wizard spells.'],
    [
      [3, 4],
      "Select one arcane school power at 1st level that can be used 3 + the wizard's Intelligence modifier times per day. The wizard gains +1/2 daily use of that power.",
    ],
    [
      [5],
      "Add +1/2 to the wizard's effective class level when determining the natural armor, Intelligence and special abilities of his familiar.",
    ],
    [
      [6],
      "Add one spell from the wizard spell list to the wizard's spellbook. It must be at least one level below the highest spell level he can cast.",
    ],
    [
      [7],
      'Select one item creation feat known by the wizard. When crafting with that feat, the wizard makes 200 gp more progress per 8-hour period (50 gp while adventuring). The cost of the item stays the same.',
    ],
  ],
  // Monk
  7: [
    [[1], 'Add +1/2 on Escape Artist checks and on Acrobatics checks to cross narrow surfaces.'],
    [
      [2, 5],
      "Add +1 to the monk's CMD when resisting a grapple and +1/2 to the number of stunning attacks he can attempt per day.",
    ],
    [
      [3],
      "Add +1 to the monk's base speed, on top of fast movement and under the same conditions. In combat only full steps of 5 feet count, that is one for every five times this option is chosen.",
    ],
    [
      [4],
      "Add +1 to the monk's Acrobatics bonus gained by spending a point from his ki pool. The monk must be at least 5th level to choose this option.",
    ],
    [[6], "Add +1/4 point to the monk's ki pool."],
    [
      [7],
      'Reduce the Hardness of any object made of clay, stone or metal by 1 when the monk strikes it with an unarmed strike (to a minimum of 0).',
    ],
  ],
  // Paladin
  8: [
    [
      [1],
      "Add +1 foot to the size of all the paladin's auras. Only full steps of 5 feet count, that is one for every five times this option is chosen.",
    ],
    [
      [2],
      'Add +1/3 on critical hit confirmation rolls made while using smite evil (maximum bonus of +5). This bonus does not stack with Critical Focus.',
    ],
    [[3, 4, 5], "Add +1/2 hit point to the paladin's lay on hands ability (whether using it to heal or harm)."],
    [[6], "Add +1 to the paladin's energy resistance to one kind of energy (maximum +10)."],
    [[7], 'Add a +1 bonus on concentration checks when casting paladin spells.'],
  ],
  // Cleric
  9: [
    [[1], 'Add +1/3 to the amount of damage dealt or damage healed when the cleric uses channel energy.'],
    [
      [2, 3, 5, 7],
      "Select one domain power granted at 1st level that is normally usable a number of times per day based on the cleric's Wisdom modifier. The cleric gains +1/2 daily use of that power.",
    ],
    [[4], "Add +1/2 to the cleric's channeled energy total when healing creatures of the animal, fey and plant types."],
    [[6], 'Add a +1 bonus on caster level checks made to overcome the spell resistance of outsiders.'],
  ],
  // Ranger
  10: [
    [
      [1],
      "Add +1 skill rank to the ranger's animal companion. If the ranger takes another companion, it gains the same bonus skill ranks.",
    ],
    [
      [2],
      "Add +1 hit point to the ranger's animal companion. If the ranger takes another companion, it gains the same bonus hit points.",
    ],
    [
      [3],
      'Choose a weapon from the following list: longbow, longsword, rapier, shortbow, short sword, or any weapon with &ldquo;elven&rdquo; in its name. Add a +1/2 circumstance bonus on critical hit confirmation rolls with that weapon (maximum bonus of +4). This bonus does not stack with Critical Focus.',
    ],
    [
      [4],
      "Add DR 1/magic to the ranger's animal companion. Each time this option is chosen again, the DR increases by 1/2 (maximum DR 10/magic). If the ranger takes another companion, it gains the same DR.",
    ],
    [[5], "Add +1/4 dodge bonus to armor Class against the halfling's favored enemies."],
    [
      [6],
      "Add +1 hit point or +1 skill rank to the ranger's animal companion. If the ranger takes another companion, it gains the same hit points and skill ranks.",
    ],
    [[7], 'Add a +1/2 bonus on wild empathy checks to influence animals and magical beasts that live underground.'],
  ],
  // Rogue
  11: [
    [[1], 'Add a +1/2 bonus on Bluff checks to feint and Diplomacy checks to gather information.'],
    [
      [2],
      'Add +1/3 on critical hit confirmation rolls made while using sneak attack (maximum bonus of +5). This bonus does not stack with Critical Focus.',
    ],
    [
      [3],
      'Add +1 to the number of times per day the rogue can cast the spell of her minor magic or major magic talent. Major magic cannot be chosen more often than minor magic.',
    ],
    [
      [4],
      'The rogue gains a +1/2 bonus on Disable Device and Use Magic Device checks that involve glyphs, symbols, scrolls and other magical writings.',
    ],
    [
      [5],
      'Choose a weapon from the following list: sling, dagger, or any weapon with &ldquo;halfling&rdquo; in its name. Add a +1/2 circumstance bonus on critical hit confirmation rolls with that weapon (maximum bonus of +4). This bonus does not stack with Critical Focus.',
    ],
    [[6], 'The rogue gains +1/6 of a new rogue talent.'],
    [
      [7],
      'Add a +1/2 bonus on Disable Device checks regarding stone traps and a +1/2 bonus to trap sense regarding stone traps.',
    ],
  ],
  // Alchemist
  12: [
    [
      [1],
      "Add +1 foot to the range increment of the alchemist's splash weapons, bombs included. Only full steps of 5 feet count, that is one for every five times this option is chosen.",
    ],
    [[2], 'Add +1/2 to bomb damage.'],
    [
      [3, 5],
      "Add one extract formula from the alchemist formulae list to the alchemist's formulae book. It must be at least one level below the highest level of extract the alchemist can create.",
    ],
    [[4], 'Add +1/2 to the number of bombs per day the alchemist can create.'],
    [
      [6],
      "Add one extract formula from the alchemist's formulae list to the alchemist's formulae book. It must be at least one level below the highest level of extract the alchemist can create.",
    ],
    [[7], "Add +1/4 to the alchemist's natural armor bonus when using his mutagen."],
  ],
  // Cavalier
  13: [
    [
      [1, 4],
      "Add +1 foot to the cavalier's mount's base speed. In combat only full steps of 5 feet count, that is one for every five times this option is chosen. If the cavalier takes another mount, it gains the same bonus.",
    ],
    [
      [2, 3],
      "Add +1 hit point to the cavalier's mount. If the cavalier takes another mount, it gains the same bonus hit points.",
    ],
    [
      [5],
      "Add +1/2 to the cavalier's effective class level when determining the damage of his attacks of opportunity against the target of his challenge.",
    ],
    [[6], "Add +1/4 to the cavalier's banner bonus."],
    [[7], "Add +1/2 to the cavalier's bonus to damage against targets of the cavalier's challenge."],
  ],
  // Summoner
  14: [
    [[1], "Add +1/4 to the eidolon's evolution pool."],
    [[2, 4], "Add +1 hit point to the summoner's eidolon."],
    [
      [3],
      'The amount of time the summoner must spend to summon his eidolon is reduced by 1 round (to a minimum of 1 round).',
    ],
    [[5], "Add +1 skill rank to the summoner's eidolon."],
    [[6], "Add +1 hit point or +1 skill rank to the summoner's eidolon."],
    [[7], "Add a +1/4 natural armor bonus to the AC of the summoner's eidolon."],
  ],
  // Inquisitor
  15: [
    [[1, 5], 'Add +1/4 to the number of times per day the inquisitor can change her most recent teamwork feat.'],
    [[2], 'Add +1/2 on Intimidate checks and Knowledge checks to identify creatures.'],
    [
      [3, 6],
      'Add one spell known from the inquisitor spell list. It must be at least one level below the highest spell level the inquisitor can cast.',
    ],
    [[4], 'Add a +1 bonus on concentration checks when casting inquisitor spells.'],
    [[7], "Add +1/2 to the inquisitor's level for the purpose of determining the effects of one type of judgment."],
  ],
  // Oracle
  16: [
    [
      [1, 2, 6],
      'Add one spell known from the oracle spell list. It must be at least one level below the highest spell level the oracle can cast.',
    ],
    [[3], "Add +1/2 to the oracle's level for the purpose of determining the effects of one revelation."],
    [[4], "Add +1/2 to the oracle's level for the purpose of determining the effects of the oracle's curse ability."],
    [[5], "Treat the halfling's level as +1/2 higher when determining the effects of the oracle's curse ability."],
    [
      [7],
      'Reduce the non-proficient penalty for one weapon by 1. Once this penalty is reduced to 0, the oracle counts as proficient with that weapon.',
    ],
  ],
  // Witch
  17: [
    [
      [1, 3, 6],
      "Add one spell from the witch spell list to the witch's familiar. It must be at least one level below the highest spell level she can cast. If the witch takes another familiar, it knows the same bonus spells.",
    ],
    [
      [2],
      "Add 1 skill rank to the witch's familiar. If the witch takes another familiar, it gains the same bonus skill ranks.",
    ],
    [[4], 'The witch gains 1/6 of a new witch hex.'],
    [
      [5],
      "Add +1/4 to the witch's caster level when determining the effects of the spells granted to her by her patron.",
    ],
    [[7], "Add +1/4 natural armor bonus to the AC of the witch's familiar."],
  ],
  // Magus
  19: [
    [
      [4],
      'Add one of the following weapon special abilities to those the magus can give his weapon with his arcane pool: defending, ghost touch, merciful, mighty cleaving or vicious. The choice cannot be changed later.',
    ],
    [[6], "Add +1/4 point to the magus' arcane pool."],
  ],
  // Gunslinger
  21: [
    [
      [4],
      'The gunslinger reduces the amount of time needed to restore a broken firearm by 5 minutes (up to a maximum reduction of 50 minutes).',
    ],
    [[6], "Add +1/4 point to the gunslinger's grit points."],
  ],
};

/**
 * The text of the option that a class offers to a race, '' when it offers none. Races of mixed blood have three,
 * numbered, with an empty text where there is none; `alone` asks for their own.
 */
export function predOptText(classId: number, raceId: number, language: Language, alone = false): string {
  // A race with an entry in racesOfParts is answered through its parts, unless the caller asks for
  // that race alone. The flag also ends the recursion: the inner calls pass true, so they go
  // straight to the table. Without it, a race of mixed blood that is listed among its own parts
  // would call itself without end. For a race that has no entry the flag makes no difference.
  const races = alone ? undefined : racesOfParts[raceId];
  // Numbers follow the place in the part list, starting from 1, and a part without an option keeps
  // its line. With parts 1, 3 and 6, class 19 has wording for race 6 only, so the lines are a bare
  // "#1. ", a bare "#2. " and "#3. " followed by text. Dropping the empty lines would move race 6
  // to number 1, while raceOfReward in favoured-reward.ts takes the race from the same place in
  // the list, so the reward would then belong to another race than its text.
  if (races) return races.map((race, i) => `#${i + 1}. ${predOptText(classId, race, language, true)}`).join('</br>');
  // Either step may find nothing: class 18 has no list at all, and class 19 has a list without
  // race 1. Both end as undefined rather than as an error. Otherwise the first entry whose races
  // include the id wins, and its second element is the wording. Class 2 with race 2, for example,
  // stops at the entry for races 1 and 2 and gives the text on bardic performance rounds.
  const text = offers[classId]?.find(([offered]) => offered.includes(raceId))?.[1];
  // Leaves before the heading is added. isPossibleOpt takes an empty text, or a numbered line with
  // nothing after its prefix, as the sign that there is no option; a heading on its own would make
  // a missing option look like one that can be taken.
  if (text === undefined) return '';
  // Heading and wording are translated by separate calls, so the heading is the same for all
  // options while the wording varies. The italic tags are part of the result, which must therefore
  // be shown as markup and not as plain text. They also ensure that an option that was found never
  // gives an empty string, whatever the translation returns, and this is what isPossibleOpt relies
  // on.
  return `<i>${getTextLangue('Alternate Favored Class Bonuses', language)}. </i>${getTextLangue(text, language)}`;
}

/** Which of the numbered texts are not empty; a lone text counts as the first. */
export function isPossibleOpt(text: string, raceId: number): string {
  // A race without parts gets its text without a number, so there is no prefix to look for and
  // being non-empty is the whole test. The result has the form of an id list, because isOffered
  // looks up the option number in it with isPouIn. The race must be the one the text was made for:
  // a numbered text passed with a race that has no parts would count as option 1, even if its
  // three lines were all bare.
  if (!racesOfParts[raceId]) return text === '' ? '' : '1,';
  // Undoes the join in predOptText, so the separator has to be the same string, character for
  // character. An empty text splits into one empty line, which matches no prefix and so yields no
  // numbers.
  const lines = text.split('</br>');
  // A number counts when a line starts with its prefix and has something after it. The lines "#1.
  // " with text, a bare "#2. " and "#3. " with text leave 1 and 3. The space after the dot belongs
  // to the prefix: if the text were trimmed beforehand, a bare last line would no longer match
  // either comparison. Only 1 to 3 are tried, in step with the three option rewards, so a race
  // with a fourth part would need changes here and in the rewards list.
  return listOf([1, 2, 3].filter((n) => lines.some((line) => line.startsWith(`#${n}. `) && line !== `#${n}. `)));
}
