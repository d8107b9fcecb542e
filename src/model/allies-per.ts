import { alwaysComputed, computed, flag, int, named, text, withPrefix } from '../platform/fields';
import { recordType, type Values } from '../platform/record';
import type { SlotPrefix } from './tables/creature-slots';
import { emptyEquipmentSet } from './tables/equipment-slots';

/** No spell cast spontaneously: for each of seven class lines, a count for the spell levels 1 to 9. */
export const noSpontaneousSpells = `1///${[2, 3, 4, 5, 6, 7, 8]
  .map((next) => `_1_0,_2_0,_3_0,_4_0,_5_0,_6_0,_7_0,_8_0,_9_0,_10_${next}///`)
  .join('')}`;

/** What every slot keeps about its creature. A companion is shown, rests and owns things from the start. */
function creatureFields(isCompanion: boolean) {
  return {
    nombreLi_tcla: text('0_0'),
    sorts_spon: text(noSpontaneousSpells),
    ...named('sorts_cla1 sorts_cla2 sorts_cla3 sorts_cla4 sorts_cla5 sorts_cla6 sorts_cla7', text()),
    ...named('utilQuotPou utilQuotPouMag recalc_perso', text()),
    ...named('creature_metamorphosee sort_metamorphose', int()),
    constit_temp: int<number | '-'>(10),
    recup: flag(isCompanion),
    ...named('html1 html1b htmlJS htmlRes html_pv html2a html2b html_sorts html_sortsObj', text()),
    ...named('html3a html3b html3c html_obj', text()),
    ...named('html_txtCA html_txtRes html_txtComb html_txtSorts html_txtMan html_txtJS html_txtComp', text()),
    aff: flag(isCompanion),
    ...named('attdef1 attdef2 attdef3 attdef4 attdef5', text()),
    convocation: flag(),
    ...named('lieuDeProfa pvAut', int()),
    ...named('pv_total pv_temp', computed(int())),
    ...named('pv_temp_deg deg_let deg_non_let', int()),
    pouvoirs_sup: text(),
    donsbase: flag(true),
    pouvoirs_actives: text(),
    pouvoirs_actives_liId: computed(text()),
    ...named('pouvoirs_actives_bene_liId pouvoirs_actives_nef_liId pouvoirs_actives_maledictions_liId', text()),
    ...named('pouvoirs_actives_maladies_liId pouvoirs_actives_poisons_liId pouvoirs_actives_latents', text()),
    archetypes: text(),
    ...named('bonusDemiCeleste bonusDemiFielon', text('111000')),
    personalisation_possetequip: flag(isCompanion),
    possessions: text(),
    objets_equipes: text(emptyEquipmentSet),
  };
}

const ally = creatureFields(false);

const familiar = { ...creatureFields(true), nom: text(), archetype: int() };

/** An animal companion or a mount. */
const trainedAnimal = {
  ...familiar,
  ...named('dons competences tours tours_sup', text()),
  bonusCarac: text('000000'),
};

const eidolon = {
  ptsAspect: int(),
  ...creatureFields(true),
  profil_modele: text('1_0_5'),
  ...named('nom dons competences competences_de_classe', text()),
  evolutions_base: text('10_1_0,11_1_0,18_1_0,'),
  evolutions: alwaysComputed(text()),
  bonusCarac: text('000000'),
};

/**
 * A slot: the id of its creature, then the creature's fields. Some slots keep a few of them elsewhere than the
 * others do: `moved` names them by the field that they follow.
 */
function slot<N extends string, T extends object>(name: N, creature: T, moved: { [K in keyof T]?: string } = {}) {
  let order = Object.keys(creature);
  for (const [before, names] of Object.entries<string>(moved as Record<string, string>)) {
    const group = names.split(' ');
    const others = order.filter((field) => !group.includes(field));
    order = others.toSpliced(others.indexOf(before) + 1, 0, ...group);
  }
  const ordered = Object.fromEntries(order.map((field) => [field, creature[field as keyof T]])) as T;
  return { ...named(name, int()), ...withPrefix(`${name}_`, ordered) };
}

/** The order of the fields is the order of the columns in the database. */
const fields = {
  saveId: int(),
  ...slot('familier', familiar, {
    nombreLi_tcla: 'utilQuotPou utilQuotPouMag nom',
    sorts_cla7: 'archetype',
    deg_let: 'recup',
    deg_non_let: 'donsbase',
  }),
  ...slot('compagnon_animal', trainedAnimal, {
    utilQuotPouMag: 'archetype constit_temp recup nom dons competences tours tours_sup bonusCarac',
    deg_non_let: 'donsbase',
  }),
  ...slot('destrier', trainedAnimal, {
    utilQuotPouMag: 'nom archetype dons competences constit_temp recup tours tours_sup bonusCarac',
    deg_non_let: 'donsbase',
  }),
  ...slot('eidolon', eidolon, {
    utilQuotPouMag:
      'profil_modele constit_temp recup nom dons competences competences_de_classe evolutions_base evolutions bonusCarac',
    deg_non_let: 'donsbase',
  }),
  ...slot('allie1', ally, { deg_non_let: 'donsbase' }),
  ...slot('allie2', ally, { recalc_perso: 'constit_temp recup' }),
  ...slot('allie3', ally, { html1b: 'constit_temp recup' }),
  ...slot('allie4', ally, { creature_metamorphosee: 'constit_temp recup' }),
  ...slot('allie5', ally),
  ...slot('allie6', ally),
  ...slot('allie7', ally),
  ...slot('allie8', ally),
  ...slot('allie9', ally),
  ...slot('allie10', ally),
};

/** The allies of one character. */
export const AlliesPer = recordType('AlliesPer', fields);
export type AlliesPer = InstanceType<typeof AlliesPer>;

AlliesPer.alwaysRules({ eidolon_evolutions: (allies) => allies.eidolon_evolutions_base });

/** The fields that all slots share, by their names without the slot's prefix. */
export type SlotValues = Values<typeof ally>;

export function slotField<K extends keyof SlotValues>(allies: AlliesPer, prefix: SlotPrefix, name: K): SlotValues[K] {
  return (allies as unknown as Record<string, SlotValues[K]>)[prefix + name];
}

export function setSlotField<K extends keyof SlotValues>(
  allies: AlliesPer,
  prefix: SlotPrefix,
  name: K,
  value: SlotValues[K],
): void {
  (allies as unknown as Record<string, SlotValues[K]>)[prefix + name] = value;
}
