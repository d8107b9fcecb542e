/** The powers that a creature has: those of its kind, its classes and templates, and what it is to its master. */

import { slotField } from '../../model/allies-per';
import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import type { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { getValBazChp } from '../../text/bazar';
import { effacerItemListe, entriesOf, isPouIn, listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { possessedBody } from '../forms/shape-spells';
import { abilityPowers } from '../powers/ability-powers';
import { addPouSortMeta } from '../powers/form-powers';
import { concatPouAddGlob, supersededPowers } from '../powers/granted-powers';
import { bloodlinePowers, domainPowers, schoolPowers, withoutBorrowed } from '../powers/owned-powers';
import { orgTxt } from '../powers/power-lists';
import { isTransformed } from '../powers/transformation';
import { rolePowers } from './role-powers';
import { powersOfDead, powersOfLiving } from './templates';
import { chgtVarDragon } from './true-dragons';

// By type and subtype

const OUTSIDER = 2252;
const NATIVE_OUTSIDER = 2272;
const BLOODLINE_ARCANA_AQUATIC = 4467;

const ofTypes: Readonly<Record<string, number>> = {
  'creature artificielle': 2245,
  dragon: 2251,
  exterieur: OUTSIDER,
  'mort-vivant': 2253,
  plante: 2254,
  vase: 2255,
};

/** Some fiends have the powers of their alignment among those of their own kind. */
const fiends = ['demon', 'demon lord', 'nascent demon lord'];

/**
 * Each matching row adds its powers, unless the creature also has a subtype named in "unless". A
 * demon that is also of chaos and mal gets 2268 but neither 2265 nor 2266; an azata of chaos gets
 * 2258, 2263 and 2265.
 */
const ofSubtypes: readonly { subtype: string; powers: readonly number[]; unless?: readonly string[] }[] = [
  { subtype: 'ange', powers: [2256, 2257, 2258] },
  { subtype: 'archon', powers: [2259, 2260, 2261, 2262] },
  { subtype: 'azata', powers: [2258, 2263] },
  { subtype: 'bien', powers: [2264] },
  { subtype: 'chaos', powers: [2265], unless: fiends },
  { subtype: 'mal', powers: [2266], unless: [...fiends, 'diable'] },
  { subtype: 'kyton', powers: [2554, 2555] },
  { subtype: 'loi', powers: [2267], unless: ['diable'] },
  { subtype: 'demon', powers: [2268] },
  { subtype: 'demon lord', powers: [7487] },
  { subtype: 'nascent demon lord', powers: [7489] },
  { subtype: 'diable', powers: [2269, 2270] },
  { subtype: 'elementaire', powers: [2271] },
  { subtype: 'elfe', powers: [2273] },
  { subtype: 'feu', powers: [2274] },
  { subtype: 'froid', powers: [2275] },
  { subtype: 'geant', powers: [2276] },
  { subtype: 'gnome', powers: [2277] },
  { subtype: 'nain', powers: [2279] },
  { subtype: 'nuee', powers: [2280] },
  { subtype: 'orque', powers: [2281] },
];

function kindPowers(creature: Monstre): string {
  const is = (subtype: string) => isOfSubtype(creature, subtype);
  // A native outsider gets 2272 in place of 2252, not besides it. A type without an entry leaves
  // this undefined and adds nothing.
  const ofType = creature.type === 'exterieur' && is('natif') ? NATIVE_OUTSIDER : ofTypes[creature.type];
  const held = ofSubtypes.filter(({ subtype, unless = [] }) => is(subtype) && !unless.some(is));
  return listOf([...(ofType ? [ofType] : []), ...held.flatMap(({ powers }) => powers)]);
}

// States

const states: readonly (readonly [power: number, holds: (creature: Monstre) => boolean])[] = [
  [1304, (creature) => creature.niveaux_negatifs_sup > 0],
  [2244, (creature) => creature.resistance_a_la_canalisation > 0],
  [2246, (creature) => creature.vul_feu],
  [2247, (creature) => creature.vul_froid],
  [2248, (creature) => creature.vul_son],
  [2249, (creature) => creature.vul_elec],
  [2250, (creature) => creature.vul_acide],
];

/**
 * A state adds its power only while that power is not switched on. With niveaux_negatifs_sup at 2
 * the list has 1304, but not once 1304 itself is switched on.
 */
function statePowers(c: Context, creature: Monstre): string {
  return listOf(states.filter(([power, holds]) => holds(creature) && !c.switchedOn(power)).map(([power]) => power));
}

// Summoned creatures

const swims = (creature: Monstre) =>
  creature.VD_nag_base > 0 || getValBazChp(creature.sous_types_base, 'aquatique', 'sstyp') !== false;

const AUGMENT_SUMMONING = 1367;

/** What a summoner's powers do for the creatures that it calls. */
const toSummoned: readonly (readonly [power: number, holds: (master: Perso, creature: Monstre) => boolean])[] = [
  [2532, (master) => isPouIn(master.dons, AUGMENT_SUMMONING)],
  [4468, (master, creature) => isPouIn(master.pouvoirs_du_perso, BLOODLINE_ARCANA_AQUATIC) && swims(creature)],
  ...(
    [
      [3286, 3285],
      [3293, 3292],
      [5942, 5936],
      [7796, 7791],
      [7797, 7792],
      [7798, 7793],
    ] as const
  ).map(([power, owned]) => [power, (master: Perso) => isPouIn(master.pouvoirs_du_perso, owned)] as const),
];

/**
 * Needs an ally's slot with its convocation field set; characters and allies that were not called
 * get ''. Each test that holds adds one power, so a master who owns 3285 gives the creature 3286.
 */
function summonedPowers({ allies, master, slot }: Context, creature: Monstre): string {
  const isSummoned = allies && slot.kind !== 'character' && slotField(allies, slot.prefix, 'convocation');
  return isSummoned ? listOf(toSummoned.filter(([, holds]) => holds(master, creature)).map(([power]) => power)) : '';
}

// In another body

const natureOf = (id: string) => Pouvoirs.getById(Number(id))?.typ_ExtSurMag;

/** A mind in another body has the natural powers of that body and keeps its own others. */
function inBodyTaken(c: Context, powers: string): string {
  // Without a possessed body, or inside an antimagic field, the list passes through unchanged.
  const body = possessedBody(c);
  if (!body || c.switchedOn(powerIds.antimagicField)) return powers;
  // An id that the store does not know has no nature. It is kept here among the mind's own powers,
  // while the filter below drops it from those of the body.
  const own = entriesOf(powers).filter((id) => natureOf(id) !== 'Nat');
  const ofBody = entriesOf(body.pouvoirs_du_perso).filter(
    (id) => natureOf(id) === 'Nat' && Pouvoirs.getById(Number(id))?.type !== 'don',
  );
  // Lists are texts and are joined with +. The filter above held back the body's feats, so its
  // dons_bonus is what it contributes in that respect.
  return listOf([...own, ...ofBody]) + body.dons_bonus;
}

/**
 * The spell and the creature of the transformation are read from the slot's values and must be
 * numbers for the lookup. Outside a transformation they are not read at all.
 */
function formPowers(c: Context): string {
  if (!isTransformed(c)) return '';
  return addPouSortMeta(c, Number(c.slotValue('sort_metamorphose')), Number(c.slotValue('creature_metamorphosee')));
}

// Together

function bornPowers(c: Context, creature: Monstre): string {
  const { allies, slot } = c;
  // A character counts as outside a slot even when it has allies, so it has no slot fields to read
  // and its feats are kept.
  const inSlot = allies && slot.kind !== 'character';
  // An ally without its donsbase field loses both dons_base and dons_bonus.
  const keepsFeats = !inSlot || slotField(allies, slot.prefix, 'donsbase');
  const { dons_base, dons_bonus, particularites_base, att_spe_base } = creature;
  const { dragon_veritable, dragon_vet_cat_age, race_FR_base, typ_taille } = creature;
  // The parts are joined without a separator, so each must be a complete list text or ''. Only the
  // slot's extra powers, the role powers and the bloodline powers pass through withoutBorrowed;
  // those of schools, domains and kind do not.
  return [
    keepsFeats ? dons_base + dons_bonus : '',
    particularites_base,
    att_spe_base,
    withoutBorrowed(
      c,
      (inSlot ? slotField(allies, slot.prefix, 'pouvoirs_sup') : '') + rolePowers(c) + bloodlinePowers(c),
    ),
    schoolPowers(c),
    domainPowers(c, [creature.domaine_pre1, creature.domaine_pre2, creature.domaine_dru, creature.domaine_inq]),
    kindPowers(creature),
    powersOfLiving(c),
    dragon_veritable ? chgtVarDragon(race_FR_base, dragon_vet_cat_age, typ_taille, 'pou') : '',
  ].join('');
}

/**
 * Each step works on the list that the steps before it have built, so their order decides which
 * powers can be granted, replaced or suppressed.
 */
function ownedPowers(c: Context, creature: Monstre): string {
  // powersOfDead receives the born powers alone. States and summoning are added after it and so
  // are not subject to what it does with the list.
  let owned = powersOfDead(c, bornPowers(c, creature)) + statePowers(c, creature) + summonedPowers(c, creature);
  // Granted powers join before the superseded ones are worked out, so they count in that
  // comparison and can be removed by it too.
  owned += concatPouAddGlob(c, owned);
  owned = effacerItemListe(supersededPowers(owned), owned);
  // Powers from a form and from abilities come after the removal and after the change of body, so
  // neither step can take them out again.
  owned = inBodyTaken(c, owned) + formPowers(c) + abilityPowers(creature);
  if (!c.switchedOn(powerIds.antimagicField)) return owned;
  // This filter comes last so that it reaches form and ability powers as well. Powers of nature
  // Sur or Mag go; an id without a known nature stays.
  return listOf(entriesOf(owned).filter((id) => !['Sur', 'Mag'].includes(natureOf(id) ?? '')));
}

Monstre.rules<Context<Monstre>>({
  pouvoirs_du_perso: (c, _, creature) => ownedPowers(c, creature),
  // Read from the finished pouvoirs_du_perso of the record, so a power that the rule above has
  // removed does not count here.
  tours: (c) => orgTxt(c.record.pouvoirs_du_perso, 'tour', c.language),
});
