/** Horizon walkers, stalwart defenders, nature wardens, master spies, rage prophets and holy vindicators. */

import { powerIds } from '../../model/ids/powers';
import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import type { Steps } from '../levels/by-level';
import { half, reached } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { level } from '../tables/growth';
import { byClass, inOne, when, withValue } from './rows';
import { about, nothing, situational, together } from './table';

/**
 * The shared condition of the four defender powers 5908, 5910, 5911 and 5914. Their texts apply
 * just while it holds, so a new power that depends on the stance belongs behind the same test.
 */
const standsFirm = (c: Context) => c.has(powerIds.defensiveStance);

// The text is fixed, so `when` is enough here: the stance decides whether it appears, and no level
// or entered number changes it.
situational('txtJS', {
  // Fearless Defense
  5910: when(standsFirm, [
    'Fearless Defense - you are immune to the shaken and frightened conditions.',
    'Défense intrépide - vous ne pouvez être ni effrayé ni secoué',
  ]),
});

/** What the weapons of a horizon walker count as, by the planes that are dominated. */
const dominances: readonly (readonly [powers: readonly number[], ...as: Bilingual])[] = [
  [[5882, 5894, 5898], 'chaotic', 'chaotiques'],
  [[5883, 5892, 5896], 'lawful', 'loyales'],
  [[5884, 5885, 5886], 'good', 'bonnes'],
  [[5887, 5888, 5889], 'evil', 'maléfiques'],
  [[5891, 5895, 5899], 'made of silver', 'en argent'],
  [[5893, 5897], 'made of cold iron', 'en fer froid'],
];

/**
 * Rule for power 5900. It collects what the weapons count as from the other powers the character
 * owns, so its own entered text plays no part.
 */
function dominatedPlanes(c: Context): Bilingual {
  // A row counts once however many of its powers are owned: 5882 together with 5894 still gives a
  // single "chaotic". Filtering the table also fixes the order of the words, whatever order the
  // powers were taken in.
  const owned = dominances.filter(([powers]) => powers.some((power) => c.owns(power)));
  // With no row left the sentence would end after "count as", so the power shows no text.
  if (owned.length === 0) return nothing;
  // Rows hold the powers first, then the English and the French words, and the two patterns skip
  // accordingly. Owning 5883 and 5893 gives "lawful, made of cold iron".
  return about(
    'DR',
    `your manufactured and natural weapons count as ${owned.map(([, english]) => english).join(', ')}`,
    `vos armes manufacturées ou naturelles sont considérées comme ${owned.map(([, , french]) => french).join(', ')}`,
  );
}

/** The bonus of guidance against spirits grows with two later features. */
function spiritGuide(c: Context): Bilingual {
  // The level in this one class, not the character's total level.
  const prophet = levelIn('rageProphet', c.record);
  // `spiritWarrior` raises the bonus from half the class level to all of it: at level 8 from 4 to
  // 8. The number is worked out even when neither later feature is there, and then stays unused.
  const bonus = c.has(powerIds.spiritWarrior) ? prophet : half(prophet);
  // Either feature is enough for the second sentence. Testing `spiritGuardian` alone would hide
  // the higher bonus from a character who has just `spiritWarrior`. Without both, the general
  // sentence about guidance stands by itself.
  return inOne(
    [
      'Spirit Guide - when you rage you gain the benefit of one guidance spell. You can use its bonus at any time during the rage.',
      "Guide spirituel - lorsque vous entrez en rage, vous bénéficiez d'un sort d'assistance divine. Vous pouvez utiliser son bonus à tout moment de la rage.",
    ],
    (c.has(powerIds.spiritGuardian) || c.has(powerIds.spiritWarrior)) && [
      ` The competence bonus provided by the guidance spell increases to +${bonus} when used while battling a fey, outsider, undead, or incorporeal creature. `,
      ` Le bonus de compétence apporté par l'assistance divine est de +${bonus} si vous l'utilisez pour combattre des fées, des extérieurs, des morts-vivants ou des créatures intangibles.`,
    ],
  );
}

/**
 * Takes a growth and gives a formula for this class. `improvised` applies it to `level`, so the
 * masterwork sentence depends on nature warden levels alone: absent at 9, present at 10.
 */
const natureWarden = byClass('natureWarden');

/** What a nature warden makes of things at hand, from level 10 on as good as masterwork. */
const improvised = (as: Bilingual, thing: Bilingual) =>
  withValue(natureWarden(level), (level) =>
    inOne(
      as,
      level >= 10 && [
        ` ; you can spend 1 minute examining and adjusting an improvised ${thing[0]}. Thereafter you treat it as a masterwork ${thing[0]}.`,
        ` ; vous pouvez passer 1 minute à examiner et ajuster ${thing[1]} que vous traitez ensuite comme ${thing[1]} de maître.`,
      ],
    ),
  );

// 5890 adds a reminder of what a favored enemy bonus does just for characters who do not own
// `favoredEnemy`, since its main text refers to that bonus. Bulwark takes its number from
// `record.pen_armure` and writes the plus sign itself, so 4 reads "+4". For 5930 the second
// argument of `improvised` is a pair of unlike shape: the English word comes bare, because the
// sentence supplies the article, while the French one must bring its own, as in "une arme".
situational('txtComb', {
  // Terrain Dominance
  5890: (c) =>
    together(
      [
        'Terrain Dominance - against creatures native to that terrain, your favored terrain bonus counts as a favored enemy bonus. It does not stack with a favored enemy bonus.',
        "Domination du terrain - contre les créatures natives de ce terrain, votre bonus d'environnement de prédilection compte comme un bonus d'ennemi juré. Il ne se cumule pas avec un bonus d'ennemi juré.",
      ],
      c.owns(powerIds.favoredEnemy)
        ? nothing
        : [
            'Favored Enemy - bonus on weapon attack and damage rolls.',
            "Ennemi juré - bonus aux jets d'attaque et de dégâts.",
          ],
    ),
  5900: dominatedPlanes, // Terrain Dominance [Planes]
  // Bulwark
  5908: when(standsFirm, ({ record }) => [
    `Bulwark - +${record.pen_armure} to the DC of opponents attempting to Bluff you and Acrobatics checks to pass by you without provoking an AO for moving through spaces you threaten.`,
    `Rempart - +${record.pen_armure} au DD des tests des adversaires qui tentent de vous bluffer ou de faire un test d'Acrobaties pour passer dans les cases que vous menacez sans provoquer d'AO.`,
  ]),
  // Halting Blow
  5911: when(standsFirm, [
    'Halting Blow - a foe that provokes an attack of opportunity by moving through a square you threaten, and is hit by it, ends its movement at once. It cannot move again until its next turn, but keeps its other actions.',
    "Stoppé net - un adversaire qui provoque une attaque d'opportunité en traversant une case que vous menacez, et qui est touché, met aussitôt fin à son déplacement. Il ne peut plus se déplacer avant son prochain tour, mais garde ses autres actions.",
  ]),
  // Intercept
  5914: when(standsFirm, [
    'Intercept - once per round, as an immediate action, when a melee or ranged weapon would hit an adjacent ally, you can take the hit instead. It hits you whatever your AC or miss chance, with its normal effects.',
    "Interception - une fois par round, par une action immédiate, lorsqu'une arme de corps à corps ou à distance devrait toucher un allié adjacent, vous pouvez encaisser le coup à sa place. Il vous touche quelles que soient votre CA et vos chances d'être raté, avec ses effets normaux.",
  ]),
  5930: improvised(about('Improvised weapon', 'no penalty', 'aucun malus'), ['weapon', 'une arme']), // Survivalist
  6015: spiritGuide, // Spirit Guide
});

// Some powers appear here and under txtComb with different texts: 5890 lists skills here and
// attack rolls there, 5930 speaks of tools here and weapons there. The text of 5890 holds two
// headings in one string, with " ## " between them in both languages. In 6007 the formula itself
// gives the penalty, -10 up to level 7 and -5 from level 8. The minus sign is part of the number,
// so the sentence must not add another.
situational('txtComp', {
  // Terrain Dominance
  5890: when(
    (c) => !c.owns(powerIds.favoredEnemy),
    [
      'Favored enemy - bonus on Bluff, Knowledge, Perception, Sense Motive, and Survival ## Knowledge - can make untrained check against a favored enemy',
      'Ennemi juré - bonus aux tests de Bluff, Connaissances, Perception, Psychologie et Survie ## Connaissances - vous pouvez faire un test pour identifier un ennemi juré même sans entrainement',
    ],
  ),
  // Survivalist
  5930: improvised(['Improvised tool - no penalty', 'Outil improvisé - aucun malus'], ['tool', 'un outil']),
  // Quick Change
  6007: withValue(
    byClass('masterSpy')((level) => (level >= 8 ? -5 : -10)),
    (penalty) =>
      about(
        'Disguise',
        `you can assume a disguise in only 2d4 rounds by taking a ${penalty} penalty on your check.`,
        `vous pouvez vous déguiser en seulement 2d4 rounds si vous acceptez un malus de ${penalty} au test.`,
      ),
  ),
});

/**
 * These are names to be set into a sentence, not whole texts like the other pairs. The French
 * sentence puts "une" in front, so a French name here has to be feminine. The step at 0 covers the
 * levels before 8: level 7 still gives Empower Spell, level 8 gives Maximized Spell.
 */
const faithHealing: Steps<Bilingual> = {
  0: ['Empower Spell', "Extension d'effet"],
  8: ['Maximized Spell', 'Quintessence des sorts'],
};

// The formula yields a pair of names rather than a number, and the callback takes it apart by
// language. Only the name of the feat changes with the level, so the rest of the sentence has to
// be true of both feats.
situational('txtSorts', {
  // Faith Healing
  6030: withValue(
    byClass('holyVindicator')((level) => reached(level, faithHealing)),
    ([feat, frenchFeat]) => [
      `Faith Healing - any cure wounds spells you cast on yourself are automatically cast with the ${feat} feat, except that the spell neither counts as one of a higher level nor takes longer to cast. If it affects several creatures, only you have the benefit.`,
      `Guérison miraculeuse - tout sort de soin que vous lancez sur votre propre personne bénéficie d'une ${frenchFeat}, en revanche, le sort ne compte pas comme un sort de niveau supérieur et ne prend pas plus de temps à lancer. S'il affecte plusieurs créatures, vous seul en profitez.`,
    ],
  ),
});
