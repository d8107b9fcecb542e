/*
 * Builds the home screen, a list of characters grouped by campaign between two toolbars. The
 * caller can pass its own rows and message for an empty list; without them, characterList() is
 * called and the message is 'No characters found.' The message is passed on through t, so it has
 * to arrive untranslated.
 */
import { inLetters, t } from '../app/screen-texts';
import type { Rows } from '../platform/store';
import { button, list, screen, spacer, toolbar } from '../platform/ui';
import { characterList, type ListedCharacter } from '../store/character-list';
import { safeText } from '../text/entities';
import './home.css';

/** The home screen: all characters. */
export const persoscontainer = screen(
  'persoscontainer',
  (rows: Rows<ListedCharacter> = characterList(), empty: string = 'No characters found.') => [
    toolbar({ itemId: 'persosCont_tb', title: t('My Characters') }, [
      button({ icon: 'download', name: t('Import a character'), tap: 'newPersoCommand2' }),
      spacer(),
      button({ icon: 'add1', name: t('New character'), tap: 'newPersoCommand' }),
    ]),
    list({
      itemId: 'persosCont_list',
      rows,
      group: (character) => inLetters(character.campagne),
      row: characterRow,
      disclose: 'editPersoCommand',
      opensRows: true,
      empty: t(empty),
    }),
    toolbar({ dock: 'bottom' }, [
      button({ icon: 'docs1', name: t('Copy the character'), tap: 'copyPerso' }),
      button({ icon: 'trash', name: t('Delete the character'), tap: 'deletePersoCommand' }),
      button({ icon: 'envelope', name: t('Send the character'), tap: 'codeButtonTap' }),
      spacer(),
      button({ icon: 'setting_dragon', name: t('Options'), tap: 'optionPersoCommand' }),
    ]),
  ],
);

function characterRow({ avatar, nom, txt_classes2 }: ListedCharacter): string {
  // An empty avatar makes this an empty string, so no image is requested, and the portrait span
  // around it remains in the row.
  const portrait = avatar && `<img src="${safeText(avatar)}" alt="" loading="lazy">`;
  // The row is a string of HTML, so the name and the classes pass through safeText before they are
  // put in it. A field added here needs the same.
  return `<span class="character"><span class="portrait">${portrait}</span><span class="words">
    <strong>${safeText(nom)}</strong><small>${safeText(txt_classes2)}</small></span></span>`;
}
