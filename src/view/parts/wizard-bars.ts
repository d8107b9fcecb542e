import { t } from '../../app/screen-texts';
import { button, type Control, type EventName, spacer, toolbar } from '../../platform/ui';
import './wizard.css';

interface Bars {
  title: string;
  /** The item id of the bar with the title. */
  titleBar?: string;
  /** The events of the ways on and back. The first steps have none back. */
  next: EventName;
  back?: EventName;
  /** What stands at the right of the title. */
  tools?: Control[];
  /** What is left to choose, between the ways back and on. */
  left?: Control[];
}

/** A step of a wizard, between a way out above and the ways on and back below. */
function wizardStep(
  out: Control,
  { title, titleBar, next, back, tools = [], left = [] }: Bars,
  content: Control[],
): Control[] {
  return [
    toolbar({ itemId: titleBar, title }, [out, spacer(), ...tools]),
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
  const back = step === 1 ? undefined : (`crea${step}Back` as const);
  return wizardStep(out, { ...bars, next: `valCrea${step}`, back }, content);
}

/** A step of a new level. */
export function levelStep(bars: Bars, content: Control[]): Control[] {
  const out = button({ itemId: 'lev_retButton', icon: 'close', look: 'back', name: t('Cancel'), tap: 'cancelCreate' });
  return wizardStep(out, bars, content);
}
