/** Fighters and their archetypes. */

import type { Bilingual } from '../../text/language';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import type { Steps } from '../levels/by-level';
import { half, reached } from '../levels/by-level';
import { gained, level } from '../tables/growth';
import { byClass, inOne, ownValue, when, withValue } from './rows';
import { about, situational, together } from './table';

/**
 * Binds the class once, so the rules below pass a function of the fighter level, or a ready-made
 * one such as level or half, and get back a function that withValue can use. What counts is the
 * fighter level, not the character's total level.
 */
const fighter = byClass('fighter');

/** One at level 2, and one more every four levels. */
const training = fighter(gained(2, 4));

/** One power with two numbers. */
const relentlessSteed = [6494, 6495];
/**
 * Asks about the master's powers, not those of the creature in c, because the steed's benefit
 * comes from what its rider owns. Either of the two numbers is enough. The saving throw rule and
 * the ride check rule under 6490 share this test, so both texts appear and disappear together.
 */
const ridesRelentlessSteed = (c: Context) => relentlessSteed.some((power) => contextOf(c.master).owns(power));

// The keys are the numbers of powers, and one power can have a rule in several columns, as 6468
// and 6490 do here and further down. Rules with training rise together: +1 at fighter level 2, +2
// at 6, +3 at 10. Bravery takes the value stored with the power instead. A rule returns its texts
// as an English and French pair, in that order.
situational('txtJS', {
  3381: withValue(ownValue, (bonus) => about('Fear effects', `+${bonus}`)), // Bravery
  // Agility
  6442: withValue(training, (bonus) => [
    `Agility - +${bonus} against effects that cause him to become paralyzed, slowed, or entangled.`,
    `Agilité - +${bonus} contre les effets visant à vous paralyser, vous ralentir ou vous enchevêtrer.`,
  ]),
  6447: withValue(training, (bonus) =>
    together(about('Death effects', `+${bonus}`), about('Energy Drain', `+${bonus}`)),
  ), // Spark of Life
  // Weapon Guard
  6468: withValue(training, (bonus) => [
    `Weapon Guard - +${bonus} against any effect that targets your chosen weapon.`,
    `Arme gardienne - +${bonus} contre les effets prenant votre arme de prédilection pour cible.`,
  ]),
  // Steadfast Mount
  6490: when(ridesRelentlessSteed, [
    'Relentless Steed - you can reroll a saving throw.',
    'Monture acharnée - vous pouvez relancer un jet de sauvegarde.',
  ]),
  // Stand Firm
  6498: withValue(training, (bonus) => [
    `Stand Firm - +${bonus} against trample attacks.`,
    `Tenez bon - +${bonus} contre le piétinement.`,
  ]),
});

/** Who gets what cover behind the shield. */
const covers: Steps<Bilingual> = {
  0: ['partial cover to yourself and all adjacent allies', "abri partiel à vous ainsi qu'à vos alliés adjacents"],
  13: [
    'cover and evasion to one adjacent ally or partial cover to yourself and all adjacent allies',
    "abri ainsi que le pouvoir d'esquive totale à un unique allié adjacent ou un abri partiel à tous vos alliés adjacents ",
  ],
  17: [
    'improved cover to a single adjacent ally or cover to yourself and all adjacent allies',
    'abri amélioré à un unique allié adjacent ou un abri à tous vos alliés adjacents ',
  ],
};

// Evasive Archer counts in steps of four from level 9 and doubles the result: level 13 gives 2 * 1
// = +2 and level 17 gives 2 * 2 = +4. Mirror Move reaches a new step at 3, 7, 11 and so on: level
// 11 gives 12 / 4 = +3. Shield Ally is one sentence built from parts, whose order matters because
// the cover from the table stands between the opening and the duration. The Stealth remark joins
// from level 13, the same level at which the table moves past partial cover.
situational('txtCA', {
  // Evasive Archer
  6412: withValue(
    fighter((level) => 2 * Math.floor((level - 9) / 4)),
    (bonus) => about('Ranged attacks', `+${bonus} (dodge)`),
  ),
  // Mirror Move
  6471: withValue(
    fighter((level) => Math.floor((level + 1) / 4)),
    (bonus) => [
      `Mirror Move - +${bonus} (insight) when attacked by your chosen weapon.`,
      `Mouvement miroir - +${bonus} (intuition) lorsque vous êtes attaqué avec une arme semblable à votre arme de prédilection.`,
    ],
  ),
  // Shield Ally
  6502: withValue(fighter(level), (level) =>
    inOne(
      [
        'Shield Ally - if you are using a heavy or tower shield, you can, as a move action, provide ',
        'Bouclier allié - si vous utilisez un pavois ou un écu, vous pouvez, par une action de mouvement, procurer un ',
      ],
      reached(level, covers),
      [' until the beginning of your next turn.', " jusqu'au début de votre prochain tour."],
      level >= 13 && [' This cover does not allow Stealth checks..', ' Cet abri ne permet pas de test de Discrétion.'],
    ),
  ),
});

// Here the value that depends on the level is a pair of words, not a number, so the text function
// takes it apart by language. The keys are the levels from which an entry holds: Shield Buffet
// needs a move action up to level 12 and a swift action from 13, and the Burst of Speed penalty of
// -1 goes away at level 7.
situational('txtComb', {
  // Shield Buffet
  6485: withValue(
    fighter((level) =>
      reached(level, { 0: ['move action', 'action de mouvement'], 13: ['swift action', 'action rapide'] }),
    ),
    ([action, frenchAction]) => [
      `Shield Buffet - as a ${action}, you can make a combat maneuver check to hinder an adjacent foe with your shield. If it succeeds, the foe takes a -2 penalty to AC against your attacks and on its attack rolls against you until the start of your next turn.`,
      `Frappe du bouclier - par une ${frenchAction}, vous pouvez faire un test de manœuvre offensive pour gêner un adversaire adjacent avec votre bouclier. En cas de réussite, il subit un malus de -2 à la CA contre vos attaques et aux jets d'attaque contre vous jusqu'au début de votre prochain tour.`,
    ],
  ),
  // Burst of Speed
  7378: withValue(
    fighter((level) => reached(level, { 0: ['-1', '-1'], 7: ['no penalty', 'aucune pénalité'] })),
    ([penalty, frenchPenalty]) => about('Charge', `${penalty} to AC`, `${frenchPenalty} à la CA`),
  ),
});

// Weapon Guard stands here under the same number as among the saving throws, with the same bonus,
// because the power helps against both kinds of attempt. A change to its progression has to reach
// both rules, which it does as long as both use training.
situational('txtMan', {
  // Shattering Strike
  6429: withValue(training, (bonus) =>
    about(
      'Sunder',
      `+${bonus} on damage rolls made against objects.`,
      `+${bonus} sur les jets de dégâts faits contre les objets.`,
    ),
  ),
  // Weapon Guard
  6468: withValue(training, (bonus) => {
    // Shared by the two entries below, since the French wording is the same for both maneuvers.
    const french = `+${bonus} au DMD avec votre arme de prédilection.`;
    // Two entries, one under each maneuver's heading, so that a reader who looks up either of them
    // finds the bonus.
    return together(
      about('Sunder', `+${bonus} on CMD with your chosen weapon.`, french),
      about('Disarm', `+${bonus} on CMD with chosen weapon.`, french),
    );
  }),
});

// Quick Sniper grows with half the fighter level, so level 10 gives +5, while Deceptive Strike
// follows the slower training steps and has +3 at that level.
situational('txtComp', {
  // Quick Sniper
  6402: withValue(fighter(half), (bonus) =>
    about('Stealth', `+${bonus} when sniping`, `+${bonus} lorsque vous êtes embusqué`),
  ),
  // Deceptive Strike
  6436: withValue(training, (bonus) => [
    `Bluff - +${bonus} to feint or create a diversion to hide.`,
    `Bluff - +${bonus} pour feinter ou créer une diversion.`,
  ]),
  // Steadfast Mount
  6490: when(ridesRelentlessSteed, [
    'Relentless Steed - you can reroll a ride check.',
    "Monture acharnée - vous pouvez relancer un test d'équitation.",
  ]),
});
