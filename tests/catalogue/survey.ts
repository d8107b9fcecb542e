import type { AlliesPer } from '../../src/model/allies-per';
import { Perso } from '../../src/model/perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import type { Question } from '../../src/rules/leveling/class-options/option';
import type { Asked } from './answers';
import { hasUses, heldBy, oddFigures, withoutDomainLevel } from './flaws';
import { type Sheet, sheetsOf, twinOf } from './sheet';

/** "Judgment [Justice]" and "Ki Pool (speed)" are switches of the features Judgment and Ki Pool. */
export const featureOf = ({ nom_EN }: Pouvoir) => nom_EN.replace(/( [IV]+)? [([].*/, '');

/** What the sheets have shown that were looked at. */
export class Survey {
  /** Powers that somebody has had or had in effect. */
  readonly held = new Set<number>();
  /** The names of the features that levels have brought. */
  readonly met = new Set<string>();
  /** The names of those among them that were chosen. */
  readonly chosen = new Set<string>();
  /** Powers that had a use on some sheet. */
  readonly usable = new Set<number>();
  /** Powers that the step of class options has offered, each with a class. */
  readonly offered = new Map<number, number>();
  /** Each with the first sheet that showed it. */
  readonly oddFigures = new Map<string, string>();
  readonly withoutDomainLevel = new Set<string>();
  /** The questions of class options, each as it first had several answers. */
  readonly asked = new Map<Question, Asked>();
  /** Characters at the end of their careers. */
  readonly veterans: Perso[] = [];
  /** The character of the highest level that had a power. */
  readonly holders = new Map<Pouvoir, Perso>();

  note(text: string, name: string): void {
    for (const figure of oddFigures(text)) if (!this.oddFigures.has(figure)) this.oddFigures.set(figure, name);
  }

  look(sheet: Sheet): void {
    const { c, text, name } = sheet;
    const holder = c.character && Perso.copy(c.character);
    for (const power of heldBy(c)) {
      this.held.add(power.id);
      if (power.utilisations_quotidiennes && hasUses(c, power)) this.usable.add(power.id);
      const { niveau = 0 } = this.holders.get(power) ?? {};
      if (holder && holder.niveau >= niveau && c.owns(power.id)) this.holders.set(power, holder);
    }
    this.note(text, name);
    for (const power of withoutDomainLevel(sheet)) this.withoutDomainLevel.add(power);
  }

  /** At the character that is in use, and at its allies. */
  lookAt(perso: Perso): void {
    for (const sheet of sheetsOf(perso)) this.look(sheet);
  }

  /** In both languages. */
  read(perso: Perso, allies: Partial<AlliesPer> = {}): void {
    for (const langue of ['francais', 'english'] as const) this.lookAt(twinOf(perso, { langue }, allies));
  }
}
