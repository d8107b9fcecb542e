import { carousel, type Screen, screen, stack } from '../../platform/ui';

/** The cards of all classes that prepare their spells, side by side, each with the number of its class slot. */
export const gestglobsorts = screen('gestglobsorts', (cards: ReadonlyMap<number, Screen>) => [
  carousel(
    { itemId: 'sortGest_cards', fill: true, locked: cards.size === 1 },
    [...cards].map(([slot, card]) => stack({ itemId: `sortGest_view${slot}`, fill: true }, [card])),
  ),
]);
