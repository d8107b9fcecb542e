/** Who has another shape or body fights with what it has, and with its own weapons if it can hold them. */

import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { attackCodeAt } from '../../model/numbered-fields';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { type AttackCode, readAttack } from '../../text/attack-code';
import { natural } from '../../text/given-attack';
import type { Context } from '../context';
import { formInEffect, isBeastly } from '../forms/shape';
import { isElemental, possessedBody } from '../forms/shape-spells';
import { naturalWeaponsOf } from './creature-attacks';

const bodyOf = (c: Context) => (c.has(powerIds.magicJar) ? possessedBody(c) : undefined);

/** An attack of the creature itself; undefined when its shape cannot make it. */
export function changeMetaAtt(c: Context, attack: AttackCode | undefined): AttackCode | undefined {
  const shape = formInEffect(c) ?? bodyOf(c);
  if (!attack || !shape) return attack;
  const isUnable = isBeastly(shape) || isElemental(shape) || shape.nbmains === 0;
  return isUnable || attack.naturalAttacks > 0 ? undefined : attack;
}

/** The attacks of a body are worked out with it. */
function attackOf(body: Monstre, n: number): AttackCode | undefined {
  return readAttack(attackCodeAt(body, n));
}

// Shapes

/** Undead Anatomy gives a bite and claws, whatever the form has. */
const undeadAnatomy: readonly number[] = [
  powerIds.undeadAnatomyI,
  powerIds.undeadAnatomyII,
  powerIds.undeadAnatomyIII,
  powerIds.undeadAnatomyIV,
];
const BITE = 3357;
const CLAWS = 3375;
const SLAM = 3547;

function undeadAttack(form: Monstre): AttackCode {
  const kinds = naturalWeaponsOf(form).map((item) => Armes.getById(Objets.getById(Number(item))?.arme ?? 0)?.nat_nom);
  const size = form.typ_taille_temp;
  return natural({ item: BITE + size }, { item: (kinds.includes('griffe') ? CLAWS : SLAM) + size });
}

/** The n-th attack of the shape taken; it brings no manufactured weapons along. */
export function genAttMeta(c: Context, n: number): AttackCode | undefined {
  const form = formInEffect(c);
  if (!form) return undefined;
  const own = attackOf(form, n);
  if (own && own.weapons.length > own.naturalAttacks) return undefined;
  if (!undeadAnatomy.includes(c.shape?.power ?? 0)) return own;
  return n === 1 ? undeadAttack(form) : undefined;
}

// Bodies

/** The n-th attack of the body that the caster of Magic Jar is in. */
export function attackOfBody(c: Context, n: number): AttackCode | undefined {
  const body = bodyOf(c);
  return body && attackOf(body, n);
}

/** In a body that has changed its shape, not everything can be used. */
export function attackOfBodyNow(c: Context, n: number): AttackCode | undefined {
  const attack = attackOfBody(c, n);
  return formInEffect(c) ? changeMetaAtt(c, attack) : attack;
}
