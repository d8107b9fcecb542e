import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import { attack, choices, daily, defence, features, meleeMode, onAttacks, powers } from '../features';

/** What magi gain by level, and the arcana that they choose. */
export const magusPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 62,
      nom_EN: 'Spell Combat',
      nom_FR: 'Combat magique',
      ...attack,
      ...meleeMode,
      resume_EN: 'You cast a spell with a free hand and make a full attack with a weapon in the other, at -2.',
      resume_FR: "Vous lancez un sort d'une main libre et portez une attaque à outrance de l'autre, à -2.",
    },
    { id: 7660, nom_EN: 'Medium Armor', nom_FR: 'Armure intermédiaire' },
    {
      id: 7661,
      nom_EN: 'Improved Spell Combat',
      nom_FR: 'Science du combat magique',
      ...attack,
      ...gives({
        txtSorts: [
          'Improved Spell Combat - +2 on concentration checks to cast defensively in spell combat',
          'Science du combat magique - +2 aux tests de concentration pour lancer un sort sur la défensive en combat magique',
        ],
      }),
    },
    { id: 7662, nom_EN: 'Fighter Training', nom_FR: 'Formation de combattant' },
    { id: 7664, nom_EN: 'Heavy Armor', nom_FR: 'Armure lourde' },
    told('txtCA', {
      id: 8309,
      nom_EN: 'Quarterstaff Defense',
      nom_FR: 'Défense au bâton',
      ...defence,
      resume_EN:
        'A quarterstaff in your hands gives a shield bonus equal to its enhancement bonus, and 3 more from level 13.',
      resume_FR:
        "Un bâton entre vos mains donne un bonus de bouclier égal à son bonus d'altération, et 3 de plus à partir du niveau 13.",
    }),
    told('txtSorts', {
      id: 7665,
      nom_EN: 'Greater Spell Combat',
      nom_FR: 'Combat magique supérieur',
      ...attack,

      evolution_de: '7661,',
      resume_EN:
        '+2 on concentration checks in spell combat, and the attack penalty that you take for them counts double.',
      resume_FR:
        "+2 aux tests de concentration en combat magique, et le malus d'attaque que vous prenez pour eux compte double.",
    }),
    {
      id: 7666,
      nom_EN: 'Counterstrike',
      nom_FR: 'Riposter',
      ...attack,
      ...gives({
        txtComb: [
          'Counterstrike - a foe within your reach that casts defensively provokes an attack of opportunity after the spell',
          "Riposter - un ennemi à votre portée qui lance un sort sur la défensive provoque une attaque d'opportunité après le sort",
        ],
      }),
    },
  ]),
  ...features('Sur', [
    {
      id: 63,
      nom_EN: 'Arcane Pool',
      nom_FR: 'Réserve magique',
      ...daily,
      ...onAttacks,
      resume_EN: 'For 1 point of your pool, a weapon gains an enhancement bonus or weapon abilities for a minute.',
      resume_FR:
        "Pour 1 point de votre réserve, une arme gagne un bonus d'altération ou des propriétés pendant une minute.",
    },
    {
      id: 7655,
      nom_EN: 'Spellstrike',
      nom_FR: 'Frappe magique',
      ...attack,
      ...gives({
        txtComb: [
          'Spellstrike - you can deliver a touch spell of your list with an attack of your weapon',
          'Frappe magique - vous pouvez délivrer un sort de contact de votre liste par une attaque de votre arme',
        ],
      }),
    },
    {
      id: 7657,
      nom_EN: 'Spell Recall',
      nom_FR: 'Souvenir magique',
      ...gives({
        txtSorts: [
          'Spell Recall - you can prepare a spell that you have cast anew, for as many points of your arcane pool as its level',
          'Souvenir magique - vous pouvez préparer à nouveau un sort lancé, pour autant de points de réserve magique que son niveau',
        ],
      }),
    },
    told('txtSorts', {
      id: 7659,
      nom_EN: 'Knowledge Pool',
      nom_FR: 'Réserve de connaissances',
      resume_EN: 'For 1 point of your pool each, you prepare magus spells that are not in your book.',
      resume_FR: 'Pour 1 point de réserve chacun, vous préparez des sorts de magus absents de votre grimoire.',
    }),
    told('txtSorts', {
      id: 7663,
      nom_EN: 'Improved Spell Recall',
      nom_FR: 'Science du souvenir magique',
      evolution_de: '7657,',
      resume_EN:
        'You prepare a spell that you have cast anew for half its level in pool points, or any spell of your book for its full level.',
      resume_FR:
        "Vous préparez à nouveau un sort lancé pour la moitié de son niveau en points de réserve, ou n'importe quel sort de votre grimoire pour son niveau entier.",
    }),
    told('txtSorts', {
      id: 7668,
      nom_EN: 'True Magus',
      nom_FR: 'Magus ultime',
      resume_EN:
        'In spell combat, you need no check to cast defensively, and gain +2 to the DC, against spell resistance or to hit when spell and weapon have one target.',
      resume_FR:
        "En combat magique, vous lancez sur la défensive sans test, et gagnez +2 au DD, contre la résistance à la magie ou à l'attaque quand le sort et l'arme ont la même cible.",
    }),
    {
      id: 7689,
      nom_EN: 'Spell Shield',
      nom_FR: 'Bouclier magique',
      ...defence,
      activation_utile: true,
      resume_EN: 'For 1 point of your pool, your Intelligence bonus is a shield bonus until the end of your next turn.',
      resume_FR:
        "Pour 1 point de réserve, votre bonus d'Intelligence devient un bonus de bouclier jusqu'à la fin de votre prochain tour.",
    },
    {
      id: 7699,
      nom_EN: 'Arcane Accuracy',
      nom_FR: 'Précision des arcanes',
      activation_utile: true,
      resume_EN: 'For 1 point of your pool, your Intelligence bonus is added to attack rolls for your turn.',
      resume_FR: "Pour 1 point de réserve, votre bonus d'Intelligence s'ajoute à vos attaques pendant votre tour.",
    },
    {
      id: 8214,
      nom_EN: 'Staff Weapon',
      nom_FR: 'Bâton-arme',
      ...attack,
      ...gives({
        txtComb: [
          'Staff Weapon - a magic staff in your hands also counts as a quarterstaff with an enhancement bonus',
          "Bâton-arme - un bâton magique entre vos mains compte aussi comme un bâton de combat avec un bonus d'altération",
        ],
      }),
    },
    {
      id: 8215,
      nom_EN: 'Staff Master',
      nom_FR: 'Maître du bâton',
      ...gives({
        txtSorts: [
          'Staff Master - you can recharge magic staves with your arcane pool',
          'Maître du bâton - vous pouvez recharger les bâtons magiques avec votre réserve magique',
        ],
      }),
    },
  ]),
  ...choices('Sur', [
    { id: 7656, nom_EN: 'Magus Arcana', nom_FR: 'Arcane de magus', particularite: true },
    { id: 7667, nom_EN: 'Greater Spell Access', nom_FR: 'Accès aux sorts supérieur', particularite: true },
  ]),
  ...choices('Ext', [{ id: 7658, nom_EN: 'Bonus Feats', nom_FR: 'Dons supplémentaires' }]),
  ...powers({ type: 'arcane', typ_ExtSurMag: 'Sur', toujours_actif: true, ...granting('7656,') }, [
    told('txtComb', {
      id: 7669,
      nom_EN: 'Hasted Assault',
      nom_FR: 'Assaut accéléré',
      niv_min_typ: 9,
      resume_EN: 'For 1 point of your pool, a swift action hastes you for as many rounds as your Intelligence bonus.',
      resume_FR:
        "Pour 1 point de réserve, une action rapide vous donne rapidité pendant autant de rounds que votre bonus d'Intelligence.",
    }),
    told('txtCA', {
      id: 7670,
      nom_EN: 'Spell Shield',
      nom_FR: 'Bouclier magique',
      resume_EN:
        'For 1 point of your pool, an immediate action makes your Intelligence bonus a shield bonus until the end of your next turn.',
      resume_FR:
        "Pour 1 point de réserve, une action immédiate fait de votre bonus d'Intelligence un bonus de bouclier jusqu'à la fin de votre prochain tour.",
    }),
    told('txtSorts', {
      id: 7672,
      nom_EN: 'Close Range',
      nom_FR: 'Courte portée',
      resume_EN: 'You can deliver rays by spellstrike.',
      resume_FR: 'Vous pouvez délivrer des rayons par frappe magique.',
    }),
    told('txtComb', {
      id: 7675,
      nom_EN: 'Critical Strike',
      nom_FR: 'Frappe critique',
      ...daily,

      niv_min_typ: 12,
      resume_EN: 'Once per day, a critical hit lets you cast a touch spell at that foe as a swift action.',
      resume_FR:
        'Une fois par jour, un critique vous laisse lancer un sort de contact sur cet ennemi par une action rapide.',
    }),
    told('txtComb', {
      id: 7676,
      nom_EN: 'Dispelling Strike',
      nom_FR: 'Frappe dissipatrice',
      niv_min_typ: 9,
      resume_EN: 'Your next hit within a minute dispels a spell of a level up to the pool points that you spent.',
      resume_FR:
        "Votre prochain coup dans la minute dissipe un sort d'un niveau au plus égal aux points de réserve dépensés.",
    }),
    told('txtSorts', {
      id: 7677,
      nom_EN: 'Quickened Magic',
      nom_FR: 'Magie accélérée',
      niv_min_typ: 15,
      resume_EN: 'Once per day, you cast a spell as a swift action.',
      resume_FR: 'Une fois par jour, vous lancez un sort par une action rapide.',
      ...daily,
    }),
    told('txtSorts', {
      id: 7678,
      nom_EN: 'Empowered Magic',
      nom_FR: 'Magie étendue',
      niv_min_typ: 6,
      resume_EN: 'Once per day, you cast a spell with half as much effect again.',
      resume_FR: 'Une fois par jour, vous lancez un sort dont les effets augmentent de moitié.',
      ...daily,
    }),
    told('txtSorts', {
      id: 7679,
      nom_EN: 'Maximized Magic',
      nom_FR: 'Magie quintessenciée',
      niv_min_typ: 12,
      resume_EN: 'Once per day, you cast a spell with its full effect.',
      resume_FR: 'Une fois par jour, vous lancez un sort à son effet maximal.',
      ...daily,
    }),
    told('txtSorts', {
      id: 7680,
      nom_EN: 'Silent Magic',
      nom_FR: 'Magie silencieuse',
      resume_EN: 'Once per day, you cast a spell without a sound.',
      resume_FR: 'Une fois par jour, vous lancez un sort sans un bruit.',
      ...daily,
    }),
    told('txtSorts', {
      id: 7684,
      nom_EN: 'Still Magic',
      nom_FR: 'Magie statique',
      resume_EN: 'Once per day, you cast a spell without a gesture.',
      resume_FR: 'Une fois par jour, vous lancez un sort sans un geste.',
      ...daily,
    }),
    told('txtComb', {
      id: 7685,
      nom_EN: 'Arcane Accuracy',
      nom_FR: 'Précision des arcanes',
      resume_EN: 'For 1 point of your pool, a swift action adds your Intelligence bonus to attack rolls for your turn.',
      resume_FR:
        "Pour 1 point de réserve, une action rapide ajoute votre bonus d'Intelligence à vos attaques pendant votre tour.",
    }),
    told('txtJS', {
      id: 7686,
      nom_EN: 'Reflection',
      nom_FR: 'Reflet',
      niv_min_typ: 15,
      resume_EN: 'As an immediate action, you turn back a spell of a level up to the pool points that you spend.',
      resume_FR:
        "Par une action immédiate, vous renvoyez un sort d'un niveau au plus égal aux points de réserve dépensés.",
    }),
    {
      id: 7687,
      nom_EN: 'Pool Strike',
      nom_FR: 'Frappe de la réserve',
      resume_EN: 'Your strike carries a charge of energy.',
      resume_FR: "Votre frappe porte une charge d'énergie.",
    },
    told('txtSorts', {
      id: 7688,
      nom_EN: 'Wand Wielder',
      nom_FR: 'Manieur de baguette',
      resume_EN: 'You can use a wand in spell combat.',
      resume_FR: 'Vous pouvez utiliser une baguette en combat magique.',
    }),
  ]),
  ...powers({ type: 'arcane', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('7656,') }, [
    told('txtSorts', {
      id: 7671,
      nom_EN: 'Concentrate',
      nom_FR: 'Concentration',
      ...daily,
      resume_EN: 'Once per day, you reroll a concentration check at +4.',
      resume_FR: 'Une fois par jour, vous relancez un test de concentration à +4.',
    }),
    told('txtSorts', {
      id: 7673,
      nom_EN: 'Broad Study',
      nom_FR: 'Études diversifiées',
      conditions: 'nlsan:19//',
      cond_EN: 'Another spellcasting class',
      cond_FR: 'Une autre classe de lanceur de sorts',
      resume_EN: 'You use spells of another class in spell combat.',
      resume_FR: "Vous utilisez les sorts d'une autre classe en combat magique.",
      niv_min_typ: 6,
    }),
    {
      id: 7674,
      nom_EN: 'Familiar',
      nom_FR: 'Familier',
      resume_EN: 'You have a familiar.',
      resume_FR: 'Vous avez un familier.',
    },
    {
      id: 7681,
      nom_EN: 'Maneuver Mastery [Bull Rush]',
      nom_FR: 'Maître des manœuvres [Bousculade]',
      resume_EN: 'You bull rush like a fighter of your level.',
      resume_FR: 'Vous bousculez comme un guerrier de votre niveau.',
    },
    {
      id: 7682,
      nom_EN: 'Wand Mastery',
      nom_FR: 'Maîtrise des baguettes',
      resume_EN: 'Your Intelligence sets the DC of your wands.',
      resume_FR: 'Votre Intelligence fixe le DD de vos baguettes.',
    },
    {
      id: 7683,
      nom_EN: 'Spell Blending',
      nom_FR: 'Mélange des sorts',
      resume_EN: "You learn spells from the wizard's list.",
      resume_FR: 'Vous apprenez des sorts de la liste du magicien.',
    },
    {
      id: 7690,
      nom_EN: 'Maneuver Mastery [Trip]',
      nom_FR: 'Maître des manœuvres [Croc-en-jambe]',
      resume_EN: 'You trip like a fighter of your level.',
      resume_FR: 'Vous faites des crocs-en-jambe comme un guerrier de votre niveau.',
    },
    {
      id: 7691,
      nom_EN: 'Maneuver Mastery [Disarm]',
      nom_FR: 'Maître des manœuvres [Désarmement]',
      resume_EN: 'You disarm like a fighter of your level.',
      resume_FR: 'Vous désarmez comme un guerrier de votre niveau.',
    },
    {
      id: 7692,
      nom_EN: 'Maneuver Mastery [Sunder]',
      nom_FR: 'Maître des manœuvres [Destruction]',
      resume_EN: 'You sunder like a fighter of your level.',
      resume_FR: 'Vous détruisez les armes comme un guerrier de votre niveau.',
    },
    {
      id: 7693,
      nom_EN: 'Maneuver Mastery [Drag]',
      nom_FR: 'Maître des manœuvres [Entraînement]',
      resume_EN: 'You drag like a fighter of your level.',
      resume_FR: 'Vous entraînez vos ennemis comme un guerrier de votre niveau.',
    },
    {
      id: 7694,
      nom_EN: 'Maneuver Mastery [Grapple]',
      nom_FR: 'Maître des manœuvres [Lutte]',
      resume_EN: 'You grapple like a fighter of your level.',
      resume_FR: 'Vous luttez comme un guerrier de votre niveau.',
    },
    {
      id: 7695,
      nom_EN: 'Maneuver Mastery [Steal]',
      nom_FR: 'Maître des manœuvres [Subtilisation]',
      resume_EN: 'You steal like a fighter of your level.',
      resume_FR: 'Vous subtilisez comme un guerrier de votre niveau.',
    },
    {
      id: 7696,
      nom_EN: 'Maneuver Mastery [Overrun]',
      nom_FR: 'Maître des manœuvres [Renversement]',
      resume_EN: 'You overrun like a fighter of your level.',
      resume_FR: 'Vous renversez comme un guerrier de votre niveau.',
    },
    {
      id: 7697,
      nom_EN: 'Maneuver Mastery [Reposition]',
      nom_FR: 'Maître des manœuvres [Repositionnement]',
      resume_EN: 'You reposition like a fighter of your level.',
      resume_FR: 'Vous repositionnez comme un guerrier de votre niveau.',
    },
    {
      id: 7698,
      nom_EN: 'Maneuver Mastery [Dirty Trick]',
      nom_FR: 'Maître des manœuvres [Sale coup]',
      resume_EN: 'You use dirty tricks like a fighter of your level.',
      resume_FR: 'Vous portez des sales coups comme un guerrier de votre niveau.',
    },
  ]),
];
