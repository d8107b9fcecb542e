/*
 * Carries out the commands of the home screen: creating, importing, copying, deleting, sending and
 * opening characters. Copying, deleting and sending share one path, which needs a selected row and
 * the player's consent before it hands over the full record. Opening leads through one guarded
 * function, which comes back to the home screen when a sheet fails.
 */
import { copyCharacter, deleteCharacter } from '../app/characters';
import { t } from '../app/screen-texts';
import { findStudiedAlliesPer } from '../app/studied';
import type { Perso } from '../model/perso';
import { allySlots } from '../model/tables/creature-slots';
import { alertBox, type Handlers, List, masked, promptBox, type Screen } from '../platform/ui';
import { contextOf } from '../rules/character-context';
import { isWorkedOut } from '../rules/recalculation/changes';
import type { ListedCharacter } from '../store/character-list';
import { Persos } from '../store/persisted';
import { settings } from '../store/settings';
import { persoscontainer } from '../view/home';
import { agrees } from './agreement';
import { askForMissing } from './allies/due';
import { startCreation } from './creation';
import { decodeAndCreatePerso } from './import-character';
import { sendCharacterCode } from './send-character';
import { openViewer, takeOverViewer } from './viewer';

export const homeRoutes: Handlers = {
  newPersoCommand: () => startCreation(),
  newPersoCommand2: onNewPersoCommand2,
  copyPerso: onCopyPerso,
  deletePersoCommand: onDeletePersoCommand,
  codeButtonTap: onCodeButtonTap,
  // The row itself comes with the event, so opening needs neither a selection nor a question.
  editPersoCommand: (_home, _row, listed: ListedCharacter) => open(recordOf(listed)),
};

/**
 * The list holds only short entries, and the record is fetched by id. The cast takes for granted
 * that each listed id has a stored record.
 */
const recordOf = ({ id }: ListedCharacter) => Persos.getById(id) as Perso;

async function onNewPersoCommand2(): Promise<void> {
  const code = await promptBox('Code', t('Please paste the code below'));
  // Only undefined ends the command here; an empty text still goes on to be decoded.
  if (code !== undefined) await decodeAndCreatePerso(code);
}

async function onCopyPerso(home: Screen): Promise<void> {
  const character = await chosen(home, 'Do you really want to generate a copy of this character?');
  if (!character) return;
  copyCharacter(character);
}

async function onDeletePersoCommand(home: Screen): Promise<void> {
  const character = await chosen(home, 'Do you really want to delete this character?');
  if (!character) return;
  deleteCharacter(character);
}

async function onCodeButtonTap(home: Screen): Promise<void> {
  const character = await chosen(home, 'Do you really want to send this character code by mail?');
  if (character) await sendCharacterCode(character);
}

/** The selected character, once the player agrees to what happens to it. */
async function chosen(home: Screen, question: string): Promise<Perso | undefined> {
  // Undefined comes back both when nothing is selected and when the player declines, so callers
  // simply stop. The alert appears in the first case only.
  const character = home.get('persosCont_list', List<ListedCharacter>).selected;
  if (!character) {
    await alertBox(t('Alert'), t('No character selected'));
    return undefined;
  }
  return (await agrees(t(question))) ? recordOf(character) : undefined;
}

/** Only a character with allies that is still to be worked out takes long enough for a mask to show. */
async function open(character: Perso): Promise<void> {
  if (hasAllies(character) && !isWorkedOut(contextOf(character))) await masked(() => tryToOpen(character));
  else tryToOpen(character);
}

function hasAllies(character: Perso): boolean {
  const allies = findStudiedAlliesPer(character);
  // True as soon as one slot is filled. Where no allies are found, `?.` gives undefined for each
  // slot and the answer is false.
  return allySlots.some(({ name }) => allies?.[name]);
}

/** Opens a character whose stored sheet is on the screen. */
export const takeOver = (character: Perso): void => tryToOpen(character, takeOverViewer);

/**
 * Both ways of showing a sheet share this handling of failures; `takeOver` passes the function for
 * a sheet already on the screen.
 */
function tryToOpen(character: Perso, openSheet = openViewer): void {
  try {
    openSheet(character);
    // Comes after the sheet is open, and within the same `try`, so an error thrown here also leads
    // back to the home screen.
    askForMissing(character);
  } catch (failure) {
    // The failure goes no further than this: it is logged, the home screen is shown, and only then
    // does the alert come up, which nothing waits for.
    console.error(failure);
    settings().persoUtilise = '';
    persoscontainer.live.show();
    void alertBox(t('Error'), t('Your character calculation failed.'));
  }
}
