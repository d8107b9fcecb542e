/*
 * Builds complete characters, switches powers on and compares the main statistics with a line
 * written by hand. Then it switches the powers off and demands that each computed field returns to
 * its former value. The path is the one for a change in play: switchTo alters the record, requests
 * a recalculation for the ids concerned and runs it, and statistics reads the result. A mistake in
 * almost any rule on the way shows up as a difference in one readable line.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../src/model/perso';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { changeRecalcPerso } from '../../src/rules/slots/requests';
import { character, type More } from './character';

/** Whole characters, worked out by hand from the rulebook. */
const rage = 3;
/**
 * The bonus to speed cannot more than double it: the barbarian goes from 40 to 70 ft., but the
 * gnome from 20 to 40 and not to 50.
 */
const haste = 866;
/**
 * This is an armor bonus, so it does not add to worn armour; the higher one counts. In scale mail
 * the barbarian keeps the 5 of the mail.
 */
const mageArmor = 1146;
/**
 * For the first barbarian Strength 18 gives 4 and the size 1 more, so CMB is 1 + 4 + 1 = 6. The
 * size also takes 1 from AC, next to the point lost with Dexterity: 12 becomes 10.
 */
const enlargePerson = 1165;
/**
 * The gnome becomes Tiny, and Dexterity 16 replaces Strength in CMB: 9 + 3 - 2 = 10. CMD still
 * uses both: 10 + 9 - 2 + 3 - 2 = 18.
 */
const reducePerson = 1184;
/**
 * The Dexterity bonus is lost and 2 more is taken off, in AC and in CMD alike: the barbarian's CMD
 * falls from 16 to 12. Reflex keeps its Dexterity.
 */
const blinded = 1268;
/**
 * Strength 16 and Dexterity 14 fall to 10 and 8, so CMB is 1 + 0 and CMD 10 + 1 + 0 - 1 = 10.
 */
const exhausted = 1274;
const fatigued = 1277;

/**
 * The keys name the places where the items are worn, the numbers are their ids.
 */
const scaleMail = { armure: 1624 };
/**
 * Dexterity 14 counts 1 instead of 2 towards AC, 10 + 9 + 1 = 20, while CMD keeps the full 2. The
 * dwarf's 20 ft. are his own speed: the armour costs him the fast movement and nothing more.
 */
const fullPlate = { armure: 1632 };
/**
 * Armour and shield add up, 10 + 4 + 2 + 3 = 19 for the elf, and neither helps against a touch.
 */
const hideAndWoodenShield = { armure: 1622, bouclier: 1638 };
const plateAndSteelShield = { armure: 1632, bouclier: 1639 };
const smallHide = { armure: 1947 };

/** Fifty coins weigh a pound. */
const carrying = (pounds: number) => ({ with: { sac_a_dos: `1_${50 * pounds}_-1/_-1/,` } });

/**
 * A negative number brings its own sign; zero gets a plus, as in the druid's CMB +0.
 */
const signed = (bonus: number) => (bonus < 0 ? String(bonus) : `+${bonus}`);

/**
 * Puts the statistics into one line, so that a failing row shows them together. The armour classes
 * exist here as parts of a formatted text and are cut out of it; the other values are fields of
 * the record.
 */
function statistics(perso: Perso): string {
  // Without a match the empty array leaves the variable undefined. The line then reads "AC
  // undefined" and the comparison fails, instead of an exception hiding the other values.
  const [, armourClass] = /^<b>AC<\/b> (\d+, touch \d+)/.exec(perso.CA) ?? [];
  const [, flatFooted] = /flat-footed (\d+)/.exec(perso.CA) ?? [];
  const saves = `Fort ${signed(perso.JS_Vig)}, Ref ${signed(perso.JS_Ref)}, Will ${signed(perso.JS_Vol)}`;
  const manoeuvres = `CMB ${signed(perso.BMO)}, CMD ${perso.DMD}`;
  return `AC ${armourClass}, flat-footed ${flatFooted}; hp ${perso.pv_max}; ${saves}; ${manoeuvres}; ${perso.VD} ft.`;
}

/**
 * Takes a copy of the fields whose kind is not plain. The names come from the field list, so a new
 * computed field joins the comparison by itself. The copy keeps the old values while the character
 * changes, but it is shallow: an object held in a field would be shared.
 */
function everythingComputed(perso: Perso): Record<string, unknown> {
  const record = perso as unknown as Record<string, unknown>;
  const names = Perso.fields.filter((field) => field.kind !== 'plain').map((field) => field.name);
  return Object.fromEntries(names.map((name) => [name, record[name]]));
}

/**
 * Makes the given powers the complete set in effect, replacing the former set. The record must be
 * changed before the recalculation is requested and run, and the statistics are valid only after
 * recalculate has returned.
 */
function switchTo(perso: Perso, powers: readonly number[]): void {
  // The ids in effect so far are read before anything changes, because they are needed below.
  const before = perso.pouvoirs_actives_liId;
  // Powers 3 and 1165 become '3_-1_-1_-1,1165_-1_-1_-1,'. No powers give an empty text.
  perso.pouvoirs_actives = powers.map((power) => `${power}_-1_-1_-1,`).join('');
  // The former powers are passed along with the new ones, so that what they gave is worked out
  // again, too. When rage is switched off, the list holds just its id; without it, nothing would
  // say which power has ended.
  changeRecalcPerso(perso, '', 'pouAct,', before + powers.map((power) => `${power},`).join(''));
  recalculate(perso);
}

/**
 * The powers are kept apart from the rest of More because the test switches them on itself, after
 * the character is built. The statistics are the full line: the naked barbarian has AC 10 + 2, 12
 * + 2 hit points, CMB 1 + 3 and CMD 10 + 1 + 3 + 2.
 */
type Row = readonly [situation: string, more: Omit<More, 'on'> & { on?: readonly number[] }, statistics: string];

/** By the character, after its hit points from hit dice. */
const characters: readonly (readonly [who: string, rolled: number, rows: readonly Row[]])[] = [
  [
    'human barbarian 1, Str 16, Dex 14, Con 14, Wis 12',
    12,
    [
      ['naked', {}, 'AC 12, touch 12, flat-footed 10; hp 14; Fort +4, Ref +2, Will +1; CMB +4, CMD 16; 40 ft.'],
      [
        'in scale mail: 10 feet slower',
        { worn: scaleMail },
        'AC 17, touch 12, flat-footed 15; hp 14; Fort +4, Ref +2, Will +1; CMB +4, CMD 16; 30 ft.',
      ],
      [
        'in full plate: Dexterity counts 1, and no fast movement',
        { worn: fullPlate },
        'AC 20, touch 11, flat-footed 19; hp 14; Fort +4, Ref +2, Will +1; CMB +4, CMD 16; 20 ft.',
      ],
      [
        'with a medium load: 10 feet slower',
        carrying(100),
        'AC 12, touch 12, flat-footed 10; hp 14; Fort +4, Ref +2, Will +1; CMB +4, CMD 16; 30 ft.',
      ],
      [
        'with a heavy load: Dexterity counts 1, and no fast movement',
        carrying(200),
        'AC 11, touch 11, flat-footed 10; hp 14; Fort +4, Ref +2, Will +1; CMB +4, CMD 16; 20 ft.',
      ],
      [
        'raging: +4 Strength and Constitution, +2 Will, -2 AC',
        { on: [rage] },
        'AC 10, touch 10, flat-footed 8; hp 16; Fort +6, Ref +2, Will +3; CMB +6, CMD 16; 40 ft.',
      ],
      [
        'fatigued: -2 Strength and Dexterity',
        { on: [fatigued] },
        'AC 11, touch 11, flat-footed 10; hp 14; Fort +4, Ref +1, Will +1; CMB +3, CMD 14; 40 ft.',
      ],
      [
        'exhausted: -6 Strength and Dexterity, half speed',
        { on: [exhausted] },
        'AC 9, touch 9, flat-footed 9; hp 14; Fort +4, Ref -1, Will +1; CMB +1, CMD 10; 20 ft.',
      ],
      [
        'blinded: -2 AC, no Dexterity bonus, half speed',
        { on: [blinded] },
        'AC 8, touch 8, flat-footed 8; hp 14; Fort +4, Ref +2, Will +1; CMB +4, CMD 12; 20 ft.',
      ],
      [
        'enlarged: +2 Strength, -2 Dexterity, Large',
        { on: [enlargePerson] },
        'AC 10, touch 10, flat-footed 9; hp 14; Fort +4, Ref +1, Will +1; CMB +6, CMD 17; 40 ft.',
      ],
      [
        'hasted: +1 dodge, Reflex and attacks, 30 feet faster',
        { on: [haste] },
        'AC 13, touch 13, flat-footed 10; hp 14; Fort +4, Ref +3, Will +1; CMB +5, CMD 17; 70 ft.',
      ],
      [
        'with Mage Armor: +4 armor, but not against touches',
        { on: [mageArmor] },
        'AC 16, touch 12, flat-footed 14; hp 14; Fort +4, Ref +2, Will +1; CMB +4, CMD 16; 40 ft.',
      ],
      [
        'raging, enlarged and hasted in scale mail, which is better than Mage Armor',
        { worn: scaleMail, on: [rage, enlargePerson, haste, mageArmor] },
        'AC 14, touch 9, flat-footed 12; hp 16; Fort +6, Ref +2, Will +3; CMB +9, CMD 18; 60 ft.',
      ],
    ],
  ],
  [
    'dwarf barbarian 20, Str 22, Dex 14, Con 20, Wis 12',
    140,
    [
      ['naked', {}, 'AC 12, touch 12, flat-footed 10; hp 240; Fort +17, Ref +8, Will +7; CMB +26, CMD 38; 30 ft.'],
      [
        'in full plate: slow and steady',
        { worn: fullPlate },
        'AC 20, touch 11, flat-footed 19; hp 240; Fort +17, Ref +8, Will +7; CMB +26, CMD 38; 20 ft.',
      ],
      [
        'in a mighty rage: +8 Strength and Constitution, +4 Will',
        { on: [rage] },
        'AC 10, touch 10, flat-footed 8; hp 320; Fort +21, Ref +8, Will +11; CMB +30, CMD 40; 30 ft.',
      ],
      [
        'fatigued',
        { on: [fatigued] },
        'AC 11, touch 11, flat-footed 10; hp 240; Fort +17, Ref +7, Will +7; CMB +25, CMD 36; 30 ft.',
      ],
      [
        'enlarged',
        { on: [enlargePerson] },
        'AC 10, touch 10, flat-footed 9; hp 240; Fort +17, Ref +7, Will +7; CMB +28, CMD 39; 30 ft.',
      ],
    ],
  ],
  [
    'elf druid 1, Str 10, Dex 16, Con 12, Wis 17',
    8,
    [
      ['naked', {}, 'AC 13, touch 13, flat-footed 10; hp 9; Fort +3, Ref +3, Will +5; CMB +0, CMD 13; 30 ft.'],
      [
        'in hide armor with a heavy wooden shield',
        { worn: hideAndWoodenShield },
        'AC 19, touch 13, flat-footed 16; hp 9; Fort +3, Ref +3, Will +5; CMB +0, CMD 13; 20 ft.',
      ],
      [
        'with Mage Armor',
        { on: [mageArmor] },
        'AC 17, touch 13, flat-footed 14; hp 9; Fort +3, Ref +3, Will +5; CMB +0, CMD 13; 30 ft.',
      ],
    ],
  ],
  [
    'gnome druid 12, Str 8, Dex 14, Con 16, Wis 20',
    60,
    [
      ['naked', {}, 'AC 13, touch 13, flat-footed 11; hp 96; Fort +11, Ref +6, Will +13; CMB +7, CMD 19; 20 ft.'],
      [
        'in hide armor for a Small creature',
        { worn: smallHide },
        'AC 17, touch 13, flat-footed 15; hp 96; Fort +11, Ref +6, Will +13; CMB +7, CMD 19; 15 ft.',
      ],
      [
        'blinded',
        { on: [blinded] },
        'AC 9, touch 9, flat-footed 9; hp 96; Fort +11, Ref +6, Will +13; CMB +7, CMD 15; 10 ft.',
      ],
      [
        'enlarged: as large as a human',
        { on: [enlargePerson] },
        'AC 11, touch 11, flat-footed 10; hp 96; Fort +11, Ref +5, Will +13; CMB +9, CMD 20; 20 ft.',
      ],
      [
        'reduced: the Tiny use Dexterity for manoeuvres',
        { on: [reducePerson] },
        'AC 15, touch 15, flat-footed 12; hp 96; Fort +11, Ref +7, Will +13; CMB +10, CMD 18; 20 ft.',
      ],
      [
        'hasted: twice as fast at most',
        { on: [haste] },
        'AC 14, touch 14, flat-footed 11; hp 96; Fort +11, Ref +7, Will +13; CMB +8, CMD 20; 40 ft.',
      ],
    ],
  ],
  [
    'halfling sorcerer 1, Str 8, Dex 16, Con 12, Cha 18',
    6,
    [
      [
        'naked: lucky in every save',
        {},
        'AC 14, touch 14, flat-footed 11; hp 7; Fort +2, Ref +4, Will +3; CMB -2, CMD 11; 20 ft.',
      ],
      [
        'with a heavy load for a Small creature',
        carrying(50),
        'AC 12, touch 12, flat-footed 11; hp 7; Fort +2, Ref +4, Will +3; CMB -2, CMD 11; 15 ft.',
      ],
      [
        'reduced, with what was a medium load',
        { ...carrying(25), on: [reducePerson] },
        'AC 16, touch 16, flat-footed 12; hp 7; Fort +2, Ref +5, Will +3; CMB +2, CMD 10; 20 ft.',
      ],
      [
        'hasted, with Mage Armor',
        { on: [haste, mageArmor] },
        'AC 19, touch 15, flat-footed 15; hp 7; Fort +2, Ref +5, Will +3; CMB -1, CMD 12; 40 ft.',
      ],
    ],
  ],
  [
    'half-orc sorcerer 18, Str 12, Dex 14, Con 14, Cha 26',
    66,
    [
      ['naked', {}, 'AC 12, touch 12, flat-footed 10; hp 102; Fort +8, Ref +8, Will +11; CMB +10, CMD 22; 30 ft.'],
      [
        'with a heavy load',
        carrying(100),
        'AC 11, touch 11, flat-footed 10; hp 102; Fort +8, Ref +8, Will +11; CMB +10, CMD 22; 20 ft.',
      ],
      [
        'fatigued',
        { on: [fatigued] },
        'AC 11, touch 11, flat-footed 10; hp 102; Fort +8, Ref +7, Will +11; CMB +9, CMD 20; 30 ft.',
      ],
      [
        'enlarged, with Mage Armor',
        { on: [enlargePerson, mageArmor] },
        'AC 14, touch 10, flat-footed 13; hp 102; Fort +8, Ref +7, Will +11; CMB +12, CMD 23; 30 ft.',
      ],
    ],
  ],
  [
    'half-elf paladin 1, Str 16, Dex 12, Con 14, Cha 16',
    10,
    [
      ['naked', {}, 'AC 11, touch 11, flat-footed 10; hp 12; Fort +4, Ref +1, Will +2; CMB +4, CMD 15; 30 ft.'],
      [
        'in full plate with a heavy steel shield',
        { worn: plateAndSteelShield },
        'AC 22, touch 11, flat-footed 21; hp 12; Fort +4, Ref +1, Will +2; CMB +4, CMD 15; 20 ft.',
      ],
      [
        'blinded in it',
        { worn: plateAndSteelShield, on: [blinded] },
        'AC 19, touch 8, flat-footed 19; hp 12; Fort +4, Ref +1, Will +2; CMB +4, CMD 12; 10 ft.',
      ],
    ],
  ],
  [
    'human paladin 14, Str 20, Dex 10, Con 14, Wis 12, Cha 20',
    88,
    [
      [
        'naked: Charisma counts in every save',
        {},
        'AC 10, touch 10, flat-footed 10; hp 116; Fort +16, Ref +9, Will +15; CMB +19, CMD 29; 30 ft.',
      ],
      [
        'enlarged: clumsy when caught off guard, too',
        { on: [enlargePerson] },
        'AC 8, touch 8, flat-footed 8; hp 116; Fort +16, Ref +8, Will +15; CMB +21, CMD 30; 30 ft.',
      ],
      [
        'exhausted',
        { on: [exhausted] },
        'AC 7, touch 7, flat-footed 7; hp 116; Fort +16, Ref +6, Will +15; CMB +16, CMD 23; 15 ft.',
      ],
    ],
  ],
];

// The first text is both the title and the description from which character builds race, class,
// levels and abilities, so rewording it changes the test. The rolled hit points come without
// Constitution: the dwarf has 140 + 20 × 5 = 240, and 140 + 20 × 9 = 320 in his rage.
describe.each(characters)('%s', (who, pv_classes, rows) => {
  it.each(rows)('%s', (_, { on = [], ...more }, expected) => {
    // A row's own fields are merged with the hit points. Had the inner spread been left out, the
    // backpack made by carrying would be lost; had more come last, it would replace the hit
    // points.
    const perso = character(who, { ...more, with: { pv_classes, ...more.with } });
    // This is taken while none of the row's powers is on, which makes it the state to return to.
    const before = everythingComputed(perso);
    switchTo(perso, on);
    expect(statistics(perso)).toBe(expected);
    switchTo(perso, []);
    // A bonus that stays behind, or is taken off twice, would show here even if it is in no
    // statistic of the line above.
    expect(everythingComputed(perso)).toEqual(before);
  });
});
