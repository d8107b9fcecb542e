/*
 * Lists 24 powers as six families of four rows, one row for each element: arcana, resistance, ray,
 * blast, movement and body. Four constants tie the rows to their lignages, so that an element's
 * ids are written once and reused in every family. The families are grouped by type code, and
 * since each group mixes the elements, the lignage sits on the row and not in a shared argument to
 * features. An element keeps one energy throughout: air goes with electricity, water with cold,
 * fire with fire and earth with acid.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/** Each element is also that of a kind of genie. */
const air = '71,103,';
/**
 * Both ids must stay in the string, each with its comma, because the six earth rows have no other
 * link to lignages 72 and 101. Changing it here changes all six at once, from the arcana 3322 to
 * the body 3342.
 */
const earth = '72,101,';
/**
 * No id may appear under two elements, or that lignage would be tied to two arcana, two rays and
 * so on. The eight ids of the four constants are all distinct, and none falls in the draconic
 * range of 75 to 84.
 */
const fire = '73,85,';
/**
 * Water rows come second in each family although this constant is declared last. The rows run air,
 * water, fire, earth, so a row's element should be read from its lignage and not from the order of
 * the constants.
 */
const water = '74,90,';

/**
 * Ids follow the row order, so the element can be worked out from the first id of a family: add 0
 * for air, 1 for water, 2 for fire, 3 for earth. Blasts start at 3331, which makes 3333 the fire
 * one. The four blasts share the same summary word for word, saying only 'the energy', so an edit
 * has to be made four times. Its French distances use 0.3 m to the foot: 20 feet become 6 m and 60
 * become 18 m. Movement is the family whose rows differ most, each setting its own VD_ key, and
 * air adding vol_man.
 */
export const elementalPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 3319,
      nom_EN: 'Bloodline Arcana [Elemental - Air]',
      nom_FR: 'Arcanes de lignage [Élémentaire - air]',
      lignage: air,
      ...gives({
        txtSorts: [
          'Energy spells - you can change them to electricity',
          "Sorts d'énergie - vous pouvez les changer en électricité",
        ],
      }),
    },
    {
      id: 3320,
      nom_EN: 'Bloodline Arcana [Elemental - Water]',
      nom_FR: 'Arcanes de lignage [Élémentaire - eau]',
      lignage: water,
      ...gives({
        txtSorts: ['Energy spells - you can change them to cold', "Sorts d'énergie - vous pouvez les changer en froid"],
      }),
    },
    {
      id: 3321,
      nom_EN: 'Bloodline Arcana [Elemental - Fire]',
      nom_FR: 'Arcanes de lignage [Élémentaire - feu]',
      lignage: fire,
      ...gives({
        txtSorts: ['Energy spells - you can change them to fire', "Sorts d'énergie - vous pouvez les changer en feu"],
      }),
    },
    {
      id: 3322,
      nom_EN: 'Bloodline Arcana [Elemental - Earth]',
      nom_FR: 'Arcanes de lignage [Élémentaire - terre]',
      lignage: earth,
      ...gives({
        txtSorts: ['Energy spells - you can change them to acid', "Sorts d'énergie - vous pouvez les changer en acide"],
      }),
    },
    {
      id: 3327,
      nom_EN: 'Elemental Resistance [Air]',
      nom_FR: 'Résistance élémentaire [Air]',
      ...defence,
      lignage: air,
    },
    {
      id: 3328,
      nom_EN: 'Elemental Resistance [Water]',
      nom_FR: 'Résistance élémentaire [Eau]',
      ...defence,
      lignage: water,
    },
    {
      id: 3329,
      nom_EN: 'Elemental Resistance [Fire]',
      nom_FR: 'Résistance élémentaire [Feu]',
      ...defence,
      lignage: fire,
    },
    {
      id: 3330,
      nom_EN: 'Elemental Resistance [Earth]',
      nom_FR: 'Résistance élémentaire [Terre]',
      ...defence,
      lignage: earth,
    },
  ]),
  ...features('Mag', [
    {
      id: 3323,
      nom_EN: 'Elemental Ray [Air]',
      nom_FR: 'Rayon élémentaire [Air]',
      ...attack,
      ...manyADay,
      lignage: air,
    },
    {
      id: 3324,
      nom_EN: 'Elemental Ray [Water]',
      nom_FR: 'Rayon élémentaire [Eau]',
      ...attack,
      ...manyADay,
      lignage: water,
    },
    {
      id: 3325,
      nom_EN: 'Elemental Ray [Fire]',
      nom_FR: 'Rayon élémentaire [Feu]',
      ...attack,
      ...manyADay,
      lignage: fire,
    },
    {
      id: 3326,
      nom_EN: 'Elemental Ray [Earth]',
      nom_FR: 'Rayon élémentaire [Terre]',
      ...attack,
      ...manyADay,
      lignage: earth,
    },
    told('txtComb', {
      id: 3331,
      nom_EN: 'Elemental Blast [Air]',
      nom_FR: 'Explosion élémentaire [Air]',
      ...attack,
      ...daily,
      lignage: air,
      resume_EN:
        'A 20-foot burst within 60 feet. Whoever fails its Reflex save is vulnerable to the energy until your next turn ends.',
      resume_FR:
        "Un rayonnement de 6 m, à 18 m ou moins. Qui rate son jet de Réflexes est vulnérable à cette énergie jusqu'à la fin de votre prochain tour.",
    }),
    told('txtComb', {
      id: 3332,
      nom_EN: 'Elemental Blast [Water]',
      nom_FR: 'Explosion élémentaire [Eau]',
      ...attack,
      ...daily,
      lignage: water,
      resume_EN:
        'A 20-foot burst within 60 feet. Whoever fails its Reflex save is vulnerable to the energy until your next turn ends.',
      resume_FR:
        "Un rayonnement de 6 m, à 18 m ou moins. Qui rate son jet de Réflexes est vulnérable à cette énergie jusqu'à la fin de votre prochain tour.",
    }),
    told('txtComb', {
      id: 3333,
      nom_EN: 'Elemental Blast [Fire]',
      nom_FR: 'Explosion élémentaire [Feu]',
      ...attack,
      ...daily,
      lignage: fire,
      resume_EN:
        'A 20-foot burst within 60 feet. Whoever fails its Reflex save is vulnerable to the energy until your next turn ends.',
      resume_FR:
        "Un rayonnement de 6 m, à 18 m ou moins. Qui rate son jet de Réflexes est vulnérable à cette énergie jusqu'à la fin de votre prochain tour.",
    }),
    told('txtComb', {
      id: 3334,
      nom_EN: 'Elemental Blast [Earth]',
      nom_FR: 'Explosion élémentaire [Terre]',
      ...attack,
      ...daily,
      lignage: earth,
      resume_EN:
        'A 20-foot burst within 60 feet. Whoever fails its Reflex save is vulnerable to the energy until your next turn ends.',
      resume_FR:
        "Un rayonnement de 6 m, à 18 m ou moins. Qui rate son jet de Réflexes est vulnérable à cette énergie jusqu'à la fin de votre prochain tour.",
    }),
  ]),
  ...features('Sur', [
    {
      id: 3335,
      nom_EN: 'Elemental Movement [Air]',
      nom_FR: 'Déplacement élémentaire [Air]',
      lignage: air,
      ...gives({ VD_vol_change: 60, vol_man: 3 }),
    },
    {
      id: 3336,
      nom_EN: 'Elemental Movement [Water]',
      nom_FR: 'Déplacement élémentaire [Eau]',
      lignage: water,
      ...gives({ VD_nag_change: 60 }),
    },
    {
      id: 3337,
      nom_EN: 'Elemental Movement [Fire]',
      nom_FR: 'Déplacement élémentaire [Feu]',
      lignage: fire,
      ...gives({ VD_aut: 30 }),
    },
    {
      id: 3338,
      nom_EN: 'Elemental Movement [Earth]',
      nom_FR: 'Déplacement élémentaire [Terre]',
      lignage: earth,
      ...gives({ VD_cre_change: 30 }),
    },
    {
      id: 3339,
      nom_EN: 'Elemental Body [Air]',
      nom_FR: 'Corps élémentaire [Air]',
      lignage: air,
      ...gives({ imm_coups_critiques: true, imm_attaques_sournoises: true, res_elec: 99 }),
    },
    {
      id: 3340,
      nom_EN: 'Elemental Body [Water]',
      nom_FR: 'Corps élémentaire [Eau]',
      lignage: water,
      ...gives({ imm_coups_critiques: true, imm_attaques_sournoises: true, res_froid: 99 }),
    },
    {
      id: 3341,
      nom_EN: 'Elemental Body [Fire]',
      nom_FR: 'Corps élémentaire [Feu]',
      lignage: fire,
      ...gives({ imm_coups_critiques: true, imm_attaques_sournoises: true, res_feu: 99 }),
    },
    {
      id: 3342,
      nom_EN: 'Elemental Body [Earth]',
      nom_FR: 'Corps élémentaire [Terre]',
      lignage: earth,
      ...gives({ imm_coups_critiques: true, imm_attaques_sournoises: true, res_acide: 99 }),
    },
  ]),
];
