/** Every power in effect on a creature now. */

import { asCharacter, type Being } from '../../model/being';
import { powerIds } from '../../model/ids/powers';
import { emptySlotItem, powerGivingSlots, suppressibleSlots } from '../../model/tables/equipment-slots';
import { Pouvoirs } from '../../store/powers';
import { effacerItemListe, entriesOf, isPouIn, listOf } from '../../text/id-lists';
import { getLisPouMagFreq } from '../../text/spell-lists';
import type { Context } from '../context';
import { possessedBody } from '../forms/shape-spells';
import { idSet } from '../id-sets';
import { objToPouLi } from '../items/item-powers';
import { bonusRecord } from '../tables/bonus-records';
import { supersededPowers } from './granted-powers';
import { isTransformed } from './transformation';

// Equipment

/** Each dispels one magic item that the player names by its slot. */
const dispelledItem = [3210, 3211];

function wornItems(c: Context): number[] {
  const dispelled = dispelledItem
    .filter((power) => c.switchedOn(power))
    .map((power) => suppressibleSlots[Number(c.variable(power))]);
  return powerGivingSlots.map((slot) =>
    dispelled.includes(slot) ? emptySlotItem : c.record[`objets_equipes_${slot}`],
  );
}

// Conditions of the creature

/** Powers that stand for a state of the creature, however it came about. */
const states: readonly (readonly [power: number, holds: (record: Being) => boolean])[] = [
  [2208, (record) => record.intangible],
  [2278, (record) => record.intangible],
  [1304, (record) => record.niveaux_negatifs_sup > 0],
  [2244, (record) => record.resistance_a_la_canalisation > 0],
  [2246, (record) => record.vul_feu],
  [2247, (record) => record.vul_froid],
  [2248, (record) => record.vul_son],
  [2249, (record) => record.vul_elec],
  [2250, (record) => record.vul_acide],
];

export const powersOfStates = states.map(([power]) => power);

/** An eidolon that defends its summoner fights worse itself. */
const DEFENDING_EIDOLON = 7806;

function statePowers(c: Context): string {
  const defends = c.slot.kind === 'eidolon' && isPouIn(c.master.pouvoirs_actives_liId, DEFENDING_EIDOLON);
  return listOf([
    ...states.filter(([power, holds]) => holds(c.record) && !c.switchedOn(power)).map(([power]) => power),
    ...(defends ? [DEFENDING_EIDOLON] : []),
  ]);
}

// Powers switched on

/** The spell-like abilities that are always in effect: "2574n3m1o," is ability 2574 with its numbers. */
function constantAbilities(being: Being): string {
  const entries = [being.pou_mag, asCharacter(being)?.pou_mag_int ?? ''].flatMap((code) =>
    entriesOf(getLisPouMagFreq('c', code)),
  );
  return listOf(entries.map((entry) => entry.replace(/[dmno].*/, '')));
}

const fear = '1295,1272,1288,'; // Shaken, Frightened, Panicked

/** Powers that hold off others for as long as they last. */
const suppressing: readonly (readonly [power: number, suppressed: string])[] = [
  [3073, '10,3,'], // Calm Emotions: Inspire Courage, Rage
  [6020, '3,'], // Ragecaster: Rage
  [2659, fear], // Remove Fear
  [2960, fear], // Heroism, Greater
  [7900, fear], // Bestow Grace of the Champion
  [1685, '2689,1273,1289,7931,'], // Freedom of Movement: Slow, Entangled, Paralyzed, Chains of Light
  [2670, '1304,'], // Death Ward: Negative Levels
];

function changesSize(c: Context, id: string): boolean {
  const power = Pouvoirs.getById(Number(id));
  return isPouIn(power?.a_recalculer, 'taille') || Number(bonusRecord(c, Number(id))?.taille ?? 0) !== 0;
}

function powersSwitchedOn(c: Context): string {
  let powers = String(c.slotValue('pouvoirs_actives_liId')) + constantAbilities(c.record);
  if (isTransformed(c)) powers = listOf(entriesOf(powers).filter((id) => !changesSize(c, id)));
  return powers;
}

// Powers always in effect

/** A body that was taken over brings its natural abilities and its feats. */
function powersOfTakenBody(c: Context): string {
  const body = c.switchedOn(powerIds.magicJar) && !c.switchedOn(powerIds.antimagicField) ? possessedBody(c) : undefined;
  if (!body) return '';
  const natural = entriesOf(body.pouvoirs_du_perso).filter((id) => {
    const power = Pouvoirs.getById(Number(id));
    return power?.typ_ExtSurMag === 'Nat' && power.type !== 'don';
  });
  return listOf(natural) + body.dons_bonus;
}

/** In another body, racial traits stay behind unless they are natural. */
function powersAlwaysInEffect(c: Context): string {
  const inOtherBody = isTransformed(c) || c.switchedOn(powerIds.magicJar);
  return listOf(
    entriesOf(c.record.pouvoirs_du_perso + powersOfTakenBody(c)).filter((id) => {
      const power = Pouvoirs.getById(Number(id));
      if (!power?.toujours_actif) return false;
      return !(inOtherBody && power.type === 'trait racial' && power.typ_ExtSurMag !== 'Nat');
    }),
  );
}

function isMagical(id: string): boolean {
  return ['Sur', 'Mag'].includes(Pouvoirs.getById(Number(id))?.typ_ExtSurMag ?? '');
}

export function pouvoirsActifs(c: Context): string {
  let powers =
    objToPouLi(c, wornItems(c)) +
    statePowers(c) +
    powersAlwaysInEffect(c) +
    powersSwitchedOn(c) +
    c.record.pouvoirs_des_possessions;
  if (c.switchedOn(powerIds.antimagicField)) {
    powers = `${listOf(entriesOf(powers).filter((id) => !isMagical(id)))}${powerIds.antimagicField},`;
  }
  for (const [power, suppressed] of suppressing) {
    if (isPouIn(powers, power)) powers = effacerItemListe(suppressed, powers);
  }
  for (const id of idSet(powers)) powers += bonusRecord(c, id)?.pouvoirs_ajoutes_actifs ?? '';
  return effacerItemListe(supersededPowers(powers), powers);
}
