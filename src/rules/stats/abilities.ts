/** Current and permanent ability scores. A score of "-" stands for an ability that the creature does not have. */

import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import type { Monstre } from '../../model/monstre';
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import { type Ability, abilityNames, mentalAbilities, physicalAbilities } from '../../model/tables/abilities';
import { calculating } from '../../platform/calculation';
import { getValSlCode } from '../../text/numbered-codes';
import { range } from '../../text/sequences';
import { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { eidolonScore } from '../creatures/ability-scores';
import { eidolonSize } from '../creatures/base-creature';
import { chgtVarDragon } from '../creatures/true-dragons';
import { isWalkingDead } from '../creatures/walking-dead';
import { forEveryone } from '../everyone';
import { possessedBody } from '../forms/shape-spells';
import { peuplerStoreActif } from '../tables/bonus-records';
import { highest, sizeBonus, total } from '../tables/stacking';

type Score = number | '-';
type ScoreRule = (c: Context, score: number, ability: Ability) => number;

/** What replaces the scores of the record itself. A later change works on what an earlier one has left. */
interface Change {
  holds: (c: Context) => boolean;
  scores: Partial<Record<Ability, number | ScoreRule>>;
  /** Counts for the permanent score too. */
  permanent?: true;
}

function forAbilities(abilities: readonly Ability[], rule: ScoreRule): Change['scores'] {
  return Object.fromEntries(abilities.map((ability) => [ability, rule]));
}

function scoresOf(creature: (c: Context) => Monstre | undefined): ScoreRule {
  return (c, score, ability) => creature(c)?.[ability] ?? score;
}

const FEEBLEMIND = 2687;
const FINAL_REVELATION_OF_LIFE = 5182;

const agedAsDragon: ScoreRule = (c, score, ability) => {
  const dragon = c.creature;
  return dragon ? Number(chgtVarDragon(dragon.race_FR_base, dragon.dragon_vet_cat_age, score, ability)) : score;
};

/** Rolled when the spell is cast: the new Intelligence, then what Charisma gains. */
const awakened = (c: Context, n: 1 | 2) => getValSlCode(c.variable(powerIds.awaken), n) || 0;

/** By what a Small eidolon differs from others of its form. It has these from a power of its own, Small. */
const ofSmallBody: Partial<Record<Ability, number>> = { force: -4, dexterite: 2, constitution: -2 };

const twinScore: ScoreRule = (c, score, ability) => {
  const ofForm = eidolonScore(c, ability);
  if (ofForm === undefined) return score;
  return ofForm + (eidolonSize(c) === sizes.small ? (ofSmallBody[ability] ?? 0) : 0);
};

const changes: readonly Change[] = [
  {
    holds: (c) => c.creature?.dragon_veritable === true,
    scores: forAbilities(abilityNames, agedAsDragon),
    permanent: true,
  },
  {
    holds: (c) => c.creature?.type_base === 'animal' && c.record.intelligence <= 2 && c.has(powerIds.awaken),
    scores: {
      intelligence: (c, score) => awakened(c, 1) || score,
      charisme: (c, score) => score + awakened(c, 2),
    },
    permanent: true,
  },
  {
    holds: (c) => c.has(powerIds.twinEidolon),
    scores: forAbilities(physicalAbilities, twinScore),
  },
  { holds: (c) => c.record.type === 'mort-vivant', scores: { constitution: 0 } },
  {
    holds: (c) => isWalkingDead(c),
    scores: { constitution: 0, intelligence: 0, sagesse: 10, charisme: 10 },
    permanent: true,
  },
  { holds: (c) => c.has(powerIds.magicJar), scores: forAbilities(physicalAbilities, scoresOf(possessedBody)) },
  {
    holds: (c) => c.has(powerIds.mindLostToBalefulPolymorph),
    scores: forAbilities(
      mentalAbilities,
      scoresOf((c) => creatureRecord(Number(c.slotValue('creature_metamorphosee')))),
    ),
    permanent: true,
  },
  { holds: (c) => c.has(powerIds.treeShape), scores: { dexterite: 0 } },
  { holds: (c) => c.has(powerIds.puppetCurse), scores: { constitution: 0, force: 3 }, permanent: true },
];

function ownScore(c: Context, ability: Ability, applied: readonly Change[]): number {
  let score = c.record[ability];
  for (const { holds, scores } of applied) {
    const rule = scores[ability];
    if (rule === undefined || !holds(c)) continue;
    score = typeof rule === 'number' ? rule : rule(c, score, ability);
  }
  return score;
}

function cannotUse(c: Context, ability: Ability): boolean {
  if (ability === 'dexterite') return c.has(powerIds.paralyzed) || c.has(powerIds.helpless);
  return ability === 'force' && c.has(powerIds.paralyzed);
}

const isPhysical = (ability: Ability): ability is (typeof physicalAbilities)[number] =>
  physicalAbilities.includes(ability as never);

function moraleBonus(active: readonly PouvoirBaz[], ability: Ability): number {
  return isPhysical(ability) ? highest(active, `${ability}_mor`) : 0;
}

function otherBonuses(active: readonly PouvoirBaz[], ability: Ability): number {
  const typed = (['alc', 'alt', 'inn', 'mal'] as const).map((type) => highest(active, `${ability}_${type}`));
  const sum = typed.reduce((bonus, value) => bonus + value, 0);
  return sum + sizeBonus(active, `${ability}_tai`) + total(active, `${ability}_aut`);
}

/** Rage also takes hold of an animal companion that can share it. */
function moraleNow(c: Context, ability: Ability): number {
  if (c.has(powerIds.calmEmotions)) return 0;
  const shares = c.slot.kind === 'companion' && c.owns(powerIds.bestialMount) && c.has(powerIds.rage);
  return Math.max(moraleBonus(c.active, ability), shares ? 2 : 0);
}

/** How far damage, drain and penalties can lower a score. */
const lowest = (c: Context) => (c.owns(FINAL_REVELATION_OF_LIFE) ? 1 : 0);

function finalScore(c: Context, ability: Ability, own: number, bonuses: number): Score {
  if (c.has(FEEBLEMIND) && (ability === 'intelligence' || ability === 'charisme')) return 1;
  if (own === 0) return '-';
  return cannotUse(c, ability) ? 0 : Math.max(lowest(c), own + bonuses);
}

/** The damage to each ability, as it is switched on. */
export const abilityDamage: readonly number[] = range(1298, 1303);
/** Spells that work like damage, but take no score below 1: Touch of Gracelessness, Touch of Idiocy. */
const abilityPenalties: readonly number[] = [1179, 2851];
const RESURGENT_TRANSFORMATION = 5824;
const harm = [...abilityDamage, ...abilityPenalties, RESURGENT_TRANSFORMATION];

function pointsLost(c: Context, ability: Ability, powers: readonly number[]): number {
  const lowering = c.active.filter(({ id }) => powers.includes(id));
  return -total(lowering, `${ability}_aut`);
}

/** Every 2 points lost give -1 on what goes by the ability: an odd one does nothing while any of the score is left. */
function spared(c: Context, ability: Ability, score: number): number {
  if (score > 0) return pointsLost(c, ability, harm) % 2;
  return Math.min(pointsLost(c, ability, abilityPenalties), 1 - score);
}

/** The current score, also as it would be if nothing had harmed the ability. */
export function calcCaracTemp(c: Context, ability: Ability, unharmed = false): Score {
  const own = ownScore(c, ability, changes);
  const bonuses = moraleNow(c, ability) + otherBonuses(c.active, ability);
  const regained = unharmed ? pointsLost(c, ability, harm) : spared(c, ability, own + bonuses);
  return finalScore(c, ability, own, bonuses + regained);
}

const permanentChanges = changes.filter((change) => change.permanent);

export function calcCaracPerm(c: Context, ability: Ability): Score {
  const lasting = c.active.filter((power) => power.bonus_carac_permanent);
  const bonuses = moraleBonus(lasting, ability) + otherBonuses(lasting, ability);
  return finalScore(c, ability, ownScore(c, ability, permanentChanges), bonuses);
}

/** The Intelligence that skill points are counted with, once the character has gained these powers. */
export function calcIntPermComp(c: Context, gained: string): Score {
  const { record } = c;
  if (record.intelligence === 0) return '-';
  const levelled = new Context(record, c.master, c.allies, c.slot);
  calculating(levelled, () => peuplerStoreActif(levelled, record.pouvoirs_actifs + gained));
  const counted = levelled.active.filter((power) => power.bonus_carac_permanent && !power.comp_integrees);
  return record.intelligence + otherBonuses(counted, 'intelligence');
}

for (const ability of abilityNames) {
  forEveryone({
    [`${ability}_temp`]: (c: Context) => calcCaracTemp(c, ability),
    [`${ability}_perm`]: (c: Context) => calcCaracPerm(c, ability),
  });
}
