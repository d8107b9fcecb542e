import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, defence, features, namesake } from '../features';

/** What gunslingers gain by level. */
export const gunslingerPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 8144,
      nom_EN: 'Deeds',
      nom_FR: 'Exploits',
      ...gives({
        txtComb: [
          'Deeds - with grit points, you perform deeds that your levels open',
          "Exploits - avec des points d'audace, vous accomplissez les exploits que vos niveaux vous ouvrent",
        ],
      }),
    },
    {
      id: 8145,
      ...namesake('Grit', 'Audace', 'gunslinger', 'pistolier'),
      ...daily,
      ...gives({
        txtComb: [
          'Grit - you regain 1 point with a critical hit or a killing blow of a firearm',
          "Audace - vous récupérez 1 point avec un coup critique ou un coup mortel d'une arme à feu",
        ],
      }),
    },
    { id: 8147, nom_EN: 'Nimble', nom_FR: 'Agile', ...defence, ...gives({}, 'CA_esq') },
    {
      id: 8148,
      nom_EN: 'Gun Training',
      nom_FR: 'Entraînement aux armes à feu',
      ...attack,
      ...gives({
        txtComb: [
          'Gun Training - you add your Dexterity modifier to the damage of one kind of firearm, and of another one every four levels',
          "Entraînement aux armes à feu - vous ajoutez votre modificateur de Dextérité aux dégâts d'un type d'arme à feu, et d'un autre tous les quatre niveaux",
        ],
      }),
    },
    {
      id: 8149,
      nom_EN: 'True Grit',
      nom_FR: 'Audace véritable',
      ...gives({
        txtComb: [
          'True Grit - two of your deeds cost one grit point less',
          "Audace véritable - deux de vos exploits coûtent un point d'audace de moins",
        ],
      }),
    },
  ]),
  ...features('Nat', [
    {
      id: 8146,
      nom_EN: 'Gunsmith',
      nom_FR: 'Armurier',
      ...gives({
        txtComp: [
          'Gunsmith - you can make and repair firearms and their ammunition',
          'Armurier - vous pouvez fabriquer et réparer les armes à feu et leurs munitions',
        ],
      }),
    },
  ]),
];
