import { creaturePortraits } from '../../data/built-in-pictures';
import { getValBazChp } from '../../text/bazar';

const icons = 'resources/icons/';

/** Subtypes that have pictures of their own. */
const special: Readonly<Record<string, string>> = { exterieur: 'diable', humanoide: 'geant' };

/**
 * The picture of a creature: its own file, else the one of its type, as a picture for the page or as the path of an
 * icon. '' for a type without a picture.
 */
export function getBase64Monster(type: string, file: string, creature: { sous_types: string }, asPath = false): string {
  if (file !== '') return `${icons}monstres/${file}`;
  const subtype = special[type];
  const isSpecial = subtype !== undefined && getValBazChp(creature.sous_types, subtype, 'sstyp') !== false;
  if (asPath) return `${icons}type_${type.replaceAll(/[ -]/g, '_')}${isSpecial ? `_${subtype}` : ''}.png`;
  return (isSpecial && creaturePortraits[`${type} ${subtype}`]) || (creaturePortraits[type] ?? '');
}
