/** Summoners and their eidolons. */

import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { eidolonLevel } from '../forms/eidolon';
import { ranksIn } from '../skills/ranks';
import { favouredClassChoices } from '../tables/growth';
import { withValue } from './rows';
import { about, situational } from './table';

/** It takes a minute, and a round less for each choice of an elven summoner. */
function ritual(c: Context): string {
  // The count starts at 10 rounds and cannot fall below 1: three choices give 7 rounds, and nine
  // or more give 1.
  const rounds = Math.max(1, 10 - favouredClassChoices(c.record, 'summoner', 'elf'));
  // Only the full 10 rounds are written as a minute. The same string goes into the English and the
  // French text, so it may hold only words that serve in both.
  return rounds === 10 ? '1 minute' : `${rounds} rd`;
}

/** By the letters of an alignment such as "LE", which never holds two of one end. */
const alignedAs: Readonly<Record<string, Bilingual>> = {
  L: ['lawful', 'loyales'],
  C: ['chaotic', 'chaotiques'],
  G: ['good', 'bonnes'],
  E: ['evil', 'maléfiques'],
};

/** From level 10 on an eidolon's attacks count as it is: "magic, lawful and evil". */
function magicAttacks(c: Context): Bilingual {
  // Below level 10 the list of letters is empty. Everything after it then yields nothing, and the
  // sentence ends at "magic".
  const letters = eidolonLevel(c) >= 10 ? [...c.record.alignement] : [];
  // A letter without an entry in alignedAs, such as N, is dropped here, so the lookup that follows
  // cannot give undefined.
  const kinds = letters.filter((letter) => letter in alignedAs).map((letter) => alignedAs[letter]);
  // Each kind brings its own joiner in front, because "magic" already stands before the first one.
  // For "LE" the pieces are ", lawful" and " and evil"; for a single kind the result is " and
  // evil". With no kinds the join gives an empty string. The language number picks the place in
  // each pair, 0 for English and 1 for French.
  const listed = (language: 0 | 1, and: string) =>
    kinds.map((kind, i) => (i === kinds.length - 1 ? ` ${and} ` : ', ') + kind[language]).join('');
  return [
    `Magic Attacks - you treat all of your natural attacks as if they were magic${listed(0, 'and')}`,
    `Attaques magiques - toutes vos attaques naturelles sont considérées magiques${listed(1, 'et')}`,
  ];
}

// The keys are the ids of powers, by which ruledText finds the row. The length of the ritual is
// worked out from the creature first and then put into both languages, so the two texts cannot
// disagree on it.
situational('txtComb', {
  // Eidolon
  48: withValue(ritual, (time) => [
    `Eidolon - eidolons are treated as summoned creatures, but return to their plane only when their negative hit points reach their Constitution score. By the bond with their summoner, they can touch and attack creatures that are warded against summoned creatures. You call your eidolon in a ritual that takes ${time} to perform. It then has the hit points that it had when you last sent it away, or half of them if it had been killed; it does not heal naturally. It stays until you dismiss it as a standard action. Sent back by death, it cannot be summoned before the next day.`,
    `Eidolon - les eidolons sont considérés comme des créatures invoquées, mais ne retournent sur leur plan que lorsque leurs points de vie négatifs atteignent leur valeur de Constitution. Grâce au lien avec leur conjurateur, ils peuvent toucher et attaquer les créatures protégées contre les créatures convoquées. Le conjurateur appelle son eidolon à l'aide d'un rituel durant ${time}. Quand l'eidolon arrive, il a les points de vie qu'il avait à son dernier renvoi, ou la moitié s'il avait été tué ; il ne guérit pas naturellement. Il reste jusqu'à ce que le conjurateur le renvoie par une action simple. Renvoyé par la mort, il ne peut être appelé avant le lendemain. Une dissipation de la magie ne peut le renvoyer, mais les sorts de renvoi et de bannissement le peuvent. Il est banni si le conjurateur perd connaissance, s'endort ou meurt.`,
  ]),
  5245: magicAttacks, // Magic Attacks
});

// This goes to another section than the rows above, so it needs a call of its own: each call adds
// its rows to the table of one section.
situational('txtComp', {
  // Vigilant Eidolon
  7802: (c) => {
    // The bonus doubles at exactly 10 ranks: 9 ranks still give +4, 10 give +8. The French text is
    // passed to about by hand, since the bonus is followed by a condition and is more than a
    // number with its type.
    const bonus = ranksIn(c, 'perception') >= 10 ? 8 : 4;
    return about(
      'Perception',
      `+${bonus} while your eidolon is within your reach. This does not apply if your eidolon is helpless or unconscious.`,
      `+${bonus} tant que votre eidolon est à portée. Ceci ne fonctionne pas si l'eidolon est sans défense ou inconscient.`,
    );
  },
});
