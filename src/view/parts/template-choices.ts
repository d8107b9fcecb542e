/** What templates ask for, as options of a select. */

import { t } from '../../app/screen-texts';
import { abilities } from '../../model/tables/abilities';

const dragons: readonly (readonly [colour: string, stored: string])[] = [
  ['brass', 'airain'],
  ['silver', 'argent'],
  ['white', 'blanc'],
  ['blue', 'bleu'],
  ['bronze', 'bronze'],
  ['copper', 'cuivre'],
  ['black', 'noir'],
  ['gold', 'or'],
  ['red', 'rouge'],
  ['green', 'vert'],
];

export const dragonColours = () => dragons.map(([colour, value]) => ({ text: t(colour), value }));

/** Three abilities of the six, as they are stored: "111000" for the first three. */
const threeAbilities = Array.from({ length: 64 }, (_, code) => code.toString(2).padStart(6, '0'))
  .filter((code) => code.replaceAll('0', '').length === 3)
  .reverse();

export const raisedAbilities = () =>
  threeAbilities.map((code) => ({
    text: abilities
      .filter((_, place) => code[place] === '1')
      .map(({ name }) => t(name))
      .join(', '),
    value: code,
  }));
