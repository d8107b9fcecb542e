import { flag, int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

type Unit = 'rd' | 'min' | 'h' | 'j' | 'semaine';

/** A poison, a disease or a curse. Fields that end in 2 hold its secondary effect. */
export const Affliction = recordType('Affliction', {
  ...namedEntry,
  livre: text('Core'),
  type: text<'poison' | 'maladie' | 'malediction'>('poison'),
  ExtSurMag: text<'Ext' | 'Sur'>('Ext'),
  ...named('trans_blessure trans_inhalation trans_contact trans_sort trans_piege trans_ingestion trans_regard', flag()),
  JS_typ: text<'Vig' | 'Vol'>('Vig'),
  JS_val: int(12),
  /** Onset: an amount and its unit, or a text when the amount is "0". */
  incubation_val: text('0'),
  incubation_type: text<Unit>('j'),
  ...named('incubation_spe_FR incubation_spe_EN', text()),
  /** How often the save is made, and for how long; a text when the count is 0. */
  freq_val: int(),
  freq_type: text<Unit>('rd'),
  ...named('freq_spe_FR freq_spe_EN', text()),
  ...named('duree_rd duree_min', int()),
  /** Saves in a row that cure it; 0 for a cure written as text. */
  guerison: int(2),
  ...named('guerison_spe_FR guerison_spe_EN', text()),
  prix: int(),
  /** Ability damage, then ability drain. */
  ...named('aff_temp_force aff_temp_dexterite aff_temp_constitution', text()),
  ...named('aff_temp_intelligence aff_temp_sagesse aff_temp_charisme', text()),
  ...named('dim_perm_force dim_perm_dexterite dim_perm_constitution', text()),
  ...named('dim_perm_intelligence dim_perm_sagesse dim_perm_charisme', text()),
  ...named('mort chancelant', flag()),
  ...named('pv confus_rd hebete_rd nauseeux fievreux_rd paralysie_min inconscience_min inconscience_hr', text()),
  ...named('aff_temp_force2 aff_temp_dexterite2 aff_temp_constitution2', text()),
  ...named('aff_temp_intelligence2 aff_temp_sagesse2 aff_temp_charisme2', text()),
  ...named('dim_perm_force2 dim_perm_dexterite2 dim_perm_constitution2', text()),
  ...named('dim_perm_intelligence2 dim_perm_sagesse2 dim_perm_charisme2', text()),
  ...named('mort2 chancelant2', flag()),
  ...named('pv2 confus_rd2 nauseeux2 fievreux_rd2 hebete_rd2', text()),
  ...named('paralysie_min2 inconscience_min2 inconscience_hr2', text()),
  ...named('spe_FR spe_EN', text()),
});
export type Affliction = InstanceType<typeof Affliction>;
export type AfflictionRow = Row<Affliction>;
