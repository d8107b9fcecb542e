/*
 * Builds the step where a first class is chosen, together with level, gold, favored classes and
 * archetypes. The class, favored class and archetype selects are created without options, while
 * class type, level and PC/NPC take theirs from the constants below. The checkbox for creation
 * beyond 1st level and the two selects that start hidden all raise checkLev1, so its handler must
 * cope with a change to any of the three. The two archetype rows come from one template but raise
 * different events, changeArch and changeArch2.
 */
import { t } from '../../app/screen-texts';
import { checkbox, columns, fieldset, row, screen, select, spinner } from '../../platform/ui';
import { creationStep } from '../parts/wizard-bars';
import './class-step.css';
import { range } from '../../text/sequences';

/**
 * The values are written out because they do not follow the position: Core has 0 at place 0, yet
 * NPC has 3 at place 2.
 */
const kinds = [
  { text: 'Core', value: 0 },
  { text: 'Base', value: 1 },
  { text: 'NPC', value: 3 },
];
/**
 * The value of a role is its place plus one, so PC is 1 and Heroic NPC is 3. A role inserted in
 * between would renumber those after it.
 */
const roles = ['PC', 'Basic NPC', 'Heroic NPC'];
/**
 * Starts at 2 because the select belongs to creation beyond 1st level. The text is a string, while
 * the value stays a number.
 */
const higherLevels = range(2, 20).map((value) => ({ text: String(value), value }));

/** A new character's first class, and what it starts with. */
export const crea5 = screen('crea5', () =>
  creationStep({ step: 5, title: t('Class') }, [
    fieldset({ title: t('Class') }, [
      columns([
        select({ itemId: 'crea5_classe', label: t('Name'), change: 'changeClasse' }),
        select({
          itemId: 'crea5_clasFil',
          label: t('Class Type'),
          change: 'changeClasseFilter',
          options: kinds.map(({ text, value }) => ({ text: t(text), value })),
        }),
      ]),
      checkbox({ itemId: 'crea5_condCheck', label: t('Check Requirements'), change: 'checkCondCla' }),
      checkbox({ itemId: 'crea5_niv1', label: t('Creation Beyond 1st Level'), change: 'checkLev1' }),
      columns([
        select({
          itemId: 'crea5_levelPlus',
          label: t('Level'),
          change: 'checkLev1',
          options: higherLevels,
          hidden: true,
        }),
        select({
          itemId: 'crea5_NPC',
          label: t('PC/NPC'),
          change: 'checkLev1',
          options: roles.map((role, place) => ({ text: t(role), value: place + 1 })),
          hidden: true,
        }),
      ]),
      columns([
        spinner({ itemId: 'crea5_spiGold', label: t('Gold'), step: 10, min: 0, max: 1000 }),
        checkbox({ itemId: 'crea5_goldAverage', label: t('Average'), change: 'checkAverageGold' }),
      ]),
    ]),
    fieldset({ itemId: 'crea5_classePredForm', title: t('Favored Class(es)') }, [
      select({ itemId: 'crea5_classePred1', label: `${t('Name')} #1` }),
      select({ itemId: 'crea5_classePred2', label: `${t('Name')} #2`, hidden: true }),
    ]),
    fieldset(
      {
        itemId: 'crea5_archForm',
        title: t('Archetype(s)'),
        instructions: t('Check the archetype(s) of your character, if any.'),
      },
      [1, 2].map((place) =>
        row({ itemId: `archetype${place}` }, [
          checkbox({ itemId: `crea5_arch${place}check`, name: `${t('Name')} #${place}` }),
          select({
            itemId: `crea5_arch${place}`,
            label: `${t('Name')} #${place}`,
            change: place === 1 ? 'changeArch' : 'changeArch2',
          }),
        ]),
      ),
    ),
  ]),
);
