/*
 * Lists the abilities and evolutions of eidolons as one flat array, built once when the module
 * loads, which creaturePowers then spreads among the other creature rows. Innate abilities,
 * together with Frightful Presence, carry summaries in both languages and go through features with
 * monster as shared fields. The other evolutions go through powers with evolution plus an 'Ext' or
 * 'Sur' marker, and have no summary. An evolution that stands for a common ability hands that
 * ability's id to granting, as Grab does with '2205,'; one that changes figures hands them to
 * gives, as Scent does with odorat: 1.
 */
import { flightGrades } from '../../../model/ids/grades';
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, lasting, told } from '../effects';
import { attack, aura, daily, features, namesake, powers } from '../features';

/**
 * Both features calls take this object and evolution copies it by spread, so a change here reaches
 * the innate abilities and the evolutions alike. The copy is made while the module loads, so this
 * constant must stay above evolution: a const read before its own line has run throws a
 * ReferenceError. With as const the type stays the literal 'pouvoir de monstre' instead of
 * widening to string, and the property is readonly for the compiler, though the object is not
 * frozen at run time. The templates module has its own constant with the same value, so changing
 * one leaves the other as it was.
 */
const monster = { type: 'pouvoir de monstre' } as const;

/** It shows in the figures of the page, or as the common ability that it brings, and in no list of its own. */
const evolution = { ...monster, toujours_actif: true } as const;

/** What eidolons have from the start, and what their evolutions add. */
export const eidolonPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      {
        id: 5243,
        nom_EN: 'Link',
        nom_FR: 'Lien',
        resume_EN: 'Summoner and eidolon speak in thought over any distance, and share their slots for magic items.',
        resume_FR:
          "Le conjurateur et l'eidolon se parlent en pensée à toute distance, et partagent leurs emplacements d'objets magiques.",
      },
      {
        id: 5244,
        nom_EN: 'Share Spells',
        nom_FR: 'Partage des sorts',
        resume_EN: 'The summoner can cast personal spells on the eidolon, by touch.',
        resume_FR: "Le conjurateur peut lancer ses sorts personnels sur l'eidolon, par contact.",
      },
      told('txtComb', {
        id: 5289,
        ...namesake('Frightful Presence', 'Présence terrifiante', 'evolution', 'évolution'),
        ...aura,
        resume_EN:
          'When you attack, foes of fewer HD are shaken for 3d6 rounds, or frightened with at least 4 HD fewer (Will negates).',
        resume_FR:
          "Quand vous attaquez, les ennemis ayant moins de DV sont secoués pendant 3d6 rounds, ou effrayés s'ils en ont au moins 4 de moins (Volonté annule).",
      }),
    ],
    monster,
  ),
  ...features(
    'Sur',
    [
      {
        id: 5245,
        nom_EN: 'Magic Attacks',
        nom_FR: 'Attaques magiques',
        ...attack,
        resume_EN: "Natural attacks count as magic, and from level 10 as of the eidolon's alignment.",
        resume_FR:
          "Les attaques naturelles comptent comme magiques et, au niveau 10, comme de l'alignement de l'eidolon.",
      },
    ],
    monster,
  ),
  ...powers({ ...evolution, typ_ExtSurMag: 'Ext' }, [
    { id: 5246, nom_EN: 'Reach', nom_FR: 'Allonge' },
    { id: 5247, nom_EN: 'Improved Natural Armor', nom_FR: 'Armure naturelle améliorée' },
    { id: 5248, ...namesake('Pull', 'Attirer', 'evolution', 'évolution'), ...granting('2195,') },
    {
      id: 5249,
      nom_EN: 'Small',
      nom_FR: 'Petite taille',
      ...gives({ force_aut: -4, constitution_aut: -2, dexterite_aut: 2, ...lasting }),
    },
    { id: 5250, nom_EN: 'Improved Damage', nom_FR: 'Dégâts améliorés' },
    { id: 5251, nom_EN: 'Skilled', nom_FR: 'Compétent' },
    { id: 5252, nom_EN: 'Slam', nom_FR: 'Coup' },
    { id: 5253, nom_EN: 'Tail Slap', nom_FR: 'Coup de queue' },
    { id: 5254, nom_EN: 'Sting', nom_FR: 'Dard' },
    { id: 5255, nom_EN: 'Wing Buffet', nom_FR: "Coup d'ailes" },
    { id: 5256, nom_EN: 'Claws', nom_FR: 'Griffes' },
    { id: 5257, nom_EN: 'Bite', nom_FR: 'Morsure' },
    { id: 5258, nom_EN: 'Pincers', nom_FR: 'Pinces' },
    { id: 5259, nom_EN: 'Tentacle', nom_FR: 'Tentacule' },
    { id: 5260, nom_EN: 'Gore', nom_FR: 'Corne' },
    { id: 5261, nom_EN: 'Climb', nom_FR: 'Escalade' },
    { id: 5262, nom_EN: 'Flight', nom_FR: 'Vol' },
    { id: 5263, nom_EN: 'Flight [Wings]', nom_FR: 'Vol [Ailes]' },
    { id: 5265, nom_EN: 'Swim', nom_FR: 'Nage' },
    { id: 5268, ...namesake('Push', 'Repousser', 'evolution', 'évolution'), ...granting('5267,') },
    { id: 5269, nom_EN: 'Resistance', nom_FR: 'Résistance' },
    { id: 5275, nom_EN: 'Ability Increase', nom_FR: 'Augmentation de caractéristique', ...gives(lasting) },
    { id: 5276, ...namesake('Constrict', 'Constriction', 'evolution', 'évolution'), ...granting('2201,') },
    { id: 5277, ...namesake('Grab', 'Étreinte', 'evolution', 'évolution'), ...granting('2205,') },
    { id: 5278, ...namesake('Trip', 'Croc-en-jambe', 'evolution', 'évolution'), ...granting('2202,') },
    { id: 5279, nom_EN: 'Weapon Training', nom_FR: 'Entraînement aux armes' },
    { id: 5280, ...namesake('Rend', 'Éventration', 'evolution', 'évolution'), ...granting('2206,') },
    { id: 5282, ...namesake('Rake', 'Pattes arrière', 'evolution', 'évolution'), ...granting('2220,') },
    { id: 5284, ...namesake('Trample', 'Piétinement', 'evolution', 'évolution'), ...granting('2221,') },
    { id: 5285, nom_EN: 'Poison', nom_FR: 'Poison' },
    { id: 5286, nom_EN: 'Burrow', nom_FR: 'Creusement' },
    { id: 5287, ...namesake('Swallow Whole', 'Engloutissement', 'evolution', 'évolution'), ...granting('2204,') },
    { id: 5291, nom_EN: 'Large', nom_FR: 'Grande taille' },
    {
      id: 5292,
      nom_EN: 'Large [Size Large]',
      nom_FR: 'Grande taille [Taille G]',
      ...gives({ force_aut: 8, constitution_aut: 4, dexterite_aut: -2, ...lasting }),
    },
    {
      id: 5293,
      nom_EN: 'Large [Size Huge]',
      nom_FR: 'Grande taille [Taille TG]',
      ...gives({ force_aut: 16, constitution_aut: 8, dexterite_aut: -4, ...lasting }),
    },
    { id: 5295, nom_EN: 'Spell Resistance', nom_FR: 'Résistance à la magie' },
    { id: 5298, nom_EN: 'Limbs [Legs]', nom_FR: 'Membres [Jambes]' },
    {
      id: 9311,
      ...namesake('Tail', 'Queue', 'evolution', 'évolution'),
      ...gives({
        txtComp: ['Acrobatics - +2 (racial) to keep your balance', "Acrobaties - +2 (racial) pour garder l'équilibre"],
      }),
    },
    {
      id: 9312,
      ...namesake('Mount', 'Monture', 'evolution', 'évolution'),
      ...gives({
        txtComb: [
          'Mount - you carry a smaller rider as a combat-trained mount does',
          'Monture - vous portez un cavalier plus petit, comme une monture dressée au combat',
        ],
      }),
    },
    { id: 9313, ...namesake('Scent', 'Odorat', 'evolution', 'évolution'), ...gives({ odorat: 1 }) },
    {
      id: 9314,
      ...namesake('Tremorsense', 'Perception des vibrations', 'evolution', 'évolution'),
      ...gives({ per_vib: 30 }),
    },
    { id: 9315, ...namesake('Blindsense', 'Perception aveugle', 'evolution', 'évolution'), ...gives({ per_av: 30 }) },
    { id: 9316, ...namesake('Blindsight', 'Vision aveugle', 'evolution', 'évolution'), ...gives({ vis_av: 30 }) },
  ]),
  ...powers({ ...evolution, typ_ExtSurMag: 'Sur' }, [
    { id: 5264, nom_EN: 'Flight [Magic]', nom_FR: 'Vol [Magie]', ...gives({ vol_man: flightGrades.perfect }) },
    { id: 5270, nom_EN: 'Energy Attacks [Fire]', nom_FR: 'Attaques énergétiques [Feu]' },
    { id: 5271, nom_EN: 'Energy Attacks [Electricity]', nom_FR: 'Attaques énergétiques [Électricité]' },
    { id: 5272, nom_EN: 'Energy Attacks [Cold]', nom_FR: 'Attaques énergétiques [Froid]' },
    { id: 5273, nom_EN: 'Energy Attacks [Acid]', nom_FR: 'Attaques énergétiques [Acide]' },
    { id: 5274, nom_EN: 'Energy Attacks', nom_FR: 'Attaques énergétiques' },
    { id: 5281, nom_EN: 'Immunity', nom_FR: 'Immunité' },
    { id: 5290, nom_EN: 'Damage Reduction', nom_FR: 'Réduction des dégâts' },
    { id: 5294, nom_EN: 'Fast Healing', nom_FR: 'Guérison accélérée' },
    { id: 5296, ...namesake('Breath Weapon', 'Souffle', 'evolution', 'évolution'), ...granting('2230,'), ...daily },
  ]),
];
