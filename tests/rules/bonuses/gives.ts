import '../../../src/rules/bonuses';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import { Context } from '../../../src/rules/context';
import { bonusValue } from '../../../src/rules/tables/bonuses';
import { creature, type Who } from '../creature';

/** What a power gives the creature in one field, with what was entered for it. */
export function gives(
  field: BonusField,
  power: number,
  who: Who | Context = {},
  entered: string | number = '',
): unknown {
  return bonusValue(field, power, who instanceof Context ? who : creature(who), entered);
}
