/** Spell-like abilities of class features, by the class, bloodline or domain whose level is their caster level. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Classes } from '../../store/classes';
import type { Context } from '../context';
import { half, reached, saveDC } from '../levels/by-level';
import { getNumCla } from '../levels/class-levels';
import { optionBonus } from '../levels/favoured-class';
import { bloodlineLevel, levelIn, ownDomainLevel } from '../levels/level-in';
import { advancedClasses } from '../spells/caster-levels';
import { each } from '../tables/bonuses';
import { ownNumber } from '../tables/entries';
import { favouredClassBonus } from '../tables/growth';
import { draconicLevel } from './draconic-blood';
import { atWill, perDay, spellLike, upToLevel, withSpell } from './spell-like-rows';

const AUGURY = 3075;
const DIVINATION = 3097;
const COMMUNE = 3103;

const levelOf = (classe: keyof typeof classIds) => (c: Context) => levelIn(classe, c.record);

const charisma = (c: Context) => c.permanentModifier('charisme');
const intelligenceDC = saveDC('intelligence');

// Classes

spellLike('pou_mag', levelOf('druid'), {
  3277: 'v_2577,', // A Thousand Faces
  6173: 'v_3168,', // Verdant Sentinel
  6213: 'c_1685,', // Slippery
  6218: 'v_3009,', // Mountain Stone
  // Totem Transformation
  6240: 'v_2335,',
  6241: 'v_2335,', // Totem Transformation [Lion]
  6242: 'v_2335,', // Totem Transformation [Wolf]
  6243: 'v_2335,', // Totem Transformation [Bear]
  6244: 'v_2335,', // Totem Transformation [Serpent]
});

spellLike('pou_mag', levelOf('monk'), { 6587: 'v_1076,' }); // Aspect of the Oni

spellLike('pou_mag_int', levelOf('druid'), {
  7863: (_, level) => perDay(level, 2335), // Wild Speech
});

spellLike('pou_mag', levelOf('wizard'), {
  3573: 'c_2899,', // Scrying Adept
  6505: (_, level) => `v_${upToLevel(level, { 0: '1176,', 5: '1195,', 10: '2599,' })}`, // Air Supremacy
  6527: (c, level) => `v_3047d${intelligenceDC(level, c)},`, // Irresistible Demand
  6540: (_, level) => perDay(half(level), level >= 12 ? 2939 : 2913), // Creator's Will
  7391: 'v_2684,', // Many Veils
});

spellLike('pou_mag', levelOf('paladin'), {
  6620: (_, level) => `1s_${reached(level, { 0: 3095, 12: 3111, 16: 3128 })},`, // Call Celestial Ally, once a week
  7718: 'v_2354,', // Detect Chaos
  7743: 'v_2600,', // Anchoring Aura
  7750: 'v_1122,', // Detect Undead
  7855: 'v_2652,', // Ultimate Mercy
});

function detectsEvilAs(c: Context): number {
  const lent = c.has(powerIds.bestowGraceOfTheChampion)
    ? Math.floor(Number(c.variable(powerIds.bestowGraceOfTheChampion)) / 2) || 0
    : 0;
  return Math.max(levelIn('paladin', c.record), lent);
}

spellLike('pou_mag', detectsEvilAs, { 26: 'v_2352,' }); // Detect Evil
spellLike('pou_mag', levelOf('antipaladin'), { 60: 'v_2353,' }); // Detect Good

spellLike('pou_mag', levelOf('ranger'), {
  6647: (c) => atWill(c.owns(powerIds.wisdomOfTheSpirits) ? 3097 : 3075), // Spirit Bond
  6652: (c) => perDay(Math.max(1, c.permanentModifier('sagesse')), '2674m1088'), // Invisibility Trick
});

spellLike('pou_mag', levelOf('summoner'), {
  // Summon Monster, with a better spell every two levels
  47: (c, level) => {
    const spell = reached(level, { 0: 1149, 3: 2373 + Math.floor((level + 1) / 2), 19: 3054 }); // Run: 2375-2382
    return perDay(3 + charisma(c), spell);
  },
  5232: (_, level) => perDay(Math.max(0, Math.floor((level - 2) / 4)), 2914), // Maker's Call
});

spellLike('pou_mag', levelOf('inquisitor'), {
  5020: 'v_2354,2352,2353,2355,', // Detect Alignment
  5024: 'v_2658,', // Discern Lies
});

// Prestige classes

spellLike('pou_mag', draconicLevel, {
  // Dragon Form
  4082: (c) =>
    levelIn('dragonDisciple', c.record) === 10
      ? perDay(2, powerIds.formOfTheDragonII)
      : perDay(1, powerIds.formOfTheDragonI),
});

spellLike('pou_mag', levelOf('natureWarden'), {
  5928: 'v_2335,', // Animal Speech
  5931: '1j_3167,', // Woodforging
  5933: 'v_2593,', // Plant Speech
  5936: 'v_1210,///1j_2902,', // Companion Soul
});

spellLike('pou_mag', levelOf('shadowdancer'), {
  4210: (c, _, id) => perDay(ownNumber(c, id), 1144), // Shadow Illusion
  4214: (c, level, id) => perDay(ownNumber(c, id), level < 10 ? 2564 : 2998), // Shadow Call
  4216: (c, _, id) => perDay(ownNumber(c, id), 2565), // Shadow Power
});

spellLike('pou_mag', levelOf('masterSpy'), { 6004: '2j_1140,' }); // Nonmagical Aura
spellLike('pou_mag', levelOf('rageProphet'), { 6015: '1j_1096,1100,1107,' }); // Spirit Guide
spellLike('pou_mag', levelOf('hunter'), { 4776: 'c_1210,' }); // Raise Animal Companion
spellLike('pou_mag', levelOf('hellknight'), { 7598: 'v_2354,' }); // Detect Chaos
spellLike('pou_mag', levelOf('holyVindicator'), { 6029: 'v_2616,1105,' }); // Stigmata

/** A holy vindicator's spells are those of the class that it advances; by itself it casts by Wisdom. */
function vindicatorCasting({ record }: Context): { level: number; ability: string } {
  const own = { level: levelIn('holyVindicator', record), ability: 'sagesse' };
  const slot = getNumCla(record, classIds.holyVindicator);
  const advanced = slot > 1 ? Classes.getById(advancedClasses(record, slot)[0]) : undefined;
  if (!advanced) return own;
  const slotOfAdvanced = getNumCla(record, advanced.id);
  return {
    level: slotOfAdvanced === 0 ? own.level : record[`classe${slotOfAdvanced}_nls_pui`],
    ability: advanced.car_sorts,
  };
}

/** Behind the spell stands the ability that its saving throw goes by, unless that is Charisma. */
function byCastingAbility(spell: number) {
  return (c: Context) => {
    const { ability } = vindicatorCasting(c);
    return atWill(ability === 'charisme' ? spell : `${spell}d${ability[0]}`);
  };
}

spellLike('pou_mag', (c) => vindicatorCasting(c).level, {
  6031: byCastingAbility(2432), // Divine Wrath
  6034: byCastingAbility(3080), // Divine Judgment
  6036: byCastingAbility(2918), // Divine Retribution
});

// Rogues' talents and witches' hexes

const rogueTalent =
  (place: 0 | 1, leastIntelligence: number, perDayAtFirst: number, key: string) =>
  (c: Context): string | undefined => {
    if (Number(c.record.intelligence_temp) < leastIntelligence) return undefined;
    const uses = perDayAtFirst + optionBonus(c.record, classIds.rogue, raceIds.elf, key);
    return withSpell((c.character?.talRoubMagie ?? '').split('/')[place], (spell) => perDay(uses, spell));
  };

spellLike('pou_mag_int', (c) => c.level, {
  4000: rogueTalent(0, 10, 3, 'mineur'), // Minor Magic
  4001: rogueTalent(1, 11, 2, 'majeur'), // Major Magic
});

spellLike('pou_mag_int', levelOf('witch'), {
  5195: 'v_1143,', // Disguise
  5197: (_, level) => atWill(level >= 5 ? 2572 : 1120), // Tongues
  5199: (_, level) => atWill(level >= 5 ? 2363 : 2356), // Healing
  5205: (_, level) => `v_${upToLevel(level, { 0: '1176,', 5: '2599,' })}${level >= 3 ? '///1j_1195,' : ''}`, // Flight
  5211: '1j_2520,', // Weather Control
  5212: (_, level) => atWill(level >= 15 ? 2360 : 2358), // Healing, Major
  5213: 'v_2901,', // Hag's Eye
  5218: '1j_2383,', // Life Giver
  7865: (c, level) => withSpell(c.option('maleficeMag'), (spell) => perDay(3, `${spell}d${intelligenceDC(level, c)}`)), // Spell Hex
});

// Bloodlines

spellLike('pou_mag', bloodlineLevel, {
  3347: '1j_2967,', // Soul of the Fey
  4485: '1j_2981,', // Warlord Reborn
  6339: '1j_2976,', // Raise the Deep
  6345: '1j_1078,', // Blizzard
  6362: (c, _, id) => perDay(3 + charisma(c) + favouredClassBonus(c, id), 2588), // Lullaby
  6365: '1j_2901,', // Eye of Somnus
  6378: (_, level) => perDay(level >= 20 ? 2 : 1, 2914), // Spatial Tear
  6382: 'v_2335,', // Serpentfriend
  6384: '1j_3197,', // Den of Vipers
  6395: (_, level) => `v_3174,3177,///1j_${reached(level, { 0: 3168, 15: 2829, 20: 2830 })},`, // Massmorph
  ...each([8561, 8563, 8565, 8567], '1j_3010,2595,'), // Power of the Efreet, the Marid, the Shaitan, the Djinn
  8574: (_, level) => perDay(reached(level, { 0: 1, 17: 2, 19: 3 }), 2960), // Inspire
  8584: '1j_2575,', // Dream Walking
  8593: 'c_2984,', // Hide Aura
  8594: 'v_2577,', // Borrowed Shape
});

// Domains and mysteries

const elementalForm = (_: Context, level: number) =>
  perDay(
    1,
    reached(level, {
      0: powerIds.elementalBodyI,
      9: powerIds.elementalBodyII,
      11: powerIds.elementalBodyIII,
      13: powerIds.elementalBodyIV,
    }),
  );

spellLike('pou_mag', ownDomainLevel, {
  3691: 'v_1111,', // Artificer's Touch
  3709: 'v_2876,', // Remote Viewing
  8110: '1j_2651,', // Banish Evil
  6261: (_, level) => perDay(Math.floor((level - 4) / 4), 3112), // Animate Servant
  5050: (c, _, id) => perDay(ownNumber(c, id), 2897), // Iron Skin
  5062: (_, level) => (level >= 10 ? atWill(2599) : ''), // Lure of the Heavens
  5063: '1j_3103,', // Star Chart
  5065: (_, level) => perDay(1, level >= 17 ? 3052 : 2909), // Dweller in Darkness
  5078: elementalForm, // Form of Flame
  5088: 'c_2335,', // Speak with Animals
  5112: 'v_3087,', // Voice of the Grave
  5113: 'v_1105,2616,1205,///1j_3048,', // Final Revelation [Bones]
  5139: (_, level) => perDay(1, reached(level, { 0: AUGURY, 5: DIVINATION, 8: COMMUNE })), // Automatic Writing
  8199: '1j_2686,', // Final Revelation [Lore]
  5151: elementalForm, // Water Form
  5155: (c) => perDay(charisma(c), 2944), // Punitive Transformation
  5156: (_, level) => (level < 7 ? '' : atWill(level < 15 ? 2902 : 2988)), // Water Sight
  5164: 'v_1076,', // Gaseous Form
  5165: (_, level) => (level >= 9 ? 'v_2608,2674,' : 'v_2608,'), // Invisibility
  5168: (_, level) => (level >= 7 ? atWill(5171) : ''), // Wind Sight
});
