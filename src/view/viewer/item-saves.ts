import { inLetters, t } from '../../app/screen-texts';
import type { Entrepot } from '../../model/pick-list-entries';
import { button, fieldset, htmlPanel, screen, select, toggle, toolbar } from '../../platform/ui';
import { labelOf } from '../../rules/texts/names';
import { Entrepots } from '../../store/pick-lists';
import type { Language } from '../../text/language';
import './item-saves.css';

/** The saving throws of the things in a place, or of what its owner has on. */
export const itemsaveform = screen('itemsaveform', (language: Language, saves: string) => [
  toolbar({ itemId: 'itsave_ttb', title: t('Items Saves') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'cancelView' }),
  ]),
  fieldset({}, [
    toggle({ itemId: 'itsave_eqIt', label: t('Equipped Items'), change: 'checkEqIt' }),
    select<Entrepot>({
      itemId: 'itsave_storeChoix',
      label: t('Store'),
      change: 'changeEnt',
      options: { rows: Entrepots, text: (place) => inLetters(labelOf(place, language)), value: 'codeEnt' },
    }),
  ]),
  htmlPanel({ itemId: 'itsaveHtml', page: 'item-saves', html: saves }),
]);
