/** Lira's phone: three apps, each with pages to scroll and a search that gives her away. */
import { box, type Control, image, label, layout, panel } from '#engine';
import { settings } from '#game/base/settings';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { BannerType } from '#game/common/banners/BannerType';
import { openLink } from '#game/common/banners/openLink';
import type { LittleGame } from '#game/common/kit/games';
import { playClick } from '#game/common/soundinfo/taps';
import { pack3 } from '../chapter2';
import { ResGroupsConfigs2 } from '../files';

/** What the pictures of each app are called, and what she has last looked for there. */
const apps = [
  { name: 'naicha', search: '最新的网红奶茶' },
  { name: 'star', search: '星座运势' },
  { name: 'game', search: '从游戏世界穿越到现实世界' },
];

/** The three lines of a list take taps; it draws them itself. */
const lines = <const Names extends readonly [string, string, string]>(
  [naicha, star, game]: Names,
  x: number,
  [first, second, third]: [number, number, number],
) =>
  [
    box(naicha as Names[0], { x, y: first, width: 500, height: 60 }),
    box(star as Names[1], { x, y: second, width: 500, height: 60 }),
    box(game as Names[2], { x, y: third, width: 500, height: 60 }),
  ] as const;

export class IphoneView
  extends layout(
    image('mainbg', { skin: pack3('appbg.png'), mouseEnabled: true }),
    image('app1', { x: 108, y: 481, skin: pack3('app1.png') }),
    image('bdBannerImg', { x: 103, y: 683, scale: 0.7, skin: 'pack/common/c2Banner.png' }),
    image(
      'app2',
      { x: 108, y: 481, skin: pack3('app2.png') },
      ...lines(['btn_naicha', 'btn_star', 'btn_game'], 10, [215, 295, 380]),
    ),
    box(
      'box_main',
      { x: 85, y: 283 },
      image('titlebg', {}, box('btn_sou', { x: 16, y: -12, width: 516, height: 100 })),
      panel(
        'panel_bg',
        { y: 156, width: 582, height: 926, scrolls: true },
        image('ye1', { x: 25, y: 5 }, box('bannerImg', { width: 523, height: 235 })),
        image('ye2', { x: 29, y: 847 }),
        image('ye3', { x: 29, y: 1708 }),
        image({ x: 207, y: 2557, skin: pack3('endbg.png') }),
      ),
    ),
    box(
      'box_next',
      { x: 107, y: 281 },
      image({ x: 6, y: 93, skin: pack3('soubg.png') }),
      image({ skin: pack3('soukuang.png') }),
      ...lines(['btn_naicha1', 'btn_star1', 'btn_game1'], 11, [84, 164, 249]),
      label('txtTip', {
        width: 442,
        height: 75,
        fontSize: 35,
        color: '#050404',
        align: 'center',
        valign: 'middle',
      }),
    ),
    image('btnClose', { x: 85, y: 1369, skin: pack3('btnclose.png') }),
  )
  implements LittleGame
{
  private app = apps[0];
  private over = (): void => {};

  reset(): void {
    for (const later of [this.app2, this.box_main, this.box_next, this.btnClose]) later.visible = false;
  }

  onAdd(): void {
    const entries = [
      [this.btn_naicha, this.btn_naicha1],
      [this.btn_star, this.btn_star1],
      [this.btn_game, this.btn_game1],
    ];
    entries.forEach((both, i) => {
      for (const entry of both) this.answer(entry, () => this.openApp(i));
    });
    this.answer(this.app1, () => this.openList());
    this.answer(this.btn_sou, () => this.search());
    this.answer(this.btnClose, () => this.close());
    this.bdBannerImg.on('click', this, this.onGoToApk);
  }

  play(over: () => void): void {
    this.over = over;
  }

  get next(): Control {
    if (this.app1.visible) return this.app1;
    return this.app2.visible ? this.btn_game : this.btnClose;
  }

  private answer(control: Control, act: () => void): void {
    control.on('click', control, () => {
      playClick();
      act();
    });
  }

  private openList(): void {
    this.app1.visible = false;
    this.app2.visible = true;
    this.bdBannerImg.y = 929;
  }

  private openApp(number: number): void {
    this.app = apps[number];
    const { name } = this.app;
    for (const gone of [this.app2, this.bdBannerImg, this.box_next]) gone.visible = false;
    this.box_main.visible = true;
    this.btnClose.visible = true;
    this.panel_bg.scrollY = 0;
    this.titlebg.skin = pack3(`${name}bg.png`);
    [this.ye1, this.ye2, this.ye3].forEach((page, i) => {
      page.skin = pack3(`${name}${i + 1}.png`);
    });
    // Only the forum has an advert, over the head of its first page.
    if (name === 'game') this.bannerImg.on('click', this, this.onGoToApk);
    else this.bannerImg.off('click', this, this.onGoToApk);
  }

  private search(): void {
    this.box_main.visible = false;
    this.box_next.visible = true;
    this.txtTip.text = this.app.search;
  }

  private close(): void {
    this.visible = false;
    this.over();
    ResGroupsConfigs2.clearCurrTextureRes(ResGroupsConfigs2.clearTiaoMan3);
  }

  private onGoToApk(): void {
    if (BannerType.isQuiet) return;
    UserData.setBannerInReadyNow('search');
    openLink(variant.hasHost ? settings.storeUrl : BannerType.getCenterUrl());
  }
}
