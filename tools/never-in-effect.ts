import type { Pouvoir } from '../src/model/pouvoir';
import '../src/rules';
import { powersOfStates } from '../src/rules/powers/powers-in-effect';
import { powersWithText } from '../src/rules/situational/table';
import { ruledFields } from '../src/rules/tables/bonuses';
import { Proprietes } from '../src/store/armours';
import { Objets } from '../src/store/items';
import { Pouvoirs } from '../src/store/powers';
import { entriesOf } from '../src/text/id-lists';

/** The powers that something else puts in effect: items, their special abilities, states and other powers. */
function broughtIntoEffect(): Set<number> {
  return new Set([
    ...Objets.records.flatMap((item) => [item.id_pou_lie, item.id_pou_lie_possession]),
    ...Proprietes.records.map((ability) => ability.pou_lie),
    ...powersOfStates,
    ...Pouvoirs.records.flatMap((power) => entriesOf(power.pouvoirs_ajoutes_actifs).map(Number)),
  ]);
}

/** What a power grants for good, it grants as soon as it is owned. */
const needsEffect = (field: string) => field !== 'pouvoirs_ajoutes_glob';

/** The fields of `gives({...})`. Those of a spell count where a creature has it as a constant ability. */
function fixedFields({ type, opt_bazar }: Pouvoir): string[] {
  return type === 'sort' ? [] : [...opt_bazar.matchAll(/__(\w+?):/g)].map(([, field]) => field);
}

/** The powers whose bonuses or situational texts are never read, because nothing puts them in effect. */
export function neverInEffect(): number[] {
  const brought = broughtIntoEffect();
  const withText = new Set(powersWithText());
  const canBeInEffect = (power: Pouvoir) => power.toujours_actif || power.activation_utile || brought.has(power.id);
  const givesSomething = (power: Pouvoir) =>
    withText.has(power.id) || [...ruledFields(power.id), ...fixedFields(power)].some(needsEffect);
  return Pouvoirs.where((power) => !canBeInEffect(power) && givesSomething(power)).map((power) => power.id);
}
