import type { PouvoirRow } from '../../model/pouvoir';
import { gives } from './effects';

/** Ways to fight that are open to everyone and switched on in play. The rules work out what they give. */
export const combatOptions: readonly PouvoirRow[] = [
  {
    id: 1351,
    nom_EN: 'Fight Defensively',
    nom_FR: 'Combat défensif',
    type: 'option de combat',
    activation_utile: true,
    resume_EN: '-4 on attacks for a +2 dodge bonus to AC, +3 with 3 ranks of Acrobatics.',
    resume_FR: "-4 aux attaques pour un bonus d'esquive de +2 à la CA, +3 avec 3 rangs en Acrobaties.",
    ...gives({}, 'CA_esq', 'CA_bou', 'attaque_aut'),
  },
  {
    id: 1352,
    nom_EN: 'Total Defense',
    nom_FR: 'Défense totale',
    type: 'option de combat',
    activation_utile: true,
    resume_EN: 'No attacks, for a +4 dodge bonus to AC, +6 with 3 ranks of Acrobatics.',
    resume_FR: "Aucune attaque, pour un bonus d'esquive de +4 à la CA, +6 avec 3 rangs en Acrobaties.",
    ...gives({}, 'CA_esq', 'CA_bou'),
  },
];
