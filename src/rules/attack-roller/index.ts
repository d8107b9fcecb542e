/** Rolls every attack of the attack in use against an armour class, and adds up what it deals. */

import { Pouvoirs } from '../../store/powers';
import { languageSuffix } from '../../text/language';
import { readRolls } from '../../text/roll-code';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { type Attack, attacksOf, type RolledAttack, rollAttack } from './attack';
import { told } from './enemies';
import { added, noDamage, type RolledDamage, roll, sumOf } from './rolls';
import { alignmentOrder, alignments, attackText, signs, totalText, typeName } from './texts';

// Two-weapon rend

const TWO_WEAPON_REND = 1342;

/**
 * Holds the extra damage for landing both weapons. It is rolled once, then counted for everyone,
 * for some types of creature, or for nobody.
 */
interface Rend {
  damage: RolledDamage;
  /** Everyone, or the types of creature that both weapons hit. */
  hitsEveryone: boolean;
  /**
   * Stays empty while hitsEveryone is true, so that the rend is not counted a second time on the
   * lines of the hated types.
   */
  types: readonly number[];
}

/**
 * A critical hit counts too, as anything but a miss does.
 */
const hits = ({ outcome }: { outcome: string }) => outcome !== 'miss';

/**
 * Needs at least one hit from weapon 1 and one from weapon 2; two hits with the same weapon are
 * not enough. The first attack's entry decides for the whole series whether two weapons are used,
 * and an empty series gives undefined.
 */
function rendOf(c: Context, attacks: readonly Attack[], rolled: readonly RolledAttack[]): Rend | undefined {
  if (!attacks[0]?.entry.twoWeapons || !c.owns(TWO_WEAPON_REND)) return undefined;
  const bothHit = (hasHit: (attack: RolledAttack) => boolean) =>
    [1, 2].every((weapon) => rolled.some((attack) => attack.attack.weapon === weapon && hasHit(attack)));
  const hitsEveryone = bothHit(hits);
  const types = new Set(rolled.flatMap(({ hated }) => hated.map(({ type }) => type)));
  // Being listed in an attack's hated is what counts as a hit on that type, even where the outcome
  // for everyone is a miss.
  const hitsType = (type: number) => bothHit(({ hated }) => hated.some((enemy) => enemy.type === type));
  // The damage is rolled even if nobody is hit: rendText still shows it, while the totals leave it
  // out.
  return {
    damage: roll(told(c, TWO_WEAPON_REND), c.language),
    hitsEveryone,
    types: hitsEveryone ? [] : [...types].filter(hitsType),
  };
}

function rendText(c: Context, { damage, hitsEveryone, types }: Rend): string {
  const sign = signs.damage(hitsEveryone ? 'everyone' : types.length > 0 ? 'hated' : 'nobody');
  const name = Pouvoirs.getById(TWO_WEAPON_REND)?.[`nom_${languageSuffix(c.language)}`];
  return `<p>${sign}${name} : ${damage.text}</p>`;
}

// Totals

function dealtToAll(rolled: readonly RolledAttack[], rend: Rend | undefined): readonly number[] {
  // The totals of a critical hit replace those of the plain hit and are not added to them. A miss
  // gives six zeros, which keeps the lists equally long.
  const dealt = rolled.map(({ outcome, damage, critical }) => {
    if (outcome === 'critical') return critical?.totals ?? noDamage;
    return outcome === 'hit' ? damage.totals : noDamage;
  });
  // Adds place by place, so that energies stay apart: [5,0,0,0,0,0] and [7,3,0,0,0,0] give
  // [12,3,0,0,0,0].
  return [...dealt, rend?.hitsEveryone ? rend.damage.totals : noDamage].reduce(added, noDamage);
}

/**
 * Sums by type over all the attacks. A type met for the first time starts from noDamage, because
 * added needs both lists to have the same places.
 */
function dealtToHated(rolled: readonly RolledAttack[], rend: Rend | undefined): Map<number, readonly number[]> {
  const dealt = new Map<number, readonly number[]>();
  const add = (type: number, totals: readonly number[]) => dealt.set(type, added(dealt.get(type) ?? noDamage, totals));
  for (const { hated } of rolled) for (const { type, totals } of hated) add(type, totals);
  for (const type of rend?.types ?? []) add(type, rend?.damage.totals ?? noDamage);
  return dealt;
}

/**
 * The bold total holds only what dealtToAll gives. The lines below it report their own amounts,
 * which are not summed into it.
 */
function summary(c: Context, armourClass: number, rolled: readonly RolledAttack[], rend: Rend | undefined): string {
  const total = (amount: (attack: RolledAttack) => number) => rolled.reduce((sum, attack) => sum + amount(attack), 0);
  // Types that gain nothing are dropped; the others are sorted by number, whichever attack met
  // them first.
  const hated = [...dealtToHated(rolled, rend)].filter(([, totals]) => sumOf(totals) > 0).sort(([a], [b]) => a - b);
  const sneak = total((attack) => attack.sneak);
  const vicious = total((attack) => attack.vicious);
  const lines = [
    `${signs.target}${c.said('AC')} ${armourClass}: <b>${totalText(dealtToAll(rolled, rend), c.language)}</b>`,
    ...alignmentOrder
      .map((place) => [c.said(alignments[place]), total(({ against }) => against[place])] as const)
      .filter(([, amount]) => amount > 0)
      .map(([name, amount]) => `${signs.enemy}${name}: +${amount}`),
    ...hated.map(([type, totals]) => `${signs.enemy}${typeName(type, c.language)}: +${totalText(totals, c.language)}`),
    sneak > 0 && `${c.said('Sneak Attack')}: +${sneak}`,
    vicious > 0 && `${signs.vicious}${c.said('Vicious')}: -${vicious}`,
  ];
  const box = 'border:2px solid #CC3366;padding:5px;margin-top:10px';
  // A sneak or vicious amount of zero leaves false in the list, which the filter removes before
  // the lines are joined.
  return `<div style="${box}">${lines.filter(Boolean).join('<br>')}</div>`;
}

/** The result of an attack's rolls as a page. */
export function genLanceDeAtt(c: Context, rolls: string): string {
  const { etude_CA, langue } = c.master;
  const attacks = attacksOf(readRolls(rolls));
  // Attack dice are rolled once here, and the rend once below. The texts and the summary both read
  // these results; rolling again for either would make them disagree.
  const rolled = attacks.map((attack) => rollAttack(c, attack, etude_CA));
  const rend = rendOf(c, attacks, rolled);
  const texts = rolled.map((attack) => attackText(attack, langue)).join('');
  const page = texts + (rend ? rendText(c, rend) : '') + summary(c, etude_CA, rolled, rend);
  return `<div style="font-size:0.8em;text-align:left">${enlevePlM(page)}</div>`;
}
