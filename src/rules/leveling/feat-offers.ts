/** What can be chosen for a feat. What was answered before may narrow it. */

import { labelText } from '../../app/language';
import type { Domaine } from '../../model/domaine';
import { domainIds } from '../../model/ids/domains';
import { evolutionIds } from '../../model/ids/evolutions';
import { powerIds } from '../../model/ids/powers';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Pouvoir } from '../../model/pouvoir';
import { classSlots } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { Evolutions } from '../../store/eidolons';
import { Sorts } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { Competences_leveling } from '../../store/skills';
import { getValBazChp } from '../../text/bazar';
import { isPouIn } from '../../text/id-lists';
import { range } from '../../text/sequences';
import { contextOf } from '../character-context';
import { evolutionsIn } from '../forms/eidolon';
import { idSet } from '../id-sets';
import { powersIn } from '../powers-in';
import { meets } from '../prerequisites';
import { levelForClass } from '../spells/class-spells';
import { sortsSupDom } from '../spells/extra-spells';
import { aggregateSpells, aggregateSpellsCla, calcNLSPuiClaCond } from '../spells/spells-known';
import { maxNivSorts } from '../spells/spells-per-day';
import { type Choice, choicesOf, countedChoices } from '../texts/choices';
import { attackNames, energyNames } from '../texts/evolution-names';
import type { Answers, OptionChoice } from './class-options/option';
import { schoolPowers } from './class-options/plain-choices';
import type { NewLevel } from './new-level';

/**
 * A list worked out on demand from the level being built and the answers given so far. A list that
 * depends on an earlier question reads it by position, as plainSpells takes its class from
 * answers[0], so the order of the questions matters.
 */
export type Choices = (level: NewLevel, answers: Answers) => readonly OptionChoice[];

/** A field of the new level that keeps what was chosen. */
export type FieldsOf<V> = { [K in keyof NouveauPerso]: NouveauPerso[K] extends V ? K : never }[keyof NouveauPerso];
/**
 * Extract leaves only the keys that are strings, because chosenFor uses one name both as a field
 * of the record and as the key of an option kept in option_baz.
 */
export type TextField = Extract<FieldsOf<string>, string>;

// Powers of classes

interface Learnable {
  /** The class whose level opens them. */
  classId?: number;
  /**
   * Without this the prerequisites of the powers are not looked at.
   */
  hasConditions?: boolean;
  /**
   * A further test for one family of powers; when it is absent, the power passes.
   */
  also?: (power: Pouvoir, level: NewLevel) => boolean;
}

/**
 * Builds a list in two stages: `belongs` says which family a power is from, and the options say
 * what else is asked before it is offered. The result is computed anew on each call, so picks made
 * meanwhile in the record are respected.
 */
export const newPowers =
  (belongs: (power: Pouvoir, level: NewLevel) => boolean, { classId, hasConditions, also }: Learnable = {}): Choices =>
  (level) => {
    const { arcanes, decouvertes, dons, malefices, pouvoirs_de_rage, revelations, talents } = level.record;
    // Each of these fields is a text of ids that end with a comma, such as "116,7254,", so plain
    // joining gives one valid list. A new field of picks has to be added here too, or its powers
    // would be offered again within the same level.
    const now = dons + arcanes + decouvertes + malefices + pouvoirs_de_rage + revelations + talents;
    const had = idSet(level.powers + now);
    // The picks of this level are handed over as well, so that one of them can count towards the
    // prerequisites of the next.
    const who = level.applicant(now);
    // Tests run from cheap to costly, with the prerequisites last. With a classId, a power whose
    // niv_min_typ is 8 stays closed at class level 7 and opens at 8; without one, no minimum level
    // is checked.
    const isOpen = (power: Pouvoir) =>
      !had.has(power.id) &&
      (!classId || power.niv_min_typ <= level.levelIn(classId)) &&
      (also?.(power, level) ?? true) &&
      (!hasConditions || meets(who, power.conditions, power));
    return choicesOf(
      Pouvoirs.where((power) => belongs(power, level) && isOpen(power)),
      level.language,
    );
  };

export const ofType =
  (type: string) =>
  (power: Pouvoir): boolean =>
    power.type === type;

/**
 * Ranks what the character may take: 2 with the grand hex power, 1 with only the major one, 0 with
 * neither. The higher one is tested first, since a character who has both must get 2.
 */
function hexTier({ powers }: NewLevel): number {
  if (isPouIn(powers, powerIds.grandHex)) return 2;
  return isPouIn(powers, powerIds.majorHex) ? 1 : 0;
}

/**
 * For hexes niv_min_typ is compared with the tier from hexTier and not with a class level: a hex
 * with 1 needs the major hex power, one with 2 the grand one.
 */
export const isOpenHex = (power: Pouvoir, level: NewLevel): boolean =>
  isPouIn(power.pouvoirs_ajoutes_glob, powerIds.hex) && power.niv_min_typ <= hexTier(level);

/**
 * The mystery already kept on the character comes first; that of the record counts for a new
 * character or one who has none yet.
 */
export const isOfMystery = (power: Pouvoir, { character, record }: NewLevel): boolean =>
  isPouIn(power.pouvoirs_ajoutes_glob, powerIds.revelation) &&
  power.domaine === (character?.mystere_ora || record.mystere_ora);

/** What the character chose for a feat before, with the choices of this level. */
export const chosenFor = (field: TextField, { character, record }: NewLevel): string =>
  getValBazChp(character?.option_baz ?? '', field, 'str') + record[field];

// Spells

export const spellsThat =
  (belongs: (spell: Pouvoir, level: NewLevel) => boolean): Choices =>
  (level) =>
    choicesOf(
      Sorts.records.filter((spell) => belongs(spell, level)),
      level.language,
    );

/**
 * Without a test of its own, this offers the whole list gathered for the given kind.
 */
export const ownSpells =
  (kind: 'tou' | 'tos', belongs: (spell: Pouvoir, level: NewLevel) => boolean = () => true): Choices =>
  (level) => {
    const spells = powersIn(aggregateSpells(level.character, level.record, kind));
    return choicesOf(
      spells.filter((spell) => belongs(spell, level)),
      level.language,
    );
  };

/** Spell Focus, by school. */
export const schoolFeats: Readonly<Record<string, number>> = {
  Abj: 1045,
  Inv: 1046,
  Div: 1047,
  Enc: 1048,
  Evo: 1049,
  Ill: 1050,
  Nec: 1051,
  Tra: 1052,
};

/** The classes that cast spells of the first level at least. */
export const castingClasses: Choices = (level) => {
  const { character, record, language } = level;
  // A new character has no slots yet, so only the class chosen in the record can match below.
  const slots = character ? classSlots.map((slot) => character[`classe${slot}`]) : [];
  const casting = Classes.where((classe) => {
    if (![...slots, record.classe].includes(classe.id)) return false;
    // A class that reaches only spells of level 0 gives less than 1 here and is left out.
    return maxNivSorts(calcNLSPuiClaCond(character, record, classe.id), classe.type_nb_sorts_jour) >= 1;
  });
  return choicesOf(casting, language);
};

/** Spells of a class that need nothing costly, up to a level. */
export const plainSpells =
  (highest: number): Choices =>
  ({ character, record, language }, answers) => {
    // The class must have been answered first; the spell lists and spell levels below all depend
    // on it.
    const classId = Number(answers[0]);
    // Collects the ids of the extra spells for each level from 1 to `highest` into one list. With
    // a highest level of 3, that is three lookups joined together.
    const ofDomains = character
      ? range(1, highest)
          .map((spellLevel) => sortsSupDom(contextOf(character), spellLevel, classId))
          .join('')
      : '';
    // A spell that is not on the list of the class counts as level 0 and fails the range, so it
    // can pass only as one of the extra spells. Spells of level 0 fail in the same way.
    const isOfLevel = (spell: Pouvoir) => {
      const level = levelForClass(spell, classId) ?? 0;
      return (level >= 1 && level <= highest) || isPouIn(ofDomains, spell.id);
    };
    const spells = powersIn(aggregateSpellsCla(character, record, classId));
    return choicesOf(
      spells.filter((spell) => !spell.sort_materiel && !spell.sort_focus && isOfLevel(spell)),
      language,
    );
  };

// Skills

export const skillsThat =
  (belongs: (skill: (typeof Competences_leveling.records)[number], answers: Answers) => boolean): Choices =>
  ({ language }, answers) =>
    choicesOf(
      Competences_leveling.where((skill) => belongs(skill, answers)),
      language,
    );

// Bloodlines

/** Whether the character has Skill Focus in the skill of a bloodline; that of the Arcane one is any field of knowledge. */
function hasFocusFor({ id, competences }: Domaine, { powers }: NewLevel): boolean {
  // parseInt stops at the first comma, so of a list such as "12,15," only skill 12 is used.
  const skill = Competences_leveling.getById(Number.parseInt(competences, 10));
  // English names are compared whatever language is shown. The text for the Arcane bloodline ends
  // at the open parenthesis, so that every field of Knowledge matches; the other one includes the
  // closing bracket and thus needs the exact skill.
  const focus = id === domainIds.arcaneBloodline ? 'Skill Focus [Knowledge (' : `Skill Focus [${skill?.nom_EN}]`;
  return powersIn(powers).some((power) => power.nom_EN.startsWith(focus));
}

export const otherBloodlines: Choices = (level) => {
  // Both sources are needed: the bloodline may have been chosen at an earlier level or in this
  // very one.
  const own = [level.character?.lignage, level.record.lignage];
  const open = Domaines.where(
    (bloodline) => bloodline.domaine === 'lignage' && !own.includes(bloodline.id) && hasFocusFor(bloodline, level),
  );
  return choicesOf(open, level.language);
};

/** What the Arcane bloodline begins with, for whoever has none of them. */
export const arcaneBonds: Choices = ({ powers, language }, [bloodline]) => {
  const bonds = powersIn([powerIds.arcaneBondWithFamiliar, powerIds.arcaneBondWithObject]);
  const isOpen = bloodline === domainIds.arcaneBloodline && !bonds.some(({ id }) => isPouIn(powers, id));
  return isOpen ? choicesOf(bonds, language) : [];
};

/** The powers of the bloodline that Eldritch Heritage opened. */
export const heritagePowers =
  (steps: readonly (2 | 3 | 4)[]): Choices =>
  (level) => {
    const { character, record, powers, language } = level;
    // A bloodline kept from an earlier level wins over that of the record, which is used when this
    // number is 0 or not a number.
    const before = Number(getValBazChp(character?.option_baz ?? '', 'etrangeHeritage_1'));
    const bloodline = Domaines.getById(before || record.etrangeHeritage_1);
    // Step 2 reads the field pou2, step 3 pou3 and step 4 pou4. A missing bloodline or field adds
    // an empty text, so the list just gets shorter.
    const ofSteps = powersIn(steps.map((step) => bloodline?.[`pou${step}`] ?? '').join(''));
    // The school powers are added only where step 4 is among those asked for, and only for the
    // Arcane bloodline.
    const isSchoolOpen = bloodline?.id === domainIds.arcaneBloodline && steps.includes(4);
    const offered = isSchoolOpen ? [...ofSteps, ...powersIn(schoolPowers)] : ofSteps;
    // Powers that this feat brought earlier or in this level are joined to the rest, so none of
    // them can be taken twice.
    const had = idSet(powers + chosenFor('etrangeHeritage_2', level));
    return choicesOf(
      offered.filter((power) => !had.has(power.id)),
      language,
    );
  };

// Familiars

const attackKinds = Object.keys(attackNames);
/**
 * For these evolutions the detail is an attack, which evolutionEntry writes by its name; for the
 * others the detail is written as it was answered. An unknown id counts as not being for an
 * attack.
 */
const isForAttack = (evolution: number) => ['att', 'typ_att'].includes(Evolutions.getById(evolution)?.store ?? '');
/** What familiars are born with. */
const bornAttacks = ['morsure', 'griffes'];

/** The attacks that a familiar may have, each by its place among all kinds. */
function attacksOfFamiliar(level: NewLevel): Choice[] {
  // Evolutions of earlier levels and of this one both count, so an attack gained just now can be
  // chosen at once.
  const evolved = evolutionsIn(chosenFor('familierEvolue', level)).map(({ id }) => Evolutions.getById(id)?.nom_attaque);
  // The value is set before the filter, so it remains the place in attackKinds and not the place
  // in the shortened list. evolutionEntry relies on this to turn the number back into a name.
  return attackKinds
    .map((kind, value) => ({ text: labelText(attackNames[kind], level.language), value }))
    .filter(({ value }) => [...bornAttacks, ...evolved].includes(attackKinds[value]));
}

/** What an evolution is taken for; none for most. */
export const evolutionDetail: Choices = (level, answers) => {
  const evolution = Number(answers[0]);
  if (isForAttack(evolution)) return attacksOfFamiliar(level);
  const store = Evolutions.getById(evolution)?.store;
  if (store === 'comp') return choicesOf(Competences_leveling.records, level.language);
  // The counted values are lowered by one, so a choice numbered 1 is kept as 0. Any other
  // evolution gives an empty list and needs no detail.
  return store === 'elem'
    ? countedChoices(energyNames, level.language).map(({ text, value }) => ({ text, value: value - 1 }))
    : [];
};

/** As the list of evolutions keeps it: "5_1_morsure,". */
export function evolutionEntry([evolution, detail = 0]: Answers): string {
  // Without a detail, 0 is written: an evolution 12 that needs none gives "12_1_0,". The closing
  // comma lets entries be appended to one another.
  return `${evolution}_1_${isForAttack(Number(evolution)) ? attackKinds[Number(detail)] : detail},`;
}

/**
 * The cost is kept as text, hence the comparison with '1' and not with a number.
 */
export const evolutionsOfFamiliars: Choices = ({ language }) =>
  choicesOf(
    Evolutions.where(({ id, cout }) => cout === '1' && id !== evolutionIds.mount),
    language,
  );
