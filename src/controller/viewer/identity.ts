/*
 * Shows who a character is and stores what the player changes. identityOf turns stored values into
 * the texts of the form, and onValIdentite turns them back, so the two must agree on field names
 * and on how a height is written. The texts and numbers wait for the player to confirm them,
 * whereas a picture is stored as soon as it is chosen or deleted.
 */
import { inLetters, t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { choosePicture } from '../../platform/phone';
import { recompute } from '../../platform/record';
import { alertBox, type Handlers, Picture, type Screen } from '../../platform/ui';
import { heightOf, known, shownWeight, weightOf, wholeOf } from '../../rules/creation/identity';
import { typedDeity } from '../../rules/texts/known-names';
import type { Named } from '../../rules/texts/names';
import { Dieux, Regions } from '../../store/origins';
import { chgtCharHtmlRev } from '../../text/entities';
import { bilingual, languageSuffix } from '../../text/language';
import { gestpersoid } from '../../view/viewer/identity';
import { checkFaith } from '../faith';
import { noteKept } from '../leaving';
import { areWithinBounds } from '../refusal';
import { change, studied } from './character';

export const identityRoutes: Handlers = {
  valID: onValIdentite,
  checkDieu: (screen) => checkFaith(screen.text('gestPer_dieu_sup')),
  changeAvatar: (screen) => choose(screen, portrait),
  // To delete a picture is to keep an empty one.
  delAvatar: (screen) => keepPicture(screen, portrait, ''),
  changeAvatarHauteur: (screen) => choose(screen, silhouette),
  delAvatarHauteur: (screen) => keepPicture(screen, silhouette, ''),
};

/** Entered as they are kept. */
const texts = ['nom', 'alignement', 'sexe', 'cheveux', 'yeux', 'peau', 'campagne'] as const;
/**
 * These go through wholeOf and the test of bounds before they are stored; the texts are only
 * trimmed.
 */
const numbers = ['age', 'date_jour', 'date_mois', 'date_annee'] as const;

export function identityOf(character: Perso): Screen {
  const { langue } = character;
  // Gives undefined without an entry, so that the text the player typed is shown instead.
  const nameOf = (entry?: Named) => entry && chgtCharHtmlRev(entry[`nom_${languageSuffix(langue)}`]);
  // The pictures are worked out before the form is created from the character.
  recompute(character, 'avatar', 'avatar_hauteur');
  const screen = gestpersoid.create(character);
  for (const field of texts) screen.fill({ [`gestPer_${field}`]: inLetters(character[field]) });
  for (const field of numbers) screen.fill({ [`gestPer_${field}`]: character[field] });
  // Whatever is not "left-handed" shows as right-handed. Deity and origin are looked up by id
  // first, and by the typed text only when no entry is found.
  screen.fill({
    gestPer_lateralite: character.lateralite === 'left-handed' ? 'left-handed' : 'right-handed',
    gestPer_dieu_sup: nameOf(Dieux.getById(character.dieu)) ?? inLetters(typedDeity(character)),
    gestPer_origine_sup: nameOf(Regions.getById(character.origine_b)) ?? inLetters(character.origine_sup),
    gestPer_radCatAge: character.categorie_age,
    gestPer_taille: shownHeight(character),
    gestPer_poids: shownWeight(character.poids, langue),
  });
  noteKept(screen);
  return screen;
}

/**
 * The metric height gets a decimal comma: "1.75 m" becomes "1,75 m". onValIdentite compares the
 * typed height with this same text to see whether it was changed, so both must come from here.
 */
const shownHeight = ({ langue, taille_ft, taille_m }: Perso): string =>
  inLetters(bilingual([taille_ft, taille_m.replace(/\.(?=\d)/, ',')], langue));

async function onValIdentite(screen: Screen): Promise<void> {
  const { langue } = studied();
  const typed = (field: string) => screen.text(`gestPer_${field}`).trim();
  const whole = (field: string) => wholeOf(typed(field));
  // An empty weight is 0 and does not go through weightOf.
  const poids = typed('poids') === '' ? 0 : weightOf(typed('poids'), langue);
  // Tested before anything is written: one number out of bounds, and the character keeps its whole
  // identity as it was.
  if (!areWithinBounds(...numbers.map(whole), poids)) return;
  // The answer holds an id and a name, and both are stored, so that identityOf can show either.
  const deity = known(typed('dieu_sup'), 'dieu', t('None'));
  const origin = known(typed('origine_sup'), 'origine', '-');
  change(
    {
      ...Object.fromEntries(texts.map((field) => [field, typed(field)])),
      ...Object.fromEntries(numbers.map((field) => [field, whole(field)])),
      // Feet and metres are rounded: what was not changed stays in both.
      ...(typed('taille') !== shownHeight(studied()) && heightOf(typed('taille'), langue)),
      poids,
      lateralite: typed('lateralite'),
      categorie_age: screen.number('gestPer_radCatAge'),
      ...{ dieu: deity.id, dieu_sup: deity.name, origine_b: origin.id, origine_sup: origin.name },
    },
    'tout,',
  );
  // The list of characters reads these before the sheet is shown again.
  recompute(studied(), 'campagneCS', 'origine', 'date');
  // What is on the form now counts as kept, so leaving does not ask about it.
  noteKept(screen);
  await alertBox(t('Alert'), t('The changes have been made'));
}

/** The two pictures of a character: the fields that keep them, and where they show. */
const portrait = { chosen: 'avatar_base', shown: 'avatar', itemId: 'gestPer_avatarImg' } as const;
const silhouette = { chosen: 'avatar_base_hauteur', shown: 'avatar_hauteur', itemId: 'gestPer_avatarHtImg' } as const;
type Kind = typeof portrait | typeof silhouette;

async function choose(screen: Screen, kind: Kind): Promise<void> {
  try {
    const picture = await choosePicture();
    // Without a choice the present picture stays.
    if (picture) keepPicture(screen, kind, picture);
  } catch (failure) {
    // A file that cannot be decoded gets its own message and no entry in the console. Other
    // failures are logged and told as missing access.
    const isNoPicture = failure instanceof DOMException && failure.name === 'InvalidStateError';
    if (!isNoPicture) console.error(failure);
    const reason = isNoPicture
      ? 'This file is not a picture that can be read.'
      : 'The access to your library is not granted to the app';
    await alertBox(t('Alert'), t(reason));
  }
}

/** Without a picture of its own, a character shows the one of its race. */
function keepPicture(screen: Screen, { chosen, shown, itemId }: Kind, picture: string): void {
  // The shown picture is emptied along with the change, so that the one from before does not
  // linger. The screen then reads the field from the character, not the picture passed in.
  change({ [chosen]: picture, [shown]: '' }, 'pouAct,');
  screen.get(itemId, Picture).src = studied()[shown];
}
