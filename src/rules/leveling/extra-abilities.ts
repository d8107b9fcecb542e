/** Talents and hexes that the option of a favoured class brings each time it was taken six times. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { idSet } from '../id-sets';
import { findNivCla } from '../levels/class-levels';
import { optionBonus } from '../levels/favoured-class';
import { meets } from '../prerequisites';
import { type Reward, raceOfReward } from './favoured-reward';
import { canTake } from './feats';
import type { NewLevel } from './new-level';

const choicesForOne = 6;

/** The hardest hex that a witch may learn. */
function hexTier(powers: ReadonlySet<number>): number {
  if (powers.has(powerIds.majorHex)) return 1;
  return powers.has(powerIds.hex) ? 0 : 2;
}

function talentsOf(level: NewLevel): (power: Pouvoir) => boolean {
  const { character, powers } = level;
  const had = idSet(powers);
  const who = level.applicant();
  const mayMaster = findNivCla(character, classIds.rogue) > 10;
  return (power) =>
    power.type === 'talent de roublard' &&
    !had.has(power.id) &&
    (mayMaster || !power.talent_de_maitre_roublard) &&
    meets(who, power.conditions, power);
}

function hexesOf({ powers }: NewLevel): (power: Pouvoir) => boolean {
  const had = idSet(powers);
  const tier = hexTier(had);
  return (power) =>
    power.type === 'malefice' &&
    isPouIn(power.pouvoirs_ajoutes_glob, powerIds.hex) &&
    !had.has(power.id) &&
    power.niv_min_typ <= tier;
}

const kinds = [
  { classId: classIds.rogue, race: raceIds.human, powersOf: talentsOf },
  { classId: classIds.witch, race: raceIds.gnome, powersOf: hexesOf },
];

function inOrderOfNames(powers: readonly Pouvoir[], { language }: NewLevel): Pouvoir[] {
  return inOrder(powers, [`nomCS_${languageSuffix(language)}`]);
}

/** The powers to choose from, where the reward is such an option and was taken five times since the last one. */
export function extraAbilities(level: NewLevel, reward: Reward): Pouvoir[] {
  const { character, record } = level;
  const race = raceOfReward(level, reward);
  const kind = kinds.find((kind) => kind.classId === record.classe && kind.race === race);
  if (!character || !kind || reward === 'pv' || reward === 'pc') return [];
  const isDue = (optionBonus(character, kind.classId, kind.race) + 1) % choicesForOne === 0;
  return isDue ? inOrderOfNames(Pouvoirs.where(kind.powersOf(level)), level) : [];
}

const isPlainFeat = (power: Pouvoir) => power.type === 'don' && power.deroule_sur_pouId === 0;
const isSpellOf = (level: number) => (power: Pouvoir) => power.type === 'sort' && power.Ens === level;

/** Talents that stand for a power to be chosen with them. */
const broughtBy: Readonly<Record<number, (power: Pouvoir) => boolean>> = {
  [powerIds.combatTrick]: (power) => isPlainFeat(power) && power.don_de_combat,
  [powerIds.minorMagic]: isSpellOf(0),
  [powerIds.majorMagic]: isSpellOf(1),
  4012: (power) => power.deroule_sur_pouId === powerIds.weaponFocus, // Weapon Training
  [powerIds.feat]: isPlainFeat,
};

/** What is to be chosen with a power: what it brings, or one of its variants; nothing for most powers. */
export function chosenWith(power: Pouvoir, level: NewLevel): Pouvoir[] {
  const brings = broughtBy[power.id];
  if (!brings && !power.base_de_deroulement) return [];
  const belongs = brings ?? ((variant) => variant.deroule_sur_pouId === power.id);
  const isOpen = canTake(level, false);
  return inOrderOfNames(
    Pouvoirs.where((other) => belongs(other) && isOpen(other)),
    level,
  );
}

/** Writes the powers chosen one with another, the talent or hex first. Nothing is taken while a choice is missing. */
export function takeExtraAbility(level: NewLevel, chosen: readonly Pouvoir[]): void {
  const [ability] = chosen;
  const last = chosen.at(-1);
  if (!ability || !last || chosenWith(last, level).length > 0) return;
  const { record } = level;
  const isSpell = last.type === 'sort';
  const gained = isSpell || last === ability ? [ability] : [last, ability];
  record.pouvoirs_de_classe_fin += gained.map(({ id }) => `${id},`).join('');
  if (isSpell && ability.id === powerIds.minorMagic) record.talRoubMagMin = String(last.id);
  if (isSpell && ability.id === powerIds.majorMagic) record.talRoubMagMaj = String(last.id);
}
