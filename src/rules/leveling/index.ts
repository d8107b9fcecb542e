import { getTextLangue } from '../../app/language';
import { findStudiedPerso } from '../../app/studied';
import { NouveauPerso } from '../../model/nouveau-perso';
import { Domaines } from '../../store/domains';
import { Competences_leveling } from '../../store/skills';
import { getValBazChp } from '../../text/bazar';
import { ending } from '../texts/names';
import { NewLevel } from './new-level';
import { ranksAdded } from './skills';

/** The fields of a wizard's record that follow from the others: importing this file attaches their rules. */
const levelOf = (record: NouveauPerso) => new NewLevel(record, record.creation ? undefined : findStudiedPerso());

const choicesOfBoth = [
  ...(['domaine_pre1', 'domaine_pre2', 'domaine_dru', 'domaine_inq'] as const),
  ...(['mystere_ora', 'ordre_cav', 'ordre_sam'] as const),
];

/** What domains, mysteries, orders, bloodlines and schools make class skills. */
function furtherClassSkills({ record, character }: NewLevel): string {
  const who = character ?? record;
  const hellknight = Number(getValBazChp(character?.option_baz ?? '', 'domaine_cheInf'));
  const chosen = [
    ...choicesOfBoth.map((field) => record[field]),
    ...choicesOfBoth.map((field) => who[field]),
    ...[who.lignage, who.domaine_pal, who.ecole, hellknight, record.domaine_cheInf],
  ];
  return chosen.map((id) => Domaines.getById(id)?.competences ?? '').join('');
}

function summaryOfRanks(level: NewLevel): string {
  const { language } = level;
  const ranked = Competences_leveling.records.filter((skill) => ranksAdded(level, skill) !== 0);
  const lines = ranked.map((skill) => `${skill[`nom_${ending(language)}`]} +${ranksAdded(level, skill)} ; `);
  return `<b>${getTextLangue('Summary', language)} :</b> ${lines.join('')}`;
}

NouveauPerso.alwaysRules({
  comp_cla_plus_calc: (record) => furtherClassSkills(levelOf(record)),
  resumeComp: (record) => summaryOfRanks(levelOf(record)),
});
