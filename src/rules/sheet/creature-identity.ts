/** Who a creature is: its name, and that of what its owner made of it. */

import { ArchetypesAni } from '../../store/archetypes';
import { Langues } from '../../store/origins';
import { safeText } from '../../text/entities';
import { sortString } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { labelled } from '../texts/markup';
import { idToName, type Named } from '../texts/names';

const roles = { familier: 'Familiar', compagnon_animal: 'Animal Companion', destrier: 'Mount', eidolon: 'Eidolon' };

type Companion = Exclude<keyof typeof roles, 'eidolon'>;

function nameOf(creature: Named | undefined, language: Language): string {
  return creature?.[`nom_${languageSuffix(language)}`] ?? '';
}

/** The name that the player gave, the role, and the archetype of a trained animal. */
function headingOf({ creature, allies, slot, language, said }: Context): string {
  if (!(slot.name in roles) || !allies) return nameOf(creature, language);
  const name = slot.name as keyof typeof roles;
  const given = safeText(allies[`${name}_nom`]);
  const role = given ? `${given} - ${said(roles[name])}` : nameOf(creature, language);
  const archetype = name === 'eidolon' ? '' : nameOf(ArchetypesAni.getById(allies[`${name}_archetype`]), language);
  return role + (archetype && ` (${archetype})`);
}

/** The kind of animal behind a companion. */
function baseOf({ allies, slot, language }: Context): string {
  if (slot.kind === 'ally' || slot.kind === 'eidolon' || !allies) return '';
  const base = nameOf(creatureRecord(allies[slot.name as Companion]), language);
  return base && ` (${base})`;
}

function languagesOf({ record, creature, slot, language, said, master }: Context): string {
  if (slot.kind === 'eidolon') return master.langues_parlees;

  const mute = creature?.ne_sait_pas_parler ? ` (${said('cannot speak')})` : '';
  return sortString(idToName(record.langues, Langues, language)) + mute;
}

/** The line with the levels that a creature has in classes; '' without any. */
export function levelLine({ creature }: Context): string {
  return creature?.niveau_txt ?? '';
}

export function creatureHeading(c: Context): string {
  return `<h4>${headingOf(c)}</h4>`;
}

export function creatureIdentity(c: Context): string {
  const { record } = c;
  const added = record.ajout_langues ? ` ; ${record.ajout_langues}` : '';
  const levels = levelLine(c);
  return (
    (levels && `<div class="classes">${levels}</div>`) +
    `<div>${record.type_txt}${baseOf(c)}</div>` +
    `<div>${labelled(c.said('Languages'), languagesOf(c) + added)}</div>`
  );
}
