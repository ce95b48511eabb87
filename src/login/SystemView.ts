/** The reader's menu: three lanterns that lead on, and the switch for the sound. */
import { box, button, image, label, layout, tween } from '#engine';
import { settings } from '#game/base/settings';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { AppConfig } from '#game/baseClass/AppConfig';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { BannerType } from '#game/common/banners/BannerType';
import { openLink } from '#game/common/banners/openLink';
import { centred } from '#game/common/kit/parts';
import { playClick, playRefusal } from '#game/common/soundinfo/taps';
import { AlterView } from '#game/common/ui/AlterView';
import { fitPage } from '#game/common/ui/fitPage';
import { column, giveWay, veil } from './parts';

const lantern = <const Name extends string>(name: Name, x: number, sign: string, word: string) =>
  button(
    name,
    { x, y: 204, ...centred, skin: 'pack/system/directorybg2.png' },
    image({ skin: sign, x: 64, y: 147, ...centred }),
    image({ skin: 'pack/system/point.png', x: 61, y: 203 }),
    label({
      x: 44,
      y: 214,
      width: 40,
      height: 80,
      fontSize: 32,
      leading: 4,
      color: '#ffffff',
      align: 'center',
      valign: 'middle',
      text: column(word),
    }),
    image({ skin: 'pack/system/point.png', x: 61, y: 299 }),
  );

const LIT = '#f8f3ed';
const UNLIT = '#a0a8c6';
const ON = { x: 9, knob: 'pack/system/closebtn1.png', track: 'pack/system/closebg33.png' };
const OFF = { x: 115, knob: 'pack/system/closebtn.png', track: 'pack/system/closebg3.png' };

/** What the distribution channel shows at the foot. */
const CHANNEL_ICONS: Record<string, string> = {
  [BannerType.WT_VX]: 'pack/common/vxIcon.png',
  [BannerType.WT_VX2]: 'pack/common/vxIcon.png',
  [BannerType.WT_ZEPH]: 'pack/system/bannerZEPHsys.png',
};

export class SystemView extends layout(
  veil(),
  box(
    'box_main',
    { x: 143, y: 529 },
    lantern('btn_biji', 65, 'pack/system/directorybg1.png', '笔记'),
    lantern('btn_zhang', 234, 'pack/system/directorybg3.png', '篇章'),
    lantern('btn_iphone', 404, 'pack/system/directorybg4.png', '手机'),
    box(
      'box_sound',
      { x: 88, y: 598 },
      label('txtTip', {
        x: 76,
        width: 136,
        height: 40,
        fontSize: 28,
        color: LIT,
        align: 'center',
        text: '声音开关',
      }),
      image(
        'btn_sound',
        { x: 59, y: 50, hitArea: { x: -60, y: -50, width: 294, height: 140 } },
        image('selectsound', { y: 6 }),
      ),
      label('txtOn', { y: 57, width: 59, height: 40, fontSize: 28, align: 'center', text: 'on' }),
      label('txtOff', { x: 242, y: 60, width: 59, height: 40, fontSize: 28, align: 'center', text: 'off' }),
    ),
    image('vxIconImg', { x: 28, y: 817 }),
  ),
) {
  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    fitPage(this.box_main, 529, 1520);
  }

  onAdd(): void {
    UserData.report_click_otherbutton(1001);
    tween.to(this.maskbg, { alpha: 0.9 }, 500);
    this.showSound(AppConfig.totalSoundVol !== 0);
    if (!variant.hasHost) this.showChannel();
    this.maskbg.on('click', this, this.closeClick);
    this.btn_sound.on('click', this, this.soundClick);
    this.btn_biji.on('click', this, this.bijiClick);
    this.btn_zhang.on('click', this, this.zhangClick);
    this.btn_iphone.on('click', this, this.phoneClick);
    giveWay(this.btn_biji, this.btn_zhang, this.btn_iphone);
  }

  private showSound(isOn: boolean): void {
    const look = isOn ? ON : OFF;
    this.selectsound.x = look.x;
    this.selectsound.skin = look.knob;
    this.btn_sound.skin = look.track;
    this.txtOn.color = isOn ? LIT : UNLIT;
    this.txtOff.color = isOn ? UNLIT : LIT;
    AppConfig.totalSoundVol = isOn ? 1 : 0;
    BaseSoundPlay.instance.soundMuted(!isOn);
    BaseSoundPlay.instance.musicMuted(!isOn);
  }

  private showChannel(): void {
    const { bannerWT, WT_VX } = BannerType;
    this.vxIconImg.skin = CHANNEL_ICONS[bannerWT] ?? '';
    if (bannerWT === WT_VX) this.vxIconImg.on('click', this, this.openStore);
  }

  private openStore(): void {
    openLink(settings.storeUrl);
  }

  private soundClick(): void {
    playClick();
    this.showSound(AppConfig.totalSoundVol === 0);
  }

  private bijiClick(): void {
    this.lead(1006, GameStateType.GS_note);
  }

  private zhangClick(): void {
    this.lead(1007, GameStateType.GS_chapter);
  }

  /** The other window opens over this one. */
  private lead(report: number, window: GameStateType): void {
    UserData.report_click_otherbutton(report);
    playClick();
    GameStateManger.instance.changeGameStateTo(window);
  }

  private phoneClick(): void {
    UserData.report_click_otherbutton(1008);
    playRefusal();
    AlterView.smallPop('暂未开放！');
  }

  private closeClick(): void {
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_mainSystem);
  }
}
