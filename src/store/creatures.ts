/*
 * Makes two stores from one sorted list of bestiary rows: full creatures for computing, and
 * lighter entries for pick lists. Both make a record on first request. The eidolon role is added
 * to the full creatures alone, so pick lists don't offer it.
 */
import { bestiaryFiles } from '../data/bestiary';
import { eidolonRole } from '../data/bestiary/companion-roles';
import { type CreatureRow, enteredValues } from '../model/creature-row';
import { fieldsFromOthers, Monstre } from '../model/monstre';
import { MonstreB } from '../model/monstre-b';
import { skills } from '../model/tables/skills-list';
import { storing } from '../platform/calculation';
import { recompute } from '../platform/record';
import { getValBazChp } from '../text/bazar';
import { chgtCharHtml } from '../text/entities';
import { catalogueOf, catalogueValues } from './catalogue';
import { inIdOrder } from './in-id-order';

const rows = inIdOrder(...bestiaryFiles);

function creatureOf(row: CreatureRow): Monstre {
  const { nomV_EN, nomV_FR, ...entered } = enteredValues(row);
  const creature = new Monstre(catalogueValues(entered));
  // Ranks are read from `comp_base` before the recompute and assigned after it, so they replace
  // whatever it leaves in the `_DM` fields.
  const ranks = skills.map((skill) => [`${skill}_DM`, getValBazChp(creature.comp_base, skill, 'comp')]);
  storing(() => {
    recompute(creature, ...fieldsFromOthers);
    Object.assign(creature, Object.fromEntries(ranks));
  });
  return creature;
}

/** Every creature: those of the bestiary, and the records that companions are computed in. */
export const Monstres_tot = catalogueOf([...rows, eidolonRole], creatureOf);

/**
 * Derived fields are left out, so an entry is given entered values alone.
 */
const listed = MonstreB.fields.filter((field) => field.kind !== 'derived').map((field) => field.name);

function entryOf(row: CreatureRow): MonstreB {
  const entered = enteredValues(row) as Record<string, unknown>;
  // Tests for undefined, not falsiness, so an entered 0 or empty text still reaches the record.
  const given = listed.filter((field) => entered[field] !== undefined);
  const values = given.map((field) => {
    const value = entered[field];
    return [field, typeof value === 'string' ? chgtCharHtml(value) : value];
  });
  return new MonstreB(Object.fromEntries(values));
}

/** The creatures that pick lists offer. */
export const MonstresB = catalogueOf(rows, entryOf);
