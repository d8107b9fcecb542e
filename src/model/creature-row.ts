import type { Monstre } from './monstre';
import type { Skill } from './tables/skills-list';

type Entered = Partial<Monstre>;
type Values<K extends string> = { readonly [key in K]?: number | string | true };

type Sense = 'vis_noc' | 'vis_noi' | 'per_av' | 'vis_av' | 'per_vib' | 'odorat' | 'telepathie' | 'vis_ten' | 'vis_360';
type SkillPart = Skill | `${Skill}_rac` | 'representation_rac' | 'acrobaties_sauts';
type Energy = 'acide' | 'elec' | 'feu' | 'froid' | 'nrjneg' | 'nrjpos' | 'son';
/** What overcomes damage reduction: "ada" adamantine, "arg" silver, "tout" nothing. */
type Overcoming =
  | 'epique'
  | 'ada'
  | 'arg'
  | 'bien'
  | 'chaos'
  | 'contondant'
  | 'ferfroid'
  | 'loi'
  | 'magie'
  | 'mal'
  | 'perforant'
  | 'tranchant'
  | 'tout';
type Defence =
  | 'RM'
  | 'solidite'
  | 'RD_ou_et'
  | `RD_${Overcoming}`
  | `res_${Energy}`
  | Extract<keyof Monstre, `vul_${string}` | `imm_${string}`>;

/**
 * A creature as src/data/bestiary writes it: a line for each side of it, as in a statistics block, and only what differs
 * from the defaults. A field can stand in any line.
 */
export interface CreatureRow {
  readonly id: number;
  readonly nom_EN: string;
  readonly nom_FR: string;
  /** Type, body, size, challenge rating, alignment and roles. */
  readonly is?: Entered;
  /** Subtypes and templates: "elementaire terre", "celeste". */
  readonly subtypes?: string;
  readonly templates?: string;
  /** Strength, Dexterity, Constitution, Intelligence, Wisdom, Charisma; 0 for one that it lacks. */
  readonly abilities?: readonly [number, number, number, number, number, number];
  /** Hit dice, natural armour, speeds, space and measures. */
  readonly body?: Entered;
  /** Items: natural weapons, then manufactured ones. */
  readonly attacks?: readonly number[];
  readonly weapons?: readonly number[];
  /** What its attacks do, and special attacks. */
  readonly fights?: Entered;
  /** Feats, qualities and belongings. */
  readonly has?: Entered;
  /** As a companion. */
  readonly grows?: Entered;
  /** 1 or a range in feet. */
  readonly senses?: Values<Sense>;
  /** Ranks, and racial bonuses under `_rac`. */
  readonly skills?: Values<SkillPart>;
  readonly defences?: Values<Defence>;
}

/** "__perception:1__perception_rac:8__" */
function keyed(values: Values<string> = {}, keyOf = (key: string) => key): string {
  const entries = Object.entries(values).map(([key, value]) => `${keyOf(key)}:${value}__`);
  return entries.length === 0 ? '' : `__${entries.join('')}`;
}

function flags(names: string | undefined, prefix = ''): string {
  return names ? keyed(Object.fromEntries(names.split(' ').map((name) => [prefix + name, true]))) : '';
}

function inFields(field: (place: number) => string, items: readonly number[] = []): Entered {
  return Object.fromEntries(items.map((item, index) => [field(index + 1), item]));
}

/** What a row enters into the record. */
export function enteredValues(row: CreatureRow): Entered {
  const [force, dexterite, constitution, intelligence, sagesse, charisme] = row.abilities ?? [];
  return {
    id: row.id,
    nom_EN: row.nom_EN,
    nom_FR: row.nom_FR,
    ...row.is,
    sous_types_base: flags(row.subtypes),
    arch_base: flags(row.templates, 'arch_'),
    ...(row.abilities && { force, dexterite, constitution, intelligence, sagesse, charisme }),
    ...row.body,
    ...inFields((place) => `att_nat${place}_base`, row.attacks),
    ...inFields((place) => `arme${place}`, row.weapons),
    ...row.fights,
    ...row.has,
    ...row.grows,
    sens_base: keyed(row.senses, (sense) => `${sense}_base`),
    comp_base: keyed(row.skills),
    resImm_base: keyed(row.defences, (defence) => (defence.startsWith('RD_') ? defence : `${defence}_base`)),
  };
}
