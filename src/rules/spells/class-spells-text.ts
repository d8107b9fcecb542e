/** The spells of a class on the sheet: a line for each spell level, and what the class has chosen. */

import { getTextLangue } from '../../app/language';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { casterLevelAt } from '../../model/numbered-fields';
import type { Pouvoir } from '../../model/pouvoir';
import type { ClassSlot } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';
import { COMBINED, type PreparedSpell } from '../../text/prepared-spells';
import { genClasLang } from '../../text/vocabulary';
import type { Context } from '../context';
import { findAutreClaSortsComb } from '../levels/class-levels';
import { line } from '../texts/markup';
import { levelKnown } from './available-spells';
import { castingClass, hasShieldOfTheSun, levelForClass } from './class-spells';
import { sortsSupDom } from './extra-spells';
import { bonusDDSort, calcDDCla, levelsPaidFor } from './save-dcs';
import { opposedSchools, ownSchool } from './schools';
import { type SpellAttacks, spellAttacks, spellDetails } from './spell-details';
import { byName, isSpontaneous, spellsOfSlot, spontaneousLeft } from './spell-lists';
import { genSortMetaNom, writtenSpell } from './spell-names';
import { hasDomainSlot } from './spells-per-day';

/**
 * What the spells of one slot share, worked out once by casterOf and handed down to each line and
 * spell.
 */
interface Caster {
  c: Context;
  classSlot: number;
  classId: number;
  level: number;
  baseDC: number;
  attacks: SpellAttacks;
  language: Language;
}

const SPECTRAL_HAND = 2864;

/** Spell Perfection doubles what feats give to one spell. */
function attacksWith({ c, attacks }: Caster, spell: Pouvoir): SpellAttacks {
  // The option holds the id of the chosen spell as text, so it is turned into a number before
  // comparing. Another spell gets the shared attacks unchanged; the chosen one gets a further +1
  // for touch or ray where the matching Weapon Focus is there.
  const isPerfect = c.hasFeat(powerIds.spellPerfection) && Number(c.optionText('perfection_magique')) === spell.id;
  if (!isPerfect) return attacks;
  return {
    touch: attacks.touch + (c.hasFeat(powerIds.weaponFocusUnarmedStrike) ? 1 : 0),
    ray: attacks.ray + (c.hasFeat(powerIds.weaponFocusRay) ? 1 : 0),
  };
}

function casterOf(c: Context, classSlot: number): Caster {
  const classId = castingClass(c, classSlot);
  const level = casterLevelAt(c.record, classSlot);
  const { touch, ray } = spellAttacks(c);
  // Shield of the Sun sets a floor, not a bonus: level 5 becomes 17, while 18 stays 18. Since the
  // floor also lifts a level of 0, genSortsTxt does not stop at such a slot. Spectral Hand adds
  // its 2 to touch attacks and leaves rays alone.
  return {
    c,
    classSlot,
    classId,
    level: hasShieldOfTheSun(c, classId) ? Math.max(17, level) : level,
    baseDC: calcDDCla(c, classSlot),
    attacks: { touch: touch + (c.has(SPECTRAL_HAND) ? 2 : 0), ray },
    language: c.language,
  };
}

// One spell

function isFromPool({ c, classId, classSlot }: Caster, spell: Pouvoir): boolean {
  // A magus with the pool can prepare spells that the book lacks at every level; levelKnown gives
  // undefined for those.
  return classId === classIds.magus && c.owns(powerIds.knowledgePool) && levelKnown(c, classSlot, spell) === undefined;
}

/** The level that a prepared spell counts as for its saves. Of the metamagic feats only Heighten Spell raises it. */
function levelForSaves({ c, classSlot }: Caster, spell: Pouvoir, slotLevel: number, feats: readonly number[]): number {
  // The slot's level less what the feats cost: a spell in a level 5 slot with a feat that costs 2
  // counts as 3.
  const raised = slotLevel - feats.reduce((sum, feat) => sum + levelsPaidFor(feat), 0);
  if (feats.includes(powerIds.heightenSpell)) return raised;
  const combined = castingClass(c, findAutreClaSortsComb(c.record, classSlot as ClassSlot));
  // The class's own book comes first, searched from the slot's level downwards, then the list of
  // the class it is combined with, and last the reduced slot level. The ?? matters: a spell known
  // at level 0 keeps that 0 instead of falling through.
  return levelKnown(c, classSlot, spell, slotLevel) ?? levelForClass(spell, combined) ?? raised;
}

function components({ sort_focus, sort_materiel }: Pouvoir): string[] {
  return [sort_focus ? 'F' : '', sort_materiel ? 'M' : ''];
}

/**
 * Empty letters drop out first, and without any left the result is empty, so that no bare
 * superscript follows the name.
 */
function raised(letters: readonly string[]): string {
  const all = letters.filter(Boolean).join(',');
  return all && `<span style="font-size:0.75em"><sup>${all}</sup></span>`;
}

/** The second extract of two in one. */
function combinedWith(caster: Caster, spell: Pouvoir | undefined): string {
  if (!spell) return '';
  const { c, classId, level, baseDC, attacks, language } = caster;
  // The second extract has no metamagic, and its save DC counts its own level on the alchemist's
  // list, or 0 when it has none there, not the level of the slot.
  const details = spellDetails(c, {
    spell,
    line: { kind: 'class', classId },
    metamagic: [],
    casting: { level, classId },
    attacks,
    dc: baseDC + bonusDDSort(c, spell.id, classId) + (spell.Alc ?? 0),
  });
  const name = writtenSpell(spell, language) + raised(components(spell));
  return ` ${getTextLangue('combined with', language)} ${name}${details}`;
}

/**
 * Gives a list of one text, or an empty one for an id that no spell has, which flatMap in
 * lineOfLevel then drops.
 */
function written(caster: Caster, entry: PreparedSpell, spellLevel: number, ofDomains: string): string[] {
  const { c, classId, level, baseDC, language } = caster;
  // When first is COMBINED, second is the id of another spell, not of a feat.
  const { first, second, left } = entry;
  const spell = Pouvoirs.getById(entry.spell);
  if (!spell) return [];
  const letters = [
    isPouIn(ofDomains, spell.id) ? 'D' : '',
    ...components(spell),
    isFromPool(caster, spell) ? getTextLangue('KP', language) : '',
  ];
  const feats = [first, second];
  const metamagic = feats.map((feat) => ({ feat }));
  // The save DC is the class's base, which has no spell level in it yet, plus the level that
  // counts for saves and the bonuses for this spell: 14 + 3 + 1 gives 18.
  const details = spellDetails(c, {
    spell,
    line: { kind: 'class', classId },
    metamagic,
    casting: { level, classId, metamagic: feats },
    attacks: attacksWith(caster, spell),
    dc: baseDC + levelForSaves(caster, spell, spellLevel, feats) + bonusDDSort(c, spell.id, classId, feats),
  });
  const name = genSortMetaNom(writtenSpell(spell, language) + raised(letters), metamagic, language);
  const text = name + details + (first === COMBINED ? combinedWith(caster, Pouvoirs.getById(second)) : '');
  // A spell with none left is struck through, a single one stands plain, and three left add (x3).
  return [left === 0 ? `<s>${text}</s>` : left > 1 ? `${text} (x${left})` : text];
}

// The lines

function lineOfLevel(caster: Caster, entries: readonly PreparedSpell[], spellLevel: number): string {
  const { c, classSlot, classId, language } = caster;
  // Without a domain slot the list stays empty, so no spell of the line is marked with D.
  const ofDomains = hasDomainSlot(c, classId) ? sortsSupDom(c, spellLevel, classId) : '';
  const left = isSpontaneous(c, classSlot) ? ` [${spontaneousLeft(c, classSlot, spellLevel)}]` : '';
  const spells = entries.flatMap((entry) => written(caster, entry, spellLevel, ofDomains));
  // A level without any spell to show gives an empty text, which vanishes when genSortsTxt joins
  // the lines.
  return spells.length > 0 ? line(`${genClasLang(spellLevel, language)}${left} &mdash; ${spells.join(', ')}`) : '';
}

/** What the class has chosen: domains, a bloodline, a school, a mystery or a patron. */
function choices({ c, classId, language }: Caster): (readonly [label: string, value: string])[] {
  // Labels are English keys that genSortsTxt translates; an empty value means that nothing was
  // chosen, and its line is left out there.
  const { record } = c;
  const name = (id: number) => Domaines.getById(id)?.[`nom_${languageSuffix(language)}`] ?? '';
  const domains = (...ids: number[]) => {
    // Unknown ids give empty names and are dropped before counting, so a cleric with one domain
    // chosen gets the singular label.
    const names = ids.map(name).filter(Boolean);
    return [[names.length > 1 ? 'Domains' : 'Domain', names.join(', ')]] as const;
  };
  switch (classId) {
    case classIds.inquisitor: {
      const isDomain = Domaines.getById(record.domaine_inq)?.domaine === 'domaine';
      return [[isDomain ? 'Domain' : 'Inquisition', name(record.domaine_inq)]];
    }
    case classIds.oracle:
      return [['Mystery', name(record.mystere_ora)]];
    case classIds.witch:
      return [['Patron', name(record.protecteur)]];
    case classIds.druid:
      return c.owns(powerIds.natureBondWithDomain) ? [...domains(record.domaine_dru)] : [];
    case classIds.paladin:
      return [...domains(c.character?.domaine_pal ?? 0)];
    case classIds.cleric:
      return [...domains(record.domaine_pre1, record.domaine_pre2)];
    case classIds.sorcerer:
      return [['Bloodline', name(record.lignage)]];
    case classIds.wizard: {
      const school = Domaines.getById(record.ecole);
      // Opposed schools are asked for only when the wizard has a school of his own; otherwise the
      // value is empty and the label does not show.
      const opposed = ownSchool(record) ? opposedSchools(record, language) : '';
      return [
        ['Focused Arcane School', school?.ecole === 'champs' ? name(school.id) : ''],
        [school?.ecole === 'element' ? 'Opposition Element' : 'Opposition Schools', opposed],
      ];
    }
    default:
      return [];
  }
}

export function genSortsTxt(c: Context, classSlot: number): string {
  const caster = casterOf(c, classSlot);
  if (caster.level <= 0 || !Classes.getById(caster.classId)?.liste_de_sorts) return '';
  const { language } = caster;
  const spells = byName(spellsOfSlot(c, classSlot), language);
  // The index of each list is its spell level, so the lines are made first and reversed
  // afterwards: the highest level stands on top, the class's choices below them all.
  const lines = spells.map((entries, spellLevel) => lineOfLevel(caster, entries, spellLevel)).reverse();
  const chosen = choices(caster)
    .filter(([, value]) => value !== '')
    .map(([label, value]) => line(`<b>${getTextLangue(label, language)}</b> ${value}`));
  return [...lines, ...chosen].join('');
}
