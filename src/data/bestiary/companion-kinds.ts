/** What the animals behind companions and mounts have in common, and how they grow. */
const companion = { vrai_monstre: false, compagnon_animal: true };
export const animal = { ...companion, type_base: 'animal' };
export const vermin = { ...companion, type_base: 'vermine' };

/** From Medium to Large at seventh level. */
export const toLarge = {
  compagnon_animal_niv_evo: 7,
  compAniEvo_force: 8,
  compAniEvo_dext: -2,
  compAniEvo_constit: 4,
  compAniEvo_taille: 1,
};

/** From Small to Medium at fourth level. */
export const toMedium = { compAniEvo_force: 4, compAniEvo_dext: -2, compAniEvo_constit: 2, compAniEvo_taille: 1 };

/** At fourth level, without a change of size. */
export const stronger = { compAniEvo_force: 2, compAniEvo_constit: 2 };
