import { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { storagePlaces } from '../../model/tables/storage-places';
import { isCalculating } from '../../platform/calculation';
import { liIds } from '../../text/active-powers';
import type { Context } from '../context';
import { contextOf } from '../contexts';
import { creatureFields } from '../creature-fields';
import { forEveryone } from '../everyone';
import { idSet } from '../id-sets';
import { genLiObjPos } from '../items/item-powers';
import { calcNivNeg } from '../levels/negative-levels';
import { highest } from '../tables/stacking';
import { pouvoirsDuPerso } from './owned-powers';
import { orgTxt, orgTxtBis } from './power-lists';
import { pouvoirsActifs } from './powers-in-effect';

/** The lists of powers of characters and creatures: what it has, what is in effect, and what the sheet shows under each heading. */

function ofType(type: string) {
  return (c: Context) => orgTxt(c.record.pouvoirs_du_perso, type, c.master.langue);
}

function marked(field: keyof Pouvoir) {
  return (c: Context) => orgTxtBis(c.record.pouvoirs_du_perso, field, true, c.master.langue);
}

function chosenFeats({ record }: Context): string {
  const creature = creatureFields(record);
  return creature ? creature.dons_base + creature.dons_bonus : record.pouvoirs_du_perso_base;
}

Perso.rules<Context>({
  pouvoirs_du_perso: pouvoirsDuPerso,
  pouvoirs_actives_liId: (c) => liIds(c.record.pouvoirs_actives),
  pouvoirs_des_possessions: (c) => genLiObjPos(storagePlaces.map((place) => c.record[place.field]).join('')),
  resistance_a_la_canalisation: (c) => highest(c.active, 'resistance_a_la_canalisation'),
});

forEveryone({
  pouvoirs_actifs: pouvoirsActifs,
  niveaux_negatifs_sup: calcNivNeg,

  attaques_spe: marked('attaque_spe'),
  faiblesses: marked('faiblesse'),
  aura: (c) => orgTxtBis(c.record.pouvoirs_du_perso, 'aura', true, c.master.langue, c.record.pouvoirs_actifs),
  particularites: marked('particularite'),
  capacites_def: marked('capacite_def'),
  traits_raciaux: ofType('trait racial'),
  traits: ofType('trait'),
  dons: (c) => orgTxt(c.record.pouvoirs_du_perso, 'don', c.master.langue, chosenFeats(c)),
  etats_prej: (c) => orgTxt(c.record.pouvoirs_actifs, 'etat', c.master.langue),
});

/** Twin Eidolon: the summoner looks like the eidolon and has its evolutions. */
const TWIN_EIDOLON = 5241;

Perso.alwaysRules({
  evolutions: (record) => {
    const isTwin = isCalculating() && idSet(record.pouvoirs_actifs).has(TWIN_EIDOLON);
    return (isTwin && contextOf(record).allies?.eidolon_evolutions_base) || record.evolutions_base;
  },
});
