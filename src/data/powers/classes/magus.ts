import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting } from '../effects';
import { attack, choices, daily, defence, features, meleeMode, onMelee, powers } from '../features';

/** What magi gain by level, and the arcana that they choose. */
export const magusPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 62, nom_EN: 'Spell Combat', nom_FR: 'Combat magique', ...attack, ...meleeMode },
    { id: 7660, nom_EN: 'Medium Armor', nom_FR: 'Armure intermédiaire' },
    {
      id: 7661,
      nom_EN: 'Improved Spell Combat',
      nom_FR: 'Combat magique amélioré',
      ...attack,
      ...gives({
        txtSorts: [
          'Improved Spell Combat - +2 on concentration checks to cast defensively in spell combat',
          'Combat magique amélioré - +2 aux tests de concentration pour lancer un sort sur la défensive en combat magique',
        ],
      }),
    },
    { id: 7662, nom_EN: 'Fighter Training', nom_FR: 'Entraînement de guerrier' },
    { id: 7664, nom_EN: 'Heavy Armor', nom_FR: 'Armure lourde' },
    {
      id: 7665,
      nom_EN: 'Greater Spell Combat',
      nom_FR: 'Combat magique supérieur',
      ...attack,
      ...gives({
        txtSorts: [
          'Greater Spell Combat - +4 on concentration checks to cast defensively in spell combat',
          'Combat magique supérieur - +4 aux tests de concentration pour lancer un sort sur la défensive en combat magique',
        ],
      }),
    },
    {
      id: 7666,
      nom_EN: 'Counterstrike',
      nom_FR: 'Contre-frappe',
      ...attack,
      ...gives({
        txtComb: [
          'Counterstrike - a foe within your reach that casts defensively provokes an attack of opportunity after the spell',
          "Contre-frappe - un ennemi à votre portée qui lance un sort sur la défensive provoque une attaque d'opportunité après le sort",
        ],
      }),
    },
  ]),
  ...features('Sur', [
    { id: 63, nom_EN: 'Arcane Pool', nom_FR: 'Réserve arcanique', ...daily, ...onMelee },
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
      nom_FR: 'Rappel de sort',
      ...gives({
        txtSorts: [
          'Spell Recall - you can prepare a spell that you have cast anew, for as many points of your arcane pool as its level',
          'Rappel de sort - vous pouvez préparer à nouveau un sort lancé, pour autant de points de réserve arcanique que son niveau',
        ],
      }),
    },
    { id: 7659, nom_EN: 'Knowledge Pool', nom_FR: 'Réserve de connaissances' },
    {
      id: 7663,
      nom_EN: 'Improved Spell Recall',
      nom_FR: 'Rappel de sort amélioré',
      ...gives({
        txtSorts: [
          'Improved Spell Recall - recalling a spell costs half as many points, and for its full cost you can prepare another one of that level',
          'Rappel de sort amélioré - rappeler un sort coûte moitié moins de points, et au coût normal vous pouvez en préparer un autre du même niveau',
        ],
      }),
    },
    {
      id: 7668,
      nom_EN: 'True Magus',
      nom_FR: 'Magus véritable',
      ...gives({
        txtSorts: [
          'True Magus - you need no concentration checks in spell combat',
          "Magus véritable - vous n'avez pas besoin de tests de concentration en combat magique",
        ],
      }),
    },
    { id: 7689, nom_EN: 'Spell Shield', nom_FR: 'Bouclier magique', ...defence, activation_utile: true },
    { id: 7699, nom_EN: 'Arcane Accuracy', nom_FR: 'Précision des arcanes', activation_utile: true },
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
          'Maître du bâton - vous pouvez recharger les bâtons magiques avec votre réserve arcanique',
        ],
      }),
    },
  ]),
  ...choices('Sur', [
    { id: 7656, nom_EN: 'Magus Arcana', nom_FR: 'Arcane de magus', particularite: true },
    { id: 7667, nom_EN: 'Greater Spell Access', nom_FR: 'Accès aux sorts supérieur' },
  ]),
  ...choices('Ext', [{ id: 7658, nom_EN: 'Bonus Feats', nom_FR: 'Dons supplémentaires' }]),
  ...powers({ type: 'arcane', typ_ExtSurMag: 'Sur', toujours_actif: true, ...granting('7656,') }, [
    {
      id: 7669,
      nom_EN: 'Hasted Assault',
      nom_FR: 'Assaut accéléré',
      resume_EN: 'You hasten yourself for a few rounds.',
      resume_FR: 'Vous vous accélérez pendant quelques rounds.',
    },
    {
      id: 7670,
      nom_EN: 'Spell Shield',
      nom_FR: 'Bouclier magique',
      resume_EN: 'A shield of magic protects you for a round.',
      resume_FR: 'Un bouclier de magie vous protège pendant un round.',
    },
    {
      id: 7672,
      nom_EN: 'Close Range',
      nom_FR: 'Courte portée',
      resume_EN: 'You can deliver rays by spellstrike.',
      resume_FR: 'Vous pouvez délivrer des rayons par frappe magique.',
    },
    {
      id: 7675,
      nom_EN: 'Critical Strike',
      nom_FR: 'Frappe critique',
      ...daily,
      resume_EN: 'Once per day, a critical hit delivers a spell at no cost.',
      resume_FR: 'Une fois par jour, un critique délivre un sort sans effort.',
    },
    {
      id: 7676,
      nom_EN: 'Dispelling Strike',
      nom_FR: 'Frappe dissipatrice',
      resume_EN: 'Your strike dispels magic.',
      resume_FR: 'Votre frappe dissipe la magie.',
    },
    {
      id: 7677,
      nom_EN: 'Quickened Magic',
      nom_FR: 'Magie accélérée',
      niv_min_typ: 15,
      resume_EN: 'Once per day, you cast a spell as a swift action.',
      resume_FR: 'Une fois par jour, vous lancez un sort par une action rapide.',
    },
    {
      id: 7678,
      nom_EN: 'Empowered Magic',
      nom_FR: 'Magie étendue',
      niv_min_typ: 6,
      resume_EN: 'Once per day, you cast a spell with half as much effect again.',
      resume_FR: 'Une fois par jour, vous lancez un sort dont les effets augmentent de moitié.',
    },
    {
      id: 7679,
      nom_EN: 'Maximized Magic',
      nom_FR: 'Magie quintessenciée',
      niv_min_typ: 12,
      conditions: 'pou:7678,//',
      resume_EN: 'Once per day, you cast a spell with its full effect.',
      resume_FR: 'Une fois par jour, vous lancez un sort à son effet maximal.',
    },
    {
      id: 7680,
      nom_EN: 'Silent Magic',
      nom_FR: 'Magie silencieuse',
      resume_EN: 'Once per day, you cast a spell without a sound.',
      resume_FR: 'Une fois par jour, vous lancez un sort sans un bruit.',
    },
    {
      id: 7684,
      nom_EN: 'Still Magic',
      nom_FR: 'Magie statique',
      resume_EN: 'Once per day, you cast a spell without a gesture.',
      resume_FR: 'Une fois par jour, vous lancez un sort sans un geste.',
    },
    {
      id: 7685,
      nom_EN: 'Arcane Accuracy',
      nom_FR: 'Précision des arcanes',
      resume_EN: 'Your Intelligence guides your attacks for a round.',
      resume_FR: 'Votre Intelligence guide vos attaques pendant un round.',
    },
    {
      id: 7686,
      nom_EN: 'Reflection',
      nom_FR: 'Reflet',
      niv_min_typ: 15,
      resume_EN: 'You throw back spells aimed at you.',
      resume_FR: 'Vous renvoyez les sorts qui vous visent.',
    },
    {
      id: 7687,
      nom_EN: 'Pool Strike',
      nom_FR: 'Frappe de la réserve',
      resume_EN: 'Your strike carries a charge of energy.',
      resume_FR: "Votre frappe porte une charge d'énergie.",
    },
    {
      id: 7688,
      nom_EN: 'Wand Wielder',
      nom_FR: 'Manieur de baguette',
      resume_EN: 'You can use a wand in spell combat.',
      resume_FR: 'Vous pouvez utiliser une baguette en combat magique.',
    },
  ]),
  ...powers({ type: 'arcane', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('7656,') }, [
    {
      id: 7671,
      nom_EN: 'Concentrate',
      nom_FR: 'Concentration',
      ...daily,
      resume_EN: 'Once per day, you reroll a concentration check.',
      resume_FR: 'Une fois par jour, vous relancez un test de concentration.',
    },
    {
      id: 7673,
      nom_EN: 'Broad Study',
      nom_FR: 'Études diversifiées',
      resume_EN: 'You use spells of another class in spell combat.',
      resume_FR: "Vous utilisez les sorts d'une autre classe en combat magique.",
    },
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
      nom_FR: 'Maîtrise des manœuvres [Bousculade]',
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
      nom_FR: 'Maîtrise des manœuvres [Croc-en-jambe]',
      resume_EN: 'You trip like a fighter of your level.',
      resume_FR: 'Vous faites des crocs-en-jambe comme un guerrier de votre niveau.',
    },
    {
      id: 7691,
      nom_EN: 'Maneuver Mastery [Disarm]',
      nom_FR: 'Maîtrise des manœuvres [Désarmement]',
      resume_EN: 'You disarm like a fighter of your level.',
      resume_FR: 'Vous désarmez comme un guerrier de votre niveau.',
    },
    {
      id: 7692,
      nom_EN: 'Maneuver Mastery [Sunder]',
      nom_FR: 'Maîtrise des manœuvres [Destruction]',
      resume_EN: 'You sunder like a fighter of your level.',
      resume_FR: 'Vous détruisez les armes comme un guerrier de votre niveau.',
    },
    {
      id: 7693,
      nom_EN: 'Maneuver Mastery [Drag]',
      nom_FR: 'Maîtrise des manœuvres [Entraînement]',
      resume_EN: 'You drag like a fighter of your level.',
      resume_FR: 'Vous entraînez vos ennemis comme un guerrier de votre niveau.',
    },
    {
      id: 7694,
      nom_EN: 'Maneuver Mastery [Grapple]',
      nom_FR: 'Maîtrise des manœuvres [Lutte]',
      resume_EN: 'You grapple like a fighter of your level.',
      resume_FR: 'Vous luttez comme un guerrier de votre niveau.',
    },
    {
      id: 7695,
      nom_EN: 'Maneuver Mastery [Steal]',
      nom_FR: 'Maîtrise des manœuvres [Subtilisation]',
      resume_EN: 'You steal like a fighter of your level.',
      resume_FR: 'Vous subtilisez comme un guerrier de votre niveau.',
    },
    {
      id: 7696,
      nom_EN: 'Maneuver Mastery [Overrun]',
      nom_FR: 'Maîtrise des manœuvres [Renversement]',
      resume_EN: 'You overrun like a fighter of your level.',
      resume_FR: 'Vous renversez comme un guerrier de votre niveau.',
    },
    {
      id: 7697,
      nom_EN: 'Maneuver Mastery [Reposition]',
      nom_FR: 'Maîtrise des manœuvres [Repositionnement]',
      resume_EN: 'You reposition like a fighter of your level.',
      resume_FR: 'Vous repositionnez comme un guerrier de votre niveau.',
    },
    {
      id: 7698,
      nom_EN: 'Maneuver Mastery [Dirty Trick]',
      nom_FR: 'Maîtrise des manœuvres [Sale coup]',
      resume_EN: 'You use dirty tricks like a fighter of your level.',
      resume_FR: 'Vous portez des sales coups comme un guerrier de votre niveau.',
    },
  ]),
];
