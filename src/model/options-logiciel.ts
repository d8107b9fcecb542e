import { flag, int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import type { Language } from '../text/language';

/** The settings: one record, also for the few values that the app hands from one screen to the next. */
const fields = {
  langue: text<Language>('english'),
  /** What new characters start with. */
  ...named('PH Non_encumbrance', flag()),
  /** The character in use; '' for none. */
  persoUtilise: text(),
  ...named('sorts1 sorts2 sorts3 sorts4 sorts5 var_temp', text()),
  noteUtilisee: text('0'),
  ...named('pressNivSet calcMonsterSet pouMagCalc', flag()),
  maskClose: flag(true),
  pouObjCalc: int(),
  /** Zoom step of the sheet, 0 to 20. */
  coefEcran: int(10),
  version: text('1.0.0'),
  machinePuissante: flag(),
  /** The tab of the character viewer that was left last. */
  dernierTab: int(),
  /** The allies' share of the viewer's width, in percent. */
  viewFlex: int(42),
  tps_pause: int(100),
  paddingTB: int(),
};

export const OptionsLogiciel = recordType('OptionsLogiciel', fields);
export type OptionsLogiciel = InstanceType<typeof OptionsLogiciel>;
