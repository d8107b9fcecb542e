import { getTextLangue } from '../../app/language';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, type Id } from '../../text/id-lists';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { getAttNatEidolon } from '../creatures/eidolon-attacks';
import { evolutions } from '../forms/eidolon';
import { formInEffect, hasPoisonousForm, hasSickForm } from '../forms/shape';
import { levelIn } from '../levels/level-in';
import { typPouActives } from '../powers/kinds-in-play';
import { getAffDD } from '../texts/affliction-dc';
import { affToTxt } from '../texts/afflictions';
import { frenchRace } from '../texts/race';

/** Curses, diseases and poisons that a creature suffers from, and those that its attacks bring. */
interface Afflicting {
  maladie?: boolean;
  malediction?: boolean;
  poison?: boolean;
  /** What brings it, the affliction, the ability that counts, a bonus: "4279_16_C_2". */
  maladie_code?: string;
  malediction_code?: string;
  poison_code?: string;
}
const afflicting = (record: object | undefined): Afflicting => record ?? {};

// What it suffers from

const BLIGHT = 5196;
const blightCurse = 109;

function suffered(c: Context): string[] {
  const [, , curses, diseases, poisons] = typPouActives(String(c.slotValue('pouvoirs_actives_liId')));
  const linesOf = (powers: string) =>
    entriesOf(powers).map((id) => affToTxt(c, Pouvoirs.getById(Number(id))?.affliction ?? 0, c.master.langue));
  const dc = 10 + Math.floor(levelIn('witch', c.record) / 2) + c.modifier('intelligence');
  const blight = c.owns(BLIGHT) ? [affToTxt(c, blightCurse, c.master.langue, '', dc)] : [];
  return [...linesOf(curses), ...blight, ...linesOf(diseases), ...linesOf(poisons)];
}

// What it brings

function brought(c: Context, label: string, code: string | undefined, dc?: Id): string[] {
  if (!code) return [];
  const [source, affliction] = code.split('_').map(Number);
  const text = affToTxt(c, affliction, c.master.langue, source, dc ?? getAffDD(c, code));
  return [`${getTextLangue(label, c.master.langue)} - ${text}`];
}

const PLAGUE_CARRIER = 8041;

function disease(c: Context): string[] {
  const own = afflicting(c.record);
  const form = afflicting(formInEffect(c));
  const isSick = own.maladie || frenchRace(c.record) === 'Barbazu';
  const code = c.has(PLAGUE_CARRIER) ? '0_9_C_0' : isSick ? own.maladie_code : hasSickForm(c) ? form.maladie_code : '';
  return brought(c, 'Disease', code);
}

function curse(c: Context): string[] {
  const { malediction, malediction_code } = afflicting(c.record);
  return brought(c, 'Curse', malediction ? malediction_code : '');
}

const EIDOLON_POISON = 5285;
const SERPENTS_FANG = 6381;

/** An eidolon's evolution says how strong its poison is and which attack carries it. */
function poisonOfEidolon(c: Context): string {
  const [poison] = evolutions(c, 40);
  const [sting] = evolutions(c, 14);
  const attack = poison?.option === 'morsure' ? 'morsure' : 'dard';
  return `${getAttNatEidolon(attack, sting?.count ?? 1)}_${109 + (poison?.count ?? 1)}_C_0`;
}

/** Creatures whose poison has a DC of its own, and one whose poison is a spell. */
const ownDC = [532, 533, 534, 535, 536];
const spellPoison = 376;

function poison(c: Context): string[] {
  const own = afflicting(c.record);
  let code = hasPoisonousForm(c) ? afflicting(formInEffect(c)).poison_code : '';
  if (own.poison) code = own.poison_code;
  if (c.owns(SERPENTS_FANG)) code = '4279_112_C_0';
  if (c.owns(EIDOLON_POISON)) code = poisonOfEidolon(c);
  const id = creatureFields(c.record)?.id ?? 0;
  if (ownDC.includes(id)) return brought(c, 'Poison', code, '');
  const isSpell = formInEffect(c) !== undefined || id === spellPoison;
  return brought(c, 'Poison', code, isSpell ? getTextLangue('spell', c.master.langue) : undefined);
}

/** A line for each. */
export function afflictionLines(c: Context): string[] {
  return [...suffered(c), ...disease(c), ...curse(c), ...poison(c)];
}
