import type { Monstre } from '../../model/monstre';
import { bilingual } from '../../text/vocabulary';
import type { Context } from '../context';
import { calcAttDefEidolon, getAttNatEidolon } from '../creatures/eidolon-attacks';
import { evolutions } from '../forms/eidolon';
import { formInEffect, hasPoisonousForm, hasSickForm } from '../forms/shape';
import type { Strike } from './strike';

/**
 * What the special attacks of creatures add to the natural weapons that bring them. A creature has a flag for each, and
 * a code that names the items of the weapons: "3362/3371/_5".
 */
type Creature = Partial<Monstre>;

const own = ({ c }: Strike) => c.record as unknown as Creature;
const form = ({ c }: Strike): Creature => formInEffect(c) ?? {};

/** Whether the weapon is among the items that stand in one field of a code. */
function isNamed(s: Strike, code: string | undefined, field = 0): boolean {
  return (code?.split('_')[field] ?? '').split('/').includes(String(s.item.id));
}

// Weapons that an eidolon's evolutions are about

function evolvedWeapons(c: Context, evolution: number): string {
  const list = c.isCharacter ? c.record.evolutions : (c.allies?.eidolon_evolutions ?? '');
  return evolutions(c, evolution)
    .map(({ option }) => getAttNatEidolon(option, calcAttDefEidolon(c, list, option)))
    .join('/');
}

// Ability damage and drain

const abilityNames: Readonly<Record<string, string>> = { F: 'Str', C: 'Con', D: 'Dex', I: 'Int', S: 'Wis', H: 'Cha' };

/** "Sur_3918/3919_F1d6_0H" weakens the Strength by 1d6. */
function abilityLoss(s: Strike, code: string | undefined, english: string, french: string): string {
  const loss = code?.split('_')[2] ?? '';
  if (!loss || !isNamed(s, code, 1)) return '';
  const [amount, ability] = [loss.slice(1), s.tell(abilityNames[loss[0]] ?? '')];
  const text = bilingual(`${amount} ${ability} ${english}`, `${french} ${amount} ${ability}`, s.c.master.langue);
  return s.tell(' ', 'and', ' ') + text;
}

const ABILITY_DAMAGE = 2171;
const SHADOW_PROJECTION = 5770;

function abilityDamage(s: Strike): string {
  const { c } = s;
  if (!own(s).aff_temp && !c.has(ABILITY_DAMAGE)) return '';
  const code = c.has(SHADOW_PROJECTION) ? 'Sur_3918_F1d6_0H' : own(s).aff_temp_code;
  return abilityLoss(s, code, 'damage', 'affaiblissement temporaire');
}

function abilityDrain(s: Strike): string {
  return own(s).dim_perm ? abilityLoss(s, own(s).dim_perm_code, 'drain', 'diminution permanente') : '';
}

// Grabbing and throwing down

const MANTIS_FORM = 7645;
const MANTIS_CLAW = '3947';
const WOLF_TOTEM = 6242;
const bite = 3393;

function trips(s: Strike): boolean {
  const { c } = s;
  if (!own(s).croc_en_jambe && !c.owns(2202)) return false;
  if (c.owns(5278)) return s.isItem(3362);
  if (c.has(WOLF_TOTEM)) return s.isItem(bite + c.record.typ_taille);
  return isNamed(s, own(s).croc_en_jambe ? own(s).croc_en_jambe_code : form(s).croc_en_jambe_code);
}

const LOCKJAW = 5737;
const kindsOfLockjaw = [
  ...['morsure', 'griffe', 'dard', 'serre', 'tentacule', 'aile', 'corne'],
  ...['coup de queue', 'pinces', 'griffes avant', 'pseudopode', 'sabots', 'coup'],
];

function grabs(s: Strike): boolean {
  const { c } = s;
  if (c.has(LOCKJAW) && s.isKind(kindsOfLockjaw[s.activeValue(LOCKJAW)] ?? '')) return true;
  if (!own(s).etreinte && !c.owns(2205)) return false;
  if (c.owns(5277)) return isNamed(s, evolvedWeapons(c, 31));
  if (c.has(MANTIS_FORM)) return isNamed(s, MANTIS_CLAW);
  return isNamed(s, own(s).etreinte_code || form(s).etreinte_code);
}

function pulls(s: Strike): boolean {
  const code = s.c.owns(5248) ? evolvedWeapons(s.c, 4) : own(s).attirer_code;
  return (own(s).attirer || s.c.owns(5248)) && isNamed(s, code);
}

function pushes(s: Strike): boolean {
  const code = s.c.owns(5268) ? evolvedWeapons(s.c, 25) : own(s).repousser_code;
  return (own(s).repousser || s.c.owns(5268)) && isNamed(s, code);
}

// Afflictions

const PLAGUE_CARRIER = 8041;

/** The first field names the weapon; 0 stands for all natural ones. */
function brings(s: Strike, code: string | undefined): boolean {
  return isNamed(s, code) || (s.isNatural && code?.split('_')[0] === '0');
}

function diseases(s: Strike): boolean {
  if (own(s).maladie) return brings(s, own(s).maladie_code);
  if (s.c.has(PLAGUE_CARRIER)) return s.isNatural;
  return hasSickForm(s.c) && brings(s, form(s).maladie_code);
}

const EIDOLON_POISON = 5285;
const SERPENTS_FANG = 6381;
const SERPENT_TOTEM = 6244;
const transformed = 2;

function poisons(s: Strike): boolean {
  const { c } = s;
  if (c.owns(EIDOLON_POISON)) {
    const [poison] = evolutions(c, 40);
    return poison?.option === 'morsure' ? s.isItem(3362) : s.isKind('dard');
  }
  if (c.owns(SERPENTS_FANG)) return s.isItem(4279);
  if (s.activeValue(SERPENT_TOTEM) === transformed) return s.isItem(bite + c.record.typ_taille);
  if (own(s).poison) return isNamed(s, own(s).poison_code);
  return hasPoisonousForm(s.c) && isNamed(s, form(s).poison_code);
}

function bleeds(s: Strike): boolean {
  if (!own(s).saignement && !s.c.owns(2228)) return false;
  return isNamed(s, s.c.has(MANTIS_FORM) ? MANTIS_CLAW : own(s).saignement_code);
}

// Together

export function creatureRiders(s: Strike): string {
  const { c } = s;
  const is = (holds: boolean | undefined, ...text: string[]) => (holds ? s.tell(...text) : '');
  return [
    is(own(s).absorption_energie || c.owns(2169), ' and drain energy'),
    abilityDamage(s),
    abilityDrain(s),
    is(pulls(s), ' and pull'),
    is(pushes(s), ' and push'),
    is(own(s).combustion && s.isNatural, ' and burn'),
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
