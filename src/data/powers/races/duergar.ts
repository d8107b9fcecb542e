/*
 * Supplies the duergar's racial traits as bilingual rows, wrapped by a single standardTraits call
 * that takes the number 11. Every name goes through namesake with the race word in both languages,
 * since titles such as Darkvision and Stability also occur among other races. Effects come from
 * gives and are spread into the row beside the summaries, so a change to a bonus has to be made in
 * both the effect and the two texts.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, namesake, weakness } from '../features';
import { standardTraits } from './trait-rows';

/**
 * One gives call holds everything a trait grants: the immunities row sets three flags and one save
 * note together. Splitting it into two spreads would not merge keys they share; the later one
 * would replace the earlier. Stability sets 4 on two separate CMD fields, one for bull rush and
 * one for trip, and the condition of standing on the ground is stated only in the summaries.
 */
export const duergarTraits: readonly PouvoirRow[] = standardTraits(11, [
  {
    id: 4769,
    ...namesake('Spell-Like Abilities', 'Pouvoirs magiques', 'duergar', 'duergar'),
    ...daily,
    typ_ExtSurMag: 'Mag',
    resume_EN: 'You can use enlarge person and invisibility on yourself once per day each.',
    resume_FR: 'Vous lancez agrandissement et invisibilité sur vous-même une fois par jour chacun.',
  },
  {
    id: 8227,
    ...namesake('Darkvision', 'Vision dans le noir', 'duergar', 'duergar'),
    typ_ExtSurMag: 'Ext',
    ...gives({ vis_noi: 120 }),
    resume_EN: 'You see in the dark up to 120 feet.',
    resume_FR: "Vous voyez dans le noir jusqu'à 36 m.",
  },
  {
    id: 8228,
    ...namesake('Light Sensitivity', 'Sensibilité à la lumière', 'duergar', 'duergar'),
    ...weakness,
    ...gives({
      txtComb: [
        'Light Sensitivity - you are dazzled in bright light',
        'Sensibilité à la lumière - une lumière vive vous éblouit',
      ],
    }),
    resume_EN: 'You are dazzled in bright light.',
    resume_FR: 'Une lumière vive vous éblouit.',
  },
  {
    id: 8229,
    ...namesake('Duergar Immunities', 'Immunités des duergars', 'duergar', 'duergar'),
    ...defence,
    ...gives({
      imm_paralysie: true,
      imm_fantasmes: true,
      imm_poison: true,
      txtJS: ['Spells and spell-like abilities - +2 (racial)', 'Sorts et pouvoirs magiques - +2 (racial)'],
    }),
    resume_EN:
      'You are immune to paralysis, phantasms and poison, with +2 on saves against spells and spell-like abilities.',
    resume_FR:
      'Vous êtes immunisé contre la paralysie, les fantasmes et le poison, avec +2 aux jets de sauvegarde contre les sorts et pouvoirs magiques.',
  },
  {
    id: 8230,
    ...namesake('Stability', 'Stabilité', 'duergar', 'duergar'),
    ...gives({ bousculade_DMD: 4, croc_en_jambe_DMD: 4 }),
    resume_EN: '+4 to CMD against bull rush and trip while you stand on the ground.',
    resume_FR: '+4 au DMD contre la bousculade et le croc-en-jambe tant que vous vous tenez au sol.',
  },
]);
