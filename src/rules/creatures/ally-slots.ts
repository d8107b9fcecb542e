/** The ten slots for allies from the bestiary. */

import { AlliesPer, type SlotValues, setSlotField, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { type AllySlot, allySlots } from '../../model/tables/creature-slots';
import { emptySlotItem } from '../../model/tables/equipment-slots';
import { calculating, storing } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Allies } from '../../store/allies';
import { creatureRecord } from '../creature-records';
import { genObjEqLis } from '../items/equipment-sets';
import { transPosBase } from '../items/units';
import { delAlly } from '../slots/allies';
import { changeRecalcPerso } from '../slots/requests';
import { contextOfSlot } from '../slots/slots';
import { getBase64Monster } from './creature-pictures';

export function allySlot(ally: number): AllySlot {
  return allySlots[ally - 1];
}

const empty = { nom_EN: 'Empty', nom_FR: 'Vide' };
/** A character code may name a creature that this version lacks. The slot keeps it. */
export const unavailable = { nom_EN: 'Unavailable creature', nom_FR: 'Créature indisponible' };

/** Names the slots after the allies in them. */
export function listAllies(allies: AlliesPer): void {
  for (const row of Allies.records) {
    const { name } = allySlot(row.id);
    const creature = creatureRecord(allies[name]);
    const { nom_EN, nom_FR } = creature ?? (allies[name] === 0 ? empty : unavailable);
    const icon = creature
      ? getBase64Monster(creature.type_base, creature.avatar_base, { sous_types: creature.sous_types_base }, true)
      : 'resources/icons/type_vide.png';
    Object.assign(row, { nom_EN, nom_FR, icon, monId: creature?.id ?? 0 });
  }
  Allies.changed();
}

const spellLists = [1, 2, 3, 4, 5, 6, 7].map((list) => `sorts_cla${list}` as 'sorts_cla1');

/** Puts a creature into a slot. Nothing stays of the ally that was there. */
export function placeAlly(perso: Perso, allies: AlliesPer, ally: number, creature: number): void {
  const slot = allySlot(ally);
  delAlly(allies, ally);
  Object.assign(allies, { [slot.name]: creature });
  for (const field of ['bonusDemiCeleste', 'bonusDemiFielon'] as const) {
    setSlotField(allies, slot.prefix, field, '111000');
  }
  setSlotField(allies, slot.prefix, 'aff', true);
  const c = contextOfSlot(perso, slot);
  if (c) {
    calculating(c, () => recompute(c.record, ...spellLists));
    for (const list of spellLists) setSlotField(allies, slot.prefix, list, c.record[list]);
  }
  changeRecalcPerso(perso, slot.prefix, 'tout,');
}

/** What a player changes on an ally, with the pages that tell of it. What happened to the ally is not among them. */
const personal = new Set(
  (
    'convocation pvAut lieuDeProfa personalisation_possetequip donsbase pouvoirs_sup pouvoirs_actives ' +
    'pouvoirs_actives_liId pouvoirs_actives_latents archetypes bonusDemiCeleste bonusDemiFielon possessions ' +
    'objets_equipes sort_metamorphose creature_metamorphosee recup ' +
    'html1 htmlJS htmlRes html_pv html2a html2b html_sorts html3a html3b html3c html_obj'
  ).split(' '),
);

/** Makes an ally again what the bestiary says. */
export function makeStandard(perso: Perso, allies: AlliesPer, ally: number): void {
  const { prefix } = allySlot(ally);
  const fields = AlliesPer.fields.filter(
    ({ name }) => name.startsWith(prefix) && personal.has(name.slice(prefix.length)),
  );
  storing(() => Object.assign(allies, Object.fromEntries(fields.map(({ name, initial }) => [name, initial]))));
  changeRecalcPerso(perso, prefix, 'tout,');
}

/** Exchanges an ally with the one before it. */
export function moveUp(perso: Perso, allies: AlliesPer, ally: number): void {
  if (ally < 2) return;
  const [above, moved] = [allySlot(ally - 1), allySlot(ally)];
  const fields = AlliesPer.fields
    .map(({ name }) => name)
    .filter((name) => name === moved.name || name.startsWith(moved.prefix));
  const values: Record<string, unknown> = allies;
  storing(() => {
    for (const from of fields) {
      const to = from.replace(moved.name, above.name);
      [values[from], values[to]] = [values[to], values[from]];
    }
  });
  // The values that were worked out belong to the slots.
  for (const { prefix } of [above, moved]) changeRecalcPerso(perso, prefix, 'tout,');
}

/** Lets an ally have things of its own. It begins with those that it has in the bestiary. */
export function giveThings(allies: AlliesPer, ally: number): void {
  const { name, prefix } = allySlot(ally);
  const creature = creatureRecord(allies[name]);
  if (!creature) return;
  const set = <K extends keyof SlotValues>(field: K, value: SlotValues[K]) =>
    setSlotField(allies, prefix, field, value);
  const isUnarmed = slotField(allies, prefix, 'objets_equipes')
    .split('/')
    .every((item) => item === '' || Number(item) === emptySlotItem);
  set('personalisation_possetequip', true);
  if (slotField(allies, prefix, 'possessions') === '') set('possessions', transPosBase(creature.possessions_base));
  if (isUnarmed) set('objets_equipes', genObjEqLis(creature));
}
