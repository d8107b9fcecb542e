/*
 * Tests who an applicant is: level, race, size, hands, movement, languages, deity and alignment.
 * An existing character answers from its own fields; before it exists, the race and the level-up
 * record answer instead. Rows with a sign in their text parse it here, and the others leave the
 * parsing to the shared forms.
 */
import { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { getValBazChp } from '../../text/bazar';
import { entriesOf } from '../../text/id-lists';
import { idSet } from '../id-sets';
import { racesOfParts } from '../levels/favoured-class';
import { namesNoDeity } from '../texts/known-names';
import type { Applicant } from './applicant';
import { all, atLeast, type Checks, id, type Row, word } from './forms';

/** "5+" from size 5 up, "5-" down, "5=" just that size. */
const hasSize: Row = (text) => {
  const wanted = Number.parseInt(text, 10);
  const sign = text.at(-1);
  return ({ character, newRace }) => {
    // With neither a character nor a race the size is NaN, which fails all three comparisons.
    const size = character?.typ_taille ?? Number(newRace?.taille);
    return (sign === '+' && size >= wanted) || (sign === '-' && size <= wanted) || (sign === '=' && size === wanted);
  };
};

/**
 * The level being taken counts: a character of level 4 that is taking one meets "5". Only a
 * closing "-" turns the number into an upper limit.
 */
const hasLevel: Row = (text) => {
  const wanted = Number.parseInt(text, 10);
  return text.endsWith('-') ? (who) => who.level <= wanted : (who) => who.level >= wanted;
};

const RACIAL_HERITAGE = 5450;

function isOfRace(who: Applicant, race: number): boolean {
  const own = Number(who.own('race'));
  if (own === race || racesOfParts[own]?.includes(race)) return true;
  // A heritage chosen with this level goes before the stored one, and either counts only while the
  // feat is among the chosen powers.
  const heritage = who.levelUp?.heritage_racial || getValBazChp(who.character?.option_baz ?? '', 'heritage_racial');
  return who.chosen.has(RACIAL_HERITAGE) && Number(heritage) === race;
}

function worships(who: Applicant, deity: string): boolean {
  const typed = String(who.own('dieu_sup') ?? '');
  const none = typed === '' || namesNoDeity(typed);
  // The deity's number goes before the typed name. Who has neither compares as "0", so a condition
  // of 0 asks for no deity.
  return String(who.own('dieu') || (none ? 0 : typed)) === deity;
}

/** Speeds by their codes: the fields of characters, of races, and the beginning of what bonuses to them are called. */
const speeds = {
  vol: ['VD_vol', 'VD_vol', 'VD_vol_'],
  esc: ['VD_escalade', 'VD_esc', 'VD_esc_'],
  nag: ['VD_nage', 'VD_nage', 'VD_nag_'],
  cre: ['VD_creusement', 'VD_cre', 'VD_cre_'],
} as const;

function movesBy(who: Applicant, code: string): boolean {
  const [ofCharacter, ofRace, bonus] = speeds[code as keyof typeof speeds];
  const speed = who.character?.[ofCharacter] ?? who.newRace?.[ofRace] ?? 0;
  // A speed of 0 can still pass, through a power gained with this level that affects this way of
  // moving.
  return speed > 0 || entriesOf(who.gained).some((id) => Pouvoirs.getById(Number(id))?.affecte.includes(bonus));
}

export const identityChecks: Checks = {
  niv: hasLevel,
  race: id(isOfRace),
  tai: hasSize,
  nbmains: atLeast((who) => (who.character ?? new Perso({ race: who.newRace?.id })).nbmains),
  vd: word(movesBy),
  lang: all(id((who, language) => idSet((who.character?.langues ?? '') + (who.levelUp?.langues ?? '')).has(language))),
  dieu: word(worships),
  AL: word((who, alignment) => (who.own('alignement') || 'N') === alignment),
};
