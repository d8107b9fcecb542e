import type { AlliesPer } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { getValBazChp } from '../../text/bazar';
import { entriesOf, isPouIn, listOf } from '../../text/id-lists';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { findNivCla } from '../levels/class-levels';
import { calcNivEidolon } from '../levels/option-levels';
import { transEvolToPou, transPouSupCompAni, transPouSupFam } from '../powers/companion-powers';
import { familiarLevel } from './ability-scores';
import { baseCreature, eidolonForm } from './base-creature';
import { calcAttEidolon } from './eidolon-attacks';

/** The powers that companions have as such: by their level, from their masters and by the player's choice. */
type Steps = readonly (readonly [level: number, power: number])[];

const reached = (steps: Steps, level: number) =>
  listOf(steps.filter(([from]) => level >= from).map(([, power]) => power));

const LINK = 3258;
const SHARE_SPELLS = 3259;
const EVASION = 3262;
const DEVOTION = 3260;
const SECOND_ATTACK = 3261;
const MULTIATTACK = 862;
const IMPROVED_EVASION = 3263;

const ofAnimals: Steps = [
  [3, EVASION],
  [6, DEVOTION],
  [9, MULTIATTACK],
  [15, IMPROVED_EVASION],
];

const owns = (master: Perso, power: number) => isPouIn(master.pouvoirs_du_perso, power);

type Given = readonly (readonly [power: number, holds: (master: Perso) => boolean])[];

function given(master: Perso, powers: Given): string {
  return listOf(powers.filter(([, holds]) => holds(master)).map(([power]) => power));
}

const favours = (master: Perso, classId: number, race: number) =>
  [master.classe_pred1, master.classe_pred2].includes(classId) && master.race === race;

// Animal companions

const toCompanion: Given = [
  [4417, (master) => favours(master, 10, 4)], // Gnome rangers
  [5309, (master) => favours(master, 3, 5)], // Halfling druids
  [4693, (master) => owns(master, 4662)], // Precise Companion
  [3273, (master) => owns(master, 4775)], // Woodland Stride
  [5240, (master) => owns(master, 5240)], // Twin Eidolon
  [5927, (master) => owns(master, 5927)], // Wild Stride
  [5938, (master) => owns(master, 5924) && findNivCla(master, 31) >= 5], // Companion Bond
  [5684, (master) => isPouIn(master.pouvoirs_actifs, 5683)],
];

const HUNTER_TACTICS = 4664;

/** A hunter's companion has the hunter's teamwork feats. */
function teamwork(master: Perso): string {
  if (!owns(master, HUNTER_TACTICS)) return '';
  return listOf(entriesOf(master.dons).filter((id) => Pouvoirs.getById(Number(id))?.don_equipe));
}

function naturalAttacks(c: Context): number {
  const base = baseCreature(c);
  return base ? [base.att_nat1_base, base.att_nat2_base, base.att_nat3_base].filter((item) => item !== '').length : 0;
}

function companionPowers(c: Context, allies: AlliesPer): string {
  const { master } = c;
  const level = master.compagnon_animal_niv;
  const powers = listOf([LINK, SHARE_SPELLS]) + reached(ofAnimals, level);
  const archetype = allies.compagnon_animal_archetype;
  return [
    transPouSupCompAni(allies.compagnon_animal, powers, level, archetype, naturalAttacks(c)),
    allies.compagnon_animal_tours,
    allies.compagnon_animal_tours_sup,
    allies.compagnon_animal_dons,
    given(master, toCompanion),
    teamwork(master),
  ].join('');
}

// Mounts

const CAVALIERS_MOUNT = 44;
const LIGHT_ARMOR_PROFICIENCY = 1466;

const toMount: Given = [
  [LIGHT_ARMOR_PROFICIENCY, (master) => owns(master, CAVALIERS_MOUNT)],
  [SHARE_SPELLS, (master) => !owns(master, CAVALIERS_MOUNT)],
  [4976, (master) => owns(master, 4972)], // Order of the Paw
  [4977, (master) => owns(master, 4974)], // Canine Ferocity
];

const ofHolyMounts: Steps = [
  [11, 3676],
  [15, 3677],
];

function mountPowers(c: Context, allies: AlliesPer): string {
  const { master } = c;
  const level = master.destrier_niv;
  const powers = listOf([LINK]) + given(master, toMount) + reached(ofAnimals, level);
  return [
    transPouSupCompAni(allies.destrier, powers, level, allies.destrier_archetype, naturalAttacks(c)),
    allies.destrier_tours,
    allies.destrier_tours_sup,
    allies.destrier_dons,
    reached(ofHolyMounts, level),
  ].join('');
}

// Familiars

const HALFLING_WIZARD = 5318;
const SPEAK_WITH_ANIMALS_OF_ITS_KIND = 3597;
const EVOLVED_FAMILIAR = 7848;

const ofFamiliars: Steps = [
  [0, IMPROVED_EVASION],
  [3, 3595], // Deliver Touch Spells
  [5, 3596], // Speak with Master
  [7, SPEAK_WITH_ANIMALS_OF_ITS_KIND],
  [11, 3598], // Spell Resistance
];

function familiarPowers(c: Context, allies: AlliesPer): string {
  const { master } = c;
  const level = familiarLevel(c);
  // An improved familiar has no animals of its kind.
  const isImproved = (baseCreature(c)?.familier_sup ?? 0) !== 0;
  const steps = ofFamiliars.filter(([, power]) => !(isImproved && power === SPEAK_WITH_ANIMALS_OF_ITS_KIND));
  const powers = given(master, [[HALFLING_WIZARD, () => favours(master, 6, 5)]]) + reached(steps, level);
  const evolved = owns(master, EVOLVED_FAMILIAR) ? getValBazChp(master.option_baz, 'familierEvolue', 'str') : '';
  return transPouSupFam(powers, level, allies.familier_archetype) + transEvolToPou(evolved);
}

// Eidolons

const SMALL = 5249;
const small = 4;
const fewAttacks = 3;

function eidolonPowers({ master }: Context, allies: AlliesPer): string {
  const manyAttacks = calcAttEidolon(allies.eidolon_evolutions) >= fewAttacks;
  const steps: Steps = [
    [0, 5243], // Link
    [0, 5244], // Share Spells
    [2, EVASION],
    [6, DEVOTION],
    [9, manyAttacks ? MULTIATTACK : SECOND_ATTACK],
    [14, IMPROVED_EVASION],
  ];
  const isSmall = getValTiretCode(allies.eidolon_profil_modele, 3) === small;
  return [
    reached(steps, calcNivEidolon(master)),
    isSmall ? listOf([SMALL]) : '',
    allies.eidolon_dons,
    transEvolToPou(allies.eidolon_evolutions),
  ].join('');
}

/** '' for an ally that is no companion. */
export function rolePowers(c: Context): string {
  const { allies, slot } = c;
  if (!allies) return '';
  if (slot.kind === 'eidolon') return eidolonForm(c) ? eidolonPowers(c, allies) : '';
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
