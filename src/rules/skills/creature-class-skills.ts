/** The class skills of creatures follow from what they are. "artisanat" stands for every craft, and so on. */

import type { Skill } from '../../model/tables/skills-list';
import { skillIds } from '../../model/tables/skills-list';
import { ArchetypesAni } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { entriesOf, isPouIn } from '../../text/id-lists';
import { getLisPouMagFreq } from '../../text/spell-lists';
import { words } from '../../text/words';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { classLevels } from '../levels/class-levels';
import { knowsEverything } from './class-skills';
import { classSkillOf } from './field-names';

type Names = readonly string[];

/**
 * Shared by animals and magical beasts below, so a change affects both.
 */
const animal = words('acrobaties discretion escalade natation vol perception');

/**
 * The keys must match the type in the record letter for letter. A type that is not listed gets no
 * skills from here, and humanoids are handled apart because theirs depend on hit dice.
 */
const ofType: Readonly<Record<string, Names>> = {
  aberration: words(
    `acrobaties art_de_la_magie discretion escalade evasion intimidation natation survie vol perception`,
  ),
  animal,
  'creature magique': animal,
  dragon: words(`artisanat bluff art_de_la_magie discretion escalade intimidation connaissances natation survie vol
    perception diplomatie estimation linguistique premiers_secours psychologie utilisation_dobjets_magiques`),
  exterieur: words('artisanat bluff connaissances_plans discretion psychologie perception'),
  fee: words(`artisanat acrobaties bluff connaissances_folklore_local connaissances_geographie connaissances_nature
    deguisement diplomatie discretion escalade escamotage evasion natation perception psychologie representation
    utilisation_dobjets_magiques vol`),
  'humanoide monstrueux': words('artisanat discretion escalade equitation intimidation natation survie vol perception'),
  'mort-vivant': words(`art_de_la_magie connaissances_religion connaissances_mysteres psychologie perception deguisement
    discretion escalade intimidation vol`),
  plante: words('discretion perception'),
};

/** Humanoids without levels of a class, that is with hit dice of their own. */
const humanoid = words('artisanat dressage equitation escalade premiers_secours survie profession');

const ofSubtype: Readonly<Record<string, Names>> = {
  air: ['vol'],
  aquatique: ['natation'],
  eau: ['natation'],
  geant: ['intimidation', 'perception'],
  gobelinoide: ['discretion'],
};

/**
 * A name stands for itself or for a whole family: 'connaissances' covers connaissances_plans,
 * while 'connaissances_plans' covers only itself. The underscore keeps a short name from matching
 * a longer word that merely begins with it.
 */
const named = (skill: Skill, names: Names) => names.some((name) => skill === name || skill.startsWith(`${name}_`));

const FLY = 2599;

function flies(c: Context): boolean {
  // Each entry begins with the number of its spell; parseInt reads that far and ignores what
  // follows.
  const constant = entriesOf(getLisPouMagFreq('c', c.record.pou_mag));
  // An eidolon is judged by the fly speed in its record, other creatures by their base speed or a
  // constant spell. A fly speed that appears only in the record does not make flying a class skill
  // for them.
  const isEidolon = c.slot.kind === 'eidolon' && c.record.VD_vol > 0;
  return (
    isEidolon || Number(c.creature?.VD_vol_base) > 0 || constant.some((entry) => Number.parseInt(entry, 10) === FLY)
  );
}

/** What companions have by their own choice. */
function ofCompanion({ allies, slot }: Context): string {
  // Only these three kinds have choices of their own. Without allies the archetype falls back to
  // 0, and a failed lookup ends in an empty list, so callers always get a string.
  switch (slot.kind) {
    case 'familiar':
      return ArchetypesAni.getById(allies?.familier_archetype ?? 0)?.comp_sup ?? '';
    case 'companion':
      return ArchetypesAni.getById(allies?.compagnon_animal_archetype ?? 0)?.comp_sup ?? '';
    case 'eidolon':
      return allies?.eidolon_competences_de_classe ?? '';
    default:
      return '';
  }
}

export function isClassSkillOfCreature(c: Context, skill: Skill): boolean {
  const { type } = c.record;
  // Without a creature this is 0, which shuts out the humanoid list, as that needs hit dice of its
  // own.
  const hitDice = c.creature?.nbDV ?? 0;
  const further = c.creature?.comp_de_classe_sup ?? '';
  const subtypes = Object.keys(ofSubtype).filter((subtype) => isOfSubtype(c.record, subtype));
  // One reason is enough, and none takes a class skill away again. Classes know only families, so
  // classSkillOf turns artisanat_alchimie into artisanat before the lookup; only the first five
  // entries of classLevels are asked.
  return (
    named(skill, ofType[type] ?? []) ||
    (type === 'humanoide' && hitDice > 0 && named(skill, humanoid)) ||
    subtypes.some((subtype) => named(skill, ofSubtype[subtype])) ||
    (skill === 'vol' && flies(c)) ||
    isPouIn(further + ofCompanion(c), skillIds[skill]) ||
    classLevels(c.record)
      .slice(0, 5)
      .some(([id]) => Classes.getById(id)?.[classSkillOf(skill)]) ||
    knowsEverything(c)
  );
}
