import { derived, flag, int, named, real, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

const fields = {
  ...namedEntry,
  /** Whether the weapon has a picture of its own. */
  icone: flag(),
  ...named('nomV_FR nomV_EN', text()),
  /** 0 light, 1 one-handed, 2 two-handed. */
  nb_mains: int(1),
  /** 1 simple, 2 martial, 3 exotic. */
  typ_entr: int(1),
  /** Damage types: C bludgeoning, P piercing, T slashing, joined by commas, - for none. */
  typ_deg: text('C'),
  deg: text('1d6'),
  crit_deb: int(20),
  crit_mult: int(2),
  typ_deg2: text('C'),
  deg2: text('1d6'),
  crit_deb2: int(20),
  crit_mult2: int(2),
  ...named('distance_uniquement tir attaque_en_finesse', flag()),
  ...named('portee rechargement', int()),
  ...named('prix poids', real()),
  ...named('arm_double sort nat', flag()),
  ...named('nat_nom nat_nomDon_FR nat_nomDon_EN', text()),
  nat_nb: int(),
  nat_txt: derived(text(), (weapon: { nat: boolean; nat_nb: number; nat_nom: string }) =>
    weapon.nat ? `${weapon.nat_nb} ${weapon.nat_nom}` : '',
  ),
  nat_deg: text('1d4'),
  /** How the damage dice grow with size. */
  typeB: int(),
  contact: flag(),
  /** No rule reads these: `getAttNatPri` and `getAttNatBra` tell how a creature strikes with it. */
  ...named('nat_pri nat_deg15', flag()),
  /** Features such as reach and trip, each followed by a comma. */
  special: text(),
  /** What it is made of: 0 nothing, 1 blade, 2 wooden haft, 3 metal haft, 4 projectile weapon. */
  typ_pr: int(1),
  /** The weapon's own variants of feats: focus, specialisation, proficiency, critical ... */
  ...named('pou_pred pou_pred2 pou_spe pou_spe2 pou_mai pou_sccri pou_maiAr pou_imp_nat', int()),
  ...named('gpe_arbaletes gpe_arcs gpe_armesdhast gpe_armesdelancer gpe_armesdemoine gpe_armesdeproximite', flag()),
  ...named('gpe_armesdoubles gpe_armesnaturelles gpe_fleauxdarmes gpe_haches gpe_lameslegeres', flag()),
  ...named('gpe_lamelourdes gpe_marteaux gpe_armesafeu gpe_enginsdesiege gpe_lances', flag()),
};

/** A kind of weapon, of natural attack or of weapon-like effect. */
export const Arme = recordType('Arme', fields);
export type Arme = InstanceType<typeof Arme>;
export type ArmeRow = Row<Arme>;
