/*
 * Builds the screen for damage and healing of a chosen target. Lethal and non-lethal amounts each
 * have their own spinner, from 0 to 300, with a button beside it; the button's event carries no
 * amount in its name, so the spinner's item id is the link to the number. Rest, complete healing
 * and the potions have a button alone. The values at the top are read-only and start without
 * content, like the slider, so they have to be filled from outside.
 */
import { t } from '../../app/screen-texts';
import {
  button,
  columns,
  type EventName,
  fieldset,
  row,
  screen,
  select,
  slider,
  spinner,
  textField,
  toolbar,
} from '../../platform/ui';
import './hit-points.css';

/** Spinners with what happens to the amount. */
const amount = (itemId: string, label: string, buttonId: string, text: string, tap: EventName) =>
  row([
    spinner({ itemId, label: t(label), min: 0, max: 300 }),
    button({ itemId: buttonId, text: t(text), name: `${t(text)}, ${t(label)}`, tap }),
  ]);

/**
 * Takes its label as it is, unlike `amount`, which translates its own. A caller therefore passes
 * words that are already translated, as for 'Non-Lethal'.
 */
const shown = (itemId: string, label: string) => textField({ itemId, label, readOnly: true });

/** Damage and healing of the character and of its creatures. */
export const hpgest = screen('hpgest', (targets: string) => [
  toolbar({ title: t('Hit Points') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backPouView' }),
  ]),
  fieldset({ title: t('HP Status') }, [
    select({ itemId: 'hpgest_idChoix', label: t('Target'), options: targets, value: 0, change: 'changeTarget' }),
    slider({ itemId: 'pougest_hpslider', name: t('Hit Points'), change: 'dragHP' }),
    row({ itemId: 'hpgest_values' }, [
      shown('pougest_hpactuels', 'Total'),
      shown('pougest_hptemp', 'Temp.'),
      shown('pougest_degNL', t('Non-Lethal')),
    ]),
  ]),
  fieldset({ title: t('Damages') }, [
    columns([
      amount('pougest_Deg', 'Lethal', 'pougest_valdeg', 'Injure', 'valDeg'),
      amount('pougest_DegNL', 'Non-Lethal', 'pougest_valdegNL', 'Injure', 'valDegNL'),
    ]),
  ]),
  fieldset({ title: t('Healing') }, [
    columns([
      amount('pougest_soinsDeg', 'Lethal', 'pougest_valsoins', 'Cure', 'valSoins'),
      amount('pougest_soinsDegNL', 'Non-Lethal', 'pougest_valsoinsNL', 'Cure', 'valSoinsNL'),
    ]),
    row([
      button({ itemId: 'hpgest_nightRest', text: t('Night of Rest'), tap: 'nightRest' }),
      button({ text: t('Complete Healing'), tap: 'soinsComp' }),
    ]),
  ]),
  fieldset({ title: 'Potions' }, [
    row([
      button({ text: t('Light'), tap: 'soinsLeg' }),
      button({ text: t('Moderate'), tap: 'soinsMod' }),
      button({ text: t('Serious'), tap: 'soinsImp' }),
      button({ text: t('Critical'), tap: 'soinsCri' }),
    ]),
  ]),
]);
