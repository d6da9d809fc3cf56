/** A page can't close its tab. It goes blank instead, and a reload starts the app again. */
export function exitApp() {
  document.documentElement.hidden = true;
}
