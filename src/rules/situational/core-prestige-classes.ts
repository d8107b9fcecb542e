/** Arcane archers, arcane tricksters, assassins and pathfinder chroniclers. */

import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { level } from '../tables/growth';
import { byClass, inOne, ownValue, withValue } from './rows';
import { about, nothing, situational, together } from './table';

/**
 * Builds the texts for four prestige classes from levels, stored values and alignment, and hands
 * them over section by section when the module is imported. Assassin and chronicler entries share
 * a formula bound to their class, whose result stands for rounds, days, companions or a bonus
 * according to the sentence it enters. The aligned arrows take their words from two small tables,
 * one for each axis of the alignment. Text about working from a distance is kept once and used for
 * two skills.
 */
const assassin = byClass('assassin');
const chronicler = byClass('pathfinderChronicler');

situational('txtJS', {
  4044: withValue(ownValue, (bonus) => about('Poison', `+${bonus}`)), // Save Bonus Against Poison
});

/** Arrows get a quality that agrees with both ends of the archer's alignment. */
const lawOrChaos: Readonly<Record<string, Bilingual>> = {
  N: ['anarchic, axiomatic', 'anarchique, axiomatique'],
  L: ['axiomatic', 'axiomatique'],
  C: ['anarchic', 'anarchique'],
};
/**
 * These phrases come second and bring their own separator, which must fit after any phrase of the
 * first table. "LG" gives "axiomatic or holy", "LN" gives "axiomatic, holy, or unholy".
 */
const goodOrEvil: Readonly<Record<string, Bilingual>> = {
  N: [', holy, or unholy', ', sainte ou impie'],
  E: [' or unholy', ' ou impie'],
  G: [' or holy', ' ou sainte'],
};

/**
 * Reads the first letter for law or chaos and the last for good or evil, so the alignment must be
 * written in that order. A lone "N" is both first and last and therefore offers all four
 * qualities. Letters that a table lacks, and an empty alignment, fall back to the neutral row of
 * that table.
 */
function qualitiesOfArrows({ record }: Context): Bilingual {
  return inOne(
    lawOrChaos[record.alignement.charAt(0)] ?? lawOrChaos.N,
    goodOrEvil[record.alignement.slice(-1)] ?? goodOrEvil.N,
  );
}

// The class level enters most of these sentences unchanged: an assassin of level 5 paralyzes for
// 1d6+5 rounds. True Death instead passes its own function, which adds the level to 10, so level 9
// gives DC 19. That function's parameter hides the imported formula of the same name, and inside
// it level is a plain number.
situational('txtComb', {
  // Enhance Arrows (aligned)
  4027: withValue(qualitiesOfArrows, ([qualities, frenchQualities]) => [
    `Enhance Arrows (aligned) - non-magical arrow gains one of the following weapon qualities: ${qualities} (to be chosen every morning)`,
    `Flèche magique (alignement) - une flèche normale gagne une des propriétés suivantes : ${frenchQualities} (à choisir chaque matin)`,
  ]),
  // Death Attack
  4043: withValue(assassin(level), (rounds) => [
    `Death Attack - if you study your victim during 3 rds and then make a sneak attack within 3 rds you can kill or paralyze during 1d6+${rounds} rd the target if it misses a Fort save (studying a victim is a standard action)`,
    `Attaque mortelle - si vous étudiez votre victime pendant 3 rd puis lui administrez une attaque sournoise dans les 3 rd vous pouvez la tuer ou la paralyser pendant 1d6+${rounds} rd si elle rate son jet de Vig (étudier une victime est une action simple)`,
  ]),
  // True Death
  4046: withValue(
    assassin((level) => 10 + level),
    (dc) => [
      `True Death - one must make a caster level check to bring back from the dead a victim of your death attack, remove curse negates the effect (DC ${dc})`,
      `Vraie mort - il faut réussir un test de NLS pour ressusciter la victime d'une de vos attaques mortelles, délivrance des malédictions annule cet effet (DD ${dc})`,
    ],
  ),
  // Pathfinding
  4057: withValue(chronicler(level), (companions) => [
    `Pathfinding - you always use the &ldquo;road or trail&rdquo; overland movement modifier (you can extend this benefit to ${companions} companions with a DC 15 Survival check)`,
    `Découverte des sentiers - vous utilisez toujours le modificateur &laquo; chemin ou route &raquo; pour les déplacements sur longue distance (vous pouvez en faire bénéficier ${companions} compagnons avec un test de Survie DD 15)`,
  ]),
  // Epic Tales
  4059: withValue(chronicler(level), (days) => [
    `Epic Tales - you can write a performance down. It affects only its reader, who takes a full-round action to read it; where a skill modifier counts, it is that of Profession (scribe). It costs twice the usual rounds of performance, at most 10; it takes one hour to write and retains its power during ${days} days`,
    `Sagas épiques - vous pouvez écrire une représentation. Elle n'affecte que son lecteur, qui la lit par une action complexe ; là où un modificateur de compétence compte, c'est celui de Profession (scribe). Elle coûte deux fois plus de rounds de représentation que d'habitude, au maximum 10 ; il faut une heure pour l'écrire et sa puissance reste pendant ${days} jours`,
  ]),
  // Whispering Campaign
  4060: withValue(chronicler(level), (days) => [
    `Whispering Campaign - you cast doom on one creature, or enthrall listeners; at the end of your speech, those who fail their save shift their attitude toward the target group by one step for ${days} days`,
    `Rumeurs - vous lancez imprécation sur une créature, ou captivez des auditeurs ; à la fin de votre discours, ceux qui ratent leur jet de sauvegarde changent d'un cran d'attitude vis-à-vis du groupe ciblé pendant  ${days} jours`,
  ]),
});

/**
 * Both texts begin with the verb because a skill heading and a dash come before them. They are
 * shared by two skills, so the wording must not name either one.
 */
const fromAfar = {
  english:
    'can be used at a range of 30 feet, working at a distance increases the normal skill check DC by 5 and you cannot take 10 on this check (any object to be manipulated must weigh 5 pounds or less)',
  french:
    'peut être utilisée à distance dans un rayon de 9 mètres, exécuter ces actions de loin augmente le DD de 5 et interdit de faire 10 (vous pouvez manipuler ainsi un objet de deux kilos et demi ou moins)',
};

// Ranged Legerdemain looks at each skill separately and puts nothing in the place of one whose
// record value is not above 0. With sabotage_DM at 0 and escamotage_DM at 3, only the Sleight of
// Hand text remains. The other two entries take their bonus from different sources: Hidden Weapons
// from the assassin level, Master Scribe from the power's own value.
situational('txtComp', {
  // Hidden Weapons
  4045: withValue(assassin(level), (bonus) => [
    `Sleight of Hand - +${bonus} to hide a weapon`,
    `Escamotage - +${bonus} pour dissimuler une arme`,
  ]),
  // Master Scribe
  4054: withValue(ownValue, (bonus) =>
    together(
      [
        `Use Magic Device - +${bonus} when involving scrolls or other written magical items`,
        `Utilisation d'objets magiques - +${bonus} quand il s'agit de parchemins ou d'objets magiques écrits`,
      ],
      about(
        'Linguistics',
        'you can decipher a text as a full-round action, you can always take 10',
        'vous pouvez toujours faire 10, vous pouvez déchiffrer un texte en une action complexe',
      ),
      ['Profession (scribe) - you can always take 10', 'Profession (scribe) - vous pouvez toujours faire 10'],
    ),
  ),
  // Ranged Legerdemain
  4221: ({ record }) =>
    together(
      record.sabotage_DM > 0 ? about('Disable Device', fromAfar.english, fromAfar.french) : nothing,
      record.escamotage_DM > 0 ? [`Sleight of Hand - ${fromAfar.english}`, `Escamotage - ${fromAfar.french}`] : nothing,
    ),
});
