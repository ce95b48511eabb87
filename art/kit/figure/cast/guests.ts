/** Faces in the crowd: players, onlookers, trainees and whoever passes by. */
import { builds } from '#art/kit/figure/body';
import { type Look, man, woman } from './look';

const boy = { ...man, jaw: 0.6, eyeHeight: 38, browWidth: 9 };

export const guests = {
  passerBy: {
    face: { ...man, eyes: '#7a5a44', brows: '#4a3a34', age: 0.4 },
    hair: 'crop',
    wears: ['glasses'],
    colours: { base: '#4a3a34', tip: '#6a564c', shine: '#a89484' },
    build: builds.man,
    pose: 'hold',
    clothes: {
      street: { top: 'shirt', colour: '#e6edf4', accent: '#a05a4a', trousers: '#5a5468', shoes: '#3a3232' },
    },
  },
  paleGirl: {
    face: { ...woman, skin: '#f3ecf2', eyes: '#8a86c4', brows: '#4a4a6a' },
    hair: 'long',
    colours: { base: '#4a4a6a', tip: '#7d7da8', shine: '#c9c9ec' },
    build: builds.girl,
    clothes: {
      white: { top: 'dress', colour: '#eef0fa', accent: '#b4b8dc', trousers: '#f3ecf2', shoes: '#ffffff' },
    },
  },
  gamer: {
    face: { ...boy, eyes: '#5a7a3c', brows: '#3a302c' },
    hair: 'sleek',
    wears: ['headset'],
    colours: { base: '#3a302c', tip: '#5c4c44', shine: '#a08c80' },
    build: builds.boy,
    clothes: {
      cafe: { top: 'hoodie', colour: '#6a8f6a', accent: '#ffffff', trousers: '#4a4a5a', shoes: '#ffffff' },
    },
  },
  fanGirl: {
    face: { ...woman, eyes: '#c0486a', brows: '#8a4a5a', eyeHeight: 54 },
    hair: 'ponytail',
    wears: ['bobble', 'star'],
    colours: { base: '#a8506a', tip: '#e08aa0', shine: '#ffd0dc' },
    build: builds.girl,
    pose: 'wave',
    clothes: {
      fan: { top: 'hoodie', colour: '#8ecbe8', accent: '#ffffff', trousers: '#ffffff', shoes: '#e8737a' },
    },
  },
  student: {
    face: { ...boy, eyes: '#5a5a7a', brows: '#2c2832' },
    hair: 'crop',
    wears: ['glasses'],
    colours: { base: '#2e2832', tip: '#4c4456', shine: '#8d86a8' },
    build: builds.boy,
    clothes: {
      school: { top: 'sweater', colour: '#8a6f5a', accent: '#ffffff', trousers: '#4a4a5a', shoes: '#4a3a34' },
    },
  },
  reporter: {
    face: { ...woman, eyes: '#5a7fa8', brows: '#5a4030', eyeHeight: 44 },
    hair: 'waves',
    colours: { base: '#6a4530', tip: '#98694a', shine: '#dcae88' },
    build: builds.woman,
    pose: 'hold',
    holds: 'clipboard',
    clothes: {
      suit: {
        top: 'blouse',
        colour: '#fff8e8',
        accent: '#f3b93f',
        trousers: '#5a6a4a',
        shoes: '#33262f',
        over: { kind: 'blazer', colour: '#8aa870', lining: '#dfeccf' },
      },
    },
  },
  bigFan: {
    face: { ...man, skin: '#e8bd9a', eyes: '#6a4a34', brows: '#2c2428', browWidth: 12 },
    hair: 'curls',
    colours: { base: '#2c2428', tip: '#4a3e42', shine: '#8a7a80' },
    build: builds.stout,
    pose: 'wave',
    clothes: {
      fan: { top: 'tee', colour: '#e8733c', accent: '#ffffff', trousers: '#4a5674', shoes: '#ffffff' },
    },
  },
  trainee: {
    face: { ...woman, eyes: '#3f8f8a', brows: '#2c2832', eyeHeight: 46 },
    hair: 'bob',
    wears: ['headband'],
    colours: { base: '#2f3a4a', tip: '#50627a', shine: '#9ab4d0' },
    build: builds.girl,
    pose: 'crossed',
    clothes: {
      camp: { top: 'jersey', colour: '#ffd98a', accent: '#e8733c', trousers: '#4a5674', shoes: '#ffffff' },
    },
  },
  sunglassesMan: {
    face: { ...man, eyes: '#5a4a3a', brows: '#2c2428' },
    hair: 'swept',
    wears: ['sunglasses'],
    colours: { base: '#3a3440', tip: '#5c5466', shine: '#a098b0' },
    build: builds.man,
    pose: 'crossed',
    clothes: {
      guard: {
        top: 'shirt',
        colour: '#ffffff',
        accent: '#2c2832',
        trousers: '#2c2f3a',
        shoes: '#1c1a20',
        over: { kind: 'blazer', colour: '#343846', lining: '#5c6274' },
      },
    },
  },
  grandpa: {
    face: { ...man, age: 1, eyes: '#6a6a5a', brows: '#a09cac', browWidth: 14 },
    hair: 'receding',
    wears: ['moustache'],
    colours: { base: '#b4b0bc', tip: '#dcdae4', shine: '#ffffff' },
    build: builds.stout,
    clothes: {
      vest: { top: 'sweater', colour: '#7a8a6a', accent: '#fff8e8', trousers: '#6a5a4a', shoes: '#4a3a34' },
    },
  },
} satisfies Record<string, Look>;
