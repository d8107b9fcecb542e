/**
 * What a creature can summon stands in a code: "2///1j_1_1:227:35" is, once a day, a spell of level 1 that brings 1 of
 * creature 227 with a chance of 35 %. Others are told by a text instead: "text:a swarm:20".
 */

import { getTextLangue } from '../../app/language';
import { MonstresB } from '../../store/creatures';
import { type Language, languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';

function summoned(entry: string, language: Language): string {
  const [count, what, chance] = entry.split(':');
  const name = MonstresB.getById(Number(what))?.[`nomV_${languageSuffix(language)}`] ?? '';
  return `${count === 'text' ? getTextLangue(what, language) : `${count} ${name}`} ${chance}%`;
}

const HELLKNIGHT_SUMMONS = 7614;

function ofHellknight(c: Context): string {
  if (!c.owns(HELLKNIGHT_SUMMONS)) return '';
  const animals =
    levelIn('hellknight', c.record) < 9
      ? c.said('eagle, riding dog, wolf or leopard')
      : c.said('eagle, riding dog, wolf, leopard, dire wolf or hell hound');
  return `1h ; ${animals}`;
}

export function getSummonText(c: Context): string {
  const creature = c.creature;
  if (!creature) return ofHellknight(c);
  const [, spellLevel, ...entries] = creature.convocation_code.split('_');
  if (entries.length === 0) return '';
  const all = entries
    .join('_')
    .split('/')
    .map((entry) => summoned(entry, c.language));
  const last = all.pop() as string;
  return `${c.said('level')} ${spellLevel}, ${all.length > 0 ? `${all.join(', ')} ${c.said('or')} ` : ''}${last}`;
}
