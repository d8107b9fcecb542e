/*
 * Builds the first step, with selects for the race, its type, subtype and heritage above two lists
 * of racial traits and a description. Subtype and heritage start hidden, and both lists start
 * without rows. Selecting a trait raises selectTrait in the list of alternatives and selectTrait2
 * in the chosen one, which lets the handlers tell them apart. Rows of the first list also carry an
 * add button, which raises disclosePou.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { button, columns, fieldset, screen, select } from '../../platform/ui';
import { shownName } from '../../rules/texts/names';
import type { Language } from '../../text/language';
import { creationStep } from '../parts/wizard-bars';
import { traitDescription, traitLists } from './trait-lists';

/** A new character's race and racial traits. */
export const crea1 = screen('crea1', (language: Language) => {
  // Shared by both lists, so a trait reads the same in either of them.
  const row = (trait: Pouvoir) => shownName(trait, language);
  return creationStep(
    { step: 1, title: 'Race', tools: [button({ icon: 'reset', name: t('Reset'), tap: 'razButtonTap' })] },
    [
      fieldset({}, [
        columns([
          select({ itemId: 'slc_race', label: 'Race', change: 'changeRace' }),
          select({
            itemId: 'crea1_raceType',
            label: 'Type',
            change: 'changeRaceType',
            options: ['Core', 'Featured', 'Uncommon'].map((type, place) => ({ text: t(type), value: place + 1 })),
          }),
        ]),
        select({ itemId: 'crea1_souRace', label: t('Subtype'), change: 'changeSousRace', hidden: true }),
        select({ itemId: 'crea1_raceHeritage', label: t('Heritage'), change: 'changeHeritage', hidden: true }),
      ]),
      traitLists(
        {
          title: t('Alternative Racial Traits'),
          itemId: 'traits_raciaux',
          row,
          select: 'selectTrait',
          disclose: 'disclosePou',
          discloseIcon: 'add',
          discloseName: t('Add'),
        },
        { title: t('Chosen Racial Traits'), itemId: 'traits_raciaux_choisis', row, select: 'selectTrait2' },
      ),
      traitDescription('desc_traits_raciaux'),
    ],
  );
});
