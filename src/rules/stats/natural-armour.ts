import { evolutionIds } from '../../model/ids/evolutions';
import { powerIds } from '../../model/ids/powers';
import { EidolonProfils } from '../../store/eidolons';
import { compteNbItePou } from '../../text/id-lists';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { grownArmour } from '../creatures/progression';
import { chgtVarDragon } from '../creatures/true-dragons';
import { eidolonLevel, timesEvolved } from '../forms/eidolon';
import { formInEffect } from '../forms/shape';
import { ownNumber } from '../tables/entries';
import { highest, total } from '../tables/stacking';
import { chgtCA } from './armour';
import { isGaseous } from './gaseous';

const IMPROVED_NATURAL_ARMOR = 2294;
const NATURAL_ARMOR_INCREASE = 4076;
const EVOLVED_NATURAL_ARMOR = 5247;
const LARGE = [5292, 5293];

const IMPROVED_ARMOUR = 2;

/** Templates that toughen or soften the skin. */
const templates: readonly (readonly [template: number, bonus: number])[] = [
  [2337, 2], // Advanced
  [2341, 3], // Giant
  [7261, 6], // Vampire
  [2342, -2], // Young
  [2343, 1], // Half-Celestial
  [2344, 1], // Half-Fiend
  [2394, 4], // Half-Dragon
];

/** The natural armour that a creature is born with; a skeleton or zombie has that of its size. */
function ownArmour(c: Context): number {
  const creature = c.creature;
  if (!creature || formInEffect(c) || c.has(powerIds.magicJar)) return 0;
  if (c.owns(powerIds.zombie)) return chgtCA(c.record.typ_taille, 'zombi');
  if (c.owns(powerIds.skeleton) || c.owns(powerIds.skeletalChampion)) return chgtCA(c.record.typ_taille, 'squelette');
  if (!creature.dragon_veritable) return creature.CA_nat;
  return Number(chgtVarDragon(creature.race_FR_base, creature.dragon_vet_cat_age, creature.CA_nat, 'nat'));
}

/** A summoner in the shape of its eidolon has the hide of its form, which grows with the level. */
function eidolonHide(c: Context): number {
  const form = EidolonProfils.getById(getValTiretCode(c.allies?.eidolon_profil_modele ?? '', 1));
  const level = eidolonLevel(c);
  return (form?.arm_nat ?? 0) + (level > 0 ? grownArmour('eidolon', level) : 0);
}

function adjustments(c: Context): number {
  let sum = compteNbItePou(c.record.pouvoirs_du_perso, IMPROVED_NATURAL_ARMOR) + total(c.active, 'CA_nat_aut');
  for (const [template, bonus] of templates) if (c.owns(template)) sum += bonus;
  if (c.owns(NATURAL_ARMOR_INCREASE)) sum += ownNumber(c, NATURAL_ARMOR_INCREASE);
  if (c.owns(EVOLVED_NATURAL_ARMOR)) sum += 2 * timesEvolved(c, IMPROVED_ARMOUR);
  if (LARGE.some((power) => c.owns(power))) sum += Math.max(0, 3 * timesEvolved(c, evolutionIds.large) - 1);
  if (c.has(powerIds.twinEidolon)) sum += eidolonHide(c);
  return sum;
}

/** The natural armour bonus. Who bristles turns part of it into spines; `unbristled` leaves that aside. */
export function calcCANat(c: Context, unbristled = false): number {
  if (c.record.intangible || isGaseous(c)) return 0;
  const best = Math.max(highest(c.active, 'CA_nat'), ownArmour(c));
  const bonus = Math.max(0, best + highest(c.active, 'CA_nat_alt') + adjustments(c));
  const spines = c.has(powerIds.bristle) && !unbristled ? Number(c.variable(powerIds.bristle)) || 0 : 0;
  return Math.max(0, bonus - spines);
}
