/** Bards and their archetypes. */

import { archetypeIds } from '../../model/ids/archetypes';
import { inspireCourage } from '../bonuses/battle-dance';
import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { ownNumber } from '../tables/entries';
import { byClass, entered, inOne, ownValue, when, withBonus, withValue } from './rows';
import { about, nothing, situational, together } from './table';

/**
 * Provides the texts for bards and their archetypes in saves, armour class, combat, spells and
 * skills. Numbers come from three places: those entered for an effect, those stored under the id
 * of the power, and those derived here from the bard level. Rules and figures that belong to more
 * than one group, such as Careful Teamwork and Sneakspell, are defined once and registered in
 * each, so a change to them shows in several places.
 */
const bard = byClass('bard');

/**
 * Expects the sign and the type already in the string, because the same pair of lines serves gains
 * such as "+2 (morale)" and the penalty of Satire, "-2".
 */
const charmsAndFear = (bonus: string) => together(about('Charms', bonus), about('Fear effects', bonus));

const carefulTeamwork = withValue(entered, (bonus) =>
  about(
    'Traps',
    `+${bonus} (insight) when you are flat-footed`,
    `+${bonus} (intuition) lorsque vous êtes pris au dépourvu`,
  ),
);

// For Inspire Courage an entered bonus takes precedence, and the number of the character's own
// power is read only if the entered one is 0 or otherwise falsy. An ally without the power thus
// gets a bonus through the entry.
situational('txtJS', {
  // Inspire Courage: allies enter the bonus of the bard
  10: withValue(
    (c, given, id) => entered(c, given, id) || ownNumber(c, id),
    (bonus) => charmsAndFear(`+${bonus} (morale)`),
  ),
  4454: withBonus(
    (c, _, id) => inspireCourage(c, '', id),
    (bonus) => charmsAndFear(`+${bonus} (morale)`),
  ), // Inspire Courage (Battle Dance)
  6128: withValue(entered, (penalty) => charmsAndFear(`-${penalty}`)), // Satire
  6146: carefulTeamwork, // Careful Teamwork [Effect]
});

situational('txtCA', { 6146: carefulTeamwork }); // Careful Teamwork [Effect]

/** Against opponents who are denied Dexterity, DCs rise, and four levels later also tests of spell resistance. */
const sneakspell = (c: Context) => {
  // The level is read from the bard class directly, without the `bard` helper, and both figures
  // leave together so that each group can pick what it needs.
  const level = levelIn('bard', c.record);
  // The DC bonus is 1 at level 2, 2 at level 10 and 3 at level 18. Resistance starts at level 6
  // with 2 * floor(8 / 8) = 2 and reaches 4 at level 14; at levels 2 to 5 it is 0.
  return { dc: Math.floor((level + 6) / 8), resistance: 2 * Math.floor((level + 2) / 8) };
};
/**
 * Ends every Sneakspell sentence, full stop included, so the texts that use it add no punctuation
 * of their own.
 */
const denied = {
  english: 'against opponents who are denied their Dex bonus.',
  french: 'lorsque vous affrontez des adversaires qui ne bénéficient pas de leur bonus de Dextérité.',
};

situational('txtComb', {
  // Dirge of Doom: the doomharp carries it farther
  3227: withValue(ownValue, (reach) =>
    reach === ''
      ? nothing
      : [
          `Dirge of Doom - foes within ${reach} are shaken while they hear you.`,
          `Chant funeste - les ennemis à ${reach} ou moins sont secoués tant qu'ils vous entendent.`,
        ],
  ),
  // Wide Audience
  6132: withValue(
    bard((level) => Math.max(0, Math.floor((level - 5) / 5))),
    (steps) => {
      // `steps` counts five-level stages after level 5: level 10 gives 1, level 15 gives 2. For 2
      // steps the radius is 30 + 20 = 50 feet and the cone twice that, 100 feet. The floor of 0 in
      // the value keeps levels below 5 from shrinking the base radius.
      const feet = 30 + 10 * steps;
      // Metres grow by 3 where feet grow by 10, so both languages use whole numbers: 50 feet stand
      // beside 15 m.
      const metres = 9 + 3 * steps;
      // With no steps the radius would be the usual 30 feet, which is no new choice, so only the
      // cone is offered. The full stop is a separate piece because either of the others may come
      // last.
      return inOne(
        [
          `Wide Audience - you can choose to change the shape of the bardic performances that affect a 30-foot radius. They can affect a ${2 * feet}-ft cone`,
          `Large public - vous pouvez choisir de changer la zone d'influence de vos représentations affectant un rayon de 9 m. Elles peuvent désormais prendre la forme d'un cône de ${2 * metres} m`,
        ],
        steps > 0 && [` or a ${feet} ft-radius`, ` ou d'un rayon de ${metres} m`],
        ['.', '.'],
      );
    },
  ),
  // Sneakspell
  6154: withValue(sneakspell, ({ dc }) => [
    `Bardic Performance - +${dc} to DC ${denied.english}`,
    `Représentation bardique - +${dc} au DD ${denied.french}`,
  ]),
});

// The DC line stands at any level, but the one on spell resistance is replaced by `nothing` while
// its bonus is 0, as at bard level 4.
situational('txtSorts', {
  // Sneakspell
  6154: withValue(sneakspell, ({ dc, resistance }) =>
    together(
      [`DC - +${dc} ${denied.english}`, `DD - +${dc} ${denied.french}`],
      resistance > 0
        ? about('SR tests', `+${resistance} ${denied.english}`, `+${resistance} ${denied.french}`)
        : nothing,
    ),
  ),
});

// Jack of All Trades can be reached in two ways, with 19 bard levels or 17 as an archivist; either
// is enough, and the two counts are not added together.
situational('txtComp', {
  // Lore Master
  3223: withValue(ownValue, (times) => [
    `Knowledge - you can take 10 on any check that you have ranks in, you can take 20 ${times}/d`,
    `Connaissances - vous pouvez toujours prendre 10 si vous avez au moins un rang, vous pouvez prendre 20 ${times}/j`,
  ]),
  // Jack of All Trades
  3224: when(
    ({ record }) => levelIn('bard', record) >= 19 || findNivArch(record, archetypeIds.archivist) >= 17,
    [
      'Jack of All Trades - you can take 10 on any skill check, even if it is not normally allowed',
      "Touche-à-tout - vous pouvez prendre 10 à n'importe quel test, quelle que soit la compétence",
    ],
  ),
  // Magic Lore
  6115: withValue(ownValue, (bonus) =>
    together(
      about('Disable Device', 'you can disarm magical traps', 'vous pouvez désarmer les pièges magiques'),
      about(
        'Spellcraft',
        `+${bonus} to identify magic items or decipher scrolls and you may take 10 on such checks.`,
        `+${bonus} pour identifier des objets magiques ou déchiffrer des parchemins. Vous pouvez également choisir de faire 10 sur de tels tests.`,
      ),
    ),
  ),
  // Streetwise
  6122: withValue(ownValue, (bonus) =>
    together(
      about(
        'Diplomacy',
        `+${bonus} on checks made to influence crowds or to gather information.`,
        `+${bonus} aux tests visant à influencer la foule ou à récolter des informations.`,
      ),
      [
        `Intimidate - +${bonus} on checks made to influence crowds.`,
        `Intimidation - +${bonus} aux tests visant à influencer la foule.`,
      ],
    ),
  ),
  // Eye for Detail
  6143: withValue(ownValue, (bonus) =>
    about(
      'Diplomacy',
      `+${bonus} on checks to gather information.`,
      `+${bonus} aux tests visant à récolter des informations.`,
    ),
  ),
});
