/** Every creature as an ally, companion or familiar, every template, and every evolution. */

import type { AlliesPer } from '../../src/model/allies-per';
import { classIds } from '../../src/model/ids/classes';
import { raceIds } from '../../src/model/ids/races';
import { sizes } from '../../src/model/ids/sizes';
import type { MonstreB } from '../../src/model/monstre-b';
import type { Perso } from '../../src/model/perso';
import { freeEvolutions } from '../../src/rules/creatures/evolutions';
import { type Body, offers, withRank } from '../../src/rules/creatures/evolving';
import { templateNames } from '../../src/rules/creatures/templates';
import { MonstresB } from '../../src/store/creatures';
import { EidolonProfils } from '../../src/store/eidolons';
import { Pouvoirs } from '../../src/store/powers';
import { listOf } from '../../src/text/id-lists';
import type { Explorer } from './explorer';
import { inBatches, veteranOf } from './picks';
import { twinOf } from './sheet';
import type { Survey } from './survey';

const SLOTS = 10;
const DIRE_WOLF = 102;

/**
 * The place in the batch picks the slot: `_archetypes` of the ally at index 2 becomes
 * `allie3_archetypes`. A batch must therefore hold no more than SLOTS allies.
 */
const inSlots = (allies: readonly object[]): Partial<AlliesPer> =>
  Object.fromEntries(
    allies.flatMap((fields, place) =>
      Object.entries(fields).map(([field, value]) => [`allie${place + 1}${field}`, value]),
    ),
  );

/** Creatures share most of their abilities, so each is read in one language only, in turn. */
const languageAt = (turn: number) => ({ langue: turn % 2 ? 'francais' : 'english' }) as const;

const [WYRMLING, GREAT_WYRM] = [1, 12];

/** Companions come with their masters, and templates by themselves. Of a dragon, the youngest and the oldest will do. */
function standsForItself({
  compagnon_animal,
  vrai_monstre,
  arch_base,
  dragon_veritable,
  dragon_vet_cat_age,
}: MonstreB): boolean {
  // Age alone decides for a dragon, so the ages in between drop out before the other tests.
  if (dragon_veritable) return [WYRMLING, GREAT_WYRM].includes(dragon_vet_cat_age);
  return arch_base === '' && (vrai_monstre || !compagnon_animal);
}

function callCreatures(survey: Survey, master: Perso): void {
  const creatures = MonstresB.where(standsForItself);
  // Of the half-dragons one colour is enough, and the name is completed with it; other names pass
  // unchanged.
  const templates = templateNames.flatMap(Object.keys).map((name) => (name === 'demi-dragon' ? `${name} rouge` : name));
  const added = Pouvoirs.where(({ type, electif }) => type === 'pouvoir de monstre' && electif).map(({ id }) => id);
  // Templates and added powers all go on the same wolf, so that only they differ. Powers are
  // packed up to 50 to a wolf: 120 of them would take three wolves, not 120.
  const allies = [
    ...creatures.map(({ id }) => ({ '': id })),
    ...templates.map((template) => ({ '': DIRE_WOLF, _archetypes: `,${template},` })),
    ...inBatches(added, 50).map((ids) => ({ '': DIRE_WOLF, _pouvoirs_sup: listOf(ids) })),
  ];
  // Up to ten allies share one sheet, and the language changes from batch to batch, starting with
  // English.
  for (const [turn, batch] of inBatches(allies, SLOTS).entries())
    survey.lookAt(twinOf(master, languageAt(turn), inSlots(batch)));
}

/** Those who have such a companion, one of each class and archetype, take the kinds in turn. */
function keep(
  survey: Survey,
  slot: 'familier' | 'compagnon_animal' | 'destrier',
  fits: (kind: MonstreB) => unknown,
): void {
  const keepers = survey.veterans.filter((perso) => perso[`${slot}_niv`] > 0);
  // The map keeps one veteran for each key, the last one found, so two with the same classes and
  // archetype count once.
  const masters = [
    ...new Map(keepers.map((perso) => [[perso.classe1, perso.classe2, perso.arch1].join(), perso])).values(),
  ];
  const kinds = MonstresB.where((kind) => Boolean(fits(kind)));
  // The longer list sets the number of turns and the shorter one starts over: with 3 masters and 7
  // kinds, the first master gets kinds 0, 3 and 6. Neither list may be empty, as a remainder by 0
  // is no index.
  for (let turn = 0; turn < Math.max(masters.length, kinds.length); turn++) {
    survey.lookAt(twinOf(masters[turn % masters.length], languageAt(turn), { [slot]: kinds[turn % kinds.length].id }));
  }
}

function evolve(survey: Survey): void {
  const master = veteranOf(survey, classIds.summoner);
  for (const { id: form } of EidolonProfils.records) {
    const body: Body = { master, form, size: sizes.medium, points: 1000 };
    let list = freeEvolutions(form);
    // Each evolution is raised at most once, even if further ranks are on offer, which is what
    // ends the loop.
    const tried = new Set<number>();
    for (;;) {
      // The offers are worked out again on each pass, because the list they depend on has just
      // grown.
      const offer = offers(body, list)
        .flat()
        .find(({ evolution, isAllowed }) => isAllowed && !tried.has(evolution.id));
      if (!offer) break;
      tried.add(offer.evolution.id);
      list = withRank(body, list, offer, offer.rank + 1);
    }
    survey.read(master, { eidolon_profil_modele: `${form}_0_${sizes.medium}`, eidolon_evolutions_base: list });
  }
}

/**
 * The careers must have been followed first, since companions and eidolons go to the veterans they
 * leave in the survey. Clearing the plan keeps the last career's archetype and path off the new
 * fighter.
 */
export function callAllies(survey: Survey, explorer: Explorer): void {
  explorer.plan = {};
  callCreatures(survey, explorer.create(raceIds.human, classIds.fighter, 1));
  keep(survey, 'familier', ({ familier, familier_sup }) => familier || familier_sup);
  keep(survey, 'compagnon_animal', ({ compagnon_animal }) => compagnon_animal);
  keep(survey, 'destrier', ({ destrier }) => destrier);
  evolve(survey);
}
