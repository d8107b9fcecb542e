/** Weapons and groups of weapons that classes master. */

import type { Arme } from '../../../model/arme';
import { weaponGrades } from '../../../model/ids/grades';
import type { NouveauPerso } from '../../../model/nouveau-perso';
import type { Pouvoir } from '../../../model/pouvoir';
import { Armes_temp1 } from '../../../store/items';
import { Armes } from '../../../store/weapons';
import { intPar } from '../../../text/parameters';
import { compositeBows } from '../../items/custom-kinds';
import { findNivArch } from '../../levels/class-levels';
import { chgtGpeArmeNiv } from '../../levels/training-steps';
import { entAuxArmes } from '../../stats/weapon-groups';
import { choicesOf } from '../../texts/choices';
import { readOptions } from '../../texts/options';
import { inPlaceOf } from './features';
import { learn, variantOf } from './learnable';
import { ask, type ClassOption } from './option';

/**
 * Lets a character choose weapons or weapon groups that a class masters. Masteries and groups are
 * powers, which take the place of the feature through inPlaceOf. Single weapons come from
 * Armes_temp1 instead, and their id goes into a record field named for each option.
 */
const WEAPON_MASTERY = 3455;
/**
 * Both ends belong to the range, which covers fifteen ids.
 */
const FIRST_NATURAL_WEAPON_MASTERY = 6452;
const LAST_NATURAL_WEAPON_MASTERY = 6466;

/**
 * The weapon's name is read out of the power's name and looked up. A name that matches no weapon
 * counts as no polearm.
 */
const isPolearm = ({ nom_EN }: Pouvoir) => {
  const weapon = Armes.find('nom_EN', intPar(nom_EN));
  return weapon !== undefined && (weapon.gpe_armesdhast || weapon.gpe_lances);
};
/**
 * The power's name is put in lower case, so the words must be given in lower case too. Part of the
 * name is enough: "longbow" also finds a composite longbow.
 */
const named =
  (...words: string[]) =>
  ({ nom_EN }: Pouvoir) =>
    words.some((word) => nom_EN.toLowerCase().includes(word));

/** What an archetype of fighters masters. */
const masteredBy: readonly (readonly [archetype: number, isIts: (mastery: Pouvoir) => boolean])[] = [
  [40, named('crossbow')],
  [41, named('longbow', 'shortbow')],
  [46, ({ id }) => id >= FIRST_NATURAL_WEAPON_MASTERY && id <= LAST_NATURAL_WEAPON_MASTERY], // Natural weapons
  [48, isPolearm],
];

export const weaponMastery: ClassOption = {
  features: [WEAPON_MASTERY],
  questions: [
    ask(
      'lev3_maiDesArmes',
      'Weapon Mastery',
      learn({
        belongs: (power, { character }) => {
          // Checked first, since the tests of the archetypes look at names or ids and not at the
          // feature.
          if (!variantOf(WEAPON_MASTERY)(power)) return false;
          // The first archetype in the table that the character has levels in decides alone. The
          // empty array leaves isIts undefined when there is none.
          const [, isIts] = masteredBy.find(([archetype]) => findNivArch(character, archetype) > 0) ?? [];
          // Only a missing test falls back to true, which opens every mastery; a false from the
          // test stays false.
          return isIts?.(power) ?? true;
        },
      }),
    ),
  ],
  take: inPlaceOf(WEAPON_MASTERY),
};

const steps = [3386, 3387, 3388, 3389];

/** A further group of weapons; those that were trained before go up a step. */
export const weaponTraining: ClassOption = {
  features: steps,
  questions: [
    ask('lev3_weaponTraining', 'Weapon Training', ({ character, language }) =>
      readOptions(entAuxArmes(character?.pouvoirs_du_perso_base ?? '', language)),
    ),
  ],
  // The changes of step are worked out from the base powers and appended after the new group is in
  // place. Assigning instead of appending would lose what the record already holds in
  // pouvoirs_de_classe_fin.
  take(level, answers) {
    inPlaceOf(...steps)(level, answers);
    level.record.pouvoirs_de_classe_fin += chgtGpeArmeNiv(level.character?.pouvoirs_du_perso_base ?? '');
  },
};

// Single weapons, which the record keeps beside the feature

type Field = 'maitre_darme' | 'voie_adepte_armes' | 'voie_arc' | 'arme_HdP';

/**
 * Builds an option for one weapon; without a belongs test all of Armes_temp1 is offered.
 */
const weapon = (
  feature: number,
  itemId: string,
  title: string,
  field: Field & keyof NouveauPerso,
  belongs: (weapon: Arme) => boolean = () => true,
): ClassOption => ({
  features: [feature],
  questions: [ask(itemId, title, ({ language }) => choicesOf(Armes_temp1.where(belongs), language))],
  // arme_HdP takes the id as a number, the other fields as a string.
  take({ record }, [chosen]) {
    Object.assign(record, { [field]: field === 'arme_HdP' ? Number(chosen) : String(chosen) });
  },
});

export const weaponMaster = weapon(6467, 'lev3_weaponMaster', 'Weapon Master', 'maitre_darme');
export const wayOfWeaponMaster = weapon(
  6550,
  'lev3_wayWeaponMaster',
  'Way of the Weapon Master',
  'voie_adepte_armes',
  (kind) => kind.gpe_armesdemoine,
);
/**
 * Composite bows are in the group of bows too, so they have to be taken out by id.
 */
export const wayOfBow = weapon(
  6553,
  'lev3_wayBow',
  'Way of the Bow',
  'voie_arc',
  (kind) => kind.gpe_arcs && !compositeBows.includes(kind.id),
);
export const simpleWeapon = weapon(
  4374,
  'lev3_armeCouHdP',
  'Simple Weapon Proficiency',
  'arme_HdP',
  (kind) => kind.typ_entr === weaponGrades.simple,
);
