/*
 * Registers the bracketed texts of prestige-class powers by power id, as a side effect of loading
 * the module. A bracket function bound to a class swaps the level in the text context for the
 * creature's level in that class, so `level`, `half` and `t.level` inside its parts count from
 * there. Entries made with plain `brackets` keep the level they are given, and their figures come
 * from the creature's record instead.
 */
import { powerIds } from '../../model/ids/powers';
import { half, reached } from '../levels/by-level';
import { calcNivGueDon } from '../levels/option-levels';
import { calcNLSmax } from '../spells/caster-levels';
import { atLeast, gained, level, modifier } from '../tables/growth';
import { information } from '../tables/information';
import { bonus, brackets, bracketsByClass, casterLevel, count, dc, type Part, pair, uses } from './parts';

const arcaneArcher = bracketsByClass('arcaneArcher');
const rageProphet = bracketsByClass('rageProphet');
const holyVindicator = bracketsByClass('holyVindicator');
const harrower = bracketsByClass('harrower');
const hellknight = bracketsByClass('hellknight');
const redMantisAssassin = bracketsByClass('redMantisAssassin');

/**
 * `bonus` writes the plus sign itself, so the floor of 0 keeps a Charisma penalty from reading
 * "+-1".
 */
const charismaBonus = bonus(atLeast(0, modifier('charisme')));
const stigmataActions = { 0: 'standard action', 6: 'move action', 10: 'swift action' };

/**
 * Carries its own comma because it is a single part: level 6 gives "+3, activated with a move
 * action".
 */
const stigmata: Part = (t) =>
  `+${half(t.level)}${t.said(', activated with a ')}${t.said(reached(t.level, stigmataActions))}`;

/**
 * The first match wins, so a creature with both powers gets the full level. At level 6 the results
 * are "+1/+6", "+1/+3" or plain "+1".
 */
const spiritGuide: Part = ({ c, level }) => {
  if (c.has(powerIds.spiritWarrior)) return `+1/+${level}`;
  return c.has(powerIds.spiritGuardian) ? `+1/+${half(level)}` : '+1';
};

/**
 * Below level 8 the empty text is dropped by `written`, which leaves the caster level alone in the
 * brackets.
 */
const mantisForm: Part = (t) => (t.level < 8 ? '' : t.said(t.level >= 10 ? 'Death Mantis' : 'Blood Mantis'));

/** The level that counts for a fighter's feats. */
const fighterLevel: Part = (t) => `${t.said('fighter')} ${calcNivGueDon(t.c.record)}`;

information({
  4031: arcaneArcher(count(level, 'arrows'), uses()), // Hail of Arrows
  // Diverse Training
  4051: brackets(
    casterLevel((_, c) => 1 + calcNLSmax(c, 'profane', true)),
    fighterLevel,
  ),
  // Invisible Thief
  4224: brackets(
    casterLevel((_, c) => c.record.nls_profane_max),
    uses('rd'),
  ),
  6015: rageProphet(spiritGuide), // Spirit Guide
  6019: rageProphet((t) => (t.level >= 7 ? `${t.said('CL')} ${t.said('and')} ${t.said('DC')}` : t.said('CL'))), // Ragecaster
  6029: holyVindicator(stigmata), // Stigmata
  7589: harrower(count(level, 'cards'), uses()), // Spirit Deck
  7599: hellknight(pair(charismaBonus, bonus(level)), uses()), // Smite Chaos
  7602: hellknight(bonus(gained(2, 3))), // Hellknight Armor
  7641: redMantisAssassin(dc((level, c) => 10 + level + c.modifier('charisme'))), // Prayer Attack
  7642: redMantisAssassin(count(level, 'rd'), uses()), // Red Shroud
  7645: redMantisAssassin(mantisForm, casterLevel(level)), // Mantis Form
  7662: brackets(fighterLevel), // Fighter Training
});
