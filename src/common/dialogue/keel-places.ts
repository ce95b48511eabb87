/** The file of a living picture. */
export function keelFile(name: string): string {
  const number = Number(/^role(\d+)$/.exec(name)?.[1]);
  const folder = number < 10 ? 'sub/' : number >= 50 && number < 60 ? 'sub50/' : '';
  return `res/swfs/${folder}${name}.sk`;
}

const besideHerWords: [x: number, y: number] = [130, 380];

/** Where the figures stand, by name. All others stand in the middle of the lower edge. */
export const PLACES: Record<string, [x: number, y: number]> = {
  role2: [400, 1594],
  role4: [400, 1400],
  role5: [350, 1624],
  role6: [350, 1654],
  role9: [400, 1554],
  role10: [450, 1574],
  role11: [400, 1580],
  role13: [400, 1584],
  role22: [350, 1624],
  role30: [350, 1654],
  role31: [350, 1624],
  role32: [400, 1620],
  role33: [400, 1590],
  role34: [400, 1680],
  role37: [400, 1680],
  role40: [400, 1664],
  role43: [350, 1554],
  role46: [350, 1624],
  role47: [400, 1734],
  role49: [400, 1434],
  role51: [450, 1624],
  role53: [400, 1524],
  role59: [350, 1654],
  role60: [400, 1664],
  role62: [350, 1624],
  role66: [350, 1654],
  lira: besideHerWords,
  liraJersey: besideHerWords,
  liraHisCoat: besideHerWords,
  liraRain: besideHerWords,
  liraPaleCoat: besideHerWords,
  liraSwim: besideHerWords,
  liraFinals: besideHerWords,
  cg: [284, 622],
  toukan: [368, 120],
  fire_disappear: [400, 800],
  fire_disappear57: [400, 800],
  wallpaper_disappear: [300, 580],
};
