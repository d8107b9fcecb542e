import { t } from '../../app/screen-texts';
import { type Screen, Segmented } from '../../platform/ui';
import type { GrowingKind } from '../../rules/creatures/progression';
import { slotOfKind, type Training, train, trainingOf } from '../../rules/creatures/training';
import { changeRecalcPerso } from '../../rules/slots/requests';
import { sections } from '../../view/allies/companion';
import { studied } from '../viewer/character';
import { alliesOf } from './shown-ally';

/** The companion, mount or eidolon whose form is open, with what is kept only once it is validated. */
export interface Trained {
  kind: GrowingKind;
  feats: string;
  tricks: string;
  bonusTricks: string;
  /** Its Intelligence without what the form can change. */
  intelligence: number;
}

let open: Trained;

export const trained = (): Trained => open;

export function beginTraining(creature: Trained): void {
  open = creature;
}

export const kept = (): Training => trainingOf(alliesOf(studied()), open.kind);

/** Writes what does not wait until the form is validated. */
export function keepNow(training: Partial<Training> = {}): void {
  train(alliesOf(studied()), open.kind, training);
  changeRecalcPerso(studied(), slotOfKind[open.kind], 'tout,');
}

const titles = { [sections.abilities]: ' Abilities', [sections.feats]: 'Feats', [sections.skills]: 'Skills' };

/** Writes on the button of a section how much was chosen there, and how much there is to choose. */
export function showCount(screen: Screen, section: number, count: number, most: number): void {
  const title =
    section === sections.tricks
      ? open.kind === 'eidolon'
        ? 'Evolutions'
        : 'Tricks'
      : titles[section as keyof typeof titles];
  screen.get('compAni_segButt', Segmented).buttons[section - 1].text = `${t(title).trim()} (${count}/${most})`;
}
