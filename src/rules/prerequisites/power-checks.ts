/*
 * Tests which powers an applicant has, lacks, or has taken too often. The rows draw on different
 * collections of the applicant: ownership looks at its full set of powers, counts of feats and
 * channelling at the narrower chosen set, and the limit on repeats at a list that keeps
 * duplicates. Taking the wrong one changes who qualifies.
 */
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { compteNbItePou, entriesOf } from '../../text/id-lists';
import { channelPowers } from '../levels/channelling';
import { isAbleToRep } from '../powers/power-lists';
import { all, atLeast, type Checks, id, type Row, word } from './forms';

const GREATER_WEAPON_FOCUS = 251;
const MASTER_CRAFTSMAN = 1401;
const RAPID_RELOAD = 1477;
const VERSATILE_CHANNELER = 7771;

/** Feats of which any variant will do. */
const families = [powerIds.weaponFocus, GREATER_WEAPON_FOCUS, powerIds.skillFocus, MASTER_CRAFTSMAN, RAPID_RELOAD];

const ownsPower: Row = (text) => {
  const wanted = Number.parseInt(text, 10);
  // The applicant's families hold the parent ids of its powers, so a variant for one weapon meets
  // a condition that names the general feat.
  if (families.includes(wanted)) return (who) => who.families().has(wanted);
  const substitutes = entriesOf(isAbleToRep(wanted)).map(Number);
  // One of the substitutes is enough.
  return (who) => substitutes.some((power) => who.powers.has(power));
};

function countOfChosen(counts: (power: Pouvoir) => boolean): Row {
  return atLeast((who) => who.chosenPowers().filter(counts).length);
}

const isItemCreation = (power: Pouvoir) =>
  power.don_sup_mag && power.id !== powerIds.spellMastery && !power.don_metamagie;

/** How often a power can be taken: so many times, or "eid": once, and once more every five levels. */
const fewerTimes: Row = (text) => (who, power) => {
  // With "eid", levels 1 to 4 allow one time, level 5 two and level 10 three.
  const limit = text === 'eid' ? 1 + Math.floor(who.level / 5) : Number.parseInt(text, 10);
  // Strictly fewer, since the power is about to be taken once more. A set would count repeats as
  // one.
  return compteNbItePou(who.taken, power?.id ?? 0) < limit;
};

const channelling = [...channelPowers, VERSATILE_CHANNELER];
const channellers: Readonly<Record<string, readonly number[]>> = {
  pos: [
    powerIds.channelPositiveEnergy,
    powerIds.channelPositiveEnergyOfHospitaler,
    powerIds.channelPositiveEnergyOfPaladin,
    powerIds.channelOfOracle,
    VERSATILE_CHANNELER,
  ],
  neg: [powerIds.channelNegativeEnergy, powerIds.channelNegativeEnergyOfAntipaladin, VERSATILE_CHANNELER],
  tou: [...channelling, 1353, 1483, 5104], // Command Undead, Turn Undead, Undead Servitude
};

/**
 * An energy without a list of its own in channellers is met by the general channelling list.
 */
export const powerChecks: Checks = {
  pou: all(ownsPower),
  sanpou: all(id((who, power) => !who.powers.has(power))),
  nb: fewerTimes,
  nbdMeta: countOfChosen((power) => power.don_metamagie),
  nbdCrea: countOfChosen(isItemCreation),
  nbdCri: countOfChosen((power) => power.don_de_critique),
  cana: word((who, energy) => (channellers[energy] ?? channelling).some((power) => who.chosen.has(power))),
};
