/** What sorcerers have by their bloodlines. */

import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import type { Steps } from '../levels/by-level';
import { half, reached } from '../levels/by-level';
import { calcNivLignage } from '../levels/feature-levels';
import { each } from '../tables/bonuses';
import { level } from '../tables/growth';
import { byBloodline, inOne, ownValue, when, withValue } from './rows';
import { about, nothing, type SituationalRule, situational, together } from './table';

/** Many resistances double at level 9. */
const doubled = byBloodline((level) => (level >= 9 ? 4 : 2));

/** Powers of level 20 that take the place of an earlier one. */
const DEMONIC_MIGHT = 3291;
/**
 * Owning this power removes the Photosynthesis row from the saves, as Demonic Might does with
 * Demon Resistances.
 */
const SHEPHERD_OF_THE_TREES = 6397;

/**
 * One rule for two groups, saves and armour class. The text names neither, so it fits both, and a
 * change of wording affects both.
 */
const fated = withValue(ownValue, (bonus) => [
  `Fated - +${bonus} (luck) when you are caught by surprise`,
  `Destiné - +${bonus} (chance) contre les attaques qui vous prennent par surprise`,
]);

/**
 * Gives +2 below level 9 and +4 from then on. Infernal Resistances use it as it is, while Demon
 * Resistances wrap it in a condition.
 */
const resistsPoison = withValue(doubled, (bonus) => about('Poison', `+${bonus}`));

// Several rows end when something stronger arrives: Fearless gives its +4 only below level 9, and
// two resistances stop once the matching late power is owned. Snakeskin grows by one for four
// levels, from floor((9 - 5) / 4) = 1 at level 9 to 2 at level 13 and 3 at level 17; the minimum
// of 1 covers lower levels, where the formula yields 0 or less.
situational('txtJS', {
  3288: when((c) => !c.owns(DEMONIC_MIGHT), resistsPoison), // Demon Resistances
  3350: resistsPoison, // Infernal Resistances
  3375: fated, // Fated
  // Fearless
  4482: when(
    byBloodline((level) => level < 9),
    about('Fear effects', '+4'),
  ),
  // Protean Resistances
  6376: withValue(doubled, (bonus) => [
    `Protean Resistances - +${bonus} against polymorph, petrification, and transmutation spells or effects`,
    `Résistance des protéens - +${bonus} contre les sorts et effets de métamorphose, de pétrification et de transmutation`,
  ]),
  // Wretched Endurance
  8582: withValue(doubled, (bonus) => [
    `Wretched Endurance - +${bonus} against charm, cold, fear, fire and sleep effects`,
    `Endurance misérable - +${bonus} contre les effets de charme, de froid, de terreur, de feu et de sommeil`,
  ]),
  // Snakeskin
  6383: withValue(
    byBloodline((level) => Math.max(1, Math.floor((level - 5) / 4))),
    (bonus) => about('Poison', `+${bonus} (racial)`),
  ),
  // Photosynthesis
  6394: when(
    (c) => !c.owns(SHEPHERD_OF_THE_TREES),
    withValue(doubled, (bonus) =>
      together(about('Poison', `+${bonus} (racial)`), about('Sleep effects', `+${bonus} (racial)`)),
    ),
  ),
});

/**
 * Asks for the level in this one bloodline by its id, where `byBloodline` is given none. Snow
 * Shroud uses the result in two groups and Icewalker in a third.
 */
const borealLevel = (c: Context) => calcNivLignage(c, domainIds.borealBloodline);

// The keys of the Unusual Anatomy table are the levels from which an entry counts: level 12 has
// 25%, level 13 has 50%. The 0 at level 20 is a marker that ends the row, and the callback turns
// it into `nothing` so that no "0% chance" is printed.
situational('txtCA', {
  // Unusual Anatomy
  3282: withValue(
    byBloodline((level) => reached(level, { 0: 25, 13: 50, 20: 0 })),
    (chance) =>
      chance === 0
        ? nothing
        : [
            `Critical Hits - ${chance}% chance to ignore its ## Sneak Attacks - ${chance}% chance to ignore its`,
            `Coups critiques - ${chance}% de chances de les ignorer ## Attaques sournoises - ${chance}% de chances de les ignorer`,
          ],
  ),
  3375: fated, // Fated
  // Snow Shroud
  6348: withValue(borealLevel, (level) => {
    // The added damage follows the level up to 15: level 12 gives 1d6+12, level 18 gives 1d6+15.
    const damage = Math.min(15, level);
    return together(
      about(
        'Concealment',
        '20% miss chance on attacks made against you.',
        "20% d'échec aux attaques portées contre vous.",
      ),
      [
        `Snow Shroud - you take only half damage from fire-based attacks, dam. 1d6+${damage}`,
        `Linceul de neige - vous ne subissez que la moitié des dégâts des attaques à base de feu, deg. 1d6+${damage}`,
      ],
    );
  }),
});

/** Claws count as magic weapons from level 5 on. */
const magicClaws = (english: string, french: string): SituationalRule =>
  when(
    byBloodline((level) => level >= 5),
    [
      `${english} - considered magic weapons for the purpose of overcoming DR`,
      `${french} - considérées comme arme magique en ce qui concerne la RD`,
    ],
  );

/** Touches that frighten who is shaken already; necromancers have them as well. */
export const graveTouch = (hitDice: number): Bilingual => [
  `Grave Touch - if you touch a shaken creature with this ability, it becomes frightened for 1 round if it has fewer than ${hitDice} HD`,
  `Toucher du tombeau - une créature affectée déjà secouée et ayant moins de ${hitDice} DV devient effrayée pendant 1 rd`,
];

/**
 * Feeds both aquatic rows of the combat group, so blindsense and telepathy advance by the same
 * level.
 */
const aquatic = (c: Context) => calcNivLignage(c, domainIds.aquaticBloodline);
/**
 * Here the level is only compared with 15, the point from which Rockseer lets its owner see
 * through solid objects.
 */
const deepEarth = (c: Context) => calcNivLignage(c, domainIds.deepEarthBloodline);

/**
 * The entry at 0 gives levels 1 to 8 a defined result, and the one at 20 withdraws the text again.
 * Without the latter, level 20 would keep the 60-foot line of level 15.
 */
const blindsenseUnderwater: Steps<Bilingual> = {
  0: nothing,
  9: about('Underwater', 'blindsense (30 ft)', 'perception aveugle (9 m)'),
  15: about('Underwater', 'blindsense (60 ft)', 'perception aveugle (18 m)'),
  20: nothing,
};

/** First the sorcerer changes places with an ally, later two allies do. */
const shadowWells: Steps<Bilingual> = {
  0: [
    'when you stand in darkness or dim light, you can, as a standard action, swap places with a willing ally within 60 feet who stands in darkness or dim light too.',
    "lorsque vous vous trouvez dans l'obscurité ou une lumière faible, vous pouvez, par une action simple, échanger votre place avec un allié consentant situé à 18 m (12 cases) ou moins et qui s'y trouve aussi.",
  ],
  13: [
    'as a standard action, you can make two willing allies within 60 feet, both in darkness or dim light, swap places.',
    "par une action simple, vous pouvez faire échanger leur place à deux alliés consentants situés à 18 m (12 cases) ou moins et qui se trouvent tous deux dans l'obscurité ou une lumière faible.",
  ],
};

/**
 * Its owner gets the Storm Lord text in place of the one `stormchild` builds; the two are never
 * joined.
 */
const STORM_LORD = 6391;

/** A stormchild sees through mist from level 9 on. */
function stormchild(level: number): Bilingual {
  // One flag controls the severity in both languages and the extra sentence, so they all change
  // together at level 9. Level 8 reads "one step" without blindsense, level 9 "two steps" with it.
  const isStrong = level >= 9;
  // The added sentence begins with a space because the first one already ends with its full stop;
  // pieces added here should keep to that pattern.
  return inOne(
    [
      `Stormchild - you treat wind effects as being ${isStrong ? 'two steps' : 'one step'} less severe.`,
      `Fils des tempêtes - vous considérez les effets du vent vous affectant comme si la force de celui-ci était diminuée ${isStrong ? 'de deux catégories' : "d'une catégorie"}.`,
    ],
    isStrong && [
      ' Moreover, you gain blindsense (60 ft) against concealment from natural or magical fog, mist and weather.',
      " De plus, vous bénéficiez d'une perception aveugle (18 m) contre le camouflage dû au brouillard, à la brume et aux intempéries, naturels ou magiques.",
    ],
  );
}

// Where a row lists several pieces, each has its own condition. Serpent's Fang has no fixed part:
// the magical fangs need level 5, the choice of ability score needs Scaled Soul, and either can
// occur without the other. Shadow Well puts the text for the level between a fixed name and a
// fixed ending, so the entries of its table carry neither. Grave Touch passes the value from
// `byBloodline(level)` straight to `graveTouch` as the limit of hit dice.
situational('txtComb', {
  3287: magicClaws('Abyssal Claws', 'Griffes abyssales'), // Abyssal Claws
  3303: magicClaws('Draconic Claws', 'Griffes draconiques'), // Draconic Claws
  // Hellfire
  3351: withValue(byBloodline(level), (rounds) => [
    `Hellfire - range: 60 ft, burst: 10 ft, good creatures that fail their saves are shaken during ${rounds} rd`,
    `Feu infernal - portée : 18 m, rayonnement : 3 m, en cas d'échec au jet de sauvegarde une créature bonne est secouée pendant ${rounds} rd`,
  ]),
  3355: withValue(byBloodline(level), graveTouch), // Grave Touch
  6337: withValue(aquatic, (level) => reached(level, blindsenseUnderwater)), // Aquatic Adaptation
  // Aquatic Telepathy
  6338: withValue(aquatic, (level) =>
    inOne(
      [
        'Aquatic Telepathy - you gain telepathy (100 feet) and can talk with every creature that has a swim speed or the aquatic or water subtype, whatever its Intelligence. You can cast suggestion on such creatures a few times per day, by thought alone: it needs no verbal or visual component.',
        "Télépathie aquatique - vous bénéficiez de la télépathie (30 m) et pouvez parler à toute créature dotée d'une vitesse de nage ou du sous-type aquatique ou eau, quelle que soit son Intelligence. Vous pouvez lancer suggestion sur ces créatures quelques fois par jour, par la seule pensée : aucune composante verbale ou visuelle n'est nécessaire.",
      ],
      level >= 15 && [
        ' Once per day, you can call such a creature telepathically and ask a service of it, as with demand or greater planar ally.',
        " Une fois par jour, vous pouvez appeler une telle créature par télépathie et lui demander un service, comme avec exigence ou allié suprême d'outreplan.",
      ],
    ),
  ),
  // Icewalker
  6343: withValue(borealLevel, (level) =>
    inOne(
      about(
        'Speed',
        'you can move across snow and icy surfaces without penalty and without leaving tracks.',
        'vous pouvez vous déplacer sur la neige et les surfaces gelées sans subir de pénalité et sans laisser de traces.',
      ),
      level >= 9 && [
        ' You can climb icy surfaces as if using spider climb.',
        " Vous pouvez escalader les surfaces gelées comme si vous étiez affecté par pattes d'araignée.",
      ],
    ),
  ),
  // Shadow Well
  6358: withValue(byBloodline(level), (level) =>
    inOne(['Shadow Well - ', "Puits d'ombre - "], reached(level, shadowWells), [
      ' Unless otherwise noted, this travel is identical to dimension door.',
      " À l'exception des particularités notées ci-dessus, ce pouvoir fonctionne comme porte dimensionnelle.",
    ]),
  ),
  // Rockseer
  6370: when(
    (c) => deepEarth(c) >= 15,
    [
      'Rockseer - you can see through solid objects as if using a ring of x-ray vision for several rounds per day.',
      'Devin de la pierre - vous pouvez voir à travers les objets solides comme si vous utilisiez un anneau de rayons X pendant plusieurs rounds par jour.',
    ],
  ),
  // Serpent's Fang
  6381: (c, given, id) =>
    inOne(
      byBloodline(level)(c, given, id) >= 5 && [
        "Serpent's Fang - these fangs are considered magical for the purpose of overcoming DR.",
        'Croc du serpent - fonctionne comme une arme magique pour ce qui est de percer les résistances aux dégâts.',
      ],
      c.owns(powerIds.scaledSoul) && [
        ' You may choose to inflict damage to any ability score.',
        ' Vous pouvez choisir la caractéristique qui est affaiblie par le poison.',
      ],
    ),
  // Stormchild
  6388: (c, given, id) =>
    c.owns(STORM_LORD)
      ? [
          'Storm Lord - you are immune to wind effects and have blindsight (120 feet) against concealment from natural or magical fog, mist and weather.',
          'Seigneur des tempêtes - vous êtes immunisé contre les effets du vent et disposez de la vision aveugle (36 m) contre le camouflage dû au brouillard, à la brume et aux intempéries, naturels ou magiques.',
        ]
      : stormchild(byBloodline(level)(c, given, id)),
});

// The reduction has two stages, 5 below level 9 and 10 from that level on.
situational('txtRes', {
  // Death's Gift
  3356: withValue(
    byBloodline((level) => (level >= 9 ? 10 : 5)),
    (reduction) => [
      `Death's Gift - DR ${reduction}/- against nonlethal damage`,
      `Bienfait de la mort - RD ${reduction}/- contre les dégâts non-létaux`,
    ],
  ),
});

/**
 * The same number is written out as a row key in the combat group and in the skills below, so
 * these three places have to agree.
 */
const ROCKSEER = 6370;
/**
 * Two separate ids stand for knowing stone already. Owning either one is enough for the better
 * Rockseer bonus, and both receive the same basic row.
 */
const stonecunning = [141, 8241];

// The two stone rows exclude each other. A character with stonecunning alone sees +2; once
// Rockseer is owned too, that row disappears and +4 takes over, so the bonuses are never shown
// side by side. Rockseer without stonecunning gives no line on stonework in this group. For Snow
// Shroud, half the boreal level counts, so level 8 gives +4 on Stealth.
situational('txtComp', {
  // Snow Shroud
  6348: withValue(
    (c) => half(borealLevel(c)),
    (bonus) => about('Stealth', `+${bonus} in snowy or icy areas.`, `+${bonus} dans les zones enneigées ou gelées.`),
  ),
  // Stonecunning: a better eye for stone takes its place
  ...each(
    stonecunning,
    when(
      (c) => !c.owns(ROCKSEER),
      about(
        'Perception',
        '+2 (racial) to notice unusual stonework, checked whenever you pass within 10 feet',
        '+2 (racial) pour remarquer une maçonnerie inhabituelle, test automatique à 3 m ou moins',
      ),
    ),
  ),
  // Rockseer, for who knows stone already
  6370: when(
    (c) => stonecunning.some((power) => c.owns(power)),
    about(
      'Perception',
      '+4 (racial) on checks to notice unusual stonework (automatic check if within 10 ft)',
      '+4 (racial) pour remarquer les irrégularités dans les constructions en pierre (jet automatique si à moins de 3 m)',
    ),
  ),
});
