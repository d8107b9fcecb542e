/** Abilities of creatures. */

import { classIds } from '../../model/ids/classes';
import { armourGrades } from '../../model/ids/grades';
import { inLightArmour } from '../bonuses/worn';
import { findNivClaAvecArch } from '../levels/class-levels';
import { frenchRace } from '../texts/race';
import { type Formula, when } from './rows';
import { about, nothing, situational, together } from './table';

/** The levels at which rangers learn to evade, in medium armour too. */
const rangersEvasion: Readonly<Record<number, number>> = { 3262: 9, 3263: 16 };

/**
 * Light armour is enough by itself, and the ranger level is looked up only for medium armour. The
 * id chooses the threshold: a ranger of level 12 in medium armour passes for 3262, which needs 9,
 * but not for 3263, which needs 16. An id without a threshold would fail in medium armour, as
 * comparing with undefined is false.
 */
const evades: Formula<boolean> = (c, _, id) =>
  inLightArmour(c) ||
  (c.record.typ_armure_portee === armourGrades.medium &&
    findNivClaAvecArch(c.record, classIds.ranger, id) >= rangersEvasion[id]);

situational('txtJS', {
  // Evasion
  3262: when(evades, [
    'Evasion - whenever you make a Reflex saving throw to determine whether you take half damage, a successful save results in no damage',
    "Esquive totale - lorsque vous réussissez un jet de Réflexes contre un effet qui inflige la moitié des dégâts, vous n'en subissez aucun",
  ]),
  // Evasion, Improved
  3263: when(evades, [
    'Improved Evasion - where a Reflex save would halve the damage, you take none if it succeeds and half if it fails',
    "Esquive extraordinaire - quand un jet de Réflexes réduit les dégâts de moitié, vous n'en subissez aucun s'il réussit et la moitié s'il échoue",
  ]),
});

// Depends on an exact match with the race name "Kyton", so a change to that name in the race texts
// must be repeated here.
situational('txtComb', {
  // Unnerving Gaze
  2555: when(
    (c) => frenchRace(c) === 'Kyton',
    [
      'Unnerving Gaze - the kyton shapes its face into that of a dead loved one or a sworn enemy of its opponent. A victim that fails its save is shaken for 1d3 rounds. This is a mind-affecting fear effect.',
      "Regard déstabilisant - le kyton donne à son visage les traits d'un proche défunt ou d'un ennemi juré de son adversaire. Une victime qui rate son jet de sauvegarde est secouée pendant 1d3 rounds. C'est un effet mental de terreur.",
    ],
  ),
});

situational('txtComp', {
  // Trap Master: dragons learn it as they grow older
  4613: ({ creature }) => {
    // An absent age and an age of 0 both count as 1, which is below both limits, so such a
    // creature gets no text. From 4 on the age is itself the bonus, "+4" at 4, and from 7 on the
    // line about magic traps joins it.
    const age = creature?.dragon_vet_cat_age || 1;
    return together(
      age >= 4 ? about('Perception', `+${age} to locate traps`, `+${age} pour repérer les pièges`) : nothing,
      age >= 7
        ? about('Disable Device', 'you can disarm magic traps', 'vous pouvez désarmer les pièges magiques')
        : nothing,
    );
  },
});
