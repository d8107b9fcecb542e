/**
 * Lists the kinds of creature that a ranger can choose as a favoured enemy, each with the power it
 * grants, its type for the attack roller and the traits that can be adapted from it. The order of
 * the list is not that of the powers: 4470 stands between 3777 and 3778, so a power cannot be
 * worked out from a place. Adaptations are known by their place within a kind, so a new one goes
 * at the end; put in the middle, it would shift the numbers that characters already keep. Kinds
 * without adaptations, such as most outsiders, leave the field out.
 */
interface EnemyKind {
  /** The power of the first step; the later ones follow in runs. */
  power: number;
  /**
   * Brackets tell apart the kinds that share a broad type, such as the outsiders and the
   * humanoids.
   */
  label: string;
  /** The type of creature that the attack roller knows it as; it has none for a few. */
  type?: number;
  /** What a ranger can adapt from this kind: a character keeps the number of its place, from 1. */
  adaptations?: readonly string[];
}

/**
 * The wording is shared, but the number is not: this is adaptation 2 of an aberration and 1 of a
 * construct. Rewording it changes each kind that uses it and leaves kept numbers valid.
 */
const darkvision = 'darkvision 60 ft.';
const fortitude = 'Great Fortitude';
const will = 'Iron Will';
const reflexes = 'Lightning Reflexes';
/**
 * It may follow or precede darkvision, as each kind has its own order: first for an aquatic
 * humanoid, fourth for a construct.
 */
const lowLight = 'low-light vision';
const armour = 'natural armor +2';
/**
 * Names its skill, unlike the bare 'Skill Focus' of elves and humans.
 */
const stealth = 'Skill Focus (Stealth)';
/**
 * Names no people, so elves, gnomes, halflings, orcs and dwarves can share it.
 */
const familiarity = 'weapon familiarity';
/**
 * Gives three texts, which must be spread into the list and take three places there. For 'Outsider
 * (air)', darkvision is 1, cold, electricity and fire resistance 5 are 2 to 4, and acid resistance
 * is 5. For giants the same three, at 10, are 4 to 6, which leaves 'Throw Anything' at 7.
 * Reordering the energies would change what a kept number means.
 */
const resistances = (n: number) => ['cold', 'electricity', 'fire'].map((energy) => `${energy} resistance ${n}`);

/** The kinds of favoured enemy, in the order in which they are offered. */
export const favouredEnemies: readonly EnemyKind[] = [
  { power: 3771, type: 1, label: 'Aberration', adaptations: ['amphibious', darkvision, will, armour] },
  {
    power: 3772,
    type: 2,
    label: 'Animal',
    adaptations: ['climb 15 ft.', darkvision, fortitude, reflexes, lowLight, armour, 'swim 15 ft.'],
  },
  { power: 3773, type: 3, label: 'Construct', adaptations: [darkvision, fortitude, reflexes, lowLight] },
  { power: 3774, type: 6, label: 'Magical beast', adaptations: [darkvision, fortitude, lowLight, armour] },
  { power: 3775, type: 4, label: 'Dragon', adaptations: [darkvision, fortitude, will, reflexes, lowLight, 'Lunge'] },
  { power: 3776, type: 5, label: 'Fey', adaptations: [will, reflexes, lowLight] },
  { power: 3777, type: 10, label: 'Undead', adaptations: [darkvision, fortitude, will, armour, stealth] },
  {
    power: 4470,
    type: 8,
    label: 'Ooze',
    adaptations: [
      ...['acid resistance 10', fortitude, will, 'Skill Focus (Climb)'],
      ...['Skill Focus (Escape Artist)', 'Skill Focus (Perception)'],
    ],
  },
  { power: 3778, type: 9, label: 'Plant', adaptations: [lowLight, fortitude, will] },
  { power: 3779, type: 11, label: 'Vermin', adaptations: ['climb 15 ft.', darkvision, fortitude, will, 'swim 15 ft.'] },
  {
    power: 3780,
    type: 15,
    label: 'Outsider (air)',
    adaptations: [darkvision, ...resistances(5), 'acid resistance 5', fortitude, will, reflexes],
  },
  { power: 3781, type: 20, label: 'Outsider (good)' },
  { power: 3782, type: 27, label: 'Outsider (water)' },
  { power: 3783, type: 21, label: 'Outsider (chaos)' },
  { power: 3784, type: 50, label: 'Outsider (fire)' },
  { power: 3785, type: 38, label: 'Outsider (lawful)' },
  { power: 3786, label: 'Outsider (native)' },
  { power: 3787, type: 39, label: 'Outsider (evil)' },
  { power: 3788, type: 49, label: 'Outsider (earth)' },
  { power: 3789, type: 7, label: 'Monstrous humanoid', adaptations: [darkvision, reflexes, lowLight, armour] },
  { power: 3790, label: 'Humanoid (aquatic)', adaptations: [lowLight, armour, darkvision, 'swim 15 ft.'] },
  {
    power: 3791,
    type: 28,
    label: 'Humanoid (elf)',
    adaptations: [
      ...['elf blood', lowLight, 'elven immunities', 'elven magic', 'keen senses', 'Skill Focus', familiarity],
    ],
  },
  {
    power: 3792,
    label: 'Humanoid (gnoll)',
    adaptations: [darkvision, 'Exotic Weapon Proficiency (dire flail)', armour],
  },
  {
    power: 3793,
    type: 30,
    label: 'Humanoid (gnome)',
    adaptations: [
      ...['defensive training', 'gnome magic', 'hatred', 'illusion resistance', 'keen senses', lowLight],
      ...['obsessive', familiarity],
    ],
  },
  {
    power: 3794,
    type: 32,
    label: 'Humanoid (halfling)',
    adaptations: ['fearless', 'halfling luck', 'keen senses', 'sure-footed', familiarity],
  },
  { power: 3795, type: 35, label: 'Humanoid (human)', adaptations: [fortitude, will, reflexes, 'Skill Focus'] },
  {
    power: 3796,
    type: 40,
    label: 'Humanoid (dwarf)',
    adaptations: [
      ...[darkvision, 'defensive training', 'greed', 'hatred', 'hardy', 'slow and steady', 'stability'],
      ...['stonecunning', familiarity],
    ],
  },
  {
    power: 3797,
    type: 29,
    label: 'Humanoid (giant)',
    adaptations: [lowLight, 'Lunge', armour, ...resistances(10), 'Throw Anything'],
  },
  {
    power: 3798,
    type: 43,
    label: 'Humanoid (orc)',
    adaptations: [darkvision, 'ferocity', 'intimidating', 'orc blood', familiarity],
  },
  { power: 3799, type: 31, label: 'Humanoid (goblinoid)', adaptations: [darkvision, 'goblin fast', stealth, armour] },
  {
    power: 3800,
    type: 47,
    label: 'Humanoid (reptilian)',
    adaptations: [
      ...[darkvision, 'kobold fast', 'lizardfolk hold breath', armour],
      ...['Skill Focus (Acrobatics)', 'Skill Focus (Perception)', stealth],
    ],
  },
];
