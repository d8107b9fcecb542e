/*
 * Builds the rows that say what ordinary equipment and alchemical goods do for a character, in
 * English and French. Small factories write the repeated wording, gives turns the effects into
 * fields, and one last map stamps the shared flags on each row. Tools and alchemical goods go
 * through different stampers, because the first are marked as always on and the second as
 * something to activate. One row stands apart: the magic half of the masterwork backpack, which
 * its mundane row reaches by id. The three exported lists are built once, when the module loads,
 * and the items index spreads them into its own list.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { namesake } from '../features';
import { magic } from './item-rows';

/** Tools, kits and instruments: whoever carries them has them at hand. */
function gear(row: PouvoirRow): PouvoirRow {
  // The row is spread last, so the two values before it are only defaults: a row that brings its
  // own type or toujours_actif keeps it, even if it brings undefined. With the spread first, these
  // values would overwrite the row's. The result is a new object and the row passed in stays as it
  // was, though arrays inside it are shared.
  return { type: 'objet', toujours_actif: true, ...row };
}

/**
 * Counterpart of gear for goods that are used up for a limited time, such as a grease that lasts 4
 * hours. It sets activation_utile where gear sets toujours_actif, so a row sent through the wrong
 * one of the two gets the wrong flag as well as the wrong type.
 */
function alchemical(row: PouvoirRow): PouvoirRow {
  // As in gear, the defaults come first and the row can override them. Nothing here sets
  // toujours_actif, so an alchemical row has it only if the row itself brings it.
  return { type: "pouvoir d'objet alchimique", activation_utile: true, ...row };
}

/** +2 on one skill. */
function help(english: string, french: string) {
  // The pair holds English first, then French, the order of the other text pairs in these lists.
  // help('Heal', 'Premiers secours') yields 'Heal - +2 (circumstance)' and 'Premiers secours - +2
  // (circonstance)'. The bonus is fixed and carries no condition, so an item with another number
  // or a restriction calls gives itself: the portable lab gives +1, and the magnifying glass helps
  // only with small or detailed things. The result has no id or name; the caller spreads it into a
  // row that does.
  return gives({ txtComp: [`${english} - +2 (circumstance)`, `${french} - +2 (circonstance)`] });
}

/**
 * A masterwork instrument helps one family of Perform, so the same words serve twice: in brackets
 * in the item's name and in parentheses after the skill. They must therefore read well in both
 * places, in lower case and without brackets of their own.
 */
function instrument(id: number, english: string, french: string): PouvoirRow {
  // For 1587, 'wind instruments' and 'vent', the names become 'Masterwork Instrument [wind
  // instruments]' and 'Instrument de maître [vent]', and the texts 'Perform (wind instruments) -
  // +2 (circumstance)' and 'Représentation (vent) - +2 (circonstance)'. The type and the flag are
  // still absent here; the map at the end of mundaneGear adds them.
  return {
    id,
    nom_EN: `Masterwork Instrument [${english}]`,
    nom_FR: `Instrument de maître [${french}]`,
    ...help(`Perform (${english})`, `Représentation (${french})`),
  };
}

/**
 * Covers the skills that have no named kit of their own in the list. Disguise, Heal, Craft and
 * Disable Device are written out as separate rows, since their items have names that this pattern
 * cannot produce.
 */
function masterworkTool(id: number, english: string, french: string): PouvoirRow {
  // Unlike instrument, this passes the skill to help as it is, so the argument must be the full
  // skill name: 'Stealth' and 'Discrétion' give 'Masterwork Tool [Stealth]' and 'Stealth - +2
  // (circumstance)', with the French pair built the same way.
  return {
    id,
    nom_EN: `Masterwork Tool [${english}]`,
    nom_FR: `Outil de maître [${french}]`,
    ...help(english, french),
  };
}

/**
 * A bonus that holds only in some cases stays a text with its condition, while the climber's kit
 * gives a plain number, escalade: 2. Inside one text, ' ## ' parts the entries of two skills, as
 * for the astrolabe and the compass, and both languages need the same entries in the same order.
 * Where nom_EN puts the noun first for sorting, as in 'Map, Area', nomV_EN holds the natural
 * order, 'Area Map'. The sextant has no effect to state, so it hands gives an empty object and
 * names txtComp separately. The closing map passes every row through gear, factory rows included.
 */
export const mundaneGear = [
  {
    id: 1559,
    nom_EN: "Lab, Alchemist's",
    nomV_EN: "Alchemist's Lab",
    nom_FR: "Laboratoire d'alchimiste",
    ...help('Craft (alchemy)', 'Artisanat (alchimie)'),
  },
  {
    id: 1560,
    nom_EN: 'Astrolabe',
    nom_FR: 'Astrolabe',
    ...gives({
      txtComp: [
        'Knowledge (Geography) - +2 (circumstance) to find your way ## Profession (sailor) - +2 (circumstance) at sea',
        'Connaissances (géographie) - +2 (circonstance) pour vous orienter ## Profession (marin) - +2 (circonstance) en mer',
      ],
    }),
  },
  {
    id: 1561,
    nom_EN: 'Backpack, Masterwork',
    nomV_EN: 'Masterwork Backpack',
    nom_FR: 'Sac à dos de maître',
    pouvoirs_ajoutes_actifs: '4230,',
    ...gives({
      txtMan: [
        'Masterwork Backpack - you carry as if you had 1 more Strength',
        'Sac à dos de maître - vous portez comme si vous aviez 1 point de Force de plus',
      ],
    }),
  },
  {
    id: 1562,
    nom_EN: 'Block and Tackle',
    nom_FR: 'Palan',
    ...gives({
      txtMan: [
        'Block and Tackle - +5 (circumstance) on Strength checks to lift heavy objects',
        'Palan - +5 (circonstance) aux tests de Force pour soulever des objets lourds',
      ],
    }),
  },
  {
    id: 1563,
    nom_EN: 'Compass',
    nom_FR: 'Boussole',
    ...gives({
      txtComp: [
        'Survival - +2 (circumstance) to avoid getting lost ## Knowledge (Dungeoneering) - +2 (circumstance) to find your way underground',
        'Survie - +2 (circonstance) pour éviter de se perdre ## Connaissances (exploration souterraine) - +2 (circonstance) pour vous orienter sous terre',
      ],
    }),
  },
  {
    id: 1564,
    nom_EN: 'Crowbar',
    nom_FR: 'Pied-de-biche',
    ...gives({
      txtMan: [
        'Crowbar - +2 (circumstance) on Strength checks to force a door or a chest',
        'Pied-de-biche - +2 (circonstance) aux tests de Force pour forcer une porte ou un coffre',
      ],
    }),
  },
  {
    id: 1565,
    nom_EN: 'Earplugs',
    nom_FR: "Bouchons d'oreille",
    ...gives({
      txtJS: [
        'Sonic effects - +2 (circumstance) with earplugs in, if they must be heard',
        "Effets sonores - +2 (circonstance) avec les bouchons d'oreille, s'il faut les entendre",
      ],
      txtComp: [
        'Perception - -5 to hear with earplugs in',
        "Perception - -5 pour entendre avec les bouchons d'oreille",
      ],
    }),
  },
  {
    id: 1566,
    nom_EN: 'Footprint Book',
    nom_FR: "Livre d'empreintes",
    ...gives({
      txtComp: [
        'Survival - +2 (circumstance) to identify tracks',
        'Survie - +2 (circonstance) pour identifier des traces',
      ],
    }),
  },
  {
    id: 1567,
    nom_EN: 'Glass, Magnifying',
    nomV_EN: 'Magnifying Glass',
    nom_FR: 'Loupe',
    ...gives({
      txtComp: [
        'Appraise - +2 (circumstance) for small or detailed things',
        'Estimation - +2 (circonstance) pour les objets petits ou très détaillés',
      ],
    }),
  },
  {
    id: 1568,
    nom_EN: "Kit, Climber's",
    nomV_EN: "Climber's Kit",
    nom_FR: "Matériel d'escalade",
    ...gives({ escalade: 2 }),
  },
  {
    id: 1569,
    nom_EN: 'Kit, Disguise',
    nomV_EN: 'Disguise Kit',
    nom_FR: 'Kit de déguisement',
    ...help('Disguise', 'Déguisement'),
  },
  {
    id: 1570,
    nom_EN: "Kit, Healer's",
    nomV_EN: "Healer's Kit",
    nom_FR: 'Trousse de premiers secours',
    ...help('Heal', 'Premiers secours'),
  },
  {
    id: 1571,
    nom_EN: "Kit, Mapmaker's",
    nomV_EN: "Mapmaker's Kit",
    nom_FR: 'Matériel de cartographe',
    ...gives({
      txtComp: [
        'Survival - +2 (circumstance) to avoid getting lost where you drew the map',
        'Survie - +2 (circonstance) pour éviter de se perdre là où vous avez dressé la carte',
      ],
    }),
  },
  {
    id: 1572,
    nom_EN: 'Map, Area',
    nomV_EN: 'Area Map',
    nom_FR: 'Carte de région',
    ...gives({
      txtComp: [
        'Survival - +1 (circumstance) to find your way on the map',
        'Survie - +1 (circonstance) pour vous orienter sur la carte',
      ],
    }),
  },
  {
    id: 1573,
    nom_EN: 'Map, City',
    nomV_EN: 'City Map',
    nom_FR: 'Plan de ville',
    ...gives({
      txtComp: [
        'Knowledge (Local) - +1 (circumstance) to find your way in the city',
        'Connaissances (folklore local) - +1 (circonstance) pour vous orienter dans la ville',
      ],
    }),
  },
  {
    id: 1574,
    nom_EN: 'Marbles',
    nom_FR: 'Billes',
    ...gives({
      txtComp: [
        'Marbles - whoever crosses them makes a DC 10 Reflex save or falls',
        'Billes - qui les traverse doit réussir un JS de Réflexes DD 10 ou tomber',
      ],
    }),
  },
  {
    id: 1575,
    nom_EN: 'Periscope',
    nom_FR: 'Périscope',
    ...gives({
      txtComp: ['Perception - -4 to see through the periscope', 'Perception - -4 pour voir à travers le périscope'],
    }),
  },
  {
    id: 1576,
    nom_EN: 'Pole, Balancing',
    nomV_EN: 'Balancing Pole',
    nom_FR: 'Balancier',
    ...gives({
      txtComp: [
        'Acrobatics - +1 (circumstance) on narrow surfaces',
        'Acrobaties - +1 (circonstance) sur les surfaces étroites',
      ],
    }),
  },
  {
    id: 1577,
    nom_EN: 'Ram, Portable',
    nomV_EN: 'Portable Ram',
    nom_FR: 'Bélier portable',
    ...gives({
      txtComb: [
        'Ram, Portable - +2 (circumstance) on Strength checks to break a door open, +2 more with help',
        "Bélier portable - +2 (circonstance) aux tests de Force pour enfoncer une porte, +2 de plus avec de l'aide",
      ],
    }),
  },
  { id: 1578, nom_EN: 'Sextant', nom_FR: 'Sextant', ...gives({}, 'txtComp') },
  {
    id: 1579,
    nom_EN: 'Snowshoes',
    nom_FR: 'Raquettes',
    ...gives({
      txtComp: [
        'Difficult terrain - snow slows you by half as much',
        'Terrain difficile - la neige vous ralentit deux fois moins',
      ],
    }),
  },
  {
    id: 1580,
    nom_EN: 'Spell Component Pouch',
    nom_FR: 'Sacoche à composantes',
    ...gives({
      txtSorts: [
        'Spell Component Pouch - every material component without a price, and every small focus',
        'Sacoche à composantes - toutes les composantes matérielles sans prix et les petits focaliseurs',
      ],
    }),
  },
  {
    id: 1581,
    nom_EN: 'Spyglass',
    nom_FR: 'Longue-vue',
    ...gives({
      txtComp: [
        'Perception - -1 for every 20 ft instead of 10 ft to see a target',
        'Perception - -1 tous les 6 m au lieu de 3 m pour voir une cible',
      ],
    }),
  },
  {
    id: 1582,
    nom_EN: "Tools, Artisan's",
    nomV_EN: "Artisan's Tools",
    nom_FR: "Outils d'artisan de maître",
    ...help('Craft', 'Artisanat'),
  },
  {
    id: 1583,
    nom_EN: "Tools, Thieves'",
    nomV_EN: "Thieves' Tools",
    nom_FR: 'Outils de cambrioleur de maître',
    ...help('Disable Device', 'Sabotage'),
  },
  instrument(1584, 'keyboard instruments', 'claviers'),
  instrument(1585, 'percussion instruments', 'percussions'),
  instrument(1586, 'string instruments', 'cordes'),
  instrument(1587, 'wind instruments', 'vent'),
  {
    id: 1588,
    nom_EN: "Lab, Portable Alchemist's",
    nomV_EN: "Portable Alchemist's Lab",
    nom_FR: "Laboratoire d'alchimiste portable",
    ...gives({ txtComp: ['Craft (alchemy) - +1 (circumstance)', 'Artisanat (alchimie) - +1 (circonstance)'] }),
  },
  {
    id: 1589,
    nom_EN: 'Saddle, Military',
    nomV_EN: 'Military Saddle',
    nom_FR: 'Selle de guerre',
    ...gives({
      txtComp: [
        'Ride - +2 (circumstance) to stay in the saddle',
        'Équitation - +2 (circonstance) pour rester en selle',
      ],
    }),
  },
  {
    id: 1590,
    nom_EN: "Scale, Merchant's",
    nomV_EN: "Merchant's Scale",
    nom_FR: 'Balance de marchand',
    ...gives({
      txtComp: [
        'Appraise - +2 (circumstance) for what is sold by weight',
        'Estimation - +2 (circonstance) pour ce qui se vend au poids',
      ],
    }),
  },
  masterworkTool(1591, 'Acrobatics', 'Acrobaties'),
  masterworkTool(1592, 'Appraise', 'Estimation'),
  masterworkTool(1593, 'Bluff', 'Bluff'),
  masterworkTool(1594, 'Diplomacy', 'Diplomatie'),
  masterworkTool(1595, 'Escape Artist', 'Évasion'),
  masterworkTool(1596, 'Fly', 'Vol'),
  masterworkTool(1597, 'Handle Animal', 'Dressage'),
  masterworkTool(1598, 'Intimidate', 'Intimidation'),
  masterworkTool(1599, 'Knowledge', 'Connaissances'),
  masterworkTool(1600, 'Linguistics', 'Linguistique'),
  masterworkTool(1601, 'Perception', 'Perception'),
  masterworkTool(1602, 'Profession', 'Profession'),
  masterworkTool(1603, 'Ride', 'Équitation'),
  masterworkTool(1604, 'Sense Motive', 'Psychologie'),
  masterworkTool(1605, 'Sleight of Hand', 'Escamotage'),
  masterworkTool(1606, 'Spellcraft', 'Art de la magie'),
  masterworkTool(1607, 'Stealth', 'Discrétion'),
  masterworkTool(1608, 'Survival', 'Survie'),
  masterworkTool(1609, 'Swim', 'Natation'),
  masterworkTool(1610, 'Use Magic Device', "Utilisation d'objets magiques"),
].map(gear);

/**
 * Row 1561 lists this id in pouvoirs_ajoutes_actifs as '4230,', with the trailing comma, so the
 * two must change together or the backpack points at nothing. It is a list of its own because it
 * goes through magic and not through gear, whose type and flag would otherwise be stamped on it.
 * The names repeat those of row 1561, and the words 'load' and 'charge' are passed along to tell
 * the two apart.
 */
export const masterworkBackpack = magic([
  { id: 4230, ...namesake('Backpack, Masterwork', 'Sac à dos de maître', 'load', 'charge') },
]);

/**
 * Numbers carry what applies throughout, and texts carry what depends on the situation. The grease
 * adds 5 to evasion and to lutte_DMD, and a text covers the escape from a grapple; the antitoxin
 * has only a text, because its +5 counts against poison alone and a plain number would raise other
 * Fortitude saves too. Durations stand only in the summaries, so a change of duration means
 * editing both languages there. The ids are written by hand and skip from 1611 to 1613, so they
 * cannot be worked out from a row's position.
 */
export const alchemicalEffects = [
  {
    id: 1611,
    nom_EN: 'Alchemical Grease',
    nom_FR: 'Graisse alchimique',
    resume_EN: '+5 on Escape Artist, to CMD against grapples and to escape them, for 4 hours.',
    resume_FR: '+5 en Évasion, au DMD contre la lutte et pour y échapper, pendant 4 heures.',
    ...gives({
      evasion: 5,
      lutte_DMD: 5,
      txtMan: ['Grapple - +5 to escape a grapple', 'Lutte - +5 pour vous libérer'],
    }),
  },
  {
    id: 1613,
    nom_EN: 'Antitoxin',
    nom_FR: 'Antidote',
    resume_EN: '+5 (alchemical) on Fortitude saves against poison, for 1 hour.',
    resume_FR: '+5 (alchimique) aux JS de Vigueur contre le poison, pendant 1 heure.',
    ...gives({ txtJS: ['Poison - +5 (alchemical) on Fortitude saves', 'Poison - +5 (alchimique) aux JS de Vigueur'] }),
  },
].map(alchemical);
