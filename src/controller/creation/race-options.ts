import { getLa } from '../../app/studied';
import { type Screen, Select } from '../../platform/ui';
import { offerTaughtFeats, teachFeat } from '../../rules/creation/adoptive-parents';
import { raceChoices } from '../../rules/creation/race-choices';
import { wizardRecord } from '../../store/new-character';
import { isPouIn, listOf } from '../../text/id-lists';
import { crea15 } from '../../view/crea15';
import type { Step } from './step';

export const raceOptions: Step = {
  number: 15,
  isNeeded: () => offered().length > 0,
  open,
  finish,
  routes: { changeAdoptPar: onChangeAdoptPar },
};

/** The choices of the character's racial traits that offer something. */
function offered() {
  const record = wizardRecord();
  return raceChoices
    .filter(({ trait }) => isPouIn(record.traits_raciaux, trait))
    .map((choice) => ({ ...choice, options: choice.offers(getLa(), record) }))
    .filter(({ options }) => options !== '');
}

function open(): Screen {
  const screen = crea15.create();
  for (const { itemId, options, field } of offered()) {
    const select = screen.get(itemId, Select);
    select.setOptions(options);
    select.hidden = false;
    if (field !== 'parents_adopt') continue;
    screen.reveal('crea15_adoptParentsPan');
    onChangeAdoptPar(screen);
  }
  return screen;
}

function onChangeAdoptPar(screen: Screen): void {
  const teaches = teachFeat(screen.number('crea15_adoptParents'));
  const feats = screen.get('crea15_donAdoptParents', Select);
  feats.hidden = !teaches;
  screen.get('crea15_adoptParentsChoix').hidden = !teaches;
  feats.setOptions(teaches ? offerTaughtFeats(screen.number('crea15_adoptParentsChoixRad'), getLa()) : '');
}

/** Powers that were chosen become the character's own; other choices have fields of theirs. */
function finish(screen: Screen): boolean {
  const record = wizardRecord();
  const gained: number[] = [];
  for (const { itemId, field } of offered()) {
    const value = screen.number(itemId);
    if (field === 'dons_sup') gained.push(value);
    else record[field] = value;
  }
  if (record.parents_adopt > 0 && teachFeat(record.parents_adopt)) gained.push(screen.number('crea15_donAdoptParents'));
  record.dons_sup = listOf(gained);
  return true;
}
