/** The pictures that every chapter uses: title, menus, dialogue box, choices. */
import { colours } from '#art/kit/colours';
import { answer, closer, knob, pace, plate, roundButton, track } from '#art/kit/interface/buttons';
import { cover, logo } from '#art/kit/interface/cover';
import {
  caption,
  captionLamps,
  finger,
  namePlate,
  narrationBox,
  nextArrow,
  nextDisc,
  speechBox,
  swipeArrow,
  swipeHint,
  touchRing,
} from '#art/kit/interface/dialogue';
import {
  affectionCard,
  affectionRing,
  dot,
  flat,
  footTab,
  footTabChosen,
  heart,
  inputField,
  lantern,
  loadingWords,
  locked,
  numeral,
  photoFrame,
  progressBar,
  row,
  rule,
  sideTab,
  sign,
  strip,
  titlePlate,
  upArrow,
} from '#art/kit/interface/menus';
import { notePaper, page, scriptFoot, scriptPage, sheet } from '#art/kit/interface/pages';
import { wipe } from '#art/kit/interface/wipe';
import { type Catalogue, type Picture, picture } from '#art/picture';

const { varen, halden, teoric, rose, lamp, amber, mauve } = colours;

const scaled = (whole: Picture, scale: number): Picture =>
  picture(
    whole.width * scale,
    whole.height * scale,
    () => `<g transform="scale(${scale})">${whole.draw()}</g>`,
  );

/** Puts a folder before the names. */
const within = (folder: string, pictures: Catalogue): Catalogue =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`${folder}/${name}.png`, picture]));

/** The affection card knows whom it is about by its number. */
const affection = ([1, 4, 2, 3] as const).map((number, i): Catalogue => {
  const colour = [varen, halden, teoric, rose][i] as string;
  return {
    [`hao_bg${number}`]: affectionCard(colour),
    [`hao_bg${number}${number}`]: affectionRing(colour),
  };
});

const risingHearts = [rose, amber, '#f79ab0', varen, '#ffd98a', '#c98ae0'].map(
  (colour, i): [string, Picture] => [`heart${i + 1}`, heart(66, true, colour)],
);

const overTheStory = within('pack/common', {
  zhezhao: flat('#0d0716'),
  heibg: flat('#0d0716'),
  BG: flat('#ffffff'),
  sdk_menu_back: roundButton('back', 83),
  sdk_menu: roundButton('menu'),
  save: roundButton('save'),
  huigu: roundButton('recap'),
  autobtn1: pace('fast', '快进', false),
  autobtn2: pace('fast', '快进', true),
  autobtn3: pace('play', '自动', false),
  autobtn4: pace('play', '自动', true),
  upSlide: swipeHint(),
  leftslide: swipeHint(),
  'flicker-arrow-top': swipeArrow('up'),
  leftarrow: swipeArrow('left'),
  finger: finger(),
  guangquan: touchRing(130),
  quan: touchRing(100),
  flicker: touchRing(100),
  goonbg: plate({ width: 260, height: 72, word: '点击继续', size: 32, rank: 'second' }),
  'arrow-BG': nextDisc(),
  arrow: nextArrow(),
  'name-frame': namePlate('story'),
  'name-frame2': namePlate('chat'),
  addressbg: caption(),
  addressbg1: captionLamps(),
  'info-frame': plate({ width: 391, height: 76, rank: 'second' }),
  linebg2: rule(120),
  point1: dot(17, lamp),
  point2: dot(17, mauve),
  btn1: plate({ width: 286, height: 88, word: '都不喜欢', size: 36, rank: 'light' }),
  btn2: plate({ width: 286, height: 88, word: '就是他了', size: 36 }),
  hao_heart: heart(50, true),
  hao_up: upArrow(),
  closeShare: closer(72),
  gameBannerClose: closer(48),
  BcloseBtn: closer(48),
  bannerTimeBgClose: closer(56),
  bannerTimeBg: plate({ width: 118, height: 56, rank: 'second' }),
  bannerIcon: logo(368),
  bannerZEPHSP: logo(368),
  vxIcon: logo(478),
  yu: flat('#cfe0ff', 1, 64),
  User_Box: locked(200, 200),
  circlebg: touchRing(50),
  alert: sheet(560, 300),
  ok: plate({ width: 200, height: 60, word: '好', rank: 'first' }),
  btnShare: plate({ width: 302, height: 92, word: '分享', size: 40 }),
  ...Object.assign({}, ...affection),
  ...Object.fromEntries(risingHearts),
});

const dialogue = within('pack/combg', {
  dialog1: speechBox(),
  dialog2: answer(true),
  dialog3: answer(false),
  dialog4: narrationBox(),
  changebg: wipe(),
  logo: logo(300),
});

const windows = {
  ...within('pack/common2', {
    dialog2: sheet(750, 360),
    dialogbg: sheet(700, 360),
    linebg: rule(450),
    btnclose: plate({ width: 200, height: 60, rank: 'light' }),
    btnsure: plate({ width: 200, height: 60 }),
  }),
  ...within('pack/system', {
    bg3: page(1160),
    bg4: page(1160),
    cunbg: page(1159),
    info: strip(),
    bg1: page(1160),
    bg2: page(1160),
    bg5: page(1160),
    infobg: notePaper(608, 780),
    infoline: flat(mauve, 518, 2),
    noteline: rule(520),
    kuangbg: row({ width: 608, height: 112 }),
    kuangbg2: row({ width: 608, height: 112, look: 'empty' }),
    openbg: sign('right', 48),
    miaobian: photoFrame(228, 292),
    jubg: scriptPage(),
    jubg1: rule(600),
    jubg2: scriptFoot(),
    share: plate({ width: 302, height: 92, word: '分享', size: 40 }),
    close: closer(72),
    guidepoint: dot(16, lamp),
    guidepoint2: dot(16, mauve),
    guideline: flat(lamp, 4, 60),
    kuang4: row({ width: 640, height: 180, sign: 'chapters' }),
    cunbg1: row({ width: 592, height: 175, sign: 'save' }),
    cunbg2: row({ width: 592, height: 175, sign: 'save', look: 'empty' }),
    cunbtn: sign('right', 40),
    line4: rule(750),
    directorybg1: sign('notes'),
    directorybg2: lantern(),
    directorybg3: sign('chapters'),
    directorybg4: sign('phone'),
    point: dot(7, lamp),
    closebg1: closer(66),
    closebg3: track(false),
    closebg33: track(true),
    closebtn: knob(false),
    closebtn1: knob(true),
    btn1: sideTab(true),
    btn2: sideTab(false),
    tagbg1: footTab(),
    tabbg2: footTabChosen(),
    titlebg: titlePlate(),
    titleline: rule(549),
    heartbg: heart(48, false),
    heartbg1: heart(48, true),
    suobg: locked(228, 292),
    suobg2: locked(228, 300),
    ...Object.fromEntries(Array.from({ length: 9 }, (_, i) => [i + 1, numeral(i + 1)])),
  }),
};

const chapterEnd = within('pack/finishEnd', {
  close: closer(60),
  readyBtn: plate({ width: 310, height: 100, word: '去看看', size: 44 }),
});

const sideStories = within('pack/system/famwai', {
  kuang: photoFrame(228, 292),
  kong: locked(228, 292),
});

const title = {
  ...within('pack/login', {
    login: cover(),
    logobg: cover(),
    'loading-logo': logo(),
    btnstart: plate({ width: 330, height: 108, word: '开始阅读', size: 50 }),
    bgmask: flat('#0d0716'),
    'loading-BG': progressBar(false),
    'loading-color': progressBar(true),
    tc_bg: sheet(562, 470),
    inputBg: inputField(450, 94),
    getCode: inputField(283, 91),
    loginText2: plate({ width: 176, height: 92, rank: 'second' }),
    loginTextBg: plate({ width: 376, height: 96 }),
  }),
  // Shown 1.6 times as large.
  'pack/login/loginBG.jpg': scaled(cover(), 0.7),
  ...within('pack/common', { dian: dot(9, lamp), tip: loadingWords('正在点灯') }),
};

export const common: Catalogue = {
  ...overTheStory,
  ...dialogue,
  ...windows,
  ...title,
  ...chapterEnd,
  ...sideStories,
};
