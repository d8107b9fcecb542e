/*
 * Works out a creature's senses from its powers in effect and puts them into one line of text. The
 * rules for characters fill the sense fields, mostly with the highest value among the active
 * powers, while darkvision adds to it step by step. The text is built for everyone and reads those
 * fields back from the record, so a new sense needs both a rule and an entry in the text.
 */
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { calcNivLignage } from '../levels/feature-levels';
import { anyHolds, highest } from '../tables/stacking';
import { distanceText } from './added-powers';

/** How well a creature smells where the value is no range. */
const scents: Readonly<Record<number, string>> = { 0.5: 'smeller', 1: 'scent', 2: 'extraordinary scent' };

const TREMOR_BOOTS = 4086;
const TRUE_SEEING = 4870;

/** "low-light vision, darkvision 60 ft, scent", or "-" */
export function genSensTxt(c: Context): string {
  // Smell has two readings: a value of 0.5, 1 or 2 is named by the table above, and another value,
  // say 30, is printed as a range in feet.
  const { record } = c;
  const ranged = (sense: string, feet: number) => (feet > 0 ? c.said(sense) + distanceText(feet, c.language) : '');
  const onGround = record.objets_equipes_pieds === TREMOR_BOOTS && record.per_vib === 20;
  const senses = [
    record.vis_noc > 0 && c.said(record.vis_noc === 2 ? 'extraordinary low-light vision' : 'low-light vision'),
    ranged('darkvision', record.vis_noi),
    ranged('blindsense', record.per_av),
    ranged('blindsight', record.vis_av),
    ranged('tremorsense', record.per_vib) + (onGround ? ` (${c.said('on solid ground')})` : ''),
    scents[record.odorat] ? c.said(scents[record.odorat]) : ranged('scent', record.odorat),
    record.vis_ten > 0 && c.said('see in darkness'),
    record.vis_360 && c.said('360&deg; vision'),
    c.owns(TRUE_SEEING) && `<i>${c.said('true seeing')}</i>`,
    record.ajout_sens,
  ];
  // Senses that are absent leave false or an empty string, which would otherwise show up as stray
  // commas.
  return senses.filter(Boolean).join(', ') || '-';
}

const TERRAIN_DOMINANCE_UNDERGROUND = 5874;
const NIGHTEYE = 6357;

/**
 * The bloodline raises natural darkvision by 30 feet, to at least 60, without lowering a better
 * magical one: natural 60 becomes 90, but 120 from a spell stays 120. The two later powers add to
 * the result, so 90 can grow to 90 + 60 + 30 = 180.
 */
function darkvision(c: Context): number {
  let feet = highest(c.active, 'vis_noi');
  if (c.has(powerIds.orcBloodlineArcana)) {
    const natural = c.active.filter((power) => ['Nat', 'Ext'].includes(power.typ_ExtSurMag));
    feet = Math.max(60, highest(natural, 'vis_noi') + 30, feet);
  }
  if (c.owns(TERRAIN_DOMINANCE_UNDERGROUND)) feet += 60;
  if (c.owns(NIGHTEYE)) feet += calcNivLignage(c, domainIds.shadowBloodline) >= 9 ? 60 : 30;
  return feet;
}

const senses = ['vis_noc', 'per_av', 'vis_av', 'per_vib', 'odorat', 'telepathie', 'vis_ten'] as const;
for (const sense of senses) Perso.rules<Context<Perso>>({ [sense]: (c: Context) => highest(c.active, sense) });

const needs = ['pas_besoin_manger', 'pas_besoin_respirer', 'pas_besoin_dormir'] as const;
for (const need of needs) forEveryone({ [need]: (c: Context) => anyHolds(c.active, need) });

Perso.rules<Context<Perso>>({
  vis_noi: darkvision,
  // The comparison turns the number into the yes or no that the text tests.
  vis_360: ({ active }) => highest(active, 'vis_360') > 0,
});

forEveryone({ txt_sens: genSensTxt });
