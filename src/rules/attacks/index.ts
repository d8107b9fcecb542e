import { Monstre } from '../../model/monstre';
import { Perso } from '../../model/perso';
import { type AttackCode, readAttack, writeAttack } from '../../text/attack-code';
import type { Context } from '../context';
import { baseCreature, getAttDefAll } from '../creatures/base-creature';
import { forEveryone } from '../everyone';
import { formInEffect } from '../forms/shape';
import { attCodeToTxt, GIVEN, OF_FORM } from './attack-line';
import { genAutoAtt } from './automatic-attacks';
import { attackOfCreature } from './creature-attacks';
import { genAutoAttMon } from './feat-variants';
import { attackOfBody, changeMetaAtt, genAttMeta } from './shape-attacks';
import { genAutoSortAtt } from './spell-attacks';
import { getExpArmes } from './weapon-proficiency';

/** Attacks stand in numbered fields: their codes, and their lines as the sheet lists them. */
type Rule = (c: Context) => string;

/** `numbered('att#_txt', 10, rule)` is a rule for `att1_txt` to `att10_txt`, each with its number. */
function numbered(pattern: string, count: number, rule: (c: Context, n: number) => string): Record<string, Rule> {
  const numbers = Array.from({ length: count }, (_, place) => place + 1);
  return Object.fromEntries(numbers.map((n) => [pattern.replace('#', String(n)), (c: Context) => rule(c, n)]));
}

const written = (attack: AttackCode | undefined) => (attack ? writeAttack(attack) : '');

function fieldOf(c: Context, field: string): AttackCode | undefined {
  return readAttack((c.record as unknown as Readonly<Record<string, string>>)[field]);
}

/** An attack of the creature itself, as far as it can make it now. */
const ownAttack = (c: Context, n: number) => changeMetaAtt(c, fieldOf(c, `att${n}`));

/** Attacks of the shape taken are marked. */
function lineOfForm(c: Context, attack: AttackCode | undefined): string {
  const line = attCodeToTxt(c, attack);
  return line && line + OF_FORM;
}

/** In another body that has changed its shape, not everything can be used. */
function lineOfBody(c: Context, attack: AttackCode | undefined): string {
  return attCodeToTxt(c, formInEffect(c) ? changeMetaAtt(c, attack) : attack);
}

/** Once more with one or two combat feats. */
const variants = [1, 2, 3];

forEveryone({
  expertise: getExpArmes,
  ...numbered('att#_auto_txt', 5, (c, n) => attCodeToTxt(c, genAutoAtt(c, n))),
  ...numbered('att#sort_txt', 3, (c, n) => attCodeToTxt(c, genAutoSortAtt(c, n))),
  ...numbered('att#meta_txt', 3, (c, n) => lineOfForm(c, genAttMeta(c, n))),
  ...numbered('att#poss_txt', 3, (c, n) => lineOfBody(c, attackOfBody(c, n))),
});

// Characters

Perso.rules<Context>({
  ...numbered('att#_txt', 10, (c, n) => attCodeToTxt(c, ownAttack(c, n), n)),
  ...numbered('att#meta', 3, (c, n) => written(genAttMeta(c, n))),
  ...numbered('att#poss', 3, (c, n) => written(attackOfBody(c, n))),
});
for (const variant of variants) {
  const line = (c: Context, n: number) => lineOfForm(c, genAutoAttMon(c, genAttMeta(c, n), variant));
  Perso.rules<Context>(numbered(`att#meta_txt_auto${variant}`, 3, line));
}

// Creatures

const bornAttacks = 5;

/** A companion uses its natural weapons as its kind does; without a kind it has no attacks. */
function bornAttack(c: Context, n: number): AttackCode | undefined {
  const creature = c.record as unknown as Monstre;
  const isCompanion = c.slot.kind !== 'ally' && c.slot.kind !== 'eidolon';
  const kind = isCompanion ? baseCreature(c) : creature;
  if (!kind) return undefined;
  const weapons = ([1, 2, 3, 4, 5, 6] as const).map((slot) => creature[`att_nat${slot}`]);
  return attackOfCreature(creature, weapons, n, kind.code_attaques);
}

/** The attacks that it is born with, then those that the player put together for it. */
function attackOfAlly(c: Context, n: number): string {
  return n <= bornAttacks ? written(bornAttack(c, n)) : getAttDefAll(c, (n - bornAttacks) as 1 | 2 | 3 | 4 | 5);
}

Monstre.rules<Context>({
  ...numbered('att#', 10, attackOfAlly),
  ...numbered('att#_txt', 10, (c, n) => attCodeToTxt(c, ownAttack(c, n), n <= bornAttacks ? GIVEN : n)),
});
for (const variant of variants) {
  const line = (c: Context, n: number) => attCodeToTxt(c, genAutoAttMon(c, ownAttack(c, n), variant));
  Monstre.rules<Context>(numbered(`att#_txt_auto${variant}`, 5, line));
}
