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

/** 640 × 760, a little askew, with its shadow. */
const sheet = (inside: Drawing, turn: number): Drawing =>
  at(
    375,
    400,
    stack(
      '<path d="M-308 -362H332V398H-308z" fill="#140c2c" fill-opacity=".35"/>',
      `<path d="M-320 -380H320V380H-320z" fill="#fbfdff" ${pen(7)}/><path d="M-320 -380H320v92H-320z" fill="${GREEN}"/>`,
      `<path d="M-284 -348h22v-14h20v14h22v20h-22v14h-20v-14h-22z" fill="#ffffff"/>`,
      inside,
    ),
    1,
    turn,
  );

const line = (y: number, name: string, value: string, colour: string = ink): Drawing =>
  `<g font-family="ZCOOL KuaiLe" font-size="46"><text x="-270" y="${y}" fill="${colour}">${name}</text><text x="270" y="${y}" fill="${colour}" text-anchor="end">${value}</text></g><path d="M-270 ${y + 22}H270" stroke="#d0dcea" stroke-width="4"/>`;

const cover = (): Drawing =>
  sheet(
    stack(
      words('KORVA 体检报告', 30, -320, 50, '#ffffff'),
      words('Lira', 0, -40, 150, ink),
      words('二十岁 · 总是缺觉', 0, 50, 44, '#7a88a4'),
      at(-210, 130, pulse(420, 110)),
    ),
    -3,
  );

const values = (): Drawing =>
  sheet(
    stack(
      words('检查结果', 20, -320, 52, '#ffffff'),
      line(-210, '视力', '5.2'),
      line(-120, '心跳', '72'),
      line(-30, '手速', '快'),
      line(60, '颈椎', '四十岁', '#c87a2c'),
      line(150, '睡眠', '？', '#c87a2c'),
      `<path d="M-296 200H296V300H-296z" fill="${RED}" fill-opacity=".12"/>`,
      line(268, '余光', '复查', RED),
      `<path d="M110 272v-30h-14l28 -36l28 36h-14v30z" fill="${RED}"/>`,
      `<ellipse cx="0" cy="250" rx="306" ry="66" fill="none" stroke="${RED}" stroke-width="8" transform="rotate(-2)"/>`,
    ),
    2,
  );

const appointment = (): Drawing =>
  sheet(
    stack(
      words('医科附属医院', 30, -320, 50, '#ffffff'),
      line(-190, '姓名', 'Lira'),
      line(-90, '项目', '余光复查'),
      line(10, '时间', '09:40'),
      '<path d="M-296 60H296V200H-296z" fill="#fff0b8"/>',
      `<text x="-270" y="120" font-family="ZCOOL KuaiLe" font-size="40" fill="#7a88a4">接诊医生</text>`,
      words('Halden', 60, 172, 104, ink),
      `<circle cx="196" cy="288" r="70" fill="none" stroke="${RED}" stroke-width="7"/>`,
      words('加号', 196, 306, 48, RED, 'transform="rotate(-12 196 288)"'),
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
  const face = (who: 'fenno' | 'ostan' | 'jory', x: number, y: number): Drawing =>
    closeUp(who, { mood: who === 'ostan' ? {} : 'joking', at: [x, y], head: 210 });
  return stack(
    `<path d="M12 8H694L700 900H4z" fill="#1c2a66" ${pen(8)}/>`,
    through(670, 860, flood(670, 860, '#2f56b8', '#7a3ab0', 30), fill =>
      at(18, 22, `<rect width="670" height="860" fill="${fill}"/>`),
    ),
    words('KORVA', 353, 130, 130, '#ffffff'),
    through(670, 500, stack(face('ostan', 140, 230), face('fenno', 540, 230), face('jory', 560, 420)), fill =>
      at(18, 250, `<rect width="670" height="500" fill="${fill}"/>`),
    ),
    // Where he stood.
    `<path d="M196 330Q210 210 350 206Q490 214 506 340L540 760H160z" fill="#fbfdff" stroke="#c8d0e4" stroke-width="6" stroke-dasharray="22 12"/>`,
    at(
      196,
      300,
      stack(
        `<path d="M-6 -6H314V436H-6z" fill="#ffffff" ${pen(6)}/>`,
        through(
          300,
          420,
          stack(
            flood(300, 420, '#ffd98a', '#ff9a7a'),
            closeUp('lira', { mood: 'joking', at: [150, 170], head: 240 }),
          ),
          fill => `<rect x="4" y="4" width="300" height="420" fill="${fill}"/>`,
        ),
      ),
      1,
      4,
    ),
    '<path d="M170 290l90 -30l14 40l-90 30z M450 270l86 34l-16 40l-86 -34z" fill="#fff3b0" fill-opacity=".85"/>',
    words('五月，见。', 353, 840, 74, '#ffe06a'),
  );
};

export const records: Catalogue = {
  [one('tijian1')]: picture(750, 810, cover),
  [one('tijian2')]: picture(750, 810, values),
  [one('tijian3')]: picture(750, 810, appointment),
  [one('cardbg')]: picture(460, 640, pass),
  'pack/chapter6/bg_2/shubg.png': picture(706, 910, poster),
};
