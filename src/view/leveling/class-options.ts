/*
 * Turns open class options into a screen with two fieldsets, one for plain options and one for
 * feats. The fields of an option pass through lines, which gathers neighbours of one box, then
 * paired, which sets adjacent selects in columns, then line, which builds the control that the
 * question's look asks for. A select also gets a panel below it, and aboutOf and describedBy
 * translate between the two ids.
 */
import { t } from '../../app/screen-texts';
import {
  type Control,
  checkbox,
  columns,
  fieldset,
  htmlPanel,
  radio,
  screen,
  select,
  stack,
  textField,
} from '../../platform/ui';
import type { OpenOption } from '../../rules/leveling/class-options/form';
import { levelStep } from '../parts/wizard-bars';
import './class-options.css';
import type { OptionField } from '../../rules/leveling/class-options/option';

export const titleOf = ({ title }: OptionField): string => title.map(t).join(' ');

/**
 * This pair departs from the _about naming, so both functions below test for it first.
 */
const feat = { select: 'Lev3_donLis1', about: 'Lev3_resumeDons' };

/** What a choice does stands below it, in a panel of this name. */
export const aboutOf = (itemId: string): string => (itemId === feat.select ? feat.about : `${itemId}_about`);
/**
 * Undoes aboutOf: abc_about gives abc. The ending is cut off unchecked, so pass only names that
 * aboutOf made.
 */
export const describedBy = (panel: string): string =>
  panel === feat.about ? feat.select : panel.slice(0, -'_about'.length);

const COMMON_EVENT = 'changeOption';

/**
 * The first radio bears the question's own itemId in place of its choice's, so that id leads to
 * the first choice.
 */
export const radiosOf = ({ question, choices, answer }: OptionField): Control[] =>
  choices.map((choice, place) =>
    radio({
      itemId: place === 0 ? question.itemId : choice.itemId,
      group: question.itemId,
      label: choice.text,
      value: choice.value,
      checked: choice.value === answer,
      check: question.event ?? COMMON_EVENT,
    }),
  );

function line(field: OptionField): Control {
  const { itemId, look, panel, event = COMMON_EVENT } = field.question;
  const label = titleOf(field);
  switch (look) {
    case 'radio':
      return fieldset({ itemId: panel, title: label }, radiosOf(field));
    case 'check':
      return checkbox({ itemId, label, change: event });
    case 'text':
      return textField({ itemId, label });
    default:
      return stack([
        select({ itemId, label, change: event }),
        htmlPanel({ itemId: aboutOf(itemId), page: 'about', taps: { choice: 'tapChoice' } }),
      ]);
  }
}

const isSelect = ({ question }: OptionField) => question.look === undefined;

/** Selects that follow each other stand in pairs. */
function paired(fields: readonly OptionField[]): Control[] {
  const [first, second] = fields;
  if (!first) return [];
  // Three selects in a row give one pair and a single.
  const isPair = second !== undefined && isSelect(first) && isSelect(second);
  return [isPair ? columns([line(first), line(second)]) : line(first), ...paired(fields.slice(isPair ? 2 : 1))];
}

/** The box that a select stands in, where it names one. */
export const boxOf = (field: OptionField): string | undefined => (isSelect(field) ? field.question.panel : undefined);

function lines(fields: readonly OptionField[]): Control[] {
  if (fields.length === 0) return [];
  const itemId = boxOf(fields[0]);
  // Never 0, as the first field matches its own box, so each call uses up at least one field.
  // Boxes a, a, b give 2: two fields share a, and the rest recurse.
  const next = fields.findIndex((field) => boxOf(field) !== itemId);
  const together = next < 0 ? fields : fields.slice(0, next);
  return [
    ...(itemId ? [stack({ itemId }, paired(together))] : paired(together)),
    ...lines(fields.slice(together.length)),
  ];
}

/** What a class asks at a level. */
export const leveling3 = screen('leveling3', (form: readonly OpenOption[]) => {
  // Calls lines once per option, so fields of two options never share a box or a pair. A missing
  // isFeat counts as false.
  const linesThat = (isFeat: boolean) =>
    form.filter(({ option }) => (option.isFeat ?? false) === isFeat).flatMap(({ fields }) => lines(fields));
  return levelStep({ title: t('Class Options'), next: 'valLev3', back: 'Lev3Back' }, [
    fieldset({ itemId: 'lev3_options', title: t('Options') }, linesThat(false)),
    fieldset(
      {
        itemId: 'Lev3_donLisSupCont',
        title: t('Feats'),
        instructions: t('Select your bonus feat prior to click next'),
      },
      [...linesThat(true), htmlPanel({ itemId: 'Lev3_donLis3', page: 'about' })],
    ),
  ]);
});
