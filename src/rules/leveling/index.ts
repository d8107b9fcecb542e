/** The fields of a wizard's record that follow from the others: importing this file attaches their rules. */

import { getTextLangue } from '../../app/language';
import { findStudiedPerso } from '../../app/studied';
import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { NouveauPerso } from '../../model/nouveau-perso';
import { Domaines } from '../../store/domains';
import { Competences_leveling } from '../../store/skills';
import { getValBazChp } from '../../text/bazar';
import { languageSuffix } from '../../text/language';
import { pouAChoix } from '../powers/power-lists';
import { NewLevel } from './new-level';
import { ranksAdded } from './skills';

const levelOf = (record: NouveauPerso) => new NewLevel(record, record.creation ? undefined : findStudiedPerso());

const choicesOfBoth = [
  ...(['domaine_pre1', 'domaine_pre2', 'domaine_dru', 'domaine_inq', 'domaine_pal'] as const),
  ...(['lignage', 'ecole', 'mystere_ora', 'ordre_cav', 'ordre_sam'] as const),
];

/** What domains, mysteries, orders, bloodlines and schools make class skills. */
function furtherClassSkills({ record, character }: NewLevel): string {
  const who = character ?? record;
  const hellknight = Number(getValBazChp(character?.option_baz ?? '', 'domaine_cheInf'));
  const chosen = [
    ...choicesOfBoth.map((field) => record[field]),
    ...choicesOfBoth.map((field) => who[field]),
    hellknight,
    record.domaine_cheInf,
  ];
  return chosen.map((id) => Domaines.getById(id)?.competences ?? '').join('');
}

function summaryOfRanks(level: NewLevel): string {
  const { language } = level;
  const ranked = Competences_leveling.records.filter((skill) => ranksAdded(level, skill) !== 0);
  const lines = ranked.map((skill) => `${skill[`nom_${languageSuffix(language)}`]} +${ranksAdded(level, skill)} ; `);
  return `<b>${getTextLangue('Summary', language)} :</b> ${lines.join('')}`;
}

/** The levels at which cavaliers of the order of the sword have a choice. */
const choicesOfTheSword = [2, 8];

/** Whether a feature opens a choice, or a prestige class has to be told whose spells it advances. */
function hasClassOptions({ record, character, classe, classLevel }: NewLevel): boolean {
  const advancesSpells = classe?.sorts_PrC1.includes('1') === true;
  const isOfTheSword = record.classe === classIds.cavalier && character?.ordre_cav === domainIds.orderOfTheSword;
  return (
    pouAChoix(record.pouvoirs_de_classe) ||
    (advancesSpells && classLevel === 1) ||
    (isOfTheSword && choicesOfTheSword.includes(classLevel))
  );
}

NouveauPerso.alwaysRules({
  option_de_classe: (record) => hasClassOptions(levelOf(record)),
  comp_cla_plus_calc: (record) => furtherClassSkills(levelOf(record)),
  resumeComp: (record) => summaryOfRanks(levelOf(record)),
});
