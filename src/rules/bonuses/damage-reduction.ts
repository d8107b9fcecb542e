import { slotField } from '../../model/allies-per';
import { allySlots } from '../../model/tables/creature-slots';
import { Pouvoirs } from '../../store/powers';
import { getPouCode, getVarPou } from '../../text/active-powers';
import { getValBazChp } from '../../text/bazar';
import { compteNbItePou, isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { contextOf } from '../contexts';
import { evolutions } from '../forms/eidolon';
import { byForm, type FormRule, possessedBody, SHAPECHANGE, WILD_SHAPE } from '../forms/shape-spells';
import { isOf } from '../items/materials';
import { equippedItem } from '../items/worn-gear';
import { getValFavClass } from '../levels/favoured-class';
import { calcNivJugement } from '../levels/feature-levels';
import { bloodlineLevel, domainLevel, levelIn, steps } from '../levels/level-in';
import { calcNivPouDeRage } from '../levels/option-levels';
import { isIncap } from '../stats/conditions';
import { type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, givesOwnNumber, ownNumber, part } from '../tables/entries';
import { hasDrunkenKi } from './drunken-ki';
import { hasShield } from './worn';

/** Damage reduction, by what overcomes it; nothing overcomes `RD_tout`. A creature's own stands in another field. */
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

const PLANT_SHAPE_III = 2831;

/** Undead forms give the creature's damage reduction up to a limit, by the spell. */
const limits: Readonly<Partial<Record<Kind, Readonly<Record<number, number>>>>> = {
  RD_arg: { 7909: 10 },
  RD_contondant: { 7907: 5, 7908: 5, 7909: 15 },
  RD_magie: { 7909: 15 },
  RD_tout: { 7908: 5, 7909: 5 },
};

for (const [field, own] of Object.entries(kinds) as [Kind, (typeof kinds)[Kind]][]) {
  const limited: FormRule<number> = (form, spell) => Math.min(form[own], limits[field]?.[spell] ?? form[own]);
  const spells = [PLANT_SHAPE_III, ...Object.keys(limits[field] ?? {}).map(Number)];
  bonus(
    field,
    byForm({
      spells: each(spells, limited),
      countingAs: [WILD_SHAPE, SHAPECHANGE],
      ofTwoKinds: 'last',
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
  bonus(field, { 2566: (c) => possessedBody(c)?.[kinds[field]] ?? 0 });
}

// Good and evil, law and chaos, magic

const resiliency =
  (choice: number): NumberRule =>
  (c, given) =>
    amount(given) === choice && !isIncap(c.record) ? calcNivJugement(c, 'resilience') : 0;

const evolved =
  (option: string): NumberRule =>
  (c) => {
    const reduction = evolutions(c, 45)[0];
    return reduction?.option === option ? 5 * reduction.count : 0;
  };

const divineVessel =
  (choice: number): NumberRule =>
  (_, given) =>
    part(given, 2) === choice ? 10 : 0;

/** Creatures that a sorcerer summons: half the sorcerer's bloodline level. */
const summoned: NumberRule = (c, _, id) => Math.max(1, Math.floor(bloodlineLevel(contextOf(c.master), id) / 2));
const template: NumberRule = (c) => steps(c.level, { 5: 5, 11: 10 });
const righteousMight = (given: number | '') => (amount(given) >= 15 ? 10 : 5);

/** Channels negative energy: reduction that good overcomes, not evil. */
const isUnholy = (c: Context) => c.owns(32);

/** What the character's rage gives it and its mount. */
function rageReduction(c: Context): number | undefined {
  const rager = contextOf(c.master);
  return rager.has(3) ? Math.floor(calcNivPouDeRage(rager) / 2) : undefined;
}

bonus('RD_bien', {
  3106: (c, given) => (isUnholy(c) ? righteousMight(given) : 0), // Righteous Might
  5290: evolved('3'), // Damage Reduction
  3286: summoned, // Bloodline Arcana [Abyssal, Summoned Creature]
  5778: divineVessel(3), // Divine Vessel
  2340: template, // Fiendish Creature
  5015: resiliency(1), // Judgment [Resiliency]
  7645: (c) => steps(levelIn('redMantisAssassin', c.record), { 8: 5, 10: 10 }), // Mantis Form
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
  6064: (c) => rageReduction(c) ?? 0, // Chaos Totem, Greater
});

const halfOutsider: NumberRule = (c) => (c.level >= 12 ? 10 : 5);

bonus('RD_magie', {
  4417: (c) => Math.floor((getValFavClass(c.master, 10, 4) + 1) / 2), // Favoured class [Gnome Ranger]
  6091: (c, given) => rageReduction(c) ?? amount(given), // Spirit Steed
  2343: halfOutsider, // Half-Celestial
  2344: halfOutsider, // Half-Fiend
  5015: resiliency(0), // Judgment [Resiliency]
});

// Materials and weapons

/** The armour of an oracle's mystery from level 13 on. */
const mysteryArmour =
  (mystery: number): NumberRule =>
  (c) =>
    domainLevel(c, mystery) >= 13 ? 5 : 0;

const deepDiver: NumberRule = (c, _, id) => ownNumber(contextOf(c.master), id);

bonus('RD_arg', { 5940: (c) => levelIn('natureWarden', c.master) });
bonus('RD_ferfroid', { 5941: (c) => levelIn('natureWarden', c.master) });
bonus('RD_contondant', { 5114: mysteryArmour(110) });
bonus('RD_perforant', { 4626: deepDiver });
bonus('RD_tranchant', {
  4626: deepDiver, // Deep Diver
  5067: mysteryArmour(107), // Coat of Many Stars
  5148: mysteryArmour(113), // Ice Armor
  2407: (c) => (c.owns(5120) || c.owns(7275) ? 0 : 5), // Zombie
});

// Overcome by nothing

/** One point for a monk of level 9, one more every three levels. */
const adamantineMonk = (c: Context) => Math.max(0, Math.floor((levelIn('monk', c.record) - 6) / 3));

/** Whether a mount of the character is steadfast against blows rather than swift. */
function hasSteadyMount({ allies }: Context): boolean {
  const slot =
    allies && allySlots.find(({ prefix }) => isPouIn(slotField(allies, prefix, 'pouvoirs_actives_liId'), 6490));
  if (!slot) return false;
  const code = getPouCode(6490, slotField(allies, slot.prefix, 'pouvoirs_actives'));
  return amount(getVarPou(code, 'var')) === 0;
}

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
    const raised = [1215, 1256].reduce((sum, id) => sum + (c.owns(id) ? ownNumber(c, id) : 0), 0);
    return raised + Math.min(3, compteNbItePou(c.record.pouvoirs_du_perso, 1238));
  },
  3454: (c, given) => (equippedItem(c, 'armure') || hasShield(c) ? 5 : amount(given)), // Armor Mastery
  6487: (c) => (hasShield(c) ? 5 : 0), // Shield Mastery
  6563: (c, _, id) => (hasDrunkenKi(c, id) ? Math.max(0, Math.floor((levelIn('monk', c.record) - 10) / 3)) : 0), // Drunken Resilience
  6575: adamantineMonk, // Adamantine Monk
  6578: (c) => 2 * adamantineMonk(c), // Adamantine Monk
  5824: (_, given) => 5 * part(given, 1), // Resurgent Transformation
  6490: (c) => (contextOf(c.master).owns(6497) ? 5 : 0), // Steadfast Mount
  6497: (c) => (hasSteadyMount(c) ? 5 : 0), // Indomitable Steed
  // Damage Reduction
  5921: (c) => {
    const level = levelIn('stalwartDefender', c.record);
    const increased = c.has(5906) ? compteNbItePou(c.record.pouvoirs_du_perso, 5913) : 0;
    return Math.max(1, 1 + 2 * Math.floor((level - 5) / 2)) + increased + reductionOfArmour(c);
  },
  4749: (_, given) => Math.floor(amount(given) / 2), // Wave Shield
});
