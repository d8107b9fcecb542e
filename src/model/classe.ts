import { flag, int, named, real, text, withSuffix } from '../platform/fields';
import { recordType } from '../platform/record';
import { perLevel } from './levels';
import { namedEntry, type Row } from './named-entry';
import { type ClassSkill, classSkillNames } from './tables/skills-list';

const noCastingAdvanced = '00000000000000000000';

/** A class: what it gives at every level, and how its spells work. */
export const Classe = recordType('Classe', {
  ...namedEntry,
  livre: text('Core'),
  /** Kind of spell list: divine, arcane, alchemical, none. */
  typeLS: text<'divin' | 'profane' | 'alc' | ''>(''),
  /** 0 core, 1 base, 2 prestige, 3 non-player. */
  typ_classe: int(),
  /** Base attack gained per level. */
  BBA: real(0.75),
  /** Starting wealth: ten times this roll. */
  or: text('3d6'),
  conditions: text(),
  /** Saves: 1 poor, 2 good, 3 good and 4 poor for a prestige class. */
  ...named('JSRef JSVig JSVol', int(1)),
  /** Skill ranks per level. */
  PC: int(2),
  /** Hit die. */
  DV: int(8),
  car_sorts: text('intelligence'),
  niv_max: int(20),
  /** 0 none, 1 simple, 2 simple and martial, 3 all weapons. */
  armes_cou_gue: int(),
  armes_aut: text(),
  /** 0 none, 1 light, 2 medium, 3 heavy. */
  armures: int(),
  /** 0 none, 1 shields, 2 tower shields too. */
  boucliers: int(),
  ...named('tous_les_sorts_connus liste_de_sorts', flag()),
  sorts_sup_par_niveau: int(),
  /** Exchange of a known spell: 0 never, 1 at caster levels 4, 6, 8 ..., 2 at 5, 8, 11 ... */
  echange_sorts: int(),
  /** 1 the class level, 2 three levels less. */
  type_nls: int(1),
  ...named('grimoire LS_spontane', flag()),
  /** Tables of spells per day and of spells known. */
  ...named('type_nb_sorts_jour type_nb_sorts_connus', text()),
  /** One digit a level: 1 where a prestige class raises the caster level of another class. */
  ...named('sorts_PrC1 sorts_PrC2', text(noCastingAdvanced)),
  ...named('typ_classe_sorts1 typ_classe_sorts2', text()),
  /** Class skills. */
  ...withSuffix(classSkillNames, '', flag()),
  ...perLevel('pou_niv', text()),
});
export type Classe = InstanceType<typeof Classe>;
export type ClasseRow = Row<Classe>;

/** For a row of the class catalogue: `...classSkillsOf('acrobaties', 'escalade')`. */
export function classSkillsOf<S extends ClassSkill>(...skills: S[]): Record<S, true> {
  return Object.fromEntries(skills.map((skill) => [skill, true])) as Record<S, true>;
}
