/** The powers that companions have as such: by their level, from their masters and by the player's choice. */

import type { AlliesPer } from '../../model/allies-per';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { sizes } from '../../model/ids/sizes';
import type { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, isPouIn, listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { evolutionList } from '../evolution-list';
import { findNivCla } from '../levels/class-levels';
import { calcNivEidolon, mountLevelOf } from '../levels/option-levels';
import { transEvolToPou, transPouSupCompAni, transPouSupFam } from '../powers/companion-powers';
import { familiarLevel } from './ability-scores';
import { eidolonForm, eidolonSize } from './base-creature';
import { calcAttEidolon } from './eidolon-attacks';
import { countAttNat } from './natural-attack-kinds';

type Gains = readonly (readonly [level: number, power: number])[];

/**
 * Gains add up, and earlier ones stay. With ofAnimals, level 9 gives EVASION, DEVOTION and
 * multiattack, and level 2 gives nothing.
 */
const gainedBy = (steps: Gains, level: number) =>
  listOf(steps.filter(([from]) => level >= from).map(([, power]) => power));

const LINK = 3258;
const SHARE_SPELLS = 3259;
const EVASION = 3262;
const DEVOTION = 3260;
const IMPROVED_EVASION = 3263;
const PRECISE_COMPANION_OUTFLANK = 4662;
const WOODLAND_STRIDE_HUNTER = 4775;
const ORDER_OF_THE_PAW = 4972;
const CANINE_FEROCITY = 4974;
const TWIN_EIDOLON = 5240;
const SHARED_WITH_COMPANION = 5683; // Untold: 5683
const COMPANION_BOND = 5924;
const WILD_STRIDE = 5927;

const ofAnimals: Gains = [
  [3, EVASION],
  [6, DEVOTION],
  [9, powerIds.multiattack],
  [15, IMPROVED_EVASION],
];

const owns = (master: Perso, power: number) => isPouIn(master.pouvoirs_du_perso, power);

/**
 * The pairs run the other way round than in Gains: the power comes first, then the test that the
 * master must pass.
 */
type Given = readonly (readonly [power: number, holds: (master: Perso) => boolean])[];

function given(master: Perso, powers: Given): string {
  return listOf(powers.filter(([, holds]) => holds(master)).map(([power]) => power));
}

/**
 * Either of the two favoured classes is enough, but the race has to match as well.
 */
const favours = (master: Perso, classId: number, race: number) =>
  [master.classe_pred1, master.classe_pred2].includes(classId) && master.race === race;

// Animal companions

const toCompanion: Given = [
  [4417, (master) => favours(master, classIds.ranger, raceIds.gnome)], // Gnome rangers
  [5309, (master) => favours(master, classIds.druid, raceIds.halfling)], // Halfling druids
  [6110, (master) => owns(master, powerIds.fastRider)], // Mounted Fury
  [4693, (master) => owns(master, PRECISE_COMPANION_OUTFLANK)], // Precise Companion
  [3273, (master) => owns(master, WOODLAND_STRIDE_HUNTER)], // Woodland Stride
  [5240, (master) => owns(master, TWIN_EIDOLON)],
  [5927, (master) => owns(master, WILD_STRIDE)],
  [5938, (master) => owns(master, COMPANION_BOND) && findNivCla(master, classIds.natureWarden) >= 5],
  [5684, (master) => isPouIn(master.pouvoirs_actifs, SHARED_WITH_COMPANION)], // Untold: 5684
];

const HUNTER_TACTICS = 4664;

/** A hunter's companion has the hunter's teamwork feats. */
function teamwork(master: Perso): string {
  if (!owns(master, HUNTER_TACTICS)) return '';
  // A feat passes only if its record has don_equipe set; ids that the store does not know are
  // dropped.
  return listOf(entriesOf(master.dons).filter((id) => Pouvoirs.getById(Number(id))?.don_equipe));
}

function companionPowers(c: Context, allies: AlliesPer): string {
  const { master } = c;
  const level = master.compagnon_animal_niv;
  // Just these powers go through transPouSupCompAni with the level, the archetype and the number
  // of natural attacks. Tricks, feats, the master's gifts and teamwork feats are joined on
  // afterwards, outside that call.
  const powers = listOf([LINK, SHARE_SPELLS]) + gainedBy(ofAnimals, level);
  const archetype = allies.compagnon_animal_archetype;
  return [
    transPouSupCompAni(allies.compagnon_animal, powers, level, archetype, countAttNat(allies.compagnon_animal)),
    allies.compagnon_animal_tours,
    allies.compagnon_animal_tours_sup,
    allies.compagnon_animal_dons,
    given(master, toCompanion),
    teamwork(master),
  ].join('');
}

// Mounts

const LIGHT_ARMOR_PROFICIENCY = 1466;
const COMBAT_TRAINED = 9310;

/**
 * The cavaliersMount power swaps two entries: with it the mount has LIGHT_ARMOR_PROFICIENCY and no
 * SHARE_SPELLS, without it the reverse. The war harness depends on paladin levels alone, so it can
 * come with either.
 */
const toMount: Given = [
  [LIGHT_ARMOR_PROFICIENCY, (master) => owns(master, powerIds.cavaliersMount)],
  [powerIds.warHarness, (master) => findNivCla(master, classIds.paladin) > 0],
  [SHARE_SPELLS, (master) => !owns(master, powerIds.cavaliersMount)],
  [6110, (master) => owns(master, powerIds.fastRider)], // Mounted Fury
  [4976, (master) => owns(master, ORDER_OF_THE_PAW)],
  [4977, (master) => owns(master, CANINE_FEROCITY)],
];

/**
 * Measured by the mount level that the paladin class gives, not by destrier_niv, which can differ
 * from it.
 */
const ofHolyMounts: Gains = [
  [11, 3676],
  [15, 3677],
];

function mountPowers(c: Context, allies: AlliesPer): string {
  const { master } = c;
  const level = master.destrier_niv;
  // Unlike a companion's, the gifts of a mount's master are part of the list that is handed over
  // together with the archetype. A gift moved out of this line would no longer pass through
  // transPouSupCompAni.
  const powers = listOf([LINK, COMBAT_TRAINED]) + given(master, toMount) + gainedBy(ofAnimals, level);
  return [
    transPouSupCompAni(allies.destrier, powers, level, allies.destrier_archetype, countAttNat(allies.destrier)),
    allies.destrier_tours,
    allies.destrier_tours_sup,
    allies.destrier_dons,
    gainedBy(ofHolyMounts, mountLevelOf(master, classIds.paladin)),
  ].join('');
}

// Familiars

const SPEAK_WITH_ANIMALS_OF_ITS_KIND = 3597;

/**
 * The step at 0 makes sure that a familiar has IMPROVED_EVASION even when its level comes out as
 * 0.
 */
const ofFamiliars: Gains = [
  [0, IMPROVED_EVASION],
  [3, 3595], // Deliver Touch Spells
  [5, 3596], // Speak with Master
  [7, SPEAK_WITH_ANIMALS_OF_ITS_KIND],
  [11, 3598], // Spell Resistance
];

function familiarPowers(c: Context, allies: AlliesPer): string {
  const { master } = c;
  // Comes from familiarLevel and not from a field of the master, as it does for companions and
  // mounts.
  const level = familiarLevel(c);
  // An improved familiar has no animals of its kind.
  const isImproved = (baseCreature(c)?.familier_sup ?? 0) !== 0;
  // The step is taken out before levels are compared, so an improved familiar does not get it at
  // any level. At level 7 an ordinary familiar has four of these powers, an improved one three.
  const steps = ofFamiliars.filter(([, power]) => !(isImproved && power === SPEAK_WITH_ANIMALS_OF_ITS_KIND));
  const powers =
    given(master, [[powerIds.halflingWizardBonus, () => favours(master, classIds.wizard, raceIds.halfling)]]) +
    gainedBy(steps, level);
  // Evolved powers are joined on after the call that takes the archetype, so they do not pass
  // through it.
  return transPouSupFam(powers, level, allies.familier_archetype) + transEvolToPou(evolutionList(c));
}

// Eidolons

const SMALL = 5249;
/**
 * The lowest number of attacks that earns an eidolon multiattack. With 2 it gets
 * multiattackSecondAttack at level 9 instead.
 */
const fewAttacks = 3;

/**
 * The steps are built anew at each call because the one for level 9 depends on the evolutions
 * chosen. A change of evolutions can therefore swap that power without any change of level.
 */
function eidolonPowers(c: Context, allies: AlliesPer): string {
  const manyAttacks = calcAttEidolon(allies.eidolon_evolutions) >= fewAttacks;
  const steps: Gains = [
    [0, 5243], // Link
    [0, 5244], // Share Spells
    [2, EVASION],
    [6, DEVOTION],
    [9, manyAttacks ? powerIds.multiattack : powerIds.multiattackSecondAttack],
    [14, IMPROVED_EVASION],
  ];
  // The level comes from the master's summoning, while the size is that of the eidolon itself.
  // SMALL is added at any level, as it is not one of the steps.
  return [
    gainedBy(steps, calcNivEidolon(c.master)),
    eidolonSize(c) === sizes.small ? listOf([SMALL]) : '',
    allies.eidolon_dons,
    transEvolToPou(allies.eidolon_evolutions),
  ].join('');
}

/** '' for an ally that is no companion. */
export function rolePowers(c: Context): string {
  const { allies, slot } = c;
  if (!allies) return '';
  // Eidolons are settled before the base creature is looked up, because what they need is a form.
  // Without one they have no role powers, not even their feats.
  if (slot.kind === 'eidolon') return eidolonForm(c) ? eidolonPowers(c, allies) : '';
  // The other roles need a known base creature. Without it nothing is added, even if the master
  // has gifts to pass on.
  if (!baseCreature(c)) return '';
  switch (slot.kind) {
    case 'companion':
      return companionPowers(c, allies);
    case 'mount':
      return mountPowers(c, allies);
    case 'familiar':
      return familiarPowers(c, allies);
    default:
      return '';
  }
}
