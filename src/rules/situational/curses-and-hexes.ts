/** The curses of oracles, which also do them good, and the hexes of witches. */

import { powerIds } from '../../model/ids/powers';
import { Langues } from '../../store/origins';
import type { Bilingual } from '../../text/language';
import { withArticle } from '../../text/vocabulary';
import type { Context } from '../context';
import type { Steps } from '../levels/by-level';
import { reached } from '../levels/by-level';
import { bearsCurse, calcNivMal } from '../levels/option-levels';
import { when, withValue } from './rows';
import { about, nothing, situational } from './table';

// Supplies bilingual reminder texts for oracle curses and for one hex, registering them by power
// id under the four fields txtJS, txtComb, txtComp and txtSorts. Most entries depend on the level
// that calcNivMal gives for the curse, compared with a threshold, or on bearsCurse alone. The
// tongues entry is built from two independent sentences, and yields the shared nothing value when
// neither applies.
situational('txtJS', {
  1190: when((c) => calcNivMal(c, powerIds.wasting) < 10, about('Diseases', '+4')), // Wasting
});

/** What an oracle of tongues speaks in a fight. */
function languagesInFight(c: Context): Bilingual {
  const { character } = c;
  if (!character || !bearsCurse(c, powerIds.tongues)) return nothing;
  // The two choices are stored as ids, so an empty or unknown one finds no language and is
  // dropped. One valid choice still gives a sentence, without the joining word.
  const languages = [character.mal_ora_tongues_la1, character.mal_ora_tongues_la2]
    .map((id) => Langues.getById(Number(id)))
    .filter((language) => language !== undefined);
  if (languages.length === 0) return nothing;
  return [
    `during a fight, you can only speak ${languages.map(({ nom_EN }) => nom_EN).join(' and ')}`,
    `en combat, vous ne pouvez parler que ${languages.map(({ nom_FR }) => withArticle(nom_FR)).join(' et ')}`,
  ];
}

const languagesUnderstood: Steps<Bilingual> = {
  0: nothing,
  10: [
    'You can understand any spoken language, as if under the effects of <i>tongues</i>',
    "Vous comprenez toutes les langues, comme sous l'effet d'un <i>don des langues</i>",
  ],
  15: ['You can speak and understand any spoken language', 'Vous comprenez et parlez toutes les langues'],
};

function tongues(c: Context): Bilingual {
  // The comparison is by identity, so it removes the shared nothing value itself and not some
  // other empty pair. The fight restriction comes before what is understood.
  const sentences = [languagesInFight(c), reached(calcNivMal(c, powerIds.tongues), languagesUnderstood)].filter(
    (sentence) => sentence !== nothing,
  );
  if (sentences.length === 0) return nothing;
  // Lowers the first letter, since the text follows a heading: "You can speak" becomes "you can
  // speak". It needs at least one sentence, which the check above ensures.
  const together = (texts: string[]) => `${texts[0][0].toLowerCase()}${texts.join('. ').slice(1)}`;
  return [
    `Tongues - ${together(sentences.map(([english]) => english))}`,
    `Multilingue - ${together(sentences.map(([, french]) => french))}`,
  ];
}

const COVEN = 5192;

// Clouded Vision tests bearsCurse first because its formula gives 30 for any level below 5. Level
// 4 gives 30 feet and 9 m, level 5 gives 60 feet and 18 m.
situational('txtComb', {
  1192: tongues, // Tongues
  // Clouded Vision
  1194: when(
    (c) => bearsCurse(c, powerIds.cloudedVision),
    withValue(
      (c) => (calcNivMal(c, powerIds.cloudedVision) >= 5 ? 60 : 30),
      (feet) => [
        `Clouded Vision - you cannot see anything beyond ${feet} feet`,
        `Vision obscurcie - vous ne voyez rien au-delà de ${(feet / 10) * 3} m`,
      ],
    ),
  ),
  // Haunted
  1191: when(
    (c) => bearsCurse(c, powerIds.haunted),
    [
      'Haunted - taking out an item is a standard action, and what you drop lands 10 feet away',
      'Hanté - sortir un objet est une action simple, et ce que vous lâchez tombe à 3 m',
    ],
  ),
});

situational('txtComp', {
  // Deaf
  1193: when(
    (c) => calcNivMal(c, powerIds.deaf) >= 5,
    about('Perception', '+3 on checks that do not rely upon hearing', "+3 aux tests ne dépendant pas de l'ouïe"),
  ),
});

// The key 5213 is not enough here: the text also needs the hex COVEN, because it tells what that
// hex adds.
situational('txtSorts', {
  // Hag's Eye
  5213: when(
    (c) => c.owns(COVEN),
    [
      "Hag's Eye - all other witches within 10 feet who also have the coven hex can see through this sensor as well, although you still control it.",
      'Œil de guenaude - toutes les sorcières qui se trouvent dans les 3 mètres possédant aussi le maléfice de cercle peuvent voir à travers ce capteur, même si vous seul pouvez le contrôler.',
    ],
  ),
});
