/*
 * Builds one panel for each kind of power, all hidden at first, below a selector that sends
 * changeTypePou. The table kindLists ties a kind to its item ids and events, and kindPanel turns
 * such an entry into a catalogue to add from and a list of what the character has. The rows come
 * from the caller, by kind, and each tap leaves as an event, so the code that handles those events
 * must know the same ids and names.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import type { Rows } from '../../platform/store';
import { noRows } from '../../platform/store';
import { button, type Control, type EventName, fieldset, list, screen, select, stack } from '../../platform/ui';
import { numRacToLan } from '../../text/vocabulary';
import './powers.css';
import { type Language, languageSuffix } from '../../text/language';
import { panes } from '../parts/panes';
import { addsPowers } from '../parts/power-row';
import { dragonColours, raisedAbilities } from '../parts/template-choices';

/** The kinds of powers that a player gives a character or takes from it, by the types that the catalogue has for them. */
export const kinds = ['don', 'pouvoir de classe', 'trait', 'trait racial', 'archetype'] as const;
/**
 * Taken from the tuple above, so a kind that is added there fails to compile until kindLists, and
 * whoever builds an Owned, has an entry for it.
 */
export type Kind = (typeof kinds)[number];

interface KindList {
  name: string;
  /**
   * The item id of the stack around both lists of the kind, by which the whole panel can be shown
   * or hidden.
   */
  panel: string;
  /** The list of all of them and that of the character's, with the events of their buttons. */
  all: readonly [itemId: string, add: EventName];
  /**
   * The select event is left out where a selected power of the character has nothing further to
   * choose.
   */
  owned: readonly [itemId: string, remove: EventName, select?: EventName];
  /** The members of a family take the place of the list that it stands in. */
  family?: readonly [panel: string, itemId: string, add: EventName];
}

/**
 * Only feats and class abilities have families. Only feats and templates have a select event here,
 * and they are also the two kinds for which choices gives extra fields.
 */
export const kindLists: Readonly<Record<Kind, KindList>> = {
  don: {
    name: 'Feats',
    panel: 'gestPer_donsSup',
    all: ['gestPer_abiDons1', 'addDons1'],
    owned: ['gestPer_abiDons3', 'delDons', 'selectDon'],
    family: ['gestPer_dons2Sup', 'gestPer_abiDons2', 'addDons2'],
  },
  'pouvoir de classe': {
    name: 'Class Abilities',
    panel: 'gestPer_pouClaSup',
    all: ['gestPer_abiPouCla1', 'addPouCla'],
    owned: ['gestPer_abiPouCla2', 'delPouCla'],
    family: ['gestPer_abiPouClaSup', 'gestPer_abiPouCla15', 'addPouCla2'],
  },
  trait: {
    name: 'Traits',
    panel: 'gestPer_abiTraitSup',
    all: ['gestPer_abiTrait1', 'addTrait'],
    owned: ['gestPer_abiTrait2', 'delTrait'],
  },
  'trait racial': {
    name: 'Racial Traits',
    panel: 'gestPer_abiTraitRacSup',
    all: ['gestPer_abiTraitRac1', 'addTraitRac'],
    owned: ['gestPer_abiTraitRac2', 'delTraitRac'],
  },
  archetype: {
    name: 'Templates',
    panel: 'gestPer_archSup',
    all: ['gestPer_abiArch1', 'addArch'],
    owned: ['gestPer_abiArch2', 'delArch', 'selectArch'],
  },
};

/**
 * Serves for both sides, the catalogue and what the character has; a row set is needed for each
 * kind.
 */
export type Owned = Readonly<Record<Kind, Rows<Pouvoir>>>;

/** The powers that a character has been given, beside those that there are. */
export const gestpersopou = screen('gestpersopou', (language: Language, all: Owned, owned: Owned) => [
  select({
    itemId: 'gestPer_typeAbi',
    label: 'Type',
    options: kinds.map((kind) => ({ text: t(kindLists[kind].name), value: kind })),
    change: 'changeTypePou',
  }),
  ...kinds.map((kind) => kindPanel(kind, language, all[kind], owned[kind])),
]);

function kindPanel(kind: Kind, language: Language, all: Rows<Pouvoir>, owned: Rows<Pouvoir>): Control {
  // The fields all and owned are renamed because the parameters with those names hold the rows,
  // while these hold item ids and events.
  const { panel, all: offered, owned: taken, family } = kindLists[kind];
  const empty = t(kind === 'pouvoir de classe' ? 'No Ability found.' : 'No Data found.');
  const powers = {
    row: nameOf(kind, language),
    empty,
    ...addsPowers(),
  };
  const catalogue = list<Pouvoir>({
    ...powers,
    itemId: offered[0],
    rows: all,
    group: headingOf(kind, language),
    indexBar: true,
    select: 'selectPower',
    disclose: offered[1],
  });
  // Stays undefined for a kind without a family, which the panel below turns into no controls.
  // Otherwise the container starts hidden and its list empty, as the members depend on which
  // family is opened.
  const members = family && [
    stack({ itemId: family[0], hidden: true }, [
      button({ itemId: `${family[0]}_name`, icon: 'back', look: 'back', tap: 'closeFamily' }),
      list<Pouvoir>({ ...powers, itemId: family[1], rows: noRows, disclose: family[2] }),
    ]),
  ];
  // Starts from the settings for adding and turns them into those for removing. The order matters:
  // opens, the icon and its name must come after the spread to replace what addsPowers may have
  // set.
  const ofCharacter = list<Pouvoir>({
    ...powers,
    itemId: taken[0],
    rows: owned,
    // For feats, nb_ite_don is put directly behind the name, with no space added here.
    row: (power) => powers.row(power) + (kind === 'don' ? power.nb_ite_don : ''),
    select: taken[2],
    disclose: taken[1],
    opens: undefined,
    discloseIcon: 'minus',
    discloseName: t('Remove'),
  });
  return stack({ itemId: panel, fill: true, hidden: true }, [
    panes([
      { title: t('Add'), content: [catalogue, ...(members ?? [])] },
      { title: t('Character'), content: [ofCharacter, ...choices(kind)] },
    ]),
  ]);
}

/**
 * The language is settled once, when the screen is built; the function that is returned only reads
 * the field. The two kinds of traits keep their names in fields of their own.
 */
function nameOf(kind: Kind, language: Language): (power: Pouvoir) => string {
  const suffix = languageSuffix(language);
  if (kind === 'trait') return (power) => power[`nomTrait1_${suffix}`];
  if (kind === 'trait racial') return (power) => power[`nomTraitRac_${suffix}`];
  return (power) => power[`nom_${suffix}`];
}

/**
 * Racial traits are grouped by the race they belong to, the others by the first letter of nomCS in
 * capitals, so "dodge" and "Diehard" share the heading "D".
 */
function headingOf(kind: Kind, language: Language): (power: Pouvoir) => string {
  if (kind === 'trait racial') return (power) => numRacToLan(power.race_du_trait_racial2, language);
  return (power) => power[`nomCS_${languageSuffix(language)}`].charAt(0).toUpperCase();
}

/** What goes with the selected power. */
function choices(kind: Kind): Control[] {
  if (kind === 'don') return [spells()];
  if (kind === 'archetype') return [templateOptions()];
  return [];
}

/**
 * The five selects share one item id and one event, so only their names, "1" to "5" behind the
 * word for a spell, tell them apart. The fieldset and each select are hidden separately, so both
 * must be shown.
 */
const spells = () =>
  fieldset(
    { itemId: 'gestPer_donOptGen', hidden: true },
    [1, 2, 3, 4, 5].map((number) =>
      select({ itemId: 'gestPer_donOptSpe', name: `${t('Spell')} ${number}`, hidden: true, change: 'changeDonOpt' }),
    ),
  );

function templateOptions(): Control {
  // Both selects offer the same raised abilities and differ only in id and event. Like the
  // colours, they start hidden on their own, apart from the fieldset around them.
  const three = (itemId: string, change: EventName) =>
    select({ itemId, label: t('Strengths'), options: raisedAbilities(), hidden: true, change });
  return fieldset({ itemId: 'gestPer_archOptions', title: t('Options'), hidden: true }, [
    select({
      itemId: 'gestPer_archDemiDraCoul',
      label: t('Color'),
      options: dragonColours(),
      hidden: true,
      change: 'changeCoulDra',
    }),
    three('gestPer_archDemiCelCarac', 'changeCaracDemiCel'),
    three('gestPer_archDemiFieCarac', 'changeCaracDemiFie'),
  ]);
}
