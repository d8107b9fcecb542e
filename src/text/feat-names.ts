/**
 * Merges what was taken several times in a line of names: "Weapon Focus [longsword], Weapon Focus [dagger]"
 * becomes "Weapon Focus [longsword, dagger]".
 */

/** Feats that are merged; a name that ends in "(" has its parameter in parentheses, the others in brackets. */
const FEATS = [
  'Weapon Focus',
  'Arme de pr&eacute;dilection',
  'Alignment Channel',
  'Canalisation align&eacute;e',
  'Elemental Channel',
  'Canalisation &eacute;l&eacute;mentaire',
  'Skill Focus',
  'Talent',
  'Martial Weapon Proficiency',
  "Maniement d'une arme de guerre",
  'Exotic Weapon Proficiency',
  "Maniement d'une arme exotique",
  'Greater Weapon Focus',
  'Arme de pr&eacute;dilection sup&eacute;rieure',
  'Weapon Specialization',
  'Sp&eacute;cialisation martiale',
  'Greater Weapon Specialization',
  'Sp&eacute;cialisation martiale sup&eacute;rieure',
  'Improved Critical',
  'Science du critique',
  'Spell Focus',
  '&Eacute;cole renforc&eacute;e',
  'Greater Spell Focus',
  '&Eacute;cole sup&eacute;rieure',
  'Elemental Focus',
  '&Eacute;l&eacute;ment renforc&eacute;',
  'Greater Elemental Focus',
  '&Eacute;l&eacute;ment sup&eacute;rieur',
  'Master Craftsman',
  'Ma&icirc;tre artisan',
  'Ability Focus (',
  'Attaque sp&eacute;ciale renforc&eacute;e (',
  'Improved Natural Attack (',
  'Arme naturelle sup&eacute;rieure (',
  'Empower Spell-Like Ability (',
  'Extension de pouvoir magique (',
  'Quicken Spell-Like Ability (',
  'Pouvoir magique rapide (',
  'Extra Mercy',
  'Gr&acirc;ce suppl&eacute;mentaire',
  'Ma&icirc;trise du tir &agrave; bout portant',
  'Point-Blank Master',
  'Protection contre un ennemi jur&eacute;',
  'Favored Defense',
  'Sp&eacute;cialisation au bouclier (',
  'Shield Specialization (',
  'Sp&eacute;cialisation sup&eacute;rieur au bouclier (',
  'Greater Shield Specialization (',
  'Empathie sauvage sup&eacute;rieure (',
  'Greater Wild Empathy (',
];

/**
 * The parameter of these feats is itself a skill that can have a parameter, so the merged text is
 * merged once more by skill.
 */
const FEATS_OF_SKILLS = ['Skill Focus', 'Talent'];

/**
 * Written in lower case because factDons lowers the parameters before they are compared with these
 * names; a capitalized "Perform (" is not found.
 */
const SKILLS = [
  'perform (',
  'repr&eacute;sentation (',
  'profession (',
  'craft (',
  'artisanat (',
  'connaissances (',
  'knowledge (',
];

const HEADBAND = ['Skill of the Headband of Vast Intelligence', 'Comp&eacute;tence du bandeau d&apos;Intelligence'];

export function factDons(feats: string): string {
  // The added separators let the first name match like any later one, and the last slice takes
  // both off again. An empty line comes back empty.
  let line = `, ${feats}, `;
  for (const feat of FEATS) {
    line = merge(line, feat, (parameters) => {
      const text = parameters.join(', ').toLowerCase();
      // "Skill Focus [Perform (sing)], Skill Focus [Perform (dance)]" gives "perform (sing),
      // perform (dance)" and then "perform (sing, dance)". The ", " is added because factDonsComp
      // expects it after each skill, and cut off afterwards.
      return FEATS_OF_SKILLS.includes(feat) ? factDonsComp(`${text}, `).slice(0, -2) : text;
    });
  }
  return line.slice(2, -2);
}

/** Merges skills that are each followed by ", ". */
export function factDonsComp(skills: string): string {
  // Only the separator added in front is removed; the one after the last skill stays for the
  // caller.
  return SKILLS.reduce((line, skill) => merge(line, skill, (parameters) => parameters.join(', ')), `, ${skills}`).slice(
    2,
  );
}

export function factPou(powers: string): string {
  const skills = (parameters: string[]) => parameters.join(', ').toLowerCase();
  return HEADBAND.reduce((line, name) => merge(line, name, skills), `, ${powers}, `).slice(2, -2);
}

/** Gives the first entry of a name the parameters of them all; whatever stands between the entries stays. */
function merge(line: string, name: string, write: (parameters: string[]) => string): string {
  const inParentheses = name.endsWith('(');
  // The leading ", " ties the match to the start of a name, so "Weapon Focus" does not match
  // inside "Greater Weapon Focus".
  const start = inParentheses ? `, ${name}` : `, ${name} [`;
  const end = inParentheses ? ')' : ']';
  const [before, ...entries] = line.split(start);
  // A name that occurs once still goes through write, so its parameter is put in lower case too.
  if (entries.length === 0) return line;
  const parameters = entries.map((entry) => entry.slice(0, entry.indexOf(end)));
  const after = entries.map((entry) => entry.slice(entry.indexOf(end) + 1));
  // From ", Talent [a], Dodge, Talent [b], " come the parameters a and b and the rests ", Dodge"
  // and ", ", which make ", Talent [a, b], Dodge, ". Equal parameters are kept twice.
  return `${before}${start}${write(parameters)}${end}${after.join('')}`;
}
