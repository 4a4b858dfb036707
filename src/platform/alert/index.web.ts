import type { SystemAlert } from './types';

export type { AlertButton, SystemAlert } from './types';

const STYLE = `
.vitaro-alert { border: 0; border-radius: 14px; padding: 22px 20px 12px; width: min(300px, 80vw); text-align: center;
  font: 15px/1.45 DBOzoneX, sans-serif; box-shadow: 0 10px 40px #0004; }
.vitaro-alert::backdrop { background: #0006; }
.vitaro-alert h2 { font-size: 17px; margin: 0 0 6px; }
.vitaro-alert p { margin: 0 0 14px; white-space: pre-line; }
.vitaro-alert button { display: block; width: 100%; min-height: 44px; border: 0; border-top: 1px solid #ddd;
  background: none; font: inherit; color: #0265AA; cursor: pointer; }
.vitaro-alert button[data-style=cancel] { font-weight: 700; }
.vitaro-alert button[data-style=destructive] { color: #FE4428; }`;

const element = (name: string, text: string): HTMLElement => {
  const made = document.createElement(name);
  made.textContent = text;
  return made;
};

export const { showAlert }: SystemAlert = {
  showAlert(title, message, buttons = [{ text: 'OK' }], onDismiss) {
    const dialog = document.createElement('dialog');
    dialog.className = 'vitaro-alert';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);
    dialog.append(element('style', STYLE), element('h2', title), element('p', message));
    for (const { text, style = 'default', onPress } of buttons) {
      const button = element('button', text);
      button.dataset.style = style;
      button.onclick = () => {
        dialog.remove();
        onPress?.();
      };
      dialog.append(button);
    }
    // Escape closes it. Where that is no answer, it stands for the last button: whoever has asked waits for one.
    dialog.onclose = () => {
      if (!onDismiss) return dialog.querySelector<HTMLButtonElement>('button:last-child')?.click();
      dialog.remove();
      onDismiss();
    };
    dialog.onclick = ({ target, clientX, clientY }) => {
      const { left, right, top, bottom } = dialog.getBoundingClientRect();
      const isBeside = clientX < left || clientX > right || clientY < top || clientY > bottom;
      if (onDismiss && target === dialog && isBeside) dialog.close();
    };
    document.body.append(dialog);
    dialog.showModal();
  },
};
