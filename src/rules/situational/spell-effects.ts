/** Spells in effect. What they do depends on what was entered: a caster level, a choice, or both as in "7/2". */

import { powerIds } from '../../model/ids/powers';
import { type Bilingual, plural } from '../../text/language';
import { measureText } from '../../text/units';
import { shapeSpells } from '../forms/shape-spells';
import { half } from '../levels/by-level';
import { each } from '../tables/bonuses';
import { part } from '../tables/entries';
import { entered, isEntered, when, withValue } from './rows';
import { about, nothing, situational, together } from './table';

/** The texts of choices by their numbers. */
const byChoice = (texts: Readonly<Record<number, Bilingual>>) =>
  withValue(entered, (choice) => texts[choice] ?? nothing);

/** Alignments as they are entered. */
const alignments: readonly Bilingual[] = [
  ['chaotic', 'chaotiques'],
  ['lawful', 'loyales'],
  ['good', 'bonnes'],
  ['evil', 'maléfiques'],
];

/** From the second Undead Anatomy on. */
const withstoodByUndead = (bonus: string) =>
  together(
    about('Mind-affecting effects', bonus),
    about('Diseases', bonus),
    about('Poison', bonus),
    about('Sleep effects', bonus),
    about('Stunning effects', bonus),
  );

// A choice without a text in this section yields nothing. The panacea therefore splits its choices
// over two sections: 0, 7 and 9 are told here, 1, 2 and 3 with combat. Since a missing entry
// counts as 0, a panacea without one shows the text of choice 0.
situational('txtJS', {
  // Polypurpose Panacea
  1182: byChoice({
    0: [
      'Polypurpose Panacea - do not feel minor aches and pains, such as from arthritis, a cold, or a hangover &#8658; +2 (resistance) against pain-related spells',
      'Panacée universelle - vous ne ressentez pas les douleurs mineures comme l&rsquo;arthrose, un rhume ou la gueule de bois &#8658; +2 (résistance) contre les sorts liés à la douleur',
    ],
    7: [
      'Polypurpose Panacea - completely sober, negating any penalties to your actions for being drunk',
      'Panacée universelle - vous êtes complètement sobre, ce qui annule tous les malus liés à l&rsquo;ivresse',
    ],
    9: [
      'Polypurpose Panacea - +5 (resistance)  against sleep-related spells',
      'Panacée universelle - +5 (résistance) contre les sorts liés au sommeil',
    ],
  }),
  // Corruption Resistance
  5797: (_, given) => {
    // The first part of the entry is the caster level. The reduction moves in steps of 5 and is
    // held between 5 and 15: level 6 gives 5, level 7 gives 10, level 11 gives 15, and level 20 is
    // still at 15.
    const reduction = 5 * Math.min(3, Math.max(1, Math.floor((part(given, 1) + 1) / 4)));
    // The second part is an index into `alignments`, counted from 0, so "7/2" means good creatures
    // and a reduction of 10. The order of that list is thus part of what players have entered and
    // must not change. A number outside it gives no text.
    const harmed = alignments[part(given, 2)];
    if (!harmed) return nothing;
    return [
      `Corruption Resistance - you take ${reduction} less points of damage from effects that specifically harm ${harmed[0]} creatures`,
      `Résistance à la corruption - vous subissez ${reduction} dégâts de moins de la part des effets qui blessent spécifiquement les créatures ${harmed[1]}`,
    ];
  },
  // From here on the bonuses depend on which version of the spell is in effect and not on the
  // entry, so these rules take no parameters.
  7401: () => about('Mind-affecting effects', '+2 (resistance)'), // Vermin Shape I
  7402: () => about('Mind-affecting effects', '+4'), // Vermin Shape II
  // The later versions protect against the same five things as this one and differ in the figure
  // alone, which is why the list is shared and the bonus passed in.
  7907: () => withstoodByUndead('+4'), // Undead Anatomy II
  ...each([7908, 7909], () => withstoodByUndead('+8')), // Undead Anatomy III, IV
});

// The resistance is 12 plus the caster level entered: level 5 gives 17. The last sentence covers
// healing that resistance does not stop, so it has no figure to work out.
situational('txtCA', {
  // Fester
  5774: withValue(entered, (casterLevel) => [
    `Fester - you gain a SR ${12 + casterLevel} against effects that restore hit points or grant temporary hit points. What heals you in spite of spell resistance, such as fast healing, regeneration and some spells, heals half as much.`,
    `Purulence - vous bénéficiez d'une RM de ${12 + casterLevel} contre les effets qui rendent des points de vie ou en accordent temporairement. Ce qui vous soigne malgré la résistance à la magie, comme la guérison accélérée, la régénération et certains sorts, vous soigne moitié moins.`,
  ]),
});

/** What an aura of acid, cold, electricity or fire does to whoever it touches. */
function elementalAura(rounds: number, energy: number): Bilingual {
  // The number of rounds and its plural matter to the acid aura alone; the other three have a
  // fixed effect. The place of each text in the list below is the number entered for the energy: 0
  // acid, 1 cold, 2 electricity, 3 fire.
  const s = plural(rounds);
  const auras: readonly Bilingual[] = [
    [
      `Elemental Aura (acid) - creatures affected by your aura take 1 point of ongoing acid damage per round for ${rounds} round${s}, and are sickened for the duration of the ongoing acid damage.`,
      `Aura élémentaire (acide) - les créatures affectées par l'aura subissent 1 point de dégâts d'acide par round en continu pendant ${rounds} round${s} et sont fiévreuses tant que l'acide leur cause des dégâts.`,
    ],
    [
      'Elemental Aura (cold) - creatures affected by your aura are fatigued; it does no more to those who are fatigued already.',
      "Aura élémentaire (froid) - les créatures affectées par l'aura sont fatiguées ; elle ne fait rien de plus à celles qui le sont déjà.",
    ],
    [
      'Elemental Aura (electricity) - creatures affected by your aura are staggered for 1 round.',
      "Aura élémentaire (électricité) - les créatures affectées par l'aura sont chancelantes pendant 1 round.",
    ],
    [
      'Elemental Aura (fire) - creatures affected by your aura catch on fire.',
      "Aura élémentaire (feu) - les créatures affectées par l'aura prennent feu.",
    ],
  ];
  // Numbers above 3 are taken as fire, so that the index does not run past the end and a text is
  // still returned.
  return auras[Math.min(energy, 3)];
}

/** A spell that hurts whoever strikes its subject in melee. */
const strikingBack = (spell: Bilingual, damage: Bilingual) =>
  withValue(entered, (casterLevel) => {
    // The caster level is added to the die up to 15: level 9 gives 1d6+9, level 20 gives 1d6+15.
    // The string is built once so that both languages show the same damage.
    const dice = `1d6+${Math.min(15, casterLevel)}`;
    return [
      `${spell[0]} - whoever hits you in melee without reach takes ${dice} ${damage[0]} damage`,
      `${spell[1]} - qui vous touche au corps à corps sans allonge subit ${dice} dégâts ${damage[1]}`,
    ];
  });

// Shield Other has a text for both answers, one for the target and one for the caster, so it uses
// `withValue` on a yes or no; `when` would leave the caster without a text. An absent entry counts
// as the target. Bestow Curse does use `when`, because its other choices have nothing to tell
// here. Elemental Aura takes a third of the caster level, rounded down, as rounds: "7/0" is acid
// for 2 rounds. Cloak of Winds pushes 5 feet or 1.5 metres per level, so level 7 gives 35 feet and
// 10.5 m, and the French figure can have a fraction to write out.
situational('txtComb', {
  5651: strikingBack(['Thorn Body', 'Corps épineux'], ['piercing', 'perforants']), // Thorn Body
  7397: strikingBack(['Shield of the Dawnflower', "Bouclier de la Fleur de l'Aube"], ['fire', 'de feu']), // Shield of the Dawnflower
  // Vampiric Shadow Shield
  7923: strikingBack(
    ['Vampiric Shadow Shield', "Bouclier d'ombre vampirique"],
    ['negative energy', "d'énergie négative"],
  ),
  // Polypurpose Panacea
  1182: byChoice({
    1: [
      'Polypurpose Panacea - +1 (competence) on a single attack roll, saving throw, or skill check',
      'Panacée universelle - +1 (compétence) sur un unique jet d&rsquo;attaque, de sauvegarde ou un test de compétence',
    ],
    2: [
      'Polypurpose Panacea - you have pleasant hallucinations such as wandering lights, music, playful surreal animals, and so on &#8658; you can tell these are not real, but they are distracting',
      'Panacée universelle - vous avez d&rsquo;agréables hallucinations, voyez des lumières dansantes, entendez de la musique, contemplez des animaux surnaturels qui jouent, etc. &#8658; vous savez que ces choses ne sont pas réelles mais elles vous distraient',
    ],
    3: ['Polypurpose Panacea - you feel comfortably intoxicated', 'Panacée universelle - vous êtes agréablement ivre'],
  }),
  // Bestow Curse
  2918: when(isEntered(7), [
    'Bestow Curse - each turn, you have a 50% chance to act normally. Otherwise, you take no action',
    'Malédiction - 50% de chances de pouvoir agir normalement. Sinon, vous ne faites rien',
  ]),
  // Shield Other, for the target and for the caster
  3081: withValue(isEntered(0), (isTarget) =>
    isTarget
      ? [
          'Shield Other - you take only half damage from all wounds and attacks (including those dealt by special abilities) that deal hit point damage',
          "Protection d'autrui - les attaques et sorts (ou pouvoirs, etc.) vous infligent deux fois moins de dégâts",
        ]
      : [
          'Shield Other - you take half damage from all wounds and attacks (including those dealt by special abilities) that deal hit point damage which are inflicted to the warded creature',
          "Protection d'autrui - vous subissez la moitié des dégâts des attaques et des sorts (ou pouvoirs, etc.) infligés à la cible du sort",
        ],
  ),
  // Elemental Aura
  5627: (_, given) => elementalAura(Math.floor(part(given, 1) / 3), part(given, 2)),
  // Oracle's Burden
  5685: byChoice({
    0: [
      "Oracle's Burden - you cannot see anything beyond 30 feet",
      "Fardeau de l'oracle - vous ne voyez rien au-delà de 9 m",
    ],
    2: [
      "Oracle's Burden - taking a stored item out of your gear is a standard action unless it would take longer. An item that you drop lands 10 feet away in a random direction.",
      "Fardeau de l'oracle - sortir un objet rangé dans vos affaires demande une action simple, à moins que cela ne prenne plus longtemps. Un objet que vous lâchez tombe à 3 mètres (2 cases) dans une direction aléatoire.",
    ],
    4: [
      "Oracle's Burden - whenever you are in combat, you can only speak and understand the selected language",
      "Fardeau de l'oracle - vous ne pouvez parler qu'une langue en combat",
    ],
  }),
  // Cloak of Winds
  5740: withValue(entered, (casterLevel) => [
    `Cloak of Winds - Tiny or smaller creatures must succeed at a Fortitude save to successfully touch or attack you in melee. Failure knocks the attacker prone and pushes it ${5 * casterLevel} feet away from you. It can pass through the squares of other creatures without affecting them or provoking attacks of opportunity. It takes 3d6 points of nonlethal damage, and 1d6 more if it strikes a solid object.`,
    `Manteau de vent - les créatures de taille TP ou moins doivent réussir un jet de Vigueur pour vous toucher ou vous attaquer au corps à corps. En cas d'échec, l'attaquant tombe à terre et les vents le repoussent à ${measureText(1.5 * casterLevel, 'francais')} m de vous. Il peut traverser les cases d'autres créatures sans les affecter ni provoquer d'attaque d'opportunité. Il subit 3d6 points de dégâts non-létaux, et 1d6 de plus s'il heurte un objet solide.`,
  ]),
  // Divine Vessel
  5778: (_, given) => {
    // Reads the second part of the entry in the same order as Corruption Resistance does, so "7/3"
    // stands for evil. The caster level before it has no influence on this text. An index without
    // an alignment ends in `nothing` before the pair is used.
    const alignment = alignments[part(given, 2)];
    if (!alignment) return nothing;
    return [
      `Divine Vessel - your natural weapons and any weapons you wield are considered ${alignment[0]}-aligned for the purpose of overcoming damage resistance.`,
      `Réceptacle divin - vos armes et armes naturelles sont considérées comme ${alignment[1]} quand il s'agit de vaincre la résistance aux dégâts.`,
    ];
  },
});

/**
 * The spells come from the table of shape spells, so one added there gets the Disguise bonus
 * without a change here. The other ways of changing shape are not taken from that table and have
 * to be listed one by one.
 */
const shapeChangers = [
  ...Object.values(shapeSpells).flat(),
  powerIds.wildShape,
  powerIds.changeShape,
  powerIds.polymorph,
  powerIds.greaterPolymorph,
  powerIds.shapechange,
];

/**
 * Built once and returned by every rule for a change of shape, since neither the creature nor the
 * entry alters it. As all of them share this one value, it must not be modified.
 */
const disguised = about(
  'Disguise',
  '+10 to pass for what you have turned into',
  '+10 pour passer pour ce que vous êtes devenu',
);

// The entry is the caster level for both spells below, used differently. Find Traps gives half of
// it as the bonus, so level 10 reads +5. Glibness has a fixed +20, and the level raises the DC for
// seeing through the lies instead: level 9 makes it 24.
situational('txtComp', {
  ...each(shapeChangers, () => disguised),
  // Find Traps
  3078: withValue(entered, (casterLevel) =>
    about(
      'Perception',
      `+${half(casterLevel)} to find traps (automatic check to notice traps within 10 feet of you)`,
      `+${half(casterLevel)} pour trouver des pièges (test automatique à moins de 3 m)`,
    ),
  ),
  // Glibness
  3141: withValue(entered, (casterLevel) => [
    `Bluff - +20 to convince another of the truth of your words, caster level check DC ${15 + casterLevel} detect your lies with a spell`,
    `Bluff - +20 pour convaincre autrui de la véracité de vos propos, jet de NLS DD ${15 + casterLevel} pour percer à jour un de vos mensonges avec un sort de divination`,
  ]),
});
