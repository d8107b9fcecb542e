import type { MonstreB } from '../../../model/monstre-b';
import { MonstresB } from '../../../store/creatures';
import { getValBazChp } from '../../../text/bazar';
import { choicesOf } from '../../texts/choices';
import type { Offer } from './option';

/** The animals of the bestiary that are like all others of their kind: no trained, dire or celestial ones, no swarms. */
function isCommonAnimal(creature: MonstreB): boolean {
  const { type_base, generique, compagnon_animal, arch_base, sous_types_base, nom_FR } = creature;
  return (
    type_base === 'animal' &&
    generique &&
    !compagnon_animal &&
    arch_base === '' &&
    !nom_FR.includes(' sanguinaire') &&
    !getValBazChp(sous_types_base, 'nuee', 'sstyp')
  );
}

export const animals: Offer = ({ language }) => choicesOf(MonstresB.where(isCommonAnimal), language);
