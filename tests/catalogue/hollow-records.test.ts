/**
 * Records that promise something and do nothing, found on the sheets of whole characters and their allies. Where a
 * finding is right as it is, the power's row says why: `excused: { idleSwitch: '...' }`.
 */

import { beforeAll, describe, expect, it, onTestFinished } from 'vitest';
import { classIds } from '../../src/model/ids/classes';
import { powerIds } from '../../src/model/ids/powers';
import { type Flaw, Pouvoir } from '../../src/model/pouvoir';
import { contextOf } from '../../src/rules/character-context';
import { powersIn } from '../../src/rules/powers-in';
import { Classes } from '../../src/store/classes';
import { Pouvoirs_a_activer } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { Races } from '../../src/store/races';
import { character } from '../rules/character';
import { callAllies } from './allies';
import { idleQuestions, idleQuestionsOfRewards, idleQuestionsOfTraits } from './answers';
import { followCareers } from './careers';
import { Explorer } from './explorer';
import { excusedFrom, named, oddFigures, ruledPowers, withoutDomainLevel } from './flaws';
import { idleFeats, oneOfEachFamily } from './idle-feats';
import { choosable, isInAList, obtainable } from './obtainable';
import { classOptionsOf, pickTheRest, veteranOf } from './picks';
import { outOfReach } from './prerequisites';
import { sheetOf } from './sheet';
import { otherStarts } from './starts';
import { Survey } from './survey';
import { idleSwitches, oneOfEachKind } from './switches';

/**
 * Filled once in beforeAll and then shared by the tests. What it has gathered does not change when
 * a test spoils a record afterwards, so a test that needs the spoilt record on a sheet fills a
 * small survey of its own.
 */
const survey = new Survey();
let idle: Pouvoir[];

// The careers go first: pickTheRest hands its options and feats to the veterans in the survey, and
// veteranOf throws when a class has none. The idle switches are worked out here as well, while
// every record is still as the catalogue has it.
beforeAll(() => {
  const explorer = new Explorer(1);
  followCareers(survey, explorer);
  pickTheRest(survey, explorer);
  callAllies(survey, explorer);
  // Excused powers and heads of families are left out before oneOfEachKind chooses, so none of
  // them can be the one that stands for its kind.
  const excused = excusedFrom('idleSwitch');
  idle = idleSwitches(
    survey,
    oneOfEachKind(Pouvoirs_a_activer.where(({ id, base_de_deroulement }) => !base_de_deroulement && !excused.has(id))),
  );
});

/**
 * Gives names instead of records, so that a failing comparison with an empty list prints the
 * culprits, as in "1372 Dodge".
 */
function unexcused(flaw: Flaw, powers: readonly Pouvoir[]): string[] {
  const excused = excusedFrom(flaw);
  return powers.filter(({ id }) => !excused.has(id)).map(named);
}

/** A power of the catalogue, spoilt for one test. */
function spoil(id: number, changes: Partial<Pouvoir>): Pouvoir {
  const power = Pouvoirs.getById(id) as Pouvoir;
  // Remembers just the fields about to change. The record is the one in the store, changed in
  // place, so that where() and the rules see the spoilt values.
  const before = Object.fromEntries(Object.keys(changes).map((field) => [field, power[field as keyof Pouvoir]]));
  // Registered before the change, so that the old values come back even when the test fails. This
  // ties spoil to a running test: it cannot be called from a describe block or from beforeAll.
  onTestFinished(() => void Object.assign(power, before));
  return Object.assign(power, changes);
}

/**
 * The first number is a domain, for the field domaine_pre1, and the second the id of a power.
 * WEATHER below is a domain, too.
 */
const [GOOD, TOUCH_OF_GOOD] = [2, 3693];
const [DODGE, MOBILITY, LIGHTNING_LORD, WEAPON_MASTER, WEATHER] = [1372, 1373, 3705, 6467, 6];
/**
 * A function, so that the context is built after the test has spoilt the power.
 */
const weatherCleric = () => contextOf(character('human cleric 8, Wis 14', { with: { domaine_pre1: WEATHER } }));

describe('a power with a rule or a bonus', () => {
  // Works out what is obtainable anew at each call, because one test adds a power to the store in
  // between. The parameter hides the shared survey of the same name.
  function withoutOwner(survey: Survey): string[] {
    const had = obtainable(survey);
    const ruled = ruledPowers();
    return unexcused(
      'unobtainable',
      Pouvoirs.where(({ id, opt_bazar }) => (ruled.has(id) || opt_bazar !== '') && !had.has(id)),
    );
  }

  it('can be had by somebody', () => expect(withoutOwner(survey)).toEqual([]));

  it('is found when nothing gives it', () => {
    // The bonus in opt_bazar is enough to bring it under the check, and no list or record names an
    // id this high. It must leave the store afterwards, since other tests walk through the same
    // powers.
    const forgotten = new Pouvoir({ id: 1_000_000, nom_EN: 'Forgotten', opt_bazar: '__CA_esq:1__' });
    Pouvoirs.add(forgotten);
    onTestFinished(() => Pouvoirs.remove(forgotten));
    expect(withoutOwner(survey)).toEqual(['1000000 Forgotten']);
  });
});

describe('a power with uses', () => {
  // A power that nobody in the survey holds is passed over here; whether it can be had at all is
  // the matter of the test above.
  const withoutNumber = ({ held, usable }: Survey) =>
    unexcused(
      'noUses',
      Pouvoirs.where(
        ({ id, utilisations_quotidiennes }) => utilisations_quotidiennes && held.has(id) && !usable.has(id),
      ),
    );

  it('has a number of them', () => expect(withoutNumber(survey)).toEqual([]));

  it('is found when it has none', () => {
    // Dodge gets the mark of daily uses but nothing that says how many, so the fighter holds it
    // without its becoming usable.
    spoil(DODGE, { utilisations_quotidiennes: true });
    const small = new Survey();
    small.lookAt(character('human fighter 1', { owns: [DODGE] }));
    expect(withoutNumber(small)).toEqual(['1372 Dodge']);
  });
});

describe('a power of a domain, mystery or bloodline', () => {
  it('reads the level in it', () => expect([...survey.withoutDomainLevel]).toEqual([]));

  it('is found when it names another', () => {
    // The power now claims domain 7, while the cleric has domain 6.
    spoil(LIGHTNING_LORD, { domaine: WEATHER + 1 });
    expect(withoutDomainLevel(sheetOf(weatherCleric()))).toEqual([expect.stringContaining('Lightning Lord')]);
  });
});

describe('a switch', () => {
  it('changes a figure or adds a line', () => expect(idle.map(named)).toEqual([]));

  it('is found when it only names itself', () => {
    // Rage is the counterpart: a switch that does change the sheet and so must not be reported
    // with the silent one.
    const rage = Pouvoirs.getById(powerIds.rage) as Pouvoir;
    const silent = spoil(powerIds.spellMastery, { activation_utile: true });
    expect(idleSwitches(survey, [silent, rage])).toEqual([silent]);
  });
});

describe('a number to enter', () => {
  it('starts at the one that the sheet names for the feature', () =>
    expect(otherStarts(survey, Pouvoirs_a_activer.records)).toEqual([]));

  it('is found when it starts at another', () => {
    const touch = spoil(TOUCH_OF_GOOD, { variable_a_entrer: 'var' });
    // At level 8 the level and its half, 4, lie apart, so a wrong start can be told from the right
    // one: "8 for 4".
    const small = new Survey();
    small.lookAt(character('human cleric 8', { with: { domaine_pre1: GOOD } }));
    expect(otherStarts(small, [touch])).toEqual(['3693 Touch of Good: 8 for 4']);
  });
});

describe('a question of the wizards', () => {
  it('about a class makes a difference to the sheet', () => expect(idleQuestions(survey.asked.values())).toEqual([]));
  it('about a trait does so, too', () => expect(idleQuestionsOfTraits()).toEqual([]));
  it('about the reward of a favoured class as well', () => expect(idleQuestionsOfRewards()).toEqual([]));

  it('is found when its answer stands nowhere', () => {
    const ofWeaponMaster = [...survey.asked.values()].filter(({ question }) => question.itemId === 'lev3_weaponMaster');
    // Checked before the spoiling as well, so that the finding below can come from nothing but the
    // changed field.
    expect(idleQuestions(ofWeaponMaster)).toEqual([]);
    spoil(WEAPON_MASTER, { particularite: false });
    expect(idleQuestions(ofWeaponMaster)).toEqual(['lev3_weaponMaster']);
  });
});

describe('a feat', () => {
  const excused = excusedFrom('idleFeat');
  // An excuse on the head of a family holds for its members, which name the head in
  // deroule_sur_pouId.
  const isExcused = ({ id, deroule_sur_pouId }: Pouvoir) => excused.has(id) || excused.has(deroule_sur_pouId);

  it('adds more to the sheet than its name', () => {
    const feats = oneOfEachFamily().filter((feat) => !isExcused(feat));
    expect(idleFeats(survey, feats).map(named)).toEqual([]);
  });

  it('is found when it gives nothing', () => {
    const hollow = new Pouvoir({ id: 1_000_000, nom_EN: 'Hollow Feat', type: 'don', toujours_actif: true });
    // The feat is handed to characters by its id, so the record has to be in the store to be
    // looked up.
    Pouvoirs.add(hollow);
    onTestFinished(() => Pouvoirs.remove(hollow));
    expect(idleFeats(survey, [hollow])).toEqual([hollow]);
  });
});

describe('prerequisites', () => {
  // Asks for three fields only, so that classes can be checked in the same way as powers.
  function unmet<T extends Pick<Pouvoir, 'id' | 'nom_EN' | 'conditions'>>(
    wanted: readonly T[],
    given: Iterable<number>,
  ): string[] {
    return outOfReach(wanted, given, survey.veterans, veteranOf(survey, classIds.wizard)).map(named);
  }

  /** Features that a choice replaces and the heads of families are had by nobody. */
  function unmetOfPowers(): string[] {
    const open = [...survey.held, ...choosable(survey).map(({ id }) => id)];
    // A power with conditions does not count as given, even if a veteran holds it. It has to be
    // opened through its own conditions, or else whatever the survey holds would pass unchecked.
    // An id without a record is dropped.
    const isGiven = (power?: Pouvoir) => power?.conditions === '' && !power.base_de_deroulement;
    const wanted = Pouvoirs.where(({ conditions, base_de_deroulement }) => conditions !== '' && !base_de_deroulement);
    return unmet(
      wanted,
      open.filter((id) => isGiven(Pouvoirs.getById(id))),
    );
  }

  it('of powers can be met', () => expect(unmetOfPowers()).toEqual([]));
  it('of classes can be met', () => expect(unmet(Classes.records, survey.held)).toEqual([]));

  // The first row makes a circle: Dodge asks for Mobility, which asks for Dodge, so neither opens
  // the other. The last has a colon but no closing "//", so outOfReach does not count it as closed
  // and never as met.
  it.each([
    ['a feat that asks for this one', `pou:${MOBILITY},//`],
    ['a feature that its choice replaces', `pou:${powerIds.channelEnergy},//`],
    ['more than any level gives', 'BBA:21//'],
    ['a code that there is not', 'dex:13//'],
    ['an item that is not closed', 'carac:dex13'],
  ])('are found when they ask for %s', (_, conditions) => {
    spoil(DODGE, { conditions });
    // Looks for Dodge among the results instead of comparing the whole list, since feats that
    // build on Dodge fall out of reach along with it.
    expect(unmetOfPowers()).toContain('1372 Dodge');
  });
});

describe('figures', () => {
  it('are never empty or absurd, in English or French', () => expect([...survey.oddFigures]).toEqual([]));

  it.each([
    ...['Heat Aura (4d4, 0/d)', 'Contact purificateur (-1/j)', 'Stench (DC 11, 0 rd)', 'Unholy Champion (CL 0)'],
    ...[
      'Paralysie (DD 0)',
      'Attack -2 ()',
      'Paralysis ( , DC 15)',
      'Cruelty (DC 15 - )',
      'Speed NaN ft',
      ' constant — ',
    ],
  ])('are found in "%s"', (text) => expect(oddFigures(text)).not.toEqual([]));

  it('are found on a sheet', () => {
    // Only the French name is spoilt, so this also shows that read() goes through the sheet in
    // French.
    spoil(powerIds.rage, { nomV_FR: 'Rage ()' });
    const small = new Survey();
    small.read(character('human barbarian 1'));
    expect([...small.oddFigures.keys()]).toContainEqual(expect.stringContaining('Rage ()'));
  });
});

describe('what a player picks or switches on', () => {
  /** One of a family is described with the family. */
  function withoutSummary(): string[] {
    const options = classOptionsOf(survey);
    // An empty text counts as none, and so does a power that is not found, which lets the lookup
    // of the family below come up with nothing.
    const hasSummary = (power?: Pouvoir) => Boolean(power?.resume_EN && power.resume_FR);
    const ofRaces = powersIn(Races.records.map((race) => race.traits_de_base + race.traits_optionnels).join(''));
    const isPicked = (power: Pouvoir) => isInAList(power) || options.has(power) || ofRaces.includes(power);
    return Pouvoirs.where(
      (power) => isPicked(power) && !hasSummary(power) && !hasSummary(Pouvoirs.getById(power.deroule_sur_pouId)),
    ).map(named);
  }

  it('has a summary in both languages', () => expect(withoutSummary()).toEqual([]));

  it('is found when it lacks one', () => {
    spoil(DODGE, { resume_FR: '' });
    expect(withoutSummary()).toContain('1372 Dodge');
  });
});
