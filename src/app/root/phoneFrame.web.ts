const WIDEST_PHONE = 600;
const PHONE =
  'position: fixed; inset: 0; width: 390px; height: min(844px, 100%); margin: auto; border: 0; box-shadow: 0 0 40px #0002';

/**
 * In a wide window the page shows itself again in a frame as large as a phone, so that no screen
 * needs to know of wide windows. Answers whether it did.
 */
export function opensInPhoneFrame(): boolean {
  if (window !== window.top || window.innerWidth <= WIDEST_PHONE) return false;
  const frame = document.createElement('iframe');
  frame.src = location.href;
  frame.allow = 'microphone; camera; clipboard-write; fullscreen';
  frame.style.cssText = PHONE;
  document.body.replaceChildren(frame);
  // So that a reload and a copied link show the same screen.
  frame.addEventListener('load', () => {
    const phone = frame.contentWindow;
    const takeAddress = () => history.replaceState(null, '', phone?.location.href);
    takeAddress();
    phone?.navigation?.addEventListener('currententrychange', takeAddress);
  });
  return true;
}
