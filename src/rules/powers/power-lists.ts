/** Lists of powers: questions and selections that need the catalogue. */

import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import { comItemListe, effacerItemListe, entriesOf, type Id, isPouIn, listOf } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';
import { range } from '../../text/sequences';
import { getPouDeClaLi } from '../../text/vocabulary';
import { idSet } from '../id-sets';

const powerOf = (id: Id) => Pouvoirs.getById(Number(id));

/** Whether one of the class features opens a choice. */
export function pouAChoix(powers: string): boolean {
  return entriesOf(powers).some((id) => powerOf(id)?.pouvoir_de_classe_achoix);
}

/** Powers that meet a requirement for one power: a claw attack counts as Improved Unarmed Strike. */
export function isAbleToRep(power: Id): string {
  return Number(power) === powerIds.improvedUnarmedStrike ? `${power},${powerIds.tenguClawAttack},` : `${power},`;
}

/** Whether a list of powers switched on holds a change of shape. */
export function isMetaPouLat(entries: string): boolean {
  return entriesOf(entries).some(changesShape);
}

/** The powers switched on without changes of shape: only one can be in effect. */
export function effaceMetaPowa(entries: string): string {
  return listOf(entriesOf(entries).filter((entry) => !changesShape(entry)));
}

/** Whether an entry of the powers switched on is a change of shape. */
export function changesShape(entry: string): boolean {
  return powerOf(entry.split('_', 1)[0])?.reg_meta ?? false;
}

/** Templates of the living that stay with the undead. */
const keptTemplates = [2337, 2341, 2342];

const totemTransformations = range(6240, 6244);

/** Changes of shape, and those that give parts of an animal: only one of them works at a time. */
export function isPolymorph(entry: string): boolean {
  return changesShape(entry) || totemTransformations.includes(Number.parseInt(entry, 10));
}

/** Kinds of power that are no `type` of their own. */
const kinds: Readonly<Record<string, (power: Pouvoir, keepSpecial: boolean) => boolean>> = {
  'pouvoir de classe': (power) => getPouDeClaLi().includes(power.type),
  attspe: (power) => power.attaque_spe,
  part: (power, keepSpecial) => power.particularite && !(keepSpecial && power.part_am_att),
  arch_mv: (power) => power.type === 'archetype' && !keptTemplates.includes(power.numId),
};

/** The list without the powers of a kind. */
export function effTypLi(powers: string, kind: string, keepSpecial = false): string {
  const isOfKind = kinds[kind] ?? ((power: Pouvoir) => power.type === kind);
  return listOf(
    entriesOf(powers).filter((id) => {
      const power = powerOf(id);
      return power && !isOfKind(power, keepSpecial);
    }),
  );
}

/** What a creature keeps when it becomes a skeleton or a zombie. */
export function effTypMV(powers: string): string {
  const lost = ['don', 'pouvoir de classe', 'trait racial', 'trait', 'attspe', 'part', 'arch_mv'];
  return lost.reduce((left, kind) => effTypLi(left, kind, true), powers);
}

/** Some of the listed powers, each once, by the names that the sheet shows. */
function byName(powers: string, language: Language, isWanted: (power: Pouvoir) => boolean): Pouvoir[] {
  const listed = [...idSet(powers)].map(powerOf).filter((power) => power !== undefined);
  return inOrder(listed.filter(isWanted), [`nomVCS_${languageSuffix(language)}` as const]);
}

/**
 * The powers of some types ('' for all), by name. Among feats also those of `chosen` that a better feat has replaced:
 * players see what they took.
 */
export function orgTxt(powers: string, types: string, language: Language, chosen = ''): string {
  const wanted = types === 'pouvoir de classe' ? getPouDeClaLi() : types.split(',').filter(Boolean);
  const superseded = types.startsWith('don') ? entriesOf(powers).map((id) => powerOf(id)?.evolution_de ?? '') : [];
  const listed = powers + comItemListe(superseded.join(''), chosen);
  return listOf(
    byName(listed, language, (power) => wanted.length === 0 || wanted.includes(power.type))
      .map((power) => power.id)
      .filter((id) => id !== itemIds.improvisedWeapon),
  );
}

const vitalStrike = { basic: 1389, improved: 1390, greater: 1391 };

/** The powers with a value in a field, by name; then those of `others` that the first list lacks. */
export function orgTxtBis<K extends keyof Pouvoir>(
  powers: string,
  field: K,
  value: Pouvoir[K],
  language: Language,
  others = '',
): string {
  const holds = (power: Pouvoir | undefined) => power?.[field] === value && value !== '';
  const found = byName(powers, language, holds).map((power) => power.id);
  const further = entriesOf(effacerItemListe(powers, others)).filter((id) => holds(powerOf(id)));
  const ids = listOf([...found, ...further]);
  if (field !== 'attaque_spe') return ids;
  const { basic, improved, greater } = vitalStrike;
  if (isPouIn(ids, greater)) return effacerItemListe(`${basic},${improved},`, ids);
  return isPouIn(ids, improved) ? effacerItemListe(`${basic},`, ids) : ids;
}
