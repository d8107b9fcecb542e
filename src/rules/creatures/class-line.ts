import { getTextLangue } from '../../app/language';
import { Monstre } from '../../model/monstre';
import { Dieux } from '../../store/origins';
import type { Context } from '../context';
import { classLevels } from '../levels/class-levels';
import { className, servedDeity } from '../texts/class-lines';
import { ending } from '../texts/names';
import { hasTemplate, templateNames } from './templates';

/** "Dwarf warrior 1 [advanced, giant]", '' for a creature without classes and templates. */
function classLine(c: Context, creature: Monstre): string {
  const { langue } = c.master;
  const deity = Dieux.getById(creature.dieu)?.[`nom_${ending(langue)}`] ?? '';
  const classes = classLevels(c.record)
    .slice(0, 5)
    .filter(([id]) => id !== 0)
    .map(([id, level]) => {
      const name = className(id, creature.ecole, langue).toLowerCase();
      return `${name}${servedDeity(id, deity, langue)} ${level}`;
    });
  const tags = templateNames.flatMap((line) => {
    const held = Object.entries(line).find(([template]) => hasTemplate(c, template));
    return held ? getTextLangue(held[1], langue) : [];
  });
  if (classes.length === 0 && tags.length === 0) return '';
  const race = creature[`race_${ending(langue)}`];
  return [race, classes.join('/'), tags.length > 0 ? `[${tags.join(', ')}]` : ''].filter(Boolean).join(' ');
}

Monstre.rules<Context>({ niveau_txt: (c, _, creature) => classLine(c, creature) });
