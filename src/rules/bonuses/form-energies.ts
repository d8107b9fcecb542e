/**
 * Resistance and vulnerability to energies in another form. By the spell, a creature has the form's own resistance, or
 * a fixed one to whatever the form resists.
 */

import { powerIds } from '../../model/ids/powers';
import { IMMUNE } from '../../model/ids/resistances';
import { byForm, type FormRule, possessedBody } from '../forms/shape-spells';
import { bonus, each } from '../tables/bonuses';

type Share = 'own' | number;
type Spells = Readonly<Record<number, Share>>;

const strongForms: Spells = {
  2545: 20, // Beast Shape IV
  2827: 20, // Giant Form I
  2828: 'own', // Giant Form II
  2830: 20, // Plant Shape II
  2831: 20, // Plant Shape III
  7908: 20, // Undead Anatomy III
  7909: 30, // Undead Anatomy IV
  8033: 20, // Monstrous Physique IV
};
const dragons: Spells = {
  2832: 'own', // Form of the Dragon I
  2833: 'own', // Form of the Dragon II
  2834: IMMUNE, // Form of the Dragon III
};
const elementals: Spells = {
  2835: 20, // Elemental Body I
  2836: 20, // Elemental Body II
  2837: 20, // Elemental Body III
  1080: 20, // Elemental Body IV
};

const changers = [powerIds.wildShape, powerIds.greaterPolymorph, powerIds.shapechange];
const allChangers = [...changers, powerIds.changeShape, powerIds.polymorph];

const resistances = [
  { field: 'res_acide', spells: { ...strongForms, ...dragons }, countingAs: changers },
  { field: 'res_elec', spells: { ...strongForms, ...dragons }, countingAs: changers },
  { field: 'res_feu', spells: { ...strongForms, ...dragons, ...elementals }, countingAs: allChangers },
  { field: 'res_froid', spells: { ...strongForms, ...dragons }, countingAs: changers },
  { field: 'res_son', spells: strongForms, countingAs: changers },
] as const;

for (const { field, spells, countingAs } of resistances) {
  const rule: FormRule<number> = (form, spell) => {
    const share = (spells as Spells)[spell];
    return share === 'own' ? form[field] : form[field] > 0 ? share : 0;
  };
  const ids = Object.keys(spells).map(Number);
  const isFixed = (spell: number) => ![IMMUNE, 'own'].includes((spells as Spells)[spell]);
  bonus(
    field,
    byForm({
      spells: each(ids, rule),
      countingAs,
      keptWithoutForm: ids.filter(isFixed),
      nothing: 0,
    }),
  );
}

const weakening = [...Object.keys(strongForms).map(Number), powerIds.plantShapeI];
const dragonsToo = [...weakening, ...Object.keys(dragons).map(Number)];

const vulnerabilities = [
  { field: 'vul_acide', spells: weakening, countingAs: changers },
  { field: 'vul_elec', spells: weakening, countingAs: changers },
  { field: 'vul_feu', spells: dragonsToo, countingAs: changers },
  { field: 'vul_froid', spells: [...dragonsToo, ...Object.keys(elementals).map(Number)], countingAs: allChangers },
  { field: 'vul_son', spells: weakening, countingAs: changers },
] as const;

for (const { field, spells, countingAs } of vulnerabilities) {
  const copied: FormRule<boolean> = (form) => form[field];
  bonus(field, {
    ...byForm({ spells: each(spells, copied), countingAs, nothing: false }),
    2566: (c) => possessedBody(c)?.[field] ?? false, // Magic Jar
  });
}
