/** What the slots of a character's allies hold. */

import { findStudiedAlliesPer } from '../../app/studied';
import { AlliesPer, type SlotValues, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { type AllySlot, allySlots, type SlotName } from '../../model/tables/creature-slots';
import { calculating, storing } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { liIds } from '../../text/active-powers';
import { getValBazChp } from '../../text/bazar';
import { isListeSortNeuve } from '../../text/spell-lists';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { total } from '../tables/stacking';
import { findPVMaxMons, findPVMaxMons2 } from '../texts/hit-point-line';
import { readySection } from './ready-sections';
import { contextOfSlot, creatureIn, slotNamed } from './slots';

// Allies as the bestiary has them

const spellLists = [
  'sorts_cla1',
  'sorts_cla2',
  'sorts_cla3',
  'sorts_cla4',
  'sorts_cla5',
  'sorts_cla6',
  'sorts_cla7',
] as const;

/** What an ally of the bestiary has in its slot; damage, names and the companions' own fields do not count. */
const untouched: Partial<SlotValues> = {
  sort_metamorphose: 0,
  convocation: false,
  lieuDeProfa: 0,
  donsbase: true,
  pouvoirs_sup: '',
  pouvoirs_actives: '',
  personalisation_possetequip: false,
  utilQuotPou: '',
  utilQuotPouMag: '',
};

/** Whether a slot's creature is just as the bestiary has it, so that it shares its statistics and its page. */
export function isAllyNormal(perso: Perso, prefix: string): boolean {
  const slot = slotNamed(prefix);
  const allies = findStudiedAlliesPer(perso);
  if (!slot || !allies) return true;
  const value = <K extends keyof SlotValues>(field: K) => slotField(allies, slot.prefix, field);
  const creature = creatureIn(allies, slot);
  const isOwnTemplate = (name: string) => getValBazChp(creature?.arch_base ?? '', `arch_${name}`, 'arch') === 'true';
  return (
    Object.entries(untouched).every(([field, usual]) => value(field as keyof SlotValues) === usual) &&
    value('archetypes').split(',').filter(Boolean).every(isOwnTemplate) &&
    spellLists.every((list) => isListeSortNeuve(value(list)))
  );
}

const happenings = (
  'deg_let deg_non_let pv_temp_deg pouvoirs_actives pouvoirs_actives_latents sort_metamorphose creature_metamorphosee ' +
  'utilQuotPou utilQuotPouMag sorts_spon'
).split(' ');

/** Puts a companion into its slot. What happened to the one before, its wounds, effects and uses, goes with that one. */
export function placeCompanion(allies: AlliesPer, slot: SlotName, creature: number): void {
  if (allies[slot] === creature) return;
  const past = AlliesPer.fields.filter(({ name }) => happenings.some((happening) => name === `${slot}_${happening}`));
  storing(() => Object.assign(allies, Object.fromEntries(past.map((field) => [field.name, field.initial]))));
  allies[slot] = creature;
}

/** Empties one of the ten ally slots. */
export function delAlly(allies: AlliesPer, ally: number): void {
  const name = `allie${ally}`;
  const fields = AlliesPer.fields.filter((field) => field.name === name || field.name.startsWith(`${name}_`));
  const noTemplate = { [`${name}_bonusDemiCeleste`]: '000000', [`${name}_bonusDemiFielon`]: '000000' };
  storing(() =>
    Object.assign(allies, Object.fromEntries(fields.map((field) => [field.name, field.initial])), noTemplate),
  );
}

// Hit points

/** Asks for the maximum that stands on the slot's page: allies as in the bestiary are not computed. */
export const FROM_PAGE = -999;

function maximumHitPoints(c: Context, allies: AlliesPer, slot: AllySlot, given: number | ''): number {
  if (allies[slot.name] === 0) return 0;
  if (slot.kind === 'ally' && given === FROM_PAGE) {
    return findPVMaxMons2(slotField(allies, slot.prefix, 'html_pv'), c.language) || 0;
  }
  if (slot.kind === 'familiar') {
    // Half of its master's.
    calculating(contextOf(c.master), () => recompute(c.master, 'pv_max'));
    const familiar = contextOfSlot(c.master, slot);
    if (familiar) calculating(familiar, () => recompute(familiar.record, 'pv_max'));
  }
  const creature = creatureIn(allies, slot);
  return creature?.pv_max || findPVMaxMons(creature ? readySection(creature, 'html_pv', c.language) : '') || 0;
}

/** The hit points that a slot's creature has left. */
export function calcPVTotAllie(c: Context, given: number | '', allies: AlliesPer, slot: AllySlot): number {
  return maximumHitPoints(c, allies, slot, given) - slotField(allies, slot.prefix, 'deg_let');
}

/** Temporary hit points left. */
export function calcPVTempAllie(c: Context, allies: AlliesPer, slot: AllySlot): number {
  const active = contextOfSlot(c.master, slot)?.active ?? [];
  return Math.max(0, total(active, 'PV_temp') - slotField(allies, slot.prefix, 'pv_temp_deg'));
}

for (const slot of allySlots) {
  AlliesPer.rules<Context>({
    [`${slot.prefix}pv_total`]: (c: Context, given: number | '', allies: AlliesPer) =>
      calcPVTotAllie(c, given, allies, slot),
    [`${slot.prefix}pv_temp`]: (c: Context, _: unknown, allies: AlliesPer) => calcPVTempAllie(c, allies, slot),
    [`${slot.prefix}pouvoirs_actives_liId`]: (_: Context, __: unknown, allies: AlliesPer) =>
      liIds(slotField(allies, slot.prefix, 'pouvoirs_actives')),
  });
}
