import { getTextLangue } from '../../app/language';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { bestiaryValues } from '../stats/bestiary-values';
import { heading, signed, statistics } from './markup';

/** Ability scores, base attack and combat manoeuvres. */
export function htmlView3a({ record, master }: Context): string {
  const said = (text: string) => getTextLangue(text, master.langue);
  const isSwarm = getValBazChp(bestiaryValues(record).sous_types ?? '', 'nuee', 'sstyp') !== false;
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
