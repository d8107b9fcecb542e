import { flag, int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

export const Race = recordType('Race', {
  ...namedEntry,
  type: text('humanoide'),
  type_de_corps: text('bipede_mains'),
  /** Place in the race list of the creation wizard; 4 is a sub-race, 5 a heritage of `race_affiliee`. */
  type_de_race: int(1),
  race_affiliee: int(),
  livre: text('Core Rulebook'),
  langues: text('10,'),
  ...named('armes armures sous_types', text()),
  /** Racial traits: standard ones, alternate ones on offer, those that a sub-race adds and replaces. */
  ...named('traits_de_base traits_optionnels traits_sup traits_remp', text()),
  /** Space and reach in feet. */
  ...named('espace allonge', int(5)),
  ...named('bon_For bon_Dex bon_Con bon_Int bon_Sag bon_Cha', int()),
  /** The player chooses where an ability bonus goes. */
  bon_car_opt: flag(),
  chgt_carac: flag(),
  taille: text('5'),
  /** Speeds in feet: on land, burrowing, flying, swimming, climbing. */
  VD: int(30),
  ...named('VD_cre VD_vol', int()),
  vol_man: int(3),
  ...named('VD_nage VD_esc arm_nat', int()),
});
export type Race = InstanceType<typeof Race>;
export type RaceRow = Row<Race>;
