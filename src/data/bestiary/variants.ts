import type { CreatureRow } from '../../model/creature-row';
import { animals } from './animals';
import { vermin } from './vermin';

/** Animals of the higher and lower planes, called by the spells that summon monsters. */

/** The goblin dog is called in these forms only. */
const goblinDog: CreatureRow = {
  id: 0,
  nom_EN: 'Goblin Dog',
  nom_FR: 'Chien gobelin',
  is: { type_base: 'animal', type_de_corps: 'quadrupede_griffes' },
  abilities: [15, 14, 15, 2, 12, 8],
  body: { CA_nat: 1, VD_base: 50 },
  attacks: [3362], // bite 1d6
  has: { dons_base: '1486,', particularites_base: '2438,' },
  senses: { odorat: 1 },
  skills: { discretion: 1 },
  defences: { imm_maladies: true },
};

const templates = {
  celeste: { english: 'Celestial', french: ['céleste', 'céleste'] },
  fielon: { english: 'Fiendish', french: ['fiélon', 'fiélonne'] },
} as const;

/** By the level of the spell: each animal with its celestial and its fiendish form. */
const variants: readonly (readonly [level: number, animal: number, celestial: number, fiendish: number])[] = [
  [1, 5, 158, 166],
  [1, 6, 159, 167],
  [1, 7, 160, 168],
  [2, 23, 175, 186],
  [2, 31, 177, 188],
  [2, goblinDog.id, 179, 190],
  [3, 72, 197, 211],
  [3, 74, 199, 213],
  [3, 83, 202, 216],
];

/** Animals whose French name is feminine. */
const feminine = [23, 72, 74];

function variant(id: number, animal: number, template: keyof typeof templates, level: number): CreatureRow {
  const row = [...animals, ...vermin].find(({ id }) => id === animal) ?? goblinDog;
  const { english, french } = templates[template];
  return {
    ...row,
    id,
    nom_EN: `${row.nom_EN}, ${english}`,
    nom_FR: `${row.nom_FR} ${french[feminine.includes(animal) ? 1 : 0]}`,
    templates: template,
    is: {
      ...row.is,
      nomV_EN: `${english} ${row.is?.nomV_EN ?? row.nom_EN}`,
      race_EN_base: row.nom_EN,
      race_FR_base: row.nom_FR,
      type_chamane: '',
      conv_allies_nat: -1,
      conv_monstres: level,
    },
  };
}

export const celestialAndFiendishAnimals: readonly CreatureRow[] = variants.flatMap(
  ([level, animal, celestial, fiendish]) => [
    variant(celestial, animal, 'celeste', level),
    variant(fiendish, animal, 'fielon', level),
  ],
);
