/** Discoveries of alchemists, and the mutagens of master chymists. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import { aboutPower as about } from './about';
import { inPlaceOf, replace } from './features';
import { type Family, learn, ofClassLevel, ofType } from './learnable';
import { sorted, texts } from './offers';
import { ask, type ClassOption } from './option';

const { alchemist, masterChymist } = classIds;

/**
 * Shared by the plain discovery and the first two questions of the grand one, so they all draw on
 * the same family, measured by the alchemist level alone.
 */
const discoveries: Family = {
  belongs: ofType('decouverte'),
  levelOf: ofClassLevel(alchemist),
  hasConditions: true,
  ofFeats: 'decouvertes',
};

const DISCOVERY = 4915;

export const discovery: ClassOption = {
  features: [DISCOVERY],
  questions: [ask('lev3_decouvertes', 'Discovery', learn(discoveries), { about })],
  take: inPlaceOf(DISCOVERY),
};

const GRAND_DISCOVERY = 4917;
const event = 'changeDecouverte';

/** A grand discovery comes with two others, which can open the way to it. */
export const grandDiscovery: ClassOption = {
  features: [GRAND_DISCOVERY],
  questions: [
    ask('lev3_decouvertes', ['Discovery', '#1'], learn(discoveries), { event, about }),
    ask('lev3_decouvertes2', ['Discovery', '#2'], learn(discoveries), { event, about }),
    ask(
      'lev3_gdeDecouvertes',
      'Grand Discovery',
      learn({ belongs: ofType('grande decouverte'), hasConditions: true }),
      {
        about,
      },
    ),
  ],
  take: inPlaceOf(GRAND_DISCOVERY),
};

const ADVANCED_MUTAGEN = 5983;
const dragons = ['brass', 'silver', 'white', 'blue', 'bronze', 'copper', 'black', 'gold', 'red', 'green'];

/**
 * The colour question looks at `answers[0]`, so the mutagen has to stay the first question. For a
 * mutagen other than the draconic one the colour list is empty.
 */
export const advancedMutagen: ClassOption = {
  features: [ADVANCED_MUTAGEN],
  questions: [
    ask(
      'lev3_mutagenesAvances',
      'Advanced Mutagen',
      learn({
        belongs: ofType('mutagene evolue'),
        // Levels in both classes add up: alchemist 8 and master chymist 3 count as 11 for the
        // level a mutagen asks for.
        levelOf: (level) => level.levelIn(alchemist) + level.levelIn(masterChymist),
        hasConditions: true,
      }),
      { event: 'changeAdMutagen', about },
    ),
    ask('lev3_coulDragMutagenesAvances', 'Color', (level, answers) =>
      answers[0] === powerIds.draconicMutagen ? sorted(texts(...dragons))(level, answers) : [],
    ),
  ],
  // The first answer takes the place of the feature. The colour is written only when one was
  // given, so other mutagens leave `mutagene_draconique` untouched.
  take(level, [mutagen, colour]) {
    replace(level, ADVANCED_MUTAGEN, mutagen);
    if (colour !== undefined) level.record.mutagene_draconique = String(colour);
  },
};
