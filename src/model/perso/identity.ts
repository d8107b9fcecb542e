import { flag, int, named, text } from '../../platform/fields';
import type { Language } from '../../text/language';
import { emptyEquipmentSet } from '../tables/equipment-slots';

/** Who the character is, its own options, what the wizards remember, and the presets of its player. */
export const identityFields = {
  nom: text('Jaime'),
  /** Links the character to its allies record and its saved versions. */
  saveId: int(),
  campagne: text('Graal'),
  langue: text<Language>('english'),
  PH_opt: flag(),
  PH: int(1),
  spellInfo_opt: flag(true),
  etude_CA: int(15),
  recSave: flag(),
  Infamie_opt: flag(),
  Infamie: int(),
  Deshonneur_opt: flag(),
  Deshonneur: int(),
  pv_choix: int(1),
  liste_sort_choix: int(1),
  cla_choix: int(1),
  claP_choix: text('pv'),
  affiche_PV: flag(true),
  affiche_allies: flag(),
  affiche_infos: flag(),
  affiche_sorts: flag(true),
  premierCalculFait: flag(),
  Non_cencumbrance_opt: flag(),
  mode_combat_on: flag(),
  utilQuotPou: text(),
  utilQuotPouMag: text(),
  archetypes: text(),
  bonusDemiCeleste: text('111000'),
  bonusDemiFielon: text('111000'),
  couleur_demi_dragon: text('rouge'),
  ...named('formule_de1 formule_de2 formule_de3', text()),
  ...named('equip_mem1 equip_mem2 equip_mem3', text(emptyEquipmentSet)),
  ...named('abi_mem1 abi_mem2 abi_mem3', text()),
};
