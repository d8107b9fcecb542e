/*
 * Builds the printed lines for afflictions, areas and regeneration in English and French and
 * compares them letter by letter or in part; getAffDD is asked for the save DC alone. The
 * afflictions come from the shared store, to which two records are added while the module loads,
 * before the first test runs. The check for leftover English words therefore covers these two as
 * well.
 */
import { describe, expect, it } from 'vitest';
import { Affliction } from '../../../src/model/affliction';
import { Objet } from '../../../src/model/objet';
import { getAffDD } from '../../../src/rules/texts/affliction-dc';
import { affToTxt } from '../../../src/rules/texts/afflictions';
import { genAreaTxt } from '../../../src/rules/texts/areas';
import { genRegtext } from '../../../src/rules/texts/regeneration';
import { Afflictions } from '../../../src/store/afflictions';
import { Objets } from '../../../src/store/items';
import { Armes } from '../../../src/store/weapons';
import { creature } from '../creature';

const names = { nom_EN: 'Rot', nom_FR: 'Pourriture' };
// The first record leaves almost everything unset: without JS_typ the line says Fort, and guerison
// 0 leaves out the cure. The second fills both stages; its field ending in 2, inconscience_hr2,
// lands in the secondary effect.
Afflictions.add(
  new Affliction({ ...names, id: 901, trans_contact: true, guerison: 0, spe_EN: 'the victim glows' }),
  new Affliction({
    ...names,
    id: 902,
    trans_blessure: true,
    JS_typ: 'Vol',
    freq_val: 1,
    duree_rd: 6,
    aff_temp_force: '1d2',
    dim_perm_sagesse: '1',
    paralysie_min: '99',
    inconscience_hr2: '1d3',
    guerison: 1,
  }),
);
const anyone = creature({});

describe('afflictions', () => {
  it.each([
    [
      'a disease',
      16,
      'english',
      '<b>Demon fever (Sur).</b> injury, <i>save </i>Fort DC 18, <i>onset</i> 1 d, <i>frequency</i> 1/d, <i>effect</i> 1d6 Con, you must make a second Fort save or 1 point of the damage is drain instead, <i>cure</i> 2 consecutive saves.',
    ],
    [
      'without cure or damage',
      901,
      'english',
      '<b>Rot (Ext).</b> contact, <i>save </i>Fort DC 12, <i>effect</i> the victim glows.',
    ],
    [
      'a poison that works for hours',
      76,
      'english',
      '<b>Monitor lizard poison (Ext).</b> injury, <i>save </i>Fort DC 14, <i>onset</i> 1 min, <i>frequency</i> 1/h during 6 h, <i>effect</i> 1d2 Dex, <i>cure</i> 1 save.',
    ],
    [
      'with a secondary effect',
      902,
      'english',
      '<b>Rot (Ext).</b> injury, <i>save </i>Will DC 12, <i>frequency</i> 1/rd during 6 rd, <i>initial effect</i> 1d2 Str and 1 Wis drain and paralyzed 99, <i>secondary effect</i> unconscious 1d3 h, <i>cure</i> 1 save.',
    ],
    [
      'in French',
      902,
      'francais',
      '<b>Pourriture (Ext).</b> blessure, <i>JS </i>Vol DD 12, <i>fr&eacute;quence</i> 1/rd pendant 6 rd, <i>effet initial</i> 1d2 For et 1 Sag permanent et paralys&eacute; 99, <i>effet secondaire</i> inconscient 1d3 h, <i>gu&eacute;rison</i> 1 JS r&eacute;ussi.',
    ],
  ] as const)('%s', (_, id, language, expected) => {
    expect(affToTxt(anyone, id, language)).toBe(expected);
  });

  it('have French words for all that they do', () => {
    const inEnglish = /\b(confused|dazed|death|nauseated|paralyzed|sickened|staggered|unconscious)\b/;
    const texts = Afflictions.records.map(({ id }) => affToTxt(anyone, id, 'francais'));
    // The texts themselves are compared with an empty list, so a failure shows which lines still
    // hold an English word.
    expect(texts.filter((text) => inEnglish.test(text))).toEqual([]);
  });

  it('name what brings them and another DC', () => {
    expect(affToTxt(anyone, 16, 'english', 'bite', 21)).toContain('</b> bite/injury, <i>save </i>Fort DC 21,');
    // The item is named Rot, but the line says claw: the word comes from the weapon that the item
    // points to. The text '0' below stands for no bringer at all.
    Objets.add(new Objet({ ...names, id: 9201, arme: Armes.find('nat_nom', 'griffe')?.id }));
    expect(affToTxt(anyone, 16, 'english', 9201)).toContain('</b> claw/injury, ');
    expect(affToTxt(anyone, 16, 'english', '0')).toContain('</b> injury, ');
  });

  const serpent = { levels: { 4: 8 }, record: { lignage: 100, constitution_temp: 14 } };

  it('the venom of a bloodline grows with it', () => {
    expect(affToTxt(creature(serpent), 112, 'english')).toContain('1d2 Con, <i>cure</i> 2 consecutive saves.');
    // 16 is 10, plus 4 for half of the eight levels, plus 2 for Constitution 14. The feat below
    // lifts it to 18.
    expect(getAffDD(creature(serpent), '4279_112_C_0')).toBe(16);
    // The inner record is spread again because the outer spread copies just the top level;
    // otherwise dons would replace the bloodline and the Constitution.
    const feat = { ...serpent, record: { ...serpent.record, dons: '2218,' } };
    expect(getAffDD(creature(feat), '4279_112_C_0')).toBe(18);
  });

  it('other DCs follow the hit dice', () => {
    const wolf = creature({ record: { constitution_temp: 13, dons: '2218,' }, bestiary: { nbDV: 5 } });
    // Half of five hit dice, rounded down, is 2, and Constitution 13 gives 1, so 10 + 2 + 1 makes
    // 13; the expected DC stands 2 above that.
    expect(getAffDD(wolf, '0_16_C_2')).toBe(15);
  });
});

it.each([
  ['cone', 30, 'english', '30-ft cone'],
  ['cone', 30, 'francais', 'c&ocirc;ne de 9 m'],
  ['line', 60, 'francais', 'ligne de 18 m'],
  ['cloud', '10x20x30', 'english', '10-ft (h) x 20-ft (w) x 30-ft (l) cloud'],
] as const)('area: %s of %s in %s', (kind, size, language, expected) => {
  // French lengths count 0.3 m to the foot: 30 ft become 9 m and 60 ft become 18 m.
  expect(genAreaTxt(kind, size, language)).toBe(expected);
});

it('regeneration tells what stops it', () => {
  // The place in the array decides what stops the regeneration: the first stands for fire and
  // acid, the fifth for cold iron. Places holding 0 are left out, and with them the joining word.
  expect(genRegtext([5, 0, 0, 0, 10, 0, 0, 0], 'english')).toBe('5 (fire, acid) and 10 (cold iron)');
  expect(genRegtext([0, 0, 0, 0, 10, 0, 0, 0], 'francais')).toBe('10 (fer froid)');
});
