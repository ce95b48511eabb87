/** A phone call on the whole screen: it rings or dials, then a clock counts beside the dialogue. */
import { animation, box, create, image, label, layout, timer } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { centred } from '#game/common/kit/parts';
import { freePlayer } from '../player';
import { sways } from '../tracks';
import { Slider } from './Slider';

interface CallScript {
  /** The picture of the phone, and of the caller if it lies on top. */
  phone: string;
  caller?: string;
  /** How it begins: the reader slides a knob or taps a button, the heroine dials, or they are talking already. */
  begins: 'slide' | 'tap' | 'dial' | 'talk';
  /** The pictures of the track and its knob, or of the button and what stands below it. */
  parts?: readonly [string, string];
  /** The sound that it begins with. */
  sound?: string;
  /** Between the answer and the first words, in ms: 2000 unless stated. */
  connects?: number;
  /** The chapter player's buttons stay away until it is over. */
  isPrivate?: true;
}

type State = 'ringing' | 'dialling' | 'talking' | 'over';

const words = {
  x: 270,
  y: 764,
  width: 219,
  height: 58,
  fontSize: 38,
  color: '#f6f3f3',
  align: 'center',
  valign: 'middle',
} as const;
const SLIDER_END = 310;
const SLIDER_PARTS = ['pack/chapter11/bg_8/huabg1.png', 'pack/chapter11/bg_8/huabg2.png'] as const;
const HINT = '滑动接听电话';
const CONNECTS = 2000;
const DIALLING = '正在拨通';
const OVER = '通话结束';
const DOTS = [1, 2, 3, 4, 5, 6, 0, 1];

const two = (number: number): string => String(number).padStart(2, '0');

export class PhoneCall extends layout(
  image('phone'),
  image('headbg', { x: 246, y: 389 }),
  box('huabg', { x: 375, y: 1113 }, image('btn_iphone', centred), image('hint', { x: -95, y: 85 })),
  box('track', { x: 170, y: 1136 }),
  label('txt_mm', words),
  label('txt_tip', words),
  animation('ani2', {
    txt_tip: { text: DOTS.map((dots, i) => [i * 5, DIALLING + '.'.repeat(dots)]) },
  }),
  animation('ani3', { btn_iphone: { scale: sways(1, 0.8, 20) } }),
) {
  private slider: Slider | undefined;
  private seconds = 0;
  private state?: State;

  constructor(private readonly script: CallScript) {
    super();
  }

  init(): void {
    const { phone, caller = '', begins, parts = SLIDER_PARTS } = this.script;
    const [track, knob] = parts;
    this.phone.skin = phone;
    this.headbg.skin = caller;
    if (begins === 'slide')
      this.slider = this.track.addChild(create(Slider, { track, knob, hint: HINT, end: SLIDER_END }));
    if (begins === 'tap') [this.btn_iphone.skin, this.hint.skin] = parts;
    this.set('ringing');
  }

  /** A row of the call shows: the first one, or another one to a reader who comes back in the middle. */
  appear(): void {
    this.set(this.script.begins === 'dial' ? 'dialling' : 'talking');
    if (this.script.isPrivate) freePlayer(false);
  }

  /** Plays the ringing and the answer; `connected` is called when the first words can come. */
  play(connected: () => void): void {
    const { begins, sound, connects = CONNECTS, isPrivate } = this.script;
    const talk = (): void => {
      this.set(begins === 'dial' ? 'dialling' : 'talking');
      if (!isPrivate) freePlayer(true);
      connected();
    };
    const answer = (): void => {
      if (begins !== 'talk') this.set('dialling');
      if (connects > 0) timer.once(connects, this, talk);
      else talk();
    };
    freePlayer(false);
    this.visible = true;
    if (sound) BaseSoundPlay.instance.playSound(sound);
    this.set(begins === 'talk' ? 'talking' : 'ringing');
    if (this.slider) this.slider.play(answer);
    else if (begins === 'tap') this.btn_iphone.on('click', this, answer);
    else answer();
  }

  /** Sets the clock forward, after a pause in the story. */
  passes(seconds: number): void {
    this.seconds = seconds - 1;
    this.loopTime();
  }

  /** Shows that the call is over. */
  hangUp(): void {
    this.visible = true;
    this.set('over');
    freePlayer(true);
  }

  /** Does nothing if the call is already in this state, so that the clock goes on counting. */
  private set(state: State): void {
    if (state === this.state) return;
    this.state = state;
    const { begins } = this.script;
    const isRinging = state === 'ringing';
    this.track.visible = isRinging && begins === 'slide';
    this.huabg.visible = isRinging && begins === 'tap';
    this.txt_tip.visible = state === 'dialling' || state === 'over';
    this.txt_mm.visible = state === 'talking';
    this.txt_mm.text = '00:00';
    this.seconds = 0;
    this.ani2.stop();
    this.ani3.stop();
    timer.clear(this, this.loopTime);
    if (isRinging) this.ani3.play({ loop: true });
    if (state === 'dialling') this.ani2.play({ loop: true });
    if (state === 'over') this.txt_tip.text = OVER;
    if (state === 'talking') timer.loop(1000, this, this.loopTime);
  }

  /** Minutes and seconds; after an hour the minutes begin again. */
  private loopTime(): void {
    this.seconds += 1;
    this.txt_mm.text = `${two(Math.floor(this.seconds / 60) % 60)}:${two(this.seconds % 60)}`;
  }
}
