/** What the manager has on his telephone: a group of fans who want only one thing. */
import { colours } from '#art/kit/colours';
import { surface, write } from '#art/kit/interface/parts';
import { phone } from '#art/kit/phone/phone';
import { type Catalogue, type Picture, picture } from '#art/picture';

const { ink, plum, paper, sand, rose, lamp } = colours;

const sheet = (): string =>
  surface({ x: -2, y: 200, width: 576, height: 990, radius: 0, fill: [paper, sand] }) +
  surface({ x: -2, y: 200, width: 576, height: 96, radius: 0, fill: [plum, plum] }) +
  write('KORVA粉丝群（2381）', 286, 250, { size: 34, fill: paper });

/** As high as the room to the next one. */
const message = (who: string, says: string, height: number): Picture => {
  const isLoud = says.startsWith('签她');
  const size = isLoud ? 38 : 29;
  const name = `${who}：`;
  return picture(545, height, () =>
    write(`<tspan fill="${isLoud ? rose : plum}">${name}</tspan>${says}`, 6, height / 2, {
      size,
      fill: ink,
      align: 'start',
      more: isLoud ? `stroke="${lamp}" stroke-width="5" paint-order="stroke"` : '',
    }),
  );
};

const MESSAGES: [who: string, says: string, height: number][] = [
  ['不困', '有人看那局比赛了吗', 33],
  ['南门', '看了。后脑勺会说话', 50],
  ['半碗面', '她的E键是坏的吧', 44],
  ['阿九', '坏的都能赢？？', 40],
  ['小灯', '第五个本来是她的啊', 52],
  ['红绿灯', '我来晚了，在说谁', 38],
  ['十七号机', '说一个路过的', 52],
  ['不困', '签她！', 46],
  ['南门', '签她！！', 48],
  ['绝对不是经理', '签她！', 36],
  ['半碗面', '签她！签她！', 52],
  ['阿九', '签她！！！', 54],
  ['红绿灯', '签她！……她是谁？', 38],
];

export const fanGroup: Catalogue = {
  'pack/chapter4/bg_1/iphone.png': picture(620, 1228, () => phone('11:22', sheet()).draw()),
  ...Object.fromEntries(MESSAGES.map((one, i) => [`pack/chapter4/bg_1/iphone${i + 1}.png`, message(...one)])),
};
