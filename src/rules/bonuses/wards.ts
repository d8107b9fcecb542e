/** Powers that make armour stronger or keep harm away, and robes that help arcane casters in both. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { optionBonus } from '../levels/favoured-class';
import { levelIn, ownDomainLevel } from '../levels/level-in';
import { bonus, each } from '../tables/bonuses';
import { amount, part } from '../tables/entries';
import type { NumberRule } from './shared-rows';

const enhanced: NumberRule = (_, given) => Math.min(5, Math.floor(amount(given) / 4));

bonus('CA_arm_alt', {
  2640: enhanced, // Magic Vestment [Armor]
  5618: enhanced, // Sanctify Armor
  5619: enhanced, // Sanctify Armor [Judgment or Smite]
});

bonus('CA_bou_alt', {
  2641: enhanced, // Magic Vestment [Shield]
});

bonus('CA_nat_alt', {
  1036: (_, given) => Math.min(5, 2 + Math.max(0, Math.floor((amount(given) - 3) / 3))), // Barkskin
});

bonus('CA_nat_aut', {
  6547: (_, given) => (part(given, 2) === 6 ? 1 + Math.floor(part(given, 1) / 5) : 0), // Augment
});

bonus('CA_int', {
  6602: (c) => (levelIn('monk', c.record) >= 20 ? 4 : 2), // Mystic Prescience
});

const robesOfTheArchmagi = [2109, 2110, 2111];

const forArcaneCasters =
  (bonus: number): NumberRule =>
  (c, given) =>
    c.record.nls_profane_max > 0 ? bonus : amount(given);

bonus('CA_arm_force', each(robesOfTheArchmagi, forArcaneCasters(5)));
bonus('NLS_RM', each(robesOfTheArchmagi, forArcaneCasters(2)));

bonus('JS_cha', {
  5309: (c) => Math.floor(optionBonus(c.master, classIds.druid, raceIds.halfling) / 4), // Favored Class Bonus [Halfling Druid]
});

bonus('resistance_a_la_canalisation', {
  5110: (c, _, id) => Math.max(0, 2 * Math.min(3, Math.floor((ownDomainLevel(c, id) - 3) / 4))), // Resist Life
});

for (const field of ['imm_effets_de_mort', 'imm_absorption_denergie'] as const) {
  bonus(field, { 3758: true }); // Ward Against Death
}

for (const field of ['imm_fievreux', 'imm_nausee'] as const) {
  bonus(field, { 5915: (c) => c.has(powerIds.defensiveStance) }); // Internal Fortitude, in a defensive stance
}
