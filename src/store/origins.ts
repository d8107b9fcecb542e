/** What a character believes in, where it comes from and what it speaks. */

import { deities } from '../data/deities';
import { languages } from '../data/languages';
import { regions } from '../data/regions';
import { Dieu } from '../model/dieu';
import { Langue, Region } from '../model/pick-list-entries';
import { isPouIn } from '../text/id-lists';
import { catalogue } from './catalogue';

export const Dieux = catalogue(Dieu, deities);
export const Regions = catalogue(Region, regions);
export const Langues = catalogue(Langue, languages);

/** Outer planar and elemental languages, for an oracle who speaks in tongues. */
const tongues = '2,3,5,6,9,25,26,34,';
export const Langues2 = catalogue(
  Langue,
  languages.filter((language) => isPouIn(tongues, language.id)),
);
