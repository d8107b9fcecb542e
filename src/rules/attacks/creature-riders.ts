/**
 * What the special attacks of creatures add to the natural weapons that bring them. A creature has a flag for each, and
 * a code that names the items of the weapons: "3362/3371/_5".
 */

import { evolutionIds } from '../../model/ids/evolutions';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { weaponOf } from '../../store/items';
import { letterEntities } from '../../text/entities';
import { bilingual } from '../../text/language';
import { attacksPerRank, getAttNatEidolon } from '../creatures/eidolon-attacks';
import { eqAttNat, valToNat } from '../creatures/natural-attack-kinds';
import { evolutions } from '../forms/eidolon';
import { formInEffect, hasPoisonousForm, hasSickForm } from '../forms/shape';
import { isVenomousSerpent, totemBite } from '../forms/totems';
import type { Strike } from './strike';

type Creature = Partial<Monstre>;

/**
 * Falls back to an empty object, as `form` does, so a missing creature or shape reads as one
 * without flags or codes.
 */
const own = ({ c }: Strike): Creature => c.creature ?? {};
const form = ({ c }: Strike): Creature => formInEffect(c) ?? {};

/** Whether the weapon is among the items that stand in one field of a code. */
function isNamed(s: Strike, code: string | undefined, field = 0): boolean {
  // For "3362/3371/_5", field 0 gives "3362", "3371" and "". Whole strings are compared, so item
  // 336 does not match 3362, and a missing code or field matches no item.
  return (code?.split('_')[field] ?? '').split('/').includes(String(s.item.id));
}

// Weapons that an eidolon's evolutions are about

function isEvolvedFor(s: Strike, evolution: number): boolean {
  // One matching evolution is enough. Its option is turned into the kind of a natural weapon, and
  // a familiar's weapon may also match through `eqAttNat`.
  return evolutions(s.c, evolution).some(({ option }) => {
    const kind = weaponOf(getAttNatEidolon(option, attacksPerRank(option)))?.nat_nom ?? '';
    return s.isKind(kind) || (s.c.slot.kind === 'familiar' && eqAttNat(kind, s.weapon.nat_nom));
  });
}

// Ability damage and drain

const abilityNames: Readonly<Record<string, string>> = { F: 'Str', C: 'Con', D: 'Dex', I: 'Int', S: 'Wis', H: 'Cha' };

/** "Sur_3918/3919_F1d6_0H" weakens the Strength by 1d6. */
function abilityLoss(s: Strike, code: string | undefined, english: string, french: string): string {
  // Field 1 holds the items and field 2 the loss: "F1d6" splits into the letter F, read as "Str",
  // and the amount "1d6". The English text then reads "1d6 Str damage".
  const loss = code?.split('_')[2] ?? '';
  if (!loss || !isNamed(s, code, 1)) return '';
  const [amount, ability] = [loss.slice(1), s.phrase(abilityNames[loss[0]] ?? '')];
  const text = letterEntities(
    bilingual([`${amount} ${ability} ${english}`, `${french} ${amount} ${ability}`], s.c.language),
  );
  return s.phrase(' ', 'and', ' ') + text;
}

const ABILITY_DAMAGE = 2171;
const BURN = 2200;
const TRIP = 2202;
const TRIP_EVOLUTION = 5278;

function abilityDamage(s: Strike): string {
  const { c } = s;
  if (!own(s).aff_temp && !c.has(ABILITY_DAMAGE)) return '';
  // Shadow projection puts its own code in place of the creature's. With the power alone and no
  // code, `abilityLoss` gets undefined and returns ''.
  const code = c.has(powerIds.shadowProjection) ? 'Sur_3918_F1d6_0H' : own(s).aff_temp_code;
  return abilityLoss(s, code, 'damage', 'affaiblissement temporaire');
}

function abilityDrain(s: Strike): string {
  return own(s).dim_perm ? abilityLoss(s, own(s).dim_perm_code, 'drain', 'diminution permanente') : '';
}

// Grabbing and throwing down

const MANTIS_CLAW = '3947';

function trips(s: Strike): boolean {
  const { c } = s;
  if (!own(s).croc_en_jambe && !c.owns(TRIP)) return false;
  // From here the first case that applies decides alone: the evolution allows bites only, the wolf
  // totem only its bite. Otherwise the flag picks the code, the creature's own if it is set, else
  // that of its form.
  if (c.owns(TRIP_EVOLUTION)) return s.isKind('morsure');
  if (c.has(powerIds.wolfTotemTransformation)) return s.isItem(totemBite(c));
  return isNamed(s, own(s).croc_en_jambe ? own(s).croc_en_jambe_code : form(s).croc_en_jambe_code);
}

function grabs(s: Strike): boolean {
  const { c } = s;
  // Lockjaw is asked before the check for the flag or the grab power, so it works without either.
  if (c.has(powerIds.lockjaw) && s.isKind(valToNat(s.activeValue(powerIds.lockjaw)))) return true;
  if (!own(s).etreinte && !c.owns(powerIds.grab)) return false;
  if (c.owns(powerIds.evolvedGrab)) return isEvolvedFor(s, evolutionIds.grab);
  if (c.has(powerIds.mantisForm)) return isNamed(s, MANTIS_CLAW);
  // An empty code of the creature falls through to that of its form here, whereas `trips` goes by
  // the flag.
  return isNamed(s, own(s).etreinte_code || form(s).etreinte_code);
}

/**
 * With the evolution, its weapons alone count and the creature's own code is not read. `pushes`
 * works the same way.
 */
function pulls(s: Strike): boolean {
  if (s.c.owns(powerIds.evolvedPull)) return isEvolvedFor(s, evolutionIds.pull);
  return Boolean(own(s).attirer) && isNamed(s, own(s).attirer_code);
}

function pushes(s: Strike): boolean {
  if (s.c.owns(powerIds.evolvedPush)) return isEvolvedFor(s, evolutionIds.push);
  return Boolean(own(s).repousser) && isNamed(s, own(s).repousser_code);
}

// Afflictions

/** The first field names the weapon; 0 stands for all natural ones. */
function brings(s: Strike, code: string | undefined): boolean {
  return isNamed(s, code) || (s.isNatural && code?.split('_')[0] === '0');
}

/**
 * The first source found settles it. A creature with a disease of its own gets false for a weapon
 * that its code does not cover, even as a plague carrier.
 */
function diseases(s: Strike): boolean {
  if (own(s).maladie) return brings(s, own(s).maladie_code);
  if (s.c.has(powerIds.plagueCarrier)) return s.isNatural;
  return hasSickForm(s.c) && brings(s, form(s).maladie_code);
}

function poisons(s: Strike): boolean {
  const { c } = s;
  if (c.owns(powerIds.evolvedPoison)) {
    // Only the first poison evolution is read. An option other than "morsure", or no evolution at
    // all, leads to "dard".
    const [poison] = evolutions(c, evolutionIds.poison);
    return s.isKind(poison?.option === 'morsure' ? 'morsure' : 'dard');
  }
  if (c.owns(powerIds.serpentsFang)) return s.isItem(itemIds.serpentsFang);
  if (isVenomousSerpent(c)) return s.isItem(totemBite(c));
  if (own(s).poison) return isNamed(s, own(s).poison_code);
  return hasPoisonousForm(s.c) && isNamed(s, form(s).poison_code);
}

function bleeds(s: Strike): boolean {
  if (!own(s).saignement && !s.c.owns(powerIds.bleed)) return false;
  // Mantis form replaces the creature's code, but the check above must still have passed.
  return isNamed(s, s.c.has(powerIds.mantisForm) ? MANTIS_CLAW : own(s).saignement_code);
}

// Together

export function creatureRiders(s: Strike): string {
  const { c } = s;
  const is = (holds: boolean | undefined, ...text: string[]) => (holds ? s.phrase(...text) : '');
  // The order here is the order in the text. Each piece is either '' or brings its own leading
  // space and "and", which is why they are joined without a separator.
  return [
    is(own(s).absorption_energie || (c.owns(powerIds.energyDrain) && s.isNatural), ' and drain energy'),
    abilityDamage(s),
    abilityDrain(s),
    is(pulls(s), ' and pull'),
    is(pushes(s), ' and push'),
    is((own(s).combustion || c.owns(BURN)) && s.isNatural, ' and burn'),
    is(trips(s), ' and trip'),
    is(grabs(s), ' and grab'),
    is(diseases(s), ' ', 'and', ' ', 'disease'),
    is(own(s).malediction && isNamed(s, own(s).malediction_code), ' ', 'and', ' ', 'curse'),
    is(poisons(s), ' ', 'and', ' poison'),
    is(own(s).paralysie && isNamed(s, own(s).paralysie_code, 1), ' and paralysis'),
    is(bleeds(s), ' and bleed'),
    is(own(s).terreur_attaque && isNamed(s, own(s).terreur_attaque_code), ' and fear'),
  ].join('');
}
