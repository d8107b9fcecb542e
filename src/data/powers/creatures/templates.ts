import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, aura, daily, defence, features, meleeMode, namesake, weakness } from '../features';

const template = { type: 'archetype' } as const;
const monster = { type: 'pouvoir de monstre' } as const;

/** What half-celestials and half-fiends gain; as much again for the three abilities that are chosen. */
const allAbilities = {
  force_aut: 2,
  dexterite_aut: 2,
  constitution_aut: 2,
  intelligence_aut: 2,
  sagesse_aut: 2,
  charisme_aut: 2,
};

/** Templates laid over a creature, and what they bring. Those that players can put on a character say so. */
export const creatureTemplates: readonly PouvoirRow[] = [
  ...features(
    'Nat',
    [
      {
        id: 2337,
        nom_EN: 'Advanced Creature',
        nom_FR: 'Créature évoluée',
        archetype_perso: true,
        ...gives(
          { force_aut: 4, dexterite_aut: 4, constitution_aut: 4, sagesse_aut: 4, charisme_aut: 4, FP: 1 },
          'intelligence_aut',
        ),
      },
      {
        id: 2338,
        nom_EN: 'Celestial Creature',
        nom_FR: 'Créature céleste',
        archetype_perso: true,
        ...gives({ vis_noi: 60 }),
      },
      {
        id: 2340,
        nom_EN: 'Fiendish Creature',
        nom_FR: 'Créature fiélonne',
        archetype_perso: true,
        ...gives({ vis_noi: 60 }),
      },
      {
        id: 2341,
        nom_EN: 'Giant Creature',
        nom_FR: 'Créature géante',
        archetype_perso: true,
        ...gives({ force_aut: 4, constitution_aut: 4, dexterite_aut: -2, FP: 1 }),
      },
      {
        id: 2342,
        nom_EN: 'Young Creature',
        nom_FR: 'Jeune créature',
        archetype_perso: true,
        ...gives({ force_aut: -4, constitution_aut: -4, dexterite_aut: 4, FP: -1 }),
      },
      {
        id: 2343,
        nom_EN: 'Half-Celestial',
        nom_FR: 'Demi-céleste',
        archetype_perso: true,
        ...gives({
          vis_noi: 60,
          imm_maladies: true,
          res_acide: 10,
          res_froid: 10,
          res_elec: 10,
          ...allAbilities,
          txtJS: ['Poison - +4 (racial)', 'Poison - +4 (racial)'],
        }),
      },
      {
        id: 2344,
        nom_EN: 'Half-Fiend',
        nom_FR: 'Demi-fiélon',
        archetype_perso: true,
        ...gives({
          vis_noi: 60,
          imm_poison: true,
          res_acide: 10,
          res_froid: 10,
          res_elec: 10,
          res_feu: 10,
          ...allAbilities,
        }),
      },
      {
        id: 2394,
        nom_EN: 'Half-Dragon',
        nom_FR: 'Demi-dragon',
        archetype_perso: true,
        ...gives({
          vis_noi: 60,
          vis_noc: 1,
          imm_sommeil: true,
          imm_paralysie: true,
          force_aut: 8,
          constitution_aut: 6,
          intelligence_aut: 2,
          charisme_aut: 2,
          FP: 2,
        }),
      },
      { id: 2406, nom_EN: 'Skeleton', nom_FR: 'Squelette', ...gives({ dexterite_aut: 2 }) },
      { id: 2407, nom_EN: 'Zombie', nom_FR: 'Zombi', ...gives({ force_aut: 2, dexterite_aut: -2 }) },
      { id: 4785, nom_EN: 'Ghost', nom_FR: 'Fantôme', ...gives({ charisme_aut: 4, FP: 2 }) },
      // Quicker than before it died, where other zombies are slower
      { id: 5120, nom_EN: 'Fast Zombie', nom_FR: 'Zombi rapide', ...gives({ dexterite_aut: 4, VD_aut: 10 }) },
      { id: 7231, nom_EN: 'Burning Skeleton', nom_FR: 'Squelette ardent' },
      {
        id: 7235,
        nom_EN: 'Skeletal Champion',
        nom_FR: 'Champion squelette',
        ...gives({ force_aut: 2, dexterite_aut: 2 }),
      },
      {
        id: 7261,
        nom_EN: 'Vampire',
        archetype_perso: true,
        ...gives({ force_aut: 6, dexterite_aut: 4, intelligence_aut: 2, sagesse_aut: 2, charisme_aut: 4, FP: 2 }),
      },
      { id: 7275, nom_EN: 'Plague Zombie', nom_FR: 'Zombi épidémique' },
      {
        id: 39,
        nom_EN: 'Lich',
        nom_FR: 'Liche',
        archetype_perso: true,
        ...gives({ intelligence_aut: 2, sagesse_aut: 2, charisme_aut: 2, FP: 2 }),
      },
    ],
    template,
  ),
  ...features(
    'Sur',
    [
      { id: 5118, nom_EN: 'Bloody Skeleton', nom_FR: 'Squelette sanglant' },
      { id: 5383, nom_EN: 'Fiendish Servant', nom_FR: 'Serviteur fiélon' },
    ],
    template,
  ),
  // The abilities that a half-celestial or half-fiend raises most
  ...features(
    'Nat',
    [
      {
        id: 2345,
        nom_EN: 'Raised Ability [Strength]',
        nom_FR: 'Caractéristique augmentée [Force]',
        ...gives({ force_aut: 2 }),
      },
      {
        id: 2346,
        nom_EN: 'Raised Ability [Dexterity]',
        nom_FR: 'Caractéristique augmentée [Dextérité]',
        ...gives({ dexterite_aut: 2 }),
      },
      {
        id: 2347,
        nom_EN: 'Raised Ability [Constitution]',
        nom_FR: 'Caractéristique augmentée [Constitution]',
        ...gives({ constitution_aut: 2 }),
      },
      {
        id: 2348,
        nom_EN: 'Raised Ability [Intelligence]',
        nom_FR: 'Caractéristique augmentée [Intelligence]',
        ...gives({ intelligence_aut: 2 }),
      },
      {
        id: 2349,
        nom_EN: 'Raised Ability [Wisdom]',
        nom_FR: 'Caractéristique augmentée [Sagesse]',
        ...gives({ sagesse_aut: 2 }),
      },
      {
        id: 2350,
        nom_EN: 'Raised Ability [Charisma]',
        nom_FR: 'Caractéristique augmentée [Charisme]',
        ...gives({ charisme_aut: 2 }),
      },
    ],
    template,
  ),
  // Half-dragons, by colour
  ...features(
    'Ext',
    [
      { id: 2395, nom_EN: 'Immunity to Fire', nom_FR: 'Immunité au feu', ...defence, ...gives({ res_feu: 99 }) },
      { id: 2396, nom_EN: 'Immunity to Cold', nom_FR: 'Immunité au froid', ...defence, ...gives({ res_froid: 99 }) },
      { id: 2397, nom_EN: 'Immunity to Acid', nom_FR: "Immunité à l'acide", ...defence, ...gives({ res_acide: 99 }) },
      {
        id: 2398,
        nom_EN: 'Immunity to Electricity',
        nom_FR: "Immunité à l'électricité",
        ...defence,
        ...gives({ res_elec: 99 }),
      },
    ],
    monster,
  ),
  ...features(
    'Sur',
    [
      {
        id: 2400,
        nom_EN: 'Breath Weapon [60-ft Line of Fire]',
        nom_FR: 'Souffle [Ligne de feu de 18 m]',
        ...attack,
        ...daily,
      },
      {
        id: 2401,
        nom_EN: 'Breath Weapon [30-ft Cone of Cold]',
        nom_FR: 'Souffle [Cône de froid de 9 m]',
        ...attack,
        ...daily,
      },
      {
        id: 2402,
        nom_EN: 'Breath Weapon [60-ft Line of Electricity]',
        nom_FR: "Souffle [Ligne d'électricité de 18 m]",
        ...attack,
        ...daily,
      },
      {
        id: 2403,
        nom_EN: 'Breath Weapon [60-ft Line of Acid]',
        nom_FR: "Souffle [Ligne d'acide de 18 m]",
        ...attack,
        ...daily,
      },
      {
        id: 2404,
        nom_EN: 'Breath Weapon [30-ft Cone of Fire]',
        nom_FR: 'Souffle [Cône de feu de 9 m]',
        ...attack,
        ...daily,
      },
      {
        id: 2405,
        nom_EN: 'Breath Weapon [30-ft Cone of Acid]',
        nom_FR: "Souffle [Cône d'acide de 9 m]",
        ...attack,
        ...daily,
      },
    ],
    monster,
  ),
  // Others
  ...features(
    'Sur',
    [
      {
        id: 2339,
        ...namesake('Smite Good', 'Châtiment du Bien', 'fiendish', 'fiélon'),
        ...attack,
        ...daily,
        ...meleeMode,
      },
      { id: 4382, nom_EN: 'Paralyzing Touch', nom_FR: 'Toucher paralysant', ...attack },
      { id: 4787, nom_EN: 'Frightful Moan', nom_FR: 'Gémissement terrifiant', ...attack },
      { id: 4788, nom_EN: 'Malevolence', nom_FR: 'Malveillance', ...attack },
      { id: 4790, nom_EN: 'Telekinesis', nom_FR: 'Télékinésie', ...attack },
      { id: 4791, nom_EN: 'Draining Touch', nom_FR: 'Toucher affaiblissant', ...attack },
      { id: 4792, ...namesake('Corrupting Touch', 'Toucher corrupteur', 'ghost', 'fantôme'), ...attack },
      { id: 7234, nom_EN: 'Fiery Death', nom_FR: 'Mort ardente', ...attack },
      { id: 7262, nom_EN: 'Blood Drain [Vampire]', nom_FR: 'Absorption de sang [Vampire]', ...attack },
      { id: 7264, nom_EN: 'Children of the Night', nom_FR: 'Enfants de la nuit', ...attack, ...daily },
      { id: 7265, nom_EN: 'Shadowless', nom_FR: 'Sans ombre' },
    ],
    monster,
  ),
  ...features(
    'Ext',
    [
      { id: 5119, nom_EN: 'Staggered', nom_FR: 'Chancelant', ...weakness },
      { id: 5121, nom_EN: 'Quick Strikes', nom_FR: 'Frappes rapides', ...attack },
      { id: 7232, nom_EN: 'Fiery Aura', nom_FR: 'Aura ardente', ...aura },
      { id: 7267, nom_EN: 'Vampire Spawn', nom_FR: 'Rejeton vampirique' },
    ],
    monster,
  ),
];
