import { armourIds } from '../../model/ids/armours';
import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { IMMUNE } from '../../model/ids/resistances';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { eidolonLevel, evolutions } from '../forms/eidolon';
import { possessedBody } from '../forms/shape-spells';
import { equippedItem } from '../items/worn-gear';
import { halfAtLeast1, reached } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { calcNivJugement, calcNivLignage } from '../levels/feature-levels';
import { bloodlineLevel, domainLevel, levelIn, ownDomainLevel } from '../levels/level-in';
import { calcNivPouDeRage } from '../levels/option-levels';
import { isIncap } from '../stats/conditions';
import { type BonusRule, bonus } from '../tables/bonuses';
import { amount, givesOwnNumber, ownNumber, part } from '../tables/entries';
import { hasAdapted } from './adaptation';

const RESISTANCE = 26;
const IMMUNITY = 36;
const HELLS_KNIGHT = 7621;

/** Each kind of power names the energies in its own way. */
const energies = [
  {
    field: 'res_acide',
    choice: 0,
    evolution: '3',
    favoured: 'resAcide',
    ragePower: 6044,
    resistEnergy: 2873,
    mutagens: 'black,green,copper,',
    vessels: [0, 2, 3],
  },
  {
    field: 'res_froid',
    choice: 1,
    evolution: '2',
    favoured: 'resFroid',
    ragePower: 6045,
    resistEnergy: 2871,
    mutagens: 'white,silver,',
    vessels: [1, 2, 3],
  },
  {
    field: 'res_elec',
    choice: 2,
    evolution: '1',
    favoured: 'resElec',
    ragePower: 6046,
    resistEnergy: 2872,
    mutagens: 'blue,bronze,',
    vessels: [0, 1, 2],
  },
  {
    field: 'res_feu',
    choice: 3,
    evolution: '0',
    favoured: 'resFeu',
    ragePower: 6047,
    resistEnergy: 2870,
    mutagens: 'red,gold,brass,',
    vessels: [1, 3],
  },
  {
    field: 'res_son',
    choice: 4,
    evolution: '4',
    favoured: 'resSon',
    ragePower: 6048,
    resistEnergy: 2874,
    mutagens: '',
    vessels: [0],
  },
] as const;

type NumberRule = BonusRule<number>;

const isEvolved = (c: Context, evolution: number, option: string) =>
  evolutions(c, evolution).some((taken) => taken.count === 1 && taken.option === option);

for (const { field, choice, evolution, favoured, ragePower, resistEnergy, mutagens, vessels } of energies) {
  bonus(field, {
    3568: (c, given, id) => (amount(given) === choice ? ownNumber(c, id) : 0), // Resistance
    // Judgment [Resistance]
    5016: (c, given) => {
      if (amount(given) !== choice || isIncap(c.record)) return 0;
      return 2 * (1 + Math.floor(calcNivJugement(c, 'resistance') / 3));
    },
    6616: (_, given) => (part(given, 2) === choice ? reached(part(given, 1), { 0: 0, 12: 10, 20: 20 }) : 0), // Power of Faith
    5778: (_, given) => ((vessels as readonly number[]).includes(part(given, 2)) ? 10 : 0), // Divine Vessel
    5269: (c) => (isEvolved(c, RESISTANCE, evolution) ? Math.min(15, 5 + 5 * Math.floor(eidolonLevel(c) / 5)) : 0), // Resistance
    5281: (c, given) => (isEvolved(c, IMMUNITY, evolution) ? IMMUNE : amount(given)), // Immunity
    4412: (c) => Math.min(10, optionBonus(c.record, classIds.paladin, raceIds.human, favoured)), // Favored Class Bonus [Human Paladin]
    2566: (c) => possessedBody(c)?.[field] ?? 0, // Magic Jar
    [ragePower]: (c: Context, given: number | '') =>
      c.has(powerIds.rage) ? halfAtLeast1(calcNivPouDeRage(c)) : amount(given),
    [resistEnergy]: (_: Context, given: number | '') =>
      10 * Math.min(3, Math.max(1, Math.floor((amount(given) + 1) / 4))),
  });
  if (field === 'res_son') continue;
  bonus(field, {
    4940: (c) => (c.owns(powerIds.draconicMutagen) && isPouIn(mutagens, c.optionText('mutagene_draconique')) ? 20 : 0), // Mutagen
    4414: (c) => Math.min(10, optionBonus(c.record, classIds.druid, raceIds.gnome, favoured)), // Favored Class Bonus [Gnome Druid]
    5607: (_, given) => (amount(given) === choice ? 20 : 0), // Planar Adaptation
  });
}

// Levels

const bloodline: NumberRule = (c, _, id) => (bloodlineLevel(c, id) >= 9 ? 10 : 5);
const elementalBloodline: NumberRule = (c, _, id) => (bloodlineLevel(c, id) >= 9 ? 20 : 10);
const template: NumberRule = (c) => reached(c.level, { 0: 5, 5: 10, 11: 15 });
const auraOfProtection: NumberRule = (_, given) => (amount(given) >= 14 ? 10 : 5);

const elementalDomain =
  (domain: number): NumberRule =>
  (c) =>
    reached(domainLevel(c, domain), { 0: 10, 12: 20, 20: IMMUNE });

/** An oracle's revelation that toughens the skin. */
const oracleSkin: NumberRule = (c, _, id) => reached(ownDomainLevel(c, id), { 0: 5, 5: 10, 11: 20, 17: IMMUNE });

const infernalArmour =
  (resistance: (c: Context) => number): NumberRule =>
  (c) =>
    equippedItem(c, 'armure')?.armure === armourIds.hellknightPlate ? resistance(c) : 0;

/** A ranger's traits of a favoured enemy, each with the resistance that it gives. */
const adapted =
  (...traits: readonly (readonly [enemy: number, trait: number, resistance: number])[]): NumberRule =>
  (c, given) =>
    traits.find(([enemy, trait]) => hasAdapted(c, given, enemy, trait))?.[2] ?? 0;

bonus('res_acide', {
  3295: bloodline, // Celestial Resistances
  3306: bloodline, // Dragon Resistances [Acid]
  6376: bloodline, // Protean Resistances
  3330: elementalBloodline, // Elemental Resistance [Earth]
  7620: infernalArmour(() => 10), // Infernal Armor
  5127: oracleSkin, // Acid Skin
  3766: elementalDomain(domainIds.earthDomain), // Acid Resistance
  3755: auraOfProtection, // Aura of Protection
  2338: template, // Celestial Creature
  6646: adapted([3780, 5, 5], [4470, 1, 10]), // Adaptation
});

bonus('res_elec', {
  3288: bloodline, // Demon Resistances
  3307: bloodline, // Dragon Resistances [Electricity]
  3327: elementalBloodline, // Elemental Resistance [Air]
  3690: elementalDomain(domainIds.airDomain), // Electricity Resistance
  5166: oracleSkin, // Spark Skin
  2338: template, // Celestial Creature
  2340: template, // Fiendish Creature
  6646: adapted([3780, 3, 5], [3797, 5, 10]), // Adaptation
  3755: auraOfProtection, // Aura of Protection
});

bonus('res_feu', {
  3304: bloodline, // Dragon Resistances [Fire]
  3350: bloodline, // Infernal Resistances
  3329: elementalBloodline, // Elemental Resistance [Fire]
  7620: infernalArmour((c) => (c.owns(HELLS_KNIGHT) ? IMMUNE : 30)), // Infernal Armor
  6511: (c) => reached(levelIn('wizard', c.record), { 0: 5, 10: 10, 20: IMMUNE }), // Fire Supremacy
  5080: oracleSkin, // Molten Skin
  3719: elementalDomain(domainIds.fireDomain), // Fire Resistance
  6646: adapted([3780, 4, 5], [3797, 6, 10]), // Adaptation
  4749: (_, given) => halfAtLeast1(amount(given)), // Wave Shield
  1257: givesOwnNumber, // Extreme Endurance (hot)
  2340: template, // Fiendish Creature
  3755: auraOfProtection, // Aura of Protection
});

bonus('res_froid', {
  3295: bloodline, // Celestial Resistances
  3305: bloodline, // Dragon Resistances [Cold]
  3356: bloodline, // Death's Gift
  3328: elementalBloodline, // Elemental Resistance [Water]
  7620: infernalArmour(() => 10), // Infernal Armor
  2406: (c) => (c.owns(powerIds.fieryAura) ? 0 : IMMUNE), // Skeleton
  6343: (c) => (calcNivLignage(c, domainIds.borealBloodline) >= 9 ? 10 : 5), // Icewalker
  6337: (c) => (calcNivLignage(c, domainIds.aquaticBloodline) >= 9 ? 5 : 0), // Aquatic Adaptation
  3715: elementalDomain(domainIds.waterDomain), // Cold Resistance
  5153: oracleSkin, // Icy Skin
  6646: adapted([3780, 2, 5], [3797, 4, 10]), // Adaptation
  1258: givesOwnNumber, // Extreme Endurance (cold)
  2338: template, // Celestial Creature
  2340: template, // Fiendish Creature
  3755: auraOfProtection, // Aura of Protection
});

bonus('res_son', {
  3755: auraOfProtection, // Aura of Protection
});
