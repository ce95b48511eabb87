/** A shoe, and the car that has stopped before it on a zebra crossing. */
import { glow } from '#art/kit/light';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const edge = pen(6, '#3a1a2c');

/** Hers, from the side, 130 long. */
export const shoe = (): Drawing =>
  `<ellipse cx="62" cy="4" rx="78" ry="9" fill="#1a1038" fill-opacity=".35"/><path d="M4 -52Q24 -64 44 -54Q66 -34 108 -30Q132 -26 130 -8H2Q-4 -30 4 -52z" fill="#d8433f" ${edge}/><path d="M-2 -12H132Q136 4 122 4H8Q-6 4 -2 -12z" fill="#fff8f0" ${edge}/><path d="M44 -50l16 -12M54 -42l18 -12M66 -36l18 -11" stroke="#fff8f0" stroke-width="7" stroke-linecap="round"/><path d="M10 -46q14 -8 28 -2" fill="none" stroke="#8a2430" stroke-width="6" stroke-linecap="round"/>`;

const wheel = (x: number): Drawing =>
  `<circle cx="${x}" cy="-52" r="62" fill="#241a30" ${edge}/><circle cx="${x}" cy="-52" r="36" fill="#d8dce8" ${edge}/><path d="M${x - 30} -52h60M${x} -82v60M${x - 22} -74l44 44M${x + 22} -74l-44 44" stroke="#7a7f96" stroke-width="8"/>`;

/** Low, red and polished; it looks to the left. */
export const sportsCar = (): Drawing =>
  stack(
    '<ellipse cx="360" cy="6" rx="420" ry="22" fill="#1a1038" fill-opacity=".4"/>',
    `<path d="M250 -176Q330 -270 470 -272Q600 -272 680 -180L690 -120H240z" fill="#2c2440" ${edge}/><path d="M276 -176Q340 -250 440 -256V-176z" fill="#9fc4dc"/><path d="M460 -256Q570 -258 640 -176H460z" fill="#7fa4c4"/><path d="M300 -180l70 -62h26l-64 62z" fill="#ffffff" fill-opacity=".5"/>`,
    `<path d="M-6 -70Q-10 -112 40 -128Q150 -168 270 -176H690Q760 -172 780 -120V-40H-2z" fill="#d0282c" ${edge}/><path d="M20 -120Q150 -158 280 -162H690Q730 -160 752 -140Q420 -150 20 -112z" fill="#ff7a6a"/><path d="M0 -60H780V-36H0z" fill="#8a1420"/>`,
    `<path d="M10 -104q36 -16 66 -12q-8 24 -62 30z" fill="#fff6d0" ${edge}/>${glow(24, -96, 170, '#fff0b0', 0.75)}`,
    `<path d="M452 -170v104" stroke="#8a1420" stroke-width="6"/><path d="M476 -134h44" stroke="#ffd0c0" stroke-width="8" stroke-linecap="round"/>`,
    wheel(150),
    wheel(610),
  );

/** The street before the hospital, 750 × 1624. */
export const road = (): Drawing =>
  stack(
    place('hospitalTower', { width: 750, height: 1624, time: 'day', at: [1000, 812] }),
    at(0, 1190, flood(750, 434, '#5a5878', '#46446a')),
    '<path d="M0 1180h750v16H0z" fill="#efe6dc"/>',
    [0, 1, 2, 3, 4, 5]
      .map(
        i =>
          `<path d="M${-130 + i * 168} 1624L${30 + i * 130} 1226h66L${-32 + i * 168} 1624z" fill="#e8e0d8"/>`,
      )
      .join(''),
    at(330, 1420, sportsCar()),
  );
