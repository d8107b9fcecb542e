import { setSlotField } from '../../model/allies-per';
import { skillIds } from '../../model/tables/skills-list';
import { recompute } from '../../platform/record';
import { signed } from '../../text/signs';
import type { Context } from '../context';
import { statistics } from '../texts/markup';
import { getModComp } from '../texts/skill-modifiers';
import { characterIdentity } from './character-identity';
import { creatureHeading, creatureIdentity, levelLine } from './creature-identity';
import { effectBoxes } from './effects';
import { portrait } from './portrait';

function initiative({ record, language, said }: Context): string {
  return statistics(
    ['Init', signed(record.init)],
    [said('Senses'), '', record.txt_sens, ' ; '],
    ['Perception', signed(getModComp(record.comp_txt, skillIds.perception, language))],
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
  const { record, character } = c;
  const effects = effectBoxes(c);
  keepLength(c, effects.lines);
  recompute(record, 'avatar');
  if (character) recompute(character, 'avatar_hauteur');
  const identity = character
    ? portrait(record.avatar) + characterIdentity(character)
    : creatureHeading(c) + portrait(record.avatar, 'margin-top:-0.5em;') + creatureIdentity(c);
  return identity + initiative(c) + effects.html;
}
