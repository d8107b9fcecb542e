/** The ally slots of a character, and the creatures in them. */

import { findStudiedAlliesPer } from '../../app/studied';
import type { AlliesPer } from '../../model/allies-per';
import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import type { Perso } from '../../model/perso';
import { type AllySlot, allySlots } from '../../model/tables/creature-slots';
import { isPouIn } from '../../text/id-lists';
import { contextOf } from '../character-context';
import { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { calcNivEidolon } from '../levels/option-levels';

/** By the name that begins the slot's fields, with or without its final "_". */
export function slotNamed(prefix: string): AllySlot | undefined {
  return allySlots.find((slot) => slot.prefix === prefix || slot.name === prefix);
}

/** The bestiary's record of the slot's creature: companions have one of their own, an eidolon has no other. */
function bestiaryRecord(allies: AlliesPer, slot: AllySlot): Monstre | undefined {
  const chosen = allies[slot.name];
  if (slot.kind !== 'eidolon' && !creatureRecord(chosen)) return undefined;
  return creatureRecord('workingRecord' in slot ? slot.workingRecord : chosen);
}

/** What `calculFait` holds before a creature is worked out for the first time. */
const NEVER = '-1';

interface Placed {
  from: Monstre;
  creature: Monstre;
}

const placed = new WeakMap<AlliesPer, Map<AllySlot, Placed>>();

/** The creature in a slot. It is worked out in a record of its own, so that ten wolves can differ. */
export function creatureIn(allies: AlliesPer | undefined, slot: AllySlot): Monstre | undefined {
  const from = allies && bestiaryRecord(allies, slot);
  if (!from) return undefined;
  const ofAllies = placed.get(allies) ?? new Map<AllySlot, Placed>();
  placed.set(allies, ofAllies);
  const known = ofAllies.get(slot);
  if (known?.from === from) return known.creature;
  const creature = Object.assign(Monstre.copy(from), { calculFait: NEVER });
  ofAllies.set(slot, { from, creature });
  return creature;
}

const contexts = new WeakMap<Perso, Map<AllySlot, Context<Monstre>>>();

/** The context of a slot's creature, kept as long as the same creature is in the slot. */
export function contextOfSlot(perso: Perso, slot: AllySlot): Context<Monstre> | undefined {
  const allies = findStudiedAlliesPer(perso);
  const creature = creatureIn(allies, slot);
  if (!creature) return undefined;
  let ofPerso = contexts.get(perso);
  if (!ofPerso) {
    ofPerso = new Map();
    contexts.set(perso, ofPerso);
  }
  let context = ofPerso.get(slot);
  if (context?.record !== creature || context.allies !== allies) {
    context = new Context(creature, perso, allies, slot);
    ofPerso.set(slot, context);
  }
  return context;
}

/** Whether the character still has the companion of the slot; other allies stay until they are sent away. */
function hasCompanion(perso: Perso, slot: AllySlot): boolean {
  switch (slot.kind) {
    case 'familiar':
      return perso.familier_niv !== 0;
    case 'companion':
      return perso.compagnon_animal_niv !== 0;
    case 'mount':
      return perso.destrier_niv !== 0;
    case 'eidolon':
      return isPouIn(perso.pouvoirs_du_perso, powerIds.eidolon) && calcNivEidolon(perso) > 0;
    case 'ally':
      return true;
  }
}

export function slotsInUse(perso: Perso): Context<Monstre>[] {
  return allySlots
    .filter((slot) => hasCompanion(perso, slot))
    .map((slot) => contextOfSlot(perso, slot))
    .filter((context) => context !== undefined);
}

/** The context of the character (prefix '') or of a slot's creature. */
export function contextNamed(perso: Perso, prefix: string): Context | undefined {
  const slot = slotNamed(prefix);
  return slot ? contextOfSlot(perso, slot) : contextOf(perso);
}

/** The record that keeps the fields of the character (prefix '') or of a slot, under their names with the prefix. */
export function ownerOf(perso: Perso, prefix: string): Record<string, string | number> | undefined {
  const owner = prefix === '' ? perso : findStudiedAlliesPer(perso);
  return owner as unknown as Record<string, string | number> | undefined;
}
