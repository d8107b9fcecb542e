import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { type AttackCode, readAttack } from '../../text/attack-code';
import { natural } from '../../text/given-attack';
import type { Context } from '../context';
import type { CreatureRecord } from '../creature-records';
import { formInEffect, isBeastly } from '../forms/shape';
import { isElemental, possessedBody } from '../forms/shape-spells';
import { naturalWeaponsOf } from './creature-attacks';

/** Who has another shape or body fights with what it has, and with its own weapons if it can hold them. */
const MAGIC_JAR = 2566;

const bodyOf = (c: Context) => (c.has(MAGIC_JAR) ? possessedBody(c) : undefined);

/** An attack of the creature itself; undefined when its shape cannot make it. */
export function changeMetaAtt(c: Context, attack: AttackCode | undefined): AttackCode | undefined {
  const shape = formInEffect(c) ?? bodyOf(c);
  if (!attack || !shape) return attack;
  const isUnable = isBeastly(shape) || isElemental(shape) || shape.nbmains === 0;
  return isUnable || attack.naturalAttacks > 0 ? undefined : attack;
}

/** The attacks of a body are worked out with it. */
function attackOf(body: CreatureRecord, n: number): AttackCode | undefined {
  return readAttack((body as unknown as Readonly<Record<string, string>>)[`att${n}`]);
}

// Shapes

/** Undead Anatomy gives a bite and claws, whatever the form has. */
const undeadAnatomy = [7906, 7907, 7908, 7909];
const bite = 3357;
const claws = 3375;
const slam = 3547;

function undeadAttack(form: CreatureRecord): AttackCode {
  const kinds = naturalWeaponsOf(form).map((item) => Armes.getById(Objets.getById(Number(item))?.arme ?? 0)?.nat_nom);
  const size = form.typ_taille_temp;
  return natural({ item: bite + size }, { item: (kinds.includes('griffe') ? claws : slam) + size });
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
