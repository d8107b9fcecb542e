/** The forms that a creature can take, each with the spell that it works like. */

import { powerIds } from '../../model/ids/powers';
import { Pouvoirs } from '../../store/powers';
import { languageSuffix } from '../../text/language';
import { ownCode } from '../creatures/coded-abilities';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { convFreqToName } from '../texts/periods';

const spellName = (t: PowerTextContext, id: number) =>
  Pouvoirs.getById(id)?.[`nom_${languageSuffix(t.language)}`] ?? '';
const inItalics = (text: string) => `<i>${text}</i>`;

/** "animal or humanoid_2943//3j" is a word for the forms, the spell, and three times a day. */
function formOf(t: PowerTextContext, entry: string): string {
  // With "animal or humanoid_2943//3j", form is "animal or humanoid_2943" and limit is "3j"; an
  // entry without "//" leaves limit undefined.
  const [form, limit] = entry.split('//');
  // Without an underscore the whole form is the spell's id, and the spell's name then stands alone
  // with its capitals kept.
  const [about, spell] = form.includes('_') ? form.split('_') : ['', form];
  const name = spellName(t, Number(spell));
  const text = about ? `${t.said(about)}, ${inItalics(name.toLowerCase())}` : inItalics(name);
  // The count must be a single digit, since just the first character is read for it; the last one
  // is the period.
  return limit ? `${text}, ${limit[0]}${convFreqToName(limit.slice(-1), t.language)}` : text;
}

/**
 * Forms coded for the creature win over those from powers, and Scaled Soul wins over vampire.
 */
function changeShape(t: PowerTextContext): string {
  const or = ` ${t.said('or')} `;
  // Splitting an empty code still yields one empty entry; dropping it lets the powers below
  // decide.
  const forms = ownCode(t.c, 'changement_de_forme')
    .split('||')
    .filter(Boolean)
    .map((entry) => formOf(t, entry));
  if (forms.length > 0) return `(${forms.join(or)})`;
  const like = (about: string, spell: number) => `${t.said(about)}, ${inItalics(spellName(t, spell))}`;
  if (t.c.owns(powerIds.scaledSoul)) {
    return `(${like('reptilian humanoid', powerIds.alterSelf)}${or}${like('snake', powerIds.beastShapeIII)})`;
  }
  return t.c.owns(powerIds.vampire) ? `(${like('dire bat or wolf', powerIds.beastShapeII)})` : '';
}

information({ 2198: changeShape }); // Change Shape
