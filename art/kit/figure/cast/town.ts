/** Whom Lira meets in town: family, neighbours, hospital, shops, the bureau. */
import { builds } from '#art/kit/figure/body';
import type { Outfit } from '#art/kit/figure/clothes/clothes';
import { black, brown, type Look, man, woman } from './look';

const grey = { base: '#9a97a6', tip: '#c9c7d2', shine: '#f4f3f8' };

const nurse = {
  top: 'open',
  colour: '#cfe9ee',
  accent: '#ffffff',
  trousers: '#cfe9ee',
  shoes: '#ffffff',
} satisfies Outfit;

export const town = {
  quorin: {
    face: { ...woman, age: 0.8, eyes: '#5f6f86', brows: '#77748a', jaw: 0.3 },
    hair: 'bun',
    wears: ['glasses'],
    colours: grey,
    build: builds.woman,
    pose: 'hold',
    holds: 'cup',
    clothes: {
      bureau: {
        top: 'turtleneck',
        colour: '#3a4250',
        accent: '#3a4250',
        trousers: '#22262e',
        shoes: '#1c1a20',
        over: { kind: 'uniform', colour: '#343a4a', lining: '#8a93ad', trim: '#d9cfa6' },
      },
    },
  },
  hunter: {
    face: { ...man, eyes: '#7f8aa8', brows: '#2a2c3a', eyeHeight: 30 },
    hair: 'crop',
    wears: ['mask'],
    colours: { base: '#30323f', tip: '#4b5066', shine: '#8f98bc' },
    build: builds.man,
    clothes: {
      bureau: {
        top: 'turtleneck',
        colour: '#2b2f38',
        accent: '#2b2f38',
        trousers: '#22262e',
        shoes: '#1c1a20',
        over: { kind: 'uniform', colour: '#2b303c', lining: '#525a70', trim: '#9aa4bd' },
      },
    },
  },
  mother: {
    face: { ...woman, eyes: '#8a5a34', brows: '#6b4032', eyeHeight: 46, age: 0.45 },
    hair: 'bun',
    colours: { base: '#6b4032', tip: '#8f5a42', shine: '#d9a07c' },
    build: builds.matron,
    clothes: {
      train: {
        top: 'open',
        colour: '#8fb7c8',
        accent: '#ffffff',
        trousers: '#4b5670',
        shoes: '#4a3a3a',
        over: { kind: 'apron', colour: '#f6e3c0', lining: '#e2703c' },
      },
    },
  },
  father: {
    face: { ...man, age: 0.6, eyes: '#7a5236', brows: '#4a3a34' },
    hair: 'crop',
    wears: ['cap', 'stubble'],
    colours: { base: '#4a3a34', tip: '#6a564c', shine: '#a89484' },
    build: builds.stout,
    clothes: {
      driver: { top: 'shirt', colour: '#cfdcea', accent: '#35507a', trousers: '#35425c', shoes: '#2a2a34' },
    },
  },
  ossa: {
    face: { ...woman, age: 1, jaw: 0.2, eyes: '#6f7f5a', brows: '#a8a4b2' },
    hair: 'bun',
    wears: ['glasses', 'earrings'],
    colours: { base: '#c4c0cc', tip: '#e6e4ec', shine: '#ffffff' },
    build: builds.matron,
    pose: 'hold',
    holds: 'knitting',
    clothes: {
      wool: {
        top: 'turtleneck',
        colour: '#b0566a',
        accent: '#e9a8b4',
        trousers: '#5a4a5c',
        shoes: '#4a3440',
      },
    },
  },
  toothpick: {
    face: { ...man, skin: '#f0cba8', eyes: '#6a4a34', brows: '#2c2428', browWidth: 13, tilt: 9 },
    hair: 'swept',
    wears: ['toothpick', 'stubble'],
    colours: black,
    build: builds.stout,
    pose: 'pockets',
    clothes: {
      street: {
        top: 'tee',
        colour: '#f2e6d6',
        accent: '#d0342c',
        trousers: '#4a4a5a',
        shoes: '#33262f',
        over: { kind: 'blazer', colour: '#5a7a4a', lining: '#e8b93c' },
      },
    },
  },
  patient: {
    face: { ...man, skin: '#f3dccf', eyes: '#7a8a9a', brows: '#5a4a54', age: 0.3, tilt: 0 },
    hair: 'flame',
    colours: { base: '#5f5266', tip: '#8a7d94', shine: '#c4b8cf' },
    build: builds.boy,
    clothes: {
      hospital: { top: 'open', colour: '#bcd8e8', accent: '#ffffff', trousers: '#bcd8e8', shoes: '#ffffff' },
    },
  },
  nurse: {
    face: { ...woman, eyes: '#5a7fa8', brows: '#4a3a34', eyeHeight: 46, age: 0.4 },
    hair: 'bun',
    wears: ['nurseCap'],
    colours: brown,
    build: builds.matron,
    clothes: { ward: nurse },
  },
  nurseLin: {
    face: { ...woman, eyes: '#4f9a7a', brows: '#3a302c' },
    hair: 'bob',
    wears: ['nurseCap'],
    colours: black,
    build: builds.woman,
    pose: 'think',
    clothes: { ward: { ...nurse, colour: '#f7cfd6', trousers: '#f7cfd6' } },
  },
  nurseMei: {
    face: { ...woman, eyes: '#a8642e', brows: '#80543c' },
    hair: 'ponytail',
    wears: ['nurseCap'],
    colours: { base: '#96603c', tip: '#c08a5c', shine: '#f2c79c' },
    build: builds.woman,
    pose: 'hold',
    holds: 'clipboard',
    clothes: { ward: { ...nurse, colour: '#f7cfd6', trousers: '#f7cfd6' } },
  },
  shopAssistant: {
    face: { ...woman, eyes: '#8a5a34', brows: '#4a3a34', lips: '#d8456a', eyeHeight: 42 },
    hair: 'bob',
    wears: ['earrings'],
    colours: { base: '#4a2f3c', tip: '#74485c', shine: '#c08aa4' },
    build: builds.woman,
    pose: 'hold',
    clothes: {
      shop: {
        top: 'blouse',
        colour: '#ffffff',
        accent: '#3f6f9a',
        trousers: '#33384a',
        shoes: '#33262f',
        over: { kind: 'blazer', colour: '#4a5674', lining: '#8fa3cc' },
      },
    },
  },
  teaSeller: {
    face: { ...woman, eyes: '#6fa83c', brows: '#6a4a3a' },
    hair: 'ponytail',
    wears: ['headband'],
    colours: { base: '#3f3440', tip: '#6a5568', shine: '#b096b4' },
    build: builds.girl,
    pose: 'hold',
    holds: 'bubbleTea',
    clothes: {
      stall: {
        top: 'tee',
        colour: '#fff3d6',
        accent: '#6fa83c',
        trousers: '#5a7a8a',
        shoes: '#ffffff',
        over: { kind: 'apron', colour: '#7fbf6a', lining: '#fff3d6' },
      },
    },
  },
  cafeOwner: {
    face: { ...man, eyes: '#8a5a34', brows: '#5b3a2c', age: 0.4 },
    hair: 'tied',
    wears: ['stubble'],
    colours: brown,
    build: builds.stout,
    pose: 'hip',
    clothes: {
      cafe: { top: 'hoodie', colour: '#6a7fb0', accent: '#ffffff', trousers: '#4a4a5a', shoes: '#ffffff' },
    },
  },
  cakeOwner: {
    face: { ...woman, eyes: '#a8642e', brows: '#7a4a34', eyeHeight: 46, age: 0.4 },
    hair: 'bob',
    colours: { base: '#8a4f34', tip: '#b87a50', shine: '#f0bd92' },
    build: builds.matron,
    pose: 'hold',
    clothes: {
      shop: {
        top: 'blouse',
        colour: '#fff3f0',
        accent: '#e8737a',
        trousers: '#6a4a54',
        shoes: '#4a3440',
        over: { kind: 'apron', colour: '#f2a8ae', lining: '#ffffff' },
      },
    },
  },
  pell: {
    face: { ...man, jaw: 0.7, eyes: '#6a9ab0', brows: '#8a8a98', eyeHeight: 38 },
    hair: 'curls',
    wears: ['chefHat'],
    colours: { base: '#a8a8b8', tip: '#d2d2de', shine: '#ffffff' },
    build: builds.boy,
    pose: 'wave',
    clothes: {
      baker: {
        top: 'open',
        colour: '#ffffff',
        accent: '#ffffff',
        trousers: '#5a6a80',
        shoes: '#4a3a34',
        over: { kind: 'apron', colour: '#f6e3c0', lining: '#e8737a' },
      },
      /** As a hero on the run. */
      runaway: {
        top: 'armour',
        colour: '#7a8294',
        accent: '#cfd6e4',
        trousers: '#3f4454',
        shoes: '#3a3a46',
        wears: [],
      },
    },
  },
} satisfies Record<string, Look>;
