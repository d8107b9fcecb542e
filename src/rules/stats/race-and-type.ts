/** What the race makes of a character, and the templates laid on it. */

import { getTextLangue } from '../../app/language';
import { casterLevelKinds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import { Classes } from '../../store/classes';
import { Races } from '../../store/races';
import { getValBazChp } from '../../text/bazar';
import { letterEntities } from '../../text/entities';
import { sortString } from '../../text/id-lists';
import { type Bilingual, bilingual } from '../../text/language';
import type { Context } from '../context';
import { chgtType } from '../forms/creature-type';
import { idSet } from '../id-sets';
import { classLevels, findNLSCla } from '../levels/class-levels';
import { convTypeFrtoEN } from '../texts/rules-words';

/**
 * Templates whose name stands alone. The half-dragon is missing because its name needs a colour.
 */
const templates: readonly (readonly [template: number, name: string])[] = [
  [powerIds.halfCelestial, 'half-celestial'],
  [powerIds.halfFiend, 'half-fiendish'],
  [powerIds.lich, 'lich'],
  [powerIds.vampire, 'vampire'],
];

/**
 * The French forms carry their own preposition where one is needed, so they can follow
 * "demi-dragon" directly.
 */
const dragonColours: Readonly<Record<string, Bilingual>> = {
  airain: ['brass', "d'airain"],
  argent: ['silver', "d'argent"],
  blanc: ['white', 'blanc'],
  bleu: ['blue', 'bleu'],
  bronze: ['bronze', 'de bronze'],
  cuivre: ['copper', 'de cuivre'],
  noir: ['black', 'noir'],
  or: ['gold', "d'or"],
  rouge: ['red', 'rouge'],
  vert: ['green', 'vert'],
};

/** " [blue half-dragon, half-celestial]" */
function templatesText({ record }: Context<Perso>): string {
  // Only the archetypes recorded for the character count here, not powers that happen to be
  // active.
  const laid = idSet(record.archetypes);
  const names = templates
    .filter(([template]) => laid.has(template))
    .map(([, name]) => getTextLangue(name, record.langue));
  // An unknown or unset colour falls back to red. This is looked up in any case but used only for
  // a half-dragon.
  const [english, french] = dragonColours[record.couleur_demi_dragon] ?? dragonColours.rouge;
  if (laid.has(powerIds.halfDragon)) {
    // Put in front, so the half-dragon comes first whatever other templates there are.
    names.unshift(letterEntities(bilingual([`${english} half-dragon`, `demi-dragon ${french}`], record.langue)));
  }
  // The leading space lets the text follow another directly; without templates nothing is added.
  return names.length > 0 ? ` [${names.join(', ')}]` : '';
}

const COLD_SUBTYPE = 2275;

/** Subtypes by the key of the race, and what else gives them. */
const subtypes: readonly { key?: string; name: string; given?: (c: Context<Perso>) => boolean }[] = [
  { key: 'aquatique', name: 'aquatic' },
  { key: 'humain', name: 'human' },
  { key: 'orque', name: 'orc', given: (c) => c.owns(powerIds.orcBloodlineArcana) },
  { key: 'elfe', name: 'elf' },
  { key: 'halfelin', name: 'halfling' },
  { key: 'nain', name: 'dwarf' },
  { key: 'gnome', name: 'gnome' },
  { key: 'gobelinoide', name: 'goblinoid' },
  { key: 'strix', name: 'strix' },
  { key: 'tengu', name: 'tengu' },
  {
    key: 'natif',
    name: 'native',
    // Either of these templates makes the character native, even when its race is not.
    given: ({ record }) =>
      [powerIds.halfCelestial, powerIds.halfFiend].some((template) => idSet(record.archetypes).has(template)),
  },
  { name: 'aquatic', given: (c) => c.chose(powerIds.seaborn) || c.has(powerIds.fluidForm) },
  { name: 'elemental', given: (c) => c.has(powerIds.energyBody) },
  { name: 'cold', given: (c) => c.has(COLD_SUBTYPE) },
  { name: 'shapechanger', given: (c) => c.has(powerIds.scaledSoul) },
];

/** "humanoid (elf, human)" */
function typeText(c: Context<Perso>): string {
  // An unknown race gives an empty text, even though the type itself has a fallback.
  const { langue, race: raceId, type } = c.record;
  const race = Races.getById(raceId);
  if (!race) return '';
  // The key of the race or the extra condition is enough. Entries without a key depend on their
  // condition alone.
  const names = subtypes
    .filter(({ key, given }) => (key && getValBazChp(race.sous_types, key, 'sstyp')) || given?.(c))
    .map(({ name }) => getTextLangue(name, langue));
  const word = convTypeFrtoEN(type, langue);
  // The names are sorted after translation, so their order depends on the language and not on the
  // table above.
  return names.length > 0 ? `${word} (${sortString(names.join(', '))})` : word;
}

/** Whether the character prepares spells from a list. */
function preparesSpells(c: Context): boolean {
  if (c.has(powerIds.shieldOfTheSun)) return true;
  // One preparing class among the first five is enough.
  return classLevels(c.record)
    .slice(0, 5)
    .some(([id]) => {
      const classe = Classes.getById(id);
      // Classes without a spell list, and those that cast spontaneously, never count.
      if (!classe?.liste_de_sorts || classe.LS_spontane) return false;
      // Full casters prepare from the start; late ones only once findNLSCla returns at least 4, so
      // 3 is not enough.
      return (
        classe.type_nls === casterLevelKinds.full ||
        (classe.type_nls === casterLevelKinds.late && findNLSCla(c.record, id) >= 4)
      );
    });
}

Perso.rules<Context<Perso>>({
  archetypes_txt: templatesText,
  type_txt: typeText,
  sort_menu: preparesSpells,
});

// These rules work from the bare record without a context, so they cannot ask for powers through
// has or owns.
Perso.alwaysRules({
  // An unknown race counts as humanoid, so the rules that compare types still have a value to work
  // with.
  type_base: (record) => Races.getById(record.race)?.type ?? 'humanoide',
  // Starts from type_base and applies what changes it. Code that needs the type given by the race
  // must read type_base instead.
  type: (record) => chgtType(record.type_base, record),
  type_de_corps: (record) => Races.getById(record.race)?.type_de_corps ?? 'bipede_mains',
  // Without a known race the size is 5. Number makes sure that later arithmetic on sizes adds
  // instead of joining text.
  typ_taille: (record) => Number(Races.getById(record.race)?.taille ?? 5),
});
