import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { daily, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of wind. */
export const windRevelations: readonly PouvoirRow[] = [
  ...mystery(114, [
    {
      id: 5160,
      nom_EN: 'Wings of Air',
      nom_FR: 'Ailes aériennes',
      ...daily,
      activation_utile: true,
      niv_min_typ: 7,
      resume_EN: 'You grow wings of air.',
      resume_FR: 'Il vous pousse des ailes aériennes.',
    },
    {
      id: 5161,
      nom_EN: 'Air Barrier',
      nom_FR: "Barrière d'air",
      ...daily,
      activation_utile: true,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'A wall of air protects you.',
      resume_FR: "Une barrière d'air vous protège.",
    },
    {
      id: 5162,
      nom_EN: 'Touch of Electricity',
      nom_FR: 'Caresse électrique',
      ...daily,
      resume_EN: 'Your touch shocks.',
      resume_FR: 'Votre contact électrise.',
    },
    told('txtComb', {
      id: 5163,
      nom_EN: 'Thunderburst',
      nom_FR: 'Coup de tonnerre',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'A clap of thunder within 100 feet deals bludgeoning damage and deafens for 1 hour (Fortitude half).',
      resume_FR:
        'Un coup de tonnerre à 30 m ou moins inflige des dégâts contondants et assourdit 1 heure (Vigueur 1/2).',
    }),
    {
      id: 5164,
      nom_EN: 'Gaseous Form',
      nom_FR: 'Forme gazeuse',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You can turn into a cloud of gas.',
      resume_FR: 'Vous pouvez vous changer en nuage de gaz.',
    },
    {
      id: 5165,
      nom_EN: 'Invisibility',
      nom_FR: 'Invisibilité',
      ...daily,
      niv_min_typ: 3,
      resume_EN: 'You can turn invisible.',
      resume_FR: 'Vous pouvez devenir invisible.',
    },
    {
      id: 5166,
      nom_EN: 'Spark Skin',
      nom_FR: 'Peau électrique',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You resist electricity.',
      resume_FR: "Vous résistez à l'électricité.",
    },
    told('txtComb', {
      id: 5167,
      nom_EN: 'Lightning Breath',
      nom_FR: 'Souffle électrique',
      ...daily,
      resume_EN: 'You breathe a 30-foot line of electricity (Reflex half).',
      resume_FR: "Vous soufflez une ligne d'électricité de 9 m (Réflexes 1/2).",
    }),
    {
      id: 5168,
      nom_EN: 'Wind Sight',
      nom_FR: 'Vision du vent',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You see and hear through wind and storm.',
      resume_FR: 'Vous voyez et entendez à travers vent et tempête.',
    },
    {
      id: 5169,
      nom_EN: 'Vortex Spells',
      nom_FR: 'Vortex de sorts',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Critical hits with your spells stagger their victims.',
      resume_FR: 'Les critiques de vos sorts font chanceler leurs victimes.',
    },
  ]),
  ...features('Sur', [
    {
      id: 8201,
      nom_EN: 'Final Revelation [Wind]',
      nom_FR: 'Révélation finale [Vent]',
      ...gives({
        txtSorts: [
          'Final Revelation [Wind] - air and electricity spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          "Révélation finale [Vent] - vos sorts d'air et d'électricité peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût",
        ],
      }),
      domaine: 114,
    },
  ]),
];
