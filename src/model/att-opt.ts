import { alwaysComputed, int, text } from '../platform/fields';
import { recordType } from '../platform/record';

/** One of the ten attack options of the attack screen. */
export const AttOpt = recordType('AttOpt', { id: int(), nom: alwaysComputed(text()) });
export type AttOpt = InstanceType<typeof AttOpt>;

AttOpt.alwaysRules({ nom: (option, given) => given || `Option #${option.id}` });

/** The picture of an option: that of its attack type, the fifth sign of its attack code. */
export function attackOptionIcon(attackCode: string | undefined): string {
  const type = attackCode === undefined ? '1' : attackCode.charAt(4) || '0';
  return `resources/icons/typAtt_${type}.png`;
}
