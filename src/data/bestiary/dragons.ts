/** True dragons at every age, and the shapes of Form of the Dragon. Rules work out what age adds to a wyrmling. */

import type { CreatureRow } from '../../model/creature-row';
import { IMMUNE } from '../../model/ids/resistances';
import type { Skill } from '../../model/tables/skills-list';
import { trueDragons } from '../dragons';
import { type DragonColour, dragonColours } from './dragon-colours';

/**
 * Gives the `defences` field for each energy. Both builders use it as a computed key.
 */
const resistances = { acid: 'res_acide', cold: 'res_froid', electricity: 'res_elec', fire: 'res_feu' } as const;
const SILVER = 'Silver';

/**
 * The French name is the key into `trueDragons`, so its spelling must agree in both tables.
 */
const natureOf = ({ french }: DragonColour) => trueDragons[french];
/**
 * Keyed by the final size, growth included. A wyrmling of size 4 ends as a Great Wyrm at 4 + 5 =
 * 9, with a space of 30; a size above 9 would find no entry.
 */
const spaces: Readonly<Record<number, number>> = { 3: 2.5, 4: 5, 5: 5, 6: 10, 7: 15, 8: 20, 9: 30 };

function ofRace({ english, french }: DragonColour, size: number) {
  return {
    type_base: 'dragon',
    type_de_corps: 'quadrupede_griffes',
    typ_taille: size,
    race_EN_base: `${english} Dragon`,
    race_FR_base: french,
  };
}

// By age

/** With the sizes that it has grown by. */
const ages = [
  ['Wyrmling', 'dragonnet', 0],
  ['Very Young', 'très jeune', 1],
  ['Young', 'jeune', 2],
  ['Juvenile', 'adolescent', 2],
  ['Young Adult', 'jeune adulte', 3],
  ['Adult', 'adulte', 3],
  ['Mature Adult', "d'âge mûr", 3],
  ['Old', 'vieux', 4],
  ['Very Old', 'très vieux', 4],
  ['Ancient', 'vénérable', 4],
  ['Wyrm', 'dracosire', 4],
  ['Great Wyrm', 'grand dracosire', 5],
] as const;

/** It has a rank for each Hit Die in as many skills as its mind allows. */
function mastered({ abilities, dice, skills }: DragonColour, age: number): CreatureRow['skills'] {
  // One plus half of Intelligence equals six plus its modifier, the skill ranks a dragon has per
  // Hit Die. Every second age adds one more: Intelligence 10 at age 6 gives 1 + 5 + 3 = 9 skills.
  const count = 1 + Math.floor(abilities[3] / 2) + Math.floor(age / 2);
  // Flight and perception stand first, so the cut below drops the colour's own skills before them,
  // starting from the end of its list.
  const all: readonly Skill[] = ['vol', 'perception', ...skills];
  // Two Hit Dice come with each age after the first, so 7 dice at age 5 give 7 + 2 × 4 = 15 ranks.
  return Object.fromEntries(all.slice(0, count).map((skill) => [skill, dice + 2 * (age - 1)]));
}

/**
 * Size, space and skills are already those of the given age, while abilities, dice, natural armour
 * and rating stay the wyrmling's. Adding age to these here would count it twice.
 */
function dragon(id: number, colour: DragonColour, age: number): CreatureRow {
  // Ages count from 1 and the table from 0: age 8 reads "Old", grown by 4 sizes.
  const [english, french, grown] = ages[age - 1];
  const { size, energy } = natureOf(colour);
  return {
    id,
    nom_EN: `Dragon, ${colour.english}, ${english}`,
    nom_FR: `${colour.french}, ${french}`,
    is: {
      ...ofRace(colour, size + grown),
      alignement: colour.alignment,
      FP_base: colour.rating,
      dragon_veritable: true,
      dragon_vet_cat_age: age,
      nomV_EN: `${english} ${colour.english} Dragon`,
    },
    subtypes: colour.subtype,
    abilities: colour.abilities,
    body: {
      nbDVbase: colour.dice,
      CA_nat: colour.dice - 1,
      ailes: true,
      espace_base: spaces[size + grown],
      ...colour.speeds,
    },
    fights: { bonus_croc_en_jambe: 4, souffle_base: true, souffle_code_base: colour.breath },
    senses: { vis_noi: 120, per_av: 60 },
    skills: mastered(colour, age),
    defences: { [resistances[energy]]: IMMUNE, ...(colour.english === SILVER && { res_acide: IMMUNE }) },
  };
}

// By the grade of the spell

const shapes = [
  // bite 1d8, 2 claws 1d6, 2 wings 1d4
  { names: ['Medium', 'M'], size: 5, attacks: [3407, 3380, 3862], cone: 30, line: 60, dice: '6d8', limit: '/1' },
  // bite 2d6, 2 claws 1d8, 2 wings 1d6, tail slap 1d8
  {
    names: ['Large', 'G'],
    size: 6,
    attacks: [3408, 3381, 3863, 3662],
    cone: 40,
    line: 80,
    dice: '8d8',
    limit: '1d4/2',
  },
  // bite 2d8, 2 claws 2d6, 2 wings 1d8, tail slap 2d6
  {
    names: ['Huge', 'TG'],
    size: 7,
    attacks: [4900, 3382, 3864, 3663],
    cone: 50,
    line: 100,
    dice: '12d8',
    limit: '1d4',
  },
] as const;

function shape(id: number, colour: DragonColour, grade: number): CreatureRow {
  // What remains in `lengths` is `cone` and `line`, so the breath's own shape can pick its length
  // by name.
  const { names, size, attacks, dice, limit, ...lengths } = shapes[grade - 1];
  // This `breath` is the shape of the breath, unlike `colour.breath`, the full code that `dragon`
  // uses.
  const { breath, energy } = natureOf(colour);
  const isHardy = colour.english === 'Red' || colour.english === SILVER;
  // A Huge shape that breathes a cone of fire gets the code `Ref/0_50/cone_12d8/fire_1d4`, and a
  // reach of 15 - 5 = 10. The frightening presence goes to the last grade in `shapes`, so a
  // further grade would take it over.
  return {
    id,
    nom_EN: `${colour.english} Dragon, ${names[0]}`,
    nom_FR: `${colour.french} de taille ${names[1]}`,
    is: {
      ...ofRace(colour, size),
      forme_draconique: grade,
      vrai_monstre: false,
      nomV_EN: `${names[0]} ${colour.english} Dragon`,
    },
    body: { ailes: true, espace_base: spaces[size], allonge_base: Math.max(5, spaces[size] - 5), ...colour.speeds },
    attacks,
    fights: {
      bonus_croc_en_jambe: 4,
      souffle_base: true,
      souffle_code_base: `Ref/0_${lengths[breath]}/${breath}_${dice}/${energy}_${limit}`,
      ...(grade === shapes.length && { presence_terrifiante_base: true, presence_terrifiante_code_base: '30' }),
    },
    defences: {
      [resistances[energy]]: isHardy ? 30 : 20,
      ...(colour.subtype === 'froid' && { vul_feu: true }),
      ...(['Red', 'Brass'].includes(colour.english) && { vul_froid: true }),
    },
  };
}

/** Each colour has twenty ids: its ages, and from the fifteenth its shapes. */
export const dragons: readonly CreatureRow[] = dragonColours.flatMap((colour, place) => {
  // Ids follow from the order of `dragonColours`: the second colour has 1521 to 1532 for its ages
  // and 1535 to 1537 for its shapes. Inserting a colour before others would shift all their ids.
  const first = 1500 + 20 * place;
  return [
    ...ages.map((_, age) => dragon(first + age + 1, colour, age + 1)),
    ...shapes.map((_, grade) => shape(first + 15 + grade, colour, grade + 1)),
  ];
});
