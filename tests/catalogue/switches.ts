/** Whether switching a power on does anything to a sheet but name it. */

import type { AlliesPer } from '../../src/model/allies-per';
import { powerIds } from '../../src/model/ids/powers';
import type { Perso } from '../../src/model/perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import type { SlotPrefix } from '../../src/model/tables/creature-slots';
import { emptySlotItem } from '../../src/model/tables/equipment-slots';
import { contextOf } from '../../src/rules/character-context';
import type { Context } from '../../src/rules/context';
import type { Entered } from '../../src/rules/play/entered';
import { askedBy } from '../../src/rules/play/entries';
import { entryFields, offersOf } from '../../src/rules/play/entry-fields';
import { holyItems, holySymbol } from '../../src/rules/play/holy-items';
import { switchOn } from '../../src/rules/play/switching';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { contextNamed, slotsInUse } from '../../src/rules/slots/slots';
import { attackCode, items } from '../rules/attacks/attack';
import { excusedFrom, heldBy, named, ruledPowers } from './flaws';
import { passerBy, type Sheet, sheetOf, twinOf } from './sheet';
import { featureOf, type Survey } from './survey';

const AMOUNT = 10;

/** What stands in the panels of holy items. */
const panels: Readonly<Record<string, readonly string[]>> = {
  ...Object.fromEntries(Object.entries(holyItems).map(([panel, { bonus }]) => [panel, [bonus]])),
  pougest_holySymbol: holySymbol.fields,
};

/** The form filled in: of each list the first choice or the last. */
export function entryFor(c: Context, power: Pouvoir, place: number): Entered {
  const entered: Record<string, Entered[string]> = {};
  for (const field of askedBy(c, power).fields.flatMap((field) => panels[field] ?? field)) {
    const isChoice = 'offers' in (entryFields[field] ?? {});
    entered[field] = isChoice ? offersOf(c, power, field, entered).at(place)?.value : AMOUNT;
  }
  return entered;
}

const namesOfEffects = /^(Activated Effects|Inflicted Effects|Conditions|Curses|Diseases|Poisons) .*$/gm;
const told = ({ text }: Sheet) => text.replace(namesOfEffects, '').replaceAll(/\s+/g, ' ');

const [DIRE_WOLF, HORSE, FULL_PLATE, HEAVY_SHIELD] = [102, 411, 1632, 1639];

/** Old, in armour, with a sword and a bow: there is much for a power to change. */
export const outfit: Partial<Perso> = {
  langue: 'english',
  categorie_age: 4,
  objets_equipes_armure_base: FULL_PLATE,
  objets_equipes_bouclier_base: HEAVY_SHIELD,
  att1: attackCode({ weapons: [items.longsword] }),
  att2: attackCode({ weapons: [items.longbow] }),
  att3: attackCode({ weapons: [items.unarmedStrike] }),
};

/** On whom a power is switched on, and what else is going on. */
interface Scene {
  prefix: '' | SlotPrefix;
  changes?: Partial<Perso>;
  allies?: Partial<AlliesPer>;
}

const scenes: readonly Scene[] = [
  { prefix: '' },
  { prefix: '', changes: { pouvoirs_actives: `${powerIds.rage}_-1_-1_-1,` } },
  { prefix: '', changes: { objets_equipes_armure_base: emptySlotItem, objets_equipes_bouclier_base: emptySlotItem } },
  { prefix: 'allie1_', allies: { allie1: DIRE_WOLF } },
  { prefix: 'allie1_', allies: { allie1: DIRE_WOLF, allie1_archetypes: ',squelette,' } },
  { prefix: 'destrier_', allies: { destrier: HORSE } },
  { prefix: 'eidolon_' },
];

/** The sheet in a scene, after what is done there; none where the character lacks that ally. */
function sheetIn(holder: Perso, { prefix, changes, allies }: Scene, act?: (perso: Perso) => void): Sheet | undefined {
  const perso = twinOf(holder, { ...outfit, ...changes }, allies);
  if (prefix && !slotsInUse(perso).some(({ slot }) => slot.prefix === prefix)) return undefined;
  act?.(perso);
  recalculate(perso, { everything: true });
  return sheetOf(contextNamed(perso, prefix) as Context);
}

/** Powers without a rule that give the same fields, or an affliction, work alike: one stands for the others. */
export function oneOfEachKind(powers: readonly Pouvoir[]): Pouvoir[] {
  const ruled = ruledPowers();
  const kindOf = ({ id, opt_bazar, affliction, affecte, variable_a_entrer }: Pouvoir) =>
    (opt_bazar || affliction) && !ruled.has(id) ? `${affecte} ${variable_a_entrer}` : id;
  return [...new Map(powers.map((power) => [kindOf(power), power])).values()];
}

/** Each power is tried on whoever has its feature, else on anybody. */
export function idleSwitches(survey: Survey, powers: readonly Pouvoir[]): Pouvoir[] {
  const anybody = passerBy();
  const excused = excusedFrom('oddFigure');
  const plain = scenes.map(() => new Map<Perso, Sheet | undefined>());
  const changes = (power: Pouvoir, holder: Perso, scene: Scene, before: Map<Perso, Sheet | undefined>) => {
    if (!before.has(holder)) before.set(holder, sheetIn(holder, scene));
    const without = before.get(holder);
    if (!without) return false;
    const choices = power.variable_a_entrer === 'no' ? [0] : [0, -1];
    return choices.some((choice) => {
      const act = (perso: Perso) => switchOn(perso, scene.prefix, power, entryFor(contextOf(perso), power, choice));
      const after = sheetIn(holder, scene, act) as Sheet;
      for (const { id } of heldBy(after.c)) survey.held.add(id);
      if (!excused.has(power.id)) survey.note(after.text, `${after.name} with ${named(power)}`);
      return told(after) !== told(without);
    });
  };
  const features = [...survey.holders].map(([power, holder]) => ({ name: featureOf(power), holder }));
  return powers.filter((power) => {
    const namesakes = power.type === 'sort' ? [] : features.filter(({ name }) => name === featureOf(power));
    const holders = namesakes.length > 0 ? [...new Set(namesakes.map(({ holder }) => holder))] : [anybody];
    return !scenes.some((scene, place) => holders.some((holder) => changes(power, holder, scene, plain[place])));
  });
}
