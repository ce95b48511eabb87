/** Who is who: face, hair and clothes of the whole cast. */
import type { Accessory } from './accessories';
import { type Build, builds, type Pose } from './body';
import type { Outfit } from './clothes';
import type { FaceLook } from './face';
import type { HairColours } from './hair';
import type { hairstyles } from './hairstyles';

export interface Look {
  face: FaceLook;
  hair: keyof typeof hairstyles;
  colours: HairColours;
  build: Build;
  wears?: Accessory[];
  pose?: Pose;
  /** 1 for an adult. */
  height?: number;
  /** The first one is worn unless another is asked for. */
  clothes: Record<string, Outfit>;
}

const young = { skin: '#ffe5d6', tilt: 5, lips: '#e58a86' };
const woman = { ...young, jaw: 0, eyeHeight: 50, eyeWidth: 62, lashes: 8, browWidth: 7 };
const man = { ...young, jaw: 0.9, eyeHeight: 35, eyeWidth: 62, lashes: 7, browWidth: 11, lips: '#d99084' };

export const cast = {
  lira: {
    face: { ...woman, eyes: '#b8692c', brows: '#6b4032' },
    hair: 'long',
    wears: ['keycap'],
    colours: { base: '#70402f', tip: '#9a5a3c', shine: '#e8a982' },
    build: builds.woman,
    clothes: {
      hoodie: { top: 'hoodie', colour: '#f5b544', accent: '#fff4dc', trousers: '#4a5f8a', shoes: '#f4f1ec' },
    },
  },
  varen: {
    face: { ...man, eyes: '#e8842a', brows: '#7a1f22' },
    hair: 'flame',
    colours: { base: '#b8242a', tip: '#ee6a2c', shine: '#ff9a6a' },
    build: builds.man,
    clothes: {
      cloak: {
        top: 'turtleneck',
        colour: '#33222e',
        accent: '#d99a3a',
        trousers: '#2c2030',
        shoes: '#5a3030',
        over: { kind: 'cloak', colour: '#d0342c', lining: '#7c1c28' },
      },
      game: {
        top: 'armour',
        colour: '#8f2430',
        accent: '#f3b93f',
        trousers: '#33222e',
        shoes: '#5a3030',
        over: { kind: 'cloak', colour: '#d0342c', lining: '#7c1c28' },
      },
    },
  },
  halden: {
    face: { ...man, eyes: '#3f9a70', brows: '#24322f' },
    hair: 'tied',
    wears: ['glasses'],
    colours: { base: '#2c3f3b', tip: '#3f6a5c', shine: '#8fc7b0' },
    build: builds.man,
    clothes: {
      white: {
        top: 'shirt',
        colour: '#d3ebdf',
        accent: '#3f8f6a',
        trousers: '#3f4d56',
        shoes: '#3a3232',
        over: { kind: 'doctor', colour: '#ffffff', lining: '#c9d8dc', trim: '#3f8f6a' },
      },
      private: {
        top: 'sweater',
        colour: '#6fae91',
        accent: '#ffffff',
        trousers: '#48545c',
        shoes: '#5a4638',
      },
      black: {
        top: 'turtleneck',
        colour: '#2b2f38',
        accent: '#8fc7b0',
        trousers: '#22262e',
        shoes: '#1c1a20',
        over: { kind: 'uniform', colour: '#2b303c', lining: '#3f8f6a', trim: '#b9d6cc' },
        wears: [],
      },
    },
  },
  teoric: {
    face: { ...man, eyes: '#3fa4dc', brows: '#5f7890' },
    hair: 'sleek',
    wears: ['headset'],
    colours: { base: '#b4d0e6', tip: '#e6f4fb', shine: '#ffffff' },
    build: builds.man,
    clothes: {
      club: { top: 'jersey', colour: '#f2f7fb', accent: '#45b4e6', trousers: '#27344a', shoes: '#e8eef4' },
      private: {
        top: 'turtleneck',
        colour: '#5f86a8',
        accent: '#5f86a8',
        trousers: '#2f3a4e',
        shoes: '#e8eef4',
        over: { kind: 'coat', colour: '#dfeaf2', lining: '#8fb8d4' },
        wears: ['collar'],
      },
    },
  },
} satisfies Record<string, Look>;

export type PersonName = keyof typeof cast;
