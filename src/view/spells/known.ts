/*
 * Builds the screen on which a spontaneous caster learns new spells and drops known ones. With no
 * suitable class it stops at one explanatory label; otherwise it puts class and level pickers
 * above two panes, the spells on offer and the spells known. Both lists begin on `noRows`, so
 * their contents have to be supplied after the screen is built. The pickers and the search field
 * raise the same event, `changeSort`, while `addSort` and `delSort` carry a spell from one pane to
 * the other.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import { label, list, type Option, row, screen, searchField, select, stack } from '../../platform/ui';
import { type Language, languageSuffix } from '../../text/language';
import { spellLevels } from '../../text/spell-levels';
import { panes } from '../parts/panes';
import { powerRow } from '../parts/power-row';
import './known.css';

/**
 * Asked spell by spell: `learn` becomes `discloses` of the available list and `forget` that of the
 * known list.
 */
interface Changes {
  /** What is known already cannot be learnt again. */
  learn: (spell: Pouvoir) => boolean;
  /** What a bloodline gives cannot be taken away. */
  forget: (spell: Pouvoir) => boolean;
}

/** The spells that a spontaneous caster knows, and those that it could. */
export const gestpersosorts = screen('gestpersosorts', (language: Language, classes: Option[], may: Changes) => {
  const picture = powerRow(language);
  // Spread into both lists, so a change here alters the two panes alike.
  const spells = { rows: noRows, row: (spell: Pouvoir) => picture(spell), empty: t('No Data found.') };
  // None of the pickers or lists exists in this case, so code that looks them up by item id must
  // expect to find only the label.
  if (classes.length === 0) {
    const text = "Your character doesn't have any level in a class able to cast spells spontaneously";
    return [label({ itemId: 'gestPer_sortsTxt', text: t(text) })];
  }
  return [
    row([
      select({ itemId: 'gestPer_sortsClas', label: t('Class'), options: [...classes], change: 'changeSort' }),
      select({
        itemId: 'gestPer_sortsNiv',
        label: t('Level'),
        options: spellLevels.map((level) => ({ text: String(level), value: level })),
        value: 0,
        change: 'changeSort',
      }),
    ]),
    stack({ itemId: 'gestPer_sortSup', fill: true }, [
      panes([
        {
          title: t('Available Spells'),
          content: [
            searchField({ itemId: 'gestPer_sortsSearch', placeholder: t('Search'), change: 'changeSort' }),
            list<Pouvoir>({
              ...spells,
              itemId: 'gestPer_liSort1',
              // The heading is the upper-cased first character of the name in the screen's
              // language: "acid arrow" goes under "A". An empty name gives an empty heading.
              group: (spell) => spell[`nomCS_${languageSuffix(language)}`].charAt(0).toUpperCase(),
              indexBar: true,
              disclose: 'addSort',
              discloses: may.learn,
              discloseIcon: 'add',
              discloseName: t('Add'),
            }),
          ],
        },
        {
          title: t('Known Spells'),
          content: [
            list<Pouvoir>({
              ...spells,
              itemId: 'gestPer_liSort2',
              disclose: 'delSort',
              discloses: may.forget,
              discloseIcon: 'minus',
              discloseName: t('Remove'),
            }),
          ],
        },
      ]),
    ]),
  ];
});
