import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting } from '../effects';
import { effects, features, namesake, powers } from '../features';

/** What players switch on for a while: manners of attack, and what feats do in play. */
export const featEffects: readonly PouvoirRow[] = [
  ...powers({ type: 'option de combat', option_de_combat: true, odc_tableau_des_armes: true, odc_CC: true }, [
    {
      id: 5001,
      nom_EN: 'Charge',
      nom_FR: 'Charge',
      activation_utile: true,
      resume_EN: 'You move up to twice your speed in a straight line and attack once: +2 to hit, -2 to AC.',
      resume_FR:
        "Vous parcourez jusqu'au double de votre vitesse en ligne droite et attaquez une fois : +2 pour toucher, -2 à la CA.",
    },
    {
      id: 5002,
      nom_EN: 'Mounted Charge',
      nom_FR: 'Charge montée',
      activation_utile: true,
      resume_EN: 'Your mount charges and you strike with it: +2 to hit, -2 to AC, and double damage with a lance.',
      resume_FR:
        "Votre monture charge et vous frappez avec elle : +2 pour toucher, -2 à la CA, et dégâts doublés à la lance d'arçon.",
    },
  ]),
  ...effects(
    'Nat',
    [
      {
        id: 5403,
        nom_EN: 'Mounted Shield',
        nom_FR: 'Bouclier pour la monture',
        resume_EN: 'For the mount: it gains the shield bonus of its rider.',
        resume_FR: 'Pour la monture : elle gagne le bonus de bouclier de son cavalier.',
      },
      {
        id: 5505,
        excused: { idleSwitch: 'It doubles what Augment Summoning gives a summoned creature.' },
        nom_EN: 'Spell Perfection',
        nom_FR: 'Perfection magique',
        resume_EN: 'The bonuses that your feats give to your perfected spell are doubled.',
        resume_FR: 'Les bonus que vos dons donnent à votre sort de prédilection sont doublés.',
      },
      {
        id: 7576,
        nom_EN: 'Andoren Falconry',
        nom_FR: 'Fauconnerie andorane',
        variable_a_entrer: 'faucAnd',
        resume_EN: 'For the bird of prey: +1 to AC, +1 on attack rolls or +2 on Will saves.',
        resume_FR: "Pour le rapace : +1 à la CA, +1 aux jets d'attaque ou +2 aux jets de Volonté.",
      },
      {
        id: 7806,
        nom_EN: 'Defending Eidolon',
        nom_FR: 'Eidolon protecteur',
        resume_EN: 'The summoner gains as much AC as its eidolon loses on attack rolls.',
        resume_FR: "Le conjurateur gagne à la CA ce que son eidolon perd aux jets d'attaque.",
      },
      {
        id: 7861,
        nom_EN: 'Judgment Surge',
        nom_FR: 'Jugement renforcé',
        resume_EN: 'Your judgments work as if you were three levels higher.',
        resume_FR: 'Vos jugements agissent comme si vous aviez trois niveaux de plus.',
      },
      {
        id: 7875,
        nom_EN: 'Ember Strike',
        nom_FR: 'Frappe de braise',
        resume_EN: 'Your weapons deal 1 more point of fire damage.',
        resume_FR: 'Vos armes infligent 1 point de dégâts de feu de plus.',
      },
    ],
    { type: 'activeDon' },
  ),
  ...effects(
    'Sur',
    [
      {
        id: 5395,
        nom_EN: 'Arcane Blast',
        nom_FR: 'Attaque profane',
        resume_EN: 'You turn a spell into a ray: 2d6 damage, +1d6 per spell level.',
        resume_FR: 'Vous changez un sort en rayon : 2d6 dégâts, +1d6 par niveau du sort.',
      },
      {
        id: 7898,
        excused: { idleSwitch: 'It lends the power of a bloodline that was entered, or takes it from its sorcerer.' },
        nom_EN: 'Sanguine Elixir',
        nom_FR: 'Élixir sanguin',
        variable_a_entrer: 'sangElix',
        resume_EN: 'Whoever drinks the elixir gains a bloodline power, which its maker loses meanwhile.',
        resume_FR: "Qui boit l'élixir gagne un pouvoir de lignage, que son créateur perd entre-temps.",
      },
    ],
    { type: 'activeDon' },
  ),
  ...effects(
    'Mag',
    [
      {
        id: 7577,
        nom_EN: 'Eye of the Arclord',
        nom_FR: "Œil de l'archiseigneur",
        resume_EN: 'A third eye gives you darkvision 60 ft and detects magic.',
        resume_FR: 'Un troisième œil vous donne la vision dans le noir à 18 m et détecte la magie.',
        ...gives({
          vis_noi: 60,
          txtComp: [
            'Perception - +8 to notice invisible creatures',
            'Perception - +8 pour remarquer les créatures invisibles',
          ],
          txtSorts: ['Divinations - +1 caster level', 'Divinations - +1 au NLS'],
        }),
      },
    ],
    {
      type: 'activeDon',
    },
  ),
  // What a summoner's feats give to the creatures that it calls
  ...features(
    'Sur',
    [
      {
        id: 7796,
        ...namesake('Moonlight Summons', 'Convocation lunaire', 'Summoned Creature', 'Créature convoquée'),
        ...gives({
          imm_confusion: true,
          imm_sommeil: true,
          txtComb: [
            'DR - your natural weapons count as silver',
            "RD - vos armes naturelles comptent comme de l'argent",
          ],
        }),
      },
      {
        id: 7797,
        ...namesake('Starlight Summons', 'Convocation stellaire', 'Summoned Creature', 'Créature convoquée'),
        ...granting(
          '1344,',
          gives({
            txtComb: [
              'DR - your natural weapons count as cold iron',
              'RD - vos armes naturelles comptent comme du fer froid',
            ],
            txtComp: [
              'Perception and Stealth - +5 in dim light or darkness',
              "Perception et Discrétion - +5 dans la pénombre ou l'obscurité",
            ],
          }),
        ),
      },
      {
        id: 7798,
        ...namesake('Sunlight Summons', 'Convocations solaires', 'Summoned Creature', 'Créature convoquée'),
        ...gives({
          imm_aveuglement: true,
          txtComb: ['DR - your natural weapons count as magic', 'RD - vos armes naturelles comptent comme magiques'],
        }),
      },
    ],
    { type: 'pouvoir de monstre', electif_sup: false },
  ),
];
