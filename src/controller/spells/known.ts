/** The spells that the character's spontaneous casters know. */

import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { type Handlers, List, type Screen, Segmented } from '../../platform/ui';
import { contextOf } from '../../rules/character-context';
import { powersIn } from '../../rules/powers-in';
import { recalculate } from '../../rules/recalculation/recalculate';
import { changeRecalcPerso } from '../../rules/slots/requests';
import { knownSpells } from '../../rules/spells/available-spells';
import { grimoireTousSorts } from '../../rules/spells/class-spells';
import { forgetSpell, learnSpell } from '../../rules/spells/learning';
import { isSpontaneous } from '../../rules/spells/spell-lists';
import { alphabetical, matching } from '../../rules/spells/spell-order';
import { labelOf } from '../../rules/texts/names';
import { Classes } from '../../store/classes';
import { isPouIn } from '../../text/id-lists';
import { markPane } from '../../view/parts/panes';
import { gestpersosorts } from '../../view/spells/known';
import { studied } from '../viewer/character';

export const knownSpellRoutes: Handlers = {
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  changeSort: show,
  addSort: (screen, _, spell: Pouvoir) => change(screen, spell, learnSpell),
  delSort: (screen, _, spell: Pouvoir) => change(screen, spell, forgetSpell),
};

/**
 * Offers one entry for each slot that casts spontaneously and fills the lists for the selected
 * one. The recalculation comes first, so that the slots are judged by current figures.
 */
export function knownSpellsOf(character: Perso): Screen {
  recalculate(character);
  const casting = classSlots.filter((slot) => isSpontaneous(contextOf(character), slot));
  const classes = casting.map((slot) => {
    const classe = Classes.getById(character[`classe${slot}`]);
    return { text: classe ? labelOf(classe, character.langue) : '', value: slot };
  });
  // Both callbacks read this constant, so they may run only after create has returned. Called
  // while the screen is being built, they would throw.
  const screen: Screen = gestpersosorts.create(character.langue, classes, {
    learn: (spell) => !screen.get('gestPer_liSort2', List<Pouvoir>).rows.records.includes(spell),
    // Only what stands in the grimoire of the slot can be forgotten, not a spell that is listed
    // through knownSpells alone.
    forget: ({ id }) => isPouIn(character[`grimoire${slotIn(screen)}`], id),
  });
  // Without a spontaneous class there is no slot to read from the screen, so the lists stay
  // unfilled.
  if (classes.length > 0) show(screen);
  return screen;
}

/**
 * The cast holds because the options carry class slots as their values.
 */
const slotIn = (screen: Screen) => screen.number('gestPer_sortsClas') as ClassSlot;
const chosenSpellLevel = (screen: Screen) => screen.number('gestPer_sortsNiv');

function show(screen: Screen): void {
  const character = studied();
  const [slot, level] = [slotIn(screen), chosenSpellLevel(screen)];
  const ofClass = powersIn(grimoireTousSorts(character[`classe${slot}`], level));
  // A spell can be learnt before there are slots of its level.
  const learnt = ofClass.filter(({ id }) => isPouIn(character[`grimoire${slot}`], id));
  // The Set drops a spell that both sources give as the same object. If knownSpells yields A and B
  // and the grimoire holds B and C, the list shows A, B and C.
  const known = [...new Set([...powersIn(knownSpells(contextOf(character), slot, level)), ...learnt])];
  const fill = (itemId: string, spells: readonly Pouvoir[]) => {
    const records = alphabetical(spells, character.langue);
    screen.get(itemId, List<Pouvoir>).rows = { version: 0, records };
  };
  // First, as the other list offers only what is missing here.
  fill('gestPer_liSort2', known);
  // The search narrows only what is offered. The known spells and their badge stay complete.
  fill('gestPer_liSort1', matching(ofClass, screen.text('gestPer_sortsSearch'), character.langue));
  screen.get('pane', Segmented).buttons[1].badge = known.length;
}

/**
 * Learning and forgetting differ only in the function that is passed in. The lists are read anew
 * afterwards, so that both of them and the badge follow the change.
 */
function change(screen: Screen, spell: Pouvoir, changed: typeof learnSpell): void {
  const character = studied();
  changed(contextOf(character), slotIn(screen), chosenSpellLevel(screen), spell.id);
  changeRecalcPerso(character, '', 'sorts,');
  show(screen);
}
