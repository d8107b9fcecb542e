/*
 * Builds the screen that asks which class gains a level and how its hit points are found. The
 * classes passed in become radios valued by slot, followed by a fixed Other with the value 6, so a
 * slot of 6 would repeat its itemId. The block for a new class and, inside it, the archetype form
 * both start hidden, and the hit point spinner starts disabled with a range of 1 to 12.
 */
import { t } from '../../app/screen-texts';
import { checkbox, columns, fieldset, radio, row, screen, select, spinner, stack } from '../../platform/ui';
import '../creation/class-step.css';
import { levelStep } from '../parts/wizard-bars';

/**
 * Place 1 gives archetype1, lev2_arch1check and lev2_arch1. The event names don't follow that
 * pattern, as the first has no number, hence the choice below.
 */
const archetype = (place: 1 | 2) =>
  row({ itemId: `archetype${place}` }, [
    checkbox({ itemId: `lev2_arch${place}check`, name: `${t('Name')} #${place}` }),
    select({
      itemId: `lev2_arch${place}`,
      label: `${t('Name')} #${place}`,
      change: place === 1 ? 'changeArch' : 'changeArch2',
    }),
  ]);

/**
 * The value is the position in the list, 0 for Core up to 4 for Any, so a new order changes the
 * numbers. Being a function, it translates on each call and not once at load.
 */
const kinds = () => ['Core', 'Base', 'Prestige', 'NPC', 'Any'].map((kind, value) => ({ text: t(kind), value }));

/** The class that gains a level, and its hit points. */
export const leveling2 = screen('leveling2', (classes: readonly { slot: number; name: string }[]) =>
  levelStep({ title: t('Class'), next: 'valLev2' }, [
    fieldset({ title: t('Class'), instructions: t('Pick the class your character is going to take a level in.') }, [
      ...classes.map(({ slot, name }) =>
        radio({ itemId: `lev2_classe${slot}`, group: 'classe', label: name, value: slot, check: 'checkClasse' }),
      ),
      radio({ itemId: 'lev2_classe6', group: 'classe', label: t('Other'), value: 6, check: 'checkClasse' }),
    ]),
    stack({ itemId: 'lev2_classesArch', hidden: true }, [
      fieldset({ title: t('New Class') }, [
        columns([
          select({ itemId: 'lev2_classe', label: t('New Class'), change: 'changeClasse' }),
          select({ itemId: 'lev2_clasFil', label: t('Class Type'), change: 'changeClasseFilter', options: kinds() }),
        ]),
        checkbox({ itemId: 'lev2_condCheck', label: t('Check Requirements'), change: 'checkCondCla' }),
      ]),
      fieldset(
        {
          itemId: 'lev2_archForm',
          title: t('Archetype(s)'),
          instructions: t('Check the archetype(s) of your character, if any.'),
          hidden: true,
        },
        [archetype(1), archetype(2)],
      ),
    ]),
    fieldset({ title: t('HP'), instructions: t('Choose the method you use to calculate hit points.') }, [
      ...['Normal', t('Average'), t('Define')].map((label, place) =>
        radio({ itemId: `lev2_pv${place + 1}`, group: 'pv', label, value: place + 1, check: 'checkPV' }),
      ),
      spinner({ itemId: 'lev2_pvfin', label: t('HP'), min: 1, max: 12, disabled: true }),
    ]),
  ]),
);
