/*
 * Builds the record fields for special attacks and qualities from one table that gives each
 * ability a kind. The types and the field objects are both derived from that table, so an ability
 * added there gets its fields and their types together. One pass makes the `_base` fields that
 * hold entered values, and a second makes the fields in play, which name those `_base` fields as
 * their source. The exported object joins both sets with a few fields written by hand.
 */
import { computed, type Field, flag, int, named, text } from '../../platform/fields';

/**
 * Special attacks and qualities, in the order of their fields. Each has a flag or an amount; a coded one has its numbers
 * in a second field: `etreinte` and `etreinte_code`. Under `_base` stands what the bestiary gives.
 */
export const specialAbilities = {
  aff_temp: 'coded',
  dim_perm: 'coded',
  amphibie: 'flag',
  attirer: 'coded',
  repousser: 'coded',
  aveugle_par_lumiere: 'flag',
  bond: 'flag',
  changement_de_forme: 'coded',
  charge_puissante: 'coded',
  combustion: 'coded',
  compression: 'flag',
  constriction: 'coded',
  convocation: 'coded',
  croc_en_jambe: 'coded',
  distraction: 'flag',
  engloutissement: 'coded',
  etreinte: 'coded',
  eventration: 'coded',
  ferocite: 'flag',
  immobilite: 'flag',
  guerison_acceleree: 'amount',
  intangible: 'flag',
  lancer_de_rochers: 'amount',
  maladie: 'coded',
  malediction: 'coded',
  paralysie: 'coded',
  pattes_arrieres: 'coded',
  pietinement: 'coded',
  poison: 'coded',
  presence_terrifiante: 'coded',
  propulsion: 'amount',
  puanteur: 'coded',
  reception_de_rochers: 'flag',
  saignement: 'coded',
  sensibilite_a_la_lumiere: 'flag',
  souffle: 'coded',
  terreur_attaque: 'coded',
  terreur_aura: 'coded',
  terreur_coneOuRayon: 'coded',
  toile: 'flag',
  tourbillon: 'coded',
} as const;

type Abilities = typeof specialAbilities;
type Ability = keyof Abilities;
/**
 * Maps each coded ability to its own name and the rest to `never`, which drops out of the union:
 * `poison` stays, `bond` goes.
 */
type Coded = { [A in Ability]: Abilities[A] extends 'coded' ? A : never }[Ability];
type Value<A extends Ability> = Field<Abilities[A] extends 'amount' ? number : boolean>;

type Entered = { [A in Ability as `${A}_base`]: Value<A> } & { [A in Coded as `${A}_code_base`]: Field<string> };
/** Fast healing is among the hit points. */
type InPlay = { [A in Exclude<Ability, 'guerison_acceleree'>]: Value<A> } & {
  [A in Coded as `${A}_code`]: Field<string>;
};

/** A companion does not take these from its base creature. */
const ofTheCreatureAlone: readonly string[] = [
  ...['aff_temp', 'dim_perm', 'guerison_acceleree', 'intangible'],
  ...['lancer_de_rochers', 'presence_terrifiante', 'puanteur', 'reception_de_rochers'],
  ...['terreur_attaque', 'terreur_aura', 'terreur_coneOuRayon'],
];

type FieldsOf = (ability: string, kind: Abilities[Ability]) => Record<string, Field<boolean | number> | Field<string>>;

/**
 * `Object.assign` over a spread list returns `any`, so the compiler does not check the result
 * against `Entered` or `InPlay`. A change to the keys built below needs the same change in those
 * types.
 */
function ofEach(fieldsOf: FieldsOf) {
  return Object.assign({}, ...Object.entries(specialAbilities).map(([ability, kind]) => fieldsOf(ability, kind)));
}

const entered: Entered = ofEach((ability, kind) => {
  const value = kind === 'amount' ? int() : flag();
  // Decides whether the `_base` fields are plain or computed: `puanteur_base` and
  // `puanteur_code_base` are plain, `souffle_base` and `souffle_code_base` computed.
  const isFixed = ofTheCreatureAlone.includes(ability);
  return {
    [`${ability}_base`]: isFixed ? value : computed<boolean | number>(value),
    ...(kind === 'coded' && { [`${ability}_code_base`]: isFixed ? text() : computed(text()) }),
  };
});

const inPlay: InPlay = ofEach((ability, kind) => {
  // An empty object adds nothing to the merge, so this ability has only its `_base` field here, as
  // `InPlay` expects.
  if (ability === 'guerison_acceleree') return {};
  const value = kind === 'amount' ? int() : flag();
  // The names in `field` must match the keys made for `entered`: `poison` reads `poison_base`, and
  // `poison_code` reads `poison_code_base`.
  return {
    [ability]: computed<boolean | number>(value, { field: `${ability}_base` }),
    ...(kind === 'coded' && { [`${ability}_code`]: computed(text(), { field: `${ability}_code_base` }) }),
  };
});

/**
 * `absorption_energie` is written out by hand because its code is a number, while the table gives
 * every coded ability a text code.
 */
export const specialAbilityFields = {
  absorption_energie_base: flag(),
  /** Negative levels. */
  absorption_energie_code_base: int(),
  ...entered,
  absorption_energie: computed(flag(), { field: 'absorption_energie_base' }),
  absorption_energie_code: computed(int(), { field: 'absorption_energie_code_base' }),
  ...inPlay,
  /** How much it regenerates, by what stops it. */
  ...named('regeneration_bonEtMythique regeneration_feuOuAcide regeneration_armesEffetsMauvais', int()),
  ...named('regeneration_artefactEffetsMauvais regeneration_ArmesEffetsBons regeneration_ferFroid', int()),
  ...named('regeneration_froidArmesEffetsMauvais regeneration_ArmesEffetsBonsEtArgent', int()),
  resistance_a_la_canalisation_base: int(),
  resistance_a_la_canalisation: computed(int(), { field: 'resistance_a_la_canalisation_base' }),
  /** The level of the summoning spells that call it; -1 for none. */
  ...named('conv_allies_nat conv_monstres', int(-1)),
};
