/** What a phone does for an app, here with the means of a browser. */

import { type Mail, mailDraft } from './mail-draft';

/**
 * shared: handed to an app of the user's choice. cancelled: the user chose none.
 * draft: downloaded as a message file to open and send. draft and copy: its text is on the clipboard, too.
 */
export type MailOutcome = 'shared' | 'cancelled' | 'draft' | 'draft and copy';

/** Call it straight from the user's tap: browsers allow sharing for a few seconds after it. */
export async function sendMail(mail: Mail): Promise<MailOutcome> {
  const shared = sharedForm(mail);
  if (!mail.recipients?.length && navigator.canShare?.(shared)) {
    try {
      await navigator.share(shared);
      return 'shared';
    } catch (error) {
      if (error instanceof DOMException && error.name === 'AbortError') return 'cancelled';
    }
  }
  const copied = !mail.html && (await copyText(mail.body));
  download(new File([mailDraft(mail)], `${fileName(mail.subject)}.eml`, { type: 'message/rfc822' }));
  return copied ? 'draft and copy' : 'draft';
}

/** Share sheets take no HTML text, so that a page goes as a file. */
function sharedForm({ subject, body, html }: Mail): ShareData {
  if (!html) return { title: subject, text: body };
  return { title: subject, files: [new File([body], `${fileName(subject)}.html`, { type: 'text/html' })] };
}

function fileName(subject: string): string {
  return subject.replace(/[\s\\/:*?"<>|\p{Cc}]+/gu, ' ').trim() || 'message';
}

function download(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/** False when the browser does not let the page write to the clipboard. */
async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}

/**
 * Lets the user choose a picture, and returns it as the data address of a PNG no larger than this in width and height;
 * undefined when none was chosen. Fails when the file is no picture.
 */
export async function choosePicture(largestSide = 400): Promise<string | undefined> {
  const file = await chooseFile('image/*');
  if (!file) return undefined;
  const picture = await createImageBitmap(file);
  const scale = Math.min(1, largestSide / Math.max(picture.width, picture.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(picture.width * scale));
  canvas.height = Math.max(1, Math.round(picture.height * scale));
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  return canvas.toDataURL('image/png');
}

function chooseFile(accept: string): Promise<File | undefined> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.addEventListener('change', () => resolve(input.files?.[0]));
    input.addEventListener('cancel', () => resolve(undefined));
    input.click();
  });
}

/** Asks the browser not to clear the app's stored data when the device runs low on room. */
export function keepStorage(): void {
  void navigator.storage?.persist?.();
}
