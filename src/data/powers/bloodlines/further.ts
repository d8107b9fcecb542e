import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { attack, daily, defence, effects, features, manyADay, namesake } from '../features';

/** What further sorcerer bloodlines give. */
export const furtherBloodlinePowers: readonly PouvoirRow[] = [
  ...features('Nat', [
    { id: 4467, nom_EN: 'Bloodline Arcana [Aquatic]', nom_FR: 'Arcanes de lignage [Aquatique]', lignage: '67,' },
    { id: 4480, nom_EN: 'Bloodline Arcana [Orc]', nom_FR: 'Arcanes de lignage [Orque]', ...attack, lignage: '278,' },
    { id: 6347, nom_EN: 'Bloodline Arcana [Boreal]', nom_FR: 'Arcanes de lignage [Boréal]', ...attack, lignage: '68,' },
    {
      id: 6349,
      nom_EN: 'Bloodline Arcana [Starsoul]',
      nom_FR: 'Arcanes de lignage [Âme stellaire]',
      ...gives({
        txtSorts: [
          "Bloodline Arcana [Starsoul] - those who fail a save against your evocations are dazzled for as many rounds as the spell's level",
          'Arcanes de lignage [Âme stellaire] - ceux qui ratent un jet contre vos évocations sont éblouis pendant autant de rounds que le niveau du sort',
        ],
      }),
      lignage: '86,',
    },
    {
      id: 6355,
      nom_EN: 'Bloodline Arcana [Shadow]',
      nom_FR: 'Arcanes de lignage [Ombre]',
      ...gives({
        txtComp: [
          'Bloodline Arcana [Shadow] - after a spell of darkness or shadow, its level counts as a bonus to Stealth for 1d4 rounds',
          "Arcanes de lignage [Ombre] - après un sort d'obscurité ou d'ombre, son niveau s'ajoute à vos tests de Discrétion pendant 1d4 rounds",
        ],
      }),
      lignage: '93,',
    },
    {
      id: 6361,
      nom_EN: 'Bloodline Arcana [Dreamspun]',
      nom_FR: 'Arcanes de lignage [Onirique]',
      ...gives({
        txtCA: [
          'Bloodline Arcana [Dreamspun] - a spell against a single creature gives you half its level (insight) to AC and saves against that creature for 1 round',
          'Arcanes de lignage [Onirique] - un sort contre une seule créature vous donne la moitié de son niveau (intuition) à la CA et aux jets de sauvegarde contre elle pendant 1 round',
        ],
      }),
      lignage: '94,',
    },
    {
      id: 6368,
      nom_EN: 'Bloodline Arcana [Deep Earth]',
      nom_FR: 'Arcanes de lignage [Profondeurs]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Deep Earth] - +1 to the DC of your spells while you and your target are underground',
          'Arcanes de lignage [Profondeurs] - +1 au DD de vos sorts quand votre cible et vous êtes sous terre',
        ],
      }),
      lignage: '96,',
    },
    {
      id: 6374,
      nom_EN: 'Bloodline Arcana [Protean]',
      nom_FR: 'Arcanes de lignage [Protéen]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Protean] - +4 to the DC to dispel your transmutations and creations',
          'Arcanes de lignage [Protéen] - +4 au DD pour dissiper vos transmutations et vos créations',
        ],
      }),
      lignage: '97,',
    },
    {
      id: 6380,
      nom_EN: 'Bloodline Arcana [Serpentine]',
      nom_FR: 'Arcanes de lignage [Serpentin]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Serpentine] - your mind-affecting and language-dependent spells work on animals, magical beasts and monstrous humanoids',
          'Arcanes de lignage [Serpentin] - vos sorts mentaux ou dépendant du langage agissent sur les animaux, créatures magiques et humanoïdes monstrueux',
        ],
      }),
      lignage: '100,',
    },
    {
      id: 6386,
      nom_EN: 'Bloodline Arcana [Stormborn]',
      nom_FR: 'Arcanes de lignage [Fils des tempêtes]',
      ...attack,
      lignage: '99,',
    },
    {
      id: 6392,
      nom_EN: 'Bloodline Arcana [Verdant]',
      nom_FR: 'Arcanes de lignage [Verdoyant]',
      ...gives({
        txtCA: [
          'Bloodline Arcana [Verdant] - a personal spell gives you its level as natural armor for 1d4 rounds',
          'Arcanes de lignage [Verdoyant] - un sort personnel vous donne son niveau en armure naturelle pendant 1d4 rounds',
        ],
      }),
      lignage: '102,',
    },
  ]),
  ...features('Mag', [
    { id: 4481, nom_EN: 'Touch of Rage', nom_FR: 'Toucher de rage', ...attack, ...manyADay, lignage: '278,' },
    { id: 4484, nom_EN: 'Power of Giants', nom_FR: 'Puissance des géants', ...daily, lignage: '278,' },
    { id: 6336, nom_EN: 'Dehydrating Touch', nom_FR: 'Contact déshydratant', ...attack, ...manyADay, lignage: '67,' },
    { id: 6339, nom_EN: 'Raise the Deep', nom_FR: 'Soulever les profondeurs', ...daily, lignage: '67,' },
    { id: 6342, nom_EN: 'Cold Steel', nom_FR: 'Acier glacé', ...manyADay, lignage: '68,' },
    { id: 6350, nom_EN: 'Minute Meteors', nom_FR: 'Météores miniatures', ...manyADay, lignage: '86,' },
    { id: 6352, nom_EN: 'Aurora Borealis', nom_FR: 'Aurore boréale', ...attack, ...daily, lignage: '86,' },
    { id: 6353, nom_EN: 'Breaching the Gulf', nom_FR: 'Franchissement du gouffre', ...daily, lignage: '86,' },
    { id: 6356, nom_EN: 'Shadowstrike', nom_FR: "Frappe de l'ombre", ...attack, ...manyADay, lignage: '93,' },
    { id: 6358, nom_EN: 'Shadow Well', nom_FR: "Puits d'ombre", ...daily, lignage: '93,' },
    { id: 6359, nom_EN: 'Enveloping Darkness', nom_FR: 'Ténèbres enveloppantes', ...daily, lignage: '93,' },
    { id: 6362, nom_EN: 'Lullaby', nom_FR: 'Berceuse', ...daily, lignage: '94,' },
    { id: 6364, nom_EN: 'Dreamshaper', nom_FR: 'Façonneur de rêves', ...attack, ...daily, lignage: '94,' },
    { id: 6365, nom_EN: 'Eye of Somnus', nom_FR: 'Œil de Somnus', ...daily, lignage: '94,' },
    { id: 6369, nom_EN: 'Tremor', nom_FR: 'Secousse', ...manyADay, lignage: '96,' },
    { id: 6375, nom_EN: 'Protoplasm', nom_FR: 'Protoplasme', ...manyADay, lignage: '97,' },
    { id: 6378, nom_EN: 'Spatial Tear', nom_FR: 'Déchirure spatiale', ...daily, lignage: '97,' },
    { id: 6384, nom_EN: 'Den of Vipers', nom_FR: 'Nid de vipères', ...daily, lignage: '100,' },
    { id: 6387, nom_EN: 'Thunderstaff', nom_FR: 'Bâton du tonnerre', ...manyADay, lignage: '99,' },
    { id: 6389, nom_EN: 'Thunderbolt', nom_FR: 'Coup de tonnerre', ...attack, ...daily, lignage: '99,' },
    { id: 6390, nom_EN: 'Ride the Lightning', nom_FR: 'Chevaucher la foudre', ...daily, lignage: '99,' },
    { id: 6393, nom_EN: 'Tanglevine', nom_FR: 'Liane enchevêtrante', ...manyADay, lignage: '102,' },
    { id: 6395, nom_EN: 'Massmorph', nom_FR: 'Morphose de masse', ...daily, lignage: '102,' },
  ]),
  ...features('Ext', [
    { id: 4482, nom_EN: 'Fearless', nom_FR: 'Sans peur', ...defence, lignage: '278,' },
    { id: 4483, nom_EN: 'Strength of the Beast', nom_FR: 'Force de la bête', lignage: '278,' },
    {
      id: 6337,
      ...namesake('Aquatic Adaptation', 'Adaptation aquatique', 'sorcerer', 'ensorceleur'),
      ...defence,
      lignage: '67,',
    },
    { id: 6340, nom_EN: 'Deep One', nom_FR: 'Être des profondeurs', ...defence, lignage: '67,' },
    { id: 6343, nom_EN: 'Icewalker', nom_FR: 'Marcheur des glaces', ...defence, lignage: '68,' },
    { id: 6346, nom_EN: 'Child of Ancient Winters', nom_FR: 'Enfant des hivers anciens', ...defence, lignage: '68,' },
    { id: 6351, nom_EN: 'Voidwalker', nom_FR: 'Marcheur du vide', ...defence, lignage: '86,' },
    { id: 6354, nom_EN: 'Starborn', nom_FR: 'Né des étoiles', ...defence, lignage: '86,' },
    { id: 6357, nom_EN: 'Nighteye', nom_FR: 'Œil nocturne', lignage: '93,' },
    { id: 6370, nom_EN: 'Rockseer', nom_FR: 'Devin de la pierre', lignage: '96,' },
    { id: 6373, nom_EN: 'Strength of Stone', nom_FR: 'Force de la pierre', ...defence, lignage: '96,' },
    { id: 6376, nom_EN: 'Protean Resistances', nom_FR: 'Résistance des protéens', ...defence, lignage: '97,' },
    { id: 6381, nom_EN: "Serpent's Fang", nom_FR: 'Croc du serpent', ...attack, ...manyADay, lignage: '100,' },
    { id: 6382, nom_EN: 'Serpentfriend', nom_FR: 'Ami des serpents', lignage: '100,' },
    { id: 6383, nom_EN: 'Snakeskin', nom_FR: 'Peau de serpent', ...defence, lignage: '100,' },
    { id: 6388, nom_EN: 'Stormchild', nom_FR: 'Fils des tempêtes', lignage: '99,' },
    { id: 6394, nom_EN: 'Photosynthesis', nom_FR: 'Photosynthèse', ...defence, lignage: '102,' },
    {
      id: 6396,
      nom_EN: 'Rooting',
      nom_FR: 'Enracinement',
      ...daily,
      activation_utile: true,
      lignage: '102,',
      ...asking('tout'),
    },
  ]),
  ...features('Sur', [
    { id: 4485, nom_EN: 'Warlord Reborn', nom_FR: 'Seigneur de guerre ressuscité', ...daily, lignage: '278,' },
    { id: 6338, nom_EN: 'Aquatic Telepathy', nom_FR: 'Télépathie aquatique', ...daily, lignage: '67,' },
    { id: 6341, nom_EN: 'Aquatic Telepathy [Call]', nom_FR: 'Télépathie aquatique [Appel]', ...daily },
    { id: 6344, nom_EN: 'Snow Shroud', nom_FR: 'Linceul de neige', ...daily, lignage: '68,' },
    { id: 6345, nom_EN: 'Blizzard', ...daily, lignage: '68,' },
    { id: 6360, ...namesake('Shadow Master', 'Maître des ombres', 'sorcerer', 'ensorceleur'), lignage: '93,' },
    { id: 6363, nom_EN: 'Combat Precognition', nom_FR: 'Prescience du combat', lignage: '94,' },
    { id: 6366, nom_EN: 'Solipsism', nom_FR: 'Solipsisme', ...daily, lignage: '94,' },
    { id: 6371, nom_EN: 'Crystal Shard', nom_FR: 'Éclat de cristal', ...daily, lignage: '96,' },
    { id: 6372, nom_EN: 'Earth Glide', nom_FR: 'Nage dans la terre', ...daily, lignage: '96,' },
    { id: 6377, nom_EN: 'Reality Wrinkle', nom_FR: 'Pli de la réalité', ...daily, lignage: '97,' },
    { id: 6379, nom_EN: 'Avatar of Chaos', nom_FR: 'Avatar du chaos', ...defence, lignage: '97,' },
    { id: 6385, nom_EN: 'Scaled Soul', nom_FR: 'Âme écailleuse', lignage: '100,' },
    { id: 6391, nom_EN: 'Storm Lord', nom_FR: 'Seigneur des tempêtes', ...daily, lignage: '99,' },
    { id: 6397, nom_EN: 'Shepherd of the Trees', nom_FR: 'Berger des arbres', ...defence, lignage: '102,' },
  ]),
  ...effects('Sur', [{ id: 6348, nom_EN: 'Snow Shroud', nom_FR: 'Linceul de neige' }], { type: 'activeDon' }),
];
