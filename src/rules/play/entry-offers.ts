/** Options that depend on the character, on the power or on what is entered in another field. */

import { labelText } from '../../app/language';
import type { Domaine } from '../../model/domaine';
import type { Pouvoir } from '../../model/pouvoir';
import { Domaines } from '../../store/domains';
import { Dons, Dons_deroulePas } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { entriesOf } from '../../text/id-lists';
import { intPar } from '../../text/parameters';
import { premLetMaj } from '../../text/vocabulary';
import type { Context } from '../context';
import { calcNivJugement } from '../levels/feature-levels';
import { powersIn } from '../powers-in';
import { byText, type Choice, choicesOf } from '../texts/choices';
import { labelOf } from '../texts/names';
import type { Entered } from './entered';
import { choosesHaste, formsFor } from './forms';

/**
 * Cuts a label down to its first word, so "Outsider (water)" becomes "Outsider". It is
 * case-sensitive, which is why it is applied after the first letter is capitalized.
 */
const outsider = /^(Outsider|Ext[eé]rieur).*/;

/** The favoured enemies of which a ranger has taken on something. */
export function adaptedEnemies(c: Context): Choice[] {
  // The option is a list of ids divided by "/". Ids that belong to no power are dropped.
  const enemies = c
    .optionText('adaptation')
    .split('/')
    .map((entry) => Pouvoirs.getById(Number.parseInt(entry, 10)))
    .filter((enemy) => enemy !== undefined);
  const nameOf = (enemy: Pouvoir) => premLetMaj(intPar(labelOf(enemy, c.language))).replace(outsider, '$1');
  return byText(enemies.map((enemy) => ({ text: nameOf(enemy), value: enemy.id })));
}

/** Alignments against which a judgment protects, by those of which they are the opposite. */
const opposites = [
  { of: /E$/, name: 'good', value: 1 },
  { of: /G$/, name: 'evil', value: 2 },
  { of: /^L/, name: 'chaotic', value: 3 },
  { of: /^C/, name: 'law', value: 4 },
];

export function opposedAlignments(c: Context): Choice[] {
  // Below judgment level 10 there is nothing to choose, whatever the alignment.
  if (calcNivJugement(c, 'resilience') < 10) return [];
  // Each letter is tested by itself: "LG" offers evil (2) and chaotic (3), "LN" only chaotic, and
  // "N" nothing.
  return opposites
    .filter(({ of }) => of.test(c.record.alignement))
    .map(({ name, value }) => ({ text: labelText(name, c.language), value }));
}

export function bloodlines(c: Context): Choice[] {
  return choicesOf(
    Domaines.where(({ domaine }) => domaine === 'lignage'),
    c.language,
  );
}

/**
 * Runs parallel to the fields `pou1` to `pou5` of a bloodline: the third level, 9, belongs to
 * `pou3`.
 */
const levelsOfPowers = [1, 3, 9, 15, 20];

/** The powers of the bloodline entered; each is kept with the level at which it comes: "3294/9". */
export function bloodlinePowers(c: Context, _: Pouvoir, { pougest_lignage }: Entered): Choice<string>[] {
  const bloodline = Domaines.getById(Number(pougest_lignage));
  // One field may list several powers, hence the flattening. The value holds a "/" itself, so its
  // control has to be the last one in the kept entry.
  return byText(
    levelsOfPowers.flatMap((level, place) =>
      powersIn(entriesOf(bloodline?.[`pou${place + 1}` as keyof Domaine] as string | undefined)).map((power) => ({
        text: `${labelOf(power, c.language)} (${level})`,
        value: `${power.id}/${level}`,
      })),
    ),
  );
}

export function feats(c: Context, power: Pouvoir): Choice[] {
  // Any kind other than `donEq` gets the combat feats.
  const kind = power.variable_a_entrer === 'donEq' ? 'don_equipe' : 'don_de_combat';
  return choicesOf(
    Dons_deroulePas.where((feat) => feat[kind]),
    c.language,
  );
}

/** The members of the family of feats that was entered: Weapon Focus for one weapon or another. */
export function variantsOfFeat(c: Context, _: Pouvoir, { pougest_donLis1 }: Entered): Choice[] {
  const family = Pouvoirs.getById(Number(pougest_donLis1));
  // A feat that is no family has no variants. The second control then stays empty and the feat
  // itself is kept.
  if (!family?.base_de_deroulement) return [];
  return choicesOf(
    Dons.where((feat) => feat.deroule_sur_pouId === family.id),
    c.language,
  );
}

/**
 * The position is the haste handed to `formsFor`, where each step takes 2 off the druid level: a
 * swift action at level 8 counts as level 4.
 */
const paces = ['Standard Action', 'Move Action', 'Swift Action'];

export function hastes(c: Context, power: Pouvoir): Choice[] {
  if (!choosesHaste(c, power.id)) return [];
  return paces.map((text, value) => ({ text: labelText(text, c.language), value }));
}

export function forms(c: Context, power: Pouvoir, { pougest_tpsIncant }: Entered): Choice[] {
  // Without a time entered, `Number` gives NaN, which falls back to 0, the standard action.
  return choicesOf(formsFor(c, power.id, Number(pougest_tpsIncant) || 0), c.language);
}

/**
 * The number that `speeds` gives to Fly; the two have to agree.
 */
const FLY = 1;
const grades = ['clumsy', 'poor', 'average', 'good', 'perfect'];

export function manoeuvrabilities(c: Context, _: Pouvoir, { pougest_vd }: Entered): Choice[] {
  if (Number(pougest_vd) !== FLY) return [];
  // Counted from 1, so "good" is 4. That leaves 0 for no manoeuvrability, which is what gets kept
  // for the other kinds of speed.
  return grades.map((text, place) => ({ text: premLetMaj(labelText(text, c.language)), value: place + 1 }));
}
