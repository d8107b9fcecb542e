/*
 * Lays out the form for a character's soul, body, age category, origins and portrait, with one
 * button below that raises valID. From the character it takes just the two picture sources. The
 * text fields and selects are created without values, so building the screen does not fill them
 * in. Pictures are changed and removed through events of their own, apart from valID.
 */
import { t } from '../app/words';
import type { Perso } from '../model/perso';
import {
  button,
  columns,
  fieldset,
  picture,
  radio,
  row,
  screen,
  select,
  spacer,
  textField,
  toolbar,
} from '../platform/ui';
import './gestpersoid.css';

/**
 * The codes are the values of the select and also the keys that t receives, so renaming one
 * changes both.
 */
const alignments = ['LG', 'NG', 'CG', 'LN', 'N', 'CN', 'LE', 'NE', 'CE'];
const hands = ['right-handed', 'left-handed'];
/**
 * The value of an age is its place plus one, not the digit in its itemId: gestPer_radCatAge0 is
 * Middle Age with the value 2, and gestPer_radCatAge2 is Old with the value 3. Reordering the
 * entries changes the values.
 */
const ages = [
  { itemId: 'gestPer_radCatAge', label: 'Young' },
  { itemId: 'gestPer_radCatAge0', label: 'Middle Age' },
  { itemId: 'gestPer_radCatAge2', label: 'Old' },
  { itemId: 'gestPer_radCatAge3', label: 'Venerable' },
];

/**
 * Translates the text and leaves the value as it is, so 'left-handed' stays the value whatever the
 * language.
 */
const options = (values: readonly string[]) => values.map((value) => ({ text: t(value), value }));
/**
 * Gives strings from '1' up to and including last: upTo(30) ends with '30'. The days do not depend
 * on the month.
 */
const upTo = (last: number) => options(Array.from({ length: last }, (_, index) => String(index + 1)));

/** Who a character is and what it looks like. */
export const gestpersoid = screen('gestpersoid', ({ avatar, avatar_hauteur }: Perso) => [
  fieldset({ title: t('Soul') }, [
    textField({ itemId: 'gestPer_nom', label: t('Name') }),
    select({ itemId: 'gestPer_alignement', label: t('Alignment'), options: options(alignments) }),
    row([
      textField({ itemId: 'gestPer_dieu_sup', label: t('God/Faith') }),
      button({ text: t('Check'), tap: 'checkDieu' }),
    ]),
  ]),
  fieldset({ title: t('Body') }, [
    columns([
      select({ itemId: 'gestPer_sexe', label: t('Sex'), options: options(['F', 'M']) }),
      textField({ itemId: 'gestPer_age', label: 'Age' }),
    ]),
    columns([
      textField({ itemId: 'gestPer_taille', label: t('Height (ft)') }),
      textField({ itemId: 'gestPer_poids', label: t('Weight (lbs)') }),
    ]),
    columns([
      textField({ itemId: 'gestPer_cheveux', label: t('Hair') }),
      textField({ itemId: 'gestPer_yeux', label: t('Eyes') }),
    ]),
    columns([
      textField({ itemId: 'gestPer_peau', label: t('Skin') }),
      select({ itemId: 'gestPer_lateralite', label: t('Laterality'), options: options(hands) }),
    ]),
  ]),
  fieldset(
    { title: t('Age Category') },
    ages.map(({ itemId, label }, place) =>
      radio({ itemId, group: 'categorie_age', value: place + 1, label: t(label) }),
    ),
  ),
  fieldset({ title: t('Origins') }, [
    textField({ itemId: 'gestPer_campagne', label: t('Campaign') }),
    textField({ itemId: 'gestPer_origine_sup', label: t('Region of Origin') }),
    columns([
      select({ itemId: 'gestPer_date_jour', label: t('Day'), options: upTo(30) }),
      select({ itemId: 'gestPer_date_mois', label: t('Month'), options: upTo(12) }),
      textField({ itemId: 'gestPer_date_annee', label: t('Year') }),
    ]),
  ]),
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
    spacer(),
  ]),
]);

/**
 * Puts a picture beside its two buttons. The text has to arrive untranslated, because t is applied
 * here, while change and remove are event names that pass through unchanged.
 */
function pictureWith(itemId: string, src: string, text: string, change: string, remove: string) {
  return row([
    picture({ itemId, src }),
    button({ text: t(text), tap: change }),
    button({ icon: 'delete', name: t('Remove'), tap: remove }),
  ]);
}
