/** Inquisitors: judgments, and what they know of monsters and spells. */

import { classIds } from '../../model/ids/classes';
import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { half } from '../levels/by-level';
import { findNivClaAvecArch } from '../levels/class-levels';
import { calcNivJugement, type Judgment } from '../levels/feature-levels';
import { isIncap } from '../stats/conditions';
import { gained, level } from '../tables/growth';
import { byClass, inOne, withBonus, withValue } from './rows';
import { about, nothing, type SituationalRule, situational, together } from './table';

/**
 * The value of the option inq_bon that stands for a profane bonus.
 */
const PROFANE = 2;

/** Sacred or profane, as the player chose or as the inquisitor is. */
function typeOfJudgment(c: Context): Bilingual {
  const chosen = c.option('inq_bon');
  // 0 means that the player has made no choice, and then an alignment ending in E makes the bonus
  // profane. Any other value overrides the alignment: 2 gives profane even to a good inquisitor,
  // and the rest give sacred even to an evil one.
  const isProfane = chosen === 0 ? c.record.alignement.endsWith('E') : chosen === PROFANE;
  return isProfane ? ['profane', 'malfaisance'] : ['sacred', 'sacré'];
}

/** From level 10 on some judgments help more against some things, while the inquisitor can act. */
const judgment =
  (name: Judgment, text: (bonus: Bilingual) => Bilingual): SituationalRule =>
  (c) => {
    // The level is worked out for this one judgment by name, so two judgments of the same
    // character need not have the same level.
    const level = calcNivJugement(c, name);
    // Checked before the bonus is formed, so below level 10 and for an incapacitated inquisitor
    // the text function is not called at all.
    if (level < 10 || isIncap(c.record)) return nothing;
    const [type, frenchType] = typeOfJudgment(c);
    // Read like gained(2, 4) elsewhere, this starts with one at level 0 and adds one every five
    // levels: +3 at level 10, +4 at 15, +5 at 20.
    const bonus = gained(0, 5)(level);
    // The bonus is passed on as a pair with its type in each language, such as "+3 (sacred)" and
    // "+3 (sacré)". The rules below either spread it into about or take it apart for their own
    // sentences.
    return text([`+${bonus} (${type})`, `+${bonus} (${frenchType})`]);
  };

situational('txtJS', {
  // Judgment [Purity]
  5014: judgment('purete', (bonus) =>
    together(about('Curses', ...bonus), about('Diseases', ...bonus), about('Poison', ...bonus)),
  ),
  // Knowledgeable Defense
  5300: withValue(byClass('inquisitor')(level), (level) => {
    // +1 at level 2, +2 at 6 and +5 at 18. The cap matters only beyond level 20, where the next
    // step at 22 would make 6.
    const bonus = Math.min(5, gained(2, 4)(level));
    // The second part is false below level 20, so until then the text ends after the first
    // sentence. It opens with a space because the parts are joined as they stand.
    return inOne(
      [
        `Knowledgeable Defense - +${bonus} on saving throws or AC against a spell identified with Spellcraft.`,
        `Défense savante - +${bonus} au JS ou à la CA si vous identifiez un sort lancé à l'aide d'Art de la magie.`,
      ],
      level >= 20 && [
        ' Moreover, once per day as a swift action, you can grant this bonus to all your allies within 60 feet, for 1 minute. They gain it when you identify the spell; those with ranks in Spellcraft can aid your next Spellcraft check as a swift action meanwhile.',
        ' De plus, une fois par jour et par une action rapide, vous pouvez octroyer ce bonus à tous les alliés situés dans les 18 mètres (12 c) pendant 1 minute. Ils en profitent quand vous identifiez le sort ; ceux qui ont des rangs en Art de la magie peuvent pendant ce temps aider votre prochain test de cette compétence par une action rapide.',
      ],
    );
  }),
});

situational('txtCA', {
  // Judgment [Protection]
  5013: judgment('protection', ([bonus, frenchBonus]) => [
    `Critical Hits - ${bonus} against confirmation.`,
    `Coups critiques - ${frenchBonus} contre les tests de confirmation.`,
  ]),
});

situational('txtComb', {
  // Judgment [Justice]
  5011: judgment('justice', ([bonus, frenchBonus]) => [
    `Critical Hits - ${bonus} to confirm.`,
    `Coups critiques - ${frenchBonus} aux tests de confirmation.`,
  ]),
});

/**
 * Also the key of the Monster Lore rule below, written there as a plain number, so the two must
 * stay equal.
 */
const MONSTER_LORE = 53;
const IMPROVED_MONSTER_LORE = 7885;

function monsterLore(c: Context): number {
  // Only the improved power brings the level in. Without it the Wisdom modifier stands alone.
  const improved = c.owns(IMPROVED_MONSTER_LORE)
    ? half(findNivClaAvecArch(c.record, classIds.inquisitor, MONSTER_LORE))
    : 0;
  // With a Wisdom modifier of +3 and a level of 8, the improved power gives 3 + 4 = +7, and the
  // plain one +3.
  return c.modifier('sagesse') + improved;
}

situational('txtComp', {
  // Monster Lore
  53: withBonus(monsterLore, (bonus) => [
    `Knowledge - +${bonus} to identify the abilities and weaknesses of creatures.`,
    `Connaissances - +${bonus} pour identifier les aptitudes et faiblesses d'une créature.`,
  ]),
  // Spell Sage
  5299: withBonus(
    (c) => c.modifier('sagesse'),
    (bonus) =>
      about(
        'Spellcraft',
        `+${bonus} to identify a spell as it is being cast, to identify the properties of a magic item using detect magic, or to decipher a scroll.`,
        `+${bonus} pour identifier un sort au moment où une personne le lance, déterminer les propriétés magiques d'un objet avec détection de la magie ou déchiffrer un parchemin.`,
      ),
  ),
});
