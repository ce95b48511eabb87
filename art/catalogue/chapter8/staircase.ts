/** The stairs of the girls' house, where a visitor sits down next to her. */
import { glow } from '#art/kit/light';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Drawing, through } from '#art/picture';

interface Flight {
  /** Where the landing begins, and how wide the steps are there. */
  landing: number;
  far?: number;
  /** How wide they are at the lower edge. */
  near?: number;
  middle?: number;
  count?: number;
}

/** From their foot, up to a landing. */
export const staircase = (width: number, height: number, flight: Flight): Drawing => {
  const { landing, far = width * 0.5, near = width * 1.5, middle = width / 2, count = 9 } = flight;
  const step = (i: number) => {
    const share = (i / count) ** 1.5;
    return { y: landing + (height - landing) * share, half: (far + (near - far) * share) / 2 };
  };
  const wall = (side: -1 | 1): Drawing => {
    const edge = middle + (side * far) / 2;
    const end = side < 0 ? -10 : width + 10;
    return `<path d="M${edge} ${landing - height}V${landing}L${middle + (side * near) / 2} ${height}H${end}V-10H${edge}z" fill="${side < 0 ? '#3a2850' : '#4a3058'}"/>`;
  };
  const steps = Array.from({ length: count }, (_, i) => {
    const [back, front] = [step(i), step(i + 1)];
    const tread = back.y + (front.y - back.y) * 0.42;
    const half = back.half + (front.half - back.half) * 0.42;
    const across = (y: number, wide: number, share = 1) =>
      `${middle - wide * share} ${y}H${middle + wide * share}`;
    const band = (y: number, wide: number, to: number, wider: number, fill: string, share = 1): Drawing =>
      `<path d="M${across(y, wide, share)}L${middle + wider * share} ${to}H${middle - wider * share}z" fill="${fill}"/>`;
    return stack(
      band(back.y, back.half, tread, half, '#9a6a84'),
      band(tread, half, front.y, front.half, '#5a3c66'),
      band(back.y, back.half, tread, half, '#d8504a', 0.56),
      band(tread, half, front.y, front.half, '#96303e', 0.56),
      `<path d="M${across(tread, half)}" stroke="#ffc8a0" stroke-opacity=".4" stroke-width="${3 + i * 0.5}"/>`,
    );
  });
  return stack(wall(-1), wall(1), ...steps);
};

/** The window on the landing, 400 × 520, its upper left corner at 0, 0. */
export const landingWindow = (sight: Drawing = ''): Drawing =>
  stack(
    glow(200, 260, 420, '#8f9aff', 0.45),
    through(
      400,
      520,
      stack(nightSky(400, 520, '#5a5ab0'), stars(400, 400, 30, 8, 3), at(300, 110, moon(40)), sight),
      fill => `<path d="M0 520V150Q0 0 200 0Q400 0 400 150V520z" fill="${fill}" ${pen(16, '#8a6480')}/>`,
    ),
    `<path d="M200 0V520M0 250H400" ${pen(11, '#8a6480')}/><path d="M-34 512H434V546H-34z" fill="#b88aa0" ${pen(6)}/>`,
  );

export const plaster = (width: number, height: number): Drawing =>
  flood(width, height, '#3c2a58', '#7a4a68', 10);
