import type { ArmeRow } from '../model/arme';

/** Weapons outside the runs of weapon feats. */
export const weaponsWithoutFeats: readonly ArmeRow[] = [
  {
    id: 267,
    nom_EN: 'Splash Weapon',
    nom_FR: 'Arme à aspersion',
    nb_mains: 0,
    typ_deg: '-',
    contact: true,
    distance_uniquement: true,
    tir: true,
    portee: 20,
    typ_pr: 0,
    gpe_armesdelancer: true,
  },
  { id: 297, nom_EN: 'Improvised Weapon', nom_FR: 'Arme improvisée', tir: true, portee: 10 },
  {
    id: 298,
    nom_EN: 'Sword, Aldori Dueling',
    nom_FR: 'Épée de duel aldorie',
    nomV_EN: 'Aldori Dueling Sword',
    typ_entr: 3,
    deg: '1d8',
    typ_deg: 'T',
    crit_deb: 19,
    prix: 20,
    poids: 3,
    gpe_lamelourdes: true,
    // It can be used as a longsword, so the feats for that count.
    pou_pred: 296,
    pou_pred2: 483,
    pou_spe: 588,
    pou_spe2: 693,
    pou_sccri: 798,
    pou_maiAr: 3497,
    pou_mai: 6195,
  },
];
