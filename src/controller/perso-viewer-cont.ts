import type { BackHandler, Handler, Routes } from '../platform/ui';
import { backFromViewer, onBackToHomeCommand } from './viewer';
import { experienceRoutes, onBackXP, onXpGestion } from './viewer/experience';
import { identityRoutes } from './viewer/identity';
import { languageRoutes } from './viewer/languages';
import { managementRoutes, onCancelViewGestPer } from './viewer/management';
import { onBackFromFollowing, onCancelView, onSelectMore, showFollowing } from './viewer/menu';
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

/** Commands of the table whose screens are still to come, by their events, with their names. */
const toFollow: Readonly<Record<string, string>> = {
  activeCombatCommand: 'Combat mode',
  HPGest: 'Hit Points',
  activePouCommand: 'Effects',
  pouJourButtonTap: 'Daily uses',
  memEquipHid: 'Saved equipment',
  memAbiHid: 'Saved effects',
  restButtonTap: 'Rest',
  tpsQuiPasse: 'Time passes',
  desQuiRoule: 'Dice',
  sendEmail: 'Send the sheet',
};
const following = Object.fromEntries(
  Object.entries(toFollow).map(([event, name]): [string, Handler] => [event, () => showFollowing(name)]),
);

const switches: Routes[string] = { showAllies: onShowAllies, viewInfo: onViewInfo };

/** What the viewer of a character does, and the screens that open from it. */
export const PersoViewerCont: Routes = {
  persoviewer: {
    ...switches,
    activeCombatCommand: following.activeCombatCommand,
    backToHomeCommand: onBackToHomeCommand,
    changeTab: onChangeTab,
    handleOrientationChange: onHandleOrientationChange,
    listButton: onListButtonTap,
  },
  persoviewbase: {
    ...following,
    ...switches,
    changeTaiApp: onFurtherBar,
    chgtTai: onChgtTai,
    refreshAll: onRefreshAll,
    refreshOne: onRefreshOne,
    XpGestion: onXpGestion,
  },
  menulist: { selectMore: onSelectMore },
  follows: { back: onBackFromFollowing },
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
  follows: onBackFromFollowing,
  compform: onCancelView,
  optionsperso: onCancelView,
  notescontainer: onCancelView,
  noteviewer: onCancelViewNote,
  gennoteform: onCancelViewNote,
  xpform: onBackXP,
  gestperso: onCancelViewGestPer,
};
