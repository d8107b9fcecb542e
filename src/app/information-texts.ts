/** The texts about the app, as pages: its licence, the credits of its pictures, and links. */

import { copyrightNotices } from '../data/copyright-notices';
import { frenchPublisher, type Link, publisher, sitePages, wikis } from '../data/links';
import { declaration, licenceNotice, licenceSections, licenceTitle } from '../data/open-game-license';
import { artists, collection, collectionLicence, iconSources } from '../data/picture-credits';
import { coverDrawing, portraitGroups } from '../data/portraits';
import { sampleCharacters } from '../data/sample-characters';
import { Perso } from '../model/perso';
import { settings } from '../store/settings';
import { safeText } from '../text/entities';
import { bilingual, type Language } from '../text/language';
import { getTextLangue } from './language';

export type InformationText = 'OGL' | 'illustrateurs' | 'liens';

/**
 * The key of the record picks the builder for the page, so a new kind of text needs an entry here
 * as well as in the type. The licence takes no language and ignores the one passed to it.
 */
export function genTxtView(kind: InformationText, language: Language): string {
  const texts = { OGL: licence, illustrateurs: credits, liens: links };
  return texts[kind](language);
}

/**
 * These helpers put what they get into the markup unchanged. Plain text must go through safeText
 * before it comes here, while finished HTML such as a link may be passed as it is.
 */
const heading = (text: string) => `<h2>${text}</h2>`;
const paragraph = (html: string) => `<p>${html}</p>`;
const bulletList = (items: readonly string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;
/**
 * Only the name is escaped. The address goes into the attribute as it stands, so it must already
 * be fit for a quoted attribute.
 */
const link = ({ name, address }: Link) =>
  `<a href="${address}" target="_blank" rel="noopener noreferrer">${safeText(name)}</a>`;

/** The licence holds in its own wording, whatever the language. */
function licence(): string {
  const sections = licenceSections.map(({ title, text, definitions }, index) => {
    const lettered = definitions?.map((definition) => `<li>${safeText(definition)}</li>`).join('');
    return `${paragraph(`<b>${index + 1}. ${title}:</b> ${text ?? ''}`)}${lettered ? `<ol>${lettered}</ol>` : ''}`;
  });
  return [
    heading(licenceTitle),
    paragraph(safeText(licenceNotice)),
    ...sections,
    paragraph(`<b>${licenceSections.length + 1}. COPYRIGHT NOTICE</b>`),
    ...copyrightNotices.map((notice) => paragraph(safeText(notice).replace(/^.*?(?= (©|Copyright) )/, '<b>$&</b>'))),
    ...declaration.flatMap(([title, text]) => [heading(title), paragraph(text)]),
  ].join('');
}

function credits(language: Language): string {
  const either = (english: string, french: string) => bilingual([english, french], language);
  // The first artist's link is called a portfolio in both languages, so reordering the artists
  // moves that label to someone else.
  const pagesOf = artists.map(({ name, address }, place) => {
    const pages = place === 0 ? 'portfolio' : either('website', 'site');
    return `<b>${name}</b> - ${link({ name: pages, address })}`;
  });
  // French sets a space before the colon, English does not.
  const work = (label: string, title: string, by: string) => `${label}${either(': ', ' : ')}<i>${title}</i>, ${by}`;
  const drawn = (label: string, drawing: string) => work(label, titleOf(drawing), artistOf(drawing).name);
  // This id has to occur among the races of portraitGroups. Otherwise portraitOf finds no drawing
  // and the credit has an empty title.
  const human = { race: 6 };
  // Each entry pairs a label with something that has a race and a sex, from which portraitOf finds
  // the drawing. The slice makes a copy, so that reverse does not turn round the shared list of
  // samples.
  const portraits = [
    ...sampleCharacters
      .slice(0, 2)
      .reverse()
      .map(({ name, character }) => [name, new Perso(character)] as const),
    [either('human female', 'humaine (f)'), { ...human, sexe: 'F' }] as const,
    [either('human male', 'humain (m)'), { ...human, sexe: 'M' }] as const,
  ];
  const names = artists.map(({ name }) => name).join(', ');
  return [
    heading(either('Artists', 'Artistes')),
    bulletList(pagesOf),
    bulletList([
      drawn('Art Cover', coverDrawing),
      ...portraits.map(([name, { race, sexe }]) => drawn(`Portrait - ${name}`, portraitOf(race, sexe))),
      work(
        either('Silhouettes - equipped items', 'Silhouettes - objets équipés'),
        either('No name', 'Sans nom'),
        'Tavrel',
      ),
    ]),
    heading(either('Icons', 'Icônes')),
    bulletList([...iconSources, collectionLicence].map(link)),
    paragraph(
      `${either('Drum/Gym Icons made by ', 'Icônes tambour/gym par ')}${link(artistOf('drum'))}${either(' from ', ' de ')}${link(collection)}`,
    ),
    paragraph(
      either(
        `Icons made by ${names}. They are used under ${link(collectionLicence)}, recolored and combined.`,
        `Icônes de ${names}. Elles sont utilisées sous licence ${link(collectionLicence)}, recolorées et combinées.`,
      ),
    ),
  ].join('');
}

/**
 * A drawing that no artist lists is credited to the collection as a whole.
 */
const artistOf = (drawing: string): Link => artists.find(({ drawings }) => drawings.includes(drawing)) ?? collection;
/**
 * Makes a title from the name of a drawing: "old-stone-bridge" becomes "Old stone bridge".
 */
const titleOf = (drawing: string) => drawing.charAt(0).toUpperCase() + drawing.slice(1).replaceAll('-', ' ');

/**
 * The first group that contains the race decides. Any sex other than "M" takes the "F" drawing,
 * and a race without a group gives an empty text.
 */
function portraitOf(race: number, sex: string): string {
  return portraitGroups.find(({ races }) => races.includes(race))?.[sex === 'M' ? 'M' : 'F'] ?? '';
}

function links(language: Language): string {
  const pages = sitePages[language];
  // Empty when there are no samples, in which case the heading and the hint about importing are
  // left out too.
  const characters = dnlChar(language);
  return [
    ...(pages.length > 0
      ? [heading(bilingual(['Tavrel! Website', 'Site de Tavrel!'], language)), bulletList(pages.map(link))]
      : []),
    heading(bilingual(['PFRPG Wikis', 'Wikis PFRPG'], language)),
    bulletList(wikis[language].map(link)),
    heading(bilingual(['Publishers', 'Éditeurs'], language)),
    paragraph(
      bilingual(
        [
          `Pathfinder is a ${link(publisher)} creation which has been translated in French by ${link(frenchPublisher)}`,
          `Pathfinder est une création de ${link(publisher)} traduite en français par ${link(frenchPublisher)}`,
        ],
        language,
      ),
    ),
    ...(characters
      ? [
          heading(bilingual(['Downloadable Characters', 'Personnages téléchargeables'], language)),
          paragraph(
            bilingual(
              [
                'You can import these characters typing their names instead of a code with the import tool.',
                "Vous pouvez importer ces personnages en tapant leur nom à la place d'un code lorsque vous utilisez l'outil d'importation.",
              ],
              language,
            ),
          ),
          characters,
        ]
      : []),
    heading(`Version ${settings().version}`),
  ].join('');
}

/** The characters that can be imported by name, book by book. */
export function dnlChar(language: Language): string {
  // A Set keeps the order of first appearance, so each book is listed once, where its first
  // character stands.
  const books = [...new Set(sampleCharacters.map(({ book }) => book))];
  if (books.length === 0) return '';
  const colon = bilingual([': ', ' : '], language);
  return bulletList(
    books.map((book) => {
      // Names are plain text and are escaped here. The book title comes from getTextLangue as
      // HTML, and escaping it again would spoil its entities.
      const names = sampleCharacters.filter((sample) => sample.book === book).map(({ name }) => safeText(name));
      return `<i>${getTextLangue(book, language)}</i>${colon}${names.join(', ')}.`;
    }),
  );
}
