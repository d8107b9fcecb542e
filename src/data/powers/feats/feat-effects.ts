import type { PouvoirRow } from '../../../model/pouvoir';
import { asking } from '../effects';
import { effects, powers } from '../features';

/** What players switch on for a while: manners of attack, and what feats do in play. */
export const featEffects: readonly PouvoirRow[] = [
  ...powers({ type: 'option de combat', option_de_combat: true, odc_tableau_des_armes: true, odc_CC: true }, [
    {
      id: 5001,
      nom_EN: 'Charge',
      activation_utile: true,
      resume_EN: 'You move up to twice your speed in a straight line and attack once: +2 to hit, -2 to AC.',
      resume_FR:
        "Vous parcourez jusqu'au double de votre vitesse en ligne droite et attaquez une fois : +2 pour toucher, -2 à la CA.",
    },
    {
      id: 5002,
      nom_EN: 'Mounted Charge',
      nom_FR: 'Charge montée',
      activation_utile: true,
      resume_EN: 'Your mount charges and you strike with it: +2 to hit, -2 to AC, and double damage with a lance.',
      resume_FR:
        "Votre monture charge et vous frappez avec elle : +2 pour toucher, -2 à la CA, et dégâts doublés à la lance d'arçon.",
    },
  ]),
  ...effects(
    'Nat',
    [
      { id: 5403, nom_EN: 'Mounted Shield', nom_FR: 'Bouclier pour la monture' },
      { id: 5505, nom_EN: 'Spell Perfection', nom_FR: 'Perfection magique' },
      { id: 7576, nom_EN: 'Andoren Falconry', nom_FR: 'Fauconnerie andorane', variable_a_entrer: 'faucAnd' },
      { id: 7806, nom_EN: 'Defending Eidolon', nom_FR: 'Eidolon défenseur' },
      { id: 7861, nom_EN: 'Judgment Surge', nom_FR: 'Jugement exacerbé', ...asking('tout') },
      { id: 7875, nom_EN: 'Ember Strike', nom_FR: 'Frappe de braise' },
    ],
    { type: 'activeDon' },
  ),
  ...effects(
    'Sur',
    [
      { id: 5395, nom_EN: 'Arcane Blast', nom_FR: 'Attaque profane' },
      {
        id: 7898,
        nom_EN: 'Sanguine Elixir',
        nom_FR: 'Élixir sanguin',
        variable_a_entrer: 'sangElix',
        ...asking('tout'),
      },
    ],
    { type: 'activeDon' },
  ),
  ...effects('Mag', [{ id: 7577, nom_EN: 'Eye of the Arclord', nom_FR: "Œil de l'archiseigneur" }], {
    type: 'activeDon',
  }),
];
