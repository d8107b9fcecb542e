import { findStudiedAlliesPer, giveScratchAllies } from '../../../src/app/studied';
import { AlliesPer } from '../../../src/model/allies-per';
import { Perso } from '../../../src/model/perso';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { afficheView } from '../../../src/rules/sheet/page';
import { ownerOf, slotsInUse } from '../../../src/rules/slots/slots';

/** All that the pages of a character and its allies show, by the prefix of the slot and line by line. */
export function pagesOf(perso: Perso): Record<string, unknown[]> {
  const prefixes = ['', ...slotsInUse(perso).map((ally) => ally.slot.prefix)];
  const pageOf = (prefix: string) => [
    ...afficheView(perso, prefix, true).split(/<\/div>|<br>/),
    ...['nombreLi_tcla', 'pv_total', 'pv_temp'].map((field) => ownerOf(perso, prefix)?.[prefix + field]),
  ];
  return Object.fromEntries(prefixes.map((prefix) => [prefix, pageOf(prefix)]));
}

/** The character as the next start finds it. */
export function restarted(perso: Perso): Perso {
  const loaded = Object.assign(Perso.from(perso), { premierCalculFait: false });
  giveScratchAllies(loaded, AlliesPer.from(findStudiedAlliesPer(perso) ?? {}));
  return loaded;
}

const enteredIn = (type: typeof Perso | typeof AlliesPer, record: Record<string, unknown> = {}) =>
  Object.fromEntries(type.fields.filter(({ name }) => !type.hasRule(name)).map(({ name }) => [name, record[name]]));

/** The pages of a full recalculation that knows of no earlier one, nor of any value that one worked out. */
export function freshPagesOf(perso: Perso): Record<string, unknown[]> {
  const loaded = Perso.from(enteredIn(Perso, perso));
  giveScratchAllies(loaded, AlliesPer.from(enteredIn(AlliesPer, findStudiedAlliesPer(perso))));
  recalculate(loaded, { everything: true });
  return pagesOf(loaded);
}
