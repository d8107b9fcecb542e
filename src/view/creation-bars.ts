import { t } from '../app/words';
import { button, type Control, spacer, toolbar } from '../platform/ui';
import './creation.css';

interface Bars {
  /** Number of the step, which names its events: 15 raises `valCrea15` and `crea15Back`. */
  step: number;
  title: string;
  /** What stands at the right of the title. */
  tools?: Control[];
  /** How much is left to choose, between the ways on and back. */
  counter?: Control;
}

/** A step of a new character, between a way out above and the ways on and back below. The first has none back. */
export function creationStep({ step, title, tools = [], counter }: Bars, content: Control[]): Control[] {
  const back = button({ text: t('Previous'), look: 'back', tap: `crea${step}Back` });
  return [
    toolbar({ title }, [
      button({ icon: 'home', look: 'back', name: t('Cancel'), tap: 'cancelCreate' }),
      spacer(),
      ...tools,
    ]),
    ...content,
    toolbar({ dock: 'bottom' }, [
      ...(step === 1 ? [] : [back]),
      spacer(),
      ...(counter ? [counter, spacer()] : []),
      button({ text: t('Next'), look: 'forward', tap: `valCrea${step}` }),
    ]),
  ];
}
