/** What can be wrong on one sheet. */

import { powerFiles } from '../../src/data/powers';
import type { Domaine } from '../../src/model/domaine';
import type { Flaw, Pouvoir } from '../../src/model/pouvoir';
import type { Context } from '../../src/rules/context';
import { powersIn } from '../../src/rules/powers-in';
import { ruledText, type Section } from '../../src/rules/situational/table';
import { bonusValue, ruledFields } from '../../src/rules/tables/bonuses';
import { idTables } from '../../src/rules/tables/id-table';
import { entreParInfo } from '../../src/rules/tables/information-text';
import { calcVarPou } from '../../src/rules/tables/variables';
import { Domaines } from '../../src/store/domains';
import type { Sheet } from './sheet';

export const named = ({ id, nom_EN }: Pick<Pouvoir, 'id' | 'nom_EN'>) => `${id} ${nom_EN}`;

/** The powers whose rows say why a flaw is none. */
export const excusedFrom = (flaw: Flaw) =>
  new Set(powerFiles.flat().flatMap(({ id, excused }) => (excused?.[flaw] ? id : [])));

/** The powers with a row in a table of rules. */
export const ruledPowers = () => new Set(idTables.flatMap((table) => table.ids()));

export const heldBy = ({ record }: Context): Pouvoir[] => powersIn(record.pouvoirs_du_perso + record.pouvoirs_actifs);

// Uses

/** A number of its own, or spells that have theirs. */
export const hasUses = (c: Context, { id }: Pouvoir): boolean =>
  Number(calcVarPou(c, id)) > 0 || /\/\/\/[1-9]/.test(c.bonusRecords.get(id)?.pou_mag ?? '');

// Levels of domains

const pathFields = ['domaine_pre1', 'domaine_pre2', 'domaine_dru', 'domaine_inq', 'mystere_ora', 'lignage'] as const;
const sections: readonly Section[] = ['txtJS', 'txtCA', 'txtComp', 'txtComb', 'txtRes', 'txtMan', 'txtSorts'];

function figuresOf(c: Context, power: Pouvoir): string {
  return [
    calcVarPou(c, power.id),
    entreParInfo(c, power.id),
    ...ruledFields(power.id).map((field) => bonusValue(field, power.id, c, '')),
    ...sections.map((section) => ruledText(c, section, power)),
  ].join();
}

/** Whether the power would have other figures if its record named the domain or bloodline that gives it. */
function readsAnotherLevel(c: Context, power: Pouvoir, path: Domaine): boolean {
  const { domaine, lignage } = power;
  const own = figuresOf(c, power);
  Object.assign(power, path.domaine === 'lignage' ? { lignage: `${path.id},` } : { domaine: path.id });
  const ofPath = figuresOf(c, power);
  Object.assign(power, { domaine, lignage });
  return own !== ofPath;
}

export function withoutDomainLevel({ c }: Sheet): string[] {
  return pathFields
    .flatMap((field) => Domaines.getById(Number(c.record[field])) ?? [])
    .flatMap((path) =>
      powersIn([path.pou1, path.pou2, path.pou3, path.pou4, path.pou5, path.revelations_mys].join(''))
        .filter((power) => c.owns(power.id) && readsAnotherLevel(c, power, path))
        .map((power) => `${named(power)} of ${named(path)}`),
    );
}

// Figures

const zero = String.raw`(?<![\d.,+])(?:0|-\d+)`;

const absurd = new RegExp(
  [
    String.raw`NaN|undefined|Infinity|\bnull\b|\[object`,
    // "0/d", "-1/day", "0 rd", "0 hr/d", "0d6"
    String.raw`${zero} ?(?:/(?:d|j|day|jour|week|semaine)\b|(?:rds?|rounds?|min|hr|h)\b|d\d)`,
    // A caster level below 1, a DC below 5
    String.raw`\b(?:CL|NLS) (?:0|-\d)|\b(?:DC|DD) (?:-\d|[0-4]\b)`,
    // Brackets with nothing in them, or with a place left empty
    String.raw`[(\[] *[)\],;]|[,;] *[)\]]|, ,|\(0\)| - *\)`,
    // A frequency with no spell behind it
    '— *(?:,|$)',
  ].join('|'),
  'gm',
);

/** Each with some words around it. */
export function oddFigures(text: string): string[] {
  return [...text.matchAll(absurd)].map(({ index, 0: found }) => {
    const before = text
      .slice(Math.max(0, index - 50), index)
      .split('\n')
      .at(-1);
    return `${before}${found}`.trim();
  });
}
