/** Revelations of oracles: battle, heavens, nature, bones and lore. */

import { type Bilingual, plural } from '../../text/language';
import type { Steps } from '../levels/by-level';
import { reached } from '../levels/by-level';
import { level } from '../tables/growth';
import { byOwnDomain, inOne, ownValue, withValue } from './rows';
import { about, nothing, situational, together } from './table';

// Keys are power ids, and a rule is called with the character, the entered text and that id. 5107
// is a plain function because it needs two numbers, its own value and the domain level. 5147 needs
// one, so `withValue` hands it over: at level 6 both of its entries read +6. Inside such callbacks
// elsewhere in this file, a parameter named `level` is a number and hides the imported `level`,
// which is what `byOwnDomain` takes.
situational('txtJS', {
  // Near Death
  5107: (c, given, id) => {
    // The plus sign is written here, so a value of 2 reads "+2 (insight)".
    const bonus = `+${ownValue(c, given, id)} (insight)`;
    // Same number with the French bonus type, for the two pairs below that spell out both
    // languages by hand.
    const frenchBonus = `+${ownValue(c, given, id)} (intuition)`;
    // These three entries have no level condition.
    const first = [about('Diseases', bonus), about('Mind-affecting effects', bonus), about('Poison', bonus)];
    // Built at any level, but handed on only from domain level 7.
    const further: Bilingual[] = [
      about('Death effects', bonus),
      [`Sleep Effects - ${bonus}`, `Effets de sommeil - ${frenchBonus}`],
      [`Stunning - ${bonus}`, `étourdissement - ${frenchBonus}`],
    ];
    // Spreading keeps the entries separate, each with its own heading. Below level 7 the empty
    // array adds no argument: level 6 gives three entries, level 7 gives six.
    return together(...first, ...(byOwnDomain(level)(c, given, id) >= 7 ? further : []));
  },
  // Focused Trance
  5147: withValue(byOwnDomain(level), (bonus) =>
    together(about('Sonic effects', `+${bonus}`), [`Gaze attacks - +${bonus}`, `Attaques de regard - +${bonus}`]),
  ),
});

/** What happens below 0 hit points, near nature until level 10. */
const stabilized: Steps<Bilingual> = {
  0: [' you automatically stabilize.', ' vous vous stabilisez automatiquement.'],
  5: [' you gain fast healing 1 for 1d4 rounds.', ' vous gagnez une guérison accélérée 1 pendant 1d4 rd.'],
  15: [' you gain fast healing 3 for 1d4 rounds.', ' vous gagnez une guérison accélérée 3 pendant 1d4 rd.'],
};

// Both rules build one sentence from pieces, and a piece whose level test fails is `false` and
// drops out. In 5091 the order of the pieces is the word order: condition, natural setting, comma,
// then the effect from `stabilized`. The setting clause goes at level 10 while the effect changes
// at 5 and 15, so level 7 has fast healing 1 in a natural setting and level 12 has it anywhere.
situational('txtCA', {
  // Resiliency
  5051: withValue(byOwnDomain(level), (level) =>
    inOne(
      [
        'Resiliency - you are not disabled and you do not gain the staggered condition if you are reduced to exactly 0 hit points.',
        "Résilience - si vous tombez à 0 point de vie pile, vous n'êtes ni hors de combat ni chancelant.",
      ],
      level >= 11 && [
        ' Moreover, you do not lose a hit point when you take a standard action while disabled.',
        ' De plus, vous ne perdez plus de point de vie quand vous entreprenez une action alors que vous êtes hors de combat.',
      ],
    ),
  ),
  // Spirit of Nature
  5091: withValue(byOwnDomain(level), (level) =>
    inOne(
      about(
        'Stabilization',
        'whenever you are reduced to negative hit points',
        'quand vos points de vie deviennent négatifs',
      ),
      level < 10 && [' and if you are in a natural setting', ' et que vous vous trouvez dans un environnement naturel'],
      [', ', ', '],
      reached(level, stabilized),
    ),
  ),
});

// Pieces passed to `inOne` add up instead of replacing each other: at level 15, 5070 shows the
// damage, the fatigue and the exhaustion. Its first piece therefore ends without a full stop, and
// the later ones bring their own ". " in front. Whoever adds a piece must keep to this, or
// sentences run together.
situational('txtComb', {
  // War Sight
  5052: withValue(byOwnDomain(level), (level) => {
    // Two dice up to level 10, three from level 11.
    const dice = level >= 11 ? 3 : 2;
    // `together` rather than `inOne`, because the surprise round has a heading of its own and must
    // not become part of the War Sight sentence. `nothing` holds its place below level 7.
    return together(
      [
        `War Sight - whenever you roll for initiative, you can roll ${dice} dice and take whatever result.`,
        `Vision de guerre - quand vous déterminez votre initiative, vous pouvez lancer ${dice} dés et choisir le résultat que vous préférez.`,
      ],
      level >= 7
        ? about(
            'Surprise round',
            'you can always act in the surprise round, but if you fail to notice the ambush, you act last, regardless of your initiative result (you act in the normal order in following rounds).',
            "vous pouvez toujours agir pendant le round de surprise mais si vous ne remarquez pas l'embuscade, vous agissez en dernier, quelle que soit votre initiative (vous agissez dans l'ordre normal pendant les tours suivants).",
          )
        : nothing,
    );
  }),
  // Lure of the Heavens
  5062: withValue(byOwnDomain(level), (level) =>
    inOne(
      ['Lure of the Heavens - you do not leave tracks', 'Appel des cieux - vous ne laissez aucune trace'],
      level >= 5 && [
        ' ; you can hover up to 6 inches above the ground or even above liquid surfaces, as if levitating.',
        " ; vous pouvez planer à une quinzaine de centimètres au-dessus d'une surface liquide, comme si vous lévitiez.",
      ],
    ),
  ),
  // Mantle of Moonlight
  5066: withValue(byOwnDomain(level), (level) => {
    // One use for five full levels: 0 at level 4, 1 at level 5, 2 at level 12.
    const times = Math.floor(level / 5);
    // The test on `times` keeps "0/day" out of the text below level 5. The duration in the first
    // piece is the level itself, so level 12 reads 12 rd and 2/day.
    return inOne(
      [
        `Mantle of Moonlight - you may disrupt a lycanthrope's connection to the moon with a successful touch attack. This action automatically forces the lycanthrope into its humanoid form, which it must remain in for ${level} rd.`,
        `Manteau lunaire - vous pouvez briser le lien entre un lycanthrope et la lune par une attaque de contact qui oblige automatiquement celui-ci à reprendre sa forme humanoïde et à la garder pendant ${level} rd.`,
      ],
      times > 0 && [
        ` ; you can use this ability ${times}/day to force others into a rage, as per the spell. Using this ability is a melee touch attack. `,
        ` ; vous pouvez utiliser ce pouvoir ${times}/j pour forcer une créature à entrer en rage, comme avec le sort. Pour cela, vous devez réussir une attaque de contact au corps à corps.`,
      ],
    );
  }),
  // Interstellar Void
  5070: withValue(byOwnDomain(level), (level) =>
    inOne(
      [
        'Interstellar Void - as a standard action, one target within 30 feet is cloaked in the void and takes cold damage. A successful Fortitude save halves this damage',
        'Vide interstellaire - par une action simple, vous enveloppez une cible qui se trouve à moins de 9 mètres (6 cases) de ce vide et lui infligez des dégâts de froid. Un jet de Vigueur permet de réduire ces dégâts de moitié',
      ],
      level >= 10 && [
        '. Enemies who fail their saving throw are fatigued',
        '. Les créatures manquant leur jet de sauvegarde sont fatiguées',
      ],
      level >= 15 && [
        '. Moreover they are exhausted and stunned for 1 round',
        '. Elles sont de plus épuisées et étourdies pour 1 round',
      ],
    ),
  ),
  // Transcendental Bond
  5092: withValue(byOwnDomain(level), (level) =>
    inOne(
      [
        'Transcendental Bond - you may communicate with your allies as if using telepathic bond. Designating a creature is a standard action that requires a touch.',
        'Lien transcendantal - vous pouvez communiquer avec les alliés désignés comme si vous utilisiez le sort lien télépathique. Vous devez toucher la créature par une action simple pour la désigner comme alliée.',
      ],
      level >= 10 && [
        ' You may use this bond to cast a touch spell on a designated ally once per day.',
        ' Vous pouvez lancer un sort de contact sur un allié désigné une fois par jour.',
      ],
    ),
  ),
  // Soul Siphon
  5111: withValue(byOwnDomain(level), (healed) => [
    `Soul Siphon - whenever this ability gives a target a negative level, you heal ${healed} hp.`,
    `Siphon des âmes - à chaque fois que vous infligez un niveau négatif à une créature à l'aide de ce pouvoir, vous regagnez ${healed} pv.`,
  ]),
  // Whirlwind Lesson
  5137: (c, given, id) => {
    // Kept in a variable because it decides both whether students are allowed and how many.
    const loreLevel = byOwnDomain(level)(c, given, id);
    // One student until level 14, then as many as the level: 15 at level 15. The 1 is also
    // computed below level 7, where the sentence that uses it is left out.
    const students = loreLevel >= 15 ? loreLevel : 1;
    // One ending serves both languages, since the French "autre" and "personnage" take the same
    // plural letter as "character".
    const s = plural(students);
    // A negative Charisma modifier would give a negative duration, so -1 becomes 0 days. The
    // ability is looked up by its French key.
    const days = Math.max(0, c.modifier('charisme'));
    // Below level 7 just the first sentence remains. From there on the second names the students
    // and the days: level 16 with a modifier of 3 reads 16 characters and 3 days.
    return inOne(
      [
        'Whirlwind Lesson - you gain the benefits of a magical tome or manual after studying it once for 8 hours, instead of 48 hours over 6 days.',
        "Apprentissage en coup de vent - vous profitez des avantages d'un manuel ou d'un traité magique après une seule étude de 8 heures, au lieu de 48 heures sur 6 jours.",
      ],
      loreLevel >= 7 && [
        ` Moreover, you may allow ${students} character${s} to join in your study; all of you gain the full benefit of having read the book. The benefits to you are permanent, whereas your students gain the tome or manual's benefits for ${days} days.`,
        ` De plus, vous pouvez proposer à ${students} autre${s} personnage${s} de profiter de cette étude : vous profitez tous des avantages issus de la lecture du livre. Pour vous, les avantages tirés du livre sont permanents, pour vos élèves, ils ne durent que ${days} jours.`,
      ],
    );
  },
});
