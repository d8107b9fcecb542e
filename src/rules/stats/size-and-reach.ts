/*
 * Works out the current size of any creature and, for characters, the space and reach that go with
 * it. A form in effect decides first, then a possessed body, then the twin eidolon or the
 * creature's own body. The size goes into typ_taille_temp, which the space rule and most cases of
 * reach read back from the record.
 */
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import { Perso } from '../../model/perso';
import { Race } from '../../model/race';
import { Races } from '../../store/races';
import { getEspaceTai } from '../../text/units';
import type { Context } from '../context';
import { eidolonForm, eidolonSize } from '../creatures/base-creature';
import { eidolonReach } from '../creatures/size';
import { forEveryone } from '../everyone';
import { formInEffect } from '../forms/shape';
import { possessedBody } from '../forms/shape-spells';
import { getAllongeTai, ownSize } from '../forms/size';
import { anyHolds, sizeBonus } from '../tables/stacking';
import { genAjAllonge } from '../texts/extra-reach';

const isTwinOfEidolon = (c: Context) => c.isCharacter && c.has(powerIds.twinEidolon) && eidolonForm(c) !== undefined;

/** The size without magic; a summoner in the shape of its eidolon starts from the eidolon's. */
function bodySize(c: Context): number {
  const size = ownSize(c.record);
  if (!isTwinOfEidolon(c)) return size;
  // Swaps the stored size for the eidolon's but keeps what ownSize adds: own 5, stored 4 and
  // eidolon 6 give 7.
  return size - c.record.typ_taille + eidolonSize(c);
}

/** A form has a size of its own; on any other body the best growth and the worst shrinking count. */
function currentSize(c: Context): number {
  const form = formInEffect(c);
  if (form) return form.typ_taille;
  const size = (possessedBody(c)?.typ_taille_temp ?? bodySize(c)) + sizeBonus(c.active, 'taille');
  // Bonuses cannot push a body past the ends of the size scale; a form's size returns earlier,
  // unclamped.
  return Math.min(Math.max(size, sizes.fine), sizes.colossal);
}

const HOLY_REACH = 7757;

function bodyReach(c: Context<Perso>): number {
  const form = formInEffect(c);
  if (form) return form.allonge;
  const { race, typ_taille, typ_taille_temp, type_de_corps } = c.record;
  const body = possessedBody(c);
  if (body) {
    return getAllongeTai(body.type_de_corps, body.typ_taille_temp, typ_taille_temp, body.allonge, body.espace);
  }
  if (isTwinOfEidolon(c)) return eidolonReach(c, typ_taille_temp);
  const { allonge, espace } = Races.getById(race) ?? new Race();
  return getAllongeTai(type_de_corps, typ_taille, typ_taille_temp, allonge, espace);
}

forEveryone({
  typ_taille_temp: currentSize,
  ajout_allonge: genAjAllonge,
});

Perso.rules<Context<Perso>>({
  intangible: ({ active }) => anyHolds(active, 'rend_intangible'),
  espace: ({ record }) => getEspaceTai(record.typ_taille_temp, false, 0),
  // Both additions stack and apply to a form's reach too: 5 can become 20.
  allonge: (c) => bodyReach(c) + (c.has(powerIds.fluidForm) ? 10 : 0) + (c.has(HOLY_REACH) ? 5 : 0),
});
