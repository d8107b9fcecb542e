/*
 * Builds the trait rows of the aasimar race as plain data, in one list made when the module loads.
 * The standard traits come first, then the alternate ones, which go in pairs for each bloodline: a
 * row with two skill bonuses and a row for a daily spell-like ability. Each row is put together by
 * spreading the results of shared helpers into a literal, and the row groups then pass through
 * standardTraits or alternateTraits with the same number, 9. Nothing here computes a bonus.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Other rows can point to a power by its number, as trait_remplace1 does among the core races, so
 * an id has to stay with its trait. Spreads apply in order, and a later one wins where two set the
 * same key, so gives comes after defence in Celestial Resistance. The summaries repeat the figures
 * by hand: vis_noi 60 is "60 feet" in English and "18 m" in French, so a changed value needs both
 * texts changed too. Bloodline rows pair up by id: 8067 adds 2 to premiers_secours and
 * connaissances_plans_rac, and 8068 is its daily ability.
 */
export const aasimarTraits: readonly PouvoirRow[] = [
  ...standardTraits(9, [
    {
      id: 4491,
      ...namesake('Skilled', 'Doué', 'aasimar', 'aasimar'),
      ...gives({ diplomatie_rac: 2, perception_rac: 2 }),
      resume_EN: '+2 on Diplomacy and Perception checks.',
      resume_FR: '+2 aux tests de Diplomatie et de Perception.',
    },
    {
      id: 4492,
      ...namesake('Spell-Like Ability', 'Pouvoir magique', 'aasimar', 'aasimar'),
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use daylight once per day.',
      resume_FR: 'Vous lancez lumière du jour une fois par jour.',
    },
    {
      id: 8219,
      ...namesake('Darkvision', 'Vision dans le noir', 'aasimar', 'aasimar'),
      ...gives({ vis_noi: 60 }),
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
    {
      id: 8220,
      ...namesake('Celestial Resistance', 'Résistance céleste', 'aasimar', 'aasimar'),
      ...defence,
      ...gives({ res_acide: 5, res_froid: 5, res_elec: 5 }),
      resume_EN: 'You resist 5 points of acid, cold and electricity damage.',
      resume_FR: "Vous résistez à 5 points de dégâts d'acide, de froid et d'électricité.",
    },
  ]),
  ...alternateTraits(9, [
    {
      id: 8065,
      nom_EN: 'Skilled [Agathion-Blooded]',
      nom_FR: "Compétent [Sang d'agathion]",
      ...gives({ dressage_rac: 2, survie_rac: 2 }),
    },
    {
      id: 8066,
      nom_EN: 'Spell-Like Ability [Agathion-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'agathion]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8067,
      nom_EN: 'Skilled [Angel-Blooded]',
      nom_FR: "Compétent [Sang d'ange]",
      ...gives({ premiers_secours: 2, connaissances_plans_rac: 2 }),
    },
    {
      id: 8068,
      nom_EN: 'Spell-Like Ability [Angel-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'ange]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8069,
      nom_EN: 'Skilled [Archon-Blooded]',
      nom_FR: "Compétent [Sang d'archon]",
      ...gives({ intimidation_rac: 2, psychologie_rac: 2 }),
    },
    {
      id: 8070,
      nom_EN: 'Spell-Like Ability [Archon-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'archon]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8071,
      nom_EN: 'Skilled [Azata-Blooded]',
      nom_FR: "Compétent [Sang d'azata]",
      ...gives({ diplomatie_rac: 2, representation_chant: 2 }),
    },
    {
      id: 8072,
      nom_EN: 'Spell-Like Ability [Azata-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'azata]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8073,
      nom_EN: 'Skilled [Garuda-Blooded]',
      nom_FR: 'Compétent [Sang de garuda]',
      ...gives({ acrobaties_rac: 2, vol_rac: 2 }),
    },
    {
      id: 8074,
      nom_EN: 'Spell-Like Ability [Garuda-Blooded]',
      nom_FR: 'Pouvoir magique [Sang de garuda]',
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8075,
      nom_EN: 'Skilled [Peri-Blooded]',
      nom_FR: 'Compétent [Sang de péri]',
      ...gives({ connaissances_plans_rac: 2, bluff_rac: 2 }),
    },
    {
      id: 8076,
      nom_EN: 'Spell-Like Ability [Peri-Blooded]',
      nom_FR: 'Pouvoir magique [Sang de péri]',
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
  ]),
];
