/** Who a character is. The player typed most of it. */

import { raceIds } from '../../model/ids/races';
import type { Perso } from '../../model/perso';
import { Dieux } from '../../store/origins';
import { Races } from '../../store/races';
import { safeText } from '../../text/entities';
import { bilingual, languageSuffix } from '../../text/language';
import { convTai } from '../../text/units';
import { pxNextNiv } from '../levels/experience';
import { typedDeity } from '../texts/known-names';
import { labelled } from '../texts/markup';
import { wordingIn } from '../wording';

/** "Human [Chelaxian], humanoid (human), size M, LG" */
function originOf(record: Perso): string {
  const { said } = wordingIn(record.langue);
  const language = `nom_${languageSuffix(record.langue)}` as const;
  const race = (Races.getById(record.race) ?? Races.getById(raceIds.halfElf))?.[language] ?? '';
  const heritage = Races.getById(record.heritage_race)?.[language];
  const size = said(', size ') + said(convTai(record.typ_taille_temp));
  const alignment = said(safeText(record.alignement_temp));
  return `${race}${heritage ? ` [${heritage}]` : ''}${record.archetypes_txt}, ${record.type_txt}${size}, ${alignment}`;
}

/** How far the character is between two levels, in percent. */
function progressOf({ px, niveau, px_prog }: Perso): number {
  const from = pxNextNiv(niveau, px_prog);
  const to = pxNextNiv(niveau + 1, px_prog);
  return to > from ? Math.min(Math.max(((px - from) / (to - from)) * 100, 0), 100) : 0;
}

function deityOf(record: Perso): string {
  return record.dieu === 0
    ? typedDeity(record)
    : (Dieux.getById(record.dieu)?.[`nom_${languageSuffix(record.langue)}`] ?? '');
}

type Fact = readonly [label: string, value: string, isKnown?: boolean];

/** What is not known yet is marked, and hidden on the screen. */
function factsOf(record: Perso): string {
  const { said, language } = wordingIn(record.langue);
  const hand = record.lateralite === 'droitier' ? 'right-handed' : record.lateralite;
  // What is no number was typed with its unit, or is none.
  const metres = record.taille_m.replace(/\.(?=\d)/, ',').replace(/^[\d,]+$/, '$& m');
  const facts: readonly Fact[] = [
    ['Sex', record.sexe],
    ['Age', `${record.age} ${said('yrs')}`, record.age > 0],
    ['Height', bilingual([record.taille_ft, metres], language)],
    ['Weight', bilingual([`${record.poids} lbs`, `${Math.floor(record.poids / 2)} kg`], language), record.poids > 0],
    ['Skin', record.peau],
    ['Eyes', record.yeux],
    ['Hair', record.cheveux],
    ['Laterality', said(hand)],
    ['Origin', record.origine],
    ['God', deityOf(record)],
  ];
  const isKnown = ([, value, known = value !== '']: Fact) => known;
  const last = facts.findLastIndex(isKnown);
  // A comma belongs to the fact before it, so that none begins a line. Behind the last one that is seen it is hidden.
  const written = facts.map((fact, place) => {
    const [label, value] = fact;
    const text = `<span class="fact">${labelled(said(label), safeText(value))}${place < last ? ',' : ''}</span>`;
    const separated = (place > last ? ', ' : ' ') + text;
    return isKnown(fact) ? separated : `<span class="blank">${separated}</span>`;
  });
  return written.join('').trimStart();
}

export function characterIdentity(record: Perso): string {
  const { said } = wordingIn(record.langue);
  const progress = `<progress max="100" value="${progressOf(record)}" aria-label="${said('XP')}" style="width:79%"></progress>`;
  return (
    `<div>${originOf(record)}</div><div class="classes">${record.txt_classes}</div>` +
    `<div class="experience" data-caption="${said('XP')}">${progress}</div>` +
    `<div class="facts">${factsOf(record)}</div>` +
    `<div>${labelled(said('Languages'), record.langues_parlees)}</div>`
  );
}
