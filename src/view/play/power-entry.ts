/** The fields in which a player says more about a power. Its handlers show those that the chosen power asks for. */

import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { classSlots } from '../../model/tables/class-slots';
import {
  type Control,
  checkbox,
  type EventName,
  fieldset,
  segmented,
  select,
  spinner,
  textField,
} from '../../platform/ui';
import { CASTER_LEVEL } from '../../rules/play/entries';
import { entryFields, sayEntry } from '../../rules/play/entry-fields';
import { gradeOf, type HolyItem, holyItems, holySymbol } from '../../rules/play/holy-items';
import { labelOf } from '../../rules/texts/names';
import { Classes } from '../../store/classes';

/**
 * Value of the 'Other' button in the choice of caster level. The other buttons have their class
 * slot as value, so this must differ from all slots.
 */
export const OTHER_LEVEL = 6;

/** Fields that decide what others offer. */
const leading: Readonly<Record<string, EventName>> = {
  pougest_vd: 'changeVD',
  pougest_lignage: 'selectLignage',
  pougest_donLis1: 'selectDon',
  pougest_tpsIncant: 'changeHaste',
};

/**
 * The item ids of the variable fields are the keys of `entryFields`, and the fields stand in the
 * order of those keys. A new entry there gets its field without a change here.
 */
export function entryForms(character: Perso): Control[] {
  return [
    fieldset(
      {
        itemId: 'pougest_CLform',
        title: 'Variables',
        instructions: t(
          'Fill in the Caster Level or a particular variable needed for this effect if the application asks you.',
        ),
      },
      [...casterLevel(character), ...Object.keys(entryFields).map((itemId) => entryField(character, itemId))],
    ),
    holyItem(character, 'pougest_holyArmor', 'calcBonHa'),
    holyItem(character, 'pougest_holyVessel', 'calcBonHv'),
    symbol(),
  ];
}

/**
 * A choice among the levels of the character's classes, and a spinner that starts at the
 * character's level.
 */
function casterLevel(character: Perso): Control[] {
  // In the order of `classSlots`, so that `place` below finds the level of the same slot.
  const levels = classSlots.map((slot) => character[`classe${slot}_nls_pui`]);
  // Each slot gets a button, also an empty one, whose name is then ''. The negated comparison
  // hides a level of 0 as well as one that is missing, which `<= 0` would let through.
  const buttons = classSlots.map((slot, place) => {
    const classe = Classes.getById(character[`classe${slot}`]);
    const name = classe ? labelOf(classe, character.langue) : '';
    return {
      itemId: `pougest_NLS${slot}`,
      text: `${name} - ${levels[place]}`,
      value: slot,
      hidden: !(levels[place] > 0),
    };
  });
  // The first visible button is preselected: with levels 0, 5 and 3 that is the second slot. If no
  // slot has a level, 'Other' is.
  const first = buttons.find(({ hidden }) => !hidden);
  return [
    segmented({
      itemId: 'pougest_CLBut',
      label: t('CL'),
      value: first?.value ?? OTHER_LEVEL,
      releasable: true,
      press: 'pressCL',
      buttons: [...buttons, { itemId: 'pougest_NLSaut', text: t('Other'), value: OTHER_LEVEL }],
    }),
    spinner({ itemId: CASTER_LEVEL, label: t('CL'), min: 0, max: 100, value: character.niveau }),
  ];
}

/**
 * The kind of field follows from which key its entry has, tested in this order: `isCheck`, then
 * `offers`, and a spinner for the rest. A select starts without options, and raises an event only
 * if it is listed in `leading`.
 */
function entryField({ langue, niveau }: Perso, itemId: string): Control {
  const field = entryFields[itemId];
  const label = sayEntry(field.label, langue);
  if ('isCheck' in field) return checkbox({ itemId, label });
  if ('offers' in field) return select({ itemId, label, change: leading[itemId] });
  // In French, `metres` replaces `step` where a field has it; with a step of 5 and metres of 1.5
  // the spinner would move by 1.5. A field without it keeps `step` in both cases.
  const { min, max, step, metres } = field;
  const value = itemId === 'pougest_variable' ? niveau : undefined;
  return spinner({ itemId, label, min, max, step: (langue === 'francais' && metres) || step, value });
}

/**
 * Every input of the item raises the same event, since each of them changes the one total, which
 * is read-only.
 */
function holyItem({ langue }: Perso, itemId: keyof typeof holyItems, change: EventName): Control {
  const item: HolyItem = holyItems[itemId];
  return fieldset({ itemId, title: t(item.title) }, [
    spinner({ itemId: item.bonus, label: t('Enhancement bonus'), min: 0, max: 3, cycle: true, change }),
    textField({ itemId: item.total, label: 'Bonus', readOnly: true }),
    ...item.abilities.flatMap(({ box, cost }) => {
      // A fixed cost needs no more than the box. Otherwise `cost` is a function that gives the
      // grades on offer in the player's language, and the id of their select is derived from that
      // of the box.
      const chosen = checkbox({ itemId: box, change });
      if (typeof cost === 'number') return [chosen];
      return [chosen, select({ itemId: gradeOf(box), label: t('Grade'), options: cost(langue), change })];
    }),
  ]);
}

function symbol(): Control {
  // Taken by position, so the order in `holySymbol.fields` decides which id gets which label
  // below.
  const [level, dc, dice] = holySymbol.fields;
  const points = (itemId: string, label: string) =>
    spinner({ itemId, label: t(label), min: 0, max: 6, cycle: true, change: 'calcBonHolSym' });
  return fieldset({ itemId: 'pougest_holySymbol', title: t('Holy Symbol') }, [
    points(level, 'CL'),
    textField({ itemId: holySymbol.total, label: 'Bonus', readOnly: true }),
    points(dc, 'Channel DC'),
    points(dice, 'Channel dice'),
  ]);
}
