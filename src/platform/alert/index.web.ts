/*
 * Shows an alert in the browser as a modal dialog element with a title, a message and a row of
 * buttons, and takes it out of the page when one is clicked.
 */
import { createElement } from '@/platform/browser/createElement';
import type { ShowNativeAlert } from './types';

const STYLES = {
  dialog:
    'width: 270px; border: 0; border-radius: 14px; padding: 20px 20px 8px; font: 15px system-ui; text-align: center',
  title: 'margin: 0 0 6px; font-size: 17px',
  message: 'margin: 0 0 12px',
  button: 'border: 0; background: none; padding: 10px 14px; font: inherit; font-weight: 600; color: #0a60c2',
};

/** A modal dialog like the phone's: Escape doesn't close it. */
export const showNativeAlert: ShowNativeAlert = (title, message, buttons) => {
  const dialog = createElement('dialog', STYLES.dialog);
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  // The browser's back key sends this event too; preventing it makes dispatchEvent answer false
  // there, so the dialog stays open.
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  dialog.append(createElement('h2', STYLES.title, title), createElement('p', STYLES.message, message));

  for (const { text, onPress } of buttons) {
    const button = createElement('button', STYLES.button, text);
    button.addEventListener('click', () => {
      // Removed before the handler runs, so an alert that the handler opens doesn't stand on top
      // of this one.
      dialog.remove();
      onPress?.();
    });
    dialog.append(button);
  }
  // It must be in the document first: showModal throws for a detached dialog.
  document.body.append(dialog);
  dialog.showModal();
};
