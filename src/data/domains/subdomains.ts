import type { DomaineRow } from '../../model/domaine';
import { clericDomains } from './domains';

const spellsOf = new Map(clericDomains.map(({ id, sorts }) => [id, sorts]));

/** A subdomain gives a power of its own in place of one of its domain, whose spells it shares. */
function partsOf(domain: number, rows: readonly DomaineRow[]): DomaineRow[] {
  return rows.map((row) => ({ domaine_lie: `${domain},`, sorts: spellsOf.get(domain), niv_pou1: 1, ...row }));
}

export const subdomains: readonly DomaineRow[] = [
  // Artifice
  ...partsOf(1, [
    { id: 167, nom_EN: 'Construct', nom_FR: 'Créatures artificielles', pou1: '3691,', pou2: '6261,', niv_pou2: 8 }, // Animate Servant
    { id: 168, nom_EN: 'Industry', nom_FR: 'Industrie', pou1: '3691,', pou2: '8155,', niv_pou2: 8 }, // Aura of Efficiency
    { id: 169, nom_EN: 'Toil', nom_FR: 'Labeur', pou1: '3691,', pou2: '6262,', niv_pou2: 8 }, // Aura of Repetition
  ]),
  // Good
  ...partsOf(2, [
    { id: 205, nom_EN: 'Agathion', nom_FR: 'Agathion', pou1: '3693,', pou2: '6289,', niv_pou2: 8 }, // Protective Aura
    { id: 206, nom_EN: 'Archon', nom_FR: 'Archon', domaine_egal: '272,', pou1: '3693,', pou2: '6290,', niv_pou2: 8 }, // Aura of Menace
    { id: 207, nom_EN: 'Friendship', nom_FR: 'Amitié', pou1: '3693,', pou2: '8171,', niv_pou2: 8 }, // Powerful Bond
    { id: 208, nom_EN: 'Redemption', nom_FR: 'Rédemption', pou1: '3693,', pou2: '8172,', niv_pou2: 8 }, // Aura of Sanctification
    { id: 268, nom_EN: 'Azata', nom_FR: 'Azata', domaine_egal: '170,', pou1: '6263,', pou2: '3694,', niv_pou2: 8 }, // Elysium's Call
  ]),
  // Luck
  ...partsOf(3, [
    { id: 222, nom_EN: 'Curse', nom_FR: 'Malédiction', pou1: '6301,', pou2: '3697,', niv_pou2: 6 }, // Malign Eye
    { id: 223, nom_EN: 'Fate', nom_FR: 'Destin', pou1: '3696,', pou2: '6300,', niv_pou2: 8 }, // Tugging Strands
    { id: 224, nom_EN: 'Imagination', nom_FR: 'Imagination', pou1: '3696,', pou2: '8179,', niv_pou2: 8 }, // Haze of Daydreams
  ]),
  // Chaos
  ...partsOf(4, [
    { id: 170, nom_EN: 'Azata', nom_FR: 'Azata', domaine_egal: '268,', pou1: '6263,', pou2: '3700,', niv_pou2: 8 }, // Elysium's Call
    {
      id: 171,
      nom_EN: 'Demodand',
      nom_FR: 'Démodande',
      domaine_egal: '196,',
      pou1: '3699,',
      pou2: '8156,',
      niv_pou2: 8,
    }, // Faith-Stealing Strike
    { id: 172, nom_EN: 'Demon', nom_FR: 'Démon', domaine_egal: '269,', pou1: '6264,', pou2: '3700,', niv_pou2: 8 }, // Fury of the Abyss
    { id: 173, nom_EN: 'Entropy', nom_FR: 'Entropie', pou1: '3699,', pou2: '8157,', niv_pou2: 8 }, // Hasten the End
    { id: 174, nom_EN: 'Protean', nom_FR: 'Protéen', pou1: '3699,', pou2: '6265,', niv_pou2: 8 }, // Aura of Chaos
    { id: 175, nom_EN: 'Revelry', nom_FR: 'Réjouissances', pou1: '3699,', pou2: '8158,', niv_pou2: 8 }, // Intense Celebration
    { id: 176, nom_EN: 'Riot', nom_FR: 'Émeute', pou1: '3699,', pou2: '8159,', niv_pou2: 8 }, // Aura of Bedlam
  ]),
  // Charm
  ...partsOf(5, [
    { id: 177, nom_EN: 'Captivation', nom_FR: 'Captivation', pou1: '3702,', pou2: '8160,', niv_pou2: 8 }, // Entrancing Aura
    { id: 178, nom_EN: 'Love', nom_FR: 'Amour', pou1: '6269,', pou2: '3703,', niv_pou2: 8 }, // Adoration
    { id: 179, nom_EN: 'Lust', nom_FR: 'Luxure', pou1: '3702,', pou2: '6270,', niv_pou2: 8 }, // Anything to Please
  ]),
  // Weather
  ...partsOf(6, [
    { id: 266, nom_EN: 'Seasons', nom_FR: 'Saisons', pou1: '6331,', pou2: '3705,', niv_pou2: 8 }, // Untouched by the Seasons
    { id: 267, nom_EN: 'Storms', nom_FR: 'Tempêtes', pou1: '3704,', pou2: '6332,', niv_pou2: 8 }, // Gale Aura
  ]),
  // Community
  ...partsOf(7, [
    { id: 180, nom_EN: 'Cooperation', nom_FR: 'Coopération', pou1: '8161,', pou2: '3707,', niv_pou2: 8 }, // Synergistic Touch
    { id: 181, nom_EN: 'Family', nom_FR: 'Famille', pou1: '6271,', pou2: '3707,', niv_pou2: 8 }, // Binding Ties
    { id: 182, nom_EN: 'Home', nom_FR: 'Foyer', pou1: '3706,', pou2: '6272,', niv_pou2: 8 }, // Guarded Hearth
  ]),
  // Knowledge
  ...partsOf(8, [
    { id: 211, nom_EN: 'Education', nom_FR: 'Éducation', pou1: '3708,', pou2: '8173,', niv_pou2: 8 }, // Teaching Moment
    { id: 212, nom_EN: 'Memory', nom_FR: 'Mémoire', pou1: '6295,', pou2: '3709,', niv_pou2: 6 }, // Recall
    { id: 213, nom_EN: 'Thought', nom_FR: 'Pensée', pou1: '3708,', pou2: '6296,', niv_pou2: 8 }, // Read Minds
  ]),
  // Destruction
  ...partsOf(9, [
    { id: 188, nom_EN: 'Catastrophe', nom_FR: 'Catastrophe', pou1: '3710,', pou2: '6280,', niv_pou2: 8 }, // Deadly Weather
    { id: 189, nom_EN: 'Hatred', nom_FR: 'Haine', pou1: '3710,', pou2: '8163,', niv_pou2: 8 }, // Hateful Aura
    { id: 190, nom_EN: 'Rage', nom_FR: 'Rage', pou1: '3710,', pou2: '3,', niv_pou2: 8 }, // Rage
    { id: 191, nom_EN: 'Torture', nom_FR: 'Torture', pou1: '8164,', pou2: '3711,', niv_pou2: 8 }, // Painful Smite
  ]),
  // Trickery
  ...partsOf(10, [
    { id: 251, nom_EN: 'Deception', nom_FR: 'Tromperie', pou1: '6324,', pou2: '3713,', niv_pou2: 8 }, // Sudden Shift
    { id: 252, nom_EN: 'Espionage', nom_FR: 'Espionnage', pou1: '3712,', pou2: '8187,', niv_pou2: 8 }, // Deep Cover
    { id: 253, nom_EN: 'Greed', nom_FR: 'Avidité', pou1: '3712,', pou2: '8188,', niv_pou2: 8 }, // More for Me
    { id: 254, nom_EN: 'Innuendo', nom_FR: 'Insinuation', pou1: '3712,', pou2: '8189,', niv_pou2: 8 }, // Fool's Privilege
    { id: 255, nom_EN: 'Thievery', nom_FR: 'Vol', pou1: '3712,', pou2: '6325,', niv_pou2: 8 }, // Thief of the Gods
  ]),
  // Water
  ...partsOf(11, [
    { id: 261, nom_EN: 'Flotsam', nom_FR: 'Épaves', pou1: '8192,', pou2: '3715,', niv_pou2: 6 }, // Sift
    { id: 262, nom_EN: 'Flowing', nom_FR: 'Courants', pou1: '3714,', pou2: '8193,', niv_pou2: 8 }, // Go with the Flow
    { id: 263, nom_EN: 'Ice', nom_FR: 'Glace', pou1: '3714,', pou2: '6328,', niv_pou2: 8 }, // Body of Ice
    { id: 264, nom_EN: 'Oceans', nom_FR: 'Océans', pou1: '6329,', pou2: '3715,', niv_pou2: 6 }, // Surge
    { id: 265, nom_EN: 'Rivers', nom_FR: 'Rivières', pou1: '8194,', pou2: '3715,', niv_pou2: 6 }, // Current Flow
  ]),
  // Animal
  ...partsOf(12, [
    { id: 165, nom_EN: 'Feather', nom_FR: 'Plumes', pou1: '6257,6259,', pou2: '3717,', niv_pou2: 4 }, // Eyes of the Hawk, Feathered Flight
    { id: 166, nom_EN: 'Fur', nom_FR: 'Fourrure', pou1: '6258,', pou2: '3717,', niv_pou2: 4 }, // Predator's Grace
  ]),
  // Fire
  ...partsOf(13, [
    { id: 200, nom_EN: 'Arson', nom_FR: 'Incendie', pou1: '3718,', pou2: '8170,', niv_pou2: 8 }, // Call Fire
    { id: 201, nom_EN: 'Ash', nom_FR: 'Cendres', pou1: '3718,', pou2: '6284,', niv_pou2: 8 }, // Wall of Ashes
    { id: 202, nom_EN: 'Smoke', nom_FR: 'Fumée', pou1: '6285,', pou2: '3719,', niv_pou2: 6 }, // Cloud of Smoke
  ]),
  // Plant
  ...partsOf(14, [
    { id: 232, nom_EN: 'Decay', nom_FR: 'Décomposition', pou1: '3720,', pou2: '6313,', niv_pou2: 6 }, // Aura of Decay
    { id: 233, nom_EN: 'Growth', nom_FR: 'Croissance', pou1: '6312,', pou2: '3721,', niv_pou2: 6 }, // Enlarge
  ]),
  // Madness
  ...partsOf(15, [
    { id: 225, nom_EN: 'Insanity', nom_FR: 'Démence', pou1: '6304,', pou2: '3723,', niv_pou2: 8 }, // Insane Focus
    { id: 226, nom_EN: 'Nightmare', nom_FR: 'Cauchemar', pou1: '6303,', pou2: '3723,', niv_pou2: 8 }, // Fearful Touch
  ]),
  // Strength
  ...partsOf(16, [
    { id: 245, nom_EN: 'Ferocity', nom_FR: 'Férocité', pou1: '6318,', pou2: '3726,', niv_pou2: 8 }, // Ferocious Strike
    { id: 246, nom_EN: 'Resolve', nom_FR: 'Détermination', pou1: '3725,', pou2: '6319,', niv_pou2: 8 }, // Bestow Resolve
  ]),
  // Glory
  ...partsOf(17, [
    { id: 203, nom_EN: 'Heroism', nom_FR: 'Héroïsme', pou1: '3728,', pou2: '6287,', niv_pou2: 8 }, // Aura of Heroism
    { id: 204, nom_EN: 'Honor', nom_FR: 'Honneur', pou1: '6288,', pou2: '3729,', niv_pou2: 8 }, // Honor Bound
  ]),
  // Healing
  ...partsOf(18, [
    { id: 209, nom_EN: 'Restoration', nom_FR: 'Restauration', pou1: '6293,', pou2: '3733,', niv_pou2: 6 }, // Restorative Touch
    { id: 210, nom_EN: 'Resurrection', nom_FR: 'Résurrection', pou1: '3732,', pou2: '6294,', niv_pou2: 8 }, // Gift of Life
  ]),
  // War
  ...partsOf(19, [
    { id: 258, nom_EN: 'Blood', nom_FR: 'Sang', pou1: '3734,', pou2: '6326,', niv_pou2: 8 }, // Wounding Blade
    { id: 259, nom_EN: 'Duels', nom_FR: 'Duels', pou1: '3734,', pou2: '8191,', niv_pou2: 8 }, // Divine Challenge
    { id: 260, nom_EN: 'Tactics', nom_FR: 'Tactique', pou1: '6327,', pou2: '3735,', niv_pou2: 8 }, // Seize the Initiative
  ]),
  // Liberation
  ...partsOf(20, [
    { id: 220, nom_EN: 'Freedom', nom_FR: 'Liberté', pou1: '6298,', pou2: '3738,', niv_pou2: 8 }, // Liberty's Blessing
    { id: 221, nom_EN: 'Revolution', nom_FR: 'Révolution', pou1: '3737,', pou2: '6299,', niv_pou2: 8 }, // Powerful Persuader
  ]),
  // Law
  ...partsOf(21, [
    { id: 214, nom_EN: 'Inevitable', nom_FR: 'Inévitable', pou1: '6297,', pou2: '3740,', niv_pou2: 8 }, // Command
    { id: 215, nom_EN: 'Judgment', nom_FR: 'Jugement', pou1: '3739,', pou2: '8174,', niv_pou2: 8 }, // Chastisement
    { id: 216, nom_EN: 'Legislation', nom_FR: 'Législation', pou1: '3739,', pou2: '8175,', niv_pou2: 8 }, // Prohibition
    { id: 217, nom_EN: 'Loyalty', nom_FR: 'Loyauté', pou1: '8176,', pou2: '3740,', niv_pou2: 8 }, // Touch of Loyalty
    { id: 218, nom_EN: 'Slavery', nom_FR: 'Esclavage', pou1: '3739,', pou2: '8177,', niv_pou2: 8 }, // Master's Yoke
    { id: 219, nom_EN: 'Tyranny', nom_FR: 'Tyrannie', pou1: '3739,', pou2: '8178,', niv_pou2: 8 }, // Tyrannical Strike
    { id: 271, nom_EN: 'Devil', nom_FR: 'Diable', domaine_egal: '197,', pou1: '6281,', pou2: '3740,', niv_pou2: 8 }, // Hell's Corruption
    { id: 272, nom_EN: 'Archon', nom_FR: 'Archon', domaine_egal: '206,', pou1: '3739,', pou2: '6290,', niv_pou2: 8 }, // Aura of Menace
  ]),
  // Magic
  ...partsOf(22, [
    { id: 227, nom_EN: 'Arcane', nom_FR: 'Profane', pou1: '6307,', pou2: '3743,', niv_pou2: 8 }, // Arcane Beacon
    { id: 228, nom_EN: 'Divine', nom_FR: 'Divin', pou1: '3742,', pou2: '6308,', niv_pou2: 8 }, // Divine Vessel
    { id: 229, nom_EN: 'Rites', nom_FR: 'Rites', pou1: '3742,', pou2: '8180,', niv_pou2: 8 }, // Enduring Ritual
  ]),
  // Evil
  ...partsOf(23, [
    { id: 193, nom_EN: 'Cannibalism', nom_FR: 'Cannibalisme', pou1: '3744,', pou2: '8166,', niv_pou2: 8 }, // Consume the Enemy
    { id: 194, nom_EN: 'Corruption', nom_FR: 'Corruption', pou1: '3744,', pou2: '8167,', niv_pou2: 8 }, // Spark Malfeasance
    { id: 195, nom_EN: 'Daemon', nom_FR: 'Daémon', pou1: '3744,', pou2: '6282,', niv_pou2: 8 }, // Whispering Evil
    {
      id: 196,
      nom_EN: 'Demodand',
      nom_FR: 'Démodande',
      domaine_egal: '171,',
      pou1: '3744,',
      pou2: '8156,',
      niv_pou2: 8,
    }, // Faith-Stealing Strike
    { id: 197, nom_EN: 'Devil', nom_FR: 'Diable', domaine_egal: '271,', pou1: '6281,', pou2: '3745,', niv_pou2: 8 }, // Hell's Corruption
    { id: 198, nom_EN: 'Fear', nom_FR: 'Peur', pou1: '3744,', pou2: '8168,', niv_pou2: 8 }, // Feed on Fear
    { id: 199, nom_EN: 'Kyton', nom_FR: 'Kyton', pou1: '3744,', pou2: '8169,', niv_pou2: 8 }, // Pain Is Power
    { id: 269, nom_EN: 'Demon', nom_FR: 'Démon', domaine_egal: '172,', pou1: '6264,', pou2: '3745,', niv_pou2: 8 }, // Fury of the Abyss
  ]),
  // Death
  ...partsOf(24, [
    { id: 185, nom_EN: 'Murder', nom_FR: 'Meurtre', pou1: '3746,', pou2: '6277,', niv_pou2: 8 }, // Killing Blow
    {
      id: 186,
      nom_EN: 'Psychopomp',
      nom_FR: 'Psychopompe',
      domaine_egal: '270,',
      pou1: '8162,',
      pou2: '3747,',
      niv_pou2: 8,
    }, // Spirit Touch
    { id: 187, nom_EN: 'Undead', nom_FR: 'Morts-vivants', pou1: '6278,', pou2: '3747,', niv_pou2: 8 }, // Death's Kiss
  ]),
  // Nobility
  ...partsOf(25, [
    { id: 230, nom_EN: 'Leadership', nom_FR: 'Commandement', pou1: '6309,', pou2: '3749,', niv_pou2: 8 }, // Inspiring Command
    { id: 231, nom_EN: 'Martyr', nom_FR: 'Martyr', pou1: '3748,', pou2: '6310,', niv_pou2: 8 }, // Sacrificial Bond
  ]),
  // Darkness
  ...partsOf(26, [
    { id: 183, nom_EN: 'Loss', nom_FR: 'Perte', pou1: '1344,3751,', pou2: '6275,', niv_pou2: 8 }, // Aura of Forgetfulness
    { id: 184, nom_EN: 'Night', nom_FR: 'Nuit', pou1: '6274,', pou2: '3752,', niv_pou2: 8 }, // Night Hunter
    { id: 277, nom_EN: 'Moon', nom_FR: 'Lune', pou1: '8111,', pou2: '3752,', niv_pou2: 8 }, // Moonfire
  ]),
  // Protection
  ...partsOf(27, [
    { id: 122, nom_EN: 'Defense', nom_FR: 'Défense', pou1: '3753,4638,', pou2: '3755,', niv_pou2: 8 }, // Deflection Aura
    { id: 234, nom_EN: 'Fortifications', nom_FR: 'Fortifications', pou1: '3753,3754,', pou2: '8181,', niv_pou2: 8 }, // Sheltering Walls
    { id: 235, nom_EN: 'Purity', nom_FR: 'Pureté', pou1: '3753,3754,', pou2: '4639,', niv_pou2: 8 }, // Purifying Touch
    { id: 236, nom_EN: 'Solitude', nom_FR: 'Solitude', pou1: '3753,3754,', pou2: '8182,', niv_pou2: 8 }, // Taboo
  ]),
  // Repose
  ...partsOf(28, [
    { id: 237, nom_EN: 'Ancestors', nom_FR: 'Ancêtres', pou1: '3756,', pou2: '6315,', niv_pou2: 8 }, // Speak with Dead
    { id: 238, nom_EN: 'Souls', nom_FR: 'Âmes', pou1: '6314,', pou2: '3757,', niv_pou2: 8 }, // Touch the Spirit World
    {
      id: 270,
      nom_EN: 'Psychopomp',
      nom_FR: 'Psychopompe',
      domaine_egal: '186,',
      pou1: '8162,',
      pou2: '3757,',
      niv_pou2: 8,
    }, // Spirit Touch
  ]),
  // Rune
  ...partsOf(29, [
    { id: 243, nom_EN: 'Language', nom_FR: 'Langage', pou1: '20,3760,', pou2: '8186,', niv_pou2: 8 }, // Rune Shift
    { id: 244, nom_EN: 'Wards', nom_FR: 'Protections', pou1: '20,3760,', pou2: '6316,', niv_pou2: 8 }, // Warding Rune
  ]),
  // Sun
  ...partsOf(30, [
    { id: 247, nom_EN: 'Day', nom_FR: 'Jour', pou1: '3762,', pou2: '6320,', niv_pou2: 8 }, // Day's Resurgence
    { id: 248, nom_EN: 'Light', nom_FR: 'Lumière', pou1: '6321,', pou2: '3763,', niv_pou2: 8 }, // Blinding Flash
  ]),
  // Earth
  ...partsOf(31, [
    { id: 163, nom_EN: 'Caves', nom_FR: 'Grottes', pou1: '3765,', pou2: '6254,', niv_pou2: 8 }, // Tunnel Runner
    { id: 164, nom_EN: 'Metal', nom_FR: 'Métal', pou1: '6255,', pou2: '3766,', niv_pou2: 6 }, // Metal Fist
    { id: 192, nom_EN: 'Petrification', nom_FR: 'Pétrification', pou1: '3765,', pou2: '8165,', niv_pou2: 8 }, // Fossil Form
  ]),
  // Travel
  ...partsOf(32, [
    { id: 249, nom_EN: 'Exploration', nom_FR: 'Exploration', pou1: '6323,', pou2: '3769,', niv_pou2: 8 }, // Door Sight
    { id: 250, nom_EN: 'Trade', nom_FR: 'Commerce', pou1: '6322,', pou2: '3769,', niv_pou2: 8 }, // Silver-Tongued Haggler
  ]),
  // Air
  ...partsOf(64, [
    { id: 104, nom_EN: 'Cloud', nom_FR: 'Nuages', pou1: '3689,', pou2: '6252,', niv_pou2: 8 }, // Thundercloud
    { id: 105, nom_EN: 'Wind', nom_FR: 'Vent', pou1: '6253,', pou2: '3690,', niv_pou2: 6 }, // Wind Blast
  ]),
  // Void
  ...partsOf(124, [
    { id: 256, nom_EN: 'Dark Tapestry', nom_FR: 'Sombre Tapisserie', pou1: '8195,', pou2: '8190,', niv_pou2: 8 }, // It Came from Beyond
    { id: 257, nom_EN: 'Stars', nom_FR: 'Étoiles', pou1: '8195,', pou2: '7412,', niv_pou2: 8 }, // The Stars Are Right
  ]),
  // Scalykind
  ...partsOf(239, [
    { id: 240, nom_EN: 'Dragon', nom_FR: 'Dragon', pou1: '7413,', pou2: '8183,', niv_pou2: 8 }, // Dragonbreath
    { id: 241, nom_EN: 'Saurian', nom_FR: 'Saurien', pou1: '7413,', pou2: '8184,', niv_pou2: 4 }, // Dinosaur Companion
    { id: 242, nom_EN: 'Venom', nom_FR: 'Venin', pou1: '8185,', pou2: '7414,', niv_pou2: 4 }, // Venomous Saliva
  ]),
];
