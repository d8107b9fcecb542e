import { named, text } from '../../platform/fields';

/** The sections of the creature's ready page, in French and in English; '' until the generator has made them. */
export const readyPageFields = {
  ...named('txt_html1_FR txt_html1b_FR txt_htmlJS_FR txt_htmlRes_FR txt_html2a_FR txt_html2b_FR', text()),
  ...named('txt_html3a_FR txt_html3b_FR txt_html3c_FR txt_pv_FR txt_sortsObj_FR txt_sorts_FR txt_objets_FR', text()),
  ...named('txt_txtCA_FR txt_txtJS_FR txt_txtRes_FR txt_txtComb_FR txt_txtSorts_FR txt_txtMan_FR', text()),
  txt_txtComp_FR: text(),
  ...named('txt_html1_EN txt_html1b_EN txt_htmlJS_EN txt_htmlRes_EN txt_html2a_EN txt_html2b_EN', text()),
  ...named('txt_html3a_EN txt_html3b_EN txt_html3c_EN txt_pv_EN txt_sorts_EN txt_sortsObj_EN txt_objets_EN', text()),
  ...named('txt_txtCA_EN txt_txtJS_EN txt_txtRes_EN txt_txtComb_EN txt_txtSorts_EN txt_txtMan_EN', text()),
  txt_txtComp_EN: text(),
};
