/*
 * Performs one change on a character, recalculates without asking for everything, and looks for a
 * text in one section of the sheet that was not there before. The first table plays on one wizard
 * with three allies and also demands that a full recalculation afterwards changes no section. The
 * second gives each row its own character and looks only at the text. Sections of allies go by the
 * prefix of their slot, as in `familier_html_pv`.
 */
import { expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import type { Perso } from '../../../src/model/perso';
import type { Pouvoir } from '../../../src/model/pouvoir';
import { contextOf } from '../../../src/rules/character-context';
import { placeAlly } from '../../../src/rules/creatures/ally-slots';
import { equip } from '../../../src/rules/items/equip';
import { addThings, changeUnit } from '../../../src/rules/items/handling';
import { treat } from '../../../src/rules/play/hit-points';
import { switchOn } from '../../../src/rules/play/switching';
import { usesOfPowers } from '../../../src/rules/play/uses';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { sheetSections } from '../../../src/rules/sheet/sections';
import { changeRecalcPerso } from '../../../src/rules/slots/requests';
import { ownerOf, slotsInUse } from '../../../src/rules/slots/slots';
import { speak } from '../../../src/rules/stats/spoken-languages';
import { AlliesPers } from '../../../src/store/persisted';
import { Pouvoirs } from '../../../src/store/powers';
import { character, type More } from '../character';

const [EIDOLON, ARCANE_BOND, FAMILIAR_OWL, AUGMENT_SUMMONING, ROCKSEER] = [48, 3361, 3604, 1367, 6370];
const [DYING, GRAPPLED, SHIELD_ALLY, INDOMITABLE_STEED] = [1286, 1266, 5230, 6497];
const [OWL, LION, WEASEL] = [422, 101, 437];
const [SLOW, KI_MYSTIC] = [2689, 6599];
const ADAMANTINE_BREASTPLATE = 2697;
const [BREASTPLATE, WAND, STAFF] = [1627, 3970, 2914];

/** A wizard with a familiar, an eidolon, a lion that a spell called, and an armour on. */
function wizard(): Perso {
  const perso = character('human wizard 6 summoner 1, Int 18', {
    owns: [ARCANE_BOND, FAMILIAR_OWL, EIDOLON],
    worn: { armure: BREASTPLATE },
    with: { pv_classes: 30, sac_a_dos: `${BREASTPLATE}_1_-1/_30/,` },
    allies: { familier: OWL, eidolon: 4 },
  });
  // The allies live in a record of their own, which `character` has to fill before the lion can
  // join them in the first free slot.
  const [allies] = AlliesPers.records;
  placeAlly(perso, allies, 1, LION);
  // Marks the lion as called by a spell, which the row about a feat for called creatures depends
  // on.
  allies.allie1_convocation = true;
  // Starts from a sheet computed in full, so that whatever is old later was left by the action
  // under test.
  recalculate(perso, { everything: true });
  return perso;
}

/** The sheet of the character and those of its allies. */
function sheets(perso: Perso): Record<string, unknown> {
  // The empty prefix stands for the character itself, whose fields have bare names.
  const prefixes = ['', ...slotsInUse(perso).map((ally) => ally.slot.prefix)];
  const sections = prefixes.flatMap((prefix) =>
    sheetSections.map(({ field }) => [prefix + field, ownerOf(perso, prefix)?.[prefix + field]]),
  );
  return Object.fromEntries(sections);
}

/**
 * Makes an action that sets values and then requests a recalculation under the given categories.
 * With no values it is a bare request.
 */
const change = (values: Partial<Perso>, categories: string) => (perso: Perso) => {
  Object.assign(perso, values);
  changeRecalcPerso(perso, '', categories);
};
const add = (item: number) => (perso: Perso) => addThings(perso, 'sac_a_dos', item, 1);

// Each row gives the action, the section to look at and the text that must appear there. For the
// familiar, `pv_classes` 30 and `pv_mod` 20 make 50 for the master, and half of that is 25.
it.each<[string, (perso: Perso) => unknown, section: string, told: string]>([
  ['a familiar has half the hit points of its master', change({ pv_mod: 20 }, 'base,'), 'familier_html_pv', '25/25'],
  [
    'a feat strengthens those called earlier',
    (perso) =>
      change({ pouvoirs_du_perso_base: `${perso.pouvoirs_du_perso_base}${AUGMENT_SUMMONING},` }, 'tout,')(perso),
    'allie1_html3a',
    '25',
  ],
  [
    'an eidolon speaks the languages of its master',
    (perso) => {
      speak(perso, [], 'Old Brommish');
      // Nothing is assigned here. The request alone has to carry the new language from the master
      // to the eidolon.
      change({}, 'pouAct,')(perso);
    },
    'eidolon_html1',
    'Old Brommish',
  ],
  ['a wand stands among the spells of items', add(WAND), 'html_sortsObj', '50 charges'],
  ['so does a staff', add(STAFF), 'html_sortsObj', 'Staff of Charming'],
  [
    'an armour with few hit points left is broken',
    (perso) => changeUnit(perso, { place: 'sac_a_dos', item: BREASTPLATE, count: 1, unit: 1 }, { hitPoints: 1 }),
    'html_obj',
    'broken',
  ],
  [
    'who is dying stabilizes less easily after more damage',
    (perso) => {
      switchOn(perso, 'allie1_', Pouvoirs.getById(DYING) as Pouvoir, {});
      // The condition has to be worked out before the damage falls, since the row is about a
      // creature that is already dying.
      recalculate(perso);
      treat(perso, 'allie1_', 'deg', 40);
    },
    'allie1_html_txtCA',
    'DC 18',
  ],
  [
    'an ally can be given what only characters choose',
    (perso) => {
      AlliesPers.records[0].allie1_pouvoirs_sup = `${ROCKSEER},`;
      // The field belongs to the record of the allies, so the request names the prefix of the slot
      // as well as the power.
      changeRecalcPerso(perso, 'allie1_', 'base,', ROCKSEER);
    },
    'allie1_html3c',
    'Rockseer',
  ],
])('shows no old numbers: %s', (_, act, section, told) => {
  const perso = wizard();
  // Without this look beforehand, a text that the section always shows would let the row pass.
  expect(sheets(perso)[section]).not.toContain(told);
  act(perso);
  recalculate(perso);
  const shown = sheets(perso);
  expect(shown[section]).toContain(told);
  recalculate(perso, { everything: true });
  // `shown` was gathered before the full recalculation, so this compares all sections of all
  // creatures, not just the one the row names.
  expect(shown).toEqual(sheets(perso));
});

const on = (prefix: string, power: number) => (perso: Perso) =>
  switchOn(perso, prefix, Pouvoirs.getById(power) as Pouvoir, {});

// Here each row also brings its character. The new familiar is written straight into the record of
// the allies with no request, so the recalculation has to find out by itself. In the last row, a
// pool that is not found would leave the sheet unchanged, and the final check would fail.
it.each<[string, who: string, More, (perso: Perso) => unknown, section: string, told: string]>([
  [
    'adamantine armour reduces damage',
    'human fighter 6',
    {},
    (perso) => equip(perso, 0, 'armure', ADAMANTINE_BREASTPLATE),
    'htmlRes',
    '2/',
  ],
  [
    'a new familiar gives its master its bonus',
    'human wizard 1',
    { owns: [ARCANE_BOND] },
    () => Object.assign(AlliesPers.records[0], { familier: WEASEL }),
    'htmlJS',
    '<b>Ref</b> +2',
  ],
  [
    'a grappled eidolon shields nobody',
    'human summoner 5',
    { owns: [EIDOLON, SHIELD_ALLY], on: [SHIELD_ALLY], allies: { eidolon: 4 } },
    on('eidolon_', GRAPPLED),
    'html1b',
    '<b>AC</b> 10',
  ],
  [
    'a steadfast mount protects its rider',
    'human fighter 19',
    { owns: [INDOMITABLE_STEED], allies: { allie1: LION } },
    on('allie1_', powerIds.steadfastMount),
    'htmlRes',
    '5/',
  ],
  ['who is slowed jumps less far', 'human fighter 1', {}, on('', SLOW), 'html3b', '-4 to jump'],
  [
    'a ki mystic knows less once the pool is empty',
    'human monk 4, Wis 14',
    { owns: [KI_MYSTIC], with: { connaissances_religion_DM: 4 } },
    (perso) =>
      usesOfPowers(contextOf(perso))
        .find(({ id }) => id === powerIds.kiPool)
        ?.keep?.(0),
    'html3b',
    'Religion) <b>+7</b>',
  ],
])('one thing bears on another: %s', (_, who, more, act, section, told) => {
  const perso = character(who, more);
  expect(sheets(perso)[section]).not.toContain(told);
  act(perso);
  recalculate(perso);
  expect(sheets(perso)[section]).toContain(told);
});
