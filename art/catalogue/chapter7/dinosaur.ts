/** The only cake that was left: green, upright, and with a flag. Stands on 0, 0 and is 340 high. */
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** To the side it looks to. */
const flag = (way: 1 | -1): Drawing =>
  stack(
    `<path d="M0 0V-190" ${pen(8, '#8a5a3a')}/><path d="M${way * 4} -190H${way * 206}L${way * 186} -150L${way * 206} -110H${way * 4}z" fill="#fff6e4" ${pen(6)}/>`,
    words('儿童节快乐', way * 96, -136, 34, '#e4503a'),
  );

export const dinosaur = (way: 1 | -1 = 1): Drawing =>
  stack(
    `<g transform="scale(${way} 1)">`,
    `<ellipse cx="0" cy="4" rx="190" ry="26" fill="#fffaf0" ${pen(6)}/>`,
    `<path d="M-60 -60Q-150 -50 -176 -110Q-190 -40 -120 -4H60Q110 -10 104 -90Q100 -170 72 -200Q130 -190 132 -240Q130 -320 50 -330Q-50 -330 -54 -250Q-52 -200 -40 -170Q-70 -120 -60 -60z" fill="#6fc47a" ${pen(7)}/>`,
    `<path d="M-16 -150Q40 -166 66 -140Q84 -60 50 -14H-20Q-44 -70 -16 -150z" fill="#d8f2b0"/>`,
    `<path d="M-52 -296l-36 10l20 24z M-54 -240l-38 18l30 14z M-44 -180l-36 26l32 6z M-64 -120l-30 30l34 -6z" fill="#ff9a5a" ${pen(5)}/>`,
    `<circle cx="50" cy="-272" r="17" fill="#ffffff" ${pen(5)}/><circle cx="55" cy="-270" r="8" fill="#2a1836"/><path d="M62 -226q34 10 58 -12" fill="none" ${pen(6)}/><circle cx="24" cy="-238" r="13" fill="#ff9fa8" fill-opacity=".8"/>`,
    `<path d="M-30 -8q20 -22 44 0z M34 -8q20 -22 44 0z" fill="#4fa060" ${pen(5)}/>`,
    `<path d="M60 -130q30 -2 42 22" fill="none" ${pen(26)}/><path d="M60 -130q30 -2 42 22" fill="none" ${pen(14, '#6fc47a')}/>`,
    '</g>',
    at(way * 106, -86, flag(way), 0.92, way * 6),
  );
