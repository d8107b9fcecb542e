/** Attacks stand in numbered fields: their codes, and their lines as the sheet lists them. */

import { Monstre } from '../../model/monstre';
import { Perso } from '../../model/perso';
import { type AttackCode, writeAttack } from '../../text/attack-code';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { getAttDefAll, ofKind } from '../creatures/base-creature';
import { naturalSlots } from '../creatures/natural-attack-kinds';
import { forEveryone } from '../everyone';
import { attCodeToTxt, GIVEN, OF_FORM } from './attack-line';
import { genAutoAtt } from './automatic-attacks';
import { attackOfCreature } from './creature-attacks';
import { genAutoAttMon } from './feat-variants';
import { ownAttack } from './own-attacks';
import { attackOfBody, attackOfBodyNow, genAttMeta } from './shape-attacks';
import { genAutoSortAtt } from './spell-attacks';
import { getExpArmes } from './weapon-proficiency';
import { weaponsOfAlly } from './weapons-of-allies';

/** `numberedRules('att#_txt', 10, rule)` is a rule for `att1_txt` to `att10_txt`, each with its number. */
function numberedRules<C = Context>(
  pattern: string,
  count: number,
  rule: (c: C, n: number) => string,
): Record<string, (c: C) => string> {
  const numbers = range(1, count);
  return Object.fromEntries(numbers.map((n) => [pattern.replace('#', String(n)), (c: C) => rule(c, n)]));
}

const written = (attack: AttackCode | undefined) => (attack ? writeAttack(attack) : '');

/** Attacks of the shape taken are marked. */
function lineOfForm(c: Context, attack: AttackCode | undefined): string {
  const line = attCodeToTxt(c, attack);
  return line && line + OF_FORM;
}

/** Once more with one or two combat feats. */
const variants = [1, 2, 3];

forEveryone({
  expertise: getExpArmes,
  ...numberedRules('att#_auto_txt', 5, (c, n) => attCodeToTxt(c, genAutoAtt(c, n))),
  ...numberedRules('att#sort_txt', 3, (c, n) => attCodeToTxt(c, genAutoSortAtt(c, n))),
  ...numberedRules('att#meta_txt', 3, (c, n) => lineOfForm(c, genAttMeta(c, n))),
  ...numberedRules('att#poss_txt', 3, (c, n) => attCodeToTxt(c, attackOfBodyNow(c, n))),
});

// Characters

Perso.rules<Context<Perso>>({
  ...numberedRules('att#_txt', 10, (c, n) => attCodeToTxt(c, ownAttack(c, n), n)),
  ...numberedRules('att#meta', 3, (c, n) => written(genAttMeta(c, n))),
  ...numberedRules('att#poss', 3, (c, n) => written(attackOfBody(c, n))),
});
for (const variant of variants) {
  const line = (c: Context, n: number) => lineOfForm(c, genAutoAttMon(c, genAttMeta(c, n), variant));
  Perso.rules<Context<Perso>>(numberedRules(`att#meta_txt_auto${variant}`, 3, line));
}

// Creatures

const bornAttacks = 5;

/** A companion uses its natural weapons as its kind does; without a kind it has no attacks. */
function bornAttack(c: Context<Monstre>, n: number): AttackCode | undefined {
  const creature = c.record;
  const isCompanion = c.slot.kind !== 'ally' && c.slot.kind !== 'eidolon';
  const kind = isCompanion ? baseCreature(c) : creature;
  if (!kind) return undefined;
  const natural = naturalSlots.map((slot) => creature[`att_nat${slot}`]);
  // By its own record a companion is of the race "Animal Companion".
  const ofItsRace: Monstre = Object.create(creature, { race_FR: { value: kind.race_FR } });
  return attackOfCreature(
    ofItsRace,
    { natural, held: weaponsOfAlly(c) },
    n,
    ofKind(c, kind.code_attaques, 'code_attaques'),
  );
}

/** The attacks that it is born with, then those that the player put together for it. */
function attackOfAlly(c: Context<Monstre>, n: number): string {
  return n <= bornAttacks ? written(bornAttack(c, n)) : getAttDefAll(c, (n - bornAttacks) as 1 | 2 | 3 | 4 | 5);
}

Monstre.rules<Context<Monstre>>({
  ...numberedRules('att#', 10, attackOfAlly),
  ...numberedRules('att#_txt', 10, (c, n) => attCodeToTxt(c, ownAttack(c, n), n <= bornAttacks ? GIVEN : n)),
});
for (const variant of variants) {
  const line = (c: Context, n: number) => attCodeToTxt(c, genAutoAttMon(c, ownAttack(c, n), variant));
  Monstre.rules<Context<Monstre>>(numberedRules(`att#_txt_auto${variant}`, 5, line));
}
