const SEND = `function send(message) {
  var text = typeof message === 'string' ? message : JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.postMessage(text, '*');
}`;

export const BEFORE_LOAD = 'window.isNativeApp = true; true;';

export const AFTER_LOAD = `(function () {
  ${SEND}
  function tell() { send('navigationStateChange'); }
  ['pushState', 'replaceState'].forEach(function (name) {
    var change = history[name];
    history[name] = function () {
      change.apply(history, arguments);
      tell();
    };
  });
  addEventListener('popstate', tell);
  send({ type: 'resize', height: document.body.scrollHeight });
})(); true;`;

/** Reports taps and the height. */
export const HANDLERS = `(function () {
  ${SEND}
  // The page itself can't scroll sideways.
  document.querySelectorAll('table').forEach(function (table) {
    if (table.parentNode.closest('table')) return;
    var box = document.createElement('div');
    box.style.overflowX = 'auto';
    table.parentNode.insertBefore(box, table);
    box.appendChild(table);
  });

  var firstHeight = document.body.scrollHeight;
  function tellHeight() {
    var height = document.body.scrollHeight;
    if (height !== firstHeight) send({ type: 'resize', height: height });
  }

  document.addEventListener('click', function (event) {
    var anchor = event.target.closest('a');
    if (!anchor) return;
    event.preventDefault();
    // Only a browser's frame has an address by which it would complete others.
    var written = anchor.getAttribute('href') || '';
    var href = /^[a-z]+:/i.test(written) ? anchor.href : written;
    send({ type: 'click', href: anchor.getAttribute('data-item-app') || href });
  });

  document.querySelectorAll('.orv-article-template-17').forEach(function (block) {
    block.addEventListener('click', function (event) {
      event.preventDefault();
      send({ type: 'openwx', href: block.getAttribute('data-url') });
    });
  });

  var images = Array.from(document.images).filter(function (image) {
    return !image.getAttribute('data-role');
  });
  var list = images.map(function (image) { return { url: image.src }; });
  images.forEach(function (image) {
    image.addEventListener('load', tellHeight);
    image.addEventListener('click', function () {
      send({ type: 'imageView', url: image.src, list: list });
    });
  });
  addEventListener('load', tellHeight);

  // A frame may load before it has a width. Heights aren't watched: content in vh would grow without end.
  var width = 0;
  if (window.ResizeObserver) new ResizeObserver(function () {
    if (document.body.clientWidth === width) return;
    width = document.body.clientWidth;
    send({ type: 'resize', height: document.body.scrollHeight });
  }).observe(document.body);
})();`;

export const COVERED = 'covered';
export const SHOWN = 'shown';

/** Under another screen nothing plays, not even a video that loads only then. */
export const SILENCE = `(function () {
  var isCovered = false;
  function hear(event) {
    if (event.data === '${SHOWN}') isCovered = false;
    if (event.data !== '${COVERED}') return;
    isCovered = true;
    document.querySelectorAll('video, audio').forEach(function (media) { media.pause(); });
  }
  // Android tells the document, everybody else the window.
  document.addEventListener('message', hear);
  addEventListener('message', hear);
  document.addEventListener('play', function (event) {
    if (isCovered) event.target.pause();
  }, true);
})();`;

const PLAYER_OPTIONS = {
  width: '100%',
  height: '4.01rem',
  videoHeight: '100%',
  autoplay: false,
  isLive: false,
  cover: '',
  rePlay: false,
  playsinline: true,
  preload: true,
  controlBarVisibility: 'click',
  useH5Prism: true,
  skinLayout: [
    { name: 'bigPlayButton', align: 'cc' },
    { name: 'H5Loading', align: 'cc' },
    { name: 'errorDisplay', align: 'tlabs', x: 0, y: 0 },
    { name: 'infoDisplay' },
    { name: 'tooltip', align: 'blabs', x: 0, y: 56 },
    { name: 'thumbnail' },
    {
      name: 'controlBar',
      align: 'blabs',
      x: 0,
      y: 0,
      children: [
        { name: 'progress', align: 'blabs', x: 0, y: 44 },
        { name: 'playButton', align: 'tl', x: 15, y: 12 },
        { name: 'timeDisplay', align: 'tl', x: 10, y: 7 },
        { name: 'fullScreenButton', align: 'tr', x: 10, y: 12 },
        { name: 'setting', align: 'tr', x: 15, y: 12 },
        { name: 'volume', align: 'tr', x: 5, y: 10 },
      ],
    },
  ],
};

export const PLAYER_CLASS = 'custom-alipay-video';

export const PLAYERS = `if (window.Aliplayer) {
  document.querySelectorAll('.${PLAYER_CLASS}').forEach(function (box, index) {
    box.id = 'player-' + index;
    var own = { id: box.id, source: box.getAttribute('data-src') };
    new Aliplayer(Object.assign(own, ${JSON.stringify(PLAYER_OPTIONS)}), function (player) {
      player.play();
    });
  });
}`;
