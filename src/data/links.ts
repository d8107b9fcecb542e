/** Pages that players of the game find useful. */
import type { Language } from '../text/language';

export interface Link {
  readonly name: string;
  readonly address: string;
}

/**
 * A language added to Language is a type error here until each of these records has an entry for
 * it.
 */
type InEachLanguage<T> = Record<Language, T>;

const englishWikis: readonly Link[] = [
  { name: 'Archives of Nethys', address: 'https://www.aonprd.com/' },
  { name: 'd20PFSRD', address: 'https://www.d20pfsrd.com/' },
];
const frenchWiki: Link = { name: 'Pathfinder-fr', address: 'https://www.pathfinder-fr.org/Wiki/' };

/**
 * Both lists hold the same three wikis; only the order differs.
 */
export const wikis: InEachLanguage<readonly Link[]> = {
  english: [...englishWikis, frenchWiki],
  francais: [frenchWiki, ...englishWikis],
};

export const publisher: Link = { name: 'Paizo', address: 'https://paizo.com/' };
export const frenchPublisher: Link = { name: 'Black Book Éditions', address: 'https://www.black-book-editions.fr/' };

/** The app's own site, where the build names one: pages in a folder for each language. */
const site: string | undefined = import.meta.env.VITE_SITE;

/**
 * Built as the module loads, so site must be declared above this; pagesOf is hoisted and may stand
 * below.
 */
export const sitePages: InEachLanguage<readonly Link[]> = {
  english: pagesOf('en', ['Home Page', ''], ['Manual', 'manual'], ['Terms of Use', 'terms']),
  francais: pagesOf(
    'fr',
    ["Page d'accueil", ''],
    ["Manuel d'utilisation", 'manual'],
    ["Conditions générales d'utilisation", 'terms'],
  ),
};

function pagesOf(folder: string, ...pages: readonly (readonly [name: string, page: string])[]): Link[] {
  // Without a site the list is empty, so no address begins with "undefined". An empty page gives
  // the folder's own address, ending in a slash.
  return site ? pages.map(([name, page]) => ({ name, address: `${site}/${folder}/${page}` })) : [];
}
