/*
 * Builds the form for a character's familiar, fills it from the ally record, and writes it back
 * once validated. The creature list is rebuilt whenever the suitability check changes, while the
 * name and archetype stay as entered. Validation first settles the creature through choose, then
 * copies the other fields, asks for recalculation and closes the form.
 */
import { inLetters } from '../../app/screen-texts';
import { type Handlers, type Screen, Select } from '../../platform/ui';
import { familiars } from '../../rules/creatures/familiars';
import { changeRecalcPerso } from '../../rules/slots/requests';
import { labelOf } from '../../rules/texts/names';
import { ArchetypesAni } from '../../store/archetypes';
import { famform } from '../../view/allies/familiar';
import { noteKept } from '../leaving';
import { studied } from '../viewer/character';
import { byName, choose, closeForm, offerUnavailable, onBackCompAni, searching } from './companion';
import { alliesOf } from './shown-ally';

export const familiarRoutes: Handlers = {
  searchCreature: searching('fam_type'),
  checkCond: onCheckCondFam,
  valButtonTap: onValFam,
  backCompAni: onBackCompAni,
};

export function openFamiliar(): Screen {
  const character = studied();
  const { familier, familier_archetype, familier_nom } = alliesOf(character);
  const archetypes = ArchetypesAni.where(({ type }) => type === 'familier');
  const screen = famform.create(character.langue, byName(familiars(character, false)), archetypes);
  offerUnavailable(screen, 'fam_type', familier);
  screen.fill({
    fam_nom: inLetters(familier_nom),
    fam_type: familier,
    fam_boolArchetype: familier_archetype !== 0,
    fam_archetype: familier_archetype,
  });
  // The archetype passes through enteredOn here, so picking another one while its box is off
  // leaves this text unchanged.
  noteKept(screen, (form) => JSON.stringify([form.number('fam_type'), enteredOn(form)]));
  return screen;
}

/**
 * Zero stands for no archetype. With 7 in the list and the box off, 0 is stored, and openFamiliar
 * shows the box off again.
 */
const enteredOn = (screen: Screen) => ({
  familier_nom: screen.text('fam_nom'),
  familier_archetype: screen.checked('fam_boolArchetype') ? screen.number('fam_archetype') : 0,
});

function onCheckCondFam(screen: Screen, onlySuitable: boolean): void {
  const character = studied();
  const creatures = byName(familiars(character, onlySuitable));
  const options = creatures.map((creature) => ({ text: labelOf(creature, character.langue), value: creature.id }));
  const field = screen.get('fam_type', Select);
  // Must be read before setOptions, which can change the selection.
  const chosen = field.value;
  field.setOptions(options);
  // Refilled, the list selects its first creature, though none was chosen yet.
  if (chosen === undefined) field.value = chosen;
}

async function onValFam(screen: Screen): Promise<void> {
  const character = studied();
  // Awaited first: if it fails, neither name nor archetype is written and the form stays open.
  await choose('familier', screen.number('fam_type'));
  Object.assign(alliesOf(character), enteredOn(screen));
  changeRecalcPerso(character, 'familier', 'tout,');
  closeForm(screen);
}
