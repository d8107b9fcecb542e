/** Animals of the higher and lower planes, called by the spells that summon monsters. */

import type { CreatureRow } from '../../model/creature-row';
import { animals } from './animals';
import { dinosaurs } from './dinosaurs';
import { horses } from './horses';
import { vermin } from './vermin';

const templates = {
  celeste: { english: 'Celestial', french: ['céleste', 'céleste'] },
  fielon: { english: 'Fiendish', french: ['fiélon', 'fiélonne'] },
} as const;

/** By the level of the spell: each animal with its celestial and its fiendish form. */
const variants: readonly (readonly [level: number, animal: number, celestial: number, fiendish: number])[] = [
  [1, 5, 158, 166], // Eagle
  [1, 6, 159, 167], // Dog
  [1, 7, 160, 168], // Dolphin
  [1, 1002, 1200, 1201], // Rat, Dire
  [1, 1033, 1202, 1203], // Beetle, Fire
  [1, 1003, 1204, 1205], // Frog, Poison
  [1, 1004, 1206, 1207], // Pony
  [1, 1001, 1208, 1209], // Viper
  [2, 23, 175, 186], // Spider, Giant
  [2, 31, 177, 188], // Squid
  [2, 1006, 179, 190], // Goblin Dog
  [2, 1101, 1210, 1211], // Ant, Worker
  [2, 1034, 1212, 1213], // Centipede, Giant
  [2, 1005, 1214, 1215], // Frog, Giant
  [2, 32, 1216, 1217], // Horse
  [2, 1007, 1218, 1219], // Hyena
  [2, 1008, 1220, 1221], // Octopus
  [2, 1009, 1222, 1223], // Wolf
  [3, 72, 197, 211], // Electric Eel
  [3, 74, 199, 213], // Bat, Dire
  [3, 83, 202, 216], // Wolverine
  [3, 64, 1224, 1225], // Ant, Soldier
  [3, 84, 1226, 1227], // Ape
  [3, 73, 1228, 1229], // Aurochs
  [3, 92, 1230, 1231], // Boar
  [3, 85, 1232, 1233], // Cheetah
  [3, 93, 1234, 1235], // Snake, Constrictor
  [3, 82, 1236, 1237], // Crocodile
  [3, 86, 1238, 1239], // Leopard
  [3, 87, 1240, 1241], // Monitor Lizard
  [3, 88, 1242, 1243], // Shark
  [4, 1102, 1244, 1245], // Ant, Drone
  [4, 1010, 1246, 1247], // Bison
  [4, 96, 1248, 1249], // Deinonychus
  [4, 1011, 1250, 1251], // Ape, Dire
  [4, 1012, 1252, 1253], // Boar, Dire
  [4, 102, 1254, 1255], // Wolf, Dire
  [4, 1036, 1256, 1257], // Scorpion, Giant
  [4, 1038, 1258, 1259], // Wasp, Giant
  [4, 1013, 1260, 1261], // Bear, Grizzly
  [4, 101, 1262, 1263], // Lion
  [4, 1027, 1264, 1265], // Pteranodon
  [4, 1014, 1266, 1267], // Rhinoceros
  [5, 1028, 1268, 1269], // Ankylosaurus
  [5, 130, 1270, 1271], // Lion, Dire
  [5, 1017, 1272, 1273], // Eel, Giant Moray
  [5, 1016, 1274, 1275], // Orca
  [5, 1018, 1276, 1277], // Rhinoceros, Woolly
  [6, 139, 1278, 1279], // Bear, Dire
  [6, 1019, 1280, 1281], // Tiger, Dire
  [6, 135, 1282, 1283], // Elasmosaurus
  [6, 1020, 1284, 1285], // Elephant
  [6, 1021, 1286, 1287], // Octopus, Giant
  [6, 1030, 1288, 1289], // Triceratops
  [7, 1031, 1290, 1291], // Brachiosaurus
  [7, 1022, 1292, 1293], // Crocodile, Dire
  [7, 1023, 1294, 1295], // Shark, Dire
  [7, 1024, 1296, 1297], // Squid, Giant
  [7, 1025, 1298, 1299], // Mastodon
  [7, 1026, 1300, 1301], // Roc
  [7, 1032, 1302, 1303], // Tyrannosaurus
];

const FIENDISH_VIPER = 1209;
const CELESTIAL_HAWK = 1698;
/** Those that serve as improved familiars, from a level of the master on. */
const familiars: Readonly<Record<number, number>> = { [FIENDISH_VIPER]: 3, [CELESTIAL_HAWK]: 3 };
const HAWK = 420;

/** Animals whose French name is feminine. */
const feminine = [23, 64, 72, 74, 1001, 1003, 1005, 1007, 1008, 1016, 1017, 1021, 1033, 1038, 1101, 1102];

const inTheWild = new Map([...animals, ...dinosaurs, ...horses, ...vermin].map((row) => [row.id, row]));

function variant(id: number, animal: number, template: keyof typeof templates, level: number): CreatureRow {
  const row = inTheWild.get(animal);
  if (!row) throw new Error(`The bestiary has no animal ${animal}`);
  const { english, french } = templates[template];
  return {
    ...row,
    id,
    nom_EN: `${row.nom_EN}, ${english}`,
    nom_FR: `${row.nom_FR} ${french[feminine.includes(animal) ? 1 : 0]}`,
    templates: row.templates ? `${row.templates} ${template}` : template,
    is: {
      ...row.is,
      nomV_EN: `${english} ${row.is?.nomV_EN ?? row.nom_EN}`,
      race_EN_base: row.is?.race_EN_base ?? row.nom_EN,
      race_FR_base: row.is?.race_FR_base ?? row.nom_FR,
      type_chamane: '',
      familier: id in familiars,
      familier_sup: familiars[id] ?? 0,
      conv_allies_nat: -1,
      conv_monstres: level,
    },
  };
}

export const celestialAndFiendishAnimals: readonly CreatureRow[] = [
  ...variants.flatMap(([level, animal, celestial, fiendish]) => [
    variant(celestial, animal, 'celeste', level),
    variant(fiendish, animal, 'fielon', level),
  ]),
  variant(CELESTIAL_HAWK, HAWK, 'celeste', -1),
];
