import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { aura, daily, effects, features, manyADay } from '../features';

/** What the Glory domain and its subdomains give. */
export const gloryPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComp', {
      id: 3728,
      nom_EN: 'Touch of Glory',
      nom_FR: 'Toucher glorieux',
      ...manyADay,
      domaine: 17,
      resume_EN: 'The creature that you touch adds the bonus to one Charisma-based check within the hour.',
      resume_FR: "La créature touchée ajoute le bonus à un test de Charisme dans l'heure.",
    }),
  ]),
  ...features('Sur', [
    told('txtCA', {
      id: 3729,
      nom_EN: 'Divine Presence',
      nom_FR: 'Présence divine',
      ...aura,
      ...daily,
      domaine: 17,
      resume_EN: 'Allies within 30 feet are under a sanctuary.',
      resume_FR: "Les alliés à 9 m ou moins sont sous l'effet d'un sanctuaire.",
    }),
    told('txtComb', {
      id: 8500,
      nom_EN: 'Channel Boost',
      nom_FR: 'Canalisation glorieuse',
      domaine: 17,
      resume_EN: 'The DC of the positive energy that you channel to harm undead rises by 2.',
      resume_FR: "Le DD de l'énergie positive que vous canalisez pour blesser les morts-vivants augmente de 2.",
    }),
    {
      id: 6287,
      nom_EN: 'Aura of Heroism',
      nom_FR: "Aura d'héroïsme",
      ...aura,
      ...daily,
      domaine: 203,
      activation_utile: true,
      pouvoirs_ajoutes_actifs: '2603,',
      resume_EN: 'You and allies within 30 feet are under heroism.',
      resume_FR: "Vous et les alliés à 9 m ou moins êtes sous l'effet d'héroïsme.",
    },
    told('txtJS', {
      id: 6288,
      nom_EN: 'Honor Bound',
      nom_FR: "Lié par l'honneur",
      ...manyADay,
      domaine: 204,
      resume_EN:
        'Your touch grants a new save against each charm or compulsion. You can repeat one of your own as an immediate action.',
      resume_FR:
        "Votre contact accorde un nouveau jet contre chaque charme ou coercition. Vous pouvez refaire l'un des vôtres par une action immédiate.",
    }),
  ]),
  ...effects('Sur', [
    told('txtCA', {
      id: 3731,
      nom_EN: 'Divine Presence',
      nom_FR: 'Présence divine',
      resume_EN: 'Whoever would attack you must first succeed at a Will save.',
      resume_FR: "Qui veut vous attaquer doit d'abord réussir un jet de Volonté.",
    }),
  ]),
];
