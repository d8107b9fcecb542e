/** Items that do something for their bearer only, or only sometimes. */

import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { when, withBonus } from './rows';
import { about, nothing, situational, together } from './table';

/**
 * These numbers are tested against what the bearer owns or has. They are not the keys of the item
 * rules below: here each marks something else that makes an item worth more.
 */
const HUNTERS_BOND_WITH_ALLIES = 3245;
const DEATH_ATTACK = 4043;
const ASTROLABE = 1560;

/**
 * Compared with the deity stored in the record, so it is a number from the list of deities, not a
 * power.
 */
const BESMARA = 25;

/**
 * Without a character the optional chaining gives undefined, which counts as not being a dwarf,
 * and the belt then shows the texts for other races.
 */
const isDwarf = (c: Context) => c.character?.race === raceIds.dwarf;
/**
 * Looks at the last letter of the alignment only, so 'G' accepts every good alignment, whatever
 * comes before it on the lawful and chaotic side.
 */
const endsAs = (end: string) => (c: Context) => c.record.alignement.endsWith(end);

// The belt lends some dwarven traits to those who are not dwarves, so a dwarf gets no line here.
// Its other effects stand under the same number 2022 in txtComp.
situational('txtJS', {
  // Belt of Dwarvenkind
  2022: when(
    (c) => !isDwarf(c),
    together(about('Poison', '+2'), ['Spells and spell-like effects - +2', 'Sorts et effets magiques - +2']),
  ),
});

// The two armours exclude each other by alignment: a good bearer can get the sacred line, an evil
// one the profane line, and one whose alignment ends in neither letter gets no text from either.
situational('txtCA', {
  // Champion Armor
  6612: when(endsAs('G'), [
    'Champion Armor - +2 (sacred) against attacks from the chosen opponent of the challenge or smite evil abilities.',
    "Armure championne - +2 (sacré) contre les attaques de la cible d'un défi ou d'un châtiment du Mal.",
  ]),
  // Dastard Armor
  6921: when(endsAs('E'), [
    'Dastard Armor - +2 (profane) against attacks from the chosen opponent of the challenge or smite good abilities.',
    "Armure fourbe - +2 (malfaisance) contre les attaques de la cible d'un défi ou d'un châtiment du Bien.",
  ]),
});

// The rules for items come in two forms here. The dagger and the torc say nothing unless their
// condition holds, and the torc needs both the choice of fearless rage and rage itself. The
// tricorne and the horn have a text for everyone: the full effect for a worshiper of Besmara or a
// ranger bonded with allies, and a short note on who could use the item for the rest. The Holy
// Avenger counts the paladin level alone: at level 10 it shows SR15 and CL 10.
situational('txtComb', {
  // Assassin's Dagger
  1623: when(
    (c) => c.owns(DEATH_ATTACK),
    ["Assassin's Dagger - +1 to the DC of your death attack", "Dague d'assassin - +1 au DD de l'attaque mortelle"],
  ),
  // Holy Avenger
  1627: withBonus(
    (c) => levelIn('paladin', c.record),
    (level) => [
      `Holy avenger - SR${5 + level} to anyone adjacent, can cast greater dispel magic 1/rd (standard action, CL ${level}, area dispel only)`,
      `épée de justice - RM${5 + level} aux personnes adjacentes, vous pouvez lancer 1/rd une dissipation suprême (action simple, NLS ${level}, dissipation de zone uniquement)`,
    ],
  ),
  // Besmara's Tricorne
  4445: (c) =>
    c.record.dieu === BESMARA
      ? [
          "Besmara's Tricorne - this hat turns into a boat 20 feet long, with two pairs of oars and a mast with a square sail, for up to 12 passengers. It turns back into a hat on a command word or after 8 hours.",
          'Tricorne de Besmara - 1/j : ce chapeau se transforme en un bateau de 6 m de long, avec deux paires de rames et un mât à voile carrée, pour 12 passagers au maximum. Il redevient un chapeau sur un mot de commande ou après 8 heures.',
        ]
      : [
          "Besmara's Tricorne - 1/day, a worshiper of Besmara can turn it into a boat",
          'Tricorne de Besmara - 1/j, un fidèle de Besmara peut le changer en bateau',
        ],
  // Horn of the Huntmaster
  7100: (c) =>
    c.owns(HUNTERS_BOND_WITH_ALLIES)
      ? [
          'Horn of the Huntmaster - once per day, blowing this horn as a standard action gives all allies within 30 feet who see and hear you your full favored enemy bonus against a single target, instead of half of it, for 1 minute.',
          "Corne du grand veneur - une fois par jour, sonner de cette corne par une action simple donne à tous vos alliés situés à 9 mètres (6 cases) ou moins qui vous voient et vous entendent votre bonus d'ennemi juré entier, au lieu de la moitié, pendant 1 minute.",
        ]
      : [
          'Horn of the Huntmaster - 1/day, a ranger bonded with allies shares a full favored enemy bonus',
          "Corne du grand veneur - 1/j, un rôdeur lié à ses alliés partage tout son bonus d'ennemi juré",
        ],
  // Torc of Lionheart Fury
  7104: when(
    (c) => c.chose(powerIds.fearlessRage) && c.has(powerIds.rage),
    [
      'Torc of Lionheart Fury - any panic-causing attack against you while you rage instead causes you to regain 1 round of rage.',
      'Torque de la furie du lion -  toute attaque censée provoquer un effet de panique vous fait regagner 1 round de rage.',
    ],
  ),
});

// The sextant's line covers sextant and astrolabe together, so it appears only when the astrolabe
// is there too; +4 is the figure for both, not an extra on top of another line. The belt's
// Charisma line goes to every bearer, while the stonework line is left out for dwarves. For them
// the second argument is nothing, so together still gets two arguments and adds no text.
situational('txtComp', {
  // Sextant
  1578: when(
    (c) => c.has(ASTROLABE),
    about(
      'Survival',
      '+4 (circumstance) on checks made to prevent getting lost (sextant and astrolabe)',
      '+4 (circonstance) pour éviter de se perdre (sextant et astrolabe)',
    ),
  ),
  // Belt of Dwarvenkind
  2022: (c) =>
    together(
      [
        'Belt of Dwarvenkind - +4 (competence) to Charisma-based checks with dwarves (becomes +2 with gnomes and halflings, and &minus;2 with any other races)',
        'Ceinture des nains - +4 (aptitude) aux tests associés au Charisme en présence de nains (devient +2 avec les gnomes et les halfelins, et &minus;2 avec toutes les autres races)',
      ],
      isDwarf(c)
        ? nothing
        : about(
            'Perception',
            '+2 on checks to notice unusual stonework (automatic check if within 10 ft)',
            '+2 pour remarquer les irrégularités dans les constructions en pierre (jet automatique si à moins de 3 m)',
          ),
    ),
});
