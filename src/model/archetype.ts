import { int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { perLevel } from './levels';
import { namedEntry, type Row } from './named-entry';

/** The class features that an archetype gives at each level, and those that it takes away. */
const changedFeatures = {
  ...perLevel('pou_niv', text()),
  ...perLevel('pou_remp_niv', text()),
};

/** A variant of a class. */
export const Archetype = recordType('Archetype', {
  ...namedEntry,
  livre: text('Core'),
  classe: int(),
  /** Weapons and skills: more of them, and those taken away. */
  ...named('armes armes_remp comp comp_remp', text()),
  /** Weapon proficiency in place of the class's own; -1 keeps that. */
  armes_remp_cou: int(-1),
  ...named('armures boucliers', int()),
  ...changedFeatures,
});
export type Archetype = InstanceType<typeof Archetype>;
export type ArchetypeRow = Row<Archetype>;

/** A variant of a familiar, an animal companion or a mount. */
export const ArchetypeAni = recordType('ArchetypeAni', {
  ...namedEntry,
  livre: text('Core'),
  type: text<'compAni' | 'familier'>('compAni'),
  comp_sup: text(),
  ...changedFeatures,
});
export type ArchetypeAni = InstanceType<typeof ArchetypeAni>;
