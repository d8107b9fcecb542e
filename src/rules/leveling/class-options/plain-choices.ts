/** Choices from a few things that are always the same. */

import { labelText } from '../../../app/language';
import { classIds } from '../../../model/ids/classes';
import { domainIds } from '../../../model/ids/domains';
import { alignments } from '../../../model/tables/alignments';
import { Competences_leveling } from '../../../store/skills';
import { getValBazChp } from '../../../text/bazar';
import { range } from '../../../text/sequences';
import { powersIn } from '../../powers-in';
import { byText, choicesOf } from '../../texts/choices';
import { manoeuvres } from '../../texts/rules-words';
import type { NewLevel } from '../new-level';
import { aboutPower as about } from './about';
import { inPlaceOf, removeKnown } from './features';
import { byParameter, newPowers, others, somePowers, sorted, texts, textsWithValues, untaken } from './offers';
import { type Answer, ask, type ClassOption, type Offer } from './option';

/** One of some powers takes the place of the feature. */
const onePower = (feature: number, itemId: string, title: string, offer: Offer): ClassOption => ({
  features: [feature],
  questions: [ask(itemId, title, offer, { about })],
  take: inPlaceOf(feature),
});

/**
 * The values are the ids of the powers that replace the feature: a list "12,3655,40," becomes
 * "12,3656,40," for Weapon. The first entry is also where the field begins.
 */
export const divineBond = onePower(
  3655,
  'lev3_divineBond',
  'Divine Bond',
  textsWithValues({ Weapon: 3656, Mount: 3657 }),
);
export const fiendishBoon = onePower(
  5377,
  'lev3_fiendishBoon',
  'Fiendish Boon',
  textsWithValues({ Weapon: 5378, Servant: 5379 }),
);
/**
 * The entries are offered in the order written here, not by id, so Ally is the first choice.
 */
export const huntersBond = onePower(
  3243,
  'lev3_hunterBond',
  "Hunter's Bond",
  textsWithValues({ Ally: 3245, Companion: 3244 }),
);
export const preciseCompanion = onePower(
  4661,
  'lev3_preciseComp',
  'Precise Companion',
  textsWithValues({ Outflank: 4662, 'Precise Shot': 4663 }),
);
export const curesOrWounds = onePower(
  6025,
  'lev3_soinsAutoOra',
  'Automatic Cure/Inflict Spells',
  textsWithValues({ 'Cure Spells': 6026, 'Inflict Spells': 6027 }),
);
/** School Power, for each school of magic. */
export const schoolPowers = range(3365, 3372);
/**
 * Powers that the character already has stay on offer here, unlike in versatilePerformance.
 */
export const schoolPower = onePower(3363, 'lev3_ecolePriv', 'School Power', (level) =>
  byParameter(powersIn(schoolPowers), level),
);
export const pointBlankMaster = onePower(
  6555,
  'lev3_maiBoutPor',
  'Bow',
  textsWithValues({ Shortbow: 5482, Longbow: 5483 }),
);
/**
 * Once every performance is taken there is nothing to offer, so take is not called and the feature
 * itself stays in the list.
 */
export const versatilePerformance = onePower(3212, 'lev3_represent', 'Versatile Performance', (level) =>
  byParameter(untaken(level, powersIn(range(3213, 3221))), level),
);

/**
 * This id is both the feature that opens the option and one of its answers. Choosing Fire replaces
 * 1257 with itself and leaves the list as it was, while Cold puts 1258 there.
 */
const HEAT = 1257;
const COLD = 1258;

/** Heat is what the feature itself stands for. */
export const extremeEndurance = onePower(
  HEAT,
  'lev3_feuoufroid',
  'Element',
  textsWithValues({ Fire: HEAT, Cold: COLD }),
);

// Hellknights

export const firstDiscipline = onePower(7605, 'lev3_discipline2', 'Discipline', newPowers(7609, 7614, 7616));
/**
 * Some ids also stand in firstDiscipline. That option comes earlier in classOptions, so a
 * discipline chosen there is already in the level's list and newPowers leaves it out here.
 */
export const discipline = onePower(
  7606,
  'lev3_discipline3',
  'Discipline',
  newPowers(7607, 7608, 7609, 7610, 7612, 7613, 7614, 7615, 7616),
);
/**
 * The paths are offered whether or not the character has one of them.
 */
export const path = onePower(7625, 'lev3_voieObsLum', 'Path', somePowers(7626, 7627, 7635, 7636));
export const damnationOrRedemption = onePower(
  7631,
  'lev3_damnationRed',
  'Damnation/Redemption',
  somePowers(7632, 7633, 7637, 7638),
);

export const orderOfHellknight: ClassOption = {
  features: [7600],
  questions: [
    ask(
      'lev3_ordreChevalierInfernal',
      'Order',
      sorted(texts('Chain', 'Gate', 'God Claw', 'Nail', 'Pyre', 'Rack', 'Scourge')),
    ),
  ],
  // The order is kept as its English word in a field of its own, whatever language the form is
  // shown in. The feature stays in the level's list.
  take: ({ record }, [order]) => {
    record.ordreChevalierInfernal = String(order);
  },
};

const FORCE_OF_WILL = 7618;
/**
 * These words are labels to translate and also what the records keep. Changing one would stop it
 * from matching an effect that a character already has.
 */
const effects = ['Charms', 'Compulsions', 'Glamers', 'Fear effects', 'Figments', 'Patterns', 'Phantasms'];

/**
 * Gives an empty text when there is no character yet.
 */
const optionOf = ({ character }: NewLevel, key: string) => getValBazChp(character?.option_baz ?? '', key, 'str');

export const forceOfWill: ClassOption = {
  features: [FORCE_OF_WILL],
  questions: [
    ask('lev3_forceDeVolonte', 'Force of Will', (level, answers) => {
      // The effects already chosen are joined by underscores: with "Charms_Patterns" the other
      // five are offered.
      const had = optionOf(level, 'forceDeVolonte').split('_');
      return sorted(texts(...effects.filter((effect) => !had.includes(effect))))(level, answers);
    }),
  ],
  // The feature stays in the list the first time and is dropped at later levels, when the
  // character has it already. The effect goes into its own field.
  take(level, [effect]) {
    removeKnown(level, FORCE_OF_WILL);
    level.record.forceDeVolonte = String(effect);
  },
};

// Alignments

export const oathOfTheSword: ClassOption = {
  // The order is read from the character, so it must have been chosen at an earlier level.
  isOpen: ({ character, record, classLevel }) =>
    record.classe === classIds.cavalier && classLevel === 2 && character?.ordre_cav === domainIds.orderOfTheSword,
  questions: [
    ask('lev3_ordrEpeeAli', 'Alignment', texts(...alignments), { start: ({ character }) => character?.alignement }),
    ask('lev3_ordrEpeeJS', 'Save', textsWithValues({ Fortitude: 0, Reflex: 1, 'Will ': 2 })),
  ],
  // Both answers share one text, the alignment first and then the number of the save, as in an
  // ending "_1" for Reflex.
  take: ({ record }, [alignment, save]) => {
    record.ordCav_epee = `${alignment}_${save}`;
  },
};

/** What a player types may not hold what separates the choices that a character keeps. */
const plain = (typed: Answer) => String(typed).replaceAll('_', ' ').replaceAll(',', ' - ').trim();

export const mutagenicForm: ClassOption = {
  features: [5981],
  questions: [
    ask('lev3_aliMuta', 'Alignment', (level, answers) => {
      // At the very first level there is no character, so the alignment comes from the record. The
      // mutated form must differ from it.
      const { alignement } = level.character ?? level.record;
      return sorted(texts(...alignments.filter((alignment) => alignment !== alignement)))(level, answers);
    }),
    ask('lev3_nomMuta', 'Name', () => [], { look: 'text' }),
  ],
  // An empty name is filtered out, so that the alignment stands alone without a trailing
  // underscore. A typed "Red_Claw" is kept as "Red Claw", since the underscore separates the two
  // parts.
  take: ({ record }, [alignment, name]) => {
    record.forme_mutee = [alignment, plain(name)].filter(Boolean).join('_');
  },
};

// Communities

const FAVOURED_COMMUNITY = 6649;
/**
 * Serves as title, as label of the choice and as the name of a community that the player leaves
 * unnamed.
 */
const NEW_COMMUNITY = 'New Community';

/**
 * Splitting an empty text gives one empty entry. The filter drops it, so the length is 0 when
 * there are no communities.
 */
const communitiesOf = (level: NewLevel) => optionOf(level, 'comPred').split(',').filter(Boolean);

/** The communities that the character has, "Sandpoint_2,Magnimar_4", each with the bonus that it would get. */
const communities: Offer = (level) => {
  // With "Sandpoint_2" the choice reads "Sandpoint +4" and its value is the bare name. The empty
  // value stands for the new community: it gets 2 for being new and 2 more if it takes the
  // increase, which exists only when there are others already.
  const had = communitiesOf(level).map((entry) => entry.split('_'));
  return byText([
    ...had.map(([name, bonus]) => ({ text: `${name} +${Number(bonus) + 2}`, value: name })),
    { text: `${labelText(NEW_COMMUNITY, level.language)} +${had.length > 0 ? 4 : 2}`, value: '' },
  ]);
};

/** Later ones are numbered: communities are told apart by their names. */
function unnamedCommunity(level: NewLevel): string {
  // With two communities kept, the next is "New Community 3". The first one has no number.
  const had = communitiesOf(level).length;
  return labelText(NEW_COMMUNITY, level.language) + (had > 0 ? ` ${had + 1}` : '');
}

export const favouredCommunity: ClassOption = {
  features: [FAVOURED_COMMUNITY],
  questions: [
    ask('lev3_newCom', NEW_COMMUNITY, () => [], { look: 'text' }),
    ask('lev3_comPred', 'Community Bonus', communities),
  ],
  // The first community is written as its name alone. Later the name of the one that gains the
  // increase follows: "Magnimar_Sandpoint", or "Magnimar_Magnimar" when the empty value was chosen
  // and the new community raises itself.
  take(level, [typed, better]) {
    removeKnown(level, FAVOURED_COMMUNITY);
    const community = plain(typed) || unnamedCommunity(level);
    level.record.comPred = communitiesOf(level).length > 0 ? `${community}_${better || community}` : community;
  },
};

// Others

const tenSkills = range(1, 10);

export const skillsOfExpert: ClassOption = {
  features: [4373],
  questions: tenSkills.map((n) =>
    ask(
      'lev3_expertComp',
      ['Skill', `#${n}`],
      others(({ language }) => choicesOf(Competences_leveling.records, language)),
      { panel: 'lev3_compExpert' },
    ),
  ),
  // Every id ends with a comma, the last one too, so that more can be appended: skills 3 and 7 add
  // "3,7,".
  take: ({ record }, skills) => {
    record.comp_cla_plus += skills.map((skill) => `${skill},`).join('');
  },
};

const PIT_FIGHTER = 1261;

/** Each manoeuvre twice: for attack and for defence. What was chosen at an earlier level is not offered again. */
const pitFighting: Offer = ({ character, language }) =>
  manoeuvres
    .flatMap((name, place) =>
      ['CMB', 'CMD'].map((statistic, side) => ({
        text: `${labelText(name, language)} (${labelText(statistic, language)})`,
        value: 2 * place + side,
      })),
    )
    .filter(({ value }) => !Number(character?.guerrierDeLaFosse[value]));

export const pitFighter: ClassOption = {
  features: [PIT_FIGHTER],
  questions: [ask('lev3_guerrierdelafosse', 'Bonus', pitFighting)],
  // The record gets one digit for each bonus, with a 1 only at the one chosen now. An attack bonus
  // stands at twice the place of its manoeuvre and the defence bonus right after it, so choosing
  // 3, the defence of the second manoeuvre, gives "0001" followed by zeros.
  take(level, [chosen]) {
    removeKnown(level, PIT_FIGHTER);
    level.record.guerrierDeLaFosse = range(0, 2 * manoeuvres.length - 1)
      .map((place) => (place === chosen ? 1 : 0))
      .join('');
  },
};

/** The witch's familiar comes without a choice. */
export const witchsFamiliar: ClassOption = {
  features: [58],
  questions: [],
  // With no questions there are no answers, and takeOptions calls take in that case as well. The
  // form has no field to show for it.
  take: ({ record }) => {
    record.magicien_fam = true;
  },
};
