import { int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

/** A base form of an eidolon. */
export const EidolonProfil = recordType('EidolonProfil', {
  ...namedEntry,
  livre: text('Core Rulebook'),
  taille: int(5),
  /** Speeds in feet: on land, burrowing, swimming, climbing, flying. */
  VD: int(20),
  ...named('VD_cre VD_nag VD_esc VD_vol', int()),
  vol_man: int(1),
  arm_nat: int(2),
  ...named('JS_Ref JS_Vig JS_Vol', int(2)),
  ...named('att1 att2 att3', int()),
  ...named('For Dex Con Int Sag Cha', int(10)),
  /** The evolutions that it has from the start. */
  evolutions: text(),
});
export type EidolonProfil = InstanceType<typeof EidolonProfil>;
export type EidolonProfilRow = Row<EidolonProfil>;

export const EidolonModele = recordType('EidolonModele', {
  ...namedEntry,
  livre: text('Core Rulebook'),
  ...named('points forme', int()),
  ...named('evolutions_1 evolutions_2', text()),
});
export type EidolonModele = InstanceType<typeof EidolonModele>;

export const Evolution = recordType('Evolution', {
  ...namedEntry,
  livre: text('Core Rulebook'),
  /** Evolution points for each rank, joined by "_"; the last one counts for all further ranks. */
  cout: text('1'),
  ...named('rangs_possibles rangs_possibles_uni', text('1')),
  necessite: text(),
  niv_min: int(),
  /** Which list its option is chosen from. */
  store: text(),
  ...named('pouvoirs nom_attaque', text()),
  /** The base forms that can take it; none stands for all. */
  type: text(),
  /** Natural attacks that each rank adds. */
  attaque_sup: int(),
  membres: int(),
  /** Another evolution and a factor: its ranks bound those of this one. */
  lie_en_nombre: text(),
  attaques_decoulant: text(),
});
export type Evolution = InstanceType<typeof Evolution>;
export type EvolutionRow = Row<Evolution>;
