/*
 * Each section of the sheet is built alone, from a creature whose record holds just the fields
 * that the section reads. Nothing is recalculated: the values are written by hand, which keeps the
 * rows independent of the rules that normally produce them. The section is found in sheetSections
 * by the field that it fills, and its markup is reduced to text before the comparison. An empty
 * expectation means that the section stays out of the sheet, headings included.
 */
import { expect, it } from 'vitest';
import type { SlotValues } from '../../../src/model/allies-per';
import { sheetSections } from '../../../src/rules/sheet/sections';
import { Classes } from '../../../src/store/classes';
import { creature, type Who } from '../creature';
import { textOf } from './text';

/**
 * The '?' stands in when no section fills the field. With an empty string instead, a misspelt or
 * removed section would pass each row that expects nothing.
 */
const shown = (field: keyof SlotValues, who: Who) =>
  textOf(sheetSections.find((section) => section.field === field)?.build(creature(who)) ?? '?');

/**
 * Spread into a record beside other values, since the language is read from the same record as the
 * figures.
 */
const french = { langue: 'francais' } as const;
/**
 * An ally needs both its slot and an owner. The last row uses it to show that an ally gets the
 * line of belongings even when there are none.
 */
const ally = { slot: 'allie1', of: creature({}) } as const;

it.each<[name: string, field: keyof SlotValues, who: Who, expected: string]>([
  // Defences
  [
    'armour class',
    'html1b',
    {
      record: {
        CA: '<b>AC</b> 14, touch 13 (15 against incorporeal creatures), flat-footed 9</br><div>(Dex +3)</div>',
      },
    },
    'DefenseAC 14, touch 13 (15 against incorporeal creatures), flat-footed 9(Dex +3)',
  ],
  ['saving throws', 'htmlJS', { record: { JS_Vig: 5, JS_Ref: -1, JS_Vol: 0 } }, 'Fort +5, Ref -1, Will +0'],
  ['in French', 'htmlJS', { record: { ...french, JS_Vig: 5, JS_Ref: -1, JS_Vol: 0 } }, 'Vig +5, Ref -1, Vol +0'],
  ['nothing that harms less', 'htmlRes', {}, ''],
  [
    'resistances in order',
    'htmlRes',
    { record: { RM: 15, res_txt: 'fire 5', immunites: 'poison, fire', red_txt: '5/magic', capacites_def: '24,' } },
    'Defensive Abilities Divine Grace ; DR 5/magic ; Immunities fire, poison ; Resistances fire 5 ; SR 15',
  ],

  // Offence
  ['no speed at all', 'html2a', {}, 'OffenseSpeed 0 ft'],
  [
    'speeds in order, flying with its manoeuvrability',
    'html2a',
    {
      record: {
        VD: 20,
        VD_vol: 60,
        vol_man: 4,
        VD_nage: 30,
        VD_creusement: 10,
        VD_escalade: 15,
        ajout_VD: 'jet 80 ft',
      },
    },
    'OffenseSpeed 20 ft, fly 60 ft (good), swim 30 ft, burrow 10 ft, climb 15 ft, jet 80 ft',
  ],
  ['speeds in metres', 'html2a', { record: { ...french, VD: 30, VD_vol: 60 } }, 'AttaqueVD 9 m, vol 18 m (moyenne)'],
  [
    'attacks: of powers, of spells, of the form taken, of another body, then the own ones',
    'html2a',
    {
      record: {
        att1_txt: '6',
        att1poss_txt: '5',
        att1meta_txt_auto1: '4',
        att1meta_txt: '3',
        att1sort_txt: '2',
        att1_auto_txt: '1',
      },
    },
    'OffenseSpeed 0 ft123456',
  ],
  ['usual space and reach', 'html2b', {}, ''],
  ['a long reach', 'html2b', { record: { allonge: 10 } }, 'Space 5 ft ; Reach 10 ft'],

  // Statistics
  [
    'abilities and manoeuvres',
    'html3a',
    { record: { force_temp: 18, constitution_temp: '-', BBA: 5, BMO: 9, BMO_txt: ' (+11 grapple)', DMD: 21 } },
    'StatisticsStr 18, Dex 10, Con -, Int 10, Wis 10, Cha 10BAB +5, CMB +9 (+11 grapple), CMD 21',
  ],
  [
    'a swarm has no manoeuvres',
    'html3a',
    { bestiary: { sous_types: '__nuee:true__' }, record: { BMO: 3, BMO_txt: ' (+5)' } },
    'StatisticsStr 10, Dex 10, Con 10, Int 10, Wis 10, Cha 10BAB +0, CMB -, CMD -',
  ],
  [
    'feats and skills',
    'html3b',
    {
      record: { dons: '1513,1486,', comp_txt: 'Climb -3, Knowledge (Local, Nature) +5 ; <b>Armor Check Penalty</b> 6' },
    },
    'Feats Iron Will, ToughnessSkills Climb -3, Knowledge (Local, Nature) +5 ; Armor Check Penalty 6',
  ],
  ['expertise is always told', 'html3c', {}, 'Weapon Expertise -Armor Expertise -'],

  // Spells
  ['no spells', 'html_sorts', { levels: { 3: 5 } }, ''],
  [
    'spells of each class',
    'html_sorts',
    {
      levels: { 3: 5, 12: 2 },
      record: { pou_mag_txt: 'at will', classe1_nbsorts_txt: '(4/2)', classe2_nbsorts_txt: '(1)' },
    },
    `at willSpells - Druid (4/2)Extracts - ${Classes.getById(12)?.nom_EN ?? ''} (1)`,
  ],
  [
    'zombies forgot theirs',
    'html_sorts',
    { levels: { 3: 5 }, owns: [2407], record: { classe1_nbsorts_txt: '(4/2)' } },
    '',
  ],

  // Situations
  [
    'paragraphs with their headings',
    'html_txtCA',
    { record: { txtCA: 'Traps - +2 (dodge).' } },
    'Traps &ndash; +2 (dodge).',
  ],
  ['nothing about spells without spells', 'html_txtSorts', { record: { txtSorts: 'Range - 25 ft.' } }, ''],

  // Belongings
  [
    'a light load',
    'html_obj',
    { record: { charge_transportee: 1, poids_porte: 12.25, typ_armure_portee: 1 } },
    'Encumbrance Light Load (12.2 lbs, Medium Load 33.3 lbs), Light Armor',
  ],
  [
    'a medium load in medium armour slows once',
    'html_obj',
    { record: { charge_transportee: 2, poids_porte: 50, typ_armure_portee: 2 } },
    'Encumbrance Medium Load (50 lbs, Heavy Load 66.6 lbs), Medium Armor ; reduced speed',
  ],
  [
    'but not who is slow and steady',
    'html_obj',
    { owns: [4383], record: { charge_transportee: 2, poids_porte: 50, typ_armure_portee: 2 } },
    'Encumbrance Medium Load (50 lbs, Heavy Load 66.6 lbs), Medium Armor',
  ],
  [
    'training makes up for heavy armour from its second step on',
    'html_obj',
    { owns: [3383], record: { charge_transportee: 1, typ_armure_portee: 3 } },
    'Encumbrance Light Load (0 lbs, Medium Load 33.3 lbs), Heavy Armor',
  ],
  [
    'places in order, the stores by the names that they were given',
    'html_obj',
    {
      record: {
        Non_cencumbrance_opt: true,
        entrepot1: '58_1_-1/_-1/,',
        entrepot1_nom: 'Hut',
        ceinture: '58_2_-1/_-1/,',
        ceinture_pds: 8,
        bottes: '58_1_-1/_-1/,',
      },
    },
    'Belt (8 lbs) Longsword (x2)Boots (0 lbs) LongswordHut (0 lbs) Longsword',
  ],
  [
    'an ally without possessions',
    'html_obj',
    { ...ally, record: { charge_transportee: 1 } },
    'Encumbrance Light Load (0 lbs, Medium Load 33.3 lbs)Belongings -',
  ],
])('%s', (_, field, who, expected) => expect(shown(field, who)).toBe(expected));
