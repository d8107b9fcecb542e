import { readCharacterCode } from '../app/character-code';
import { addSample } from '../app/sample-characters';
import { t } from '../app/screen-texts';
import { addSentCharacter } from '../app/sent-characters';
import { alertBox } from '../platform/ui';
import { atomic, rebuildTables } from '../store/persisted';

/** Typed instead of a code, it has the database written anew. */
const maintenanceWord = 'chgt_total';

/** Adds the character of a code, or the sample character of a name. */
export async function decodeAndCreatePerso(typed: string): Promise<void> {
  const text = typed.trim();
  if (text === maintenanceWord) {
    await rebuildTables();
    return;
  }
  const sent = readCharacterCode(text);
  if (sent) atomic(() => addSentCharacter(sent));
  else if (!addSample(text))
    await alertBox(t('Alert'), t('The character could not be uploaded. Please check your code.'));
}
