import type { DomaineRow } from '../../model/domaine';

const school = { domaine: 'ecole', ecole: 'base', niv_pou1: 1 } as const;
const elementalSchool = { ...school, ecole: 'element' } as const;
/** A focused school belongs to the school in `ecole_liee`. */
const focusedSchool = { ...school, ecole: 'champs' } as const;

/** Arcane schools of wizards. */
export const schools: readonly DomaineRow[] = [
  {
    id: 33,
    nom_EN: 'Abjuration',
    nom_FR: 'Abjuration',
    ...school,
    caster_EN: 'Abjurer',
    caster_FR: 'Abjurateur',
    pou1: '3568,3569,', // Resistance, Protective Ward
    pou2: '3570,', // Energy Absorption
    niv_pou2: 6,
  },
  {
    id: 34,
    nom_EN: 'Air',
    nom_FR: 'Air',
    ...elementalSchool,
    caster_EN: 'Air Elementalist',
    caster_FR: "Élémentaliste de l'air",
    pou1: '6505,6506,', // Air Supremacy, Lightning Flash
    pou2: '6507,', // Cyclone
    niv_pou2: 8,
  },
  {
    id: 36,
    nom_EN: 'Divination',
    nom_FR: 'Divination',
    ...school,
    caster_EN: 'Diviner',
    caster_FR: 'Devin',
    pou1: '3571,3572,', // Forewarned, Diviner's Fortune
    pou2: '3573,', // Scrying Adept
    niv_pou2: 8,
  },
  {
    id: 37,
    nom_EN: 'Water',
    nom_FR: 'Eau',
    ...elementalSchool,
    caster_EN: 'Water Elementalist',
    caster_FR: "Élémentaliste de l'eau",
    pou1: '6508,6509,', // Water Supremacy, Cold Blast
    pou2: '6510,', // Wave
    niv_pou2: 8,
  },
  {
    id: 38,
    nom_EN: 'Enchantment',
    nom_FR: 'Enchantement',
    ...school,
    caster_EN: 'Enchanter',
    caster_FR: 'Enchanteur',
    pou1: '3574,3575,', // Enchanting Smile, Dazing Touch
    pou2: '3576,', // Aura of Despair
    niv_pou2: 8,
  },
  {
    id: 39,
    nom_EN: 'Evocation',
    nom_FR: 'Évocation',
    ...school,
    caster_EN: 'Evoker',
    caster_FR: 'Évocateur',
    pou1: '3577,3578,', // Intense Spells, Force Missile
    pou2: '3579,', // Elemental Wall
    niv_pou2: 8,
  },
  {
    id: 40,
    nom_EN: 'Fire',
    nom_FR: 'Feu',
    ...elementalSchool,
    caster_EN: 'Fire Elementalist',
    caster_FR: 'Élémentaliste du feu',
    pou1: '6511,6512,', // Fire Supremacy, Fire Jet
    pou2: '6513,', // Dancing Flame
    niv_pou2: 8,
  },
  {
    id: 41,
    nom_EN: 'Illusion',
    nom_FR: 'Illusion',
    ...school,
    caster_EN: 'Illusionist',
    caster_FR: 'Illusionniste',
    pou1: '3580,3581,', // Extended Illusions, Blinding Ray
    pou2: '3582,', // Invisibility Field
    niv_pou2: 8,
  },
  {
    id: 42,
    nom_EN: 'Conjuration',
    nom_FR: 'Invocation',
    ...school,
    caster_EN: 'Conjurer',
    caster_FR: 'Invocateur',
    pou1: '3583,3584,', // Summoner's Charm, Acid Dart
    pou2: '3585,', // Dimensional Steps
    niv_pou2: 8,
  },
  {
    id: 44,
    nom_EN: 'Necromancy',
    nom_FR: 'Nécromancie',
    ...school,
    caster_EN: 'Necromancer',
    caster_FR: 'Nécromancien',
    pou1: '3586,3587,', // Power over Undead, Grave Touch
    pou2: '3588,', // Life Sight
    niv_pou2: 8,
  },
  {
    id: 45,
    nom_EN: 'Earth',
    nom_FR: 'Terre',
    ...elementalSchool,
    caster_EN: 'Earth Elementalist',
    caster_FR: 'Élémentaliste de la terre',
    pou1: '6514,6515,', // Earth Supremacy, Acid Cloud
    pou2: '6516,', // Earth Glide
    niv_pou2: 8,
  },
  {
    id: 46,
    nom_EN: 'Transmutation',
    nom_FR: 'Transmutation',
    ...school,
    caster_EN: 'Transmuter',
    caster_FR: 'Transmutateur',
    pou1: '3589,3590,', // Physical Enhancement, Telekinetic Fist
    pou2: '3591,', // Change Shape
    niv_pou2: 8,
  },
  {
    id: 47,
    nom_EN: 'Universalist',
    nom_FR: 'Universaliste',
    ...school,
    caster_EN: 'Universalist',
    caster_FR: 'Universaliste',
    pou1: '3592,', // Hand of the Apprentice
    pou2: '3593,', // Metamagic Mastery
    niv_pou2: 8,
  },
  {
    id: 48,
    nom_EN: 'Banishment',
    nom_FR: 'Bannissement',
    ...focusedSchool,
    ecole_liee: '33',
    caster_EN: 'Abjurer',
    caster_FR: 'Abjurateur',
    pou1: '3568,6517,', // Resistance, Unstable Bonds
    pou2: '6518,', // Aura of Banishment
    niv_pou2: 8,
  },
  {
    id: 49,
    nom_EN: 'Counterspell',
    nom_FR: 'Contresort',
    ...focusedSchool,
    ecole_liee: '33',
    caster_EN: 'Abjurer',
    caster_FR: 'Abjurateur',
    pou1: '3568,6519,', // Resistance, Disruption
    pou2: '6520,', // Counterspell Mastery
    niv_pou2: 6,
  },
  {
    id: 50,
    nom_EN: 'Foresight',
    nom_FR: 'Prescience',
    ...focusedSchool,
    ecole_liee: '36',
    caster_EN: 'Diviner',
    caster_FR: 'Devin',
    pou1: '3571,6521,', // Forewarned, Prescience
    pou2: '6522,', // Foretell
    niv_pou2: 8,
  },
  {
    id: 51,
    nom_EN: 'Scrying',
    nom_FR: 'Scrutation',
    ...focusedSchool,
    ecole_liee: '36',
    caster_EN: 'Diviner',
    caster_FR: 'Devin',
    pou1: '3571,6523,', // Forewarned, Send Senses
    pou2: '3573,', // Scrying Adept
    niv_pou2: 8,
  },
  {
    id: 52,
    nom_EN: 'Controller',
    nom_FR: 'Contrôle',
    ...focusedSchool,
    ecole_liee: '38',
    caster_EN: 'Enchanter',
    caster_FR: 'Enchanteur',
    pou1: '6526,3575,', // Force of Will, Dazing Touch
    pou2: '6527,', // Irresistible Demand
    niv_pou2: 8,
  },
  {
    id: 53,
    nom_EN: 'Manipulator',
    nom_FR: 'Manipulation',
    ...focusedSchool,
    ecole_liee: '38',
    caster_EN: 'Enchanter',
    caster_FR: 'Enchanteur',
    pou1: '3574,6528,', // Enchanting Smile, Beguiling Touch
    pou2: '6530,', // Shape Emotions
    niv_pou2: 8,
  },
  {
    id: 54,
    nom_EN: 'Generation',
    nom_FR: 'Génération',
    ...focusedSchool,
    ecole_liee: '39',
    caster_EN: 'Evoker',
    caster_FR: 'Évocateur',
    pou1: '6531,6532,', // Lingering Evocations, Wind Servant
    pou2: '3579,', // Elemental Wall
    niv_pou2: 8,
  },
  {
    id: 55,
    nom_EN: 'Admixture',
    nom_FR: 'Mélange',
    ...focusedSchool,
    ecole_liee: '39',
    caster_EN: 'Evoker',
    caster_FR: 'Évocateur',
    pou1: '3577,6533,', // Intense Spells, Versatile Evocation
    pou2: '6534,', // Elemental Manipulation
    niv_pou2: 8,
  },
  {
    id: 56,
    nom_EN: 'Shadow',
    nom_FR: 'Ombre',
    ...focusedSchool,
    ecole_liee: '41',
    caster_EN: 'Illusionist',
    caster_FR: 'Illusionniste',
    pou1: '3580,6535,', // Extended Illusions, Binding Darkness
    pou2: '6536,', // Shadow Step
    niv_pou2: 8,
  },
  {
    id: 57,
    nom_EN: 'Phantasm',
    nom_FR: 'Fantasmes',
    ...focusedSchool,
    ecole_liee: '41',
    caster_EN: 'Illusionist',
    caster_FR: 'Illusionniste',
    pou1: '3580,6537,', // Extended Illusions, Terror
    pou2: '6538,', // Bedeviling Aura
    niv_pou2: 8,
  },
  {
    id: 58,
    nom_EN: 'Creation',
    nom_FR: 'Création',
    ...focusedSchool,
    ecole_liee: '42',
    caster_EN: 'Conjurer',
    caster_FR: 'Invocateur',
    pou1: '3583,6539,', // Summoner's Charm, Create Gear
    pou2: '6540,', // Creator's Will
    niv_pou2: 8,
  },
  {
    id: 59,
    nom_EN: 'Teleportation',
    nom_FR: 'Téléportation',
    ...focusedSchool,
    ecole_liee: '42',
    caster_EN: 'Conjurer',
    caster_FR: 'Invocateur',
    pou1: '3583,6541,', // Summoner's Charm, Shift
    pou2: '3585,', // Dimensional Steps
    niv_pou2: 8,
  },
  {
    id: 60,
    nom_EN: 'Undead',
    nom_FR: 'Mort-vivant',
    ...focusedSchool,
    ecole_liee: '44',
    caster_EN: 'Necromancer',
    caster_FR: 'Nécromancien',
    pou1: '3586,4655,', // Power over Undead, Bolster
    pou2: '3588,', // Life Sight
    niv_pou2: 8,
  },
  {
    id: 61,
    nom_EN: 'Life',
    nom_FR: 'Vie',
    ...focusedSchool,
    ecole_liee: '44',
    caster_EN: 'Necromancer',
    caster_FR: 'Nécromancien',
    pou1: '6542,6543,', // Healing Grace, Share Essence
    pou2: '3588,', // Life Sight
    niv_pou2: 8,
  },
  {
    id: 62,
    nom_EN: 'Enhancement',
    nom_FR: 'Amélioration',
    ...focusedSchool,
    ecole_liee: '46',
    caster_EN: 'Transmuter',
    caster_FR: 'Transmutateur',
    pou1: '3589,6544,', // Physical Enhancement, Augment
    pou2: '6545,', // Perfection of Self
    niv_pou2: 8,
  },
  {
    id: 63,
    nom_EN: 'Shapechange',
    nom_FR: 'Métamorphose',
    ...focusedSchool,
    ecole_liee: '46',
    caster_EN: 'Transmuter',
    caster_FR: 'Transmutateur',
    pou1: '3589,6546,', // Physical Enhancement, Battleshaping
    pou2: '3591,', // Change Shape
    niv_pou2: 8,
  },
  {
    id: 273,
    nom_EN: 'Infernal Binder',
    nom_FR: 'Lieur infernal',
    ...focusedSchool,
    ecole_liee: '42',
    caster_EN: 'Conjurer',
    caster_FR: 'Invocateur',
    pou1: '7387,7388,', // Infernal Lore, Assume Control
    pou2: '7389,', // Infernal Familiar
    niv_pou2: 7,
  },
  {
    id: 274,
    nom_EN: 'Mage of the Veil',
    nom_FR: 'Mage du voile',
    ...focusedSchool,
    ecole_liee: '41',
    caster_EN: 'Illusionist',
    caster_FR: 'Illusionniste',
    competences: '3,7,20,', // Bluff, Disguise, Stealth
    pou1: '3580,7390,', // Extended Illusions, False Face
    pou2: '7391,', // Many Veils
    niv_pou2: 8,
  },
  {
    id: 275,
    nom_EN: 'Arcane Crafter',
    nom_FR: 'Artisan profane',
    ...focusedSchool,
    ecole_liee: '47',
    caster_EN: 'Universalist',
    caster_FR: 'Universaliste',
    pou1: '8501,', // Metacharge
    pou2: '3593,', // Metamagic Mastery
    niv_pou2: 8,
  },
];
