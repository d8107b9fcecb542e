/*
 * Builds the Starsoul bloodline from three groups of rows, by kind of power. The spell-like rows
 * describe their attacks in words tied to txtComb, while the 'Ext' rows put resistances and senses
 * in values. Distances and damage in the summaries are plain text, written separately for each
 * language.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/**
 * French summaries count 1.5 m for 5 feet, so the 30-foot reach of Minute Meteors reads 9 m; a
 * changed distance must be converted there as well. Voidwalker sets res_froid to 5 and Starborn
 * sets it to 99, on separate rows. Starborn's fast healing is text, since it holds just outdoors
 * at night. The arcana's duration follows the spell: a failed save against a level 3 evocation
 * dazzles for 3 rounds.
 */
export const starsoulPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 6350,
      nom_EN: 'Minute Meteors',
      nom_FR: 'Météores miniatures',
      ...manyADay,
      lignage: '86,',
      resume_EN: 'Tiny meteors burn a 5-foot column within 30 feet (Reflex negates).',
      resume_FR: 'De petits météores brûlent une colonne de 1,5 m à 9 m ou moins (Réflexes annule).',
    }),
    told('txtComb', {
      id: 6352,
      nom_EN: 'Aurora Borealis',
      nom_FR: 'Aurore boréale',
      ...attack,
      ...daily,
      lignage: '86,',
      resume_EN:
        'A sheet of colors works as a wall of fire that deals cold damage, and fascinates those near one side (Will negates).',
      resume_FR:
        "Un rideau de couleurs agit comme un mur de feu aux dégâts de froid, et fascine ceux qui sont près d'une face (Volonté annule).",
    }),
    told('txtComb', {
      id: 6353,
      nom_EN: 'Breaching the Gulf',
      nom_FR: 'Franchissement du gouffre',
      ...daily,
      lignage: '86,',
      resume_EN:
        'You send a creature within 30 feet into the void, where it takes 6d6 cold damage a round until it succeeds at a Will save.',
      resume_FR:
        "Vous envoyez une créature à 9 m ou moins dans le vide, où elle subit 6d6 dégâts de froid par round jusqu'à réussir un jet de Volonté.",
    }),
  ]),
  ...features('Ext', [
    {
      id: 6351,
      nom_EN: 'Voidwalker',
      nom_FR: 'Marcheur du vide',
      ...defence,
      lignage: '86,',
      ...gives({ vis_noc: 1, res_froid: 5, res_feu: 5 }),
    },
    told('txtCA', {
      id: 6354,
      nom_EN: 'Starborn',
      nom_FR: 'Né des étoiles',
      ...defence,
      lignage: '86,',
      ...gives({ res_froid: 99, imm_aveuglement: true, vis_ten: 1 }),
      resume_EN: 'You have fast healing 1 outdoors at night.',
      resume_FR: 'Vous avez une guérison accélérée 1 la nuit en plein air.',
    }),
  ]),
  ...features('Nat', [
    {
      id: 6349,
      nom_EN: 'Bloodline Arcana [Starsoul]',
      nom_FR: 'Arcanes de lignage [Âme stellaire]',
      ...gives({
        txtSorts: [
          "Bloodline Arcana [Starsoul] - those who fail a save against your evocations are dazzled for as many rounds as the spell's level",
          'Arcanes de lignage [Âme stellaire] - ceux qui ratent un jet contre vos évocations sont éblouis pendant autant de rounds que le niveau du sort',
        ],
      }),
      lignage: '86,',
    },
  ]),
];
