/** What one casting of a spell does: its rolls, "1d4/10d6" or '', and the caster level that its effects count by. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import type { Pouvoir } from '../../model/pouvoir';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { addDes, deMax, deNb } from '../../text/dice';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { halfAtLeast1 } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { levelIn } from '../levels/level-in';
import { type AmountRow, amountRow, cured, isCure } from './amounts';

export interface SpellVariable {
  amount: string;
  level: number;
}

/** How a spell is cast. Spell-like abilities and items cast without a class. */
export interface Casting {
  level: number;
  classId?: number;
  metamagic?: readonly number[];
  /** The caster's powers do not help. */
  withoutPowers?: boolean;
}

/** Who casts what, with what counts for the spell. */
interface Cast {
  c: Context;
  spell: Pouvoir;
  classId: number;
  metamagic: readonly number[];
  energies: ReadonlySet<Energy>;
  owns: (power: number) => boolean;
}

type Energy = 'fire' | 'cold' | 'acid' | 'electricity';

// Energies

/** The energy that a sorcerer's bloodline gives to some spells, in the place of their own. */
const raysOfElements: Readonly<Record<number, Energy>> = {
  71: 'electricity', // Elemental - Air
  72: 'acid', // Elemental - Earth
  74: 'cold', // Elemental - Water
};
const bloodlineEnergies: Readonly<Record<number, Readonly<Record<number, Energy>>>> = {
  1136: raysOfElements, // Burning Hands
  2609: raysOfElements, // Scorching Ray
  3183: { 86: 'fire' }, // Call Lightning Storm
};

/** Elemental Spell, by the energy that the spell has besides. */
const elementalSpell: Readonly<Record<number, Energy>> = {
  5564: 'fire', // Elemental Spell [Fire]
  5565: 'acid', // Elemental Spell [Acid]
  5566: 'cold', // Elemental Spell [Cold]
  5567: 'electricity', // Elemental Spell [Electricity]
};

function energiesOf(c: Context, spell: Pouvoir, classId: number, metamagic: readonly number[]): Set<Energy> {
  const changed = classId === classIds.sorcerer ? bloodlineEnergies[spell.id]?.[c.record.lignage] : undefined;
  const { reg_feu: fire, reg_froid: cold, reg_acide: acid, reg_elec: electricity } = spell;
  const own = Object.entries({ fire, cold, acid, electricity }).filter(([, has]) => has);
  const energies = new Set(changed ? [changed] : own.map(([energy]) => energy as Energy));
  if (metamagic.includes(powerIds.snowcaster) && energies.delete('fire')) energies.add('cold');
  for (const feat of metamagic) if (elementalSpell[feat]) energies.add(elementalSpell[feat]);
  return energies;
}

// Caster level

type Condition = (cast: Cast) => boolean;
const chosenUnder =
  (key: string): Condition =>
  ({ c, spell }) =>
    Number(c.optionText(key)) === spell.id;
const ofSchool =
  (school: string): Condition =>
  ({ spell }) =>
    spell.ecole === school;
const ofFire: Condition = ({ energies }) => energies.has('fire');

/** Powers that let a creature cast some spells at a higher level. */
const raises: readonly (readonly [power: number, levels: number, condition: Condition])[] = [
  [6823, 1, chosenUnder('glorieuxModele')], // Inspired by Greatness
  [7298, 1, chosenUnder('secretRoyaumeImp')], // Secret of the Impossible Kingdom
  [7325, 1, chosenUnder('shadowcasterNidalese')], // Nidalese Shadowcaster
  [7794, 2, ({ c, spell }) => isPouIn(c.optionText('speMag'), spell.id)], // Spell Specialization
  [4268, 1, ({ c, spell }) => c.character?.gifted_adept_sort === spell.id], // Gifted Adept
  [6755, 1, ({ spell }) => isCure(spell.id)], // Student of Faith
];

/** The same for all but the extracts of alchemists. */
const raisesOfSpells: typeof raises = [
  [122, 1, ofFire], // Pyromaniac
  [149, 1, ({ spell }) => spell.reg_terre], // Stonesinger
  [7245, 1, ({ spell }) => spell.reg_terre], // Stoneseer
  [4467, 1, ({ spell }) => spell.reg_eau], // Bloodline Arcana [Aquatic]
  [6353, 3, ({ spell }) => spell.reg_teleportation], // Breaching the Gulf
  [7541, 1, ({ spell }) => spell.reg_plante], // Green Faith Acolyte
  [7301, 1, ofSchool('Ill')], // Iadaran Illusionist
  // Varisian Tattoo
  [7564, 1, ofSchool('Abj')],
  [7565, 1, ofSchool('Inv')],
  [7566, 1, ofSchool('Enc')],
  [7567, 1, ofSchool('Evo')],
  [7568, 1, ofSchool('Ill')],
  [7569, 1, ofSchool('Nec')],
  [7570, 1, ofSchool('Tra')],
];

const HALFLING_WITCH = 5337;

function casterLevelOf(cast: Cast, level: number): number {
  const { c, spell, classId, owns } = cast;
  const rows = classId === classIds.alchemist ? raises : [...raises, ...raisesOfSpells];
  const raised = rows.filter(([power, , applies]) => owns(power) && applies(cast));
  const isOfPatron =
    owns(HALFLING_WITCH) &&
    classId === classIds.witch &&
    isPouIn(Domaines.getById(c.record.protecteur)?.sorts, spell.id);
  const ofPatron = isOfPatron ? Math.floor(optionBonus(c.record, classIds.witch, raceIds.halfling) / 4) : 0;
  return raised.reduce((sum, [, levels]) => sum + levels, level + ofPatron);
}

// Rolls

/** Draconic bloodlines: a point for each die of a spell of their energy. */
const draconicArcana: Readonly<Record<Energy, number>> = { fire: 3299, cold: 3300, acid: 3301, electricity: 3302 };
const POLAR_RAY = 3027;
const HALF_ORC_SORCERER = 5310;
const DWARF_SORCERER = 5311;
const PYROMANCER = 8096;

function pointsPerDie({ energies, owns }: Cast): number {
  return [...energies].filter((energy) => owns(draconicArcana[energy])).length;
}

/** The points that a sorcerer's practice adds. */
function practice({ c: { record }, energies, spell, owns }: Cast): number {
  const of = (race: number) => Math.floor(optionBonus(record, classIds.sorcerer, race) / 2);
  const ofHalfOrc = owns(HALF_ORC_SORCERER) && energies.has('fire') ? of(raceIds.halfOrc) : 0;
  const ofDwarf = owns(DWARF_SORCERER) && (energies.has('acid') || spell.reg_terre) ? of(raceIds.dwarf) : 0;
  return ofHalfOrc + ofDwarf;
}

/** Each part with what the caster adds to its dice. */
function withDicePoints(cast: Cast, parts: readonly string[], raised: AmountRow['raised']): string[] {
  const everywhere = pointsPerDie(cast);
  const points = practice(cast);
  return parts.map((part, place) => {
    const ofEnergy = cast.spell.id === POLAR_RAY && place === 0 ? 0 : everywhere;
    const ofOrc = raised[place] && cast.owns(powerIds.orcBloodlineArcana) ? 1 : 0;
    return addDes(part, deNb(part) * (ofEnergy + ofOrc) + (raised[place] ? points : 0));
  });
}

const INTENSIFIED_SPELL = 5570;
const HEALERS_BLESSING = 3733;

function withMetamagic({ metamagic, spell, owns }: Cast, part: string): string {
  const isEmpowered = metamagic.includes(powerIds.empowerSpell) || (owns(HEALERS_BLESSING) && isCure(spell.id));
  if (!metamagic.includes(powerIds.maximizeSpell)) return isEmpowered ? `[${part}]&times;1.5` : part;
  return deMax(part) + (isEmpowered ? ` [${part}]&times;0.5` : '');
}

const isPlainRoll = /^\d+(d\d+)?([+-]\d+)?$/;
/** A bonus that metamagic does not multiply. */
const add = (part: string, bonus: number) => (isPlainRoll.test(part) ? addDes(part, bonus) : `${part}+${bonus}`);

function withFixedPoints(cast: Cast, part: string, once: boolean): string {
  const { c, spell, energies, metamagic, owns } = cast;
  const warmed = owns(PYROMANCER) && energies.has('fire') ? add(part, 1) : part;
  if (!owns(powerIds.intenseSpells) || spell.ecole !== 'Evo') return warmed;
  const points = halfAtLeast1(levelIn('wizard', c.record));
  if (once) return `${warmed} (+${points} ${c.said('once')})`;
  return metamagic.includes(powerIds.maximizeSpell) ? `${warmed}+${points}` : add(warmed, points);
}

export function varNumSort(c: Context, spellId: number, casting: Casting): SpellVariable {
  const { classId = 0, metamagic = [], withoutPowers } = casting;
  const spell = Pouvoirs.getById(spellId);
  if (!spell) return { amount: '', level: casting.level };
  const owns = (power: number) => !withoutPowers && c.owns(power);
  const cast = { c, spell, classId, metamagic, energies: energiesOf(c, spell, classId, metamagic), owns };
  const level = casterLevelOf(cast, casting.level);
  if (!spell.sort_variable_num) return { amount: '', level };
  if (isCure(spellId)) return { amount: withMetamagic(cast, cured(spellId, level, owns)), level };

  const row = amountRow(spellId);
  if (!row) return { amount: '', level };
  const more = metamagic.includes(INTENSIFIED_SPELL) ? 5 : 0;
  const parts = row.amount(level, more, c).split('/');
  const isExtract = classId === classIds.alchemist;
  const own = isExtract ? parts : withDicePoints(cast, parts, row.raised);
  const applied = own.map((part) => withMetamagic(cast, part));
  const all = isExtract
    ? applied
    : applied.map((part, place) => (row.raised[place] ? withFixedPoints(cast, part, row.once) : part));
  return { amount: all.join('/'), level };
}
