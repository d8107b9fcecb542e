/*
 * Lists the Serpentine bloodline, grouped by kind of power, with the lignage repeated on each row.
 * Several rows are no more than names and shared markers; the last two groups also carry values or
 * text.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, defence, features, manyADay } from '../features';

/**
 * Scaled Soul needs both helpers: gives holds its immunities to poison and paralysis, while told
 * ties the summary about changing shape to txtComb. The arcana passes its line to gives directly,
 * English before French, with the power's name written inside each.
 */
export const serpentinePowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 6384, nom_EN: 'Den of Vipers', nom_FR: 'Nid de vipères', lignage: '100,' }]),
  ...features('Ext', [
    { id: 6381, nom_EN: "Serpent's Fang", nom_FR: 'Croc du serpent', ...attack, ...manyADay, lignage: '100,' },
    { id: 6382, nom_EN: 'Serpentfriend', nom_FR: 'Ami des serpents', lignage: '100,' },
    { id: 6383, nom_EN: 'Snakeskin', nom_FR: 'Peau de serpent', ...defence, lignage: '100,' },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6385,
      nom_EN: 'Scaled Soul',
      nom_FR: 'Âme écailleuse',
      lignage: '100,',
      ...gives({ imm_poison: true, imm_paralysie: true }),
      resume_EN: 'You take the shape of a reptilian humanoid or a snake at will.',
      resume_FR: "Vous prenez à volonté la forme d'un humanoïde reptilien ou d'un serpent.",
    }),
  ]),
  ...features('Nat', [
    {
      id: 6380,
      nom_EN: 'Bloodline Arcana [Serpentine]',
      nom_FR: 'Arcanes de lignage [Serpentin]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Serpentine] - your mind-affecting and language-dependent spells work on animals, magical beasts and monstrous humanoids',
          'Arcanes de lignage [Serpentin] - vos sorts mentaux ou dépendant du langage agissent sur les animaux, créatures magiques et humanoïdes monstrueux',
        ],
      }),
      lignage: '100,',
    },
  ]),
];
