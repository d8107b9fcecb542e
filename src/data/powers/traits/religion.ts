/*
 * Builds the list of religious traits, passing a single set of shared fields (trait, religious,
 * always active) to `powers` together with the individual rows. A trait that lets the player pick
 * a skill is written as several rows with separate ids, and `namesake` receives the common name
 * plus the skill that tells them apart. Effects reach a row by spreading the result of `gives`,
 * directly or through `trained` or `musical`; bonuses with a condition are worded as text pairs,
 * English first and French second. Rows without such a spread, such as 4333 and 4342, state their
 * effect only in the summaries.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import type { BonusField } from '../../../model/pouvoir-baz';
import { gives } from '../effects';
import { namesake, powers } from '../features';
import { trained } from './trained';

/**
 * Effects shared by the nine Ear for Music rows, 4323 to 4331, which differ in the Perform field
 * that gets the +1. The argument is the complete field name with its `_tra` ending, whereas
 * `trained` takes a bare skill name and appends that ending itself. For example,
 * `musical('representation_chant_tra')` hands `gives` an object with `representation_chant_tra: 1`
 * and the text pair on Knowledge (local). No `comp_de_classe` is set here, so unlike `trained`
 * this names no class skill, which agrees with the summaries of those rows.
 */
function musical(skill: BonusField) {
  // The brackets around `skill` make its value the property name; without them each row would
  // carry a field literally called "skill" and the chosen Perform bonus would be lost. The +2
  // holds only for art and music, so it is worded in `txtComp` instead of being entered as a
  // number like the unconditional +1. Its two strings must stay in the order English, then French,
  // as in the other text pairs, and a change to the wording or to the 2 reaches all nine rows,
  // whose summaries repeat the figure and need the same edit.
  return gives({
    [skill]: 1,
    txtComp: [
      'Knowledge (Local) - +2 (trait) about art and music',
      "Connaissances (folklore local) - +2 (trait) sur l'art et la musique",
    ],
  });
}

/** Traits of those who follow one deity. */
export const religionTraits: readonly PouvoirRow[] = [
  ...powers({ type: 'trait', type_de_trait: 'religieux', toujours_actif: true }, [
    {
      id: 4317,
      ...namesake('Child of Nature', 'Enfant de la nature', 'Knowledge (nature)', 'Connaissances (nature)'),
      ...gives({
        comp_de_classe: '26,',
        connaissances_nature_tra: 1,
        txtComp: [
          'Survival - +1 (trait) to find food and water',
          "Survie - +1 (trait) pour trouver de l'eau et de la nourriture",
        ],
      }),
      resume_EN: 'Gozreh: +1 on Knowledge (nature) checks, a class skill for you, and to find food and water.',
      resume_FR:
        'Gozreh : +1 aux tests de Connaissances (nature), compétence de classe pour vous, et pour trouver eau et nourriture.',
    },
    {
      id: 4318,
      ...namesake('Child of Nature', 'Enfant de la nature', 'Survival', 'Survie'),
      ...gives({
        comp_de_classe: '30,',
        connaissances_nature_tra: 1,
        txtComp: [
          'Survival - +1 (trait) to find food and water',
          "Survie - +1 (trait) pour trouver de l'eau et de la nourriture",
        ],
      }),
      resume_EN:
        'Gozreh: +1 on Knowledge (nature) checks and to find food and water; Survival is a class skill for you.',
      resume_FR:
        'Gozreh : +1 aux tests de Connaissances (nature) et pour trouver eau et nourriture ; Survie est une compétence de classe pour vous.',
    },
    {
      id: 4319,
      nom_EN: 'Demon Hunter',
      nom_FR: 'Chasseur de démons',
      ...gives({
        txtComp: [
          'Knowledge (Planes) - +3 (trait) about demons',
          'Connaissances (plans) - +3 (trait) au sujet des démons',
        ],
        txtJS: ['Mind-affecting powers of demons - +2 (trait)', 'Pouvoirs mentaux des démons - +2 (trait)'],
      }),
      resume_EN:
        'Asmodeus: +3 on Knowledge (planes) checks about demons, +2 on Will saves against their mental powers.',
      resume_FR:
        'Asmodéus : +3 aux tests de Connaissances (plans) sur les démons, +2 aux jets de Volonté contre leurs pouvoirs mentaux.',
    },
    {
      id: 4320,
      ...namesake('Divine Courtesan', 'Courtisane divine', 'Diplomacy', 'Diplomatie'),
      ...gives({
        comp_de_classe: '5,',
        psychologie_tra: 1,
        txtComp: [
          'Diplomacy - +1 (trait) to gather information',
          'Diplomatie - +1 (trait) pour recueillir des informations',
        ],
      }),
      resume_EN: 'Calistria: +1 on Sense Motive checks and to gather information; Diplomacy is a class skill for you.',
      resume_FR:
        'Calistria : +1 aux tests de Psychologie et pour recueillir des informations ; Diplomatie est une compétence de classe pour vous.',
    },
    {
      id: 4321,
      ...namesake('Divine Courtesan', 'Courtisane divine', 'Sense Motive', 'Psychologie'),
      ...gives({
        comp_de_classe: '17,',
        psychologie_tra: 1,
        txtComp: [
          'Diplomacy - +1 (trait) to gather information',
          'Diplomatie - +1 (trait) pour recueillir des informations',
        ],
      }),
      resume_EN: 'Calistria: +1 on Sense Motive checks, a class skill for you, and to gather information.',
      resume_FR:
        'Calistria : +1 aux tests de Psychologie, compétence de classe pour vous, et pour recueillir des informations.',
    },
    {
      id: 4322,
      nom_EN: 'Divine Warrior',
      nom_FR: 'Guerrier divin',
      ...gives({
        txtSorts: [
          'Divine spells - weapons that they enhance deal 1 more damage',
          "Sorts divins - les armes qu'ils améliorent infligent 1 point de dégâts de plus",
        ],
      }),
      resume_EN: 'Iomedae: weapons that your divine spells enhance deal 1 more damage.',
      resume_FR: 'Iomédae : les armes améliorées par vos sorts divins infligent 1 point de dégâts de plus.',
    },
    {
      id: 4323,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (act)', 'Représentation (scène)'),
      ...musical('representation_scene_tra'),
      resume_EN: 'Shelyn: +1 on Perform (act) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (scène) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4324,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (comedy)', 'Représentation (farce)'),
      ...musical('representation_farce_tra'),
      resume_EN: 'Shelyn: +1 on Perform (comedy) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (farce) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4325,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (dance)', 'Représentation (danse)'),
      ...musical('representation_danse_tra'),
      resume_EN: 'Shelyn: +1 on Perform (dance) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (danse) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4326,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (keyboard instruments)', 'Représentation (claviers)'),
      ...musical('representation_claviers_tra'),
      resume_EN:
        'Shelyn: +1 on Perform (keyboard instruments) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (claviers) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4327,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (oratory)', 'Représentation (déclamation)'),
      ...musical('representation_declamation_tra'),
      resume_EN: 'Shelyn: +1 on Perform (oratory) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (déclamation) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4328,
      ...namesake(
        'Ear for Music',
        'Oreille musicale',
        'Perform (percussion instruments)',
        'Représentation (percussions)',
      ),
      ...musical('representation_percussions_tra'),
      resume_EN:
        'Shelyn: +1 on Perform (percussion instruments) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (percussions) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4329,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (string instruments)', 'Représentation (cordes)'),
      ...musical('representation_cordes_tra'),
      resume_EN:
        'Shelyn: +1 on Perform (string instruments) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (cordes) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4330,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (wind instruments)', 'Représentation (vent)'),
      ...musical('representation_vent_tra'),
      resume_EN:
        'Shelyn: +1 on Perform (wind instruments) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (vent) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4331,
      ...namesake('Ear for Music', 'Oreille musicale', 'Perform (sing)', 'Représentation (chant)'),
      ...musical('representation_chant_tra'),
      resume_EN: 'Shelyn: +1 on Perform (sing) checks and +2 on Knowledge (local) checks about art and music.',
      resume_FR:
        "Shélyn : +1 aux tests de Représentation (chant) et +2 aux tests de Connaissances (folklore local) sur l'art et la musique.",
    },
    {
      id: 4332,
      nom_EN: 'Eyes and Ears of the City',
      nom_FR: 'Yeux et oreilles de la cité',
      ...trained(1, 'perception'),
      resume_EN: 'Abadar: +1 on Perception checks, a class skill for you.',
      resume_FR: 'Abadar : +1 aux tests de Perception, compétence de classe pour vous.',
    },
    {
      id: 4333,
      nom_EN: 'Flame of the Dawnflower',
      nom_FR: "Flamme de la Fleur de l'aube",
      resume_EN: 'Sarenrae: your critical hits with a scimitar deal 2 more fire damage.',
      resume_FR: 'Sarenrae : vos critiques au cimeterre infligent 2 points de dégâts de feu de plus.',
    },
    {
      id: 4334,
      nom_EN: 'Fortified Drinker',
      nom_FR: 'Buveur invétéré',
      ...gives({
        txtJS: [
          'Mind-affecting effects - +2 (trait) for 1 hour after an alcoholic drink',
          "Effets mentaux - +2 (trait) pendant 1 heure après un verre d'alcool",
        ],
      }),
      resume_EN: 'Cayden Cailean: +2 on saves against mind-affecting effects for an hour after a drink.',
      resume_FR:
        'Cayden Cailéan : +2 aux jets de sauvegarde contre les effets mentaux pendant une heure après un verre.',
    },
    {
      id: 4335,
      ...namesake(
        'Guardian of the Forge',
        'Gardien de la forge',
        'Knowledge (engineering)',
        'Connaissances (ingénierie)',
      ),
      ...trained(1, 'connaissances_ingenierie', 'connaissances_histoire'),
      resume_EN: 'Torag: +1 on Knowledge (engineering) and (history) checks; the former is a class skill for you.',
      resume_FR:
        'Torag : +1 aux tests de Connaissances (ingénierie) et (histoire) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4336,
      ...namesake('Guardian of the Forge', 'Gardien de la forge', 'Knowledge (history)', 'Connaissances (histoire)'),
      ...trained(1, 'connaissances_histoire', 'connaissances_ingenierie'),
      resume_EN: 'Torag: +1 on Knowledge (engineering) and (history) checks; the latter is a class skill for you.',
      resume_FR:
        'Torag : +1 aux tests de Connaissances (ingénierie) et (histoire) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4337,
      nom_EN: 'Magic is Life',
      nom_FR: "La magie, c'est la vie",
      ...gives({
        txtJS: [
          'Death effects - +2 (trait) while a spell affects you',
          'Effets de mort - +2 (trait) tant que vous êtes sous un sort',
        ],
        txtCA: [
          'Dying - you stabilize at once while a spell affects you',
          'Mourant - vous vous stabilisez aussitôt si vous êtes sous un sort',
        ],
      }),
      resume_EN: 'Nethys: while a spell affects you, +2 on saves against death effects, and you stabilize by yourself.',
      resume_FR:
        'Néthys : tant que vous êtes sous un sort, +2 aux jets de sauvegarde contre les effets de mort et stabilisation automatique.',
    },
    {
      id: 4338,
      nom_EN: 'Patient Optimist',
      nom_FR: 'Optimiste patient',
      ...gives({
        diplomatie_tra: 1,
        txtComp: [
          'Diplomacy - you can retry once to improve the attitude of an unfriendly or hostile creature',
          "Diplomatie - vous pouvez réessayer une fois d'améliorer l'attitude d'une créature inamicale ou hostile",
        ],
      }),
      resume_EN: 'Erastil: +1 on Diplomacy checks, with a second try on unfriendly creatures.',
      resume_FR: 'Érastil : +1 aux tests de Diplomatie, avec un second essai sur les créatures inamicales.',
    },
    {
      id: 4339,
      nom_EN: 'Starchild',
      nom_FR: 'Enfant des étoiles',
      ...gives({
        txtComp: [
          'Survival - +4 (trait) to avoid getting lost; you always know where north is',
          'Survie - +4 (trait) pour ne pas se perdre ; vous savez toujours où est le nord',
        ],
      }),
      resume_EN: 'Desna: +4 on Survival checks to avoid getting lost.',
      resume_FR: 'Desna : +4 aux tests de Survie pour ne pas se perdre.',
    },
    {
      id: 4340,
      nom_EN: 'Undead Slayer',
      nom_FR: 'Tueur de morts-vivants',
      ...gives({ txtComb: ['Undead - +1 (trait) weapon damage', 'Morts-vivants - +1 (trait) aux dégâts des armes'] }),
      resume_EN: 'Pharasma: +1 damage against undead.',
      resume_FR: 'Pharasma : +1 aux dégâts contre les morts-vivants.',
    },
    {
      id: 4341,
      nom_EN: 'Veteran of Battle',
      nom_FR: 'Vétéran des batailles',
      ...gives({
        initiative_trait: 1,
        txtComb: [
          'Surprise round - drawing a weapon is a free action',
          'Round de surprise - dégainer est une action libre',
        ],
      }),
      resume_EN: 'Gorum: +1 on initiative checks; you draw your weapon as a free action in a surprise round.',
      resume_FR: "Gorum : +1 aux tests d'initiative ; vous dégainez par une action libre lors d'un round de surprise.",
    },
    {
      id: 4342,
      nom_EN: 'Wisdom in the Flesh',
      nom_FR: 'Sagesse de la chair',
      trait_choix: true,
      resume_EN: 'Irori: one skill based on Strength, Constitution or Dexterity follows your Wisdom instead.',
      resume_FR: 'Irori : une compétence basée sur la Force, la Constitution ou la Dextérité dépend de votre Sagesse.',
    },
  ]),
];
