/*
 * Joins the routes of the play modules into three tables: commands raised on the sheet itself,
 * events inside the screens that those commands open, and the back button on these screens. The
 * last two use the same screen names as keys.
 */
import type { BackHandler, Handlers, Routes } from '../platform/ui';
import { combatRoutes, timeRoutes } from './play/combat';
import { effectsRoutes, onActivePouCommand, onBackPou } from './play/effects';
import { hitPointRoutes, onBackHP, onHPGest } from './play/hit-points';
import { onBackRac, shortcutRoutes } from './play/shortcuts';
import { onBackUtil, onPouJourButtonTap, useRoutes } from './play/uses';

/** What a player does at the table, from the bars of the sheet. */
export const playCommands: Handlers = {
  ...combatRoutes,
  ...timeRoutes,
  activePouCommand: onActivePouCommand,
  HPGest: onHPGest,
  pouJourButtonTap: onPouJourButtonTap,
};

/**
 * A screen added here needs an entry in `playBack` too if the phone's back button is to leave it.
 */
export const playRoutes: Routes = {
  pougest: effectsRoutes,
  hpgest: hitPointRoutes,
  utilpougest: useRoutes,
  raccourcisgest: shortcutRoutes,
};

export const playBack: Record<string, BackHandler> = {
  pougest: onBackPou,
  hpgest: onBackHP,
  utilpougest: onBackUtil,
  raccourcisgest: onBackRac,
};
