/*
 * Builds the comma-separated texts of what active powers add to senses, languages and movement,
 * and registers one rule for each on every creature. The powers flagged for the wanted field are
 * sorted by their name in the reader's language, then named, some with a figure such as a range or
 * a DC. Telepathy comes from a number on the record instead of a power, so it is put in front of
 * the languages.
 */
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import { inOrder } from '../../platform/store';
import { letterEntities } from '../../text/entities';
import { type Language, languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { formInEffect } from '../forms/shape';
import { ownNumber } from '../tables/entries';
import { shownName } from '../texts/names';
import { wordingIn } from '../wording';

/** " 60 ft" */
export function distanceText(feet: number, language: Language): string {
  return ` ${wordingIn(language).feet(feet)}`;
}

const DETECT_THOUGHTS = 4899;

/** Powers that are shown with a figure, by their French names. */
const figures: Readonly<Record<string, (c: Context) => string>> = {
  Propulsion: (c) => {
    // The creature's own speed comes first; the form in effect is asked only when there is no
    // creature. Without a speed the name stands alone.
    const feet = (c.creature ?? formInEffect(c))?.propulsion;
    return feet ? distanceText(feet, c.language) : '';
  },
  [letterEntities('Détection des pensées')]: (c) => ` (${c.dc(ownNumber(c, DETECT_THOUGHTS))})`,
  [letterEntities('Pistage des téléportations')]: (c) => distanceText(60, c.language),
};

function nameOf(c: Context, power: PouvoirBaz): string {
  const name = shownName(power, c.language).toLowerCase();
  // Figures are looked up by the French name whatever language is shown, and a power of type "Mag"
  // gets italics but no figure.
  return power.typ_ExtSurMag === 'Mag' ? `<i>${name}</i>` : name + (figures[power.nom_FR]?.(c) ?? '');
}

const byTouch = 1;

function telepathy({ record, language, said }: Context): string[] {
  if (record.telepathie <= 0) return [];
  // A value of 1 means touch, not one foot; a larger one is a distance in feet.
  const reach = record.telepathie === byTouch ? ` (${said('touch')})` : distanceText(record.telepathie, language);
  return [said('telepathy') + reach];
}

/** What powers in effect add to the senses, the languages or the ways to move. */
export function genTxtSupSensLan(c: Context, kind: 'ajout_sens' | 'ajout_langues' | 'ajout_VD'): string {
  const adding = c.active.filter((power) => power[kind]);
  const names = inOrder(adding, [`nomCS_${languageSuffix(c.language)}`]).map((power) => nameOf(c, power));
  return [...(kind === 'ajout_langues' ? telepathy(c) : []), ...names].join(', ');
}

forEveryone({
  ajout_langues: (c) => genTxtSupSensLan(c, 'ajout_langues'),
  ajout_sens: (c) => genTxtSupSensLan(c, 'ajout_sens'),
  ajout_VD: (c) => genTxtSupSensLan(c, 'ajout_VD'),
});
