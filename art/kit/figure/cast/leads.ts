/** The heroine and the three men she may come home to. */
import { builds } from '#art/kit/figure/body';
import { type Look, man, woman } from './look';

export const leads = {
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
      game: {
        top: 'armour',
        colour: '#8f2430',
        accent: '#f3b93f',
        trousers: '#33222e',
        shoes: '#5a3030',
        over: { kind: 'cloak', colour: '#d0342c', lining: '#7c1c28' },
      },
      modern: {
        top: 'turtleneck',
        colour: '#33262f',
        accent: '#f3b93f',
        trousers: '#3a3340',
        shoes: '#6a3c30',
        over: { kind: 'draped', colour: '#c23a30', lining: '#7c1c28', trim: '#f3b93f' },
      },
      ice: {
        top: 'sweater',
        colour: '#a83038',
        accent: '#f3ead8',
        trousers: '#3a3340',
        shoes: '#e8eef4',
        over: { kind: 'draped', colour: '#c23a30', lining: '#7c1c28', trim: '#f3b93f' },
        wears: ['scarf'],
      },
      baker: {
        top: 'sweater',
        colour: '#7c2430',
        accent: '#f3ead8',
        trousers: '#3a3340',
        shoes: '#6a3c30',
        over: { kind: 'apron', colour: '#f6e3c0', lining: '#e2703c' },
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
      swim: {
        top: 'tee',
        colour: '#e9f3ee',
        accent: '#3f8f6a',
        trousers: '#3f8f6a',
        shoes: '#ffe5d6',
        wears: [],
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
