import { copyrightNotices } from '../data/copyright-notices';
import { frenchPublisher, type Link, publisher, sitePages, wikis } from '../data/links';
import { licenceNotice, licenceSections, licenceTitle } from '../data/open-game-license';
import { pictureCredits } from '../data/picture-credits';
import { sampleCharacters } from '../data/sample-characters';
import { settings } from '../store/settings';
import { safeText } from '../text/entities';
import type { Language } from '../text/language';
import { getTextLangue } from './language';

/** The texts about the app, as pages: its licence, the credits of its pictures, and links. */
export type InformationText = 'OGL' | 'illustrateurs' | 'liens';

export function genTxtView(kind: InformationText, language: Language): string {
  const texts = { OGL: licence, illustrateurs: credits, liens: links };
  return texts[kind](language);
}

const heading = (text: string) => `<h2>${text}</h2>`;
const paragraph = (html: string) => `<p>${html}</p>`;
const bulletList = (items: readonly string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;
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
    ...copyrightNotices.map(([work, notice]) => paragraph(`<b>${work}</b> ${notice}`)),
  ].join('');
}

function credits(language: Language): string {
  const { collection, address, authors, others, licence, licenceAddress, changes } = pictureCredits;
  const [artists, icons] = language === 'english' ? ['Artists', 'Icons'] : ['Artistes', 'Icônes'];
  return [
    heading(artists),
    paragraph(`${authors.map((author) => `<b>${author}</b>`).join(', ')} ${others[language]}`),
    heading(icons),
    paragraph(
      `${link({ name: collection, address })}, ${link({ name: licence, address: licenceAddress })}, ${changes[language]}`,
    ),
  ].join('');
}

function links(language: Language): string {
  const isEnglish = language === 'english';
  const pages = sitePages[language];
  const characters = dnlChar(language);
  return [
    ...(pages.length > 0
      ? [heading(isEnglish ? 'Tavrel! Website' : 'Site de Tavrel!'), bulletList(pages.map(link))]
      : []),
    heading(isEnglish ? 'PFRPG Wikis' : 'Wikis PFRPG'),
    bulletList(wikis[language].map(link)),
    heading(isEnglish ? 'Publishers' : 'Éditeurs'),
    paragraph(
      isEnglish
        ? `Pathfinder is a ${link(publisher)} creation which has been translated in French by ${link(frenchPublisher)}`
        : `Pathfinder est une création de ${link(publisher)} traduite en français par ${link(frenchPublisher)}`,
    ),
    ...(characters
      ? [
          heading(isEnglish ? 'Downloadable Characters' : 'Personnages téléchargeables'),
          paragraph(
            isEnglish
              ? 'You can import these characters typing their names istead of a code with the import tool.'
              : "Vous pouvez importer ces personnages en tapant leur nom à la place d'un code lorsque vous utilisez l'outil d'importation.",
          ),
          characters,
        ]
      : []),
    heading(`Version ${settings().version}`),
  ].join('');
}

/** The characters that can be imported by name, book by book. */
export function dnlChar(language: Language): string {
  const books = [...new Set(sampleCharacters.map(({ book }) => book))];
  if (books.length === 0) return '';
  const colon = language === 'english' ? ': ' : ' : ';
  return bulletList(
    books.map((book) => {
      const names = sampleCharacters.filter((sample) => sample.book === book).map(({ name }) => safeText(name));
      return `<i>${getTextLangue(book, language)}</i>${colon}${names.join(', ')}.`;
    }),
  );
}
