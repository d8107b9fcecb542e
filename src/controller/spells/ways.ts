/** Further ways to fill a slot: with metamagic, with spells of another class, or with spells outside the book. */

import { classIds } from '../../model/ids/classes';
import type { Button, Handlers, Screen } from '../../platform/ui';
import { Select } from '../../platform/ui';
import { asksForLevels, levelsOfFeat, metamagicFeats } from '../../rules/spells/metamagic';
import { alphabetical } from '../../rules/spells/spell-order';
import { labelOf } from '../../rules/texts/names';
import { studied } from '../viewer/character';
import { type Card, cardOf } from './card';
import { showPrepared } from './lists';

/**
 * The second feat has a switch of its own, meta2Show, while sortCombTap and resConTap share one
 * handler, as they change only what showPrepared lists and not the increase.
 */
export const wayRoutes: Handlers = {
  metaShow: onMetaShow,
  meta2Show: onMeta2Show,
  // Another feat or another number of levels leads back to showIncrease, which works out the sum
  // from the screen and not from the sum before.
  changeMeta: (screen) => showIncrease(cardOf(screen)),
  sortCombTap: toggle,
  resConTap: toggle,
};

/**
 * Both places get the same list, so the same feat can be chosen twice; showIncrease deals with
 * that. The value of an option is the id of the feat, which showIncrease reads back as a number.
 */
export function offerFeats(card: Card): void {
  const { langue } = studied();
  const feats = alphabetical(metamagicFeats(card.preparation.c), langue);
  const options = feats.map((feat) => ({ text: labelOf(feat, langue), value: feat.id }));
  for (const place of [1, 2]) card.screen.get(card.id(`meta${place}`), Select).setOptions(options);
}

/** Shows the ways that the character has, as long as spells are prepared. Metamagic begins anew. */
export function showWays(card: Card): void {
  const { screen, preparation, hasBookOpen } = card;
  // An alchemist gets no metamagic button, even with metamagic feats.
  const hasFeats = metamagicFeats(preparation.c).length > 0 && preparation.classe.id !== classIds.alchemist;
  const metamagic = card.button('metaBut');
  metamagic.pressed = false;
  metamagic.hidden = hasBookOpen || !hasFeats;
  const combining = card.button('combExt');
  combining.hidden = hasBookOpen || !preparation.canCombineExtracts;
  screen.get(card.id('metatb')).hidden = true;
  screen.get(card.id('panCombExtr')).hidden = !card.isOn('combExt');
  screen.get(card.id('modes')).hidden = hasBookOpen;
}

function onMetaShow(screen: Screen, button: Button): void {
  const card = cardOf(screen);
  button.pressed = !button.pressed;
  screen.get(card.id('metatb')).hidden = !button.pressed;
  showIncrease(card);
}

function onMeta2Show(screen: Screen, button: Button): void {
  const card = cardOf(screen);
  button.pressed = !button.pressed;
  screen.get(card.id('metaFeat2')).hidden = !button.pressed;
  showIncrease(card);
}

/** The levels that the feats add; the same feat counts once. */
function showIncrease(card: Card): void {
  const { screen } = card;
  // Both places are worked out even while the second is closed, so its field for levels is already
  // shown or hidden rightly when it opens. A feat that asks for its levels takes the number on the
  // screen, another one the number from the rules.
  const [first, second] = [1, 2].map((place) => {
    const feat = screen.number(card.id(`meta${place}`));
    const levels = screen.get(card.id(`meta${place}_Aug`));
    levels.hidden = !asksForLevels(feat);
    return { feat, levels: levels.hidden ? levelsOfFeat(feat) : screen.number(levels.itemId) };
  });
  // With a first feat of 2 levels and another of 1, the label reads "+3". It stays at "+2" when
  // the second place is closed or holds the same feat.
  const counts = !screen.get(card.id('metaFeat2')).hidden && second.feat !== first.feat;
  screen.set(card.id('metaLevMod'), `+${first.levels + (counts ? second.levels : 0)}`);
  // This comes after the label is set, so that the lists are not drawn beside an old increase.
  showPrepared(card);
}

function toggle(screen: Screen, button: Button): void {
  button.pressed = !button.pressed;
  showPrepared(cardOf(screen));
}
