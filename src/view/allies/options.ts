/** What a player changes on an ally: its pages beside the one that says which creature it is. */

import { inLetters, t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import {
  button,
  type Control,
  type EventName,
  fieldset,
  list,
  searchField,
  segmented,
  select,
  spinner,
  stack,
  toggle,
} from '../../platform/ui';
import { chgtCharHtmlRev } from '../../text/entities';
import { type Language, languageSuffix } from '../../text/language';
import { convTypeText } from '../../text/vocabulary';
import { panes } from '../parts/panes';
import { addsPowers } from '../parts/power-row';
import { dragonColours, raisedAbilities } from '../parts/template-choices';

// Personalization

export function personalPage(hasFiendishServant: boolean): Control {
  // Starts hidden because the identity page is the one shown first. The hit dice spinner and the
  // 1, 10, 100 step buttons are hidden too, whatever the ally, until something reveals them. The
  // item id also stands in allyPages as page 2, so both have to change together.
  return stack({ itemId: 'allies_persoForm', fill: true, hidden: true }, [
    fieldset(
      {
        instructions: inLetters(
          t('Checking &#147;personalization&#148; allows you to customize the equipment and the attacks of this ally'),
        ),
      },
      [
        toggle({ itemId: 'allies_convBool', label: t('Summoned creature'), change: 'checkSum' }),
        toggle({ itemId: 'allies_hpDef', label: t('HP definition'), change: 'checkHPdef' }),
        spinner({ itemId: 'allies_HD', label: t('HD: '), min: 1, hidden: true, change: 'valHP' }),
        segmented({
          itemId: 'allies_segBut',
          name: t('HP'),
          hidden: true,
          value: 1,
          press: 'pressIncQteHP',
          buttons: [1, 10, 100].map((step) => ({ text: String(step), value: step })),
        }),
        toggle({ itemId: 'allies_perso', label: t('Personalization'), change: 'checkPerso' }),
        toggle({ itemId: 'allies_recup', label: t('Heals when you rest'), change: 'checkRecup' }),
        toggle({ itemId: 'allies_profanation', label: t('Desecrate zone'), change: 'checkProfa' }),
        toggle({
          itemId: 'allies_serviteurFielon',
          label: t('Fiendish Servant'),
          hidden: !hasFiendishServant,
          change: 'checkSerFie',
        }),
      ],
    ),
  ]);
}

// Templates

interface TemplateToggle {
  /**
   * The item id of the toggle itself; the field beside it has its own id in choice.
   */
  itemId: string;
  /**
   * English text that also serves as the key for t(), looked up when the page is built and not
   * when the module loads.
   */
  label: string;
  /**
   * Raised by the toggle and also by its choice field, so whatever answers it has to cope with
   * either of the two having changed.
   */
  event: EventName;
  /** The word that slots keep. */
  template: string;
  /** The field for what goes with it: a colour, or three abilities. */
  choice?: string;
}

/**
 * Leaving out the last argument stores undefined in choice, and templatesPage then draws the
 * toggle alone.
 */
const entry = (itemId: string, label: string, event: EventName, template: string, choice?: string): TemplateToggle => ({
  itemId,
  label,
  event,
  template,
  choice,
});

/**
 * The order here is the order on the page. Only the half-dragon, half-celestial and half-fiendish
 * entries name a choice field. The fiendishServant entry below stays out of the list because
 * templatesPage would draw a second toggle for it: personalPage already has one with the same item
 * id and event.
 */
export const templateToggles: readonly TemplateToggle[] = [
  entry('allies_archEvo', 'advanced', 'checkArchEvo', 'evoluee'),
  entry('allies_archGeant', 'giant', 'checkArchGea', 'geante'),
  entry('allies_archCeleste', 'celestial', 'checkArchCel', 'celeste'),
  entry('allies_archFielon', 'fiendish', 'checkArchFie', 'fielon'),
  entry('allies_archJeune', 'young', 'checkArchJeu', 'jeune'),
  entry('allies_archLiche', 'lich', 'checkArchLic', 'liche'),
  entry('allies_archDemiDragon', 'half-dragon', 'checkArchDDra', 'demi-dragon', 'allies_archDemiDraCoul'),
  entry('allies_archDemiCel', 'half-celestial', 'checkArchDCel', 'demi-celeste', 'allies_archDemiCelCarac'),
  entry('allies_archDemiFie', 'half-fiendish', 'checkArchDFie', 'demi-fielon', 'allies_archDemiFieCarac'),
  entry('allies_archSquelette', 'skeleton', 'checkArchSke', 'squelette'),
  entry('allies_archSquelSanglant', 'bloody skeleton', 'checkArchSkeSan', 'squelette sanglant'),
  entry('allies_archSquelBrulant', 'burning skeleton', 'checkArchSkeBru', 'squelette brulant'),
  entry('allies_archSquelChampion', 'skeletal champion', 'checkArchSkeChamp', 'champion squelette'),
  entry('allies_archVampire', 'vampire', 'checkArchVampire', 'vampire'),
  entry('allies_archZombi', 'zombie', 'checkArchZom', 'zombi'),
  entry('allies_archPlagueZombi', 'plague zombie', 'checkArchZomEpi', 'zombi epidemique'),
  entry('allies_archFastZombi', 'fast zombie', 'checkArchZomRap', 'zombi rapide'),
];

/** On the page for personalization, for those who can call one. */
export const fiendishServant = entry('allies_serviteurFielon', 'Fiendish Servant', 'checkSerFie', 'serviteur fielon');

/**
 * Draws one small stack per entry of templateToggles, so a new template needs only a new entry
 * there, unless its choice field must offer something other than colours or abilities.
 */
export function templatesPage(): Control {
  const toggles = templateToggles.map(({ choice, event, itemId, label, template }) => {
    // The template word, not the translated label, decides what the choice field offers. It
    // matters only for entries with a choice: demi-dragon gets the colours, and demi-celeste and
    // demi-fielon both get the raised abilities.
    const isDragon = template === 'demi-dragon';
    return stack([
      toggle({ itemId, label: t(label), change: event }),
      ...(choice
        ? [
            select({
              itemId: choice,
              label: t(isDragon ? 'color' : 'strengths'),
              options: isDragon ? dragonColours() : raisedAbilities(),
              hidden: true,
              change: event,
            }),
          ]
        : []),
    ]);
  });
  // The toggles go into one fieldset without a title, and the page stays hidden until its button,
  // number 3 in allyPages, is pressed.
  return stack({ itemId: 'allies_archForm', fill: true, hidden: true }, [fieldset({}, toggles)]);
}

// Additional abilities

const kinds = [
  { text: 'Class ability', value: 'pouvoir de classe' },
  { text: 'Feat', value: 'don' },
  { text: 'Monster ability', value: 'pouvoir de monstre' },
];

/** `noteOf` tells what stands behind the name of an ability that the ally has. */
export function abilitiesPage(language: Language, noteOf: (power: Pouvoir) => string): Control {
  // Completes the names of the language-dependent fields, nom_ and nomCS_, that are read from each
  // ability below.
  const suffix = languageSuffix(language);
  // Settings shared by the three lists of this page. Each list spreads them first and then adds or
  // overrides its own, so a property written before the spread would be lost if it is also set
  // here. The lists start without rows and have to be given them later. By default the side
  // control of a row raises addAllyPou, which gives the ability to the ally.
  const adds = {
    rows: noRows,
    row: (power: Pouvoir) => power[`nom_${suffix}`],
    empty: t('No Data found.'),
    disclose: 'addAllyPou' as const,
    ...addsPowers(),
  };
  // Two panes side by side: on the left what can be added, on the right what the ally has. The
  // left one holds two lists, of which allies_pouLisBis sits in a hidden stack with a back button
  // of its own. Only the main list is grouped, indexed by letter and raises an event on selection.
  return stack({ itemId: 'allies_addPouForm', fill: true, hidden: true }, [
    panes([
      {
        title: t('Abilities'),
        content: [
          searchField({ itemId: 'allies_pouSearch', change: 'searchPou' }),
          select({
            itemId: 'allies_typPou',
            label: 'Type',
            options: kinds.map(({ text, value }) => ({ text: t(text), value })),
            change: 'changeAllTypPou',
          }),
          list<Pouvoir>({
            ...adds,
            itemId: 'allies_pouLisMain',
            // Groups by the capitalised first letter, so dodge falls under D. An empty name has no
            // first letter, and the fallback puts it under A instead of under a blank heading in
            // the index bar.
            group: (power) => power[`nomCS_${suffix}`].charAt(0).toUpperCase() || 'A',
            indexBar: true,
            select: 'selectPou',
          }),
          stack({ itemId: 'allies_pouLisBisPan', hidden: true }, [
            button({ itemId: 'allies_tit2', icon: 'back', look: 'back', tap: 'closeFamily' }),
            list<Pouvoir>({ ...adds, itemId: 'allies_pouLisBis' }),
          ]),
        ],
      },
      {
        title: t('Ally'),
        content: [
          toggle({ itemId: 'allies_consDonsBase', label: t('Keep basic feats'), change: 'checkFeat' }),
          list<Pouvoir>({
            ...adds,
            itemId: 'allies_pouLisTot',
            // Overrides the shared row but still calls it, then appends the note directly, so
            // noteOf has to bring its own space or separator. The properties after it turn the
            // list from adding to removing: disclose becomes delAllyPou with a minus icon, and
            // opens is cleared in case the shared settings brought one.
            row: (power) => adds.row(power) + noteOf(power),
            // Here the heading is the kind of ability in the chosen language, not a letter as in
            // the main list, which is why this list has no index bar.
            group: ({ type }) => chgtCharHtmlRev(convTypeText(type, language)),
            disclose: 'delAllyPou',
            opens: undefined,
            discloseIcon: 'minus',
            discloseName: t('Remove'),
          }),
          button({ itemId: 'allies_noPou', icon: 'delete_black2', text: t('Remove all'), tap: 'delAllyAllPou' }),
        ],
      },
    ]),
  ]);
}
