/** The generator of stat blocks: the sections of bestiary creatures, as a recalculation writes them. */

import { findStudiedAlliesPer } from '../../app/studied';
import { type AlliesPer, slotField } from '../../model/allies-per';
import type { Monstre } from '../../model/monstre';
import type { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';
import { Monstres_tot } from '../../store/creatures';
import { words } from '../../text/words';
import { contextOf } from '../character-context';
import { placeAlly } from '../creatures/ally-slots';
import type { SheetSection } from '../sheet/sections';
import { delAlly, isAllyNormal } from '../slots/allies';
import { contextOfSlot } from '../slots/slots';
import { isWorkedOut } from './changes';
import { buildPage } from './work-out';

const tenSlots = allySlots.filter(({ kind }) => kind === 'ally');

const sectionsOfBlock = words(
  `html1 html1b htmlJS htmlRes html2a html2b html3a html3b html3c html_pv html_sortsObj html_sorts html_obj html_txtCA
  html_txtJS html_txtRes html_txtComb html_txtSorts html_txtMan html_txtComp`,
) as SheetSection['field'][];

/** Works out the ten allies, and adds a block to the text for each that is as the bestiary has it. */
export function recalcMonsTxt(text: string, perso: Perso, allies: AlliesPer): string {
  const blocks = tenSlots.map((slot) => {
    const c = contextOfSlot(perso, slot);
    if (!c) return '';
    buildPage(c, 'tout');
    if (!isAllyNormal(perso, slot.prefix)) return '';
    return `${c.record.nom_EN}---${sectionsOfBlock.map((field) => `${slotField(allies, slot.prefix, field)};;;`).join('')}`;
  });
  return text + blocks.join('');
}

const hasStatBlock = (creature: Monstre) => !creature.compagnon_animal && creature.forme_draconique <= 0;

function batchesOf(first: number | string, last: number): number[][] {
  if (typeof first === 'string') return [first.split('_').map(Number)];
  const ids = Monstres_tot.where((creature) => creature.id >= first && creature.id <= last && hasStatBlock(creature))
    .map(({ id }) => id)
    .sort((a, b) => a - b);
  const { length } = tenSlots;
  return Array.from({ length: Math.ceil(ids.length / length) }, (_, n) => ids.slice(n * length, (n + 1) * length));
}

/** Puts creatures in the place of the ten allies. The slot of an id that the bestiary lacks stays empty. */
export function placeBatch(perso: Perso, allies: AlliesPer, ids: readonly number[]): void {
  if (!isWorkedOut(contextOf(perso))) buildPage(contextOf(perso), 'tout');
  for (const [place, { number, name }] of tenSlots.entries()) {
    if (Monstres_tot.has(ids[place])) placeAlly(perso, allies, number, ids[place]);
    else if (allies[name] !== 0) delAlly(allies, number);
  }
}

/**
 * The blocks of a range of ids, or of up to ten ids in a code such as "5_0_7", in the character's language. The last
 * creatures stay in its slots, so the character is to be a scratch one.
 */
export function genMonsCar(perso: Perso, first: number | string, last = 0): string {
  const allies = findStudiedAlliesPer(perso);
  if (!allies) return '';
  return batchesOf(first, last).reduce((text, ids) => {
    placeBatch(perso, allies, ids);
    return recalcMonsTxt(text, perso, allies);
  }, '');
}
