/** A career through the wizards for each class, archetype, domain, bloodline, school, mystery, order and patron. */

import type { Classe } from '../../src/model/classe';
import type { Domaine } from '../../src/model/domaine';
import { classIds, classKinds } from '../../src/model/ids/classes';
import { raceIds } from '../../src/model/ids/races';
import type { NouveauPerso } from '../../src/model/nouveau-perso';
import { aboutPower } from '../../src/rules/leveling/class-options/about';
import { powersIn } from '../../src/rules/powers-in';
import { Archetypes } from '../../src/store/archetypes';
import { Classes } from '../../src/store/classes';
import { Domaines } from '../../src/store/domains';
import { wizardRecord } from '../../src/store/new-character';
import { enleveNumLis } from '../../src/text/id-lists';
import { momentOf } from './answers';
import type { Explorer, Plan } from './explorer';
import { ruledPowers } from './flaws';
import { twinOf } from './sheet';
import { featureOf, type Survey } from './survey';

export interface Career extends Plan {
  /** The class of each level. */
  levels: readonly number[];
}

const steps = [1, 2, 3, 4, 5] as const;
const times = (count: number, classId: number) => Array<number>(count).fill(classId);

const { alchemist, barbarian, cavalier, cleric, druid, fighter, inquisitor, oracle, ranger, sorcerer, witch, wizard } =
  classIds;

/** Prestige classes that build on the features of a class. */
const foundations: Readonly<Record<string, readonly number[]>> = {
  'Battle Herald': [...times(4, cavalier), classIds.bard],
  'Holy Vindicator': times(7, cleric),
  'Master Chymist': times(7, alchemist),
  'Mystic Theurge': [...times(3, wizard), ...times(3, cleric)],
  'Nature Warden': times(5, ranger),
  'Rage Prophet': [...times(2, barbarian), ...times(4, oracle)],
};

function levelsOf({ id, nom_EN, niv_max, typ_classe, sorts_PrC1 }: Classe): number[] {
  if (typ_classe !== classKinds.prestige) return times(niv_max, id);
  return [...(foundations[nom_EN] ?? times(7, sorts_PrC1.includes('1') ? wizard : fighter)), ...times(niv_max, id)];
}

const followers: Readonly<Partial<Record<Domaine['domaine'], readonly [classe: number, field: keyof NouveauPerso]>>> = {
  domaine: [cleric, 'domaine_pre1'],
  inquisition: [inquisitor, 'domaine_inq'],
  lignage: [sorcerer, 'lignage'],
  ecole: [wizard, 'ecole'],
  mystere: [oracle, 'mystere_ora'],
  ordre_cav: [cavalier, 'ordre_cav'],
  protecteur: [witch, 'protecteur'],
};

/** Up to the level that brings its last power that is not known yet; revelations come all along. */
export function careerOn(path: Domaine, known: ReadonlySet<number>): Career {
  const [classe, field] = followers[path.domaine] ?? [druid, 'domaine_dru'];
  const levels = steps
    .filter((step) => powersIn(path[`pou${step}`]).some(({ id }) => !known.has(id)))
    .map((step) => path[`niv_pou${step}`]);
  const highest = classe === oracle ? 20 : Math.max(1, ...levels);
  return { levels: times(highest, classe), path: [field, path.id] };
}

/** What the path brings at a level. */
function broughtBy(path: Domaine | undefined, level: number): string {
  if (!path) return '';
  const arcana = level === 1 && path.arcane_lignage ? `${path.arcane_lignage},` : '';
  return arcana + steps.map((step) => (path[`niv_pou${step}`] === level ? path[`pou${step}`] : '')).join('');
}

const ruled = ruledPowers();

/** Whether they have a rule that no level has brought yet. Bonus feats and further favoured enemies are none. */
function meetsNew({ met }: Survey, powers: string): boolean {
  const known = met.size;
  for (const power of powersIn(powers)) if (power.type !== 'don' && ruled.has(power.id)) met.add(featureOf(power));
  return met.size > known;
}

/**
 * Looks at each level that brings a rule which nobody has met yet, since figures are at their lowest there. It
 * reads the last level in French.
 */
export function follow(survey: Survey, explorer: Explorer, career: Career): void {
  const path = Domaines.getById(career.path?.[1] ?? 0);
  explorer.plan = career;
  const perso = explorer.create(raceIds.human, career.levels[0], 1);
  for (const [place, classId] of career.levels.entries()) {
    if (place > 0) explorer.takeLevel(classId);
    const { pouvoirs_de_classe: given, pouvoirs_de_classe_fin: gained } = wizardRecord();
    for (const power of powersIn(enleveNumLis(given, gained))) survey.chosen.add(featureOf(power));
    if (meetsNew(survey, gained + broughtBy(path, place + 1))) survey.lookAt(perso);
  }
  const veteran = twinOf(perso, { langue: 'francais' });
  survey.lookAt(veteran);
  survey.veterans.push(veteran);
}

export function followCareers(survey: Survey, explorer: Explorer): void {
  explorer.onChoice = (level, question, choices, given) => {
    const offered = question.about === aboutPower ? choices.map(({ value }) => value) : [];
    for (const id of offered.map(Number)) if (!survey.offered.has(id)) survey.offered.set(id, level.record.classe);
    const isAsked = choices.length > 1 && question.look !== 'check';
    if (isAsked && !survey.asked.has(question)) {
      survey.asked.set(question, momentOf(level, question, choices, given));
    }
  };
  const careers: Career[] = [
    ...Classes.records.map((classe) => ({ levels: levelsOf(classe), learnsSpells: true })),
    ...Archetypes.records.map(({ id, classe }) => ({ levels: times(20, classe), archetype: id })),
  ];
  for (const career of careers) follow(survey, explorer, career);
  for (const path of Domaines.records) follow(survey, explorer, careerOn(path, survey.held));
}
