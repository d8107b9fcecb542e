import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, namesake, powers } from '../features';
import { trained } from './trained';

/** Traits of those who grew up in one kind of land, or in one country. */
export const regionalTraits: readonly PouvoirRow[] = [
  ...powers({ type: 'trait', type_de_trait: 'regional', toujours_actif: true }, [
    {
      id: 4304,
      nom_EN: 'Desert Child',
      nom_FR: 'Enfant du désert',
      ...gives({
        txtJS: [
          'Effects of heat - +4 (trait) ## Fire effects - +1 (trait)',
          'Effets de la chaleur - +4 (trait) ## Effets de feu - +1 (trait)',
        ],
      }),
      resume_EN: '+4 on saves against heat, +1 against fire effects.',
      resume_FR: '+4 aux jets de sauvegarde contre la chaleur, +1 contre les effets de feu.',
    },
    {
      id: 4305,
      nom_EN: 'Highlander',
      nom_FR: 'Habitant des hautes terres',
      ...gives({
        discretion_tra: 1,
        comp_de_classe: '20,',
        txtComp: [
          'Stealth - another +1 (trait) in hilly or rocky areas',
          'Discrétion - encore +1 (trait) dans les zones vallonnées ou rocheuses',
        ],
      }),
      resume_EN: '+1 on Stealth checks, +2 among hills and rocks; it is a class skill for you.',
      resume_FR:
        "+1 aux tests de Discrétion, +2 parmi les collines et les rochers ; c'est une compétence de classe pour vous.",
    },
    {
      id: 4306,
      nom_EN: 'Log Roller',
      nom_FR: 'Draveur',
      ...gives({ acrobaties_tra: 1, croc_en_jambe_DMD: 1 }),
      resume_EN: '+1 on Acrobatics checks and to your CMD against trips.',
      resume_FR: "+1 aux tests d'Acrobaties et au DMD contre les crocs-en-jambe.",
    },
    {
      id: 4307,
      ...namesake('Militia Veteran', 'Vétéran de la milice', 'Profession (soldier)', 'Profession (soldat)'),
      ...trained(1, 'profession_soldat'),
      resume_EN: '+1 on Profession (soldier) checks, a class skill for you.',
      resume_FR: '+1 aux tests de Profession (soldat), compétence de classe pour vous.',
    },
    {
      id: 4308,
      ...namesake('Militia Veteran', 'Vétéran de la milice', 'Ride', 'Équitation'),
      ...trained(1, 'equitation'),
      resume_EN: '+1 on Ride checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Équitation, compétence de classe pour vous.",
    },
    {
      id: 4309,
      ...namesake('Militia Veteran', 'Vétéran de la milice', 'Survival', 'Survie'),
      ...trained(1, 'survie'),
      resume_EN: '+1 on Survival checks, a class skill for you.',
      resume_FR: '+1 aux tests de Survie, compétence de classe pour vous.',
    },
    {
      id: 4310,
      nom_EN: 'River Rat',
      nom_FR: 'Rat de rivière',
      ...trained(1, 'natation'),
      resume_EN: '+1 on Swim checks, a class skill for you, and +1 damage with daggers.',
      resume_FR: '+1 aux tests de Natation, compétence de classe pour vous, et +1 aux dégâts à la dague.',
    },
    {
      id: 4311,
      ...namesake('Savanna Child', 'Enfant de la savane', 'Handle Animal', 'Dressage'),
      ...trained(1, 'dressage'),
      resume_EN: '+1 on Handle Animal checks, a class skill for you.',
      resume_FR: '+1 aux tests de Dressage, compétence de classe pour vous.',
    },
    {
      id: 4312,
      ...namesake('Savanna Child', 'Enfant de la savane', 'Knowledge (nature)', 'Connaissances (nature)'),
      ...trained(1, 'connaissances_nature'),
      resume_EN: '+1 on Knowledge (nature) checks, a class skill for you.',
      resume_FR: '+1 aux tests de Connaissances (nature), compétence de classe pour vous.',
    },
    {
      id: 4313,
      ...namesake('Savanna Child', 'Enfant de la savane', 'Ride', 'Équitation'),
      ...trained(1, 'equitation'),
      resume_EN: '+1 on Ride checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Équitation, compétence de classe pour vous.",
    },
    {
      id: 4314,
      ...namesake('Vagabond Child', 'Enfant vagabond', 'Disable Device', 'Sabotage'),
      ...trained(1, 'sabotage'),
      resume_EN: '+1 on Disable Device checks, a class skill for you.',
      resume_FR: '+1 aux tests de Sabotage, compétence de classe pour vous.',
    },
    {
      id: 4315,
      ...namesake('Vagabond Child', 'Enfant vagabond', 'Escape Artist', 'Évasion'),
      ...trained(1, 'evasion'),
      resume_EN: '+1 on Escape Artist checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Évasion, compétence de classe pour vous.",
    },
    {
      id: 4316,
      ...namesake('Vagabond Child', 'Enfant vagabond', 'Sleight of Hand', 'Escamotage'),
      ...trained(1, 'escamotage'),
      resume_EN: '+1 on Sleight of Hand checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Escamotage, compétence de classe pour vous.",
    },
    {
      id: 7294,
      nom_EN: "Winter's Soul",
      nom_FR: "Âme de l'hiver",
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use ray of frost once per day.',
      resume_FR: 'Vous lancez rayon de givre une fois par jour.',
    },
    {
      id: 7298,
      nom_EN: 'Secret of the Impossible Kingdom',
      nom_FR: 'Secret du royaume impossible',
      trait_choix: true,
      resume_EN: 'You cast one spell of your choice as if one level higher.',
      resume_FR: 'Vous lancez un sort de votre choix comme avec un niveau de plus.',
    },
    {
      id: 7300,
      ...namesake('Pesh Addict', 'Accro au pesh', 'Bluff', 'Bluff'),
      ...trained(1, 'bluff', 'connaissances_folklore_local', 'psychologie'),
      resume_EN:
        'You start with half your gold; +1 on Bluff, Knowledge (local) and Sense Motive checks, and Bluff is a class skill for you.',
      resume_FR:
        'Vous commencez avec la moitié de votre or ; +1 en Bluff, Connaissances (folklore local) et Psychologie, et Bluff est pour vous une compétence de classe.',
    },
    {
      id: 7303,
      ...namesake('Pesh Addict', 'Accro au pesh', 'Knowledge (local)', 'Connaissances (folklore local)'),
      ...trained(1, 'connaissances_folklore_local', 'bluff', 'psychologie'),
      resume_EN:
        'You start with half your gold; +1 on Bluff, Knowledge (local) and Sense Motive checks, and Knowledge (local) is a class skill for you.',
      resume_FR:
        'Vous commencez avec la moitié de votre or ; +1 en Bluff, Connaissances (folklore local) et Psychologie, et Connaissances (folklore local) est pour vous une compétence de classe.',
    },
    {
      id: 7304,
      ...namesake('Pesh Addict', 'Accro au pesh', 'Sense Motive', 'Psychologie'),
      ...trained(1, 'psychologie', 'bluff', 'connaissances_folklore_local'),
      resume_EN:
        'You start with half your gold; +1 on Bluff, Knowledge (local) and Sense Motive checks, and Sense Motive is a class skill for you.',
      resume_FR:
        'Vous commencez avec la moitié de votre or ; +1 en Bluff, Connaissances (folklore local) et Psychologie, et Psychologie est pour vous une compétence de classe.',
    },
    {
      id: 7301,
      nom_EN: 'Iadaran Illusionist',
      nom_FR: 'Illusionniste de Iadara',
      ...gives({
        txtJS: [
          'Disbelieving illusions - +1 (trait) on Will saves',
          'Illusions à percer - +1 (trait) aux jets de Volonté',
        ],
      }),
      resume_EN: 'You cast illusions as if one level higher; +1 on Will saves to disbelieve them.',
      resume_FR: 'Vous lancez les illusions comme avec un niveau de plus ; +1 aux jets de Volonté pour les percer.',
    },
    {
      id: 7311,
      nom_EN: 'Superstitious',
      nom_FR: 'Superstitieux',
      resume_EN: 'As long as you cast no arcane spells, +1 on saves against them.',
      resume_FR: 'Tant que vous ne lancez pas de sorts profanes, +1 aux jets de sauvegarde contre eux.',
    },
    {
      id: 7325,
      nom_EN: 'Nidalese Shadowcaster',
      nom_FR: 'Incantateur des ombres nidalais',
      trait_choix: true,
      resume_EN: 'You cast one shadow spell of your choice as if one level higher.',
      resume_FR: "Vous lancez un sort d'ombre de votre choix comme avec un niveau de plus.",
    },
    {
      id: 7331,
      nom_EN: 'Technic Tinkerer',
      nom_FR: 'Bricoleur technique',
      ...daily,
      trait_choix: true,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can cast one cantrip of your choice once per day.',
      resume_FR: 'Vous lancez un tour de magie de votre choix une fois par jour.',
    },
    {
      id: 7349,
      nom_EN: 'Sargavan Guard',
      nom_FR: 'Garde sargavien',
      resume_EN: 'The check penalty of your armor is reduced by 1.',
      resume_FR: "Le malus d'armure aux tests est réduit de 1.",
    },
    {
      id: 7358,
      nom_EN: 'Wealthy Dabbler',
      nom_FR: 'Dilettante aisé',
      ...daily,
      trait_choix: true,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can cast two cantrips of your choice once per day each.',
      resume_FR: 'Vous lancez deux tours de magie de votre choix une fois par jour chacun.',
    },
    {
      id: 7361,
      nom_EN: 'Superstitious Ward',
      nom_FR: 'Protection superstitieuse',
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use disrupt undead once per day.',
      resume_FR: 'Vous lancez destruction de mort-vivant une fois par jour.',
    },
    {
      id: 7362,
      nom_EN: 'Ustalavic Noble',
      nom_FR: 'Noble ustalavien',
      ...gives({ diplomatie_tra: 1, connaissances_noblesse_tra: 1 }),
      resume_EN: 'You start with 100 more gold pieces; +1 on Diplomacy and Knowledge (nobility) checks.',
      resume_FR:
        "Vous commencez avec 100 pièces d'or de plus ; +1 aux tests de Diplomatie et de Connaissances (noblesse).",
    },
    {
      id: 7364,
      nom_EN: 'Varisian Wanderer',
      nom_FR: 'Vagabond varisien',
      trait_choix: true,
      resume_EN: '+1 on checks with one skill of your choice, a class skill for you.',
      resume_FR: "+1 aux tests d'une compétence de votre choix, compétence de classe pour vous.",
    },
  ]),
];
