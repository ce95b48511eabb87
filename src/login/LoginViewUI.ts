/** The title: the cover of the story, a way in, and the reader's menu. */

import { animation, box, button, component, image, layout } from '#engine';
import { LoadingBar } from '#game/common/chapter/LoadingBar';
import { centred, screen } from '#game/common/kit/parts';
import { sways } from '#game/common/kit/tracks';

export class LoginViewUI extends layout(
  image('mainbg', { skin: 'pack/login/login.png', x: 375, ...screen, ...centred }),
  image('logo', { ...centred, x: 375, y: 330, skin: 'pack/login/loading-logo.png' }),
  button('btn_start', { ...centred, x: 375, y: 1250, skin: 'pack/login/btnstart.png', visible: false }),
  button('btn_menu', {
    ...centred,
    x: 670,
    y: 90,
    skin: 'pack/common/sdk_menu.png',
    hitArea: { x: -10, y: -10, width: 104, height: 104 },
    visible: false,
  }),
  box('box_loading', { width: 750 }, component('bar', LoadingBar, { x: 69, y: 1338 })),
  image('flashScreen_img', { width: 750, mouseEnabled: true, visible: false }),
  // The way in glows softly, like a lamp that somebody has left on.
  animation('ani2', { btn_start: { alpha: sways(1, 0.75, 48) } }),
) {}
