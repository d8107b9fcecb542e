import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { intPar, prePar } from '../../text/parameters';
import { enlevePlM } from '../../text/signs';
import { idSet } from '../id-sets';
import { levelIn } from '../levels/level-in';
import { calcNivRev } from '../levels/option-levels';
import { gained, half, saveDC } from '../tables/growth';
import { information, type Told } from '../tables/information';
import { entreParInfo } from '../tables/information-text';
import type { Telling } from '../tables/telling';
import { calcVarPou, range } from '../tables/variables';
import { ending } from '../texts/names';
import { performanceLevel } from '../variables/performances';
import { nameIn } from './choices';
import { type Actions, actionAt, uses } from './parts';

/** Powers that list all others of one kind that the creature has, each with its own figures. */
type Detail = (t: Telling, power: Pouvoir) => string | number;

interface Listing {
  /** The kind of power, or what else holds for those listed. */
  of: string | ((power: Pouvoir) => boolean);
  /** Stands before the list, also while that is empty. */
  head?: (t: Telling) => string;
  /** Stands before a list that has entries. */
  before?: (t: Telling) => string;
  detail?: Detail;
  /** In the order in which the creature has them, not by name. */
  unsorted?: true;
  name?: (name: string) => string;
}

const ownValue: Detail = (t, power) => calcVarPou(t.c, power.id);

/** What the power itself says after its name, where its number is one of uses */
const figures: Detail = (t, power) =>
  power.utilisations_quotidiennes ? intPar(entreParInfo(t.c, power.id, t.language)) : ownValue(t, power);

function listed(listing: Listing): Told {
  const { of, head, before, detail, unsorted, name = (text) => text } = listing;
  const belongs = typeof of === 'string' ? (power: Pouvoir) => power.type === of : of;
  return (t) => {
    const owned = [...idSet(t.c.record.pouvoirs_du_perso)].map((id) => Pouvoirs.getById(id));
    const powers = owned.filter((power) => power !== undefined && belongs(power)) as Pouvoir[];
    const ordered = unsorted ? powers : inOrder(powers, [`nomCS_${ending(t.language)}`]);
    const entries = ordered.map((power) => {
      const shown = detail?.(t, power) || '';
      return name(power[`nom_${ending(t.language)}`].toLowerCase()) + (shown && ` [${shown}]`);
    });
    const list = entries.join(', ');
    if (head) return `(${head(t)} ${list && `- ${list}`})`;
    return list && `(${before?.(t) ?? ''}${list})`;
  };
}

const intelligenceDC = saveDC('intelligence');
const charismaDC = saveDC('charisme');

const masterpieceDetails: Readonly<Record<number, (t: Telling, bard: number) => string>> = {
  8139: (t, bard) => `${Math.floor(bard / 3)} ${t.said('allies')}, ${bard} min`,
  8140: (t, bard) => `${bard} ${t.said('targets')}, ${t.dc(charismaDC(bard, t.c))}`,
  8141: (t, bard) => `${bard} ${t.said('allies')}`,
};

const renewedDefense = 5917;

/** How much a stalwart defender heals */
function healing({ c }: Telling): string {
  const dice = 1 + Math.max(0, gained(4, 2)(levelIn('stalwartDefender', c.record)));
  return enlevePlM(`${dice}d8+${c.modifier('constitution')}`);
}

const withoutDetail = [4005, 4014];
const secret = 4098;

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
  4098: listed({ of: (power) => isPouIn(power.pouvoirs_ajoutes_glob, secret), unsorted: true, detail: ownValue }), // Secret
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
    detail: (t, power) => (power.id === renewedDefense ? healing(t) : ownValue(t, power)),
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

const advancedTraps = 7876;

/** Traps that grow with the ranger or with whoever learnt them as feats */
const trapDetails: Readonly<Record<number, (t: Telling, level: number) => string>> = {
  7706: (t, level) => `${Math.max(1, half(level))} ${t.said('hp')}`,
  7710: burning,
  7711: burning,
  7712: (t, level) => {
    const hitDice = half(t.c.level);
    const thickness = hitDice * (t.language === 'francais' ? 2.5 : 1);
    const ice = `${thickness}${t.said('" thick')}, ${3 * hitDice} ${t.said('hp')}`;
    return `1d3+${Math.floor(level / 4)} ${t.said('dam.')}, ${ice}`;
  },
  7714: (_, level) => `${level} rd`,
  7715: (_, level) => `${level} rd`,
};

function burning(t: Telling, level: number): string {
  return `1d6+${half(level)} ${t.said('dam.')}`;
}

const trapLevel = (t: Telling) => Math.max(half(t.c.level), levelIn('ranger', t.c.record));

/** What a performance takes: fewer actions at higher levels */
const activation = (t: Telling, level: number, actions: Actions) =>
  t.said(', activated with a ') + t.said(actionAt(level, actions));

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
      const dc = saveDC('sagesse')(t.c.level, t.c) + (t.c.owns(advancedTraps) ? 1 : 0);
      return `${uses()(t)}, ${t.dc(dc)}`;
    },
    detail: (t, power) => trapDetails[power.id]?.(t, trapLevel(t)) ?? '',
  }),
});

/** The performances of a dervish dancer, by their ids */
function battleDances(t: Telling): string {
  const dances = range(4454, 4459).filter((id) => t.c.owns(id));
  const names = dances.map((id) => {
    const name = nameIn(Pouvoirs, id, t)
      .replace(` (${t.said('Battle Dance')})`, '')
      .toLowerCase();
    const shown = calcVarPou(t.c, id);
    return name + (shown ? ` [${shown}]` : '');
  });
  const actions = { 0: 'move action', 10: 'swift action' };
  const head = t.said('activated with a ') + t.said(actionAt(performanceLevel(t.c), actions));
  return `(${head} ${names.length > 0 ? `- ${names.join(', ')}` : ''})`;
}

information({ 4453: battleDances }); // Battle Dance
