/** What he tells her over the pot: a lamp for everybody who is at home, and somebody who puts lamps out. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { nightSky, rain, stars } from '#art/kit/outdoors/sky';
import { distant } from '#art/kit/people/draw/paint';
import { walker } from '#art/kit/people/manInBlack';
import { closeUp, type PersonName } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Drawing, through } from '#art/picture';
import { lamp } from '../chapter3/fighters';

const frame = pen(12, '#241a4c');

/** Whoever is at home stands behind the paper of the window, and a lamp on the sill. */
const window = (who?: PersonName): Drawing =>
  stack(
    through(
      270,
      290,
      who
        ? stack(
            flood(270, 290, '#ffd98a', '#ff9a5a'),
            glow(70, 200, 220, '#fff6d0', 0.9),
            `<g opacity=".62">${dark(closeUp(who, { at: [176, 136], head: 150, look: { yaw: 30 }, bottom: 300 }), '#8a3a3c')}</g>`,
          )
        : flood(270, 290, '#2c2a66', '#1c1a4a'),
      fill => `<path d="M0 0H270V290H0z" fill="${fill}" ${frame}/>`,
    ),
    `<path d="M90 0V290M180 0V290M0 70H270" stroke="#241a4c" stroke-width="6" stroke-opacity=".55"/><path d="M-22 290H292V316H-22z" fill="#6a4a94" ${pen(6, '#241a4c')}/>`,
    at(70, 290, lamp(who ? 62 : 0), 0.95),
  );

const house = (isFourthHome: boolean): Drawing =>
  stack(
    nightSky(WIDTH, HEIGHT, '#c86a9c'),
    stars(WIDTH, 200, 40, 3),
    '<path d="M-20 190H770V1640H-20z" fill="#4a3c8c"/><path d="M-30 130Q120 170 190 96H560Q630 170 780 130L770 206H-20z" fill="#2c2468" stroke="#e0a06a" stroke-width="7"/>',
    glow(375, 520, 560, '#ff9a6a', 0.4),
    at(62, 226, window('boulder')),
    at(418, 226, window('fairy')),
    at(62, 586, window('archer')),
    at(418, 586, isFourthHome ? window('varen') : window()),
    '<path d="M-20 960H770V1640H-20z" fill="#2c2468"/>',
  );

/** Under his hood nobody knows him, and he has come for a lamp. */
const collector = (flame = 62): Drawing =>
  stack(
    behind('homeStreet', 5, { time: 'night', at: [1500, 780], zoom: 1.4 }),
    dim(WIDTH, HEIGHT, 0.5, '#0c0a2c'),
    rain(WIDTH, HEIGHT, 90, 8, 70, 4),
    flame > 0 ? glow(615, 600, 330, '#ffb45a', 0.8) : '',
    at(180, 1500, walker({ reaches: true }), 0.85),
    at(615, 690, lamp(flame), 1.5),
    flame > 0
      ? ''
      : '<path d="M617 436q-30 -34 0 -70t-4 -76" fill="none" stroke="#d8d4f0" stroke-width="14" stroke-linecap="round" stroke-opacity=".7"/>',
  );

const bronze = (): Drawing =>
  stack(
    `<path d="M-14 -250H14V-190H-14z" fill="#6a4a3c" ${pen()}/><ellipse cy="186" rx="34" ry="40" fill="#5a3428" ${pen()}/>`,
    `<path d="M-60 -190Q0 -236 60 -190Q112 -150 116 -30Q122 90 196 156Q200 184 176 184H-176Q-200 184 -196 156Q-122 90 -116 -30Q-112 -150 -60 -190z" fill="#d89a4c" ${pen()}/>`,
    '<path d="M40 -186Q112 -150 116 -30Q122 90 196 156Q200 184 176 184H60Q70 0 40 -186z" fill="#9a5a3c"/><path d="M-74 -140Q-92 -60 -90 20" fill="none" stroke="#ffe4a0" stroke-width="16" stroke-linecap="round"/><path d="M-142 104Q0 138 142 104M-112 -40Q0 -16 112 -40" fill="none" stroke="#6a3a34" stroke-width="8"/>',
  );

/** No bell has rung for Varen: whoever rings it is gone himself. */
const belfry = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#3a2e78', '#1c1748'),
    through(
      610,
      720,
      distant(place('gameCity', { width: 610, height: 720, time: 'night' }), 2),
      fill =>
        `<path transform="translate(70 150)" d="M0 720V270Q20 30 305 0Q590 30 610 270V720z" fill="${fill}" ${pen(14, '#6a5aa8')}/>`,
    ),
    at(375, 420, bronze()),
    // Its rope hangs still.
    '<path d="M375 640V850" stroke="#3a2340" stroke-width="20" stroke-linecap="round"/><path d="M375 640V850" stroke="#c8a878" stroke-width="11" stroke-linecap="round"/>',
    `<path d="M-20 866H770V906H-20z" fill="#6a5aa8" ${pen(7)}/>`,
    at(190, 866, lamp(0), 1.2),
    `<path d="M520 770H652V796H520z M536 796H556L546 866H526z M616 796H636L646 866H626z" fill="#8a5a48" ${pen(6)}/>`,
  );

export const hisLamp = inFolder('pack/chapter2/bg_1', {
  atHome: whole(() => house(true)),
  notAtHome: piece([390, 560, 360, 380], () => house(false)),
  belfry: whole(belfry),
  collector: whole(() => collector()),
  putOut: piece([280, 260, 470, 680], () => collector(0)),
});
