/*
 * Lays out a choice in two steps on one screen, each step with its own form, description bar and
 * button bar. The first step starts visible and the second hidden, and moving between them means
 * switching all three parts together. The lists start without rows, and the taps, presses and
 * selections only send events, so filling the lists and carrying out the choice happen outside
 * this layout.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import {
  button,
  checkbox,
  description,
  fieldset,
  htmlPanel,
  list,
  screen,
  segmented,
  spacer,
  stack,
  toolbar,
} from '../../platform/ui';
import './masterpieces.css';
import type { Language } from '../../text/language';
import { panes } from '../parts/panes';
import { powerRow } from '../parts/power-row';

/** Masterpieces that a bard learns in the place of a feat or a spell, or gives back: first which one, then for what. */
export const chefdoeuvre = screen('chefdoeuvre', (language: Language, headingOf: (power: Pouvoir) => string) => {
  // Shared by all the lists below, which spread it first and then add their own settings. The
  // order matters: the list of the character's feats replaces the empty text with "No Feat" only
  // because its own value comes after the spread.
  const powers = { rows: noRows, row: powerRow(language), empty: t('No Data found.') };
  // Each list sits in a panel of its own, so that one can be hidden while the other keeps its
  // rows. The one for "add" starts visible, in step with the value that the segmented buttons
  // start with; change both together.
  const masterpieces = (panel: string, itemId: string, hidden: boolean) =>
    stack({ itemId: panel, hidden }, [list<Pouvoir>({ ...powers, itemId, select: 'selectChef' })]);
  // Both "Check Requirements" boxes send the same checkCond, so the event name alone does not tell
  // which step it came from. In the second step a family has a hidden container beside the main
  // list, with a button that sends closeFamily to leave it.
  return [
    toolbar({ title: t('Masterpieces') }, [
      button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backCO' }),
    ]),
    stack({ itemId: 'chefdoeuvre_form1', fill: true }, [
      segmented({
        itemId: 'chefdoeuvre_segb1',
        value: 'add',
        releasable: true,
        press: 'pressAjRetCO',
        buttons: [
          { itemId: 'chefdoeuvre_chAdd', text: t('Add'), value: 'add' },
          { itemId: 'chefdoeuvre_chRemove', text: t('Remove'), value: 'remove' },
        ],
      }),
      checkbox({ itemId: 'chefdoeuvre_condCheck', label: t('Check Requirements'), change: 'checkCond' }),
      masterpieces('chefdoeuvre_s1', 'chefdoeuvre_add', false),
      masterpieces('chefdoeuvre_s2', 'chefdoeuvre_ret', true),
    ]),
    stack({ itemId: 'chefdoeuvre_form2', fill: true, hidden: true }, [
      htmlPanel({ itemId: 'chefdoeuvre_actName' }),
      segmented({
        itemId: 'chefdoeuvre_segb2',
        value: 'feat',
        releasable: true,
        press: 'pressAjRetCO2',
        buttons: [
          { itemId: 'chefdoeuvre_chDon', text: t('Feat'), value: 'feat' },
          { itemId: 'chefdoeuvre_chSort', text: t('Spell'), value: 'spell' },
        ],
      }),
      checkbox({ itemId: 'chefdoeuvre_condDonCheck', label: t('Check Requirements'), change: 'checkCond' }),
      panes([
        {
          title: t('Choice'),
          content: [
            list<Pouvoir>({
              ...powers,
              itemId: 'chefdoeuvre_List3',
              group: headingOf,
              indexBar: true,
              select: 'selectDonSort',
            }),
            stack({ itemId: 'chefdoeuvre_donLisCont2', hidden: true }, [
              button({ itemId: 'chefdoeuvre_family', icon: 'back', look: 'back', tap: 'closeFamily' }),
              list<Pouvoir>({ ...powers, itemId: 'chefdoeuvre_List4' }),
            ]),
          ],
        },
        {
          title: t('Character'),
          content: [
            fieldset({ itemId: 'chefdoeuvre_donLis5' }, [
              list<Pouvoir>({
                ...powers,
                itemId: 'chefdoeuvre_List5',
                group: headingOf,
                empty: t('No Feat'),
                select: 'selectDonSort',
              }),
            ]),
          ],
        },
      ]),
    ]),
    toolbar({ itemId: 'chefdoeuvre_about1', dock: 'bottom' }, [
      htmlPanel({ itemId: 'chefdoeuvre_desc', page: 'power-description' }),
    ]),
    toolbar({ itemId: 'chefdoeuvre_about2', dock: 'bottom', hidden: true }, [
      description({ itemId: 'chefdoeuvre_donDesc', page: 'power-description' }),
    ]),
    toolbar({ itemId: 'chefdoeuvre_btb1', dock: 'bottom' }, [
      spacer(),
      button({ text: t('Next'), look: 'forward', tap: 'val1' }),
    ]),
    toolbar({ itemId: 'chefdoeuvre_btb2', dock: 'bottom', hidden: true }, [
      button({ text: t('Previous'), look: 'back', tap: 'val2' }),
      spacer(),
      button({ text: t('Validate'), look: 'action', tap: 'val3' }),
    ]),
  ];
});
