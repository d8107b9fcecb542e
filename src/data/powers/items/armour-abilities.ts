/*
 * Builds the rows for armor and shield abilities, mixing rows written out by hand with families
 * made by helpers. `resistance` yields whole rows for three grades, `fortification` only the bonus
 * part that is spread into a row, and `grades` turns pairs of numbers into rows. Everything ends
 * up in a single array that `magic` receives. Because an armor finds a higher grade by adding to
 * an id, the grades of one ability must stay consecutive and in rising order, and no other row may
 * come between them.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import type { BonusField } from '../../../model/pouvoir-baz';
import { gives } from '../effects';
import { grades, limited, magic } from './item-rows';

/** Special abilities of armors and shields. An armor reaches the higher grades of an ability by counting ids up. */
function resistance(first: number, field: BonusField, english: string, french: string): PouvoirRow[] {
  // Both base names are shared by the three grades, which add only their qualifier.
  // `resistance(1535, 'res_feu', …)` yields 1535 with `res_feu: 10`, 1536 with 20 and 1537 with
  // 30, so the next family can start at 1538. In English the qualifier follows a comma in `nom_EN`
  // and leads in `nomV_EN`. The French argument brings its own preposition, as in `au feu` or `à
  // l'acide`, because the template adds none.
  const name = `${english} Resistance Armor/Shield`;
  const nom = `Armure/Bouclier de résistance ${french}`;
  return [
    { id: first, nom_EN: name, nom_FR: nom, ...gives({ [field]: 10 }) },
    {
      id: first + 1,
      nom_EN: `${name}, Improved`,
      nomV_EN: `Improved ${name}`,
      nom_FR: `${nom} supérieur`,
      ...gives({ [field]: 20 }),
    },
    {
      id: first + 2,
      nom_EN: `${name}, Greater`,
      nomV_EN: `Greater ${name}`,
      nom_FR: `${nom} suprême`,
      ...gives({ [field]: 30 }),
    },
  ];
}

/**
 * Returns fields to spread, not a row, so the caller supplies the id and the names. The list calls
 * it with 25, 50 and 75 for ids 1521 to 1523.
 */
function fortification(chance: number) {
  // The chance exists only as text for the armor class section; no numeric field is set that a
  // rule could read. One string holds two statements, for critical hits and sneak attacks, divided
  // by `##`, and the same number is filled into all four places. With 50 the English line starts
  // `Critical hits - 50% chance to be negated`.
  return gives({
    txtCA: [
      `Critical hits - ${chance}% chance to be negated ## Sneak attacks - ${chance}% chance to be negated`,
      `Coups critiques - ${chance}% de chances d'être annulés ## Attaques sournoises - ${chance}% de chances d'être annulées`,
    ],
  });
}

/**
 * Handwritten grades follow the same counting as the helpers: Slick Armor is 1525, 1526 and 1527
 * with 5, 10 and 15, and Shadow Armor 1531 to 1533 with the same values. The resistance families
 * fill 1535 to 1549 without a gap, so a fourth grade or a family placed between them would collide
 * with the next ids; magic resistance starts at 1550. In its callback the parameter `RM` is also
 * the field name through the shorthand `gives({ RM })`, so renaming it would set a different
 * field. The pair with 15 gives `RM: 15` and a name ending in 15.
 */
export const armourAbilities: readonly PouvoirRow[] = magic([
  {
    id: 1517,
    nom_EN: 'Animated Shield',
    nom_FR: 'Bouclier animé',
    ...gives({
      txtCA: [
        'Animated Shield - protects you for 4 rounds without your hands',
        'Bouclier animé - vous protège pendant 4 rounds sans vos mains',
      ],
    }),
  },
  {
    id: 1518,
    nom_EN: 'Arrow Deflection Shield',
    nom_FR: 'Bouclier antiprojectiles',
    ...gives({
      txtCA: [
        'Ranged attacks - once a round, a DC 20 Reflex save deflects a shot that would hit',
        'Attaques à distance - une fois par round, un JS de Réflexes DD 20 dévie un tir qui vous toucherait',
      ],
    }),
  },
  {
    id: 1519,
    nom_EN: 'Blinding Shield',
    nom_FR: 'Bouclier aveuglant',
    ...limited({
      txtCA: [
        'Blinding Shield - 2/day, all within 20 ft: Reflex DC 14 or blind for 1d4 rounds',
        'Bouclier aveuglant - 2/j, tous à 6 m : Réflexes DD 14 ou aveuglés pendant 1d4 rounds',
      ],
    }),
  },
  {
    id: 1520,
    nom_EN: 'Undead Controlling Armor/Shield',
    nom_FR: 'Armure/Bouclier de contrôle des morts-vivants',
    ...limited({
      txtCA: [
        'Undead - you control up to 26 HD of them a day',
        "Morts-vivants - vous en contrôlez jusqu'à 26 DV par jour",
      ],
    }),
  },
  {
    id: 1521,
    nom_EN: 'Fortification Armor/Shield, Light',
    nomV_EN: 'Light Fortification Armor/Shield',
    nom_FR: 'Armure/Bouclier de défense légère',
    ...fortification(25),
  },
  {
    id: 1522,
    nom_EN: 'Fortification Armor/Shield, Moderate',
    nomV_EN: 'Moderate Fortification Armor/Shield',
    nom_FR: 'Armure/Bouclier de défense intermédiaire',
    ...fortification(50),
  },
  {
    id: 1523,
    nom_EN: 'Fortification Armor/Shield, Heavy',
    nomV_EN: 'Heavy Fortification Armor/Shield',
    nom_FR: 'Armure/Bouclier de défense lourde',
    ...fortification(75),
  },
  { id: 1524, nom_EN: 'Etherealness Armor', nom_FR: 'Armure de forme éthérée', ...gives({ pou_mag: '13///1j_2575,' }) },
  { id: 1525, nom_EN: 'Slick Armor', nom_FR: 'Armure graisseuse', ...gives({ evasion_apt: 5 }) },
  {
    id: 1526,
    nom_EN: 'Slick Armor, Improved',
    nomV_EN: 'Improved Slick Armor',
    nom_FR: 'Armure graisseuse supérieure',
    ...gives({ evasion_apt: 10 }),
  },
  {
    id: 1527,
    nom_EN: 'Slick Armor, Greater',
    nomV_EN: 'Greater Slick Armor',
    nom_FR: 'Armure graisseuse suprême',
    ...gives({ evasion_apt: 15 }),
  },
  {
    id: 1528,
    nom_EN: 'Arrow Catching Shield',
    nom_FR: 'Bouclier attire-projectiles',
    ...gives({
      txtCA: [
        'Ranged weapons - +1 (deflection), and shots at others within 5 ft turn to you',
        "Armes à distance - +1 (parade), et les tirs visant d'autres cibles à 1,5 m se tournent vers vous",
      ],
    }),
  },
  { id: 1529, nom_EN: 'Invulnerability Armor', nom_FR: "Armure d'invulnérabilité", ...gives({ RD_magie: 5 }) },
  {
    id: 1530,
    nom_EN: 'Glamered Armor',
    nom_FR: 'Armure de camouflage',
    ...gives({
      txtCA: [
        'Glamered Armor - looks like ordinary clothes on command',
        "Armure de camouflage - prend l'apparence de vêtements ordinaires sur commande",
      ],
    }),
  },
  { id: 1531, nom_EN: 'Shadow Armor', nom_FR: "Armure de l'ombre", ...gives({ discretion_apt: 5 }) },
  {
    id: 1532,
    nom_EN: 'Shadow Armor, Improved',
    nomV_EN: 'Improved Shadow Armor',
    nom_FR: "Armure de l'ombre supérieure",
    ...gives({ discretion_apt: 10 }),
  },
  {
    id: 1533,
    nom_EN: 'Shadow Armor, Greater',
    nomV_EN: 'Greater Shadow Armor',
    nom_FR: "Armure de l'ombre suprême",
    ...gives({ discretion_apt: 15 }),
  },
  {
    id: 1534,
    nom_EN: 'Reflecting Shield',
    nom_FR: 'Bouclier réfléchissant',
    ...gives({
      txtCA: [
        'Reflecting Shield - 1/day, a spell cast at you turns back on its caster',
        'Bouclier réfléchissant - 1/j, un sort lancé sur vous se retourne contre son lanceur',
      ],
    }),
  },
  ...resistance(1535, 'res_feu', 'Fire', 'au feu'),
  ...resistance(1538, 'res_froid', 'Cold', 'au froid'),
  ...resistance(1541, 'res_elec', 'Electricity', "à l'électricité"),
  ...resistance(1544, 'res_acide', 'Acid', "à l'acide"),
  ...resistance(1547, 'res_son', 'Sonic', 'au son'),
  ...grades(
    [
      [1550, 13],
      [1551, 15],
      [1552, 17],
      [1553, 19],
    ],
    (RM) => ({
      nom_EN: `Magic Resistance Armor/Shield ${RM}`,
      nom_FR: `Armure/Bouclier de résistance à la magie ${RM}`,
      ...gives({ RM }),
    }),
  ),
  { id: 1554, nom_EN: 'Ghost Touch Armor', nom_FR: 'Armure spectrale' },
  { id: 1555, nom_EN: 'Ghost Touch Shield', nom_FR: 'Bouclier spectral' },
  { id: 6612, nom_EN: 'Champion Armor', nom_FR: 'Armure championne' },
  {
    id: 6613,
    nom_EN: 'Righteous Armor',
    nom_FR: 'Armure vertueuse',
    ...gives({ pou_mag: '10///1j_3106,' }),
  },
  { id: 6921, nom_EN: 'Dastard Armor', nom_FR: 'Armure fourbe' },
  {
    id: 6923,
    nom_EN: 'Unrighteous Armor',
    nom_FR: 'Armure scélérate',
    ...gives({ pou_mag: '10///1j_3106,' }),
  },
  {
    id: 6924,
    nom_EN: 'Determination Armor',
    nom_FR: 'Armure de détermination',
    ...gives({ pou_mag: '10///1j_3110,' }),
  },
]);
