/** Traits. */

import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Afflictions } from '../../store/afflictions';
import { Pouvoirs } from '../../store/powers';
import { intPar } from '../../text/parameters';
import { severalOf, withArticle } from '../../text/vocabulary';
import { entered, when, withBonus, withValue } from './rows';
import { about, nothing, situational, together } from './table';

// The two caster conditions differ: the Divine spells text needs nls_divin_max to be exactly 0,
// while Superstitious accepts an nls_profane_max of 0 or less. Texts under a heading of the sheet
// go through about; the others, such as the one on emotion effects, are written out as a pair with
// the heading in each language.
situational('txtJS', {
  // History of Heresy
  4259: when(({ record }) => record.nls_divin_max === 0, about('Divine spells', '+1 (trait)')),
  // Boarded in Mediogalti
  6808: (c) => {
    // The player's option holds the id of the poison. As long as it matches no entry, only the
    // general bonus is shown.
    const poison = Afflictions.getById(c.option('boardedMediogalti'));
    // Both lines stand under the same heading but remain separate texts, joined by SEPARATOR. When
    // the second is nothing, together filters out its empty strings, so no separator is left
    // dangling.
    return together(
      about('Poison', '+2 (trait)'),
      poison
        ? about(
            'Poison',
            `you are immune to the effects of the ${poison.nom_EN}`,
            `vous êtes immunisé contre ${withArticle(poison.nom_FR)}`,
          )
        : nothing,
    );
  },
  // Skymetal Smith
  6890: withBonus(entered, (bonus) =>
    together(about('Fear effects', `+${bonus} (trait)`), [
      `Emotion effects - +${bonus} (trait)`,
      `Effets d'émotion - +${bonus} (trait)`,
    ]),
  ),
  // Superstitious
  7311: when(
    ({ record }) => record.nls_profane_max <= 0,
    ['Superstitious - +1 (trait) against arcane spells.', 'Superstitieux - +1 (trait) contre les sorts profanes.'],
  ),
});

const FAVORED_ENEMY_GNOLLS = 3792;

/**
 * One rule serves two ids, because the trait exists once for each skill that it can be tied to.
 * The chance is 50 plus the creature's level, so level 7 gives 57%. No upper limit is applied
 * here.
 */
const artifactHunter = withValue(
  (c) => 50 + c.level,
  (chance) => [
    `Artifact Hunter - whenever you first encounter an artifact, there is a ${chance}% chance that you recognize the artifact and know its name, where it comes from, and something of its powers, abilities and dangers.`,
    `Chasseur d'artefact - lorsque vous découvrez un artefact pour la première fois, il y a ${chance}% de chance que vous le reconnaissiez et connaissiez son nom, son origine et une partie de ses pouvoirs, de ses capacités et de ses dangers.`,
  ],
);

situational('txtComb', {
  // Gnoll Killer
  6778: (c) => {
    // Owning the favored enemy power for gnolls raises the bonus from 1 to 2. The same figure
    // covers attack and damage rolls.
    const bonus = c.owns(FAVORED_ENEMY_GNOLLS) ? 2 : 1;
    // The line on rage appears only for a creature that has rage. Otherwise nothing takes its
    // place, and together leaves it out.
    return together(
      [
        `Gnoll Killer - +${bonus} (trait) on attack rolls and weapon damage rolls made against gnolls.`,
        `Tueur de gnolls - +${bonus} (trait) aux jets d'attaque et de dégâts contre les gnolls.`,
      ],
      c.owns(powerIds.rage)
        ? [
            'Rage - lasts 1 round longer than normal when you are fighting gnolls.',
            'Rage - dure 1 round supplémentaire lorsque vous combattez des gnolls.',
          ]
        : nothing,
    );
  },
  // Subject of Study
  6822: (c) => {
    // The option points at another power, and the kind of enemy is taken from that power's name.
    // What intPar extracts is put in the plural, once for each language.
    const enemy = Pouvoirs.getById(c.option('objetEtude'));
    // Without a chosen power there is no name to read, so the row must stop here. Returning
    // nothing makes ruledText give an empty string.
    if (!enemy) return nothing;
    return [
      `Subject of Study - +1 (trait) on damage rolls against ${severalOf(intPar(enemy.nom_EN), 'english')}`,
      `Objet d'étude - +1 (trait) aux dégâts contre les ${severalOf(intPar(enemy.nom_FR), 'francais')}`,
    ];
  },
  6895: artifactHunter, // Artifact Hunter [Spellcraft]
  6905: artifactHunter, // Artifact Hunter [Use Magic Device]
});

const STABILITY = 145;

// Both conditions must hold for the higher figure: a dwarf who lacks the Stability power gets only
// the trait's +2. The total is written out as 2 + 4 = 6 because the two types of bonus add up. A
// creature without a character entry fails the race test and gets the plain text.
situational('txtMan', {
  // Giant-Blooded
  6898: (c) =>
    c.character?.race === raceIds.dwarf && c.owns(STABILITY)
      ? ['Awesome Blow - +6 (trait +2, racial +4) to CMD', 'Coup fabuleux - +6 (trait +2, racial +4) au DMD']
      : ['Awesome Blow - +2 (trait) to CMD', 'Coup fabuleux - +2 (trait) au DMD'],
});

/** Who knows technology anyway does not need these. */
const localTies = when(
  (c) => !c.owns(powerIds.technologist),
  [
    'Local Ties - you count as trained in any skill that you use on a subject of technology. Where the skill normally needs training, you need at least 1 rank in it to use this trait.',
    'Liens locaux - vous êtes considéré comme formé à toute compétence que vous utilisez sur un sujet technologique. Là où la compétence demande normalement une formation, il vous faut au moins 1 rang pour utiliser ce trait.',
  ],
);

// The two Local Ties rows share one rule and differ only in the skill they belong to. Stargazer is
// built in two parts, since a technologist loses only the second one: the +2 to identify aliens
// stays, while the sentence on counting as trained would add nothing for someone who owns that
// power.
situational('txtComp', {
  6887: localTies, // Local Ties [Disable Device]
  6893: localTies, // Local Ties [Knowledge (engineering)]
  // Stargazer
  6891: (c) =>
    together(
      [
        "Knowledge - +2 (trait) to identify alien monsters' abilities and weaknesses.",
        'Connaissances - +2 (trait) pour identifier les capacités et vulnérabilités des aliens.',
      ],
      c.owns(powerIds.technologist)
        ? nothing
        : [
            'Stargazer - you count as trained in Knowledge skills that you use to identify alien creatures, but need at least 1 rank in the skill.',
            'Observateur des étoiles - vous êtes considéré comme formé aux Connaissances que vous utilisez sur un sujet technologique, mais il vous faut au moins 1 rang dans la compétence.',
          ],
    ),
});
