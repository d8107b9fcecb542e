import { getTextLangue } from '../../app/language';
import { setSlotField } from '../../model/allies-per';
import { recompute } from '../../platform/record';
import type { Context } from '../context';
import { signed, statistics } from '../texts/markup';
import { getModComp } from '../texts/skill-modifiers';
import { characterIdentity } from './character-identity';
import { creatureHeading, creatureIdentity, levelLine } from './creature-identity';
import { effectBoxes } from './effects';
import { portrait } from './portrait';

const PERCEPTION = 15;

function initiative({ record, master }: Context): string {
  const { langue } = master;
  return statistics(
    ['Init', signed(record.init)],
    [getTextLangue('Senses', langue), '', record.txt_sens, ' ; '],
    ['Perception', signed(getModComp(record.comp_txt, PERCEPTION, langue))],
  );
}

/** Keeps how long the head of a page is: the portrait is as high as the text beside it. */
function keepLength(c: Context, lines: number): void {
  const length = `${lines}_${!c.isCharacter && levelLine(c) ? 1 : 0}`;
  if (c.slot.kind === 'character') c.master.nombreLi_tcla = length;
  else if (c.allies) setSlotField(c.allies, c.slot.prefix, 'nombreLi_tcla', length);
}

/** The head of a page: picture, identity, initiative and senses, and what affects the creature just now. */
export function htmlView1(c: Context): string {
  const { record } = c;
  const effects = effectBoxes(c);
  keepLength(c, effects.lines);
  recompute(record, 'avatar', 'avatar_hauteur');
  const identity = c.isCharacter
    ? portrait(record.avatar) + characterIdentity(record)
    : creatureHeading(c) + portrait(record.avatar, 'margin-top:-0.5em;') + creatureIdentity(c);
  return identity + initiative(c) + effects.html;
}
