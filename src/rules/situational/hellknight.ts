/** Hellknights and low templars. */

import { getTextLangue } from '../../app/language';
import { armourIds } from '../../model/ids/armours';
import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { equippedItem } from '../items/worn-gear';
import { ownValue, typedText, when, withValue } from './rows';
import { situational, together } from './table';

/** The effects against which a hellknight's will was hardened, the earliest with the highest bonus. */
function forceOfWill(c: Context): Bilingual {
  // The effects are stored in one text, separated by underscores. Empty pieces have to go, since
  // the number of effects sets the bonuses below and an empty piece would raise them all.
  const effects = typedText(c.optionText('forceDeVolonte')).split('_').filter(Boolean);
  return together(
    ...effects.map((effect, place): Bilingual => {
      // Counts down by 2 to +2 for the last effect: with three effects the bonuses are +6, +4 and
      // +2. Adding one at the end therefore raises those before it.
      const bonus = 2 * (effects.length - place);
      // The stored text serves as the English wording, and the French is looked up from it.
      return [`${effect} - +${bonus}`, `${getTextLangue(effect, 'francais')} - +${bonus}`];
    }),
  );
}

/** The ends of the alignment that a low templar can ignore, each by one of two powers. */
const aspects: readonly (readonly [powers: readonly number[], ...aspect: Bilingual])[] = [
  [[7636, 7638], 'the good', 'Bonne'],
  [[7633, 7627], 'the lawful', 'Loyale'],
  [[7635, 7637], 'the evil', 'Mauvaise'],
  [[7626, 7632], 'the chaotic', 'Chaotique'],
];

function ignoredAspects(c: Context): Bilingual {
  // Either power of a pair is enough, and an aspect is listed once even if both are owned.
  const ignored = aspects.filter(([powers]) => powers.some((power) => c.owns(power)));
  // The plural ending is the same in both languages, but French also changes the article: "la
  // composante" for one aspect, "les composantes" for two or more.
  const [s, article] = ignored.length > 1 ? ['s', 'les'] : ['', 'la'];
  return [
    `Aligned effects - you may choose to ignore ${ignored.map(([, english]) => english).join(' and ')} aspect${s} of your alignment for determining alignment-based magical effects.`,
    `Effets alignés -  vous pouvez ignorer ${article} composante${s} ${ignored.map(([, , french]) => french).join(' et ')} de votre alignement quand il s'agit de déterminer les effets magiques basés sur l'alignement.`,
  ];
}

// forceOfWill and ignoredAspects stand here without a wrapper, since they take the context and
// return the finished pair of texts themselves.
situational('txtJS', {
  7618: forceOfWill, // Force of Will [hellknight]
  // Crusader
  7622: withValue(ownValue, (bonus) => [
    `Crusader - +${bonus} on Will checks against the abilities of CE outsiders.`,
    `Croisé - +${bonus} aux jets de Volonté contre les pouvoirs des extérieurs CM.`,
  ]),
  7634: ignoredAspects, // Ignored Alignment
});

situational('txtComb', {
  // Crusader
  7622: withValue(ownValue, (bonus) => [
    `Crusader - +${bonus} against CE outsiders.`,
    `Croisé - +${bonus} contre les extérieurs CM.`,
  ]),
});

// The bonus depends on the armour that is worn now, not just on the power. With no armour equipped
// the optional chaining gives undefined, which does not match the plate's id, so no text appears.
situational('txtComp', {
  // Infernal Armor
  7620: when(
    (c) => equippedItem(c, 'armure')?.armure === armourIds.hellknightPlate,
    [
      'Charisma-related checks - +2 while interacting with nongood lawful creatures',
      'Tests de Charisme - +2 contre des créatures Loyales non Bonnes',
    ],
  ),
});
