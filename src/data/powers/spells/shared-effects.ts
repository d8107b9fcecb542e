import { gives } from '../effects';

/** What several spells give alike. */

export const enlarged = gives({ force_tai: 2, dexterite_tai: -2, taille: 1 });
export const reduced = gives({ force_tai: -2, dexterite_tai: 2, taille: -1 });

export const invisible = gives({
  attaque_aut: 2,
  txtComb: [
    'Invisible - your target loses its Dexterity bonus to AC',
    'Invisible - la cible perd son bonus de Dextérité à la CA',
  ],
  txtComp: ['Stealth - +20, or +40 without moving', 'Discrétion - +20, ou +40 sans bouger'],
});

export function missChance(percent: number) {
  return gives({
    txtCA: [`Concealment - ${percent}% miss chance`, `Camouflage - ${percent}% de chances de rater`],
  });
}

/** Protection from evil and its like, named after the creatures that they keep away. */
export function protectionFrom(english: string, french: string) {
  return gives({
    txtCA: [`${english} - +2 (deflection)`, `${french} - +2 (parade)`],
    txtJS: [
      `${english} - +2 (resistance), no possession or mental control`,
      `${french} - +2 (résistance), ni possession ni contrôle mental`,
    ],
  });
}

/** Holy aura and its like, named after the spells that they resist: "evil", "du Mal". */
export function auraAgainst(english: string, french: string, frenchCreatures: string) {
  return gives({
    CA_par: 4,
    JS_res: 4,
    txtRes: [
      `SR - 25 against ${english} spells and spells of ${english} creatures`,
      `RM - 25 contre les sorts ${french} et ceux des créatures ${frenchCreatures}`,
    ],
    txtJS: ['Mental control and possession - protected', 'Contrôle mental et possession - protégé'],
  });
}
