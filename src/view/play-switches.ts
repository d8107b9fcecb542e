import { t } from '../app/words';
import type { Perso } from '../model/perso';
import { type Button, button } from '../platform/ui';

/**
 * The switches of what the sheet shows. A wide screen has them above the sheet, a narrow one among the commands at its
 * side: they stand in both places, and the style sheet shows one of them.
 */
export function playSwitches({ mode_combat_on, affiche_allies, affiche_infos }: Perso): [Button, Button, Button] {
  return [
    button({
      ...{ itemId: 'viewCombBut', icon: 'swords', name: t('Combat mode') },
      ...{ pressed: mode_combat_on, tap: 'activeCombatCommand' },
    }),
    button({
      ...{ itemId: 'viewAlliesBut', icon: 'dragon', name: t('Allies') },
      ...{ pressed: affiche_allies, tap: 'showAllies' },
    }),
    button({
      ...{ itemId: 'butViewInfo', icon: 'info_plain', name: t('Conditional modifiers') },
      ...{ pressed: affiche_infos, tap: 'viewInfo' },
    }),
  ];
}
