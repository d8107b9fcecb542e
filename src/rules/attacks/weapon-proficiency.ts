/** Which weapons a character or creature is trained with: whole groups by their grade, and single weapons. */

import { classIds } from '../../model/ids/classes';
import { creatureIds } from '../../model/ids/creatures';
import { weaponGrades } from '../../model/ids/grades';
import type { ClassSlot } from '../../model/tables/class-slots';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { Objets } from '../../store/items';
import { Dieux } from '../../store/origins';
import { Armes } from '../../store/weapons';
import { getValBazChp } from '../../text/bazar';
import { enleveNumLis, entriesOf, listOf, sortString } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { timesEvolved } from '../forms/eidolon';
import { archetypesOfSlot, classLevels } from '../levels/class-levels';
import { joined } from '../tables/stacking';

/**
 * It has no entry in groupNames, so getExpArmes must answer it before it slices them.
 */
const ALL = 3;

export interface WeaponProficiency {
  group: number;
  /** An id list; a weapon can stand in it more than once. */
  weapons: string;
}

/** What a class trains its members with once its archetypes have changed that. */
export function genExpArmeCla(classId: number, archetypes: readonly number[] = []): WeaponProficiency {
  const classe = Classes.getById(classId);
  if (!classe) return { group: 0, weapons: '' };
  // Archetypes apply in the order given, each to the result of the one before, so a later one can
  // replace what an earlier one added. Unknown ids change nothing.
  return archetypes.reduce(
    (before, id) => {
      const archetype = Archetypes.getById(id);
      if (!archetype) return before;
      // A negative group keeps the one before, while 0 takes it away. Replaced weapons go out
      // before the new ones come in, so a weapon named in both lists stays.
      const { armes_remp_cou: group, armes_remp: replaced, armes: added } = archetype;
      return {
        group: group >= 0 ? group : before.group,
        weapons: enleveNumLis(replaced, before.weapons) + added,
      };
    },
    { group: classe.armes_cou_gue, weapons: classe.armes_aut },
  );
}

function ofClasses(c: Context): WeaponProficiency[] {
  // Slots count from 1 and places from 0, hence the 1 added: the class at place 0 takes the
  // archetypes of slot 1. The slice keeps the result within slots 1 to 5.
  return classLevels(c.record)
    .slice(0, 5)
    .map(([id], place) => genExpArmeCla(id, archetypesOfSlot(c.record, (place + 1) as ClassSlot)));
}

/** Clerics and inquisitors learn the weapon of their deity. */
function ofDeity({ record }: Context): string {
  const isServant = classLevels(record)
    .slice(0, 5)
    .some(([id]) => id === classIds.cleric || id === classIds.inquisitor);
  return isServant ? (Dieux.getById(record.dieu)?.arme ?? '') : '';
}

const SIMPLE_WEAPON_PROFICIENCY = 360;
const MIMICRY = 2389;
const MILITANT = 2523;
const TRANSFORMATION = 2981;
const SKILL_AT_ARMS = 5045;
const EVOLVED_WEAPON_TRAINING = 5279;
const WEAPON_TRAINING_EVOLUTION = 34;
const LIGHT_MARTIAL_WEAPONS = 7639;

function groupOfPowers(c: Context): number {
  if (c.owns(MIMICRY)) return ALL;
  // The evolution must be taken twice for martial weapons. With fewer, owning the power still
  // gives simple ones in the last line.
  const evolved = c.owns(EVOLVED_WEAPON_TRAINING) && timesEvolved(c, WEAPON_TRAINING_EVOLUTION) >= 2;
  if (evolved || c.owns(MILITANT) || c.has(TRANSFORMATION) || c.owns(SKILL_AT_ARMS)) return weaponGrades.martial;
  return c.hasFeat(SIMPLE_WEAPON_PROFICIENCY) || c.owns(EVOLVED_WEAPON_TRAINING) ? weaponGrades.simple : 0;
}

// Creatures

const typesWithSimpleWeapons = ['aberration', 'dragon', 'fee', 'humanoide monstrueux', 'mort-vivant'];
const VEGEPYGMY = 1058;
/** Creatures that wield weapons in spite of their kind. */
const armedCreatures = [544, 687, 701, 702, 818, VEGEPYGMY]; // Untold: 544 687 701-702 818

/** What a creature knows by its kind; many kinds are also trained with whatever weapons they carry. */
function ofKind(c: Context): WeaponProficiency {
  const creature = c.creature;
  if (!creature) return { group: 0, weapons: '' };
  const { id, type, sous_types, nbDV } = creature;
  // Compared strictly with false, so that a subtype found with the value 0 or '' still counts.
  const isSubtype = (subtype: string) => getValBazChp(sous_types, subtype, 'sstyp') !== false;
  // An eidolon is of the outsider type but gets neither the martial group nor its carried weapons
  // from that.
  const isOutsider = type === 'exterieur' && id !== creatureIds.eidolon;
  const isArmed = isSubtype('elementaire') || isSubtype('metamorphe') || typesWithSimpleWeapons.includes(type);
  const usesItsOwn =
    isArmed || isOutsider || type === 'creature artificielle' || isSubtype('geant') || armedCreatures.includes(id);
  // Humanoid giants are left out here: they know the weapons they carry, but gain no group from
  // being humanoid.
  const isSimpleFolk = type === 'humanoide' && nbDV > 0 && !isSubtype('geant');
  const carried = [creature.arme1, creature.arme2, creature.arme3, creature.arme4, creature.arme5, creature.arme6];
  const weapons = carried.map((item) => Objets.getById(Number(item))?.arme).filter((weapon) => weapon !== undefined);
  // Outsiders are tested first, so one with the elemental subtype gets martial weapons and not
  // just simple ones.
  return {
    group: isOutsider ? weaponGrades.martial : isArmed || isSimpleFolk ? weaponGrades.simple : 0,
    weapons: usesItsOwn ? listOf(weapons) : '',
  };
}

// Text

function lightMartialWeapons(): string {
  return listOf(
    Armes.where(({ nb_mains, typ_entr }) => nb_mains === 0 && typ_entr === weaponGrades.martial).map(({ id }) => id),
  );
}

export function weaponProficiency(c: Context): WeaponProficiency {
  const known = [...ofClasses(c), ofKind(c)];
  // The best single source decides, as groups do not add up: simple from one class and martial
  // from another give martial. It must be known before the list is built, because light martial
  // weapons are added only below that grade.
  const group = Math.max(groupOfPowers(c), ...known.map((part) => part.group));
  const { arme_HdP } = c.record;
  const weapons = [
    arme_HdP ? `${arme_HdP},` : '',
    ...known.map((part) => part.weapons),
    ofDeity(c),
    joined(c.active, 'exp_armes'),
    c.owns(LIGHT_MARTIAL_WEAPONS) && group < weaponGrades.martial ? lightMartialWeapons() : '',
  ];
  // The parts are joined without a separator, so each that is not empty has to end with its own
  // comma, as arme_HdP is given one above. Otherwise the last id of one part would run into the
  // first of the next.
  return { group, weapons: weapons.join('') };
}

const groupNames = ['Simple weapons', 'Martial weapons'];

/** "Martial weapons, Simple weapons, Whip": the groups, and the single weapons beyond them. */
export function getExpArmes(c: Context): string {
  const { group, weapons } = weaponProficiency(c);
  if (group === ALL) return c.said('All weapons');
  // Weapons whose grade the group already covers are dropped, and so are ids that no weapon has.
  const single = entriesOf(weapons)
    .map((id) => Armes.getById(Number(id)))
    .filter((weapon) => weapon !== undefined && weapon.typ_entr > group)
    .map((weapon) => weapon?.[`nomV_${languageSuffix(c.language)}`]);
  // The group serves as a count of names: 0 takes none, 1 takes "Simple weapons", 2 takes both.
  // The Set removes weapons that came from several sources.
  return sortString([...new Set([...groupNames.slice(0, group).map(c.said), ...single])].join(', '));
}
