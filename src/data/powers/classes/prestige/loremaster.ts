/*
 * Lays out the rows of the loremaster: the secrets, the fixed features and the choices, with a
 * computed block at the end. Secrets with a settled effect share one set of fields that grants
 * 4098, the row of Secret; 4099 and 4106, which need a further pick, are choices and grant 4098
 * themselves. The last block is derived from skillRows when the module loads, one row for each
 * skill outside skillGroups, so a change in the table of skills changes the rows here. What gives
 * and granting return is spread into a row, while told takes the whole row.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { skillRows } from '../../../skills';
import { gives, granting, told } from '../../effects';
import { choices, daily, features, powers } from '../../features';

/** Craft, Knowledge, Perform and Profession as a whole */
const skillGroups = [93, 94, 95, 96];

/**
 * The ids of the computed rows are sums, so they must miss the ids written by hand. The four skill
 * groups would land on 4201 to 4204 (4108 + 93 = 4201, which is Lore), and the filter drops them;
 * a skill with id 97 would get 4205. A skill whose nom_FR is undefined shows its English name in
 * French too, through the default in the destructuring. Secret Health has its own list,
 * "4098,1486,", which repeats 4098 beside the id for Toughness, while its neighbours rely on the
 * list they share.
 */
export const loremasterPowers: readonly PouvoirRow[] = [
  // The secrets stand in the line of Secret
  ...powers({ typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('4098,') }, [
    {
      id: 4100,
      nom_EN: 'Secret Health',
      nom_FR: 'Santé secrète',
      ...granting('4098,1486,'),
      resume_EN: 'You gain the Toughness feat.',
      resume_FR: 'Vous gagnez le don Robustesse.',
    },
    {
      id: 4101,
      nom_EN: 'Secrets of Inner Strength',
      nom_FR: 'Secrets de la force intérieure',
      ...gives({ JS_Vol_aut: 2 }),
      resume_EN: '+2 on Will saves.',
      resume_FR: '+2 aux jets de Volonté.',
    },
    {
      id: 4102,
      nom_EN: 'The Lore of True Stamina',
      nom_FR: 'Savoir de la vraie endurance',
      ...gives({ JS_Vig_aut: 2 }),
      resume_EN: '+2 on Fortitude saves.',
      resume_FR: '+2 aux jets de Vigueur.',
    },
    {
      id: 4103,
      nom_EN: 'Secret Knowledge of Avoidance',
      nom_FR: "Connaissance secrète de l'évitement",
      ...gives({ JS_Ref_aut: 2 }),
      resume_EN: '+2 on Reflex saves.',
      resume_FR: '+2 aux jets de Réflexes.',
    },
    {
      id: 4104,
      nom_EN: 'Weapon Trick',
      nom_FR: "Astuce d'arme",
      ...gives({ attaque_aut: 1 }),
      resume_EN: '+1 on attack rolls.',
      resume_FR: "+1 aux jets d'attaque.",
    },
    {
      id: 4105,
      nom_EN: 'Dodge Trick',
      nom_FR: "Astuce d'esquive",
      ...gives({ CA_esq: 1 }),
      resume_EN: '+1 dodge bonus to AC.',
      resume_FR: "Bonus d'esquive de +1 à la CA.",
    },
    {
      id: 4107,
      nom_EN: 'Newfound Arcana',
      nom_FR: 'Arcanes découverts',
      ...gives({ sorts_1: 1 }),
      resume_EN: 'One more spell of level 1 each day.',
      resume_FR: 'Un sort de niveau 1 de plus par jour.',
    },
    {
      id: 4108,
      nom_EN: 'More Newfound Arcana',
      nom_FR: 'Nouveaux arcanes découverts',
      ...gives({ sorts_2: 1 }),
      resume_EN: 'One more spell of level 2 each day.',
      resume_FR: 'Un sort de niveau 2 de plus par jour.',
    },
  ]),
  ...features('Ext', [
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
    told('txtSorts', {
      id: 4204,
      nom_EN: 'True Lore',
      nom_FR: 'Savoir divin',
      ...daily,
      resume_EN: 'In 1 minute you gain the answers of legend lore or analyze dweomer.',
      resume_FR: "En 1 minute, vous obtenez les réponses de mythes et légendes ou d'analyse d'enchantement.",
    }),
  ]),
  ...choices('Ext', [
    { id: 4098, nom_EN: 'Secret', nom_FR: 'Secret', particularite: true },
    {
      id: 4099,
      nom_EN: 'Instant Mastery',
      nom_FR: 'Maîtrise instantanée',
      ...granting('4098,'),
      resume_EN: '4 ranks in a skill in which you have none.',
      resume_FR: "4 rangs dans une compétence où vous n'en avez aucun.",
    },
    {
      id: 4106,
      nom_EN: 'Applicable Knowledge',
      nom_FR: 'Savoir applicable',
      ...granting('4098,'),
      resume_EN: 'Any one feat.',
      resume_FR: 'Un don au choix.',
    },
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
