/** Who is who: face, hair and clothes of the whole cast. */
import { type Build, builds } from './body';
import type { Outfit } from './clothes';
import type { FaceLook } from './face';
import type { HairColours } from './hair';
import type { hairstyles } from './hairstyles';

export interface Look {
  face: FaceLook;
  hair: keyof typeof hairstyles;
  colours: HairColours;
  build: Build;
  /** The first one is worn unless another is asked for. */
  clothes: Record<string, Outfit>;
}

const young = { skin: '#ffe5d6', tilt: 5, lips: '#e58a86' };
const woman = { ...young, jaw: 0, eyeHeight: 50, eyeWidth: 62, lashes: 8, browWidth: 7 };
const man = { ...young, jaw: 0.9, eyeHeight: 38, eyeWidth: 59, lashes: 6, browWidth: 10, lips: '#d99084' };

export const cast = {
  lira: {
    face: { ...woman, eyes: '#a8642e', brows: '#6b4032' },
    hair: 'long',
    colours: { base: '#70402f', tip: '#9a5a3c', shine: '#e8a982' },
    build: builds.woman,
    clothes: {
      hoodie: { top: 'hoodie', colour: '#f6b84b', accent: '#fff4dc', trousers: '#46587c', shoes: '#f4f1ec' },
    },
  },
  varen: {
    face: { ...man, eyes: '#e07a2a', brows: '#7a1f22' },
    hair: 'flame',
    colours: { base: '#b8242a', tip: '#ee6a2c', shine: '#ff9a6a' },
    build: builds.man,
    clothes: {
      cloak: {
        top: 'turtleneck',
        colour: '#3a2434',
        accent: '#f3b93f',
        trousers: '#2c2030',
        shoes: '#4a2a2a',
        over: { kind: 'cloak', colour: '#d0342c', lining: '#7c1c28' },
      },
    },
  },
  halden: {
    face: { ...man, eyes: '#3f8f6a', brows: '#24322f' },
    hair: 'long',
    colours: { base: '#2c3f3b', tip: '#3f6a5c', shine: '#8fc7b0' },
    build: builds.man,
    clothes: {
      white: {
        top: 'shirt',
        colour: '#cfe8dc',
        accent: '#ffe5d6',
        trousers: '#3f4d56',
        shoes: '#3a3232',
        over: { kind: 'coat', colour: '#ffffff', lining: '#c9d8dc' },
      },
      black: {
        top: 'turtleneck',
        colour: '#3a4446',
        accent: '#8fc7b0',
        trousers: '#22262e',
        shoes: '#1c1a20',
        over: { kind: 'coat', colour: '#2b2f38', lining: '#3f8f6a' },
      },
    },
  },
  teoric: {
    face: { ...man, eyes: '#3f9fd0', brows: '#5f7890' },
    hair: 'flame',
    colours: { base: '#b9d3e6', tip: '#e6f4fb', shine: '#ffffff' },
    build: builds.man,
    clothes: {
      club: { top: 'jersey', colour: '#f2f7fb', accent: '#45b4e6', trousers: '#27344a', shoes: '#e8eef4' },
    },
  },
} satisfies Record<string, Look>;

export type PersonName = keyof typeof cast;
