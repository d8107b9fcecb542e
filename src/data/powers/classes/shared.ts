import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives } from '../effects';
import { features } from '../features';

/** What several classes have. */
export const sharedClassPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    {
      id: 1,
      nom_EN: 'Arcane Bond (bonded object)',
      nom_FR: 'Pacte magique (objet fétiche)',
      toujours_actif: false,
      utilisations_quotidiennes: true,
    },
  ]),
  { id: 6, nom_EN: 'Cantrips', nom_FR: 'Tours de magie', particularite: true },
  { id: 17, nom_EN: 'Bonus Feat', nom_FR: 'Don de combat supplémentaire', pouvoir_de_classe_achoix: true },
  { id: 18, nom_EN: 'Arcane Bond', nom_FR: 'Pacte magique', pouvoir_de_classe_achoix: true },
  ...features('Mag', [{ id: 13, nom_EN: 'Orisons', nom_FR: 'Oraisons', toujours_actif: false }]),
  ...features('Ext', [
    {
      id: 14,
      nom_EN: 'Wild Empathy',
      nom_FR: 'Empathie sauvage',
      ...always({}, 'txtComp'),
    },
    {
      id: 1212,
      nom_EN: 'Uncanny Dodge',
      nom_FR: 'Esquive instinctive',
      capacite_def: true,
      ...always({
        txtCA: [
          'Flat-footed - you are never caught flat-footed and keep your Dexterity bonus against invisible foes',
          "Pris au dépourvu - vous n'êtes jamais pris au dépourvu et gardez votre bonus de Dextérité contre les adversaires invisibles",
        ],
      }),
    },
    {
      id: 1213,
      nom_EN: 'Trap Sense',
      nom_FR: 'Sens des pièges',
      capacite_def: true,
      ...always({}, 'txtCA', 'txtJS'),
    },
    {
      id: 1214,
      nom_EN: 'Improved Uncanny Dodge',
      nom_FR: 'Esquive instinctive supérieure',
      capacite_def: true,
      evolution_de: '1212,',
      ...always({
        txtCA: [
          'Flat-footed - you are never caught flat-footed and keep your Dexterity bonus against invisible foes ## Flanking - you cannot be flanked, except by a rogue at least four levels above yours',
          "Pris au dépourvu - vous n'êtes jamais pris au dépourvu et gardez votre bonus de Dextérité contre les adversaires invisibles ## Prise en tenaille - vous ne pouvez pas être pris en tenaille, sauf par un roublard d'au moins quatre niveaux de plus que vous",
        ],
      }),
    },
    {
      id: 8143,
      nom_EN: 'Poison Use',
      nom_FR: 'Utilisation du poison',
      ...gives({
        txtComb: [
          'Poison Use - you never poison yourself by accident when you apply poison to a weapon',
          'Utilisation du poison - vous ne vous empoisonnez jamais par accident en enduisant une arme de poison',
        ],
      }),
    },
  ]),
];
