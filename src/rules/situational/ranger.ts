/** Rangers and hunters. */

import { powerIds } from '../../model/ids/powers';
import { Pouvoirs } from '../../store/powers';
import { intPar } from '../../text/parameters';
import { range } from '../../text/sequences';
import { severalOf } from '../../text/vocabulary';
import type { Context } from '../context';
import { reached } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { hunterLevel } from '../levels/level-in';
import { stepsOf } from '../levels/training-steps';
import { each } from '../tables/bonuses';
import { ownValue, when, withValue } from './rows';
import { about, nothing, type SituationalRule, situational } from './table';

/**
 * The two runs of ids lie parallel: the defence feat at some distance from `FIRST_DEFENSE` belongs
 * to the enemy at the same distance from here. Inserting an id in one run alone would pair feats
 * with the wrong enemies.
 */
const FIRST_ENEMY = 3771;
const FIRST_DEFENSE = 5518;
const LAST_DEFENSE = 5547;

/** The feat for a kind of favoured enemy gives half of the bonus against it: one for each step. */
const favouredDefense: SituationalRule = (c, _, id) => {
  // Maps the feat to its enemy by distance: 5518 gives 3771 and 5547 gives 3800. The highest step
  // owned decides, even if a lower one is not owned: owning the step at index 2 gives +3. With no
  // step owned, `findLastIndex` gives -1 and the bonus is 0.
  const bonus = stepsOf(FIRST_ENEMY + id - FIRST_DEFENSE).findLastIndex((step) => c.owns(step)) + 1; // Run: 3771-3800
  // The feat is looked up for its names, because the kind of enemy in the text is taken from them,
  // once for each language.
  const feat = Pouvoirs.getById(id);
  if (bonus === 0 || !feat) return nothing;
  return [
    `Favored Enemies - +${bonus} (dodge) against attacks of ${severalOf(intPar(feat.nom_EN), 'english')}`,
    `Ennemis jurés - +${bonus} (esquive) contre les attaques des ${severalOf(intPar(feat.nom_FR), 'francais')}`,
  ];
};

/**
 * Each key is the hunter level from which its value holds: level 7 gives 2, level 8 gives 4, level
 * 15 gives 6. Armour class and combat texts share this function, so they cannot drift apart.
 */
const snakeBonus = (c: Context) => reached(hunterLevel(c), { 0: 2, 8: 4, 15: 6 });

// One rule serves the whole run of defence feats. It can do so because it receives the id of the
// power it is asked about and derives the enemy from that.
situational('txtCA', {
  4715: withValue(snakeBonus, (bonus) => about('AO', `+${bonus} (dodge)`)), // Animal Focus [Snake]
  ...each(range(FIRST_DEFENSE, LAST_DEFENSE), favouredDefense), // Favored Defense
});

situational('txtComb', {
  4715: withValue(snakeBonus, (bonus) => about('AO', `+${bonus}`)), // Animal Focus [Snake]
  // Hunter's Bond (allies)
  3245: (c) => {
    // The bond lasts at least one round: a Wisdom modifier of -1 or 0 still gives 1, and +3 gives
    // 3.
    const rounds = Math.max(1, c.modifier('sagesse'));
    return [
      `Hunter's Bond (allies) - you can spend a move action to grant half your favored enemy bonus against a single target to all allies within 30 feet who can see or hear you during ${rounds} rd`,
      `Pacte du chasseur (alliés) - vous pouvez faire bénéficier vos alliés à moins de 9 m de la moitié de votre bonus d'ennemi juré contre une cible unique pendant ${rounds} rd (activation en une action de mouvement)`,
    ];
  },
  // Form of the Jackal
  6628: when(
    (c) => c.owns(powerIds.masterShifter),
    [
      'Form of the Jackal - your movement provokes no attacks of opportunity',
      "Forme du chacal - vos déplacements ne provoquent pas d'attaque d'opportunité",
    ],
  ),
});

const INFILTRATOR = 69;

/** An infiltrator hides by adaptation, other rangers in their terrains. */
const hides =
  (english: string, french: string): SituationalRule =>
  (c) => {
    // Any level in the archetype switches the wording. The French part starts with its verb,
    // because the sentence below already supplies "vous" before it.
    const [place, frenchPlace] =
      findNivArch(c.record, INFILTRATOR) > 0
        ? ['whenever you are using adaptation', 'utilisez adaptation']
        : ['in any of your favored terrains', 'êtes dans un de vos environnements de prédilection'];
    // The languages order the parts differently: English names the place before the circumstance,
    // French after it. Callers therefore pass fragments and not sentences, as in "you can hide in
    // any of your favored terrains even while being observed".
    return about(
      'Stealth',
      `you can hide ${place} ${english}`,
      `vous pouvez vous dissimuler ${french} dès lors que vous ${frenchPlace}`,
    );
  };

situational('txtComp', {
  34: withValue(ownValue, (bonus) =>
    about('Survival', `+${bonus} to follow tracks`, `+${bonus} pour suivre des traces`),
  ), // Track
  // Camouflage
  3988: hides("even if the terrain doesn't grant cover or concealment", "sans bénéficier d'un abri ou d'un camouflage"),
  3989: hides('even while being observed', 'alors même que vous êtes observé'), // Hide in Plain Sight
});
