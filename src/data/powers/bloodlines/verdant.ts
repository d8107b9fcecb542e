/*
 * Lists the powers of the verdant bloodline as bilingual rows, grouped by nature into Mag, Ext,
 * Sur and Nat calls of features. Here each row carries lignage 102 itself, since no call passes
 * shared fields, so a new row has to state it too. The groups are spread into one flat array in
 * the order written, which does not follow the ids.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { daily, defence, features, manyADay } from '../features';

/**
 * Rooting has activation_utile set and Shepherd of the Trees does not, yet both give CA_nat 4 and
 * per_vib 30, so a change to one of these numbers in one row does not reach the other. Rooting
 * adds 10 to each of four DMD fields. The French texts restate distances in metres at 1.5 m per 5
 * feet: the 15-foot vine becomes 4,5 m, with a decimal comma.
 */
export const verdantPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtMan', {
      id: 6393,
      nom_EN: 'Tanglevine',
      nom_FR: 'Liane animée',
      ...manyADay,
      lignage: '102,',
      resume_EN: 'A 15-foot vine disarms, steals or trips.',
      resume_FR: 'Une liane de 4,5 m désarme, subtilise ou fait un croc-en-jambe.',
    }),
    { id: 6395, nom_EN: 'Massmorph', nom_FR: 'Transformation de groupe', lignage: '102,' },
  ]),
  ...features('Ext', [
    { id: 6394, nom_EN: 'Photosynthesis', nom_FR: 'Photosynthèse', ...defence, lignage: '102,' },
    {
      id: 6396,
      nom_EN: 'Rooting',
      nom_FR: 'Racines',
      ...daily,
      activation_utile: true,
      lignage: '102,',
      ...gives({
        CA_nat: 4,
        per_vib: 30,
        guerison_acceleree: 1,
        bousculade_DMD: 10,
        renversement_DMD: 10,
        repositionnement_DMD: 10,
        croc_en_jambe_DMD: 10,
      }),
      resume_EN: 'Roots slow you to 5 feet, and give you natural armor, tremorsense, fast healing and a firm stand.',
      resume_FR:
        'Des racines vous ralentissent à 1,5 m, et vous donnent armure naturelle, perception des vibrations, guérison accélérée et stabilité.',
    },
  ]),
  ...features('Sur', [
    {
      id: 6397,
      nom_EN: 'Shepherd of the Trees',
      nom_FR: 'Berger de la flore',
      ...defence,
      lignage: '102,',
      ...gives({
        CA_nat: 4,
        imm_paralysie: true,
        imm_poison: true,
        imm_metamorphose: true,
        imm_sommeil: true,
        imm_etourdissement: true,
        per_vib: 30,
      }),
    },
  ]),
  ...features('Nat', [
    {
      id: 6392,
      nom_EN: 'Bloodline Arcana [Verdant]',
      nom_FR: 'Arcanes de lignage [Verdoyant]',
      ...gives({
        txtCA: [
          'Bloodline Arcana [Verdant] - a personal spell gives you its level as natural armor for 1d4 rounds',
          'Arcanes de lignage [Verdoyant] - un sort personnel vous donne son niveau en armure naturelle pendant 1d4 rounds',
        ],
      }),
      lignage: '102,',
    },
  ]),
];
