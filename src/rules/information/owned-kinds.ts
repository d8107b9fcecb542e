/** Powers that list all others of one kind that the creature has, each with its own figures. */

import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { intPar, prePar } from '../../text/parameters';
import { range } from '../../text/sequences';
import { enlevePlM } from '../../text/signs';
import { half, reached, saveDC } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { calcNivRev } from '../levels/option-levels';
import { powersIn } from '../powers-in';
import { gained } from '../tables/growth';
import { type InformationRule, information } from '../tables/information';
import { entreParInfo } from '../tables/information-text';
import type { PowerTextContext } from '../tables/power-text-context';
import { calcVarPou } from '../tables/variables';
import { shownName } from '../texts/names';
import { performanceLevel } from '../variables/performances';
import { nameIn } from './choices';
import { type Actions, uses } from './parts';

type Detail = (t: PowerTextContext, power: Pouvoir) => string | number;

interface Listing {
  /** The kind of power, or what else holds for those listed. */
  of: string | ((power: Pouvoir) => boolean);
  /** Stands before the list, also while that is empty. */
  head?: (t: PowerTextContext) => string;
  /** Stands before a list that has entries. */
  before?: (t: PowerTextContext) => string;
  detail?: Detail;
  /** In the order in which the creature has them, not by name. */
  unsorted?: true;
  name?: (name: string) => string;
}

const ownValue: Detail = (t, power) => calcVarPou(t.c, power.id);

/** What the power itself says after its name, where its number is one of uses */
const figures: Detail = (t, power) =>
  power.utilisations_quotidiennes ? intPar(entreParInfo(t.c, power.id, t.language)) : ownValue(t, power);

function listed(listing: Listing): InformationRule {
  const { of, head, before, detail, unsorted, name = (text) => text } = listing;
  const belongs = typeof of === 'string' ? (power: Pouvoir) => power.type === of : of;
  return (t) => {
    const powers = powersIn(t.c.record.pouvoirs_du_perso).filter((power) => belongs(power));
    const ordered = unsorted ? powers : inOrder(powers, [`nomCS_${languageSuffix(t.language)}`]);
    const entries = ordered.map((power) => {
      const shown = detail?.(t, power) || '';
      return name(shownName(power, t.language).toLowerCase()) + (shown && ` [${shown}]`);
    });
    const list = entries.join(', ');
    if (head) return `(${head(t)} ${list && `- ${list}`})`;
    return list && `(${before?.(t) ?? ''}${list})`;
  };
}

const intelligenceDC = saveDC('intelligence');
const charismaDC = saveDC('charisme');

const masterpieceDetails: Readonly<Record<number, (t: PowerTextContext, bard: number) => string>> = {
  8139: (t, bard) => `${Math.floor(bard / 3)} ${t.said('allies')}, ${bard} min`, // Symphony of the Elysian Heart
  8140: (t, bard) => `${bard} ${t.said('targets')}, ${t.dc(charismaDC(bard, t.c))}`, // The Lullaby of Ember the Ancient
  8141: (t, bard) => `${bard} ${t.said('allies')}`, // Triple Time
};

const RENEWED_DEFENSE = 5917;

/** How much a stalwart defender heals */
function healing({ c }: PowerTextContext): string {
  const dice = 1 + Math.max(0, gained(4, 2)(levelIn('stalwartDefender', c.record)));
  return enlevePlM(`${dice}d8+${c.modifier('constitution')}`);
}

const withoutDetail = [4005, 4014];

information({
  54: listed({ of: 'malediction', unsorted: true }), // Curse
  // Revelation
  56: listed({
    of: 'revelation',
    head: (t) => t.dc(charismaDC(calcNivRev(t.c, t.id), t.c)),
    detail: figures,
  }),
  // Hex
  57: listed({
    of: 'malefice',
    head: (t) => t.dc(intelligenceDC(levelIn('witch', t.c.record), t.c)),
    detail: figures,
  }),
  1211: listed({ of: 'pouvoir de rage', detail: figures }), // Rage Power
  // Rogue Talent
  3992: listed({
    of: 'talent de roublard',
    detail: (t, power) => (withoutDetail.includes(power.id) ? '' : figures(t, power)),
  }),
  4098: listed({
    of: (power) => isPouIn(power.pouvoirs_ajoutes_glob, powerIds.secret),
    unsorted: true,
    detail: ownValue,
  }), // Secret
  4692: listed({ of: 'astuce du chasseur', before: (t) => `${uses()(t)} - ` }), // Hunter's Tricks
  // Discovery
  4915: listed({
    of: 'decouverte',
    before: (t) => `${t.dc(intelligenceDC(levelIn('alchemist', t.c.master), t.c))}, `,
    detail: figures,
  }),
  4917: listed({ of: 'grande decouverte', detail: figures }), // Grand Discovery
  // Defensive Power
  5907: listed({
    of: 'pouvoir defensif',
    detail: (t, power) => (power.id === RENEWED_DEFENSE ? healing(t) : ownValue(t, power)),
  }),
  5983: listed({ of: 'mutagene evolue', detail: figures }), // Advanced Mutagen
  // Magus Arcana
  7656: listed({
    of: 'arcane',
    detail: (t, power) =>
      power.utilisations_quotidiennes ? entreParInfo(t.c, power.id, t.language) : ownValue(t, power),
  }),
  // Bardic Masterpiece
  8138: listed({
    of: 'chef doeuvre',
    name: prePar,
    detail: (t, power) => masterpieceDetails[power.id]?.(t, levelIn('bard', t.c.record)) ?? '',
  }),
});

/** Traps that grow with the ranger or with whoever learnt them as feats */
const trapDetails: Readonly<Record<number, (t: PowerTextContext, level: number) => string>> = {
  7706: (t, level) => `${Math.max(1, half(level))} ${t.said('hp')}`, // Snare Trap
  7710: burning, // Fire Trap
  7711: burning, // Exploding Trap
  // Freezing Trap
  7712: (t, level) => {
    const hitDice = half(t.c.level);
    const thickness = t.thickness(hitDice);
    const ice = `${thickness}${t.said('" thick')}, ${3 * hitDice} ${t.said('hp')}`;
    return `1d3+${Math.floor(level / 4)} ${t.said('dam.')}, ${ice}`;
  },
  7714: (_, level) => `${level} rd`, // Sleet Trap
  7715: (_, level) => `${level} rd`, // Tar Trap
};

function burning(t: PowerTextContext, level: number): string {
  return `1d6+${half(level)} ${t.said('dam.')}`;
}

const trapLevel = (t: PowerTextContext) => Math.max(half(t.c.level), levelIn('ranger', t.c.record));

/** What a performance takes: fewer actions at higher levels */
function activation(t: PowerTextContext, level: number, actions: Actions): string {
  const action = reached(level, actions);
  return t.said(action === 'immediate action' ? ', activated with an ' : ', activated with a ') + t.said(action);
}

const performing = { 0: 'standard action', 7: 'move action', 13: 'swift action' };
const commanding = { 0: 'move action', 5: 'swift action', 10: 'immediate action' };

information({
  // Bardic Performance
  5: listed({
    of: (power) => power.rep_bardique,
    unsorted: true,
    head: (t) => uses('rd')(t) + activation(t, performanceLevel(t.c), performing),
    detail: ownValue,
  }),
  // Inspiring Command
  5943: listed({
    of: 'ordre exaltant',
    unsorted: true,
    head: (t) => {
      const level = levelIn('battleHerald', t.c.record);
      return `+${gained(1, 3)(level)}, ${uses('rd')(t)}${activation(t, level, commanding)}`;
    },
    detail: ownValue,
  }),
  // Ranger Trap
  7705: listed({
    of: 'piege de rodeur',
    head: (t) => {
      const dc = saveDC('sagesse')(t.c.level, t.c) + (t.c.owns(powerIds.advancedRangerTrap) ? 1 : 0);
      return `${uses()(t)}, ${t.dc(dc)}`;
    },
    detail: (t, power) => trapDetails[power.id]?.(t, trapLevel(t)) ?? '',
  }),
});

/** The performances of a dervish dancer, by their ids */
function battleDances(t: PowerTextContext): string {
  const dances = range(4454, 4459).filter((id) => t.c.owns(id));
  const names = dances.map((id) => {
    const name = nameIn(Pouvoirs, id, t)
      .replace(` (${t.said('Battle Dance')})`, '')
      .toLowerCase();
    const shown = calcVarPou(t.c, id);
    return name + (shown ? ` [${shown}]` : '');
  });
  const actions = { 0: 'move action', 10: 'swift action' };
  const head = t.said('activated with a ') + t.said(reached(performanceLevel(t.c), actions));
  return `(${head} ${names.length > 0 ? `- ${names.join(', ')}` : ''})`;
}

information({ 4453: battleDances }); // Battle Dance
