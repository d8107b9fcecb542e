/*
 * Shows what a character or one of the allies can still use, from charges to spells and powers,
 * and takes down what is spent. A change of section, target, class or level ends in showUses,
 * which asks the section for its uses, keeps them in listed and draws a line for each. A changed
 * spinner is traced back to its use by its place in listed, so that array and the lines must
 * change together. Resting renews the counters and then lists them again.
 */
import { t } from '../../app/screen-texts';
import { findStudiedAlliesPer } from '../../app/studied';
import type { Being } from '../../model/being';
import type { Perso } from '../../model/perso';
import { creatureSlots } from '../../model/tables/creature-slots';
import { Fieldset, type Handlers, masked, type Screen, Select, Spinner } from '../../platform/ui';
import type { Context } from '../../rules/context';
import { renew } from '../../rules/play/rest';
import { type CastingSlot, castingSlots, usesOfSpellLikeAbilities, usesOfSpells } from '../../rules/play/spell-uses';
import { chargesOf, type Use, usesOfItems, usesOfPowers } from '../../rules/play/uses';
import { recalculate } from '../../rules/recalculation/recalculate';
import { contextNamed } from '../../rules/slots/slots';
import { genOptAllies } from '../../view/parts/targets';
import { itemUses, sections, useLine, utilpougest } from '../../view/play/uses';
import { persoviewer } from '../../view/viewer';
import { answerTo } from '../agreement';
import { studied } from '../viewer/character';
import { backToSheet, targetOf } from './sheet';

export const useRoutes: Handlers = {
  backPouView: onBackUtil,
  changeTarget: onChangeTarget,
  pressType: onPressTypeUtil,
  changeTypeObject: showUses,
  changeClassNiv: showUses,
  changePouNb: onChangePouNb,
  restButtonTap: onRestUtil,
};

/** What each section lists. */
const usesIn: Readonly<Record<number, (c: Context, screen: Screen) => Use[]>> = {
  // Any choice other than daily lists the charges.
  [sections.items]: (c, screen) =>
    screen.number('utilpougest_objSelect') === itemUses.daily ? usesOfItems(c) : chargesOf(c),
  [sections.spells]: spellsChosen,
  [sections.abilities]: usesOfSpellLikeAbilities,
  [sections.others]: usesOfPowers,
};

/** The fields that say more about what a section lists. */
const choicesOf: Readonly<Record<number, readonly string[]>> = {
  [sections.items]: ['utilpougest_objSelect'],
  [sections.spells]: ['utilpougest_classSort', 'utilpougest_nivSort'],
};

interface SpellsShown {
  slot: number;
  level: number;
}

/** What each creature's spells were looked through for last. */
const lastSpells = new WeakMap<Being, SpellsShown>();

/** What the screen asks for; when it opens, what it showed last. */
function spellsAsked(c: Context, screen: Screen): SpellsShown | undefined {
  const last = lastSpells.get(c.record);
  // No options means that no class has been offered yet: the screen has just opened, or
  // onChangeTarget has emptied the list.
  const isOpening = screen.get('utilpougest_classSort', Select).options.length === 0;
  // The remembered class and level count only if they still yield spells. Otherwise spellsChosen
  // makes its own choice.
  if (isOpening) return last && usesOfSpells(c, last.slot, last.level).length > 0 ? last : undefined;
  const slot = screen.number('utilpougest_classSort');
  // After a change of class the level on the screen still belongs to the former class, so level 0
  // is asked for. If class 1 was shown at level 3, a switch to class 2 asks for class 2 at level
  // 0.
  return { slot, level: slot === last?.slot ? screen.number('utilpougest_nivSort') : 0 };
}

/** The spells of the class and level that are chosen. Without a choice, of the highest level that has some. */
function spellsChosen(c: Context, screen: Screen): Use[] {
  const classes = castingSlots(c);
  const highest = ({ slot, levels }: CastingSlot) =>
    levels.findLast((level) => usesOfSpells(c, slot, level).length > 0);
  const asked = spellsAsked(c, screen);
  const chosen = classes.find(({ slot }) => slot === asked?.slot) ?? classes.find(highest) ?? classes[0];
  const levels = chosen?.levels ?? [];
  // Level 0 counts as found, since ?? passes on undefined only. A class with levels 0 to 3 that is
  // asked for level 5 gets its last level with uses, or 3 if none has any.
  const level = levels.find((level) => level === asked?.level) ?? (chosen && highest(chosen)) ?? levels.at(-1);
  const options = classes.map(({ slot, name }) => ({ text: name, value: slot }));
  screen.get('utilpougest_classSort', Select).setOptions(options);
  screen.get('utilpougest_nivSort', Select).setOptions(levels.map((level) => ({ text: String(level), value: level })));
  if (!chosen || level === undefined) return [];
  screen.fill({ utilpougest_classSort: chosen.slot, utilpougest_nivSort: level });
  // The next call compares its class with this one to notice that the player changed it.
  lastSpells.set(c.record, { slot: chosen.slot, level });
  return usesOfSpells(c, chosen.slot, level);
}

/** The uses that are listed, in the order of their lines. */
let listed: readonly Use[] = [];

const targetIn = (screen: Screen) => targetOf(screen, 'utilpougest_idChoix');

/** The section that was chosen last, by character. */
const lastSections = new WeakMap<Perso, number>();

/** Opens where the player looked last, else on the items: at the first section that lists something. */
export async function onPouJourButtonTap(): Promise<void> {
  await masked(() => {
    const character = studied();
    const screen = utilpougest.create(genOptAllies(character, findStudiedAlliesPer(character), character.langue));
    persoviewer.destroy();
    screen.show('left');
    recalculate(character);
    // The last section comes first, with the item choice as the screen has it. The spells entry
    // puts that choice back to charges after daily was tried, and the final entry returns to the
    // items, so a character without any uses ends there.
    const starts = [
      { utilpougest_type: lastSections.get(character) ?? sections.items },
      { utilpougest_type: sections.items, utilpougest_objSelect: itemUses.charges },
      { utilpougest_type: sections.items, utilpougest_objSelect: itemUses.daily },
      { utilpougest_type: sections.spells, utilpougest_objSelect: itemUses.charges },
      { utilpougest_type: sections.abilities },
      { utilpougest_type: sections.others },
      { utilpougest_type: sections.items },
    ];
    for (const start of starts) {
      screen.fill(start);
      showUses(screen);
      // showUses has just rewritten listed, so its length tells whether to stop at this start.
      if (listed.length > 0) return;
    }
  });
}

async function onPressTypeUtil(screen: Screen): Promise<void> {
  // Noted here and not in showUses, so that the sections tried while opening do not replace the
  // player's own choice.
  lastSections.set(studied(), screen.number('utilpougest_type'));
  await showAnew(screen);
}

async function onChangeTarget(screen: Screen): Promise<void> {
  // The empty list makes spellsAsked treat the new target as an opening, so the former creature's
  // class and level are not carried over to it.
  screen.get('utilpougest_classSort', Select).setOptions([]);
  await showAnew(screen);
}

async function showAnew(screen: Screen): Promise<void> {
  await masked(() => {
    recalculate(studied());
    showUses(screen);
  });
}

/**
 * A target without a context, or a section that usesIn does not have, lists nothing.
 */
function showUses(screen: Screen): void {
  const section = screen.number('utilpougest_type');
  const c = contextNamed(studied(), targetIn(screen));
  listed = c ? (usesIn[section]?.(c, screen) ?? []) : [];
  // Goes over the fields of all sections, so that those of the section just left are hidden too.
  for (const field of Object.values(choicesOf).flat()) {
    screen.get(field).hidden = !choicesOf[section]?.includes(field);
  }
  screen.get('utilpougest_pou', Fieldset).replace(...listed.map(useLine));
  screen.get('utilpougest_pou').hidden = listed.length === 0;
  screen.get('utilpougest_none').hidden = listed.length > 0;
}

/**
 * The place of the spinner among all spinners is the index of its use, which needs one spinner for
 * each listed use, in the same order. For an unknown spinner indexOf gives -1, listed has nothing
 * there, and no count is kept.
 */
function onChangePouNb(screen: Screen, left: number, _: string, spinner: Spinner): void {
  const spinners = screen.all('utilpougest_nbPou', Spinner);
  const use = listed[spinners.indexOf(spinner)];
  use?.keep?.(left);
  // Uses with a common count must show the same number: if one of three goes from 4 to 3, the
  // other two are set to 3 as well.
  if (use?.isShared) for (const other of spinners) other.value = left;
}

async function onRestUtil(screen: Screen): Promise<void> {
  const question = 'Do you want to reset the abilities/objects which use is less frequent than daily?';
  const withRare = await answerTo(t(question));
  // Only undefined stops the rest. With false the counters are still renewed, and renew is told to
  // leave withRare off.
  if (withRare === undefined) return;
  const character = studied();
  const allies = findStudiedAlliesPer(character);
  // Covers the allies too, whichever target the screen shows. Slots of allies that the character
  // does not have are skipped.
  for (const { name, prefix } of creatureSlots) {
    if (name === '' || allies?.[name]) renew(character, prefix, withRare);
  }
  await showAnew(screen);
}

export async function onBackUtil(screen: Screen): Promise<void> {
  await backToSheet(screen, 'right');
}
