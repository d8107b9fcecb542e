/*
 * Runs the screen on which a character gets powers or loses them, one kind at a time. Opening it
 * recalculates the character, fills a store for each kind and builds the lists as views of those
 * stores. The handlers then change two things together: the store that the list shows, and the
 * text of ids on the character, through save. The stores belong to the module, so powersOf has to
 * fill them for the character before a handler uses them. Selecting certain feats or templates
 * also shows fields for their options.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder, Store } from '../../platform/store';
import { Button, type Handlers, List, quietly, type Screen, Segmented, Select } from '../../platform/ui';
import { schoolFeats } from '../../rules/leveling/feat-offers';
import { powersIn } from '../../rules/powers-in';
import { recalculate } from '../../rules/recalculation/recalculate';
import { aggregateSpells } from '../../rules/spells/spells-known';
import { choicesOf } from '../../rules/texts/choices';
import { labelOf } from '../../rules/texts/names';
import { Dons_deroulePas, Pouvoirs_a_ajouter, Traits, TraitsRac } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { changeValBazChp, getValBazChp } from '../../text/bazar';
import { compteNbItePou, enleveNum, entriesOf, isPouIn, listOf } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { moUnEntreCro, plUnEntreCro } from '../../text/parameters';
import { markPane, openInPlace } from '../../view/parts/panes';
import { gestpersopou, type Kind, kindLists, kinds } from '../../view/viewer/powers';
import { change, studied } from './character';

/**
 * Binds the kind, so that several buttons share one handler. It has to stand above powerRoutes,
 * which calls it while the module loads.
 */
const adding = (kind: Kind) => (screen: Screen, _: number, power: Pouvoir) => add(screen, kind, power);
const removing = (kind: Kind) => (screen: Screen, _: number, power: Pouvoir) => remove(screen, kind, power);

export const powerRoutes: Handlers = {
  showPane,
  closeFamily,
  // Takes the kind from the panel on show, whereas the buttons below have theirs bound.
  selectPower: (screen, power: Pouvoir) => openFamily(screen, kindShown(screen), power),
  changeTypePou: onChangeTypePou,
  addDons1: adding('don'),
  addDons2: adding('don'),
  delDons: removing('don'),
  selectDon: onSelectDonGestPou,
  changeDonOpt: onChangeDonOpt,
  addPouCla: adding('pouvoir de classe'),
  addPouCla2: adding('pouvoir de classe'),
  delPouCla: removing('pouvoir de classe'),
  addTrait: adding('trait'),
  delTrait: removing('trait'),
  addTraitRac: adding('trait racial'),
  delTraitRac: removing('trait racial'),
  addArch: adding('archetype'),
  delArch: removing('archetype'),
  selectArch: onSelectArch,
  changeCoulDra: (_, couleur_demi_dragon: string) => save({ couleur_demi_dragon }),
  changeCaracDemiCel: (_, bonusDemiCeleste: string) => save({ bonusDemiCeleste }),
  changeCaracDemiFie: (_, bonusDemiFielon: string) => save({ bonusDemiFielon }),
};

/** Where a character has its powers of each kind: as they were worked out last, and templates as they were chosen. */
const fields = {
  don: 'dons',
  'pouvoir de classe': 'pouvoirs_de_classe',
  trait: 'traits',
  'trait racial': 'traits_raciaux',
  archetype: 'archetypes',
} as const;

/**
 * Templates have a text of their own; the four other kinds share one. Additions and removals are
 * written here, not to the worked-out fields above, except for archetypes, where both are the same
 * field.
 */
const chosenField = (kind: Kind) => (kind === 'archetype' ? 'archetypes' : 'pouvoirs_du_perso_base');

/**
 * One store for each kind, kept from one opening of the screen to the next. powersOf replaces the
 * records.
 */
const owned = Object.fromEntries(kinds.map((kind) => [kind, new Store<Pouvoir>()])) as Record<Kind, Store<Pouvoir>>;
const templates = new Store(() => Pouvoirs.where((power) => power.type === 'archetype' && power.archetype_perso));

/** Any power can be given: nothing is asked of the character. */
export function powersOf(character: Perso): Screen {
  // Has to come first: the fields read below are results of the calculation.
  recalculate(character);
  const name = `nomCS_${languageSuffix(character.langue)}` as const;
  for (const kind of kinds) owned[kind].replace(powersIn(character[fields[kind]]));
  for (const feat of owned.don.records) {
    feat.nb_ite_don = '';
    const taken = [character.dons, character.pouvoirs_du_perso_base].map((list) => compteNbItePou(list, feat.id));
    for (let times = Math.max(...taken); times > 1; times--) {
      feat.nb_ite_don = plUnEntreCro(feat.nb_ite_don);
    }
  }
  const all = {
    don: Dons_deroulePas.view({ orderBy: [name] }),
    'pouvoir de classe': Pouvoirs_a_ajouter.view({ orderBy: [name] }),
    trait: Traits.view({ orderBy: [name] }),
    'trait racial': TraitsRac.view({ orderBy: ['race_du_trait_racial2', name] }),
    archetype: templates.view({ orderBy: [name] }),
  };
  const views = kinds.map((kind) => [kind, owned[kind].view({ orderBy: [name] })]);
  const screen = gestpersopou.create(character.langue, all, Object.fromEntries(views));
  onChangeTypePou(screen);
  return screen;
}

function save(values: Partial<Perso>): void {
  change(values, 'tout,');
}

/**
 * The text of the selector has to be exactly one of the kinds, as the cast checks nothing. With
 * another text, every panel would be hidden.
 */
const kindShown = (screen: Screen) => screen.text('gestPer_typeAbi') as Kind;

function onChangeTypePou(screen: Screen): void {
  for (const kind of kinds) screen.get(kindLists[kind].panel).hidden = kind !== kindShown(screen);
  closeFamily(screen);
  count(screen);
}

/** On a narrow screen, all kinds show the same one of their two lists. */
function showPane(screen: Screen, place: number): void {
  quietly(screen, () => {
    for (const strip of screen.all('pane', Segmented)) strip.value = place;
  });
  for (const box of screen.all('panes')) markPane(box, place);
}

/** How many powers of each kind the character has: on a narrow screen their list is out of sight. */
function count(screen: Screen): void {
  for (const [place, strip] of screen.all('pane', Segmented).entries()) {
    // Strips are matched to kinds by position, so they have to stand on the screen in the order of
    // kinds. The second button stands for the list of owned powers.
    strip.buttons[1].badge = owned[kinds[place]].size;
  }
}

// Families

/** Only the head of a family opens. */
function openFamily(screen: Screen, kind: Kind, family: Pouvoir): void {
  // A kind without a family panel gives an empty array here, so both names are undefined and the
  // next line returns.
  const [panel, itemId] = kindLists[kind].family ?? [];
  if (!panel || !itemId || !family.base_de_deroulement) return;
  const name = `nomCS_${languageSuffix(studied().langue)}` as const;
  // Members point to their head by its id; the head holds no list of them.
  const members = Pouvoirs.where((power) => power.deroule_sur_pouId === family.id);
  screen.get(itemId, List<Pouvoir>).rows = { version: 0, records: inOrder(members, [name]) };
  screen.get(`${panel}_name`, Button).text = labelOf(family, studied().langue);
  openInPlace(screen.get(panel), true);
}

function closeFamily(screen: Screen): void {
  // Closes both panels whatever kind is shown, so a change of kind leaves no family open behind
  // it.
  for (const panel of ['gestPer_dons2Sup', 'gestPer_abiPouClaSup']) openInPlace(screen.get(panel), false);
}

// Giving and taking away

function add(screen: Screen, kind: Kind, power: Pouvoir): void {
  // The head of a family is not given itself: its members are shown to choose from instead.
  if (power.base_de_deroulement) {
    openFamily(screen, kind, power);
    return;
  }
  // Has to be read before the power joins the store, or each power would seem to be owned already.
  // Only feats can be taken again; for other kinds a second try changes nothing.
  const isOwned = owned[kind].has(power.id);
  if (isOwned && kind !== 'don') return;
  power.nb_ite_don = isOwned ? plUnEntreCro(power.nb_ite_don) : '';
  owned[kind].add(power);
  const field = chosenField(kind);
  // Each id is followed by a comma, the last one too, so adding is plain joining: '12,' and the id
  // 7 give '12,7,'.
  save({ [field]: `${studied()[field]}${power.id},` });
  count(screen);
  screen.get(kindLists[kind].owned[0], List<Pouvoir>).say(power);
  if (kind === 'archetype') screen.get('gestPer_abiArch2', List<Pouvoir>).selected = power;
}

/** What a class or a race gives comes back with the next calculation. */
function remove(screen: Screen, kind: Kind, power: Pouvoir): void {
  // An empty text means that nothing was counted beyond the first time, so the row goes. Otherwise
  // the feat was taken more often and its row stays. The test has to come before the text is
  // lowered.
  if (power.nb_ite_don === '') owned[kind].remove(power);
  else owned[kind].changed();
  power.nb_ite_don = power.nb_ite_don && moUnEntreCro(power.nb_ite_don);
  const field = chosenField(kind);
  save({ [field]: enleveNum(power.id, studied()[field]) });
  count(screen);
  // The option fields follow the selected row, which may just have gone, so they are set again for
  // templates and for feats.
  if (kind === 'archetype') onSelectArch(screen);
  if (kind === 'don') onSelectDonGestPou(screen);
}

// The spells of a feat

const SPELL_SPECIALIZATION = 7794;
const selectedFeat = (screen: Screen) => screen.get('gestPer_abiDons3', List<Pouvoir>).selected;

/** One spell for each time that the feat was taken in the wizard, of the schools that the character has a focus on. */
function onSelectDonGestPou(screen: Screen): void {
  // Without a selected feat the id is undefined, which hides the options as well.
  const asks = selectedFeat(screen)?.id === SPELL_SPECIALIZATION;
  screen.get('gestPer_donOptGen').hidden = !asks;
  if (!asks) return;
  const character = studied();
  // The number of stored entries decides how many fields show: with two entries, places 0 and 1
  // are shown and the rest are hidden and emptied.
  const chosen = entriesOf(getValBazChp(character.option_baz, 'speMag', 'str'));
  const spells = powersIn(aggregateSpells(character, undefined)).filter((spell) =>
    isPouIn(character.pouvoirs_du_perso, schoolFeats[spell.ecole]),
  );
  const offered = choicesOf(spells, character.langue);
  quietly(screen, () => {
    for (const [place, field] of screen.all('gestPer_donOptSpe', Select).entries()) {
      field.hidden = place >= chosen.length;
      field.label = field.hidden ? '' : t('Spell');
      field.setOptions(field.hidden ? [] : offered);
      field.value = Number(chosen[place]);
    }
  });
}

function onChangeDonOpt(screen: Screen): void {
  if (selectedFeat(screen)?.id !== SPELL_SPECIALIZATION) return;
  // Hidden fields are left out, as they stand for no stored entry.
  const shown = screen.all('gestPer_donOptSpe', Select).filter((field) => !field.hidden);
  const spells = listOf(shown.map(({ value }) => Number(value) || 0).filter(Boolean));
  save({ option_baz: changeValBazChp(studied().option_baz, 'speMag', spells, 'str') });
}

// What templates ask for

const templateFields = {
  2343: ['gestPer_archDemiCelCarac', 'bonusDemiCeleste'], // Half-Celestial
  2344: ['gestPer_archDemiFieCarac', 'bonusDemiFielon'], // Half-Fiend
  2394: ['gestPer_archDemiDraCoul', 'couleur_demi_dragon'], // Half-Dragon
} as const;

function onSelectArch(screen: Screen): void {
  // With nothing selected the id becomes 0, which is no key of templateFields, so the whole block
  // of options is hidden.
  const selected = screen.get('gestPer_abiArch2', List<Pouvoir>).selected?.id ?? 0;
  screen.get('gestPer_archOptions').hidden = !(selected in templateFields);
  for (const [template, [itemId, field]] of Object.entries(templateFields)) {
    // Object.entries gives the keys as text, so the id is turned back into a number before it is
    // compared.
    screen.get(itemId).hidden = Number(template) !== selected;
    // Each field gets the character's stored value, even when hidden, so it is right once its
    // template is selected.
    screen.fill({ [itemId]: studied()[field] });
  }
}
