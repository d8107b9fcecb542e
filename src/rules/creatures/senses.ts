/*
 * Works out the senses of a creature as numbers and attaches them to Monstre as rules. The result
 * is the better of two sources: what the creature has by nature, and the highest value among its
 * active powers. The natural part starts from the text in sens_base, lets growth replace it, and
 * then applies what is usual for the creature's type, with exceptions by race and base creature.
 * Flags count as 1 and ranges as feet, so that both can be compared as numbers; vis_360 alone ends
 * as a boolean.
 */
import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { highest } from '../tables/stacking';
import { hasGrown } from './base-creature';

export type Sense =
  'vis_noc' | 'vis_noi' | 'per_av' | 'vis_av' | 'per_vib' | 'odorat' | 'telepathie' | 'vis_ten' | 'vis_360';

/** What grown companions sense. */
const grownSenses: readonly (readonly [sense: Sense, creatures: readonly number[], feet: number])[] = [
  ['per_av', [426], 30],
  ['vis_av', [377, 378], 120],
  ['vis_av', [432, 436], 30],
  ['per_vib', [398], 60],
];

interface UsualSense {
  /** At least this, for the creatures of these types. */
  value: number;
  types: readonly string[];
  /** Races and base creatures of companions that lack it all the same. */
  notRaces: readonly string[];
  notBases: readonly number[];
}

/**
 * A sense without an entry here has no usual value, and naturalSense returns it as stored or
 * grown.
 */
const usualSenses: Partial<Record<Sense, UsualSense>> = {
  vis_noc: {
    value: 1,
    types: ['animal', 'creature magique', 'dragon', 'fee', 'plante'],
    notRaces: [
      ...['Chauve-souris sanguinaire', 'Megalodon', 'Requin', 'Ver pourpre', 'Requin marteau', 'Requin tigre'],
      ...['Moisissure jaune', 'Grand requin blanc', 'Rhinoc&eacute;ros', 'Rhinoc&eacute;ros laineux'],
    ],
    notBases: [390, 397],
  },
  vis_noi: {
    value: 60,
    types: [
      ...['aberration', 'creature artificielle', 'creature magique', 'dragon', 'exterieur'],
      ...['humanoide monstrueux', 'vermine', 'mort-vivant'],
    ],
    notRaces: ['Limace g&eacute;ante', 'Aigle g&eacute;ant'],
    notBases: [383],
  },
};

/** A sense of a creature: by nature, by its kind, or by a power in effect, whichever is best. */
export function calcSensMon(c: Context<Monstre>, sense: Sense): number {
  // The antimagic field undoes only the metamorphosis. Magic jar is tested apart from it and still
  // takes the natural senses away.
  const inOtherBody =
    (Number(c.slotValue('sort_metamorphose')) !== 0 && !c.has(powerIds.antimagicField)) || c.has(powerIds.magicJar);
  return Math.max(inOtherBody ? 0 : naturalSense(c, sense), highest(c.active, sense));
}

function naturalSense(c: Context<Monstre>, sense: Sense): number {
  const base = baseCreature(c);
  const creature = c.record;
  const given = getValBazChp((base ?? creature).sens_base, `${sense}_base`, 'str');
  // A flag must become 1 here, since Number('true') would be NaN and spoil the later comparisons.
  let value = given === 'true' ? 1 : Number(given);
  const grown = grownSenses.find(([of, creatures]) => of === sense && creatures.includes(base?.id ?? 0));
  // Growth replaces the stored range and adds nothing to it: a grown companion of base 377 has 120
  // for vis_av, whatever was stored.
  if (grown && hasGrown(c)) value = grown[2];
  const usual = usualSenses[sense];
  if (!usual) return value;
  // A familiar is not held to notBases, but the list of races below applies to it too.
  const lacksIt = c.slot.kind !== 'familiar' && usual.notBases.includes(base?.id ?? 0);
  if (lacksIt || usual.notRaces.includes(creature.race_FR)) return 0;
  // The usual value is a minimum: a dragon with 0 stored for vis_noi gets 60, and one with 120
  // keeps 120.
  return usual.types.includes(c.record.type) ? Math.max(value, usual.value) : value;
}

const senses = ['vis_noc', 'vis_noi', 'per_av', 'vis_av', 'per_vib', 'odorat', 'telepathie', 'vis_ten'] as const;

for (const sense of senses)
  Monstre.rules<Context<Monstre>>({ [sense]: (c: Context<Monstre>) => calcSensMon(c, sense) });
Monstre.rules<Context<Monstre>>({ vis_360: (c) => calcSensMon(c, 'vis_360') > 0 });
