import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, defence, features, namesake } from '../features';

/** What tamed and conjured creatures, and their masters, gain with level. */
export const companionPowers: readonly PouvoirRow[] = [
  // Animal companions and mounts
  ...features('Ext', [
    {
      id: 2168,
      nom_EN: 'War Harness',
      nom_FR: 'Harnais de guerre',
      resume_EN: 'Trained for war: not docile, and proficient with all barding.',
      resume_FR: "Dressé pour la guerre : n'est plus docile, et sait porter toutes les bardes.",
      evolution_de: '2425,',
    },
    {
      id: 9310,
      nom_EN: 'Combat Trained',
      nom_FR: 'Dressé au combat',
      resume_EN: 'Used to battle, and no longer docile.',
      resume_FR: "Habitué à la bataille, il n'est plus docile.",
      evolution_de: '2425,',
    },
    {
      id: 3258,
      nom_EN: 'Link',
      nom_FR: 'Lien',
      resume_EN:
        'The master handles the animal as a free action and pushes it as a move action, with +4 on the checks.',
      resume_FR:
        "Le maître dirige l'animal par une action libre et le pousse par une action de mouvement, avec +4 aux tests.",
    },
    {
      id: 3259,
      nom_EN: 'Share Spells',
      nom_FR: 'Partage des sorts',
      resume_EN: 'The master can cast personal spells on the animal, by touch.',
      resume_FR: "Le maître peut lancer ses sorts personnels sur l'animal, par contact.",
    },
    {
      id: 3260,
      nom_EN: 'Devotion',
      nom_FR: 'Dévotion',
      ...defence,
      resume_EN: '+4 morale bonus on Will saves against enchantments.',
      resume_FR: 'Bonus de moral de +4 aux jets de Volonté contre les enchantements.',
      ...gives({
        txtJS: ['Enchantment spells and effects - +4 (morale)', "Sorts et effets d'enchantement - +4 (moral)"],
      }),
    },
    {
      id: 3261,
      nom_EN: 'Multiattack [Second Attack]',
      nom_FR: 'Attaques multiples [Seconde attaque]',
      ...attack,
      resume_EN: 'A second attack with one natural weapon, at -5.',
      resume_FR: 'Une seconde attaque avec une arme naturelle, à -5.',
    },
    {
      id: 3262,
      nom_EN: 'Evasion',
      nom_FR: 'Esquive totale',
      ...defence,
      resume_EN: 'A successful Reflex save for half damage leaves you unhurt.',
      resume_FR: 'Un jet de Réflexes réussi pour moitié des dégâts vous laisse indemne.',
    },
    {
      id: 3263,
      nom_EN: 'Evasion, Improved',
      nom_FR: 'Esquive extraordinaire',
      ...defence,
      evolution_de: '3262,',
      resume_EN: 'A Reflex save for half damage leaves you unhurt, and halves the damage even when it fails.',
      resume_FR:
        "Un jet de Réflexes pour moitié des dégâts vous laisse indemne, et les réduit de moitié même s'il échoue.",
    },
  ]),
  // Familiars, and their masters
  ...features('Sur', [
    {
      id: 3594,
      nom_EN: 'Empathic Link',
      nom_FR: 'Lien empathique',
      resume_EN: 'Master and familiar share their feelings up to a mile apart.',
      resume_FR: "Le maître et le familier partagent leurs émotions jusqu'à 1,5 km.",
    },
    {
      id: 3595,
      nom_EN: 'Deliver Touch Spells',
      nom_FR: 'Conduit pour sorts de contact',
      resume_EN: 'The familiar can carry a touch spell that its master casts while they touch.',
      resume_FR: 'Le familier peut porter un sort de contact que son maître lance en le touchant.',
    },
  ]),
  ...features('Ext', [
    {
      id: 3596,
      nom_EN: 'Speak with Master',
      nom_FR: 'Communication avec le maître',
      resume_EN: 'Master and familiar talk in a tongue of their own.',
      resume_FR: 'Le maître et le familier se parlent dans une langue à eux.',
    },
    {
      id: 3597,
      nom_EN: 'Speak with Animals of Its Kind',
      nom_FR: 'Communication avec les animaux semblables',
      resume_EN: 'The familiar talks with animals of its own kind.',
      resume_FR: 'Le familier parle aux animaux de son espèce.',
    },
    {
      id: 3598,
      nom_EN: 'Spell Resistance',
      nom_FR: 'Résistance à la magie',
      ...defence,
      resume_EN: "Spell resistance of 5 + the master's level.",
      resume_FR: 'Résistance à la magie de 5 + le niveau du maître.',
    },
  ]),
  ...features('Mag', [
    {
      id: 3599,
      nom_EN: 'Scry on Familiar',
      nom_FR: 'Scrutation du familier',
      ...daily,
      resume_EN: 'The master can scry on the familiar once a day.',
      resume_FR: 'Le maître peut scruter son familier une fois par jour.',
    },
  ]),
  ...features('Nat', [
    {
      id: 3612,
      ...namesake('Share Spells', 'Partage des sorts', 'familiar', 'familier'),
      resume_EN: 'The master can cast personal spells on the familiar, by touch.',
      resume_FR: 'Le maître peut lancer ses sorts personnels sur le familier, par contact.',
    },
  ]),
  // What a familiar of each kind gives its master
  ...features('Nat', [
    { id: 3601, nom_EN: 'Familiar (Weasel)', nom_FR: 'Familier (Belette)', ...gives({ JS_Ref_aut: 2 }) },
    { id: 3602, nom_EN: 'Familiar (Cat)', nom_FR: 'Familier (Chat)', ...gives({ discretion: 3 }) },
    { id: 3603, nom_EN: 'Familiar (Bat)', nom_FR: 'Familier (Chauve-souris)', ...gives({ vol: 3 }) },
    {
      id: 3604,
      nom_EN: 'Familiar (Owl)',
      nom_FR: 'Familier (Chouette)',
      ...gives({
        txtComp: ['Perception - +3 in shadows and darkness', "Perception - +3 dans l'ombre et les ténèbres"],
      }),
    },
    { id: 3605, nom_EN: 'Familiar (Raven)', nom_FR: 'Familier (Corbeau)', ...gives({ estimation: 3 }) },
    { id: 3606, nom_EN: 'Familiar (Toad)', nom_FR: 'Familier (Crapaud)', ...gives({ PV: 3 }) },
    {
      id: 3607,
      nom_EN: 'Familiar (Hawk)',
      nom_FR: 'Familier (Faucon)',
      ...gives({ txtComp: ['Perception - +3 in bright light', 'Perception - +3 en pleine lumière'] }),
    },
    { id: 3608, nom_EN: 'Familiar (Lizard)', nom_FR: 'Familier (Lézard)', ...gives({ escalade: 3 }) },
    { id: 3609, nom_EN: 'Familiar (Rat)', nom_FR: 'Familier (Rat)', ...gives({ JS_Vig_aut: 2 }) },
    { id: 3610, nom_EN: 'Familiar (Monkey)', nom_FR: 'Familier (Singe)', ...gives({ acrobaties: 3 }) },
    { id: 3611, nom_EN: 'Familiar (Viper)', nom_FR: 'Familier (Vipère)', ...gives({ bluff: 3 }) },
  ]),
];
