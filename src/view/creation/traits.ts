/*
 * Builds the step for traits as two panes, the available traits with a type filter on the left and
 * the chosen ones after them, above a description. Both lists start without rows. Their events
 * come in pairs, selectTrait and disclosePou for the available list, selectTrait2 and disclosePou2
 * for the chosen one, so adding and removing stay apart.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import { fieldset, list, screen, select } from '../../platform/ui';
import { type Language, languageSuffix } from '../../text/language';
import { panes } from '../parts/panes';
import { creationStep } from '../parts/wizard-bars';
import { traitDescription } from './trait-lists';

/**
 * The place of a campaign decides its value in kinds: the first is AP1, Kingmaker in sixth place
 * is AP6 and the last is AP17. Inserting or moving one shifts the codes of those after it, so a
 * new campaign belongs at the end. The inner arrays are flattened and mean nothing by themselves.
 */
const campaigns = [
  ...[
    'Rise of the Runelords',
    'Curse of the Crimson Throne',
    'Second Darkness',
    'Legacy of Fire',
    'Council of Thieves',
  ],
  ...['Kingmaker', "Serpent's Skull", 'Carrion Crown', 'Jade Regent', 'Skull & Shackles', 'Shattered Star'],
  ...['Reign of Winter', 'Wrath of the Righteous', "Mummy's Mask", 'Iron Gods', 'Giantslayer', "Hell's Rebels"],
];

/**
 * Pairs of text and value. For a campaign, t receives the whole text, such as 'Campaign -
 * Kingmaker', so a translation has to be keyed by that full string.
 */
const kinds = [
  ['Combat', 'combat'],
  ['Faith', 'foi'],
  ['Magic', 'magie'],
  ['Social', 'social'],
  ['Racial', 'racial'],
  ['Regional', 'regional'],
  ['Religion', 'religieux'],
  ['Drawback', 'inconvenient'],
  ...campaigns.map((campaign, place) => [`Campaign - ${campaign}`, `AP${place + 1}`]),
];

/** The traits that tell of a new character's past. */
export const crea4 = screen('crea4', (language: Language) => {
  const name = languageSuffix(language);
  const empty = t('No Data found.');
  return creationStep({ step: 4, title: 'Traits' }, [
    panes([
      {
        title: t('Available Traits'),
        share: 2,
        content: [
          fieldset({ instructions: t('By the rules, a character cannot have two traits of the same type.') }, [
            select({
              itemId: 'crea4_typTrait',
              label: 'Type',
              change: 'changeType',
              options: kinds.map(([text, value]) => ({ text: t(text), value })),
            }),
          ]),
          list<Pouvoir>({
            itemId: 'crea4_traits_dispo',
            rows: noRows,
            row: (trait) => trait[`nomTrait1_${name}`],
            // Groups by the first letter of another field than the one the row shows, so the two
            // letters can differ. An empty string gives an empty group name.
            group: (trait) => trait[`nomCS_${name}`].charAt(0),
            indexBar: true,
            empty,
            select: 'selectTrait',
            disclose: 'disclosePou',
            discloseIcon: 'add',
            discloseName: t('Add'),
          }),
        ],
      },
      {
        title: t('Chosen Traits'),
        content: [
          list<Pouvoir>({
            itemId: 'crea4_traits_choisis',
            rows: noRows,
            // Reads nomTrait2_ where the available list reads nomTrait1_, so a trait can be worded
            // differently once it is chosen.
            row: (trait) => trait[`nomTrait2_${name}`],
            empty,
            select: 'selectTrait2',
            disclose: 'disclosePou2',
            discloseIcon: 'minus',
            discloseName: t('Remove'),
          }),
        ],
      },
    ]),
    traitDescription('crea4_desc_traits'),
  ]);
});
