/** The form of one weapon of an attack. */

import { t } from '../../app/screen-texts';
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import type { Propriete } from '../../model/propriete';
import {
  type Box,
  button,
  type Control,
  checkbox,
  type EventName,
  fieldset,
  row,
  select,
  spinner,
  stack,
  textField,
} from '../../platform/ui';
import { abilityOfHellsKnight, laid } from '../../rules/attacks/laid-powers';
import { labelOf } from '../../rules/texts/names';
import { Proprietes } from '../../store/armours';
import { TypeDeMonstres } from '../../store/creature-types';
import { Pouvoirs } from '../../store/powers';
import type { Language } from '../../text/language';
import { numbered } from '../../text/sequences';

/**
 * Sets both the number of effect lines built for a weapon and the upper limit of the effects
 * spinner, so the count can never ask for a line that does not exist.
 */
const mostEffects = 5;

/** The item ids of a weapon's controls, for the first weapon and the second. */
export const weaponForms = [1, 2].map((number) => ({
  number,
  box: `att_arme${number}box`,
  item: `att_arme${number}`,
  search: `searchArme${number}` as const,
  ammunition: `att_munitionsArme${number}`,
  trained: `att_expAutoArme${number}`,
  effectCount: `att_nbEffetsArme${number}`,
  effects: numbered(`att_arme${number}effet#`, mostEffects),
  bane: `att_arme${number}tueur`,
  hellsKnight: `att_arme${number}chevalier`,
}));
/**
 * Derived from the list, so a new item id there is known to the type at once.
 */
export type WeaponForm = (typeof weaponForms)[number];

/**
 * Gives the id of the value spinner that belongs to an effect's select by adding val. Code that
 * looks for the spinner should go through this function so that both sides keep the same rule.
 */
export const numberOf = (effect: string) => `${effect}val`;

/** Effects that lend a weapon a bonus and special abilities, each with a card of its own. */
export const abilityEffects = (
  [
    { power: powerIds.bladethirst, title: 'Bladethirst', card: 'sda', bonus: 'spiSda', name: 'Sda' },
    { power: powerIds.holyWeapon, title: 'Holy Weapon', card: 'hw', bonus: 'spihw', name: 'Hw' },
    { power: powerIds.unholyWeapon, title: 'Unholy Weapon', card: 'uw', bonus: 'spiuw', name: 'Uw' },
    { power: powerIds.arcanePool, title: 'Arcane Pool', card: 'resmag', bonus: 'spiresmag', name: 'ResMag' },
  ] as const
).map(({ power, title, card, bonus, name }) => ({
  power,
  title,
  /** The item ids of its card for a weapon. */
  of: ({ item }: WeaponForm) => ({
    card: item + card,
    bonus: item + bonus,
    worth: `${item}calcBon${name}`,
    ability: `${item}eff${name}`,
  }),
  // The event carries the weapon's number at its end, whereas the item ids above carry it in their
  // prefix. Holy Weapon on weapon 2 has the card att_arme2hw and raises calcBonHw2.
  event: ({ number }: WeaponForm): EventName => `calcBon${name}${number}`,
}));
/**
 * One effect with its two functions, of for the item ids and event for the event name, both of
 * which still need a weapon form.
 */
export type AbilityEffect = (typeof abilityEffects)[number];

/**
 * The place counts from 0: weapon 1, place 0 gives changeEffect11 and weapon 2, place 4 gives
 * changeEffect25. The numbers stay distinct up to ten effects a weapon, since an eleventh on
 * weapon 1 would give 21, the first of weapon 2. These events are not part of weaponEvents.
 */
export const effectEvent = (weapon: number, place: number): EventName => `changeEffect${10 * weapon + place + 1}`;

/** Raised by what changes a part of a weapon and nothing else. */
export const weaponEvents = [
  ...['changeMunitions', 'changeTueur', 'spinEffect'],
  ...weaponForms.flatMap((form) => [`spinEff${form.number}`, ...abilityEffects.map(({ event }) => event(form))]),
];

/**
 * Looks up names in Pouvoirs and Proprietes while building, so both stores must already hold those
 * records. Ammunition, effect lines, bane, the hellsKnight select and the ability cards all start
 * hidden, and the cards are empty until they receive what abilityLines returns. Object.entries
 * yields its keys as strings, hence Number(entry) for the option values. Bane and hellsKnight
 * raise the same event, changeTueur.
 */
export function weaponForm(form: WeaponForm, language: Language): Box {
  const { number, box, item, search, ammunition, trained, effectCount, effects, bane, hellsKnight } = form;
  return stack({ itemId: box }, [
    fieldset({ title: `${t('Weapon')} #${number}` }, [
      row({ itemId: 'att_arme' }, [
        select({ itemId: item, label: t('Weapon'), change: 'changeArme' }),
        button({ itemId: search, icon: 'search', name: t('Search'), tap: search }),
      ]),
      select({ itemId: ammunition, label: t('Ammunition'), hidden: true, change: 'changeMunitions' }),
      checkbox({ itemId: trained, label: t('Automatic expertise'), change: 'autoExp' }),
      spinner({
        itemId: effectCount,
        label: t('Effects'),
        ...{ min: 0, max: mostEffects, cycle: true },
        change: `spinEff${number}`,
      }),
      ...effects.map((effect, place) => effectLine(effect, effectEvent(number, place), place + 1)),
      select({
        itemId: bane,
        label: t('Bane'),
        hidden: true,
        options: { rows: TypeDeMonstres, text: (type) => labelOf(type, language), value: 'id' },
        change: 'changeTueur',
      }),
      select({
        itemId: hellsKnight,
        label: labelOf(Pouvoirs.getById(laid.hellsKnight) as Pouvoir, language),
        hidden: true,
        options: Object.entries(abilityOfHellsKnight).map(([entry, ability]) => ({
          text: labelOf(Proprietes.getById(ability) as Propriete, language),
          value: Number(entry),
        })),
        change: 'changeTueur',
      }),
    ]),
    ...abilityEffects.map(({ of, title }) => fieldset({ itemId: of(form).card, title: t(title), hidden: true }, [])),
  ]);
}

/**
 * Takes the number for the label, which counts from 1, while effectEvent takes the place, which
 * counts from 0. The row itself is not hidden, only its two controls are, so each can be shown
 * separately. The value spinner gets no upper limit here.
 */
function effectLine(effect: string, change: EventName, number: number): Control {
  return row({ itemId: 'att_effet' }, [
    select({ itemId: effect, label: `${t('Effect')} #${number}`, hidden: true, change }),
    spinner({ itemId: numberOf(effect), name: t('Value'), hidden: true, min: 1, cycle: true, change: 'spinEffect' }),
  ]);
}

/** What the card of an effect holds while the weapon has that effect. */
export function abilityLines(
  form: WeaponForm,
  { of, event }: AbilityEffect,
  abilities: readonly Propriete[],
  language: Language,
): Control[] {
  // Every checkbox of the card receives this one ability id, so the id finds them as a group and
  // does not tell one ability from another.
  const { bonus, worth, ability } = of(form);
  // The spinner and all the checkboxes raise the same event, so a handler has to read the whole
  // card to know the new state. The worth field is read-only and has no event.
  const change = event(form);
  // The controls are returned and not placed, so the caller has to put them into the card that
  // weaponForm left empty. With no abilities the card still gets its first two fields.
  return [
    spinner({ itemId: bonus, label: t('Enhancement bonus'), min: 0, max: 5, cycle: true, change }),
    textField({ itemId: worth, label: t('Bonus'), readOnly: true, value: 0 }),
    ...abilities.map((one) => checkbox({ itemId: ability, label: `${labelOf(one, language)} (${one.bonus})`, change })),
  ];
}
