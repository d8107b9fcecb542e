/** Feats of monks and of others who fight with their bare hands. */

import { archetypeIds } from '../../model/ids/archetypes';
import { type Bilingual, plural } from '../../text/language';
import { measureText } from '../../text/units';
import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { inOne, withValue } from './rows';
import { situational } from './table';

/**
 * This and the next number are archetype ids, meant for levelAs and not for c.owns, which takes
 * the ids of powers.
 */
const WEAPON_ADEPT = 52;
const HUNGRY_GHOST_MONK = 59;

/**
 * Takes the archetype first and the creature later, so the result can be handed to withValue as it
 * is or called at once, as perfectStrike does. The callers treat 0 as not having the archetype, so
 * their formulas must also work for 0.
 */
const levelAs = (archetype: number) => (c: Context) => findNivArch(c.record, archetype);

/**
 * Shared by Perfect Strike, Punishing Kick and Touch of Serenity. It follows the heading and the
 * dash, hence the small first letter, and ends in a full stop, so the piece after it has to begin
 * with a space.
 */
const declared: Bilingual = [
  'declare this feat before the attack roll; a miss spends it.',
  "annoncez ce don avant le jet d'attaque ; une attaque ratée le dépense.",
];

/** How often the attack is rolled, and which roll confirms a critical hit. */
const bestOfThree = {
  rolls: ['three times', 'trois'],
  confirmation: [
    'you can choose which one of his other two rolls to use',
    'vous pouvez choisir lequel des deux autres résultats',
  ],
} as const;
/**
 * Must keep the same keys as bestOfThree, because perfectStrike takes either one apart in the same
 * way. The two languages need different kinds of words: English says "roll your attack roll
 * twice", French counts the rolls as in "deux jets d'attaque".
 */
const bestOfTwo = { rolls: ['twice', 'deux'], confirmation: ['the other roll is used', "l'autre dé"] } as const;

function perfectStrike(c: Context): Bilingual {
  // Kept in a variable because it is used twice: for the number of rolls, and for adding the bow
  // to the list of weapons.
  const archer = levelAs(archetypeIds.zenArcher)(c);
  // The higher of the two levels decides, not their sum. Levels 6 and 5 count as 6 and give two
  // rolls; one of them has to reach 10 for three.
  const { rolls, confirmation } = Math.max(levelAs(WEAPON_ADEPT)(c), archer) >= 10 ? bestOfThree : bestOfTwo;
  // The pieces are set one after the other and bring their own spaces and punctuation. A condition
  // that fails leaves false in place of a piece, as with the bow for anyone who has no zen archer
  // levels. "bow, " ends in a comma because the list of monk weapons always follows it.
  return inOne(
    ['Perfect Strike - ', 'Coup parfait - '],
    declared,
    [
      ' You must use one of the following weapons to make the attack: ',
      " Vous devez manier l'une des armes suivantes pour porter un coup parfait : ",
    ],
    archer > 0 && ['bow, ', 'arc, '],
    ['kama, nunchaku, quarterstaff, sai, and siangham', 'bâton, kama, nunchaku, sai ou siangham'],
    [
      `. You can roll your attack roll ${rolls[0]} and take the higher result. If one of these rolls is a critical threat, ${confirmation[0]} as your confirmation roll. You may attempt no more than one perfect attack per round.`,
      `. Vous pouvez effectuer ${rolls[1]} jets d'attaque et choisir le résultat le plus élevé. Si l'un de ces jets indique une possibilité de critique, ${confirmation[1]} est utilisé comme jet de confirmation. Vous ne pouvez tenter plus d'un coup parfait par round.`,
    ],
  );
}

// The levels in these rows are those of one archetype, not of the whole creature. Someone who took
// the feat without the archetype has 0 there and must still get the basic effect.
situational('txtComb', {
  // Punishing Kick
  5428: withValue(levelAs(HUNGRY_GHOST_MONK), (level) => {
    // One step for every five levels above 5: level 10 gives 1, level 15 gives 2 and level 20
    // gives 3. Below level 5 the division goes negative, at level 0 to -1, and without the lower
    // limit of 0 the push would shrink to 0 feet.
    const steps = Math.max(0, Math.floor((level - 5) / 5));
    // The distance is worked out separately for each language, 5 feet against 1.5 m per step, so
    // level 10 reads 10 feet and 3 m. From level 15 on, the sentence about knocking prone changes
    // to allow both effects at once. Either version has to stop without punctuation, because the
    // last piece begins with a comma.
    return inOne(
      ['Punishing Kick - ', 'Coup mémorable - '],
      declared,
      [
        ` A hit deals its normal damage, and you can push your target ${5 + 5 * steps} feet or attempt to knock them prone. The push moves the target straight away from you into a safe space and provokes no attack of opportunity. `,
        ` Une attaque réussie inflige ses dégâts normaux et vous permet de repousser votre cible de ${measureText(1.5 + 1.5 * steps, 'francais')} m ou de tenter de la faire tomber. La cible s'éloigne de vous en ligne droite jusqu'à un endroit sûr, sans provoquer d'attaque d'opportunité. `,
      ],
      level >= 15
        ? [
            'You can instead choose to push the target 5 feet and knock the target prone with the same attack',
            'Si vous choisissez de ne repousser la cible que de 1,5 m et de la faire tomber',
          ]
        : [
            'If you decide to attempt to knock the target prone',
            'Si vous choisissez plutôt de tenter de la faire tomber',
          ],
      [
        ', the target receives a Fortitude saving throw to avoid the effect. You may attempt no more than one punishing kick per round.',
        ", la cible peut tenter un jet de Vigueur pour annuler l'effet. Vous ne pouvez pas tenter plus d'un coup mémorable par round.",
      ],
    );
  }),
  5430: perfectStrike, // Perfect Strike
  // Touch of Serenity
  5597: withValue(levelAs(archetypeIds.monkOfTheLotus), (level) => {
    // The first round comes with the feat, and every six levels add another: levels 0 to 5 give 1,
    // level 6 gives 2, level 12 gives 3.
    const rounds = 1 + Math.floor(level / 6);
    // One ending serves both texts, because "round" is the same noun in English and French.
    const s = plural(rounds);
    // The sentence on a new save each round is added only from two rounds on; an effect of a
    // single round leaves no later round in which to repeat the save.
    return inOne(
      ['Touch of Serenity - ', 'Toucher de la sérénité - '],
      declared,
      [
        ` A hit deals no damage and has no other effect, but the target can neither cast spells nor attack (not even with attacks of opportunity or immediate actions) for ${rounds} round${s} unless it succeeds on a Will saving throw. `,
        ` Une attaque réussie n'inflige aucun dégât ni aucun autre effet, mais la cible ne peut ni lancer de sorts ni attaquer (pas même par des attaques d'opportunité ou des actions immédiates) pendant ${rounds} round${s}, à moins de réussir un jet de Volonté. `,
      ],
      rounds > 1 && [
        'Each round on your turn, the target may attempt a new Will save to end the effect. ',
        "Chaque round, au cours de votre tour, la cible peut tenter un nouveau jet de Volonté pour mettre un terme à l'effet. ",
      ],
      [
        'You may attempt no more than one touch of serenity per round.',
        "Vous ne pouvez tenter plus d'un toucher de la sérénité par round.",
      ],
    );
  }),
});

/** A throw works on a target of the monk's size; ki lets monks throw larger ones. */
const thrown = (c: Context): Bilingual =>
  inOne(
    [
      'on a successful unarmed trip attack against a target your size or smaller',
      'lorsque vous réussissez une manœuvre de croc-en-jambe à mains nues contre une cible de taille inférieure ou égale à la vôtre',
    ],
    levelIn('monk', c.record) > 0 && [
      ' (you can affect creatures larger than his own size by spending 1 ki point per size category difference)',
      ' (vous pouvez affecter des créatures de plus grande taille que vous en dépensant 1 point de ki par catégorie de taille de différence)',
    ],
  );

// Here the value handed on is a pair of texts instead of a number: the condition built by thrown,
// with its remark on ki for monks. It lands between the heading and a piece that begins with a
// comma, so it must be a clause without a capital or final punctuation. Both feats share it, and a
// change to thrown alters both.
situational('txtMan', {
  // Ki Throw
  5455: withValue(thrown, (condition) =>
    inOne(['Ki Throw - ', 'Lancer ki - '], condition, [
      ', you can throw the target prone into any square you threaten instead of its own. This provokes no attack of opportunity. The square must be free of other creatures.',
      ", vous pouvez la faire tomber dans n'importe quelle case que vous menacez au lieu de la sienne. Cela ne provoque pas d'attaque d'opportunité. La case ne doit pas être occupée par une autre créature.",
    ]),
  ),
  // Ki Throw, Improved
  5555: withValue(thrown, (condition) =>
    inOne(['Improved Ki Throw - ', 'Science du lancer ki - '], condition, [
      ', you can throw the target prone into any square you threaten, without an attack of opportunity. To throw it into a square that another creature occupies, make a bull rush check with a -4 penalty against that creature. If you succeed, the target lands prone in that square and the other creature is pushed into an adjacent square and falls prone. If you fail, the target lands prone in the nearest threatened square beside the other creature. Throwing a Large or larger creature at several others adds a further -4 for each of them after the first.',
      ", vous pouvez la faire tomber dans n'importe quelle case que vous menacez, sans attaque d'opportunité. Pour la projeter dans une case occupée par une autre créature, faites un test de bousculade contre celle-ci avec un malus de -4. En cas de réussite, la cible tombe dans cette case et l'autre créature est repoussée dans une case adjacente et tombe à terre. En cas d'échec, la cible tombe dans la case menacée la plus proche de l'autre créature. Projeter une créature de taille G ou plus sur plusieurs autres ajoute un malus de -4 pour chacune après la première.",
    ]),
  ),
});
