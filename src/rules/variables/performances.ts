import { powerIds } from '../../model/ids/powers';
import { type Skill, skillIds } from '../../model/tables/skills-list';
import { isPouIn } from '../../text/id-lists';
import { signed } from '../../text/signs';
import type { Context } from '../context';
import { half, reached, saveDC } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { calcNivRepBard, genRepBard } from '../levels/option-levels';
import { breakdown } from '../skills/breakdown';
import { each } from '../tables/bonuses';
import { favouredClassBonus, type Growth, gained, growsWith, text } from '../tables/growth';
import { variables } from '../tables/variables';
import { getModComp } from '../texts/skill-modifiers';

export const performanceLevel = (c: Context) => calcNivRepBard(c.record, c.record.pouvoirs_actifs);

const performance = growsWith(performanceLevel);

const resisted = (level: number, c: Context) =>
  c.dc(saveDC('charisme')(level, c) + (c.has(powerIds.perfectGoldenLute) ? 2 : 0));

const WIDE_AUDIENCE = 6132;

/** How many a performance reaches; a wide audience adds one at levels 10, 15 and 20. */
const reaching = (c: Context, count: number) =>
  count + (c.owns(WIDE_AUDIENCE) ? Math.max(0, gained(10, 5)(levelIn('bard', c.record))) : 0);
const targets =
  (first: number): Growth<string> =>
  (level, c) =>
    c.counted(reaching(c, gained(first, 3)(level)), 'target');

/** +1, and one more at levels 5, 11 and 17 */
const courage = (level: number) => 1 + gained(5, 6)(level);
/** +2 at level 3, and one more every four levels */
const competence = (level: number) => Math.max(2, 1 + gained(3, 4)(level));

const INSPIRING_COMMAND = 5943;

variables(
  // Suggestion, Frightening Tune, Deadly Performance, Whispering Campaign, Harmless Performer ...
  each(
    [3226, 3230, 3232, 3233, 4060, 6112, 6113, 6118, 6119, 6126, 6127, 6142, 6147, 6148, 6151, 6165, 6168],
    performance(resisted),
  ),
  // Battle Dance, Naturalist, Careful Teamwork, Dweomercraft
  each([4454, 6111, 6140, 6156], performance(text('+', courage))),
  { 6125: performance(text('-', competence)) }, // Mockery
  each(
    [3239, 3240, 6136, 6157],
    performance((level, c) => c.casterLevel(level)),
  ), // Healing Performance, Funereal Ballad, Call the Storm ...
  {
    // Inspire Courage
    10: performance((level, c) => {
      return `+${courage(level + (c.owns(INSPIRING_COMMAND) ? levelIn('battleHerald', c.record) : 0))}`;
    }),
    3225: performance(text('+', competence)), // Inspire Competence
    3228: performance(targets(9)), // Inspire Greatness
    3229: performance((level) => `3d8+${Math.min(35, level)}`), // Soothing Performance
    3231: performance(targets(15)), // Inspire Heroics
    3235: performance(text('+', gained(6, 3))), // Bladethirst
    // Disappearing Act
    6117: performance((level, c) => {
      return `${resisted(level, c)}, ${c.counted(reaching(c, courage(level)), 'target')}`;
    }),
    6124: performance(text('-', courage)), // Satire
    6141: performance((level, c) => `${reached(level, { 0: 3, 15: 2, 20: 1 })} rd, ${resisted(level, c)}`), // True Confession
    6150: performance((level, c) => `${c.said('SR')} &plusmn;${half(level)}`), // Stealspell, Greater
    6166: performance((level, c) => c.said(hornOf(level))), // Song of the Fallen
    6167: performance(targets(12)), // Berserkergang
  },
);

function hornOf(level: number): string {
  if (level < 13) return 'silver horn';
  if (level < 16) return 'brass horn';
  return level < 19 ? 'bronze horn' : 'iron horn';
}

const INSPIRATION = 5837;
const EXTRA_PERFORMANCE = 1484;
const NOBLE_ARTIST = 7579;
const DOOMHARP = 7107;

variables({
  // Bardic Performance, rounds a day
  5: (c) => {
    const level = performanceLevel(c);
    const charisma = c.permanentModifier('charisme');
    const hasLute = c.has(powerIds.perfectGoldenLute);
    // The lute lets everyone perform, but not longer than their charm lasts.
    if (hasLute && level === 1 && !c.owns(powerIds.bardicPerformance)) return charisma;
    const extra = 6 * c.timesOwned(EXTRA_PERFORMANCE) + (c.owns(NOBLE_ARTIST) ? 3 : 0) + (hasLute ? 6 : 0);
    const inspired = c.has(INSPIRATION) ? Number(c.variable(INSPIRATION)) || 0 : 0;
    return 2 + charisma + 2 * level + extra + inspired + favouredClassBonus(c, 'nbRdRep');
  },
  // Fascinate
  9: performance((level, c) => {
    const count = reaching(c, gained(1, 3)(level));
    const dc =
      saveDC('charisme')(level, c) + (levelIn('bard', c.record) > 0 && c.has(powerIds.perfectGoldenLute) ? 2 : 0);
    return `${c.counted(count, 'creature')}, ${c.dc(dc)}, ${c.feet(90)}`;
  }),
  // Dirge of Doom: the harp plays it for everyone, and farther for those who know it
  3227: performance((level, c, id) => {
    const knows = level >= 1 && isPouIn(genRepBard(c.record, level), id);
    return c.has(DOOMHARP) && knows ? c.feet(60) : '';
  }),
});

const audible: readonly Skill[] = [
  'representation_chant',
  'representation_claviers',
  'representation_cordes',
  'representation_vent',
  'representation_percussions',
];
const visible: readonly Skill[] = [
  'representation_danse',
  'representation_declamation',
  'representation_farce',
  'representation_scene',
];

/** The best modifier among the skills, trained or not. */
const best = (performances: readonly Skill[]) => (c: Context) =>
  signed(Math.max(...performances.map((skill) => breakdown(c, skill).total)));

variables({
  7: best(audible), // Countersong
  8: best(visible), // Distraction
  6134: best([...audible, ...visible]), // Still Water
  3234: (c) => getModComp(c.record.comp_txt, skillIds.intimidation, c.language), // Rallying Cry
});
