/*
 * Shows the options of the studied character and applies each one as soon as it is switched. Most
 * go through change with the category to be recalculated. Those that also affect the allies' pages
 * send the same category for each ally slot. A new language has the screen built again.
 */
import { showLanguage } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';
import type { Handlers, Screen } from '../../platform/ui';
import { changeRecalcPerso } from '../../rules/slots/requests';
import type { Language } from '../../text/language';
import { optionsperso } from '../../view/viewer/options';
import { change, studied } from './character';

export const optionsRoutes: Handlers = {
  changeLangue: onChangeLangue,
  togPH: (_, on: boolean) => change({ PH_opt: on }, 'pouAct,'),
  // The load and what it slows down.
  togEnc: (_, on: boolean) => changeForAll({ Non_cencumbrance_opt: on }, 'poids,'),
  togSpInfo: (_, on: boolean) => changeForAll({ spellInfo_opt: on }, 'sorts,'),
  // One switch sets both fields, which is why openOptions can fill it from Infamie_opt alone.
  togDis: (_, on: boolean) => change({ Infamie_opt: on, Deshonneur_opt: on }, 'pouAct,'),
  // Set directly on the character, with no category to recalculate.
  togRecSave: (_, on: boolean) => {
    studied().recSave = on;
  },
};

export function openOptions(character: Perso): Screen {
  const screen = optionsperso.create();
  screen.fill({
    optPer_langues: character.langue,
    optPer_PH: character.PH_opt,
    optPer_encumbrance: character.Non_cencumbrance_opt,
    optPer_spellInfo: character.spellInfo_opt,
    optPer_dis: character.Infamie_opt,
    optPer_recordSave: character.recSave,
  });
  return screen;
}

/** Changes what holds for the pages of the allies, too. */
function changeForAll(values: Partial<Perso>, categories: string): void {
  change(values, categories);
  // The values are already on the character by now; the slots only receive the request to
  // recalculate.
  for (const { prefix } of allySlots) changeRecalcPerso(studied(), prefix, categories);
}

/** The screen, the character's sheet and those of its allies are written anew in the language chosen. */
function onChangeLangue(_: Screen, langue: Language): void {
  changeForAll({ langue }, 'tout,');
  showLanguage();
  // Created after showLanguage, so that its texts are in the new language. The selector is a new
  // element, hence the focus is set again below.
  const screen = openOptions(studied());
  screen.show();
  screen.get('optPer_langues').element.querySelector('select')?.focus();
}
