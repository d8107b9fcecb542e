/** Clerics and the powers of domains. */

import { powerIds } from '../../model/ids/powers';
import { Dieux } from '../../store/origins';
import { type Bilingual, plural } from '../../text/language';
import type { Context } from '../context';
import { level } from '../tables/growth';
import { byDomain, entered, withValue } from './rows';
import { about, nothing, situational } from './table';

/**
 * Gives the texts for clerics and for some domain powers, section by section, through calls that
 * take effect when the module is imported. Domain powers draw their number from a formula bound to
 * one domain, while the others read an entered value, an ability modifier or the character's
 * alignment. Spell restrictions are the one longer path: the letters of two alignments are
 * gathered, matched against a table of opposites and joined into one sentence.
 */
const SUN_DOMAIN = 30;
const CAVES_DOMAIN = 163;

const sun = byDomain(SUN_DOMAIN);
/**
 * Used in two sections under the same id, so that Initiative and Stealth tell the same underground
 * bonus.
 */
const caves = byDomain(CAVES_DOMAIN);

// The minus sign belongs to the text, so the penalty has to be entered as a positive number: 2
// reads "-2".
situational('txtJS', {
  6305: withValue(entered, (penalty) => about('Fear effects', `-${penalty}`)), // Fearful Touch
});

situational('txtComb', {
  // Gentle Rest
  3756: (c) => {
    const rounds = c.modifier('sagesse');
    return [
      `Gentle Rest - a staggered living creature falls asleep for 1 round instead, undead are staggered for ${rounds} rd`,
      `Engourdissement - une créature déjà chancelante devient endormie, un mort-vivant devient chancelant pendant ${rounds} rd`,
    ];
  },
  // Sun's Blessing
  3762: withValue(sun(level), (damage) => [
    `Sun's Blessing - +${damage} damage when you channel positive energy to harm undead creatures, undead do not add their channel resistance to their saves when you channel positive energy`,
    `Bénédiction solaire - +${damage} point${plural(damage)} de dégâts lors des canalisations visant à blesser des morts-vivants, les morts-vivants qui tentent de résister à vos canalisations d&rsquo;énergie positive ne peuvent pas ajouter leur résistance à la canalisation comme bonus à leurs jets de sauvegarde`,
  ]),
  // Tunnel Runner
  6256: withValue(caves(level), (bonus) => [
    `Initiative - +${bonus} (insight) while underground`,
    `Initiative - +${bonus} (intuition) sous terre`,
  ]),
});

situational('txtComp', {
  // Tunnel Runner
  6256: withValue(caves(level), (bonus) =>
    about('Stealth', `+${bonus} (insight) while underground`, `+${bonus} (intuition) sous terre`),
  ),
});

/** Each end of an alignment forbids the opposite spells; law counts before chaos, and good before evil. */
const opposites: readonly (readonly (readonly [end: string, ...descriptor: Bilingual])[])[] = [
  [
    ['L', ' [Chaos]', ' du [Chaos]'],
    ['C', ' [Law]', ' de la [Loi]'],
  ],
  [
    ['G', ' [Evil]', ' du [Mal]'],
    ['E', ' [Good]', ' du [Bien]'],
  ],
];

/** The cleric's own alignment and the deity's both count. */
function alignedSpells({ record }: Context): Bilingual {
  // Joins the letters of both alignments into one string, to which an unknown deity adds nothing.
  // A cleric with "N" and a deity with "LG" give "NLG".
  const alignments = record.alignement + (Dieux.getById(record.dieu)?.AL ?? '');
  // Takes at most one descriptor from each axis, the first end whose letter occurs. "LN" with "CG"
  // has both L and C, but L is listed first, so the result is [Chaos] and then [Evil]. The
  // descriptors begin with a space, which is why the joining words below have none after them.
  const forbidden = opposites
    .map((ends) => ends.find(([end]) => alignments.includes(end)))
    .filter((descriptor) => descriptor !== undefined);
  // Without this exit, a neutral cleric of a neutral deity would read "you can't cast spells", a
  // ban on everything.
  if (forbidden.length === 0) return nothing;
  return [
    `Aligned Spells - you can't cast${forbidden.map(([, english]) => english).join(' and')} spells`,
    `Sorts alignés - vous ne pouvez pas lancer des sorts${forbidden.map(([, , french]) => french).join(' et')}`,
  ];
}

situational('txtSorts', {
  3687: alignedSpells, // Aligned Spells
  // Spontaneous Casting
  3688: (c) => {
    // Only channelling negative energy is tested, so a cleric without that power gets the cure
    // wording, whether or not another channelling power is owned.
    const [spells, frenchSpells] = c.owns(powerIds.channelNegativeEnergy)
      ? ['inflict', 'blessures']
      : ['cure', 'soins'];
    return [
      `Spontaneous Casting - you can &ldquo;lose&rdquo; any prepared spell that is not an orison or domain spell in order to cast any ${spells} spell of the same spell level or lower.`,
      `Incantation spontanée - vous pouvez sacrifier n'importe quel sort préparé (à l'exception des oraisons et des sorts de domaine) pour pouvoir lancer un sort de ${frenchSpells} de niveau égal ou inférieur.`,
    ];
  },
});
