/** The powers that a player can come by, on a character or on an ally. */

import { NouveauPerso } from '../../src/model/nouveau-perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import { answersTo } from '../../src/rules/creation/questions';
import { raceQuestions } from '../../src/rules/creation/race-questions';
import { genAddPouClasPred } from '../../src/rules/levels/favoured-class';
import { powersIn } from '../../src/rules/powers-in';
import { levelsOnLists } from '../../src/rules/spells/spell-levels';
import { Proprietes } from '../../src/store/armours';
import { Classes } from '../../src/store/classes';
import { Pouvoirs } from '../../src/store/powers';
import { Races } from '../../src/store/races';
import { namedInRecords } from '../../tools/named-ids/in-records.ts';
import { readSource } from '../../tools/named-ids/in-source.ts';
import { classOptionsOf } from './picks';
import { featureOf, type Survey } from './survey';

/** The rules that hand powers out, some only under conditions that no character of the survey is in. */
const givers = import.meta.glob<string>(
  [
    '../../src/rules/{powers,leveling/class-options}/*.ts',
    '../../src/rules/creatures/{owned-powers,role-powers,templates}.ts',
    '../../src/rules/{bonuses/granted-powers,bonuses/spell-like-*,stats/added-powers,stats/senses}.ts',
  ],
  { query: '?raw', import: 'default', eager: true },
);

/** What a list of the app offers to anybody. */
export const isInAList = (power: Pouvoir): boolean =>
  ['don', 'trait', 'chef doeuvre', 'tour'].includes(power.type) ||
  power.activation_utile ||
  power.activation_sur_arme ||
  power.odc_tableau_des_armes ||
  (power.type === 'sort' && levelsOnLists(power).length > 0);

/** "Slick Armor, Greater" is a grade of the ability of armours that has the power "Slick Armor". */
function ofAbilities(): Pouvoir[] {
  const stem = ({ nom_EN }: Pouvoir) => nom_EN.replace(/,.*| [([\d].*/, '');
  const stems = new Set(powersIn(Proprietes.records.map(({ pou_lie }) => pou_lie)).map(stem));
  return Pouvoirs.where((power) => power.type === 'objet' && stems.has(stem(power)));
}

/** Where one terrain or favoured enemy was chosen, any other could have been. */
export function choosable(survey: Survey): Pouvoir[] {
  const options = classOptionsOf(survey);
  return Pouvoirs.where((power) => isInAList(power) || options.has(power) || survey.chosen.has(featureOf(power)));
}

export function obtainable(survey: Survey): Set<number> {
  const nobody = new NouveauPerso({ creation: true });
  const favoured = Races.records.flatMap((race) => Classes.records.map(({ id }) => genAddPouClasPred(race.id, id, 0)));
  const given = [
    ...Object.entries(givers).flatMap(([path, source]) => readSource(path, source).mentions),
    ...namedInRecords().filter(({ place }) => /^(evolution|creature|class|archetype|domain|race|item) /.test(place)),
  ];
  const ids = new Set([
    ...survey.held,
    ...[...choosable(survey), ...ofAbilities()].map(({ id }) => id),
    ...powersIn(favoured.join('')).map(({ id }) => id),
    ...raceQuestions
      .filter(({ field }) => field === 'dons_sup')
      .flatMap((question) => answersTo(question, nobody, 'english').map(({ value }) => value)),
    ...given.filter(({ kind }) => kind === 'power').map(({ id }) => id),
  ]);
  // A set goes on through what is added to it.
  for (const id of ids) for (const brought of powersBroughtBy(Pouvoirs.getById(id))) ids.add(brought);
  return ids;
}

function powersBroughtBy(power: Pouvoir | undefined): number[] {
  const lists = power?.opt_bazar.match(/(?<=__(?:pouvoirs_ajoutes|pou_mag)\w*:).*?(?=__)/g) ?? [];
  const all = [power?.pouvoirs_ajoutes_glob, power?.pouvoirs_ajoutes_actifs, ...lists].join();
  return (all.match(/(?<=^|[,_])\d+(?=[,dmno])/g) ?? []).map(Number);
}
