import { inLetters, t } from '../../app/screen-texts';
import type { ArchetypeAni } from '../../model/archetype';
import type { MonstreB } from '../../model/monstre-b';
import { button, checkbox, fieldset, screen, spacer, textField, toolbar } from '../../platform/ui';
import type { Language } from '../../text/language';
import { archetypePicker, creaturePicker } from './companion';

/** Which creature a familiar is. */
export const famform = screen(
  'famform',
  (language: Language, creatures: readonly MonstreB[], archetypes: readonly ArchetypeAni[]) => [
    toolbar({ title: t('Familiar') }, [
      button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backCompAni' }),
      spacer(),
      button({ text: t('Validate'), look: 'action', tap: 'valButtonTap' }),
    ]),
    fieldset(
      {
        title: t('Basics'),
        instructions: inLetters(t('You need to validate the changes for them to be taken into account')),
      },
      [
        textField({ itemId: 'fam_nom', label: t('Name') }),
        creaturePicker('fam_type', creatures, language),
        checkbox({ itemId: 'fam_condCheck', label: t('Check Requirements'), change: 'checkCond' }),
        archetypePicker('fam', archetypes, language),
      ],
    ),
  ],
);
