/** Chengdu over its river: the covered bridge, tea tables, towers that lose their tops in the haze. */
import { blend, dice, glow, lamplight, ramp } from '#art/kit/light';
import { houses, oldRoof, storey } from '#art/kit/outdoors/houses';
import { cloud, ridge, skies, sky } from '#art/kit/outdoors/sky';
import { foliage, lanterns } from '#art/kit/outdoors/street';
import { dim, stack } from '#art/kit/shapes';
import { grade, mix, regrade } from '#art/kit/tone';
import { type Drawing, uid } from '#art/picture';
import { HIGH, type Place, WIDE } from './planes';

/**
 * The waterline. Towers, houses, bridge and pagoda are placed from it, and the reflection is
 * folded along it, so one number moves the whole shore.
 */
const water = 1080;

/** The bridge: three arches, a long roof, a tower in the middle. */
const bridge = (light: string): Drawing => {
  // Each arch is 340 wide: two short uprights and half an ellipse, 150 high. From y = 110 it rises
  // to -40, the very top of the stone.
  const arches = [-420, 0, 420].map(x => `M${x - 170} 150v-40a170 150 0 0 1 340 0v40z`).join('');
  // The even-odd rule turns the arches into holes in the same path, through which the background
  // shows. The pale band is painted afterwards and closes the top 22 units again.
  return `<path d="M-700 -40h1400v190h-1400z${arches}" fill="#a89a94" fill-rule="evenodd"/><path d="M-700 -40h1400v22h-1400z" fill="#d2c4b4"/>
    <g transform="translate(0 -40)">${storey(1180, 110, '#b8443a', light, 17)}<g transform="translate(0 -104)">${oldRoof(1300, 92, '#4f5a68', '#e0b068')}</g>
    <g transform="translate(0 -186)">${storey(420, 84, '#b8443a', light, 7)}<g transform="translate(0 -80)">${oldRoof(520, 80, '#5a6674', '#e0b068')}</g><g transform="translate(0 -160)">${oldRoof(250, 70, '#4f5a68', '#f0c070')}</g></g>
    <g transform="translate(-520 -104)">${oldRoof(260, 60, '#5a6674', '#e0b068')}</g><g transform="translate(520 -104)">${oldRoof(260, 60, '#5a6674', '#e0b068')}</g></g>`;
};

/**
 * The windows depend on the tower's place, because x is also the seed for the dice. Shift a tower
 * and its lights are dealt out anew.
 */
const tower = (x: number, width: number, height: number, colour: string, lit: number): Drawing => {
  const roll = dice(x);
  const rows = Math.floor(height / 34);
  // One possible window for each 34 units of height: 560 gives 16 rows. The width is drawn only
  // for a row that is lit, so a change in the share of lit rows also shifts the draws of the rows
  // after it.
  const windows = Array.from({ length: rows }, (_, i) =>
    roll() < lit
      ? `<path d="M${x + width * 0.1} ${water - 120 - height + 14 + i * 34}h${width * (0.3 + roll() * 0.5)}v8h${-width * 0.3}z" fill="#ffe2a0" fill-opacity=".8"/>`
      : '',
  ).join('');
  // The second path lays a thin shadow over the right half, from the ridge down, which gives the
  // flat shape two sides.
  return `<path d="M${x} ${water}V${water - 120 - height + 30}l${width * 0.5} -60l${width * 0.5} 60V${water}z" fill="${colour}"/><path d="M${x + width * 0.5} ${water}V${water - 120 - height - 30}l${width * 0.5} 60V${water}z" fill="#1a2050" fill-opacity=".12"/>${windows}`;
};

export const chengdu: Place = (time, _frame, rains) => {
  const c = grade(time, 'outside');
  const lit = time === 'day' ? 0.12 : 0.7;
  const light = time === 'day' ? '#ffdf9e' : '#ffcf70';
  // Taken from the colours of the sky, so the far hills fade into what is behind them. Outside the
  // night a quarter of white is mixed in.
  const haze = mix(skies[time][2] as string, '#ffffff', time === 'night' ? 0 : 0.25);
  const [fog, fogFill] = ramp([
    [0, haze, 0],
    [1, haze, 0.9],
  ]);
  const [river, riverFill] = ramp([
    [0, c('#a8c4c4')],
    [1, c('#4f7f8c')],
  ]);
  // The reflection finds the shore by this id, so it has to be unique on the page: with two equal
  // ids a picture could mirror the other's shore.
  const id = uid('shore');
  // Fog comes after towers and houses and before the trees, so the far things sink into it and the
  // bank stays clear. The replace with a plain string touches only the first path of the ridge.
  const shore = stack(
    ridge(WIDE, 420, c('#a4b8cc'), 8, haze).replace('<path', `<path transform="translate(0 ${water - 620})"`),
    tower(300, 120, 560, c('#9fb2c8'), lit),
    tower(470, 100, 430, c('#a8bacc'), lit),
    tower(1420, 110, 500, c('#a4b6ca'), lit),
    tower(1960, 130, 640, c('#98acc4'), lit),
    tower(2150, 120, 600, c('#a0b4c8'), lit),
    `<g transform="translate(0 ${water - 420})">${houses(WIDE, 400, c('#9aa6bc'), '#ffe2a0', 23, lit)}</g>`,
    fog,
    `<rect y="${water - 560}" width="${WIDE}" height="560" fill="${fogFill}"/>
    <g transform="translate(0 ${water - 110})">${Array.from({ length: 16 }, (_, i) => `<g transform="translate(${i * 180} 40)">${regrade(foliage(230, 170, i % 3 ? '#6fa080' : '#8fb080', i + 2), c)}</g>`).join('')}</g>`,
  );
  // Grades the bridge but lets the colour of its lit windows through unchanged. The test compares
  // strings, so bridge must paint its lights with exactly the value it was given.
  const landmark = `<g transform="translate(800 ${water - 100}) scale(.92)">${regrade(bridge(light), colour => (colour === light ? colour : c(colour)))}</g>`;
  // Five storeys, each 128 higher and with a roof 48 narrower: 330, 282, 234, 186, 138. Here the
  // yellow given to storey is a mark that regrade swaps for the light of the hour, while other
  // colours are graded.
  const pagoda = `<g transform="translate(2290 ${water - 30})">${[0, 1, 2, 3, 4]
    .map(i => {
      const w = 330 - i * 48;
      return `<g transform="translate(0 ${-i * 128})">${regrade(storey(w * 0.7, 92, '#b8443a', '#ffdf9e', 5), colour => (colour === '#ffdf9e' ? light : c(colour)))}<g transform="translate(0 -84)">${regrade(oldRoof(w, 56, '#4f5a68', '#e0b068'), c)}</g></g>`;
    })
    .join('')}<path d="M-5 -650h10v-90h-10z" fill="${c('#e0b068')}"/></g>`;
  const scene = `<g id="${id}">${shore}${pagoda}${landmark}</g>`;
  const roll = dice(9);
  // The power of 1.5 crowds the ripples near the shore: a draw of 0.25 lands 62 below the first
  // line and not 125. Further down they may grow longer and are drawn thicker, which makes the
  // water seem to lie flat.
  const ripples = Array.from({ length: 60 }, () => {
    const y = water + 20 + roll() ** 1.5 * 500;
    const long = 40 + (y - water) * 0.5 * roll();
    return `<path d="M${(roll() * WIDE).toFixed(0)} ${y.toFixed(0)}h${long.toFixed(0)}" stroke="#ffffff" stroke-width="${(3 + (y - water) / 120).toFixed(1)}" stroke-linecap="round" stroke-opacity="${(0.1 + roll() * 0.25).toFixed(2)}"/>`;
  }).join('');
  const terrace = `<path d="M0 ${HIGH}V1450q500 -50 1100 -30t1607 -10V${HIGH}z" fill="${c('#8a6a68')}"/><path d="M0 1450q500 -50 1100 -30t1607 -10v26q-900 -20 -1607 10t-1100 30z" fill="${c('#d8b49a')}"/>
    ${regrade([260, 620, 980, 1700, 2060, 2420].map(x => `<g transform="translate(${x} 1440) scale(1.7)"><path d="M-44 -62h88v8h-88z M-6 -56h12v58h-12z" fill="#a8704c"/><path d="M-8 -78h14v15h-14z" fill="#fff6e8"/><path d="M-10 -81h18v4h-18z" fill="#6fb0a8"/><path d="M58 -44h34v6h-34z M60 -40h4v42h-4z M86 -40h4v42h-4z M86 -90h5v50h-5z" fill="#c9945c"/></g>`).join(''), c)}`;
  // The flip sends y to 2160 - y: the waterline at 1080 stays where it is, and a point at 980
  // turns up at 1180. River, reflection and ripples must follow in that order. The terrace then
  // covers the lower end. Rain darkens what is behind the leaves and lanterns, lights the lanterns
  // even by day, and takes away the sunny glow; at night the lamplight stays.
  return {
    back: `${sky(WIDE, water, time)}${[
      [200, 260, 620],
      [1250, 180, 520],
      [2050, 320, 700],
    ]
      .map(
        ([x, y, w], i) =>
          `<g transform="translate(${x} ${y})" fill-opacity=".7">${cloud(w as number, mix(haze, '#ffffff', 0.5), haze, i + 3)}</g>`,
      )
      .join('')}
      ${scene}${river}<rect y="${water}" width="${WIDE}" height="${HIGH - water}" fill="${riverFill}"/><g opacity=".36"><g transform="translate(0 ${water * 2}) scale(1 -1)"><use href="#${id}"/></g></g>${ripples}`,
    middle: terrace,
    front: `${rains ? dim(WIDE, HIGH, 0.34, '#2c3a6a') : ''}<g transform="translate(60 -40) scale(1.5)">${regrade(foliage(620, 330, '#5a9068', 4), c)}</g><g transform="translate(2700 20) scale(1.5)">${regrade(foliage(560, 300, '#5a9068', 7), c)}</g>
      <g transform="translate(420 90) scale(2.2)">${lanterns(860, 9, rains || time !== 'day')}</g>
      ${time === 'night' ? lamplight(1300, 900, 1100, 0.6) : rains ? '' : blend('soft-light', glow(1500, 520, 1500, '#ffe0a8', 0.85))}`,
  };
};
