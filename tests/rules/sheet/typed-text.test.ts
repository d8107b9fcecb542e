/*
 * Text typed by players is followed into the markup of the sheet, of an e-mail and of a
 * companion's head, where it must arrive as text. Sources of pictures are tested apart, since they
 * end up in an attribute and are accepted or refused as a whole.
 */
import { expect, it } from 'vitest';
import { htmlView1 } from '../../../src/rules/sheet/header';
import { mailToShape } from '../../../src/rules/sheet/mail';
import { afficheView } from '../../../src/rules/sheet/page';
import { portrait } from '../../../src/rules/sheet/portrait';
import { character } from '../character';
import { creature } from '../creature';

/**
 * The quote and bracket would close an attribute and its tag, the middle would open a new one, and
 * the entity at the end must survive the escaping.
 */
const attack = '"><img src=x onerror=alert(1)>&eacute;';

it('what players typed shows as text, with its accents', () => {
  const typed =
    'nom sexe peau yeux cheveux lateralite alignement taille_ft taille_m dieu_sup origine_sup langues_sup entrepot1_nom';
  const fields = Object.fromEntries(typed.split(' ').map((field) => [field, attack]));
  const perso = character('human paladin 3', { with: { ...fields, entrepot1: '58_1_-1/_-1/,' } });
  const page = mailToShape(afficheView(perso, '', true), [], perso.nom);
  expect(page).not.toContain('<img src=x');
  // Splitting gives one piece more than there are matches, so the escaped text has to occur at
  // least ten times.
  expect(page.split('&lt;img src=x onerror=alert(1)&gt;&eacute;').length).toBeGreaterThan(10);
});

it('so do the names of companions', () => {
  const pet = creature({ slot: 'familier', of: creature({}), allies: { familier_nom: attack } });
  expect(htmlView1(pet)).toContain('<h4>&quot;&gt;&lt;img src=x');
});

// Embedded images and paths below resources/icons are shown. Other hosts, other kinds of data and
// a source with a quote in it are left out.
it.each([
  ['data:image/png;base64,iVBORw0KGgo=', true],
  ['resources/icons/monstres/Giant Owl.png', true],
  ['https://elsewhere.example/spy.png', false],
  ['//elsewhere.example/resources/icons/x.png', false],
  ['data:text/html;base64,PHNjcmlwdD4=', false],
  ['data:image/png;base64,iVBO" onerror="alert(1)', false],
])('picture %s', (source, isShown) => expect(portrait(source).includes(source)).toBe(isShown));
