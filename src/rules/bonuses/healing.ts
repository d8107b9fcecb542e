/** Hit points, and what brings them back. */

import { powerIds } from '../../model/ids/powers';
import { deNb } from '../../text/dice';
import type { Context } from '../context';
import { regenerations } from '../creature-fields';
import { evolutions } from '../forms/eidolon';
import { byForm, possessedBody } from '../forms/shape-spells';
import { half } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { calcCaracTemp } from '../stats/abilities';
import { bonus, each } from '../tables/bonuses';
import { amount, ifChosen } from '../tables/entries';
import { upTo } from './form-limits';

const FAST_HEALING = 48;

bonus('PV', {
  1486: (c) => Math.max(3, c.level), // Toughness
  4513: (_, given) => Math.min(20, 5 * amount(given)), // Feed
  4541: (_, given) => 10 * amount(given), // Consume Life
});

bonus('PV_temp', {
  1182: ifChosen(8, 1), // Polypurpose Panacea
  4006: (c) => levelIn('rogue', c.record), // Resiliency
  4656: (c) => (c.record.type === 'mort-vivant' ? deNb(c.record.DV) : 0), // Bolster [Effect]
  5765: (_, given) => 2 * amount(given), // Rally Point
});

/** The Constitution that death goes by: damage to it brings death no closer. */
const unharmed = (c: Context) => amount(calcCaracTemp(c, 'constitution', true));

bonus('constit_mort', {
  136: (c) => half(c.level), // Heart of the Wilderness
  1300: (c) => unharmed(c) - amount(c.record.constitution_temp), // Ability Damage [constitution]
  // Who has seen all dies only at twice the Constitution.
  ...each([5053, 5182], unharmed), // Final Revelation [Battle], [Life]
});

bonus('guerison_acceleree', {
  ...byForm({
    spells: upTo([[5, [7909]]], (form) => form.guerison_acceleree), // Undead Anatomy IV
    countingAs: [],
    nothing: 0,
  }),
  2566: (c) => possessedBody(c)?.guerison_acceleree ?? 0, // Magic Jar
  5294: (c) => evolutions(c, FAST_HEALING)[0]?.count ?? 0, // Fast Healing
  7648: (c) => Math.max(1, c.modifier('constitution')), // Red Shroud
});

// Regeneration, by what stops it

for (const field of regenerations) {
  if (field === 'regeneration_bonEtMythique') continue; // No form has it.
  const spells = upTo([[5, [2827, 2828, 2831]]], (form) => form[field]); // Giant Form I and II, Plant Shape III
  bonus(field, byForm({ spells, countingAs: [powerIds.wildShape, powerIds.shapechange], nothing: 0 }));
}

for (const field of ['regeneration_feuOuAcide', 'regeneration_ferFroid'] as const) {
  bonus(field, { 2566: (c) => possessedBody(c)?.[field] ?? 0 }); // Magic Jar
}
