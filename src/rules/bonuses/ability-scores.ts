import { abilityNames, mentalAbilities, physicalAbilities } from '../../model/tables/abilities';
import { Classes } from '../../store/classes';
import { NouveauPersoStore } from '../../store/new-character';
import type { Ability, Context } from '../context';
import { contextOf } from '../contexts';
import { eidolonEvolutions } from '../forms/eidolon';
import { classLevels } from '../levels/class-levels';
import { classIds, domainLevel, hunterLevel, levelIn, steps } from '../levels/level-in';
import { type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, ifChosen, ownNumber, part, penalty } from '../tables/entries';

/** Bonuses to ability scores, but for those of size. Powers that let the player choose number the abilities so: */

type NumberRule = BonusRule<number>;

// Powers with a choice of the ability

for (const [choice, ability] of abilityNames.entries()) {
  bonus(`${ability}_alt`, {
    6547: (_, given) => (part(given, 2) === choice ? steps(part(given, 1), { 0: 2, 10: 4 }) : 0), // Augment
    6548: (c, given) => (amount(given) === choice ? Math.floor(levelIn('wizard', c.record) / 2) : 0), // Perfection of Self
  });
  bonus(`${ability}_aut`, {
    2918: ifChosen(choice, -6), // Bestow Curse
    7937: ifChosen(choice, -2), // Disfiguring Touch
    4228: ifChosen(choice, 2),
    5275: (c) => 2 * (eidolonEvolutions(c, 29).find((e) => e.option === `${choice + 1}` && e.count !== 0)?.count ?? 0), // Ability Increase
  });
}
for (const [choice, ability] of physicalAbilities.entries()) bonus(`${ability}_alt`, { 322: ifChosen(choice, 2) });

/** The first one chosen, and the one that a wizard of level 20 adds. */
const enhanced: readonly (readonly Ability[])[] = [
  ['force'],
  ['dexterite'],
  ['constitution'],
  ['force', 'dexterite'],
  ['force', 'constitution'],
  ['dexterite', 'constitution'],
];

for (const ability of physicalAbilities) {
  bonus(`${ability}_alt`, {
    // Physical Enhancement
    3589: (c, given, id) => {
      const chosen = enhanced[amount(given)]?.indexOf(ability) ?? -1;
      const counts = chosen === 0 || (chosen === 1 && levelIn('wizard', c.record) === 20);
      return counts ? ownNumber(c, id) : 0;
    },
  });
}

// Mutagens

/** What each choice gives Strength, Dexterity and Constitution, and costs Intelligence, Wisdom and Charisma. */
type Doses = readonly (readonly number[])[];

const mutagen: Doses = [
  [4, 0, 0, -2, 0, 0],
  [0, 4, 0, 0, -2, 0],
  [0, 0, 4, 0, 0, -2],
];

const greaterMutagen: Doses = [
  [6, 4, 0, -2, -2, 0],
  [6, 0, 4, -2, 0, -2],
  [4, 6, 0, -2, -2, 0],
  [0, 6, 4, 0, -2, -2],
  [4, 0, 6, -2, 0, -2],
  [0, 4, 6, 0, -2, -2],
];

const grandMutagen: Doses = [
  [8, 6, 4, -2, -2, -2],
  [8, 4, 6, -2, -2, -2],
  [6, 8, 4, -2, -2, -2],
  [4, 8, 6, -2, -2, -2],
  [6, 4, 8, -2, -2, -2],
  [4, 6, 8, -2, -2, -2],
];

const trueMutagen = [8, 8, 8, -2, -2, -2];

function mutagenBonus(ability: number): NumberRule {
  return (c, given) => {
    if (c.owns(4954)) return trueMutagen[ability];
    const grand = c.owns(4939) || c.owns(5990);
    const greater = c.owns(4937) || c.owns(5995);
    const doses = grand ? grandMutagen : greater ? greaterMutagen : mutagen;
    return doses[amount(given)]?.[ability] ?? 0;
  };
}

for (const ability of physicalAbilities) bonus(`${ability}_alc`, { 4940: mutagenBonus(abilityNames.indexOf(ability)) });
for (const ability of mentalAbilities) bonus(`${ability}_aut`, { 4940: mutagenBonus(abilityNames.indexOf(ability)) });

// Age, fatigue, lost abilities

for (const ability of physicalAbilities) {
  bonus(`${ability}_aut`, {
    4378: unlessOwned(-1, 4956, 8056, 8057, 8058), // Middle Age
    4379: unlessOwned(-3, 4956, 8057, 8058), // Old
    4380: unlessOwned(-6, 4956, 8058), // Venerable
  });
}

function unlessOwned(malus: number, ...protections: number[]): NumberRule {
  return (c) => (protections.some((id) => c.owns(id)) ? 0 : malus);
}

for (const ability of ['force', 'dexterite'] as const) {
  bonus(`${ability}_aut`, {
    1277: (c) => (c.has(5799) ? 0 : -2), // Fatigued
    1274: (c) => (c.has(5799) ? 0 : -6), // Exhausted
  });
}

const loss: NumberRule = (_, given) => penalty(given);

bonus('force_aut', each([1298, 4235], loss));
bonus('dexterite_aut', each([1179, 1299, 4236], loss));
bonus('constitution_aut', each([1300, 4237], loss));
bonus('intelligence_aut', each([1301, 4238], loss));
bonus('sagesse_aut', each([1302, 4239], loss));
bonus('charisme_aut', each([1303, 4240], loss));

/** The ability that the best caster level depends on. */
function castingAbility({ record }: Context): string | undefined {
  const best = Math.max(record.nls_profane_max, record.nls_divin_max);
  const slot = ([5, 4, 3, 2] as const).find((slot) => record[`classe${slot}_nls_pui`] === best) ?? 1;
  return Classes.getById(classLevels(record)[slot - 1][0])?.car_sorts;
}

for (const ability of mentalAbilities)
  bonus(`${ability}_aut`, { 2135: (c) => (castingAbility(c) === ability ? -10 : 0) });

// Everything else

/** What an animal focus gives by the hunter's level, also to the hunter's companion. */
const animalFocus: NumberRule = (c) => steps(hunterLevel(c), { 0: 2, 8: 4, 15: 6 });
const augmentedSummoning: NumberRule = (c) => (c.has(5505) ? 8 : 4);
const resurgence: NumberRule = (_, given) => 4 * part(given, 1);

bonus('force_alt', {
  4709: animalFocus, // Animal Focus [Bull]
  2532: augmentedSummoning, // Augment Summoning
  5824: resurgence, // Resurgent Transformation
});

bonus('force_mor', {
  3: (c) => (c.owns(1219) ? 8 : c.owns(1216) ? 6 : 4), // Rage
  // Mounted Fury
  6110: (c) => {
    const rider = contextOf(c.master);
    return rider.has(3) && rider.owns(1255) ? 2 : 0;
  },
});

bonus('force_aut', {
  5828: ifChosen(3, -2), // Threefold Aspect
  4077: (c) => Math.min(4, 2 * Math.floor(levelIn('dragonDisciple', c.record) / 2)), // Ability Boost
});

bonus('dexterite_alt', {
  4717: animalFocus, // Animal Focus [Tiger]
  5828: ifChosen(1, 2), // Threefold Aspect
});

bonus('dexterite_aut', {
  1266: (c) => (c.owns(1262) ? 0 : c.owns(1260) ? -2 : -4), // Grappled
  5828: ifChosen(1, 0, -2), // Threefold Aspect
});

const DWARF = 7;

bonus('constitution_alt', {
  2022: (c, given) => (c.record.race === DWARF ? amount(given) : 2), // Belt of Dwarvenkind
  4708: animalFocus, // Animal Focus [Bear]
  2532: augmentedSummoning, // Augment Summoning
  5824: resurgence, // Resurgent Transformation
  5828: ifChosen(1, 2), // Threefold Aspect
});

/** The level in it, counting the one that the character is taking just now. */
function dragonDiscipleToBe(c: Context): number {
  const taking = NouveauPersoStore.records[0]?.classe === classIds.dragonDisciple;
  return levelIn('dragonDisciple', c.record) + (taking ? 1 : 0);
}

bonus('constitution_aut', {
  4077: (c) => (levelIn('dragonDisciple', c.record) >= 6 ? 2 : 0), // Ability Boost
});

bonus('intelligence_alt', {
  5828: (_, given) => 2 * (amount(given) - 1), // Threefold Aspect
});

bonus('intelligence_aut', {
  5824: (_, given) => 0 - part(given, 2) * part(given, 1), // Resurgent Transformation
  2337: (c) => (c.record.intelligence >= 3 ? 4 : 0), // Advanced Creature
  5136: (c) => Math.max(0, Math.floor((domainLevel(c, 112) - 4) / 3)), // Mental Acuity
  4077: (c) => (dragonDiscipleToBe(c) >= 8 ? 2 : 0), // Ability Boost
});

bonus('sagesse_alt', {
  5828: (_, given) => 2 * (amount(given) - 1), // Threefold Aspect
});

bonus('sagesse_aut', {
  5828: ifChosen(1, -2), // Threefold Aspect
  5824: (_, given) => 0 - part(given, 3) * part(given, 1), // Resurgent Transformation
});

bonus('charisme_aut', {
  2157: (c) => (c.record.race === DWARF || c.option('heritage_racial') === DWARF ? 0 : -4), // Axe of the Dwarvish Lords
});
