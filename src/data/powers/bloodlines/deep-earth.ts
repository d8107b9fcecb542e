/*
 * Builds the rows for the six powers, ids 6368 to 6373, that carry lignage '96,'. They are split
 * over four features calls by type code ('Mag', 'Ext', 'Sur', 'Nat') and spread into one flat
 * read-only array. Each row names its lignage itself, so a row added here needs its own '96,'.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { daily, defence, features, manyADay, namesake } from '../features';

/**
 * Effect texts are pairs, English first and French second, and the order must hold because nothing
 * else marks the language. Rows whose summary goes through told name a field for it, txtMan or
 * txtComb, while Earth Glide keeps its resume texts on the plain row. Later keys win in an object
 * spread, so Rockseer, which writes lignage ahead of daily and gives, relies on neither of them
 * bringing a lignage of its own. Distances are converted at 0.3 m to the foot: 30 feet in Tremor
 * become 9 m in French.
 */
export const deepEarthPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtMan', {
      id: 6369,
      nom_EN: 'Tremor',
      nom_FR: 'Secousse',
      ...manyADay,
      lignage: '96,',
      resume_EN: 'The ground shakes and trips a creature within 30 feet.',
      resume_FR: 'Le sol tremble et fait un croc-en-jambe à une créature à 9 m ou moins.',
    }),
  ]),
  ...features('Ext', [
    {
      id: 6370,
      nom_EN: 'Rockseer',
      nom_FR: 'Devin de la pierre',
      lignage: '96,',
      ...daily,
      ...gives({
        txtComp: [
          'Perception - +2 (racial) on checks to notice unusual stonework',
          'Perception - +2 (racial) pour remarquer les irrégularités dans les constructions en pierre',
        ],
      }),
    },
    told('txtMan', {
      id: 6373,
      nom_EN: 'Strength of Stone',
      nom_FR: 'Force de la pierre',
      ...defence,
      lignage: '96,',
      ...gives({ RD_ada: 10, imm_petrification: true }),
      resume_EN: 'While on the ground, you cannot be bull rushed, dragged, grappled, repositioned or tripped.',
      resume_FR:
        'Tant que vous touchez le sol, vous ignorez bousculade, entraînement, lutte, repositionnement et croc-en-jambe.',
    }),
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6371,
      nom_EN: 'Crystal Shard',
      nom_FR: 'Éclat de cristal',
      ...daily,
      lignage: '96,',
      resume_EN:
        'For 1 minute, a weapon of metal or stone is the bane of earth creatures, oozes and constructs of stone or metal.',
      resume_FR:
        'Pendant 1 minute, une arme de métal ou de pierre est tueuse de créatures de terre, de vases et de créatures artificielles de pierre ou de métal.',
    }),
    {
      id: 6372,
      ...namesake('Earth Glide', 'Nage dans la terre', 'sorcerer', 'ensorceleur'),
      ...daily,
      lignage: '96,',
      activation_utile: true,
      resume_EN: 'You glide through earth and stone at half your speed.',
      resume_FR: 'Vous glissez dans la terre et la pierre à la moitié de votre vitesse.',
    },
  ]),
  ...features('Nat', [
    {
      id: 6368,
      nom_EN: 'Bloodline Arcana [Deep Earth]',
      nom_FR: 'Arcanes de lignage [Profondeurs]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Deep Earth] - +1 to the DC of your spells while you and your target are underground',
          'Arcanes de lignage [Profondeurs] - +1 au DD de vos sorts quand votre cible et vous êtes sous terre',
        ],
      }),
      lignage: '96,',
    },
  ]),
];
