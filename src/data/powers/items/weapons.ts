import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { limited, magic, onDemand, onWeapon } from './item-rows';

/** What weapons with a name of their own do. */
export const weaponPowers: readonly PouvoirRow[] = [
  ...onWeapon('Dist', [
    {
      id: 1556,
      nom_EN: 'Sworn Enemy of the Oathbow',
      nom_FR: "Ennemi juré de l'arc du long serment",
      resume_EN: 'Against the sworn enemy the bow is +5, deals +2d6 damage and has a x4 critical.',
      resume_FR: "Contre l'ennemi juré, l'arc est +5, inflige +2d6 points de dégâts et a un critique x4.",
    },
    {
      id: 1557,
      nom_EN: 'Non Sworn Enemy of the Oathbow',
      nom_FR: "Autre ennemi que celui de l'arc du long serment",
      resume_EN: 'While an enemy is sworn, the bow is only masterwork against all others.',
      resume_FR: "Tant qu'un ennemi est désigné, l'arc n'est qu'une arme de maître contre les autres.",
    },
  ]),
  ...onDemand([
    {
      id: 1558,
      nom_EN: 'Oathbow (enemy sworn)',
      nom_FR: 'Arc du long serment (ennemi désigné)',
      resume_EN: 'You have sworn to slay an enemy: -1 on attacks with every other weapon.',
      resume_FR: "Vous avez juré d'abattre un ennemi : -1 aux attaques avec toute autre arme.",
    },
    {
      id: 1628,
      nom_EN: 'Holy Avenger (SR)',
      nom_FR: 'Épée de justice (RM)',
      resume_EN: "Spell resistance beside a paladin who wields the sword: enter 5 + the paladin's level.",
      resume_FR: "Résistance à la magie près d'un paladin qui manie l'épée : entrez 5 + son niveau.",
      variable_a_entrer: 'var',
      ...gives({}, 'RM'),
    },
  ]),
  ...magic([
    {
      id: 1623,
      nom_EN: "Assassin's Dagger",
      nom_FR: "Dague d'assassin",
      ...gives({}, 'txtComb'),
    },
    {
      id: 1624,
      nom_EN: 'Luck Blade',
      nom_FR: 'Épée de bonne fortune',
      ...limited({
        JS_cha: 1,
        txtComb: [
          'Luck Blade - 1/day, you can reroll a roll that you just made ## Luck Blade - each charge is a wish',
          'Épée de bonne fortune - 1/j, vous pouvez relancer un jet que vous venez de faire ## Épée de bonne fortune - chaque charge est un souhait',
        ],
      }),
    },
    { id: 1625, nom_EN: 'Mace of Terror', nom_FR: "Masse d'épouvante", ...gives({ pou_mag: '13///3j_2489d16,' }) },
    {
      id: 1626,
      nom_EN: 'Shatterspike',
      nom_FR: 'Brise-arme',
      ...gives({
        txtComb: [
          'Shatterspike - with Improved Sunder, +4 on sunder attempts against weapons',
          "Brise-arme - avec Destruction d'arme supérieure, +4 aux tentatives de destruction contre les armes",
        ],
      }),
    },
    {
      id: 1627,
      nom_EN: 'Holy Avenger',
      nom_FR: 'Épée de justice',
      ...gives({}, 'RM', 'txtComb'),
    },
    {
      id: 1629,
      nom_EN: 'Nine Lives Stealer',
      nom_FR: 'Épée aux neuf vies',
      ...gives({
        txtComb: [
          'Nine Lives Stealer - good wielders gain 2 negative levels',
          'Épée aux neuf vies - un porteur bon subit 2 niveaux négatifs',
        ],
      }),
    },
    {
      id: 1630,
      nom_EN: 'Sun Blade',
      nom_FR: 'Épée radieuse',
      ...gives({
        txtComb: [
          'Sun Blade - once a day, it sheds bright light for 10 rounds',
          'Épée radieuse - une fois par jour, elle émet une vive lumière pendant 10 rounds',
        ],
      }),
    },
    {
      id: 1631,
      nom_EN: 'Frost Brand',
      nom_FR: 'Épée de givre',
      ...gives({
        res_feu: 10,
        txtComb: [
          'Frost Brand - puts out fires; a check of 1d20 + 14 dispels lasting fire spells',
          'Épée de givre - éteint les feux ; un test de 1d20 + 14 dissipe les sorts de feu persistants',
        ],
      }),
    },
    {
      id: 1632,
      nom_EN: 'Trident of Fish Command',
      nom_FR: 'Trident de domination aquatique',
      ...gives({
        pou_mag: '7///v_2335,///3j_3152d16,',
        txtComb: [
          'Trident of Fish Command - it charms aquatic animals only',
          'Trident de domination aquatique - il ne charme que les animaux aquatiques',
        ],
      }),
    },
    {
      id: 1633,
      nom_EN: 'Trident of Warning',
      nom_FR: "Trident d'alerte sous-marine",
      ...gives({
        txtComb: [
          'Underwater - you sense hostile hunters within 680 ft',
          "Sous l'eau - vous percevez les prédateurs hostiles à 204 m",
        ],
      }),
    },
    told('txtComb', {
      id: 6942,
      nom_EN: 'Beaststrike Club',
      nom_FR: 'Gourdin bestial',
      resume_EN: "Strikes like the natural weapon you choose; 1/day, a druid's wild shape can be spent to enchant it.",
      resume_FR:
        "Frappe comme l'arme naturelle de votre choix ; 1/j, un druide peut dépenser une forme animale pour l'enchanter.",
      ...limited({}),
    }),
    told('txtComb', {
      id: 6949,
      nom_EN: 'Undercutting Axe',
      nom_FR: 'Hache affaiblissante',
      resume_EN:
        '+2 (enhancement) and +2d6 damage against giants; its ray takes 11 Strength (Fortitude DC 16 for half).',
      resume_FR:
        '+2 (altération) et +2d6 points de dégâts contre les géants ; son rayon retire 11 points de Force (Vigueur DD 16 pour moitié).',
      ...gives({ pou_mag: '10///1j_1161d16m1091,' }),
    }),
    told('txtComb', {
      id: 6950,
      nom_EN: 'Spirit Blade',
      nom_FR: 'Lame spirituelle',
      resume_EN: '1/day, dispel magic on a creature that it hits.',
      resume_FR: "1/j, dissipation de la magie sur une créature qu'elle touche.",
      ...limited({}),
    }),
    told('txtComb', {
      id: 9010,
      nom_EN: 'Javelin of Lightning',
      nom_FR: 'Javeline de foudre',
      resume_EN: 'Thrown, it becomes a lightning bolt (5d6, Reflex DC 14) and is used up.',
      resume_FR: 'Lancée, elle devient un éclair (5d6, Réflexes DD 14) et disparaît.',
    }),
    told('txtComb', {
      id: 9011,
      nom_EN: 'Dagger of Doubling',
      nom_FR: 'Dague jumelle',
      resume_EN: 'As a swift action, a copy of it appears in your free hand.',
      resume_FR: 'Par une action rapide, un double apparaît dans votre main libre.',
    }),
  ]),
];
