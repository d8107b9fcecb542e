import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { type Button, button } from '../../platform/ui';

/**
 * The switches of what the sheet shows. A wide screen has them above the sheet, a narrow one among the commands: they
 * stand in both places, and the style sheet shows one of them.
 */
export function playSwitches(character: Perso): [combat: Button, allies: Button, information: Button] {
  const { mode_combat_on, affiche_allies, affiche_infos } = character;
  const named = (text: string) => ({ text: t(text), name: t(text) });
  return [
    button({
      itemId: 'viewCombBut',
      icon: 'swords',
      ...named('Combat'),
      pressed: mode_combat_on,
      tap: 'activeCombatCommand',
    }),
    button({ itemId: 'viewAlliesBut', icon: 'pages', ...named('Allies'), pressed: affiche_allies, tap: 'showAllies' }),
    button({
      itemId: 'butViewInfo',
      icon: 'info_plain',
      ...named('Modifiers'),
      pressed: affiche_infos,
      tap: 'viewInfo',
    }),
  ];
}
