/*
 * Plays a character through creation and later levels by making seeded random choices among what
 * the rules offer. create() fills a new-character record in the store with race, scores, origins
 * and class, then hands over to chooseLevel(); raise() and takeLevel() start a fresh record for a
 * further level and meet it there. The rules read the stores and the character in use, so one game
 * at a time can run. Protected methods are the points where a subclass can choose differently.
 * Every draw moves the one shared state on, so an extra draw changes all choices after it.
 */
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import type { Perso } from '../../../src/model/perso';
import type { Pouvoir } from '../../../src/model/pouvoir';
import type { Race } from '../../../src/model/race';
import { abilities } from '../../../src/model/tables/abilities';
import '../../../src/rules';
import { archetypesBeside, archetypesOf } from '../../../src/rules/creation/classes';
import { answersTo } from '../../../src/rules/creation/questions';
import { raceQuestions } from '../../../src/rules/creation/race-questions';
import { standardTraits, swapTrait } from '../../../src/rules/creation/racial-traits';
import { keepTraitAnswers, traitQuestions } from '../../../src/rules/creation/trait-questions';
import { languagesOfRace, learnLanguage as learnAtFirst } from '../../../src/rules/leveling/spoken-languages';
import '../../../src/rules/leveling';
import { modCar } from '../../../src/rules/context';
import { refusalOf, takeFeatures } from '../../../src/rules/leveling/class-choice';
import { type Given, openOptions, optionForm, takeOptions } from '../../../src/rules/leveling/class-options/form';
import type { Answer, OptionChoice, Question } from '../../../src/rules/leveling/class-options/option';
import { classesLearning } from '../../../src/rules/leveling/classes-learning';
import { chosenWith, extraAbilities, takeExtraAbility } from '../../../src/rules/leveling/extra-abilities';
import { isOffered, raceOfReward, rewards, takeReward } from '../../../src/rules/leveling/favoured-reward';
import { favouredThings } from '../../../src/rules/leveling/favoured-things';
import { featChoices } from '../../../src/rules/leveling/feat-choices';
import { canPick, featsLeft } from '../../../src/rules/leveling/feats';
import { addLevel } from '../../../src/rules/leveling/further-level';
import { languagesLeft, learnLanguage } from '../../../src/rules/leveling/languages';
import { createCharacter } from '../../../src/rules/leveling/new-character';
import { type NewLevel, newLevel } from '../../../src/rules/leveling/new-level';
import { addRank, pointsLeft, startSkills } from '../../../src/rules/leveling/skills';
import { SpellTurn } from '../../../src/rules/leveling/spell-turn';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { NouveauPersoStore } from '../../../src/store/new-character';
import { Langues } from '../../../src/store/origins';
import { AlliesPers, Persos } from '../../../src/store/persisted';
import { Dons, Traits } from '../../../src/store/power-lists';
import { Races } from '../../../src/store/races';
import { settings } from '../../../src/store/settings';
import { Competences_leveling } from '../../../src/store/skills';
import { isPouIn, listOf } from '../../../src/text/id-lists';
import { spellLevels } from '../../../src/text/spell-levels';

/** A player who goes through the wizards and takes anything that they offer. The same seed makes the same choices. */
export class Player {
  /** InformationRule of each class option before it is chosen. */
  onChoice?: (level: NewLevel, question: Question, choices: readonly OptionChoice[], given: Given) => void;

  /**
   * The seed should be a whole number from 1 to 2147483646. Zero would stay zero for good, and
   * every draw would be the same.
   */
  constructor(private state: number) {}

  private random(): number {
    // The product stays far below the largest exact integer of a number, so the remainder is
    // exact. With a valid seed the state is never 0 nor the modulus, and the result lies strictly
    // between 0 and 1.
    this.state = (this.state * 48271) % 2147483647;
    return this.state / 2147483647;
  }

  pick<T>(things: readonly T[]): T {
    // For an empty list the index is 0 and the result undefined, though the type does not say so.
    // Callers that may meet an empty list use "?." on the result. A draw is spent even then.
    return things[Math.floor(this.random() * things.length)];
  }

  /**
   * Gives each thing a random place and sorts by it. The list passed in keeps its order, and one
   * draw is spent per thing.
   */
  shuffled<T>(things: readonly T[]): T[] {
    return things
      .map((thing) => ({ thing, place: this.random() }))
      .sort((a, b) => a.place - b.place)
      .map(({ thing }) => thing);
  }

  protected score(): number {
    // Gives 8 to 18: the draw stays below 1, so the floor is at most 10.
    return 8 + Math.floor(11 * this.random());
  }

  private flips(): boolean {
    return this.random() < 0.5;
  }

  /** A new character of the first level. `levels` is the one that it starts at. */
  create(raceId: number, classId: number, levels: number): Perso {
    // The stores are emptied and no character is in use, so that newLevel() below starts from the
    // new record alone.
    Persos.clear();
    AlliesPers.clear();
    settings().persoUtilise = '';
    const record = new NouveauPerso({ creation: true, nom: 'Lyra' });
    NouveauPersoStore.replace([record]);
    this.chooseRace(record, raceId);
    // The scores must be set before the origins, since the number of extra languages depends on
    // intelligence.
    for (const { field } of abilities) record[field] = this.score();
    this.chooseOrigins(record);
    // The class has to be on the record before specialise(), which looks up archetypes by it.
    Object.assign(record, { classe: classId, classe_pred1: classId, niveau_crea: levels });
    this.specialise(record);
    const character = this.chooseLevel(newLevel());
    // From here on the finished character is the one in use, which takeLevel() relies on.
    settings().persoUtilise = character.id;
    return character;
  }

  protected specialise(record: NouveauPerso): void {
    const first = this.pick(archetypesOf(record.classe));
    const second = first && this.pick(archetypesBeside(first));
    // A class without archetypes leaves first undefined and gives 0. The second needs a first and
    // another flip, so where both exist it comes up about one time in four.
    record.arch1 = this.flips() ? (first?.id ?? 0) : 0;
    record.arch2 = record.arch1 && second && this.flips() ? second.id : 0;
  }

  protected racialTraits(race: Race): readonly Pouvoir[] {
    const standard = standardTraits(race);
    // Tries up to three optional traits in random order. Each swap works on the result of the one
    // before, so later ones meet the set already changed.
    return this.shuffled(standard.available).slice(0, 3).reduce(swapTrait, standard).chosen;
  }

  protected traits(): readonly Pouvoir[] {
    return this.shuffled(Traits.records).slice(0, 2);
  }

  private chooseRace(record: NouveauPerso, raceId: number): void {
    const race = Races.getById(raceId);
    if (!race) throw new Error(`no race ${raceId}`);
    // The traits are stored first because the filter below reads them to find which questions
    // apply.
    Object.assign(record, { race: raceId, traits_raciaux: listOf(this.racialTraits(race).map(({ id }) => id)) });
    const gained: number[] = [];
    for (const question of raceQuestions.filter(({ trait }) => isPouIn(record.traits_raciaux, trait))) {
      const answer = this.pick(answersTo(question, record, 'english')).value;
      // Several questions may give a feat, so these answers are collected and written as one list;
      // assigning them one by one would keep just the last.
      if (question.field === 'dons_sup') gained.push(answer);
      else record[question.field] = answer;
    }
    record.dons_sup = listOf(gained);
  }

  private chooseOrigins(record: NouveauPerso): void {
    record.langues = languagesOfRace(record.race, record.traits_raciaux, record.parents_adopt);
    // A negative modifier counts as no extra language.
    let left = Math.max(0, modCar(record.intelligence));
    for (const { id } of this.shuffled(Langues.records)) {
      const spoken = left > 0 && learnAtFirst(record, '', id);
      // A refused language gives no object and is passed over without using up a choice. With a
      // modifier of 2 the loop accepts at most two, then runs through the rest without asking.
      if (typeof spoken !== 'object') continue;
      Object.assign(record, spoken);
      left--;
    }
    record.traits = listOf(this.traits().map(({ id }) => id));
    const asked = traitQuestions.filter(({ trait }) => isPouIn(record.traits, trait));
    const answers = asked.map(
      (question) => [question.itemId, this.pick(answersTo(question, record, 'english'))?.value] as const,
    );
    // A question with nothing to choose has an undefined answer and is dropped before the rest are
    // kept.
    keepTraitAnswers(record, new Map(answers.filter(([, answer]) => answer !== undefined)));
  }

  /** The next level of a character, in a class that it has or takes up. */
  raise(character: Perso, classId: number): void {
    // The character passed in is only recalculated; takeLevel() works on the one in use, so the
    // two must be the same.
    recalculate(character);
    this.takeLevel(classId);
  }

  /** The same for the character in use, as it was last worked out. */
  takeLevel(classId: number): void {
    // The record has to be replaced before newLevel() is called, because the class reaches it
    // through the store.
    NouveauPersoStore.replace([new NouveauPerso({ classe: classId })]);
    const level = newLevel();
    // Levels 4, 8, 12 and so on raise one ability by 1.
    if (level.number % 4 === 0) level.record[this.pick(abilities).field] = 1;
    this.chooseLevel(level);
  }

  /** Everything from the class options on. Gives the character that has the level. */
  private chooseLevel(level: NewLevel): Perso {
    const { record, character } = level;
    const refusal = refusalOf(level);
    if (refusal) throw new Error(refusal);
    // Takes the full hit die instead of rolling, so hit points do not depend on the seed.
    record.pv = level.classe?.DV ?? 0;
    // Features come before the options, and the favoured reward before skills and feats, so the
    // later steps work on a level that already holds the earlier gains.
    takeFeatures(level);
    this.chooseClassOptions(level);
    if (level.favouredClasses.includes(record.classe)) this.chooseReward(level);
    this.train(level);
    // Without a character this is the first level and a new one is made. Otherwise the level is
    // added to the existing object, which is also what is returned.
    if (!character) return createCharacter(record);
    addLevel(character, record);
    return character;
  }

  /** The steps for spells, skills, languages and feats. */
  protected train(level: NewLevel): void {
    this.chooseSpells(level);
    startSkills(level);
    // The picked skill may not be able to take a rank, so the loop goes by the points left and not
    // by the number of picks. The languages below work the same way.
    while (pointsLeft(level) > 0) addRank(level, this.pick(Competences_leveling.records));
    while (languagesLeft(level) > 0) learnLanguage(level, this.pick(Langues.records));
    this.chooseFeats(level);
  }

  private chooseClassOptions(level: NewLevel): void {
    const given = new Map<Question, Answer>();
    // The list of questions is fixed at the start, but the choices for each are worked out again
    // with the answers so far, since one answer can change what a later question offers. A
    // question that has dropped out of the form gets no choices and stays unanswered.
    for (const question of openOptions(level).flatMap(({ questions }) => questions)) {
      const fields = optionForm(level, given).flatMap(({ fields }) => fields);
      const choices = fields.find((field) => field.question === question)?.choices ?? [];
      // The callback also runs for a question without choices, and before the answer is stored.
      this.onChoice?.(level, question, choices, given);
      if (choices.length > 0) given.set(question, this.answer(question, choices).value);
    }
    takeOptions(level, given);
  }

  protected answer(_question: Question, choices: readonly OptionChoice[]): OptionChoice {
    return this.pick(choices);
  }

  private chooseReward(level: NewLevel): void {
    const reward = this.pick(rewards.filter((reward) => isOffered(level, reward)));
    const things = favouredThings(level, raceOfReward(level, reward));
    // The two things are drawn separately and may be the same; 0 stands in where there is nothing
    // to pick.
    takeReward(level, { reward, things: [this.pick(things)?.value ?? 0, this.pick(things)?.value ?? 0] });
    const abilities: Pouvoir[] = [];
    // Follows a chain: one ability may bring further ones to choose from, and the loop ends when
    // the last brings none. They are then taken together.
    for (let offered = extraAbilities(level, reward); offered.length > 0; ) {
      const ability = this.pick(offered);
      abilities.push(ability);
      offered = chosenWith(ability, level);
    }
    takeExtraAbility(level, abilities);
  }

  protected chooseSpells(level: NewLevel): void {
    for (const [place, classe] of classesLearning(level).entries()) {
      const turn = new SpellTurn(level, classe, place === 0 ? 1 : 2);
      turn.start();
      const known = spellLevels.flatMap((spellLevel) => turn.known(spellLevel));
      // An exchange needs a spell already known, and is made about half of the time.
      if (known.length > 0 && this.flips()) turn.exchange(this.pick(known));
      for (let tries = 0; !turn.isDone; tries++) {
        // A drawn spell level may have nothing on offer, which costs a try and nothing else. The
        // limit turns a class that cannot finish into an error that names it, instead of an
        // endless loop.
        if (tries > 1000) throw new Error(`${classe.nom_EN} ${level.classLevel} cannot learn its spells`);
        const offered = turn.available(
          this.pick(spellLevels.filter((spellLevel) => spellLevel <= turn.toLearn.highest)),
        );
        if (offered.length > 0) turn.learn(this.pick(offered));
      }
    }
  }

  private chooseFeats(level: NewLevel): void {
    while (featsLeft(level) > 0) {
      // Built anew in every round, because the feat just taken can change which ones are open.
      const isOpen = canPick(level, true);
      const feat = this.shuffled(Dons.records).find((feat) => !feat.base_de_deroulement && isOpen(feat));
      if (!feat) throw new Error('no feat to take');
      // If takeFeat() returns without taking the feat, the count left is unchanged and the next
      // round draws another.
      this.takeFeat(level, feat);
    }
  }

  /** Does nothing where the feat asks for something and there is nothing to choose. */
  protected takeFeat(level: NewLevel, feat: Pouvoir): void {
    const { questions, keep } = featChoices[feat.id] ?? { questions: [] };
    const answers: Answer[] = [];
    // Each question sees the answers given before it, so the order of the questions matters.
    for (const { choices } of questions) answers.push(this.pick(choices(level, answers))?.value);
    if (questions.length > 0 && answers[0] === undefined) return;
    keep?.(level, answers);
    // The id is appended with its comma, so the text stays a list of closed entries, such as
    // "12,40,".
    level.record.dons += `${feat.id},`;
  }
}
