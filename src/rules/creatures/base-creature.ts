/** Companions take most of what they are from the creature that the player chose for them. */

import { grownCompanions } from '../../data/bestiary/grown-companions';
import type { EidolonProfil } from '../../model/eidolon';
import { creatureIds } from '../../model/ids/creatures';
import { Monstre } from '../../model/monstre';
import { EidolonProfils } from '../../store/eidolons';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import type { Regeneration } from '../creature-fields';
import { baseCreature } from '../creature-records';
import { calcNivEidolon } from '../levels/option-levels';
import { chgtVarDragon } from './true-dragons';

/** Whether a companion or mount has reached the level at which its kind grows. */
export function hasGrown(c: Context): boolean {
  const base = baseCreature(c);
  const level = c.slot.kind === 'mount' ? c.master.destrier_niv : c.master.compagnon_animal_niv;
  return base !== undefined && c.slot.kind !== 'familiar' && level >= base.compagnon_animal_niv_evo;
}

/** What the bestiary says of a companion's kind, which changes once it has grown; other creatures keep their own. */
export function ofKind<K extends keyof Monstre & string>(c: Context, given: Monstre[K], field: K): Monstre[K] {
  const base = baseCreature(c);
  if (!base) return given;
  const grown = hasGrown(c) ? grownCompanions[base.id]?.[field] : undefined;
  return (grown ?? base[field]) as Monstre[K];
}

/** The base form of the character's eidolon; undefined without one. */
export function eidolonForm({ allies, master }: Context): EidolonProfil | undefined {
  if (!allies || calcNivEidolon(master) <= 0) return undefined;
  return EidolonProfils.getById(getValTiretCode(allies.eidolon_profil_modele, 1));
}

/** The size that its player chose for it. Evolutions make it larger. */
export const eidolonSize = ({ allies }: Context) => getValTiretCode(allies?.eidolon_profil_modele ?? '', 3);

/** The bodies of an eidolon's base forms. */
const eidolonBodies: Readonly<Record<number, string>> = {
  1: 'bipede_mains',
  2: 'quadrupede_griffes',
  3: 'serpentin',
  4: 'poisson',
};

/** An eidolon, a shadow that its summoner calls, and a homunculus with its maker. */
function hasMastersAlignment(c: Context<Monstre>): boolean {
  const isCalled = c.slot.kind === 'eidolon' || c.record.id === creatureIds.summonedShadow;
  return isCalled || baseCreature(c)?.id === creatureIds.homunculus;
}

/** The value of a field that the base creature, the eidolon's form or a dragon's age decides. */
export function getAbilMon<K extends keyof Monstre & string>(
  c: Context<Monstre>,
  given: Monstre[K],
  field: K,
): Monstre[K] {
  const creature = c.record;
  const value = ofKind(c, given, field);
  const asIs = (changed: string | number) => changed as Monstre[K];
  if (c.slot.kind === 'eidolon' && field === 'type_de_corps') {
    return asIs(eidolonBodies[eidolonForm(c)?.id ?? 0] ?? String(value));
  }
  if (field === 'alignement' && hasMastersAlignment(c)) return asIs(c.master.alignement_temp);
  if (!creature.dragon_veritable) return value;
  const aged = (base: string | number, statistic: string) =>
    asIs(chgtVarDragon(creature.race_FR_base, creature.dragon_vet_cat_age, base, statistic));
  switch (field) {
    case 'langues':
      return aged(`${creature.intelligence}_${value}`, 'langues');
    case 'vol_man_base':
      return aged(creature.typ_taille, 'vol_man');
    case 'dons_base':
      return aged(String(value), 'dons');
    default:
      return value;
  }
}

const fieldsOfKind = [
  ...(['type_base', 'type_de_corps', 'ailes', 'herbivore', 'monture', 'alignement', 'ne_sait_pas_parler'] as const),
  ...(['langues', 'coef_ch_transportee', 'taille_ft', 'poids_lbs', 'vol_man_base'] as const),
  ...(['bonus_BMO_lutte', 'bonus_croc_en_jambe', 'dons_base', 'dons_bonus', 'comp_de_classe_sup_base'] as const),
  ...(['particularites_base', 'att_spe_base', 'txtCA_FRi', 'txtCA_ENi', 'txtComp_FRi', 'txtComp_ENi'] as const),
];

for (const field of fieldsOfKind) {
  Monstre.rules<Context<Monstre>>({
    [field]: (c: Context<Monstre>, given: Monstre[typeof field]) => getAbilMon(c, given, field),
  });
}

/** What a familiar's base creature regenerates; other creatures have it in their own record. */
export function getRegMonstre(c: Context, given: number | '', field: Regeneration): number {
  const base = c.slot.kind === 'familiar' ? baseCreature(c) : undefined;
  return Number(base?.[field] ?? given) || 0;
}

/** An attack that the player put together for an ally with its own equipment. */
export function getAttDefAll(c: Context, attack: 1 | 2 | 3 | 4 | 5): string {
  const { kind, prefix } = c.slot;
  if (kind !== 'ally' || !c.allies?.[`${prefix}personalisation_possetequip`]) return '';
  return c.allies[`${prefix}attdef${attack}`];
}
