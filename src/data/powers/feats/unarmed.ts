/*
 * Lists the unarmed combat feats as plain rows and passes them to `combatFeats` in one go. The
 * rows form a tree through the ids in their conditions: 1490 is the root, one branch runs 1492,
 * 1493, 1494, another 1495, 1496, and 1491 hangs directly on the root. Rows with lasting text for
 * the sheet spread the result of `always` last, with each line given in English first and French
 * second. The others describe themselves only through their summaries. Since feats refer to each
 * other by number, an id that changes must change in the conditions of its followers too.
 */
import { always } from '../effects';
import { combatFeats } from './kinds';

/**
 * In `conditions` each requirement ends in `//`, and a required feat is written as its id with a
 * comma: `pou:1492,//BBA:6//` asks for Scorpion Style and a base attack bonus of 6. `cond_EN` and
 * `cond_FR` put the same requirements into words by hand, so all three have to change together.
 * Snatch Arrows names 1495 twice, in its condition and in `evolution_de`. Deflect Arrows gives
 * `always` an empty object and just the name `txtComb`, so its line is not written here. Medusa's
 * Wrath spells out the same four fields as `meleeMode` in `features.ts`; a change there does not
 * reach it.
 */
export const unarmedFeats = combatFeats([
  {
    id: 1490,
    nom_EN: 'Improved Unarmed Strike',
    nom_FR: 'Science du combat à mains nues',
    resume_EN: 'You count as armed with bare hands, and your blows can be lethal.',
    resume_FR: 'Vous comptez comme armé à mains nues, et vos coups peuvent être mortels.',
  },
  {
    id: 1491,
    nom_EN: 'Stunning Fist',
    nom_FR: 'Coup étourdissant',
    utilisations_quotidiennes: true,
    conditions: 'carac:dex13//carac:sag13//pou:1490,//BBA:8//',
    cond_EN: 'Dex 13, Wis 13, Improved Unarmed Strike, base attack bonus +8',
    cond_FR: 'Dex 13, Sag 13, Science du combat à mains nues, BBA +8',
    resume_EN: 'An unarmed strike announced beforehand stuns for 1 round unless the target saves.',
    resume_FR: "Un coup à mains nues annoncé à l'avance étourdit pendant 1 round, sauf jet de Vigueur réussi.",
  },
  {
    id: 1492,
    nom_EN: 'Scorpion Style',
    nom_FR: 'École du scorpion',
    don_sup_moine: 1,
    conditions: 'pou:1490,//',
    cond_EN: 'Improved Unarmed Strike',
    cond_FR: 'Science du combat à mains nues',
    resume_EN: 'Your unarmed strike slows the target to 5 feet for as many rounds as your Wisdom modifier.',
    resume_FR:
      'Votre coup à mains nues réduit la vitesse de la cible à 1.5 m pendant autant de rounds que votre modificateur de Sagesse.',
    ...always({
      txtComb: [
        'Scorpion style - as a standard action, one unarmed attack; a foe hit who fails a Fortitude save has a speed of 5 feet',
        "École du scorpion - par une action simple, une attaque à mains nues ; l'adversaire touché qui rate un jet de Vigueur n'a plus qu'une vitesse de 1.5 m",
      ],
    }),
  },
  {
    id: 1493,
    nom_EN: "Gorgon's Fist",
    nom_FR: 'École de la gorgone',
    don_sup_moine: 6,
    conditions: 'pou:1492,//BBA:6//',
    cond_EN: 'Scorpion Style, base attack bonus +6',
    cond_FR: 'École du scorpion, BBA +6',
    resume_EN: 'Your unarmed strike staggers a slowed foe.',
    resume_FR: 'Votre coup à mains nues rend chancelant un adversaire ralenti.',
    ...always({
      txtComb: [
        "Gorgon's Fist - as a standard action, one unarmed attack on a foe with reduced speed; if hit, it is staggered until the end of your next turn unless it makes a Fortitude save",
        "École de la gorgone - par une action simple, une attaque à mains nues contre un adversaire à la vitesse réduite ; s'il est touché, il chancelle jusqu'à la fin de votre prochain tour, sauf jet de Vigueur réussi",
      ],
    }),
  },
  {
    id: 1494,
    nom_EN: "Medusa's Wrath",
    nom_FR: 'Courroux de la méduse',
    option_de_combat: true,
    odc_tableau_des_armes: true,
    odc_CC: true,
    odc_libre: false,
    don_sup_moine: 10,
    conditions: 'pou:1493,//BBA:11//',
    cond_EN: "Gorgon's Fist, base attack bonus +11",
    cond_FR: 'École de la gorgone, BBA +11',
    resume_EN: 'Two more unarmed strikes on a foe who can hardly defend.',
    resume_FR: 'Deux coups à mains nues de plus contre un adversaire qui peut à peine se défendre.',
    ...always({
      txtComb: [
        'Unarmed strike - on a full attack, two more attacks on a dazed, flat-footed, paralyzed, staggered, stunned or unconscious foe',
        "Combat à mains nues - lors d'une attaque à outrance, deux attaques de plus contre un adversaire hébété, pris au dépourvu, paralysé, chancelant, étourdi ou inconscient",
      ],
    }),
  },
  {
    id: 1495,
    nom_EN: 'Deflect Arrows',
    nom_FR: 'Parade de projectiles',
    don_sup_moine: 1,
    conditions: 'carac:dex13//pou:1490,//',
    cond_EN: 'Dex 13, Improved Unarmed Strike',
    cond_FR: 'Dex 13, Science du combat à mains nues',
    resume_EN: 'With a free hand, you turn aside one missile a round.',
    resume_FR: 'Avec une main libre, vous déviez un projectile par round.',
    ...always({}, 'txtComb'),
  },
  {
    id: 1496,
    nom_EN: 'Snatch Arrows',
    nom_FR: 'Interception de projectiles',
    evolution_de: '1495,',
    don_sup_moine: 10,
    conditions: 'carac:dex15//pou:1495,//',
    cond_EN: 'Dex 15, Deflect Arrows',
    cond_FR: 'Dex 15, Parade de projectiles',
    resume_EN: 'You catch the missile instead, and can throw a weapon back at once.',
    resume_FR: 'Vous attrapez le projectile au vol, et pouvez aussitôt renvoyer une arme de jet.',
    ...always({
      txtComb: [
        'Snatch Arrows - with a free hand, you catch one missile a round instead of being hit; a thrown weapon can be thrown back at once',
        "Interception de projectiles - avec une main libre, vous attrapez un projectile par round au lieu d'être touché ; une arme de jet peut être renvoyée aussitôt",
      ],
    }),
  },
]);
