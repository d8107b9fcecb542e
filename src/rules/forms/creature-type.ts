import { asCharacter, type Being, isCreature } from '../../model/being';
import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { idSet } from '../id-sets';

/** Template powers that change the creature type; where a creature has several, the last line that holds counts. */
const typesOfTemplates: readonly (readonly [type: string, powers: readonly number[]])[] = [
  ['exterieur', [2343, 2344]], // Half-celestial, half-fiend
  ['dragon', [2394]], // Half-dragon
  ['mort-vivant', [2406, 2407, 39, 4785, 7235, 7261]], // Skeleton, zombie, lich, ghost, skeletal champion, vampire
];
const typesInEffect: readonly (readonly [type: string, power: number])[] = [
  ['mort-vivant', powerIds.shadowProjection],
  ['creature artificielle', powerIds.puppetCurse],
];

/** The creature type once templates have changed it. A familiar's is that of the animal it was made from. */
export function lastingType(baseType: string, record: Being, familiarOf?: Monstre): string {
  const active = idSet(record.pouvoirs_actifs);
  const templates = record.pouvoirs_du_perso + (asCharacter(record)?.archetypes ?? '');
  const owned = idSet(templates);
  let type = baseType || 'humanoide';
  if (familiarOf) type = familiarOf.type_base;
  const isAwakened = active.has(powerIds.awaken) && baseType === 'animal' && record.intelligence <= 2;
  if (isCreature(record) && ((familiarOf && type === 'animal') || isAwakened)) type = 'creature magique';
  for (const [changed, powers] of typesOfTemplates) if (powers.some((power) => owned.has(power))) type = changed;
  return type;
}

/** The creature type of the moment, which powers in effect change, too. */
export function chgtType(baseType: string, record: Being, familiarOf?: Monstre): string {
  const active = idSet(record.pouvoirs_actifs);
  const changed = typesInEffect.findLast(([, power]) => active.has(power));
  return changed?.[0] ?? lastingType(baseType, record, familiarOf);
}
