/*
 * Assembles the character record from the field groups under perso/ and attaches the rules for
 * values that follow from the record itself. Groups are spread one after another into a single
 * object, so all keys share one namespace: a key repeated in a later group would keep its first
 * position but take the later definition. Moving a group or a single field therefore changes the
 * layout described below, even when no name changes.
 */
import { alwaysComputed, computed, flag, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { abilityFields } from './perso/abilities';
import { alwaysRules } from './perso/always';
import { attackFields } from './perso/attacks';
import { beliefFields } from './perso/beliefs';
import { bodyFields } from './perso/body';
import { classChoiceFields } from './perso/class-choices';
import { classFields } from './perso/classes';
import { defenceFields } from './perso/defences';
import { descriptionFields } from './perso/description';
import { loadFields, possessionFields } from './perso/equipment';
import { identityFields } from './perso/identity';
import { manoeuvreFields } from './perso/manoeuvres';
import { powerFields } from './perso/powers';
import { sheetCacheFields } from './perso/sheet-cache';
import { skillFields } from './perso/skills';
import { spellcastingFields } from './perso/spellcasting';
import { spellFields } from './perso/spells';

/** The order of the fields is the order of the columns in the database and of the parts of a character code. */
const fields = {
  ...identityFields,
  ...classFields,
  ...descriptionFields,
  ...bodyFields,
  ...beliefFields,
  intangible: computed(flag()),
  ...abilityFields,
  ...defenceFields,
  ...classChoiceFields,
  ...spellcastingFields,
  ...manoeuvreFields,
  ...attackFields,
  ...skillFields,
  ...powerFields,
  ...spellFields,
  raccourcis: text(),
  etats_prej: computed(text()),
  ...loadFields,
  /** Every power that the character has, in effect or not. */
  pouvoirs_du_perso: computed(text(), { field: 'pouvoirs_du_perso_base' }),
  ...possessionFields,
  nombreLi_tcla: text('0_0'),
  evolutions_base: text(),
  evolutions: alwaysComputed(text()),
  ...sheetCacheFields,
};

/** A character. */
export const Perso = recordType('Perso', fields);
/**
 * Inferred from the field groups, so a field added to one of them is typed here without further
 * work.
 */
export type Perso = InstanceType<typeof Perso>;

// Runs once when this module loads, after the record type exists. Each key in alwaysRules has to
// name a field declared above, such as niveau or pv_total.
Perso.alwaysRules(alwaysRules);
