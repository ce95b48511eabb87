/** Those who play for a living, and who works with them: the club, the camp, the rivals. */
import { builds } from '#art/kit/figure/body';
import type { Outfit } from '#art/kit/figure/clothes/clothes';
import { black, brown, type Look, man, woman } from './look';

const blond = { base: '#d8a24c', tip: '#f2cf7d', shine: '#fff0c0' };

const boy = { ...man, jaw: 0.5, eyeHeight: 40, browWidth: 9 };

const jersey = {
  top: 'jersey',
  colour: '#f2f7fb',
  accent: '#45b4e6',
  trousers: '#27344a',
  shoes: '#e8eef4',
} satisfies Outfit;

const camp = {
  top: 'jersey',
  colour: '#ffd98a',
  accent: '#e8733c',
  trousers: '#4a5674',
  shoes: '#ffffff',
} satisfies Outfit;

export const club = {
  mirela: {
    face: {
      ...woman,
      eyes: '#a04fb8',
      brows: '#6a2f5a',
      tilt: 10,
      lashes: 10,
      eyeHeight: 44,
      lips: '#d8456a',
    },
    hair: 'waves',
    wears: ['earrings'],
    colours: { base: '#8a3566', tip: '#d0689a', shine: '#ffb5d2' },
    build: builds.woman,
    pose: 'hip',
    clothes: {
      suit: {
        top: 'blouse',
        colour: '#fff3f6',
        accent: '#d8456a',
        trousers: '#4a2f52',
        shoes: '#d8456a',
        over: { kind: 'blazer', colour: '#f7f0f4', lining: '#d9a5c0' },
      },
      team: { ...jersey, accent: '#d8456a' },
    },
  },
  kexa: {
    face: { ...man, eyes: '#c8862c', brows: '#8a5f24' },
    hair: 'swept',
    wears: ['headset'],
    colours: blond,
    build: builds.man,
    pose: 'wave',
    clothes: {
      show: {
        top: 'shirt',
        colour: '#fff3d6',
        accent: '#e2603c',
        trousers: '#4b2f6b',
        shoes: '#332244',
        over: { kind: 'blazer', colour: '#7a4bb0', lining: '#f3b93f' },
      },
    },
  },
  fenno: {
    face: { ...boy, eyes: '#6fa83c', brows: '#b0703c' },
    hair: 'curls',
    colours: { base: '#c07a3c', tip: '#e0a05c', shine: '#ffd9a0' },
    build: builds.boy,
    pose: 'wave',
    clothes: { team: jersey },
  },
  ostan: {
    face: { ...man, skin: '#e8bd9a', eyes: '#6a4a34', brows: '#2c2428', browWidth: 13 },
    hair: 'crop',
    colours: black,
    build: { ...builds.man, shoulder: 210, waist: 150, neck: 54 },
    pose: 'crossed',
    clothes: { team: jersey },
  },
  jory: {
    face: { ...boy, eyes: '#3c7fd0', brows: '#a8782c' },
    hair: 'flame',
    wears: ['headband'],
    colours: { base: '#e0a83c', tip: '#fbe08a', shine: '#fff6d0' },
    build: builds.boy,
    pose: 'wave',
    clothes: { team: jersey },
  },
  bram: {
    face: { ...man, eyes: '#5a6a80', brows: '#3a3440', age: 0.4 },
    hair: 'swept',
    wears: ['glasses'],
    colours: { base: '#4a4452', tip: '#6d667a', shine: '#aaa4bc' },
    build: builds.man,
    pose: 'think',
    clothes: {
      coach: { top: 'sweater', colour: '#3f6f9a', accent: '#ffffff', trousers: '#3a4050', shoes: '#4a3a34' },
    },
  },
  manager: {
    face: { ...man, age: 0.55, eyes: '#6a5a48', brows: '#3a302c' },
    hair: 'swept',
    wears: ['moustache'],
    colours: black,
    build: builds.stout,
    pose: 'hold',
    clothes: {
      suit: {
        top: 'shirt',
        colour: '#ffffff',
        accent: '#c8862c',
        trousers: '#4a5674',
        shoes: '#33262f',
        over: { kind: 'blazer', colour: '#566a94', lining: '#8fa3cc' },
      },
    },
  },
  staff: {
    face: { ...man, eyes: '#7a7a8a', brows: '#5a4a44', tilt: 0 },
    hair: 'crop',
    colours: brown,
    build: builds.man,
    pose: 'hold',
    holds: 'clipboard',
    clothes: {
      club: { top: 'open', colour: '#dfe6ee', accent: '#45b4e6', trousers: '#4b5468', shoes: '#3a3232' },
    },
  },
  ansel: {
    face: { ...man, eyes: '#c8a02c', brows: '#8a7a5a' },
    hair: 'tied',
    colours: { base: '#dccfae', tip: '#f7efd8', shine: '#ffffff' },
    build: builds.man,
    clothes: { rivals: { ...jersey, colour: '#ffffff', accent: '#e8b93c', trousers: '#ffffff' } },
  },
  dorin: {
    face: { ...woman, eyes: '#d0562c', brows: '#9a4a2c', eyeHeight: 54 },
    hair: 'twin',
    wears: ['bobbles'],
    colours: { base: '#d4743c', tip: '#f2a65a', shine: '#ffdca8' },
    build: builds.girl,
    height: 0.93,
    clothes: { camp },
  },
  ivo: {
    face: { ...boy, eyes: '#5a4fb0', brows: '#2c2a3c', eyeHeight: 36 },
    hair: 'sleek',
    colours: { base: '#34304c', tip: '#5a5484', shine: '#a49cd6' },
    build: builds.boy,
    height: 0.96,
    pose: 'crossed',
    clothes: { camp },
  },
  rik: {
    face: { ...boy, eyes: '#3f8f8a', brows: '#6a4a3a' },
    hair: 'curls',
    colours: { base: '#6a4a3a', tip: '#916a52', shine: '#d4ab8c' },
    build: builds.boy,
    height: 0.94,
    pose: 'pocket',
    clothes: { camp: { ...camp, accent: '#3f8f8a' } },
  },
  rok: {
    face: { ...boy, eyes: '#3f8f8a', brows: '#6a4a3a' },
    hair: 'curls',
    wears: ['headband'],
    colours: { base: '#6a4a3a', tip: '#916a52', shine: '#d4ab8c' },
    build: builds.boy,
    height: 0.94,
    pose: 'think',
    clothes: { camp },
  },
  coach: {
    face: { ...man, age: 0.55, skin: '#e8bd9a', eyes: '#5a4a3a', brows: '#3a3030', browWidth: 14 },
    hair: 'crop',
    wears: ['cap', 'stubble'],
    colours: black,
    build: builds.stout,
    pose: 'crossed',
    clothes: { camp: { ...camp, colour: '#e8733c', accent: '#ffd98a' } },
  },
} satisfies Record<string, Look>;
