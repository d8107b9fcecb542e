import type { PouvoirRow } from '../../../../model/pouvoir';
import { always, gives, told } from '../../effects';
import { attack, choices, defence, effects, features } from '../../features';

/** What barbarians gain by level, and what their archetypes put in its place. */
export const barbarianFeatures: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 2,
      nom_EN: 'Fast Movement',
      nom_FR: 'Déplacement accéléré',
      ...always({ VD_aut: 10 }, 'VD_aut'),
    },
    {
      id: 3,
      nom_EN: 'Rage',
      nom_FR: 'Rage de berserker',
      activation_utile: true,
      attaque_spe: true,
      utilisations_quotidiennes: true,
      ...gives(
        {
          txtComp: [
            'When raging - no skill based on Intelligence, Dexterity or Charisma except Acrobatics, Fly, Intimidate and Ride',
            "En rage - aucune compétence basée sur l'Intelligence, la Dextérité ou le Charisme, sauf Acrobaties, Équitation, Intimidation et Vol",
          ],
          force_mor: 4,
          constitution_mor: 4,
          CA_aut: -2,
          JS_Vol_mor: 2,
        },
        'force_mor',
        'constitution_mor',
        'JS_Vol_mor',
        'odorat',
      ),
      affecte:
        'force_mor,constitution_mor,JS_Vol_mor,odorat,tout,txtComp_FR,txtComp_EN,force_mor,constitution_mor,CA_aut,JS_Vol_mor,',
      resume_EN:
        'You gain Strength, Constitution and a bonus on Will saves, and lose 2 points of AC. Afterwards you are fatigued.',
      resume_FR:
        'Vous gagnez de la Force, de la Constitution et un bonus de Volonté, et perdez 2 points de CA. Vous êtes fatigué ensuite.',
    },
    { id: 1215, nom_EN: 'Damage Reduction', nom_FR: 'Réduction des dégâts', ...defence },
    { id: 1216, nom_EN: 'Greater Rage', nom_FR: 'Rage de grand berserker' },
    {
      id: 1217,
      nom_EN: 'Indomitable Will',
      nom_FR: 'Volonté indomptable',
      ...defence,
      ...gives({
        txtJS: [
          'When raging - +4 on Will saves against enchantments',
          'En rage - +4 aux jets de Volonté contre les enchantements',
        ],
      }),
    },
    {
      id: 1218,
      nom_EN: 'Tireless Rage',
      nom_FR: 'Rage sans fatigue',
      ...gives({
        txtComb: ['Rage - you are not fatigued when it ends', "Rage - vous n'êtes pas fatigué quand elle s'achève"],
      }),
    },
    { id: 1219, nom_EN: 'Mighty Rage', nom_FR: 'Rage de maître berserker', evolution_de: '1216,' },
    { id: 1248, nom_EN: 'Naked Courage', nom_FR: 'Courage à nu', ...defence },
    { id: 1249, nom_EN: 'Natural Toughness', nom_FR: 'Résistance naturelle', ...defence },
    {
      id: 1250,
      nom_EN: 'Raging Drunk',
      nom_FR: 'Ivresse enragée',
      ...gives({
        txtComb: [
          'When raging - drinking a potion or alcohol is a move action',
          "En rage - boire une potion ou de l'alcool est une action de mouvement",
        ],
      }),
    },
    { id: 1251, nom_EN: 'Destructive', nom_FR: 'Destructeur' },
    { id: 1252, nom_EN: 'Battle Scavenger', nom_FR: 'Récupérateur de guerre' },
    { id: 1253, nom_EN: 'Elemental Fury', nom_FR: 'Fureur élémentaire', ...attack },
    told('txtComb', {
      id: 1254,
      nom_EN: 'Fast Rider',
      nom_FR: 'Cavalier rapide',
      resume_EN: 'Your mount is 10 feet faster.',
      resume_FR: 'Votre monture est plus rapide de 3 m.',
    }),
    { id: 1255, nom_EN: 'Bestial Mount', nom_FR: 'Monture bestiale' },
    {
      id: 1256,
      nom_EN: 'Invulnerability',
      nom_FR: 'Invulnérabilité',
      ...always(
        {
          txtRes: ['DR - doubled against nonlethal damage', 'RD - doublée contre les dégâts non-létaux'],
        },
        'RD_tout',
      ),
    },
    {
      id: 1258,
      nom_EN: 'Extreme Endurance (cold)',
      nom_FR: 'Endurance extrême (froid)',
      resume_EN: 'You are at ease in cold climates, as under endure elements.',
      resume_FR: "Vous êtes à l'aise dans les climats froids, comme sous endurance aux énergies destructives.",
      ...always(
        {
          txtRes: [
            'Cold climate - you are as comfortable as under endure elements',
            "Climat froid - vous êtes aussi à l'aise que sous l'effet d'endurance aux énergies destructives",
          ],
        },
        'res_froid',
      ),
    },
    { id: 1259, nom_EN: 'Skilled Thrower', nom_FR: 'Lanceur habile' },
    told('txtMan', {
      id: 1260,
      nom_EN: 'Savage Grapple',
      nom_FR: 'Lutte sauvage',
      resume_EN: 'Grappling you always provokes an attack of opportunity, and being grappled hinders you less.',
      resume_FR:
        "Tenter de vous agripper provoque toujours une attaque d'opportunité, et être agrippé vous gêne moins.",
    }),
    told('txtMan', {
      id: 1262,
      nom_EN: 'Savage Grapple, Improved',
      nom_FR: 'Lutte sauvage supérieure',
      evolution_de: '1260,',
      resume_EN:
        'Grappling you always provokes an attack of opportunity, being grappled does not hinder you, and you count as one size larger for it.',
      resume_FR:
        "Tenter de vous agripper provoque toujours une attaque d'opportunité, être agrippé ne vous gêne pas, et vous comptez pour cela comme ayant une taille de plus.",
    }),
    {
      id: 1263,
      nom_EN: 'Sixth Sense',
      nom_FR: 'Sixième sens',
      ...always({}, 'initiative_aut', 'txtCA'),
    },
    {
      id: 1264,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      ...always({}, 'vis_noc', 'vis_noi', 'odorat', 'per_av', 'vis_av'),
    },
  ]),
  ...choices('Ext', [
    {
      id: 1211,
      nom_EN: 'Rage Powers',
      nom_FR: 'Pouvoirs de rage',
      attaque_spe: true,
    },
    {
      id: 1257,
      nom_EN: 'Extreme Endurance (hot)',
      nom_FR: 'Endurance extrême (chaud)',
      resume_EN: 'You are at ease in hot climates, as under endure elements.',
      resume_FR: "Vous êtes à l'aise dans les climats chauds, comme sous endurance aux énergies destructives.",
      particularite: true,
      ...always(
        {
          txtRes: [
            'Hot climate - you are as comfortable as under endure elements',
            "Climat chaud - vous êtes aussi à l'aise que sous l'effet d'endurance aux énergies destructives",
          ],
        },
        'res_feu',
      ),
    },
    { id: 1261, nom_EN: 'Pit Fighter', nom_FR: 'Guerrier de la fosse', toujours_actif: true },
  ]),
  ...effects('Ext', [
    {
      id: 6110,
      nom_EN: 'Mounted Fury',
      nom_FR: 'Furie montée',
      type: 'activeDon',
      activation_utile: false,
      toujours_actif: true,
      resume_EN: 'The mount of a mounted fury is faster, and later stronger while its rider rages.',
      resume_FR: "La monture d'une furie montée est plus rapide, puis plus forte quand son cavalier est en rage.",
    },
  ]),
];
