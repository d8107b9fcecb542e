import { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { storagePlaces } from '../../model/tables/storage-places';
import { isCalculating } from '../../platform/calculation';
import { liIds } from '../../text/active-powers';
import { highest } from '../bonuses/stacking';
import type { Context } from '../context';
import { contextOf } from '../contexts';
import { idSet } from '../id-sets';
import { genLiObjPos } from '../items/item-powers';
import { calcNivNeg } from '../stats/negative-levels';
import { pouvoirsDuPerso } from './owned-powers';
import { orgTxt, orgTxtBis } from './power-lists';
import { pouvoirsActifs } from './powers-in-effect';

/** The lists of powers of a character: what it has, what is in effect, and what the sheet shows under each heading. */

function ofType(type: string) {
  return (c: Context) => orgTxt(c.record.pouvoirs_du_perso, type, c.record.langue);
}

function marked(field: keyof Pouvoir) {
  return (c: Context) => orgTxtBis(c.record.pouvoirs_du_perso, field, true, c.record.langue);
}

Perso.rules<Context>({
  pouvoirs_du_perso: pouvoirsDuPerso,
  pouvoirs_actifs: pouvoirsActifs,
  pouvoirs_actives_liId: (c) => liIds(c.record.pouvoirs_actives),
  pouvoirs_des_possessions: (c) => genLiObjPos(storagePlaces.map((place) => c.record[place.field]).join('')),
  niveaux_negatifs_sup: (c) => calcNivNeg(c),
  resistance_a_la_canalisation: (c) => highest(c.active, 'resistance_a_la_canalisation'),

  attaques_spe: marked('attaque_spe'),
  faiblesses: marked('faiblesse'),
  aura: (c) => orgTxtBis(c.record.pouvoirs_du_perso, 'aura', true, c.record.langue, c.record.pouvoirs_actifs),
  particularites: marked('particularite'),
  capacites_def: marked('capacite_def'),
  traits_raciaux: ofType('trait racial'),
  traits: ofType('trait'),
  dons: (c) => orgTxt(c.record.pouvoirs_du_perso, 'don', c.record.langue, c.record.pouvoirs_du_perso_base),
  etats_prej: (c) => orgTxt(c.record.pouvoirs_actifs, 'etat', c.record.langue),
});

/** Twin Eidolon: the summoner looks like the eidolon and has its evolutions. */
const TWIN_EIDOLON = 5241;

Perso.alwaysRules({
  evolutions: (record) => {
    const isTwin = isCalculating() && idSet(record.pouvoirs_actifs).has(TWIN_EIDOLON);
    return (isTwin && contextOf(record).allies?.eidolon_evolutions_base) || record.evolutions_base;
  },
});
