import { withOverlay } from '../overlayRegistry';
import { type AlertButton, NO_BUTTON, type ShowAlert } from './types';

/** `light-dark()` follows the page's colour scheme, which is set to the app's theme. */
const looks = {
  dialog:
    'box-sizing: border-box; width: min(320px, calc(100vw - 32px)); padding: 24px; border: 0; border-radius: 20px; background: light-dark(#fff, #2b2f3a); font: 16px/1.4 system-ui, sans-serif; box-shadow: 0 8px 32px #0005',
  title: 'margin: 0 0 8px; font-size: 18px',
  message: 'margin: 0 0 24px; font-size: 14px',
  buttons: 'display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px',
  button: 'padding: 8px 12px; border: 0; background: none; font: inherit; font-weight: 600; cursor: pointer',
  destructive: '; color: light-dark(#d83a30, #ff8a80)',
};

function add<Name extends keyof HTMLElementTagNameMap>(
  parent: HTMLElement,
  name: Name,
  look: string,
  text = '',
): HTMLElementTagNameMap[Name] {
  const element = document.createElement(name);
  element.style.cssText = look;
  element.textContent = text;
  return parent.appendChild(element);
}

function addButton(form: HTMLElement, { text, style }: AlertButton, index: number): void {
  const look = looks.button + (style === 'destructive' ? looks.destructive : '');
  add(form, 'button', look, text).value = String(index);
}

/** `window.confirm` has no custom buttons, so this is a `dialog` element. */
export const showAlert: ShowAlert = ({ title, message, buttons, isDismissible = false }) =>
  withOverlay(NO_BUTTON, (resolve) => {
    const dialog = add(document.body, 'dialog', looks.dialog);
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);
    dialog.setAttribute('closedby', isDismissible ? 'any' : 'none');
    add(dialog, 'h2', looks.title, title);
    if (message) add(dialog, 'p', looks.message, message);
    const form = add(dialog, 'form', looks.buttons);
    // With "dialog" a button closes the dialog, and its value becomes `returnValue`.
    form.method = 'dialog';
    buttons.forEach((button, index) => addButton(form, button, index));

    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue ? Number(dialog.returnValue) : NO_BUTTON);
    });
    dialog.showModal();
    return () => dialog.close();
  });

/** Not needed: alerts add themselves to the page. */
export const AlertHost = () => null;
