/*
 * Builds the statistics section from figures that the record already holds: one heading, then a
 * row of ability scores and a row of combat values.
 */
import { signed } from '../../text/signs';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { heading, statistics } from '../texts/markup';

/** Ability scores, base attack and combat manoeuvres. */
export function htmlView3a({ record, said }: Context): string {
  // A swarm shows a bare dash for both manoeuvre figures, and the notes in BMO_txt and DMD_txt are
  // left out with them.
  const isSwarm = isOfSubtype(record, 'nuee');
  return (
    heading(said('Statistics')) +
    statistics(
      [said('Str'), record.force_temp],
      ['Dex', record.dexterite_temp],
      ['Con', record.constitution_temp],
      ['Int', record.intelligence_temp],
      [said('Wis'), record.sagesse_temp],
      ['Cha', record.charisme_temp],
    ) +
    statistics(
      [said('BAB'), signed(record.BBA)],
      isSwarm ? [said('CMB'), '-'] : [said('CMB'), signed(record.BMO), record.BMO_txt],
      isSwarm ? [said('CMD'), '-'] : [said('CMD'), record.DMD, record.DMD_txt],
    )
  );
}
