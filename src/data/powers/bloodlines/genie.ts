/** What the blood of genies gives besides the powers of their elements. */

import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, features } from '../features';

/**
 * Each lignage value covers two neighbouring rows: first a shape or an attack, then a "Power of"
 * row whose gives call sets one resistance to 99, so 8560 and 8561 share '85,' and 8566 and 8567
 * share '103,'. The value stands on each row because four different ones meet in a single features
 * call. In Efreeti Form the size changes go to gives with 'taille' as second argument: Strength 14
 * would become 20, Dexterity 14 would become 12. Its 1d6 of fire damage stands only in the two
 * summaries, so a change there has to be made in both languages.
 */
export const geniePowers: readonly PouvoirRow[] = features('Sur', [
  told('txtCA', {
    id: 8560,
    nom_EN: 'Efreeti Form',
    nom_FR: "Forme d'éfrit",
    ...daily,
    activation_utile: true,
    lignage: '85,',
    ...gives(
      {
        force_tai: 6,
        dexterite_tai: -2,
        constitution_tai: 4,
        CA_nat: 4,
        vis_noc: 1,
        vis_noi: 60,
        vul_froid: true,
      },
      'taille',
    ),
    resume_EN: 'You take the shape of an efreeti, as by giant form I, and your heat deals 1d6 fire damage.',
    resume_FR:
      "Vous prenez la forme d'un éfrit, comme avec forme de géant I, et votre chaleur inflige 1d6 dégâts de feu.",
  }),
  {
    id: 8561,
    nom_EN: 'Power of the Efreet',
    nom_FR: 'Puissance des éfrits',
    lignage: '85,',
    ...gives({ res_feu: 99 }),
    resume_EN: 'Once per day, you cast limited wish.',
    resume_FR: 'Une fois par jour, vous lancez souhait limité.',
  },
  told('txtComb', {
    id: 8562,
    nom_EN: "Water's Fury",
    nom_FR: "Fureur de l'eau",
    ...attack,
    lignage: '90,',
    resume_EN: 'A 60-foot line of water wounds, and blinds for 1d6 rounds (Reflex half).',
    resume_FR: "Une ligne d'eau de 18 m blesse, et aveugle 1d6 rounds (Réflexes 1/2).",
  }),
  {
    id: 8563,
    nom_EN: 'Power of the Marid',
    nom_FR: 'Puissance des marids',
    lignage: '90,',
    ...gives({ res_froid: 99 }),
    resume_EN: 'Once per day, you cast limited wish.',
    resume_FR: 'Une fois par jour, vous lancez souhait limité.',
  },
  told('txtMan', {
    id: 8564,
    nom_EN: 'Avalanche',
    nom_FR: 'Avalanche',
    ...attack,
    lignage: '101,',
    resume_EN: 'When your spell damages a single target, you can bull rush it as a swift action.',
    resume_FR: 'Quand votre sort blesse une cible unique, vous pouvez la bousculer par une action rapide.',
  }),
  {
    id: 8565,
    nom_EN: 'Power of the Shaitan',
    nom_FR: 'Puissance des shaitans',
    lignage: '101,',
    ...gives({ res_acide: 99 }),
    resume_EN: 'Once per day, you cast limited wish.',
    resume_FR: 'Une fois par jour, vous lancez souhait limité.',
  },
  told('txtComb', {
    id: 8566,
    nom_EN: 'Whirlwind Form',
    nom_FR: 'Forme de tourbillon',
    ...attack,
    ...daily,
    lignage: '103,',
    resume_EN: 'You turn into a whirlwind 10 feet high.',
    resume_FR: 'Vous vous changez en un tourbillon de 3 m de haut.',
  }),
  {
    id: 8567,
    nom_EN: 'Power of the Djinn',
    nom_FR: 'Puissance des djinns',
    lignage: '103,',
    ...gives({ res_elec: 99 }),
    resume_EN: 'Once per day, you cast limited wish.',
    resume_FR: 'Une fois par jour, vous lancez souhait limité.',
  },
]);
