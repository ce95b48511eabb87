/*
 * What a page with the game says when the game can't. It runs first, in a browser of any age, so it is written in the
 * oldest words there are.
 */
(function () {
  /* The first picture of the game covers it. */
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
  /* Of all that the game needs, this is the youngest: the README names the browsers that have it. */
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
