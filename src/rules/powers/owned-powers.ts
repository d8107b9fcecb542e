/** The powers that a character has: those chosen, and those that its classes, templates and companions bring. */

import type { Domaine } from '../../model/domaine';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { effacerItemListe, enleveNum, isPouIn, isPouInNum, listOf } from '../../text/id-lists';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { findNivCla } from '../levels/class-levels';
import { genAddPouClasPred } from '../levels/favoured-class';
import { calcNivDomaine, calcNivLignage } from '../levels/feature-levels';
import { calcNivRepBard, genRepBard } from '../levels/option-levels';
import { transEvolToPou } from './companion-powers';
import { addPouSortMeta } from './form-powers';
import { concatPouAddGlob, supersededPowers } from './granted-powers';
import { isTransformed } from './transformation';

// Templates

/** What raises Strength, Dexterity and so on with either of them. */
const raisedAbilities = [2345, 2346, 2347, 2348, 2349, 2350];

/** The energy and the breath of a half-dragon. */
const dragonColours: Readonly<Record<string, readonly number[]>> = {
  airain: [2395, 2400],
  argent: [2396, 2401],
  blanc: [2396, 2401],
  bleu: [2398, 2402],
  bronze: [2398, 2402],
  cuivre: [2397, 2403],
  noir: [2397, 2403],
  or: [2395, 2404],
  rouge: [2395, 2404],
  vert: [2397, 2405],
};

/** Templates with what they bring; `celestial` and `fiendish` have a digit 1 for each ability that is raised. */
export function templatePowers(templates: string, celestial: string, fiendish: string, colour: string): string {
  const raised = (template: number, digits: string) =>
    isPouIn(templates, template) ? raisedAbilities.filter((_, place) => digits[place] === '1') : [];
  const ofDragon = isPouIn(templates, powerIds.halfDragon) ? (dragonColours[colour] ?? []) : [];
  return (
    templates +
    listOf([...raised(powerIds.halfCelestial, celestial), ...raised(powerIds.halfFiend, fiendish), ...ofDragon])
  );
}

// Domains, bloodlines, schools and orders

const tiers = [1, 2, 3, 4, 5] as const;

function tiersReached(domain: Domaine | undefined, level: number): string {
  if (!domain) return '';
  return tiers.map((tier) => (level >= domain[`niv_pou${tier}`] ? domain[`pou${tier}`] : '')).join('');
}

const bloodlines = Domaines.where((domain) => domain.domaine === 'lignage');

export function bloodlinePowers(c: Context): string {
  // Eldritch Heritage and the feats that follow it give the powers of another bloodline one by one.
  const heritage = c.option('etrangeHeritage_1');
  return bloodlines
    .filter(({ id }) => id !== heritage || id === Number(c.record.lignage))
    .map((bloodline) => {
      const level = calcNivLignage(c, bloodline.id, false);
      if (level <= 0) return '';
      const arcana = bloodline.arcane_lignage ? `${bloodline.arcane_lignage},` : '';
      return arcana + tiersReached(bloodline, level);
    })
    .join('');
}

export function schoolPowers({ record }: Context): string {
  return tiersReached(Domaines.getById(record.ecole), findNivCla(record, classIds.wizard));
}

export function domainPowers(c: Context, domains: readonly number[]): string {
  return domains.map((id) => tiersReached(Domaines.getById(id), calcNivDomaine(c, id))).join('');
}

function choicePowers(c: Context<Perso>): string {
  const { record } = c;
  const { domaine_pre1, domaine_pre2, domaine_dru, domaine_inq, domaine_pal } = record;
  const order = tiersReached(Domaines.getById(record.ordre_cav), findNivCla(record, classIds.cavalier));
  const domains = [domaine_pre1, domaine_pre2, domaine_dru, domaine_inq, domaine_pal, c.option('domaine_cheInf')];
  return schoolPowers(c) + order + domainPowers(c, [...domains, record.mystere_ora]);
}

// Companions

/** Powers of the master by the level of its familiar. */
const familiarSteps: readonly (readonly [level: number, power: number])[] = [
  [1, 3594],
  [1, 1509], // Alertness
  [1, 3612],
  [3, 3595],
  [5, 3596],
  [13, 3599],
];

let kindsOfFamiliar: ReadonlyMap<string, number> | undefined;

/** What a familiar of its kind gives its master: the power "Familier (Chat)" and so on. */
function kindOfFamiliar(c: Context): string {
  const familiar = creatureRecord(c.allies?.familier ?? 0);
  if (!familiar) return '';
  kindsOfFamiliar ??= new Map(
    Pouvoirs.where((power) => power.nom_FR.startsWith('Familier (')).map((power) => [power.nom_FR, power.numId]),
  );
  const power = kindsOfFamiliar.get(`Familier (${familiar.nom_FR})`);
  return power ? `${power},` : '';
}

function companionPowers(c: Context<Perso>): string {
  const { familier_niv, compagnon_animal_niv } = c.record;
  const steps = familiarSteps.filter(([level]) => familier_niv >= level).map(([, power]) => power);
  const ofFamiliar = familier_niv > 0 ? listOf(steps) + kindOfFamiliar(c) : '';
  return ofFamiliar + (compagnon_animal_niv > 0 ? '3259,3258,' : '');
}

// What changes the list

/** Feats that stand in for another one while a power is in effect, with the field that names the other one. */
const floatingFeats = [
  [4747, 'don_equipe_flottant_chasseur'],
  [5022, 'don_equipe_flottant_inquisiteur'],
] as const;

function withoutReplaced(c: Context<Perso>, powers: string): string {
  let left = powers;
  for (const [power, field] of floatingFeats) if (c.has(power)) left = enleveNum(c.record[field], left);
  return withoutBorrowed(c, left);
}

/** Who lends a power of its bloodline to another one is without it for so long. */
export function withoutBorrowed(c: Context, powers: string): string {
  const borrowed = c.has(powerIds.sanguineElixir) ? c.variable(powerIds.sanguineElixir) : '';
  return getValSlCode(borrowed, 1) === 1 ? enleveNum(getValSlCode(borrowed, 4), powers) : powers;
}

/** The breath of a dragon disciple, by the dragons in its blood. */
const breaths: readonly (readonly [breath: number, dragons: readonly number[]])[] = [
  [3308, [4069, 4074]],
  [3309, [4070, 4075]],
  [3310, [4068]],
  [3311, [4067, 4072]],
  [3312, [4071]],
  [3313, [4066, 4073]],
];

const UNCANNY_DODGE = 1212;
const IMPROVED_UNCANNY_DODGE = 1214;

/** Uncanny dodge from two classes is the improved one. */
function mergedDodge(powers: string): string {
  if (!isPouInNum(powers, UNCANNY_DODGE, 2)) return powers;
  return `${effacerItemListe(`${UNCANNY_DODGE},`, powers)}${IMPROVED_UNCANNY_DODGE},`;
}

export function pouvoirsDuPerso(c: Context<Perso>): string {
  const { record } = c;
  const performance = calcNivRepBard(record);
  const powers = [
    record.pouvoirs_du_perso_base,
    genAddPouClasPred(record.race, record.classe_pred1, record.classe_pred2),
    performance >= 1 ? genRepBard(record, performance) : '',
    record.categorie_age > 1 ? `${4376 + record.categorie_age},` : '', // Run: 4378-4380
    templatePowers(record.archetypes, record.bonusDemiCeleste, record.bonusDemiFielon, record.couleur_demi_dragon),
    bloodlinePowers(c),
    choicePowers(c),
    companionPowers(c),
    isTransformed(c) ? '' : transEvolToPou(record.evolutions),
  ];
  let owned = withoutReplaced(c, powers.join(''));
  owned += concatPouAddGlob(c, owned);
  owned = effacerItemListe(supersededPowers(owned), owned);
  if (isPouIn(owned, powerIds.breathWeaponOfDragonDisciple)) {
    owned += listOf(
      breaths.filter(([, dragons]) => dragons.some((id) => isPouIn(owned, id))).map(([breath]) => breath),
    );
  }
  if (isTransformed(c)) owned += addPouSortMeta(c, record.sort_metamorphose, record.creature_metamorphosee);
  return mergedDodge(owned);
}
