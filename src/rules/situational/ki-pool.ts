import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { ownNumber } from '../tables/entries';
import { inOne, when } from './rows';
import { about, type Lines, situational } from './table';

/** What a monk can do with ki, and what is possible while some is left. */
const KI_POOL = 3617;

const zenArcher = 53;
const kiMystic = 61;

const owns = (power: number) => (c: Context) => c.owns(power);
const isOf = (archetype: number) => (c: Context) => findNivArch(c.record, archetype) > 0;
const reaches = (level: number) => (c: Context) => levelIn('monk', c.record) >= level;

type Use = readonly [isKnown: (c: Context) => boolean, english: string, french: string, placeInFrench?: number];

/** By the points that they cost. */
const uses: readonly Use[] = [
  [
    reaches(4),
    'additional attack (1), increased speed (1), dodge bonus (1)',
    "une attaque supplémentaire (1), augmentation de la VD (1), bonus d'esquive (1)",
  ],
  [isOf(zenArcher), 'increased bow range by 50 ft (1)', 'augmentation de la portée de votre arc de 15 m (1)'],
  [
    isOf(kiMystic),
    '+4 (insight) on ability or skill check (1)',
    '+4 (intuition) sur un test de caractéristique ou compétence (1)',
  ],
  [owns(6556), 'ki arrows (1)', 'flèches ki (1)', 5],
  [
    owns(6570),
    'increased shuriken or improvised weapon range by 20 ft (1)',
    "augmentation de la portée d'un shuriken ou d'une arme improvisée de 6 m (1)",
    4,
  ],
  [owns(3622), 'high jump (1)', 'sauts puissants (1)', 7],
  [owns(6574), 'iron limb defense (1)', 'défense des membres de fer (1)', 8],
  [owns(6575), 'adamantine monk (1)', "moine d'adamantium (1)", 9],
  [owns(7840), 'gliding steps (1)', 'glissade (1)', 6],
  [owns(7886), 'ki stand (1)', 'se relever avec le ki (1)'],
  [owns(6571), 'ki weapons (1+)', 'armes ki (1+)'],
  [owns(6565), 'ancient healing hand (2)', 'antique main qui guérit (2)'],
  [owns(3624), 'wholeness of body (2)', 'plénitude physique (2)'],
  [owns(6600), 'mystic insight (2)', 'intuition du mystique (2)', 15],
  [owns(6601), 'mystic visions (2)', 'visions du mystique (2)', 16],
  [owns(6603), 'mystic persistence (2+)', 'persévérance du mystique (2+)', 17],
  [owns(3626), 'abondant step (2)', 'pas chassé (2)', 14],
  [owns(6558), 'trick shot (1-3)', 'astuce de tir (1-3)'],
  [owns(3631), 'empty body (3)', "désertion de l'âme (3)"],
  [owns(6581), 'slow time (6)', 'ralentissement du temps (6)'],
  [owns(6596), 'touch of surrender (6)', 'toucher de la reddition (6)'],
  [owns(6566), 'raise dead (6+)', 'rappel à la vie (6+)'],
  [(c) => c.owns(6566) && reaches(15)(c), 'resurrection (8+)', 'résurrection (8+)'],
];

function usesOfKi(c: Context): Lines {
  const known = uses.filter(([isKnown]) => isKnown(c));
  const place = (use: Use) => use[3] ?? uses.indexOf(use) + 1;
  const inFrench = known.toSorted((a, b) => place(a) - place(b));
  return [known.map(([, english]) => english).join(', '), inFrench.map(([, , french]) => french).join(', ')];
}

const hasKi = (c: Context) => ownNumber(c, KI_POOL) > c.usesSpent(KI_POOL);

situational('txtCA', {
  // Deny Death
  7805: when(
    hasKi,
    about(
      'Stabilization',
      'when you fail your check, you do not lose 1 hit point. When you succeed, you can spend 1 ki point to heal 1d6 hit points. On a natural 20 that ki point heals 2d6 hit points.',
      'si vous ratez un test de Constitution pour vous stabiliser, vous ne perdez pas 1 point de vie. Si vous le réussissez, vous pouvez dépenser 1 point de ki pour regagner 1d6 points de vie. Sur un 20 naturel, ce point de ki vous rend 2d6 points de vie.',
    ),
  ),
});

situational('txtComb', {
  [KI_POOL]: (c) => inOne(['Ki pool use - ', 'Utilisation de la réserve de ki - '], usesOfKi(c)),
  // Gliding Steps
  7840: when(hasKi, [
    'Gliding Steps - leaving the first square of your move provokes no attack of opportunity; with 1 ki point, the whole move provokes none.',
    "Glissade - quitter la première case de votre déplacement ne provoque pas d'attaque d'opportunité ; avec 1 point de ki, tout le déplacement n'en provoque aucune.",
  ]),
  // Ki Stand
  7886: when(hasKi, [
    'Ki Stand - you can stand up as a swift action that provokes AO (no AO spending 1 ki point).',
    "Se relever avec le ki - vous pouvez vous relever par une action rapide qui provoque des AO (pas d'AO en utilisant un point ki).",
  ]),
});
