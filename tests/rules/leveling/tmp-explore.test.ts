/*
 * Walks four classes from level 1 to 20 and prints the features of each level, the options asked
 * for and the time taken to build the form. It holds no expectations, so it fails only when
 * something throws. Each level gets a newly built character, so what earlier levels brought is
 * carried along in base and fields.
 */
import { it } from 'vitest';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import { takeFeatures } from '../../../src/rules/leveling/class-choice';
import { optionForm, takeOptions } from '../../../src/rules/leveling/class-options/form';
import { NewLevel } from '../../../src/rules/leveling/new-level';
import '../../../src/rules/leveling';
import { Classes } from '../../../src/store/classes';
import { character } from '../character';

it('levels', () => {
  for (const name of ['barbarian', 'druid', 'sorcerer', 'paladin']) {
    const perso = undefined as any;
    let base = '';
    const fields = {} as any;
    for (let n = 1; n <= 20; n++) {
      const classe = Classes.records.find((c) => c.nom_EN.toLowerCase() === name)!.id;
      const who = n > 1 ? character(`human ${name} ${n - 1}`, { with: fields }) : undefined;
      // The new character knows nothing of the options taken in earlier rounds; their powers are
      // handed over here.
      if (who) who.pouvoirs_du_perso_base = base;
      const level = new NewLevel(new NouveauPerso({ creation: n === 1, classe, alignement: 'LG' }), who);
      takeFeatures(level);
      const t0 = performance.now();
      const form = optionForm(level);
      const t1 = performance.now();
      // Prints at most 14 choices of a field, followed by the full number in brackets.
      const text = form.flatMap((o) =>
        o.fields
          .filter((f) => f.isAsked)
          .map(
            (f) =>
              `${f.title.join(' ')}: ${f.choices
                .map((c) => c.text)
                .slice(0, 14)
                .join('|')} (${f.choices.length}) ${f.answer}`,
          ),
      );
      // Must come before the next two lines, which collect the powers and the bloodline of this
      // level for the following rounds.
      takeOptions(level);
      base += level.record.pouvoirs_de_classe_fin;
      if (level.record.lignage) fields.lignage = level.record.lignage;
      console.log(
        name,
        n,
        level.record.pouvoirs_de_classe,
        '→',
        level.record.pouvoirs_de_classe_fin,
        text,
        (t1 - t0).toFixed(1),
      );
    }
  }
});
