/** Templates: those that a creature has in the bestiary, and those that the player has given an ally. */

import { slotField } from '../../model/allies-per';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { getValBazChp } from '../../text/bazar';
import { listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { mountLevelOf } from '../levels/option-levels';
import { templatePowers } from '../powers/owned-powers';
import { effTypMV } from '../powers/power-lists';

const TOUGHNESS = 1486;
const IMPROVED_INITIATIVE = 1489;

/** ",geante,demi-dragon rouge," */
function givenTemplates({ allies, slot }: Context): string[] {
  const given = allies && slot.kind !== 'character' ? slotField(allies, slot.prefix, 'archetypes') : '';
  return given.split(',').filter(Boolean);
}

/** A familiar has those of its kind. */
const bornTemplates = (c: Context) => (baseCreature(c) ?? c.creature)?.arch_base ?? '';

/** Whether the bestiary gives the template: "champion squelette" stands there as "arch_champion_squelette". */
export function isBorn(c: Context, template: string): boolean {
  const key = `arch_${template.replaceAll(/[ -]/g, '_')}`;
  return getValBazChp(bornTemplates(c), key, 'arch') === 'true';
}

const CELESTIAL = 'celeste';
const HALF_DRAGON = 'demi-dragon';
const celestialMount = 11;

export function hasTemplate(c: Context, template: string): boolean {
  if (template === CELESTIAL && c.slot.kind === 'mount' && mountLevelOf(c.master, classIds.paladin) >= celestialMount)
    return true;
  // A half-dragon has its colour behind the word.
  const isTemplate = (given: string) =>
    given === template || (template === HALF_DRAGON && given.startsWith(`${template} `));
  return isBorn(c, template) || givenTemplates(c).some(isTemplate);
}

// What templates give

const powersOfTemplates: Readonly<Record<string, number>> = {
  evoluee: 2337,
  liche: 39,
  [CELESTIAL]: 2338,
  fielon: 2340,
  geante: 2341,
  jeune: 2342,
  fantome: 4785,
  vampire: powerIds.vampire,
  'demi-celeste': powerIds.halfCelestial,
  'demi-fielon': powerIds.halfFiend,
  [HALF_DRAGON]: powerIds.halfDragon,
  'serviteur fielon': 5383,
};

/** Where the bestiary and a slot keep what goes with a template. A half-dragon's colour stands in the slot's list. */
const choiceKeys = {
  'demi-celeste': ['bonus_demi_celeste', 'bonusDemiCeleste'],
  'demi-fielon': ['bonus_demi_fielon', 'bonusDemiFielon'],
  [HALF_DRAGON]: ['couleur_demi_dragon'],
} as const;

export type ChosenTemplate = keyof typeof choiceKeys;

/** What goes with a template: the colour of a half-dragon, or which three abilities are raised ("111000"). */
export function templateChoice(c: Context, template: ChosenTemplate): string {
  const [key, field] = choiceKeys[template];
  if (isBorn(c, template)) return String(getValBazChp(bornTemplates(c), key, 'arch'));
  if (field) return c.allies && c.slot.kind !== 'character' ? slotField(c.allies, c.slot.prefix, field) : '';
  return (
    givenTemplates(c)
      .find((given) => given.startsWith(`${template} `))
      ?.slice(template.length + 1) ?? ''
  );
}

/** The powers of the templates of the living. */
export function powersOfLiving(c: Context): string {
  const held = Object.entries(powersOfTemplates).filter(([template]) => hasTemplate(c, template));
  return templatePowers(
    listOf(held.map(([, power]) => power)),
    templateChoice(c, 'demi-celeste'),
    templateChoice(c, 'demi-fielon'),
    templateChoice(c, HALF_DRAGON),
  );
}

const ofSkeletons = [powerIds.skeleton, IMPROVED_INITIATIVE];
const skeletons = { squelette: [], 'squelette sanglant': [5118], 'squelette brulant': [7231] };
const ofZombies = [powerIds.zombie, TOUGHNESS];
/** The first of them that holds counts. */
const zombies = { 'zombi rapide': [5120, 5121], 'zombi epidemique': [5119, 7275], zombi: [5119] };

/** What is left of the powers of a creature once it walks again as a skeleton or a zombie, with those that it gains. */
export function powersOfDead(c: Context, powers: string): string {
  if (hasTemplate(c, 'champion squelette')) return `${powers}${powerIds.skeletalChampion},`;
  const bones = Object.entries(skeletons).filter(([template]) => hasTemplate(c, template));
  const flesh = Object.entries(zombies).find(([template]) => hasTemplate(c, template));
  let left = powers;
  if (bones.length > 0) left = effTypMV(left) + listOf([...ofSkeletons, ...bones.flatMap(([, gained]) => gained)]);
  if (flesh) left = effTypMV(left) + listOf([...ofZombies, ...flesh[1]]);
  // What an oracle raises as an advanced creature is one in death.
  return left !== powers && isBorn(c, 'evoluee') ? left + listOf([powersOfTemplates.evoluee]) : left;
}

/** The names of templates, in the order in which the sheet tells them. Of each line only the first counts. */
export const templateNames: readonly Readonly<Record<string, string>>[] = [
  { evoluee: 'advanced' },
  { [CELESTIAL]: 'celestial' },
  { fielon: 'fiendish' },
  { geante: 'giant' },
  { jeune: 'young' },
  { 'demi-celeste': 'half-celestial' },
  { 'demi-fielon': 'half-fiendish' },
  { [HALF_DRAGON]: 'half-dragon' },
  {
    'champion squelette': 'skeletal champion',
    'squelette sanglant': 'bloody skeleton',
    'squelette brulant': 'burning skeleton',
    squelette: 'skeleton',
  },
  { liche: 'lich' },
  { 'zombi rapide': 'fast zombie', 'zombi epidemique': 'plague zombie', zombi: 'zombie' },
  { vampire: 'vampire' },
  { fantome: 'ghost' },
  { 'serviteur fielon': 'fiendish servant' },
];
