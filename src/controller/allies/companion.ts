/** The form of an animal companion, a mount or an eidolon. */

import { inLetters, t } from '../../app/screen-texts';
import type { MonstreB } from '../../model/monstre-b';
import type { SlotName } from '../../model/tables/creature-slots';
import { inOrder } from '../../platform/store';
import { type Handlers, pickFromList, type Screen, Select } from '../../platform/ui';
import { unavailable } from '../../rules/creatures/ally-slots';
import { intelligenceGained } from '../../rules/creatures/evolving';
import { calcVarCompAni, type GrowingKind } from '../../rules/creatures/progression';
import { slotOfKind, trainingOf } from '../../rules/creatures/training';
import { callEidolon } from '../../rules/leveling/eidolon';
import { lifeOf } from '../../rules/play/hit-points';
import { recalculate } from '../../rules/recalculation/recalculate';
import { isDead } from '../../rules/sheet/life-bar';
import { placeCompanion } from '../../rules/slots/allies';
import { creatureIn, slotNamed } from '../../rules/slots/slots';
import { ArchetypesAni } from '../../store/archetypes';
import { MonstresB } from '../../store/creatures';
import { languageSuffix } from '../../text/language';
import { getValTiretCode } from '../../text/numbered-codes';
import { companiform, scoreIds, sectionIds, sections } from '../../view/allies/companion';
import { tabs } from '../../view/viewer';
import { agrees } from '../agreement';
import { agreesToDrop, noteKept } from '../leaving';
import { showViewer } from '../viewer';
import { studied } from '../viewer/character';
import { evolutionRoutes, mostAspectPoints, showEvolving } from './evolutions';
import { alliesOf } from './shown-ally';
import { companionSkillRoutes, showSkillCount, showSkills, skillsOf } from './skills';
import { showFeats, showFeatsOffered, showTricks, teachingRoutes, timesTaken } from './teaching';
import { beginTraining, keepNow, showCount, trained } from './trained';

/**
 * The shared routes come first, so a route named here would win over one of the same name from
 * them.
 */
export const companionRoutes: Handlers = {
  ...teachingRoutes,
  ...companionSkillRoutes,
  ...evolutionRoutes,
  searchCreature: searching('compAni_type'),
  pressType: onPressType,
  changeCarac: showIncreases,
  valButtonTap: onValCompAni,
  backCompAni: onBackCompAni,
};

export const byName = (creatures: readonly MonstreB[]) =>
  inOrder(creatures, [`nomCS_${languageSuffix(studied().langue)}` as const]);

/**
 * Stands in for the score while no creature is chosen, as there is none to read it from.
 */
const usualIntelligence = 6;

/**
 * The steps depend on each other. The eidolon is called before its slot is looked up, the
 * character is recalculated before the creature's scores are read, and beginTraining comes before
 * the show functions, which take the kind from trained(). The state to compare with is noted last,
 * once the fields are filled.
 */
export function openCompanion(kind: GrowingKind): Screen {
  const character = studied();
  const allies = alliesOf(character);
  if (kind === 'eidolon') callEidolon(character);
  const slot = slotNamed(slotOfKind[kind]);
  // An eidolon has no creature number to choose, so it counts as chosen; for the other kinds 0
  // means that none is.
  const isChosen = kind === 'eidolon' || allies[slotOfKind[kind]] !== 0;
  if (slot && isChosen) recalculate(character);
  const { archetype, bonusCarac, dons, nom, pvAut, tours, tours_sup } = trainingOf(allies, kind);
  // One digit for each score, in the order of scoreIds: '010200' becomes 0, 1, 0, 2, 0, 0. The
  // place at index 3 is that of intelligence. enteredOn joins the digits again, so each increase
  // must stay below ten.
  const increases = [...bonusCarac].map(Number);
  // The score of a chosen creature already includes increases and evolutions. Both are taken off
  // below to find what it began with: 10 with an increase of 1 and 2 from evolutions leaves 7. A
  // missing or unreadable score counts as 0.
  const score = slot && isChosen ? Number(creatureIn(allies, slot)?.intelligence_perm) || 0 : usualIntelligence;
  const evolved = kind === 'eidolon' ? intelligenceGained(allies.eidolon_evolutions_base) : 0;
  beginTraining({
    kind,
    feats: dons,
    tricks: tours,
    bonusTricks: tours_sup,
    intelligence: score - increases[3] - evolved,
  });

  const screen = companiform.create({
    kind,
    language: character.langue,
    hitDice: calcVarCompAni(character, kind, 'DV'),
    creatures: byName(MonstresB.where((entry) => (kind === 'destrier' ? entry.destrier : entry.compagnon_animal))),
    archetypes: ArchetypesAni.where(({ type }) => type === 'compAni'),
    skills: skillsOf(kind),
    aspectPoints: mostAspectPoints(),
    noteOf: timesTaken,
  });
  // The stored name is in HTML, while the field takes letters.
  screen.fill({ compAni_nom: inLetters(nom), compAni_PV: pvAut });
  for (const [place, itemId] of scoreIds.entries()) screen.set(itemId, increases[place]);
  if (kind === 'eidolon') {
    // The code holds the form, the model and the size at places 1, 2 and 3, the same places that
    // the evolutions write to.
    const code = allies.eidolon_profil_modele;
    screen.fill({
      compAni_eidType: getValTiretCode(code, 1),
      compAni_eidModele: getValTiretCode(code, 2),
      compAni_eidSize: getValTiretCode(code, 3),
      compAni_eidolonAspect: allies.eidolon_ptsAspect,
    });
    // Comes after the fill, because it draws the evolutions and counts their points from what the
    // record and the screen now hold.
    showEvolving(screen);
  } else {
    // The option has to be in the select before the fill below can choose it.
    offerUnavailable(screen, 'compAni_type', allies[slotOfKind[kind]]);
    screen.fill({
      compAni_type: allies[slotOfKind[kind]],
      compAni_boolArchetype: archetype !== 0,
      compAni_archetype: archetype,
    });
    showTricks(screen);
  }
  showFeatsOffered(screen);
  showFeats(screen);
  showSkills(screen);
  showIncreases(screen);
  // Covers just what onValCompAni would keep, the creature and the entries. It is a text because
  // enteredOn builds a new object at each call, and two of those would not be equal.
  noteKept(screen, (form) => JSON.stringify([chosenOn(form), enteredOn(form)]));
  return screen;
}

/** A creature that this version lacks stays chosen until the player takes another one. */
export function offerUnavailable(screen: Screen, itemId: string, creature: number): void {
  // 0 stands for no creature and needs no extra option. A number already among the options is not
  // added twice.
  const field = screen.get(itemId, Select);
  if (creature === 0 || field.options.some(({ value }) => value === creature)) return;
  const text = unavailable[`nom_${languageSuffix(studied().langue)}`];
  field.setOptions([...field.options, { text, value: creature }]);
}

function onPressType(screen: Screen, shown: keyof typeof sectionIds): void {
  // The keys of an object come back as strings, so they are turned into numbers before they are
  // compared with the section shown.
  for (const [section, itemId] of Object.entries(sectionIds)) screen.get(itemId).hidden = Number(section) !== shown;
}

const scoresIn = (screen: Screen) => scoreIds.map((itemId) => screen.number(itemId));

/** A cleverer creature has more skill points. */
function showIncreases(screen: Screen): void {
  // Compares the increases on the form, not the stored ones, with what the companion may have, so
  // the count follows each press before anything is validated.
  const { kind } = trained();
  const increases = scoresIn(screen).reduce((sum, increase) => sum + increase, 0);
  showCount(screen, sections.abilities, increases, calcVarCompAni(studied(), kind, 'car'));
  showSkillCount(screen);
}

/** Chooses from a select by typing a part of the name. */
export function searching(itemId: string) {
  return async (screen: Screen): Promise<void> => {
    const field = screen.get(itemId, Select);
    const { options, value } = field;
    const place = await pickFromList(
      t('Search'),
      options,
      options.findIndex((option) => option.value === value),
    );
    // The first option has place 0, so only undefined means that nothing was picked, and the
    // select then keeps its value.
    if (place !== undefined) field.value = options[place].value;
  };
}

/** The page of a new companion shows beside the sheet. One that died may be followed by another of its kind. */
export async function choose(slot: SlotName, creature: number): Promise<void> {
  // For a creature of the same number that has died, agreeing empties the slot first, so that the
  // second placement starts from an empty slot. Without agreement the creature is placed over
  // itself. The question is not asked when the creature differs or lives.
  const character = studied();
  const allies = alliesOf(character);
  // Has to come before the placement, while the slot still holds the old number. It only turns the
  // page on: going from 0 to a creature shows it, while exchanging one creature for another, or
  // removing it, leaves the setting alone.
  character.affiche_allies ||= allies[slot] === 0 && creature !== 0;
  const isOfSameKind = creature !== 0 && allies[slot] === creature;
  const question = 'This creature is dead. Does a new one take its place?';
  if (isOfSameKind && isDead(lifeOf(character, `${slot}_`)) && (await agrees(t(question)))) {
    placeCompanion(allies, slot, 0);
  }
  placeCompanion(allies, slot, creature);
}

/** An eidolon is no creature of the bestiary. */
const chosenOn = (screen: Screen) => (trained().kind === 'eidolon' ? 0 : screen.number('compAni_type'));

/** Skills and evolutions are kept at once, the rest when it is validated. */
function enteredOn(screen: Screen) {
  // Spreading false adds no fields, so an eidolon's entries hold no archetype or tricks and
  // keeping them leaves those alone. An unticked archetype is kept as 0, whatever its select still
  // shows.
  const { kind, feats, tricks, bonusTricks } = trained();
  return {
    nom: screen.text('compAni_nom'),
    pvAut: screen.number('compAni_PV'),
    bonusCarac: scoresIn(screen).join(''),
    dons: feats,
    ...(kind !== 'eidolon' && {
      archetype: screen.checked('compAni_boolArchetype') ? screen.number('compAni_archetype') : 0,
      tours: tricks,
      tours_sup: bonusTricks,
    }),
  };
}

/**
 * The creature is placed before its training is kept, and choose may wait for an answer first. The
 * form stays open until both are done, as enteredOn still reads its fields.
 */
async function onValCompAni(screen: Screen): Promise<void> {
  const { kind } = trained();
  if (kind !== 'eidolon') await choose(slotOfKind[kind], chosenOn(screen));
  keepNow(enteredOn(screen));
  closeForm(screen);
}

/** The creature's form leads back to the menu that it stands in. */
export function closeForm(screen: Screen): void {
  screen.remove();
  showViewer(tabs.more);
}

/**
 * Leaves nothing behind of what was entered. If the player does not agree to that, the form stays
 * open as it is.
 */
export async function onBackCompAni(screen: Screen): Promise<void> {
  if (await agreesToDrop(screen)) closeForm(screen);
}
