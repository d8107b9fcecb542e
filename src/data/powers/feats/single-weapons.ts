import type { PouvoirRow } from '../../../model/pouvoir';
import { naturalAttackKinds } from '../../natural-attacks';
import { manufacturedWeapons } from '../../weapons';
import { always } from '../effects';
import { weaponChoices } from '../weapon-choices';
import { featFamilies } from './families';
import { anyPower } from './feat-rows';

/** Feats and masteries for one weapon, for the weapons that have none among the families. */
type Family = Pick<PouvoirRow, 'id' | 'nom_EN' | 'nom_FR'>;

function familyOf(id: number): Family {
  const family = featFamilies.find((row) => row.id === id);
  if (!family) throw new Error(`no family of feats ${id}`);
  return family;
}

function variant(family: Family, english: string, french: string, id: number, own: Partial<PouvoirRow>): PouvoirRow {
  return {
    id,
    type: 'don',
    don_de_combat: true,
    deroule_sur_pouId: family.id,
    nom_EN: `${family.nom_EN} [${english}]`,
    nom_FR: `${family.nom_FR ?? family.nom_EN} [${french}]`,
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
const familyWeapons = new Set(weaponChoices.map(({ weapon }) => weapon));
const others = manufacturedWeapons.filter(({ id }) => !familyWeapons.has(id) && !compositeBows.includes(id));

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

/** Attacks that share their feats are called by the first: a beak counts as a bite. */
const naturalAttacks = Object.values(naturalAttackKinds).filter(
  ({ pou_sccri }, place, kinds) => kinds.findIndex((kind) => kind.pou_sccri === pou_sccri) === place,
);

/** Wild Shape and a summoner's Aspect. */
const withAnyAttack = [2825, 5234];
/** Half-fiends, half-dragons, feral mutagens, lion and bear totems, Battleshaping. */
const withBiteAndClaws = [2344, 2394, 4941, 5994, 6241, 6243, 6546];

/** The other powers that give a character the attack, by its Improved Natural Attack. */
const giversOfAttack: Readonly<Record<number, readonly number[]>> = {
  2283: [...withBiteAndClaws, 1226, 4079, 5436, 6240, 6242, 6244, 6381, 6723, 6799, 7256, 8108], // Bite
  2284: [5919, 7261], // Slam
  2285: [...withBiteAndClaws, 3287, 3303, 6059, 6804, 7257], // Claws
  2289: [6065, 6546], // Gore
  2292: [6240], // Talons
};

const naturalFeats = naturalAttacks.flatMap(
  ({ nat_nomDon_EN = '', nat_nomDon_FR = '', pou_pred, pou_sccri, pou_imp_nat }) => [
    ...(pou_pred ? [variant(weaponFocus, nat_nomDon_EN, nat_nomDon_FR, pou_pred, { conditions: 'BBA:1//' })] : []),
    ...(pou_sccri
      ? [variant(improvedCritical, nat_nomDon_EN, nat_nomDon_FR, pou_sccri, { conditions: 'BBA:8//' })]
      : []),
    ...(pou_imp_nat
      ? [
          {
            id: pou_imp_nat,
            type: 'don',
            don_animaux: true,
            style_de_combat: 6,
            nom_EN: `Improved Natural Attack (${nat_nomDon_EN})`,
            nom_FR: `Arme naturelle supérieure (${nat_nomDon_FR})`,
            conditions: `BBA:4//${anyPower([...withAnyAttack, ...(giversOfAttack[pou_imp_nat] ?? [])])}`,
            cond_EN: 'The natural attack, base attack bonus +4',
            cond_FR: "L'attaque naturelle, BBA +4",
            resume_EN: 'The attack deals damage as if you were one size larger.',
            resume_FR: "L'attaque inflige ses dégâts comme si vous faisiez une taille de plus.",
          },
        ]
      : []),
  ],
);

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
