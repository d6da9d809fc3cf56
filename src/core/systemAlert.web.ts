import type { SystemQuestion } from './systemAlert';

const FONT = 'font: 15px/1.5 system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif';
const STYLES = {
  // The shadow is the veil: a style attribute can't reach the dialog's own backdrop.
  dialog: `width: 280px; box-sizing: border-box; margin: auto; padding: 20px 0 0; border: 0; border-radius: 14px; color: #262626; text-align: center; white-space: pre-line; ${FONT}; box-shadow: 0 0 0 200vmax #00000066`,
  title: 'margin: 0 20px 6px; font-size: 17px; font-weight: 600',
  message: 'margin: 0 20px 20px; color: #595959',
  buttons: 'display: flex; border-top: 1px solid #E7E7E7',
  button: `flex: 1; height: 46px; padding: 0; border: 0; background: none; ${FONT}; font-size: 16px`,
};

function element(tag: string, style: string, ...content: (string | Node)[]) {
  const node = document.createElement(tag);
  node.style.cssText = style;
  node.append(...content);
  return node;
}

/** The toolkit's alert does nothing in browsers. */
export const systemAlert = ({ title, message, ok = '确定', cancel }: SystemQuestion) =>
  new Promise<boolean>((resolve) => {
    const button = (text: string, color: string, isAgreed: boolean) => {
      const node = element('button', `${STYLES.button}; color: ${color}`, text);
      node.onclick = () => dialog.close(isAgreed ? 'ok' : '');
      return node;
    };
    const buttons = element('div', STYLES.buttons, button(ok, '#2372FF', true));
    if (cancel) buttons.prepend(button(cancel, '#595959', false));
    const dialog = document.createElement('dialog');
    dialog.style.cssText = STYLES.dialog;
    dialog.append(
      element('div', STYLES.title, title),
      element('div', STYLES.message, message),
      buttons,
    );
    // Also when Escape has closed it.
    dialog.onclose = () => {
      dialog.remove();
      resolve(dialog.returnValue === 'ok');
    };
    document.body.append(dialog);
    dialog.showModal();
  });
