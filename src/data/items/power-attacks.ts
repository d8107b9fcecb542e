/*
 * Builds item rows for attacks that come from powers, spells and magic items, grouped by the kind
 * of weapon that they count as. One helper gives the rows of a group their common fields and a
 * display name without the bracketed part, and the groups are then joined into one list. Several
 * attacks end up with the same display name, so the id is what identifies an attack. Ids are
 * written out by hand, apart from those of hurled objects, which follow from their size.
 */
import { sizes } from '../../model/ids/sizes';
import type { ObjetRow } from '../../model/objet';

/**
 * What powers, spells and magic items attack with. These items are never carried or bought; they stand in attacks, and
 * the attack rules know what each one does.
 */

function attacksWith(arme: number, rows: readonly ObjetRow[]): ObjetRow[] {
  // The row is spread last, so whatever it states itself replaces the defaults, display names
  // included. As withoutBrackets is a function declaration, it can be called here although it
  // stands further down.
  return rows.map((row) => ({
    type1: 13,
    achetable: false,
    arme,
    nomV_EN: withoutBrackets(row.nom_EN),
    nomV_FR: withoutBrackets(row.nom_FR),
    ...row,
  }));
}

/** Brackets tell attacks of one name apart in pickers. */
function withoutBrackets(name: string): string {
  // Cuts from the first space with a round bracket to the last closing one: "Elemental Ray (acid)"
  // becomes "Elemental Ray". Endings such as ", S" and square brackets stay, and a name without
  // round brackets is returned unchanged.
  return name.replace(/ \(.*\)/, '');
}

/**
 * Two rays are displayed as Acid Dart, 3899 and 3915, and four as Elemental Ray. The gaps in the
 * ids are partly filled by natural weapons, such as 3885, 3886, 3888 and 3889, so look there
 * before taking a number. Only Firebrand has a caster level of its own.
 */
const rays = attacksWith(230, [
  { id: 3884, nom_EN: 'Acidic Ray', nom_FR: "Rayon d'acide" },
  { id: 3887, nom_EN: 'Heavenly Fire', nom_FR: 'Feu céleste' },
  { id: 3890, nom_EN: 'Elemental Ray (acid)', nom_FR: 'Rayon élémentaire (acide)' },
  { id: 3891, nom_EN: 'Elemental Ray (electricity)', nom_FR: 'Rayon élémentaire (électricité)' },
  { id: 3892, nom_EN: 'Elemental Ray (cold)', nom_FR: 'Rayon élémentaire (froid)' },
  { id: 3893, nom_EN: 'Elemental Ray (fire)', nom_FR: 'Rayon élémentaire (feu)' },
  { id: 3898, nom_EN: 'Blinding Ray', nom_FR: 'Rayon aveuglant' },
  { id: 3899, nom_EN: 'Acid Dart (Conjuration)', nom_FR: 'Fléchette acide (Invocation)' },
  { id: 3901, nom_EN: 'Telekinetic Fist', nom_FR: 'Poing télékinétique' },
  { id: 3902, nom_EN: 'Lightning Arc', nom_FR: 'Arc électrique' },
  { id: 3906, nom_EN: 'Storm Burst', nom_FR: 'Coup de tonnerre' },
  { id: 3907, nom_EN: 'Icicle', nom_FR: 'Trait de glace' },
  { id: 3908, nom_EN: 'Fire Bolt', nom_FR: 'Trait de feu' },
  { id: 3915, nom_EN: 'Acid Dart (Earth)', nom_FR: 'Fléchette acide (Terre)' },
  { id: 4194, nom_EN: 'Soul Siphon', nom_FR: 'Siphon des âmes' },
  { id: 4227, nom_EN: 'Arcane Blast', nom_FR: 'Attaque profane' },
  { id: 4231, nom_EN: 'Firebrand', nom_FR: 'Brandon', NLS_base: 13 },
]);

/**
 * Bracketed names come in groups here, too: 3895 and 4139 are both displayed as Corrupting Touch,
 * 3897 and 3905 as Dazing Touch. The rows are not sorted strictly by id, as 4164 near the end
 * shows, so search the whole list before adding one.
 */
const touches = attacksWith(231, [
  { id: 3894, nom_EN: 'Laughing Touch', nom_FR: 'Toucher rieur' },
  { id: 3895, nom_EN: 'Corrupting Touch', nom_FR: 'Toucher corrupteur' },
  { id: 3896, nom_EN: 'Grave Touch (Undead bloodline)', nom_FR: 'Toucher du tombeau (lignage)' },
  { id: 3897, nom_EN: 'Dazing Touch (Enchantment)', nom_FR: 'Toucher hébétant (Enchantement)' },
  { id: 3900, nom_EN: 'Grave Touch (Necromancy)', nom_FR: 'Toucher du tombeau (Nécromancie)' },
  { id: 3903, nom_EN: "Artificer's Touch", nom_FR: "Toucher de l'artisan" },
  { id: 3904, nom_EN: 'Touch of Chaos', nom_FR: 'Toucher du chaos' },
  { id: 3905, nom_EN: 'Dazing Touch (Charm)', nom_FR: 'Toucher hébétant (Charme)' },
  { id: 3909, nom_EN: 'Vision of Madness', nom_FR: 'Vision de folie' },
  { id: 3910, nom_EN: 'Dispelling Touch', nom_FR: 'Toucher de dissipation' },
  { id: 3911, nom_EN: 'Touch of Evil', nom_FR: 'Toucher maléfique' },
  { id: 3912, nom_EN: 'Bleeding Touch', nom_FR: 'Toucher sanglant' },
  { id: 3913, nom_EN: 'Touch of Darkness', nom_FR: 'Toucher des ténèbres' },
  { id: 3914, nom_EN: 'Gentle Rest', nom_FR: 'Engourdissement' },
  { id: 3941, nom_EN: 'Paralyzing Touch', nom_FR: 'Toucher paralysant' },
  { id: 4139, nom_EN: 'Corrupting Touch (ghost)', nom_FR: 'Toucher corrupteur (fantôme)' },
  { id: 4140, nom_EN: 'Draining Touch', nom_FR: 'Toucher affaiblissant' },
  { id: 4189, nom_EN: 'Poison Touch', nom_FR: 'Contact empoisonné' },
  { id: 4191, nom_EN: 'Touch of Flame', nom_FR: 'Caresse des flammes' },
  { id: 4192, nom_EN: 'Erosion Touch', nom_FR: 'Contact érosif' },
  { id: 4193, nom_EN: "Death's Touch", nom_FR: 'Caresse de la mort' },
  { id: 4195, nom_EN: 'Touch of Acid', nom_FR: 'Caresse acide' },
  { id: 4199, nom_EN: 'Wintry Touch', nom_FR: 'Caresse hivernale' },
  { id: 4200, nom_EN: 'Touch of Electricity', nom_FR: 'Caresse électrique' },
  { id: 4226, nom_EN: 'Touch of Corruption', nom_FR: 'Toucher de corruption' },
  { id: 4232, nom_EN: 'Elemental Touch (acid)', nom_FR: 'Caresse élémentaire (acide)' },
  { id: 4233, nom_EN: 'Elemental Touch (cold)', nom_FR: 'Caresse élémentaire (froid)' },
  { id: 4234, nom_EN: 'Elemental Touch (electricity)', nom_FR: 'Caresse élémentaire (électricité)' },
  { id: 4235, nom_EN: 'Elemental Touch (fire)', nom_FR: 'Caresse élémentaire (feu)' },
  { id: 4271, nom_EN: "Death's Kiss", nom_FR: 'Baiser de la mort' },
  { id: 4272, nom_EN: "Hell's Corruption", nom_FR: 'Corruption infernale' },
  { id: 4273, nom_EN: 'Fearful Touch', nom_FR: 'Contact effrayant' },
  { id: 4277, nom_EN: 'Dehydrating Touch', nom_FR: 'Toucher déshydratant' },
  { id: 4278, nom_EN: 'Shadowstrike', nom_FR: "Frappe de l'ombre" },
  { id: 4280, nom_EN: 'Unstable Bonds', nom_FR: 'Liens instables' },
  { id: 4281, nom_EN: 'Disruption', nom_FR: 'Perturbation' },
  { id: 4282, nom_EN: 'Terror', nom_FR: 'Terreur' },
  { id: 4703, nom_EN: 'Wrack', nom_FR: 'Supplice' },
  { id: 4704, nom_EN: 'Pool Strike', nom_FR: 'Frappe de la réserve' },
  { id: 4164, nom_EN: 'Harmless Touch', nom_FR: 'Toucher inoffensif' },
  { id: 4707, nom_EN: 'Righteous Touch', nom_FR: 'Toucher vertueux' },
  { id: 4708, nom_EN: 'Burn Shroud', nom_FR: 'Voile consumé' },
]);

/**
 * These differ in id and name alone; the rows say nothing of the kind of damage.
 */
const bombs = attacksWith(267, [
  { id: 4183, nom_EN: 'Bomb', nom_FR: 'Bombe' },
  { id: 4184, nom_EN: 'Acid Bomb', nom_FR: 'Bombe acide' },
  { id: 4185, nom_EN: 'Concussive Bomb', nom_FR: 'Bombe à concussion' },
  { id: 4186, nom_EN: 'Force Bomb', nom_FR: 'Bombe de force' },
  { id: 4187, nom_EN: 'Shock Bomb', nom_FR: 'Bombe électrique' },
  { id: 4188, nom_EN: 'Frost Bomb', nom_FR: 'Bombe de froid' },
]);

/**
 * Each of these is a weapon kind of its own, and attacksWith takes one kind for all its rows,
 * hence the separate calls. NLS_base is the caster level, as in the spell items. The numbers agree
 * with the rule used there for wizards, clerics and druids, twice the spell level less one: 3 for
 * a spell of level 2, 13 for one of level 7.
 */
const force = [
  ...attacksWith(234, [{ id: 3872, nom_EN: "Mage's Sword", nom_FR: 'Épée de force', arme_alt_base: 3, NLS_base: 13 }]),
  ...attacksWith(235, [{ id: 3873, nom_EN: 'Clenched Fist', nom_FR: 'Poing serré', NLS_base: 15 }]),
  ...attacksWith(236, [{ id: 3867, nom_EN: 'Spiritual Weapon', nom_FR: 'Arme spirituelle', NLS_base: 3 }]),
  ...attacksWith(836, [{ id: 4228, nom_EN: 'Spiritual Ally', nom_FR: 'Allié spirituel', NLS_base: 7 }]),
  ...attacksWith(238, [{ id: 4236, nom_EN: 'Twilight Knife', nom_FR: 'Lame du crépuscule', NLS_base: 5 }]),
];

/**
 * Shared by the three sizes of Light Lance. The text has the same form that has() builds for the
 * magic weapons, but that helper is not exported, so the key is written out with its underscores.
 */
const holy = { arme_alt_base: 1, pou_arme_txt_base: '__pou_arme_sainte:1__' };

/**
 * Some of these use ordinary kinds of weapon: 5 is that of the daggers and 42 that of the
 * longswords among the magic weapons. Size is stated just for the small and large versions; the
 * rows without a suffix leave taille unset. The flaming longsword has id 2908, directly behind the
 * Rod of Lordly Might.
 */
const conjured = [
  ...attacksWith(5, [
    { id: 3939, nom_EN: 'Icicle Dagger', nom_FR: 'Dague de stalactite', maitre_base: true, NLS_base: 3 },
    {
      id: 3940,
      nom_EN: 'Icicle Dagger, S',
      nom_FR: 'Dague de stalactite P',
      maitre_base: true,
      NLS_base: 3,
      taille: sizes.small,
    },
  ]),
  ...attacksWith(42, [
    {
      id: 2908,
      nom_EN: 'Longsword +1, Flaming (rod)',
      nom_FR: 'Épée longue de feu +1 (sceptre)',
      arme_alt_base: 1,
      pou_arme_txt_base: '__pou_arme_feu:1__',
    },
  ]),
  ...attacksWith(61, [
    { id: 4237, nom_EN: 'Light Lance, S', nom_FR: 'Lance de lumière P', NLS_base: 3, taille: sizes.small, ...holy },
    { id: 4238, nom_EN: 'Light Lance', nom_FR: 'Lance de lumière', NLS_base: 3, ...holy },
    { id: 4239, nom_EN: 'Light Lance, L', nom_FR: 'Lance de lumière G', NLS_base: 3, taille: sizes.large, ...holy },
  ]),
  ...attacksWith(100, [{ id: 3243, nom_EN: 'Shuriken +5 (star)', nom_FR: 'Shuriken +5 (étoile)', arme_alt_base: 5 }]),
  ...attacksWith(223, [{ id: 3868, nom_EN: 'Flame Blade', nom_FR: 'Lame de feu', NLS_base: 3 }]),
  ...attacksWith(232, [{ id: 4270, nom_EN: 'Metal Fist', nom_FR: 'Poing de métal' }]),
  ...attacksWith(237, [{ id: 3874, nom_EN: 'Magic Stone', nom_FR: 'Pierre magique', arme_alt_base: 1, NLS_base: 1 }]),
  ...attacksWith(270, [{ id: 4198, nom_EN: 'Mighty Pebble', nom_FR: 'Puissant caillou' }]),
];

/**
 * Each kind here belongs to a single item. The two rod attacks have the ids that follow the Rod of
 * Flame Extinguishing, 2877, and without their brackets they are displayed under the names of the
 * rods themselves.
 */
const ofMagicItems = [
  ...attacksWith(109, [
    { id: 4165, nom_EN: 'Absorbing Shield (disintegrate)', nom_FR: 'Désintégration du bouclier phagocyte' },
  ]),
  ...attacksWith(110, [
    { id: 4166, nom_EN: 'Spined Shield (spine)', nom_FR: 'Épine du bouclier de la manticore', arme_alt_base: 1 },
  ]),
  ...attacksWith(111, [{ id: 4167, nom_EN: "Lion's Shield (bite)", nom_FR: 'Bouclier du lion (morsure)' }]),
  ...attacksWith(112, [{ id: 2878, nom_EN: 'Rod of Negation (ray)', nom_FR: "Sceptre d'annulation (rayon)" }]),
  ...attacksWith(113, [
    { id: 2879, nom_EN: 'Rod of Flame Extinguishing (touch)', nom_FR: "Sceptre d'extinction des feux (toucher)" },
  ]),
];

/** Whatever is at hand, and things hurled by magic, from Fine to Colossal. */
const sizeNames = [
  ['Fine', 'Infime'],
  ['Diminutive', 'Minuscule'],
  ['Tiny', 'Très petite'],
  ['Small', 'Petite'],
  ['Medium', 'Moyenne'],
  ['Large', 'Grande'],
  ['Huge', 'Très grande'],
  ['Gargantuan', 'Gigantesque'],
  ['Colossal', 'Colossale'],
] as const;

/**
 * The place in sizeNames sets both id and size, so that list must keep its order: Medium, at place
 * 4, gives id 4246 and taille 5. The nine sizes fill 4242 to 4250, and 4251 is already a dueling
 * sword among the magic weapons. Square brackets keep the size in the display name, which round
 * ones would lose.
 */
const improvised = attacksWith(297, [
  { id: 4240, nom_EN: 'Spirit Totem', nom_FR: 'Totem spirituel' },
  { id: 4241, nom_EN: 'Improvised Weapon', nom_FR: 'Arme improvisée' },
  ...sizeNames.map(([english, french], place) => ({
    id: 4242 + place,
    nom_EN: `Hurled Object [${english}]`,
    nom_FR: `Objet projeté [${french}]`,
    taille: 1 + place,
  })),
]);

/**
 * A new group has to be added here to become available outside this module. The order of the
 * groups affects only the order of the rows, and duplicate ids would pass unnoticed.
 */
export const powerAttacks: readonly ObjetRow[] = [
  ...rays,
  ...touches,
  ...bombs,
  ...force,
  ...conjured,
  ...ofMagicItems,
  ...improvised,
];
