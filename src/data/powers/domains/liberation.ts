import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { aura, daily, features, manyADay } from '../features';

/** What the Liberation domain and its subdomains give. */
export const liberationPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    told('txtMan', {
      id: 3737,
      nom_EN: 'Liberation',
      nom_FR: 'Libération',
      ...daily,
      domaine: 20,
      resume_EN: 'You move freely whatever magic hinders you, as by freedom of movement.',
      resume_FR: 'Vous bougez librement malgré toute entrave magique, comme avec liberté de mouvement.',
    }),
    {
      id: 3738,
      nom_EN: "Freedom's Call",
      nom_FR: 'Appel de la liberté',
      ...aura,
      ...daily,
      domaine: 20,
      ...gives({
        txtComb: [
          "Freedom's Call - allies within 30 feet are not affected by confusion, grapple, fear, paralysis, pinning or shaking",
          "Appel de la liberté - les alliés à 9 m ou moins échappent à la confusion, la lutte, la peur, la paralysie et l'immobilisation",
        ],
      }),
    },
    told('txtComp', {
      id: 6299,
      nom_EN: 'Powerful Persuader',
      nom_FR: 'Persuasion irrésistible',
      ...daily,
      domaine: 221,
      resume_EN: 'You roll a Diplomacy or Intimidate check twice and keep the better result.',
      resume_FR: "Vous lancez deux fois un test de Diplomatie ou d'Intimidation et gardez le meilleur résultat.",
    }),
  ]),
  ...features('Mag', [
    told('txtJS', {
      id: 6298,
      nom_EN: "Liberty's Blessing",
      nom_FR: 'Bénédiction de la liberté',
      ...manyADay,
      domaine: 220,
      resume_EN: 'The creature that you touch may repeat, within a minute, a save against an effect that it suffers.',
      resume_FR:
        "La créature touchée peut refaire, dans la minute, un jet de sauvegarde contre un effet qu'elle subit.",
    }),
  ]),
];
