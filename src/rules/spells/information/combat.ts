/** Spells that fight for the caster, grab or push. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import { sizes } from '../../../model/ids/sizes';
import { skillIds } from '../../../model/tables/skills-list';
import { bilingual, plural } from '../../../text/language';
import { modCATai } from '../../../text/units';
import { modCar } from '../../context';
import { poidsTrans } from '../../items/load';
import { calcDegMainsNuesMoine } from '../../levels/progressions';
import { each } from '../../tables/bonuses';
import { getModComp } from '../../texts/skill-modifiers';
import { getSummonText } from '../summon-text';
import { type SpellNote, spellNotes } from './table';
import type { SpellTextContext } from './text-context';

const BOOTS_OF_LEVITATION = 1980;
const TELEKINESIS = 4790;
const ELEMENTAL_AIR_BLOODLINE = 71;
const ELEMENTAL_EARTH_BLOODLINE = 72;

const hitPointsOfCaster = ({ c, said }: SpellTextContext) => `${c.record.pv_max} ${said('hp')}`;
/**
 * CMB is the caster level plus the bonus, and CMD is ten above it: level 15 with a bonus of 9
 * gives +24 and 34. The level stands where baseAttack would, so neither baseAttack nor modifier is
 * read here. A caller that wants the modifier counted must pass it in the bonus, as Strangling
 * Hair does.
 */
const manoeuvres = ({ said, level }: SpellTextContext, bonus: number) =>
  `${said('CMB')} +${level + bonus}, ${said('CMD')} ${10 + level + bonus}`;

/** Hands that hold an enemy have the caster's hit points. */
const hand =
  (bonus: number): SpellNote =>
  (t) =>
    `${hitPointsOfCaster(t)}, ${manoeuvres(t, bonus)}`;

const attackOfCaster: SpellNote = ({ level, modifier }) => `+${level + modifier}`;

spellNotes(
  each([5674, 5767], attackOfCaster), // Enemy Hammer, Hydraulic Push
  each([7990, 7991], ({ first, level, said, baseAttack, modifier }) => {
    // The javelins stop at 15 while the attack on the next line has no cap of its own, so level 18
    // still shows 15 javelins.
    const wall = `${said('wall: ')}${first} ${said('dam.')}/${Math.min(15, level)} ${said('javelins')}`;
    return `${wall}, ${said('range attack')} +${baseAttack + modifier}`;
  }),
  {
    // Three uses share one line and scale differently. At level 18 with modifier 5 and base attack
    // 9, the load stops at weight(375), CMB goes on to +23, and the thrust is +14 because it
    // counts baseAttack instead of level.
    1197: ({ level, said, weight, baseAttack, modifier, likeWith }) => {
      const often = likeWith(TELEKINESIS) ? `${said('every 1d4 rd')}, ` : '';
      const load = `${weight(25 * Math.min(15, level))} ${said('lbs')}`;
      const thrust = `${said('violent thrust')} +${baseAttack + modifier}`;
      return `${often}${load}, ${said('CMB')} +${level + modifier}, ${thrust}`;
    }, // Telekinesis
    2864: ({ said, modifier }) => `${said('AC')} ${22 + modifier}`, // Spectral Hand
    // The second CMB is five above the first, and CMD is ten above the first: level 12 gives
    // +17/+22 and 27.
    2916: ({ level, said }) => `${said('CMB')} +${level + 5}/+${level + 10}, ${said('CMD')} ${level + 15}`, // Black Tentacles
    2930: hitPointsOfCaster, // Interposing Hand
    2963: hand(9), // Forceful Hand
    2996: ({ level, amount, modifier }) => `+${level + modifier + 3}, ${amount}, 19-20/x2`, // Mage's Sword
    2997: hand(11), // Grasping Hand
    // The modifier counts in the attack but not in the manoeuvres. Level 15 with modifier 6 gives
    // attack +31, then CMB +27 and CMD 37 from hand(12). That call returns a note, which must
    // itself be called with t.
    3026: (t) => {
      const { level, modifier, said, amount } = t;
      return `${said('attack +')}${level + modifier + 10}, ${said('dam.')} ${amount}, ${hand(12)(t)}`;
    }, // Clenched Fist
    3049: (t) => `${hand(13)(t)}, ${t.said('dam.')} ${t.amount}`, // Crushing Hand
    3074: ({ baseAttack, modifier, amount }) => `+${baseAttack + modifier}, ${amount}`, // Spiritual Weapon
    // Tsunami
    4561: ({ level, modifier, said, feet }) => {
      // The first side is fixed and the other two grow with the level: level 17 passes 10, 170 and
      // 34 to feet.
      const wave = `${feet(10)}&times;${feet(10 * level)}&times;${feet(2 * level)}`;
      return `${said('CMB')} +${level + modifier + 8}, ${said('wave of ')}${wave}`;
    },
    5666: ({ level, modifier, said }) => `${said('CMB')} +${level + modifier}`, // Discordant Blast
    // Protective Spirit
    5679: ({ c, baseAttack }) => {
      const dexterity = modCar(c.record.dexterite_temp);
      // A dexterity modifier of zero or less still leaves one AO, while the attack takes the
      // modifier as it is.
      return `+${baseAttack + dexterity}, ${Math.max(1, dexterity)} AO`;
    },
    5717: ({ c, language }) => `+${Number(getModComp(c.record.comp_txt, skillIds.perception, language)) - 10}`, // Enter Image
    // The extra dice have no minimum: level 9 adds 2d6, and a level below 4 shows +0d6.
    5724: ({ level, baseAttack, modifier }) => `+${baseAttack + modifier}, +${Math.floor(level / 4)}d6`, // Twilight Knife
    // Solid Note
    5750: ({ level, said, weight, baseAttack, modifier }) => {
      const load = weight(poidsTrans(10 + level, sizes.medium, ''));
      const defence = `${said('AC')} ${10 + modifier}, ${said('CMD')} ${2 + baseAttack + modifier}`;
      return `${said('max weight')} ${load} ${said('lbs')}, ${defence}`;
    },
    5821: ({ level, modifier, said }) => `${said('CMB')} +${level + modifier}, ${said('Str')} ${level + modifier}`, // Hydraulic Torrent
    // Strangling Hair
    7934: (t) => {
      // The fist depends on monk levels alone, whatever class casts the spell, while the
      // manoeuvres use the spell's level and modifier: level 6 with modifier 4 gives CMB +10 and
      // CMD 20.
      const fist = calcDegMainsNuesMoine(t.classLevel(classIds.monk));
      return `${manoeuvres(t, t.modifier)}, ${fist} ${t.said('dam.')}`;
    },
    // Arboreal Hammer
    8012: ({ level, said }) => {
      // The size goes up one step at level 11 and another at 16. It is used as a number twice
      // below: as the key 7, 8 or 9 of names, and as size - 5, which gives 2d6, 3d6 or 4d6. If
      // sizes.huge were no longer 7, the cast would hide it from the type checker and the name
      // would print as undefined.
      const size = level <= 10 ? sizes.huge : level <= 15 ? sizes.huge + 1 : sizes.huge + 2;
      const names = { 7: said('Huge'), 8: said('Gargantuan'), 9: said('Colossal') };
      const strength = modCar(10 + level);
      const attack = level + strength + modCATai(size);
      // Strength counts once in the attack and one and a half times, rounded down, in the damage:
      // a modifier of 7 adds 10.
      return `${names[size as 7 | 8 | 9]}, +${attack}, ${size - 5}d6+${Math.floor(1.5 * strength)}`;
    },
  },
);

// Rays and flames of sorcerers, and what is told by degrees

/** The energy that a bloodline gives to fire spells. */
function damageOfBloodline({ castingClass, c, said, language }: SpellTextContext): string {
  // The bloodline counts only when the spell is cast as a sorcerer. Another class, or a bloodline
  // that elements does not list, leaves this undefined and gets the plain damage text.
  const energy = castingClass === classIds.sorcerer ? elements(said)[c.record.lignage] : undefined;
  if (!energy) return bilingual(['  dam.', ' deg.'], language);
  // French elides before a vowel, so electricity and acid take "d'" and cold takes "de". An energy
  // added to elements needs the right form here too.
  const french = c.record.lignage === COLD ? ` deg. de ${energy}` : ` deg. d'${energy}`;
  return bilingual([` ${energy} dam.`, french], language);
}

/**
 * This constant and elements stand below the function that reads them. That works because its body
 * reads them only when called; a call made while the module loads, above this point, would throw.
 */
const COLD = 74;
const elements = (said: SpellTextContext['said']): Readonly<Record<number, string>> => ({
  [ELEMENTAL_AIR_BLOODLINE]: said('electricity'),
  [ELEMENTAL_EARTH_BLOODLINE]: said('acid'),
  [COLD]: said('cold'),
});

spellNotes({
  1136: (t) => t.amount + damageOfBloodline(t), // Burning Hands
  1150: ({ level, said }) =>
    level >= 11 ? said('boomerang frost +1') : level >= 6 ? said('frost +1') : said('masterworked'),
  // Alter Winds
  5039: ({ level, said }) =>
    level >= 16 ? said('severe') : level >= 10 ? said('strong') : level >= 4 ? said('moderate') : said('light'),
  1195: ({ level, said, weight, isSpellLike, race, has, likeWith }) => {
    // The order matters: this power hides the load altogether, whereas the boots tested last only
    // put a remark before it.
    if (likeWith(powerIds.airSupremacy)) return said('self only');
    if (isSpellLike && race === 'Geant des nuages') return said('self plus 2,000 lbs.');
    const load = `${weight(100 * level)} ${said('lbs')}`;
    return has(BOOTS_OF_LEVITATION) ? `${said('self only')}, ${load}` : load;
  }, // Levitate
  2473: ({ c }) => getSummonText(c), // Summon
  2609: (t) => {
    // Rays come at levels 3, 7 and 11. The cap of 3 is applied only to the printed number; plural
    // gets the uncapped one, which is as good since 4 and 3 are both plural.
    const rays = t.isSpellLike && t.race === 'Hamatula' ? 2 : Math.floor((t.level + 1) / 4);
    const count = `${Math.min(3, rays)} ${t.said('ray')}${plural(rays)}`;
    return `${count}, ${t.amount}${damageOfBloodline(t)}/${t.said('ray')}`;
  }, // Scorching Ray
  // The highest level that fits is a third of the caster level, up to 6: level 11 gives 3, and
  // from 18 on it stays 6.
  2964: ({ level, ordinal, said }) => `${ordinal(Math.min(6, Math.floor(level / 3)))} ${said('level')}`, // Contingency
});
