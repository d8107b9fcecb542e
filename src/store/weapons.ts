import { firearms } from '../data/firearms';
import { naturalAttackKinds, naturalAttacks } from '../data/natural-attacks';
import { naturalAttacksOfCreatures } from '../data/natural-attacks-of-creatures';
import { naturalAttacksOfForms } from '../data/natural-attacks-of-forms';
import { weaponEffectsOfItems } from '../data/weapon-effects-of-items';
import { weaponEffectsOfPowers } from '../data/weapon-effects-of-powers';
import { manufacturedWeapons } from '../data/weapons';
import { weaponsWithoutFeats } from '../data/weapons-without-feats';
import { Arme, type ArmeRow } from '../model/arme';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

/** A composite bow shares the feats of the plain one. */
const featsAs: Record<number, number> = {
  66: 65, // Shortbow, Composite
  68: 67, // Longbow, Composite
};

/** Each manufactured weapon has its own variants of the weapon feats, in runs of ids by weapon. */
function withWeaponFeats(row: ArmeRow): ArmeRow {
  const weapon = featsAs[row.id] ?? row.id;
  return {
    ...row,
    pou_pred: 254 + weapon,
    pou_pred2: 441 + weapon,
    pou_spe: 546 + weapon,
    pou_spe2: 651 + weapon,
    pou_sccri: 756 + weapon,
    pou_maiAr: 3455 + weapon,
    pou_mai: row.id < 27 ? 0 : 336 + weapon,
  };
}

/** The first three kinds given have no Improved Critical of their own. */
const withoutCriticalFeat = [106, 107, 108];

function asNaturalAttack(row: ArmeRow): ArmeRow {
  const kind = naturalAttackKinds[row.nat_nom ?? ''];
  const critical = withoutCriticalFeat.includes(row.id) ? 0 : kind?.pou_sccri;
  return { nb_mains: 0, typ_pr: 0, gpe_armesnaturelles: true, ...kind, ...row, pou_sccri: critical ?? 0 };
}

export const Armes = catalogue(
  Arme,
  inIdOrder(
    manufacturedWeapons.map(withWeaponFeats),
    weaponsWithoutFeats,
    firearms,
    [...naturalAttacks, ...naturalAttacksOfForms, ...naturalAttacksOfCreatures].map(asNaturalAttack),
    weaponEffectsOfItems,
    weaponEffectsOfPowers,
  ).map((row) => ({ ...row, nomV_EN: row.nomV_EN || row.nom_EN, nomV_FR: row.nom_FR })),
);
