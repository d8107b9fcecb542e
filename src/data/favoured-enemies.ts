interface EnemyKind {
  /** The power of the first step; the later ones follow in runs. */
  power: number;
  label: string;
  /** What a ranger can adapt from this kind: a character keeps the number of its place, from 1. */
  adaptations?: readonly string[];
}

const darkvision = 'darkvision 60 ft.';
const fortitude = 'Great Fortitude';
const will = 'Iron Will';
const reflexes = 'Lightning Reflexes';
const lowLight = 'low-light vision';
const armour = 'natural armor +2';
const stealth = 'Skill Focus (Stealth)';
const familiarity = 'weapon familiarity';
const resistances = (n: number) => ['cold', 'electricity', 'fire'].map((energy) => `${energy} resistance ${n}`);

/** The kinds of favoured enemy, in the order in which they are offered. */
export const favouredEnemies: readonly EnemyKind[] = [
  { power: 3771, label: 'Aberration', adaptations: ['amphibious', darkvision, will, armour] },
  {
    power: 3772,
    label: 'Animal',
    adaptations: ['climb 15 ft.', darkvision, fortitude, reflexes, lowLight, armour, 'swim 15 ft.'],
  },
  { power: 3773, label: 'Construct', adaptations: [darkvision, fortitude, reflexes, lowLight] },
  { power: 3774, label: 'Magical beast', adaptations: [darkvision, fortitude, lowLight, armour] },
  { power: 3775, label: 'Dragon', adaptations: [darkvision, fortitude, will, reflexes, lowLight, 'Lunge'] },
  { power: 3776, label: 'Fey', adaptations: [will, reflexes, lowLight] },
  { power: 3777, label: 'Undead', adaptations: [darkvision, fortitude, will, armour, stealth] },
  {
    power: 4470,
    label: 'Ooze',
    adaptations: [
      ...['acid resistance 10', fortitude, will, 'Skill Focus (Climb)'],
      ...['Skill Focus (Escape Artist)', 'Skill Focus (Perception)'],
    ],
  },
  { power: 3778, label: 'Plant', adaptations: [lowLight, fortitude, will] },
  { power: 3779, label: 'Vermin', adaptations: ['climb 15 ft.', darkvision, fortitude, will, 'swim 15 ft.'] },
  {
    power: 3780,
    label: 'Outsider (air)',
    adaptations: [darkvision, ...resistances(5), 'acid resistance 5', fortitude, will, reflexes],
  },
  { power: 3781, label: 'Outsider (good)' },
  { power: 3782, label: 'Outsider (water)' },
  { power: 3783, label: 'Outsider (chaos)' },
  { power: 3784, label: 'Outsider (fire)' },
  { power: 3785, label: 'Outsider (lawful)' },
  { power: 3786, label: 'Outsider (native)' },
  { power: 3787, label: 'Outsider (evil)' },
  { power: 3788, label: 'Outsider (earth)' },
  { power: 3789, label: 'Monstrous humanoid', adaptations: [darkvision, reflexes, lowLight, armour] },
  { power: 3790, label: 'Humanoid (aquatic)', adaptations: [lowLight, armour, darkvision, 'swim 15 ft.'] },
  {
    power: 3791,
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
    label: 'Humanoid (gnome)',
    adaptations: [
      ...['defensive training', 'gnome magic', 'hatred', 'illusion resistance', 'keen senses', lowLight],
      ...['obsessive', familiarity],
    ],
  },
  {
    power: 3794,
    label: 'Humanoid (halfling)',
    adaptations: ['fearless', 'halfling luck', 'keen senses', 'sure-footed', familiarity],
  },
  { power: 3795, label: 'Humanoid (human)', adaptations: [fortitude, will, reflexes, 'Skill Focus'] },
  {
    power: 3796,
    label: 'Humanoid (dwarf)',
    adaptations: [
      ...[darkvision, 'defensive training', 'greed', 'hatred', 'hardy', 'slow and steady', 'stability'],
      ...['stonecunning', familiarity],
    ],
  },
  {
    power: 3797,
    label: 'Humanoid (giant)',
    adaptations: [lowLight, 'Lunge', armour, ...resistances(10), 'Throw Anything'],
  },
  {
    power: 3798,
    label: 'Humanoid (orc)',
    adaptations: [darkvision, 'ferocity', 'intimidating', 'orc blood', familiarity],
  },
  { power: 3799, label: 'Humanoid (goblinoid)', adaptations: [darkvision, 'goblin fast', stealth, armour] },
  {
    power: 3800,
    label: 'Humanoid (reptilian)',
    adaptations: [
      ...[darkvision, 'kobold fast', 'lizardfolk hold breath', armour],
      ...['Skill Focus (Acrobatics)', 'Skill Focus (Perception)', stealth],
    ],
  },
];
