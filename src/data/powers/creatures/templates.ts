/*
 * Builds the rows for creature templates and for the abilities that come with them, in one flat
 * array that creaturePowers spreads among the other creature rows. A template row keeps its
 * changes to scores, senses and resistances in gives, and names the abilities it brings by id in a
 * string handed to granting. Many of those ids belong to rows further down the same array, so a
 * ghost's '2253,4792,9301,' leads to Corrupting Touch and its own Rejuvenation below. The id
 * strings are put together from one another as the module loads, so their order of declaration
 * matters.
 */
import { flightGrades } from '../../../model/ids/grades';
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, lasting, told } from '../effects';
import { attack, attackMode, aura, daily, defence, features, namesake, weakness } from '../features';

/**
 * Shared fields for the rows that are templates themselves, including the six Raised Ability rows,
 * which are picked on top of a half-celestial or half-fiend. With allAbilities giving +2 Strength
 * and Raised Ability [Strength] another +2, a half-fiend with that choice has +4 Strength from the
 * two rows. The archetype_perso flag is left to the single rows and must not move here, because
 * Skeleton, Zombie, Ghost and others go without it and would otherwise be marked as fit for a
 * character.
 */
const template = { type: 'archetype' } as const;
/**
 * Shared fields for the abilities that templates bring, as opposed to the templates, so the two
 * kinds of row differ by type although they sit in one array. The first argument of features sets
 * 'Ext' or 'Sur' for a whole group, but Spider Climb (9304) and Death Burst (9306) stand in a
 * 'Sur' group and set typ_ExtSurMag to 'Ext' themselves; moving them or dropping that field
 * changes their kind. Among these rows an immunity to an energy is written as a resistance of 99,
 * as in Immunity to Fire with res_feu: 99, while plain resistances such as the half-fiend's use
 * 10.
 */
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

/**
 * Summary shared by the six breath rows, 2400 to 2405, where only the id and the name change: a
 * 60-ft line or a 30-ft cone, and the energy. The text must therefore stay free of shape and
 * energy, or it would be wrong for some of the six. The damage is told in words and not computed
 * here: with 8 Hit Dice it is 8d6, so a roll of 28 falls to 14 on a successful Reflex save. The
 * Half-Dragon row uses gives without granting, so it names neither a breath nor an immunity by id;
 * those stay separate rows, one for each variant.
 */
const breathOfHalfDragons = {
  resume_EN: 'Once a day, 1d6 damage for each Hit Die (Reflex half).',
  resume_FR: 'Une fois par jour, 1d6 points de dégâts par DV (Réflexes 1/2).',
};

/**
 * Ids are kept as text with a comma after each one, the last included, so that lists can be joined
 * by simply writing them one after the other. Without the closing comma, undeadTraits followed by
 * '1489,' would read '22531489,' and name one wrong id in place of two. This one goes to Celestial
 * Creature and Half-Celestial as the first argument of granting, with the figures from gives as
 * the second, so a celestial creature gets the smite and vis_noi: 60 from the same call.
 */
const smiteEvil = '27,';
/**
 * Points to the Smite Good row, id 2339, further down in creatureTemplates. The link is only text,
 * so the compiler will not notice if that row is renumbered: change both together. Fiendish
 * Creature and Half-Fiend use it where their celestial counterparts use smiteEvil. The two
 * half-breeds differ in more than the smite, so their figures can't be merged: the half-fiend has
 * res_feu: 10 and imm_poison, while the half-celestial has imm_maladies and a +4 racial bonus
 * against poison told as text.
 */
const smiteGood = '2339,';
/**
 * Granted alone to Skeleton and Zombie, and placed at the head of the lists for champions, ghosts,
 * liches and vampires. Those lists are template literals evaluated on load, so this line must come
 * before them. For a vampire the pieces join as '2253,', then six feats, then nine abilities,
 * which makes sixteen ids with none repeated; when adding to a list, look through its pieces
 * first, since Improved Initiative (1489) is in vampireFeats and also in ofChampions. The Burning,
 * Bloody, Fast and Plague rows don't name this id and bring just their own additions.
 */
const undeadTraits = '2253,';
/**
 * Leads to row 9305, which tells how its bearer rises an hour after destruction unless positive
 * energy, holy water or hallowed ground did it. Bloody Skeleton grants it along with +4 Charisma
 * and a channel resistance of 4. It is kept apart from the two Rejuvenation rows because the terms
 * differ: a lich (9300) needs its phylactery and 1d10 days, a ghost (9301) comes back in 2d4 days
 * until its tie is set right. Those two share their names and are told apart by the last arguments
 * of namesake, so take care to grant the right id.
 */
const deathless = '9305,';
/**
 * Leads to row 9306, granted by Plague Zombie, which calls granting with this list alone because
 * the template changes no figures in its row. It exposes neighbours to a disease, unlike Fiery
 * Death (7234), which burns them and reaches Burning Skeleton through ofBurningSkeletons together
 * with the aura 7232. Though it holds a single id, it keeps the closing comma like the longer
 * lists, so it can be joined to another one as it stands: undeadTraits followed by this gives
 * '2253,9306,'.
 */
const deathBurst = '9306,';
/** Fiery Aura, Fiery Death. */
const ofBurningSkeletons = '7232,7234,';
/** Improved Initiative. */
const ofChampions = `${undeadTraits}1489,`;
/** Corrupting Touch, Rejuvenation. */
const ofGhosts = `${undeadTraits}4792,9301,`;
/** Channel Resistance, Fear, Paralyzing Touch, Rejuvenation. */
const ofLiches = `${undeadTraits}2244,2233,4382,9300,`;
/** Alertness, Combat Reflexes, Dodge, Improved Initiative, Lightning Reflexes, Toughness. */
const vampireFeats = '1509,1326,1372,1489,1481,1486,';
/** Channel Resistance, Energy Drain, Change Shape, and what only vampires have. */
const ofVampires = `${undeadTraits}${vampireFeats}2244,2169,2198,7262,7264,7265,9302,9303,9304,`;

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
          { ...lasting, force_aut: 4, dexterite_aut: 4, constitution_aut: 4, sagesse_aut: 4, charisme_aut: 4, FP: 1 },
          'intelligence_aut',
        ),
        resume_EN: '+4 to all ability scores and +2 natural armor.',
        resume_FR: '+4 à toutes les caractéristiques et +2 en armure naturelle.',
      },
      {
        id: 2338,
        nom_EN: 'Celestial Creature',
        nom_FR: 'Créature céleste',
        archetype_perso: true,
        ...granting(smiteEvil, gives({ vis_noi: 60 })),
        resume_EN: 'Darkvision, resistances, damage reduction, spell resistance and a daily smite evil.',
        resume_FR:
          'Vision dans le noir, résistances, réduction des dégâts, résistance à la magie et un châtiment du Mal par jour.',
      },
      {
        id: 2340,
        nom_EN: 'Fiendish Creature',
        nom_FR: 'Créature fiélonne',
        archetype_perso: true,
        ...granting(smiteGood, gives({ vis_noi: 60 })),
        resume_EN: 'Darkvision, resistances, damage reduction, spell resistance and a daily smite good.',
        resume_FR:
          'Vision dans le noir, résistances, réduction des dégâts, résistance à la magie et un châtiment du Bien par jour.',
      },
      {
        id: 2341,
        nom_EN: 'Giant Creature',
        nom_FR: 'Créature géante',
        archetype_perso: true,
        ...gives({ ...lasting, force_aut: 4, constitution_aut: 4, dexterite_aut: -2, FP: 1 }),
        resume_EN: 'One size larger: +4 Strength and Constitution, -2 Dexterity, +3 natural armor.',
        resume_FR: 'Une taille de plus : +4 en Force et en Constitution, -2 en Dextérité, +3 en armure naturelle.',
      },
      {
        id: 2342,
        nom_EN: 'Young Creature',
        nom_FR: 'Jeune créature',
        archetype_perso: true,
        ...gives({ ...lasting, force_aut: -4, constitution_aut: -4, dexterite_aut: 4, FP: -1 }),
        resume_EN: 'One size smaller: -4 Strength and Constitution, +4 Dexterity, -2 natural armor.',
        resume_FR: 'Une taille de moins : -4 en Force et en Constitution, +4 en Dextérité, -2 en armure naturelle.',
      },
      {
        id: 2343,
        nom_EN: 'Half-Celestial',
        nom_FR: 'Demi-céleste',
        archetype_perso: true,
        ...granting(
          smiteEvil,
          gives({
            ...lasting,
            vol_man: flightGrades.good,
            vis_noi: 60,
            imm_maladies: true,
            res_acide: 10,
            res_froid: 10,
            res_elec: 10,
            ...allAbilities,
            txtJS: ['Poison - +4 (racial)', 'Poison - +4 (racial)'],
          }),
        ),
        resume_EN: 'Wings, higher scores, celestial defenses and magic, and a daily smite evil.',
        resume_FR:
          'Des ailes, de meilleures caractéristiques, les défenses et la magie des célestes, et un châtiment du Mal par jour.',
      },
      {
        id: 2344,
        nom_EN: 'Half-Fiend',
        nom_FR: 'Demi-fiélon',
        archetype_perso: true,
        ...granting(
          smiteGood,
          gives({
            ...lasting,
            vol_man: flightGrades.good,
            vis_noi: 60,
            imm_poison: true,
            res_acide: 10,
            res_froid: 10,
            res_elec: 10,
            res_feu: 10,
            ...allAbilities,
          }),
        ),
        resume_EN: 'Wings, fangs and claws, higher scores, fiendish defenses and magic, and a daily smite good.',
        resume_FR:
          'Des ailes, crocs et griffes, de meilleures caractéristiques, les défenses et la magie des fiélons, et un châtiment du Bien par jour.',
      },
      {
        id: 2394,
        nom_EN: 'Half-Dragon',
        nom_FR: 'Demi-dragon',
        archetype_perso: true,
        ...gives({
          ...lasting,
          vol_man: flightGrades.average,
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
        resume_EN: 'Wings, fangs and claws, higher scores, a breath weapon and immunity to its energy.',
        resume_FR:
          "Des ailes, crocs et griffes, de meilleures caractéristiques, un souffle et l'immunité contre son énergie.",
      },
      {
        id: 2406,
        nom_EN: 'Skeleton',
        nom_FR: 'Squelette',
        ...granting(undeadTraits, gives({ ...lasting, dexterite_aut: 2, RD_contondant: 5 })),
        resume_EN: 'Mindless bones, immune to cold, with DR 5/bludgeoning.',
        resume_FR: 'Des os sans esprit, immunisés contre le froid, avec une RD 5/contondant.',
      },
      {
        id: 2407,
        nom_EN: 'Zombie',
        nom_FR: 'Zombi',
        ...granting(undeadTraits, gives({ ...lasting, force_aut: 2, dexterite_aut: -2 })),
        resume_EN: 'A mindless, slow corpse with a slam and DR 5/slashing.',
        resume_FR: 'Un cadavre lent et sans esprit, avec un coup et une RD 5/tranchant.',
      },
      {
        id: 4785,
        nom_EN: 'Ghost',
        nom_FR: 'Fantôme',
        ...granting(
          ofGhosts,
          gives({
            ...lasting,
            charisme_aut: 4,
            FP: 2,
            rend_intangible: true,
            VD_vol_change: 30,
            vol_man: flightGrades.perfect,
            resistance_a_la_canalisation: 4,
            discretion_rac: 8,
            perception_rac: 8,
          }),
        ),
        resume_EN: 'A bodiless spirit that flies, withers with a touch and returns when it is destroyed.',
        resume_FR: "Un esprit sans corps qui vole, flétrit d'un contact et revient quand on le détruit.",
      },
      // Quicker than before it died, where other zombies are slower
      {
        id: 5120,
        nom_EN: 'Fast Zombie',
        nom_FR: 'Zombi rapide',
        ...gives({ ...lasting, dexterite_aut: 4, VD_aut: 10 }),
        resume_EN: 'A zombie that is not staggered and strikes twice, without damage reduction.',
        resume_FR: 'Un zombi qui ne chancelle pas et frappe deux fois, sans réduction des dégâts.',
      },
      {
        id: 7231,
        nom_EN: 'Burning Skeleton',
        nom_FR: 'Squelette ardent',
        resume_EN: 'A skeleton wrapped in flames: immune to fire, vulnerable to cold.',
        resume_FR: 'Un squelette enveloppé de flammes : immunisé contre le feu, vulnérable au froid.',
        ...granting(ofBurningSkeletons, gives({ charisme_aut: 2, res_feu: 99, vul_froid: true })),
      },
      {
        id: 7235,
        nom_EN: 'Skeletal Champion',
        nom_FR: 'Champion squelette',
        ...granting(
          ofChampions,
          gives({
            ...lasting,
            force_aut: 2,
            dexterite_aut: 2,
            RD_contondant: 5,
            res_froid: 99,
            resistance_a_la_canalisation: 4,
          }),
        ),
        resume_EN: 'A skeleton that keeps its mind, its feats and its classes.',
        resume_FR: 'Un squelette qui garde son esprit, ses dons et ses classes.',
      },
      {
        id: 7261,
        nom_EN: 'Vampire',
        nom_FR: 'Vampire',
        archetype_perso: true,
        ...granting(
          ofVampires,
          gives({
            ...lasting,
            force_aut: 6,
            dexterite_aut: 4,
            intelligence_aut: 2,
            sagesse_aut: 2,
            charisme_aut: 4,
            FP: 2,
            RD_arg: 10,
            RD_magie: 10,
            res_froid: 10,
            res_elec: 10,
            guerison_acceleree: 5,
            resistance_a_la_canalisation: 4,
            bluff_rac: 8,
            discretion_rac: 8,
            perception_rac: 8,
            psychologie_rac: 8,
          }),
        ),
        resume_EN: 'An undead drinker of blood, strong and quick to heal, whom the sun destroys.',
        resume_FR: 'Un mort-vivant buveur de sang, fort et prompt à guérir, que le soleil détruit.',
      },
      {
        id: 7275,
        nom_EN: 'Plague Zombie',
        nom_FR: 'Zombi épidémique',
        resume_EN: 'A zombie that spreads zombie rot, without damage reduction.',
        resume_FR: 'Un zombi qui répand la putréfaction zombie, sans réduction des dégâts.',
        ...granting(deathBurst),
      },
      {
        id: 39,
        nom_EN: 'Lich',
        nom_FR: 'Liche',
        archetype_perso: true,
        ...granting(
          ofLiches,
          gives({
            ...lasting,
            intelligence_aut: 2,
            sagesse_aut: 2,
            charisme_aut: 2,
            FP: 2,
            CA_nat: 5,
            RD_contondant: 15,
            RD_magie: 15,
            res_froid: 99,
            res_elec: 99,
            resistance_a_la_canalisation: 4,
            discretion_rac: 8,
            perception_rac: 8,
            psychologie_rac: 8,
          }),
        ),
        resume_EN: 'An undead spellcaster whose soul lies in a phylactery.',
        resume_FR: "Un lanceur de sorts mort-vivant dont l'âme repose dans un phylactère.",
      },
    ],
    template,
  ),
  ...features(
    'Sur',
    [
      {
        id: 5118,
        nom_EN: 'Bloody Skeleton',
        nom_FR: 'Squelette sanglant',
        resume_EN: 'A skeleton that heals fast and rises again.',
        resume_FR: 'Un squelette qui guérit vite et se relève.',
        ...granting(deathless, gives({ charisme_aut: 4, resistance_a_la_canalisation: 4 })),
      },
      {
        id: 5383,
        nom_EN: 'Fiendish Servant',
        nom_FR: 'Serviteur fiélon',
        resume_EN: 'The servant of an antipaladin: advanced from level 11, with spell resistance from level 15.',
        resume_FR: "Le serviteur d'un antipaladin : évolué au niveau 11, avec une résistance à la magie au niveau 15.",
      },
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
        ...gives({ ...lasting, force_aut: 2 }),
        resume_EN: '+2 Strength.',
        resume_FR: '+2 en Force.',
      },
      {
        id: 2346,
        nom_EN: 'Raised Ability [Dexterity]',
        nom_FR: 'Caractéristique augmentée [Dextérité]',
        ...gives({ ...lasting, dexterite_aut: 2 }),
        resume_EN: '+2 Dexterity.',
        resume_FR: '+2 en Dextérité.',
      },
      {
        id: 2347,
        nom_EN: 'Raised Ability [Constitution]',
        nom_FR: 'Caractéristique augmentée [Constitution]',
        ...gives({ ...lasting, constitution_aut: 2 }),
        resume_EN: '+2 Constitution.',
        resume_FR: '+2 en Constitution.',
      },
      {
        id: 2348,
        nom_EN: 'Raised Ability [Intelligence]',
        nom_FR: 'Caractéristique augmentée [Intelligence]',
        ...gives({ ...lasting, intelligence_aut: 2 }),
        resume_EN: '+2 Intelligence.',
        resume_FR: '+2 en Intelligence.',
      },
      {
        id: 2349,
        nom_EN: 'Raised Ability [Wisdom]',
        nom_FR: 'Caractéristique augmentée [Sagesse]',
        ...gives({ ...lasting, sagesse_aut: 2 }),
        resume_EN: '+2 Wisdom.',
        resume_FR: '+2 en Sagesse.',
      },
      {
        id: 2350,
        nom_EN: 'Raised Ability [Charisma]',
        nom_FR: 'Caractéristique augmentée [Charisme]',
        ...gives({ ...lasting, charisme_aut: 2 }),
        resume_EN: '+2 Charisma.',
        resume_FR: '+2 en Charisme.',
      },
    ],
    template,
  ),
  // Half-dragons, by colour
  ...features(
    'Ext',
    [
      {
        id: 2395,
        nom_EN: 'Immunity to Fire',
        nom_FR: 'Immunité au feu',
        ...defence,
        ...gives({ res_feu: 99 }),
        resume_EN: 'Fire does you no harm.',
        resume_FR: 'Le feu ne vous fait aucun mal.',
      },
      {
        id: 2396,
        nom_EN: 'Immunity to Cold',
        nom_FR: 'Immunité au froid',
        ...defence,
        ...gives({ res_froid: 99 }),
        resume_EN: 'Cold does you no harm.',
        resume_FR: 'Le froid ne vous fait aucun mal.',
      },
      {
        id: 2397,
        nom_EN: 'Immunity to Acid',
        nom_FR: "Immunité à l'acide",
        ...defence,
        ...gives({ res_acide: 99 }),
        resume_EN: 'Acid does you no harm.',
        resume_FR: "L'acide ne vous fait aucun mal.",
      },
      {
        id: 2398,
        nom_EN: 'Immunity to Electricity',
        nom_FR: "Immunité à l'électricité",
        ...defence,
        ...gives({ res_elec: 99 }),
        resume_EN: 'Electricity does you no harm.',
        resume_FR: "L'électricité ne vous fait aucun mal.",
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
        ...breathOfHalfDragons,
      },
      {
        id: 2401,
        nom_EN: 'Breath Weapon [30-ft Cone of Cold]',
        nom_FR: 'Souffle [Cône de froid de 9 m]',
        ...attack,
        ...daily,
        ...breathOfHalfDragons,
      },
      {
        id: 2402,
        nom_EN: 'Breath Weapon [60-ft Line of Electricity]',
        nom_FR: "Souffle [Ligne d'électricité de 18 m]",
        ...attack,
        ...daily,
        ...breathOfHalfDragons,
      },
      {
        id: 2403,
        nom_EN: 'Breath Weapon [60-ft Line of Acid]',
        nom_FR: "Souffle [Ligne d'acide de 18 m]",
        ...attack,
        ...daily,
        ...breathOfHalfDragons,
      },
      {
        id: 2404,
        nom_EN: 'Breath Weapon [30-ft Cone of Fire]',
        nom_FR: 'Souffle [Cône de feu de 9 m]',
        ...attack,
        ...daily,
        ...breathOfHalfDragons,
      },
      {
        id: 2405,
        nom_EN: 'Breath Weapon [30-ft Cone of Acid]',
        nom_FR: "Souffle [Cône d'acide de 9 m]",
        ...attack,
        ...daily,
        ...breathOfHalfDragons,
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
        nom_EN: 'Smite Good',
        nom_FR: 'Châtiment du Bien',
        ...attack,
        ...daily,
        ...attackMode,
        resume_EN:
          'Against a good foe: your Charisma bonus to hit and to AC, and your Hit Dice or antipaladin level to damage.',
        resume_FR:
          "Contre un ennemi bon : votre bonus de Charisme pour toucher et à la CA, et vos DV ou votre niveau d'antipaladin aux dégâts.",
      },
      told('txtComb', {
        id: 4382,
        nom_EN: 'Paralyzing Touch',
        nom_FR: 'Toucher paralysant',
        ...attack,
        resume_EN: 'Your touch deals negative energy damage and paralyzes for good (Fortitude negates the paralysis).',
        resume_FR:
          "Votre contact inflige des dégâts d'énergie négative et paralyse pour toujours (Vigueur annule la paralysie).",
      }),
      told('txtComb', {
        id: 4787,
        nom_EN: 'Frightful Moan',
        nom_FR: 'Gémissement terrifiant',
        ...attack,
        resume_EN: 'Living creatures within 30 ft are panicked for 2d4 rounds (Will negates).',
        resume_FR: 'Les vivants à 9 m ou moins sont paniqués pendant 2d4 rounds (Volonté annule).',
      }),
      told('txtComb', {
        id: 4788,
        nom_EN: 'Malevolence',
        nom_FR: 'Malveillance',
        ...attack,
        resume_EN: 'Once a round you can possess an adjacent creature, as with magic jar (Will negates).',
        resume_FR:
          'Une fois par round, vous pouvez posséder une créature adjacente, comme avec possession (Volonté annule).',
      }),
      {
        id: 4790,
        nom_EN: 'Telekinesis',
        nom_FR: 'Télékinésie',
        ...attack,
        resume_EN: 'You use telekinesis every 1d4 rounds.',
        resume_FR: 'Vous utilisez télékinésie tous les 1d4 rounds.',
      },
      told('txtComb', {
        id: 4791,
        nom_EN: 'Draining Touch',
        nom_FR: 'Toucher affaiblissant',
        ...attack,
        resume_EN: 'Your touch drains 1d4 points of an ability of your choice and heals you of 5 damage.',
        resume_FR:
          'Votre contact diminue de 1d4 points une caractéristique de votre choix et vous rend 5 points de vie.',
      }),
      told('txtComb', {
        id: 4792,
        ...namesake('Corrupting Touch', 'Toucher corrupteur', 'ghost', 'fantôme'),
        ...attack,
        resume_EN: 'Your touch ages the flesh, whatever its damage reduction (Fortitude half).',
        resume_FR: 'Votre contact vieillit la chair, quelle que soit sa réduction des dégâts (Vigueur 1/2).',
      }),
      told('txtComb', {
        id: 7234,
        nom_EN: 'Fiery Death',
        nom_FR: 'Mort ardente',
        ...attack,
        resume_EN: 'When you are destroyed, flames burst over those next to you (Reflex half).',
        resume_FR: 'Quand vous êtes détruit, des flammes jaillissent sur ceux qui vous sont adjacents (Réflexes 1/2).',
      }),
      told('txtComb', {
        id: 7262,
        ...namesake('Blood Drain', 'Absorption de sang', 'Vampire', 'Vampire'),
        ...attack,
        resume_EN: 'Each round that you pin a foe deals 1d4 Constitution damage and gives you 5 hit points.',
        resume_FR:
          'Chaque round où vous immobilisez un ennemi lui inflige un affaiblissement de 1d4 en Constitution et vous rend 5 points de vie.',
      }),
      told('txtComb', {
        id: 7264,
        nom_EN: 'Children of the Night',
        nom_FR: 'Enfants de la nuit',
        ...attack,
        ...daily,
        resume_EN:
          'You call 1d6+1 rat swarms, 1d4+1 bat swarms or 2d6 wolves, which come in 2d6 rounds and serve for an hour.',
        resume_FR:
          'Vous appelez 1d6+1 nuées de rats, 1d4+1 nuées de chauves-souris ou 2d6 loups, qui arrivent en 2d6 rounds et servent une heure.',
      }),
      {
        id: 7265,
        nom_EN: 'Shadowless',
        nom_FR: 'Sans ombre',
        resume_EN: 'You cast no shadow and show in no mirror.',
        resume_FR: "Vous n'avez ni ombre ni reflet.",
      },
    ],
    monster,
  ),
  ...features(
    'Ext',
    [
      told('txtComb', {
        id: 5119,
        nom_EN: 'Staggered',
        nom_FR: 'Chancelant',
        ...weakness,
        resume_EN: 'One move action or one standard action a round; you can still charge as far as your speed.',
        resume_FR:
          'Une action de mouvement ou une action simple par round ; vous pouvez tout de même charger à votre vitesse.',
      }),
      {
        id: 5121,
        nom_EN: 'Quick Strikes',
        nom_FR: 'Frappes rapides',
        ...attack,
        resume_EN: 'One more slam in a full attack.',
        resume_FR: "Un coup de plus lors d'une attaque à outrance.",
      },
      told('txtComb', {
        id: 7232,
        nom_EN: 'Fiery Aura',
        nom_FR: 'Aura ardente',
        ...aura,
        resume_EN: 'Whoever is next to you or strikes you without a weapon takes 1d6 fire damage.',
        resume_FR: 'Qui vous est adjacent ou vous frappe sans arme subit 1d6 points de dégâts de feu.',
      }),
      {
        id: 7267,
        nom_EN: 'Vampire Spawn',
        nom_FR: 'Rejeton vampirique',
        resume_EN: 'A lesser vampire, bound to the one who made it.',
        resume_FR: "Un vampire mineur, lié à celui qui l'a créé.",
      },
    ],
    monster,
  ),
  // What keeps the dead from resting
  ...features(
    'Sur',
    [
      told('txtCA', {
        id: 9300,
        ...namesake('Rejuvenation', 'Reconstruction', 'lich', 'liche'),
        ...defence,
        resume_EN: 'Once you are destroyed, your phylactery makes you a new body in 1d10 days.',
        resume_FR: 'Quand vous êtes détruit, votre phylactère vous refait un corps en 1d10 jours.',
      }),
      told('txtCA', {
        id: 9301,
        ...namesake('Rejuvenation', 'Reconstruction', 'ghost', 'fantôme'),
        ...defence,
        resume_EN: 'Once you are destroyed you return in 2d4 days, until what holds you back is set right.',
        resume_FR: "Détruit, vous revenez en 2d4 jours, tant que ce qui vous retient n'est pas réparé.",
      }),
      told('txtCA', {
        id: 9302,
        nom_EN: 'Vampire Weaknesses',
        nom_FR: 'Faiblesses des vampires',
        ...weakness,
        resume_EN:
          'Garlic, mirrors and holy symbols keep you off, and you enter no home unbidden; two rounds of sunlight, three in running water or a stake through the heart end you.',
        resume_FR:
          "L'ail, les miroirs et les symboles sacrés vous repoussent, et vous n'entrez pas sans y être invité ; deux rounds de soleil, trois dans l'eau vive ou un pieu dans le cœur ont raison de vous.",
      }),
      told('txtComb', {
        id: 9303,
        nom_EN: 'Create Spawn',
        nom_FR: 'Création de rejetons',
        ...attack,
        resume_EN:
          'A creature of your former type that you drain to death rises in 1d4 days as a vampire at your command.',
        resume_FR:
          'Une créature de votre ancien type que vous videz de sa vie se relève en 1d4 jours en vampire à vos ordres.',
      }),
      told('txtComp', {
        id: 9304,
        ...namesake('Spider Climb', "Pattes d'araignée", 'vampire', 'vampire'),
        typ_ExtSurMag: 'Ext',
        resume_EN: 'You climb walls and ceilings as with the spell.',
        resume_FR: 'Vous grimpez aux murs et aux plafonds comme avec le sort.',
      }),
      told('txtCA', {
        id: 9305,
        nom_EN: 'Deathless',
        nom_FR: 'Immortel',
        resume_EN:
          'You rise again an hour after you are destroyed, unless positive energy, holy water or hallowed ground did it.',
        resume_FR:
          "Vous vous relevez une heure après votre destruction, sauf par l'énergie positive, l'eau bénite ou en lieu sanctifié.",
      }),
      told('txtComb', {
        id: 9306,
        nom_EN: 'Death Burst',
        nom_FR: 'Explosion finale',
        typ_ExtSurMag: 'Ext',
        ...attack,
        resume_EN: 'When you are destroyed, those next to you are exposed to your disease.',
        resume_FR: 'Quand vous êtes détruit, ceux qui vous sont adjacents sont exposés à votre maladie.',
      }),
    ],
    monster,
  ),
];
