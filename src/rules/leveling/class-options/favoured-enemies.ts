/** Kinds of creatures that rangers fight better than others, and what they learn from them. */

import { favouredEnemies } from '../../../data/favoured-enemies';
import { Competences_leveling } from '../../../store/skills';
import { getValBazChp } from '../../../text/bazar';
import { entriesOf, isPouIn } from '../../../text/id-lists';
import { chgtEnnJure } from '../../levels/training-steps';
import { powersIn } from '../../powers-in';
import { byText, choicesOf } from '../../texts/choices';
import { readOptions } from '../../texts/options';
import { genOptTxtAda, genOptTxtEnnJure } from '../../texts/ranger-options';
import type { NewLevel } from '../new-level';
import { inPlaceOf, remove, removeKnown } from './features';
import { byParameter, untaken } from './offers';
import { type Answer, ask, type ClassOption, type Offer, type OptionChoice } from './option';

const kinds = favouredEnemies.map(({ power }) => power);
const FIRST_OUTSIDER = 3780;
const LAST_OUTSIDER = 3788;

/** The kind that was chosen further up on the form. */
const chosenNow = ({ record }: NewLevel) => kinds.find((kind) => isPouIn(record.pouvoirs_de_classe_fin, kind)) ?? 0;

/**
 * Any of these five features opens the same question, and the chosen kind takes its place.
 */
const steps = [3921, 3922, 3923, 3924, 3925];

export const favouredEnemy: ClassOption = {
  features: steps,
  questions: [
    ask('lev3_favoredEnemy', 'Favored Enemy', (level) => byParameter(untaken(level, powersIn(kinds)), level), {
      event: 'changeEnnJure',
    }),
  ],
  take: inPlaceOf(...steps),
};

const ENEMY_BONUS = 3935;

/**
 * `chosenNow` reads the record, so `favouredEnemy` has to have stored its pick before these
 * choices are built. Without a pick the kind counts as 0.
 */
export const favouredEnemyBonus: ClassOption = {
  features: [ENEMY_BONUS],
  questions: [
    ask('lev3_bonusFavoredEnemy', 'Favored Enemy Bonus', (level) =>
      readOptions(genOptTxtEnnJure(chosenNow(level), level.character?.pouvoirs_du_perso ?? '', level.language)),
    ),
  ],
  take(level, [kind]) {
    remove(level, ENEMY_BONUS);
    // Built after the removal, so the bonus feature itself is not part of it. It joins the
    // character's earlier powers with those of this level, which lets a kind chosen just now count
    // as had.
    const had = (level.character?.pouvoirs_du_perso_base ?? '') + level.record.pouvoirs_de_classe_fin;
    level.record.pouvoirs_de_classe_fin += chgtEnnJure(had, Number(kind));
  },
};

// Adaptation

const ADAPTATION = 6645;

/** The kinds that the character fights, all outsiders as one. */
function ownKinds({ character }: NewLevel): number[] {
  const chosen = entriesOf(character?.pouvoirs_du_perso_base).map(Number);
  const own = chosen.filter((id) => kinds.includes(id));
  // The first outsider id passes unchanged and the later ones become it, then the set drops
  // repeats: 3780, 3783 and 3791 give 3780 and 3791.
  return [...new Set(own.map((id) => (id > FIRST_OUTSIDER && id <= LAST_OUTSIDER ? FIRST_OUTSIDER : id)))];
}

/** "Outsider (air)" stands for all outsiders. */
const plainName = (name: string) => /^(Extérieur|Outsider)/.exec(name)?.[0] ?? name;

function kindsToAdaptTo(level: NewLevel): OptionChoice[] {
  const named = byParameter(powersIn(ownKinds(level)), level);
  // Sorted again after the names are shortened, since shorter names can change the order.
  return byText(named.map(({ text, value }) => ({ text: plainName(text), value })));
}

function unadaptedKinds(level: NewLevel): OptionChoice[] {
  // The slash in front lets each entry be matched from its start: "/3780_" is found in
  // "/3791_6/3780_2", but not inside a longer number that merely ends in 3780.
  const adapted = `/${getValBazChp(level.character?.option_baz ?? '', 'adaptation', 'str')}`;
  return kindsToAdaptTo(level).filter(({ value }) => !adapted.includes(`/${value}_`));
}

/** The abilities of a kind; the same kind does not teach one twice. */
const abilities = (kind: Answer, level: NewLevel, already = ''): OptionChoice[] =>
  level.character && kind !== undefined
    ? readOptions(genOptTxtAda(level.character, Number(kind), level.language, already))
    : [];

/** Abilities that ask for a skill: "kind_ability". */
const obsession = ['3793_7'];
/**
 * Kind and ability joined as in `entry` below; both places must build the pair the same way.
 */
const focus = ['3791_6', '3795_4'];

/**
 * Either of the two adaptations can ask for the skill. Unanswered parts turn into the text
 * "undefined", which matches no listed pair.
 */
const skills =
  (askedBy: readonly string[], belongs: (name: string) => boolean = () => true): Offer =>
  ({ language }, [kind1, ability1, kind2, ability2]) =>
    [`${kind1}_${ability1}`, `${kind2}_${ability2}`].some((entry) => askedBy.includes(entry))
      ? choicesOf(
          Competences_leveling.where(({ nom_EN }) => belongs(nom_EN)),
          language,
        )
      : [];

const event = 'changeAdapt';

/**
 * Answers are read by position, so the order of the questions must match the destructuring in
 * `take` and `skills`. The second adaptation is offered only to a character with more than one
 * kind, outsiders counting as one.
 */
export const adaptation: ClassOption = {
  features: [ADAPTATION],
  questions: [
    ask('lev3_FEadaptation_1', 'Adaptation - New Favored Enemy', kindsToAdaptTo, { event }),
    ask('lev3_adaptation_1', 'Ability', (level, [kind]) => abilities(kind, level), { event }),
    ask(
      'lev3_FEadaptation_2',
      'Adaptation #2 - Favored Enemy',
      (level) => (ownKinds(level).length > 1 ? unadaptedKinds(level) : []),
      { event },
    ),
    ask(
      'lev3_adaptation_2',
      'Ability',
      (level, [kind1, ability1, kind2]) => abilities(kind2, level, kind1 === kind2 ? `${ability1},` : ''),
      { event },
    ),
    ask(
      'lev3_adaptation_osbession',
      'Obsessive',
      skills(obsession, (name) => /^(Craft|Profession)/.test(name)),
    ),
    ask('lev3_adaptation_talent', 'Skill Focus', skills(focus)),
  ],
  take(level, [kind1, ability1, kind2, ability2, craft, skill]) {
    removeKnown(level, ADAPTATION);
    // Adds the skill where the ability needs one: kind 3793, ability 7 and craft 12 give
    // "3793_7#12", while a pair in neither list stays as it is.
    const entry = (kind: Answer, ability: Answer) => {
      const learnt = `${kind}_${ability}`;
      if (obsession.includes(learnt)) return `${learnt}#${craft}`;
      return focus.includes(learnt) ? `${learnt}#${skill}` : learnt;
    };
    // The second adaptation is optional and joins only when its ability was answered, as in
    // "3793_7#12/3791_2".
    const entries = [entry(kind1, ability1), ...(ability2 === undefined ? [] : [entry(kind2, ability2)])];
    // Without a first ability nothing is stored, which keeps an entry with "undefined" in it out
    // of the record.
    if (ability1 !== undefined) level.record.adaptation = entries.join('/');
  },
};
