import { creatureTypes } from '../data/creature-types';
import { TypeDeMonstre } from '../model/pick-list-entries';
import { catalogue } from './catalogue';

/** What a choice against a kind of creature offers: bane, a favoured judgment, a revered guide. */
export const TypeDeMonstres = catalogue(TypeDeMonstre, creatureTypes);
