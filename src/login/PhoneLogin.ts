/** In a native shell the title first asks for a phone number, and for the code that the shell sends there. */
import { button, callNative, image, input, isOnline, label, layout, random, timer } from '#engine';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { LayerManager } from '#game/baseClass/LayerManager';
import { AlterView } from '#game/common/ui/AlterView';

const DIGITS = 11;
const WAIT = 60;

export class PhoneLogin extends layout(
  image('cover', { skin: 'pack/login/loginBG.jpg', x: -86, y: 1, scale: 1.6, mouseEnabled: true }),
  image({ skin: 'pack/login/tc_bg.png', x: 94, y: 346 }),
  image({ skin: 'pack/login/inputBg.png', x: 171, y: 449, width: 450, height: 94 }),
  image({ skin: 'pack/login/getCode.png', x: 166, y: 543, width: 283, height: 91 }),
  input('phoneInput', {
    x: 196,
    y: 452,
    width: 400,
    height: 88,
    prompt: '请输入手机号',
    promptColor: '#a98bb8',
    maxChars: DIGITS,
    fontSize: 27,
    align: 'center',
  }),
  input('yzmInput', {
    x: 190,
    y: 545,
    width: 170,
    height: 88,
    prompt: '验证码',
    promptColor: '#a98bb8',
    maxChars: 6,
    fontSize: 27,
  }),
  button('seedBtn', {
    skin: 'pack/login/loginText2.png',
    x: 447,
    y: 540,
    labelSize: 27,
    labelColor: '#ffffff',
  }),
  button('registerBtn', {
    skin: 'pack/login/loginTextBg.png',
    x: 187,
    y: 676,
    labelSize: 36,
    labelColor: '#3a2340',
    label: '登录',
  }),
  label('timerLab', { x: 366, y: 573, width: 50, fontSize: 25, color: '#574f7d', align: 'center' }),
) {
  /** Hears that the number has been confirmed. */
  confirmed: () => void = () => {};
  /** The code that was asked for last, and the number that it went to. */
  private sent: { code: string; phone: string } | undefined;
  private index = WAIT;

  resize(): void {
    this.cover.height = Math.max(1015, LayerManager.FitScreenLong / 1.6);
  }

  onAdd(): void {
    this.phoneInput.digitsOnly = this.yzmInput.digitsOnly = !variant.hasHost;
    this.seedBtn.label = '获取验证码';
    this.seedBtn.on('release', this, this.onSeedBtn);
    this.registerBtn.on('release', this, this.onRegisterBtn);
  }

  private onSeedBtn(): void {
    const phone = this.phoneInput.text;
    if (!variant.hasHost && phone.length !== DIGITS) {
      AlterView.smallPop('请输入正确的手机号码~');
      return;
    }
    this.sent = { code: String(1000 + random.secret(9000)), phone };
    const isSent = callNative('demo.JSBridge', 'seedPhone', phone, this.sent.code) && isOnline();
    // A shell that cannot send a code, as without a network, must not lock the reader out.
    if (!isSent) {
      this.confirmed();
      return;
    }
    this.seedBtn.gray = true;
    this.seedBtn.mouseEnabled = false;
    timer.loop(1000, this, this.setTimerLaber);
  }

  private setTimerLaber(): void {
    this.timerLab.text = `${this.index}s`;
    this.index -= 1;
    if (this.index > 0) return;
    this.index = WAIT;
    this.timerLab.text = '';
    this.seedBtn.gray = false;
    this.seedBtn.mouseEnabled = true;
    timer.clear(this, this.setTimerLaber);
  }

  private onRegisterBtn(): void {
    const { sent } = this;
    const phone = this.phoneInput.text;
    if (sent?.code !== this.yzmInput.text || sent.phone !== phone) {
      AlterView.smallPop('验证码错误，请重新输入~');
      return;
    }
    UserData.localSaveRegisterInfo(phone);
    AlterView.smallPop('登录成功~');
    UserData.setMobile(phone);
    this.confirmed();
  }
}
