/*
 * Builds the screen on which feats are taken: two lists to take from, the second in a stack that
 * starts hidden, and beside them the lists of chosen and acquired feats. All four start without
 * rows and share the settings in feats; the two to take from add takes, which marks each row with
 * what standingOf answers. The caller supplies that function, so how a feat is judged stays out of
 * the view.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import { button, checkbox, description, label, list, screen, stack, toolbar } from '../../platform/ui';
import { type Language, languageSuffix } from '../../text/language';
import { panes } from '../parts/panes';
import { addsPowers, powerRow } from '../parts/power-row';
import { levelStep } from '../parts/wizard-bars';

/** How an offered feat stands with the character: it has just taken it, meets its requirements, or does not. */
export type Standing = 'just-taken' | 'fit' | 'unfit';

/** The feats of a level. */
export const leveling6 = screen('leveling6', (language: Language, standingOf: (feat: Pouvoir) => Standing) => {
  const row = powerRow(language);
  const feats = { rows: noRows, row, empty: t('No Data found.') };
  const noteOn: Readonly<Record<Standing, string>> = {
    'just-taken': ` <small>${t('Chosen')}</small>`,
    fit: '',
    unfit: ` <span class="only-said">${t('Requirements not met')}</span>`,
  };
  // Has to be spread after feats, whose plain row it replaces; the other way round, the standing
  // would vanish from the lists.
  const takes = {
    row: (feat: Pouvoir) => {
      // Asked anew whenever a row is made, as no answer is kept here. It serves both as the CSS
      // class and as the key of the note, so renaming a standing also changes the markup.
      const standing = standingOf(feat);
      return `<span class="${standing}">${row(feat, noteOn[standing])}</span>`;
    },
    ...addsPowers(),
  };
  return levelStep(
    {
      title: t('Feats'),
      next: 'valLev6',
      back: 'Lev6Back',
      tools: [button({ icon: 'reset', name: t('Reset'), tap: 'razDon' })],
      left: [button({ itemId: 'Lev6_nbDons', text: `${t('Feats')}  ` })],
    },
    [
      panes([
        {
          title: t('Feats'),
          share: 2,
          content: [
            checkbox({ itemId: 'lev6_condCheck', label: t('Check Requirements'), change: 'checkCond' }),
            list<Pouvoir>({
              ...feats,
              ...takes,
              itemId: 'Lev6_donLis1',
              // An empty name gives an empty string, which is falsy, so that feat is filed under
              // Z; one that starts with a small b goes under B.
              group: (feat) => feat[`nomCS_${languageSuffix(language)}`].charAt(0).toUpperCase() || 'Z',
              indexBar: true,
              select: 'selectDon',
              disclose: 'donDisclose',
            }),
            stack({ itemId: 'Lev6_donLisCont2', hidden: true }, [
              button({ itemId: 'Lev6_famille', icon: 'back', look: 'back', tap: 'closeFamily' }),
              list<Pouvoir>({
                ...feats,
                ...takes,
                itemId: 'Lev6_donLis2',
                select: 'selectDon2',
                disclose: 'donDisclose2',
              }),
            ]),
          ],
        },
        {
          title: t('Chosen Feats'),
          content: [
            list<Pouvoir>({ ...feats, itemId: 'Lev6_donLis3', select: 'selectDonB' }),
            label({ text: t('Acquired Feats'), look: 'heading' }),
            list<Pouvoir>({ ...feats, itemId: 'Lev6_donLis4', select: 'selectDonB' }),
          ],
        },
      ]),
      toolbar({ dock: 'bottom' }, [description({ itemId: 'Lev6_resumeDons', page: 'power-description' })]),
    ],
  );
});
