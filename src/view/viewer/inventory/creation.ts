/*
 * Builds the form with which a player makes an item, and the single lines for special abilities.
 * The screen holds the fields of the different kinds of item at once, grouped under item ids so
 * that a change of type, `changeCreaTypeObj`, can act on a whole group. The fieldsets for special
 * properties start empty; `abilityLine` makes rows for them, given the number of the head.
 * Enhancement bonuses, ability checkboxes and ability choices all raise `calcEffectiveBonus`, and
 * the two figures at the foot start at 0.
 */
import { t } from '../../../app/screen-texts';
import type { Propriete } from '../../../model/propriete';
import { inOrder, type Rows } from '../../../platform/store';
import {
  button,
  type Control,
  checkbox,
  columns,
  fieldset,
  figure,
  row,
  screen,
  select,
  spinner,
  stack,
  textField,
  toolbar,
} from '../../../platform/ui';
import { optionsFor } from '../../../rules/items/ability-options';
import { customKinds } from '../../../rules/items/custom-kinds';
import { labelOf, type Named } from '../../../rules/texts/names';
import { Armes_temp1, Armures_temp1, Boucliers_temp1 } from '../../../store/items';
import { Munitions } from '../../../store/materials';
import { Dons } from '../../../store/power-lists';
import { type Language, languageSuffix } from '../../../text/language';
import { convTai } from '../../../text/units';
import './creation.css';
import { range } from '../../../text/sequences';

/**
 * The text is a string and the value stays a number, so a stored number can be compared with a
 * picked one without conversion.
 */
const numberOptions = (first: number, last: number) =>
  range(first, last).map((value) => ({ text: String(value), value }));
/**
 * Starts at 0, so level 0 spells are on offer too; the caller sets the upper end.
 */
export const spellLevels = (highest: number) => numberOptions(0, highest);

/**
 * `Array.from` walks the string character by character, which gives 26 options whose text and
 * value are the same letter.
 */
const letters = Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ', (letter) => ({ text: letter, value: letter }));

/** Records by their names. */
export function named(records: readonly Named[], language: Language) {
  // Sorting comes before the mapping, because the resulting options keep only a text and an id and
  // no longer have the field that is sorted on.
  return inOrder(records, [`nomCS_${languageSuffix(language)}`]).map((record) => ({
    text: labelOf(record, language),
    value: record.id,
  }));
}

/** The pickers of what an item is made from, by the field of the item that keeps it. */
export const basePickers = {
  arme: { itemId: 'inv_creaObjTypArme', label: 'Weapon', kinds: Armes_temp1 },
  munition: { itemId: 'inv_creaObjTypMuni', label: 'Ammunition', kinds: Munitions },
  armure: { itemId: 'inv_creaObjTypArmure', label: 'Armor', kinds: Armures_temp1 },
  bouclier: { itemId: 'inv_creaObjTypBouclier', label: 'Shield', kinds: Boucliers_temp1 },
} satisfies Record<string, { itemId: string; label: string; kinds: Rows<Named> }>;

/** A new item of the player's own. What it asks for follows from the kind of item. */
export const invcreaobj = screen('invcreaobj', (language: Language) => [
  fieldset({ itemId: 'inv_creaObjTit', title: t('Item Creation') }, [
    select({
      itemId: 'inv_creaObjTyp',
      label: t('Type'),
      change: 'changeCreaTypeObj',
      options: inOrder(
        customKinds.map(({ name, category }) => ({ text: t(name), value: category })),
        ['text'],
      ),
    }),
    ...Object.values(basePickers).map(({ itemId, label, kinds }) =>
      select({
        itemId,
        label: t(label),
        change: 'changeCreaTypeArme',
        options: named(kinds.records, language),
      }),
    ),
    columns([
      textField({ itemId: 'inv_creaObjNomEN', label: t('Name (English)') }),
      textField({ itemId: 'inv_creaObjNomFR', label: t('Name (French)') }),
    ]),
    columns({ itemId: 'inv_creaObjMasTai' }, [
      checkbox({ itemId: 'inv_creaObjMai1', label: t('Masterworked') }),
      select({
        itemId: 'inv_creaObjTai',
        label: t('Size'),
        value: 5,
        options: numberOptions(1, 9).map(({ value }) => ({ text: t(convTai(value)), value })),
      }),
    ]),
    spinner({ itemId: 'inv_creaObjForArc', label: t('Strength modifier'), min: 0 }),
    checkbox({ itemId: 'inv_creaObjPointes', label: t('Spikes') }),
    columns({ itemId: 'inv_creaObjPdsPrix' }, [
      textField({ itemId: 'inv_creaObjPoids', label: t('Weight (lbs)'), value: 0 }),
      textField({ itemId: 'inv_creaObjPrix', label: t('Price (gp)'), value: 0 }),
    ]),
    columns({ itemId: 'inv_creaObjSortTabLie' }, [
      select({ itemId: 'inv_sortFirstLetter', label: t('1st Letter'), options: letters, change: 'changeLet' }),
      select({ itemId: 'inv_creaObjSortLie', label: t('Spell') }),
    ]),
    stack({ itemId: 'inv_creaObjNivNLS' }, [
      columns([
        select({ itemId: 'inv_creaObjNivSort', label: t('Spell Level') }),
        select({ itemId: 'inv_creaObjSortNLS', label: t('CL'), options: numberOptions(1, 20) }),
      ]),
      textField({ itemId: 'inv_creaObjSurcout', label: t('Spell Overhead Costs'), value: 0 }),
    ]),
    columns(
      { itemId: 'inv_creaObjMetaChoix' },
      [1, 2].map((number) => metamagic(number, language)),
    ),
  ]),
  enhancement(),
  ...[1, 2].map((head) => fieldset({ itemId: `inv_creaObjProp${head}`, title: t(titles[head]) }, [])),
  toolbar({ dock: 'bottom' }, [
    stack([
      figure({ itemId: 'inv_creaObjAltEq', label: t('Effective Bonus'), value: 0 }),
      figure({ itemId: 'inv_creaObjAltEq2', label: t('Effective Bonus (head #2)'), value: 0 }),
    ]),
    button({ itemId: 'inv_valCreaBut', text: t('Validate'), look: 'action', tap: 'valCreaObjTap' }),
  ]),
]);

/**
 * Keyed by the number of the head, from 1. The screen above reads this constant although it stands
 * further down, so its builder must not run before this module has finished loading.
 */
const titles: Readonly<Record<number, string>> = { 1: 'Special Properties', 2: 'Special Properties (head #2)' };

/**
 * Called for 1 and 2. The number goes into both item ids and into the label, so the pair of
 * controls in a row belongs together.
 */
function metamagic(number: number, language: Language): Control {
  // Keeps a feat only if `don_metamagie` is set and `base_de_deroulement` is not. Both rows get
  // the same list, and nothing here stops the same feat from being picked twice.
  const feats = Dons.where((feat) => feat.don_metamagie && !feat.base_de_deroulement);
  // Serves as the visible label of the checkbox and as the `name` of the picker beside it, which
  // has no label of its own.
  const label = `${t('Metamagic feat')} #${number}`;
  return row([
    checkbox({ itemId: `inv_creaObjCheckMeta${number}`, label }),
    select({ itemId: `inv_creaObjMeta${number}`, name: label, options: named(feats, language) }),
  ]);
}

/** Enhancement and material of each head: only double weapons have a second one. */
function enhancement(): Control {
  // Limits a bonus to 0 through 5. The change event is the same for both heads, so its name
  // doesn't say which bonus moved.
  const bonus = (itemId: string, label: string) =>
    spinner({ itemId, label: t(label), min: 0, max: 5, change: 'calcEffectiveBonus' });
  // The second head has a container of its own, `inv_creaObjHead2`, so it can be shown or hidden
  // in one go. Neither material picker has options yet; they have to be given once the form
  // exists.
  return fieldset({ itemId: 'inv_creaObjAltAll' }, [
    columns([
      bonus('inv_creaObjAlt1', 'Enhancement bonus'),
      select({ itemId: 'inv_creaObjMat1', label: t('Special Material') }),
    ]),
    columns({ itemId: 'inv_creaObjHead2' }, [
      bonus('inv_creaObjAlt2', 'Enhancement bonus (head #2)'),
      select({ itemId: 'inv_creaObjMat2', label: t('Special Material (head #2)') }),
    ]),
  ]);
}

/**
 * What one line needs to be drawn again with the player's choices intact.
 */
export interface ShownAbility {
  ability: Propriete;
  isChosen: boolean;
  /**
   * The id of the record picked in the ability's own list; left out when nothing has been picked
   * or the ability has no such list.
   */
  option?: number;
}

/** A special ability with what it costs, and the choice that comes with some. */
export function abilityLine({ ability, isChosen, option }: ShownAbility, head: number, language: Language): Control {
  // Nothing comes back for an ability without a further choice. Its picker is then still made, but
  // hidden and with an empty list, so that a line always has the same two controls.
  const options = optionsFor(ability);
  // The item ids depend on the head alone, so the abilities of one head share them and an id
  // doesn't single out a line. The label ends in the bonus: an ability with `bonus` 2 gets "(2)"
  // after its name.
  return row([
    checkbox({
      itemId: `inv_creaObjProp${head}nom`,
      label: `${labelOf(ability, language)} (${ability.bonus})`,
      value: isChosen,
      change: 'calcEffectiveBonus',
    }),
    select({
      itemId: `inv_creaObjProp${head}sel`,
      name: labelOf(ability, language),
      hidden: !options,
      options: options?.records.map((record) => ({ text: labelOf(record, language), value: record.id })) ?? [],
      value: option,
      change: 'calcEffectiveBonus',
    }),
  ]);
}
