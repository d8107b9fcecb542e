/** Spells that classes borrow from the lists of others. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import type { Pouvoir } from '../../../model/pouvoir';
import { Sorts } from '../../../store/power-lists';
import { getValBazChp } from '../../../text/bazar';
import { isPouIn } from '../../../text/id-lists';
import { range } from '../../../text/sequences';
import { findNLSCla, slotOfClass } from '../../levels/class-levels';
import { powersIn } from '../../powers-in';
import { spellLists } from '../../spells/class-spells';
import { byText, choicesOf } from '../../texts/choices';
import { labelOf } from '../../texts/names';
import type { NewLevel } from '../new-level';
import { aboutPower } from './about';
import { removeKnown } from './features';
import { others } from './offers';
import { ask, type ClassOption, type Offer, type Question } from './option';

/**
 * Offers spells from outside a class's own list and keeps the choices as short codes in the
 * record. Most options work alike: the highest spell level limits what is offered, spells in the
 * book or chosen before are dropped, and the answer is stored as id and level with a closing
 * slash. borrow builds those with fixed lists, while the expanded repertoire asks for a level
 * first and searches all spells. Spell access differs: it asks for two spells at each level and
 * joins their ids.
 */
const { bard, oracle, rageProphet } = classIds;

/** A spell by its id, or by its id and level. */
const about: Question['about'] = (spell, level) => aboutPower(Number.parseInt(String(spell), 10), level);

/** Spells of wizards that a magus does not have. */
export const arcaneSpells =
  (spellLevel: number): Offer =>
  ({ language }) =>
    choicesOf(
      Sorts.records.filter(({ Ens, Mag }) => Ens === spellLevel && Mag === undefined),
      language,
    );

/** Two spells of each level; one that was not to be had counts as 0. */
export const spellAccess: ClassOption = {
  features: [7667],
  questions: range(0, 6).flatMap((spellLevel) => {
    // Questions and answers share one order, so the first two answers are for level 0, the next
    // two for level 1.
    const spells = ask('lev3_addSortMag', ['Level', String(spellLevel)], others(arcaneSpells(spellLevel)), {
      about,
      panel: 'lev3_spellAccessMag',
    });
    // A copy makes the second question an object of its own with the same list and panel.
    return [spells, { ...spells }];
  }),
  // The place in the string tells the spell level, so a gap must be filled: 12, nothing, 30
  // becomes "12_0_30".
  take: ({ record }, spells) => {
    record.accesSortsSup = spells.map((spell) => spell ?? 0).join('_');
  },
};

// Spells with the levels that they have for the character: "2551_2"

type Key = 'mystere_prophete_enrage' | 'investigation_magique' | 'repertoire_etendu';

/**
 * With the slash in front, each stored code stands between two slashes. A search for "/551_2/"
 * then cannot hit the code "2551_2".
 */
const chosenBefore = ({ character }: NewLevel, key: Key) => `/${getValBazChp(character?.option_baz ?? '', key, 'str')}`;

/**
 * The class's slot picks the field, so slot 2 reads grimoire2. Without a character or a slot the
 * book is empty and excludes nothing.
 */
const spellbook = ({ character }: NewLevel, classId: number) => {
  const slot = character && slotOfClass(character, classId);
  return slot ? character[`grimoire${slot}`] : '';
};

interface Borrowed {
  feature: number;
  itemId: string;
  title: string;
  /**
   * Names both the entry of option_baz that holds earlier choices and the record field that takes
   * the new one.
   */
  key: Key;
  /** The highest spell level that the character can borrow from. */
  highest: (level: NewLevel) => number;
  /** By spell level, from 1. */
  spells: readonly (readonly number[])[];
  /** What else is open at a spell level. */
  also?: (spell: Pouvoir, spellLevel: number) => boolean;
  /** The class in whose book the spells go. */
  classId?: number;
}

/**
 * Builds an option from lists by spell level. The values carry the level because a spell may be
 * borrowed at another level than its usual one.
 */
const borrow = ({ feature, itemId, title, key, highest, spells, also, classId }: Borrowed): ClassOption => ({
  features: [feature],
  questions: [
    ask(
      itemId,
      title,
      (level) => {
        const had = chosenBefore(level, key);
        const book = classId ? spellbook(level, classId) : '';
        // A highest level of 2 takes the lists at places 0 and 1, which are spell levels 1 and 2.
        // The floor of 0 keeps a negative level from cutting at the end of the lists instead.
        const open = spells.slice(0, Math.max(0, highest(level))).flatMap((listed, place) => {
          const spellLevel = place + 1;
          const others = also ? Sorts.records.filter((spell) => also(spell, spellLevel)) : [];
          return [...new Set([...powersIn(listed), ...others])]
            .filter(({ id }) => !isPouIn(book, id))
            .map((spell) => ({
              text: `${labelOf(spell, level.language)} (${spellLevel})`,
              value: `${spell.id}_${spellLevel}`,
            }));
        });
        // The whole code is compared, so a spell had at one level stays open at another.
        return byText(open.filter(({ value }) => !had.includes(`/${value}/`)));
      },
      { about },
    ),
  ],
  // The slash closes the code in the form that chosenBefore searches for.
  take(level, [code]) {
    removeKnown(level, feature);
    level.record[key] = `${code}/`;
  },
});

/** Rage prophets advance the spells of an oracle, but at their fourth and seventh level. */
function oracleSpellLevel({ character, classLevel }: NewLevel): number {
  const slot = character && slotOfClass(character, rageProphet);
  const advances = slot && slot !== 1 && ![5, 8].includes(classLevel) && character[`PrC_sort_${slot}1`] === oracle;
  // Half the oracle's level, rounded down: 7 with an advance gives 4, without one 3. Even at 0 the
  // first list is open.
  return Math.max(1, Math.floor((findNLSCla(character, oracle) + (advances ? 1 : 0)) / 2));
}

export const mysteryOfRageProphet = borrow({
  feature: 6016,
  itemId: 'lev3_mysPropheteEnrage',
  title: 'Rage Prophet Mystery',
  key: 'mystere_prophete_enrage',
  highest: oracleSpellLevel,
  spells: [[1154], [3075, 2551, 2864, 3074, 2868], [3092, 3087], [2901, 3097], [2826], [3120, 2967], [5218]],
});

/** A bard's highest spell level with this one. */
const bardSpellLevel = ({ character }: NewLevel) => Math.floor((findNLSCla(character, bard) + 3) / 3);

/**
 * When findNLSCla gives 5, the highest level is 8 / 3 rounded down, so the lists for levels 1 and
 * 2 are open.
 */
export const arcaneInvestigation = borrow({
  feature: 6145,
  itemId: 'lev3_investMag',
  title: 'Arcane Investigation',
  key: 'investigation_magique',
  highest: bardSpellLevel,
  spells: [[2354, 2352, 2355, 2353], [3085], [3087, 2593, 2901], [2658], [2926, 3193], [3016, 3018, 3120, 3017]],
  // Some of these spells can also be in the fixed lists; the Set in borrow keeps each of them
  // once.
  also: ({ ecole, Bar }, spellLevel) => ecole === 'Div' && Bar === spellLevel,
  classId: bard,
});

// From any list

const lists = spellLists('Ens Bar Sor Mag Con');
/**
 * A list without the spell counts as infinity and so never wins: Bar 2 and Ens 3 give 2. A spell
 * on none of the lists matches no level.
 */
const lowestLevel = (spell: Pouvoir) => Math.min(...lists.map((list) => spell[list] ?? Number.POSITIVE_INFINITY));

export const expandedRepertoire: ClassOption = {
  features: [powerIds.expandedRepertoire],
  questions: [
    ask(
      'lev3_repEtenduNiveau',
      'Level',
      (level) =>
        range(0, bardSpellLevel(level))
          .reverse()
          .map((value) => ({ text: String(value), value })),
      { event: 'changeRepEtLevel' },
    ),
    ask(
      'lev3_repEtenduSort',
      'Spell',
      (level, [spellLevel]) => {
        const had = chosenBefore(level, 'repertoire_etendu');
        const book = spellbook(level, bard);
        // The level is compared strictly, so the first question must go on giving numbers as
        // values. Here the search stops after the id, so a spell chosen before is closed at every
        // level.
        const open = Sorts.records.filter(
          (spell) => lowestLevel(spell) === spellLevel && !isPouIn(book, spell.id) && !had.includes(`/${spell.id}_`),
        );
        return choicesOf(open, level.language);
      },
      { about },
    ),
  ],
  // Spell 2551 at level 2 is written as "2551_2/".
  take(level, [spellLevel, spell]) {
    removeKnown(level, powerIds.expandedRepertoire);
    if (spell !== undefined) level.record.repertoire_etendu = `${spell}_${spellLevel}/`;
  },
};
