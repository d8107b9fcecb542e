import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import { effaceDoublons, effacerItemListe, entriesOf } from '../../text/id-lists';
import type { Context } from '../context';
import { usesAllowed, usesSpent } from '../powers/limited-uses';
import { shownName } from '../texts/names';
import { transParj } from '../texts/periods';

/** The line of powers with limited uses, those of the creature and those of its items, and what is left of them. */
export function genUtQuot(c: Context): string {
  const uses = powersWithUses(c).flatMap((power, place, all) => {
    const allowed = usesAllowed(c, power);
    if (allowed === 0) return [];
    const source = all.slice(0, place).filter((earlier) => earlier === power).length;
    const left = Math.max(0, allowed - usesSpent(c, power, source));
    const period = transParj(power.typ_util_quot, c.language);
    return `${shownName(power, c.language)} (${left}/${period})`;
  });
  if (uses.length === 0) return '';
  const label = c.said('Remaining Daily Uses');
  return `<div style = "text-indent: -15px; margin-left: 15px"><b>${label}</b> ${uses.join(', ')}</div>`;
}

/** A power of the creature stands once, one of its items as often as there are items. */
function powersWithUses({ record }: Context): Pouvoir[] {
  const ofItems = record.pouvoirs_des_possessions;
  const inEffect = entriesOf(effacerItemListe(ofItems, record.pouvoirs_actifs));
  return [
    ...[...entriesOf(effaceDoublons(record.pouvoirs_du_perso)), ...entriesOf(ofItems)].map(powerOf),
    ...inEffect.map(powerOf).filter((power) => power?.type === 'objet'),
  ].filter((power) => power?.utilisations_quotidiennes) as Pouvoir[];
}

const powerOf = (id: string) => Pouvoirs.getById(Number(id));
