import { isPouIn } from '../../text/id-lists';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { levelIn, steps } from '../levels/level-in';
import { calcNivRepBard, genRepBard } from '../levels/option-levels';
import { each } from '../tables/bonuses';
import { favouredClassBonus, type Growth, gained, growsWith, half, saveDC, text } from '../tables/growth';
import { variables } from '../tables/variables';
import { getModComp } from '../texts/skill-modifiers';
import { casterLevel, counted, dcText, length, said } from './words';

const goldenLute = 7194;

export const performanceLevel = (c: Context) => calcNivRepBard(c.record, c.record.pouvoirs_actifs);

const performance = growsWith(performanceLevel);

const resisted = (level: number, c: Context) => dcText(c, saveDC('charisme')(level, c) + (c.has(goldenLute) ? 2 : 0));

/** How many a performance reaches; a wide audience adds one. */
const wideAudience = 6132;
const reaching = (c: Context, count: number) => count + (c.owns(wideAudience) ? 1 : 0);
const targets =
  (first: number): Growth<string> =>
  (level, c) =>
    counted(c, reaching(c, gained(first, 3)(level)), 'target');

/** +1, and one more at levels 5, 11 and 17 */
const courage = (level: number) => 1 + gained(5, 6)(level);
/** +2 at level 3, and one more every four levels */
const competence = (level: number) => 1 + gained(3, 4)(level);

const inspiringCommand = 5943;

variables(
  // Suggestion, Frightening Tune, Deadly Performance, Whispering Campaign, Harmless Performer ...
  each([3226, 3230, 3233, 4060, 6118, 6119, 6126, 6127, 6142, 6147, 6148, 6165], performance(resisted)),
  // Battle Dance, Naturalist, Lamentable Belaborment, Careful Teamwork, Dweomercraft
  each([4454, 6111, 6112, 6140, 6156], performance(text('+', courage))),
  each([6125, 6164], performance(text('-', competence))), // Mockery, Inspiring Blow
  each([3239, 3240, 6136, 6157], performance(casterLevel)), // Healing Performance, Funereal Ballad, Call the Storm ...
  {
    // Inspire Courage
    10: performance((level, c) => {
      return `+${courage(level + (c.owns(inspiringCommand) ? levelIn('battleHerald', c.record) : 0))}`;
    }),
    3225: performance(text('+', competence)), // Inspire Competence
    3228: performance(targets(9)), // Inspire Greatness
    3229: performance((level) => `3d8+${Math.min(35, level)}`), // Soothing Performance
    3231: performance(targets(15)), // Inspire Heroics
    3235: performance(text('+', gained(6, 3))), // Bladethirst
    // Disappearing Act
    6117: performance((level, c) => {
      return `${resisted(level, c)}, ${counted(c, reaching(c, courage(level)), 'target')}`;
    }),
    6124: performance(text('-', courage)), // Satire
    6141: performance((level, c) => `${steps(level, { 0: 3, 15: 2, 20: 1 })} rd, ${resisted(level, c)}`), // True Confession
    6150: performance((level, c) => `${said(c, 'SR')} &plusmn;${half(level)}`), // Stealspell, Greater
    6166: performance((level, c) => said(c, hornOf(level))), // Song of the Fallen
    6167: performance(targets(12)), // Berserkergang
  },
);

function hornOf(level: number): string {
  if (level < 13) return 'silver horn';
  if (level < 16) return 'brass horn';
  return level < 19 ? 'bronze horn' : 'iron horn';
}

const inspiration = 5837;
const extraPerformance = 1484;
const nobleArtist = 7579;
const bardicPerformance = 5;
const doomharp = 7107;

variables({
  // Bardic Performance, rounds a day
  5: (c) => {
    const level = performanceLevel(c) + (creatureFields(c.record)?.race_FR === 'Lillende' ? 7 : 0);
    const charisma = c.permanentModifier('charisme');
    const hasLute = c.has(goldenLute);
    // The lute lets everyone perform, but not longer than their charm lasts.
    if (hasLute && level === 1 && !c.owns(bardicPerformance)) return charisma;
    const extra = 6 * c.timesOwned(extraPerformance) + (c.owns(nobleArtist) ? 3 : 0) + (hasLute ? 6 : 0);
    const inspired = c.has(inspiration) ? Number(c.variable(inspiration)) || 0 : 0;
    return 2 + charisma + 2 * level + extra + inspired + favouredClassBonus(c, 'nbRdRep');
  },
  // Fascinate
  9: performance((level, c) => {
    const count = reaching(c, gained(1, 3)(level));
    const dc = saveDC('charisme')(level, c) + (levelIn('bard', c.record) > 0 && c.has(goldenLute) ? 2 : 0);
    return `${counted(c, count, 'creature')}, ${dcText(c, dc)}, ${length(c, 90)} ${said(c, 'ft')}`;
  }),
  // Dirge of Doom: the harp plays it for those who do not know it
  3227: performance((level, c, id) => {
    const knows = level >= 1 && isPouIn(genRepBard(c.record, level), id);
    return c.has(doomharp) && !knows ? `${length(c, 60)} ${said(c, 'ft')}` : '';
  }),
});

const skills = {
  audible: [62, 57, 60, 61, 59],
  visible: [56, 58, 55, 54],
  intimidate: 12,
};

/** The best modifier among the skills of the sheet, 0 for one that it lacks. */
const best = (ids: readonly number[]) => (c: Context) => {
  const modifiers = ids.map((id) => Number(getModComp(c.record.comp_txt, id, c.master.langue)));
  return enlevePlM(`+${Math.max(...modifiers)}`);
};

variables({
  7: best(skills.audible), // Countersong
  8: best(skills.visible), // Distraction
  6134: best([...skills.audible, ...skills.visible]), // Still Water
  3234: (c) => getModComp(c.record.comp_txt, skills.intimidate, c.master.langue), // Rallying Cry
});
