/** Who drew what the app's pictures are made from. `npm run pictures` refuses a drawing that has no artist here. */
import type { Link } from './links';

/**
 * Has no slash at the end, because artist() adds '/tree/master/' and the folder after it. The
 * second entry of iconSources uses it as it stands.
 */
const repository = 'https://github.com/game-icons/icons';

/**
 * Exported by itself and also the first entry of iconSources. Both are the same object, so one
 * change reaches both.
 */
export const collection: Link = { name: 'Game-icons.net', address: 'https://game-icons.net' };
/**
 * CC BY asks for credit to the author and a link to the licence, so this belongs wherever the
 * artists are credited.
 */
export const collectionLicence: Link = { name: 'CC BY 3.0', address: 'https://creativecommons.org/licenses/by/3.0/' };

/** The collection, its files, and the edition of them that the app is built with. */
export const iconSources: readonly Link[] = [
  collection,
  { name: 'game-icons/icons', address: repository },
  { name: 'Iconify', address: 'https://iconify.design' },
];

/**
 * Being a Link, an artist can be passed to whatever shows a name with an address.
 */
export interface Artist extends Link {
  /**
   * Bare names, without folder or file ending. They must match the names used elsewhere letter for
   * letter: the cover's 'dragon-head' is found under Lorc.
   */
  readonly drawings: readonly string[];
}

/** The collection keeps each artist's drawings in a folder. */
function artist(name: string, folder: string, drawings: string): Artist {
  // Splitting on runs of white space lets a long list wrap over indented lines. A space before the
  // first name or after the last would add an empty name, and a comma would stay part of a name.
  return { name, address: `${repository}/tree/master/${folder}`, drawings: drawings.split(/\s+/) };
}

/**
 * The folder is given separately because it does not always follow from the name: Lucas has
 * 'lucasms', Carl Olsen 'carl-olsen'.
 */
export const artists: readonly Artist[] = [
  artist(
    'Lorc',
    'lorc',
    `angel-wings anvil-impact aura barbed-spear barbed-sun barbute battle-axe blunderbuss bookmarklet boots brain
    breastplate broadsword campfire charm checked-shield cog cowled crossed-swords crystal-ball crystal-wand cubes
    cut-diamond domino-mask dragon-head drama-masks drop duality edged-shield evil-book fairy fairy-wand fizzing-flask
    flat-paw-print frankenstein-creature frog gears gem-necklace gem-pendant halberd high-shot holy-symbol hood
    hourglass imp juggler key knapsack lamellar lightning-helix long-antennae-bug lyre magic-lamp magic-portal
    magic-shield mailed-fist metal-bar minotaur plain-dagger pointy-hat poison-bottle quill-ink raven robe rock
    round-bottom-flask scales scroll-unfurled shattered-sword shuriken snowflake-2 sonic-boom spectacles spectre
    spiked-mace spiky-explosion standing-potion star-swirl stiletto swap-bag sword-smithing thrown-daggers
    tied-scroll vine-leaf whirlwind wizard-staff wolf-head wolf-trap`,
  ),
  artist(
    'Delapouite',
    'delapouite',
    `ballerina-shoes biceps bo book-cover bow-arrow brain-tentacle character chest-armor devil-mask diamond-ring
    dice-twenty-faces-twenty drum dwarf-face fire-spell-cast flail giant gloves griffin-symbol horse-head
    horseshoe jester-hat laurels-trophy leather-armor musical-notes nunchaku oak-leaf old-wagon orc-head
    painted-pottery pan-flute piano-keys public-speaker quiver ring rock-golem rolling-dices roman-shield rope-coil
    saddle shoulder-armor sitting-dog slime spell-book star-medal stars-stack three-friends tiara two-coins upgrade
    viking-shield warhammer wolverine-claws woman-elf-face`,
  ),
  artist('Skoll', 'skoll', 'bracers bullseye gladius hearts raise-zombie'),
  artist('Sbed', 'sbed', 'acid death-skull shield water-drop'),
  artist('Lucas', 'lucasms', 'belt cloak shirt'),
  artist('Willdabeast', 'willdabeast', 'chain-mail orb-wand round-shield'),
  artist('Carl Olsen', 'carl-olsen', 'crossbow flame'),
  artist('Cathelineau', 'cathelineau', 'swordman swordwoman'),
  artist('Kier Heyl', 'kier-heyl', 'dwarf-helmet elf-helmet'),
  artist('HeavenlyDog', 'heavenly-dog', 'catapult'),
];
