import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting } from '../../effects';
import { choices, daily, effects, features, namesake, powers } from '../../features';

export const battleHeraldPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    {
      id: 5958,
      ...namesake('Inspiring Command', 'Ordre exaltant', 'battle herald', 'héraut de guerre'),
      particularite: true,
    },
  ]),
  ...features('Ext', [
    { id: 5943, nom_EN: 'Inspiring Command', nom_FR: 'Ordre exaltant', ...daily, activation_utile: true },
    { id: 5971, nom_EN: 'Improved Leadership', nom_FR: 'Prestige supérieur' },
    { id: 5972, nom_EN: 'Voice of Authority', nom_FR: "Voix de l'autorité" },
    { id: 5973, nom_EN: 'Easy March', nom_FR: 'Marche facile', ...daily },
    { id: 5975, nom_EN: 'Persistent Commands', nom_FR: 'Ordres persistants' },
    {
      id: 5977,
      nom_EN: 'Complex Commands',
      nom_FR: 'Ordres complexes',
      ...gives({
        txtComb: [
          'Complex Commands - you can give two inspiring commands at once',
          'Ordres complexes - vous pouvez donner deux ordres exaltants à la fois',
        ],
      }),
    },
  ]),
  ...powers({ type: 'ordre exaltant', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('5958,') }, [
    {
      id: 5944,
      nom_EN: 'Battle Magic',
      nom_FR: 'Magie de bataille',
      resume_EN: 'Your allies cast more surely and pierce spell resistance.',
      resume_FR: 'Vos alliés lancent leurs sorts plus sûrement et percent la résistance à la magie.',
    },
    {
      id: 5945,
      nom_EN: 'Keep Your Guard',
      nom_FR: 'En garde',
      resume_EN: 'Your allies confirm critical hits and withstand combat maneuvers better.',
      resume_FR: 'Vos alliés confirment mieux les critiques et résistent mieux aux manœuvres.',
    },
    {
      id: 5946,
      nom_EN: 'Inspired Tactics',
      nom_FR: 'Tactiques inspirées',
      resume_EN: 'Your allies succeed better at combat maneuvers.',
      resume_FR: 'Vos alliés réussissent mieux leurs manœuvres.',
    },
    {
      id: 5947,
      nom_EN: 'None Shall Fall',
      nom_FR: 'Nul ne tombera',
      resume_EN: 'You heal your allies a little each round.',
      resume_FR: 'Vous soignez un peu vos alliés à chaque round.',
    },
    {
      id: 5948,
      nom_EN: 'Pincer Maneuver',
      nom_FR: 'Manœuvre en tenaille',
      resume_EN: 'Your allies flank better and move more safely.',
      resume_FR: 'Vos alliés prennent mieux en tenaille et se déplacent plus sûrement.',
    },
    {
      id: 5949,
      nom_EN: 'Rally',
      nom_FR: 'Ralliement',
      resume_EN: 'You free allies from fear and bring the fleeing back.',
      resume_FR: 'Vous délivrez vos alliés de la peur et ramenez les fuyards.',
    },
    {
      id: 5950,
      nom_EN: 'Scatter',
      nom_FR: 'Dispersion',
      resume_EN: 'Your allies move aside without danger.',
      resume_FR: "Vos alliés s'écartent sans danger.",
    },
    {
      id: 5951,
      nom_EN: 'Stand Firm',
      nom_FR: 'Tenez bon',
      resume_EN: 'Your allies are harder to move and to wear down.',
      resume_FR: 'Vos alliés sont plus difficiles à déplacer et à épuiser.',
    },
    {
      id: 5952,
      nom_EN: 'Reveille',
      nom_FR: 'Réveil',
      resume_EN: 'You rouse allies who are asleep, stunned or confused.',
      resume_FR: 'Vous réveillez les alliés endormis, étourdis ou confus.',
    },
    {
      id: 5953,
      nom_EN: 'Sound the Charge',
      nom_FR: 'Sonnez la charge',
      resume_EN: 'Your allies charge harder and faster.',
      resume_FR: 'Vos alliés chargent plus fort et plus vite.',
    },
    {
      id: 5954,
      nom_EN: 'Teamwork',
      nom_FR: "Travail d'équipe",
      resume_EN: 'Your allies help each other better.',
      resume_FR: "Vos alliés s'entraident mieux.",
    },
    {
      id: 5955,
      nom_EN: 'Tuck and Roll',
      nom_FR: 'Roulé-boulé',
      resume_EN: 'Your allies dodge area effects and falls better.',
      resume_FR: 'Vos alliés évitent mieux les effets de zone et les chutes.',
    },
    {
      id: 5974,
      nom_EN: 'Inspire Greatness',
      nom_FR: 'Inspiration héroïque',
      resume_EN: 'You strengthen allies greatly.',
      resume_FR: 'Vous renforcez grandement des alliés.',
    },
    {
      id: 5976,
      nom_EN: 'Inspire Last Stand',
      nom_FR: 'Inspirer le dernier carré',
      resume_EN: 'Your allies fight on past their limits.',
      resume_FR: 'Vos alliés combattent au-delà de leurs limites.',
    },
  ]),
  ...effects(
    'Ext',
    [
      { id: 5962, nom_EN: 'Pincer Maneuver', nom_FR: 'Manœuvre en tenaille', variable_a_entrer: 'var' },
      { id: 5965, nom_EN: 'Sound the Charge', nom_FR: 'Sonnez la charge', variable_a_entrer: 'var' },
      { id: 5967, nom_EN: 'Keep Your Guard', nom_FR: 'En garde', variable_a_entrer: 'var' },
      { id: 5969, nom_EN: 'Teamwork', nom_FR: "Travail d'équipe", variable_a_entrer: 'var' },
    ],
    { type: 'activeDon' },
  ),
];
