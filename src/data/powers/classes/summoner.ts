import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { choices, daily, defence, effects, features, namesake } from '../features';

/** What summoners gain by level. */
export const summonerPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 47, nom_EN: 'Summon Monster', nom_FR: 'Convocation de monstres', ...daily }]),
  ...features('Ext', [
    { id: 48, nom_EN: 'Eidolon' },
    { id: 5230, nom_EN: 'Shield Ally', nom_FR: 'Allié bouclier', ...defence, activation_utile: true },
  ]),
  ...features('Sur', [
    { id: 5228, nom_EN: 'Bond Senses', nom_FR: 'Partage des sens', ...daily },
    { id: 5231, nom_EN: 'Life Link', nom_FR: 'Lien vital', activation_utile: true, variable_a_entrer: 'distEidolon' },
    { id: 5232, nom_EN: "Maker's Call", nom_FR: 'Appel du créateur', ...daily },
    {
      id: 5233,
      ...namesake('Transposition', 'Transposition', 'summoner', 'conjurateur'),
      ...gives({
        txtComb: [
          "Transposition - your maker's call can swap places with your eidolon",
          "Transposition - votre appel du créateur peut vous faire échanger votre place avec celle de l'eidolon",
        ],
      }),
    },
    {
      id: 5236,
      nom_EN: 'Shield Ally, Greater',
      nom_FR: 'Allié bouclier supérieur',
      ...defence,
      activation_utile: true,
      variable_a_entrer: 'allyConj',
    },
    {
      id: 5237,
      nom_EN: 'Life Bond',
      nom_FR: 'Lien de vie',
      ...defence,
      ...gives({
        txtComb: [
          'Life Bond - as long as your eidolon has hit points, it takes the damage that would bring you below 0',
          'Lien de vie - tant que votre eidolon a des points de vie, il subit les dégâts qui vous feraient passer en dessous de 0',
        ],
      }),
    },
    { id: 5238, nom_EN: 'Merge Forms', nom_FR: 'Fusion', ...daily },
    { id: 5240, nom_EN: 'Twin Eidolon', nom_FR: 'Eidolon jumeau', ...daily },
  ]),
  ...choices('Sur', [
    { id: 5234, nom_EN: 'Aspect' },
    { id: 5239, nom_EN: 'Aspect, Greater', nom_FR: 'Aspect supérieur' },
  ]),
  ...effects('Sur', [{ id: 5241, nom_EN: 'Twin Eidolon', nom_FR: 'Eidolon jumeau', ...asking('tout') }]),
];
