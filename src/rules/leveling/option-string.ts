/**
 * The choices of a level join those that the character keeps under the same names. The order of the rows is the order in
 * which new names come to stand there.
 */

import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import { changeValBazChp, getValBazChp } from '../../text/bazar';
import { addDeuxTiretCodes } from '../../text/numbered-codes';

type Merge = (before: string, chosen: string) => string;

const joined: Merge = (before, chosen) => before + chosen;
const replaced: Merge = (_, chosen) => chosen;
const oneMore: Merge = (before, chosen) => (before === '' ? chosen : `${before}_${chosen}`);

/** "3793_5,7,/3791_6,": the newest adaptation to a kind of enemy comes first in its group. */
const adapted: Merge = (before, chosen) =>
  chosen
    .split('/')
    .reduce((groups, item) => {
      const start = `/${item.slice(0, item.indexOf('_') + 1)}`;
      const value = item.slice(item.indexOf('_') + 1);
      return groups.includes(start) ? groups.replace(start, `${start}${value},`) : `${groups}/${item},`;
    }, before && `/${before}`)
    .slice(1);

/** "Sandpoint_4,Magnimar_2": a new community, and the one whose bonus grows with it. */
const knownBetter: Merge = (before, chosen) => {
  const bonuses = new Map(
    before
      .split(',')
      .filter(Boolean)
      .map((entry) => entry.split('_') as [string, string]),
  );
  for (const community of chosen.split('_')) bonuses.set(community, String(Number(bonuses.get(community) ?? 0) + 2));
  return [...bonuses].map((entry) => entry.join('_')).join(',');
};

type Key = keyof NouveauPerso & string;

/** Numbers are kept with 0 as the value that need not stand there. */
const text = (merge: Merge, names: string) =>
  names.split(' ').map((name) => ({ name: name as Key, merge, kind: 'str' as const }));
const number = (names: string) =>
  names.split(' ').map((name) => ({ name: name as Key, merge: replaced, kind: undefined }));

const rows: readonly { name: Key; merge: Merge; kind: 'str' | undefined }[] = [
  ...text(joined, 'tacticien metaSpon familierEvolue jugementPartial speMag'),
  ...text(oneMore, 'forceDeVolonte'),
  ...text(joined, 'melangeDesSorts mystere_prophete_enrage investigation_magique repertoire_etendu'),
  ...text(addDeuxTiretCodes, 'envPred'),
  ...text(joined, 'talents pouvoirs_de_rage revelations revelationsAbondantes etrangeHeritage_2 sort_de_pred'),
  ...text(adapted, 'adaptation'),
  ...text(knownBetter, 'comPred'),
  ...text(replaced, 'accesSortsSup ordreChevalierInfernal sangHermeen erudit eager_performer dilettanteAise'),
  ...number('piegeRodeur etudesDiversifiees maleficeMag guideRevere domaine_cheInf nobleScionLangue appDiva loveLost'),
  ...number('lookWork etrangeHeritage_1 etrangeHeritage_3 missionnaire chouchou fosterChild eluDivin serpentRunner'),
  ...number('conspHunter jenivereCrew objetEtude glorieuxModele boardedMediogalti infernalBastard'),
  ...text(replaced, 'maitre_darme voie_arc voie_adepte_armes ordCav_epee'),
  ...number('mutagene_draconique forme_mutee inq_bon talent_magique secretRoyaumeImp shadowcasterNidalese'),
  ...number('bricoleurTech varisianWanderer'),
  ...text(replaced, 'maitrise_des_manoeuvres'),
  ...number('maitrise_des_armes'),
  ...text(replaced, 'communication_animaux cosmopolite conOfficieuses'),
  ...text(joined, 'decouvertes malefices arcanes con_magiques_min con_magiques_maj'),
  ...number('heritage_racial perfection_magique'),
];

/** Two underlines end a choice: no part of a code may be empty. */
const complete = (code: string) => code.replace(/_(?=_)/g, '_0');

export function changeOptionBazLvl(character: Perso, record: NouveauPerso): void {
  for (const { name, merge, kind } of rows) {
    const chosen = record[name];
    if (!chosen) continue;
    const before = kind ? getValBazChp(character.option_baz, name, kind) : '';
    const value = merge(before, complete(String(chosen)));
    character.option_baz = changeValBazChp(character.option_baz, name, value, kind);
  }
}
