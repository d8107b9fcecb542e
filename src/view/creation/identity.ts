/*
 * Builds the step for identity and languages from fieldsets that two shared helpers make under the
 * crea3 prefix, with the languages placed between soul and body.
 */
import { t } from '../../app/screen-texts';
import { button, screen } from '../../platform/ui';
import { bilingual, type Language } from '../../text/language';
import { identityFields } from '../parts/identity-fields';
import { languageFields } from '../parts/language-fields';
import { creationStep } from '../parts/wizard-bars';

/** Who a new character is, what it speaks and where it comes from. */
export const crea3 = screen('crea3', (language: Language) => {
  // The spreads merge into one flat object of starting values, so a key repeated in a later group
  // would win. The bilingual pairs put English first and French second.
  const { soul, body, origins } = identityFields('crea3', {
    instructions: t("Click on the 'check' button to see if your god/philosophy exist in PFRPG's world"),
    values: {
      ...{ nom: 'Jaime', age: 25, taille: t("5'10"), poids: t('130'), cheveux: t('Blond') },
      ...{ yeux: bilingual(['Green', 'Verts'], language), peau: bilingual(['White', 'Blanche'], language) },
      ...{ campagne: 'Graal', date_annee: 4700 },
    },
  });
  return creationStep(
    {
      step: 3,
      title: t('Soul, Body and Origins'),
      left: [button({ itemId: 'crea3_nbLangues', text: t('Languages') })],
    },
    [soul, languageFields('crea3'), body, origins],
  );
});
