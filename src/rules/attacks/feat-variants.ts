/** An attack once more with each combat feat that its owner has. */

import { Objets } from '../../store/items';
import type { AttackCode } from '../../text/attack-code';
import type { Context } from '../context';
import { modes } from './combat-modes';

const vitalStrikes = [modes.greaterVitalStrike, modes.improvedVitalStrike, modes.vitalStrike];
const smites = [modes.smiteEvil, modes.smiteGood];

/** Tongues, spit and rays of light, which no feat helps. */
const withoutFeats = [143, 200, 213, 214, 264];

function modesOf(c: Context, isRanged: boolean): number[][] {
  const owns = (mode: number) => c.owns(mode);
  const best = vitalStrikes.find(owns);
  const melee = [[modes.powerAttack], best ? [best] : [], best ? [modes.powerAttack, best] : []];
  const ranged = [[modes.deadlyAim], [modes.rapidShot], [modes.rapidShot, modes.deadlyAim]];
  const all = [...(isRanged ? ranged : melee), ...smites.map((smite) => [smite])];
  return all.filter((chosen) => chosen.length > 0 && chosen.every(owns));
}

/** The n-th variant of an attack, with one or two feats. */
export function genAutoAttMon(c: Context, attack: AttackCode | undefined, n: number): AttackCode | undefined {
  if (!attack) return undefined;
  const [only, ...others] = attack.weapons;
  if (others.length === 0 && withoutFeats.includes(Objets.getById(only?.item)?.arme ?? 0)) return undefined;
  const added = modesOf(c, attack.ranged)[n - 1];
  return added && { ...attack, modes: new Set([...attack.modes, ...added]) };
}
