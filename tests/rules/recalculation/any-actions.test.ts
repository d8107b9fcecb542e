/** Whatever a player does, the sheet is that of a full recalculation. `SEEDS=500` tries more evenings of play. */

import { expect, it } from 'vitest';
import { findStudiedAlliesPer } from '../../../src/app/studied';
import type { AlliesPer } from '../../../src/model/allies-per';
import type { Perso } from '../../../src/model/perso';
import { storagePlaces } from '../../../src/model/tables/storage-places';
import { contextOf } from '../../../src/rules/character-context';
import type { Context } from '../../../src/rules/context';
import { giveThings, makeStandard, moveUp, placeAlly } from '../../../src/rules/creatures/ally-slots';
import { equip } from '../../../src/rules/items/equip';
import { addThings, changeUnit, heldIn, moveThings, throwThings } from '../../../src/rules/items/handling';
import { type ListField, listAt } from '../../../src/rules/items/places';
import { endCombat, nextRound, startCombat } from '../../../src/rules/play/combat';
import { askedBy } from '../../../src/rules/play/entries';
import { treat } from '../../../src/rules/play/hit-points';
import { outfitOf } from '../../../src/rules/play/outfit';
import { renew, restForNight } from '../../../src/rules/play/rest';
import { castingSlots, usesOfSpellLikeAbilities, usesOfSpells } from '../../../src/rules/play/spell-uses';
import { powersOn, switchOff, switchOn } from '../../../src/rules/play/switching';
import { chargesOf, usesOfItems, usesOfPowers } from '../../../src/rules/play/uses';
import { tpsQuiPasse } from '../../../src/rules/powers/ending';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { delAlly } from '../../../src/rules/slots/allies';
import { slotsInUse } from '../../../src/rules/slots/slots';
import { speak } from '../../../src/rules/stats/spoken-languages';
import { MonstresB } from '../../../src/store/creatures';
import { Objets } from '../../../src/store/items';
import { Pouvoirs_a_activer } from '../../../src/store/power-lists';
import { Pouvoirs } from '../../../src/store/powers';
import { readEntries } from '../../../src/text/item-entries';
import { character, type More } from '../character';
import { freshPagesOf, pagesOf } from './pages';

/**
 * Ids of powers, here and in the next two lines. Each party owns those that tie a character to its
 * ally, and `farReaching` draws on some of them again.
 */
const [EIDOLON, ARCANE_BOND, SHIELD_ALLY, MOUNTED_SHIELD, SKILLED_RIDER] = [48, 3361, 5230, 5403, 6607];
const [MOUNTED_METTLE, INDOMITABLE_STEED, STEADFAST_MOUNT, DEFENDING_EIDOLON] = [6492, 6497, 6490, 7806];
const [NATURE_BOND, DIVINE_MOUNT, MAGIC_MISSILE] = [3241, 3657, 1138];
const [OWL, HORSE, WOLF] = [422, 32, 417];

/**
 * Each party is a description that `character` reads, plus what it owns and which creature stands
 * in which slot. The keys of `allies` must be the slot names in the order of `slotsInUse`, because
 * the test compares the two lists. The last party starts with no ally, so it gets one only if play
 * brings one.
 */
const parties: readonly (readonly [string, More])[] = [
  ['human summoner 8, Cha 18', { owns: [EIDOLON, SHIELD_ALLY, DEFENDING_EIDOLON], allies: { eidolon: 4 } }],
  [
    'elf wizard 7 sorcerer 4, Int 18, Cha 15',
    { owns: [ARCANE_BOND], with: { grimoire2: `${MAGIC_MISSILE},` }, allies: { familier: OWL } },
  ],
  [
    'dwarf fighter 15, Str 17',
    { owns: [MOUNTED_METTLE, INDOMITABLE_STEED, MOUNTED_SHIELD], allies: { allie1: HORSE } },
  ],
  ['half-elf paladin 9, Cha 16', { owns: [DIVINE_MOUNT, SKILLED_RIDER], allies: { destrier: WOLF } }],
  ['gnome druid 9 barbarian 3, Wis 17', { owns: [NATURE_BOND], allies: { compagnon_animal: WOLF } }],
  ['halfling bard 8 monk 5, Cha 16, Wis 14', {}],
];

/** Powers by which one creature bears on another, or that many rules ask for. */
const farReaching = [STEADFAST_MOUNT, DEFENDING_EIDOLON, MOUNTED_SHIELD, SKILLED_RIDER, 3, 1277, 1286];

/** One evening at the table: the same seed makes the same choices. */
class Table {
  constructor(
    readonly perso: Perso,
    private seed: number,
  ) {}

  /**
   * Steps a 32-bit generator and scales its state to a whole number from 0 to `limit - 1`. From
   * state 0 the next state is 1013904223, about 0.236 of 2 ** 32, so `below(30)` gives 7. A limit
   * of 0 gives 0.
   */
  below(limit: number): number {
    // `Math.imul` keeps the low 32 bits of the product, which plain multiplication could round
    // away, and `>>> 0` makes the sum unsigned. A negative state would lead to negative indexes.
    this.seed = (Math.imul(this.seed, 1664525) + 1013904223) >>> 0;
    return Math.floor((this.seed / 2 ** 32) * limit);
  }

  /**
   * An empty list gives undefined in spite of the type, since `below(0)` is 0 and nothing stands
   * there. Callers that may draw from an empty list write `?.id` for that reason.
   */
  any<T>(things: readonly T[]): T {
    return things[this.below(things.length)];
  }

  get allies(): AlliesPer {
    return findStudiedAlliesPer(this.perso) as AlliesPer;
  }

  /**
   * The character stands in the list twice, so it is drawn more often than any single ally: with
   * one ally, two times in three.
   */
  anyone(): Context {
    const character = contextOf(this.perso);
    return this.any<Context>([character, character, ...slotsInUse(this.perso)]);
  }

  /**
   * An ally keeps its things in one field under its own prefix, while the character has several
   * places, of which one of the first five is drawn.
   */
  placeOf({ slot }: Context): ListField {
    return slot.kind === 'character' ? this.any(storagePlaces.slice(0, 5)).field : `${slot.prefix}possessions`;
  }

  /**
   * Draws one unit of something carried, or gives undefined when nobody drawn carries anything.
   * The places are all those of the character and that of one drawn creature. If the character
   * itself is drawn, one of its places is listed twice and its things are twice as likely.
   */
  anyLot() {
    const places = [...storagePlaces.map(({ field }) => field), this.placeOf(this.anyone())];
    const lots = places.flatMap((place) =>
      readEntries(listAt(this.perso, place)).map(({ id }) => ({ place, item: id, count: 1, unit: 1 })),
    );
    return lots.length > 0 ? this.any(lots) : undefined;
  }

  /**
   * Answers what the power asks before it is switched on, as a player would in a form, then gives
   * it to a creature drawn at random. An id without a record does nothing, yet the turn still
   * counts.
   */
  switchOn(power: number): void {
    const record = Pouvoirs.getById(power);
    if (!record) return;
    const { fields } = askedBy(contextOf(this.perso), record);
    // A field with "mon" in its name gets the id of a creature, any other a number from 1 to 4.
    const entry = (field: string) => (/mon/i.test(field) ? this.any(MonstresB.records).id : 1 + this.below(4));
    const entered = Object.fromEntries(fields.map((field) => [field, entry(field)]));
    switchOn(this.perso, this.anyone().slot.prefix, record, entered, { initiative: this.below(25), rounds: 2 });
  }
}

/**
 * The test draws from the keys and tells its story with them. Adding, removing or moving an action
 * therefore changes what every seed plays. The action that fills in a form assigns fields
 * directly, so the recalculation has to notice such changes without being told.
 */
const actions: Record<string, (table: Table) => unknown> = {
  'switch any power on': (t) => t.switchOn(t.any(Pouvoirs_a_activer.records).id),
  'switch a condition on': (t) => t.switchOn(t.any(Pouvoirs_a_activer.where(({ type }) => type === 'etat')).id),
  'switch a far-reaching power on': (t) => t.switchOn(t.any(farReaching)),
  'switch an own power on': (t) =>
    t.switchOn(t.any(Pouvoirs_a_activer.where(({ id }) => contextOf(t.perso).owns(id)))?.id),
  'switch a power off': (t) => {
    // The prefix is drawn once and used for both calls, so that the power comes from the list of
    // the very creature that loses it.
    const { prefix } = t.anyone().slot;
    switchOff(t.perso, prefix, t.any(powersOn(t.perso, prefix))?.id);
  },
  'find something and put it on': (t) => {
    const c = t.anyone();
    const item = t.any(Objets.records);
    if (c.slot.kind === 'ally') giveThings(t.allies, c.slot.number);
    addThings(t.perso, t.placeOf(c), item.id, 1 + t.below(3));
    const outfit = outfitOf(t.perso, c.slot.number);
    // The outfit is read after the item was added. `includes` compares records by identity, and
    // the first slot that offers this one takes it. An item that no slot offers just stays where
    // it was put.
    const slot = outfit?.slots.find((slot) => outfit.offered(slot).includes(item));
    if (slot) equip(t.perso, c.slot.number, slot, item.id);
  },
  'put armour on': (t) => {
    const item = t.any(Objets.where(({ armure }) => armure > 0));
    addThings(t.perso, 'sac_a_dos', item.id, 1);
    const outfit = outfitOf(t.perso, 0);
    // What the `armure` slot does not offer is tried as a `bouclier`, since both kinds can have
    // `armure` above 0.
    equip(t.perso, 0, outfit?.offered('armure').includes(item) ? 'armure' : 'bouclier', item.id);
  },
  'handle a thing': (t) => {
    const lot = t.anyLot();
    if (!lot) return;
    // Only the function drawn is called, so a destination is drawn only when something is moved.
    // Things without hit points are left alone by the last one.
    t.any([
      () => throwThings(t.perso, lot),
      () => moveThings(t.perso, lot, t.placeOf(t.anyone())),
      () => heldIn(t.perso, lot.place, lot.item)?.hitPoints.length && changeUnit(t.perso, lot, { hitPoints: 1 }),
    ])();
  },
  'add an ally': (t) => placeAlly(t.perso, t.allies, 1 + t.below(3), t.any(MonstresB.where(({ id }) => id > 4)).id),
  'rearrange the allies': (t) =>
    t.any([
      (ally: number) => delAlly(t.allies, ally),
      (ally: number) => moveUp(t.perso, t.allies, ally),
      (ally: number) => makeStandard(t.perso, t.allies, ally),
    ])(1 + t.below(3)),
  'hurt or heal': (t) => {
    // One turn in four ends without a recalculation, so the hit points could still be those of an
    // earlier state when the damage is dealt.
    recalculate(t.perso);
    treat(t.perso, t.anyone().slot.prefix, t.any(['deg', 'deg', 'degNL', 'soins'] as const), 1 + t.below(30));
  },
  'use something up': (t) => {
    recalculate(t.perso);
    const c = t.anyone();
    const spells = castingSlots(c).flatMap(({ slot, levels }) =>
      levels.flatMap((level) => usesOfSpells(c, slot, level)),
    );
    // The kind is drawn before the use, so that a caster's many spells do not crowd out the rest.
    // Empty kinds are left out, and when none remains the action does nothing.
    const kinds = [usesOfPowers(c), usesOfItems(c), chargesOf(c), usesOfSpellLikeAbilities(c), spells];
    const use = t.any(t.any(kinds.filter((uses) => uses.length > 0)) ?? []);
    // A use that is already at 0 stays there instead of going below.
    use?.keep?.(Math.max(0, use.left - 1));
  },
  rest: (t) => (t.below(2) ? restForNight(t.perso) : renew(t.perso, t.anyone().slot.prefix, true)),
  'let time pass': (t) => (t.perso.mode_combat_on ? nextRound(t.perso) : tpsQuiPasse(t.perso, 2)),
  'begin or end a fight': (t) => (t.perso.mode_combat_on ? endCombat : startCombat)(t.perso),
  'learn a language': (t) => speak(t.perso, [], `Tongue ${t.below(9)}`),
  'fill in a form, and ask for nothing': (t) =>
    Object.assign(
      t.perso,
      t.any<Partial<Perso>>([
        { langue: t.perso.langue === 'english' ? 'francais' : 'english' },
        { Non_cencumbrance_opt: !t.perso.Non_cencumbrance_opt },
        { spellInfo_opt: !t.perso.spellInfo_opt },
        { [t.any(['force', 'constitution', 'intelligence', 'charisme'])]: 8 + t.below(12) },
        { perception_DM: t.below(8), pv_mod: t.below(20) },
        { alignement: t.any(['LG', 'N', 'CE']), origine_b: 1 + t.below(9) },
      ]),
    ),
};

/**
 * Without `SEEDS` there are as many evenings as parties, and as the seeds follow one another, each
 * party plays once.
 */
const seeds = Array.from({ length: Number(process.env.SEEDS ?? parties.length) }, (_, place) => place + 1);

it.each(seeds)('every page is that of a full recalculation: evening %i', (seed) => {
  const [who, more] = parties[seed % parties.length];
  const table = new Table(character(who, more), seed * 7919);
  // Makes sure that the allies really took their slots, as otherwise an evening would quietly test
  // a character alone.
  expect(slotsInUse(table.perso).map(({ slot }) => slot.name)).toEqual(Object.keys(more.allies ?? {}));
  const story = [who];
  for (let turn = 0; turn < 30; turn++) {
    const action = table.any(Object.keys(actions));
    actions[action](table);
    story.push(action);
    // Now and then the comparison is skipped, so that several changes pile up before the next
    // recalculation, as when a player acts without looking at the sheet.
    if (table.below(4) === 0) continue;
    recalculate(table.perso, { onlyPages: true });
    // The other side is rebuilt from entered values alone, so any computed value that was kept too
    // long shows as a difference. The story of actions becomes the message of the failure.
    expect(pagesOf(table.perso), story.join(' > ')).toEqual(freshPagesOf(table.perso));
  }
});
