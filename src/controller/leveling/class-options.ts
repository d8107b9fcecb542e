/*
 * Runs the wizard step in which a class asks its questions. The rules build a form for the level,
 * show puts it on the screen, and each change reads all answers back, has the form built anew and
 * shows it again. The last form shown is kept in shownForm, against which the next change is
 * compared. Questions and controls are matched by position among those of the same name, so both
 * must keep the same order.
 */
import { Box, Field, type Handlers, HtmlPanel, quietly, type Screen, Select } from '../../platform/ui';
import { classOptions } from '../../rules/leveling/class-options';
import { aboutFeats, aboutField } from '../../rules/leveling/class-options/about';
import {
  asksPlayer,
  changedAnswers,
  type Given,
  type OpenOption,
  openOptions,
  optionForm,
  takeOptions,
} from '../../rules/leveling/class-options/form';
import type { Answer, OptionField, Question } from '../../rules/leveling/class-options/option';
import { type NewLevel, newLevel } from '../../rules/leveling/new-level';
import { aboutOf, boxOf, describedBy, leveling3, radiosOf, titleOf } from '../../view/leveling/class-options';
import type { Step } from './step';

/**
 * Questions without an event of their own share changeOption. Repeated names do no harm, as
 * Object.fromEntries keeps one entry for each.
 */
const events = classOptions.flatMap(({ questions }) => questions.map(({ event }) => event ?? 'changeOption'));

/** Every choice can change what the others offer. */
export const classOptionRoutes: Handlers = {
  ...Object.fromEntries(events.map((event) => [event, onChangeOption])),
  tapChoice: onTapChoice,
};

/** What a class asks at a level: domains, bloodlines, talents, bonus feats. */
export const classOptionsStep: Step = {
  isNeeded: asksPlayer,
  // Though the player is asked nothing, the options are still taken, just without answers.
  passOver: (level) => {
    takeOptions(level);
  },
  open(level) {
    const form = optionForm(level);
    const screen = leveling3.create(form);
    show(screen, form, level);
    return screen;
  },
  finish(level, screen) {
    takeOptions(level, answersOn(screen, level));
    return true;
  },
};

/**
 * Replaced at each show. A change needs it to tell the new answers from those the form was built
 * with.
 */
let shownForm: readonly OpenOption[] = [];

function onChangeOption(screen: Screen): void {
  const level = newLevel();
  show(screen, optionForm(level, changedAnswers(shownForm, answersOn(screen, level))), level);
}

function onTapChoice(screen: Screen, choice: string, description: HtmlPanel): void {
  // Descriptions and selects share their order: a tap in the second description of a name sets the
  // second select that belongs to it.
  const place = screen.all(description.itemId).indexOf(description);
  screen.all(describedBy(description.itemId), Select)[place].value = choice;
}

/** The controls of each question. Those of one name stand in the order of their questions. */
function controlsOf(screen: Screen, questions: readonly Question[]) {
  return questions.map((question, place) => {
    const { itemId } = question;
    // Counts the earlier questions of the same name. For the names a, b, a the third question gets
    // 1, and so the second control called a.
    const same = questions.slice(0, place).filter((earlier) => earlier.itemId === itemId).length;
    return {
      control: screen.all(itemId, Field).at(same),
      about: screen.all(aboutOf(itemId), HtmlPanel).at(same),
    };
  });
}

function answersOn(screen: Screen, level: NewLevel): Given {
  const questions = openOptions(level).flatMap((option) => option.questions);
  const answerOf = (control: Field | undefined): Answer =>
    typeof control?.value === 'boolean' ? Number(control.value) : control?.value;
  // A checkbox answers 1 or 0, other controls their own value, and a question without a control
  // undefined.
  return new Map(controlsOf(screen, questions).map(({ control }, place) => [questions[place], answerOf(control)]));
}

function show(screen: Screen, form: readonly OpenOption[], level: NewLevel): void {
  shownForm = form;
  const fields = form.flatMap((option) => option.fields);
  const controls = controlsOf(
    screen,
    fields.map(({ question }) => question),
  );
  // True when exactly one question without a special look is asked; aboutField is told so.
  const isAlone = fields.filter(({ question, isAsked }) => isAsked && !question.look).length === 1;
  quietly(screen, () => {
    for (const [place, field] of fields.entries()) {
      const { control, about } = controls[place];
      if (field.question.look === 'radio') showRadios(screen, field);
      else if (control) showField(control, field);
      if (about) about.html = field.isAsked ? aboutField(field, level, isAlone) : '';
    }
  });
  // Several fields can share a box, so it is hidden only when none of them is asked.
  for (const box of new Set(fields.map(boxOf))) {
    if (box) screen.get(box).hidden = !fields.some((field) => field.isAsked && boxOf(field) === box);
  }
  const isAsked = (isFeat: boolean) =>
    form.some((open) => (open.option.isFeat ?? false) === isFeat && open.fields.some((field) => field.isAsked));
  screen.get('lev3_options').hidden = !isAsked(false);
  screen.get('Lev3_donLisSupCont').hidden = !isAsked(true);
  screen.get('Lev3_donLis3', HtmlPanel).html = aboutFeats(level);
}

function showField(control: Field, field: OptionField): void {
  control.hidden = !field.isAsked;
  control.label = titleOf(field);
  // The choices go in before the answer, so that it is set against the new list and not the old
  // one.
  if (control instanceof Select) control.setOptions(field.choices);
  control.value = field.answer;
}

/** Radio buttons come and go together. */
function showRadios(screen: Screen, field: OptionField): void {
  const box = screen.get(field.question.panel ?? '', Box);
  if (box.children.length !== field.choices.length) box.replace(...radiosOf(field));
  box.hidden = !field.isAsked;
}
