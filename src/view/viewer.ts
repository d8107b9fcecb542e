/*
 * Lays out the main screen of a character: a title toolbar, a combat bar and a panel of five tabs.
 * The opening tab comes in as a number, which has to be one of the places in `tabs`, so the order
 * of the panel's entries and those numbers must change together. The combat bar is built even
 * outside a fight and merely hidden, so its item ids can be found at any time. The badge on the
 * last tab is floored at 0, so a pending count of -1 becomes 0.
 */
import { getTextLangue2 } from '../app/language';
import { inLetters, t } from '../app/screen-texts';
import { getLa } from '../app/studied';
import type { Perso } from '../model/perso';
import { button, label, screen, spacer, tabPanel, toolbar } from '../platform/ui';
import { pendingLevels } from '../rules/levels/experience';
import { playSwitches } from './viewer/play-switches';
import './viewer.css';

/** The tabs by their places, which are also kept in the settings. */
export const tabs = { summary: 0, attacks: 1, inventory: 2, allies: 3, more: 4 } as const;

/** A character: its sheet, what it plays with, and the way to all its other screens. */
export const persoviewer = screen(
  'persoviewer',
  (character: Perso, title: string, tab: number) => {
    // Taken by position: the first switch goes left of the spacer, the other two right of it.
    const [combat, allies, information] = playSwitches(character);
    return [
      toolbar({ itemId: 'ttb_viewer', title: inLetters(title) }, [
        button({ icon: 'home', look: 'back', name: t('Home'), tap: 'backToHomeCommand' }),
        combat,
        spacer(),
        allies,
        information,
        button({ itemId: 'viewListBut', icon: 'list', name: t('Commands'), pressed: false, tap: 'listButton' }),
        button({ itemId: 'triInv', icon: 'A', name: t('Sort'), hidden: true, tap: 'triInv' }),
      ]),
      combatBar(character),
      tabPanel({
        itemId: 'viewPerso',
        value: tab,
        press: 'changeTab',
        tabs: [
          { itemId: 'viewSum', icon: 'mec', title: t('Summary') },
          { itemId: 'viewAtt', icon: 'epee', title: t('Attacks') },
          { itemId: 'viewInv', icon: 'bag', title: t('Inventory') },
          { itemId: 'viewAllies', icon: 'dragon', title: t('Allies') },
          // What spinners call "More" is another word in French.
          {
            itemId: 'viewMore',
            icon: 'more',
            title: getTextLangue2('More', getLa()),
            badge: Math.max(0, pendingLevels(character)),
          },
        ],
      }),
    ];
  },
  { turned: 'handleOrientationChange' },
);

/**
 * The long and the short form of one title, so round 3 gives `Round 3` and `Rd 3`. `as const`
 * keeps it a pair for the type checker instead of an array of any length.
 */
export const roundTitle = (round: number) => [`Round ${round}`, `Rd ${round}`] as const;

/** The round and the initiative count of a fight. */
function combatBar({ mode_combat_on, rd_comb, init_comb }: Perso) {
  // Outside a fight the stored round is ignored and 1 is used, just as the initiative label below
  // falls back to 10. In a fight with `rd_comb` 4 the title reads `Round 4`.
  const title = roundTitle(mode_combat_on ? rd_comb : 1);
  // Validate and Delay start as opposites: with `mode_combat_on` set only Delay is visible,
  // without it only Validate.
  return toolbar({ itemId: 'ttb_viewerCombat', look: 'alert', hidden: !mode_combat_on, title }, [
    button({ icon: 'minus2', name: `${t('Less')}, Initiative`, repeats: true, tap: 'moinsTap' }),
    label({ itemId: 'ttb_viewerInit', text: `Init ${mode_combat_on ? init_comb : 10}` }),
    button({ icon: 'add1', name: `${t('More')}, Initiative`, repeats: true, tap: 'plusButtonTap' }),
    spacer(),
    button({ itemId: 'combttb_valid', text: t('Validate'), hidden: mode_combat_on, tap: 'validInitTap' }),
    button({ itemId: 'combttb_delay', text: t('Delay'), hidden: !mode_combat_on, tap: 'delayInitTap' }),
    button({ itemId: 'combttb_nextRd', text: [t('Next Round'), t('Next')], tap: 'nextRoundTap' }),
  ]);
}
