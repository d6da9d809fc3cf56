/*
 * Shows a title, a message and buttons in a modal HTML dialog and resolves a promise with the
 * choice. A press only stores the button's text and closes the dialog; the close handler then
 * removes the element and resolves. Buttons and Escape thus share one way out, and the promise
 * settles once the dialog is gone.
 */
import type { ChoiceButton, SystemChoice } from './systemChoice';

const FONT = 'font: 15px/1.5 system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif';
const STYLES = {
  // The shadow is the veil: a style attribute can't reach the dialog's own backdrop.
  dialog: `width: 280px; box-sizing: border-box; margin: auto; padding: 20px 0 0; border: 0; border-radius: 14px; color: #262626; text-align: center; white-space: pre-line; ${FONT}; box-shadow: 0 0 0 200vmax #00000066`,
  title: 'margin: 0 20px 6px; font-size: 17px; font-weight: 600',
  message: 'margin: 0 20px 20px; color: #595959',
  buttons: 'display: flex',
  button: `flex: 1; min-height: 46px; padding: 0; border: 0; border-top: 1px solid #E7E7E7; background: none; ${FONT}; font-size: 16px`,
};

function element(tag: string, style: string, ...content: (string | Node)[]) {
  const node = document.createElement(tag);
  node.style.cssText = style;
  // Strings are appended as text nodes, so markup in a title or message shows as plain characters.
  node.append(...content);
  return node;
}

/** The toolkit's alert does nothing in browsers. Answers null when Escape has closed it. */
export const systemChoice = ({ title, message = '', buttons }: SystemChoice) =>
  new Promise<string | null>((resolve) => {
    let answer: string | null = null;
    const button = ({ text, style }: ChoiceButton) => {
      const color = style === 'cancel' ? '#595959' : '#2372FF';
      const node = element('button', `${STYLES.button}; color: ${color}`, text);
      node.onclick = () => {
        answer = text;
        dialog.close();
      };
      return node;
    };
    const row = element('div', STYLES.buttons, ...buttons.map(button));
    // Two buttons share the row's width; three or more are stacked.
    if (buttons.length > 2) row.style.flexDirection = 'column';
    const dialog = document.createElement('dialog');
    dialog.style.cssText = STYLES.dialog;
    dialog.append(
      element('div', STYLES.title, title),
      element('div', STYLES.message, message),
      row,
    );
    dialog.onclose = () => {
      dialog.remove();
      resolve(answer);
    };
    // `showModal` throws for a dialog that is not in the document, so it is appended first.
    document.body.append(dialog);
    dialog.showModal();
  });
