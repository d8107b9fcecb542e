/** The evolutions of an eidolon, or of the summoner that takes on an aspect of it. */

import { t } from '../../app/screen-texts';
import {
  type Box,
  type Checkbox,
  type Control,
  checkbox,
  fieldset,
  figure,
  row,
  type Select,
  type Spinner,
  select,
  spinner,
  stack,
  toggle,
} from '../../platform/ui';
import type { Offer } from '../../rules/creatures/evolving';
import { labelOf } from '../../rules/texts/names';
import type { Language } from '../../text/language';

/**
 * The texts double as keys for t() and are translated only when the section is built. Their number
 * and order decide how many groups there are and which title each one gets.
 */
const costs = ['1-Point Evolutions', '2-Points Evolutions', '3-Points Evolutions', '4-Points Evolutions'];

/**
 * Place 0 becomes compAni_evo1 and place 3 becomes compAni_evo4, so an index here is the cost in
 * points minus one.
 */
export const groupIds = costs.map((_, place) => `compAni_evo${place + 1}`);

/**
 * Without aspect points the spinner and the toggle for the summoner are still built, only hidden,
 * so code can look them up by item id in either case. The cost groups start empty, and
 * showEvolutions fills them one group at a time.
 */
export function evolutionsSection(aspectPoints: number): Control {
  return stack([
    fieldset({ itemId: 'compAni_eidLine1' }, [
      figure({ itemId: 'compAni_eidAttaques', label: t('Attacks') }),
      spinner({
        itemId: 'compAni_eidolonAspect',
        label: t('Aspect Points'),
        min: 0,
        max: aspectPoints,
        hidden: aspectPoints === 0,
        change: 'changeAspectPoint',
      }),
      toggle({
        itemId: 'compAni_conjBut',
        label: t('Evolutions of the summoner'),
        hidden: aspectPoints === 0,
        change: 'conjButtonTap',
      }),
    ]),
    ...costs.map((title, place) => fieldset({ itemId: groupIds[place], title: t(title) }, [])),
  ]);
}

/**
 * Remembers which offer a row was made for. Every row carries the same item id, so the id cannot
 * tell them apart. The map is weak, so a row that has been dropped from its group is not kept in
 * memory by it.
 */
const rows = new WeakMap<Box, string>();
/**
 * The place is part of the key so that one evolution offered at two places gets two rows: id 12
 * gives 12_0 and 12_1.
 */
const keyOf = ({ evolution, place }: Offer) => `${evolution.id}_${place}`;

/**
 * The row is made without label, choices or limits, which fill sets on each showing. fill takes
 * the three children by position, so checkbox, select and spinner must stay in this order.
 */
function evolutionRow(offer: Offer): Box {
  const made = row({ itemId: 'compAni_eidEvo' }, [
    checkbox({ itemId: 'compAni_eidCheck', label: ' ', change: 'checkEvo' }),
    select({ itemId: 'compAni_eidSelect', options: [], change: 'changeEvo' }),
    spinner({ itemId: 'compAni_eidSpin', min: 0, change: 'checkEvo' }),
  ]);
  rows.set(made, keyOf(offer));
  return made;
}

/** Shows what is offered. A row stays the same control as long as its evolution is offered. */
export function showEvolutions(group: Box, offers: readonly Offer[], language: Language): void {
  const shown = new Map((group.children as Box[]).map((child) => [rows.get(child), child]));
  const next = offers.map((offer) => shown.get(keyOf(offer)) ?? evolutionRow(offer));
  // The group is touched only if the count differs or some place holds another control. Going from
  // offers A, B, C to A, C replaces the children with the two rows already made and drops B, while
  // an unchanged list leaves the controls where they are.
  if (next.length !== shown.size || next.some((child, place) => child !== group.children[place]))
    group.replace(...next);
  offers.forEach((offer, place) => {
    fill(next[place], offer, language);
  });
}

/** What can be chosen about an evolution shows once it is taken. */
function fill(made: Box, offer: Offer, language: Language): void {
  // A rank above zero means taken. A least rank above zero locks the checkbox in its ticked state,
  // because those ranks cannot be given up, while the spinner still moves between least and most.
  const { choices, evolution, isAllowed, isCounted, least, most, option, rank } = offer;
  const [taken, choice, ranks] = made.children as [Checkbox, Select, Spinner];
  taken.label = labelOf(evolution, language);
  choice.name = `${t('Option')}, ${taken.label}`;
  ranks.name = taken.label;
  taken.value = rank > 0;
  taken.disabled = !isAllowed || least > 0;
  choice.hidden = rank === 0 || choices.length === 0;
  choice.setOptions(choices);
  choice.value = option;
  ranks.hidden = rank === 0 || !isCounted;
  ranks.min = least;
  ranks.max = most;
  ranks.value = rank;
}
