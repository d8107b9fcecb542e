/**
 * Record texts: catalogue records as field names and values, "id: 7***nom_EN: Wolf***". A content pack joins
 * them by "|||".
 */

import { integerOrText } from './numbers';

const FIELD_END = '***';
const RECORD_END = '|||';

export type RecordValues = Record<string, string | number>;

/** The fields that a record text names, in order. An empty field ends it. */
export function readRecordText(text: string): RecordValues {
  const values: RecordValues = {};
  const fields = text.split(FIELD_END);
  fields.pop();
  for (const field of fields) {
    if (field === '') break;
    const colon = field.indexOf(': ');
    if (colon > 0) values[field.slice(0, colon)] = integerOrText(field.slice(colon + 2));
  }
  return values;
}

/** The record texts of a content pack. An empty one ends it. */
export function recordTextsOf(pack: string): string[] {
  const texts = `${pack}${RECORD_END}`.split(RECORD_END);
  return texts.slice(0, texts.indexOf(''));
}

const DEFAULTS: Readonly<Record<string, string | number | boolean>> = {
  dragon_veritable: false,
  reincarnation: false,
  JS_change_hum_ext: false,
  familier: false,
  destrier: false,
  compagnon_animal: false,
  ne_sait_pas_parler: false,
  ailes: false,
  herbivore: false,
  monture: false,
  vrai_monstre: true,
  generique: true,
  dragon_vet_cat_age: 0,
  forme_draconique: 0,
  poids_lbs: 0,
  compAniEvo_taille: 0,
  dieu: 0,
  taille_ft: 0,
  compAniEvo_dext: 0,
  compAniEvo_constit: 0,
  compAniEvo_CAnat: 0,
  reincarnation_constitution: 0,
  familier_sup: 0,
  compAniEvo_force: 0,
  corps_ele: 0,
  reincarnation_force: 0,
  reincarnation_dexterite: 0,
  livre: 'Bestiary 1',
  type_base: 'humanoide',
  type_de_corps: 'bipede',
  compagnon_animal_niv_evo: 4,
  alignement: 'N',
  typ_taille: 5,
  espace_base: 5,
  allonge_base: 5,
  coef_ch_transportee: 1,
  nbDVbase: 1,
  JS_change_fav_Ref: 2,
  JS_change_fav_Vol: 2,
  JS_change_fav_Vig: 2,
};

/** One field of a creature's record text, read without making the record. */
export function getFieldMonster(text: string, field: string): string | number | boolean {
  const initial = DEFAULTS[field] ?? '';
  const start = `${FIELD_END}${field}: `;
  const place = `${FIELD_END}${text}`.indexOf(start);
  if (place < 0) return initial;
  const value = text.slice(place + start.length - FIELD_END.length).split(FIELD_END, 1)[0];
  return typeof initial === 'boolean' ? value === 'true' : integerOrText(value);
}
