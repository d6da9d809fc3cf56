/** A page's script: a tap on what has `data-open` opens that address in the app, `data-share` shares the page. */
export const OPENS_IN_APP = `
document.addEventListener('click', (event) => {
  const { open, share } = event.target.closest('[data-open], [data-share]')?.dataset ?? {};
  if (open || share) event.preventDefault();
  if (open) ask({ route: 'webView', url: open });
  if (share) {
    ask({
      route: 'share', shareTitle: document.title, shareText: share, shareLink: location.href,
      shareTypeArr: [2, 3]
    });
  }
});`;
