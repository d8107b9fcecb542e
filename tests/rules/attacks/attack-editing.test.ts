import { describe, expect, it } from 'vitest';
import { offeredAmmunition, offeredModes, offeredPowers, offeredWeapons } from '../../../src/rules/attacks/attack-choices';
import { newAttack, resized, withTraining, withType, withWeapon } from '../../../src/rules/attacks/attack-editing';
import { codeOf, isChanged, movedUp, storedAttack } from '../../../src/rules/attacks/attack-options';
import { modes } from '../../../src/rules/attacks/combat-modes';
import { type DefinedAttack, definedAttack, genCodeAtt } from '../../../src/rules/attacks/defined-attack';
import { laid } from '../../../src/rules/attacks/laid-powers';
import {
  HOLY_WEAPON,
  offeredAbilities,
  readWeaponEffect,
  worthOf,
  writeWeaponEffect,
} from '../../../src/rules/attacks/weapon-effects';
import type { Context } from '../../../src/rules/context';
import { contextOf } from '../../../src/rules/contexts';
import { peupleArmesStore } from '../../../src/rules/items/weapon-choices';
import { attackTypes, readAttack, writeAttack } from '../../../src/text/attack-code';
import { character, type More } from '../character';
import { attackCode, items } from './attack';

const { dagger, greatsword, lightCrossbow, longbow, longsword, quarterstaff, unarmedStrike } = items;
const improvisedWeapon = 4241;
const arrows = 94;
const bolts = 95;
const bomb = 4183;

/** A fighter who carries these things. */
function carrying(things: readonly number[], more: More = {}): Context {
  const sac_a_dos = things.map((item) => `${item}_1_-1/_-1/,`).join('');
  const perso = character('human fighter 1, Str 14', { ...more, with: { sac_a_dos, ...more.with } });
  peupleArmesStore(perso);
  return contextOf(perso);
}

const ids = (records: readonly { id: number }[]) => records.map(({ id }) => id);
const types = attackTypes;

/** The attack in short: its type, its hands, its weapons. */
const short = ({ type, hands, weapons }: DefinedAttack) => [type, hands, ...weapons.map(({ item }) => item)];
