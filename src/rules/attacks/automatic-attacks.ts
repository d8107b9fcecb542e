/**
 * Attacks that powers and magic items give by themselves. They are numbered in this order; a row that gives nothing
 * takes no number.
 */

import { archetypeIds } from '../../model/ids/archetypes';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import { type AttackCode, attackTypes } from '../../text/attack-code';
import { givenAttack, melee, natural, ranged } from '../../text/given-attack';
import type { Context } from '../context';
import { genAttCodeFromEvo } from '../creatures/evolved-attacks';
import { findAttNat } from '../items/natural-weapons';
import { movesFreely } from '../items/worn-gear';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { modes } from './combat-modes';
import { changeMetaAtt } from './shape-attacks';

/**
 * A row answers undefined when its condition fails, and genAutoAtt drops it before it counts. A
 * row must therefore not return an empty attack to mean "nothing", since that would take a number.
 */
type Attack = (c: Context) => AttackCode | undefined;
/**
 * Both halves are plain numbers, so the compiler does not notice when power and item are swapped.
 */
type Pair = readonly [power: number, item: number];

/**
 * The size is also used as an offset: several rows add it to a base number, so the items from that
 * base on must stand in the order of the sizes, without gaps.
 */
const sizeOf = (c: Context) => c.record.typ_taille;
/** Some natural weapons are items for Small and for Medium creatures alone. */
export const bySize = (c: Context, small: number, medium: number) => (sizeOf(c) === sizes.small ? small : medium);

/** One attack for each of these powers. */
const owning = (attack: (item: number) => AttackCode, ...pairs: readonly Pair[]): Attack[] =>
  pairs.map(
    ([power, item]) =>
      (c) =>
        c.owns(power) ? attack(item) : undefined,
  );

/**
 * The attack is built only after the condition holds, so functions passed here, such as flurry or
 * draconicAttack, do not check it again.
 */
const when =
  (holds: (c: Context) => boolean, attack: (c: Context) => AttackCode): Attack =>
  (c) =>
    holds(c) ? attack(c) : undefined;

const ray = (item: number) => ranged(item);
const touch = (item: number) => melee(item);
/** A natural weapon that is not counted among the natural attacks of the creature. */
const asNatural = (item: number) => melee(item, { type: attackTypes.natural });

// Powers with more than one shape

const TENGU_BITE = 7256;
const NATURAL_CLAWS = 717; // Untold: 717
const ANIMAL_FURY = 1226;
const ROD_OF_NEGATION = 1699;
const ROD_OF_FLAME_EXTINGUISHING = 1700;
const ARCANE_BLAST = 5395;
/**
 * Shares the base item 3393 with Animal Fury, but needs no rage and goes through asNatural,
 * whereas the other is built with natural. Who owns both and rages gets both rows.
 */
const RAZORTUSK = 5436;
/**
 * Owning this power is what opens the row; the greater totem only moves the base item from 3375 to
 * 3384.
 */
const LESSER_BEAST_TOTEM = 6059;
const LESSER_FIEND_TOTEM = 6065;

/**
 * Only Small takes the first item. Every other size, larger or smaller, takes the second.
 */
const draconicClaws = (c: Context) => bySize(c, 3888, 3889);

function draconicAttack(c: Context): AttackCode {
  const claws = draconicClaws(c);
  if (!c.owns(powerIds.dragonBite)) return asNatural(claws);
  // With a bite the claws become the second weapon of one natural attack, instead of making an
  // attack of their own.
  return natural({ item: bySize(c, 3916, 3917), hands: 2 }, { item: claws });
}

const FLURRY_OF_BLOWS = 22;

/**
 * The same item stands twice and twoWeapons is set already, so flurried in the attack line does
 * not double the weapon once more.
 */
function flurry(c: Context): AttackCode {
  const item = bySize(c, 331, 17);
  return givenAttack([{ item }, { item }], {
    twoWeapons: true,
    type: attackTypes.twoWeapons,
    modesChosen: 1,
    modes: new Set([modes.flurryOfBlows]),
  });
}

const METAL_FIST = 6255;
/**
 * One object serves both rows of the metal fist, and stands twice in the second, so it must not be
 * changed in place.
 */
const fist = { item: itemIds.metalFist, trained: true };

/** A transmuter grows a claw, a bite or horns, later two of them. */
function battleshape(c: Context): AttackCode {
  const choice = Number(c.variable(powerIds.battleshaping));
  const isMaster = levelIn('wizard', c.record) >= 11;
  // Below wizard level 11 the choice names one weapon: 0 claw, 1 bite, 2 horns. From level 11 the
  // same numbers name pairs: 0 gives claw and bite, 1 claw and horns, 2 bite and horns.
  const [claw, bite, horns] = isMaster
    ? [choice <= 1, choice !== 1, choice >= 1]
    : [choice === 0, choice === 1, choice === 2];
  // Each number is the base of a series by size, and what was not chosen is left as false and
  // filtered out. The order claw, bite, horns is kept, so the first one grown leads the attack.
  const grown = [claw && 3941, bite && 3357, horns && 3602].filter((first) => first !== false);
  return natural(...grown.map((first) => ({ item: first + sizeOf(c) })));
}

// Rage

const raging =
  (power: number, item: (c: Context) => number): Attack =>
  (c) =>
    c.has(powerIds.rage) && c.owns(power) ? natural({ item: item(c) }) : undefined;

/** Barbarians hurl whatever they can lift: with two hands something larger. */
const hurling =
  (power: number, hands: 1 | 2): Attack =>
  (c) => {
    // Only the rows of the lesser power count the higher grades, one step for each that is owned:
    // 0, 1 or 2. For the rows of the middle power this stays 0.
    const further =
      power === powerIds.lesserHurling
        ? [powerIds.hurling, powerIds.greaterHurling].filter((grade) => c.owns(grade)).length
        : 0;
    // Each hand, size and grade moves one item up the series of hurled objects. With size number
    // 4, two hands and no further grade the sum is -4 + 4 + 2, two above the smallest; with one
    // hand it is one above.
    const item = itemIds.smallestHurledObject - 4 + sizeOf(c) + hands + further;
    // Size, hands and grades together must reach 4, or the number would fall before the series and
    // point to an unrelated item.
    if (!c.has(powerIds.rage) || !c.owns(power) || item < itemIds.smallestHurledObject) return undefined;
    // The weapon keeps its own number of hands, while the attack as a whole is given 2 only in the
    // two-handed row of the lesser power.
    return givenAttack([{ item, hands }], {
      ranged: true,
      type: attackTypes.ranged,
      naturalAttacks: 1,
      hands: power === powerIds.lesserHurling ? hands : 1,
      modes: new Set(c.owns(modes.powerAttack) ? [modes.powerAttack] : []),
    });
  };

// Items

const DEMON_ARMOR = 2689;
/** Shields with an attack of their own. */
const shields: Readonly<Record<number, AttackCode>> = {
  2703: melee(4165), // Absorbing Shield
  2705: ranged(4166), // Spined Shield
  2707: melee(4167), // Lion's Shield
};
const ROBE_OF_STARS = 3242;

/**
 * The order decides the numbers, so a row put in earlier shifts all attacks after it. Callers such
 * as givenWeapons and rollsAtHand ask for numbers 1 to 5 only, so what comes sixth does not reach
 * them. One call of owning makes a row for each pair, hence the spreading.
 */
const attacks: readonly Attack[] = [
  genAttCodeFromEvo,
  ...owning(touch, [5339, 4226]), // Touch of Corruption
  ...owning((item) => natural({ item }), [6723, 3361]), // A goblin's bite
  when(
    (c) => c.owns(TENGU_BITE),
    (c) => (c.owns(powerIds.tenguClawAttack) ? natural({ item: 3470 }, { item: 3652 }) : natural({ item: 3470 })),
  ),
  ...owning((item) => natural({ item }), [6799, 3362], [6804, 3371]), // A tiefling's maw or claws
  when(
    (c) => c.owns(RAZORTUSK),
    (c) => asNatural(3393 + sizeOf(c)),
  ),
  // Creatures have the natural weapons of templates among their own.
  when(
    (c) => c.isCharacter && (c.owns(powerIds.halfDragon) || c.owns(powerIds.halfFiend)),
    (c) => natural({ item: 3357 + sizeOf(c) }, { item: 3366 + sizeOf(c) }),
  ),
  when(
    (c) => c.isCharacter && c.owns(powerIds.vampire),
    (c) => natural({ item: findAttNat('coup', 1, '1d4', sizeOf(c)), hands: 2 }),
  ),
  ...owning(touch, [4792, 4139]), // Corrupting Touch of a ghost
  when(
    (c) => c.owns(NATURAL_CLAWS), // Claws
    (c) => asNatural(bySize(c, 3370, 3371)),
  ),
  ...owning(touch, [5076, 4191], [5122, 4195], [5150, 4199], [5162, 4200], [5096, 4192]), // Touches of mysteries
  when(
    (c) => c.owns(powerIds.rockThrowingOfOracle),
    (c) => givenAttack([{ item: 4192 + sizeOf(c), hands: 2 }], { ranged: true, type: attackTypes.natural }),
  ),
  ...owning(touch, [5106, 4193], [6278, 4271], [6303, 4273], [6281, 4272]), // Death's Touch, Death's Kiss ...
  ...owning(ray, [5111, 4194]), // Soul Siphon
  ...owning(touch, [4791, 4140]), // Draining Touch
  ...owning(ray, [38, 4183]), // Bomb
  when((c) => c.owns(FLURRY_OF_BLOWS) && movesFreely(c) && findNivArch(c.record, archetypeIds.zenArcher) === 0, flurry),
  when(
    (c) => c.has(ARCANE_BLAST), // Arcane Blast
    () => ranged(4227),
  ),
  ...owning(ray, [3280, 3884], [3689, 3902], [3704, 3906], [3714, 3907], [3718, 3908], [3765, 3915]),
  ...owning(ray, [3326, 3890], [3323, 3891], [3324, 3892], [3325, 3893], [5129, 4198], [3581, 3898]),
  ...owning(ray, [3584, 3899], [3590, 3901], [3294, 3887]),
  ...owning(touch, [3344, 3894], [8109, 4707], [8111, 4708], [7687, 4704], [7616, 4703], [6517, 4280]),
  ...owning(touch, [6519, 4281], [6537, 4282], [6336, 4277], [6356, 4278]),
  ...owning((item) => natural({ item }), [6381, 4279]), // Serpent's Fang
  ...owning(touch, [3349, 3895], [4951, 4189], [3355, 3896], [3587, 3900], [3575, 3897], [3702, 3905]),
  ...owning(touch, [3743, 3910], [3744, 3911], [3746, 3912], [3751, 3913], [3756, 3914], [3722, 3909]),
  ...owning(touch, [3691, 3903], [3699, 3904]),
  when(
    (c) => c.owns(powerIds.abyssalClaws),
    (c) => asNatural(bySize(c, 3885, 3886)),
  ),
  when(
    (c) => c.owns(METAL_FIST),
    () => givenAttack([fist]),
  ),
  when(
    (c) => c.owns(METAL_FIST),
    () => givenAttack([fist, fist], { twoWeapons: true, type: attackTypes.twoWeapons }),
  ),
  when((c) => c.owns(powerIds.draconicClaws), draconicAttack),
  when((c) => c.has(powerIds.battleshaping), battleshape),
  raging(ANIMAL_FURY, (c) => 3393 + sizeOf(c)),
  raging(powerIds.lesserSpiritTotem, () => 4240), // Spirit Totem
  raging(LESSER_BEAST_TOTEM, (c) => (c.owns(powerIds.greaterBeastTotem) ? 3384 : 3375) + sizeOf(c)), // Beast Totem
  raging(LESSER_FIEND_TOTEM, (c) => 3692 + sizeOf(c)), // Fiend Totem
  hurling(powerIds.lesserHurling, 2),
  hurling(powerIds.lesserHurling, 1),
  hurling(powerIds.hurling, 2),
  hurling(powerIds.hurling, 1),
  when(
    (c) => c.record.objets_equipes_armure === DEMON_ARMOR,
    () => natural({ item: 2690 }),
  ),
  (c) => shields[c.record.objets_equipes_bouclier],
  when(
    (c) => c.has(ROD_OF_NEGATION),
    () => ranged(2878),
  ),
  when(
    (c) => c.has(ROD_OF_FLAME_EXTINGUISHING),
    () => melee(2879),
  ),
  when(
    (c) => c.record.objets_equipes_corps === ROBE_OF_STARS,
    () => ranged(3243),
  ),
  when(
    (c) => c.owns(powerIds.wolfScarredFace),
    (c) => natural({ item: bySize(c, 4726, 4727) }),
  ),
  ...owning(touch, [4382, 3941]), // Paralyzing Touch
];

/** The n-th of these attacks, counted from 1. */
export function genAutoAtt(c: Context, n: number): AttackCode | undefined {
  // Every row is run for each n, because a number depends on how many rows before it gave
  // something. If only the third and the seventh row give an attack, these are numbers 1 and 2.
  // Rows should therefore only read the context.
  const given = attacks.map((attack) => attack(c)).filter((attack) => attack !== undefined);
  // Past the last attack the entry is undefined, and changeMetaAtt is called with that too.
  return changeMetaAtt(c, given[n - 1]);
}
