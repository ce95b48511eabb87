/** Papers of this chapter: her check-up, whose name is on it, the pass, and a poster that somebody has cut. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { pulse } from '#art/kit/things/clinic';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';

const { ink } = colours;
const one = (name: string): string => `pack/chapter6/bg_1/${name}.png`;
const RED = '#e0403a';
const GREEN = '#3f9a84';

/** 640 × 600, a little askew, with its shadow: the words of the scene begin right below. */
const sheet = (inside: Drawing, turn: number): Drawing =>
  at(
    375,
    310,
    stack(
      '<path d="M-308 -282H332V318H-308z" fill="#140c2c" fill-opacity=".35"/>',
      `<path d="M-320 -300H320V300H-320z" fill="#fbfdff" ${pen(7)}/><path d="M-320 -300H320v82H-320z" fill="${GREEN}"/>`,
      `<path d="M-284 -270h22v-14h20v14h22v20h-22v14h-20v-14h-22z" fill="#ffffff"/>`,
      inside,
    ),
    1,
    turn,
  );

const line = (y: number, name: string, value: string, colour: string = ink): Drawing =>
  `<g font-family="ZCOOL KuaiLe" font-size="46"><text x="-270" y="${y}" fill="${colour}">${name}</text><text x="240" y="${y}" fill="${colour}" text-anchor="end">${value}</text></g><path d="M-270 ${y + 22}H270" stroke="#d0dcea" stroke-width="4"/>`;

const cover = (): Drawing =>
  sheet(
    stack(
      words('KORVA 体检报告', 30, -242, 50, '#ffffff'),
      words('Lira', 0, -30, 150, ink),
      words('二十岁 · 总是缺觉', 0, 50, 44, '#7a88a4'),
      at(-210, 110, pulse(420, 110)),
    ),
    -3,
  );

const values = (): Drawing =>
  sheet(
    stack(
      words('检查结果', 20, -242, 52, '#ffffff'),
      line(-160, '视力', '5.2'),
      line(-88, '心跳', '72'),
      line(-16, '颈椎', '四十岁', '#c87a2c'),
      // On short screens the words begin right below.
      at(
        0,
        64,
        stack(
          `<path d="M-296 -48H296V34H-296z" fill="${RED}" fill-opacity=".12"/>`,
          line(8, '余光', '复查', RED),
          `<path d="M80 12v-30h-14l28 -36l28 36h-14v30z" fill="${RED}"/>`,
          `<ellipse cx="0" cy="-6" rx="306" ry="52" fill="none" stroke="${RED}" stroke-width="8" transform="rotate(-2)"/>`,
        ),
      ),
      at(-210, 150, pulse(420, 110)),
    ),
    2,
  );

const appointment = (): Drawing =>
  sheet(
    stack(
      words('医科附属医院', 30, -242, 50, '#ffffff'),
      line(-150, '姓名', 'Lira'),
      line(-68, '项目', '余光复查'),
      line(14, '时间', '09:40'),
      '<path d="M-296 56H296V176H-296z" fill="#fff0b8"/>',
      `<text x="-270" y="128" font-family="ZCOOL KuaiLe" font-size="40" fill="#7a88a4">接诊医生</text>`,
      words('Halden', 90, 152, 96, ink),
      `<circle cx="220" cy="230" r="50" fill="none" stroke="${RED}" stroke-width="7"/>`,
      words('加号', 220, 244, 38, RED, 'transform="rotate(-12 220 230)"'),
    ),
    -2,
  );

/** Her way onto the stage. */
const pass = (): Drawing =>
  stack(
    glow(230, 330, 330, '#ffe08a', 0.8),
    `<path d="M200 0h60v70h-60z" fill="#3fa8d8" ${pen(6)}/><rect x="30" y="50" width="400" height="560" rx="30" fill="#2a2f7a" ${pen(8)}/>`,
    through(400, 560, flood(400, 560, '#5a3ab8', '#e85a8a', 20), fill =>
      at(30, 50, `<rect width="400" height="560" rx="26" fill="${fill}"/>`),
    ),
    `<rect x="180" y="76" width="100" height="20" rx="10" fill="#1a1440"/>`,
    words('全明星嘉年华', 230, 168, 56, '#fff0b0'),
    `<rect x="66" y="200" width="328" height="230" rx="16" fill="#fffaf0" ${pen(5)}/>`,
    words('五月', 230, 360, 140, ink),
    words('KORVA', 230, 498, 62, '#8fe8ff'),
    words('选手证', 230, 570, 50, '#ffffff'),
  );

/** Printed a week ago, with somebody else in the middle. */
const poster = (): Drawing => {
  const face = (who: 'fenno' | 'ostan' | 'jory', x: number): Drawing =>
    closeUp(who, { mood: who === 'ostan' ? {} : 'joking', at: [x, 270], head: 230 });
  return stack(
    `<path d="M12 8H694L700 686H4z" fill="#1c2a66" ${pen(8)}/>`,
    through(
      670,
      650,
      stack(
        flood(670, 650, '#2f56b8', '#7a3ab0', 30),
        face('ostan', 90),
        face('jory', 500),
        face('fenno', 600),
      ),
      fill => at(18, 22, `<rect width="670" height="650" fill="${fill}"/>`),
    ),
    words('KORVA', 353, 116, 108, '#ffffff'),
    // Where he stood.
    `<path d="M196 250Q210 146 350 142Q490 150 506 260L530 640H170z" fill="#fbfdff" stroke="#c8d0e4" stroke-width="6" stroke-dasharray="22 12"/>`,
    at(
      204,
      190,
      stack(
        `<path d="M-6 -6H294V396H-6z" fill="#ffffff" ${pen(6)}/>`,
        through(
          280,
          380,
          stack(
            flood(280, 380, '#ffd98a', '#ff9a7a'),
            closeUp('lira', { mood: 'joking', at: [140, 160], head: 230 }),
          ),
          fill => `<rect x="4" y="4" width="280" height="380" fill="${fill}"/>`,
        ),
      ),
      1,
      4,
    ),
    '<path d="M170 200l90 -30l14 40l-90 30z M440 176l86 34l-16 40l-86 -34z" fill="#fff3b0" fill-opacity=".85"/>',
  );
};

/** He has not gone far. */
const posterBehind = (): Drawing =>
  stack(
    `<path d="M12 8H694L700 686H4z" fill="#f4f0e8" ${pen(8)}/><path d="M12 230H694M10 460H696" stroke="#dcd4cc" stroke-width="6"/>`,
    at(
      214,
      130,
      stack(
        `<path d="M-6 -6H294V456H-6z" fill="#ffffff" ${pen(6)}/>`,
        through(
          280,
          440,
          stack(
            flood(280, 440, '#2f56b8', '#7a3ab0', 30),
            closeUp('teoric', { wearing: 'club', at: [140, 190], head: 250 }),
          ),
          fill => `<rect x="4" y="4" width="280" height="440" fill="${fill}"/>`,
        ),
      ),
      1,
      -4,
    ),
    '<path d="M170 150l90 -30l14 40l-90 30z M440 120l86 34l-16 40l-86 -34z" fill="#fff3b0" fill-opacity=".85"/>',
  );

export const records: Catalogue = {
  [one('tijian1')]: picture(750, 640, cover),
  [one('tijian2')]: picture(750, 640, values),
  [one('tijian3')]: picture(750, 640, appointment),
  [one('cardbg')]: picture(460, 640, pass),
  'pack/chapter6/bg_2/shubg.png': picture(706, 700, poster),
  'pack/chapter6/bg_2/behind.png': picture(706, 700, posterBehind),
};
