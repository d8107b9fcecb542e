/*
 * Lays out the step for ability scores: a radio group of methods, a panel for points and dice that
 * starts hidden, and a table with one line for each entry of abilities. The headings and the score
 * lines take their side cells from the same helper, which keeps the columns alike. The place of an
 * ability, counted from 1, numbers its events and its dice field, so the order of abilities
 * matters to the code that handles them.
 */
import { t } from '../../app/screen-texts';
import { abilities } from '../../model/tables/abilities';
import {
  button,
  type Control,
  fieldset,
  label,
  radio,
  row,
  screen,
  spinner,
  stack,
  textField,
} from '../../platform/ui';
import { creationStep } from '../parts/wizard-bars';
import './ability-scores.css';

/**
 * The text is a function so that t runs when the screen is built and not when the module loads.
 * The screen takes text out and spreads the rest into radio, so a property added here reaches that
 * control as it stands.
 */
const methods = [
  { value: 'direct', text: () => t('Direct'), check: 'checkDirect', itemId: 'crea2_method' },
  { value: 'standard', text: () => 'Standard (4d6)', check: 'checkStandard' },
  { value: 'classic', text: () => `${t('Classic')} (3d6)`, check: 'checkClassic' },
  { value: 'heroic', text: () => `${t('Heroic')} (2d6+6)`, check: 'checkHeroic' },
  { value: 'pool', text: () => t('Dice Pool'), check: 'checkPool', itemId: 'crea2_poolRadio' },
  { value: 'purchase', text: () => t('Purchase'), check: 'checkPurchase', itemId: 'crea2_purchRadio' },
] as const;

/** A new character's ability scores: six ways to find them, and what the race adds. */
export const crea2 = screen('crea2', () =>
  creationStep({ step: 2, title: t('Abilities ') }, [
    fieldset({ title: t('Method') }, [
      stack(
        { itemId: 'methods' },
        methods.map(({ text, ...method }) => radio({ group: 'method', label: text(), ...method })),
      ),
    ]),
    stack({ itemId: 'crea2_pan3', hidden: true }, [pointsToSpend(), dicePool()]),
    fieldset({ title: t('Abilities ') }, [headings(), ...abilities.map(scoreLine)]),
  ]),
);

/**
 * Takes a number from 0 to 100 in the first row, confirmed with OK, and shows what remains in the
 * second, in a field that cannot be typed into. It shares its hidden panel with the dice pool.
 */
function pointsToSpend(): Control {
  return fieldset({ title: t('Value') }, [
    row({ itemId: 'crea2_val1' }, [
      spinner({ itemId: 'crea2_spiDic', label: t('Dice'), min: 0, max: 100, value: 20 }),
      button({ text: 'OK', look: 'action', tap: 'clickOKButton' }),
    ]),
    row({ itemId: 'crea2_val2' }, [
      textField({ itemId: 'crea2_txtDic', label: t('Remaining Dice'), disabled: true }),
      button({ itemId: 'crea2_des', icon: 'des', name: t('Roll the dice'), tap: 'desButton' }),
    ]),
  ]);
}

/** The dice of each ability, the physical ones and the mental ones. */
function dicePool(): Control {
  // Numbers fields and events by place, so the first ability gets crea2_spiD1, spinUpDice1 and
  // spinDownDice1. The score lines name their spinners by key instead.
  const dice = abilities.map(({ short }, place) =>
    spinner({
      itemId: `crea2_spiD${place + 1}`,
      label: t(short),
      ...{ min: 3, max: 100, value: 3 },
      ...{ up: `spinUpDice${place + 1}`, down: `spinDownDice${place + 1}` },
    }),
  );
  // Splits by position alone: places 0 to 2 go left and the rest right, so the physical abilities
  // have to come first in the table.
  return row({ itemId: 'crea2_pan4' }, [
    fieldset({ itemId: 'crea2_carP1' }, dice.slice(0, 3)),
    fieldset({ itemId: 'crea2_carP2' }, dice.slice(3)),
  ]);
}

/** The cells beside a score: what the race adds, who gets the bonus of choice, and the swap with the next score. */
function cells(race: Control, bonus: Control[], swap: Control[]): Control[] {
  // These itemIds recur on the score lines and in the headings, so they mark a column and do not
  // identify a single cell.
  return [
    stack({ itemId: 'crea2_modCarRace' }, [race]),
    stack({ itemId: 'crea2_plus2', hidden: true }, bonus),
    stack({ itemId: 'crea2_chgtCar', hidden: true }, swap),
  ];
}

function headings(): Control {
  const [race, bonus, change] = ['Race', t('Bonus (+2)'), t('Change')].map((text) => label({ text }));
  // The empty label takes the place of the score spinner, so that the three headings stand over
  // the cells.
  return row({ itemId: 'headings' }, [label({}), ...cells(race, [bonus], [change])]);
}

function scoreLine({ key, code, name }: (typeof abilities)[number], place: number): Control {
  // Undefined for the last ability, whose swap cell therefore stays empty. At place 0 the button
  // raises clickButton1 and is named after the first and second abilities.
  const next = abilities[place + 1];
  return row({ itemId: 'score' }, [
    spinner({
      itemId: `crea2_spi${key}`,
      label: t(name),
      value: 10,
      ...{ up: `spinUpCar${place + 1}`, down: `spinDownCar${place + 1}` },
    }),
    ...cells(
      label({ itemId: `crea2_mod${key}`, text: '+0' }),
      [radio({ itemId: `crea2_pl2${key}`, group: 'plus2', value: code, name: `${t(name)} +2` })],
      next
        ? [button({ icon: 'arrow_updown', name: `${t(name)} / ${t(next.name)}`, tap: `clickButton${place + 1}` })]
        : [],
    ),
  ]);
}
