/** Curses, diseases and poisons that a creature suffers from, and those that its attacks bring. */

import { creatureIds } from '../../model/ids/creatures';
import { evolutionIds } from '../../model/ids/evolutions';
import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, type Id } from '../../text/id-lists';
import type { Context } from '../context';
import { getAttNatEidolon } from '../creatures/eidolon-attacks';
import { evolutions } from '../forms/eidolon';
import { formInEffect, hasPoisonousForm, hasSickForm } from '../forms/shape';
import { isVenomousSerpent, totemBite } from '../forms/totems';
import { saveDC } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { typPouActives } from '../powers/kinds-in-play';
import { getAffDD } from '../texts/affliction-dc';
import { affToTxt } from '../texts/afflictions';
import { frenchRace } from '../texts/race';

/** The code of each says what brings it, the affliction, the ability that counts and a bonus: "4279_16_C_2". */
const afflicting = (creature: Monstre | undefined): Partial<Monstre> => creature ?? {};

// What it suffers from

const BLIGHT = 5196;
const BLIGHT_CURSE = 109;
const STING = 14;

function suffered(c: Context): string[] {
  const [, , curses, diseases, poisons] = typPouActives(c);
  const linesOf = (powers: string) =>
    entriesOf(powers).map((id) => affToTxt(c, Pouvoirs.getById(Number(id))?.affliction ?? 0, c.language));
  const dc = saveDC('intelligence')(levelIn('witch', c.record), c);
  const blight = c.owns(BLIGHT) ? [affToTxt(c, BLIGHT_CURSE, c.language, '', dc)] : [];
  return [...linesOf(curses), ...blight, ...linesOf(diseases), ...linesOf(poisons)];
}

// What it brings

function brought(c: Context, label: string, code: string | undefined, dc?: Id): string[] {
  if (!code) return [];
  const [source, affliction] = code.split('_').map(Number);
  const text = affToTxt(c, affliction, c.language, source, dc ?? getAffDD(c, code));
  return [`${c.said(label)} - ${text}`];
}

function disease(c: Context): string[] {
  const own = afflicting(c.creature);
  const form = afflicting(formInEffect(c));
  const isSick = own.maladie || frenchRace(c) === 'Barbazu';
  const code = c.has(powerIds.plagueCarrier)
    ? '0_9_C_0'
    : isSick
      ? own.maladie_code
      : hasSickForm(c)
        ? form.maladie_code
        : '';
  return brought(c, 'Disease', code);
}

function curse(c: Context): string[] {
  const { malediction, malediction_code } = afflicting(c.creature);
  return brought(c, 'Curse', malediction ? malediction_code : '');
}

/** An eidolon's evolution says how strong its poison is and which attack carries it. */
function poisonOfEidolon(c: Context): string {
  const [poison] = evolutions(c, evolutionIds.poison);
  const [sting] = evolutions(c, STING);
  const attack = poison?.option === 'morsure' ? 'morsure' : 'dard';
  return `${getAttNatEidolon(attack, sting?.count ?? 1)}_${109 + (poison?.count ?? 1)}_C_0`;
}

/** Creatures whose poison has a DC of its own, and one whose poison is a spell. */
const creaturesWithOwnDC = [532, 533, 534, 535, 536]; // Untold: 532-536

function poison(c: Context): string[] {
  const own = afflicting(c.creature);
  let code = hasPoisonousForm(c) ? afflicting(formInEffect(c)).poison_code : '';
  if (own.poison) code = own.poison_code;
  if (isVenomousSerpent(c)) code = `${totemBite(c)}_79_C_0`;
  if (c.owns(powerIds.serpentsFang)) code = '4279_112_C_0';
  if (c.owns(powerIds.evolvedPoison)) code = poisonOfEidolon(c);
  const id = c.creature?.id ?? 0;
  if (creaturesWithOwnDC.includes(id)) return brought(c, 'Poison', code, '');
  const isSpell = formInEffect(c) !== undefined || id === creatureIds.centipedeSwarm;
  return brought(c, 'Poison', code, isSpell ? c.said('spell') : undefined);
}

/** A line for each. */
export function afflictionLines(c: Context): string[] {
  return [...suffered(c), ...disease(c), ...curse(c), ...poison(c)];
}
