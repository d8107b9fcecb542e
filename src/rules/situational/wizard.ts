/** Wizards by their schools, of which each gives something more at level 20. */

import { plural } from '../../text/language';
import { half, reached } from '../levels/by-level';
import { level } from '../tables/growth';
import { graveTouch } from './bloodlines';
import { byClass, entered, inOne, ownValue, when, withValue } from './rows';
import { about, nothing, situational, together } from './table';

/**
 * Called with a test, wizard gives a condition such as isMaster. Called with a function from the
 * level to a value, it gives the source that withValue hands to a text builder, as in Healing
 * Grace.
 */
const wizard = byClass('wizard');
/**
 * Takes the usual arguments of a row (c, given, id), so it can be passed to when as it is or
 * called inside a row. The bound is inclusive: 19 fails, 20 passes. Force of Will, Lingering
 * Evocations and Healing Grace write their own 20, so a change here does not reach them.
 */
const isMaster = wizard((level) => level >= 20);

// Texts come as pairs, English first and French second, and the order must be kept. In 6530 the
// entered choice decides between two opposite effects: exactly 0 gives the +4 together with the
// text on fear, and any other value gives the -2. Where both languages read alike, as with '-2',
// about gets a single text.
situational('txtJS', {
  // Enchanting Smile
  3574: when(isMaster, [
    'Enchanting smile - when you succeed at a save against an enchantment spell, it turns back on its caster, as with spell turning.',
    "Sourire enchanteur - lorsque vous réussissez un jet de sauvegarde contre un sort d'enchantement, il se retourne contre son lanceur, comme avec renvoi des sorts.",
  ]),
  // Shape Emotions
  6530: withValue(entered, (choice) =>
    choice === 0
      ? together(about('Mind-affecting effects', '+4 (morale)'), [
          'Shape Emotions - any fear effects targeting you are reduced by one step (shaken has no effect, frightened becomes shaken, and panicked becomes frightened).',
          "Façonnage des émotions - les effets de terreur qui vous prennent pour cible sont réduits d'un cran (secoué est sans effet, effrayé devient secoué et paniqué devient effrayé).",
        ])
      : about('Mind-affecting effects', '-2'),
  ),
});

// Forewarned shows its first part at every level and adds the second only when isMaster holds;
// below level 20 the && yields false, which inOne is given in place of a text. The addition opens
// with its own separator because it continues the same entry. Grave Touch borrows its text builder
// from the bloodlines and feeds it the wizard level, so a change to graveTouch shows here too.
situational('txtComb', {
  // Forewarned
  3571: (c, given, id) =>
    inOne(
      about('Surprise round', 'you can always act in it', 'peut toujours agir pendant celui-ci'),
      isMaster(c, given, id) && [
        '; Forewarned - anytime you roll initiative assume the roll resulted in a natural 20',
        " ## Mis en garde - 20 naturel automatique sur les tests d'initiative",
      ],
    ),
  // Power over Undead
  3586: when(isMaster, [
    'Power Over Undead - undead cannot add their channel resistance to the save against this ability',
    'Emprise sur les morts-vivants - les morts-vivants ne peuvent plus ajouter leur résistance à la canalisation à leur jet de sauvegarde contre ce pouvoir',
  ]),
  3587: withValue(wizard(level), graveTouch), // Grave Touch
});

// Both rows hang on isMaster as a whole, unlike Forewarned, which has a part for lower levels. At
// level 19 neither condition holds.
situational('txtComp', {
  // Air Supremacy
  6505: when(isMaster, [
    'Fly - whenever you make a check, assume the roll resulted in a natural 20.',
    'Vol - vous pouvez considérer avoir fait un 20 naturel sur chacun de vos tests.',
  ]),
  // Water Supremacy
  6508: when(isMaster, [
    'Swim - whenever you make a check, assume the roll resulted in a natural 20.',
    'Natation - vous pouvez considérer avoir fait un 20 naturel sur chacun de vos tests.',
  ]),
});

// Two kinds of rows meet here. Those that need the power's own value as well as the level 20 test
// take (c, given, id) and pass all three on to ownValue and isMaster. Those that follow from the
// wizard level alone go through withValue and compare inside the callback. Healing Grace puts its
// '1 point' or '2 points' into both languages, which works because the two spell the word alike; a
// wording that differs would need a value for each language.
situational('txtSorts', {
  // Intense Spells
  3577: (c, given, id) => {
    // Read once and put into both texts, so that the languages cannot show different numbers. The
    // id must be that of this row, since the value belongs to the power.
    const bonus = ownValue(c, given, id);
    // The level 20 part concerns another matter, SR tests, so it is joined with together as an
    // entry of its own and not with inOne as a continuation. The fallbacks differ accordingly:
    // together gets nothing, inOne gets false.
    return together(
      [
        `Intense Spells - +${bonus} to the damage of evocation spells. It counts once for each spell, not for each missile or ray, cannot be split and is not raised by Empower Spell. The extra damage is of the same type as the spell.`,
        `Sorts intenses - +${bonus} aux dégâts des sorts d'évocation. Ce bonus compte une fois par sort, ne peut être réparti et n'est pas augmenté par Extension d'effet. Les dégâts supplémentaires sont du même type que le sort.`,
      ],
      isMaster(c, given, id)
        ? about(
            'SR tests',
            'whenever you cast an evocation spell you can roll twice and take the better result',
            "vous pouvez lancer deux dés et choisir le meilleur avec les sorts d'Évocation",
          )
        : nothing,
    );
  },
  // Extended Illusions
  3580: (c, given, id) => {
    // The unit is shortened to "rd" and the French adjective ends in "(s)", so no plural is worked
    // out here and a value of 1 reads as well as 5.
    const rounds = ownValue(c, given, id);
    // The first texts end without a full stop, since the level 20 part brings it along as '. '.
    // Whoever ends the first text with a stop must take it from the second, as Lingering
    // Evocations does.
    return inOne(
      [
        `Extended Illusions - any illusion spell you cast with a duration of &ldquo;concentration&rdquo; lasts  ${rounds} additional rd`,
        `Illusions durables - une illusion dont la durée dépend de la concentration persiste pendant ${rounds} rd supplémentaire(s)`,
      ],
      isMaster(c, given, id) && [
        '. You can make one illusion spell with a duration of &ldquo;concentration&rdquo; become permanent (one at one time)',
        '. Vous pouvez rendre permanente une illusion qui requiert normalement de la concentration (une seule à la fois)',
      ],
    );
  },
  // Summoner's Charm
  3583: (c, given, id) => {
    // The number comes from ownValue and not from a formula on the level, as it does in Lingering
    // Evocations. A change to how it grows therefore does not belong in this row.
    const rounds = ownValue(c, given, id);
    // Level 20 changes the same duration that the first sentence speaks of, so both parts form one
    // entry. Below that level the second argument is false and the first sentence stands alone.
    return inOne(
      [
        `Summoner's Charm - whenever you cast a conjuration (summoning) spell, increase the duration by  ${rounds} rd`,
        `Maîtrise des invocations - la durée de vos sorts d&rsquo;invocation (convocation) augmente de ${rounds} rd`,
      ],
      isMaster(c, given, id) && [
        '. You can change the duration of all summon monster spells to permanent (one at one time)',
        '. Vous pouvez changer la durée de n&rsquo;importe quel sort de convocation de monstres en permanente (une à la fois)',
      ],
    );
  },
  // Earth Supremacy
  6514: when(isMaster, [
    'Earth Supremacy - earth and stone do not block the line of effect of your spells, although they do still block your line of sight.',
    "Suprématie terrestre - la terre et la pierre ne bloquent plus les lignes d'effet de vos sorts, même si elles continuent à limiter votre vision.",
  ]),
  // Foretell
  6525: withValue(entered, (choice) => {
    // A formula for a choice of two: choice 0 gives 2 - 0 = 2, and choice 1 gives 2 - 4 = -2. A
    // third choice would not fit, as each further step takes off another 4.
    const bonus = 2 - 4 * choice;
    return [`CL checks - +${bonus} (luck)`, `Tests de NLS - +${bonus} (chance)`];
  }),
  // Force of Will
  6526: withValue(wizard(level), (level) =>
    together(
      inOne(
        [
          'Force of Will - you can send thoughts and instructions telepathically to any creature within 60 feet that you have charmed or dominated as though you shared a common language.',
          "Force de caractère - vous pouvez envoyer des pensées et des instructions télépathiques à n'importe quelle créature située à 18 m (12 c) ou moins de vous et ayant été charmée ou dominée par vous, comme si la créature et vous aviez un langage en commun.",
        ],
        level >= 11 && [
          ' Affected creatures can communicate back to you via the telepathic link as well.',
          ' Les créatures affectées peuvent vous répondre en utilisant le même lien télépathique.',
        ],
      ),
      level >= 20
        ? [
            'Enchantment spells - any creature that succeeds at a saving throw against a spell you have just cast is still affected for 1 round if the spell has a duration greater than 1 round.',
            "Sorts d'enchantement - si une créature réussit son jet de sauvegarde contre un sort que vous venez de lancer, elle est tout de même affectée pendant 1 round si la durée dudit sort est supérieure à 1 round.",
          ]
        : nothing,
    ),
  ),
  // Lingering Evocations
  6531: withValue(wizard(level), (level) => {
    // The minimum matters at level 1, where half a level would not make a full round: the result
    // is 1. At level 20 it is 10.
    const rounds = Math.max(1, half(level));
    // The same plural ending serves both languages, because "round" is spelled alike in them; the
    // French adjective takes it as well. Here the first sentence ends with its full stop, so the
    // addition for level 20 begins with a mere space.
    return inOne(
      [
        `Lingering Evocations - any evocation spell you cast with a duration greater than instantaneous lasts ${rounds} additional round${plural(rounds)}.`,
        `Évocations persistantes - tous les sorts d'évocation comportant une durée plus longue que &laquo; instantanée &raquo; durent ${rounds} round${plural(rounds)} supplémentaire${plural(rounds)}.`,
      ],
      level >= 20 && [
        ' Any dispel checks made against your evocation spells must be rolled twice, and your opponent must use the less favorable result.',
        " Tous les tests de dissipation contre vos sorts d'évocation doivent être lancés deux fois. Seul le résultat le moins favorable s'applique.",
      ],
    );
  }),
  // Healing Grace
  6542: withValue(
    wizard((level) => reached(level, { 0: '1 point', 11: '2 points', 20: '3 points' })),
    (points) => [
      `Healing Grace - whenever you cast a spell that has targets, affects creatures in an area, or requires an attack roll, you may heal creatures affected by the spell a total of ${points} of damage per level of the spell. You share this healing among the targets as you like. Given to an undead creature, it deals that much damage instead.`,
      `Magie de vie - chaque fois que vous lancez un sort visant plusieurs cibles, affectant les créatures au sein d'une zone ou nécessitant un jet d'attaque, vous pouvez guérir les créatures affectées par le sort d'un total de ${points} de vie par niveau du sort. Vous répartissez ces soins à votre guise entre les cibles. Attribués à un mort-vivant, ils lui infligent autant de dégâts.`,
    ],
  ),
  // Assume Control
  7388: withValue(wizard(level), (level) =>
    inOne(
      [
        "Assume Control - you can try to take control of a summoned creature with a caster level check against DC 10 + the other caster's level, at +2 if you know the name of the creature. You then control it for several rounds. As a standard action, the summoner can try to take it back with a caster level check against your caster level + 10. When the ability ends, control returns to the summoner; the summoning itself lasts no longer.",
        "Prendre le contrôle - vous pouvez tenter de prendre le contrôle d'une créature convoquée par un test de NLS contre un DD de 10 + le niveau de l'autre lanceur de sorts, avec +2 si vous connaissez le nom de la créature. Vous la contrôlez alors pendant plusieurs rounds. Par une action simple, celui qui l'a convoquée peut tenter de la reprendre par un test de NLS contre votre NLS + 10. À la fin du pouvoir, il en retrouve le contrôle ; la convocation elle-même ne dure pas plus longtemps.",
      ],
      level >= 9 && [
        ' You can use this ability to bargain with called creatures as if you were the caster who conjured them.',
        ' Vous pouvez également utiliser cette capacité pour faire une offre à une créature appelée comme si vous étiez le lanceur de sorts.',
      ],
    ),
  ),
});
