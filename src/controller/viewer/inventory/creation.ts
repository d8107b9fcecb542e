/** The player makes an item. */

import { addObjPerso } from '../../../app/custom-items';
import { t } from '../../../app/screen-texts';
import type { Propriete } from '../../../model/propriete';
import { alertBox, Checkbox, Fieldset, type Handlers, type Screen, Select } from '../../../platform/ui';
import { type ChosenAbility, customItemText, effectiveBonus, type Head } from '../../../rules/items/custom-item-text';
import {
  abilitiesFor,
  type CustomKind,
  customKindOf,
  isDouble,
  takesSpikes,
  takesStrength,
} from '../../../rules/items/custom-kinds';
import { labelOf } from '../../../rules/texts/names';
import { Materiaux } from '../../../store/materials';
import { Sorts } from '../../../store/power-lists';
import { languageSuffix } from '../../../text/language';
import { isInt } from '../../../text/numbers';
import { typedAmount } from '../../../text/units';
import { abilityLine, basePickers, invcreaobj, named, spellLevels } from '../../../view/viewer/inventory/creation';
import { noteKept } from '../../leaving';
import { studied } from '../character';

/**
 * Runs the form on which the player describes an item, and turns it into the text that addObjPerso
 * stores. A change of kind runs down through showKind, showBase and showBonuses, each showing or
 * filling what depends on the level above. The ticked abilities live in the form as numbered
 * lines, and shownAbilities tells which ability each line stands for, so the two must change
 * together. On confirmation the whole form is read at once and customItemText decides whether it
 * makes an item.
 */
export const creationRoutes: Handlers = {
  changeCreaTypeObj: showKind,
  changeCreaTypeArme: showBase,
  changeLet: showSpells,
  calcEffectiveBonus: showBonuses,
  valCreaObjTap: onValCreaObj,
};

export function openCreation(): Screen {
  const screen = invcreaobj.create(studied().langue);
  showSpells(screen);
  showKind(screen);
  // Called once the form has its first values, and again after each successful creation.
  noteKept(screen);
  return screen;
}

const kindOf = (screen: Screen) => customKindOf(screen.number('inv_creaObjTyp'));
/**
 * The kind names its base picker by key; a kind without a base gives 0.
 */
const baseOf = (screen: Screen, { base }: CustomKind) => (base ? screen.number(basePickers[base].itemId) : 0);

/** Asks for what an item of the kind is about. */
function showKind(screen: Screen): void {
  const kind = kindOf(screen);
  const { langue } = studied();
  const { base, worksAs, isValuable, holds } = kind;
  // Each field is shown by a trait of the kind: worksAs brings size, enhancement and effective
  // bonus, isValuable brings weight and price, holds brings the caster level. The linked spell and
  // the metamagic choice also need isNamed.
  const isShown: Record<string, boolean> = {
    inv_creaObjMasTai: worksAs !== undefined,
    inv_creaObjAltAll: worksAs !== undefined,
    inv_creaObjAltEq: worksAs !== undefined,
    inv_creaObjPdsPrix: isValuable === true,
    inv_creaObjNivNLS: holds !== undefined,
    inv_creaObjSortTabLie: holds?.isNamed === true,
    inv_creaObjMetaChoix: holds?.isNamed === true,
  };
  for (const [itemId, shown] of Object.entries(isShown)) screen.get(itemId).hidden = !shown;
  // For a kind without a base no field matches, so every base picker is hidden.
  for (const [field, { itemId }] of Object.entries(basePickers)) screen.get(itemId).hidden = field !== base;
  if (holds) screen.get('inv_creaObjNivSort', Select).setOptions(spellLevels(holds.highestLevel));
  if (worksAs) {
    const materials = Materiaux.where((material) => material[worksAs]).map((material) => ({
      text: labelOf(material, langue),
      value: material.id,
    }));
    // Both heads get the same materials, even while the second is hidden, so a later change to a
    // double base needs no new list.
    for (const head of heads) screen.get(`inv_creaObjMat${head}`, Select).setOptions(materials);
  }
  // What was ticked for another kind does not carry over.
  for (const head of heads) screen.get(`inv_creaObjProp${head}`, Fieldset).clear();
  // Runs after the boxes are cleared, because showBase carries over whatever is still ticked.
  showBase(screen);
}

/** Offers what the chosen weapon, armour and so on can have. */
function showBase(screen: Screen): void {
  const kind = kindOf(screen);
  const base = baseOf(screen, kind);
  const { langue } = studied();
  const double = isDouble(kind, base);
  screen.get('inv_creaObjForArc').hidden = !takesStrength(kind, base);
  screen.get('inv_creaObjPointes').hidden = !takesSpikes(kind, base);
  screen.get('inv_creaObjHead2').hidden = !double;
  screen.get('inv_creaObjAltEq2').hidden = !double;
  const abilities = abilitiesFor(kind, base, languageSuffix(langue));
  for (const head of heads) {
    // Read before the lines are replaced and before shownAbilities changes, because the ticked
    // boxes can be matched to their abilities only through the old list.
    const before = chosenAbilities(screen, head);
    // The second head is offered nothing unless the base is double, so its old choices vanish and
    // its box is hidden.
    const offered = head === 1 || double ? abilities : [];
    const lines = offered.map((ability) => {
      const chosen = before.find((one) => one.ability.id === ability.id);
      return abilityLine({ ability, isChosen: chosen !== undefined, option: chosen?.option }, head, langue);
    });
    const box = screen.get(`inv_creaObjProp${head}`, Fieldset);
    box.replace(...lines);
    box.hidden = lines.length === 0;
  }
  // Replaced only after both heads have been read with the old list, and before showBonuses, which
  // reads the new lines.
  shownAbilities = abilities;
  showBonuses(screen);
}

function showSpells(screen: Screen): void {
  const { langue } = studied();
  const letter = screen.text('inv_sortFirstLetter');
  // The comparison is case-sensitive, so the letter must be written as in the nomCS_ names.
  const spells = Sorts.where((spell) => spell[`nomCS_${languageSuffix(langue)}`].startsWith(letter));
  screen.get('inv_creaObjSortLie', Select).setOptions(named(spells, langue));
}

// Heads

const heads = [1, 2] as const;
/** The abilities in the order of their lines. */
let shownAbilities: readonly Propriete[] = [];

/**
 * Checkboxes, option pickers and shownAbilities are parallel: the same index means the same line
 * in each. An option that is not a number becomes 0.
 */
function chosenAbilities(screen: Screen, head: 1 | 2): ChosenAbility[] {
  const options = screen.all(`inv_creaObjProp${head}sel`, Select);
  return screen
    .all(`inv_creaObjProp${head}nom`, Checkbox)
    .flatMap((box, line) =>
      box.value ? [{ ability: shownAbilities[line], option: Number(options[line].value) || 0 }] : [],
    );
}

const headOf = (screen: Screen, head: 1 | 2): Head => ({
  enhancement: screen.number(`inv_creaObjAlt${head}`),
  material: screen.number(`inv_creaObjMat${head}`),
  abilities: chosenAbilities(screen, head),
});

function showBonuses(screen: Screen): void {
  for (const head of heads) {
    // effectiveBonus gives back an enhancement as well, which overwrites the field it was read
    // from. The form may therefore show another enhancement than the one entered.
    const { enhancement, effective } = effectiveBonus(headOf(screen, head));
    screen.fill({
      [`inv_creaObjAlt${head}`]: enhancement,
      [head === 1 ? 'inv_creaObjAltEq' : 'inv_creaObjAltEq2']: effective,
    });
  }
}

// Creation

async function onValCreaObj(screen: Screen): Promise<void> {
  const kind = kindOf(screen);
  // An amount that typedAmount cannot give becomes an empty text here.
  const extraCost = String(typedAmount(screen.text('inv_creaObjSurcout'), studied().langue) ?? '');
  // An unticked feat is kept as 0 instead of being dropped, so both positions stay filled: with
  // only the second ticked the result is 0 followed by that feat.
  const feats = heads.map((number) =>
    screen.checked(`inv_creaObjCheckMeta${number}`) ? screen.number(`inv_creaObjMeta${number}`) : 0,
  );
  const text = customItemText(
    {
      category: kind.category,
      nameEN: screen.text('inv_creaObjNomEN'),
      nameFR: screen.text('inv_creaObjNomFR'),
      base: baseOf(screen, kind),
      size: screen.number('inv_creaObjTai'),
      isMasterwork: screen.checked('inv_creaObjMai1'),
      heads: [headOf(screen, 1), headOf(screen, 2)],
      strength: screen.number('inv_creaObjForArc'),
      hasSpikes: screen.checked('inv_creaObjPointes'),
      weight: screen.text('inv_creaObjPoids'),
      price: screen.text('inv_creaObjPrix'),
      casterLevel: screen.number('inv_creaObjSortNLS'),
      spellLevel: screen.number('inv_creaObjNivSort'),
      extraCost,
      spell: screen.number('inv_creaObjSortLie'),
      metamagic: feats,
    },
    studied().langue,
  );
  // Resets only the form; the item text has already been made from the amount as typed.
  if (kind.holds && !isInt(extraCost)) screen.fill({ inv_creaObjSurcout: 0 });
  // Without a text nothing is stored, and the form keeps its entries so that the player can
  // correct them.
  if (text) {
    addObjPerso(text);
    noteKept(screen);
  }
  await alertBox(t('Alert'), t(text ? created : refused));
}

/**
 * This and the next text are keys for t, translated when the message is shown.
 */
const created = 'The item has been created - henceforth you can find it in the database.';
const refused = "The item hasn't been created - either it needs a name or a fields hasn't been filled properly.";
