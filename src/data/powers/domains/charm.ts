import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, defence, features, manyADay, namesake } from '../features';

/** What the Charm domain and its subdomains give. */
export const charmPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3702,
      ...namesake('Dazing Touch', 'Toucher hébétant', 'Charm', 'Charme'),
      ...attack,
      ...manyADay,
      domaine: 5,
    },
    told('txtComb', {
      id: 3703,
      nom_EN: 'Charming Smile',
      nom_FR: 'Sourire désarmant',
      ...attack,
      ...daily,
      domaine: 5,
      resume_EN: 'As a swift action, you charm one person at a time, as by the spell.',
      resume_FR: 'Par une action rapide, vous charmez une personne à la fois, comme avec le sort.',
    }),
  ]),
  ...features('Sur', [
    told('txtCA', {
      id: 6269,
      nom_EN: 'Adoration',
      nom_FR: 'Adoration',
      ...defence,
      ...manyADay,
      domaine: 178,
      resume_EN: 'As an immediate action, you make an attacker give up its attack on you (Will negates).',
      resume_FR: 'Par une action immédiate, vous faites renoncer un adversaire à vous attaquer (Volonté annule).',
    }),
    told('txtComb', {
      id: 6270,
      nom_EN: 'Anything to Please',
      nom_FR: 'Tout pour plaire',
      ...attack,
      ...daily,
      domaine: 179,
      resume_EN: 'A creature within 30 feet does all it can to please you for 1 round (Will negates).',
      resume_FR: 'Une créature à 9 m ou moins fait tout pour vous plaire pendant 1 round (Volonté annule).',
    }),
    told('txtComb', {
      id: 8160,
      nom_EN: 'Entrancing Aura',
      nom_FR: 'Aura captivante',
      ...aura,
      domaine: 177,
      ...daily,
      resume_EN:
        'Foes within 30 feet take -5 on Perception, and count 2 Hit Dice fewer against fascination (3 at level 16).',
      resume_FR:
        'Les ennemis à 9 m ou moins subissent -5 en Perception et comptent 2 DV de moins contre la fascination (3 au niveau 16).',
    }),
  ]),
];
