/*
 * Gathers the handlers of the character viewer and of the screens opened from it into two tables
 * keyed by screen name: one for commands on the screen, one for the phone's back button. Spreads
 * at the top level bring whole screens, and a later entry of the same name would replace the
 * earlier one, not merge with it. Inside the entry of a screen the spreads come first, so a key
 * written after them wins. Changing the tab and going back from the viewer pass through leaving,
 * whether by button or by the phone.
 */
import type { BackHandler, Handlers, Routes } from '../platform/ui';
import { companionRoutes, onBackCompAni } from './allies/companion';
import { familiarRoutes } from './allies/familiar';
import { allyRoutes } from './allies/slots';
import { attackRoutes } from './attacks/screen';
import { leaving } from './leaving';
import { playBack, playCommands, playRoutes } from './play';
import { onCancelView2, spellRoutes } from './spells/screen';
import { backFromViewer, onBackToHomeCommand } from './viewer';
import { diceRoutes, formulaRoutes, onBackFormulae } from './viewer/dice';
import { experienceRoutes, onBackXP, onXpGestion } from './viewer/experience';
import { identityRoutes } from './viewer/identity';
import { inventoryRoutes } from './viewer/inventory';
import { onTriInv } from './viewer/inventory/shown';
import { itemSaveRoutes } from './viewer/item-saves';
import { languageRoutes } from './viewer/languages';
import { managementRoutes, onCancelViewGestPer } from './viewer/management';
import { leavesSecondStep, masterpieceRoutes } from './viewer/masterpieces';
import { onCancelView, onSelectMore } from './viewer/menu';
import { noteListRoutes, noteRoutes, onCancelViewNote } from './viewer/notes';
import { optionsRoutes } from './viewer/options';
import { pageRoutes } from './viewer/page-layout';
import { powerRoutes } from './viewer/powers';
import { onMemTap } from './viewer/presets';
import { onSendEmail } from './viewer/sheet-mail';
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
import { openTab } from './viewer/tabs';
import { versionRoutes } from './viewer/versions';

/**
 * Both persoviewer and persoviewbase spread these, as they do playCommands, so a command gives the
 * same result from the frame of the viewer and from its summary page. A switch added here reaches
 * both.
 */
const switches: Handlers = { showAllies: onShowAllies, viewInfo: onViewInfo };

/** What the viewer of a character does, and the screens that open from it. */
export const viewerRoutes: Routes = {
  persoviewer: {
    ...playCommands,
    ...switches,
    backToHomeCommand: leaving(onBackToHomeCommand),
    changeTab: leaving((_, tab: number) => openTab(tab)),
    handleOrientationChange: onHandleOrientationChange,
    listButton: onListButtonTap,
    triInv: onTriInv,
  },
  persoviewbase: {
    ...playCommands,
    ...switches,
    ...diceRoutes,
    ...pageRoutes,
    changeTaiApp: onFurtherBar,
    chgtTai: onChgtTai,
    desQuiRoule: onFurtherBar,
    memAbiHid: onFurtherBar,
    memEquipHid: onFurtherBar,
    memTap: onMemTap,
    refreshAll: onRefreshAll,
    refreshOne: onRefreshOne,
    sendEmail: onSendEmail,
    XpGestion: onXpGestion,
  },
  ...attackRoutes,
  ...inventoryRoutes,
  defineallies: allyRoutes,
  companiform: companionRoutes,
  famform: familiarRoutes,
  ...playRoutes,
  ...spellRoutes,
  menulist: { selectMore: onSelectMore },
  compform: { cancelView: onCancelView },
  itemsaveform: { ...itemSaveRoutes, cancelView: onCancelView },
  desformulasgest: formulaRoutes,
  optionsperso: { ...optionsRoutes, backToHomeCommand: onCancelView },
  xpform: experienceRoutes,
  gestperso: managementRoutes,
  gestpersoid: identityRoutes,
  gestpersolang: languageRoutes,
  gestpersopou: powerRoutes,
  chefdoeuvre: { ...masterpieceRoutes, backCO: onCancelView },
  gestpersosaves: versionRoutes,
  notescontainer: { ...noteListRoutes, cancelView: onCancelView },
  noteviewer: noteRoutes,
  gennoteform: noteRoutes,
};

/** What the phone's back button does on them. */
export const viewerBack: Record<string, BackHandler> = {
  ...playBack,
  gestglobsorts: onCancelView2,
  companiform: onBackCompAni,
  famform: onBackCompAni,
  persoviewer: leaving(backFromViewer),
  compform: onCancelView,
  // The answer of leavesSecondStep decides: when it is true the press is used up and the screen
  // stays, otherwise the screen is left as with its own button. That button, backCO, goes straight
  // to onCancelView without this question.
  chefdoeuvre: (screen) => {
    if (!leavesSecondStep(screen)) onCancelView(screen);
  },
  itemsaveform: onCancelView,
  desformulasgest: onBackFormulae,
  optionsperso: onCancelView,
  notescontainer: onCancelView,
  noteviewer: onCancelViewNote,
  gennoteform: onCancelViewNote,
  xpform: onBackXP,
  gestperso: onCancelViewGestPer,
};
