/*
 * Works out how many hit points a character has, the dice behind them, and when a creature dies.
 * The maximum and the hit dice text draw on the same ability, power and favoured class amounts, so
 * a change to one of these shows in both. When the character possesses another body, that body's
 * values replace the character's own in both. The death threshold is attached for everyone, the
 * other rules for Perso only.
 */
import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import { Classes } from '../../store/classes';
import { addDes } from '../../text/dice';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { regenerations } from '../creature-fields';
import { forEveryone } from '../everyone';
import { lastingType } from '../forms/creature-type';
import { possessedBody } from '../forms/shape-spells';
import { classLevels } from '../levels/class-levels';
import { highest, total } from '../tables/stacking';
import { genRegtext } from '../texts/regeneration';

/** The undead live by their Charisma, but a living soul that left its body as a shadow keeps its own hit points. */
function byAbility(c: Context<Perso>): number {
  // Either way the modifier counts once per level: level 5 with a modifier of 2 gives 10. A
  // negative modifier gives a negative amount.
  const { niveau, type, type_base } = c.record;
  const isLivingShadow = c.has(powerIds.shadowProjection) && lastingType(type_base, c.record) !== 'mort-vivant';
  if (isLivingShadow) return niveau * c.permanentModifier('constitution');
  return niveau * c.modifier(type === 'mort-vivant' ? 'charisme' : 'constitution');
}

function favouredClass({ record }: Context<Perso>): number {
  return record.bonpv_pred1 + record.bonpv_pred2;
}

function maximum(c: Context<Perso>): number {
  const { niveau, pv_classes, pv_mod } = c.record;
  // At least one point per level: 12 from classes at level 3 with a modifier of -4 would be 0, and
  // becomes 3. Powers and favoured class are added after this floor, so they are never swallowed
  // by it.
  const own = Math.max(niveau, pv_classes + pv_mod + byAbility(c)) + total(c.active, 'PV') + favouredClass(c);
  const points = possessedBody(c)?.pv_max ?? own;
  // The curse comes last and halves a possessed body's points too, rounding down.
  return c.has(powerIds.puppetCurse) ? Math.floor(points / 2) : points;
}

/** "3d10+6" */
function hitDice(c: Context<Perso>): string {
  // The body's dice are shown as they are, without the character's modifiers.
  const body = possessedBody(c);
  if (body) return enlevePlM(body.DV);
  // A class that is not found, or has no levels, yields an empty text instead of dice.
  const ofClasses = classLevels(c.record).map(([id, level]) => {
    const classe = Classes.getById(id);
    return classe && level > 0 ? `${level}d${classe.DV}` : '';
  });
  // The flat part behind the dice. Unlike the maximum, it knows no floor and can be negative.
  const fixed = c.record.pv_mod + byAbility(c) + total(c.active, 'PV') + favouredClass(c);
  return enlevePlM([...ofClasses, fixed].reduce<string>(addDes, ''));
}

/** A creature without Constitution dies at 0. */
function deathThreshold({ active, record }: Context): number {
  // A Constitution of 14 with 2 more from powers gives -16.
  const constitution = record.constitution_temp === '-' ? 0 : record.constitution_temp;
  return 0 - constitution - total(active, 'constit_mort');
}

forEveryone({ valeur_pv_mort: deathThreshold });

Perso.rules<Context<Perso>>({
  pv_max: maximum,
  DV: hitDice,
  // Points already lost are recorded apart from the powers that grant them, and the remainder
  // stops at 0.
  pv_temp: ({ active, record }) => Math.max(0, total(active, 'PV_temp') - record.pv_temp_deg),
  guerison_acceleree: ({ active }) => highest(active, 'guerison_acceleree'),
  regeneration: ({ active, record }) =>
    genRegtext(
      regenerations.map((field) => highest(active, field)),
      record.langue,
    ),
});
