import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives } from '../../effects';
import { attack, daily, features } from '../../features';

export const arcaneArcherPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4022, nom_EN: 'Enhance Arrows (magic)', nom_FR: 'Flèche magique (magie)', ...attack },
    { id: 4023, nom_EN: 'Enhance Arrows', nom_FR: 'Flèche magique', ...attack },
    { id: 4024, nom_EN: 'Enhance Arrows (elemental)', nom_FR: 'Flèche magique (élémentaire)', ...attack },
    { id: 4025, nom_EN: 'Enhance Arrows (distance)', nom_FR: 'Flèche magique (distance)', ...attack },
    { id: 4026, nom_EN: 'Enhance Arrows (elemental burst)', nom_FR: 'Flèche magique (énergie intense)', ...attack },
    { id: 4027, nom_EN: 'Enhance Arrows (aligned)', nom_FR: 'Flèche magique (alignement)', ...attack },
    {
      id: 4028,
      nom_EN: 'Imbue Arrow',
      nom_FR: 'Flèche imprégnée',
      ...attack,
      ...gives({
        txtComb: [
          'Imbue Arrow - you can place an area spell on an arrow, which bursts where the arrow strikes',
          'Flèche imprégnée - vous pouvez placer un sort de zone sur une flèche : il éclate là où elle frappe',
        ],
      }),
    },
    { id: 4033, nom_EN: 'Enhance Arrows (flaming)', nom_FR: 'Flèche magique (feu)', ...attack, activation_utile: true },
    { id: 4034, nom_EN: 'Enhance Arrows (frost)', nom_FR: 'Flèche magique (froid)', ...attack, activation_utile: true },
    {
      id: 4035,
      nom_EN: 'Enhance Arrows (shock)',
      nom_FR: 'Flèche magique (foudre)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4036,
      nom_EN: 'Enhance Arrows (flaming burst)',
      nom_FR: 'Flèche magique (feu intense)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4037,
      nom_EN: 'Enhance Arrows (icy burst)',
      nom_FR: 'Flèche magique (froid intense)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4038,
      nom_EN: 'Enhance Arrows (shocking burst)',
      nom_FR: 'Flèche magique (foudre intense)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4039,
      nom_EN: 'Enhance Arrows (anarchic)',
      nom_FR: 'Flèche magique (anarchique)',
      ...attack,
      activation_utile: true,
    },
    {
      id: 4040,
      nom_EN: 'Enhance Arrows (axiomatic)',
      nom_FR: 'Flèche magique (axiomatique)',
      ...attack,
      activation_utile: true,
    },
    { id: 4041, nom_EN: 'Enhance Arrows (holy)', nom_FR: 'Flèche magique (sainte)', ...attack, activation_utile: true },
    {
      id: 4042,
      nom_EN: 'Enhance Arrows (unholy)',
      nom_FR: 'Flèche magique (impie)',
      ...attack,
      activation_utile: true,
    },
  ]),
  ...features('Mag', [
    { id: 4029, nom_EN: 'Seeker Arrow', nom_FR: 'Flèche chercheuse', ...attack, ...daily },
    { id: 4030, nom_EN: 'Phase Arrow', nom_FR: 'Flèche de phase', ...attack, ...daily },
    { id: 4031, nom_EN: 'Hail of Arrows', nom_FR: 'Pluie de flèches', ...attack, ...daily },
    { id: 4032, nom_EN: 'Arrow of Death', nom_FR: 'Flèche de mort', ...attack },
  ]),
];
