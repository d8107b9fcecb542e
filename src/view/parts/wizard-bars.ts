import { t } from '../../app/words';
import { button, type Control, spacer, toolbar } from '../../platform/ui';
import './wizard.css';

interface Bars {
  title: string;
  /** The events of the ways on and back. The first steps have none back. */
  next: string;
  back?: string;
  /** What stands at the right of the title. */
  tools?: Control[];
  /** What is left to choose, between the ways back and on. */
  left?: Control[];
}

/** A step of a wizard, between a way out above and the ways on and back below. */
function wizardStep(out: Control, { title, next, back, tools = [], left = [] }: Bars, content: Control[]): Control[] {
  return [
    toolbar({ title }, [out, spacer(), ...tools]),
    ...content,
    toolbar({ dock: 'bottom' }, [
      ...(back ? [button({ text: t('Previous'), look: 'back', tap: back })] : []),
      spacer(),
      ...(left.length > 0 ? [...left, spacer()] : []),
      button({ text: t('Next'), look: 'forward', tap: next }),
    ]),
  ];
}

interface CreationBars extends Pick<Bars, 'title' | 'tools' | 'left'> {
  /** Number of the step, which names its events: 15 raises `valCrea15` and `crea15Back`. */
  step: number;
}

/** A step of a new character. */
export function creationStep({ step, ...bars }: CreationBars, content: Control[]): Control[] {
  const out = button({ icon: 'home', look: 'back', name: t('Cancel'), tap: 'cancelCreate' });
  const back = step === 1 ? undefined : `crea${step}Back`;
  return wizardStep(out, { ...bars, next: `valCrea${step}`, back }, content);
}

/** A step of a new level. */
export function levelStep(bars: Bars, content: Control[]): Control[] {
  const out = button({ itemId: 'lev_retButton', icon: 'user', look: 'back', name: t('Cancel'), tap: 'cancelCreate' });
  return wizardStep(out, bars, content);
}
