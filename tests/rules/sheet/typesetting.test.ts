/*
 * Checks that a sheet stands out and breaks in the right places: attack bonuses and damage are
 * emphasised, the marks of an attack carry a label, and measures stay on one line. The characters
 * differ in their attack code and language. typeset works on finished HTML, so it may change
 * blanks and add spans, but never the words.
 */
import { expect, it } from 'vitest';
import { afficheView } from '../../../src/rules/sheet/page';
import { typeset } from '../../../src/rules/sheet/typesetting';
import { attackCode, items } from '../attacks/attack';
import { character } from '../character';
import { textOf } from './text';

type Attack = Parameters<typeof attackCode>[0];

const fighter = (attack: Attack, langue: 'english' | 'francais' = 'english') =>
  character('human fighter 6, Str 16', { with: { att1: attackCode(attack), langue } });

it.each<[name: string, attack: Attack, expected: string[]]>([
  ['one weapon', { weapons: [items.longsword] }, ['+9/+4', '1d8+3']],
  ['not the bonus in a name, nor what comes besides', { weapons: [items.flamingLongsword] }, ['+10/+5', '1d8+4']],
  ['each of two weapons', { weapons: [items.longsword, items.shortSword] }, ['+5/+0', '1d8+3', '+1', '1d6+1']],
])('bonuses and damage stand out: %s', (_, attack, expected) => {
  // The lookahead takes the text right before each closing strong tag, in page order, so one
  // emphasised piece too many fails as well as a missing one.
  expect(fighter(attack).html2a.match(/[^>]+(?=<\/strong>)/g)).toEqual(expected);
});

it('the marks of an attack say what they mean', () => {
  const { html2a } = fighter({ weapons: [items.greatsword], hands: 2 }, 'francais');
  expect(textOf(html2a.match(/(?<=aria-label=")[^"]+/g)?.join() ?? '')).toMatch(/^Attaque utilis.+,.+ deux mains$/);
});

it('a page keeps its words, and no line ends inside a measure or a threat range', () => {
  const page = afficheView(fighter({ weapons: [items.longsword] }), '');
  const set = typeset(page);
  // Turning no-break blanks back into plain ones first leaves only real changes of wording to fail
  // here.
  expect(textOf(set).replaceAll('\u00a0', ' ')).toBe(textOf(page));
  expect(set).toContain('30\u00a0ft');
  expect(set).toContain('<span class="whole">19-20/x2</span>');
  expect(typeset('<p>Barde 4, charge lourde 16,7 kg</p>')).toContain('Barde\u00a04, charge lourde 16,7\u00a0kg');
});
