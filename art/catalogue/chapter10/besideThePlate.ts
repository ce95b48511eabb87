/** Two telephones in the canteen: one is silent, the other is never switched off. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const table = (light: string, dark: string, more: Drawing): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, light, dark, 20),
    `<circle cx="90" cy="330" r="250" fill="#ffffff" ${pen(7)}/><circle cx="90" cy="330" r="178" fill="#f0e8e0"/>`,
    `<path d="M-20 1330L700 1250M-20 1390L700 1286" ${pen(26)}/><path d="M-20 1330L700 1250M-20 1390L700 1286" stroke="#c8784a" stroke-width="14" stroke-linecap="round"/>`,
    more,
  );

/** Round 0, 0; we see its glass or its back. */
const telephone = (shell: string, face: Drawing): Drawing =>
  stack(`<rect x="-130" y="-256" width="260" height="512" rx="40" fill="${shell}" ${pen(8)}/>`, face);

const bone = (): Drawing =>
  surface(
    path(
      '-70,-14 70,-14 84,-36 106,-24 100,0 106,24 84,36 70,14 -70,14 -84,36 -106,24 -100,0 -106,-24 -84,-36',
    ),
    dyed('#fbf0dc'),
    { depth: 10 },
  );

const isSilent = (): Drawing =>
  table(
    '#fff4e0',
    '#e8c8a0',
    stack(
      at(120, 320, bone(), 1.5, -24),
      at(
        490,
        480,
        telephone(
          '#f6b53a',
          '<rect x="-108" y="-232" width="216" height="464" rx="22" fill="#1c1834"/><path d="M-70 -60L60 -214M-70 10L90 -180" stroke="#ffffff" stroke-opacity=".16" stroke-width="20" stroke-linecap="round"/>',
        ),
        1,
        12,
      ),
    ),
  );

/** It lies on its face, and light comes out below it. */
const isOn = (): Drawing =>
  table(
    '#e8b890',
    '#9a6a70',
    stack(
      at(
        470,
        480,
        stack(
          glow(0, 0, 420, '#d8f0ff', 1),
          '<rect x="-146" y="-272" width="292" height="544" rx="52" fill="#f0faff"/>',
          telephone(
            '#3a2c58',
            `<rect x="-104" y="-230" width="92" height="92" rx="26" fill="#2a2044" ${pen(5)}/><circle cx="-76" cy="-202" r="16" fill="#6a8ab8"/><circle cx="-42" cy="-166" r="16" fill="#6a8ab8"/>`,
          ),
        ),
        1,
        -14,
      ),
    ),
  );

export const besideThePlate = inFolder('pack/chapter10/bg_1/table', {
  silent: whole(isSilent),
  on: whole(isOn),
});
