import { type Screen, Spinner } from '../../../platform/ui';

/** The buttons beside a quantity. */

/** From now on the quantity changes by this much. One that was not touched yet begins there. */
export function stepQuantity(screen: Screen, itemId: string, step: number): void {
  const quantity = screen.get(itemId, Spinner);
  quantity.step = step;
  if (quantity.value === 1) quantity.value = step;
}
