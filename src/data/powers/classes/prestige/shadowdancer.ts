/*
 * Lists the powers of this class by nature ('Sur', 'Mag', 'Ext') and ends with a single choice,
 * the rogue talent. Most rules are carried as sentences for the reader; darkvision is the one
 * given as a bare number. Two powers whose names could be confused with those of other classes go
 * through namesake, which receives the class name in both languages.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { choices, daily, defence, features, namesake } from '../../features';

/**
 * Names are a poor key here. Hide in Plain Sight (8245) is 'Dissimulation' in French, while the
 * ranger's power of the same English name is 'Discrétion totale', and the French names of 4211 and
 * 4214 differ by one final letter. Shadow Master (4217) keeps its 10/- and +2 inside the sentences
 * because they hold only in dim light, whereas vis_noi: 60 on 4208 has no such condition.
 */
export const shadowdancerPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    {
      id: 8245,
      ...namesake('Hide in Plain Sight', 'Dissimulation', 'shadowdancer', 'maître des ombres'),
      ...gives({
        txtComp: [
          'Hide in Plain Sight - within 10 feet of dim light, you can hide even while watched',
          "Dissimulation - à 3 m ou moins d'une lumière faible, vous pouvez vous cacher même si l'on vous observe",
        ],
      }),
    },
    { id: 4211, nom_EN: 'Summon Shadow', nom_FR: "Convocation d'ombre" },
    told('txtComb', {
      id: 4215,
      nom_EN: 'Shadow Jump',
      nom_FR: 'Téléportation par les ombres',
      ...daily,
      resume_EN: 'You travel from one dim light to another, as by dimension door.',
      resume_FR: "Vous passez d'une zone de lumière faible à une autre, comme avec porte dimensionnelle.",
    }),
    {
      id: 4217,
      nom_EN: 'Shadow Master',
      nom_FR: 'Maître des ombres',
      ...defence,
      ...gives({
        txtComb: [
          'Shadow Master - in dim light: damage reduction 10/-, +2 (luck) on saving throws, and your critical hits blind',
          'Maître des ombres - sous une lumière faible : réduction de dégâts 10/-, +2 (chance) aux jets de sauvegarde, et vos coups critiques aveuglent',
        ],
      }),
    },
  ]),
  ...features('Mag', [
    { id: 4210, nom_EN: 'Shadow Illusion', nom_FR: 'Ombres illusoires', ...daily },
    { id: 4214, nom_EN: 'Shadow Call', nom_FR: "Convocation d'ombres", ...daily },
    { id: 4216, nom_EN: 'Shadow Power', nom_FR: "Pouvoir de l'ombre", ...daily },
  ]),
  ...features('Ext', [
    { id: 4208, nom_EN: 'Darkvision', nom_FR: 'Vision dans le noir', ...gives({ vis_noi: 60 }) },
    {
      id: 4212,
      ...namesake('Slippery Mind', 'Esprit fuyant', 'shadowdancer', 'maître des ombres'),
      ...defence,
      ...gives({
        txtJS: [
          'Slippery Mind - one round after a failed save against an enchantment, you can try again once',
          'Esprit fuyant - un round après un échec contre un enchantement, vous pouvez retenter le jet une fois',
        ],
      }),
    },
  ]),
  ...choices('Ext', [{ id: 4209, nom_EN: 'Rogue Talent', nom_FR: 'Talent de roublard' }]),
];
