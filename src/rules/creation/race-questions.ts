/*
 * Lists the questions that racial traits put to a player, each with a function that finds the
 * records to choose among. Most answers are powers gained, and `gains` builds those questions so
 * that they share one field and the bracket setting. The other two are written out because they
 * answer into fields of their own.
 */
import { powerIds } from '../../model/ids/powers';
import { Pouvoirs } from '../../store/powers';
import { adoptiveParents } from './adoptive-parents';
import { type Question, spellsUpTo } from './questions';

/** The forms of a power carry its French name: "Talent [Acrobaties]". */
const formsNamed = (name: string) => () =>
  Pouvoirs.where(({ nomCS_FR }) => nomCS_FR.toLowerCase().startsWith(`${name} [`));

const EXOTIC_WEAPON = 362;
/**
 * Matches on `deroule_sur_pouId`, not on the power's own id.
 */
const familiarWeapons = () =>
  Pouvoirs.where(({ deroule_sur_pouId }) =>
    [powerIds.martialWeaponProficiency, EXOTIC_WEAPON].includes(deroule_sur_pouId),
  );

type RaceQuestion = Question<'dons_sup' | 'infernalBastard' | 'parents_adopt'>;

/** The answer is a power that the character gains. */
const gains = (trait: number, itemId: string, label: string, among: RaceQuestion['among']): RaceQuestion => ({
  ...{ trait, itemId, label, among },
  inBrackets: true,
  field: 'dons_sup',
});

/**
 * Names given to `formsNamed` must be in lower case, since only the record's name is lowered:
 * "Talent [Acrobaties]" is matched by "talent [".
 */
export const raceQuestions: readonly RaceQuestion[] = [
  gains(74, 'crea15_adaptabilite', 'Adaptability', formsNamed('talent')),
  gains(78, 'crea15_ancestralWeapon', 'Ancestral Weapon', familiarWeapons),
  gains(112, 'crea15_obsessive', 'Obsessive', formsNamed('obsession')),
  gains(117, 'crea15_academician', 'Academician', formsNamed('erudit')),
  gains(135, 'crea15_sensPratique', 'Practicality', formsNamed('sens pratique')),
  gains(137, 'crea15_heartFields', 'Heart of the Fields', formsNamed('au coeur des champs')),
  {
    trait: 6789,
    itemId: 'crea15_infernalBastard',
    label: 'Infernal Bastard',
    // Wrapped in a function so that the spells are looked up when the question is asked.
    among: () => spellsUpTo(0),
    field: 'infernalBastard',
  },
  {
    trait: 4427,
    itemId: 'crea15_adoptParents',
    label: 'Adoptive Parentage',
    among: adoptiveParents,
    field: 'parents_adopt',
  },
];
