import { t } from '../../app/words';
import type { Pouvoir } from '../../model/pouvoir';
import type { View } from '../../platform/store';
import { button, list, screen, select, toolbar } from '../../platform/ui';
import { ALL } from '../../rules/play/offered-powers';
import { ending, labelOf } from '../../rules/texts/names';
import { TypesDePou } from '../../store/pick-lists';
import { panes } from '../parts/panes';

/** The powers that a player wants at hand, chosen among all that can be switched on. */
export const raccourcisgest = screen(
  'raccourcisgest',
  (language: string, offered: View<Pouvoir>, shortcuts: View<Pouvoir>) => {
    const name = `nom_${ending(language)}` as const;
    const sortName = `nomCS_${ending(language)}` as const;
    const powers = (itemId: string, rows: View<Pouvoir>, disclose: string, icon: string, word: string, empty: string) =>
      list<Pouvoir>({
        itemId,
        rows,
        group: (power) => power[sortName].charAt(0).toUpperCase(),
        indexBar: true,
        row: (power) => power[name],
        disclose,
        discloseIcon: icon,
        discloseName: t(word),
        empty: t(empty),
      });
    return [
      toolbar({ title: t('Shortcuts') }, [
        button({ icon: 'user', look: 'back', name: t('Character'), tap: 'backButtonTap' }),
      ]),
      select({
        itemId: 'rac_typAct',
        label: 'Type',
        options: {
          rows: TypesDePou.view({ orderBy: [sortName] }),
          text: (kind) => labelOf(kind, language),
          value: 'id',
        },
        value: ALL,
        change: 'changeType',
      }),
      panes([
        { title: t('Effects'), content: [powers('rac_listPou', offered, 'addRac', 'add', 'Add', 'Nothing found')] },
        {
          title: t('Shortcuts'),
          content: [powers('rac_listRac', shortcuts, 'delRac', 'minus', 'Remove', 'No ability found.')],
        },
      ]),
    ];
  },
);
