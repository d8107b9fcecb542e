/*
 * Builds the screen on which powers are chosen, put on a target and taken off again. `inEffect`
 * lists what is latent and what is active, from stores that the caller owns and fills; `powerForm`
 * picks a power, and `entryForms` adds the fields for its details. The combat form is there only
 * if the character is in combat mode when the screen is built, so code that looks for its fields
 * has to expect that they are missing. Nothing is applied here: the controls raise events by name.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import type { Store } from '../../platform/store';
import {
  button,
  checkbox,
  description,
  type EventName,
  fieldset,
  list,
  row,
  screen,
  segmented,
  select,
  spacer,
  spinner,
  stack,
  toolbar,
} from '../../platform/ui';
import { ANY_LETTER } from '../../rules/play/offered-powers';
import { durations } from '../../rules/play/switching';
import { labelOf } from '../../rules/texts/names';
import { TypesDePou } from '../../store/pick-lists';
import { chgtCharHtmlRev } from '../../text/entities';
import { languageSuffix } from '../../text/language';
import { convTypeText } from '../../text/vocabulary';
import { entryForms } from './power-entry';
import './effects.css';

/** What the screen lists, in stores that its handlers fill. */
export interface Shown {
  /** The creatures that powers can be put on, as an option list. */
  targets: string;
  /**
   * Powers under 'Activated Effects', the one list whose rows also show the time left.
   */
  active: Store<Pouvoir>;
  /**
   * Powers under 'Latent Effects'. Selecting or removing one raises other events than in the
   * active list.
   */
  waiting: Store<Pouvoir>;
  /** How long a power still lasts; '' while that is not asked for. */
  timeLeft: (power: Pouvoir) => string;
}

/** Powers that are put on the character or on one of its creatures, and taken off. */
export const pougest = screen('pougest', (character: Perso, shown: Shown) => [
  toolbar({ title: t('Effects Activation') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backPouView' }),
  ]),
  stack({ itemId: 'pougest_page' }, [
    stack({ itemId: 'pougest_now' }, inEffect(character, shown)),
    stack({ itemId: 'pougest_form' }, [
      powerForm(character),
      ...entryForms(character),
      ...(character.mode_combat_on ? [combatForm(character)] : []),
    ]),
    stack({ itemId: 'pougest_more' }, [
      fieldset({}, [
        checkbox({ itemId: 'pougest_afficheDur', label: t('Show Effects Duration'), change: 'checkAffDur' }),
      ]),
      fieldset({ title: t('Save as preset') }, [
        row(
          [1, 2, 3].map((place) =>
            button({ icon: `s${place}`, name: `${t('Save as preset')} ${place}`, tap: 'saveMemAbi' }),
          ),
        ),
      ]),
    ]),
  ]),
  toolbar({ dock: 'bottom' }, [
    spacer(),
    button({ itemId: 'pougest_actButPlLan', text: t('Activation + Casting'), tap: 'activePouPlCast' }),
    button({ itemId: 'pougest_actBut', text: 'Activation', look: 'action', tap: 'activePou' }),
  ]),
]);

/**
 * Stands in for `timeLeft` in a list that shows no duration, so that a row can append the result
 * without a check.
 */
const noMore = () => '';

/**
 * The inner `powers` builds both lists alike; they differ in store, events and the text after the
 * name. That text is appended directly, so `timeLeft` has to bring its own separator.
 */
function inEffect({ langue }: Perso, { targets, active, waiting, timeLeft }: Shown) {
  const powers = (
    itemId: string,
    title: string,
    rows: Store<Pouvoir>,
    tap: EventName,
    remove: EventName,
    more: Shown['timeLeft'] = noMore,
  ) =>
    fieldset({ itemId: `${itemId}_title`, title: t(title) }, [
      list<Pouvoir>({
        itemId,
        rows,
        group: ({ type }) => chgtCharHtmlRev(convTypeText(type, langue)),
        row: (power) => `${power[`nom_${languageSuffix(langue)}`]}${more(power)}`,
        select: tap,
        disclose: remove,
        discloseIcon: 'close',
        discloseName: t('Remove'),
      }),
    ]);
  return [
    fieldset({}, [
      select({ itemId: 'pougest_idChoix', label: t('Target'), options: targets, value: 0, change: 'changeTarget' }),
    ]),
    powers('pougest_latents', 'Latent Effects', waiting, 'selectPouLat', 'delPouLat'),
    powers('pougest_activ', 'Activated Effects', active, 'selectPou', 'delPou', timeLeft),
  ];
}

/**
 * Only the type has its options here. The name select gets none, as what it offers depends on the
 * type, which it is tied to by `within`.
 */
function powerForm({ langue }: Perso) {
  const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => ({ text: letter, value: letter }));
  // Sorted by the column of the character's language, so the order of the kinds can differ from
  // one language to another.
  const kinds = TypesDePou.view({ orderBy: [`nomCS_${languageSuffix(langue)}`] });
  // Kept in a constant because the same control is needed twice: as a field of the form and as
  // what the name select depends on.
  const type = select({
    itemId: 'pougest_typAct',
    label: 'Type',
    options: { rows: kinds, text: (kind) => labelOf(kind, langue), value: 'id' },
    value: 1,
    change: 'changeType',
  });
  return fieldset({ title: 'Activation' }, [
    type,
    select({ itemId: 'pougest_nomAct', label: t('Name'), within: [type], change: 'changeName' }),
    description({ itemId: 'pougest_desc' }),
    select({
      itemId: 'pougest_firstLetter',
      label: t('1st Letter'),
      options: [{ text: t('Any'), value: ANY_LETTER }, ...letters],
      change: 'changeLet',
    }),
    checkbox({ itemId: 'pougest_racAct', label: t('Shortcuts'), change: 'checkRac' }),
  ]);
}

/**
 * 24 hours of 60 minutes with 10 rounds each: 24 × 60 × 10 = 14,400.
 */
const ROUNDS_OF_A_DAY = 14_400;

/**
 * The number of rounds starts hidden, in step with the preselected 'long enough', and is preset to
 * the character's level. The range of the initiative is widened to hold the character's own: with
 * 12 it runs from -5 to 40, with 45 from -5 to 45, with -8 from -8 to 40. Without that the preset
 * value could lie outside its own limits.
 */
function combatForm({ init_comb, niveau }: Perso) {
  return fieldset(
    {
      itemId: 'pougest_combatModeform',
      title: t('Combat Mode'),
      instructions: t('Fill in the initiative at which the effect starts and its duration while in combat mode.'),
    },
    [
      segmented({
        itemId: 'pougest_durSegBut',
        label: t('Duration'),
        value: durations.longEnough,
        releasable: true,
        press: 'pressDur',
        buttons: [
          { text: t('long enough'), value: durations.longEnough },
          { text: t('1 rd/CL'), value: durations.roundsPerLevel },
          { text: t('1 min/CL'), value: durations.minutesPerLevel },
          { text: t('to define'), value: durations.toDefine },
        ],
      }),
      spinner({
        itemId: 'pougest_durAct',
        label: t('Rounds'),
        min: 1,
        limit: ROUNDS_OF_A_DAY,
        value: niveau,
        hidden: true,
      }),
      spinner({
        itemId: 'pougest_initAct',
        label: t('Initiative of Activation'),
        min: Math.min(-5, init_comb),
        max: Math.max(40, init_comb),
        value: init_comb,
      }),
    ],
  );
}
