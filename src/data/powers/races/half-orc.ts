/*
 * Declares the half-orc racial traits as a constant array under race number 2, with the standard
 * set ahead of the alternates that can take its place. An alternate refers to what it replaces by
 * the numeric id of a standard row, so those ids work as keys and not just as labels. Each
 * alternate here costs exactly one standard trait. Ids are written by hand and need not be
 * consecutive (92 is followed by 94), so a new row needs an unused number and must not shift the
 * existing ones.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives } from '../effects';
import { namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Orc Ferocity (86) is the price of Bestial, Gatecrasher and Beastmaster; Intimidating (84) of
 * Cavewight and Rock Climber; familiarity (87) of Chain Fighter. As that last one replaces 87, its
 * '43,56,' stands instead of '51,58,' and does not add to it. `exp_armes` is a string in which
 * every entry ends with a comma, the last included, so keep the trailing comma when editing.
 * Cavewight splits its bonus: Knowledge is a plain 1, but Survival counts only underground and so
 * is text. For Ferocity, `utilisations_quotidiennes` is a flag, and the once-a-day figure appears
 * in the text.
 */
export const halfOrcTraits: readonly PouvoirRow[] = [
  ...standardTraits(2, [
    {
      id: 84,
      nom_EN: 'Intimidating',
      nom_FR: 'Intimidant',
      resume_EN: '+2 on Intimidate checks.',
      resume_FR: "+2 aux tests d'Intimidation.",
      ...always({ intimidation_rac: 2 }),
    },
    {
      id: 85,
      nom_EN: 'Orc Blood',
      nom_FR: 'Sang orque',
      toujours_actif: false,
      resume_EN: 'You count as an orc and as a human.',
      resume_FR: 'Vous comptez comme un orque et comme un humain.',
    },
    {
      id: 86,
      nom_EN: 'Orc Ferocity',
      nom_FR: 'Férocité orque',
      capacite_def: true,
      utilisations_quotidiennes: true,
      resume_EN: 'Once per day, you can fight on for one round after your hit points fall below 0.',
      resume_FR: 'Une fois par jour, vous pouvez vous battre un round de plus quand vos points de vie passent sous 0.',
      ...always({
        txtComb: [
          'Orc Ferocity - 1/d: below 0 hit points, you act one more round as if disabled',
          'Férocité orque - 1/j : sous 0 point de vie, vous agissez encore un round comme si vous étiez hors de combat',
        ],
      }),
    },
    {
      id: 87,
      nom_EN: 'Weapon Familiarity (Orcs)',
      nom_FR: 'Armes familières (orques)',
      resume_EN: 'Proficient with greataxes and falchions; orc weapons are martial weapons for you.',
      resume_FR:
        'Formé au maniement des grandes haches et des cimeterres à deux mains ; les armes orques sont pour vous des armes de guerre.',
      ...always({ exp_armes: '51,58,' }),
    },
    {
      id: 2823,
      ...namesake('Darkvision', 'Vision dans le noir', 'half-orc', 'demi-orque'),
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
  ]),
  ...alternateTraits(2, [
    {
      id: 88,
      nom_EN: 'Bestial',
      nom_FR: 'Bestial',
      trait_remplace1: 86,
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 89,
      nom_EN: 'Chain Fighter',
      nom_FR: 'Combattant à la chaîne',
      trait_remplace1: 87,
      ...gives({ exp_armes: '43,56,' }),
      resume_EN: 'Proficient with flails; dire flails and spiked chains are martial weapons for you.',
      resume_FR:
        "Formé au maniement des fléaux d'armes ; le fléau double et la chaîne cloutée sont pour vous des armes de guerre.",
    },
    {
      id: 90,
      nom_EN: 'Cavewight',
      nom_FR: 'Créature des cavernes',
      trait_remplace1: 84,
      ...gives({
        connaissances_exploration_souterraine_rac: 1,
        txtComp: ['Survival - +1 (racial) underground', 'Survie - +1 (racial) sous terre'],
      }),
      resume_EN: '+1 on Knowledge (dungeoneering) checks and on Survival checks underground.',
      resume_FR: '+1 aux tests de Connaissances (exploration souterraine) et, sous terre, de Survie.',
    },
    {
      id: 91,
      nom_EN: 'Gatecrasher',
      nom_FR: 'Fracasseur',
      trait_remplace1: 86,
      ...gives({
        destruction_BMO: 2,
        txtComp: ['Strength - +2 (racial) to break objects', 'Force - +2 (racial) pour briser des objets'],
      }),
      resume_EN: '+2 on Strength checks to break objects and on checks to sunder.',
      resume_FR: "+2 aux tests de Force pour briser des objets et aux tests de destruction d'arme.",
    },
    {
      id: 92,
      nom_EN: 'Rock Climber',
      nom_FR: 'Grimpeur',
      trait_remplace1: 84,
      resume_EN: '+1 on Acrobatics and Climb checks.',
      resume_FR: "+1 aux tests d'Acrobaties et d'Escalade.",
      ...always({ acrobaties_rac: 1, escalade_rac: 1 }),
    },
    {
      id: 94,
      nom_EN: 'Beastmaster',
      nom_FR: 'Maître des bêtes',
      trait_remplace1: 86,
      ...gives({ dressage_rac: 2 }),
      resume_EN: '+2 on Handle Animal checks; whips and nets are martial weapons for you.',
      resume_FR: '+2 aux tests de Dressage ; le fouet et le filet sont pour vous des armes de guerre.',
    },
  ]),
];
