import { int, named, text } from '../../platform/fields';

/** What is still to be recomputed, and the sections of the sheet as they were last rendered. */
export const sheetCacheFields = {
  recalc_perso: text('tout'),
  ...named('html1 html1b htmlJS htmlRes html_pv html2a html2b html_sorts html_sortsObj', text()),
  ...named('html3a html3b html3c html_obj', text()),
  ...named('html_txtCA html_txtRes html_txtComb html_txtSorts html_txtMan html_txtJS html_txtComp', text()),
  /** The creature slot being computed. */
  allie_etudie: int(),
};
