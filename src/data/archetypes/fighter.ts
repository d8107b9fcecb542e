import type { ArchetypeRow } from '../../model/archetype';

export const fighterArchetypes: readonly ArchetypeRow[] = [
  {
    id: 40,
    nom_EN: 'Crossbowman',
    nom_FR: 'Arbalétrier',
    classe: 5,
    pou_niv3: '6399,', // Deadshot
    pou_niv5: '6400,', // Crossbow Expert
    pou_niv7: '6401,', // Improved Deadshot
    pou_niv9: '6402,', // Quick Sniper
    pou_niv11: '6403,', // Greater Deadshot
    pou_niv13: '6404,', // Safe Shot
    pou_niv15: '1505,', // Pinpoint Targeting
    pou_niv17: '6406,', // Meteor Shot
    pou_niv19: '6407,', // Penetrating Shot
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 41,
    nom_EN: 'Archer',
    nom_FR: 'Archer',
    classe: 5,
    pou_niv2: '6408,', // Hawkeye
    pou_niv3: '6409,', // Trick Shot
    pou_niv5: '6410,', // Expert Archer
    pou_niv7: '6409,',
    pou_niv9: '6411,', // Safe Shot
    pou_niv11: '6409,',
    pou_niv13: '6412,', // Evasive Archer
    pou_niv15: '6409,',
    pou_niv17: '6413,', // Volley
    pou_niv19: '6409,6414,', // Trick Shot, Ranged Defense
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 42,
    nom_EN: 'Two-Weapon Warrior',
    nom_FR: 'Combattant à deux armes',
    classe: 5,
    pou_niv3: '6421,', // Defensive Flurry
    pou_niv5: '6422,', // Twin Blades
    pou_niv9: '6423,', // Doublestrike
    pou_niv11: '6424,', // Improved Balance
    pou_niv13: '6425,', // Equal Opportunity
    pou_niv15: '6426,', // Perfect Balance
    pou_niv17: '6427,', // Deft Doublestrike
    pou_niv19: '6428,', // Deadly Defense
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 43,
    nom_EN: 'Two-Handed Fighter',
    nom_FR: 'Combattant à deux mains',
    classe: 5,
    pou_niv2: '6429,', // Shattering Strike
    pou_niv3: '6430,', // Overhand Chop
    pou_niv5: '6431,', // Weapon Training [Two-Handed]
    pou_niv7: '6432,', // Backswing
    pou_niv11: '6433,', // Piledriver
    pou_niv15: '6434,', // Greater Power Attack
    pou_niv19: '6435,', // Devastating Blow
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 44,
    nom_EN: 'Free Hand Fighter',
    nom_FR: 'Combattant de la main libre',
    classe: 5,
    pou_niv2: '6436,', // Deceptive Strike
    pou_niv3: '6437,', // Elusive
    pou_niv5: '6438,', // Singleton
    pou_niv9: '6439,', // Timely Tip
    pou_niv13: '6440,', // Interference
    pou_niv19: '6441,', // Reversal
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 45,
    nom_EN: 'Mobile Fighter',
    nom_FR: 'Guerrier mobile',
    classe: 5,
    pou_niv2: '6442,', // Agility
    pou_niv5: '6443,', // Leaping Attack
    pou_niv11: '6444,', // Rapid Attack
    pou_niv15: '6445,', // Fleet Footed
    pou_niv20: '6446,', // Whirlwind Blitz
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv20: '3455,', // Weapon Mastery
  },
  {
    id: 46,
    nom_EN: 'Savage Warrior',
    nom_FR: 'Guerrier sauvage',
    classe: 5,
    pou_niv2: '6447,', // Spark of Life
    pou_niv5: '6448,', // Natural Savagery
    pou_niv9: '6449,', // Savage Charge
    pou_niv13: '6450,', // Careful Claw
    pou_niv17: '6451,', // Greater Savage Charge
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv17: '3389,', // Weapon Training IV
  },
  {
    id: 47,
    nom_EN: 'Weapon Master',
    nom_FR: "Maître d'armes",
    classe: 5,
    pou_niv1: '6467,', // Weapon Master
    pou_niv2: '6468,', // Weapon Guard
    pou_niv3: '6469,', // Weapon Training [Chosen Weapon]
    pou_niv5: '6470,', // Reliable Strike
    pou_niv9: '6471,', // Mirror Move
    pou_niv13: '6472,', // Deadly Critical
    pou_niv17: '6473,', // Critical Specialist
    pou_niv19: '6474,', // Unstoppable Strike
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 48,
    nom_EN: 'Polearm Master',
    nom_FR: "Maître d'hast",
    classe: 5,
    pou_niv2: '6475,', // Pole Fighting
    pou_niv3: '6476,', // Steadfast Pike
    pou_niv5: '6477,', // Polearm Training
    pou_niv9: '6478,', // Flexible Flanker
    pou_niv13: '6479,', // Sweeping Fend
    pou_niv17: '6480,', // Step Aside
    pou_niv19: '6481,', // Polearm Parry
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 49,
    nom_EN: 'Shielded Fighter',
    nom_FR: 'Maître du bouclier',
    classe: 5,
    pou_niv3: '6483,', // Active Defense
    pou_niv5: '6484,', // Shield Fighter
    pou_niv9: '6485,', // Shield Buffet
    pou_niv17: '6486,', // Shield Guard
    pou_niv19: '6487,', // Shield Mastery
    pou_niv20: '6488,', // Shield Ward
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
    pou_remp_niv20: '3455,', // Weapon Mastery
  },
  {
    id: 50,
    nom_EN: 'Roughrider',
    nom_FR: 'Rude cavalier',
    classe: 5,
    pou_niv2: '6490,', // Steadfast Mount
    pou_niv3: '6491,', // Armored Charger
    pou_niv5: '6492,', // Mounted Mettle
    pou_niv7: '6493,', // Leap from the Saddle
    pou_niv11: '6494,', // Relentless Steed
    pou_niv15: '8300,6496,', // Ride Them Down, Unavoidable Onslaught
    pou_niv19: '6497,', // Indomitable Steed
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv19: '3454,', // Armor Mastery
  },
  {
    id: 51,
    nom_EN: 'Phalanx Soldier',
    nom_FR: 'Phalange',
    classe: 5,
    pou_niv2: '6498,', // Stand Firm
    pou_niv3: '6499,', // Phalanx Fighting
    pou_niv5: '6500,', // Ready Pike
    pou_niv7: '6501,', // Deft Shield
    pou_niv9: '6502,', // Shield Ally
    pou_niv15: '6503,', // Irresistible Advance
    pou_niv20: '6504,', // Shielded Fortress
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv9: '3387,', // Weapon Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv13: '3388,', // Weapon Training III
    pou_remp_niv15: '3385,', // Armor Training IV
    pou_remp_niv17: '3389,', // Weapon Training IV
    pou_remp_niv20: '3455,', // Weapon Mastery
  },
  {
    id: 86,
    nom_EN: 'Aldori Swordlord',
    nom_FR: 'Seigneur des épées Aldori',
    classe: 5,
    pou_niv3: '7367,', // Defensive Parry
    pou_niv5: '7368,', // Disarming Strike
    pou_niv7: '7369,', // Steel Net
    pou_niv9: '3770,', // Weapon Training
    pou_niv11: '7370,', // Counterattack
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv15: '3385,', // Armor Training IV
  },
  {
    id: 87,
    nom_EN: 'Dervish of Dawn',
    nom_FR: "Derviche de l'aube",
    classe: 5,
    pou_niv3: '7378,', // Burst of Speed
    pou_niv7: '8302,', // Desert Stride
    pou_niv11: '6444,', // Rapid Attack
    pou_niv15: '7381,', // Lightning Strike
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv15: '3385,', // Armor Training IV
  },
  {
    id: 88,
    nom_EN: 'Rondelero Duelist',
    nom_FR: 'Duelliste rondelero',
    classe: 5,
    pou_niv2: '7382,', // Buckler Bash
    pou_niv3: '7383,', // Buckler Catch
    pou_niv5: '7384,', // Strong Swing
    pou_niv7: '3382,', // Armor Training I
    pou_niv9: '3770,', // Weapon Training
    pou_niv11: '8303,', // Chopping Blow
    pou_niv15: '3383,', // Armor Training II
    pou_remp_niv2: '3381,', // Bravery
    pou_remp_niv3: '3382,', // Armor Training I
    pou_remp_niv5: '3386,3770,', // Weapon Training I, Weapon Training
    pou_remp_niv7: '3383,', // Armor Training II
    pou_remp_niv11: '3384,', // Armor Training III
    pou_remp_niv15: '3385,', // Armor Training IV
  },
];
