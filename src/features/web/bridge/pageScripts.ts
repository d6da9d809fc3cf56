/** What a page posts after every change of its own history. */
export const HISTORY_CHANGED = 'navigationStateChange';

/** The system may report the end of one load more than once. */
const once = (flag: string, script: string) => `(function () {
  if (window.${flag}) return;
  window.${flag} = true;
  var app = window.ReactNativeWebView;
${script}
})();`;

/** Pages that change their address by themselves tell the app, which shows or hides its way back. */
export const historyScript = once(
  'isHistoryWatched',
  `  function tell() {
    app.postMessage('${HISTORY_CHANGED}');
  }
  ['pushState', 'replaceState'].forEach(function (name) {
    var change = history[name];
    history[name] = function () {
      var result = change.apply(history, arguments);
      tell();
      return result;
    };
  });
  addEventListener('popstate', tell);`,
);

/** Tells how far a page is read, and when it is scrolled so far that its title belongs into the bar. */
export const scrollScript = once(
  'isScrollWatched',
  `  var isTitleShown = false;
  var timer;
  function post(message) {
    app.postMessage(JSON.stringify(message));
  }
  addEventListener('scroll', function () {
    var showTitle = pageYOffset > 20;
    if (showTitle !== isTitleShown) {
      isTitleShown = showTitle;
      post({ route: 'pageScrollTitle', showTitle: showTitle });
    }
    clearTimeout(timer);
    timer = setTimeout(function () {
      post({
        route: 'pageScroll',
        pageHeight: document.body.scrollHeight,
        innerHeight: innerHeight,
        scrollTop: pageYOffset
      });
    }, 600);
  });`,
);
