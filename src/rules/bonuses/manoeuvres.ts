/**
 * Combat manoeuvres: bonuses to trying one (`_BMO`) and to resisting it (`_DMD`). Choices number them in this order,
 * the Pit Fighter's digits stand by twos: trying, then resisting. `key` counts a favoured class's choices, `arcana` is
 * the magus arcana for that manoeuvre.
 */

import { classIds } from '../../model/ids/classes';
import { evolutionIds } from '../../model/ids/evolutions';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { modCATai } from '../../text/units';
import type { Context } from '../context';
import { timesEvolved } from '../forms/eidolon';
import { half } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { levelIn } from '../levels/level-in';
import { calcNivRev } from '../levels/option-levels';
import { type BonusRows, type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, penalty } from '../tables/entries';
import { asIn } from './shared-rows';
import { type ShieldKind, shieldBonus, shieldKind, wearsArmour } from './worn';

const manoeuvres = [
  { name: 'bousculade', key: 'DMDbou', arcana: 7681 },
  { name: 'sale_coup', key: 'DMDsal', arcana: 7698 },
  { name: 'desarmement', key: 'DMDdesa', arcana: 7691 },
  { name: 'entrainement', key: 'DMDent', arcana: 7693 },
  { name: 'lutte', key: 'DMDlut', arcana: 7694 },
  { name: 'renversement', key: 'DMDren', arcana: 7696 },
  { name: 'repositionnement', key: 'DMDrep', arcana: 7697 },
  { name: 'subtilisation', key: 'DMDsub', arcana: 7695 },
  { name: 'destruction', key: 'DMDdest', arcana: 7692 },
  { name: 'croc_en_jambe', key: 'DMDcro', arcana: 7690 },
] as const;

type Manoeuvre = (typeof manoeuvres)[number]['name'];
type NumberRule = BonusRule<number>;

function trying(names: readonly Manoeuvre[], rows: BonusRows<`${Manoeuvre}_BMO`>): void {
  for (const name of names) bonus(`${name}_BMO`, rows);
}

function resisting(names: readonly Manoeuvre[], rows: BonusRows<`${Manoeuvre}_DMD`>): void {
  for (const name of names) bonus(`${name}_DMD`, rows);
}

const pitFighter =
  (digit: number): NumberRule =>
  (c) => {
    const isChosen = Number(c.character?.guerrierDeLaFosse[digit]) > 0;
    return isChosen ? (wearsArmour(c) ? 1 : 2) : 0;
  };

for (const [choice, { name, arcana }] of manoeuvres.entries()) {
  bonus(`${name}_BMO`, {
    1261: pitFighter(2 * choice), // Pit Fighter
    // Maneuver Mastery
    5048: (c, _, id) => {
      const chosen = Number(c.optionText('maitrise_des_manoeuvres')) === choice;
      return chosen ? Math.max(0, calcNivRev(c, id) - c.record.BBA) : 0;
    },
    [arcana]: (c: Context) => Math.ceil(levelIn('magus', c.record) / 4),
  });
  bonus(`${name}_DMD`, { 1261: pitFighter(2 * choice + 1) }); // Pit Fighter
}

// Favoured classes

/** The manoeuvres that a race's option for a class lets choose, and the power that gives what was chosen. */
const favoured: readonly { power: number; race: number; classes: readonly number[]; of: readonly Manoeuvre[] }[] = [
  { power: 4411, race: 6, classes: [5], of: manoeuvres.map(({ name }) => name) },
  { power: 5314, race: 5, classes: [5], of: ['croc_en_jambe', 'lutte'] },
  { power: 5315, race: 7, classes: [5], of: ['bousculade', 'croc_en_jambe'] },
  { power: 5308, race: 3, classes: [2, 5], of: ['desarmement', 'destruction'] },
  { power: 5312, race: 1, classes: [5], of: ['desarmement', 'renversement'] },
  { power: 4415, race: 4, classes: [5], of: ['subtilisation', 'sale_coup'] },
];

for (const { power, race, classes, of } of favoured) {
  for (const { name, key } of manoeuvres) {
    if (!of.includes(name)) continue;
    bonus(`${name}_DMD`, {
      [power]: (c: Context) => classes.reduce((sum, classe) => sum + optionBonus(c.record, classe, race, key), 0),
    });
  }
}

resisting(['lutte'], {
  5321: (c) =>
    optionBonus(c.record, classIds.monk, raceIds.halfOrc) + optionBonus(c.record, classIds.monk, raceIds.halfling), // Favored Class Bonus [Half-Orc/Halfling Monk]
});

// Classes

/** A fighter's bonus from level 2 on, one higher every four levels. */
const fighterTraining: NumberRule = (c) => Math.floor((levelIn('fighter', c.record) + 2) / 4);
const naturalSavagery: NumberRule = (c) => Math.floor((levelIn('fighter', c.record) - 1) / 4);
const immobile: NumberRule = (c) => (c.has(powerIds.defensiveStance) ? levelIn('stalwartDefender', c.record) : 0);

resisting(['bousculade', 'croc_en_jambe', 'entrainement', 'renversement'], { 6498: fighterTraining }); // Stand Firm
resisting(['bousculade', 'croc_en_jambe', 'entrainement', 'renversement', 'repositionnement'], {
  6514: (c) => Math.floor(2 + levelIn('wizard', c.record) / 5), // Earth Supremacy
});
resisting(['bousculade', 'entrainement', 'renversement', 'repositionnement'], { 5912: immobile }); // Immobile
for (const side of [trying, resisting]) {
  side(['desarmement'], { 6436: fighterTraining }); // Deceptive Strike
  side(['destruction'], { 6429: fighterTraining }); // Shattering Strike
  side(['lutte'], { 6448: naturalSavagery }); // Natural Savagery
}

const advanceBehind: Readonly<Record<ShieldKind, number>> = { buckler: 1, light: 2, heavy: 3, tower: 4 };

trying(['bousculade', 'renversement'], {
  5001: (c) => (c.owns(powerIds.savageCharge) ? half(levelIn('fighter', c.record)) : 0), // Charge
  6503: (c) => advanceBehind[shieldKind(c) as ShieldKind] ?? 0, // Irresistible Advance
});
trying(['desarmement'], {
  7383: (c) => (shieldKind(c) === 'buckler' ? 4 : 0), // Buckler Catch
});

// Spells, totems, creatures

resisting(
  ['desarmement', 'destruction'],
  each([8004, 8005], ((_, given) => Math.floor(amount(given) / 2)) as NumberRule),
);

/** The second choice of a totem's transformation. */
const totemGrip: NumberRule = (c, _, id) => (Number(c.variable(id)) === 2 ? 2 : 0);

trying(['croc_en_jambe'], { 6242: totemGrip }); // Totem Transformation [Wolf]
trying(['lutte'], {
  6241: totemGrip, // Totem Transformation [Lion]
  6243: totemGrip, // Totem Transformation [Bear]
  6244: totemGrip, // Totem Transformation [Serpent]
});

const wolves = [386, 412];

trying(['bousculade'], {
  // Canine Ferocity [Mount]
  4977: (c) => {
    const size = c.record.typ_taille_temp;
    return wolves.includes(c.allies?.destrier ?? 0) ? modCATai(size) - modCATai(size + 1) : 0;
  },
});

resisting(['croc_en_jambe'], {
  5298: (c) => 4 * Math.max(0, timesEvolved(c, evolutionIds.legs) - 1), // Limbs [Legs]
});

// Every manoeuvre

const specialized =
  (kind: ShieldKind): NumberRule =>
  (c) =>
    shieldKind(c) === kind ? shieldBonus(c) : 0;

bonus('DMD_bou', {
  5585: specialized('buckler'), // Shield Specialization (Buckler)
  5586: specialized('light'), // Shield Specialization (Light Shield)
  5587: specialized('heavy'), // Shield Specialization (Heavy Shield)
  5588: specialized('tower'), // Shield Specialization (Tower Shield)
  6577: asIn('CA_bou'), // Iron Limb Defense
});

bonus('DMD_aut', {
  4940: (c) => (c.owns(powerIds.nimble) || c.owns(powerIds.burly) ? half(levelIn('masterChymist', c.record)) : 0), // Mutagen
});

bonus('BMO_aut', {
  1304: (c, given) => penalty(given) - c.record.niveaux_negatifs_sup, // Negative levels
  4940: (c) => (c.owns(powerIds.burly) ? half(levelIn('masterChymist', c.record)) : 0), // Mutagen
});
