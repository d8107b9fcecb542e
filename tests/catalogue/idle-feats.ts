/** Feats that add nothing to a sheet but their names, and what was chosen for them. */

import { classIds } from '../../src/model/ids/classes';
import { NouveauPerso } from '../../src/model/nouveau-perso';
import type { Perso } from '../../src/model/perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import type { Answer } from '../../src/rules/leveling/class-options/option';
import { featChoices } from '../../src/rules/leveling/feat-choices';
import { addLevel } from '../../src/rules/leveling/further-level';
import { NewLevel } from '../../src/rules/leveling/new-level';
import { powersIn } from '../../src/rules/powers-in';
import { Applicant, meets } from '../../src/rules/prerequisites';
import { Dons } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { changeValBazChp } from '../../src/text/bazar';
import { listOf } from '../../src/text/id-lists';
import { attackCode, items } from '../rules/attacks/attack';
import { textOf, trained } from './answers';
import { itemsOf } from './prerequisites';
import { twinOf } from './sheet';
import type { Survey } from './survey';
import { outfit } from './switches';

const [HEAVY_SHIELD, SCIMITAR, HEAVY_CROSSBOW] = [1639, 55, 38];
const [CHARM_PERSON, FIREBALL] = [1126, 2881];
const CELESTIAL_BLOODLINE = 69;

/** The attack in use comes first: armour class and manoeuvres follow it. */
const scenes: readonly Partial<Perso>[] = [
  {
    ...outfit,
    grimoire1: listOf([CHARM_PERSON, FIREBALL]),
    att4: attackCode({ natural: [items.bite, items.claws, items.hooves] }),
    att5: attackCode({ weapons: [HEAVY_CROSSBOW] }),
    att6: attackCode({ weapons: [items.sling] }),
  },
  {
    dexterite: 22,
    att1: attackCode({ weapons: [items.dagger, items.shortSword] }),
    att2: attackCode({ weapons: [SCIMITAR] }),
    att3: attackCode({ weapons: [items.quarterstaff] }),
  },
  { ...outfit, att1: attackCode({ weapons: [items.longsword, HEAVY_SHIELD] }) },
];

/** The powers that a feat asks for, with those that these ask for. */
function foundationOf({ conditions }: Pouvoir): Pouvoir[] {
  // Only the first way to meet the conditions is followed; what stands after "||" is left aside.
  const [items = []] = itemsOf(conditions);
  // Cuts off "pou:" and the closing "//" and keeps the first alternative: "pou:12,|34,//" gives
  // "12,".
  const asked = items.filter((item) => item.startsWith('pou:')).map((item) => item.slice(4, -2).split('|')[0]);
  // Goes deeper through feats alone; another kind of power is added without what it asks for.
  // Feats that asked for each other in a circle would keep this from ending.
  return powersIn(asked.join('')).flatMap((power) => [power, ...(power.type === 'don' ? foundationOf(power) : [])]);
}

/**
 * Names can hold brackets and other signs that mean something in a regular expression, so these
 * are escaped before the names are joined into one.
 */
const pattern = (name: string) => name.replaceAll(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);

function withoutName(text: string, feat: Pouvoir): string {
  // A member of a family may stand on the sheet under the family's name, so that one is taken out,
  // too.
  const family = Pouvoirs.getById(feat.deroule_sur_pouId);
  const names = [feat.nomV_EN, feat.nom_EN, family?.nomV_EN, family?.nom_EN]
    .filter(Boolean)
    .map((name) => pattern(name ?? ''));
  // For a feat with a choice the bracket after the name goes as well, as in "Name (longsword)",
  // since it only repeats what was chosen. For other feats a bracket stays and counts as something
  // added.
  const chosen = family || featChoices[feat.id] ? String.raw`( [([][^)\]]*[)\]])?` : '';
  // Commas and blanks are evened out last, because a removed name leaves its separators behind:
  // "Dodge, Mobility" and "Dodge", each before a line "Speed", both end as "Dodge Speed" once
  // Mobility is gone.
  return text
    .replaceAll(/^Feats /gm, '')
    .replaceAll(new RegExp(`(${names.join('|')})${chosen}`, 'g'), '')
    .replaceAll(/[\s,]+/g, ' ');
}

/** The sheet after one more level, with a feat or without; undefined where there is nothing to take it for. */
function sheetWith(veteran: Perso, scene: Partial<Perso>, powers: string, feat?: Pouvoir): string | undefined {
  const owned = veteran.pouvoirs_du_perso_base + powers;
  // Set on the sheet with the feat and on the one without, so it cannot pass for an effect of the
  // feat.
  const option_baz = changeValBazChp(veteran.option_baz, 'etrangeHeritage_1', CELESTIAL_BLOODLINE, undefined);
  const changes = { option_baz, classe1_niv: 19, pouvoirs_du_perso_base: owned };
  // The changes come after the scene, so that no scene can override them. From level 19 the twin
  // takes its twentieth level with or without the feat, which leaves the feat as the difference.
  const perso = twinOf(veteran, { langue: 'english', ...scene, ...changes });
  const record = new NouveauPerso({ classe: perso.classe1 });
  const level = new NewLevel(record, perso);
  const { questions, keep } = featChoices[feat?.id ?? 0] ?? { questions: [] };
  const answers: Answer[] = [];
  // Takes the first choice of each question. The answers so far are handed on, since a later
  // question may depend on them.
  for (const { choices } of questions) answers.push(choices(level, answers)[0]?.value);
  if (questions.length > 0 && answers[0] === undefined) return undefined;
  // The answers and the feat have to be in the record before addLevel applies it to the character.
  keep?.(level, answers);
  if (feat) record.dons += `${feat.id},`;
  addLevel(perso, record);
  return textOf(Object.assign(perso, trained));
}

/** Used elsewhere: on the cards of spells, in the definition of an attack, among the effects. */
const isUsedElsewhere = (feat: Pouvoir) => feat.don_sup_mag || feat.odc_tableau_des_armes || feat.activation_utile;

const skillFocus = () => listOf(Dons.where(({ nom_EN }) => nom_EN.startsWith('Skill Focus [')).map(({ id }) => id));

/** Whoever comes nearest to the prerequisites tries a feat, then a few who can do much. */
export function idleFeats({ veterans }: Survey, feats: readonly Pouvoir[]): Pouvoir[] {
  const experts = veterans.filter(({ classe1_niv }) => classe1_niv === 20);
  const applicants = experts.map((perso) => new Applicant(perso, undefined));
  const generalists = [classIds.sorcerer, classIds.wizard, classIds.paladin, classIds.fighter].flatMap(
    (classId) => experts.find(({ classe1 }) => classe1 === classId) ?? [],
  );
  const focus = skillFocus();
  // Sheets without the feat, kept because many feats share the same person, scene and foundation.
  // The key holds all three; the feat itself plays no part in it.
  const plain = new Map<string, string | undefined>();

  const shows = (feat: Pouvoir, perso: Perso, scene: number) => {
    // Feats with a choice also get every Skill Focus, on both sheets, so that those which build on
    // one have something to choose.
    const powers = listOf(foundationOf(feat).map(({ id }) => id)) + (featChoices[feat.id] ? focus : '');
    const key = `${perso.id} ${scene} ${powers}`;
    if (!plain.has(key)) plain.set(key, sheetWith(perso, scenes[scene], powers));
    const after = sheetWith(perso, scenes[scene], powers, feat);
    return after !== undefined && withoutName(after, feat) !== withoutName(plain.get(key) ?? '', feat);
  };

  return feats.filter((feat) => {
    if (isUsedElsewhere(feat)) return false;
    const [asked = []] = itemsOf(feat.conditions);
    // Counts the items of the first way that each applicant meets. Applicants and experts are in
    // the same order, so the place of the highest count finds the person; with counts 2, 3, 3 it
    // is the second, as the first of equals wins.
    const met = applicants.map((who) => asked.filter((item) => meets(who, item)).length);
    const nearest = experts[met.indexOf(Math.max(...met))];
    // Idle means that no person shows a difference in any scene. The search stops at the first
    // difference, so the nearest one is tried before the generalists.
    return ![nearest, ...generalists].some((perso) => scenes.some((_, scene) => shows(feat, perso, scene)));
  });
}

/** One of each family: the same rule works for all. */
export function oneOfEachFamily(): Pouvoir[] {
  const feats = Dons.where(({ base_de_deroulement }) => !base_de_deroulement);
  // These names fit the weapons and spells of the scenes; a member for a weapon that nobody wields
  // would look idle. The word boundary keeps "Fire" from matching longer words.
  const inUse = /Longsword|Heavy Shield|Bite|Fire\b|Enchantment/;
  const families = new Map<number, Pouvoir>();
  for (const feat of feats) {
    const family = feat.deroule_sur_pouId || feat.id;
    // The first member stands for the family until one matches inUse; each later match takes its
    // place, so the last match stays.
    if (!families.has(family) || inUse.test(feat.nom_EN)) families.set(family, feat);
  }
  return [...families.values()];
}
