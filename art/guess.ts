/** How large a picture without a catalogue entry probably is, told by its name. */
const SIZES: [RegExp, width: number, height: number][] = [
  [/_1\.jpg$/, 1354, 1624],
  [/_2\.jpg$/, 1353, 1624],
  [/(screen|main-?bg|mainbg|heibg|leilight|door|zhuye)\w*\.(png|jpg)$/i, 750, 1624],
  [/combg\/role|\/role\w*\.png$/, 750, 1350],
  [/\/long\d*\./, 700, 1600],
  [/\/pop[-_]?\d*\./i, 300, 220],
  [/\/share\/beatShare/, 154, 154],
  [/\/share\//, 683, 980],
  [/\/dialog\d\./, 560, 96],
  [/(star|heart|light|point|dot|spark|arrow|icon|wu|yun|num|quan)[\w-]*\.png$/i, 96, 96],
  [/bg[\w-]*\.png$/i, 630, 435],
];

export function guessSize(path: string): [width: number, height: number] {
  const [, width, height] = SIZES.find(([pattern]) => pattern.test(path)) ?? ['', 240, 240];
  return [width, height];
}
