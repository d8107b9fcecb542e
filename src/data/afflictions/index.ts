import type { AfflictionRow } from '../../model/affliction';
import { curses } from './curses';
import { diseases } from './diseases';
import { monsterPoisons } from './monster-poisons';
import { poisons } from './poisons';

/** Poisons, diseases and curses. */
export const afflictions: readonly AfflictionRow[] = [...curses, ...diseases, ...monsterPoisons, ...poisons];
