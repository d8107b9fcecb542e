/** Bonus feats of classes. Each class has its own feats to choose from. */

import { archetypeIds } from '../../../model/ids/archetypes';
import { classIds } from '../../../model/ids/classes';
import { domainIds } from '../../../model/ids/domains';
import { powerIds } from '../../../model/ids/powers';
import type { Pouvoir } from '../../../model/pouvoir';
import { Domaines } from '../../../store/domains';
import { Dons, Dons_deroulePas } from '../../../store/power-lists';
import { Pouvoirs } from '../../../store/powers';
import { range } from '../../../text/sequences';
import { findNivArch } from '../../levels/class-levels';
import { powersIn } from '../../powers-in';
import { choicesOf } from '../../texts/choices';
import { featChoices } from '../feat-choices';
import { canTake } from '../feats';
import type { NewLevel } from '../new-level';
import { aboutPower as about } from './about';
import { add, inPlaceOf, isGained, isKnown, remove } from './features';
import { type Answer, type Answers, ask, type ClassOption, type OptionChoice, type Question } from './option';

interface Source {
  /** Any of these features, or a talent that was chosen further up on the form. */
  features: readonly number[];
  isOpen?: (level: NewLevel) => boolean;
  feats: (level: NewLevel) => readonly Pouvoir[];
  /** The class gives its feats whether their requirements are met or not. */
  isFree?: true;
}

const featsThat = (belongs: (feat: Pouvoir) => boolean) => () => Dons_deroulePas.records.filter(belongs);

const BONUS_FEAT = 17;
const TEAMWORK_OF_HUNTER = 4665;
const TEAMWORK_OF_INQUISITOR = 5030;
/** Each step of Tactician brings a feat to share. */
const tacticians = [46, 4957, 4958];
const IMPROVED_DIRTY_TRICK = 5054;
const IMPROVED_STEAL = 5060;

// Shamans

const featsOfShamans: readonly (readonly [archetype: number, feats: readonly number[]])[] = [
  [35, [2295, 1482, 1481, 204, 1375]],
  [36, [1372, 1386, 1514, 1513, 156]],
  [37, [1383, 1382, 1373, 194, 1374]],
  [38, [1371, 1370, 1510, 1511, 1486]],
  [39, [1377, 1380, 181, 1354, 1485]],
];

function ofShaman({ character }: NewLevel): readonly Pouvoir[] {
  const [, feats = []] = featsOfShamans.find(([archetype]) => findNivArch(character, archetype) > 0) ?? [];
  return powersIn(feats);
}

// Cavaliers

const ordersWithFeats = [125, 127];

const hasFeatOfOrder = ({ character, record, classLevel }: NewLevel) =>
  record.classe === classIds.cavalier && classLevel === 8 && ordersWithFeats.includes(character?.ordre_cav ?? 0);

// Monks

const MONK_FEAT = 21;

/** The level in an archetype with this one, 0 for who has not got it. */
function archetypeLevel({ character, record }: NewLevel, archetype: number): number {
  const before = findNivArch(character, archetype);
  return before > 0 || [record.arch1, record.arch2].includes(archetype) ? before + 1 : 0;
}

const featsOfZenArchers: readonly (readonly [from: number, feats: readonly number[]])[] = [
  [1, [1326, 1372, 1495, 1501, 1502, 1503, 1507]],
  [6, [1508, 1504, 1373, 5593, 5594]],
  [10, [1496, 254, 1506, 1505]],
];
const featsOfEmptyHand = [powerIds.improvisedWeaponMastery, IMPROVED_STEAL, IMPROVED_DIRTY_TRICK];

function ofMonk(level: NewLevel): readonly Pouvoir[] {
  const zenLevel = archetypeLevel(level, archetypeIds.zenArcher);
  if (zenLevel > 0)
    return powersIn(featsOfZenArchers.filter(([from]) => zenLevel >= from).flatMap(([, feats]) => feats));
  const also = archetypeLevel(level, archetypeIds.monkOfTheEmptyHand) >= 6 ? featsOfEmptyHand : [];
  const monkLevel = level.levelIn(classIds.monk);
  return Dons_deroulePas.records.filter((feat) => feat.don_sup_moine <= monkLevel || also.includes(feat.id));
}

// All

/** Where several apply, the last one counts. */
const sources: readonly Source[] = [
  {
    features: [TEAMWORK_OF_HUNTER, ...tacticians, 4999, TEAMWORK_OF_INQUISITOR],
    feats: featsThat((feat) => feat.don_equipe),
  },
  { features: [BONUS_FEAT, powerIds.combatTrick], feats: featsThat((feat) => feat.don_de_combat) },
  {
    features: [7658],
    feats: featsThat((feat) => feat.id !== powerIds.spellMastery && (feat.don_de_combat || feat.don_sup_mag)),
  },
  { features: [6250], feats: ofShaman },
  { features: [], isOpen: hasFeatOfOrder, feats: () => powersIn([1345, 1347, 196, 1348, 1349, 1350]) },
  { features: [MONK_FEAT], feats: ofMonk, isFree: true },
  { features: [powerIds.feat, powerIds.applicableKnowledge], feats: featsThat(() => true) },
];

const sourceOf = (level: NewLevel) =>
  sources.findLast(({ features, isOpen }) => features.some((id) => isGained(level, id)) || isOpen?.(level));

// The form

/** Whether to offer only the feats whose requirements are met. Where none is left to choose, it is not asked. */
const requirements = (feats: (level: NewLevel) => readonly Pouvoir[] | undefined) =>
  ask(
    'lev3_condCheck',
    'Check Requirements',
    (level) => {
      const offered = feats(level);
      if (!offered) return [];
      return (open(offered, level, 0).length > 0 ? [0, 1] : [0]).map((value) => ({ text: '', value }));
    },
    { look: 'check', event: 'checkCond' },
  );

const variantsOf = (feat: Answer) => Dons.records.filter(({ deroule_sur_pouId }) => deroule_sur_pouId === feat);

/** The feats that the character can take now. A feat for one thing of many needs one that is left. */
function open(feats: readonly Pouvoir[], level: NewLevel, checked: Answer): OptionChoice[] {
  const isOpen = canTake(level, checked === 1);
  const hasVariant = ({ id, base_de_deroulement }: Pouvoir) => !base_de_deroulement || variantsOf(id).some(isOpen);
  return choicesOf(
    feats.filter((feat) => isOpen(feat) && hasVariant(feat)),
    level.language,
  );
}

/** What a feat is taken for: some ask for a skill, a spell, a power. */
const detail = (place: number): Question =>
  ask(
    'Lev3_donOpt',
    ([, feat, variant]) => featChoices[Number(variant ?? feat)]?.questions[place]?.title ?? [],
    (level, [, feat, variant, ...answers]) =>
      featChoices[Number(variant ?? feat)]?.questions[place]?.choices(level, answers) ?? [],
  );
const mostDetails = Math.max(...Object.values(featChoices).map(({ questions }) => questions.length));

function takeFeat(level: NewLevel, [, feat, variant, ...details]: Answers): Answer {
  const chosen = variant ?? feat;
  add(level, chosen);
  if (details[0] !== undefined) featChoices[Number(chosen)]?.keep(level, details);
  return chosen;
}

const floating = {
  [TEAMWORK_OF_HUNTER]: 'don_equipe_flottant_chasseur',
  [TEAMWORK_OF_INQUISITOR]: 'don_equipe_flottant_inquisiteur',
} as const;

export const bonusFeat: ClassOption = {
  // With some talents of rogues and secrets of loremasters comes a feat.
  features: [...sources.flatMap(({ features }) => features), 4098, 3992, 3993, 4209],
  isOpen: hasFeatOfOrder,
  isFeat: true,
  questions: [
    requirements((level) => {
      const source = sourceOf(level);
      return source?.isFree ? undefined : source?.feats(level);
    }),
    ask('Lev3_donLis1', 'Feat', (level, [checked]) => open(sourceOf(level)?.feats(level) ?? [], level, checked), {
      event: 'selectDon',
      about,
    }),
    ask('Lev3_donLis2', 'Choice', (level, [checked, feat]) => open(variantsOf(feat), level, checked), {
      panel: 'Lev3_donLisCont2',
    }),
    ...Array.from({ length: mostDetails }, (_, place) => detail(place)),
  ],
  take(level, answers) {
    const feat = takeFeat(level, answers);
    const { record } = level;
    for (const [feature, field] of Object.entries(floating)) {
      if (isGained(level, feature)) record[field] = Number(feat ?? 0);
    }
    if (tacticians.some((id) => isGained(level, id))) record.tacticien = feat ? `${feat},` : '';
    remove(level, BONUS_FEAT, MONK_FEAT, 4999, 6250, 7658, TEAMWORK_OF_HUNTER, TEAMWORK_OF_INQUISITOR);
  },
};

// Feats of bloodlines

const BLOODLINE_FEAT = 3380;
const FEAT_OF_DRAGON_DISCIPLE = 4078;

/** The dragons in the blood of a dragon disciple, in the order of the bloodlines. */
const dragons = 10;

function draconicBloodline(level: NewLevel): number {
  const blood = range(0, dragons - 1).findLast((place) => isKnown(level, powerIds.firstBloodOfDragons + place));
  return domainIds.firstDraconicBloodline + (blood ?? 0);
}

function featsOfBloodline(level: NewLevel): Pouvoir[] {
  const bloodline = isGained(level, FEAT_OF_DRAGON_DISCIPLE) ? draconicBloodline(level) : level.character?.lignage;
  const feats = powersIn(Domaines.getById(bloodline ?? 0)?.dons_lignage ?? '');
  return feats.flatMap((feat) => (feat.base_de_deroulement ? variantsOf(feat.id) : [feat]));
}

/** A feat from a list that a class feature tells. */
const listedFeat = (
  features: number[],
  itemId: string,
  title: string,
  feats: (level: NewLevel) => readonly Pouvoir[],
): ClassOption => ({
  features,
  questions: [
    requirements(feats),
    ask(itemId, title, (level, [checked]) => open(feats(level), level, checked), { about }),
  ],
  take: (level, [, feat]) => inPlaceOf(...features)(level, [feat]),
});

export const bloodlineFeat = listedFeat(
  [BLOODLINE_FEAT, FEAT_OF_DRAGON_DISCIPLE],
  'lev3_donsDeLig',
  'Bloodline Feat',
  featsOfBloodline,
);

export const metamagicFeat = listedFeat([3561], 'lev3_donSupMeta', 'Bonus Feat', () =>
  Pouvoirs.where((feat) => feat.don_sup_mag && !feat.base_de_deroulement),
);
