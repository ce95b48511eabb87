/*
 * Tells the reader when the game cannot start: the browser is too old, or the scripts do not load. It stands in the page
 * itself and runs in every browser, so it is written in old JavaScript.
 */
(function () {
  /* The game's canvas covers the note if it comes after all. */
  function say(text) {
    var note = document.createElement('p');
    note.setAttribute('role', 'alert');
    note.appendChild(document.createTextNode(text));
    (document.body || document.documentElement).appendChild(note);
    return note;
  }
  function askAgain() {
    if (document.querySelector('[role=alert], canvas')) return;
    var button = say('没有连上。').appendChild(document.createElement('button'));
    button.appendChild(document.createTextNode('再试一次'));
    button.onclick = function () {
      location.reload();
    };
  }
  /* The newest method that the game needs. The README names the browsers that have it. */
  if (!Array.prototype.findLast) {
    say('这个浏览器太旧，打不开这个故事。请更新系统或浏览器，或换一个浏览器打开。').style.zIndex = 2;
    return;
  }
  setTimeout(askAgain, 30000);
  window.addEventListener(
    'error',
    function (event) {
      if (event.target.type === 'module') askAgain();
    },
    true,
  );
})();
