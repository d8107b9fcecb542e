import { getTextLangue } from '../../app/language';
import { ArchetypesAni } from '../../store/archetypes';
import { Langues } from '../../store/origins';
import { safeText } from '../../text/entities';
import { sortString } from '../../text/id-lists';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { labelled } from '../texts/markup';
import { ending, idToName, type Named } from '../texts/names';

/** Who a creature is: its name, and that of what its owner made of it. */
interface Described extends Named {
  /** "Dwarf warrior 1", '' without classes. */
  niveau_txt: string;
  ne_sait_pas_parler: boolean;
}

const roles = { familier: 'Familiar', compagnon_animal: 'Animal Companion', destrier: 'Mount', eidolon: 'Eidolon' };

type Companion = Exclude<keyof typeof roles, 'eidolon'>;

function nameOf(creature: unknown, language: string): string {
  return (creature as Named | undefined)?.[`nom_${ending(language)}`] ?? '';
}

/** The name that the player gave, the role, and the archetype of a trained animal. */
function headingOf({ record, master, allies, slot }: Context): string {
  const { langue } = master;
  if (!(slot.name in roles) || !allies) return nameOf(record, langue);
  const name = slot.name as keyof typeof roles;
  const given = safeText(allies[`${name}_nom`]);
  const role = given ? `${given} - ${getTextLangue(roles[name], langue)}` : nameOf(record, langue);
  const archetype = name === 'eidolon' ? '' : nameOf(ArchetypesAni.getById(allies[`${name}_archetype`]), langue);
  return role + (archetype && ` (${archetype})`);
}

/** The kind of animal behind a companion. */
function baseOf({ master, allies, slot }: Context): string {
  if (slot.kind === 'ally' || slot.kind === 'eidolon' || !allies) return '';
  const base = nameOf(creatureRecord(allies[slot.name as Companion]), master.langue);
  return base && ` (${base})`;
}

function languagesOf({ record, master, slot }: Context): string {
  if (slot.kind === 'eidolon') return master.langues_parlees;
  const isMute = (record as unknown as Described).ne_sait_pas_parler;
  const mute = isMute ? ` (${getTextLangue('cannot speak', master.langue)})` : '';
  return sortString(idToName(record.langues, Langues, master.langue)) + mute;
}

/** The line with the levels that a creature has in classes; '' without any. */
export function levelLine({ record }: Context): string {
  return (record as unknown as Described).niveau_txt ?? '';
}

export function creatureHeading(c: Context): string {
  return `<h4>${headingOf(c)}</h4>`;
}

export function creatureIdentity(c: Context): string {
  const { record, master } = c;
  const added = record.ajout_langues ? ` ; ${record.ajout_langues}` : '';
  const levels = levelLine(c);
  return (
    (levels && `<div class="classes">${levels}</div>`) +
    `<div>${record.type_txt}${baseOf(c)}</div>` +
    `<div>${labelled(getTextLangue('Languages', master.langue), languagesOf(c) + added)}</div>`
  );
}
