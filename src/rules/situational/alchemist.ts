/** Alchemists. */

import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { level } from '../tables/growth';
import { byClass, withBonus, withValue } from './rows';
import { about, situational, together } from './table';

/**
 * Gathers what an alchemist gains only in certain situations, as English and French texts filed
 * under a group key and then under the number of a power. A row first works out a value, from the
 * class level, the Intelligence modifier or the powers owned, and a second function sets that
 * value into the wording. In the callbacks with a parameter named `level`, that number hides the
 * imported `level`, which the last group passes on as a function.
 */
const alchemist = byClass('alchemist');

// The bonus rises by 2 at levels 2, 5 and 8: level 8 gives 2 * floor(9 / 3) = 6. The test for
// level 10 must come first, since the formula alone would still give 6 there instead of 0.
situational('txtJS', {
  // Poison Resistance: from level 10 on they are immune
  4916: withBonus(
    alchemist((level) => (level >= 10 ? 0 : 2 * Math.floor((level + 1) / 3))),
    (bonus) => about('Poison', `+${bonus}`),
  ),
});

const SWIFT_POISONING = 4948;
const INSTANT_ALCHEMY = 4949;

function actionToPoison(c: Context): Bilingual {
  // Swift Poisoning is the condition for both faster actions, so a character who owns only Instant
  // Alchemy still gets the move action. The English words bring their article along because the
  // sentence continues with "action".
  if (!c.owns(SWIFT_POISONING)) return ['a move', 'de mouvement'];
  return c.owns(INSTANT_ALCHEMY) ? ['an immediate', 'immédiate'] : ['a swift', 'rapide'];
}

/**
 * At level 6 with an Intelligence modifier of 4 the DC is 10 + 6 + 4 = 20.
 */
const toDisarmBomb = alchemist((level, c) => 10 + level + c.modifier('intelligence'));

situational('txtComb', {
  // Delayed Bomb
  4920: withValue(toDisarmBomb, (dc) => [
    `Delayed Bomb - you can set a bomb to explode a chosen number of rounds after you let go of it; taking it back stops the count. It explodes at once if another creature touches or moves it, or if its contents leave the vial. Whoever is in its square takes the damage of a direct hit, the squares around it take splash damage. Only one such bomb works at a time: a second one makes the first inert. Dispel magic neutralizes it, as can a successful Disable Device check DC ${dc}`,
    `Bombe à retardement - vous pouvez régler une bombe pour qu'elle explose un certain nombre de rounds après l'avoir lâchée ; la reprendre arrête le décompte. Elle explose aussitôt si une autre créature la touche ou la déplace, ou si son contenu quitte la fiole. Sa case subit les dégâts d'un coup direct, les cases adjacentes des dégâts d'éclaboussure. Une seule bombe de ce type fonctionne à la fois : une seconde rend la première inerte. Une dissipation de la magie la neutralise, tout comme un test de Sabotage DD ${dc}`,
  ]),
  // Swift Alchemy
  4947: withValue(actionToPoison, ([action, frenchAction]) =>
    about(
      'Poison Use',
      `you can apply poison to a weapon as ${action} action.`,
      `vous pouvez appliquer du poison sur une arme par une action ${frenchAction}.`,
    ),
  ),
});

situational('txtComp', {
  // Alchemy
  37: withValue(alchemist(level), (bonus) =>
    together(
      about(
        'Craft (alchemy)',
        `+${bonus} (competence) to create an alchemical item`,
        `+${bonus} (aptitude) pour créer un objet alchimique`,
      ),
      about(
        'Craft (alchemy)',
        'you can use this skill to identify potions as if using detect magic (1 round)',
        'vous pouvez utiliser cette compétence pour identifier les potions comme si vous utilisiez détection de la magie (1 round)',
      ),
    ),
  ),
});
