/*
 * Runs complete characters through the recalculation and checks the figures that depend on many
 * rules at once, above all armour class. The first test builds a `Perso` from raw fields and calls
 * `recalcPJ` directly, so totals from different rules are compared after a single run. The later
 * ones describe a character in words and let `character` apply equipment, active powers and record
 * fields. Armour class is compared as part of the html in `CA`.
 */
import '../../../src/rules';
import { expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { contextOf } from '../../../src/rules/character-context';
import { recalcPJ } from '../../../src/rules/recalculation/run';
import { attackCode, items } from '../attacks/attack';
import { character, type More } from '../character';

/**
 * The hero wears these items and also lists them in `dos`, the pack, so one id must serve both
 * places.
 */
const breastplate = 1627;
const heavyShield = 1639;
const shieldFocus = 1462;

/** A half-elf, barbarian 5 and druid 4, in a breastplate. */
const hero = {
  race: 1,
  classe1_niv: 5,
  classe2: 3,
  classe2_niv: 4,
  force: 18,
  dexterite: 14,
  constitution: 14,
  pv_classes: 70,
  pouvoirs_du_perso_base: `${shieldFocus},`,
  objets_equipes_armure_base: breastplate,
  objets_equipes_bouclier_base: heavyShield,
  dos: `${breastplate}_1_-1/_30/,${heavyShield}_1_-1/_20/,`,
};

// Rage raises Constitution by 4, which gives 2 more for each of nine levels: 70 + 18 = 88 becomes
// 106. The defence stays at 24, because 2 more from Strength meet the 2 lost in armour class.
it.each([
  [
    'at rest',
    '',
    { force_temp: 18, pv_max: 88, BMO: 12, DMD: 24, JS_Vig: 10, JS_Vol: 5, VD: 20 },
    '21, touch 12, flat-footed 19',
  ],
  [
    'raging',
    '3_-1_-1_5,',
    { force_temp: 22, pv_max: 106, BMO: 14, DMD: 24, JS_Vig: 12, JS_Vol: 7, VD: 20 },
    '19, touch 10, flat-footed 17',
  ],
])('a character %s', (_, pouvoirs_actives, expected, armourClass) => {
  const perso = new Perso({ ...hero, pouvoirs_actives });
  recalcPJ(contextOf(perso), 'tout');
  // These three are expected in both states: the higher Strength of rage leaves the load category
  // at 1.
  expect(perso).toMatchObject({ ...expected, poids_porte: 45, charge_transportee: 1, pen_armure: 6 });
  expect(perso.CA).toContain(`</b> ${armourClass}</br>`);
});

const [leatherPlus2, breastplatePlus1, buckler, duelingSword, quarterstaffPlus2] = [1693, 1677, 1633, 4251, 1075];
const [fightDefensively, combatExpertise, charge, mountedCharge] = [1351, 1377, 5001, 5002];
const [dodge, savageCharge, steelNet, activeDefense, duelingMastery] = [1372, 6449, 7369, 6483, 7573];
const [taldanDuelist, falcata] = [7556, 94];
const [haste, mageArmor, magicVestment, wildShape, wolf] = [866, 1146, 2640, 2825, 1009];
const [amuletPlus2, augment] = [2998, 6547];
const [blinded, flatFooted, helpless, paralyzed] = [1268, 1291, 1294, 1289];

/**
 * Describes an attack in `att1`, while `worn.arme1` puts a weapon in hand. Both ways are tested,
 * because the duelling sword must give its 2 points of armour class either way.
 */
const armed = (...weapons: readonly number[]) => ({ att1: attackCode({ weapons }) });
/**
 * Paired below with `dos` entries for the same id, whose number between the slashes decides the
 * state. At 19 the armour is broken and its 6 + 1 halves to 3, giving 13; at 0 it gives nothing.
 */
const worn = { armure: breastplatePlus1 };
/**
 * The shape needs these record fields as well as the active power, and both must name the same
 * creature.
 */
const asWolf = { sort_metamorphose: wildShape, creature_metamorphosee: wolf };

// biome-ignore format: a table
it.each<[string, string, More, string]>([
  ['the better of armour worn and conjured counts', 'human wizard 5', { worn: { armure: leatherPlus2 }, on: [mageArmor] }, '14, touch 10'],
  ['augmented skin adds to an amulet', 'human wizard 10', { worn: { cou: amuletPlus2 }, on: [[augment, '10/6']] }, '15, touch 10'],
  ['clothes can be enhanced', 'human cleric 8', { on: [[magicVestment, 8]] }, '12, touch 10'],
  ['but not within a wolf', 'human druid 8', { on: [[magicVestment, 8], [wildShape, wolf]], with: asWolf }, '12, touch 10'],
  ['broken armour protects half, with its enhancement', 'human fighter 1', { worn, with: { dos: `${breastplatePlus1}_1_-1/_19/,` } }, '13, touch 10'],
  ['destroyed armour does not protect', 'human fighter 1', { worn, with: { dos: `${breastplatePlus1}_1_-1/_0/,` } }, '10, touch 10'],
  ['armour that is mist hampers nobody', 'human cleric 11, Dex 18', { worn: { armure: 1632 }, on: [3121] }, '14, touch 14'],
  ['the blinded cannot dodge', 'human fighter 8, Dex 14', { owns: [dodge], on: [haste, combatExpertise, blinded] }, '8, touch 8'],
  ['nor can the surprised', 'human fighter 8, Dex 14', { owns: [dodge], on: [flatFooted] }, '10, touch 10'],
  ['a paralyzed monk loses the bonus of his Wisdom', 'human monk 15, Wis 16', { on: [paralyzed] }, '5, touch 5'],
  ['a helpless oracle does not move by Charisma either', 'human oracle 7, Cha 18', { owns: [5094], on: [helpless] }, '5, touch 5'],
  ['active defence counts once', 'human fighter 11', { owns: [activeDefense], worn: { bouclier: buckler }, on: [fightDefensively, combatExpertise] }, '19, touch 18'],
  ['a steel net makes defence better', 'human fighter 9', { owns: [steelNet], on: [fightDefensively] }, '14, touch 14'],
  ['a savage charge with a sword is a common one', 'human fighter 11', { owns: [savageCharge], on: [charge], with: armed(items.longsword) }, '8, touch 8'],
  ['with claws it is reckless', 'human fighter 11', { owns: [savageCharge], on: [charge], with: { att1: attackCode({ natural: [items.claws] }) } }, '5, touch 5'],
  ['a charge on a mount is one charge', 'human fighter 1', { on: [charge, mountedCharge] }, '8, touch 8'],
  ['two fists are no weapons to parry with', 'human fighter 1', { owns: [1343], with: armed(items.unarmedStrike, items.unarmedStrike) }, '10, touch 10'],
  ['a duelling sword shields its master', 'human fighter 6', { owns: [duelingMastery], with: armed(duelingSword) }, '12, touch 10'],
  ['a duelling sword in hand is the attack in use', 'human fighter 6', { owns: [duelingMastery], worn: { arme1: duelingSword } }, '12, touch 10'],
  ['and so is a falcata, which goes with a buckler', 'human fighter 6', { owns: [taldanDuelist], worn: { arme1: falcata, bouclier: buckler } }, '12, touch 10'],
  ['but not with claws', 'human fighter 6', { owns: [taldanDuelist], worn: { bouclier: buckler }, with: { att1: attackCode({ natural: [items.claws] }) } }, '11, touch 10'],
  ['a staff shields a magus as far as it is enchanted', 'human magus 13', { owns: [8309], with: armed(quarterstaffPlus2) }, '15, touch 10'],
  ['a duelist with a buckler has no canny defence', 'human fighter 6 duelist 9, Int 16', { worn: { bouclier: buckler } }, '11, touch 10'],
  ['naked courage lets a barbarian dodge', 'human barbarian 9', { with: { arch1: 1 } }, '13, touch 12'],
])('%s', (_, who, more, armourClass) => {
  // The text is cut after the touch value, so these rows do not check the flat-footed figure.
  // Paralysis and helplessness expect 5 because Dexterity counts as 0, a modifier of -5, and
  // neither Wisdom nor Charisma makes up for it.
  expect(character(who, more).CA).toContain(`</b> ${armourClass}`);
});

it('unfamiliar armour slows the first move', () => {
  const scaleMail = 1624;
  // Dexterity 14 gives +2, and the armour takes 4 from initiative because a bard is not trained in
  // it.
  expect(character('human bard 10, Dex 14', { worn: { armure: scaleMail } }).init).toBe(-2);
});
