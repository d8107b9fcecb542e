/*
 * Builds the screen on which a class learns spells: a strip of spell levels above a pane of
 * available spells and a pane of known ones, where a further list lies in a stack that starts
 * hidden. All three lists start without rows and raise selectSpell. They differ in what their rows
 * disclose: add for the available spells, exchange for the known ones, and nothing set for the
 * third.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import { button, description, label, list, screen, segmented, stack, toolbar } from '../../platform/ui';
import type { Language } from '../../text/language';
import { spellLevels } from '../../text/spell-levels';
import { panes } from '../parts/panes';
import { powerRow } from '../parts/power-row';
import { levelButton } from '../parts/spell-levels';
import { levelStep } from '../parts/wizard-bars';

interface SpellsOf {
  /** The class that learns spells. */
  id: number;
  /**
   * Stands in the title as given, without passing through t.
   */
  name: string;
  language: Language;
  /**
   * Gives the heading that a spell stands under in the available list; the other lists have no
   * groups.
   */
  headingOf: (spell: Pouvoir) => string;
}

/** The spells that a class learns at a level. */
export const leveling45 = screen('leveling45', ({ id, name, language, headingOf }: SpellsOf) => {
  // Each list spreads this and adds its own itemId. The const assertion keeps selectSpell a
  // literal type, which in an object built apart from the call would widen to string.
  const spells = { rows: noRows, row: powerRow(language), select: 'selectSpell' as const, empty: t('No Data found.') };
  // The class id is kept as text in the hidden button lev45_cla, so code that reads it from there
  // gets a string, not a number.
  return levelStep(
    {
      title: `${t('Spells')} - ${name}`,
      titleBar: 'lev45_ttb',
      next: 'valLev45',
      back: 'lev45Back',
      tools: [
        button({ itemId: 'lev45_tri', icon: 'A', name: t('Sort'), tap: 'triSort' }),
        button({ icon: 'reset', name: t('Reset'), tap: 'razSpell' }),
        button({ itemId: 'lev45_cla', text: String(id), hidden: true }),
      ],
    },
    [
      segmented({
        itemId: 'lev45_nivBut',
        name: t('Level'),
        press: 'pressNiv',
        buttons: spellLevels.map((level) => levelButton(`lev45_nivBut${level}`, level)),
      }),
      panes([
        {
          title: t('Available Spells'),
          content: [
            list<Pouvoir>({
              ...spells,
              itemId: 'lev45_sorts_dispo',
              group: headingOf,
              indexBar: true,
              disclose: 'disclosePou',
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
              itemId: 'lev45_sorts_connus',
              disclose: 'disclosePou2',
              discloseIcon: 'arrow_updown',
              discloseName: t('Exchange'),
            }),
            stack({ itemId: 'lev45_ContSorts_sup', hidden: true }, [
              label({ itemId: 'lev45_titreSup', look: 'heading' }),
              list<Pouvoir>({ ...spells, itemId: 'lev45_sorts_sup' }),
            ]),
          ],
        },
      ]),
      toolbar({ dock: 'bottom' }, [description({ itemId: 'lev45_desc_spells', page: 'power-description' })]),
      toolbar({ itemId: 'lev45_left', dock: 'bottom' }, [
        button({ itemId: 'lev45_spEch', text: t('Exchange') }),
        button({ itemId: 'lev45_spMo', text: t('Level') }),
        button({ itemId: 'lev45_spPl', text: t('Any Level') }),
      ]),
    ],
  );
});
