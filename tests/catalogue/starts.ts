/** Whether the form offers for a power the number that the sheet names for its feature. */

import type { Pouvoir } from '../../src/model/pouvoir';
import { contextOf } from '../../src/rules/character-context';
import type { Context } from '../../src/rules/context';
import { askedBy } from '../../src/rules/play/entries';
import { startingEntry } from '../../src/rules/play/starting-entry';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { entreParInfo } from '../../src/rules/tables/information-text';
import { calcVarPou } from '../../src/rules/tables/variables';
import { named } from './flaws';
import { twinOf } from './sheet';
import type { Survey } from './survey';

/** 4 in "(+4, 8/d)", "-4", "±4" and "max 4". Rolls, lengths and uses are no number to enter. */
function numberNamed(c: Context, { id }: Pouvoir): number | undefined {
  const text = entreParInfo(c, id) || String(calcVarPou(c, id));
  const found = /^[ (]*(?:\+|-|&plusmn;|max )(\d+)(?![\dd/]| ft)/.exec(text);
  return found ? Number(found[1]) : undefined;
}

/** "Bolster [Effect]" comes from Bolster. */
const sourceOf = ({ nom_EN }: Pouvoir) => nom_EN.replace(/ \[.*/, '');
const asksForLevel = ({ resume_EN }: Pouvoir) => /\bEnter\b.*\blevel\b/.test(resume_EN);

/** Of several features with the name, one has to name what is offered, or no number. */
export function otherStarts(survey: Survey, powers: readonly Pouvoir[]): string[] {
  const features = [...survey.holders].filter(([{ type }]) => type !== 'sort');
  return powers
    .filter((power) => power.type !== 'sort' && !asksForLevel(power))
    .flatMap((power) => {
      const sources = features.filter(([feature]) => sourceOf(feature) === sourceOf(power));
      const own = sources.filter(([feature]) => feature === power);
      const starts = (own.length > 0 ? own : sources).map(([feature, holder]) => {
        const perso = twinOf(holder);
        recalculate(perso, { everything: true });
        const c = contextOf(perso);
        const isAsked = askedBy(c, power).fields.includes('pougest_variable');
        return {
          offered: startingEntry(c, power).pougest_variable,
          told: isAsked ? numberNamed(c, feature) : undefined,
        };
      });
      if (starts.length === 0 || starts.some(({ offered, told }) => told === undefined || told === offered)) return [];
      return [`${named(power)}: ${starts[0].offered} for ${starts[0].told}`];
    });
}
