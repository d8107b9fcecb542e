/*
 * Turns the modes chosen for an attack into the ones in effect, answers what those allow, and
 * writes the chosen ones out as text. A mode is named by the id of a power, so one number serves
 * in the sets, in `c.has` and in the lookup of its name. `modesInEffect` comes first; `isSingle`
 * and `withoutFullAttack` work on a set like the one it returns. No state is kept, and the sets
 * passed in are left as they are.
 */
import { getTextLangue } from '../../app/language';
import type { Arme } from '../../model/arme';
import { powerIds } from '../../model/ids/powers';
import { Pouvoirs } from '../../store/powers';
import { combatModes } from '../../text/attack-code';
import { type Language, languageSuffix } from '../../text/language';
import type { Context } from '../context';

/** The ways to make an attack that rules ask for, by their powers. */
export const modes = {
  powerAttack: 1317,
  vitalStrike: 1389,
  improvedVitalStrike: 1390,
  greaterVitalStrike: 1391,
  arcaneStrike: 1392,
  medusasWrath: 1494,
  pointBlankShot: 1501,
  rapidShot: 1507,
  manyshot: 1508,
  deadlyAim: 1512,
  smiteEvil: 27,
  smiteGood: 2339,
  handOfTheApprentice: 3592,
  flurryOfBlows: 22,
  destructiveSmite: 3710,
  handOfTheAcolyte: 3742,
  quarry: 3987,
  improvedQuarry: 3990,
  challenge: 42,
  knightsChallenge: 4966,
  charge: 5001,
  mountedCharge: 5002,
  focusedShot: 5593,
  lastWord: 5923,
  meteorShot: 6406,
  doublestrike: 6423,
  overhandChop: 6430,
  devastatingBlow: 6435,
  leapingAttack: 6443,
  poleFighting: 6475,
  kiArrows: 6556,
  additionalAttack: 7381,
  smiteChaos: 7599,
  spellCombat: 62,
  smiteChaosOfPaladin: 7719,
} as const;

/** Powers in effect that put an attack into a mode. */
const modeOfPower: Readonly<Record<number, number>> = {
  [powerIds.auraOfJustice]: modes.smiteEvil,
  [powerIds.auraOfVengeance]: modes.smiteGood,
  [modes.charge]: modes.charge,
  [modes.mountedCharge]: modes.mountedCharge,
};

const magical = [
  ...[modes.arcaneStrike, modes.smiteEvil, modes.smiteGood, modes.handOfTheApprentice, modes.handOfTheAcolyte],
];

/** The modes that count once the creature's powers have had their say. */
export function modesInEffect(c: Context, chosen: ReadonlySet<number>, isDispelled: boolean): ReadonlySet<number> {
  const counting = new Set<number>(chosen);
  // Dispelling comes before the powers below, so it strikes out only what was chosen: 27 is
  // deleted here, but added again if the creature has the aura of justice.
  if (isDispelled) for (const mode of magical) counting.delete(mode);
  for (const [power, mode] of Object.entries(modeOfPower)) if (c.has(Number(power))) counting.add(mode);
  // A flurry displaces both bow modes, however they were chosen: {22, 1507, 1508} becomes {22}.
  if (counting.has(modes.flurryOfBlows)) {
    counting.delete(modes.rapidShot);
    counting.delete(modes.manyshot);
  }
  return counting;
}

/** Each is one attack as an action of its own. */
const standardActions: readonly number[] = [
  ...[modes.vitalStrike, modes.improvedVitalStrike, modes.greaterVitalStrike, modes.lastWord, modes.overhandChop],
  ...[modes.devastatingBlow, modes.focusedShot, modes.handOfTheApprentice, modes.handOfTheAcolyte],
];
const charges: readonly number[] = [modes.charge, modes.mountedCharge];
const POUNCE = 2197;

/** Whether it is one attack alone. */
export function isSingle(c: Context, inEffect: ReadonlySet<number>, { gpe_arbaletes }: Arme): boolean {
  const uses = (ways: readonly number[]) => ways.some((mode) => inEffect.has(mode));
  // {5001} is single unless the creature has POUNCE, while {5001, 1389} is single either way,
  // because a standard action is enough by itself. Meteor shot counts only for a weapon with
  // `gpe_arbaletes` set.
  return (
    uses(standardActions) || (uses(charges) && !c.has(POUNCE)) || (gpe_arbaletes && inEffect.has(modes.meteorShot))
  );
}

const ofFullAttack: readonly number[] = [
  ...[modes.flurryOfBlows, modes.medusasWrath, modes.spellCombat],
  ...[modes.rapidShot, modes.manyshot, modes.additionalAttack],
];

/**
 * Builds a new set, so the caller can keep both: {1507, 1512} gives {1512}.
 */
export function withoutFullAttack(inEffect: ReadonlySet<number>): ReadonlySet<number> {
  return new Set([...inEffect].filter((mode) => !ofFullAttack.includes(mode)));
}

const remarks: Readonly<Record<number, string>> = {
  [modes.medusasWrath]: '(against dazed, flat-footed, paralyzed, staggered, stunned, or unconscious foe)',
  [modes.pointBlankShot]: '(range of up to 30 feet)',
};

/** What tells namesakes apart in lists: "Smite Good [fiendish]". */
const whose = / \[.*\]$/;

/** " [Power Attack, Point-Blank Shot (range of up to 30 feet)]", '' without a mode. */
export function genTxtCombat(chosen: ReadonlySet<number>, language: Language): string {
  // Walking `combatModes` instead of `chosen` fixes the order of the names. A chosen id that is
  // not in that list leaves no text.
  const names = combatModes
    .filter((mode) => chosen.has(mode))
    .map((mode) => {
      const remark = remarks[mode] ? ` ${getTextLangue(remarks[mode], language)}` : '';
      const name = Pouvoirs.getById(mode)?.[`nom_${languageSuffix(language)}`] ?? '';
      return name.replace(whose, '') + remark;
    })
    .filter(Boolean);
  return names.length > 0 ? ` [${names.join(', ')}]` : '';
}
