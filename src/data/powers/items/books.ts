import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { limited, magic } from './item-rows';

export const bookPowers: readonly PouvoirRow[] = magic([
  told('txtComp', {
    id: 7115,
    nom_EN: 'Book of the Loremaster',
    nom_FR: 'Livre du maître du savoir',
    resume_EN: '3/day, a bard who takes 10 or 20 with lore master gains +5 (competence).',
    resume_FR: '3/j, un barde qui fait 10 ou 20 grâce à maître du savoir gagne +5 (compétence).',
    ...limited({}),
  }),
  told('txtComp', {
    id: 9015,
    nom_EN: 'Golem Manual',
    nom_FR: 'Manuel des golems',
    resume_EN: '+5 (competence) on the check to build this golem, whose feat and spells it supplies.',
    resume_FR: '+5 (compétence) au test pour créer ce golem, dont il fournit le don et les sorts.',
  }),
]);
