/**
 * Creatures as the app computes them, beside the numbers that the rulebook prints (published.tsv). "21>22" marks a number
 * that the app gives otherwise: the printed one is a slip, or its dice grow by an older table of sizes.
 */

import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import type { Monstre } from '../../../src/model/monstre';
import { character } from '../character';
import { attackLines, creatureOf } from './stat-block';

const rows = readFileSync(new URL('published.tsv', import.meta.url), 'utf8')
  .trimEnd()
  .split('\n')
  .slice(1)
  .map((line) => line.replaceAll(/[^\s/]+>/g, '').split('\t'));

function figures(creature: Monstre): string {
  const { BBA, BMO, CA, DMD, JS_Ref, JS_Vig, JS_Vol, comp_txt, init, pv_max } = creature;
  const armour = /(\d+), touch (-?\d+), flat-footed (\d+)/.exec(CA)?.slice(1) ?? [];
  const perception = Number(/Perception ([+-]\d+)/.exec(comp_txt)?.[1]);
  const groups = [[init], armour, [pv_max], [JS_Vig, JS_Ref, JS_Vol], [BBA, BMO, DMD], [perception]];
  return groups.map((group) => group.join('/')).join(' ');
}

/** The bonus and the damage of each attack, "-" for none. */
function attacks(creature: Monstre): string {
  const found = attackLines(creature).matchAll(/, ([+-][\d/+-]+)[a-z ]*(?:\((\d+(?:d\d+)?(?:[+-]\d+)?)?)?/g);
  return [...found].map(([, bonus, damage = '-']) => `${bonus} ${damage}`).join(', ');
}

it.each(rows)('%s %s', (id, name, published, publishedAttacks = '') => {
  character('human fighter 1', { allies: { allie1: Number(id) } });
  const creature = creatureOf('allie1');
  expect([creature.nom_EN, figures(creature), attacks(creature)]).toEqual([name, published, publishedAttacks]);
});
