import { computed, flag, int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { displayNameRules } from './creature-names';
import { attackFields } from './monstre/attacks';
import { proficiencyFields, qualityAndEquipmentFields } from './monstre/belongings';
import { loadFields, measureFields, reachFields, senseFields } from './monstre/body';
import { defenceFields } from './monstre/defences';
import { identityFields, roleFields } from './monstre/identity';
import { kindFields, mindFields } from './monstre/kind';
import { activePowerFields, classOptionFields, powerListFields } from './monstre/powers';
import { readyPageFields } from './monstre/ready-page';
import { skillFields } from './monstre/skills';
import { specialAbilityFields } from './monstre/special-abilities';
import { casterFields, featAndSpellFields } from './monstre/spells';
import {
  abilityFields,
  hitDiceFields,
  manoeuvreFields,
  protectionFields,
  ratingFields,
  saveFields,
} from './monstre/statistics';

/**
 * What the bestiary gives stands in fields of its own, most of them with a name in `_base`. A computed field holds the
 * value of its `_base` field until it is computed.
 */
const fields = {
  ...identityFields,
  ...readyPageFields,
  ...kindFields,
  ...roleFields,
  monture: computed(flag()),
  ...mindFields,
  ...saveFields,
  ...senseFields,
  avatar_base: text(),
  avatar: computed(text(), { field: 'avatar_base' }),
  ...named('ajout_langues ajout_sens ajout_VD', computed(text())),
  ...named('txtJS txtCA txtComp txtComb txtRes txtMan txtSorts', computed(text())),
  typ_taille: computed(int(5)),
  type_txt: computed(text()),
  ...manoeuvreFields,
  ...reachFields,
  ...hitDiceFields,
  ...loadFields,
  ...measureFields,
  ...ratingFields,
  ...powerListFields,
  ...protectionFields,
  ...abilityFields,
  /** Resistances, immunities and damage reduction by key: "__RD_ferfroid:2__". */
  resImm_base: text(),
  /** What it wears by key: "__objets_equipes_armure_base:1625__". */
  obj_eq_base: text(),
  ...defenceFields,
  ...attackFields,
  ...featAndSpellFields,
  ...qualityAndEquipmentFields,
  ...skillFields,
  ...proficiencyFields,
  ...activePowerFields,
  ...casterFields,
  ...classOptionFields,
  ...specialAbilityFields,
};

/** A creature: an ally, the animal behind a companion or the companion itself, a form to take. */
export const Monstre = recordType('Monstre', fields);
export type Monstre = InstanceType<typeof Monstre>;

Monstre.alwaysRules(displayNameRules);

/** The computed fields that hold the value of another one until then. */
export const fieldsFromOthers = Object.entries(fields)
  .filter(([, field]) => 'whenEmptyField' in field)
  .map(([name]) => name) as (keyof typeof fields)[];
