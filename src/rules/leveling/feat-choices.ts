import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Classes } from '../../store/classes';
import { TypeDeMonstres } from '../../store/creature-types';
import { Domaines } from '../../store/domains';
import { Evolutions } from '../../store/eidolons';
import { Langues } from '../../store/origins';
import { Sorts } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { Races } from '../../store/races';
import { Competences_leveling } from '../../store/skills';
import { getValBazChp } from '../../text/bazar';
import { isPouIn } from '../../text/id-lists';
import { numRacToLan } from '../../text/vocabulary';
import { classIds } from '../bonuses/levels';
import { contextOf } from '../contexts';
import { idSet } from '../id-sets';
import { Applicant, meets } from '../prerequisites';
import { levelForClass } from '../spells/class-spells';
import { sortsSupDom } from '../spells/extra-spells';
import { aggregateSpells, aggregateSpellsCla, calcNLSPuiClaCond } from '../spells/spells-known';
import { maxNivSorts } from '../spells/spells-per-day';
import { type Choice, choicesOf, numbered, powersIn } from './choices';
import type { NewLevel } from './new-level';

/** Feats that are taken for something: a skill, a spell, a power of another class. */
export interface Question {
  /** The words of the title, in English. */
  title: readonly string[];
  /** What was answered before may narrow the choices. A later question without any is not asked. */
  choices: (level: NewLevel, answers: readonly number[]) => Choice[];
}

export interface FeatChoice {
  questions: readonly Question[];
  keep: (record: NouveauPerso, answers: readonly number[]) => void;
}

type FieldsOf<V> = { [K in keyof NouveauPerso]: NouveauPerso[K] extends V ? K : never }[keyof NouveauPerso];
type TextField = Extract<FieldsOf<string>, string>;
type NumberField = Extract<FieldsOf<number>, string>;

const append =
  (field: TextField, write: (answers: readonly number[]) => string) =>
  (record: NouveauPerso, answers: readonly number[]) => {
    Object.assign(record, { [field]: record[field] + write(answers) });
  };

const asList = (answers: readonly number[]) => answers.map((answer) => `${answer},`).join('');

type Choices = Question['choices'];

/** Two of the same kind: the second is not the first again. */
const twice = (title: string, choices: Choices): Question[] => [
  { title: [title, '#1'], choices },
  {
    title: [title, '#2'],
    choices: (level, answers) => choices(level, answers).filter(({ value }) => value !== answers.at(-1)),
  },
];

/** One question whose answer joins a list, or is kept alone. */
const addsTo = (field: TextField, title: string, choices: Choices): FeatChoice => ({
  questions: [{ title: [title], choices }],
  keep: append(field, asList),
});
const sets = (field: NumberField, title: string, choices: Choices): FeatChoice => ({
  questions: [{ title: [title], choices }],
  keep: (record, [answer]) => Object.assign(record, { [field]: answer }),
});

// Powers of classes

interface Learnable {
  /** The class whose level opens them. */
  classId?: number;
  hasConditions?: boolean;
  also?: (power: Pouvoir, level: NewLevel) => boolean;
}

const newPowers =
  (belongs: (power: Pouvoir, level: NewLevel) => boolean, { classId, hasConditions, also }: Learnable = {}): Choices =>
  (level) => {
    const had = idSet(level.powers);
    const who = new Applicant(level.character, level.record, level.record.dons);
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

const ofType =
  (type: string) =>
  (power: Pouvoir): boolean =>
    power.type === type;

const HEXES = 57;
const MAJOR_HEXES = 5190;
const GRAND_HEXES = 5191;

function hexTier({ powers }: NewLevel): number {
  if (isPouIn(powers, GRAND_HEXES)) return 2;
  return isPouIn(powers, MAJOR_HEXES) ? 1 : 0;
}

const REVELATIONS = 56;

const isOfMystery = (power: Pouvoir, { character, record }: NewLevel) =>
  isPouIn(power.pouvoirs_ajoutes_glob, REVELATIONS) && power.domaine === (character?.mystere_ora || record.mystere_ora);

/** What the character chose for a feat before, with the choices of this level. */
const chosenFor = (field: TextField, { character, record }: NewLevel): string =>
  getValBazChp(character?.option_baz ?? '', field, 'str') + record[field];

// Spells

const spellsThat =
  (belongs: (spell: Pouvoir, level: NewLevel) => boolean): Choices =>
  (level) =>
    choicesOf(
      Sorts.records.filter((spell) => belongs(spell, level)),
      level.language,
    );

const ownSpells =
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
const castingClasses: Choices = (level) => {
  const { character, record, language } = level;
  const slots = character ? ([1, 2, 3, 4, 5] as const).map((slot) => character[`classe${slot}`]) : [];
  const casting = Classes.where((classe) => {
    if (![...slots, record.classe].includes(classe.id)) return false;
    return maxNivSorts(calcNLSPuiClaCond(character, record, classe.id), classe.type_nb_sorts_jour) >= 1;
  });
  return choicesOf(casting, language);
};

/** Spells of a class that need nothing costly, up to a level. */
const plainSpells =
  (highest: number): Choices =>
  ({ character, record, language }, [classId]) => {
    const ofDomains = character
      ? Array.from({ length: highest }, (_, i) => sortsSupDom(contextOf(character), i + 1, classId)).join('')
      : '';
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

const spellExpertise = (field: TextField, highest: number): FeatChoice => ({
  questions: [
    { title: ['Class'], choices: castingClasses },
    { title: ['Spell'], choices: plainSpells(highest) },
  ],
  keep: append(field, ([classId, spell]) => `${classId}_${spell},`),
});

// Skills

const skillsThat =
  (belongs: (skill: (typeof Competences_leveling.records)[number], answers: readonly number[]) => boolean): Choices =>
  ({ language }, answers) =>
    choicesOf(
      Competences_leveling.where((skill) => belongs(skill, answers)),
      language,
    );

const firstSpecialty = 33;
const isKnowledge = (id: number) => id === 13 || (id >= 21 && id <= 29);
const isMental = (ability: string) => ['intelligence', 'charisme', 'sagesse'].includes(ability);

const abilityOf = (skill: number) => Competences_leveling.getById(skill)?.carac;

// Bloodlines

/** Whether the character has Skill Focus in the skill of a bloodline. */
function hasFocusFor(bloodline: { competences: string }, { powers }: NewLevel): boolean {
  const skill = Competences_leveling.getById(Number.parseInt(bloodline.competences, 10));
  return powersIn(powers).some((power) => power.nom_EN === `Skill Focus [${skill?.nom_EN}]`);
}

const otherBloodlines: Choices = (level) => {
  const own = [level.character?.lignage, level.record.lignage];
  const open = Domaines.where(
    (bloodline) => bloodline.domaine === 'lignage' && !own.includes(bloodline.id) && hasFocusFor(bloodline, level),
  );
  return choicesOf(open, level.language);
};

/** The powers of the bloodline that Eldritch Heritage opened. */
const heritagePowers =
  (steps: readonly (2 | 3 | 4)[]): Choices =>
  (level) => {
    const { character, record, powers, language } = level;
    const before = Number(getValBazChp(character?.option_baz ?? '', 'etrangeHeritage_1'));
    const bloodline = Domaines.getById(before || record.etrangeHeritage_1);
    const offered = powersIn(steps.map((step) => bloodline?.[`pou${step}`] ?? '').join(''));
    const had = idSet(powers + chosenFor('etrangeHeritage_2', level));
    return choicesOf(
      offered.filter((power) => !had.has(power.id)),
      language,
    );
  };

// Familiars

const MOUNT = 20;
const energies = ['fire', 'electricity', 'cold', 'acid', 'sonic'];

/** What an evolution is taken for; none for most. */
const evolutionDetail: Choices = ({ language }, [evolution]) => {
  const store = Evolutions.getById(evolution)?.store;
  if (store === 'comp') return choicesOf(Competences_leveling.records, language);
  return store === 'elem' ? numbered(energies, language).map(({ text, value }) => ({ text, value: value - 1 })) : [];
};

/** Evolutions for a natural attack are left to eidolons. */
const evolutionsOfFamiliars: Choices = ({ language }) =>
  choicesOf(
    Evolutions.where(({ id, cout, store }) => cout === '1' && id !== MOUNT && ['', 'elem', 'comp'].includes(store)),
    language,
  );

/** The humanoid subtypes with the races that bear their names. */
const humanoids: readonly (readonly [subtype: number, race: number])[] = [
  [28, 3],
  [30, 4],
  [32, 5],
  [35, 6],
  [40, 7],
  [43, 8],
];

const spellsOfOthers = (level: number): Question => ({
  title: ['Spell', 'Level', String(level)],
  choices: spellsThat((spell) => spell.Pal === undefined && [spell.Pre, spell.Inq, spell.Bar].includes(level)),
});

const notInherited = [2, 3];

/** By the ids of the feats. */
export const featChoices: Readonly<Record<number, FeatChoice>> = {
  4434: {
    questions: twice(
      'Skill',
      skillsThat(({ id }) => id >= firstSpecialty),
    ),
    keep: append('prodigeSkills', asList),
  },
  5419: {
    questions: [
      ...twice(
        'Skill',
        skillsThat(({ carac }) => isMental(carac)),
      ),
      ...twice('Language', ({ language }) =>
        choicesOf(
          Langues.where(({ nom_lic }) => !nom_lic),
          language,
        ),
      ),
    ],
    keep: append('cosmopolite', (answers) => answers.map((answer) => `${answer}_`).join('')),
  },
  5438: addsTo(
    'decouvertes',
    'Discovery',
    newPowers(ofType('decouverte'), { classId: classIds.alchemist, hasConditions: true }),
  ),
  5440: sets('classe_pred2', 'Class', ({ favouredClasses: [first], language }) =>
    choicesOf(
      Classes.where(({ id, typ_classe }) => typ_classe <= 1 && id !== first),
      language,
    ),
  ),
  5442: spellExpertise('con_magiques_min', 1),
  5443: spellExpertise('con_magiques_maj', 5),
  5450: sets('heritage_racial', 'Race', ({ language }) =>
    choicesOf(
      Races.where(({ id }) => !notInherited.includes(id)),
      language,
    ),
  ),
  5491: addsTo(
    'malefices',
    'Hex',
    newPowers(ofType('malefice'), {
      also: (power, level) => isPouIn(power.pouvoirs_ajoutes_glob, HEXES) && power.niv_min_typ <= hexTier(level),
    }),
  ),
  5504: sets('perfection_magique', 'Spell', ownSpells('tou')),
  5511: addsTo('pouvoirs_de_rage', 'Rage Power', newPowers(ofType('pouvoir de rage'), { classId: classIds.barbarian })),
  5552: addsTo('revelations', 'Revelation', newPowers(isOfMystery, { classId: classIds.oracle, hasConditions: true })),
  5577: addsTo('sort_de_pred', 'Spell', ownSpells('tou')),
  5591: sets(
    'talent_magique',
    'Spell',
    spellsThat((spell) => spell.Ens === 0),
  ),
  5592: addsTo(
    'talents',
    'Rogue Talent',
    newPowers(ofType('talent de roublard'), {
      also: (power, level) => !power.talent_de_maitre_roublard || level.levelIn(classIds.rogue) >= 10,
    }),
  ),
  7545: {
    questions: [
      { title: ['Skill', '#1'], choices: skillsThat(() => true) },
      {
        title: ['Skill', '#2'],
        choices: skillsThat(({ id, carac }, [first]) => id !== first && carac === abilityOf(first)),
      },
    ],
    keep: append('sangHermeen', asList),
  },
  7549: {
    questions: twice(
      'Skill',
      skillsThat(({ id }) => isKnowledge(id)),
    ),
    keep: append('erudit', asList),
  },
  7581: sets('nobleScionLangue', 'Language', ({ language }) =>
    choicesOf(
      Langues.where(({ id }) => [2, 3, 9, 13, 26, 32].includes(id)),
      language,
    ),
  ),
  7700: addsTo('revelationsAbondantes', 'Revelation', (level) =>
    choicesOf(
      powersIn(level.powers).filter(
        (power) =>
          isOfMystery(power, level) &&
          power.utilisations_quotidiennes &&
          !isPouIn(chosenFor('revelationsAbondantes', level), power.id),
      ),
      level.language,
    ),
  ),
  7703: sets('piegeRodeur', 'Ranger Trap', newPowers(ofType('piege de rodeur'), { hasConditions: true })),
  7704: addsTo(
    'arcanes',
    'Magus Arcana',
    newPowers(ofType('arcane'), { classId: classIds.magus, hasConditions: true }),
  ),
  7778: {
    questions: [1, 2, 3, 4].map(spellsOfOthers),
    keep: append('conOfficieuses', asList),
  },
  7794: addsTo(
    'speMag',
    'Spell',
    ownSpells(
      'tou',
      (spell, level) =>
        isPouIn(level.powers, schoolFeats[spell.ecole]) && !isPouIn(chosenFor('speMag', level), spell.id),
    ),
  ),
  7841: sets('etrangeHeritage_1', 'Bloodline', otherBloodlines),
  7842: addsTo('etrangeHeritage_2', 'Bloodline Power', heritagePowers([2, 3])),
  7843: sets('etrangeHeritage_3', 'Bloodline Power', heritagePowers([2, 3, 4])),
  7848: {
    questions: [
      { title: ['Evolution'], choices: evolutionsOfFamiliars },
      { title: ['Option'], choices: evolutionDetail },
    ],
    keep: append('familierEvolue', ([evolution, detail = 0]) => `${evolution}_1_${detail},`),
  },
  7859: addsTo('jugementPartial', 'Race', (level) => {
    const had = chosenFor('jugementPartial', level);
    return choicesOf(
      TypeDeMonstres.where(({ id }) => !isPouIn(had, id)),
      level.language,
    );
  }),
  7865: sets(
    'maleficeMag',
    'Spell',
    spellsThat((spell) => spell.Sor === 1),
  ),
  7867: addsTo('metaSpon', 'Spell', ownSpells('tos')),
  8104: sets('guideRevere', 'Subtype', ({ language }) =>
    humanoids.map(([value, race]) => ({ text: numRacToLan(race, language), value })),
  ),
};
