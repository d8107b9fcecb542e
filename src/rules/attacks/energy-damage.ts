/** Energy that an attack deals beside its damage, with every hit or only with a critical one. */

import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { addDes, multDes } from '../../text/dice';
import { intPar } from '../../text/parameters';
import { bombDice } from '../levels/bombs';
import { entreParInfo } from '../tables/information-text';
import { laid } from './laid-powers';
import type { Strike } from './strike';
import { abilitiesAtWork, isIcicleDagger } from './weapon-abilities';

const FLAMING = 3;
const FROST = 4;
const SHOCK = 5;
const THUNDERING = 13;
const FLAMING_BURST = 18;
const ICY_BURST = 19;
const SHOCKING_BURST = 21;
const CORROSIVE = 52;
const CORROSIVE_BURST = 53;
const GREAT_ACID_TONGUE = 201;
const ACID_TONGUE = 203;
const CORROSIVE_TONGUE = 204;
const ACID_SLAM = 246;
const HEAT = 2559;
const FLAME_OF_THE_DAWN_FLOWER = 4333;
const ACIDIC_BITE = 4593;
const FIREBRAND = 5635;
const EMBER_STRIKE = 7875;

const energies = ['fire', 'acid', 'cold', 'electricity', 'sonic'] as const;
type Energy = (typeof energies)[number];

interface Dice {
  hit: string;
  critical: string;
}
/** Force is no energy, but counts in the same way. */
export type EnergyDamage = Readonly<Record<Energy | 'force', Dice>>;

interface Source {
  when: (s: Strike) => boolean;
  energy: Energy | 'force';
  hit?: string | ((s: Strike) => string);
  /** Dice that a critical hit adds: one less than its multiplier, of this many sides. */
  burst?: number;
  critical?: string;
}

// Special abilities of the weapon

const ability = (energy: Energy, ...anyOf: number[]): Source => ({
  when: (s) => anyOf.some((id) => abilitiesAtWork(s).ids.includes(id)),
  energy,
});
/** A burst does on every hit what the lesser ability does, and not once more beside it. */
const withBurst = (energy: Energy, lesser: number, burst: number): Source[] => [
  { ...ability(energy, lesser, burst), hit: '1d6' },
  { ...ability(energy, burst), burst: 10 },
];

const ofAbilities: readonly Source[] = [
  ...withBurst('fire', FLAMING, FLAMING_BURST),
  ...withBurst('cold', FROST, ICY_BURST),
  ...withBurst('electricity', SHOCK, SHOCKING_BURST),
  ...withBurst('acid', CORROSIVE, CORROSIVE_BURST),
  { ...ability('sonic', THUNDERING), burst: 8 },
];

// Natural attacks

const ofRace = (kind: string, energy: Energy, hit: string, ...races: string[]): Source => ({
  when: (s) => s.isKind(kind) && s.isOfRace(...races),
  energy,
  hit,
});
const natural = (powers: readonly number[], energy: Energy, hit: Source['hit'], kind?: string): Source => ({
  when: (s) => s.isNatural && (!kind || s.isKind(kind)) && powers.some((power) => s.c.owns(power)),
  energy,
  hit,
});
const ofWeapon = (id: number, hit: string): Source => ({ when: (s) => s.weapon.id === id, energy: 'acid', hit });

const ofNaturalAttacks: readonly Source[] = [
  ofRace('morsure', 'fire', '1d6', 'Molosse infernal'),
  ofRace('morsure', 'fire', '2d6', 'Molosse nessien'),
  ofRace('morsure', 'cold', '1d6', 'D&eacute;mon des ombres', 'Charda'),
  ofRace('morsure', 'acid', '1d4', 'Ankheg'),
  ofRace('griffe', 'cold', '1d6', 'D&eacute;mon des ombres'),
  ofRace('sabots', 'fire', '1d4', 'Destrier noir', 'Ch&egrave;vre des titans'),
  ofRace('sabots', 'fire', '1d6', 'Destrier noir, cauchemar'),
  ofRace('coup', 'acid', '1d6', 'Cube g&eacute;latineux'),
  ofRace('coup', 'cold', '1d6', 'N&eacute;crophage des glaces'),
  natural([4593], 'acid', (s) => `${s.worth(ACIDIC_BITE)}d6`, 'morsure'),
  natural([2513], 'fire', '1d6', 'rocher'), // Heated Rock
  ofWeapon(GREAT_ACID_TONGUE, '2d8'),
  ofWeapon(ACID_TONGUE, '1'),
  ofWeapon(CORROSIVE_TONGUE, '1d2'),
  ofWeapon(ACID_SLAM, '1d4'),
  natural([4807, 5270, 6740], 'fire', '1d6'), // Heat, Energy Attacks, Shroud of Flame
  natural([5271], 'electricity', '1d6'),
  natural([5272], 'cold', '1d6'),
  natural([5273, 7270], 'acid', '1d6'),
  natural([7215], 'acid', '2d6'), // Acid of the black pudding
  natural([powerIds.coldTouch], 'cold', (s) => intPar(entreParInfo(s.c, powerIds.coldTouch))),
];

// Powers

/** From this caster level on, an icicle dagger has the frost ability. */
const frostyIcicle = 6;
const isUnarmed = (s: Strike) => s.weapon.id === weaponIds.unarmedStrike;

const ofPowers: readonly Source[] = [
  { when: ({ c }) => c.owns(HEAT) || c.owns(powerIds.fieryAura), energy: 'fire', hit: '1d6' }, // Heat, Fiery Aura
  { when: ({ c, weapon }) => c.has(FIREBRAND) && !weapon.sort, energy: 'fire', hit: '1d6' },
  { when: ({ c }) => c.has(EMBER_STRIKE), energy: 'fire', hit: '1' }, // Ember Strike
  {
    when: (s) => isIcicleDagger(s) && s.activeValue(powerIds.icicleDagger) < frostyIcicle,
    energy: 'cold',
    hit: '1',
  },
  { when: (s) => isUnarmed(s) && s.c.has(powerIds.fieryBody), energy: 'fire', hit: '3d6' },
  { when: (s) => isUnarmed(s) && s.c.has(powerIds.iceBody), energy: 'cold', hit: '1' }, // Ice Body
  {
    when: (s) => s.c.owns(FLAME_OF_THE_DAWN_FLOWER) && s.isWeapon(weaponIds.scimitar),
    energy: 'fire',
    critical: '2',
  },
  { when: (s) => s.bears(laid.resoundingBlow), energy: 'sonic', hit: '1d6' },
];

// Bombs

const bomb = (item: number, energy: Energy | 'force', sides: number): Source => ({
  when: (s) => s.isItem(item) && furtherDice(s, energy) > 0,
  energy,
  hit: (s) => `${furtherDice(s, energy)}d${sides}`,
});

/** The first die is the weapon's own. */
function furtherDice(s: Strike, energy: string): number {
  return bombDice(s.c, energy === 'fire') - 1 - (s.bears(laid.madnessBomb) ? 2 : 0);
}

const ofBombs: readonly Source[] = [
  bomb(4183, 'fire', 6),
  bomb(4184, 'acid', 6),
  bomb(4185, 'sonic', 4),
  bomb(4186, 'force', 4),
  bomb(4187, 'electricity', 6),
  bomb(4188, 'cold', 6),
];

// Elemental rage

const ELEMENTAL_RAGE = 6103;
const GREATER_ELEMENTAL_RAGE = 6104;
const LESSER_CHOICE = 6105;
const CHOICE = 6106;
/** The energies in the order in which the player chooses among them. */
const choices: readonly Energy[] = ['acid', 'cold', 'electricity', 'fire'];

function rageOf(s: Strike): readonly Source[] {
  const { c } = s;
  if (!c.has(powerIds.rage) || s.isRanged) return [];
  const lesser = c.has(LESSER_CHOICE) ? choices[s.activeValue(LESSER_CHOICE)] : undefined;
  const unchosen = lesser === 'fire' ? 'acid' : 'fire';
  const own = c.has(CHOICE) ? choices[s.activeValue(CHOICE)] : unchosen;
  const chosen = [lesser, c.owns(ELEMENTAL_RAGE) ? own : undefined];
  const energy = choices.find((choice) => chosen.includes(choice));
  const onEveryHit = () => true;
  const burst = chosen[1] && c.owns(GREATER_ELEMENTAL_RAGE) ? [{ when: onEveryHit, energy: chosen[1], burst: 10 }] : [];
  return energy ? [{ when: onEveryHit, energy, hit: '1d6' }, ...burst] : [];
}

// Together

const GRAYFLAME_DICE = '1d6';

export function energyDamage(s: Strike, multiplier: number): EnergyDamage {
  const damage = Object.fromEntries([...energies, 'force'].map((energy) => [energy, { hit: '', critical: '' }]));
  const sources = [...ofAbilities, ...ofNaturalAttacks, ...ofPowers, ...rageOf(s), ...ofBombs];
  for (const { when, energy, hit = '', burst, critical = '' } of sources) {
    if (!when(s)) continue;
    const dice = damage[energy];
    dice.hit = addDes(dice.hit, typeof hit === 'function' ? hit(s) : hit);
    dice.critical = addDes(dice.critical, burst ? `${multiplier - 1}d${burst}` : critical);
  }
  return damage as EnergyDamage;
}

/** " and 1d6 fire and 1d6 cold", from so many arrows at once */
export function energyOfHit(s: Strike, damage: EnergyDamage, arrows = 1): string {
  const text = (energy: Energy | 'force') =>
    damage[energy].hit && s.phrase(' ', 'and', ` ${multDes(damage[energy].hit, arrows)} `, energy);
  const divine = s.bears(laid.grayflame)
    ? s.phrase(' ', 'and', ` ${multDes(GRAYFLAME_DICE, arrows)} &frac12; `, 'fire', ' &frac12; ', 'divine')
    : '';
  return text('force') + text('fire') + divine + (['cold', 'electricity', 'acid', 'sonic'] as const).map(text).join('');
}

/** What a critical hit adds: " and 2d10 fire" */
export function energyOfCritical(s: Strike, damage: EnergyDamage): string {
  return (['fire', 'cold', 'electricity', 'acid', 'sonic'] as const)
    .map((energy) => damage[energy].critical && s.phrase(' ', 'and', ` ${damage[energy].critical} `, energy))
    .join('');
}

/** The dice of every hit that are of no single energy. */
export function otherEnergy(s: Strike, { force }: EnergyDamage): string {
  return addDes(force.hit, s.bears(laid.grayflame) ? GRAYFLAME_DICE : '');
}

/** The dice of every hit and those of a critical one, in the order of the energies. */
export function energyColumns(damage: EnergyDamage): [hit: string, critical: string][] {
  return energies.map((energy) => [damage[energy].hit, damage[energy].critical]);
}
