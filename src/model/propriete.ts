import { flag, int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

const fields = {
  ...namedEntry,
  ...named('bouclier armure', flag()),
  /** Offered by the weapon-effect pickers of the powers 3235, 3658, 5380 and 63. */
  ...named('soif_de_lacier arme_sacree arme_maudite frappe_magique', flag()),
  ...named('arme_de_melee arme_a_distance', flag()),
  ...named('armes_T armes_C armes_P', flag(true)),
  munition: flag(),
  /** Whether the ability takes an option, and the list that offers it. */
  deroule: flag(),
  deroule_sur: text(),
  bonus: int(1),
  ...named('mod_prix NLS pou_lie', int()),
  /** Its key among an item's special abilities. */
  code: text(),
};

/** A special ability of weapons, armours or shields. */
export const Propriete = recordType('Propriete', fields);
export type Propriete = InstanceType<typeof Propriete>;
export type ProprieteRow = Row<Propriete>;
