import { typedNumber } from '../typed-number';
import { openDialog } from './dialog';
import { element, uniqueId } from './element';
import type { Option } from './options';
import { uiTexts } from './texts';

export interface BoxButton {
  id: string;
  text: string;
}

/** Ids of the buttons that go on; they stand out. */
const agreeing = ['yes', 'ok'];

function openBox(title: string, html: string, buttons: BoxButton[], content?: HTMLElement): Promise<string> {
  const heading = element('h2', '', { id: uniqueId() }, title);
  const text = element('div', 'message', { id: uniqueId() });
  text.innerHTML = html;
  const choices = buttons.map(({ id, text: words }) =>
    element('button', `button ${agreeing.includes(id) ? 'action' : 'secondary'}`, { type: 'button', value: id }, words),
  );
  // Enter closes what only tells something, also where its text can take the focus.
  if (choices.length === 1 && !content) choices[0].autofocus = true;
  const dialog = element(
    'dialog',
    'message-box',
    { 'aria-labelledby': heading.id, 'aria-describedby': text.id },
    heading,
    text,
    content,
    element('footer', '', {}, ...choices),
  );
  // Before anything was pressed, a button with the focus would look as if it were chosen.
  if (choices.length > 1 && !content && document.activeElement === document.body) {
    dialog.tabIndex = -1;
    queueMicrotask(() => dialog.focus());
  }
  content?.addEventListener('keydown', (event) => {
    if (event.key !== 'Enter') return;
    event.preventDefault();
    dialog.close('ok');
  });
  return openDialog(dialog);
}

export async function alertBox(title: string, html: string): Promise<void> {
  await openBox(title, html, [{ id: 'ok', text: uiTexts.ok }]);
}

/** The buttons stand in the order given. Only `yes` gives true; a box that was closed gives no answer. */
export async function confirmBox(title: string, html: string, buttons: BoxButton[]): Promise<boolean | undefined> {
  const answer = await openBox(title, html, buttons);
  return answer === '' ? undefined : answer === 'yes';
}

/** Asks for a text; undefined unless it was closed with OK. For a whole number, a phone offers its digits. */
export async function promptBox(
  title: string,
  html: string,
  { ok = uiTexts.ok, cancel = uiTexts.cancel, isNumber = false } = {},
): Promise<string | undefined> {
  const input = element('input', 'input', { type: 'text', autocomplete: 'off', autofocus: true });
  input.ariaLabel = title;
  if (isNumber) input.inputMode = 'numeric';
  const buttons = [
    { id: 'cancel', text: cancel },
    { id: 'ok', text: ok },
  ];
  if ((await openBox(title, html, buttons, input)) !== 'ok') return undefined;
  return isNumber ? String(typedNumber(input.value) ?? input.value) : input.value;
}

/** Asks for one of the options; undefined unless it was closed with OK. */
export async function pickBox<V extends Option['value']>(
  title: string,
  options: readonly { text: string; value: V }[],
  ok = uiTexts.ok,
): Promise<V | undefined> {
  const radios = options.map((_, place) =>
    element('input', 'radio', { type: 'radio', name: 'choice', id: uniqueId(), checked: place === 0 }),
  );
  const lines = options.map(({ text }, place) =>
    element('div', 'line yes-no', {}, element('label', 'words', { for: radios[place]?.id }, text), radios[place]),
  );
  const answer = await openBox(title, '', [{ id: 'ok', text: ok }], element('div', 'choices', {}, ...lines));
  return answer === 'ok' ? options[radios.findIndex((radio) => radio.checked)]?.value : undefined;
}
