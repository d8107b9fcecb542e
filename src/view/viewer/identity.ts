/*
 * Lays out the form for who a character is: shared identity fields, an age category, and a
 * portrait beside a silhouette. Only the two pictures are taken from the character here; the age
 * radios are built without a checked one.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import {
  button,
  columns,
  type EventName,
  fieldset,
  picture,
  radio,
  row,
  screen,
  spacer,
  toolbar,
} from '../../platform/ui';
import { identityFields } from '../parts/identity-fields';
import './identity.css';

/**
 * The order carries meaning: a radio's value is its place plus one, so Young is 1 and Venerable 4.
 * Inserting or moving an entry changes the values after it. The digits at the end of the ids don't
 * match these values.
 */
const ages = [
  { itemId: 'gestPer_radCatAge', label: 'Young' },
  { itemId: 'gestPer_radCatAge0', label: 'Middle Age' },
  { itemId: 'gestPer_radCatAge2', label: 'Old' },
  { itemId: 'gestPer_radCatAge3', label: 'Venerable' },
];

/** Who a character is and what it looks like. */
export const gestpersoid = screen('gestpersoid', ({ avatar, avatar_hauteur }: Perso) => {
  // The prefix is the one that the ids written out below also start with. The three groups come
  // back separately so that the age category can stand between `body` and `origins`.
  const { soul, body, origins } = identityFields('gestPer');
  return [
    soul,
    body,
    fieldset(
      { title: t('Age Category') },
      ages.map(({ itemId, label }, place) =>
        radio({ itemId, group: 'categorie_age', value: place + 1, label: t(label) }),
      ),
    ),
    origins,
    fieldset({ title: 'Portrait' }, [
      columns([
        pictureWith('gestPer_avatarImg', avatar, 'Change Portrait', 'changeAvatar', 'delAvatar'),
        pictureWith(
          'gestPer_avatarHtImg',
          avatar_hauteur,
          'Change Silhouette',
          'changeAvatarHauteur',
          'delAvatarHauteur',
        ),
      ]),
    ]),
    toolbar({ dock: 'bottom' }, [
      spacer(),
      button({ itemId: 'gestPer_but1', text: t('Validate Changes'), look: 'action', tap: 'valID' }),
    ]),
  ];
});

/**
 * Takes the button text in English and translates it here. The two events are parameters because
 * the portrait and the silhouette are changed and removed by different ones.
 */
function pictureWith(itemId: string, src: string, text: string, change: EventName, remove: EventName) {
  return row([
    picture({ itemId, src }),
    button({ text: t(text), tap: change }),
    button({ icon: 'delete', name: t('Remove'), tap: remove }),
  ]);
}
