/** Rest brings back uses and spells; a whole night heals besides. */

import { noSpontaneousSpells } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { classSlots } from '../../model/tables/class-slots';
import { creatureSlots } from '../../model/tables/creature-slots';
import { Pouvoirs } from '../../store/powers';
import { getPouCode, getVarPou, remplPou } from '../../text/active-powers';
import { entriesOf, listOf } from '../../text/id-lists';
import { changeVarPou } from '../../text/rounds';
import { spellLevels } from '../../text/spell-levels';
import { reapprendreTousLesSorts } from '../../text/spell-lists';
import type { Context } from '../context';
import { endPowers, tpsQuiPasse } from '../powers/ending';
import { recalculate } from '../recalculation/recalculate';
import { changeRecalcPerso } from '../slots/requests';
import { contextNamed, ownerOf } from '../slots/slots';
import { countedAbilities, entryOfSpent } from '../spells/spell-like-uses';
import { abilityDamage } from '../stats/abilities';
import { dropWaiting } from './combat';
import { treat } from './hit-points';

/**
 * Used for every prefix but the empty one: allies have two class slots more than the character.
 */
const classSlotsOfAllies = [...classSlots, 6, 7];
/**
 * One field for each class slot and spell level: slot 1 and level 3 give
 * "classe1_nbsorts3_utilises".
 */
const spentFields = classSlots.flatMap((slot) => spellLevels.map((level) => `classe${slot}_nbsorts${level}_utilises`));

/** Uses by the week, the month and the year do not come back overnight. */
const longPeriods = ['s', 'o', 'a'];

/** What was spent of such uses: of powers, and of spell-like abilities. */
const rareEntries: Readonly<Record<string, (c: Context | undefined, spent: string) => string[]>> = {
  // The entry begins with the id of its power. An id that the store lacks has no period, so its
  // entry is dropped and the uses come back.
  utilQuotPou: (_, spent) =>
    entriesOf(spent).filter((entry) =>
      longPeriods.includes(Pouvoirs.getById(Number.parseInt(entry, 10))?.typ_util_quot ?? ''),
    ),
  // Compares whole entries, not ids: what is kept must be written just as entryOfSpent writes it
  // for an ability that the creature has now. Entries that match none are dropped.
  utilQuotPouMag: (c, spent) => {
    if (!c || spent === '') return [];
    const rare = countedAbilities(c).filter(({ frequency }) => longPeriods.includes(frequency.slice(-1)));
    const kept = rare.map((ability) => entryOfSpent(c, ability));
    return entriesOf(spent).filter((entry) => kept.includes(entry));
  },
};

/** Gives a slot its uses and spells back; the uses of long periods only when asked for. */
export function renew(perso: Perso, prefix: string, withRare: boolean): void {
  const owner = ownerOf(perso, prefix);
  if (!owner) return;
  let wasUsed = false;
  // Remembers whether a value really changed, so that a slot with nothing spent asks for no
  // recalculation. The comparison is strict: the text "0" replaced by the number 0 counts as a
  // change.
  const set = (field: string, value: string | number) => {
    wasUsed ||= owner[field] !== value;
    owner[field] = value;
  };
  const c = contextNamed(perso, prefix);
  for (const [field, rare] of Object.entries(rareEntries)) {
    const spent = String(owner[prefix + field]);
    set(prefix + field, withRare ? '' : listOf(rare(c, spent)));
  }
  for (const slot of prefix === '' ? classSlots : classSlotsOfAllies) {
    const field = `${prefix}sorts_cla${slot}`;
    set(field, reapprendreTousLesSorts(String(owner[field])));
  }
  // The character counts spent spontaneous spells in a field for each slot and level, the others
  // in a single field.
  if (prefix === '') for (const field of spentFields) set(field, 0);
  else set(`${prefix}sorts_spon`, noSpontaneousSpells);
  if (wasUsed) changeRecalcPerso(perso, prefix, 'base,sorts,');
}

function healAbilities(perso: Perso, prefix: string): void {
  const owner = ownerOf(perso, prefix);
  const field = `${prefix}pouvoirs_actives`;
  for (const power of abilityDamage) {
    const entry = getPouCode(power, String(owner?.[field] ?? ''));
    if (!owner || entry === '') continue;
    // One point heals in a night: 3 becomes 2, while 1 becomes 0 and ends the power instead of
    // leaving an entry without damage.
    const points = Number(getVarPou(entry, 'var')) - 1;
    if (points > 0) {
      owner[field] = remplPou(power, String(owner[field]), changeVarPou(entry, 'var', points));
      changeRecalcPerso(perso, prefix, '', power);
    } else endPowers(perso, prefix, (other) => other === entry);
  }
}

/**
 * Ten to the minute: 8 × 60 × 10 = 4,800.
 */
const eightHours = 4_800;

/** A night's rest of the character and of the creatures that rest with it. An eidolon does not heal by itself. */
export function restForNight(perso: Perso): void {
  recalculate(perso);
  for (const { name, prefix, kind } of creatureSlots) {
    const owner = ownerOf(perso, prefix);
    // The character has no slot name and rests in any case. Another creature must be present in
    // its slot and have its rest field set.
    const rests = name === '' || (Number(owner?.[name]) !== 0 && owner?.[`${prefix}recup`]);
    if (!owner || !rests) continue;
    // Comes before the eidolon is passed over, so an eidolon gets its uses and spells back but
    // heals neither abilities nor hit points.
    renew(perso, prefix, false);
    if (kind === 'eidolon') continue;
    healAbilities(perso, prefix);
    if (Number(owner[`${prefix}deg_let`]) === 0 && Number(owner[`${prefix}deg_non_let`]) === 0) continue;
    // The steps above may have changed the creature's powers and abilities, so its figures are
    // worked out again before they are used for healing.
    if (name !== '') recalculate(perso);
    treat(perso, prefix, 'nightRest');
  }
  dropWaiting(perso);
  // Time passes once for all creatures, after the loop and not within it; otherwise each creature
  // would add another eight hours.
  tpsQuiPasse(perso, eightHours);
}
