/** Two extracts of an alchemist in one: they go two levels higher. */

import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import type { Handlers } from '../../platform/ui';
import { labelOf } from '../../rules/texts/names';
import { studied } from '../viewer/character';
import { type Card, cardOf } from './card';
import { showPrepared, tellOfOffered } from './lists';

export const extractRoutes: Handlers = {
  combExtracts: (screen) => combine(cardOf(screen), !cardOf(screen).isOn('combExt')),
  delExtractComb: (screen) => choose(cardOf(screen)),
};

/** Notes the first extract, or forgets it. */
function choose(card: Card, spell?: Pouvoir): void {
  card.extract = spell && { spell, level: card.level };
  card.screen.fill({ [card.id('ext1CombExtract')]: spell ? labelOf(spell, studied().langue) : '' });
}

const higher = 2;

function combine(card: Card, isOn: boolean): void {
  const { highest, levels } = card.preparation;
  card.button('combExt').pressed = isOn;
  card.screen.get(card.id('panCombExtr')).hidden = !isOn;
  for (const level of levels) card.button(`nivBut_${level}`).disabled = isOn && level > highest - higher;
  if (isOn && card.level > highest - higher) {
    card.screen.set(card.id('nivButAll1'), Math.max(levels[0], highest - higher));
  }
  if (!isOn) choose(card);
}

/** Takes a tapped extract as the first or second one. False while extracts are prepared by themselves. */
export function combineWith(card: Card, spell: Pouvoir): boolean {
  if (!card.isOn('combExt')) return false;
  if (!card.extract) {
    choose(card, spell);
    return true;
  }
  const outcome = card.preparation.combine(card.extract, { spell, level: card.level });
  if (typeof outcome === 'string') {
    tellOfOffered(card, spell, t(outcome));
    return true;
  }
  card.keep();
  combine(card, false);
  card.screen.fill({ [card.id('nivButAll1')]: outcome });
  showPrepared(card);
  return true;
}
