/** From requests to the sections of the sheet: for the character, then for each ally. */

import { setSlotField, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { calculating } from '../../platform/calculation';
import { atomic } from '../../store/persisted';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { type SheetSection, sheetSections } from '../sheet/sections';
import { isAllyNormal } from '../slots/allies';
import { AskedCategories, genTypRecalc, together } from '../slots/categories';
import { creatureOfSlot, hasReadyPage, isComputed, setComputed } from '../slots/computed';
import { slotsInUse } from '../slots/slots';
import { recalcPJ, recalcPowersInPlay } from './run';

export interface Extent {
  /** Everything, whatever was asked for. */
  everything?: boolean;
  /** Allies as the bestiary has them too, which have their page ready. */
  readyAllies?: boolean;
}

const slotOf = (c: Context) => (c.isCharacter ? undefined : (c.slot as AllySlot));

function pendingOf(c: Context): string {
  const slot = slotOf(c);
  return slot && c.allies ? slotField(c.allies, slot.prefix, 'recalc_perso') : c.master.recalc_perso;
}

/** Sets a field that the character has under its own name, and an ally under the prefix of its slot. */
function keep(c: Context, field: SheetSection['field'] | 'recalc_perso', value: string): void {
  const slot = slotOf(c);
  if (!slot) c.master[field] = value;
  else if (c.allies) setSlotField(c.allies, slot.prefix, field, value);
}

function recalculateOne(c: Context, categories: string): void {
  c.record.langue = c.language;
  const { everything, onlyPowersInPlay } = new AskedCategories(categories);
  const further = onlyPowersInPlay ? recalcPowersInPlay(c) : '';
  const isDone = onlyPowersInPlay && further === '';
  if (!isDone) recalcPJ(c, together(categories, further));
  const sections = isDone ? sheetSections.filter((section) => section.inPlay) : sheetSections;
  calculating(c, () => {
    for (const { field, build } of sections) keep(c, field, build(c));
  });
  keep(c, 'recalc_perso', '');
  if (everything) setComputed(c.master, slotOf(c));
}

/** Changes that reach an ally's page even when it comes with the bestiary. */
const vital = ['constitution_', 'charisme_', 'PV', 'constit_mort'];

/** Whether the ally's page from the bestiary will do. */
function hasPageOfBestiary(c: Context): boolean {
  const slot = slotOf(c);
  const creature = slot && creatureOfSlot(c.master, slot);
  if (!creature || creature.carac_depend_du_perso || vital.some((name) => pendingOf(c).includes(name))) return false;
  return isAllyNormal(c.master, slot.prefix) && hasReadyPage(creature, c.language);
}

/**
 * What has to be worked out for an ally after its master. Feats and levels of the master can strengthen any ally; an
 * eidolon speaks its languages, and a familiar has its hit points, base attack, saves and skills from it.
 */
function following({ slot }: Context, { categories, everything, onlyPowersInPlay }: AskedCategories): string {
  if (categories === '') return '';
  if (everything) return 'tout,';
  if (slot.kind === 'eidolon') return 'pouAct,';
  return slot.kind === 'familiar' && !onlyPowersInPlay ? 'base,comp,' : '';
}

/**
 * Works out what was asked for since the last time. When a step fails, all records are as before and the requests
 * stand.
 */
export function recalculate(perso: Perso, { everything = false, readyAllies = false }: Extent = {}): void {
  const categoriesOf = (c: Context) => genTypRecalc(pendingOf(c));
  try {
    atomic(() => {
      const character = contextOf(perso);
      const isFirst = !perso.premierCalculFait && slotsInUse(perso).some((ally) => categoriesOf(ally) !== '');
      const categories = everything || isFirst ? 'tout' : categoriesOf(character);
      if (categories !== '') recalculateOne(character, categories);
      for (const ally of slotsInUse(perso)) {
        const asked = genTypRecalc(pendingOf(ally) + following(ally, new AskedCategories(categories)));
        if ((asked === '' && !everything) || (!readyAllies && hasPageOfBestiary(ally))) continue;
        const isKnown = isComputed(perso, slotOf(ally));
        recalculateOne(ally, everything || !isKnown ? 'tout' : asked);
      }
    });
  } finally {
    perso.allie_etudie = 0;
  }
}
