/*
 * Lists the powers of the undead bloodline as data rows, each with its name in English and French.
 * The rows are grouped by nature into Ext, Sur and Mag calls of features, and three of the four
 * calls pass lignage 92 once for their whole group. The closing familiar row is passed without it.
 * The results are spread into one flat array, in the order written.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

/**
 * Later spreads win in an object literal, so a field set by gives replaces one of the same name
 * above it. Text effects are pairs, English first and French second, and both halves must change
 * together. Distances are converted at 1.5 m per 5 feet: the 20-foot burst within 60 feet of Grasp
 * of the Dead becomes 6 m and 18 m.
 */
export const undeadPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      {
        id: 3354,
        ...namesake('Bloodline Arcana', 'Arcanes de lignage', 'undead', 'mort-vivant'),
        ...gives({
          txtSorts: [
            'Mind-affecting spells - affect undead that were humanoids as if alive',
            'Sorts mentaux - affectent les morts-vivants qui furent humanoïdes comme des vivants',
          ],
        }),
      },
      {
        id: 3359,
        nom_EN: 'One of Us',
        nom_FR: "Un d'entre nous",
        ...gives({
          imm_paralysie: true,
          imm_sommeil: true,
          res_froid: 99,
          imm_degatsNL: true,
          RD_tout: 5,
          txtJS: ['Spells of undead - +4 (morale)', 'Sorts de morts-vivants - +4 (moral)'],
        }),
      },
    ],
    { lignage: '92,' },
  ),
  ...features('Sur', [{ id: 3356, nom_EN: "Death's Gift", nom_FR: 'Bienfait de la mort', ...defence }], {
    lignage: '92,',
  }),
  ...features(
    'Mag',
    [
      {
        id: 3355,
        ...namesake('Grave Touch', 'Toucher du tombeau', 'undead bloodline', 'lignage mort-vivant'),
        ...attack,
        ...manyADay,
      },
      told('txtComb', {
        id: 3357,
        nom_EN: 'Grasp of the Dead',
        nom_FR: 'Emprise de la mort',
        ...attack,
        ...daily,
        resume_EN:
          'Bony arms slash a 20-foot burst within 60 feet, and hold for 1 round those who fail their Reflex save.',
        resume_FR:
          "Des bras d'os lacèrent un rayonnement de 6 m, à 18 m ou moins, et retiennent 1 round quiconque rate son jet de Réflexes.",
      }),
      {
        id: 3358,
        nom_EN: 'Incorporeal Form',
        nom_FR: 'Forme intangible',
        ...daily,
        activation_utile: true,
        ...gives({ rend_intangible: true }),
        resume_EN: 'You become incorporeal.',
        resume_FR: 'Vous devenez intangible.',
      },
    ],
    { lignage: '92,' },
  ),
  ...features('Ext', [{ id: 3361, nom_EN: 'Arcane Bond (Familiar)', nom_FR: 'Pacte magique (familier)' }]),
];
