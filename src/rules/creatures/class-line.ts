/*
 * Builds the text of a creature's classes and templates and registers it as the rule for
 * niveau_txt. Class entries and template tags are gathered separately and then joined behind the
 * race. When both are empty the result is '', so the race never stands alone.
 */
import { Monstre } from '../../model/monstre';
import { Dieux } from '../../store/origins';
import { languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { classLevels } from '../levels/class-levels';
import { className, servedDeity } from '../texts/class-lines';
import { hasTemplate, templateNames } from './templates';

/** "Dwarf warrior 1 [advanced, giant]", '' for a creature without classes and templates. */
function classLine(c: Context, creature: Monstre): string {
  const deity = Dieux.getById(creature.dieu)?.[`nom_${languageSuffix(c.language)}`] ?? '';
  // Entries with id 0 are dropped after the cut, so they still use up places among the five.
  const classes = classLevels(c.record)
    .slice(0, 5)
    .filter(([id]) => id !== 0)
    .map(([id, level]) => {
      const name = className(id, creature.ecole, c.language).toLowerCase();
      return `${name}${servedDeity(id, deity, c.language)} ${level}`;
    });
  // Each group of templates adds at most one tag, the first in the group's order that the creature
  // has.
  const tags = templateNames.flatMap((line) => {
    const held = Object.entries(line).find(([template]) => hasTemplate(c, template));
    return held ? c.said(held[1]) : [];
  });
  if (classes.length === 0 && tags.length === 0) return '';
  const race = creature[`race_${languageSuffix(c.language)}`];
  return [race, classes.join('/'), tags.length > 0 ? `[${tags.join(', ')}]` : ''].filter(Boolean).join(' ');
}

Monstre.rules<Context<Monstre>>({ niveau_txt: (c, _, creature) => classLine(c, creature) });
