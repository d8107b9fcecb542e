import { Pouvoirs } from '../../store/powers';
import { ownCode } from '../creatures/coded-abilities';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { ending } from '../texts/names';
import { convFreqToName } from '../texts/periods';

/** The forms that a creature can take, each with the spell that it works like. */
const scaledSoul = 6385;
const vampire = 7261;
const alterSelf = 2577;
const beastShapeII = 2543;
const beastShapeIII = 2544;

const spellName = (t: Telling, id: number) => Pouvoirs.getById(id)?.[`nom_${ending(t.language)}`] ?? '';
const inItalics = (text: string) => `<i>${text}</i>`;

/** "animal or humanoid_2943//3j" is a word for the forms, the spell, and three times a day. */
function formOf(t: Telling, entry: string): string {
  const [form, limit] = entry.split('//');
  const [about, spell] = form.includes('_') ? form.split('_') : ['', form];
  const name = spellName(t, Number(spell));
  const text = about ? `${t.said(about)}, ${inItalics(name.toLowerCase())}` : inItalics(name);
  return limit ? `${text}, ${limit[0]}${convFreqToName(limit.slice(-1), t.language)}` : text;
}

function changeShape(t: Telling): string {
  const or = ` ${t.said('or')} `;
  const forms = ownCode(t.c, 'changement_de_forme')
    .split('||')
    .filter(Boolean)
    .map((entry) => formOf(t, entry));
  if (forms.length > 0) return `(${forms.join(or)})`;
  const like = (about: string, spell: number) => `${t.said(about)}, ${inItalics(spellName(t, spell))}`;
  if (t.c.owns(scaledSoul)) {
    return `(${like('reptilian humanoid', alterSelf)}${or}${like('snake', beastShapeIII)})`;
  }
  return t.c.owns(vampire) ? `(${like('dire bat or wolf', beastShapeII)})` : '';
}

information({ 2198: changeShape }); // Change Shape
