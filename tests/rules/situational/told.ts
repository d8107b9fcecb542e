import { describe, expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import '../../../src/rules';
import type { Context } from '../../../src/rules/context';
import { ruledText, type Section } from '../../../src/rules/situational/table';
import { Pouvoirs } from '../../../src/store/powers';
import type { Bilingual, Language } from '../../../src/text/language';
import { creature, type Who } from '../creature';

/** What a power tells about a creature in a section of the sheet, in both languages. */
export function toldAbout(c: Context, section: Section, id: number): Bilingual {
  const power = Pouvoirs.getById(id) ?? new Pouvoir({ id, numId: id, variable_a_entrer: 'var' });
  const inLanguage = (langue: Language) => {
    c.master.langue = langue;
    return ruledText(c, section, power);
  };
  return [inLanguage('english'), inLanguage('francais')];
}

export const told = (section: Section, id: number, who: Who): Bilingual => toldAbout(creature(who), section, id);

/** What a power tells about a creature: the English text, and the French one where it is worth a look. */
export type Case = [rule: string, power: number, who: Who, english: string, french?: string];

export function cases(name: string, section: Section, rows: Case[]): void {
  describe(name, () => {
    it.each(rows)('%s', (_, power, who, english, french) => {
      const texts = told(section, power, who);
      expect(texts).toEqual([english, french ?? texts[1]]);
    });
  });
}
