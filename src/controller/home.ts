import { copyCharacter, deleteCharacter } from '../app/characters';
import { t } from '../app/words';
import type { Perso } from '../model/perso';
import { alertBox, confirmBox, List, masked, promptBox, type Routes, type Screen } from '../platform/ui';
import { sync } from '../store/persisted';
import { settings } from '../store/settings';
import { persoscontainer } from '../view/persoscontainer';
import { startCreation } from './creation';
import { decodeAndCreatePerso } from './import-character';
import { sendCharacterCode } from './send-character';
import { openViewer } from './viewer';

export const homeRoutes: Routes[string] = {
  newPersoCommand: () => startCreation(),
  newPersoCommand2: onNewPersoCommand2,
  copyPerso: onCopyPerso,
  deletePersoCommand: onDeletePersoCommand,
  codeButtonTap: onCodeButtonTap,
  editPersoCommand: onEditPersoCommand,
};

async function onNewPersoCommand2(): Promise<void> {
  const code = await promptBox('Code', t('Please paste the code below'));
  if (code !== undefined) await decodeAndCreatePerso(code);
}

async function onCopyPerso(home: Screen): Promise<void> {
  const character = await chosen(home, 'Do you really want to generate a copy of this character?');
  if (!character) return;
  copyCharacter(character);
  await sync();
}

async function onDeletePersoCommand(home: Screen): Promise<void> {
  const character = await chosen(home, 'Do you really want to delete this character?');
  if (!character) return;
  deleteCharacter(character);
  await sync();
}

async function onCodeButtonTap(home: Screen): Promise<void> {
  const character = await chosen(home, 'Do you really want to send this character code by mail?');
  if (character) await sendCharacterCode(character);
}

/** The selected character, once the player agrees to what happens to it. */
async function chosen(home: Screen, question: string): Promise<Perso | undefined> {
  const character = home.get('persosCont_list', List<Perso>).selected;
  if (!character) {
    await alertBox(t('Alert'), t('No character selected'));
    return undefined;
  }
  const agrees = await confirmBox('Confirmation', t(question), [
    { id: 'no', text: t('No') },
    { id: 'yes', text: t('Yes') },
  ]);
  return agrees ? character : undefined;
}

async function onEditPersoCommand(_home: Screen, _row: number, character: Perso): Promise<void> {
  await masked(async () => {
    try {
      await openViewer(character);
    } catch (failure) {
      console.error(failure);
      settings().persoUtilise = '';
      persoscontainer.live.show();
      void alertBox(t('Error'), t('Your character calculation failed.'));
    }
  });
}
