import type { PouvoirRow } from '../../../model/pouvoir';
import { firearms, gunTrainingWith } from '../../firearms';
import { gives, granting, told } from '../effects';
import { attack, daily, defence, features, namesake, powers } from '../features';

/** What gunslingers gain by level. */
export const gunslingerPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 8144,
      nom_EN: 'Deeds',
      nom_FR: 'Exploits',
    },
    {
      id: 8145,
      ...namesake('Grit', 'Audace', 'gunslinger', 'pistolier'),
      ...daily,
      ...gives({
        txtComb: [
          'Grit - you regain 1 point with a critical hit or a killing blow of a firearm',
          "Audace - vous récupérez 1 point avec un coup critique ou un coup mortel d'une arme à feu",
        ],
      }),
    },
    { id: 8147, nom_EN: 'Nimble', nom_FR: 'Dérobade', ...defence, ...gives({}, 'CA_esq') },
    told('txtComb', {
      id: 8148,
      nom_EN: 'Gun Training',
      nom_FR: 'Entraînement aux armes à feu',
      ...attack,
      pouvoir_de_classe_achoix: true,
      resume_EN:
        'With the firearms that you have chosen, your Dexterity modifier is added to damage, and a broken one misfires less often.',
      resume_FR:
        "Avec les armes à feu choisies, votre modificateur de Dextérité s'ajoute aux dégâts, et une arme brisée fait moins souvent long feu.",
      base_de_deroulement: true,
    }),
    {
      id: 8149,
      nom_EN: 'True Grit',
      nom_FR: 'Audace absolue',
      ...gives({
        txtComb: [
          'True Grit - two of your deeds cost one grit point less',
          "Audace absolue - deux de vos exploits coûtent un point d'audace de moins",
        ],
      }),
    },
  ]),
  ...features('Nat', [
    told('txtComp', {
      id: 8146,
      nom_EN: 'Gunsmith',
      nom_FR: 'Armurier',
      ...granting('4489,'),
      resume_EN:
        'You can make and repair firearms and their ammunition; your first firearm, a battered one, costs nothing.',
      resume_FR:
        'Vous pouvez fabriquer et réparer les armes à feu et leurs munitions ; votre première arme à feu, usée, ne coûte rien.',
    }),
  ]),
  // Deeds, which the sheet lists in one line
  ...powers({ typ_ExtSurMag: 'Ext', toujours_actif: true }, [
    told('txtComb', {
      id: 8330,
      nom_EN: 'Deadeye',
      nom_FR: 'Œil de lynx',
      resume_EN: 'You attack touch AC beyond the first range increment, for 1 grit point per further increment.',
      resume_FR:
        "Vous attaquez la CA de contact au-delà du premier facteur de portée, pour 1 point d'audace par facteur supplémentaire.",
    }),
    told('txtCA', {
      id: 8331,
      nom_EN: "Gunslinger's Dodge",
      nom_FR: 'Esquive du pistolier',
      resume_EN: 'For 1 grit point, you step 5 feet for +2 to AC against a ranged attack, or drop prone for +4.',
      resume_FR:
        "Pour 1 point d'audace, vous vous déplacez de 1,5 m pour +2 à la CA contre une attaque à distance, ou vous jetez à terre pour +4.",
    }),
    told('txtComb', {
      id: 8332,
      nom_EN: 'Quick Clear',
      nom_FR: 'Désenrayage',
      resume_EN:
        'While you have grit, a standard action mends a firearm that misfired; for 1 point, a move action does.',
      resume_FR:
        "Tant qu'il vous reste de l'audace, une action simple répare une arme qui a fait long feu ; pour 1 point, une action de mouvement suffit.",
    }),
    told('txtComb', {
      id: 8333,
      nom_EN: 'Gunslinger Initiative',
      nom_FR: 'Initiative du pistolier',
      resume_EN:
        'While you have grit, you have +2 on initiative, and with Quick Draw you draw a firearm as you roll it.',
      resume_FR:
        "Tant qu'il vous reste de l'audace, vous avez +2 à l'initiative, et avec Arme en main vous dégainez en la lançant.",
    }),
    told('txtComb', {
      id: 8334,
      nom_EN: 'Pistol-Whip',
      nom_FR: 'Coup de crosse',
      resume_EN:
        'For 1 grit point, a standard action strikes with a firearm for 1d6 damage, 1d10 if two-handed, and can knock prone.',
      resume_FR:
        "Pour 1 point d'audace, une action simple frappe d'une arme à feu pour 1d6 dégâts, 1d10 à deux mains, et peut faire tomber.",
    }),
    told('txtComb', {
      id: 8335,
      nom_EN: 'Utility Shot',
      nom_FR: 'Tir utilitaire',
      resume_EN:
        'While you have grit, you can shoot a lock open, knock an object away or stop bleeding with a hot barrel.',
      resume_FR:
        "Tant qu'il vous reste de l'audace, vous pouvez faire sauter une serrure, repousser un objet ou cautériser une plaie avec le canon.",
    }),
    told('txtComb', {
      id: 8336,
      nom_EN: 'Dead Shot',
      nom_FR: 'Tir concentré',
      resume_EN:
        'For 1 grit point, all your attack rolls of a round go into one shot, which deals its dice once for each hit.',
      resume_FR:
        "Pour 1 point d'audace, tous vos jets d'attaque du round vont dans un seul tir, qui inflige ses dés une fois par jet réussi.",
    }),
    told('txtComb', {
      id: 8337,
      nom_EN: 'Startling Shot',
      nom_FR: 'Tir déstabilisant',
      resume_EN:
        'While you have grit, a shot that misses on purpose leaves a creature flat-footed until its next turn.',
      resume_FR:
        "Tant qu'il vous reste de l'audace, un tir volontairement manqué prend une créature au dépourvu jusqu'à son prochain tour.",
    }),
    told('txtComb', {
      id: 8338,
      nom_EN: 'Targeting',
      nom_FR: 'Tir ciblé',
      resume_EN:
        'For 1 grit point and a full round, you hit the arms (disarmed), head (confused), legs (prone), torso (19-20) or wings (falling).',
      resume_FR:
        "Pour 1 point d'audace et un round entier, vous visez les bras (désarmé), la tête (confus), les jambes (à terre), le torse (19-20) ou les ailes (chute).",
    }),
    told('txtComb', {
      id: 8339,
      nom_EN: 'Bleeding Wound',
      nom_FR: 'Blessure sanglante',
      resume_EN:
        'For 1 grit point, a hit causes bleed equal to your Dexterity modifier; for 2, a bleed of 1 point of a physical ability.',
      resume_FR:
        "Pour 1 point d'audace, un tir fait saigner de votre modificateur de Dextérité ; pour 2, d'un point d'une caractéristique physique.",
    }),
    told('txtComb', {
      id: 8340,
      nom_EN: 'Expert Loading',
      nom_FR: 'Chargement expert',
      resume_EN: 'For 1 grit point, a broken firearm that misfires does not explode.',
      resume_FR: "Pour 1 point d'audace, une arme brisée qui fait long feu n'explose pas.",
    }),
    told('txtComb', {
      id: 8341,
      nom_EN: 'Lightning Reload',
      nom_FR: 'Rechargement éclair',
      resume_EN: 'While you have grit, you reload one barrel as a swift action once per round.',
      resume_FR: "Tant qu'il vous reste de l'audace, vous rechargez un canon par une action rapide une fois par round.",
    }),
    told('txtJS', {
      id: 8342,
      nom_EN: 'Evasive',
      nom_FR: 'Esquive audacieuse',
      resume_EN: 'While you have grit, you have evasion and the improved uncanny dodge of a rogue of your level.',
      resume_FR:
        "Tant qu'il vous reste de l'audace, vous avez l'esquive totale et l'esquive instinctive supérieure d'un roublard de votre niveau.",
    }),
    told('txtComb', {
      id: 8343,
      nom_EN: 'Menacing Shot',
      nom_FR: 'Tir menaçant',
      resume_EN:
        'For 1 grit point, a shot into the air affects all living creatures within 30 feet as fear does (Will negates).',
      resume_FR:
        "Pour 1 point d'audace, un tir en l'air agit comme terreur sur tous les êtres vivants à 9 m ou moins (Volonté annule).",
    }),
    told('txtJS', {
      id: 8344,
      nom_EN: "Slinger's Luck",
      nom_FR: 'Chance du pistolier',
      resume_EN: 'You reroll a save for 2 grit points, or a skill check for 1.',
      resume_FR: "Vous relancez un jet de sauvegarde pour 2 points d'audace, ou un test de compétence pour 1.",
    }),
    told('txtCA', {
      id: 8345,
      nom_EN: 'Cheat Death',
      nom_FR: 'Tromper la mort',
      resume_EN: 'For all your grit, a blow that would fell you leaves you at 1 hit point.',
      resume_FR: 'Pour toute votre audace, un coup qui devrait vous abattre vous laisse à 1 point de vie.',
    }),
    told('txtComb', {
      id: 8346,
      nom_EN: "Death's Shot",
      nom_FR: 'Tir fatal',
      resume_EN: 'For 1 grit point, a critical hit kills (Fortitude negates).',
      resume_FR: "Pour 1 point d'audace, un coup critique tue (Vigueur annule).",
    }),
    told('txtComb', {
      id: 8347,
      nom_EN: 'Stunning Shot',
      nom_FR: 'Tir étourdissant',
      resume_EN: 'For 2 grit points, a hit stuns for 1 round (Fortitude negates).',
      resume_FR: "Pour 2 points d'audace, un tir réussi étourdit 1 round (Vigueur annule).",
    }),
  ]),
  ...powers(
    { typ_ExtSurMag: 'Ext', toujours_actif: true, deroule_sur_pouId: 8148 },
    firearms.map(({ id, nom_EN, nom_FR }) => ({
      id: gunTrainingWith(id),
      ...namesake('Gun Training', 'Entraînement aux armes à feu', nom_EN, nom_FR),
    })),
  ),
];
