import { getTextLangue } from '../../app/language';
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import { inOrder } from '../../platform/store';
import { letterEntities } from '../../text/entities';
import { convLongueur } from '../../text/units';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { forEveryone } from '../everyone';
import { formInEffect } from '../forms/shape';
import { ownNumber } from '../tables/entries';
import { ending, shownName } from '../texts/names';

/** " 60 ft" */
export function range(feet: number, language: string): string {
  return ` ${convLongueur(feet, language)} ${getTextLangue('ft', language)}`;
}

const DETECT_THOUGHTS = 4899;

/** Powers that are shown with a figure, by their French names. */
const figures: Readonly<Record<string, (c: Context) => string>> = {
  Propulsion: (c) => {
    const feet = (creatureFields(c.record) ?? formInEffect(c))?.propulsion;
    return feet ? range(feet, c.master.langue) : '';
  },
  [letterEntities('Détection des pensées')]: (c) =>
    ` (${getTextLangue('DC', c.master.langue)} ${ownNumber(c, DETECT_THOUGHTS)})`,
  [letterEntities('Pistage des téléportations')]: (c) => range(60, c.master.langue),
};

function nameOf(c: Context, power: PouvoirBaz): string {
  const name = shownName(power, c.master.langue).toLowerCase();
  return power.typ_ExtSurMag === 'Mag' ? `<i>${name}</i>` : name + (figures[power.nom_FR]?.(c) ?? '');
}

const byTouch = 1;

function telepathy({ master, record }: Context): string[] {
  if (record.telepathie <= 0) return [];
  const said = (text: string) => getTextLangue(text, master.langue);
  const reach = record.telepathie === byTouch ? ` (${said('touch')})` : range(record.telepathie, master.langue);
  return [said('telepathy') + reach];
}

/** What powers in effect add to the senses, the languages or the ways to move. */
export function genTxtSupSensLan(c: Context, kind: 'ajout_sens' | 'ajout_langues' | 'ajout_VD'): string {
  const adding = c.active.filter((power) => power[kind]);
  const names = inOrder(adding, [`nomCS_${ending(c.master.langue)}`]).map((power) => nameOf(c, power));
  return [...(kind === 'ajout_langues' ? telepathy(c) : []), ...names].join(', ');
}

forEveryone({
  ajout_langues: (c) => genTxtSupSensLan(c, 'ajout_langues'),
  ajout_sens: (c) => genTxtSupSensLan(c, 'ajout_sens'),
  ajout_VD: (c) => genTxtSupSensLan(c, 'ajout_VD'),
});
