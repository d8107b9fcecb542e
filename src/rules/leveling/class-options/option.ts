import type { EventName } from '../../../platform/ui';
import type { Choice } from '../../texts/choices';
import type { NewLevel } from '../new-level';

/** What a field of the form holds; undefined where there was nothing to choose. */
export type Answer = string | number | undefined;
export type Answers = readonly Answer[];

export interface OptionChoice extends Choice<string | number> {
  /** The radio button has a name of its own. */
  itemId?: string;
}

/** What is offered. The level's record and the answers hold what was chosen further up on the form. */
export type Offer = (level: NewLevel, answers: Answers) => readonly OptionChoice[];

type Title = readonly string[] | ((answers: Answers) => readonly string[]);

/** One field of the form. It is shown as long as there is something to choose. */
export interface Question {
  /** Fields of one name belong together, in their order. */
  itemId: string;
  /** Words in English, each translated. What was answered before can change them. */
  title: Title;
  offer: Offer;
  /** A select where nothing is said. A text field takes what the player types. */
  look?: 'radio' | 'check' | 'text';
  /** The name of the box around radio buttons, or around selects that follow each other. */
  panel?: string;
  /** What a change raises, where it has a name of its own. */
  event?: EventName;
  /** Where the field begins, when that is not the first choice. */
  start?: (level: NewLevel) => Answer;
  /** The fields that begin anew when this one is changed, though their answers are still offered. */
  restarts?: readonly string[];
  /** A single choice is taken without asking. Radio buttons never ask for one. */
  skipsSingle?: true;
  /** What the choice does, as HTML. */
  about?: (answer: string | number, level: NewLevel) => string;
}

/**
 * A choice that a class level brings. The features that open it stand in the level's list until the choice takes their
 * place.
 */
export interface ClassOption {
  /** Any of these features opens it. */
  features?: readonly number[];
  /** What else opens it. */
  isOpen?: (level: NewLevel) => boolean;
  questions: readonly Question[];
  /** Writes the answers into the record. It is not called while there is nothing to choose from. */
  take: (level: NewLevel, answers: Answers) => void;
  /** Bonus feats stand in a box of their own. */
  isFeat?: true;
}

/** What some powers of a kind are chosen for. The first answer is the power, those to these questions follow. */
export interface Details {
  questions: readonly Question[];
  keep: ClassOption['take'];
}

/** A field of the form as it stands. */
export interface OptionField {
  question: Question;
  /** Words in English. */
  title: readonly string[];
  choices: readonly OptionChoice[];
  answer: Answer;
  isAsked: boolean;
}

type More = Omit<Question, 'itemId' | 'title' | 'offer'>;

export function ask(itemId: string, title: string | Title, offer: Offer, more: More = {}): Question {
  return { itemId, title: typeof title === 'string' ? [title] : title, offer, ...more };
}
