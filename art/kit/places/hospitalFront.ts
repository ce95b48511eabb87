/** The hospital from outside: its old entrance in the rain, and the new tower on a dry day. */
import { blend, dice, glow, lamplight } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { rain, sky } from '#art/kit/outdoors/sky';
import { foliage, streetLamp, streetTree } from '#art/kit/outdoors/street';
import { at, stack } from '#art/kit/shapes';
import { grade, regrade } from '#art/kit/tone';
import { uid } from '#art/picture';
import { underUmbrella } from './folk';
import { HIGH, type Place, WIDE } from './planes';

/**
 * Draws the hospital's street side from an entrance description, which sets the name on the
 * canopy, the height of the main building and whether it rains. `ground` is the picture height
 * where walls meet the street; y grows downwards, so buildings are measured up from it by
 * subtraction. The facade is built once as a group with an id, and in rain the back layer shows
 * that group a second time, mirrored in the wet street. Vehicle, trees, lamps and walkers form the
 * middle layer, rain and light the front.
 */
const ground = 1110;

interface Entrance {
  name: string;
  /** Floors of the main building. */
  floors: number;
  /**
   * Decides the reflection, the people with umbrellas and the falling rain. The weather argument
   * that a place can receive plays no part here.
   */
  isRainy: boolean;
}

const hospital =
  ({ name, floors, isRainy }: Entrance): Place =>
  time => {
    const c = grade(time, 'outside');
    // The share of windows with a light on; the houses behind get half of it.
    const lit = time === 'day' ? 0.45 : 0.75;
    // One die serves the four wings in the order they are built, one roll for each window. Another
    // order or another number of floors changes which later windows are lit.
    const roll = dice(14);
    const id = uid('house');
    const wing = (x: number, width: number, floors: number, colour: string) => {
      // 118 for each floor and 40 more: 5 floors make 630, 8 make 984.
      const high = floors * 118 + 40;
      // Rows are counted from the roof down. A window is 70 wide, so the column loop stops 70
      // before the right edge and none sticks out: a wing 480 wide gets four, starting 34, 138,
      // 242 and 346 from its left side.
      let windows = '';
      for (let f = 0; f < floors; f += 1)
        for (let u = x + 34; u < x + width - 70; u += 104)
          windows += `<rect x="${u}" y="${ground - high + 44 + f * 118}" width="70" height="74" fill="${roll() < lit ? '#ffe2a0' : c('#7f9cb8')}"/><path d="M${u + 33} ${ground - high + 44 + f * 118}h4v74h-4z" fill="${c('#ffffff')}"/><path d="M${u} ${ground - high + 44 + f * 118}h28l-18 74h-10z" fill="#ffffff" fill-opacity=".2"/>`;
      return `<rect x="${x}" y="${ground - high}" width="${width}" height="${high}" fill="${c(colour)}"/><rect x="${x}" y="${ground - high}" width="${width}" height="22" fill="${c('#7fb8ac')}"/>${Array.from({ length: floors }, (_, f) => `<rect x="${x}" y="${ground - high + 126 + f * 118}" width="${width}" height="10" fill="${c('#cfe0da')}"/>`).join('')}${windows}`;
    };
    // Centred on 750, the middle of the main wing. The round sign follows the number of floors and
    // rises 22 above the roof line at any height.
    const entrance = `<rect x="470" y="${ground - 250}" width="560" height="250" fill="#ffdf9c"/>${[470, 600, 745, 890, 1020].map(x => `<rect x="${x}" y="${ground - 250}" width="10" height="250" fill="${c('#5f8f88')}"/>`).join('')}
    <rect x="420" y="${ground - 300}" width="660" height="56" fill="${c('#3f9a8a')}"/><rect x="420" y="${ground - 250}" width="660" height="10" fill="${c('#2a6a60')}"/>
    <text x="750" y="${ground - 256}" font-family="ZCOOL KuaiLe" font-size="44" text-anchor="middle" letter-spacing="6" fill="#ffffff">${name}</text>
    ${[450, 1030].map(x => `<rect x="${x}" y="${ground - 244}" width="20" height="244" fill="${c('#e8f0ee')}"/>`).join('')}
    <g transform="translate(750 ${ground - floors * 118 + 14})"><circle r="76" fill="#ffffff"/><path d="M-18 -52h36v34h34v36h-34v34h-36v-34h-34v-36h34z" fill="#3fae94"/></g>`;
    // The main wing comes after its two neighbours because it overlaps the left one by 40, and the
    // entrance comes last to lie on its front.
    const house = `<g id="${id}">${wing(1120, 760, 5, '#e8ddd0')}${wing(-60, 480, 5, '#e8ddd0')}${wing(380, 740, floors, '#f4ece0')}${wing(1880, 420, 7, '#dfe6e4')}${entrance}</g>`;
    const ambulance = `<g transform="translate(1520 ${ground + 70}) scale(1.5)"><ellipse cx="0" cy="0" rx="170" ry="12" fill="#0d0a24" fill-opacity=".35"/><path d="M-160 -16v-104q0 -10 12 -10h200l54 50q46 6 50 30v34z" fill="${c('#ffffff')}"/><path d="M-160 -66h316v16h-316z" fill="#3fae94"/><path d="M58 -118l42 40h-42z M-10 -118h56v42h-56z" fill="${c('#6f8fb0')}"/><path d="M-110 -118h16v16h16v16h-16v16h-16v-16h-16v-16h16z" fill="#3fae94"/><circle cx="-96" cy="-12" r="24" fill="#2a2440"/><circle cx="94" cy="-12" r="24" fill="#2a2440"/><circle cx="-96" cy="-12" r="11" fill="#b8bccc"/><circle cx="94" cy="-12" r="11" fill="#b8bccc"/><rect x="-40" y="-144" width="40" height="14" rx="5" fill="#5fb8ff"/></g>`;
    // The mirror sends y to 2 × ground - y, so 1110 stays where it is and a roof at 126 lands at
    // 2094. It has to follow the paving, and the bluish wash over it dulls it to a wet shine.
    // Trees and bushes come with their own colours, so they are regraded to match the hour.
    return {
      back: `${sky(WIDE, ground, time)}<g transform="translate(0 ${ground - 760})">${houses(WIDE, 760, c('#a4b2c6'), '#ffe2a0', 18, lit * 0.5)}</g>${house}
      <rect y="${ground}" width="${WIDE}" height="${HIGH - ground}" fill="${c('#b4b4c4')}"/>${isRainy ? `<g opacity=".4"><g transform="translate(0 ${ground * 2}) scale(1 -1)"><use href="#${id}"/></g></g><rect y="${ground}" width="${WIDE}" height="${HIGH - ground}" fill="${c('#5f6f9c')}" fill-opacity=".42"/>` : ''}
      <path d="M0 ${ground}h${WIDE}v16H0z" fill="${c('#e4e4e4')}"/>${[0, 190, 1130, 1320, 1700, 1900].map((x, i) => at(x + 60, ground - 20, regrade(foliage(230, 110, '#5f9a78', i + 2), c))).join('')}`,
      middle: stack(
        ambulance,
        at(2180, ground + 60, regrade(streetTree('#5f9a78', 5, 330), c), 2),
        at(150, ground + 70, regrade(streetTree('#5f9a78', 3, 300), c), 2),
        at(1240, ground + 50, streetLamp(), 1.9),
        at(2460, ground + 70, streetLamp(), 2),
        isRainy
          ? stack(
              at(620, ground + 160, underUmbrella('fanGirl', '#f0c050'), 2),
              at(900, ground + 60, underUmbrella('passerBy', '#7fb8d8'), 1.6),
              at(2010, ground + 200, underUmbrella('grandpa', '#e8605a'), 2.2),
            )
          : '',
      ),
      front: `${isRainy ? rain(WIDE, HIGH, 320, 9, 90, 3) : ''}${time === 'day' ? blend('soft-light', glow(900, 700, 1300, '#ffe0b0', 0.75)) : lamplight(750, 900, 900, 0.8)}`,
    };
  };

export const hospitalFront = hospital({ name: '医大附属医院', floors: 8, isRainy: true });
/**
 * Nine floors put the roof at 1110 - 1102 = 8, just inside the picture; a tenth would leave it at
 * the top.
 */
export const hospitalTower = hospital({ name: '医科附属医院', floors: 9, isRainy: false });
