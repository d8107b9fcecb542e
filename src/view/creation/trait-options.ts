/*
 * Builds one select for each entry of traitQuestions, hidden at first. An entry with byLetter gets
 * a second select beside it for the first letter, and those letter selects share the changeLet
 * event.
 */
import { t } from '../../app/screen-texts';
import { getLa } from '../../app/studied';
import { fieldset, row, screen, select } from '../../platform/ui';
import { traitQuestions } from '../../rules/creation/trait-questions';
import { createOptionsA } from '../../rules/texts/options';
import { creationStep } from '../parts/wizard-bars';

/** What some traits ask for. The step that opens it shows the fields that the character needs. */
export const crea45 = screen('crea45', () =>
  creationStep({ step: 45, title: t('Trait Options') }, [
    fieldset(
      {},
      traitQuestions.map(({ itemId, label, ordinal, byLetter }) => {
        // Hides itself when it stands alone. With byLetter the surrounding row is hidden instead,
        // so showing that row reveals both selects. An ordinal of 2 adds ' #2' to the label.
        const field = select({
          itemId,
          label: t(label) + (ordinal ? ` #${ordinal}` : ''),
          hidden: !byLetter,
          share: 2,
        });
        if (!byLetter) return field;
        return row({ itemId: byLetter.line, hidden: true }, [
          field,
          select({
            itemId: byLetter.letter,
            label: t('1st Letter'),
            options: createOptionsA(false, getLa()),
            change: 'changeLet',
          }),
        ]);
      }),
    ),
  ]),
);
