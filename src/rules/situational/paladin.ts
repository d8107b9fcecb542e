/** Paladins and their oaths, and whoever else smites. */

import { powerIds } from '../../model/ids/powers';
import type { Bilingual } from '../../text/language';
import { smitesByTemplate } from '../attacks/smiting';
import type { Context } from '../context';
import { reached } from '../levels/by-level';
import { channelsByTouch } from '../levels/channelling';
import { amount, part } from '../tables/entries';
import { level } from '../tables/growth';
import { byClass, entered, type Formula, inOne, isEntered, when, withBonus, withValue } from './rows';
import { about, nothing, type SituationalRule, situational, together } from './table';

/**
 * Takes a growth such as `level` and gives a formula for this class. It serves the paladin's own
 * powers, 6608 and 6614. The rules 6610 and 6616 read a level from the entered text instead, so
 * they do not depend on the character's own paladin level.
 */
const paladin = byClass('paladin');

/**
 * The default of `smite`, used by both Smite Chaos rules. The ability key is French.
 */
const charismaBonus: Formula<number> = (c) => c.modifier('charisme');
/**
 * As above, but 0 when `smitesByTemplate` holds. The note for power 27 under txtComb makes the
 * same test, so the two should change together.
 */
const ownBonus: Formula<number> = (c) => (smitesByTemplate(c) ? 0 : c.modifier('charisme'));
/**
 * The character is ignored: the number comes from the entered text alone. `smite` uses it as a
 * bonus for the two auras, and `levelOfFaith` reads the same position as a level.
 */
const firstEntered = (_: Context, given: string) => part(given, 1);

/**
 * Builds the rule for one kind of smite, so that the variants differ just in name and in where the
 * bonus comes from. With a Charisma modifier of 3 and the default formula it reads "+3
 * (deflection) against the target". The two auras pass `firstEntered`, which makes their bonus
 * independent of this character's Charisma.
 */
const smite = (english: string, french: string, deflection = charismaBonus): SituationalRule =>
  withBonus(deflection, (bonus) => [
    `${english} - +${bonus} (deflection) against the target`,
    `${french} - +${bonus} (parade) contre une cible`,
  ]);

/** The first number entered for Power of Faith is a level. */
const levelOfFaith = firstEntered;

// For 6616 the entered level decides the morale bonus: +1 up to 19, +2 from 20. The same power has
// a second rule under txtCA, which reads the same level for critical hits. The bonus of 7742
// depends on what was entered, not on a level, and its counterpart under txtComb asks for an
// entered 1.
situational('txtJS', {
  // Power of Faith
  6616: withValue(levelOfFaith, (level) => about('Fear effects', `+${level >= 20 ? 2 : 1} (morale)`)),
  // Cleansing Flame
  7742: when(isEntered(0), [
    'Spells and effects - +2 (sacred) against aberrations',
    'Sorts et effets - +2 (sacré) contre les aberrations',
  ]),
});

/** A chance that an attack does no more than its normal damage. */
const fortified: readonly Bilingual[] = [
  about('Critical hits', '25% chance to roll the damage normally', "25% de chances de rendre l'attaque subie normale"),
  about(
    'Sneak attacks',
    '25% chance to roll the damage normally',
    "25% de chances d'annuler les dégâts supplémentaires d'une attaque subie",
  ),
];

// 6610 adds whole entries as the entered level rises: none below 6, stabilization from 6, and from
// 18 also the two of `fortified`, spread so that critical hits and sneak attacks keep separate
// headings.
situational('txtCA', {
  27: smite('Smite Evil', 'Châtiment du mal', ownBonus), // Smite Evil
  2339: smite('Smite Good', 'Châtiment du bien', ownBonus), // Smite Good [fiendish]
  3681: smite('Smite Evil', 'Châtiment du mal', firstEntered), // Aura of Justice
  5387: smite('Smite Good', 'Châtiment du bien', firstEntered), // Aura of Vengeance
  7719: smite('Smite Chaos', 'Châtiment du Chaos'), // Smite Chaos [paladin]
  7599: smite('Smite Chaos', 'Châtiment du Chaos'), // Smite Chaos
  // Shared Defense
  6610: withValue(entered, (level) =>
    together(
      level >= 6 ? about('Stabilization', 'automatic', 'automatique') : nothing,
      ...(level >= 18 ? fortified : []),
    ),
  ),
  // Power of Faith
  6616: withValue(levelOfFaith, (level) => {
    // 0 up to level 15, 25 from 16, 50 from 20. The step at 0 gives low levels a number to compare
    // below.
    const chance = reached(level, { 0: 0, 16: 25, 20: 50 });
    // Without this case low levels would show a line promising a 0% chance.
    return chance === 0
      ? nothing
      : [`Critical Hits - ${chance}% chance to cancel.`, `Coups critiques - ${chance}% de chance de les annuler.`];
  }),
});

/**
 * A power id that stands here rather than in `powerIds`. Owning it adds the cheaper cost against
 * undead to the text of 3654.
 */
const SUPERIOR_CHANNELER = 7753;

// 6608 and 6614 describe what the paladin does, with the level taken from the class. In 6608 the
// closing full stop is a piece of its own, because any of the three level pieces may be the last
// one shown: level 6 stops after the stabilizing, level 11 after the bleed. The penalty of 7742
// needs both an entered 1 and a record of type aberration.
situational('txtComb', {
  // Smite Evil
  27: when(
    (c) => !c.owns(powerIds.smiteEvilAgainstUndead) && !smitesByTemplate(c),
    [
      'Especially Evil Creatures - outsiders of evil subtype, evil-aligned dragons or undead',
      'Créatures particulièrement maléfiques - extérieurs du sous-type du Mal, dragons maléfiques et morts-vivants',
    ],
  ),
  // Extra Channel
  1331: when(channelsByTouch, (c, _, id) => {
    // Four uses for each time the power is owned, so owning it three times gives 12.
    const uses = 4 * c.timesOwned(id);
    // Whoever lacks `layOnHands` gets the other name without a further test. This relies on
    // `channelsByTouch` having already let through the characters concerned.
    const [touch, frenchTouch] = c.owns(powerIds.layOnHands)
      ? ['Lay On Hands', 'Imposition des mains']
      : ['Touch of Corruption', 'Toucher de corruption'];
    // The heading is the resource that is spent, not the name of the power that grants the uses.
    return [
      `${touch} - ${uses} uses to channel energy only`,
      `${frenchTouch} - ${uses} utilisations consacrées à la canalisation`,
    ];
  }),
  // Channel Negative Energy
  5376: () => [
    'Channel Negative Energy - costs two uses of touch of corruption.',
    "Canalisation d'énergie négative - coûte deux utilisations de toucher de corruption.",
  ],
  // Channel Positive Energy
  3654: (c) =>
    inOne(
      [
        'Channel Positive Energy - cost two uses of lay on hands',
        "Canalisation d'énergie positive - coûte deux utilisations d'imposition des mains",
      ],
      c.owns(SUPERIOR_CHANNELER) && [' (one to harm undead)', ' (une pour blesser les morts-vivants)'],
      ['.', '.'],
    ),
  // Shared Defense
  6608: withValue(paladin(level), (level) =>
    inOne(
      [
        'Shared Defense - as a standard action, you can spend one use of lay on hands to give yourself and all adjacent allies a bonus to AC and saving throws',
        "Défense commune - par une action simple, vous pouvez dépenser une utilisation d'imposition des mains pour accorder un bonus à la CA et aux jets de sauvegarde à vous-même et à tous vos alliés adjacents",
      ],
      level >= 6 && [
        '; allies in the area stabilize automatically',
        ' ; les alliés dans la zone se stabilisent automatiquement',
      ],
      level >= 11 && [' and are immune to bleed', ' et sont immunisés contre les saignements'],
      level >= 18 && [
        '. They have a 25% chance to negate any critical hit or sneak attack against them, which does not stack with light, medium or heavy fortification',
        ". Ils ont 25% de chances d'annuler tout coup critique ou toute attaque sournoise contre eux, ce qui ne se cumule pas avec les propriétés de défense légère, intermédiaire ou lourde",
      ],
      ['.', '.'],
    ),
  ),
  // Power of Faith
  6614: withValue(paladin(level), (level) => {
    // 0 up to level 7, 1 from 8, 2 from 20. The 0 stands for no healing at all and is tested
    // below.
    const dice = reached(level, { 0: 0, 8: 1, 20: 2 });
    // The healing and the daylight depend on separate limits, so level 10 shows 1d4 without
    // daylight and level 12 shows both. The added pieces begin with a space because the sentence
    // before them is already closed.
    return inOne(
      [
        'Power of Faith - as a standard action, you can spend one use of lay on hands to give off a nimbus of light for 1 minute.',
        "Pouvoir de la foi - par une action simple, vous pouvez dépenser une utilisation d'imposition des mains pour vous entourer d'une aura de lumière pendant 1 minute.",
      ],
      dice > 0 && [
        ` The nimbus of light heals you and your allies, curing them of ${dice}d4 points of ability damage, as per the spell lesser restoration. This heals a creature only once a day.`,
        ` L'aura soigne vos alliés et vous-même de ${dice}d4 points d'affaiblissement temporaire de caractéristiques comme le sort de restauration partielle. Une créature ne peut en profiter qu'une fois par jour.`,
      ],
      level >= 12 && [
        ' For creatures sensitive to light, it counts as daylight.',
        ' Pour les créatures sensibles à la lumière, elle compte comme la lumière du jour.',
      ],
    );
  }),
  // Cleansing Flame
  7742: when(
    (c, given) => amount(given) === 1 && c.record.type === 'aberration',
    [
      'Cleansing Flame - -4 penalty on attack rolls against the flame creator and his allies',
      "Flamme purificatrice - -4 aux jets d'attaque contre le créateur de la flamme et ses alliés",
    ],
  ),
  // Holy Vessel
  7744: when(
    (c) => c.owns(powerIds.divineBondWithWeapon),
    [
      'Holy Vessel - you can share the bonuses of your divine bond among your weapon, your armor and your shield as you like.',
      'Réceptacle sacré - vous pouvez répartir à votre guise les bonus de votre lien divin entre votre arme, votre armure et votre bouclier.',
    ],
  ),
});
