/** Pictures near the foot of the title that take turns; each leads somewhere outside the game. */
import { box, type Control, Image, image, layout, panel, timer, tween } from '#engine';
import { variant } from '#game/base/variant';
import { BannerType } from '#game/common/banners/BannerType';
import { openLink } from '#game/common/banners/openLink';

const MOST = 5;
const SIZE = { width: 683, height: 220 };
/** Three less than a picture is wide, so that two never show a gap. */
const PITCH = 680;

/** A dot below the pictures, with a mark that lights up while its picture shows. */
const place = <const Dot extends string, const Mark extends string>(dot: Dot, mark: Mark, x: number) =>
  image(
    dot,
    { skin: 'pack/common/point1.png', x, y: 192 },
    image(mark, { skin: 'pack/common/point2.png', visible: false }),
  );

export class TitleBanners extends layout(
  panel('bannerPanel', SIZE),
  box(
    'places',
    {},
    place('ba1', 'bc1', 292),
    place('ba2', 'bc2', 316),
    place('ba3', 'bc3', 340),
    place('ba4', 'bc4', 364),
    place('ba5', 'bc5', 388),
  ),
  image('bCloseImg', {
    skin: 'pack/common/gameBannerClose.png',
    x: 633,
    y: 2,
    hitArea: { x: -28, y: -20, width: 92, height: 92 },
  }),
) {
  /** Hears where a tapped picture leads. */
  touched: (link: string) => void = () => {};
  private pictures: Image[] = [];
  /** The picture that the next turn brings in. */
  private next = 1;
  /** The one that came in last. */
  private shown: Control | undefined;

  resize(): void {
    this.x = (750 - SIZE.width) / 2;
    this.width = SIZE.width;
    this.height = SIZE.height;
  }

  onAdd(): void {
    this.bCloseImg.on('click', this, this.onTouchCloseBanner);
    this.fill();
  }

  /** Builds the banners from the current list, which may arrive after the title has opened. */
  fill(): void {
    const links = BannerType.getLoginBannerTouchArr();
    const skins = isQuiet() ? [] : BannerType.getLoginBannerArr();
    this.pictures = skins.slice(0, MOST).map((skin, i) => this.picture(skin, links[i] ?? '', i * SIZE.width));
    this.visible = this.pictures.length > 0;
    [this.ba1, this.ba2, this.ba3, this.ba4, this.ba5].forEach((dot, i) => {
      dot.visible = i < this.pictures.length;
    });
    this.mark();
    if (this.visible) timer.loop(3500, this, this.playAutoBanner);
  }

  private picture(skin: string, link: string, x: number): Image {
    const picture = this.bannerPanel.addChild(new Image());
    picture.on('click', this, () => {
      this.touched(link);
      openLink(link);
    });
    return Object.assign(picture, { ...SIZE, skin, x });
  }

  private playAutoBanner(): void {
    if (this.next >= this.pictures.length) this.next = 0;
    const coming = this.pictures[this.next];
    if (this.shown) {
      this.shown.x = 0;
      tween.to(this.shown, { x: -PITCH }, 300);
    }
    coming.x = PITCH;
    tween.to(coming, { x: 0 }, 300);
    this.shown = coming;
    this.next += 1;
    this.mark();
  }

  private mark(): void {
    [this.bc1, this.bc2, this.bc3, this.bc4, this.bc5].forEach((mark, i) => {
      mark.visible = i + 1 !== this.next;
    });
  }

  private onTouchCloseBanner(): void {
    this.visible = false;
  }
}

/** Two of the channels show nothing of their own on the title. */
const isQuiet = (): boolean =>
  !variant.hasHost && [BannerType.WT_QM, BannerType.WT_LUM].includes(BannerType.bannerWT);
