/*
 * Checks the counters for limited uses: powers, spell-like abilities, items with daily powers and
 * items with charges. Each counter tells how many uses are left and has a keep function that takes
 * the new number left, not the number spent, and writes the result back to the stored text. The
 * tests call keep and compare that text. A made-up power and two items are added to the shared
 * stores first, when the module loads.
 */
import { expect, it } from 'vitest';
import { Objet } from '../../../src/model/objet';
import { Pouvoir } from '../../../src/model/pouvoir';
import { contextOf } from '../../../src/rules/character-context';
import { usesOfSpellLikeAbilities } from '../../../src/rules/play/spell-uses';
import { chargesOf, type Use, usesOfItems, usesOfPowers } from '../../../src/rules/play/uses';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { contextNamed } from '../../../src/rules/slots/slots';
import { variables } from '../../../src/rules/tables/variables';
import { readOptions } from '../../../src/rules/texts/options';
import { Objets } from '../../../src/store/items';
import { AlliesPers } from '../../../src/store/persisted';
import { Pouvoirs } from '../../../src/store/powers';
import { genOptAllies } from '../../../src/view/parts/targets';
import { character } from '../character';

const RAGE = 3;
const BLINK = 9_000_001;
const [WAND, AMULET] = [2_000_011, 2_000_012];
Pouvoirs.add(new Pouvoir({ id: BLINK, numId: BLINK, nom_EN: 'Blink', type: 'objet', utilisations_quotidiennes: true }));
// Gives the made-up power its 3 uses a day, which the counters below show as "3/day".
variables({ [BLINK]: 3 });
// The amulet grants its power by being owned, so it counts even in a backpack, while the wand only
// holds charges.
Objets.add(
  new Objet({ id: WAND, nom_EN: 'Wand', nom_FR: 'Baguette', charges_max: 50 }),
  new Objet({
    id: AMULET,
    nom_EN: 'Amulet',
    nom_FR: 'Amulette',
    pou_lie_possession: true,
    id_pou_lie_possession: BLINK,
  }),
);

/**
 * Parts that are undefined are left out, so a power without a place ends after its allowance.
 */
const lines = (uses: readonly Use[]) =>
  uses.map(({ name, left, allowed, place }) =>
    [name, left, allowed, place].filter((part) => part !== undefined).join(' '),
  );

it('counts what a character can do by itself', () => {
  const perso = character('human barbarian 5, Con 14', { with: { utilQuotPou: `${RAGE}_1_4/,` } });
  const [rage] = usesOfPowers(contextOf(perso));
  expect(lines([rage])).toEqual(['Rage 10 14/day']);
  // The text stores what is spent: 8 left of 14 is written as 6. With all 14 left the entry
  // disappears, and keep also marks the character for recalculation.
  rage.keep?.(8);
  expect(perso.utilQuotPou).toBe(`${RAGE}_1_6/,`);
  rage.keep?.(14);
  expect(perso.utilQuotPou).toBe('');
  expect(perso.recalc_perso).toContain('base,');
});

it('what was spent stays spent when a level raises the ability', () => {
  const perso = character('human summoner 4 cavalier 8, Cha 14', { with: { utilQuotPou: '46_1_2/,' } });
  // Looks the ability up anew at each call, since its name and its counter change with the level.
  const summoning = () => usesOfSpellLikeAbilities(contextOf(perso)).find(({ name }) => name.startsWith('Summon'));
  // One of 5 uses is left, so 4 are spent, and they must still be spent when the next level turns
  // the ability into Summon Monster III.
  summoning()?.keep?.(1);
  Object.assign(perso, { classe1_niv: 5, classe2_niv: 9 });
  perso.pouvoirs_du_perso_base += '4957,';
  recalculate(perso, { everything: true });
  expect(lines([summoning() as Use])).toEqual(['Summon Monster III 1 5/day']);
  // The 2 uses spent under id 46 count against the greater ability too, which leaves 0 of 2.
  expect(lines(usesOfPowers(contextOf(perso)))).toContain('Tactician, Greater 0 2/day');
  summoning()?.keep?.(5);
  // With all uses back the entry stays, ending in 0, unlike the entries of ordinary powers.
  expect(perso.utilQuotPouMag).toBe('2376_5_0_0,');
});

it('counts two items of one kind apart', () => {
  const perso = character('human barbarian 1', {
    with: { sac_a_dos: `${AMULET}_1_-1/_-1/,`, dos: `${AMULET}_1_-1/_-1/,`, utilQuotPou: `${BLINK}_1_1/,` },
  });
  const uses = usesOfItems(contextOf(perso));
  // One use is stored as spent and is charged to the first amulet; the second still has its 3.
  expect(lines(uses)).toEqual(['Blink 2 3/day Backpack', 'Blink 3 3/day Back']);
  uses[1].keep?.(2);
  expect(perso.utilQuotPou).toBe(`${BLINK}_2_1/1/,`);
  uses[0].keep?.(3);
  // The entry holds one tally for each amulet with spent uses. When the first is full again its
  // tally goes, and the number of tallies falls from 2 to 1.
  expect(perso.utilQuotPou).toBe(`${BLINK}_1_1/,`);
});

it('takes charges from the wand that was used', () => {
  const perso = character('human barbarian 1', { with: { ceinture: `${WAND}_2_50/12/_-1/,` } });
  const uses = chargesOf(contextOf(perso));
  expect(lines(uses)).toEqual(['Wand 50 50 ch. Belt ', 'Wand 12 50 ch. Belt ']);
  uses[1].keep?.(11);
  // Two wands share one entry with a charge number each, and only the second one may change.
  expect(perso.ceinture).toBe(`${WAND}_2_50/11/_-1/,`);
});

it('changes the things of a creature only where they are its own', () => {
  const perso = character('human barbarian 1', {
    allies: {
      ...{ allie1: 83, allie1_personalisation_possetequip: true, allie1_possessions: `${WAND}_1_9/_-1/,` },
      ...{ familier: 1, familier_nom: 'Hoot' },
    },
  });
  recalculate(perso);
  const c = contextNamed(perso, 'allie1_');
  const [wand] = c ? chargesOf(c) : [];
  expect(lines([wand])).toEqual(['Wand 9 50 ch. Belongings']);
  wand.keep?.(8);
  const [allies] = AlliesPers.records;
  expect(allies.allie1_possessions).toBe(`${WAND}_1_8/_-1/,`);
  allies.allie1_possessions = '';
  // Once the ally has no possessions of its own, its wand is still listed but has no keep, so it
  // can be seen and not changed.
  expect(c && chargesOf(c)[0].keep).toBeUndefined();
  // Only the first " - " part is cut, which is the creature's name after "Ally #1"; "Hoot" stays.
  expect(genOptAllies(perso, allies, 'english').replace(/ - [^"]*"/, '"')).toBe(
    '{text: "human barbarian 1", value: 0},{text: "Ally #1", value: 1},{text: "Familiar - Hoot", value: 11}',
  );
});

// Quotes, backslashes and text that looks like a further option must come through writing and
// reading unchanged, as one entry.
it.each(['Bob "Red", the Bold', 'Bob\\', 'Bob", value: 3},{text: "Tom'])('offers %s as one target', (nom) => {
  const offered = genOptAllies(character('human barbarian 1', { with: { nom } }), undefined, 'english');
  expect(readOptions(offered)).toEqual([{ text: nom, value: 0 }]);
});
