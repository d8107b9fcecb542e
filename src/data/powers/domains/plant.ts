import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, defence, features, manyADay, onMelee } from '../features';

/** What the Plant domain and its subdomains give. */
export const plantPowers: readonly PouvoirRow[] = features('Sur', [
  {
    id: 3720,
    nom_EN: 'Wooden Fist',
    nom_FR: 'Poing de bois',
    ...attack,
    ...manyADay,
    ...onMelee,
    domaine: 14,
    resume_EN: 'Your unarmed strikes provoke no attack of opportunity and deal more, and lethal, damage.',
    resume_FR: "Vos coups à mains nues ne provoquent pas d'attaque d'opportunité et infligent plus de dégâts, létaux.",
  },
  told('txtCA', {
    id: 3721,
    nom_EN: 'Bramble Armor',
    nom_FR: 'Armure de ronces',
    ...defence,
    ...daily,
    domaine: 14,
    resume_EN: 'Whoever hits you in melee without reach takes piercing damage.',
    resume_FR: 'Qui vous frappe au corps à corps sans allonge subit des dégâts perforants.',
  }),
  {
    id: 6312,
    nom_EN: 'Enlarge',
    nom_FR: 'Agrandissement',
    ...manyADay,
    domaine: 233,
    activation_utile: true,
    pouvoirs_ajoutes_actifs: '1165,',
    resume_EN: 'As a swift action, you grow by one size for 1 round.',
    resume_FR: 'Par une action rapide, vous gagnez une catégorie de taille pendant 1 round.',
  },
  told('txtComb', {
    id: 6313,
    nom_EN: 'Aura of Decay',
    nom_FR: 'Aura de décomposition',
    ...aura,
    ...daily,
    domaine: 232,
    resume_EN: 'Living creatures within 30 feet take 1d6 damage (plants 2d6) and a further -1 to Strength each round.',
    resume_FR:
      'Les êtres vivants à 9 m ou moins subissent 1d6 dégâts (2d6 pour les plantes) et -1 de plus en Force à chaque round.',
  }),
]);
