/** Bonuses that grow with the ranks in the skill, and those that half the level gives to a craft or profession. */

import { type Skill, skillIds, skills } from '../../model/tables/skills-list';
import { isPouIn } from '../../text/id-lists';
import { half } from '../levels/by-level';
import { ranksIn } from '../skills/ranks';
import { bonus } from '../tables/bonuses';
import { amount } from '../tables/entries';
import type { NumberRule } from './shared-rows';

type KindOfSkill<Kind extends string> = Extract<Skill, `${Kind}_${string}`>;

function skillsOf<Kind extends string>(kind: Kind): KindOfSkill<Kind>[] {
  return skills.filter((skill): skill is KindOfSkill<Kind> => skill.startsWith(`${kind}_`));
}

export const crafts = skillsOf('artisanat');
export const knowledge = skillsOf('connaissances');
export const professions = skillsOf('profession');
export const performances = skillsOf('representation');

/** More from ten ranks on. */
const byRanks =
  (skill: Skill, below: number, fromTen: number): NumberRule =>
  (c) =>
    ranksIn(c, skill) >= 10 ? fromTen : below;

// Skill Focus and Heart of the Fields have a power for each skill, in the order of the skills; the soothsayer's came later.

const SOOTHSAYER = 'profession_devin';

for (const [place, skill] of skills.filter((skill) => skill !== SOOTHSAYER).entries()) {
  bonus(skill, { [156 + place]: byRanks(skill, 3, 6) }); // Skill Focus: 156 to 249
}
bonus(SOOTHSAYER, { 2504: byRanks(SOOTHSAYER, 3, 6) }); // Skill Focus [Profession (soothsayer)]

const halfLevel: NumberRule = (c) => half(c.level);

for (const [place, skill] of [...crafts, ...professions].filter((skill) => skill !== SOOTHSAYER).entries()) {
  bonus(skill, { [983 + place]: halfLevel }); // Heart of the Fields: 983 to 1035
}
bonus(SOOTHSAYER, { 2505: halfLevel }); // Heart of the Fields [Profession (soothsayer)]
bonus('survie_rac', { 136: halfLevel }); // Heart of the Wilderness

// Feats for two skills

const pairs: Readonly<Record<number, readonly [Skill, Skill]>> = {
  1307: ['art_de_la_magie', 'utilisation_dobjets_magiques'], // Magical Aptitude
  1314: ['premiers_secours', 'survie'], // Self-Sufficient
  1315: ['escalade', 'natation'], // Athletic
  1354: ['discretion', 'evasion'], // Stealthy
  1355: ['escamotage', 'sabotage'], // Deft Hands
  1388: ['bluff', 'deguisement'], // Deceitful
  1393: ['dressage', 'equitation'], // Animal Affinity
  1469: ['diplomatie', 'intimidation'], // Persuasive
  1509: ['perception', 'psychologie'], // Alertness
  1515: ['acrobaties', 'vol'], // Acrobatic
  7858: ['art_de_la_magie', 'psychologie'], // Oracular Intuition
};

for (const [feat, pair] of Object.entries(pairs)) {
  for (const skill of pair) bonus(skill, { [feat]: byRanks(skill, 2, 4) });
}

for (const skill of ['diplomatie', 'representation_declamation'] as const) {
  bonus(skill, { 7895: byRanks(skill, 1, 3) }); // Voice of the Sibyl
}

for (const skill of [...knowledge, ...professions]) bonus(skill, { 5441: 2 }); // Breadth of Experience
for (const skill of performances) bonus(skill, { 7579: 1 }); // Noble Scion [Arts]

// Feats for skills of the player's choice

for (const skill of [...crafts, ...professions, ...performances]) {
  const prodigy = byRanks(skill, 2, 4);
  bonus(skill, {
    4434: (c, given, id) => (isPouIn(c.character?.prodigeSkills, skillIds[skill]) ? prodigy(c, given, id) : 0), // Prodigy
  });
}

for (const skill of knowledge) {
  const scholar = byRanks(skill, 2, 4);
  bonus(skill, {
    // Scholar
    7549: (c, given, id) => (isPouIn(c.optionText('erudit'), skillIds[skill]) ? scholar(c, given, id) : amount(given)),
    7580: (c, given) => amount(given) + (ranksIn(c, skill) > 0 ? 1 : 0), // Noble Scion [Lore]
  });
}
