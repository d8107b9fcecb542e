/** What the careers have not come to, many at a time: options, feats, traits, items and spells. */

import { classIds } from '../../src/model/ids/classes';
import { raceIds } from '../../src/model/ids/races';
import type { Perso } from '../../src/model/perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import { classSlots } from '../../src/model/tables/class-slots';
import { contextOf } from '../../src/rules/character-context';
import { standardTraits, transIdTraitRacial } from '../../src/rules/creation/racial-traits';
import { powersIn } from '../../src/rules/powers-in';
import { Applicant, meets } from '../../src/rules/prerequisites';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { spellAttacks, spellDetails } from '../../src/rules/spells/spell-details';
import { getNivSort } from '../../src/rules/spells/spell-levels';
import { affToTxt } from '../../src/rules/texts/afflictions';
import { Afflictions } from '../../src/store/afflictions';
import { Objets } from '../../src/store/items';
import { Dons, Sorts, Traits } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { Races } from '../../src/store/races';
import { listOf } from '../../src/text/id-lists';
import type { Explorer } from './explorer';
import { excusedFrom, named } from './flaws';
import { itemsOf } from './prerequisites';
import { linesOf, passerBy, twinOf } from './sheet';
import { featureOf, type Survey } from './survey';

/**
 * The last batch may be shorter: 45 things in batches of 18 give 18, 18 and 9. An empty list gives
 * no batch.
 */
export function inBatches<T>(things: readonly T[], size: number): T[][] {
  return Array.from({ length: Math.ceil(things.length / size) }, (_, batch) =>
    things.slice(batch * size, (batch + 1) * size),
  );
}

function byHolder(powers: readonly Pouvoir[], holderOf: (power: Pouvoir) => Perso | undefined): Map<Perso, Pouvoir[]> {
  const groups = new Map<Perso, Pouvoir[]>();
  for (const power of powers) {
    const holder = holderOf(power);
    // A power without a holder is dropped. Groups are told apart by the object itself, so holderOf
    // must return the same Perso each time, not a fresh copy.
    if (holder) groups.set(holder, [...(groups.get(holder) ?? []), power]);
  }
  return groups;
}

const idsOf = (powers: readonly Pouvoir[]) => listOf(powers.map(({ id }) => id));

export function veteranOf({ veterans }: Survey, classId: number): Perso {
  // Looks at every class slot, so a character with the class as a second one will do, and the
  // first found is taken.
  const veteran = veterans.find((perso) => classSlots.some((slot) => perso[`classe${slot}`] === classId));
  if (!veteran) throw new Error(`nobody of class ${classId}`);
  return veteran;
}

/** A rage power is one of its kind, a terrain one of its family. Where one is offered, all are, once they may be taken. */
const kindOf = (power: Pouvoir) =>
  power.type === 'pouvoir de classe' ? power.deroule_sur_pouId || featureOf(power) : power.type;

/** The options of classes, each with its class. */
export function classOptionsOf({ offered }: Survey): Map<Pouvoir, number> {
  // Turns the offered powers into kinds, each with its class. If several classes offer the same
  // kind, the last one read stands for it.
  const classOfKind = new Map(powersIn(offered.keys()).map((power) => [kindOf(power), offered.get(power.id) ?? 0]));
  // The kind of a feat or a spell is merely its type, so a single one on offer would make every
  // feat or spell an option of that class.
  for (const kind of ['don', 'sort']) classOfKind.delete(kind);
  return new Map(
    Pouvoirs.records
      .map((power) => [power, classOfKind.get(kindOf(power)) ?? 0] as const)
      .filter(([, classe]) => classe),
  );
}

function takeOptions(survey: Survey): void {
  const options = classOptionsOf(survey);
  // For a power with daily uses it is not enough that somebody holds it; it stays on the list
  // until somebody has uses of it.
  const left = [...options.keys()].filter(
    ({ id, utilisations_quotidiennes }) => !(utilisations_quotidiennes ? survey.usable : survey.held).has(id),
  );
  // An option of a mystery goes to a veteran with that same mystery. A domaine of 0 matches
  // nobody, and the option then goes to a veteran of its class.
  const ofMystery = ({ domaine }: Pouvoir) =>
    survey.veterans.find(({ mystere_ora }) => domaine && mystere_ora === domaine);
  for (const [veteran, powers] of byHolder(
    left,
    (power) => ofMystery(power) ?? veteranOf(survey, options.get(power) ?? 0),
  )) {
    survey.read(twinOf(veteran, { pouvoirs_du_perso_base: veteran.pouvoirs_du_perso_base + idsOf(powers) }));
  }
}

/** With those of the feats that it asks for. */
function allItemsOf({ conditions }: Pouvoir): string[] {
  // Collects the lists of ids after each "pou:", so "pou:1372,//BBA:4//" gives "1372,". Unlike the
  // items below, these come from all the ways, not just the first.
  const asked = powersIn(conditions.match(/(?<=\bpou:)[\d,]+/g)?.join('') ?? '');
  return [...itemsOf(conditions)[0], ...asked.filter(({ type }) => type === 'don').flatMap(allItemsOf)];
}

/** A feat goes to whoever comes nearest to its prerequisites, who takes the last level once more. */
function takeFeats(survey: Survey, explorer: Explorer): void {
  const applicants = survey.veterans
    .filter(({ classe1_niv }) => classe1_niv === 20)
    .map((perso) => new Applicant(perso, undefined));
  // Counts the items met, those of the required feats included, and takes the first of those with
  // the highest count.
  const nearestTo = (feat: Pouvoir) => {
    const items = allItemsOf(feat);
    const met = applicants.map((who) => items.filter((item) => meets(who, item)).length);
    return applicants[met.indexOf(Math.max(...met))].character;
  };
  const feats = Dons.where(({ base_de_deroulement }) => !base_de_deroulement);
  // Feats with the same conditions have the same nearest person, so the search through all
  // applicants runs once for each distinct text.
  const holders = new Map(feats.map((feat) => [feat.conditions, feat]));
  const holderFor = new Map([...holders].map(([conditions, feat]) => [conditions, nearestTo(feat)]));
  for (const [veteran, ofVeteran] of byHolder(feats, ({ conditions }) => holderFor.get(conditions))) {
    // The applicants are at level 20, so the twin steps back to 19 to have one level left to take.
    const perso = twinOf(veteran, { classe1_niv: 19 });
    // The plan must be set before takeLevel, which has the feats of this veteran from there.
    explorer.plan = { feats: ofVeteran };
    explorer.takeLevel(perso.classe1);
    survey.read(perso);
  }
}

function takeTraits(survey: Survey, explorer: Explorer): void {
  for (const traits of inBatches(Traits.records, 40)) {
    explorer.plan = { traits };
    survey.read(explorer.create(raceIds.human, classIds.bard, 1));
  }
  for (const race of Races.records) {
    // A race that belongs to another is created as its parent, with the parent's traits translated
    // to its own ids. A race without a parent stands for itself.
    const parent = Races.getById(race.race_affiliee);
    const { chosen, available } = standardTraits(parent ?? race);
    const traits = [...chosen, ...available].map(({ id }) => transIdTraitRacial(id, race.id));
    explorer.plan = { racialTraits: powersIn(traits) };
    survey.read(explorer.create((parent ?? race).id, classIds.sorcerer, 1));
  }
}

/**
 * The length of this list is also the size of a batch in carryItems, so every item of a batch
 * finds a slot.
 */
const anySlots = [
  'autre1',
  'autre2',
  'autre3',
  'autre4',
  'autre5',
  'tete',
  'front',
  'yeux',
  'cou',
  'torse',
  'corps',
  'taille',
  'epaules',
  'poignets',
  'mains',
  'doigt1',
  'doigt2',
  'pieds',
] as const;

/** Where an item is worn is nothing to its power. */
function carryItems(survey: Survey): void {
  const bearer = passerBy();
  // Keyed by the pair of powers, worn and possessed, so that items which give the same pair are
  // tried once, with the last of them.
  const byPower = new Map(
    Objets.where(({ pou_lie, pou_lie_possession }) => pou_lie || pou_lie_possession).map((item) => [
      `${item.id_pou_lie} ${item.id_pou_lie_possession}`,
      item.id,
    ]),
  );
  for (const items of inBatches([...byPower.values()], anySlots.length)) {
    // The place in the batch chooses the slot: the third item goes into
    // objets_equipes_autre3_base. The same ids are listed in the backpack as well.
    const worn = Object.fromEntries(items.map((id, place) => [`objets_equipes_${anySlots[place]}_base`, id]));
    const sac_a_dos = listOf(items.map((id) => `${id}_1_-1/_-1/`));
    survey.read(twinOf(bearer, { ...worn, sac_a_dos }));
  }
}

/** Each spell's note, at the lowest caster level of a full caster and at the highest; each affliction's block. */
function readNotes(survey: Survey): void {
  // The excuse counts for the notes of spells; the blocks of afflictions are all read.
  const excused = excusedFrom('oddFigure');
  for (const langue of ['english', 'francais'] as const) {
    const wizard = twinOf(veteranOf(survey, classIds.wizard), { langue });
    recalculate(wizard, { everything: true });
    const c = contextOf(wizard);
    const cast = {
      line: { kind: 'spellLike', fromItem: false },
      metamagic: [],
      attacks: spellAttacks(c),
      dc: 15,
    } as const;
    for (const spell of Sorts.where(({ id }) => !excused.has(id))) {
      // Twice the spell's level less one: level 3 gives caster level 5, level 9 gives 17. Level 0
      // would give -1 and is raised to 1.
      for (const level of [Math.max(1, 2 * getNivSort(spell) - 1), 20]) {
        const details = spellDetails(c, { ...cast, spell, casting: { level, metamagic: [] } });
        survey.note(named(spell) + linesOf(details), `caster level ${level}`);
      }
    }
    for (const { id, nom_EN } of Afflictions.records) survey.note(linesOf(affToTxt(c, id, langue)), nom_EN);
  }
}

/**
 * Expects a survey that the careers have already filled. Its veterans take the options and feats,
 * and what was offered to them decides which kinds count as options.
 */
export function pickTheRest(survey: Survey, explorer: Explorer): void {
  takeOptions(survey);
  takeFeats(survey, explorer);
  takeTraits(survey, explorer);
  carryItems(survey);
  readNotes(survey);
}
