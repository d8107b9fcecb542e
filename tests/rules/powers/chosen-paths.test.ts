/** Domains, bloodlines, schools, mysteries and prestige classes on the sheets of whole characters. */

import { describe, expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { contextOf } from '../../../src/rules/character-context';
import '../../../src/rules/leveling';
import { aboutDomain } from '../../../src/rules/leveling/class-options/about';
import { optionForm } from '../../../src/rules/leveling/class-options/form';
import { startSkills } from '../../../src/rules/leveling/skills';
import { usesOfPowers } from '../../../src/rules/play/uses';
import { powersIn } from '../../../src/rules/powers-in';
import { isRempCond } from '../../../src/rules/prerequisites';
import { afficheView } from '../../../src/rules/sheet/page';
import { sortsSupDom } from '../../../src/rules/spells/extra-spells';
import { calcNbSortsCla } from '../../../src/rules/spells/spells-per-day';
import { Domaines } from '../../../src/store/domains';
import { Pouvoirs } from '../../../src/store/powers';
import { range } from '../../../src/text/sequences';
import { character, type More } from '../character';
import { firstLevel, nextLevel } from '../leveling/new-level';
import { textOf } from '../sheet/text';

const sheetOf = (perso: Perso) =>
  textOf(afficheView(perso, '', true))
    .replaceAll('&apos;', "'")
    .replaceAll('&ndash;', '-');

/** Fields of the character, or texts on its sheet. */
type Case = [rule: string, who: string, more: More, expected: Partial<Perso> | string[]];

/**
 * Checks one row, leaving out the rule's name, which it.each has already used as the title. For an
 * object, just the listed fields are picked from the character, so others can't fail the row. An
 * array holds texts that the sheet must contain, in any order.
 */
function holds(...[, who, more, expected]: Case): void {
  const perso = character(who, more);
  if (!Array.isArray(expected)) {
    const fields = Object.keys(expected) as (keyof Perso)[];
    expect(Object.fromEntries(fields.map((field) => [field, perso[field]]))).toEqual(expected);
    return;
  }
  const sheet = sheetOf(perso);
  for (const text of expected) expect(sheet).toContain(text);
}

/**
 * The `with` set here replaces one in `more`, so rows for domains and bloodlines can add `on` or
 * `owns` but no further fields. In `on`, a pair such as [3725, 3] gives a power its value too.
 */
const domain = (domaine_pre1: number, more: More = {}): More => ({ ...more, with: { domaine_pre1 } });
const bloodline = (lignage: number, more: More = {}): More => ({ ...more, with: { lignage } });
/**
 * Merges `more.with` instead of replacing it, because the rows for elves set fields of their own
 * beside the mystery.
 */
const mystery = (mystere_ora: number, more: More = {}): More => ({ ...more, with: { mystere_ora, ...more.with } });

describe('domains', () => {
  // At cleric 4 with Wis 14, the DC of 14 is 10 + 2 for half the level + 2 for the modifier, and
  // 5/d is 3 + 2. Fury of the Abyss is worth 2 there: CMB 3 + 2 = 5 and AC 10 - 2 = 8, where
  // counting it twice would give 7 and 6.
  it.each<Case>([
    ['Nobility gives Leadership', 'human cleric 8', domain(25), ['Leadership (10)']],
    ['Remote Viewing lasts by level', 'human cleric 6, Str 8', domain(8), ['Remote Viewing (6 rd/d)']],
    ['Storm Burst has a counter', 'human cleric 1, Wis 14', domain(6), ['Storm Burst (5/day)']],
    ['a stare with dice and DC', 'human cleric 4, Wis 14', domain(239), ['Venomous Stare (1d6+2, DC 14, 5/d)']],
    ['a breath from level 4', 'human cleric 4, Wis 14', domain(240), ['Dragonbreath (3d6, DC 14, 1/d)']],
    [
      'Battle Rage gives at least 1',
      'human cleric 1',
      domain(19),
      ['Battle Rage (+1, 3/d)', 'Battle Rage - the creature'],
    ],
    ['Deception keeps the skills of Trickery', 'human cleric 1', domain(251), { discretion_cla: true }],
    ['Night keeps Blind-Fight', 'human cleric 1', domain(184), ['Blind-Fight']],
    ['Trade keeps the speed of Travel', 'human cleric 1', domain(250), { VD: 40 }],
    ['Feather has Fly and a companion', 'human cleric 6', domain(165), { vol_cla: true, compagnon_animal_niv: 3 }],
    ['Saurian has a dinosaur', 'human cleric 6', domain(241), { compagnon_animal_niv: 4 }],
    ['Growth enlarges', 'human cleric 1', domain(233, { on: [6312] }), { force_temp: 12, typ_taille_temp: 6 }],
    ['Deflection Aura', 'human cleric 1', domain(122, { on: [[4640, 0]] }), ['AC 12', 'CMD 12']],
    ['Fury of the Abyss counts once', 'human cleric 4', domain(269, { on: [6267] }), ['CMB +5', 'AC 8']],
    ['Strength Surge', 'human cleric 1', domain(16, { on: [[3725, 3]] }), ['CMB +3', 'Climb +3', 'Str +3']],
  ])('%s', holds);

  it('a subdomain replaces some spells of its domain', () => {
    const growth = contextOf(character('human cleric 3', domain(233)));
    // A single id per level shows that the subdomain's spell stands in place of the domain's and
    // not beside it.
    expect([1, 2].map((level) => sortsSupDom(growth, level, growth.record.classe1))).toEqual(['1165,', '1036,']);
  });

  it.each([
    [7, 2],
    [20, 4],
  ])('a sacred servant of level %i knows those of a domain up to spell level %i', (level, highest) => {
    const servant = contextOf(character(`human paladin ${level}`, { owns: [6618], with: { domaine_pal: 26 } }));
    // Asks for spell levels far above what a paladin can cast and keeps those with a list, so
    // spells granted too high would show up as extra levels.
    const known = range(1, 9).filter((spellLevel) => sortsSupDom(servant, spellLevel, servant.record.classe1));
    expect(known).toEqual(range(1, highest));
  });

  it('Purity protects from all four alignments', () => {
    const purity = contextOf(character('human cleric 1', domain(235)));
    expect(sortsSupDom(purity, 1, purity.record.classe1)).toBe('1117,1116,1115,1114,');
    expect(aboutDomain(235, firstLevel({}))).toContain('Protection from Law, Shield Other');
  });
});

describe('bloodlines and schools', () => {
  // Some rows test a limit: the fighter owns 3351 but has no bloodline, and must stay at 0 fire
  // resistance. Power of Giants keeps two scores apart, force_perm at 14 and force_temp at 20
  // while it is on. Terror's 6 uses are 3 plus the modifier 3 of Int 16.
  it.each<Case>([
    ['Fleeting Glance has rounds', 'human sorcerer 9', bloodline(87), ['Fleeting Glance (9 rd/d)']],
    ['Voidwalker', 'human sorcerer 3', bloodline(86), { vis_noc: 1, res_froid: 5, res_feu: 5 }],
    ['Combat Precognition', 'human sorcerer 11', bloodline(94), ['Init +3']],
    ['a child of winter fears fire', 'human sorcerer 20', bloodline(68), ['Weaknesses Vulnerability to Fire']],
    ['Deep One', 'human sorcerer 20', bloodline(67), { per_av: 60, res_froid: 20 }],
    ['Power of Giants', 'human sorcerer 15', bloodline(278, { on: [4484] }), { force_temp: 20, force_perm: 14 }],
    ['a genie has the ray of its element', 'human sorcerer 4', bloodline(85), ['1d6+2 fire', 'fire 10']],
    ['Fearsome Survival', 'human sorcerer 20', bloodline(91), { RM: 26 }],
    ['Hellfire alone resists no fire', 'human fighter 11', { owns: [3351] }, { res_feu: 0 }],
    ['the fire school resists fire', 'human wizard 10', { with: { ecole: 40 } }, { res_feu: 10 }],
    ['the water school does not', 'human wizard 10', { with: { ecole: 37 } }, { res_feu: 0 }],
    ['Terror has a counter', 'human wizard 1, Int 16', { with: { ecole: 57 } }, ['Terror (6/day)']],
  ])('%s', holds);

  it('what an abyssal sorcerer summons has damage reduction by its level', () => {
    const wolf = { allie1: 102, allie1_convocation: true };
    const perso = character('human sorcerer 12', bloodline(66, { allies: wolf }));
    // The prefix selects the ally's sheet instead of the sorcerer's. The reduction is half the
    // sorcerer's level, 12 / 2 = 6.
    expect(textOf(afficheView(perso, 'allie1_', true))).toContain('6/Good');
  });
});

describe('oracles', () => {
  // Class 16 is the oracle. The second field pairs a revelation with how often the elf's option
  // was taken for it: ten times for 5082, worth 10 / 2 = 5 more levels for that revelation alone.
  const elfOption = { classe_pred1: 16, bonspe_pred1: '5082_10,' };

  // In the last row fire breath works at level 10 + 5 = 15, with 15d4 and 1 + 15 / 5 = 4 uses,
  // while heat aura stays at 10, with 5d4 and 3 uses. Wasting takes 4 from Bluff (3 - 4 = -1) but
  // spares Intimidate, which keeps the 3 of Cha 16.
  it.each<Case>([
    ['the sheet names the curse', 'human oracle 1', { owns: [1191] }, ["Oracle's Curse (haunted)"]],
    ['the lame are slow', 'human oracle 1', { owns: [1189] }, { VD: 20 }],
    ['the wasting repel', 'human oracle 1, Cha 16', { owns: [1190] }, ['Bluff -1', 'Intimidate +3']],
    ['clouded eyes see in the dark', 'human oracle 1', { owns: [1194] }, ['darkvision 30 ft', 'beyond 30 feet']],
    ['the wolf-scarred bite', 'human oracle 1', { owns: [8108] }, ['bite, +0 (1d4']],
    ['a mystery gives class skills', 'human oracle 3', mystery(106), { perception_cla: true }],
    ['the final revelation comes at 20', 'human oracle 20, Cha 16', mystery(107), ['Fort +9']],
    ['Wings of Fire', 'human oracle 7', mystery(108, { owns: [5074], on: [5074] }), { VD_vol: 60 }],
    ['Earth Glide', 'human oracle 7', mystery(111, { owns: [5125], on: [5125] }), { VD_creusement: 30 }],
    ['Cinder Dance', 'human oracle 1', mystery(108, { owns: [5077] }), { VD: 40 }],
    ['Armor of Bones', 'human oracle 7', mystery(110, { owns: [5103], on: [5103] }), ['AC 16']],
    ['a touch is no flaming weapon', 'human oracle 11', mystery(108, { owns: [5076] }), ['(1d6+5 fire)']],
    ['Heat Aura has uses', 'human oracle 8', mystery(108, { owns: [5075] }), ['heat aura [4d4, 2/d]']],
    [
      'an elf raises one revelation',
      'elf oracle 10',
      mystery(108, { owns: [5082, 5075], with: elfOption }),
      ['fire breath [15d4, 4/d]', 'heat aura [5d4, 3/d]'],
    ],
  ])('%s', holds);

  it('the spells of a mystery come at even levels, those of a haunting from the start', () => {
    const oracle = contextOf(character('human oracle 4', mystery(107, { owns: [1191] })));
    // Spell level 0 holds the two spells of the curse. Levels 1 and 2 hold one spell each from the
    // mystery, gained at oracle 2 and 4.
    expect([0, 1, 2].map((level) => sortsSupDom(oracle, level, 16))).toEqual(['1107,1100,', '1141,', '2856,']);
  });

  it("the spell of a revelation lasts by the elf's raised level", () => {
    const raised = mystery(114, { owns: [5164], with: { classe_pred1: 16, bonspe_pred1: '5164_10,' } });
    expect(sheetOf(character('elf oracle 10', raised))).toContain('gaseous form (15 min/d)');
  });

  it('a spell-like ability without uses is not listed', () => {
    expect(sheetOf(character('human oracle 7, Cha 8', mystery(113, { owns: [5155] })))).not.toContain('baleful');
  });
});

describe('prestige classes', () => {
  const disciple: More = bloodline(78, { owns: [4069] });

  // Assassin 5 has passed the steps at 2 and 5, hence +2 in the poor saves. Stand Firm adds its
  // value 2 to a base Fortitude of 2 and to a CMD of 10 + 1. The dwarf's 90 feet are its own 60
  // plus 30, not the better of two ranges. In option_baz, a name and its choices stand between
  // double underscores.
  it.each<Case>([
    ['poor saves rise at levels 2, 5 and 8', 'human assassin 5', {}, ['Fort +2', 'Ref +3', 'Will +2']],
    ['a boost is lasting', 'human sorcerer 5 dragon disciple 8', disciple, { force_perm: 14, intelligence_perm: 12 }],
    ['a disciple flies', 'human sorcerer 5 dragon disciple 9', { ...disciple, on: [3314] }, { VD_vol: 60 }],
    ['secrets', 'human loremaster 1', { owns: [4100, 4101, 4105] }, ['Toughness', 'Will +3', 'AC 11']],
    ['a shadowdancer sees in the dark', 'human shadowdancer 2', {}, { vis_noi: 60 }],
    ['a dwarf sees farther', 'dwarf shadowdancer 2', {}, { vis_noi: 90 }],
    ['a defensive stance', 'human stalwart defender 1', { on: [5906] }, { force_temp: 14, constitution_temp: 14 }],
    ['Stand Firm', 'human fighter 1', { on: [[8515, 2]] }, ['Fort +4', 'CMD 13']],
    ['deep pockets carry more', 'human pathfinder chronicler 1', {}, ['58.3']],
    ['a low templar ignores an aspect', 'human low templar 5', { owns: [7626] }, ['ignore the chaotic aspect']],
    [
      'Force of Will',
      'human hellknight 6',
      { with: { option_baz: '__forceDeVolonte:Figments_Glamers__' } },
      ['Figments - +4', 'Force of Will ('],
    ],
    [
      'terrains are named and give',
      'human fighter 1',
      { owns: [5844, 5869, 5895] },
      [
        'Terrain Mastery (1 rd - cold)',
        'Terrain Dominance (cold, hell (silver))',
        'cold 20',
        'count as made of silver',
      ],
    ],
    [
      'stigmata of negative energy are profane',
      'human cleric 7 holy vindicator 4',
      { owns: [32], on: [[6038, 2]] },
      ['profane +2'],
    ],
  ])('%s', holds);

  it('what several terrains give alike is told once', () => {
    const sheet = sheetOf(character('human horizon walker 4', { owns: [5860, 5861] }));
    // With the g flag `match` returns all occurrences, so the length counts repeats. Without any
    // it returns null, which fails the check too.
    expect(sheet.match(/divinations can show/g)).toHaveLength(1);
  });

  it('Newfound Arcana adds a spell to the class that the loremaster advances', () => {
    // Equal characters with and without power 4107 are compared, so the difference shows what the
    // power adds and nothing that both have anyway.
    const slots = (owns: number[]) =>
      calcNbSortsCla(
        contextOf(character('human wizard 7 loremaster 1, Int 14', { owns, with: { PrC_sort_21: 6 } })),
        1,
        1,
      );
    expect(Number(slots([4107])) - Number(slots([]))).toBe(1);
  });
});

describe('permanent scores', () => {
  // Age category 3 adds 2 to Int (18 to 20) and takes 3 from Str (14 to 11). Drain is switched on
  // like a power, yet its value 4 has to lower the lasting score, from 14 to 10.
  it.each<Case>([
    [
      'follow age',
      'human wizard 7, Int 18, Str 14',
      { with: { categorie_age: 3 } },
      { intelligence_perm: 20, force_perm: 11 },
    ],
    ['follow drain', 'human fighter 1, Str 14', { on: [[4235, 4]] }, { force_perm: 10 }],
    ['follow a template', 'human wizard 11', { with: { archetypes: '39,' } }, { intelligence_perm: 12 }],
    ['follow Mental Acuity', 'human oracle 10', mystery(112, { owns: [5136] }), { intelligence_perm: 12 }],
  ])('%s', holds);
});

describe('a new level', () => {
  /** What the field of the feature offers. */
  function offered(who: string, feature: number, more: More): unknown[] {
    const level = nextLevel(who, { pouvoirs_de_classe: `${feature},` }, more);
    // Reads the first field of each entry in the form; an entry without fields adds nothing.
    return optionForm(level).flatMap(({ fields }) => fields[0]?.choices.map(({ value }) => value) ?? []);
  }

  it('offers the dominances of mastered terrains alone', () => {
    expect(offered('human horizon walker 2', 5890, { owns: [5861] }).sort()).toEqual([5886, 5894, 5895]);
  });

  // Each row asks the same feature's form for two characters taking their next level. The totem
  // row is the reverse of the one for Furious Mutagen: there a power already owned opens the
  // choice, here owning 6059 closes it.
  it.each([
    ['Star Chart', 5063, 56, ['human oracle 2', mystery(107)], ['human oracle 6', mystery(107)]],
    [
      'Grand Mutagen',
      5990,
      5983,
      ['human master chymist 1 alchemist 7', { owns: [4941] }],
      ['human master chymist 7 alchemist 8', { owns: [4941] }],
    ],
    [
      'Furious Mutagen',
      5993,
      5983,
      ['human master chymist 3 alchemist 7', {}],
      ['human master chymist 3 alchemist 7', { owns: [5994] }],
    ],
    ['Broad Study', 7673, 7656, ['human magus 8 fighter 1', {}], ['human magus 8 wizard 1', {}]],
    ['a totem', 6062, 1211, ['human barbarian 7', { owns: [6059] }], ['human barbarian 7', {}]],
  ] as const)('offers %s only to who may take it', (_, power, feature, early, ready) => {
    expect(offered(early[0], feature, early[1])).not.toContain(power);
    expect(offered(ready[0], feature, ready[1])).toContain(power);
  });

  it('opens Extra Revelation with the first revelation', () => {
    const { record } = firstLevel({ classe: 16, pouvoirs_de_classe_fin: '5044,' });
    // There is no character yet, so the revelation chosen in this same level has to meet the
    // condition.
    expect(isRempCond(Pouvoirs.getById(5552)?.conditions ?? '', undefined, record)).toBe(true);
  });

  it('marks the class skill of a bloodline that comes with it', () => {
    const level = nextLevel('human fighter 1', { classe: 4, lignage: 66 });
    startSkills(level);
    expect(level.record.comp_cla_plus_calc).toBe('28,');
  });

  it.each([
    [7, 10],
    [8, 3],
  ])('counts the Intelligence of a dragon disciple %i once', (disciple, points) => {
    // The level taken is the one after `disciple`. Reaching 8 raises Int from 10 to 12: the level
    // gives 2 + 1 = 3 points and the 7 earlier ones one more each, 10 in all. For level 9 the last
    // known Int is already 12, so the earlier levels gain nothing and 3 remain.
    const level = nextLevel(
      `elf dragon disciple ${disciple}`,
      {},
      { with: { intelligence_comp_dernier_niv: disciple < 8 ? 10 : 12 } },
    );
    startSkills(level);
    expect(level.record.pc).toBe(points);
  });
});

describe('every domain, bloodline and school', () => {
  const classes = { domaine: ['cleric', 'domaine_pre1'], lignage: ['sorcerer', 'lignage'], ecole: ['wizard', 'ecole'] };
  const paths = Domaines.records.filter(({ domaine }) => domaine in classes);

  it('has a counter for each power with uses', () => {
    const without = paths.flatMap((path) => {
      const [classe, field] = classes[path.domaine as keyof typeof classes];
      // Takes the level of the fourth power, or of the second where no fourth is set, so that the
      // character has reached its powers. Scores of 16 keep uses that depend on a modifier above
      // zero.
      const perso = character(`human ${classe} ${path.niv_pou4 || path.niv_pou2}, Int 16, Wis 16, Cha 16`, {
        with: { [field]: path.id },
      });
      const counted = usesOfPowers(contextOf(perso)).map(({ id }) => id);
      const limited = powersIn(path.pou1 + path.pou2 + path.pou3 + path.pou4).filter(
        (power) => power.utilisations_quotidiennes,
      );
      return limited.filter(({ id }) => !counted.includes(id)).map(({ nom_EN }) => `${path.nom_EN}: ${nom_EN}`);
    });
    expect(without).toEqual([]);
  });
});
