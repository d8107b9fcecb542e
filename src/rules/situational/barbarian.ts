/** Barbarians and rage powers. */

import { powerIds } from '../../model/ids/powers';
import type { Bilingual } from '../../text/language';
import { wearsArmour } from '../bonuses/worn';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { calcNivPouDeRage } from '../levels/option-levels';
import { typedBonus } from '../stats/saving-throws';
import { ownNumber } from '../tables/entries';
import { favouredClassChoices, level } from '../tables/growth';
import { byClass, entered, inOne, ownValue, when, withValue } from './rows';
import { about, type SituationalRule, situational } from './table';

/**
 * Builds the texts for barbarians and their rage powers, in groups for saves, armour class,
 * combat, maneuvers and skills. Most rows read the number stored under their own id and put it
 * into an English and a French sentence; a few combine it with the morale bonus of rage, the class
 * level or favoured class choices. Rage is handled in two ways: some rows exist only while
 * `isRaging` holds, others are given regardless and name the condition in their text. `isRaging`
 * asks `has`, whereas the tests for greater powers ask `owns`, and the two should not be swapped
 * without thought.
 */
const isRaging = (c: Context) => c.has(powerIds.rage);

/**
 * Serves Elemental Fury alone, whose damage follows the class level. Renewed Vigor counts with
 * `calcNivPouDeRage` instead, and the other rows don't need a level.
 */
const barbarian = byClass('barbarian');

/** Better against the stone traps that dwarven rogues know. */
const trapSense =
  ([english, french]: Bilingual): SituationalRule =>
  (c, _, id) => {
    // Two favoured class choices are worth one point against stone traps. With a bonus of 2 and
    // five choices, `better` is 2 + floor(5 / 2) = 4.
    const bonus = ownNumber(c, id);
    const better = bonus + Math.floor(favouredClassChoices(c.record, 'rogue', 'dwarf') / 2);
    // The stone trap piece shows the whole bonus, not the surplus, so the example reads +2 and
    // then +4 regarding stone traps. A single choice rounds down to 0, `better` equals `bonus`,
    // and the piece is false.
    return inOne(
      about('Traps', `+${bonus}${english}`, `+${bonus}${french}`),
      better > bonus && [`, +${better} regarding stone traps.`, `, +${better} avec des pièges de pierre.`],
    );
  };

/** The morale bonus of rage on Will saves. */
function moraleOfRage(c: Context): number {
  // The strongest power is asked for first, so owning both mighty and greater rage gives 4 and not
  // 3. Plain rage is the fallback of 2, returned without checking that the character rages; Liquid
  // Courage does that check before it calls this.
  if (c.owns(powerIds.mightyRage)) return 4;
  return c.owns(powerIds.greaterRage) ? 3 : 2;
}

situational('txtJS', {
  1213: trapSense([' on Reflex saves', ' aux jets de Réflexes']), // Trap Sense
  // Superstition
  1244: (c, _, id) => {
    const bonus = ownNumber(c, id);
    // Superstition gives a morale bonus, and bonuses of one type don't add up, so the morale bonus
    // a save already has is taken off. With a bonus of 5 and a morale bonus of 2 on 'Vol' alone,
    // the results are 5 and 3, and the text adds "+3 on Will saves". The floor of 0 covers a save
    // whose present morale bonus is the larger one.
    const [onAll, onWill] = (['Vig', 'Vol'] as const).map((save) => Math.max(0, bonus - typedBonus(c, save, 'mor')));
    // The last piece starts with the full stop that ends the sentence before it, so the text reads
    // properly whether or not the part on Will saves is there.
    return inOne(
      about(
        'When raging',
        `+${bonus} (morale) against spells, spell-like abilities and supernatural abilities`,
        `+${bonus} (moral) contre les sorts, les pouvoirs magiques et les capacités surnaturelles`,
      ),
      onWill < onAll && [`, +${onWill} on Will saves`, `, +${onWill} aux jets de Volonté`],
      [
        '. You cannot be a willing target of any spell',
        '. Vous ne pouvez pas vous soumettre volontairement aux effets d&rsquo;un sort',
      ],
    );
  },
  // Naked Courage
  1248: when(
    (c) => !wearsArmour(c),
    withValue(ownValue, (bonus) => about('Fear effects', `+${bonus} (morale)`)),
  ),
  // Chaos Totem, Lesser
  6062: withValue(ownValue, (bonus) => [
    `While raging - +${bonus} (resistance) against confusion, insanity, polymorph, and effects with the lawful descriptor`,
    `En rage - +${bonus} (résistance) contre la confusion, la folie, le métamorphisme et les effets de la magie du registre Loyal`,
  ]),
  // Liquid Courage
  6083: when(isRaging, (c, given, id) =>
    about('Mind-affecting effects', `+${entered(c, given, id) + moraleOfRage(c)} (morale)`),
  ),
});

// Guarded Stance and Rolling Dodge appear only during rage, so their texts don't mention it. The
// totem row isn't tied to `isRaging` and therefore has to say "While raging" itself.
situational('txtCA', {
  1213: trapSense(['', '']), // Trap Sense
  // Guarded Stance
  1234: when(
    isRaging,
    withValue(ownValue, (bonus) => [
      `Guarded Stance - +${bonus} (dodge) against melee attacks`,
      `Posture défensive - +${bonus} (esquive) contre les attaques de corps-à-corps`,
    ]),
  ),
  // Rolling Dodge
  1242: when(
    isRaging,
    withValue(ownValue, (bonus) => [
      `Rolling Dodge - +${bonus} (dodge) against distance attacks`,
      `Roulé-Boulé - +${bonus} (esquive) contre les attaques à distance`,
    ]),
  ),
  1263: withValue(ownValue, (bonus) => about('Surprise round', `+${bonus} (insight)`)), // Sixth Sense
  // Chaos Totem, Lesser
  6062: withValue(ownValue, (bonus) => [
    `While raging - +${bonus} (deflection) against the attacks of lawful creatures`,
    `En rage - +${bonus} (parade) contre les créatures d'alignement Loyal`,
  ]),
});

/**
 * One die for four full levels: level 9 with a Constitution modifier of 3 gives floor(9 / 4) = 2
 * and the text "2d8+3". The result is a finished string, which the row inserts as it stands.
 */
const healingDice = (c: Context) => `${Math.floor(calcNivPouDeRage(c) / 4)}d8+${c.modifier('constitution')}`;

// Ferocious Trample, the last row, is the one that looks beyond the character at hand. It belongs
// to the mount, while the rage and the greater version of the power are the rider's, so both
// questions go to the context built from `c.master`.
situational('txtComb', {
  // Powerful Blow
  1222: withValue(ownValue, (bonus) =>
    about(
      'When raging',
      `1/rage: with a swift action decided before the roll to hit is made, you can add +${bonus} to a single damage roll`,
      `1/rage : vous pouvez, en une action rapide précédant un jet d'attaque, ajouter +${bonus} au jet de dégâts`,
    ),
  ),
  // Renewed Vigor
  1230: withValue(healingDice, (dice) =>
    about(
      'When raging',
      `1/d: you can heal ${dice} points of damage (standard action)`,
      `1/j : vous pouvez, en une action simple, vous soigner de ${dice} points de dégâts`,
    ),
  ),
  // Battle Scavenger
  1252: (c, _, id) => {
    const bonus = ownNumber(c, id);
    // The freedom from penalties holds whatever the number is. Only the damage piece depends on a
    // bonus above 0, which keeps a "+0" out of the sentence.
    return inOne(
      [
        'Battle Scavenger - you suffer no penalty on attack rolls when using an improvised weapon or a weapon with the broken condition',
        'Récupérateur de guerre - vous ne subissez aucune pénalité lorsque vous utilisez une arme improvisée ou cassée',
      ],
      bonus > 0 && [
        `. In addition, you gain a +${bonus} to damage roll with such weapon`,
        ` et bénéficiez même de +${bonus} aux dégâts avec une telle arme`,
      ],
    );
  },
  // Elemental Fury
  1253: (c, given, id) => {
    // This text needs two numbers from different sources, the rounds stored under the id and the
    // damage from the class level. The rule therefore takes its three arguments itself and hands
    // them on unchanged to the function that `barbarian(level)` returns.
    const rounds = ownNumber(c, id);
    const damage = barbarian(level)(c, given, id);
    return about(
      'When raging',
      `you add ${rounds} to the total number of rounds that you can rage that day when you take ${damage} energy damage points`,
      `vous ajoutez ${rounds} au nombre de rounds total pendant lesquels vous pouvez rester en rage durant la journée lorsque vous subissez ${damage} points de dégâts élémentaires`,
    );
  },
  // Ferocious Trample: the mount has it while its rider rages
  6097: when(
    (c) => isRaging(contextOf(c.master)),
    (c) =>
      inOne(
        [
          'Ferocious Trample - creatures in the path of the mount, or that threaten a square it passes through, can make attacks of opportunity against the mount or against its rider, but not against both.',
          "Piétinement féroce - les créatures qui se trouvent sur le chemin de la monture, ou qui menacent une case qu'elle traverse, peuvent porter des attaques d'opportunité contre elle ou contre son cavalier, mais pas contre les deux.",
        ],
        contextOf(c.master).owns(powerIds.greaterFerociousTrample) && [
          ' As a free action, the mount can also try to overrun a creature that failed its Reflex save or gave it up for an attack of opportunity.',
          " Par une action libre, la monture peut aussi tenter de renverser une créature qui a raté son jet de Réflexes ou y a renoncé pour porter une attaque d'opportunité.",
        ],
      ),
  ),
});

// None of these rows checks for rage. "When raging" is only the label, so players can read the
// texts before they start to rage.
situational('txtMan', {
  // Strength Surge
  1233: withValue(ownValue, (bonus) =>
    about(
      'When raging',
      `1/rage: you can add ${bonus} on one Strength check or combat maneuver check, or to your CMD (immediate action)`,
      `1/rage : vous pouvez bénéficier de ${bonus} à un jet de Force, à votre BMO ou à votre DMD (action immédiate)`,
    ),
  ),
  // Knockback
  1241: withValue(ownValue, (damage) =>
    about(
      'When raging',
      `you can make a bull rush attempt against one target in place of a melee attack (dam. : ${damage}). You do not need to move with the target if successful. This does not provoke an AO`,
      `vous pouvez tenter une bousculade contre une cible à la place d&rsquo;une attaque de corps à corps (deg : ${damage}). Vous n'êtes pas obligé de vous déplacer avec la cible en cas de réussite. Cette technique ne provoque pas d&rsquo;AO`,
    ),
  ),
  1251: withValue(ownValue, (bonus) => about('Sunder', `+${bonus} on the damage roll`, `+${bonus} aux dégâts`)), // Destructive
});

// The wording contains no number, so `when` receives the finished pair of texts directly instead
// of a rule that computes a value.
situational('txtComp', {
  // Raging Leaper
  1243: when(
    isRaging,
    about(
      'Acrobatics',
      'you are always considered to have a running start',
      "vous êtes toujours considéré comme ayant de l'élan lors des sauts",
    ),
  ),
});
