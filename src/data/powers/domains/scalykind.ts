import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/** What the Scalykind domain and its subdomains give. */
export const scalykindPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    told('txtComb', {
      id: 7413,
      nom_EN: 'Venomous Stare',
      nom_FR: 'Regard venimeux',
      ...attack,
      ...manyADay,
      domaine: 239,
      resume_EN:
        'Your gaze deals nonlethal damage to a creature within 30 feet and fascinates it for 1 round (Will negates).',
      resume_FR:
        'Votre regard inflige des dégâts non létaux à une créature à 9 m ou moins et la fascine 1 round (Volonté annule).',
    }),
    told('txtComb', {
      id: 8183,
      nom_EN: 'Dragonbreath',
      nom_FR: 'Souffle draconique',
      ...attack,
      domaine: 240,
      ...daily,
      resume_EN: 'You breathe a 15-foot cone of acid, cold, electricity or fire (Reflex half).',
      resume_FR: "Vous soufflez un cône de 4,5 m d'acide, de froid, d'électricité ou de feu (Réflexes 1/2).",
    }),
    told('txtComb', {
      id: 8185,
      nom_EN: 'Venomous Saliva',
      nom_FR: 'Salive venimeuse',
      ...attack,
      ...manyADay,
      domaine: 242,
      resume_EN: 'As a swift action, you poison a weapon: 1 Con a round for 3 rounds (one Fortitude save cures).',
      resume_FR:
        'Par une action rapide, vous empoisonnez une arme : 1 Con par round pendant 3 rounds (un jet de Vigueur guérit).',
    }),
  ]),
  ...features('Ext', [{ id: 8184, nom_EN: 'Dinosaur Companion', nom_FR: 'Compagnon dinosaure', domaine: 241 }]),
  ...features('Ext', [{ id: 7414, nom_EN: 'Serpent Companion', nom_FR: 'Compagnon serpent', domaine: 239 }]),
];
