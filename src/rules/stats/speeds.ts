import { isCreature } from '../../model/being';
import { armourGrades, flightGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import { Races } from '../../store/races';
import type { Context } from '../context';
import { eidolonForm } from '../creatures/base-creature';
import { eidolonLandSpeed } from '../creatures/speeds';
import { forEveryone } from '../everyone';
import { formInEffect } from '../forms/shape';
import { idSet } from '../id-sets';
import { wearsOwnPlate } from '../items/worn-gear';
import { calcNivMal } from '../levels/option-levels';
import { armourTraining } from '../levels/training-steps';
import { highest, total } from '../tables/stacking';
import { speedReduce } from './armour';
import { isGaseous } from './gaseous';

/** The ways to move, in feet. `choice` is how powers that slow one of them name it. */
const movements = {
  VD: { race: 'VD', choice: 0 },
  VD_vol: { race: 'VD_vol', choice: 1 },
  VD_esc: { race: 'VD_esc', choice: 2 },
  VD_nag: { race: 'VD_nage', choice: 3 },
  VD_cre: { race: 'VD_cre', choice: 4 },
} as const;

export type Movement = keyof typeof movements;

const SPEEDY = 3767;
const SLOW_AND_STEADY = 4383;
const WINDS_OF_VENGEANCE = 5042;
const CRIPPLING_CRITICAL = 5434;
const FORM_OF_THE_BEAR = 6632;
const MASTERY_OF_PLAINS = 5848;
const ROOTING = 6396;
const DISFIGURING_TOUCH = 7937;

// The creature's own speed

const winged: readonly number[] = [powerIds.halfCelestial, powerIds.halfFiend, powerIds.halfDragon];
const bones: readonly number[] = [powerIds.skeleton, powerIds.skeletalChampion];

function bodySpeed(c: Context, movement: Movement, withoutRace = 0): number {
  const { record } = c;
  if (isCreature(record)) return record[`${movement}_base`];
  return Races.getById(record.race)?.[movements[movement].race] ?? withoutRace;
}

function ownSpeed(c: Context, movement: Movement): number {
  const form = formInEffect(c);
  if (form) return movement === 'VD' ? form.VD_base : 0;
  const eidolon = c.character && c.has(powerIds.twinEidolon) ? eidolonForm(c) : undefined;
  if (eidolon) return movement === 'VD' ? eidolonLandSpeed(c, eidolon) : 0;
  const speedy = c.owns(SPEEDY) ? 10 : 0;
  let speed = bodySpeed(c, movement) + (movement === 'VD' ? speedy : 0);
  if (c.has(powerIds.magicJar)) speed = 0;
  if (movement === 'VD' && c.has(FORM_OF_THE_BEAR) && !c.owns(powerIds.masterShifter)) speed = Math.min(speed, 20);
  if (movement !== 'VD_vol') return c.owns(powerIds.ghost) ? 0 : speed;
  if (winged.some((template) => c.owns(template))) speed = Math.max(speed, 2 * (bodySpeed(c, 'VD', 30) + speedy));
  const fliesByMagic = c.creature?.ailes === false;
  return bones.some((template) => c.owns(template)) && !fliesByMagic ? 0 : speed;
}

/** The creature's own speed or a better one that a power gives. A lame leg slows it on land, by 10 feet at most. */
function basicSpeed(c: Context, movement: Movement): number {
  let speed = Math.max(ownSpeed(c, movement), highest(c.active, `${movement}_change`));
  const lameness = movement === 'VD' ? total(c.active, 'VD_reduite') : 0;
  for (let i = 0; i < lameness; i++) speed = Math.max(speed - 10, speedReduce(speed));
  return speed;
}

/** The land speed that other movements go by. What hinders or hastens the creature changes those by itself. */
export function unhinderedLandSpeed(c: Context): number {
  return basicSpeed(c, 'VD') + total(c.active, 'VD_aut');
}

// What slows it

const slowing = [
  2127, // Stone of Weight
  2689, // Slow
  3040, // Iron Body
  3173, // Spike Growth
  3180, // Spike Stones
  4558, // Euphoric Tranquility
  2575, // Ethereal Jaunt
  3061, // Etherealness
];
export const fogs: readonly number[] = [powerIds.solidFog, powerIds.acidFog];
const FREEDOM_OF_MOVEMENT = 1685;
const ENTANGLED = 1273;
const EXHAUSTED = 1274;

/** Whether fog as thick as a wall hampers every move and blow. */
export function isHeldByFog(c: Context): boolean {
  return fogs.some((fog) => c.has(fog)) && !c.has(FREEDOM_OF_MOVEMENT);
}

/** How many things halve the speed. */
function halvings(c: Context, movement: Movement): number {
  const crippled = c.has(CRIPPLING_CRITICAL) && Number(c.variable(CRIPPLING_CRITICAL)) === movements[movement].choice;
  return [
    c.has(powerIds.blinded),
    c.has(ENTANGLED),
    c.has(EXHAUSTED) && !c.has(powerIds.invigorate),
    crippled,
    isHeldByFog(c),
    ...slowing.map((power) => c.has(power)),
  ].filter(Boolean).length;
}

// Armour and load slow a creature from medium on.

/** Armour Training I helps in medium armour only. */
function armourBurden(c: Context): number {
  const worn = c.record.typ_armure_portee;
  const isTrained = armourTraining.slice(worn > armourGrades.medium ? 1 : 0).some((power) => c.owns(power));
  return isTrained || wearsOwnPlate(c) ? Math.min(worn, armourGrades.light) : worn;
}

const RELENTLESS_STEED = 6494;

/** The heaviest armour and load that do not slow the creature; some cavaliers' mounts bear more than others. */
function heaviestCarriedWell(c: Context): number {
  const rider = idSet(c.has(powerIds.steadfastMount) ? c.master.pouvoirs_du_perso : '');
  if (rider.has(RELENTLESS_STEED)) return Number.POSITIVE_INFINITY;
  return rider.has(powerIds.armoredCharger) || c.has(MASTERY_OF_PLAINS) ? armourGrades.medium : armourGrades.light;
}

/** Whether armour or load slows the creature. */
export function isBurdened(c: Context): boolean {
  if (c.owns(SLOW_AND_STEADY) || isGaseous(c)) return false;
  const isLame = c.has(powerIds.lame);
  const armour = isLame && calcNivMal(c, powerIds.lame) >= 10 ? 0 : armourBurden(c);
  const load = isLame ? 0 : c.record.charge_transportee;
  return Math.max(armour, load) > heaviestCarriedWell(c);
}

// Speeds

/** Haste adds 30 feet to a speed, but at most doubles it. */
function enhancement(c: Context, movement: Movement, speed: number): number {
  const others = c.active.filter(({ id }) => id !== powerIds.haste);
  return Math.max(c.has(powerIds.haste) ? Math.min(30, speed) : 0, highest(others, `${movement}_bon`));
}

export function calcVD(c: Context, movement: Movement): number {
  if (c.has(powerIds.treeShape) || (isGaseous(c) && movement !== 'VD_vol')) return 0;
  if (c.has(ROOTING)) return movement === 'VD' ? 5 : 0;
  let speed = basicSpeed(c, movement);
  const unhindered = movement === 'VD_vol' && c.has(WINDS_OF_VENGEANCE);
  if (isBurdened(c) && !unhindered) speed = speedReduce(speed);
  speed += total(c.active, `${movement}_aut`);
  if (speed > 0) speed += enhancement(c, movement, speed);
  speed /= 2 ** halvings(c, movement);
  const disfigured = movement === 'VD' && c.has(DISFIGURING_TOUCH) && Number(c.variable(DISFIGURING_TOUCH)) === 7;
  return disfigured ? Math.max(0, speed - 5) : speed;
}

const slowerFlight = 1;

/** How well a character flies: 1 clumsy to 5 perfect. */
function flight(c: Context<Perso>): number {
  const race = formInEffect(c) ? undefined : Races.getById(c.record.race);
  const grade = Math.max(race?.VD_vol ? race.vol_man : 0, highest(c.active, 'vol_man')) || flightGrades.average;
  const isCrippled = c.has(CRIPPLING_CRITICAL) && Number(c.variable(CRIPPLING_CRITICAL)) === slowerFlight;
  return isCrippled ? Math.max(flightGrades.clumsy, grade - 1) : grade;
}

forEveryone({
  VD: (c) => calcVD(c, 'VD'),
  VD_vol: (c) => calcVD(c, 'VD_vol'),
  VD_escalade: (c) => calcVD(c, 'VD_esc'),
  VD_nage: (c) => calcVD(c, 'VD_nag'),
  VD_creusement: (c) => calcVD(c, 'VD_cre'),
});

Perso.rules<Context<Perso>>({ vol_man: flight });
