/** The lists of powers of characters and creatures: what it has, what is in effect, and what the sheet shows under each heading. */

import { isCreature } from '../../model/being';
import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { isCalculating } from '../../platform/calculation';
import { liIds } from '../../text/active-powers';
import { effaceDoublons, effacerItemListe, listOf } from '../../text/id-lists';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { idSet } from '../id-sets';
import { listsOfBelongings } from '../items/belongings';
import { genLiObjPos } from '../items/item-powers';
import { calcNivNeg } from '../levels/negative-levels';
import { highest } from '../tables/stacking';
import { pouvoirsDuPerso } from './owned-powers';
import { orgTxt, orgTxtBis } from './power-lists';
import { pouvoirsActifs } from './powers-in-effect';

function ofType(type: string) {
  return (c: Context) => orgTxt(c.record.pouvoirs_du_perso, type, c.language);
}

function marked(field: keyof Pouvoir) {
  return (c: Context) => orgTxtBis(c.record.pouvoirs_du_perso, field, true, c.language);
}

/**
 * Unlike the plain variant above, this also hands over the powers in effect, so that a weakness or
 * an aura need not be owned to be listed.
 */
function markedOrInEffect(field: keyof Pouvoir) {
  return (c: Context) => orgTxtBis(c.record.pouvoirs_du_perso, field, true, c.language, c.record.pouvoirs_actifs);
}

/** Ward Against Death and Deflection Aura surround their caster. */
const radiated = [3758, 4640];

/** What the creature owns and what others put in effect, but not what somebody has switched on. */
function defensiveAbilities(c: Context): string {
  // Takes the ids that were switched on out of those in effect; the slot value is the id list that
  // the rule for pouvoirs_actives_liId works out.
  const lasting = effacerItemListe(String(c.slotValue('pouvoirs_actives_liId')), c.record.pouvoirs_actifs);
  return orgTxtBis(c.record.pouvoirs_du_perso, 'capacite_def', true, c.language, effaceDoublons(lasting));
}

/**
 * A creature keeps its feats in two lists. They can be joined as they are because each entry ends
 * with a comma: "12," and "34," make "12,34,".
 */
function chosenFeats({ record }: Context): string {
  return isCreature(record) ? record.dons_base + record.dons_bonus : record.pouvoirs_du_perso_base;
}

Perso.rules<Context<Perso>>({
  pouvoirs_du_perso: pouvoirsDuPerso,
  // The entries of pouvoirs_actives also carry what was entered, the initiative count and the
  // rounds; the rules that compare powers need the bare ids.
  pouvoirs_actives_liId: (c) => liIds(c.record.pouvoirs_actives),
  pouvoirs_des_possessions: (c) => genLiObjPos(listsOfBelongings(c.record).join('')),
  resistance_a_la_canalisation: (c) => highest(c.active, 'resistance_a_la_canalisation'),
});

forEveryone({
  pouvoirs_actifs: pouvoirsActifs,
  niveaux_negatifs_sup: calcNivNeg,

  attaques_spe: marked('attaque_spe'),
  faiblesses: markedOrInEffect('faiblesse'),
  // The two radiated powers are added by their variable, which has to be the text "1"; a number 1
  // would not pass the strict comparison.
  aura: (c) => markedOrInEffect('aura')(c) + listOf(radiated.filter((id) => c.variable(id) === '1')),
  particularites: marked('particularite'),
  capacites_def: defensiveAbilities,
  traits_raciaux: ofType('trait racial'),
  traits: ofType('trait'),
  dons: (c) => orgTxt(c.record.pouvoirs_du_perso, 'don', c.language, chosenFeats(c)),
  // Conditions are taken from what is in effect, not from what is owned as for the traits above.
  etats_prej: (c) => orgTxt(c.record.pouvoirs_actifs, 'etat', c.language),
});

Perso.alwaysRules({
  evolutions: (record) => {
    // As its twin, the summoner has the eidolon's evolutions.
    const isTwin = isCalculating() && idSet(record.pouvoirs_actifs).has(powerIds.twinEidolon);
    // Falls back to the record's own evolutions when it is no twin, when there are no allies, and
    // also when the eidolon's list is empty. Outside a calculation the twin is not looked for, so
    // the own list is given.
    return (isTwin && contextOf(record).allies?.eidolon_evolutions_base) || record.evolutions_base;
  },
});
