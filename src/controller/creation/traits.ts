/*
 * Runs step four, where the player gathers traits from a list shown one type at a time. The list
 * of chosen traits holds the selection until the step is finished, and it is changed through
 * `choose` alone, which keeps order, badge and marks in step with it. Changing the type refills
 * only the other list, so traits already chosen from other types stay.
 */
import { getLa } from '../../app/studied';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Description, List, quietly, type Screen, Segmented } from '../../platform/ui';
import { keepTraitAnswers } from '../../rules/creation/trait-questions';
import { powersIn } from '../../rules/powers-in';
import { wizardRecord } from '../../store/new-character';
import { Traits } from '../../store/power-lists';
import { entriesOf, isPouInOu, listOf } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { aboutTrait, markTraits } from '../../view/creation/trait-lists';
import { crea4 } from '../../view/creation/traits';
import { markPane } from '../../view/parts/panes';
import type { Step } from './step';

export const traits: Step = {
  number: 4,
  open: () => build([]),
  reopen,
  finish,
  routes: {
    showPane: (screen, place: number) => markPane(screen.get('panes'), place),
    changeType: onChangeTypeTrait,
    disclosePou: onAddTrait,
    disclosePou2: onRemoveTrait,
    selectTrait: (screen) => describe(screen, available(screen)),
    selectTrait2: (screen) => describe(screen, chosen(screen)),
  },
};

function build(traits: readonly Pouvoir[]): Screen {
  const screen = crea4.create(getLa());
  // The chosen rows have to be there first, as `onChangeTypeTrait` marks the available traits by
  // them.
  choose(screen, traits);
  onChangeTypeTrait(screen);
  return screen;
}

function reopen(): Screen {
  const ids = entriesOf(wizardRecord().traits);
  return build(powersIn(ids));
}

const available = (screen: Screen) => screen.get('crea4_traits_dispo', List<Pouvoir>);
const chosen = (screen: Screen) => screen.get('crea4_traits_choisis', List<Pouvoir>);

function choose(screen: Screen, traits: readonly Pouvoir[]): void {
  const records = inOrder(traits, [`nomCS_${languageSuffix(getLa())}`]);
  chosen(screen).rows = { version: 0, records };
  // The second button of the switch shows how many traits are chosen.
  screen.get('pane', Segmented).buttons[1].badge = records.length;
  showChosen(screen);
}

/** Marks the traits among those available that the character has already. */
function showChosen(screen: Screen): void {
  markTraits(available(screen), chosen(screen).rows.records, 'taken');
}

function onChangeTypeTrait(screen: Screen): void {
  const kind = screen.text('crea4_typTrait');
  const list = available(screen);
  list.rows = Traits.view({
    where: ({ type_de_trait }) => type_de_trait === kind,
    orderBy: [`nomCS_${languageSuffix(getLa())}`],
  });
  quietly(list, () => {
    list.selectedIndex = 0;
  });
  describe(screen, list);
  // The rows are new, so the marks have to be set for them again.
  showChosen(screen);
}

function onAddTrait(screen: Screen, _row: number, trait: Pouvoir): void {
  available(screen).selected = trait;
  const { records } = chosen(screen).rows;
  // A trait that is there already is not added a second time; it is only selected.
  if (!records.includes(trait)) choose(screen, [...records, trait]);
}

/**
 * Passes the remaining traits through `choose`, so that the badge falls and the mark on the trait
 * goes.
 */
function onRemoveTrait(screen: Screen, _row: number, trait: Pouvoir): void {
  choose(
    screen,
    chosen(screen).rows.records.filter((other) => other !== trait),
  );
}

function describe(screen: Screen, list: List<Pouvoir>): void {
  screen.get('crea4_desc_traits', Description).tell(aboutTrait(list.selected, getLa()), list, list.selected);
}

/** Either of these teaches a language. */
const worldly = '6861,6867,';

function finish(screen: Screen): boolean {
  const record = wizardRecord();
  // Handed an empty map while the record still holds the former traits: the answers given in the
  // trait options step belonged to those.
  keepTraitAnswers(record, new Map());
  record.traits = listOf(chosen(screen).rows.records.map(({ id }) => id));
  // Reads the list stored just above, so the order matters. One of the two traits gives 1, and so
  // do both together; without either it goes back to 0.
  record.nblangue_sup = isPouInOu(record.traits, worldly) ? 1 : 0;
  return true;
}
