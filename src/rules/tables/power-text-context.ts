import { bilingual, type Language } from '../../text/language';
import type { Context } from '../context';
import { Wording } from '../wording';
import { calcVarPou, type Variable } from './variables';

/** What the text after a power's name is written from: the power of a creature, and the language. Rows call it `t`. */
export class PowerTextContext extends Wording {
  constructor(
    readonly c: Context,
    readonly id: number,
    langue: Language,
    /** The level that counts for the power, where one does. */
    readonly level = 0,
  ) {
    super({ langue });
  }

  at(level: number): PowerTextContext {
    return new PowerTextContext(this.c, this.id, this.language, level);
  }

  /** The number or text that belongs to the power. */
  get value(): Variable {
    return calcVarPou(this.c, this.id);
  }

  get perDay(): string {
    return bilingual(['/d', '/j'], this.language);
  }
}
