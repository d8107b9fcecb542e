/** The ability scores of companions: those of their kind, what they gain as they grow, and what the player chose. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Monstre } from '../../model/monstre';
import type { Ability } from '../../model/tables/abilities';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { optionBonus } from '../levels/favoured-class';
import { mountLevelOf } from '../levels/option-levels';
import { eidolonForm, hasGrown } from './base-creature';
import { calcVarCompAni, type GrowingKind } from './progression';

interface Score {
  /** Its digit among the increases chosen: "100000" is one for Strength. */
  readonly place: number;
  /** Its names in an eidolon's base form, and in what a kind gains when it grows. */
  readonly form: 'For' | 'Dex' | 'Con' | 'Int' | 'Sag' | 'Cha';
  readonly growth?: 'compAniEvo_force' | 'compAniEvo_dext' | 'compAniEvo_constit';
  /** Grows with the level of the master. */
  readonly progresses?: true;
}

const scores: Readonly<Record<Ability, Score>> = {
  force: { place: 0, form: 'For', growth: 'compAniEvo_force', progresses: true },
  dexterite: { place: 1, form: 'Dex', growth: 'compAniEvo_dext', progresses: true },
  constitution: { place: 2, form: 'Con', growth: 'compAniEvo_constit' },
  intelligence: { place: 3, form: 'Int' },
  sagesse: { place: 4, form: 'Sag' },
  charisme: { place: 5, form: 'Cha' },
};

function gained({ master }: Context, { place, progresses }: Score, kind: GrowingKind, chosen: string): number {
  return (progresses ? calcVarCompAni(master, kind, 'bon') : 0) + (Number(chosen[place]) || 0);
}

const clever = 6;

/** The mount of a paladin is cleverer than animals, and so is the companion of an oracle. */
function scoreOfKind(c: Context, ability: Ability, base: Monstre): number {
  const isClever =
    c.slot.kind === 'mount'
      ? mountLevelOf(c.master, classIds.paladin) > 0
      : isPouIn(c.master.pouvoirs_du_perso, powerIds.bondedMount);
  return ability === 'intelligence' && isClever ? Math.max(clever, base.intelligence) : base[ability];
}

function animalScore(c: Context, ability: Ability, base: Monstre): number {
  const score = scores[ability];
  const isMount = c.slot.kind === 'mount';
  const chosen = (isMount ? c.allies?.destrier_bonusCarac : c.allies?.compagnon_animal_bonusCarac) ?? '';
  const grown = score.growth && hasGrown(c) ? base[score.growth] : 0;
  return scoreOfKind(c, ability, base) + gained(c, score, isMount ? 'destrier' : 'compAni', chosen) + grown;
}

/** The score of the character's eidolon; undefined for who has none. */
export function eidolonScore(c: Context, ability: Ability): number | undefined {
  const form = eidolonForm(c);
  const score = scores[ability];
  return form && form[score.form] + gained(c, score, 'eidolon', c.allies?.eidolon_bonusCarac ?? '');
}

/** The level that a familiar grows with. */
export function familiarLevel(c: Context): number {
  const favoured = c.owns(powerIds.halflingWizardBonus)
    ? Math.floor(optionBonus(c.master, classIds.wizard, raceIds.halfling) / 2)
    : 0;
  return c.master.familier_niv + favoured;
}

function bornScore(c: Context, ability: Ability, given: number): number {
  if (c.slot.kind === 'eidolon') return eidolonScore(c, ability) ?? given;
  const base = baseCreature(c);
  if (!base) return given;
  if (c.slot.kind !== 'familiar') return animalScore(c, ability, base);
  return ability === 'intelligence' ? Math.floor((familiarLevel(c) + 11) / 2) : base[ability];
}

for (const ability of Object.keys(scores) as Ability[]) {
  Monstre.rules<Context<Monstre>>({ [ability]: (c: Context, given: number) => bornScore(c, ability, given) });
}
