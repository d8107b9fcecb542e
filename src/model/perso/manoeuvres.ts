import { alwaysComputed, computed, int, named, text } from '../../platform/fields';

/** Base attack, manoeuvres and speeds, pictures, and the texts that powers add to the sheet. */
export const manoeuvreFields = {
  ...named('BBA_base BBA BMO', computed(int())),
  BMO_txt: computed(text()),
  DMD: computed(int(10)),
  DMD_txt: computed(text()),
  ...named('VD VD_vol', computed(int())),
  vol_man: computed(int(3)),
  ...named('VD_escalade VD_nage VD_creusement', computed(int())),
  ...named('avatar_base avatar_base_hauteur', text()),
  ...named('avatar avatar_hauteur', alwaysComputed(text())),
  ...named('ajout_langues ajout_sens ajout_VD', computed(text())),
  ...named('txtJS txtCA txtComp txtComb txtRes txtMan txtSorts', computed(text())),
};
