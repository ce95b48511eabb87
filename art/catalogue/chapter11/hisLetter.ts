/** Halden's sad ending: what he has written for her, in the order in which she reads it. */
import { inFolder, whole } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { type Drawing, picture } from '#art/picture';

const INK = '#2f6f5c';

const written = (text: string, x: number, y: number, size = 44): Drawing =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${INK}">${text}</text>`;

const sheet = (): Drawing => `<path d="M0 0H560V640H0z" fill="#fffaf0" ${pen(6)}/>`;

const letter = (): Drawing =>
  stack(
    tabletop(),
    at(120, 200, sheet(), 1, 4),
    at(90, 190, sheet()),
    '<path d="M130 282H610M130 352H610M130 422H610M130 492H610M130 562H610M130 632H610M130 702H610" stroke="#c8d8d0" stroke-width="4"/>',
    written('Lira的那一张', 130, 270, 50),
    written('粥：要热透。', 130, 340),
    written('药：左边第一个抽屉。', 130, 410),
    written('打雷的晚上：找Dorin。', 130, 480),
    written('星期天：好好吃饭。', 130, 550),
    closeHand('lira', { hold: 'take', wrist: [700, 900], angle: -130, long: 250, light: 'lamp' }),
  );

export const hisLetter = inFolder('pack/chapter11/bg_5/hd/letter', {
  letter: whole(letter),
  wait: picture(300, 70, () => written('不用等我。', 0, 50)),
  struck: picture(300, 70, () => `<path d="M-4 40Q90 24 130 36T230 30" fill="none" ${pen(7, INK)}/>`),
  third: picture(480, 70, () => written('钥匙你留着。第三样，', 0, 50)),
});
