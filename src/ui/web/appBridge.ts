/** Asks the script below for one page back: a frame's history is out of the app's reach. */
export const BACK_STEP = 'app-bridge:back';

/**
 * What a phone's web view gives its pages, for those in a browser's frame: they speak to the app by
 * `ReactNativeWebView`, and each message tells where the frame is. Pages of another origin can't be given
 * scripts, so they load this one themselves, and the app's object reaches them as a message.
 */
export const appBridge = `(function () {
  if (window.parent === window) return;
  var bridge = (window.ReactNativeWebView = {});

  function tell(news, text) {
    var steps = window.navigation || {};
    var page = {
      url: location.href,
      canGoBack: Boolean(steps.canGoBack),
      canGoForward: Boolean(steps.canGoForward)
    };
    parent.postMessage({ news: news, text: text, page: page }, '*');
  }

  function isAppObject(text) {
    try {
      return !('msgType' in JSON.parse(text));
    } catch (error) {
      return false;
    }
  }

  bridge.postMessage = function (text) {
    tell('message', String(text));
  };

  addEventListener('message', function (event) {
    var data = event.data;
    if (event.source !== parent) return;
    if (data === '${BACK_STEP}') {
      event.stopImmediatePropagation();
      window.navigation.back();
    } else if (!bridge.injectedObjectJson && isAppObject(data)) {
      bridge.injectedObjectJson = function () {
        return data;
      };
    }
  });

  // A browser's back key. Once the student has touched the page, the app doesn't get it by itself.
  addEventListener('keydown', function (event) {
    if (event.key === 'Escape' && !event.repeat && !event.isComposing) tell('escape');
  });

  tell('start');
  addEventListener('load', function () {
    tell('load');
  });
})();`;
