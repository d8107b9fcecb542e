/** Revelations of oracles: flame, stone, waves and wind. */

import { level } from '../tables/growth';
import { byOwnDomain, inOne, when, withValue } from './rows';
import { about, situational } from './table';

// Registers the texts of oracle revelations for armour class, combat and spells, worked out from
// the level that byOwnDomain supplies. Some entries only switch on at a threshold, through when;
// others pass a number or a duration into the text, through withValue. A few have a base sentence
// and a second part that inOne adds from a higher level on. The imported level is the formula
// handed to byOwnDomain, whereas the parameter of the same name inside the callbacks is the
// resulting number and hides the import.
situational('txtCA', {
  // Air Barrier
  5161: when(
    byOwnDomain((level) => level >= 13),
    about('Ranged attacks', '50% miss chance.', '50% de chances de vous rater.'),
  ),
});

// Below the threshold the comparison gives false, and inOne receives that in place of a second
// pair. The added parts bring their own leading space and punctuation, which must stay for the
// sentences to join properly. Gaze of Flames gains its range at level 7, with 70 feet in English
// and 21 m in French; at level 6 only the base sentence stands. Steelbreaker Skin changes at level
// 15.
situational('txtComb', {
  // Gaze of Flames
  5081: withValue(byOwnDomain(level), (level) =>
    inOne(
      [
        'Gaze of Flames - you can see through fire, fog, and smoke without penalty as long as the light is sufficient to allow you to see normally',
        "Regard de braise - vous voyez à travers le feu, le brouillard et la fumée sans malus tant qu'il y a assez de lumière pour y voir correctement",
      ],
      level >= 7 && [
        ` ; you can gaze through any source of flame within ${10 * level} feet as if using clairvoyance`,
        ` ; vous pouvez voir à travers n'importe quelle source de feu située à ${3 * level} m comme si vous utilisiez clairvoyance`,
      ],
    ),
  ),
  // Steelbreaker Skin
  5128: withValue(byOwnDomain(level), (level) =>
    inOne(
      [
        'Steelbreaker Skin - once per day, as a standard action, your skin becomes so hard that weapons take damage when they strike you in melee or from afar. They still hurt you unless they break.',
        "Peau brisefer - une fois par jour, par une action simple, votre peau devient si dure que les armes qui vous frappent au corps à corps ou à distance s'abîment. Elles vous blessent malgré tout, sauf si elles se brisent.",
      ],
      level >= 15 && [
        ' The damage to the weapon ignores up to 10 points of hardness.',
        " Les dégâts infligés à l'arme ignorent jusqu'à 10 points de solidité.",
      ],
    ),
  ),
  // Crystal Sight
  5131: withValue(byOwnDomain(level), (feet) => {
    // The level is itself the depth in feet, counted as 30 cm each. English can reuse the number
    // for inches of metal, since a twelfth of a foot is an inch, but French has to divide. At
    // level 5 that is 5 ft or 5 inches, and 150 cm or 12 cm, with 12.5 rounded down.
    const centimetres = 30 * feet;
    return [
      `Crystal Sight - you can see through stone, earth or sand as easily as through clear crystal. Your gaze can penetrate ${feet} ft or ${feet} inches of metal.`,
      `Vision cristalline - vous voyez à travers la pierre, la terre ou le sable comme à travers un cristal transparent. Votre regard traverse ${centimetres} cm ou ${Math.floor(centimetres / 12)} cm si vous regardez à travers du métal.`,
    ];
  }),
});

/** The spells of some mysteries hold a target for a round, or for longer from level 11 on. */
const lasting = (level: number) => (level < 11 ? '1 round' : '1d4 rounds');

// Freezing Spells and Vortex Spells share lasting, so its limit governs both: level 10 gives "1
// round" and level 11 gives "1d4 rounds". The same string serves both languages, as the word round
// is written alike in them. Burning Magic ignores the level and has a fixed text, while Water
// Sight and Wind Sight begin at level 7 and Invisibility at level 9.
situational('txtSorts', {
  // Burning Magic
  5079: () => [
    "Burning Magic - whenever a creature fails a saving throw and takes fire damage from one of your spells, it catches on fire. This fire deals as many points of fire damage as the spell's level at the beginning of the burning creature's turn. It lasts 1d4 rounds. A move action and a Reflex save against the DC of the spell put it out, at +2 after dousing it with water as a standard action; immersion puts it out at once. Spells that allow no save set nothing on fire.",
    "Magie brûlante - quand une créature rate un jet de sauvegarde et reçoit des dégâts de feu de votre part, elle prend feu. Les flammes infligent autant de points de dégâts que le niveau du sort au début du tour de la créature qui brûle. Elles durent 1d4 rounds. Une action de mouvement et un jet de Réflexes contre le DD du sort les éteignent, avec +2 après les avoir arrosées d'eau par une action simple ; une immersion les éteint aussitôt. Les sorts sans jet de sauvegarde n'enflamment rien.",
  ],
  // Freezing Spells
  5154: withValue(byOwnDomain(lasting), (rounds) => [
    `Freezing Spells - whenever a creature fails a saving throw and takes cold damage from one of your spells, it is slowed (as the slow spell) for ${rounds}. Spells that do not allow a save do not slow creatures. `,
    `Sorts givrants - quand une créature rate un jet de sauvegarde et reçoit des dégâts de froid à cause d'un de vos sorts, elle est ralentie (comme avec le sort lenteur) pendant ${rounds}. Les sorts qui n'autorisent pas de jet de sauvegarde ne ralentissent pas la cible.`,
  ]),
  // Water Sight
  5156: when(
    byOwnDomain((level) => level >= 7),
    [
      'Scrying - you can use any calm pool of water at least 1 foot in diameter as a scrying device.',
      "Scrutation - vous pouvez utiliser tout plan d'eau calme d'au moins 30 centimètres de diamètre comme outil de scrutation.",
    ],
  ),
  // Invisibility
  5165: when(
    byOwnDomain((level) => level >= 9),
    [
      'Invisibility - each round spent in greater invisibility counts as 1 minute of your normal invisibility duration.',
      "Invisibilité - chaque round d'invisibilité suprême consomme une minute de durée du pouvoir.",
    ],
  ),
  // Wind Sight
  5168: when(
    byOwnDomain((level) => level >= 7),
    [
      'Wind Sight - this works as long as air has a free path from you to the target, without line of effect: the path can turn corners and pass through openings of at least 1 inch.',
      "Vision du vent - ce pouvoir fonctionne tant que l'air peut passer librement de vous à la cible, sans ligne d'effet : le chemin peut tourner à des angles et passer par des ouvertures d'au moins 2,5 cm.",
    ],
  ),
  // Vortex Spells
  5169: withValue(byOwnDomain(lasting), (rounds) => [
    `Critical Hits - whenever you score a critical hit against an opponent with an attack spell, the target is staggered for ${rounds}.`,
    `Coups critiques - quand vous réussissez un coup critique contre un adversaire avec un sort d'attaque, celui-ci est chancelant pendant ${rounds}.`,
  ]),
});
