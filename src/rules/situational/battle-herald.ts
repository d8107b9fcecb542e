/** Battle heralds: commands that raise the bonus which is entered for them. */

import { measureText } from '../../text/units';
import { gained, level } from '../tables/growth';
import { byClass, entered, withValue } from './rows';
import { about, situational, together } from './table';

/**
 * Describes the commands of battle heralds for armour class, combat and skills. Most rows depend
 * on a number entered for the effect, so they work for a character who is under a command without
 * having levels in the class. Only Sound the Charge itself and Voice of Authority derive their
 * number from the herald's own level.
 */
const battleHerald = byClass('battleHerald');

// Pincer Maneuver and Inspired Tactics have rows here and again in the combat group under the same
// ids. Both rows read the same entered bonus, so one entry feeds the dodge bonus as well as the
// one in combat.
situational('txtCA', {
  // Pincer Maneuver
  5962: withValue(entered, (bonus) =>
    about(
      'AO',
      `+${bonus} (dodge) against those provoked by movement (including standing from prone).`,
      `+${bonus} (esquive) contre celles provoquées par un déplacement (y compris si vous vous relevez alors que vous étiez à terre)`,
    ),
  ),
  // Inspired Tactics
  5967: withValue(entered, (bonus) =>
    about(
      'AO',
      `+${bonus} (dodge) against those provoked by combat maneuvers.`,
      `+${bonus} (esquive) contre celles provoquées par une manœuvre de combat`,
    ),
  ),
});

// Speed is counted in squares and converted only in the text, at 5 feet or 1.5 m each: 3 squares
// give 15 feet and 4.5 m. The French figure can be a fraction and so passes through `measureText`.
// The number entered for the effect row must be in squares too, since feet would be multiplied
// again.
situational('txtComb', {
  // Sound the Charge, what it does and its effect
  5953: withValue(battleHerald(gained(1, 3)), (squares) => [
    `Sound the Charge - allies apply the bonus to attack and damage rolls. Charging allies increase their speed by ${5 * squares} ft.`,
    `Sonnez la charge - les alliés appliquent le bonus aux jets d'attaque et de dégâts. Les alliés qui chargent voient leur vitesse augmenter de ${measureText(1.5 * squares, 'francais')} m.`,
  ]),
  // Sound the Charge [Effect]
  5965: withValue(entered, (squares) =>
    about(
      'Speed',
      `+${5 * squares} ft when charging.`,
      `+${measureText(1.5 * squares, 'francais')} m lors d'une charge.`,
    ),
  ),
  // Pincer Maneuver
  5962: withValue(entered, (bonus) =>
    about(
      'Flanking',
      `+${bonus} (competence) to attack and damage rolls.`,
      `+${bonus} (compétence) aux jets d'attaque et de dégâts.`,
    ),
  ),
  5967: withValue(entered, (bonus) => about('Critical confirmation', `+${bonus} (competence)`)), // Inspired Tactics
  // Teamwork
  5969: withValue(entered, (bonus) =>
    about(
      'Aid another',
      `+${bonus} (competence) on skill checks or attack rolls made when using the aid another action, and if successful, the assisted ally increases the aid another bonus by the same amount.`,
      `+${bonus} (compétence) aux tests de compétence et aux jets d'attaque. En cas de réussite, l'allié aidé ajoute le même bonus à celui que l'aide lui donne.`,
    ),
  ),
});

// The +2 on Diplomacy and Intimidate is fixed in the wording. Only the third text, on hearing and
// interpreting commands, uses the number taken from the class level.
situational('txtComp', {
  // Voice of Authority
  5972: withValue(battleHerald(level), (bonus) =>
    together(
      about(
        'Diplomacy',
        '+2 on checks with creatures with which she shares a language.',
        '+2 contre les créatures avec lesquelles vous avez un langage commun.',
      ),
      [
        'Intimidate - +2 on checks with creatures with which she shares a language.',
        'Intimidation - +2 contre les créatures avec lesquelles vous avez un langage commun.',
      ],
      [
        `Voice of Authority - +${bonus}  on Perception or Sense Motive checks to hear your commands or interpret your secret messages conveyed with Bluff.`,
        `Voix de l'autorité - +${bonus}  aux tests de Perception ou de Psychologie quand il s'agit d'entendre vos ordres ou de déchiffrer vos messages secrets transmis par Bluff.`,
      ],
    ),
  ),
});
