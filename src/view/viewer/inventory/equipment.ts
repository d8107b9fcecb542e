/*
 * Builds the screen for what a creature wears and holds: a name picker, a silhouette, one picker
 * per equipment slot and three buttons for presets. A table of slots is turned into `slotPickers`,
 * which adds the item id and the event, and `slotLine` makes a control from each entry. Armor and
 * shield also get a switch for being broken, taken from `breakable`. The slot pickers are made
 * without options, so these have to be set through the item ids.
 */
import { t } from '../../../app/screen-texts';
import type { EquipmentSlot } from '../../../model/tables/equipment-slots';
import {
  button,
  type Control,
  type EventName,
  fieldset,
  picture,
  row,
  screen,
  select,
  stack,
  toggle,
} from '../../../platform/ui';
import './equipment.css';

/**
 * A row of the table below, before item id and event are worked out from it.
 */
interface SlotPicker {
  slot: EquipmentSlot;
  /** Ends the item id of its picker, and the event of a change where that has no name of its own. */
  name: string;
  /**
   * Given only where the event ends differently from the item id. The first ring has the id
   * `inv_ObjEqAnneau1` but raises `changeEquipDoigt1`.
   */
  event?: string;
  label: string;
  /**
   * Tells apart slots with the same label: 2 turns "Ring" into "Ring #2".
   */
  number?: number;
}

/**
 * Makes the numbered slots that differ only in their number: `several(6, 'arme', 'Arme',
 * 'Weapon')` gives `arme1` to `arme6`.
 */
const several = (count: number, stem: 'arme' | 'autre', name: string, label: string): SlotPicker[] =>
  Array.from({ length: count }, (_, place) => {
    // Slots count from 1, places in the array from 0.
    const number = place + 1;
    // The cast is needed because the compiler sees any number here, not just the existing ones. It
    // also silences the check, so `count` must not exceed the slots that `EquipmentSlot` has.
    return { slot: `${stem}${number}` as EquipmentSlot, name: `${name}${number}`, label, number };
  });

/** The places on a body, from the head down, then what is in its hands and elsewhere. */
const pickers: readonly SlotPicker[] = [
  { slot: 'tete', name: 'Tete', label: 'Head' },
  { slot: 'front', name: 'Front', label: 'Headband' },
  { slot: 'yeux', name: 'Yeux', label: 'Eyes' },
  { slot: 'epaules', name: 'Epaules', label: 'Shoulders' },
  { slot: 'cou', name: 'Cou', label: 'Neck' },
  { slot: 'cou_anneau', name: 'Cou_Anneau', label: 'Ring (Neck)' },
  { slot: 'torse', name: 'Torse', label: 'Chest' },
  { slot: 'corps', name: 'Corps', label: 'Body' },
  { slot: 'armure', name: 'Armure', label: 'Armor' },
  { slot: 'taille', name: 'Taille', label: 'Belt' },
  { slot: 'selle', name: 'Selle', label: 'Saddle' },
  { slot: 'poignets', name: 'Bras', label: 'Wrists' },
  { slot: 'mains', name: 'Mains', label: 'Hands' },
  { slot: 'doigt1', name: 'Anneau1', event: 'Doigt1', label: 'Ring', number: 1 },
  { slot: 'doigt2', name: 'Anneau2', event: 'Doigt2', label: 'Ring', number: 2 },
  { slot: 'pieds', name: 'Pieds', label: 'Feet' },
  { slot: 'sabots', name: 'Sabots', label: 'Hooves' },
  ...several(6, 'arme', 'Arme', 'Weapon'),
  { slot: 'bouclier', name: 'Bouclier', label: 'Shield' },
  ...several(5, 'autre', 'Autre', 'Other'),
];

/**
 * The default `event = name` covers rows without an event of their own: `poignets`, named `Bras`,
 * gets `inv_ObjEqBras` and `changeEquipBras`. `as const` keeps the event as a literal type, so
 * that it fits what `select` accepts.
 */
export const slotPickers = pickers.map(({ slot, name, event = name, ...rest }) => ({
  ...rest,
  slot,
  itemId: `inv_ObjEq${name}`,
  event: `changeEquip${event}` as const,
}));

/** What can break stands in a group with the switch that says so. */
export const breakable: Partial<
  Record<EquipmentSlot, { group: string; itemId: string; label: string; event: EventName }>
> = {
  armure: {
    group: 'inv_ObjEqArmuGpe',
    itemId: 'inv_ObjEqArmuBroken',
    label: 'Broken ',
    event: 'checkArmuBroken',
  },
  bouclier: {
    group: 'inv_ObjEqBoucGpe',
    itemId: 'inv_ObjEqBoucBroken',
    label: 'Broken',
    event: 'checkBoucBroken',
  },
};

/** What a character or an ally has on. */
export const equipperso = screen('equipperso', (creatures: string, silhouette: string) => [
  stack({ itemId: 'inv_ObjEqAll' }, [
    stack([
      fieldset({}, [
        select({
          itemId: 'inv_nomEquip',
          label: t('Name'),
          name: t('Equipped Items'),
          options: creatures,
          change: 'changeNameEquip',
        }),
      ]),
      picture({ itemId: 'inv_imageEquip', src: silhouette }),
    ]),
    fieldset({ itemId: 'inv_slots' }, slotPickers.map(slotLine)),
    fieldset({ title: t('Save as preset') }, [
      row(
        [1, 2, 3].map((number) => button({ icon: `s${number}`, name: `${t('Preset')} ${number}`, tap: 'saveMemEq' })),
      ),
    ]),
  ]),
]);

function slotLine({ slot, itemId, event, label, number }: (typeof slotPickers)[number]): Control {
  // Only a slot with a number gets the "#" ending. The test is for truth, so a number 0 would
  // count as none; the numbers in the table start at 1.
  const picker = select({ itemId, label: t(label) + (number ? ` #${number}` : ''), change: event });
  const broken = breakable[slot];
  // Most slots end here with the bare picker, without a stack around it.
  if (!broken) return picker;
  // The spoken name adds the slot, since "Broken" alone would be the same for armor and shield.
  // The armor's label ends in a space, hence the `trim`, which gives "Broken, Armor" in English.
  const breaks = toggle({
    itemId: broken.itemId,
    label: t(broken.label),
    name: `${t(broken.label).trim()}, ${t(label)}`,
    change: broken.event,
  });
  // The group id covers picker and switch together, so both can be reached as one block.
  return stack({ itemId: broken.group }, [picker, breaks]);
}
