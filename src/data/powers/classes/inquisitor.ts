import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, choices, daily, defence, effects, features, namesake, onAttacks } from '../features';

/** What inquisitors gain by level. */
export const inquisitorPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 50, nom_EN: 'Domain', nom_FR: 'Domaine' }]),
  ...features('Sur', [
    { id: 51, nom_EN: 'Judgment', nom_FR: 'Jugement', ...attack, ...daily },
    told('txtComb', {
      id: 5008,
      nom_EN: 'Judgment [Smiting]',
      nom_FR: 'Jugement [Châtiment]',
      activation_utile: true,
      resume_EN: 'Your weapons count as magic, later as aligned and as adamantine.',
      resume_FR: 'Vos armes comptent comme magiques, puis comme alignées et en adamantium.',
    }),
    {
      id: 5009,
      nom_EN: 'Judgment [Destruction]',
      nom_FR: 'Jugement [Destruction]',
      activation_utile: true,
      resume_EN: 'A sacred bonus on weapon damage.',
      resume_FR: 'Un bonus sacré aux dégâts des armes.',
    },
    {
      id: 5010,
      nom_EN: 'Judgment [Healing]',
      nom_FR: 'Jugement [Guérison]',
      activation_utile: true,
      resume_EN: 'You have fast healing.',
      resume_FR: 'Vous avez une guérison accélérée.',
    },
    {
      id: 5011,
      nom_EN: 'Judgment [Justice]',
      nom_FR: 'Jugement [Justice]',
      activation_utile: true,
      resume_EN: 'A sacred bonus on attack rolls, doubled from level 10 to confirm critical hits.',
      resume_FR: "Un bonus sacré à l'attaque, doublé dès le niveau 10 pour confirmer les critiques.",
    },
    {
      id: 5012,
      nom_EN: 'Judgment [Piercing]',
      nom_FR: 'Jugement [Pénétrant]',
      activation_utile: true,
      resume_EN: 'A sacred bonus on concentration checks and against spell resistance.',
      resume_FR: 'Un bonus sacré en concentration et contre la résistance à la magie.',
    },
    {
      id: 5013,
      nom_EN: 'Judgment [Protection]',
      nom_FR: 'Jugement [Protection]',
      activation_utile: true,
      resume_EN: 'A sacred bonus to AC, doubled from level 10 against the confirmation of critical hits.',
      resume_FR: 'Un bonus sacré à la CA, doublé dès le niveau 10 contre la confirmation des critiques.',
    },
    {
      id: 5014,
      nom_EN: 'Judgment [Purity]',
      nom_FR: 'Jugement [Pureté]',
      activation_utile: true,
      resume_EN: 'A sacred bonus on saves, doubled from level 10 against curses, diseases and poisons.',
      resume_FR:
        'Un bonus sacré aux sauvegardes, doublé dès le niveau 10 contre les malédictions, les maladies et les poisons.',
    },
    {
      id: 5015,
      nom_EN: 'Judgment [Resiliency]',
      nom_FR: 'Jugement [Résilience]',
      activation_utile: true,
      variable_a_entrer: 'aliC',
      resume_EN: 'Damage reduction against all but magic, from level 10 against all but an opposed alignment.',
      resume_FR: 'Une réduction des dégâts que seule la magie ignore, puis dès le niveau 10 seul un alignement opposé.',
    },
    {
      id: 5016,
      nom_EN: 'Judgment [Resistance]',
      nom_FR: 'Jugement [Résistance]',
      activation_utile: true,
      variable_a_entrer: 'ele',
      resume_EN: 'Resistance to the energy chosen.',
      resume_FR: "Une résistance à l'énergie choisie.",
    },
    { id: 5017, nom_EN: 'Second Judgment', nom_FR: 'Second jugement' },
    { id: 5018, nom_EN: 'Third Judgment', nom_FR: 'Troisième jugement' },
    {
      id: 5023,
      nom_EN: 'Bane',
      nom_FR: 'Tueur',
      ...attack,
      ...daily,
      ...onAttacks,
      resume_EN: 'Your weapon is the bane of one type of creature: +2 to hit and 2d6 more damage, 4d6 from level 12.',
      resume_FR:
        "Votre arme est tueuse d'un type de créature : +2 pour toucher et 2d6 dégâts de plus, 4d6 dès le niveau 12.",
    },
    { id: 5026, nom_EN: 'Bane, Greater', nom_FR: 'Tueur supérieur' },
    told('txtComb', {
      id: 5029,
      nom_EN: 'True Judgment',
      nom_FR: 'Jugement véritable',
      ...attack,
      resume_EN:
        'During a judgment, one attack within 30 feet kills its target (Fortitude negates); you can try again after 1d4 rounds.',
      resume_FR:
        'Pendant un jugement, une attaque à 9 m ou moins tue sa cible (Vigueur annule) ; vous pouvez recommencer après 1d4 rounds.',
    }),
    told('txtComb', {
      id: 5303,
      nom_EN: "Judgment [Witch's Bane]",
      nom_FR: 'Jugement [Fléau des sorcières]',
      activation_utile: true,
      resume_EN:
        'Arcane casters within 30 feet take -2 to AC against you and on saves against your spells, and the DCs of their spells are 2 lower.',
      resume_FR:
        'Les lanceurs de sorts profanes à 9 m ou moins subissent -2 à la CA contre vous et aux sauvegardes contre vos sorts, et le DD de leurs sorts baisse de 2.',
    }),
    { id: 5304, nom_EN: "Witch's Bane", nom_FR: 'Fléau des sorcières' },
  ]),
  ...features('Ext', [
    { id: 52, nom_EN: 'Stern Gaze', nom_FR: 'Regard sévère' },
    { id: 53, nom_EN: 'Monster Lore', nom_FR: 'Connaissance des monstres' },
    { id: 5019, nom_EN: 'Cunning Initiative', nom_FR: 'Initiative rusée' },
    {
      id: 5021,
      nom_EN: 'Solo Tactics',
      nom_FR: 'Tactique solitaire',
      ...gives({
        txtComb: [
          'Solo Tactics - your allies count as if they had your teamwork feats when these feats help you',
          "Tactique solitaire - vos alliés comptent comme s'ils avaient vos dons d'équipe quand ces dons vous aident",
        ],
      }),
    },
    {
      id: 5022,
      ...namesake('Teamwork Feat', 'Don de travail en équipe', 'inquisitor, change', 'inquisiteur, changement'),
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'donEq',
      resume_EN: 'You exchange your latest teamwork feat for another one.',
      resume_FR: "Vous échangez votre dernier don d'équipe contre un autre.",
    },
    {
      id: 5025,
      nom_EN: 'Stalwart',
      nom_FR: 'Vaillant',
      ...defence,
      ...gives({
        txtJS: [
          'Stalwart - a Fortitude or Will save that would halve an effect avoids it altogether, but not in heavy armor',
          "Vaillant - un jet de Vigueur ou de Volonté qui réduirait un effet l'annule entièrement, sauf en armure lourde",
        ],
      }),
    },
    {
      id: 5027,
      nom_EN: 'Exploit Weakness',
      nom_FR: 'Exploiter les faiblesses',
      ...attack,
      ...gives({
        txtComb: [
          'Exploit Weakness - a confirmed critical hit ignores damage reduction and stops regeneration for 1 round',
          'Exploiter les faiblesses - un coup critique confirmé ignore la réduction de dégâts et interrompt la régénération pendant 1 round',
        ],
      }),
    },
    {
      id: 5028,
      nom_EN: 'Slayer',
      nom_FR: 'Exterminer',
      activation_utile: true,
      variable_a_entrer: 'jugements',
      resume_EN: 'One judgment works as if you were five levels higher.',
      resume_FR: 'Un jugement agit comme si vous aviez cinq niveaux de plus.',
    },
    { id: 5299, nom_EN: 'Spell Sage', nom_FR: 'Sage des sorts' },
    { id: 5300, nom_EN: 'Knowledgeable Defense', nom_FR: 'Défense savante', ...defence, ...daily },
    told('txtComb', {
      id: 5302,
      nom_EN: 'Spell Scent',
      nom_FR: 'Flair des sorts',
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN:
        'Once per day, you examine a spell effect or a magic item for a full round and sense its caster as with locate creature.',
      resume_FR:
        'Une fois par jour, vous examinez un effet magique ou un objet magique pendant un round complet et sentez son lanceur comme avec localisation de créature.',
    }),
  ]),
  ...features('Mag', [
    { id: 5020, nom_EN: 'Detect Alignment', nom_FR: "Détection de l'alignement" },
    { id: 5024, nom_EN: 'Discern Lies', nom_FR: 'Détection du mensonge', ...daily },
  ]),
  ...choices('Nat', [
    { id: 5030, ...namesake('Teamwork Feat', 'Don de travail en équipe', 'inquisitor', 'inquisiteur') },
  ]),
  ...effects('Ext', [
    {
      id: 5301,
      nom_EN: 'Knowledgeable Defense',
      nom_FR: 'Défense savante',
      variable_a_entrer: 'varEtCAJS',
      resume_EN: 'A bonus to AC or on saves against a spell that you have identified. Enter the bonus.',
      resume_FR: 'Un bonus à la CA ou aux sauvegardes contre un sort que vous avez identifié. Indiquez le bonus.',
    },
  ]),
];
