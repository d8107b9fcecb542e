/*
 * Builds a table of the listed skills from a context made anew for the character, so it reads no
 * stored section. Each row gives the total and then the parts that skillModifiers found for it.
 */
import { getTextLangue } from '../../app/language';
import type { Perso } from '../../model/perso';
import { inOrder } from '../../platform/store';
import { languageSuffix } from '../../text/language';
import { signed } from '../../text/signs';
import { contextOf } from '../character-context';
import { skillModifiers } from '../skills/breakdown';

/** The skills that a character can use, with what makes up each modifier. */
export function htmlViewSkills(perso: Perso): string {
  const language = languageSuffix(perso.langue);
  const listed = [...skillModifiers(contextOf(perso)).values()].filter((modifier) => modifier.isListed);
  // Sorted by the nomCS_ name of the language, while the row shows the nom_ one.
  const ordered = inOrder(
    listed.map((modifier) => ({ ...modifier, name: modifier.skill[`nomCS_${language}`] })),
    ['name'],
  );
  const rows = ordered.map(({ skill, total, ranks, ability, bonus, training, penalty }) => {
    // The penalty is turned negative for display; a penalty of 0 still prints as "0". These five
    // cells must keep the order of the last five titles below.
    const parts = [ranks, ability, bonus, training, -penalty].map((part) => `<td>${part}</td>`).join('');
    return `<tr><th scope="row">${skill[`nom_${language}`]}</th><td><b>${signed(total)}</b></td>${parts}</tr>`;
  });
  const titles = ['Skill', 'mod.', 'Rk.', 'abi.', 'mag.', 'cla.', 'pen.'];
  const head = titles.map((title) => `<th scope="col">${getTextLangue(title, perso.langue)}</th>`).join('');
  return `<table><tr>${head}</tr>${rows.join('')}</table>`;
}
