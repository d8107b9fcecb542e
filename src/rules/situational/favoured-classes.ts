/** What favoured classes give to a race instead of hit points and skill points. */

import { classIds } from '../../model/ids/classes';
import { raceIds } from '../../model/ids/races';
import { Armes_temp1 } from '../../store/items';
import { Pouvoirs } from '../../store/powers';
import type { Bilingual } from '../../text/language';
import { measureText } from '../../text/units';
import type { Context } from '../context';
import { idSet } from '../id-sets';
import { half } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { favouredClassChoices } from '../tables/growth';
import { type Formula, withBonus, withValue } from './rows';
import { about, nothing, type SituationalRule, situational, together } from './table';

type Classe = Parameters<typeof favouredClassChoices>[1];
type Race = Parameters<typeof favouredClassChoices>[2];

/** One for every few choices. */
const oneFor =
  (choices: number, classe: Classe, race: Race): Formula<number> =>
  (c) =>
    Math.floor(favouredClassChoices(c.record, classe, race) / choices);

/** Half a point for each choice, told from the first one on. */
const halfFor = (classe: Classe, race: Race, text: (bonus: number) => Bilingual): SituationalRule =>
  withValue(oneFor(1, classe, race), (choices) => (choices > 0 ? text(half(choices)) : nothing));

situational('txtCA', {
  5313: withBonus(oneFor(1, 'fighter', 'halfOrc'), (choices) => about('Stabilization', `+${2 * choices}`)), // Favored Class Bonus [Half-Orc Fighter]
  // Favored Class Bonus [Halfling Ranger]
  5327: withBonus(oneFor(4, 'ranger', 'halfling'), (bonus) => [
    `Favored Enemies - +${bonus} (dodge).`,
    `Ennemis jurés - +${bonus} (esquive).`,
  ]),
});

const confirms = (english: string, french: string) =>
  about(
    'Critical confirmation',
    `${english}. This bonus does not stack with Critical Focus.`,
    `${french} (ne se cumule pas avec don pour les critiques).`,
  );

/** With the weapons that were chosen, one by one. */
const confirmsWithWeapons =
  (classId: number, race: number): SituationalRule =>
  ({ record }) => {
    const weapons = Armes_temp1.records
      .map((weapon) => ({ weapon, bonus: Math.min(4, half(optionBonus(record, classId, race, weapon.id))) }))
      .filter(({ bonus }) => bonus > 0);
    if (weapons.length === 0) return nothing;
    return confirms(
      weapons.map(({ weapon, bonus }) => `+${bonus} with a ${weapon.nom_EN.toLowerCase()}`).join(', '),
      weapons.map(({ weapon, bonus }) => `+${bonus} avec un(e) ${weapon.nom_FR.toLowerCase()}`).join(', '),
    );
  };

situational('txtComb', {
  // Favored Class Bonus [Gnome Cleric]
  4413: halfFor('cleric', 'gnome', (bonus) =>
    about(
      'Channel Energy',
      `+${bonus} when healing creatures of the animal, fey, and plant types`,
      `+${bonus} lorsque vous soignez des animaux, des fées ou des plantes`,
    ),
  ),
  // Favored Class Bonus [Dwarf Monk]
  5323: withBonus(oneFor(1, 'monk', 'dwarf'), (bonus) =>
    about(
      'Unarmed strike',
      `reduce the Hardness of any object made of clay, stone, or metal by ${bonus} (minimum of 0) whenever you strike it.`,
      `un objet en argile, en pierre ou en métal voit sa solidité réduite de ${bonus} (avec un minimum de 0) contre vos attaques.`,
    ),
  ),
  // Favored Class Bonus [Half-Orc Paladin]
  5324: withBonus(oneFor(3, 'paladin', 'halfOrc'), (bonus) =>
    confirms(`+${Math.min(5, bonus)} using smite evil`, `+${Math.min(5, bonus)} avec châtiment du Mal`),
  ),
  5326: confirmsWithWeapons(classIds.ranger, raceIds.elf), // Favored Class Bonus [Elf Ranger]
  // Favored Class Bonus [Half-Orc Rogue]
  5330: withBonus(oneFor(3, 'rogue', 'halfOrc'), (bonus) =>
    confirms(`+${Math.min(5, bonus)} using a sneak attack`, `+${Math.min(5, bonus)} avec une attaque sournoise`),
  ),
  5331: confirmsWithWeapons(classIds.rogue, raceIds.halfling), // Favored Class Bonus [Halfling Rogue]
  // Favored Class Bonus [Half-Elf Alchemist]
  5333: withBonus(oneFor(5, 'alchemist', 'halfElf'), (squares) => [
    `Splash weapons - range increased by ${5 * squares} ft.`,
    `Armes à aspersion - portée augmentée de ${measureText(1.5 * squares, 'francais')} m.`,
  ]),
  // Favored Class Bonus [Gnome Magus]
  9321: withBonus(oneFor(1, 'magus', 'gnome'), (choices) => [
    `Arcane Pool - your weapon can also gain ${Math.min(5, choices)} of these, chosen once: defending, ghost touch, merciful, mighty cleaving, vicious.`,
    `Réserve magique - votre arme peut aussi recevoir ${Math.min(5, choices)} de ces propriétés, choisies une fois pour toutes : gardienne, spectrale, miséricordieuse, enchaînement, vicieuse.`,
  ]),
  // Favored Class Bonus [Gnome Gunslinger]
  9322: withBonus(oneFor(1, 'gunslinger', 'gnome'), (choices) => {
    const minutes = 60 - Math.min(50, 5 * choices);
    return [
      `Gunsmith - you mend a broken firearm in ${minutes} minutes.`,
      `Armurier - vous réparez une arme à feu cassée en ${minutes} minutes.`,
    ];
  }),
  // Favored Class Bonus [Halfling Cavalier]
  5334: withBonus(oneFor(2, 'cavalier', 'halfling'), (bonus) =>
    about(
      'AO',
      `+${bonus} to the damage dealt against a challenged foe.`,
      `+${bonus} aux dégâts contre la cible d'un défi.`,
    ),
  ),
});

situational('txtComp', {
  // Favored Class Bonus [Human Druid]
  4409: halfFor('druid', 'human', (bonus) =>
    together(
      about(
        'Diplomacy',
        `+${bonus} to change a creature's attitude`,
        `+${bonus} pour modifier l'attitude d'une créature`,
      ),
      about(
        'Intimidate',
        `+${bonus} to change a creature's attitude`,
        `+${bonus} pour modifier l'attitude d'une créature`,
      ),
    ),
  ),
  // Favored Class Bonus [Gnome Rogue]
  4418: halfFor('rogue', 'gnome', (bonus) => {
    const english = `+${bonus} on checks related to glyphs, symbols, scrolls, and other magical writings.`;
    const french = `+${bonus} aux tests liés à des glyphes, des symboles, des parchemins ou d&rsquo;autres annotations magiques`;
    return together(about('Disable Device', english, french), [
      `Use Magic Device - ${english}`,
      `Utilisation d'objets magiques - ${french}`,
    ]);
  }),
  // Favored Class Bonus [Halfling Bard]
  5306: halfFor('bard', 'halfling', (bonus) =>
    together(
      [`Bluff - +${bonus} to pass secret messages`, `Bluff - +${bonus} pour passer un message secret`],
      about('Diplomacy', `+${bonus} to gather information`, `+${bonus} pour récolter des informations`),
      about(
        'Disguise',
        `+${bonus} to appear as an elven, half-elven, or human child`,
        `+${bonus} pour passer pour un enfant elfe, demi-elfe ou humain`,
      ),
    ),
  ),
  // Favored Class Bonus [Half-Elf Monk]
  5320: withBonus(oneFor(2, 'monk', 'halfElf'), (bonus) =>
    about('Acrobatics', `+${bonus} to cross narrow surfaces.`, `+${bonus} pour traverser une surface étroite.`),
  ),
  // Favored Class Bonus [Dwarf Ranger]
  5328: withBonus(oneFor(2, 'ranger', 'dwarf'), (bonus) =>
    about(
      'Wild Empathy',
      `+${bonus} to influence animals and magical beasts that live underground.`,
      `+${bonus} pour influencer des animaux ou des créatures magiques qui vivent sous terre.`,
    ),
  ),
  // Favored Class Bonus [Half-Elf Rogue]
  5329: withBonus(oneFor(2, 'rogue', 'halfElf'), (bonus) =>
    together(
      [`Bluff - +${bonus} to feint.`, `Bluff - +${bonus} pour faire une feinte.`],
      about('Diplomacy', `+${bonus} to gather information.`, `+${bonus} pour récolter des informations.`),
    ),
  ),
  // Favored Class Bonus [Dwarf Rogue]
  5332: withBonus(oneFor(2, 'rogue', 'dwarf'), (bonus) =>
    about(
      'Disable Device',
      `+${bonus} regarding stone traps.`,
      `+${bonus} quand vous travaillez sur un piège de pierre.`,
    ),
  ),
  // Favored Class Bonus [Half-Orc Witch]
  9320: withBonus(oneFor(1, 'witch', 'halfOrc'), (ranks) => [
    `Familiar - +${ranks} skill ranks, in skills of your choice.`,
    `Familier - +${ranks} rangs, dans les compétences de votre choix.`,
  ]),
  // Favored Class Bonus [Half-Orc Inquisitor]
  5335: withBonus(oneFor(2, 'inquisitor', 'halfOrc'), (bonus) => [
    `Knowledge - +${bonus} to identify creatures.`,
    `Connaissances - +${bonus} pour identifier une créature.`,
  ]),
});

/** Gold pieces more for each choice of the feat that makes the item. */
const perChoice = 200;

/** Feats that were chosen equally often stand together, the most often chosen ones first. */
function craftedFaster({ record }: Context): Bilingual {
  const feats = [...idSet(record.dons)]
    .map((id) => ({ feat: Pouvoirs.getById(id), choices: optionBonus(record, classIds.wizard, raceIds.dwarf, id) }))
    .filter(({ feat, choices }) => feat && choices > 0);
  if (feats.length === 0) return nothing;
  const amounts = [...new Set(feats.map(({ choices }) => choices))].sort((a, b) => b - a);
  const listed = (gold: string, name: 'nom_EN' | 'nom_FR') =>
    amounts
      .map((amount) => feats.filter(({ choices }) => choices === amount).map(({ feat }) => feat?.[name]))
      .map((names, i) => `${perChoice * amounts[i]} ${gold} (${names.join(',')})`)
      .join(' / ');
  return [
    `Items Creation - you craft several magical items faster. The amount of progress you make in an 8-hr period increases by ${listed('gp', 'nom_EN')} (divided by four if crafting while adventuring)`,
    `Création d'objets - vous créez plus vite certains objets. Vous produisez ${listed('po', 'nom_FR')} de matériel de plus par période de 8 heures (le quart si vous êtes en pleine aventure)`,
  ];
}

situational('txtSorts', {
  // Favored Class Bonus [Human Cleric]
  4410: withBonus(oneFor(1, 'cleric', 'human'), (bonus) =>
    about('SR tests', `+${bonus} against outsiders`, `+${bonus} contre les extérieurs`),
  ),
  // Favored Class Bonus [Half-Orc Sorcerer]
  5310: withBonus(oneFor(2, 'sorcerer', 'halfOrc'), (bonus) => [
    `Fire Spells - +${bonus} to damage.`,
    `Sorts de feu - +${bonus} aux dégâts.`,
  ]),
  // Favored Class Bonus [Dwarf Sorcerer]
  5311: withBonus(oneFor(2, 'sorcerer', 'dwarf'), (bonus) => [
    `Acid/Earth Spells - +${bonus} to damage.`,
    `Sorts d'acide ou de terre - +${bonus} aux dégâts.`,
  ]),
  // Favored Class Bonus [Half-Elf Wizard]
  5316: withBonus(oneFor(3, 'wizard', 'halfElf'), (bonus) => [
    `Enchantment spells - +${bonus} to CL when calculating the duration.`,
    `Enchantements - +${bonus} au NLS pour calculer la durée.`,
  ]),
  // Favored Class Bonus [Half-Orc Wizard]
  5317: withBonus(oneFor(1, 'wizard', 'halfOrc'), (bonus) => [
    `Concentration - +${bonus} to checks made due to taking damage while casting wizard spells.`,
    `Concentration - +${bonus} aux tests effectués parce que vous avez reçu des dégâts lors de l'incantation d'un sort de magicien.`,
  ]),
  5319: craftedFaster, // Favored Class Bonus [Dwarf Wizard]
  // Favored Class Bonus [Halfling Witch]
  5337: withBonus(oneFor(4, 'witch', 'halfling'), (bonus) =>
    about(
      'CL',
      `+${bonus} when determining the effects of the spells granted by the patron.`,
      `+${bonus} pour déterminer les effets des sorts accordés par votre protecteur`,
    ),
  ),
});
