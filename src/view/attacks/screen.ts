/*
 * Builds the screen where attacks are put together: a picker for the option being changed, a strip
 * of four sections, their panels and a result bar docked at the bottom. The panels are all created
 * at once, and only the organization panel starts visible, matching the strip's starting value.
 * The options come from the AttOpts store, the weapon forms from the weapon module, and the two
 * panels of repeated choices from one builder driven by chosenLists. The strip's values are panel
 * ids, so the ids in sections, in chosenLists and in the builders have to agree.
 */
import { inLetters, t } from '../../app/screen-texts';
import type { AttOpt } from '../../model/att-opt';
import {
  button,
  type Control,
  columns,
  fieldset,
  htmlPanel,
  list,
  row,
  screen,
  segmented,
  select,
  spinner,
  stack,
  textField,
  toggle,
  toolbar,
} from '../../platform/ui';
import { labelOf } from '../../rules/texts/names';
import { AttOpts, TypAtts } from '../../store/pick-lists';
import { safeText } from '../../text/entities';
import type { Language } from '../../text/language';
import { weaponForm, weaponForms } from './weapon';
import './screen.css';
import { numbered } from '../../text/sequences';

/** The sections of the screen, each with the panel that it shows. */
export const sections = [
  { text: 'Organization', panel: 'att_orgaForm' },
  { text: 'Basics', panel: 'att_basicsForm' },
  { text: 'Combat Options', panel: 'att_viewCombMod' },
  { text: 'Natural Attacks', panel: 'att_viewArmesNat' },
];

/** Choices of which there can be several, one a line. */
export const chosenLists = {
  modes: {
    panel: 'att_viewCombMod',
    name: 'Combat Option',
    count: 'att_optNb',
    box: 'att_combatmodes',
    lines: numbered('att_combatmode#', 7),
    change: 'spinOpt',
    search: 'searchMode',
  },
  natural: {
    panel: 'att_viewArmesNat',
    name: 'Natural Attack',
    count: 'att_natNb',
    box: 'att_armesNat',
    lines: numbered('att_armenat#', 5),
    change: 'spinNat',
    search: 'searchNat',
  },
} as const;
/**
 * Either of the two entries above. Because they are declared as const, change and search keep
 * their literal types and can be passed on as event names.
 */
export type ChosenList = (typeof chosenLists)[keyof typeof chosenLists];

/**
 * Supplied from outside so that the list can describe an attack without this screen working it
 * out.
 */
export interface Shown {
  language: Language;
  /** What tells the options apart: a picture of the type, and the attack in a line. */
  pictureOf: (option: AttOpt) => string;
  /**
   * An empty string means that there is nothing to show for the option; the list then also leaves
   * out its control for moving up.
   */
  lineOf: (option: AttOpt) => string;
}

/** The ten attacks that a player puts together. What is being changed stands in a line below, as the sheet will show it. */
export const defineatt = screen('defineatt', (shown: Shown) => [
  toolbar({ itemId: 'att_options' }, [
    select({ itemId: 'att_option', name: 'Option', options, change: 'changeOption' }),
    spinner({ itemId: 'att_spinOption', name: 'Option', min: 1, max: AttOpts.size, cycle: true, change: 'spinAtt' }),
  ]),
  segmented({
    itemId: 'att_optionSegBut',
    strip: true,
    value: sections[0].panel,
    press: 'pressOptAtt',
    buttons: sections.map(({ text, panel }) => ({ text: t(text), value: panel })),
  }),
  organization(shown),
  basics(shown),
  chosenForm(chosenLists.modes),
  chosenForm(chosenLists.natural),
  toolbar({ itemId: 'att_result', dock: 'bottom' }, [
    htmlPanel({ itemId: 'att_resumeAtt', page: 'attack-to-be' }),
    button({ itemId: 'att_butVal', icon: 'check2', text: t('Validate Changes'), look: 'action', tap: 'valOption' }),
  ]),
]);

/**
 * Shared by the three selects that list the options: the one being changed, the one equipped and
 * the one to copy from. defineatt reads it from inside its builder function, which must not run
 * before this line has been evaluated, or the access throws.
 */
const options = { rows: AttOpts, text: ({ nom }: AttOpt) => inLetters(nom), value: 'id' as const };

/**
 * The one panel without hidden. The select for copying raises no event, so a choice there has no
 * effect until the copy button is tapped, whereas the equipped option raises its event as soon as
 * it changes.
 */
function organization({ pictureOf, lineOf }: Shown): Control {
  return columns({ itemId: 'att_orgaForm' }, [
    fieldset({}, [
      row([
        textField({
          itemId: 'att_optionNom',
          name: t('Option Name'),
          placeholder: t('Option Name'),
          change: 'changeOptionName',
        }),
        button({ text: t('Change'), tap: 'changeOptionName' }),
      ]),
      toggle({ itemId: 'att_optionAffichee', label: t('Displayed'), change: 'changeAff' }),
      select({ itemId: 'att_optionUtilisee', label: t('Equipped'), options, change: 'changeEquipedOption' }),
      row([
        select({ itemId: 'att_optionChargee', label: t('Copy from'), options }),
        button({ icon: 'copy', name: t('Copy'), tap: 'downloadOptAtt' }),
      ]),
      button({ itemId: 'att_delete', icon: 'delete1', text: t('Delete'), tap: 'delOpt' }),
    ]),
    fieldset({}, [
      list<AttOpt>({
        itemId: 'att_listAttOpt',
        rows: AttOpts,
        row: (option) => {
          // The name is typed by the player and ends up in markup, so it passes through safeText;
          // a character such as < would otherwise be read as a tag. The result of lineOf is
          // inserted as it is and so has to be valid markup already.
          const texts = `<span>${safeText(option.nom)}<small>${lineOf(option)}</small></span>`;
          return `<span class="attack"><img src="${pictureOf(option)}" alt="">${texts}</span>`;
        },
        select: 'selectAttOpt',
        disclose: 'attOptDis',
        // Calls lineOf a second time for the same row, so it should be cheap and give the same
        // answer for an unchanged option.
        discloses: (option) => lineOf(option) !== '',
        discloseIcon: 'up',
        discloseName: t('Move up'),
      }),
    ]),
  ]);
}

/**
 * Both weapon forms are always built, whatever the type of attack. The spinner for hands raises
 * spinNat, the event that the natural attacks raise too, so a handler cannot conclude from the
 * event alone which control has changed.
 */
function basics({ language }: Shown): Control {
  return stack({ itemId: 'att_basicsForm', hidden: true }, [
    fieldset({}, [
      columns([
        select({
          itemId: 'att_optionType',
          label: t('Type'),
          options: { rows: TypAtts, text: (type) => labelOf(type, language), value: 'id' },
          change: 'changeTypeAtt',
        }),
        spinner({ itemId: 'att_nbMainsArme1', label: t('Hand(s)'), min: 1, max: 2, cycle: true, change: 'spinNat' }),
      ]),
    ]),
    columns(
      { itemId: 'att_armes' },
      weaponForms.map((form) => weaponForm(form, language)),
    ),
  ]);
}

/**
 * Makes the panel for either entry of chosenLists. All the selects are created hidden and without
 * options, and the count runs from 0 to the number of lines, so a count of 2 stands for the first
 * two of them. The plural label is itself a key for t(), which needs both Combat Option and Combat
 * Options. The search string serves as item id and as event. Each select raises spinNat, in the
 * panel of combat options as well.
 */
function chosenForm({ panel, name, count, box, lines, change, search }: ChosenList): Control {
  return fieldset({ itemId: panel, hidden: true }, [
    row([
      spinner({ itemId: count, label: `${t(`${name}s`)} #`, min: 0, max: lines.length, cycle: true, change }),
      button({ itemId: search, icon: 'search', name: t('Search'), tap: search }),
    ]),
    stack(
      { itemId: box },
      lines.map((line, place) =>
        select({ itemId: line, label: `${t(name)} #${place + 1}`, hidden: true, change: 'spinNat' }),
      ),
    ),
  ]);
}
