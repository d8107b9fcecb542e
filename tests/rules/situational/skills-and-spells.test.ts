/*
 * Checks what powers tell in the skill and spell sections. Small helpers build the long sentences
 * and the creatures that come back, so that a row shows only what sets it apart. The tables are
 * plain data that name powers and feats by id, and the lookup happens inside each test; this is
 * why adding the Brew Potion feat to the store in beforeAll is early enough for the row that
 * prints its name.
 */
import { beforeAll } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import { Pouvoirs } from '../../../src/store/powers';
import { cases } from './told';

const bard = 2;
const druid = 3;
const wizard = 6;
const monk = 7;
const cavalier = 13;
const natureWarden = 31;

/**
 * Race ids, for record.race. They overlap with the class ids above, where 7 is the monk and here
 * the dwarf.
 */
const halfElf = 1;
const halfling = 5;
const dwarf = 7;

/**
 * The part that all wild empathy texts share; rows append the endings that differ. The bonus is
 * the final one: a level 5 druid has +5, and owning 7808 makes it +7.
 */
const wildEmpathy = (kinds: string, bonus: number) =>
  `Wild Empathy - you can improve the attitude of ${kinds} using the same rules as Diplomacy with a modifier of +${bonus}. You must be within 30 ft of the animal and it takes one minute.`;
const inTerrain =
  ' When in your favored terrain, you add your favored terrain bonus to wild empathy checks. You may also choose to use wild empathy to demoralize a suitable target rather than improving its attitude, as if using Intimidate rather than Diplomacy.';
const hardForBeasts =
  ' You can also try to influence magical beasts (Int &#8804; 2), but you take a &minus;4 penalty on the check.';

/**
 * The deity is free text that ends up inside HTML and between the marks of entries. '<' must come
 * out escaped, and 'Ann ## Traps - +99' as 'Ann Traps +99', or a typed name could add a Traps
 * entry of its own. 'Aucun' counts as no deity.
 */
const starOf = (dieu_sup: string) => ({
  levels: { [cavalier]: 4 },
  record: { connaissances_religion_DM: 1, dieu_sup },
});

// In bonspe_pred1 a choice taken once is worth half a point, which rounds down: 5306 still tells
// it as +0, 5320 keeps silent. For half-elves the field has three parts between slashes, and the 4
// in '0/4/0' gives the +2 of 4409.
cases('skills', 'txtComp', [
  ['druids influence animals', 14, { levels: { [druid]: 5 } }, wildEmpathy('animals', 5) + hardForBeasts],
  [
    'nature wardens more and more kinds',
    14,
    { levels: { [natureWarden]: 7 } },
    wildEmpathy('animals, magical beasts (Int &#8804; 2) or vermin (Int &#8804; 2)', 7) + inTerrain,
  ],
  [
    'a feat adds fey and threats',
    14,
    { levels: { [druid]: 5 }, owns: [7808] },
    `${wildEmpathy('animals or fey (Int &#8804; 2)', 7)}${hardForBeasts} You may use this ability to duplicate an Intimidate check rather than a Diplomacy check.`,
  ],
  ['a deity as typed', 4967, starOf('Ann <Bee>'), 'Knowledge (religion) - +2 to checks related to Ann &lt;Bee&gt;'],
  ['or left empty', 4967, starOf('Aucun'), 'Knowledge (religion) - +2 to checks related to your divinity'],
  [
    'cannot end the text',
    4967,
    starOf('Ann ## Traps - +99'),
    'Knowledge (religion) - +2 to checks related to Ann Traps +99',
  ],
  [
    'half a point is told of some options',
    5306,
    { levels: { [bard]: 1 }, record: { race: halfling, classe_pred1: bard, bonspe_pred1: '1' } },
    'Bluff - +0 to pass secret messages ## Diplomacy - +0 to gather information ## Disguise - +0 to appear as an elven, half-elven, or human child',
  ],
  [
    'and not of others',
    5320,
    { levels: { [monk]: 1 }, record: { race: halfElf, classe_pred1: monk, bonspe_pred1: '1/0/0' } },
    '',
  ],
  [
    'half-elves also have the options of humans',
    4409,
    { levels: { [druid]: 4 }, record: { race: halfElf, classe_pred1: druid, bonspe_pred1: '0/4/0' } },
    "Diplomacy - +2 to change a creature's attitude ## Intimidate - +2 to change a creature's attitude",
  ],
  [
    'dragons find traps by their age',
    4613,
    { bestiary: { FP: 9, dragon_vet_cat_age: 7 } },
    'Perception - +7 to locate traps ## Disable Device - you can disarm magic traps',
  ],
]);

const scribeScroll = 20;
const brewPotion = 9401;

beforeAll(() => {
  Pouvoirs.add(new Pouvoir({ id: brewPotion, nom_EN: 'Brew Potion' }));
});

/**
 * feats lists ids, each followed by a comma, while bonspe_pred1 pairs a feat with the times it was
 * chosen. At 200 gp each, 20_1 gives 200 gp and 9401_2 gives 400 gp. The text puts Brew Potion
 * first although it is entered second.
 */
const chose = (feats: string, bonspe_pred1: string) => ({
  levels: { [wizard]: 5 },
  record: { race: dwarf, classe_pred1: wizard, bonspe_pred1, dons: feats },
});

// Forbidden spells come from the creature's own alignment and from its deity: LG rules out [Chaos]
// and [Evil], N alone rules out nothing, and N with dieu 1 rules out [Chaos].
cases('spells', 'txtSorts', [
  [
    'no spells against the own alignment',
    3687,
    { record: { alignement: 'LG' } },
    "Aligned Spells - you can't cast [Chaos] and [Evil] spells",
    'Sorts align&eacute;s - vous ne pouvez pas lancer des sorts du [Chaos] et du [Mal]',
  ],
  [
    "nor against Abadar's",
    3687,
    { record: { alignement: 'N', dieu: 1 } },
    "Aligned Spells - you can't cast [Chaos] spells",
  ],
  ['neutral clerics cast everything', 3687, { record: { alignement: 'N' } }, ''],
  [
    'dwarven wizards make some items faster',
    5319,
    chose(`${scribeScroll},${brewPotion},`, `${scribeScroll}_1,${brewPotion}_2,`),
    'Items Creation - you craft several magical items faster. The amount of progress you make in an 8-hr period increases by 400 gp (Brew Potion) / 200 gp (Scribe Scroll) (divided by four if crafting while adventuring)',
  ],
  [
    'sneakspell overcomes resistance later',
    6154,
    { levels: { [bard]: 5 } },
    'DC - +1 against opponents who are denied their Dex bonus.',
  ],
  ['a foretelling for enemies is a penalty', 6525, { entered: { 6525: 1 } }, 'CL checks - -2 (luck)'],
]);
