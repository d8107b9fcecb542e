/** Bonuses to ability scores, but for those of size. Powers that let the player choose number the abilities so: */

import { evolutionIds } from '../../model/ids/evolutions';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { type Ability, abilityNames, mentalAbilities, physicalAbilities } from '../../model/tables/abilities';
import { Classes } from '../../store/classes';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { evolutions } from '../forms/eidolon';
import { half, reached } from '../levels/by-level';
import { getClaMonstre } from '../levels/class-levels';
import { hunterLevel, levelIn, ownDomainLevel } from '../levels/level-in';
import { type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, ifChosen, ownNumber, part, penalty } from '../tables/entries';

const ETERNAL_YOUTH = 4956;
const SPELL_PERFECTION = 5505;
const LESSER_AGE_RESISTANCE = 8056;
const AGE_RESISTANCE = 8057;
const GREATER_AGE_RESISTANCE = 8058;

type NumberRule = BonusRule<number>;

// Powers with a choice of the ability

for (const [choice, ability] of abilityNames.entries()) {
  bonus(`${ability}_alt`, {
    6547: (_, given) => (part(given, 2) === choice ? reached(part(given, 1), { 0: 2, 10: 4 }) : 0), // Augment
    6548: (c, given) => (amount(given) === choice ? half(levelIn('wizard', c.record)) : 0), // Perfection of Self
  });
  bonus(`${ability}_aut`, {
    2918: ifChosen(choice, -6), // Bestow Curse
    7937: ifChosen(choice, -2), // Disfiguring Touch
    4228: ifChosen(choice, 2), // Raised Ability
    5275: (c) =>
      2 *
      (evolutions(c, evolutionIds.abilityIncrease).find((e) => e.option === `${choice + 1}` && e.count !== 0)?.count ??
        0), // Ability Increase
  });
}
for (const [choice, ability] of physicalAbilities.entries()) bonus(`${ability}_alt`, { 322: ifChosen(choice, 2) }); // Summoner's Call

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
    if (c.owns(powerIds.trueMutagen)) return trueMutagen[ability];
    const grand = c.owns(powerIds.grandMutagen) || c.owns(powerIds.grandMutagenOfMasterChymist);
    const greater = c.owns(powerIds.greaterMutagen) || c.owns(powerIds.greaterMutagenOfMasterChymist);
    const doses = grand ? grandMutagen : greater ? greaterMutagen : mutagen;
    return doses[amount(given)]?.[ability] ?? 0;
  };
}

for (const ability of physicalAbilities) bonus(`${ability}_alc`, { 4940: mutagenBonus(abilityNames.indexOf(ability)) }); // Mutagen [Effect]
for (const ability of mentalAbilities) bonus(`${ability}_aut`, { 4940: mutagenBonus(abilityNames.indexOf(ability)) }); // Mutagen [Effect]

// Age, fatigue, lost abilities

for (const ability of physicalAbilities) {
  bonus(`${ability}_aut`, {
    4378: unlessSpared(-1, ETERNAL_YOUTH, LESSER_AGE_RESISTANCE, AGE_RESISTANCE, GREATER_AGE_RESISTANCE), // Middle Age
    4379: unlessSpared(-3, ETERNAL_YOUTH, AGE_RESISTANCE, GREATER_AGE_RESISTANCE), // Old
    4380: unlessSpared(-6, ETERNAL_YOUTH, GREATER_AGE_RESISTANCE), // Venerable
  });
}

function unlessSpared(malus: number, ...protections: number[]): NumberRule {
  return (c) => (protections.some((id) => c.owns(id) || c.has(id)) ? 0 : malus);
}

for (const ability of ['force', 'dexterite'] as const) {
  bonus(`${ability}_aut`, {
    1277: (c) => (c.has(powerIds.invigorate) ? 0 : -2), // Fatigued
    1274: (c) => (c.has(powerIds.invigorate) ? 0 : -6), // Exhausted
  });
}

const loss: NumberRule = (_, given) => penalty(given);

bonus('force_aut', each([1298, 4235], loss));
bonus('dexterite_aut', each([1179, 1299, 4236], loss));
bonus('constitution_aut', each([1300, 4237], loss));
bonus('intelligence_aut', each([1301, 2851, 4238], loss));
bonus('sagesse_aut', each([1302, 2851, 4239], loss));
bonus('charisme_aut', each([1303, 2851, 4240], loss));

/** The ability that the best caster level depends on. */
function castingAbility({ record }: Context): string | undefined {
  const best = Math.max(record.nls_profane_max, record.nls_divin_max);
  const slot = ([5, 4, 3, 2] as const).find((slot) => record[`classe${slot}_nls_pui`] === best) ?? 1;
  return Classes.getById(getClaMonstre(record, slot))?.car_sorts;
}

for (const ability of mentalAbilities)
  bonus(`${ability}_aut`, { 2135: (c) => (castingAbility(c) === ability ? -10 : 0) }); // Robe of Powerlessness

// Everything else

/** What an animal focus gives by the hunter's level, also to the hunter's companion. */
const animalFocus: NumberRule = (c) => reached(hunterLevel(c), { 0: 2, 8: 4, 15: 6 });
const augmentedSummoning: NumberRule = (c) => (c.has(SPELL_PERFECTION) ? 8 : 4);
const resurgence: NumberRule = (_, given) => 4 * part(given, 1);

bonus('force_alt', {
  4709: animalFocus, // Animal Focus [Bull]
  2532: augmentedSummoning, // Augment Summoning
  5824: resurgence, // Resurgent Transformation
});

bonus('force_mor', {
  3: (c) => (c.owns(powerIds.mightyRage) ? 8 : c.owns(powerIds.greaterRage) ? 6 : 4), // Rage
  // Mounted Fury
  6110: (c) => {
    const rider = contextOf(c.master);
    return rider.has(powerIds.rage) && rider.owns(powerIds.bestialMount) ? 2 : 0;
  },
});

bonus('force_aut', {
  5828: ifChosen(3, -2), // Threefold Aspect
  4077: (c) => Math.min(4, 2 * half(levelIn('dragonDisciple', c.record))), // Ability Boost
});

bonus('dexterite_alt', {
  4717: animalFocus, // Animal Focus [Tiger]
  5828: ifChosen(1, 2), // Threefold Aspect
});

bonus('dexterite_aut', {
  1266: (c) => (c.owns(powerIds.improvedSavageGrapple) ? 0 : c.owns(powerIds.savageGrapple) ? -2 : -4), // Grappled
  5828: ifChosen(1, 0, -2), // Threefold Aspect
});

bonus('constitution_alt', {
  2022: (c, given) => (c.character?.race === raceIds.dwarf ? amount(given) : 2), // Belt of Dwarvenkind
  4708: animalFocus, // Animal Focus [Bear]
  2532: augmentedSummoning, // Augment Summoning
  5824: resurgence, // Resurgent Transformation
  5828: ifChosen(1, 2), // Threefold Aspect
});

bonus('constitution_aut', {
  4077: (c) => (levelIn('dragonDisciple', c.record) >= 6 ? 2 : 0), // Ability Boost
});

bonus('intelligence_alt', {
  5828: (_, given) => 2 * (amount(given) - 1), // Threefold Aspect
});

bonus('intelligence_aut', {
  5824: (_, given) => 0 - part(given, 2) * part(given, 1), // Resurgent Transformation
  2337: (c) => (c.record.intelligence >= 3 ? 4 : 0), // Advanced Creature
  5136: (c, _, id) => Math.max(0, Math.floor((ownDomainLevel(c, id) - 4) / 3)), // Mental Acuity
  4077: (c) => (levelIn('dragonDisciple', c.record) >= 8 ? 2 : 0), // Ability Boost
});

bonus('sagesse_alt', {
  5828: (_, given) => 2 * (amount(given) - 1), // Threefold Aspect
});

bonus('sagesse_aut', {
  5828: ifChosen(1, -2), // Threefold Aspect
  5824: (_, given) => 0 - part(given, 3) * part(given, 1), // Resurgent Transformation
});

bonus('charisme_aut', {
  2157: (c) => (c.character?.race === raceIds.dwarf || c.option('heritage_racial') === raceIds.dwarf ? 0 : -4), // Axe of the Dwarvish Lords
});
