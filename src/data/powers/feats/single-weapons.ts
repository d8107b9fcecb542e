/*
 * Derives feats and masteries for single weapons from the weapon tables instead of listing them by
 * hand. Manufactured weapons get ids by adding a fixed shift to their own id, while natural
 * attacks carry their feat ids in their table. Each row is made by `variant`, which ties it to its
 * family or to the mastery's base row.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { manufacturedWeapons } from '../../weapons';
import { always } from '../effects';
import { weaponChoices } from '../weapon-choices';
import { featFamilies } from './families';
import { naturalAttacks } from './natural-attacks';

/** Feats and masteries for one weapon, for the weapons that have none among the families. */
type Family = Pick<PouvoirRow, 'id' | 'nom_EN' | 'nom_FR'>;

/**
 * Runs while the module loads, so a wrong id stops the program at once instead of leaving variants
 * without a parent.
 */
function familyOf(id: number): Family {
  const family = featFamilies.find((row) => row.id === id);
  if (!family) throw new Error(`no family of feats ${id}`);
  return family;
}

/**
 * `own` is spread last so that a caller can override the defaults, as `mastery` does with `type`
 * and `don_de_combat`.
 */
function variant(family: Family, english: string, french: string, id: number, own: Partial<PouvoirRow>): PouvoirRow {
  return {
    id,
    type: 'don',
    don_de_combat: true,
    deroule_sur_pouId: family.id,
    nom_EN: `${family.nom_EN} [${english}]`,
    nom_FR: `${family.nom_FR} [${french}]`,
    ...own,
  };
}

const weaponFocus = familyOf(250);
const greaterFocus = familyOf(251);
const specialization = familyOf(252);
const greaterSpecialization = familyOf(253);
const improvedCritical = familyOf(254);
const martialProficiency = familyOf(361);
const exoticProficiency = familyOf(362);

/** Composite bows share the feats of the plain ones. */
const compositeBows = [66, 68];
/**
 * Weapons already covered by the families are left out, so they don't get a second set of feats.
 */
const familyWeapons = new Set(weaponChoices.map(({ weapon }) => weapon));
const others = manufacturedWeapons.filter(({ id }) => !familyWeapons.has(id) && !compositeBows.includes(id));

/**
 * The shifts fix the ids, and the conditions rely on them. For a weapon with id 10, Weapon Focus
 * is 264, Greater Focus and Specialization (556) ask for `pou:264,//`, and Greater Specialization
 * asks for `pou:556,//`. The two proficiencies can share the shift 336 because a weapon has one
 * `typ_entr`; the default of 1 gives neither.
 */
const otherWeapons = others.flatMap(({ id, typ_entr = 1, nom_EN, nomV_EN = nom_EN, nom_FR = nom_EN }) => {
  const feat = (family: Family, shift: number, own: Partial<PouvoirRow>) =>
    variant(family, nomV_EN, nom_FR, id + shift, own);
  const trained = always({ exp_armes: `${id},` });
  return [
    ...(typ_entr === 2 ? [feat(martialProficiency, 336, trained)] : []),
    ...(typ_entr === 3 ? [feat(exoticProficiency, 336, { conditions: 'BBA:1//', ...trained })] : []),
    feat(weaponFocus, 254, { conditions: `BBA:1//arme:${id},//` }),
    feat(greaterFocus, 441, { conditions: `pou:${id + 254},//classe:5_8//` }),
    feat(specialization, 546, { conditions: `pou:${id + 254},//classe:5_4//` }),
    feat(greaterSpecialization, 651, { conditions: `pou:${id + 546},//classe:5_12//` }),
    feat(improvedCritical, 756, { conditions: `BBA:8//arme:${id},//` }),
  ];
});

/**
 * A feat is made only where the attack has an id for it. Unlike manufactured weapons, these ask
 * for no `arme:` term.
 */
const naturalFeats = naturalAttacks.flatMap(({ nat_nomDon_EN = '', nat_nomDon_FR = '', pou_pred, pou_sccri }) => [
  ...(pou_pred ? [variant(weaponFocus, nat_nomDon_EN, nat_nomDon_FR, pou_pred, { conditions: 'BBA:1//' })] : []),
  ...(pou_sccri ? [variant(improvedCritical, nat_nomDon_EN, nat_nomDon_FR, pou_sccri, { conditions: 'BBA:8//' })] : []),
]);

const weaponMastery: PouvoirRow = {
  id: 3455,
  typ_ExtSurMag: 'Ext',
  nom_EN: 'Weapon Mastery',
  nom_FR: 'Maîtrise des armes',
  base_de_deroulement: true,
  pouvoir_de_classe_achoix: true,
};

function mastery(english: string, french: string, id: number): PouvoirRow {
  return variant(weaponMastery, english, french, id, {
    type: 'pouvoir de classe',
    typ_ExtSurMag: 'Ext',
    don_de_combat: false,
    toujours_actif: true,
    particularite: true,
  });
}

/**
 * Covers weapons with families too, since only composite bows are filtered out. Weapon 10 gets id
 * 3465.
 */
export const weaponMasteries: readonly PouvoirRow[] = [
  weaponMastery,
  ...manufacturedWeapons
    .filter(({ id }) => !compositeBows.includes(id))
    .map(({ id, nom_EN, nomV_EN = nom_EN, nom_FR = nom_EN }) => mastery(nomV_EN, nom_FR, id + 3455)),
  ...naturalAttacks.flatMap(({ nat_nomDon_EN = '', nat_nomDon_FR = '', pou_maiAr }) =>
    pou_maiAr ? [mastery(nat_nomDon_EN, nat_nomDon_FR, pou_maiAr)] : [],
  ),
];

export const singleWeaponFeats: readonly PouvoirRow[] = [...otherWeapons, ...naturalFeats];
