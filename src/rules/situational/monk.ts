/** Monks and their archetypes. */

import { type Bilingual, plural } from '../../text/language';
import type { Context } from '../context';
import { reached } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { favouredClassChoices, level } from '../tables/growth';
import { byClass, inOne, withValue } from './rows';
import { about, situational } from './table';

/**
 * Binds the class, so the functions passed to it work on the monk level. Rules that need the whole
 * context as well call levelIn themselves.
 */
const monk = byClass('monk');

// From level 16 on a single word turns the meaning around: mind-affecting and teleportation
// effects are first the exception and then covered too. reached is given its type here so that the
// entries count as pairs of texts and can be taken apart by language.
situational('txtCA', {
  // Bastion Stance
  6573: withValue(
    monk((level) => reached<Bilingual>(level, { 0: ['except', 'sauf'], 16: ['even', 'même'] })),
    ([word, frenchWord]) => [
      `Bastion Stance - if you start and end your turn in the same space, you cannot be knocked prone or forcibly moved until the start of your next turn, ${word} by mind-affecting or teleportation effects.`,
      `Posture du bastion - si vous commencez et terminez votre tour dans la même case, vous ne pouvez pas être jeté à terre ni déplacé contre votre volonté avant le début de votre prochain tour, ${frenchWord} par des effets mentaux ou de téléportation.`,
    ],
  ),
});

/**
 * Owning this power widens the text of Steal Ki. It has no rule of its own in this file.
 */
const LIFE_FROM_A_STONE = 6593;

/** With two words in French and one in English for whose ki can be stolen. */
function stealKi(c: Context): Bilingual {
  // The English word goes before "enemy" in the sentence, while the French one brings its noun
  // along and is used twice there. That is why the two halves of a pair do not match word for
  // word.
  const [victim, frenchVictim] = c.owns(LIFE_FROM_A_STONE)
    ? ['any', "n'importe quel adversaire"]
    : ['a living', 'un adversaire vivant'];
  // Kept at 0 or above because the text writes a plus sign in front: a Wisdom modifier of -1 shows
  // as +0, not as "+-1".
  const bonus = Math.max(0, c.modifier('sagesse'));
  // The sentence on diseases joins at monk level 11. Below that the last argument is false and the
  // text ends with the recovery of ki. The added parts begin with a space that separates them from
  // what comes before.
  return inOne(
    [
      `Steal Ki - if you score a confirmed critical hit against a living enemy or reduce ${victim} enemy to 0 or fewer hit points, you can steal some of that creature's ki.`,
      `Subtilisation de ki - si vous confirmez un coup critique contre ${frenchVictim} ou réduisez ${frenchVictim} à 0 point de vie ou moins, vous pouvez vous emparer d'une partie de son ki.`,
    ],
    [
      ' You recover 1 ki point, as long as your pool still holds at least 1 and stays within its maximum.',
      ' Vous récupérez 1 point de ki, tant que votre réserve en contient encore au moins 1 et ne dépasse pas son maximum.',
    ],
    levelIn('monk', c.record) >= 11 && [
      ` Each time you successfully steal ki, you can make an immediate saving throw with a +${bonus} bonus against one disease you are suffering from. `,
      ` Chaque fois que vous parvenez à dérober du ki, vous pouvez effectuer immédiatement un jet de sauvegarde avec un bonus de +${bonus} contre une maladie qui vous affecte. Un échec à ce jet de sauvegarde n'a aucune conséquence négative.`,
    ],
  );
}

// Stunning Fist adds its conditions as the level rises, and each part continues the sentence of
// the one before, so their order must stay. At level 12 the text runs from stunned or fatigued
// through sickened to staggered. Below level 4 all the parts are false. For Quivering Palm the
// value is the monk level itself, read as days. Drunken Strength divides the level by 5 and drops
// the rest: level 12 gives 2 points of ki for 2d6 damage. Ki Sacrifice puts the offer of
// resurrection in the middle from level 15, before the closing remarks that hold at any level.
situational('txtComb', {
  // Stunning Fist
  23: withValue(monk(level), (level) =>
    inOne(
      level >= 4 && [
        'Stunning Fist - target stunned (1 rd) or fatigued (1 rd)',
        'Coup étourdissant - victime étourdie (1 rd) ou fatiguée (1 rd)',
      ],
      level >= 8 && [' or sickened (1 min)', ' ou fiévreuse (1 min)'],
      level >= 12 && [' or staggered (1d6+1 rd)', ' ou chancelante (1d6+1 rd)'],
      level >= 16 && [' or blinded or deafened', ' ou aveugle ou sourde'],
      level >= 20 && [' or paralyzed (1d6+1 rd)', ' ou paralysée (1d6+1 rd)'],
    ),
  ),
  // Quivering Palm
  3628: withValue(monk(level), (days) => [
    `Quivering Palm - this is an attack action. You can try to slay the victim at any later time as long as the attempt is made within  ${days} days, you can have no more than 1 quivering palm in effect at one time`,
    `Paume vibratoire - c'est une action d'attaque. Vous pouvez décider de tuer la cible à tout instant tant que cette tentative a lieu moins de  ${days} jours après l'attaque, vous ne pouvez activer plus d&rsquo;un effet de paume vibratoire à la fois`,
  ]),
  // Drunken Strength
  6561: withValue(
    monk((level) => Math.floor(level / 5)),
    (points) => {
      // The plural ending depends on the number of points, and both languages share it.
      const s = plural(points);
      return [
        `Drunken Strength - you can spend ${points} point${s} of ki as a swift action to inflict ${points}d6 points of damage more with one successful melee attack. You can decide it after the attack roll. You need at least 1 drunken ki point.`,
        `Force de l'ivrogne - vous pouvez dépenser ${points} point${s} de ki par une action rapide pour infliger ${points}d6 points de dégâts de plus avec une attaque au corps à corps réussie. Vous pouvez en décider après le jet d'attaque. Il vous faut au moins 1 point de ki de l'ivresse.`,
      ];
    },
  ),
  // Ki Sacrifice
  6566: withValue(monk(level), (level) =>
    inOne(
      [
        'Ki Sacrifice - with a ritual of 1 hour you can give up all your ki, at least 6 points, to cast raise dead.',
        "Sacrifice de ki - par un rituel d'une heure, vous pouvez sacrifier tout votre ki, au moins 6 points, pour lancer rappel à la vie.",
      ],
      level >= 15 && [
        ' With at least 8 points you can cast resurrection instead.',
        ' Avec au moins 8 points, vous pouvez lancer résurrection à la place.',
      ],
      [
        ' The ritual needs no material component. Your ki does not return until 24 hours have passed.',
        ' Le rituel ne demande aucune composante matérielle. Votre ki ne revient pas avant 24 heures.',
      ],
    ),
  ),
  // Ki Weapons
  6571: withValue(monk(level), (level) => {
    // Appears only in the part shown from level 11 on, so in practice the limit reads 3 at levels
    // 11 to 14 and 5 from 15.
    const most = level >= 15 ? 5 : 3;
    // The first part holds for every owner of the power. The second adds the enhancement bonus,
    // where each point of ki buys +1 or its equivalent up to the limit above.
    return inOne(
      [
        'Ki Weapons - as a swift action, 1 ki point lets an improvised weapon deal the damage of your unarmed strike for 1 round.',
        "Armes ki - par une action rapide, 1 point de ki permet à une arme improvisée d'infliger les dégâts de vos attaques à mains nues pendant 1 round.",
      ],
      level >= 11 && [
        ` Ki can also give it an enhancement bonus or magic weapon abilities for 1 round, at 1 point for each +1 or its equivalent. You may not spend more than ${most} points of ki at one time for this purpose. Improvised weapons can have such abilities even where they normally could not.`,
        ` Le ki peut aussi lui donner un bonus d'altération ou des propriétés d'arme magique pendant 1 round, pour 1 point par +1 ou équivalent. Vous ne pouvez pas dépenser plus de ${most} points de ki à la fois de cette manière. Les armes improvisées peuvent recevoir ces propriétés même si elles ne le permettent normalement pas.`,
      ],
    );
  }),
  6591: stealKi, // Steal Ki
  // Sipping Demon
  6594: (c) => {
    // At least 1, so a Wisdom modifier of 0 or less still gives one point on a critical hit. With
    // a modifier of +4 the text says 4.
    const gained = Math.max(1, c.modifier('sagesse'));
    // The maximum is the monk level, not the character's total level. A monk 6 with four levels in
    // another class can hold 6 temporary hit points.
    const most = levelIn('monk', c.record);
    return [
      `Sipping Demon - each melee attack that hits an enemy gives you 1 temporary hit point. You gain ${gained} temporary hit points when you score a critical hit. The maximum number of temporary hit points you can have is ${most}. They vanish after 1 hour. This works only while you have at least 1 ki point left.`,
      `Démon assoiffé - chaque attaque au corps à corps qui touche un adversaire vous donne 1 point de vie temporaire. Vous gagnez ${gained} points de vie temporaires lorsque vous confirmez un coup critique. Le nombre maximum de points de vie temporaires dont vous pouvez bénéficier est ${most}. Ils disparaissent après 1 heure. Ce pouvoir ne fonctionne que s'il vous reste au moins 1 point de ki.`,
    ];
  },
});

situational('txtComp', {
  // High Jump
  3622: (c) => {
    // The spent ki point is worth 20, and the favoured class choices of a gnome monk come on top:
    // if they count 3, the text shows +23. The sum goes into the texts of both languages.
    const bonus = 20 + favouredClassChoices(c.record, 'monk', 'gnome');
    // about gets one heading in English, followed by the text for each language. The running start
    // at the beginning of the text costs nothing, and only the bonus after it needs the ki point.
    return about(
      'Acrobatics',
      `you always count as having a running start when making jump checks, by spending 1 point from your ki pool as a swift action, you gain +${bonus} on checks made to jump for 1 round`,
      `vous êtes toujours considéré comme ayant de l'élan lors de vos sauts, vous pouvez utiliser un point de votre réserve de ki pour bénéficier de +${bonus} aux tests pour sauter pendant 1 round (action rapide)`,
    );
  },
});
