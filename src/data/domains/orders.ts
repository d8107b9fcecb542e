import type { DomaineRow } from '../../model/domaine';

const order = { domaine: 'ordre_cav', niv_pou1: 1, niv_pou2: 2, niv_pou3: 8, niv_pou4: 15 } as const;

/** Orders of cavaliers. */
export const orders: readonly DomaineRow[] = [
  {
    id: 123,
    nom_EN: 'Order of the Shield',
    nom_FR: 'Ordre du bouclier',
    ...order,
    competences: '11,25,', // Heal, Knowledge (Local)
    pou1: '4959,', // Order of the Shield
    pou2: '4960,', // Resolute
    pou3: '4961,', // Stem the Tide
    pou4: '4962,', // Protect the Meek
  },
  {
    id: 125,
    nom_EN: 'Order of the Sword',
    nom_FR: "Ordre de l'épée",
    ...order,
    competences: '27,29,', // Knowledge (Nobility), Knowledge (Religion)
    pou1: '4963,', // Order of the Sword
    pou2: '4964,', // By My Honor
    pou3: '4965,', // Mounted Mastery
    pou4: '4966,', // Knight's Challenge
  },
  {
    id: 126,
    nom_EN: 'Order of the Star',
    nom_FR: "Ordre de l'étoile",
    ...order,
    competences: '11,29,', // Heal, Knowledge (Religion)
    pou1: '4967,', // Order of the Star
    pou2: '4968,', // Calling
    pou3: '4969,', // For the Faith
    pou4: '4970,', // Retribution
  },
  {
    id: 127,
    nom_EN: 'Order of the Paw',
    nom_FR: 'Ordre de la patte',
    ...order,
    competences: '26,30,', // Knowledge (Nature), Survival
    pou1: '4972,', // Order of the Paw
    pou2: '4973,', // Danger Ward
    pou3: '4974,', // Canine Ferocity
    pou4: '4975,', // Giant Slayer
  },
  {
    id: 128,
    nom_EN: 'Order of the Cockatrice',
    nom_FR: 'Ordre du cockatrice',
    ...order,
    competences: '2,54,55,56,57,58,59,60,61,62,', // Appraise, every Perform skill
    pou1: '4978,', // Order of the Cockatrice
    pou2: '4979,', // Braggart
    pou3: '4980,', // Steal Glory
    pou4: '4981,', // Moment of Triumph
  },
  {
    id: 129,
    nom_EN: 'Order of the Dragon',
    nom_FR: 'Ordre du dragon',
    ...order,
    competences: '15,30,', // Perception, Survival
    pou1: '4983,', // Order of the Dragon
    pou2: '4984,', // Aid Allies
    pou3: '4994,', // Strategy
    pou4: '4986,', // Act as One
  },
  {
    id: 130,
    nom_EN: 'Order of the Lion',
    nom_FR: 'Ordre du lion',
    ...order,
    competences: '25,27,', // Knowledge (Local), Knowledge (Nobility)
    pou1: '4987,', // Order of the Lion
    pou2: '4988,', // Lion's Call
    pou3: '4989,', // For the King
    pou4: '4990,', // Shield of the Liege
  },
];
