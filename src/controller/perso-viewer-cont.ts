/*
 * Gathers the handlers of the character viewer and of the screens around it into one table, keyed
 * by screen name and then by event name. The viewer is made of two entries, `persoviewer` and
 * `persoviewbase`, which share the spreads `coming` and `switches`; the other entries mostly pass
 * on the routes of their own module. Spreads stand first in each entry, so a key written out below
 * them wins over one of the same name. A second table says what the phone's back button does, and
 * where a screen also has its own way out, both should lead to the same handler.
 */
import { t } from '../app/words';
import type { BackHandler, Routes } from '../platform/ui';
import { backFromViewer, onBackToHomeCommand } from './viewer';
import { experienceRoutes, onBackXP, onXpGestion } from './viewer/experience';
import { identityRoutes } from './viewer/identity';
import { inventoryRoutes } from './viewer/inventory';
import { creationRoutes } from './viewer/inventory/creation';
import { equipmentRoutes } from './viewer/inventory/equipment';
import { onTriInv } from './viewer/inventory/shown';
import { languageRoutes } from './viewer/languages';
import { managementRoutes, onCancelViewGestPer } from './viewer/management';
import { onBackFromFollows, onCancelView, onSelectMore, showFollows } from './viewer/menu';
import { noteListRoutes, noteRoutes, onCancelViewNote } from './viewer/notes';
import { optionsRoutes } from './viewer/options';
import {
  onChgtTai,
  onFurtherBar,
  onHandleOrientationChange,
  onListButtonTap,
  onRefreshAll,
  onRefreshOne,
  onShowAllies,
  onViewInfo,
} from './viewer/summary';
import { onChangeTab } from './viewer/tabs';

/** What is still to come: the names of the commands, and the events that they raise. */
const toCome: Readonly<Record<string, string>> = {
  Combat: 'activeCombatCommand moinsTap plusButtonTap validInitTap delayInitTap nextRoundTap',
  'Hit Points': 'HPGest',
  Effects: 'activePouCommand',
  'Daily uses': 'pouJourButtonTap',
  'Gear presets': 'memEquipHid',
  'Effect presets': 'memAbiHid',
  Rest: 'restButtonTap',
  Time: 'tpsQuiPasse',
  Dice: 'desQuiRoule',
  Send: 'sendEmail',
};
/**
 * Turns the table round, from command names with their events to one handler for each event. 'Hit
 * Points' gives a single entry, `HPGest`, while 'Combat' is split at its spaces into six entries
 * that all show the same title. The name is translated inside the handler, so the language in
 * force at the tap counts, not the one at loading.
 */
const coming: Routes[string] = Object.fromEntries(
  Object.entries(toCome).flatMap(([name, events]) =>
    events.split(' ').map((event) => [event, () => showFollows(t(name))]),
  ),
);

/**
 * Spread into both entries of the viewer, so that these two events get the same answer whichever
 * of the two raises them.
 */
const switches: Routes[string] = { showAllies: onShowAllies, viewInfo: onViewInfo };

/** What the viewer of a character does, and the screens that open from it. */
export const PersoViewerCont: Routes = {
  persoviewer: {
    ...coming,
    ...switches,
    backToHomeCommand: onBackToHomeCommand,
    changeTab: onChangeTab,
    handleOrientationChange: onHandleOrientationChange,
    listButton: onListButtonTap,
    triInv: onTriInv,
  },
  persoviewbase: {
    ...coming,
    ...switches,
    changeTaiApp: onFurtherBar,
    chgtTai: onChgtTai,
    refreshAll: onRefreshAll,
    refreshOne: onRefreshOne,
    XpGestion: onXpGestion,
  },
  inventorygest: inventoryRoutes,
  equipperso: equipmentRoutes,
  invcreaobj: creationRoutes,
  menulist: { selectMore: onSelectMore },
  follows: { back: onBackFromFollows },
  compform: { cancelView: onCancelView },
  optionsperso: { ...optionsRoutes, backToHomeCommand: onCancelView },
  xpform: experienceRoutes,
  gestperso: managementRoutes,
  gestpersoid: identityRoutes,
  gestpersolang: languageRoutes,
  notescontainer: { ...noteListRoutes, cancelView: onCancelView },
  noteviewer: noteRoutes,
  gennoteform: noteRoutes,
};

/** What the phone's back button does on them. */
export const persoViewerBack: Record<string, BackHandler> = {
  persoviewer: backFromViewer,
  follows: onBackFromFollows,
  compform: onCancelView,
  optionsperso: onCancelView,
  notescontainer: onCancelView,
  noteviewer: onCancelViewNote,
  gennoteform: onCancelViewNote,
  xpform: onBackXP,
  gestperso: onCancelViewGestPer,
};
