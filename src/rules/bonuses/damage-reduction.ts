/** Damage reduction, by what overcomes it; nothing overcomes `RD_tout`. A creature's own stands in another field. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Pouvoirs } from '../../store/powers';
import { getValBazChp } from '../../text/bazar';
import { compteNbItePou } from '../../text/id-lists';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { evolutions } from '../forms/eidolon';
import { byForm, type FormRule, possessedBody } from '../forms/shape-spells';
import { isOf } from '../items/materials';
import { equippedItem } from '../items/worn-gear';
import { half, halfAtLeast1, reached } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { calcNivJugement } from '../levels/feature-levels';
import { bloodlineLevel, levelIn, ownDomainLevel } from '../levels/level-in';
import { calcNivPouDeRage } from '../levels/option-levels';
import { isIncap } from '../stats/conditions';
import { type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, givesOwnNumber, ownNumber, part } from '../tables/entries';
import { hasDrunkenKi } from './drunken-ki';
import { type Limits, outright } from './form-limits';
import { hasShield } from './worn';

const kinds = {
  RD_epique: 'red_epique',
  RD_ada: 'red_adamantium',
  RD_arg: 'red_argent',
  RD_bien: 'red_bien',
  RD_chaos: 'red_chaos',
  RD_contondant: 'red_contondant',
  RD_ferfroid: 'red_ferfroid',
  RD_loi: 'red_loi',
  RD_magie: 'red_magie',
  RD_mal: 'red_mal',
  RD_perforant: 'red_perforant',
  RD_tranchant: 'red_tranchant',
  RD_tout: 'red_total',
} as const;

type Kind = keyof typeof kinds;
type NumberRule = BonusRule<number>;

// Forms and bodies

const DAMAGE_REDUCTION = 45;
const INCREASED_DAMAGE_REDUCTION = 1238;
const FAST_ZOMBIE = 5120;
const DEFENDERS_DAMAGE_REDUCTION = 5913;
const INDOMITABLE_STEED = 6497;
const BARBARIANS_DAMAGE_REDUCTION = 1215;
const INVULNERABILITY = 1256;

/** Undead forms give the creature's damage reduction up to a limit, by the spell. */
const limits: Readonly<Partial<Record<Kind, Readonly<Record<number, number>>>>> = {
  RD_arg: { 7909: 10 }, // Undead Anatomy IV
  RD_contondant: {
    7907: 5, // Undead Anatomy II
    7908: 5, // Undead Anatomy III
    7909: 15, // Undead Anatomy IV
  },
  RD_magie: { 7909: 15 }, // Undead Anatomy IV
  RD_tout: {
    7908: 5, // Undead Anatomy III
    7909: 5, // Undead Anatomy IV
  },
};

const givenOutright: Readonly<Partial<Record<Kind, Limits>>> = {
  RD_magie: [
    [5, [powerIds.formOfTheDragonII]],
    [10, [powerIds.formOfTheDragonIII]],
  ],
  RD_tout: [[5, [powerIds.elementalBodyIV]]],
};

for (const [field, own] of Object.entries(kinds) as [Kind, (typeof kinds)[Kind]][]) {
  const limited: FormRule<number> = (form, spell) => Math.min(form[own], limits[field]?.[spell] ?? form[own]);
  const spells = [powerIds.plantShapeIII, ...Object.keys(limits[field] ?? {}).map(Number)];
  bonus(
    field,
    byForm({
      spells: { ...each(spells, limited), ...outright(givenOutright[field] ?? []) },
      countingAs: [powerIds.wildShape, powerIds.shapechange],
      nothing: 0,
    }),
  );
}

for (const field of [
  'RD_ada',
  'RD_arg',
  'RD_contondant',
  'RD_ferfroid',
  'RD_magie',
  'RD_perforant',
  'RD_tranchant',
  'RD_tout',
] as const) {
  bonus(field, { 2566: (c) => possessedBody(c)?.[kinds[field]] ?? 0 }); // Magic Jar
}

// Good and evil, law and chaos, magic

const resiliency =
  (choice: number): NumberRule =>
  (c, given) =>
    amount(given) === choice && !isIncap(c.record) ? 1 + Math.floor(calcNivJugement(c, 'resilience') / 5) : 0;

const evolved =
  (option: string): NumberRule =>
  (c) => {
    const reduction = evolutions(c, DAMAGE_REDUCTION)[0];
    return reduction?.option === option ? 5 * reduction.count : 0;
  };

const divineVessel =
  (choice: number): NumberRule =>
  (_, given) =>
    part(given, 2) === choice ? 10 : 0;

/** Creatures that a sorcerer summons: half the sorcerer's bloodline level. */
const summoned: NumberRule = (c, _, id) => halfAtLeast1(bloodlineLevel(contextOf(c.master), id));
const template: NumberRule = (c) => reached(c.level, { 0: 0, 5: 5, 11: 10 });
const righteousMight = (given: number | '') => (amount(given) >= 15 ? 10 : 5);

/** Channels negative energy: reduction that good overcomes, not evil. */
const isUnholy = (c: Context) => c.owns(powerIds.channelNegativeEnergy);

const SPIRIT_STEED = 6091;

/** A mount that shares its rider's rage. */
const spiritSteed: NumberRule = (c) =>
  !c.isCharacter && contextOf(c.master).owns(SPIRIT_STEED) ? half(calcNivPouDeRage(c)) : 0;

bonus('RD_bien', {
  3106: (c, given) => (isUnholy(c) ? righteousMight(given) : 0), // Righteous Might
  5290: evolved('3'), // Damage Reduction
  3286: summoned, // Bloodline Arcana [Abyssal, Summoned Creature]
  5778: divineVessel(3), // Divine Vessel
  2340: template, // Fiendish Creature
  5015: resiliency(1), // Judgment [Resiliency]
  7645: (c) => reached(levelIn('redMantisAssassin', c.record), { 0: 0, 8: 5, 10: 10 }), // Mantis Form
});

bonus('RD_mal', {
  3106: (c, given) => (isUnholy(c) ? 0 : righteousMight(given)), // Righteous Might
  5290: evolved('4'), // Damage Reduction
  3293: summoned, // Bloodline Arcana [Celestial, Summoned Creature]
  5778: divineVessel(2), // Divine Vessel
  2338: template, // Celestial Creature
  5015: resiliency(2), // Judgment [Resiliency]
});

bonus('RD_chaos', {
  5290: evolved('2'), // Damage Reduction
  5778: divineVessel(1), // Divine Vessel
  5015: resiliency(3), // Judgment [Resiliency]
});

bonus('RD_loi', {
  5290: evolved('1'), // Damage Reduction
  5778: divineVessel(0), // Divine Vessel
  5015: resiliency(4), // Judgment [Resiliency]
  6064: (c) => (c.has(powerIds.rage) ? half(calcNivPouDeRage(c)) : 0), // Chaos Totem, Greater
});

const halfOutsider: NumberRule = (c) => (c.level >= 12 ? 10 : 5);

bonus('RD_magie', {
  4417: (c) => Math.floor((optionBonus(c.master, classIds.ranger, raceIds.gnome) + 1) / 2), // Favored Class Bonus [Gnome Ranger]
  6093: spiritSteed, // Ferocious Mount
  2343: halfOutsider, // Half-Celestial
  2344: halfOutsider, // Half-Fiend
  5015: resiliency(0), // Judgment [Resiliency]
});

// Materials and weapons

/** The armour of an oracle's mystery from level 13 on. */
const mysteryArmour: NumberRule = (c, _, id) => (ownDomainLevel(c, id) >= 13 ? 5 : 0);

const deepDiver: NumberRule = (c, _, id) => ownNumber(contextOf(c.master), id);

bonus('RD_arg', { 5940: (c) => levelIn('natureWarden', c.master) }); // Silverclaw [Effect]
bonus('RD_ferfroid', { 5941: (c) => levelIn('natureWarden', c.master) }); // Ironpaw [Effect]
bonus('RD_contondant', { 5114: mysteryArmour }); // Armor of Bones [Effect]
bonus('RD_perforant', {
  4626: deepDiver, // Deep Diver
  5148: (c, given, id) => mysteryArmour(c, given, id) && 7 - 2 * amount(given), // Ice Armor
});
bonus('RD_tranchant', {
  4626: deepDiver, // Deep Diver
  5067: mysteryArmour, // Coat of Many Stars
  2407: (c) => (c.owns(FAST_ZOMBIE) || c.owns(powerIds.plagueZombie) ? 0 : 5), // Zombie
});

// Overcome by nothing

/** One point for a monk of level 9, one more every three levels. */
const adamantineMonk = (c: Context) => Math.max(0, Math.floor((levelIn('monk', c.record) - 6) / 3));

/** What the armour worn gives: the power in it, or its adamantine. */
function reductionOfArmour(c: Context): number {
  const armour = equippedItem(c, 'armure');
  if (!armour) return 0;
  const power = armour.pou_lie ? Pouvoirs.getById(armour.id_pou_lie) : undefined;
  const adamantine = isOf(armour, 'adamantium') ? armour.typ_armure : 0;
  return Math.max(power ? amount(getValBazChp(power.opt_bazar, 'RD_tout')) : 0, adamantine);
}

bonus('RD_tout', {
  1215: givesOwnNumber, // Damage Reduction
  1256: givesOwnNumber, // Invulnerability
  // Increased Damage Reduction
  1238: (c) => {
    if (!c.has(powerIds.rage)) return 0;
    const raised = [BARBARIANS_DAMAGE_REDUCTION, INVULNERABILITY].reduce(
      (sum, id) => sum + (c.owns(id) ? ownNumber(c, id) : 0),
      0,
    );
    return raised + Math.min(3, compteNbItePou(c.record.pouvoirs_du_perso, INCREASED_DAMAGE_REDUCTION));
  },
  3454: (c, given) => (equippedItem(c, 'armure') || hasShield(c) ? 5 : amount(given)), // Armor Mastery
  6487: (c) => (hasShield(c) ? 5 : 0), // Shield Mastery
  6563: (c, _, id) => (hasDrunkenKi(c, id) ? Math.max(0, Math.floor((levelIn('monk', c.record) - 10) / 3)) : 0), // Drunken Resilience
  6575: adamantineMonk, // Adamantine Monk
  6578: (c) => 2 * adamantineMonk(c), // Adamantine Monk
  5824: (_, given) => 5 * part(given, 1), // Resurgent Transformation
  6490: (c) => (contextOf(c.master).owns(INDOMITABLE_STEED) ? 5 : 0), // Steadfast Mount
  // Damage Reduction
  5921: (c) => {
    const increased = c.has(powerIds.defensiveStance)
      ? compteNbItePou(c.record.pouvoirs_du_perso, DEFENDERS_DAMAGE_REDUCTION)
      : 0;
    const ofLevel = reached(levelIn('stalwartDefender', c.record), { 0: 1, 7: 3, 10: 5 });
    return ofLevel + increased + reductionOfArmour(c);
  },
  4749: (_, given) => halfAtLeast1(amount(given)), // Wave Shield
});
