/** The class skills of characters. */

import { archetypeIds } from '../../model/ids/archetypes';
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { type ClassSkill, classSkills } from '../../model/tables/skills-list';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { archetypesOfSlot, findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { joined } from '../tables/stacking';

/** In the end, Jack of All Trades makes every skill a class skill. */
export function knowsEverything(c: Context): boolean {
  return (
    c.owns(powerIds.jackOfAllTrades) &&
    (levelIn('bard', c.record) >= 16 || findNivArch(c.record, archetypeIds.archivist) >= 11)
  );
}

/** Whether the class in a slot makes it one, once its archetypes have had their say. */
export function getCompDeClaNum(record: Perso, skill: ClassSkill, slot: ClassSlot): boolean {
  const id = classSkills[skill];
  let isClassSkill = Classes.getById(record[`classe${slot}`])?.[skill] ?? false;
  for (const archetypeId of archetypesOfSlot(record, slot)) {
    const archetype = Archetypes.getById(archetypeId);
    if (isPouIn(archetype?.comp_remp, id)) isClassSkill = false;
    if (isPouIn(archetype?.comp, id)) isClassSkill = true;
  }
  return isClassSkill;
}

export function isCompDeCla(c: Context<Perso>, skill: ClassSkill): boolean {
  return (
    classSlots.some((slot) => getCompDeClaNum(c.record, skill, slot)) ||
    isPouIn(c.record.comp_cla_plus_final, classSkills[skill]) ||
    knowsEverything(c)
  );
}

const choices = [
  ...(['lignage', 'ecole', 'domaine_pre1', 'domaine_pre2', 'domaine_dru', 'domaine_inq', 'domaine_pal'] as const),
  'mystere_ora',
  'ordre_cav',
] as const;

/** The class skills that come from elsewhere: chosen ones, those of domains, bloodlines and orders, those of powers. */
export function extraClassSkills(c: Context<Perso>): string {
  const chosen = [...choices.map((choice) => c.record[choice]), c.option('domaine_cheInf')];
  const ofChoices = chosen.map((id) => Domaines.getById(id)?.competences ?? '').join('');
  return c.record.comp_cla_plus + ofChoices + joined(c.active, 'comp_de_classe');
}
