/*
 * Builds the feat rows that come as a head with variants, and exports them as one list. One helper
 * marks a head; the other ties a row to its head by id and puts the choice in brackets after the
 * head's name. Lists of skills, weapons, schools, energies, mercies and firearms are then mapped
 * through them. Many ids are sums, either a shift plus a weapon id or a start plus a place in a
 * list, and conditions point at other variants by the same sums. Shifts, starts and list orders
 * must therefore change together with the conditions that rely on them.
 */
import { classIds } from '../../../model/ids/classes';
import type { PouvoirRow } from '../../../model/pouvoir';
import { firearms, rapidReloadWith } from '../../firearms';
import { mercies } from '../classes/paladin/mercies';
import { always, granting } from '../effects';
import { craftChoices, professionChoices, skillChoices } from '../skill-choices';
import { type WeaponChoice, weaponChoices } from '../weapon-choices';
import { feats } from './feat-rows';

/**
 * Feats that are taken once for each skill, weapon, school ... Players pick the family first (`base_de_deroulement`);
 * what a creature owns is one of its variants. Rules find the variants by their ids.
 */
function family(head: PouvoirRow): PouvoirRow {
  return { type: 'don', base_de_deroulement: true, ...head };
}

/**
 * Takes only the id and the names from the head. Conditions, `don_de_combat` and the like are not
 * inherited, so callers repeat what a variant needs in `own`, which is spread last and wins.
 * `nomV_EN` is added only where the head has one: Greater Spell Focus gives 'Greater Spell Focus
 * [Evocation]', while Spell Focus gives no such key.
 */
function variant(head: PouvoirRow, english: string, french: string, own: Partial<PouvoirRow> & { id: number }) {
  return {
    type: 'don',
    deroule_sur_pouId: head.id,
    nom_EN: `${head.nom_EN} [${english}]`,
    nom_FR: `${head.nom_FR} [${french}]`,
    ...(head.nomV_EN && { nomV_EN: `${head.nomV_EN} [${english}]` }),
    ...own,
  };
}

const skillFocus = family({
  id: 155,
  nom_EN: 'Skill Focus',
  nom_FR: 'Talent',
  toujours_actif: true,
  don_animaux: true,
  a_derouler_sur: 'competences',
  resume_EN: '+3 on checks with one skill, +6 from 10 ranks.',
  resume_FR: "+3 aux tests d'une compétence, +6 à partir de 10 rangs.",
});

/**
 * The id follows from the place in `skillChoices`: the first skill is 156, the third 158. A skill
 * inserted before others would move the ids of all that follow. There is room for 94 skills, since
 * the next would get 250, the id of Weapon Focus.
 */
const skillFocusVariants = skillChoices.map(({ skill, nom_EN, nom_FR }, place) =>
  variant(skillFocus, nom_EN, nom_FR, { id: 156 + place, ...always({ [skill]: 3 }, skill) }),
);

/**
 * Stands outside the run of `skillFocusVariants` with an id of its own, so it shifts none of the
 * ids there.
 */
const soothsayerFocus = variant(skillFocus, 'Profession (soothsayer)', 'Profession (devin)', {
  id: 2504,
  ...always({ profession_devin: 3 }, 'profession_devin'),
});

const weaponFocus = family({
  id: 250,
  nom_EN: 'Weapon Focus',
  nom_FR: 'Arme de prédilection',
  don_de_combat: true,
  don_animaux: true,
  a_derouler_sur: 'armes',
  conditions: 'BBA:1//',
  cond_EN: 'Proficiency with the weapon, base attack bonus +1',
  cond_FR: "Maniement de l'arme, BBA +1",
  resume_EN: '+1 on attack rolls with one kind of weapon.',
  resume_FR: "+1 aux jets d'attaque avec un type d'arme.",
});

/**
 * The head can ask only for the fighter level, as no weapon is known yet. Weapon Focus with the
 * same weapon is added to each variant in `weaponFeats`.
 */
const greaterWeaponFocus = family({
  id: 251,
  nom_EN: 'Greater Weapon Focus',
  nom_FR: 'Arme de prédilection supérieure',
  don_de_combat: true,
  niv_min_typ: 8,
  a_derouler_sur: 'armes',
  conditions: 'classe:5_8//',
  cond_EN: 'Weapon Focus with the weapon, fighter level 8',
  cond_FR: "Arme de prédilection pour l'arme, guerrier de niveau 8",
  resume_EN: 'Another +1 on attack rolls with the weapon.',
  resume_FR: "Encore +1 aux jets d'attaque avec l'arme.",
});

const weaponSpecialization = family({
  id: 252,
  nom_EN: 'Weapon Specialization',
  nom_FR: 'Spécialisation martiale',
  don_de_combat: true,
  niv_min_typ: 4,
  a_derouler_sur: 'armes',
  conditions: 'classe:5_4//',
  cond_EN: 'Weapon Focus with the weapon, fighter level 4',
  cond_FR: "Arme de prédilection pour l'arme, guerrier de niveau 4",
  resume_EN: '+2 on damage rolls with the weapon.',
  resume_FR: "+2 aux jets de dégâts avec l'arme.",
});

const greaterWeaponSpecialization = family({
  id: 253,
  nom_EN: 'Greater Weapon Specialization',
  nom_FR: 'Spécialisation martiale supérieure',
  don_de_combat: true,
  niv_min_typ: 12,
  a_derouler_sur: 'armes',
  conditions: 'classe:5_12//',
  cond_EN: 'Weapon Specialization with the weapon, fighter level 12',
  cond_FR: "Spécialisation martiale pour l'arme, guerrier de niveau 12",
  resume_EN: 'Another +2 on damage rolls with the weapon.',
  resume_FR: "Encore +2 aux jets de dégâts avec l'arme.",
});

const improvedCritical = family({
  id: 254,
  nom_EN: 'Improved Critical',
  nom_FR: 'Science du critique',
  don_de_combat: true,
  don_sup_moine: 10,
  a_derouler_sur: 'armes',
  conditions: 'BBA:8//',
  cond_EN: 'Proficiency with the weapon, base attack bonus +8',
  cond_FR: "Maniement de l'arme, BBA +8",
  resume_EN: 'The weapon threatens critical hits twice as often.',
  resume_FR: "L'arme menace d'un critique deux fois plus souvent.",
});

/** Each weapon has its variant at the id of the weapon plus `shift`. */
const weaponFeats: readonly { head: PouvoirRow; shift: number; conditions: (weapon: number) => string }[] = [
  { head: weaponFocus, shift: 254, conditions: (weapon) => (weapon === 1 ? 'BBA:1//' : `BBA:1//arme:${weapon},//`) },
  { head: greaterWeaponFocus, shift: 441, conditions: (weapon) => `pou:${weapon + 254},//classe:5_8//` },
  {
    head: weaponSpecialization,
    shift: 546,
    // 271 is 17 + 254, Weapon Focus with the quarterstaff, so both ways still ask for it and only
    // the second half differs. The number is written out here and must follow if the shift of
    // Weapon Focus changes. For weapon 30 the other branch gives 'pou:284,//classe:5_4//'.
    conditions: (weapon) =>
      weapon === 17 // Quarterstaff: Quarterstaff Master will do in place of the fighter levels
        ? 'pou:271,//classe:5_4//||pou:271,//pou:7765,//'
        : `pou:${weapon + 254},//classe:5_4//`,
  },
  { head: greaterWeaponSpecialization, shift: 651, conditions: (weapon) => `pou:${weapon + 546},//classe:5_12//` },
  { head: improvedCritical, shift: 756, conditions: (weapon) => `BBA:8//arme:${weapon},//` },
];

/**
 * Weapon 30 gets the ids 284, 471, 576, 681 and 786, one for each feat. The last four shifts lie
 * 105 apart, so weapon ids must stay within 1 to 105: weapon 106 would get 547 as Greater Weapon
 * Focus, which is also weapon 1 with Weapon Specialization.
 */
const weaponFeatVariants = weaponFeats.flatMap(({ head, shift, conditions }) =>
  weaponChoices.map(({ weapon, nom_EN, nom_FR }) =>
    variant(head, nom_EN, nom_FR, { id: weapon + shift, don_de_combat: true, conditions: conditions(weapon) }),
  ),
);

/** A ray is no weapon, but can be focused on like one. */
const rayFocus = variant(weaponFocus, 'Ray', 'Rayon', { id: 1069, don_de_combat: true, conditions: 'BBA:1//' });

/**
 * Covers all simple weapons at once, so it is a plain feat without variants and does not go
 * through `family`.
 */
const simpleWeapons = feats({}, [
  {
    id: 360,
    nom_EN: 'Simple Weapon Proficiency',
    nom_FR: "Maniement d'une arme courante",
    resume_EN: 'You can use all simple weapons.',
    resume_FR: 'Vous savez manier toutes les armes courantes.',
  },
]);

const martialWeapon = family({
  id: 361,
  nom_EN: 'Martial Weapon Proficiency',
  nom_FR: "Maniement d'une arme de guerre",
  don_de_combat: true,
  a_derouler_sur: 'armes',
  resume_EN: 'You can use one kind of martial weapon.',
  resume_FR: "Vous savez manier un type d'arme de guerre.",
});

const exoticWeapon = family({
  id: 362,
  nom_EN: 'Exotic Weapon Proficiency',
  nom_FR: "Maniement d'une arme exotique",
  don_de_combat: true,
  a_derouler_sur: 'armes',
  conditions: 'BBA:1//',
  cond_EN: 'Base attack bonus +1',
  cond_FR: 'BBA +1',
  resume_EN: 'You can use one kind of exotic weapon.',
  resume_FR: "Vous savez manier un type d'arme exotique.",
});

/**
 * Makes one variant for each weapon of the given training. Martial and exotic weapons share the
 * shift of 336 without clashing, because a choice has one training: weapon 40 gets 376 under one
 * head or the other. A weapon of 24 to 26 would land on 360 to 362, the ids of the proficiency
 * rows above. The head's conditions are copied if it has some, which holds for exotic weapons but
 * not for martial ones.
 */
function proficiencies(head: PouvoirRow, training: WeaponChoice['training']): PouvoirRow[] {
  return weaponChoices
    .filter((choice) => choice.training === training)
    .map(({ weapon, nom_EN, nom_FR }) =>
      variant(head, nom_EN, nom_FR, {
        id: weapon + 336,
        don_de_combat: true,
        ...(head.conditions && { conditions: head.conditions }),
        ...always({ exp_armes: `${weapon},` }),
      }),
    );
}

const spellFocus = family({
  id: 1070,
  nom_EN: 'Spell Focus',
  nom_FR: 'École renforcée',
  a_derouler_sur: 'ecoles',
  resume_EN: '+1 to the save DC of the spells of one school.',
  resume_FR: "+1 au DD des sorts d'une école.",
});

/**
 * Any one of the eight Spell Focus variants, 1045 to 1052, opens the head. Each variant then
 * narrows this to its own school.
 */
const greaterSpellFocus = family({
  id: 1071,
  nom_EN: 'Spell Focus, Greater',
  nomV_EN: 'Greater Spell Focus',
  nom_FR: 'École supérieure',
  a_derouler_sur: 'ecoles',
  conditions: 'pou:1045,|1046,|1047,|1048,|1049,|1050,|1051,|1052,//',
  cond_EN: 'Spell Focus with the school',
  cond_FR: "École renforcée pour l'école",
  resume_EN: 'Another +1 to the save DC of the spells of the school.',
  resume_FR: "Encore +1 au DD des sorts de l'école.",
});

/**
 * The order sets the ids in `schoolVariants`, so these entries must not be rearranged.
 */
const schools = [
  ['Abjuration', 'Abjuration'],
  ['Conjuration', 'Invocation'],
  ['Divination', 'Divination'],
  ['Enchantment', 'Enchantement'],
  ['Evocation', 'Évocation'],
  ['Illusion', 'Illusion'],
  ['Necromancy', 'Nécromancie'],
  ['Transmutation', 'Transmutation'],
] as const;

/**
 * Evocation, at place 4, gets 1049 for Spell Focus and 1057 for the greater feat, which asks for
 * 1049. The two runs touch: a ninth school would get 1053, already Greater Spell Focus with
 * Abjuration.
 */
const schoolVariants = schools.flatMap(([english, french], place) => [
  variant(spellFocus, english, french, { id: 1045 + place }),
  variant(greaterSpellFocus, english, french, { id: 1053 + place, conditions: `pou:${1045 + place},//` }),
]);

const elementFocus = family({
  id: 8706,
  nom_EN: 'Elemental Focus',
  nom_FR: 'Élément renforcé',
  resume_EN: '+1 to the save DC of spells that deal damage of one energy.',
  resume_FR: "+1 au DD des sorts qui infligent des dégâts d'une énergie.",
});

const greaterElementFocus = family({
  id: 8707,
  nom_EN: 'Elemental Focus, Greater',
  nomV_EN: 'Greater Elemental Focus',
  nom_FR: 'Élément supérieur',
  conditions: 'pou:1061,|1062,|1063,|1064,//',
  cond_EN: 'Elemental Focus with the energy',
  cond_FR: "Élément renforcé pour l'énergie",
  resume_EN: 'Another +1 to the save DC of spells that deal damage of the energy.',
  resume_FR: "Encore +1 au DD des sorts qui infligent des dégâts de l'énergie.",
});

const energies = [
  ['Fire', 'Feu'],
  ['Cold', 'Froid'],
  ['Acid', 'Acide'],
  ['Electricity', 'Électricité'],
] as const;

/**
 * Works like the schools: Cold, at place 1, gets 1062 and 1066, and the latter asks for 1062. A
 * fifth energy would collide with 1065.
 */
const energyVariants = energies.flatMap(([english, french], place) => [
  variant(elementFocus, english, french, { id: 1061 + place }),
  variant(greaterElementFocus, english, french, { id: 1065 + place, conditions: `pou:${1061 + place},//` }),
]);

/**
 * Shared by both channel heads and spread again into their variants, since `variant` copies no
 * texts or conditions from a head.
 */
const channelTexts = {
  conditions: 'cana:tou//',
  cond_EN: 'Channel energy',
  cond_FR: "Canalisation d'énergie",
  resume_EN: 'Your channeled energy heals or harms outsiders of one subtype instead of the living or the undead.',
  resume_FR:
    "Votre énergie canalisée soigne ou blesse les extérieurs d'un sous-type au lieu des vivants ou des morts-vivants.",
};

const elementalChannel = family({
  id: 1329,
  nom_EN: 'Elemental Channel',
  nom_FR: 'Canalisation élémentaire',
  a_derouler_sur: 'alignement',
  ...channelTexts,
});

const alignmentChannel = family({
  id: 1336,
  nom_EN: 'Alignment Channel',
  nom_FR: 'Canalisation alignée',
  a_derouler_sur: 'alignement',
  ...channelTexts,
});

/**
 * The ids form no single run, so each is written out beside its head instead of being counted from
 * the place.
 */
const subtypes = [
  [1337, elementalChannel, 'Air', 'Air'],
  [1338, elementalChannel, 'Water', 'Eau'],
  [1339, elementalChannel, 'Fire', 'Feu'],
  [1340, elementalChannel, 'Earth', 'Terre'],
  [1328, alignmentChannel, 'Good', 'Bien'],
  [1333, alignmentChannel, 'Evil', 'Mal'],
  [1334, alignmentChannel, 'Law', 'Loi'],
  [1335, alignmentChannel, 'Chaos', 'Chaos'],
] as const;

const channelVariants = subtypes.map(([id, head, english, french]) =>
  variant(head, english, french, {
    id,
    ...channelTexts,
    ...always({
      txtComb: [
        `Channel Energy - can heal or harm outsiders of the ${english.toLowerCase()} subtype only`,
        `Canalisation - peut soigner ou blesser les seuls extérieurs du sous-type ${french}`,
      ],
    }),
  }),
);

const extraMercy = family({
  id: 1394,
  nom_EN: 'Extra Mercy',
  nom_FR: 'Grâce supplémentaire',
  a_derouler_sur: 'graces',
  conditions: 'pou:3637,//',
  cond_EN: 'Lay on hands, mercy',
  cond_FR: 'Imposition des mains, grâce',
  resume_EN: 'Your lay on hands carries one more mercy.',
  resume_FR: 'Votre imposition des mains porte une grâce de plus.',
});

/**
 * Each variant grants the mercy itself and asks for 3637, the paladin level of that mercy and
 * whatever the mercy asks for on its own. A mercy needs its `niv_min_typ`, or the word 'undefined'
 * would end up in the condition. The ids follow the order of `mercies`, starting at 8360.
 */
const extraMercyVariants = mercies.map(({ id, nom_EN, nom_FR = nom_EN, niv_min_typ, conditions = '' }, place) =>
  variant(extraMercy, nom_EN, nom_FR, {
    id: 8360 + place,
    conditions: `pou:3637,//sanpou:${id},//classe:${classIds.paladin}_${niv_min_typ}//${conditions}`,
    ...granting(`${id},`),
  }),
);

const masterCraftsman = family({
  id: 1401,
  nom_EN: 'Master Craftsman',
  nom_FR: 'Maître artisan',
  a_derouler_sur: 'competences',
  conditions: 'comp:93_5,|96_5,//',
  cond_EN: '5 ranks in a Craft or Profession skill',
  cond_FR: "5 rangs dans une compétence d'Artisanat ou de Profession",
  resume_EN: '+2 in one Craft or Profession skill, with which you can make magic items without casting spells.',
  resume_FR:
    "+2 dans une compétence d'Artisanat ou de Profession, avec laquelle vous créez des objets magiques sans lancer de sorts.",
});

/**
 * Crafts come first, so a new craft moves the id of every profession. The run from 1405 has room
 * for 72 skills before it reaches 1477, the head of Rapid Reload. The head accepts either of two
 * skills, but a variant wants 5 ranks in its own.
 */
const masterCraftsmanVariants = [...craftChoices, ...professionChoices].map(({ skill, id, nom_EN, nom_FR }, place) =>
  variant(masterCraftsman, nom_EN, nom_FR, {
    id: 1405 + place,
    conditions: `comp:${id}_5,//`,
    ...always({
      txtComp: [
        `${nom_EN} - your ranks count as your caster level to craft magic arms, armor and wondrous items`,
        `${nom_FR} - vos rangs comptent comme NLS pour créer des armes, armures et objets merveilleux magiques`,
      ],
      [skill]: 2,
    }),
  }),
);

const rapidReload = family({
  id: 1477,
  nom_EN: 'Rapid Reload',
  nom_FR: 'Rechargement rapide',
  don_de_combat: true,
  a_derouler_sur: 'abaletes',
  conditions: 'arme:21,|22,|91,|92,|93,|93,|94,//||pou:4489,//',
  cond_EN: 'Proficiency with the crossbow or firearm',
  cond_FR: "Maniement de l'arbalète ou de l'arme à feu",
  resume_EN: 'You reload one kind of crossbow or firearm faster: a light crossbow as a free action.',
  resume_FR: "Vous rechargez plus vite un type d'arbalète ou d'arme à feu : une arbalète légère par une action libre.",
});

/**
 * The order sets the ids: 91 gets 1478, 21 gets 1479 and 22 gets 1480.
 */
const crossbows = [91, 21, 22];

/**
 * The id comes from the place in `crossbows`, not in `weaponChoices`, whose order therefore does
 * not matter. The filter ensures that `indexOf` finds the weapon.
 */
const rapidReloadVariants = weaponChoices
  .filter(({ weapon }) => crossbows.includes(weapon))
  .map(({ weapon, nom_EN, nom_FR }) =>
    variant(rapidReload, nom_EN, nom_FR, {
      id: 1478 + crossbows.indexOf(weapon),
      don_de_combat: true,
      style_de_combat: 3,
      conditions: `arme:${weapon},//`,
      ...always({}, 'txtComb'),
    }),
  );

/**
 * Firearms take their ids from `rapidReloadWith` instead of continuing the run of the crossbows.
 */
const rapidReloadOfFirearms = firearms.map(({ id, nom_EN, nom_FR }) =>
  variant(rapidReload, nom_EN, nom_FR, {
    id: rapidReloadWith(id),
    don_de_combat: true,
    style_de_combat: 3,
    conditions: `arme:${id},//`,
    ...always({}, 'txtComb'),
  }),
);

/**
 * Rows reach other modules only through this list, so a new family needs both its head and its
 * variants here.
 */
export const featFamilies: readonly PouvoirRow[] = [
  skillFocus,
  ...skillFocusVariants,
  soothsayerFocus,
  weaponFocus,
  greaterWeaponFocus,
  weaponSpecialization,
  greaterWeaponSpecialization,
  improvedCritical,
  ...weaponFeatVariants,
  rayFocus,
  ...simpleWeapons,
  martialWeapon,
  exoticWeapon,
  ...proficiencies(martialWeapon, 'martial'),
  ...proficiencies(exoticWeapon, 'exotic'),
  spellFocus,
  greaterSpellFocus,
  ...schoolVariants,
  elementFocus,
  greaterElementFocus,
  ...energyVariants,
  elementalChannel,
  alignmentChannel,
  ...channelVariants,
  extraMercy,
  ...extraMercyVariants,
  masterCraftsman,
  ...masterCraftsmanVariants,
  rapidReload,
  ...rapidReloadVariants,
  ...rapidReloadOfFirearms,
];
