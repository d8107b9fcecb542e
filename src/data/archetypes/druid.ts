import type { ArchetypeRow } from '../../model/archetype';

export const druidArchetypes: readonly ArchetypeRow[] = [
  {
    id: 15,
    nom_EN: 'Aquatic Druid',
    nom_FR: 'Druide aquatique',
    classe: 3,
    pou_niv2: '4622,', // Aquatic Adaptation
    pou_niv3: '4623,', // Natural Swimmer
    pou_niv4: '4624,', // Resist Ocean's Fury
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '4625,', // Seaborn
    pou_niv13: '4626,', // Deep Diver
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure, Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 16,
    nom_EN: 'Arctic Druid',
    nom_FR: 'Druide arctique',
    classe: 3,
    pou_niv2: '4627,', // Arctic Native
    pou_niv3: '4628,', // Icewalking
    pou_niv4: '4629,', // Arctic Endurance
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '4630,', // Snowcaster
    pou_niv13: '4631,', // Flurry Form
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure, Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 27,
    nom_EN: 'Jungle Druid',
    nom_FR: 'Druide de la jungle',
    classe: 3,
    pou_niv2: '6171,', // Jungle Guardian
    pou_niv3: '3273,', // Woodland Stride
    pou_niv4: '6172,', // Torrid Endurance
    pou_niv6: '2825,', // Wild Shape
    pou_niv13: '6173,', // Verdant Sentinel
    pou_remp_niv2: '3273,',
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 28,
    nom_EN: 'Cave Druid',
    nom_FR: 'Druide des cavernes',
    classe: 3,
    comp: '21,', // Knowledge (dungeoneering)
    comp_remp: '23,', // Knowledge (geography)
    pou_niv1: '6174,', // Cavesense
    pou_niv2: '6175,', // Tunnelrunner
    pou_niv3: '6177,', // Lightfoot
    pou_niv4: '6176,', // Resist Subterranean Corruption
    pou_niv6: '2825,', // Wild Shape
    pou_remp_niv1: '12,', // Nature Sense
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure
  },
  {
    id: 29,
    nom_EN: 'Desert Druid',
    nom_FR: 'Druide des déserts',
    classe: 3,
    pou_niv2: '6178,', // Desert Native
    pou_niv3: '6179,', // Sandwalker
    pou_niv4: '6180,', // Desert Endurance
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6181,', // Shaded Vision
    pou_niv13: '6182,', // Dunemeld
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 30,
    nom_EN: 'Swamp Druid',
    nom_FR: 'Druide des marais',
    classe: 3,
    pou_niv2: '6210,', // Marshwight
    pou_niv3: '6211,', // Swamp Strider
    pou_niv4: '6212,', // Pond Scum
    pou_niv6: '2825,', // Wild Shape
    pou_niv13: '6213,', // Slippery
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 31,
    nom_EN: 'Mountain Druid',
    nom_FR: 'Druide des montagnes',
    classe: 3,
    pou_niv2: '6214,', // Mountaineer
    pou_niv3: '6215,', // Surefooted
    pou_niv4: '6216,', // Spire Walker
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6217,', // Mountain Stance
    pou_niv13: '6218,', // Mountain Stone
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 32,
    nom_EN: 'Plains Druid',
    nom_FR: 'Druide des plaines',
    classe: 3,
    pou_niv2: '6226,', // Plains Traveler
    pou_niv3: '6227,', // Run Like the Wind
    pou_niv4: '6228,', // Savanna Ambush
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6229,', // Canny Charger
    pou_niv13: '3262,', // Evasion
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 33,
    nom_EN: 'Urban Druid',
    nom_FR: 'Druide urbain',
    classe: 3,
    pou_niv1: '6231,', // Spontaneous Casting (domain)
    pou_niv2: '6232,', // Lorekeeper
    pou_niv4: '6233,', // Resist Temptation
    pou_niv6: '3277,', // A Thousand Faces
    pou_niv8: '2825,', // Wild Shape
    pou_niv9: '6234,', // Mental Strength
    pou_remp_niv1: '6230,', // Spontaneous Casting
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,2825,', // Resist Nature's Lure
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,',
  },
  {
    id: 34,
    nom_EN: 'Blight Druid',
    nom_FR: 'Flétrisseur',
    classe: 3,
    pou_niv1: '6236,', // Vermin Empathy
    pou_niv5: '6237,', // Miasma
    pou_niv9: '6238,', // Blightblooded
    pou_niv13: '6239,', // Plaguebearer
    pou_remp_niv1: '14,', // Wild Empathy
    pou_remp_niv3: '3274,', // Trackless Step
    pou_remp_niv4: '3275,', // Resist Nature's Lure
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 35,
    nom_EN: 'Eagle Shaman',
    nom_FR: "Chaman de l'aigle",
    classe: 3,
    pou_niv2: '6240,', // Totem Transformation [Eagle]
    pou_niv5: '6245,', // Totemic Summons [Eagle]
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6250,', // Bonus Feat
    pou_niv13: '6250,',
    pou_niv17: '6250,',
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv4: '2825,', // Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 36,
    nom_EN: 'Lion Shaman',
    nom_FR: 'Chaman du lion',
    classe: 3,
    pou_niv2: '6241,', // Totem Transformation [Lion]
    pou_niv5: '6246,', // Totemic Summons [Lion]
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6250,', // Bonus Feat
    pou_niv13: '6250,',
    pou_niv17: '6250,',
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv4: '2825,', // Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 37,
    nom_EN: 'Wolf Shaman',
    nom_FR: 'Chaman du loup',
    classe: 3,
    pou_niv2: '6242,', // Totem Transformation [Wolf]
    pou_niv5: '6247,', // Totemic Summons [Wolf]
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6250,', // Bonus Feat
    pou_niv13: '6250,',
    pou_niv17: '6250,',
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv4: '2825,', // Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 38,
    nom_EN: 'Bear Shaman',
    nom_FR: "Chaman de l'ours",
    classe: 3,
    pou_niv2: '6243,', // Totem Transformation [Bear]
    pou_niv5: '6248,', // Totemic Summons [Bear]
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6250,', // Bonus Feat
    pou_niv13: '6250,',
    pou_niv17: '6250,',
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv4: '2825,', // Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
  {
    id: 39,
    nom_EN: 'Serpent Shaman',
    nom_FR: 'Chaman du serpent',
    classe: 3,
    pou_niv2: '6244,', // Totem Transformation [Serpent]
    pou_niv5: '6249,', // Totemic Summons [Serpent]
    pou_niv6: '2825,', // Wild Shape
    pou_niv9: '6250,', // Bonus Feat
    pou_niv13: '6250,',
    pou_niv17: '6250,',
    pou_remp_niv2: '3273,', // Woodland Stride
    pou_remp_niv4: '2825,', // Wild Shape
    pou_remp_niv9: '3276,', // Venom Immunity
    pou_remp_niv13: '3277,', // A Thousand Faces
  },
];
