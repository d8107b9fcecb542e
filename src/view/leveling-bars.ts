import { t } from '../app/words';
import { button, type Control, spacer, toolbar } from '../platform/ui';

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

/** A step of a new level, between a way out above and the ways on and back below. */
export function levelStep({ title, next, back, tools = [], left = [] }: Bars, content: Control[]): Control[] {
  return [
    toolbar({ title }, [
      button({ itemId: 'lev_retButton', icon: 'user', look: 'back', name: t('Cancel'), tap: 'cancelCreate' }),
      spacer(),
      ...tools,
    ]),
    ...content,
    toolbar({ dock: 'bottom' }, [
      ...(back ? [button({ text: t('Previous'), look: 'back', tap: back })] : []),
      spacer(),
      ...left,
      spacer(),
      button({ text: t('Next'), look: 'forward', tap: next }),
    ]),
  ];
}
