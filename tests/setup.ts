/*
 * Puts the shipped stores back once, then reseeds `Math.random` before each test.
 */
import { beforeEach } from 'vitest';
import { seedRandom } from './seeded-random';
import { restoreStores } from './shipped-stores';

restoreStores();
seedRandom();
beforeEach(seedRandom);
