/*
 * Works out how hard spells are to resist. The base that a class slot gives to its spells is kept
 * apart from what a single spell gains through feats, traits and powers, and callers add the spell
 * level themselves. For a single spell its energies are found first, since the elemental feats and
 * several powers depend on them. The bonuses are then added up, with the focus feats counted
 * separately because they can be doubled.
 */
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { castingClass, castsSpells, savingModifier } from './class-spells';
import { levelsOfFeat } from './metamagic';

/** The DC of the saves against the spells of a class slot, to which each spell adds its level. */
export function calcDDCla(c: Context, slot: number): number {
  const classId = castingClass(c, slot);
  // A class that casts no spells gives 0 instead of a bare 10.
  return castsSpells(c.record, classId) ? 10 + savingModifier(c, classId) : 0;
}

// What makes single spells harder to resist

type Energy = 'fire' | 'cold' | 'acid' | 'electricity';

/** Spells that take the energy of a bloodline. */
const bloodlineEnergies: readonly { spells: readonly number[]; of: Readonly<Record<number, Energy>> }[] = [
  { spells: [1136, 2609], of: { 71: 'electricity', 72: 'acid', 74: 'cold' } }, // Burning Hands, Scorching Ray
  { spells: [5627, 3050], of: { 68: 'cold' } }, // Elemental Aura, Meteor Swarm
];

function energiesOf(c: Context, spell: Pouvoir, classId: number, metamagic: readonly number[]): Energy[] {
  const byBloodline = bloodlineEnergies.find(({ spells }) => spells.includes(spell.id))?.of[c.record.lignage];
  // The energy of the bloodline replaces the spell's own. For a sorcerer with lignage 71, spell
  // 1136 counts as electricity alone, so feats for fire do nothing for it.
  if (byBloodline && classId === classIds.sorcerer) return [byBloodline];
  const energies: Energy[] = [];
  // With Snowcaster a fire spell counts as cold, and so gets the bonuses for cold in place of
  // those for fire.
  if (spell.reg_feu) energies.push(metamagic.includes(powerIds.snowcaster) ? 'cold' : 'fire');
  if (spell.reg_froid) energies.push('cold');
  if (spell.reg_acide) energies.push('acid');
  if (spell.reg_elec) energies.push('electricity');
  return energies;
}

/**
 * The order must match the runs of feat and power ids, because the index is added to the first id:
 * "Evo" is 4, so its focus feat is 1045 + 4 = 1049 and its school power 3365 + 4 = 3369.
 */
const schools = ['Abj', 'Inv', 'Div', 'Enc', 'Evo', 'Ill', 'Nec', 'Tra'];
/**
 * This order is tied to ids in the same way: acid is 2, which gives 1061 + 2 = 1063.
 */
const focusEnergies: readonly Energy[] = ['fire', 'cold', 'acid', 'electricity'];

const SPELL_FOCUS = 1045;
const GREATER_SPELL_FOCUS = 1053;
const ELEMENTAL_FOCUS = 1061;
const GREATER_ELEMENTAL_FOCUS = 1065;
const SCHOOL_POWER = 3365;
const DREAMSPEAKER = 106;
const GNOME_MAGIC = 111;
const BLOODLINE_ARCANA_INFERNAL = 3348;
const BLOODLINE_ARCANA_FEY = 3343;
const BLOODLINE_ARCANA_ARCANE = 3360;
const ARCANE_CONCORDANCE = 5712;
const BLOODLINE_ARCANA_BOREAL = 6347;
const BLOODLINE_ARCANA_STORMBORN = 6386;
const SVIRFNEBLIN_MAGIC = 7243;

const EAGER_PERFORMER = 6746;
const WITCH_KNIFE = 7780;

/** The levels that a metamagic feat costs without making the spell harder to resist. */
export const levelsPaidFor = (feat: number) => (feat === powerIds.heightenSpell ? 0 : levelsOfFeat(feat));

/** What a spell adds to the save DC of its class, besides its level. */
export function bonusDDSort(c: Context, spellId: number, classId: number, metamagic: readonly number[] = []): number {
  const spell = Pouvoirs.getById(spellId);
  // Alchemists get no bonus here, whatever feats they own.
  if (!spell || classId === classIds.alchemist) return 0;
  const { record } = c;
  const energies = energiesOf(c, spell, classId, metamagic);
  // A school outside the list gives -1, which would point at the id before a run; the tests for
  // school >= 0 keep such a hit from counting.
  const school = schools.indexOf(spell.ecole);
  const hasTrait = (id: number) => isPouIn(record.traits_raciaux, id);
  const ofSchool = (name: string) => spell.ecole === name;

  // Each entry that holds is worth 1, and the number of them is the bonus. A spell with two
  // energies can gain from the feats of both.
  const focus = [
    c.hasFeat(SPELL_FOCUS + school) && school >= 0, // Run: 1045-1052
    c.hasFeat(GREATER_SPELL_FOCUS + school) && school >= 0, // Run: 1053-1060
    ...energies.map((energy) => c.hasFeat(ELEMENTAL_FOCUS + focusEnergies.indexOf(energy))), // Run: 1061-1064
    ...energies.map((energy) => c.hasFeat(GREATER_ELEMENTAL_FOCUS + focusEnergies.indexOf(energy))), // Run: 1065-1068
    c.owns(BLOODLINE_ARCANA_STORMBORN) && (energies.includes('electricity') || spell.reg_son),
  ].filter(Boolean).length;
  // Spell Perfection works for the one spell that the player has chosen, compared by id.
  const isPerfect = c.hasFeat(powerIds.spellPerfection) && Number(c.optionText('perfection_magique')) === spellId;

  const performed = getValTiretCode(c.optionText('eager_performer'), 2);
  const patronSpells = Domaines.getById(record.protecteur)?.sorts;
  // The rows are independent and add up. Most have a fixed bonus, but the last one gives the
  // constitution modifier while a rage prophet of level 7 or more rages.
  const others: readonly (readonly [applies: boolean, bonus: number])[] = [
    [c.owns(EAGER_PERFORMER) && ofSchool('Enc') && performed === spellId, 1],
    [c.owns(WITCH_KNIFE) && classId === classIds.witch && isPouIn(patronSpells, spellId), 1],
    [hasTrait(SVIRFNEBLIN_MAGIC) && ofSchool('Ill'), 1],
    [hasTrait(DREAMSPEAKER) && ofSchool('Div'), 1],
    [hasTrait(GNOME_MAGIC) && ofSchool('Ill'), 1],
    [c.has(powerIds.fieryBody) && energies.includes('fire'), 1],
    [c.owns(BLOODLINE_ARCANA_BOREAL) && energies.includes('cold'), 1],
    [c.has(ARCANE_CONCORDANCE) && Classes.getById(classId)?.typeLS === 'profane', 1],
    [c.owns(BLOODLINE_ARCANA_FEY) && spell.reg_coercition, 2],
    [c.owns(BLOODLINE_ARCANA_INFERNAL) && spell.reg_charme, 2],
    [c.owns(BLOODLINE_ARCANA_ARCANE) && metamagic.some((feat) => levelsPaidFor(feat) > 0), 1],
    [c.owns(SCHOOL_POWER + school) && school >= 0, 2], // Run: 3365-3372
    [
      c.has(powerIds.rage) && c.owns(powerIds.ragecaster) && levelIn('rageProphet', record) >= 7,
      c.modifier('constitution'),
    ],
  ];
  // The sum starts from the focus feats, and Spell Perfection doubles just that part. Two focus
  // feats on the perfected spell give 4, and one more row worth 1 makes 5.
  return others.reduce((sum, [applies, bonus]) => sum + (applies ? bonus : 0), focus * (isPerfect ? 2 : 1));
}
