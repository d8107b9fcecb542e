/** The powers that lists offer to be switched on, by the numbers of their kinds. */

import { labelText } from '../../app/language';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Pouvoirs_a_activer } from '../../store/power-lists';
import { entriesOf } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { convTypPou } from '../../text/vocabulary';
import { powersIn } from '../powers-in';
import type { Choice } from '../texts/choices';
import { labelOf } from '../texts/names';

const ALL = 7;
const OTHERS = 10;

const kinds: Readonly<Record<number, string>> = {
  1: 'sort',
  2: 'don',
  3: "pouvoir d'objet",
  4: 'pouvoir de classe',
  5: 'etat',
  6: 'option de combat',
  8: 'affliction',
  9: 'pouvoir de monstre',
};

const isOfKind = (power: Pouvoir, kind: number) => kind === ALL || convTypPou(power.type) === kind;

/** Where shortcuts are chosen, a power belongs to the kind with which the name of its own begins. */
export function beginsAsKind({ type }: Pouvoir, kind: number): boolean {
  if (kind === ALL) return true;
  if (kind === OTHERS) return !Object.values(kinds).includes(type);
  return type.toLowerCase().startsWith(kinds[kind] ?? kinds[1]);
}

export const ANY_LETTER = 'any';

export interface Offer {
  kind: number;
  letter: string;
  onlyShortcuts: boolean;
}

export function shortcutsOf({ raccourcis }: Perso): Pouvoir[] {
  return powersIn(entriesOf(raccourcis));
}

/** A spell that has the name of another kind of power says that it is one: "Rage [spell]". */
export function optionsToSwitchOn(perso: Perso, offer: Offer): Choice[] {
  const { langue } = perso;
  const name = `nom_${languageSuffix(langue)}` as const;
  const others = new Set(Pouvoirs_a_activer.records.filter(({ type }) => type !== 'sort').map((power) => power[name]));
  const isNamesake = (power: Pouvoir) => power.type === 'sort' && others.has(power[name]);
  const textOf = (power: Pouvoir) =>
    labelOf(power, langue) + (isNamesake(power) ? ` [${labelText('spell', langue)}]` : '');
  return powersToSwitchOn(perso, offer).map((power) => ({ text: textOf(power), value: power.id }));
}

/** By name. */
export function powersToSwitchOn(perso: Perso, { kind, letter, onlyShortcuts }: Offer): Pouvoir[] {
  const name = `nomCS_${languageSuffix(perso.langue)}` as const;
  const powers = onlyShortcuts ? shortcutsOf(perso) : Pouvoirs_a_activer.records;
  const offered = powers.filter(
    (power) => isOfKind(power, kind) && (letter === ANY_LETTER || power[name].startsWith(letter)),
  );
  return inOrder(offered, [name]);
}
