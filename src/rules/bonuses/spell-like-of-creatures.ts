/** Spell-like abilities of races, traits, feats, creatures, items and forms. */

import { powerIds } from '../../model/ids/powers';
import type { Ability } from '../../model/tables/abilities';
import { Domaines } from '../../store/domains';
import { entriesOf } from '../../text/id-lists';
import type { Context } from '../context';
import { byForm, type FormRule } from '../forms/shape-spells';
import { saveDC } from '../levels/by-level';
import { findNivCla } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { getNLSCaracSort } from '../spells/one-spell';
import { bonus, each } from '../tables/bonuses';
import { fieldOf } from '../tables/entries';
import { frenchRace } from '../texts/race';
import { perDay, spellLike, upToLevel, withSpell } from './spell-like-rows';

const GNOME_TRICKSTER = 5513;
const GROUNDLING = 5514;
const HIDDEN_MIND = 6012;
const INNER_LIGHT = 8101;

const ownLevel = (c: Context) => c.level;

/** An ability that only a creature with a good enough score has. */
const withScore =
  (ability: Ability, least: number, sections: string | ((c: Context) => string)) =>
  (c: Context): string | undefined => {
    if (Number(c.record[`${ability}_temp`]) < least) return undefined;
    return typeof sections === 'string' ? sections : sections(c);
  };

// Races

spellLike('pou_mag_int', ownLevel, { 102: withScore('intelligence', 10, 'v_1095,') }); // Lightbringer

function gnomeMagic(c: Context): string {
  const underground = c.owns(GROUNDLING) ? 'v_5515,///' : '';
  return `${underground}1j_2335,1096,1112,1100,${c.owns(GNOME_TRICKSTER) ? '1107,1112,' : ''}`;
}

spellLike('pou_mag', ownLevel, {
  106: withScore('charisme', 15, '1j_2826,'), // Dreamspeaker
  111: withScore('charisme', 11, gnomeMagic), // Gnome Magic
  120: withScore('charisme', 11, '1j_1120,1041,1108,1113,'), // Magical Linguist
  122: withScore('charisme', 11, '1j_2336,1093,1096,1112,'), // Pyromaniac
  4756: '1j_3158,1096,2384,', // Spell-Like Abilities
  4759: 'c_1039,///v_1176,1195,3158,1096,2563,///1j_2526,2619,2488,', // Spell-Like Abilities
  4769: '1j_1165,2608,', // Spell-Like Abilities
  6789: (c) => withSpell(c.option('infernalBastard'), (spell) => `v_${spell},`), // Infernal Bastard
  6794: '1j_2384,', // Spell-Like Ability [Tiefling]
  6798: 'v_3071,', // Soul Seer
  7243: 'c_2984,///1j_2861,2474,1143,', // Svirfneblin Magic
  7245: 'c_2984,///1j_3072,2919,3193,', // Stoneseer
  8066: '1j_2491,', // Spell-Like Ability [Agathion-Blooded]
  8068: '1j_2577,', // Spell-Like Ability [Angel-Blooded]
  8070: '1j_2537,', // Spell-Like Ability [Archon-Blooded]
  8072: '1j_2482,', // Spell-Like Ability [Azata-Blooded]
  8074: '1j_2551,', // Spell-Like Ability [Garuda-Blooded]
  8076: '1j_2480,', // Spell-Like Ability [Peri-Blooded]
});

spellLike('pou_mag', (c) => c.level + (c.owns(INNER_LIGHT) ? 1 : 0), {
  4492: '1j_2637,', // Spell-Like Ability, one level higher with Inner Light
});

// Creatures and templates

/** Three times a day, and once a day. */
function templateSpells(often: Readonly<Record<number, string>>, once: Readonly<Record<number, string>>) {
  return (c: Context, level: number): string => {
    const isBright = Math.max(Number(c.record.sagesse_temp), Number(c.record.intelligence_temp)) >= 8;
    const spells = upToLevel(level, once);
    return isBright ? `3j_${upToLevel(level, often)}${spells && `///1j_${spells}`}` : '';
  };
}

spellLike('pou_mag', ownLevel, {
  2257: 'c_2533,2677,', // Protective Aura
  7261: 'v_2576,1076,', // Vampire
  7267: 'v_2576,1076,', // Vampire Spawn
  2343: templateSpells(
    { 0: '1117,', 13: '2372,' },
    {
      0: '2351,',
      3: '1200,',
      5: '2358,2364,',
      7: '2365,2366,',
      9: '2367,',
      11: '2371,',
      13: '2373,',
      15: '2374,',
      17: '2382,',
      19: '2383,',
    },
  ), // Half-Celestial
  2344: templateSpells(
    { 0: '2384,', 7: '2387,', 13: '2390,' },
    { 3: '2385,', 5: '2386,', 9: '2388,', 11: '3123,', 13: '2391,', 15: '2392,', 17: '2382,', 19: '2393,' },
  ), // Half-Fiend
  4837: (c) => (frenchRace(c) === 'Guenaude noire' ? 'v_3061,3057,' : ''), // Heartstone
});

spellLike('pou_mag', (c) => Math.max(12, c.level), { 4790: 'v_1197,' }); // Telekinesis

spellLike('pou_mag', () => 18, {
  7219: (c) => `v_2525d${saveDC('charisme')(c.level, c)},`, // Detect Thoughts
});

// Class features

/** Three times a day, and once more for each point of Charisma bonus. */
const mastered = (spell: number) => (c: Context) => perDay(3 + c.permanentModifier('charisme'), spell);
const thirdOfHellknight = (c: Context) => Math.floor(levelIn('hellknight', c.record) / 3);

spellLike('pou_mag', ownLevel, {
  5868: mastered(2592), // Terrain Dominance [Forest]
  5870: mastered(2574), // Terrain Dominance [Jungle]
  5875: mastered(1126), // Terrain Dominance [Urban]
  5876: mastered(2599), // Terrain Dominance [Plane of Air]
  5880: '1j_2575,', // Terrain Dominance [Ethereal Plane]
  5881: mastered(2914), // Terrain Dominance [Astral Plane]
  6008: (c) => (c.owns(HIDDEN_MIND) ? undefined : 'c_2984,'), // Elude Detection
  6012: 'c_3012,', // Hidden Mind
  7590: '1j_3097,', // Divination
  7601: mastered(2658), // Discern Lies
  7607: (c) => perDay(thirdOfHellknight(c), 3107), // Brand
  // Run: 2378-2380
  7613: (c) => perDay(thirdOfHellknight(c), 2377 + thirdOfHellknight(c)), // Summon Devil
  7614: (c) => perDay(thirdOfHellknight(c), 2473), // Tracker
  7643: '1j_2378,', // Summon Mantis
  7647: '3j_3197,', // Mantis Doom
});

// Feats and traits

function firstSpellOfDomain(domain: number): string {
  return entriesOf(Domaines.getById(domain)?.sorts ?? '')[0] ?? '';
}

spellLike('pou_mag', ownLevel, {
  5591: (c) => withSpell(c.option('talent_magique'), (spell) => perDay(3, spell)), // Arcane Talent
  6874: (c) => withSpell(firstSpellOfDomain(c.option('eluDivin')), (spell) => perDay(1, spell)), // Touched by Divinity
  // Varisian Tattoo, by the school
  7564: '3j_1038,',
  7565: '3j_1101,', // Varisian Tattoo [Conjuration]
  7566: '3j_1037,', // Varisian Tattoo [Enchantment]
  7567: '3j_1096,', // Varisian Tattoo [Evocation]
  7568: '3j_1100,', // Varisian Tattoo [Illusion]
  7569: '3j_1104,', // Varisian Tattoo [Necromancy]
  7570: '3j_1107,', // Varisian Tattoo [Transmutation]
  7577: 'c_1039,', // Eye of the Arclord
});

/** Spells that a feat adds, each with its class: "11_1095," is spell 1095 of class 11. */
function spellsOfFeat(c: Context, key: string): { spell: number; level: number }[] {
  return entriesOf(c.optionText(key)).map((entry) => ({
    level: findNivCla(c.record, fieldOf(entry, 1)),
    spell: fieldOf(entry, 2),
  }));
}

/** The caster level that most of them share; the others name their own. */
function commonLevel(spells: readonly { level: number }[]): number {
  const sharing = (level: number) => spells.filter((spell) => spell.level === level).length;
  return spells.reduce((best, { level }) => (sharing(level) > sharing(best) ? level : best), spells[0]?.level ?? 0);
}

for (const [feat, key] of [
  [5442, 'con_magiques_min'], // Minor Spell Expertise
  [5443, 'con_magiques_maj'], // Major Spell Expertise
] as const) {
  spellLike('pou_mag', (c) => commonLevel(spellsOfFeat(c, key)), {
    [feat]: (c: Context, common: number) => {
      const spells = spellsOfFeat(c, key).map(({ spell, level }) => (level === common ? spell : `${spell}n${level}`));
      return spells.length === 0 ? '' : perDay(2, ...spells);
    },
  });
}

const bestCasterLevel = ({ record }: Context) => Math.max(record.nls_profane_max, record.nls_divin_max, 1);

spellLike('pou_mag', bestCasterLevel, {
  4272: ({ character }) => character && withSpell(character.magical_talent_sort, (spell) => perDay(1, spell)), // Magical Talent
  7294: '1j_1098,', // Winter's Soul
  7331: (c) => withSpell(c.option('bricoleurTech'), (spell) => perDay(1, spell)), // Technic Tinkerer
  7361: '1j_1103,', // Superstitious Ward
});

/** Wealthy Dabbler: two spells, each cast as the best class does that knows it. */
const dabblersSpell = (c: Context, place: 1 | 2) => fieldOf(c.optionText('dilettanteAise'), place);
const casterLevelOf = (c: Context, spell: number) => Math.max(1, getNLSCaracSort(c, spell)?.casterLevel ?? 1);

spellLike('pou_mag', (c) => casterLevelOf(c, dabblersSpell(c, 1)), {
  // Wealthy Dabbler
  7358: (c, level) => {
    const [first, second] = [dabblersSpell(c, 1), dabblersSpell(c, 2)];
    const other = casterLevelOf(c, second);
    return withSpell(first, () =>
      withSpell(second, () => perDay(1, first, other === level ? second : `${second}n${other}`)),
    );
  },
});

// Items

const byAlignment: Readonly<Record<string, string>> = { E: '1j_2534,', G: '1j_2533,' };

spellLike('pou_mag', () => 6, {
  1973: ({ record }) => byAlignment[record.alignement.slice(-1)] ?? '', // Horn of Goodness/evil
});

const STAFF_OF_THE_WOODLANDS_LEVEL = 13;

spellLike('pou_mag', ({ record }) => Math.max(STAFF_OF_THE_WOODLANDS_LEVEL, record.nls_divin_max), {
  1750: 'v_3159,', // Staff of the Woodlands
});

spellLike('pou_mag', () => 20, {
  // Emblem of the Four Alignments
  7196: (c, _, id) =>
    ['1j_3126,', '1j_3125,', 'c_1117,2603,', 'c_1115,///2j_3118,'][Number.parseInt(c.variable(id), 10)],
});

// Forms

const climbsLikeSpiders: FormRule<string> = (form, _, c) =>
  form.race_FR_base === 'Dragon de cuivre' ? `${c.level}///c_2844,` : '';

bonus(
  'pou_mag',
  byForm({
    spells: each([2831, 2832, 2833, 2834], climbsLikeSpiders),
    countingAs: [powerIds.greaterPolymorph, powerIds.shapechange],
    nothing: '',
  }),
);
