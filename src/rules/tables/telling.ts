import { getTextLangue } from '../../app/language';
import { convLongueur } from '../../text/units';
import { genClasLang } from '../../text/vocabulary';
import type { Context } from '../context';
import type { Variable } from './variables';
import { calcVarPou } from './variables';

/** What a text is written from: the power of a creature, and the language. */
export class Telling {
  constructor(
    readonly c: Context,
    readonly id: number,
    readonly language: string,
    /** The level that counts for the power, where one does. */
    readonly level = 0,
  ) {}

  at(level: number): Telling {
    return new Telling(this.c, this.id, this.language, level);
  }

  /** The number or text that belongs to the power. */
  get value(): Variable {
    return calcVarPou(this.c, this.id);
  }

  said(text: string): string {
    return getTextLangue(text, this.language);
  }

  /** "DC 15" */
  dc(value: number | string): string {
    return `${this.said('DC')} ${value}`;
  }

  /** "CL 5th" */
  casterLevel(level: number): string {
    return `${this.said('CL')} ${this.ordinal(level)}`;
  }

  length(feet: number): number {
    return convLongueur(feet, this.language);
  }

  ordinal(n: number): string {
    return genClasLang(n, this.language);
  }

  get perDay(): string {
    return this.language === 'francais' ? '/j' : '/d';
  }
}
