/*
 * Lays out the editing screen of a growing creature as a tree of controls. One Shown value goes
 * into companiform, which hands it or parts of it to a builder for each of the four stacked
 * sections; only the abilities stack starts visible, matching the button that is pressed at first.
 * The controls carry event names instead of handlers, and the lists of powers start without rows,
 * so the code here describes the screen and holds no state of its own. The kind decides the shape:
 * an eidolon gets forms, evolutions and class skill checks where the others get a creature picker,
 * archetypes and tricks.
 */
import { inLetters, t } from '../../app/screen-texts';
import type { ArchetypeAni } from '../../model/archetype';
import type { Competence } from '../../model/competence';
import { sizes } from '../../model/ids/sizes';
import type { MonstreB } from '../../model/monstre-b';
import type { Pouvoir } from '../../model/pouvoir';
import { abilities } from '../../model/tables/abilities';
import { noRows } from '../../platform/store';
import {
  type Box,
  button,
  type Control,
  checkbox,
  type EventName,
  fieldset,
  figure,
  list,
  row,
  screen,
  searchField,
  segmented,
  select,
  spacer,
  spinner,
  stack,
  textField,
  toolbar,
} from '../../platform/ui';
import type { GrowingKind } from '../../rules/creatures/progression';
import { labelOf } from '../../rules/texts/names';
import { EidolonModeles, EidolonProfils } from '../../store/eidolons';
import { type Language, languageSuffix } from '../../text/language';
import './companion.css';
import { panes } from '../parts/panes';
import { addsPowers } from '../parts/power-row';
import { evolutionsSection } from './evolutions';

/** The sections, by the values of their buttons. */
export const sections = { abilities: 1, feats: 2, tricks: 3, skills: 4 } as const;

const sectionButtons = [
  { value: sections.abilities, itemId: 'compAni_segButAbi' },
  { value: sections.feats, itemId: 'compAni_segButFea' },
  { value: sections.tricks, itemId: 'compAni_segButTri' },
  { value: sections.skills, itemId: 'compAni_segButCom' },
];

/**
 * Keyed by the values of the section buttons, so that a value leads to its stack: 3 gives
 * 'compAni_tricks'. The same ids are written out again in companiform, and both places must change
 * together.
 */
export const sectionIds = {
  [sections.abilities]: 'compAni_base',
  [sections.feats]: 'compAni_dons',
  [sections.tricks]: 'compAni_tricks',
  [sections.skills]: 'compAni_competences',
};

/**
 * The order must be that of the abilities table, because increases() picks the id by the place of
 * the ability: place 0 gets 'compAni_force'. Reordering one of the two alone would put an
 * ability's name on the spinner of another.
 */
export const scoreIds = ['force', 'dext', 'constit', 'inte', 'sagesse', 'charisme'].map((name) => `compAni_${name}`);

/**
 * Kept untranslated and passed through t() when the screen is built, since this table is made
 * once, as the module loads.
 */
const titles = { compAni: 'Animal Companion', destrier: 'Mount', eidolon: 'Eidolon' };

export interface Shown {
  kind: GrowingKind;
  language: Language;
  /**
   * Shown in the label of the hit points and used for nothing else here.
   */
  hitDice: number;
  creatures: readonly MonstreB[];
  /**
   * May be empty; the archetype line is then built hidden.
   */
  archetypes: readonly ArchetypeAni[];
  /**
   * Each one gets its own line as the screen is built, unlike the feats and tricks, whose lists
   * start empty.
   */
  skills: readonly Competence[];
  /** The most aspect points that a summoner can take from its eidolon; 0 for none. */
  aspectPoints: number;
  /** Behind the name of a feat that the creature has. */
  noteOf: (feat: Pouvoir) => string;
}

/** An animal companion, a mount or an eidolon: what it is, and what its master has taught it. */
export const companiform = screen('companiform', (shown: Shown) => [
  toolbar({ itemId: 'compAni_ttb', title: t(titles[shown.kind]) }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backCompAni' }),
    spacer(),
    button({ text: t('Validate'), look: 'action', tap: 'valButtonTap' }),
  ]),
  segmented({
    itemId: 'compAni_segButt',
    strip: true,
    value: sections.abilities,
    press: 'pressType',
    buttons: sectionButtons,
  }),
  stack({ itemId: 'compAni_base', fill: true }, [basics(shown), increases()]),
  stack({ itemId: 'compAni_dons', fill: true, hidden: true }, [feats(shown)]),
  stack({ itemId: 'compAni_tricks', fill: true, hidden: true }, [
    shown.kind === 'eidolon' ? evolutionsSection(shown.aspectPoints) : tricks(shown.language),
  ]),
  stack({ itemId: 'compAni_competences', fill: true, hidden: true }, [skills(shown)]),
]);

// What it is

/** A list to choose from, with a search for those who know the name. */
export function creaturePicker(itemId: string, creatures: readonly MonstreB[], language: Language): Control {
  // The row's id is derived from the picker's, 'compAni_type' giving 'compAni_type_row', so
  // pickers with different ids do not clash. The search event is the same for every picker.
  return row({ itemId: `${itemId}_row` }, [
    select({
      itemId,
      label: 'Type',
      placeholder: t('Choose'),
      options: creatures.map((creature) => ({ text: labelOf(creature, language), value: creature.id })),
    }),
    button({ icon: 'search', name: t('Search'), tap: 'searchCreature' }),
  ]);
}

/** Where none is written, there is nothing to choose. */
export function archetypePicker(prefix: string, archetypes: readonly ArchetypeAni[], language: Language): Control {
  const options = archetypes.map((archetype) => ({ text: labelOf(archetype, language), value: archetype.id }));
  // Hidden rather than left out, so the checkbox and the select exist under their ids even without
  // archetypes.
  return row({ itemId: `${prefix}_archetypeLine`, hidden: options.length === 0 }, [
    checkbox({ itemId: `${prefix}_boolArchetype`, name: t('Archetype') }),
    select({ itemId: `${prefix}_archetype`, label: t('Archetype'), options }),
  ]);
}

function basics({ archetypes, creatures, hitDice, kind, language }: Shown): Control {
  // With 3 hit dice the label ends in "(3d10)" for an eidolon and "(3d8)" for the other kinds. The
  // minimum has to stay 0, as that is the entry that asks for the average.
  const hitPoints = spinner({
    itemId: 'compAni_PV',
    label: `${t('HP')} (${hitDice}${kind === 'eidolon' ? 'd10' : 'd8'})`,
    min: 0,
  });
  const ofKind =
    kind === 'eidolon'
      ? eidolonForms(language)
      : [creaturePicker('compAni_type', creatures, language), archetypePicker('compAni', archetypes, language)];
  return fieldset(
    {
      title: t('Basics'),
      instructions: inLetters(t('Leave &#147;0&#148; as HP to have the average amount')),
    },
    [textField({ itemId: 'compAni_nom', label: t('Name') }), ...ofKind, hitPoints],
  );
}

/**
 * Whether the model select is hidden is decided once, from the size of EidolonModeles at the
 * moment of building, so that store has to be filled before the screen is made.
 */
function eidolonForms(language: Language): Control[] {
  // Shared by the selects of models and of base forms: the parameter takes whatever labelOf
  // accepts, so one function names the rows of both stores.
  const named = { text: (entry: Parameters<typeof labelOf>[0]) => labelOf(entry, language), value: 'id' as const };
  return [
    select({
      itemId: 'compAni_eidModele',
      label: t('Model'),
      options: { rows: EidolonModeles, ...named },
      hidden: EidolonModeles.size === 0,
      change: 'changeModele',
    }),
    select({
      itemId: 'compAni_eidType',
      label: t('Base Form'),
      options: { rows: EidolonProfils, ...named },
      change: 'changeProfil',
    }),
    select({
      itemId: 'compAni_eidSize',
      label: t('Size'),
      options: [
        { text: t('S'), value: sizes.small },
        { text: 'M', value: sizes.medium },
      ],
      change: 'changeSizeEid',
    }),
  ];
}

/**
 * A function and not a constant, so that t() runs when the screen is built and not when the module
 * loads.
 */
const increases = (): Control =>
  fieldset(
    { itemId: 'compAni_abilities', title: t('Ability Score Increase') },
    abilities.map(({ name }, place) =>
      spinner({ itemId: scoreIds[place], label: t(name), min: 0, max: 4, change: 'changeCarac' }),
    ),
  );

// What it was taught

const powerLists = (language: Language) => ({
  rows: noRows,
  // The suffix of the language completes the name of the field that is read, as in nom_EN.
  row: (power: Pouvoir) => power[`nom_${languageSuffix(language)}`],
});
const removes = () => ({ discloseIcon: 'minus', discloseName: t('Remove') });

function feats({ language, noteOf }: Shown): Control {
  const powers = powerLists(language);
  return panes([
    {
      title: t('Feats'),
      content: [
        searchField({ itemId: 'compAni_donSearch', change: 'donsAni' }),
        checkbox({ itemId: 'compAni_aniDons', label: t('Animal Feats Only'), change: 'donsAni' }),
        list<Pouvoir>({
          ...powers,
          ...addsPowers(),
          itemId: 'compAni_donsli1',
          // Grouped by the first letter of the nomCS field, not of the name that the row shows. An
          // empty text has '' as its first character, which falls through to 'Z', so such a feat
          // still has a heading.
          group: (feat) => feat[`nomCS_${languageSuffix(language)}`].charAt(0).toUpperCase() || 'Z',
          indexBar: true,
          empty: t('No Data found.'),
          select: 'selectDon',
          disclose: 'donDisclose',
        }),
        stack({ itemId: 'compAni_donsliCont2', hidden: true }, [
          button({ itemId: 'compAni_famille', icon: 'back', look: 'back', tap: 'closeFamily' }),
          list<Pouvoir>({ ...powers, ...addsPowers(), itemId: 'compAni_donsli2', disclose: 'donDisclose2' }),
        ]),
      ],
    },
    {
      title: t('Chosen Feats'),
      content: [
        list<Pouvoir>({
          ...powers,
          ...removes(),
          itemId: 'compAni_donsli3',
          // Has to stand after the spread of powers, whose own row function it replaces; placed
          // before it, the notes would be lost.
          row: (feat) => powers.row(feat) + noteOf(feat),
          empty: t('No Data found.'),
          disclose: 'donAniDisDel',
        }),
      ],
    },
  ]);
}

/** Those that the animal knows stand above those that it can still learn. */
function tricks(language: Language): Control {
  const powers = powerLists(language);
  // Each pair is the id of a list and the event of its rows' icon: the known tricks get the minus
  // icon of removes(), the available ones what addsPowers() gives.
  const learning = (title: string, known: [string, EventName], available: [string, EventName]) => ({
    title: t(title),
    content: [
      list<Pouvoir>({ ...powers, ...removes(), itemId: known[0], empty: t('No Data found.'), disclose: known[1] }),
      list<Pouvoir>({
        ...powers,
        ...addsPowers(),
        itemId: available[0],
        // The same heading for every row, which puts the whole list under one "Add".
        group: () => t('Add'),
        empty: t('No Data found.'),
        disclose: available[1],
      }),
    ],
  });
  return panes([
    learning('Normal Training', ['compAni_toursli2', 'tourDisclose2'], ['compAni_toursli1', 'tourDisclose']),
    learning('Bonus Tricks', ['compAni_tourssupli2', 'tourDisclose4'], ['compAni_tourssupli1', 'tourDisclose3']),
  ]);
}

function skills({ kind, language, skills: all }: Shown): Control {
  const ofEidolon = kind === 'eidolon';
  // Every line uses the same item ids, so an id does not tell one skill from another; the lines
  // stand in the order of the skills passed in.
  const ranks = (skill: Competence): Box | Control => {
    const line = spinner({ itemId: 'compAni_compSpi', label: labelOf(skill, language), min: 0, change: 'changeComp' });
    if (!ofEidolon) return line;
    // The checkbox borrows the spinner's label, so its name says which skill it belongs to: "Class
    // Skill, " and then the skill.
    return row({ itemId: 'compAni_compLine' }, [
      checkbox({ itemId: 'compAni_compCheck', name: `${t('Class Skill')}, ${line.label}`, change: 'checkComp' }),
      line,
    ]);
  };
  // The search field and the checkbox below raise the same 'compAni' event. The checkbox starts
  // ticked, yet a line is built for every skill, so nothing is filtered at this point.
  return stack([
    ...(ofEidolon
      ? [
          searchField({ itemId: 'compAni_compSearch', change: 'compAni' }),
          fieldset({ instructions: t('Check the 4 class skills of the eidolon') }, [
            figure({ itemId: 'compAni_compCheckNum', label: t('Class Skills') }),
          ]),
        ]
      : []),
    fieldset({ itemId: 'compAni_skills', title: t('Skills') }, [
      checkbox({ itemId: 'compAni_aniComp', label: t('Animal Skills Only'), value: true, change: 'compAni' }),
      ...all.map(ranks),
    ]),
  ]);
}
