import type { PouvoirRow } from '../../../../model/pouvoir';
import { skillRows } from '../../../skills';
import { gives, granting } from '../../effects';
import { choices, daily, defence, features } from '../../features';

/** Craft, Knowledge, Perform and Profession as a whole */
const skillGroups = [93, 94, 95, 96];

export const loremasterPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 4100, nom_EN: 'Secret Health', nom_FR: 'Santé secrète', ...granting('4098,') },
    { id: 4101, nom_EN: 'Secrets of Inner Strength', nom_FR: 'Secrets de la force intérieure', ...granting('4098,') },
    { id: 4102, nom_EN: 'The Lore of True Stamina', nom_FR: 'Savoir de la vraie endurance', ...granting('4098,') },
    {
      id: 4103,
      nom_EN: 'Secret Knowledge of Avoidance',
      nom_FR: "Connaissance secrète de l'évitement",
      ...granting('4098,'),
    },
    { id: 4104, nom_EN: 'Weapon Trick', nom_FR: "Astuce d'arme", ...granting('4098,') },
    { id: 4105, nom_EN: 'Dodge Trick', nom_FR: "Astuce d'esquive", ...defence, ...granting('4098,') },
    { id: 4107, nom_EN: 'Newfound Arcana', nom_FR: 'Arcanes découverts', ...granting('4098,') },
    { id: 4108, nom_EN: 'More Newfound Arcana', nom_FR: 'Nouveaux arcanes découverts', ...granting('4098,') },
    { id: 4201, nom_EN: 'Lore', nom_FR: 'Savoir' },
    {
      id: 4203,
      nom_EN: 'Greater Lore',
      nom_FR: 'Savoir supérieur',
      ...gives({
        txtComp: [
          'Greater Lore - +10 on Spellcraft checks to identify magic items',
          "Savoir supérieur - +10 aux tests d'Art de la magie pour identifier des objets magiques",
        ],
      }),
    },
    { id: 4204, nom_EN: 'True Lore', nom_FR: 'Savoir véritable', ...daily },
  ]),
  ...choices('Ext', [
    { id: 4098, nom_EN: 'Secret', particularite: true },
    { id: 4099, nom_EN: 'Instant Mastery', nom_FR: 'Maîtrise instantanée', ...granting('4098,') },
    { id: 4106, nom_EN: 'Applicable Knowledge', nom_FR: 'Savoir applicable', ...granting('4098,') },
    { id: 4202, nom_EN: 'Bonus Language', nom_FR: 'Langue supplémentaire', se_cumule: true },
  ]),
  // Four ranks in one skill: the id is that of the skill behind 4108
  ...features(
    'Ext',
    skillRows
      .filter(({ id }) => !skillGroups.includes(id))
      .map(({ id, nom_EN, nom_FR = nom_EN }) => ({
        id: 4108 + id,
        nom_EN: `Instant Mastery [${nom_EN}]`,
        nom_FR: `Maîtrise instantanée [${nom_FR}]`,
      })),
  ),
];
