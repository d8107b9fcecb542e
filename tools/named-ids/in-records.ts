/** The ids that records of the catalogues name, in lists and in codes. */

import { Proprietes } from '../../src/store/armours';
import { Evolutions } from '../../src/store/eidolons';
import { Dieux } from '../../src/store/origins';
import { bareSpell } from '../../src/text/spell-like-codes';
import { catalogues, type Kind, type Mention } from './mention';

/**
 * Takes the text of one field and gives its ids, still as text. Empty pieces may be among them;
 * namedInRecords drops those.
 */
type Read = (value: string) => string[];

/**
 * Gives the first group of each match, so a pattern needs the g flag, without which matchAll
 * throws, and any group before the wanted one has to be non-capturing.
 */
const matches =
  (pattern: RegExp): Read =>
  (value) =>
    [...value.matchAll(pattern)].map(([, found]) => found);

/**
 * Cuts a value into pieces with the outer reader, then reads each piece with the inner one and
 * joins the results in order.
 */
const within =
  (outer: Read, inner: Read): Read =>
  (value) =>
    outer(value).flatMap(inner);

/** "12,7," or one id. */
const list: Read = (value) => value.split(',');
/** "12///v_1195,///3j_2489d16,2358n7,": spell-like abilities, and the spells of a staff. */
const spellCode = within(matches(/\/\/\/[^_/]+_((?:[^,]+,)+?)(?=\/\/\/|$)/g), (spells) => list(spells).map(bareSpell));
/**
 * The lookahead leaves the closing "__" in place, since it also opens the next entry. With list,
 * "__pouvoirs_ajoutes_glob:12,7__" gives 12 and 7.
 */
const bonus = (field: string, read: Read) => within(matches(new RegExp(`__${field}:(.*?)(?=__)`, 'g')), read);
/**
 * A condition runs up to the next slash, and a number counts only at its start or after a comma or
 * bar: for "pou", "pou:12,7|30/classe:4" gives 12, 7 and 30.
 */
const askedFor = (code: string) => within(matches(new RegExp(`\\b${code}:([^/]+)`, 'g')), matches(/(?:^|[,|])(\d+)/g));

const sources = { ...catalogues, ability: Proprietes, deity: Dieux, evolution: Evolutions };

/**
 * Powers and classes state their conditions in the same codes, so both get the same five rows.
 */
const prerequisites = (['power', 'class'] as const).flatMap(
  (from) =>
    [
      [from, /^conditions$/, 'power', askedFor('(?:pou|sanpou|poucla|sort)')],
      [from, /^conditions$/, 'class', askedFor('classe')],
      [from, /^conditions$/, 'archetype', askedFor('arch')],
      [from, /^conditions$/, 'domain', askedFor('(?:dom|lig|mys)')],
      [from, /^conditions$/, 'race', askedFor('race')],
    ] as const,
);

/** Which fields of which records name what, and how they are read where they are no list. */
const references: readonly (readonly [from: keyof typeof sources, fields: RegExp, to: Kind, read?: Read])[] = [
  ['power', /^(evolution_de|pouvoirs_ajoutes_\w+|deroule_sur_pouId|trait_remplace\d)$/, 'power'],
  ['power', /^opt_bazar$/, 'power', bonus('pouvoirs_ajoutes_\\w+', list)],
  ['power', /^opt_bazar$/, 'power', bonus('pou_mag\\w*', spellCode)],
  ['power', /^(domaine|lignage)$/, 'domain'],
  ['power', /^affliction$/, 'affliction'],
  ['power', /^race_du_trait_racial2?$/, 'race'],
  ...prerequisites,
  ['class', /^pou_niv/, 'power'],
  ['class', /^armes_aut$/, 'weapon'],
  ['archetype', /^pou_/, 'power'],
  ['archetype', /^classe$/, 'class'],
  ['archetype', /^armes(_remp)?$/, 'weapon'],
  ['domain', /^(pou\d|sorts|arcane_lignage|dons_lignage|revelations_mys|idpou)$/, 'power'],
  ['domain', /^(sous_domaines|domaine_lie|domaine_egal)$/, 'domain'],
  ['deity', /^(sous_)?domaines$/, 'domain'],
  ['deity', /^arme$/, 'weapon'],
  ['race', /^traits_/, 'power'],
  ['race', /^langues$/, 'language'],
  ['race', /^armes$/, 'weapon'],
  ['evolution', /^pouvoirs$/, 'power'],
  ['weapon', /^pou_/, 'power'],
  ['ability', /^pou_lie$/, 'power'],
  ['item', /^(id_pou_lie|id_pou_lie_possession|sort_lie|meta_lie\d)$/, 'power'],
  ['item', /^arme$/, 'weapon'],
  ['item', /^(armure|bouclier)$/, 'armour'],
  ['creature', /^(dons_base|dons_bonus|particularites_base|att_spe_base)$/, 'power'],
  ['creature', /^pou_mag_base$/, 'power', spellCode],
  ['creature', /^(arme\d|att_nat\d_base)$/, 'item'],
  ['creature', /^possessions_base$/, 'item', matches(/(?:^|,)[^_,]*_(\d+)/g)],
  ['creature', /^convocation_code_base$/, 'creature', matches(/:(\d+)(?=:)/g)],
  ['creature', /^langues$/, 'language'],
];

export function namedInRecords(): Mention[] {
  return references.flatMap(([from, pattern, kind, read = list]) => {
    const records: readonly Record<string, unknown>[] = sources[from].records;
    const fields: string[] = [];
    // The first record stands for the fields of all the others.
    for (const field in records[0]) if (pattern.test(field)) fields.push(field);
    // A pattern that fits no field stops the run; otherwise a renamed field would quietly take its
    // mentions away. An empty catalogue ends here too.
    if (fields.length === 0) throw new Error(`no ${from} has a field ${pattern}`);
    // String lets a field that holds a bare number be read like a list. "12,7," splits into 12, 7
    // and an empty piece, which becomes 0 and is filtered out, as are negative numbers and text
    // that is no number.
    return records.flatMap((record) =>
      fields
        .flatMap((field) => (record[field] ? read(String(record[field])) : []))
        .filter((id) => Number(id) > 0)
        .map((id) => ({ kind, id: Number(id), place: `${from} ${record.id} ${record.nom_EN}` })),
    );
  });
}
