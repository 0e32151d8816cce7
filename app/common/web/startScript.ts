/** The word of a page that has moved inside itself. */
export const MOVED = 'navigationStateChange';

/** Runs in every page of the browser: tells the app of steps in the page's history and of its titles. */
export const START_SCRIPT = `(function () {
  var post = function (text) { window.ReactNativeWebView.postMessage(text); };
  var moved = function () { post('${MOVED}'); };
  ['pushState', 'replaceState'].forEach(function (name) {
    var step = history[name];
    history[name] = function () {
      var result = step.apply(history, arguments);
      moved();
      return result;
    };
  });
  window.addEventListener('popstate', moved);
  var title = document.title;
  var announce = function () { post(JSON.stringify({ type: 'changeTitle', title: title })); };
  announce();
  Object.defineProperty(document, 'title', {
    configurable: true,
    get: function () { return title; },
    set: function (next) { title = String(next); announce(); }
  });
})();
true`;
