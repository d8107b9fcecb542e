import { showLanguage } from '../../app/words';
import type { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';
import type { Routes, Screen } from '../../platform/ui';
import { changeRecalcPerso } from '../../rules/recalculation/requests';
import type { Language } from '../../text/language';
import { optionsperso } from '../../view/optionsperso';
import { change, studied } from './character';

export const optionsRoutes: Routes[string] = {
  changeLangue: onChangeLangue,
  togPH: (_, on: boolean) => change({ PH_opt: on }, 'pouAct,'),
  // The load and what it slows down.
  togEnc: (_, on: boolean) => change({ Non_cencumbrance_opt: on }, 'poids,'),
  togSpInfo: (_, on: boolean) => change({ spellInfo_opt: on }, 'sorts,'),
  togDis: (_, on: boolean) => change({ Infamie_opt: on, Deshonneur_opt: on }, 'pouAct,'),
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

/** The screen, the character's sheet and those of its allies are written anew in the language chosen. */
function onChangeLangue(_: Screen, language: Language): void {
  const character = studied();
  character.langue = language;
  for (const prefix of ['', ...allySlots.map((slot) => slot.prefix)]) {
    changeRecalcPerso(character, prefix, 'tout,', '', false);
  }
  showLanguage();
  const screen = openOptions(character);
  screen.show();
  screen.get('optPer_langues').element.querySelector('select')?.focus();
}
