import type { Pouvoir, PouvoirRow } from '../../model/pouvoir';
import type { BonusField } from '../../model/pouvoir-baz';
import type { Bilingual } from '../../text/language';
import { withQualifierFirst } from './qualifiers';

/** Lines below a section of the sheet: each has a French and an English field. */
const lineFields = ['txtJS', 'txtCA', 'txtComb', 'txtComp', 'txtRes', 'txtMan', 'txtSorts'] as const;
type LineField = (typeof lineFields)[number];

type Bonuses = { readonly [F in BonusField]?: number | string | true } & {
  readonly [F in LineField]?: Bilingual;
};
type Effect = Pick<PouvoirRow, 'opt_bazar' | 'a_recalculer' | 'affecte'>;

/**
 * What a power gives while it is in effect: `gives({ CA_aut: -2 })`. Fields named behind the bonuses are worked out
 * anew for each creature.
 */
export function gives(bonuses: Bonuses, ...workedOut: (BonusField | LineField)[]): Effect {
  let anew = '';
  for (const field of workedOut) anew += isLine(field) ? `${field}_FR,${field}_EN,` : `${field},`;
  let fixed = '';
  let pairs = '';
  for (const [field, value] of Object.entries(bonuses)) {
    if (typeof value === 'object') {
      fixed += `${field}_FR,${field}_EN,`;
      pairs += `${field}_FR:${value[1]}__${field}_EN:${value[0]}__`;
    } else {
      fixed += `${field},`;
      pairs += `${field}:${value}__`;
    }
  }
  const effect: Effect = { affecte: anew + fixed };
  if (anew) effect.a_recalculer = anew;
  if (pairs) effect.opt_bazar = `__${pairs}`;
  return effect;
}

/** The same for a power that is in effect as long as it is held. */
export function always(bonuses: Bonuses, ...workedOut: (BonusField | LineField)[]): Effect & { toujours_actif: true } {
  return { toujours_actif: true, ...gives(bonuses, ...workedOut) };
}

/** An effect that also gives its holder other powers, by their ids: `granting('1211,')`. */
export function granting(powers: string, effect: Effect = {}): Effect & Pick<PouvoirRow, 'pouvoirs_ajoutes_glob'> {
  return {
    ...effect,
    pouvoirs_ajoutes_glob: powers,
    opt_bazar: `${effect.opt_bazar || '__'}pouvoirs_ajoutes_glob:${powers}__`,
  };
}

/** Among the bonuses of a power whose changes of abilities count for the permanent scores too. */
export const lasting = { bonus_carac_permanent: true } as const;

/** A power that no figure can express: its summary stands behind its name, below a section of the sheet. */
export function told(section: LineField, row: PouvoirRow & Pick<Pouvoir, 'resume_EN' | 'resume_FR'>): PouvoirRow {
  const line = (name: string, summary: string) => `${name} - ${summary[0].toLowerCase()}${summary.slice(1)}`;
  const { affecte, opt_bazar = '' } = gives({
    [section]: [
      line(row.nomV_EN ?? withQualifierFirst(row.nom_EN) ?? row.nom_EN, row.resume_EN),
      line(row.nomV_FR ?? row.nom_FR, row.resume_FR),
    ],
  });
  return { ...row, affecte: `${row.affecte ?? ''}${affecte}`, opt_bazar: (row.opt_bazar ?? '__') + opt_bazar.slice(2) };
}

/** Powers of one kind whose summaries make a list among the combat notes, under a heading of the sheet. */
export function toldUnder([heading, frenchHeading]: Bilingual, rows: readonly PouvoirRow[]): PouvoirRow[] {
  return rows.map((row) => ({
    ...row,
    ...gives({
      txtComb: [
        `${heading} - <i>${row.nomV_EN ?? row.nom_EN}</i>: ${row.resume_EN}`,
        `${frenchHeading} - <i>${row.nomV_FR ?? row.nom_FR}</i> : ${row.resume_FR}`,
      ],
    }),
  }));
}

function isLine(field: string): field is LineField {
  return (lineFields as readonly string[]).includes(field);
}
