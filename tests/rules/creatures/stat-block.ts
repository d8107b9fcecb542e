/*
 * Helpers that turn a computed creature into short text or lists which a test can compare in one
 * go. Creatures are read from the first stored allies record, so character() has to run before
 * creatureOf(), and a later call of it changes what is found.
 */
import type { Monstre } from '../../../src/model/monstre';
import { type AllySlot, allySlots } from '../../../src/model/tables/creature-slots';
import { creatureIn } from '../../../src/rules/slots/slots';
import { AlliesPers } from '../../../src/store/persisted';

/** The creature in a slot of the character in use. */
export function creatureOf(name: AllySlot['name']): Monstre {
  const slot = allySlots.find((slot) => slot.name === name) as AllySlot;
  return creatureIn(AlliesPers.records[0], slot) as Monstre;
}

const signed = (value: number) => (value < 0 ? String(value) : `+${value}`);

/** The figures of a statistics block, in its order. */
export function statBlock(creature: Monstre): string {
  const { BBA, BMO, CA, DMD, DV, JS_Ref, JS_Vig, JS_Vol, VD, init, pv_max, type_txt } = creature;
  // If the pattern does not fit, the figure is printed as "undefined", so the comparison fails
  // with a readable text instead of throwing.
  const [, armourClass] = /^<b>AC<\/b> (\d+, touch \d+)/.exec(CA) ?? [];
  const [, flatFooted] = /flat-footed (\d+)/.exec(CA) ?? [];
  return [
    `${type_txt} Init ${signed(init)}`,
    `AC ${armourClass}, flat-footed ${flatFooted}`,
    `hp ${pv_max} (${DV})`,
    `Fort ${signed(JS_Vig)}, Ref ${signed(JS_Ref)}, Will ${signed(JS_Vol)}`,
    `${VD} ft.`,
    `Base Atk ${signed(BBA)}, CMB ${signed(BMO)}, CMD ${DMD}`,
  ].join('; ');
}

/** Strength, Dexterity, Constitution, Intelligence, Wisdom, Charisma. */
export function scores(creature: Monstre): (number | string)[] {
  // A score may be "-", as the Constitution of a zombie is, hence the strings in the type.
  const { force_temp, dexterite_temp, constitution_temp, intelligence_temp, sagesse_temp, charisme_temp } = creature;
  return [force_temp, dexterite_temp, constitution_temp, intelligence_temp, sagesse_temp, charisme_temp];
}

/** Its attacks without markup, joined by " | ". */
export function attackLines({ att1_txt, att2_txt, att3_txt }: Monstre): string {
  // Empty attacks are dropped before joining, so no stray separator is left.
  return [att1_txt, att2_txt, att3_txt]
    .filter(Boolean)
    .join(' | ')
    .replaceAll(/<[^>]*>/g, '');
}
