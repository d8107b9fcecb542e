/** Powers that bring others along, as id lists: while in effect, or for good. And languages. */

import { classIds } from '../../model/ids/classes';
import { giants } from '../../model/ids/creatures';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { Armes } from '../../store/weapons';
import { entriesOf, listOf } from '../../text/id-lists';
import { getValTiretCode } from '../../text/numbered-codes';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { evolutions, timesEvolved } from '../forms/eidolon';
import { reached } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { optionBonus } from '../levels/favoured-class';
import { calcNivLignage } from '../levels/feature-levels';
import { bloodlineLevel, hunterLevel, levelIn, ownDomainLevel } from '../levels/level-in';
import { calcNivRev, getEntArmureNiv } from '../levels/option-levels';
import { type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, part } from '../tables/entries';
import { adaptationPowers, canLunge } from './adaptation-powers';
import { hasShield, shieldKind } from './worn';

const IMPROVED_DAMAGE = 5;
const ENERGY_ATTACKS = 28;
const DISRUPTIVE = 1470;
const SPELLBREAKER = 1471;
const POUNCE = 2197;
const GROWTH_MUTAGEN = 5991;
const GREATER_FEROCIOUS_MOUNT = 6090;

type ListRule = BonusRule<string>;

/** The ids that count, as a list: `powers(2500, level >= 8 && 2228)`. */
function powers(...ids: (number | false | undefined)[]): string {
  return listOf(ids.filter((id) => id !== undefined && id !== false && id !== 0) as number[]);
}

// Languages

bonus('langue_sup', {
  // Cosmopolitan
  5419: (c) => {
    const chosen = contextOf(c.master).optionText('cosmopolite');
    return `${getValTiretCode(chosen, 3)},${getValTiretCode(chosen, 4)},`;
  },
  7581: (c) => `${contextOf(c.master).option('nobleScionLangue')},`, // Noble Scion [Magic]
});

// While in effect

/** The oracle's curses in the order in which Oracle's Vessel offers them. */
export const oracleCurses = [
  powerIds.cloudedVision,
  powerIds.deaf,
  powerIds.haunted,
  powerIds.lame,
  powerIds.tongues,
  powerIds.wasting,
];

bonus('pouvoirs_ajoutes_actifs', {
  ...each<ListRule>([5157, 5159], (c, _, id) => powers(ownDomainLevel(c, id) >= 7 && 2522)), // Fluid Travel
  5824: (_, given) => powers(String(given).startsWith('1/') && 866), // Resurgent Transformation
  4940: (c) => powers(c.owns(GROWTH_MUTAGEN) && 1165), // Mutagen
  8050: (_, given) => powers(oracleCurses[part(given, 2)]), // Oracle's Vessel
  6646: (c, given) => adaptationPowers(c, amount(given)), // Adaptation
  5685: (_, given) => powers(amount(given) === 1 && 1267), // Oracle's Burden
  7170: (c) => powers(c.shape?.power === powerIds.wildShape && giants.includes(c.shape.creature) && 7179), // Mask of Giants, Lesser
});

// For good: what the player entered or chose

const entered: ListRule = (_, given) => powers(amount(given));
const listUnder =
  (key: string): ListRule =>
  (c) =>
    c.optionText(key);

/** The weapon familiarity of the people that adopted a human. */
const weaponsOfParents: Readonly<Record<number, number>> = {
  490: 146, // Dwarf
  494: 101, // Elf
  496: 127, // Halfling
  500: 87, // Half-Orc
  502: 115, // Gnome
  504: 87, // Orc
};

bonus('pouvoirs_ajoutes_glob', {
  ...each([3735, 4747, 5022, 5669], entered),
  4427: (c) => powers(weaponsOfParents[c.character?.parents_adopt ?? 0]), // Adoptive Parentage
  5438: listUnder('decouvertes'), // Extra Discovery
  5491: listUnder('malefices'), // Extra Hex
  7704: listUnder('arcanes'), // Extra Arcana
  7703: (c) => powers(c.option('piegeRodeur')), // Learn Ranger Trap
  5552: listUnder('revelations'), // Extra Revelation
  5511: listUnder('pouvoirs_de_rage'), // Extra Rage Power
  5592: listUnder('talents'), // Extra Rogue Talent
  7841: (c) => Domaines.getById(c.option('etrangeHeritage_1'))?.pou1 ?? '', // Eldritch Heritage
  7842: listUnder('etrangeHeritage_2'), // Eldritch Heritage, Improved
  7843: (c) => powers(c.option('etrangeHeritage_3')), // Eldritch Heritage, Greater
  // Sanguine Elixir
  7898: (c, given) => {
    const level = Math.min(part(given, 2), c.level);
    return powers(part(given, 1) === 0 && level >= part(given, 5) && part(given, 4));
  },
});

// For good: by level

bonus('pouvoirs_ajoutes_glob', {
  // Mantis Form
  7649: (c) => {
    const level = levelIn('redMantisAssassin', c.master);
    return powers(2500, 3268, 3269, 2205, level >= 8 && 2228, level >= 10 && 2169);
  },
  // Sabre Fighting
  7640: (c) => {
    const level = levelIn('redMantisAssassin', c.record);
    return powers(650, level >= 5 && 545, level >= 7 && 755);
  },
  7104: (c) => powers(levelIn('barbarian', c.record) >= 12 && 1237), // Torc of Lionheart Fury
  7160: (c) => powers(levelIn('rogue', c.record) >= 1 && 4005), // Vest of the Cockroach
  // Sash of the War Champion
  7098: (c) => {
    const [first, second, third, fourth] = getEntArmureNiv(c.record).split('_');
    return powers(
      reached(levelIn('fighter', c.record) + 4, { 0: 0, [first]: 3382, [second]: 3383, [third]: 3384, [fourth]: 3385 }),
    );
  },
  4713: (c) => powers(hunterLevel(c) >= 12 ? 3263 : 3262), // Animal Focus [Mouse]
  5383: (c) => powers(levelIn('antipaladin', c.master) >= 11 && 2337), // Fiendish Servant
  5307: (c) => powers(optionBonus(c.record, classIds.bard, raceIds.dwarf) >= 10 && 1467), // Favored Class Bonus [Dwarf Bard]
  4480: (c, _, id) => powers(bloodlineLevel(c, id) < 9 && 2229), // Bloodline Arcana [Orc]
  6337: (c) => powers(calcNivLignage(c, domainIds.aquaticBloodline) >= 9 && 2194), // Aquatic Adaptation
  6338: (c) => powers(calcNivLignage(c, domainIds.aquaticBloodline) >= 15 && 6341), // Aquatic Telepathy
  5051: (c, _, id) => powers(powerIds.revelation, ownDomainLevel(c, id) >= 7 && 1371), // Resiliency
  5152: (c, _, id) => powers(powerIds.revelation, ownDomainLevel(c, id) >= 5 && 1372), // Fluid Nature
  5130: (c, _, id) =>
    powers(powerIds.revelation, ownDomainLevel(c, id) >= 5 && 1382, ownDomainLevel(c, id) >= 10 && 1383), // Stone Stability
  5077: (c, _, id) =>
    powers(powerIds.revelation, ownDomainLevel(c, id) >= 5 && 1305, ownDomainLevel(c, id) >= 10 && 1306), // Cinder Dance
  5092: (c, _, id) => powers(powerIds.revelation, ownDomainLevel(c, id) >= 10 && 5102), // Transcendental Bond
});

// For good: by other powers

/** A mount shares its rider's rage, and with the greater power the rage powers too. */
function ferociousMount({ master }: Context): string {
  const c = contextOf(master);
  const isRagePower = (id: string) => Pouvoirs.getById(Number(id))?.type === 'pouvoir de rage';
  const ragePowers = c.owns(GREATER_FEROCIOUS_MOUNT)
    ? entriesOf(c.record.pouvoirs_du_perso).filter(isRagePower).map(Number)
    : [];
  return powers(
    c.owns(powerIds.greaterRage) && powerIds.greaterRage,
    c.owns(powerIds.mightyRage) && powerIds.mightyRage,
    ...ragePowers,
  );
}

/** Rage Powers, and one more power during a rage. */
const whileRaging =
  (power: number): ListRule =>
  (c) =>
    powers(1211, c.has(powerIds.rage) && power);

bonus('pouvoirs_ajoutes_glob', {
  6488: (c) => powers(hasShield(c) && 3262), // Shield Ward
  6504: (c) => powers(shieldKind(c) === 'tower' ? 3263 : 3262), // Shielded Fortress
  7107: (c) => powers(c.owns(powerIds.bardicPerformance) && 3227), // Doomharp
  7116: (c) => powers(c.chose(powerIds.mercy) && 3643), // Bracelet of Mercy
  7099: (c) => powers(c.owns(powerIds.rage) && 1240), // Helm of Fearsome Mien
  5989: (c) => powers(5983, c.has(powerIds.mutagen) && 3262), // Evasion
  5992: (c) => powers(5983, c.has(powerIds.mutagen) && 2230), // Draconic Mutagen
  6093: ferociousMount, // Ferocious Mount
  6646: (c, given) => powers(canLunge(c, amount(given)) && powerIds.lunge), // Adaptation
  6061: whileRaging(POUNCE), // Beast Totem, Greater
  6073: whileRaging(powerIds.improvedUnarmedStrike), // Brawler
  6077: whileRaging(SPELLBREAKER), // Spellbreaker
  6078: whileRaging(DISRUPTIVE), // Disruptive
  6097: (c, given) => (c.has(powerIds.rage) ? powers(2221) : given), // Ferocious Trample
});

// For good: the choice of a totem's transformation

const totem =
  (choice: number, power: number): ListRule =>
  (c, _, id) =>
    powers(Number(c.variable(id)) === choice && power);

bonus('pouvoirs_ajoutes_glob', {
  6241: totem(2, 2220), // Totem Transformation [Lion]
  6242: totem(2, 2202), // Totem Transformation [Wolf]
  6243: totem(3, 1370), // Totem Transformation [Bear]
});

// For good: an eidolon's evolutions

const improvedAttacks: Readonly<Record<string, number>> = {
  coup: 2284,
  queue: 2290,
  dard: 2293,
  ailes: 2286,
  griffes: 2285,
  morsure: 2283,
  pinces: 2291,
  tentacule: 2288,
  corne: 2289,
};

/** One power for an evolution taken once, another one for more. */
const byCount =
  (evolution: number, once: number, otherwise: number): ListRule =>
  (c) =>
    powers(timesEvolved(c, evolution) === 1 ? once : otherwise);

bonus('pouvoirs_ajoutes_glob', {
  5262: byCount(17, 5263, 5264), // Flight
  5291: byCount(47, 5292, 5293), // Large
  // Run: 5270-5273
  5274: (c) => powers(5270 + amount(evolutions(c, ENERGY_ATTACKS)[0]?.option ?? 0)), // Energy Attacks
  // Improved Damage
  5250: (c, given) => {
    const improved = evolutions(c, IMPROVED_DAMAGE).filter(
      ({ count, option }) => count === 1 && option in improvedAttacks,
    );
    return improved.length > 0 ? powers(improvedAttacks[improved[improved.length - 1].option]) : given;
  },
});

// For good: mastery of a manoeuvre or a weapon

/** The improved and the greater feat of each manoeuvre. */
const manoeuvreFeats = [
  [1320, 1321], // Bull rush
  [5054, 5055], // Dirty trick
  [1378, 1379], // Disarm
  [5056, 5057], // Drag
  [1497, 1498], // Grapple
  [1324, 1325], // Overrun
  [5058, 5059], // Reposition
  [5060, 5061], // Steal
  [1322, 1323], // Sunder
  [1382, 1383], // Trip
];

function chosenWeapon(c: Context, key: string) {
  return Armes.getById(Number(c.optionText(key)));
}

/** A monk's archetype that focuses on one weapon. */
const wayOfTheWeapon =
  (key: string, archetype: number): ListRule =>
  (c) => {
    const weapon = chosenWeapon(c, key);
    return powers(weapon?.pou_pred, findNivArch(c.record, archetype) >= 6 && weapon?.pou_spe);
  };

bonus('pouvoirs_ajoutes_glob', {
  // Maneuver Mastery
  5048: (c, _, id) => {
    const chosen = c.optionText('maitrise_des_manoeuvres');
    const [improved, greater] = (chosen !== '' && manoeuvreFeats[Number(chosen)]) || [];
    const level = calcNivRev(c, id);
    return powers(powerIds.revelation, level >= 7 && improved, level >= 11 && greater);
  },
  // Weapon Mastery
  5049: (c, _, id) => {
    const weapon = chosenWeapon(c, 'maitrise_des_armes');
    const level = calcNivRev(c, id);
    return powers(
      powerIds.revelation,
      weapon?.pou_pred,
      level >= 8 && weapon?.pou_sccri,
      level >= 12 && weapon?.pou_pred2,
    );
  },
  6550: wayOfTheWeapon('voie_adepte_armes', 52), // Way of the Weapon Master
  6553: wayOfTheWeapon('voie_arc', 53), // Way of the Bow
  // Favored Class Bonus [Dwarf Oracle]
  5336: (c) => {
    const place = ([1, 2] as const).find((place) => c.character?.[`classe_pred${place}`] === classIds.oracle);
    const chosen = place ? entriesOf(c.character?.[`bonspe_pred${place}`] ?? '') : [];
    const mastered = chosen.filter((weapon) => getValTiretCode(weapon, 2) >= 4);
    return powers(...mastered.map((weapon) => Armes.getById(getValTiretCode(weapon, 1))?.pou_mai));
  },
});
