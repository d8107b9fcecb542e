/** How the rolls of an attack are told, with signs of the icon font. */

import { getTextLangue } from '../../app/language';
import { TypeDeMonstres } from '../../store/creature-types';
import { safeText } from '../../text/entities';
import { bilingual, type Language, languageSuffix } from '../../text/language';
import { wordingIn } from '../wording';
import type { Outcome, Roll, RolledAttack } from './attack';
import { roll, sumOf } from './rolls';

const green = '#00CC00';
const blue = '#66CCFF';
const pink = '#CC3366';
const red = '#FF0000';
const orange = '#FF6600';
const yellow = '#FFFF00';

/** A sign is read out only where no word beside it says the same. */
function glyph(letter: string, colour = '', meaning = ''): string {
  // With a meaning, the sign is announced as an image of that name; without one, screen readers
  // skip the letter, which means nothing by itself.
  const read = meaning ? `role="img" aria-label="${meaning}"` : 'aria-hidden="true"';
  // An empty colour writes no colour rule, so the sign takes that of the text around it.
  return `<span ${read} style="font-family:glyphex;font-size:0.75em${colour && `;color:${colour}`}">${letter}</span> `;
}

const damageSign = (language: Language) => glyph('e', pink, getTextLangue('Damage', language));
const enemySign = glyph('p', blue);

/** Green when everyone is hit, blue when only hated creatures are. */
function colourOf(outcome: Outcome, isHatedHit: boolean): string {
  return outcome !== 'miss' ? green : isHatedHit ? blue : '';
}

/**
 * A die of 14 with a bonus of 5 reads "[14]+5: 19", the total in bold. The plus is written
 * whatever the bonus is, so -2 gives "+-2" at this stage.
 */
const rolledText = ({ die, bonus, total }: Roll) => `[${die}]+${bonus}: <b>${total}</b> `;

/** A card of the decks for critical hits and fumbles, by number. It is set apart, or it would be taken for damage. */
function card(language: Language): string {
  // The card is drawn while the text is built, so building the text again draws another. Only the
  // text of the roll is used; its number enters no total.
  const sign = glyph('e', pink, bilingual(['Card', 'Carte'], language));
  return `<span class="drawn-card">${sign}${roll('1d52', language).text}</span>`;
}

/**
 * The places must match those of against in a rolled attack, which is read with the same index.
 * Reordering this list would put amounts under the wrong alignment; to change only the order
 * shown, change alignmentOrder.
 */
export const alignments = ['Evil', 'Good', 'Lawful', 'Chaotic'];
/** Chaotic stands before lawful. */
export const alignmentOrder = [0, 1, 3, 2];

export function typeName(type: number, language: Language): string {
  // A type that the store does not know gets an empty name.
  return TypeDeMonstres.getById(type)?.[`nom_${languageSuffix(language)}`] ?? '';
}

const row = (sign: string, name: string, amount: string | number) => `${sign}${name}: +${amount}<br>`;

function confirmationText(rolled: RolledAttack, language: Language): string {
  const { confirmation, critical, isFumble, hated, outcome } = rolled;
  const { said } = wordingIn(language);
  // A confirmed fumble roll is told first and ends the text, so no critical hit is told with it.
  // The sign turns red only for a bad fumble.
  if (isFumble && confirmation) {
    const sign = glyph('K', rolled.isBadFumble ? red : '');
    return `${sign}${said('Fumble confirmation')}<br>${rolledText(confirmation)}${card(language)}<br>`;
  }
  if (!critical) return '';
  const isOfHated = hated.some((type) => type.outcome === 'critical');
  // Green if the critical hit counts against everyone, blue if only against a hated type, and
  // uncoloured if it was not confirmed. The critical damage is shown in all three cases.
  const sign = glyph('F', outcome === 'critical' ? green : isOfHated ? blue : '');
  const dealt = `${damageSign(language)}${critical.text} ${card(language)}`;
  // Critical damage may come without a confirmation roll; then only the damage and the card are
  // told.
  return `${sign}${said('Critical confirmation')}<br>${confirmation ? rolledText(confirmation) : ''}${dealt}<br>`;
}

/**
 * Lists what the attack adds beside its damage. Amounts of zero are falsy and fall out in the
 * filter, so no "+0" row appears. The vicious sign is yellow on a miss and orange otherwise.
 */
function beside({ against, hated, sneak, vicious, outcome }: RolledAttack, language: Language): string {
  const { said } = wordingIn(language);
  return [
    ...alignmentOrder.map((place) => against[place] && row(enemySign, said(alignments[place]), against[place])),
    ...hated.map(({ type, extra }) => extra && row(enemySign, typeName(type, language), extra)),
    sneak && row(enemySign, said('Sneak Attack'), sneak),
    vicious && `${glyph('i', outcome === 'miss' ? yellow : orange)}${said('Vicious')}: -${vicious}<br>`,
  ]
    .filter(Boolean)
    .join('');
}

/** The rolls of one attack. */
export function attackText(rolled: RolledAttack, language: Language): string {
  const { attack, roll, damage, outcome, hated } = rolled;
  // Italic tags go before safeText handles the name, so that it gets the words without that
  // markup.
  const name = safeText(attack.entry.name.replaceAll(/<\/?i>/g, ''));
  const meaning = getTextLangue(outcome === 'miss' ? 'Miss' : 'Hit', language);
  const heading = `${glyph('l', colourOf(outcome, hated.length > 0), meaning)}${name} #${attack.turn}<br>`;
  const isConfirmed = outcome === 'critical' || hated.some((type) => type.outcome === 'critical');
  const parts = [confirmationText(rolled, language), beside(rolled, language)];
  // A confirmed critical hit is told straight after the damage, before the extras. Otherwise the
  // extras come first, next to the hit, and an unconfirmed critical or a fumble closes the text.
  const rest = isConfirmed ? parts : parts.toReversed();
  return `<p>${heading}${rolledText(roll)}${damageSign(language)}${damage.text}<br>${rest.join('')}</p>`;
}

/** "27 (fire 4)" */
export function totalText(totals: readonly number[], language: Language): string {
  // Place 0 holds untyped damage, hence the shift by one: fire is at 1 and sonic at 5. This order
  // must stay that of the totals in RolledDamage.
  const energies = ['fire', 'acid', 'cold', 'electricity', 'sonic']
    .map((energy, place) => [getTextLangue(energy, language), totals[place + 1]] as const)
    .filter(([, total]) => total !== 0)
    .map(([energy, total]) => `${energy} ${total}`);
  // The leading number includes the energies: [20,4,0,0,3,0] gives "27 (fire 4, electricity 3)".
  // Six zeros give "0" without parentheses.
  return sumOf(totals) + (energies.length > 0 ? ` (${energies.join(', ')})` : '');
}

/**
 * Signs for the summary and the rend line. They carry no label, since words follow them there.
 */
export const signs = {
  target: glyph('6', pink),
  enemy: enemySign,
  vicious: glyph('i', orange),
  // Keeps the colours of colourOf: green for everyone, blue for hated types only, none for nobody.
  damage: (colour: 'everyone' | 'hated' | 'nobody') => glyph('e', { everyone: green, hated: blue, nobody: '' }[colour]),
};
