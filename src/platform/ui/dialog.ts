import { settle } from './settle';

/** Shows a dialog and gives the value of the button that closed it: '' when Escape or the back button did. */
export function openDialog(dialog: HTMLDialogElement): Promise<string> {
  const focused = document.activeElement;
  document.body.append(dialog);
  return new Promise((resolve) => {
    dialog.addEventListener('click', (event) => {
      const button = (event.target as Element).closest('button');
      if (button) dialog.close(button.value);
    });
    dialog.addEventListener('close', () => {
      dialog.remove();
      if (focused instanceof HTMLElement && focused.isConnected) focused.focus({ preventScroll: true });
      resolve(dialog.returnValue);
      setTimeout(settle);
    });
    dialog.showModal();
    queueMicrotask(settle);
  });
}

export const topDialog = (): HTMLDialogElement | undefined =>
  [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1);

/** Dismisses the dialog on top. False when none is open. */
export function dismissDialog(): boolean {
  const top = topDialog();
  top?.close('');
  return top !== undefined;
}
