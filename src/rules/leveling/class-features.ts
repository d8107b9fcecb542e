/** What the class gives at the level taken. */

import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { featuresGainedAt, featuresReplacedAt } from '../../model/numbered-fields';
import type { Perso } from '../../model/perso';
import { Archetypes } from '../../store/archetypes';
import { getValBazChp } from '../../text/bazar';
import { enleveNumLis, isPouIn } from '../../text/id-lists';
import { archetypesOfSlot, slotOfClass } from '../levels/class-levels';
import type { NewLevel } from './new-level';

const ARCANE_CRAFTER = 275;
const SCHOOL_POWER = 3363;
const BONUS_FEAT = 3561;

/** Features that come with a choice made at an earlier level. */
function ofEarlierChoice(character: Perso | undefined, classId: number, level: number): string {
  // Each id returned ends in a comma, so featuresOfLevel can append it straight to the list of the
  // class.
  if (character?.lignage === domainIds.arcaneBloodline && classId === classIds.sorcerer && level === 15) {
    return `${SCHOOL_POWER},`;
  }
  return character?.ecole === ARCANE_CRAFTER && classId === classIds.wizard && level === 3 ? `${BONUS_FEAT},` : '';
}

const ORDER_DISCIPLINE = 7604;
/**
 * The keys are compared with the order as option_baz holds it, so spelling and spaces have to
 * match. An order without an entry leaves the features as they are.
 */
const disciplines: Readonly<Record<string, number>> = {
  Chain: 7612,
  Gate: 7613,
  'God Claw': powerIds.pentamicFaith,
  Nail: 7610,
  Pyre: 7607,
  Rack: 7608,
  Scourge: 7615,
};

/** The discipline of a Hellknight is that of the order. */
function withDiscipline(features: string, character: Perso | undefined): string {
  const order = getValBazChp(character?.option_baz ?? '', 'ordreChevalierInfernal', 'str');
  const discipline = disciplines[order];
  if (!discipline || !isPouIn(features, ORDER_DISCIPLINE)) return features;
  // The comma put in front lets the first id match like the others, and the commas on both sides
  // keep longer ids from matching. For Gate, "7604,12," becomes ",7604,12,", then ",7613,12,", and
  // slice gives "7613,12,".
  return `,${features}`.replace(`,${ORDER_DISCIPLINE},`, `,${discipline},`).slice(1);
}

function archetypesOf({ character, record }: NewLevel): readonly number[] {
  // A class that already has a slot uses the archetypes kept there; otherwise the two picked in
  // the record for this level count.
  const slot = character && slotOfClass(character, record.classe);
  return slot ? archetypesOfSlot(character, slot) : [record.arch1, record.arch2];
}

/** The features of the class at this level, with what archetypes add and replace. */
export function featuresOfLevel(level: NewLevel): string {
  // The discipline is swapped in before the archetypes are applied, so they meet the id of the
  // order and not the general one. Archetypes apply in turn, each working on the result of the one
  // before.
  const { character, classe, classLevel } = level;
  if (!classe) return '';
  const ofClass = featuresGainedAt(classe, classLevel) + ofEarlierChoice(character, classe.id, classLevel);
  return archetypesOf(level)
    .map((id) => Archetypes.getById(id))
    .reduce(
      (features, archetype) =>
        enleveNumLis(featuresReplacedAt(archetype, classLevel), features + featuresGainedAt(archetype, classLevel)),
      withDiscipline(ofClass, character),
    );
}
