/*
 * Layout is tested from its sizes up to the finished page and its e-mail forms. The size functions
 * depend only on a Display, so two made-up screens are enough for them. The page itself comes from
 * afficheView and is then passed to scaledPage or to one of the mail functions, which rework
 * finished markup and don't compute the character again.
 */
import { expect, it } from 'vitest';
import { scaledPage } from '../../../src/rules/sheet/layout';
import { genHtmlContent, mailToShape } from '../../../src/rules/sheet/mail';
import { afficheView } from '../../../src/rules/sheet/page';
import { portrait } from '../../../src/rules/sheet/portrait';
import { calcSizeAv, calcSizeEM, type Display } from '../../../src/rules/sheet/sizes';
import { character } from '../character';
import { textOf } from './text';

const tablet: Display = { width: 768, isSmall: false, textStep: 10, alliesShare: 0 };
/**
 * Differs from the tablet only in width and in being small, so a difference between their results
 * comes from those two.
 */
const phone: Display = { ...tablet, width: 390, isSmall: true };

it.each<[name: string, display: Display, ofAlly: boolean, size: number]>([
  ['a tablet', tablet, false, 1.1],
  ['a phone', phone, false, 0.7623],
  ['larger letters', { ...phone, textStep: 20 }, false, 0.93585],
  ['beside the allies', { ...tablet, alliesShare: 42 }, false, 0.93196],
  ['the allies', { ...tablet, alliesShare: 42 }, true, 0.86806],
])('text size: %s', (_, display, ofAlly, size) => expect(calcSizeEM(display, ofAlly)).toBeCloseTo(size, 4));

// The portrait's width is a share of the page in percent. It grows with the lines beside it, from
// 20 to 22.857 for one more, but stops at 25 even on a phone with three. Class levels widen an
// ally's portrait as well.
it.each<[name: string, display: Display, ofAlly: boolean, lines: number, levels: number, width: number]>([
  ['a character on a tablet', tablet, false, 0, 0, 20],
  ['taller beside more lines', tablet, false, 1, 0, 22.857],
  ['never more than a quarter', phone, false, 3, 0, 25],
  ['an ally on a wide screen', { ...tablet, width: 1600 }, true, 0, 0, 7.7314],
  ['an ally with class levels', { ...tablet, width: 1600 }, true, 0, 1, 9.6643],
])('portrait: %s', (_, display, ofAlly, lines, levels, width) =>
  expect(calcSizeAv(display, ofAlly, lines, levels)).toBeCloseTo(width, 3),
);

it('the sections stand in their order', () => {
  const text = textOf(afficheView(character('human barbarian 3, Str 16', { owns: [1486] }), '', true));
  const order = ['Human,', 'Barbarian 3', 'Languages', 'Init', 'Defense', 'AC', 'hp', 'Fort', 'Offense', 'Speed'];
  const rest = ['Statistics', 'Str 16', 'BAB', 'Feats', 'Weapon Expertise', 'Encumbrance'];
  // A part that is missing gives -1. That can't pass: the list must be ascending and its first
  // place must be 0.
  const places = [...order, ...rest].map((part) => text.indexOf(part));
  // toSorted returns a copy. Sorting in place would compare the list with itself and succeed in
  // any order.
  expect(places).toEqual(places.toSorted((a, b) => a - b));
  expect(places[0]).toBe(0);
});

it('a page fits the screen, whatever it was made for', () => {
  const perso = character('human barbarian 1');
  const page = afficheView(perso, '');
  const onPhone = scaledPage(perso, '', page, phone);
  expect(onPhone).toMatch(/^<div style="font-size:1em"><img src="[^"]*" alt="" style="width:25%;">/);
  // Larger letters are applied as a factor on the page: 0.93585 / 0.7623, the two phone sizes of
  // the table above, is about 1.228.
  expect(scaledPage(perso, '', page, { ...phone, textStep: 20 })).toMatch(/^<div style="font-size:1\.22\d*em">/);
  expect(onPhone).toContain('style="width:74%"></progress>');
  // Scaling must not build up. A page already fitted to the phone gives the same on the tablet as
  // the page that was never scaled.
  expect(scaledPage(perso, '', onPhone, tablet)).toBe(scaledPage(perso, '', page, tablet));
});

it('an e-mail has neither bars nor style sheet, and its allies in pairs', () => {
  const perso = character('human barbarian 1');
  const page = afficheView(perso, '');
  const mail = mailToShape(page, [page, page, page], 'Ann & <Bob>');
  expect(mail).not.toMatch(/<progress|F7CDCD|<h3>|class="blank"|glyphex/);
  // Three allies in pairs need two tables, the second of them half filled.
  expect(mail.match(/<table/g)).toHaveLength(2);
  // The name is escaped before it enters the markup. Unescaped, '<Bob>' would be taken for a tag
  // and textOf would drop it.
  expect(textOf(mail)).toMatch(/^Ann & &lt;Bob&gt;Human/);
  expect(textOf(mail)).toContain('Fort +2, Ref +0, Will +0');
});

// The empty scheme has colours of its own, so a character without a chosen scheme still gets a
// complete set of three.
it.each([
  ['', ['#990000', '#003300', '#ebf9e4']],
  ['bleu', ['#3a356a', '#99afe9', '#eef6f7']],
])('an e-mail for display, in the scheme "%s", keeps only the portraits of allies', (scheme, colours) => {
  const page = `${portrait('resources/icons/ann.png')}<h3>Defense</h3><div id="para">Evasion</div>`;
  const html = genHtmlContent(page, [portrait('resources/icons/owl.png')], 'Ann', scheme);
  expect(html).toMatch(/^<div class="BD">.*<\/div>$/);
  expect(html.match(/(?<=background-color: )#\w+/g)).toEqual(colours);
  // The character's own portrait, ann.png, is dropped from the page, while the one handed over for
  // the ally is kept.
  expect(html.match(/\w+\.png/g)).toEqual(['owl.png']);
});
