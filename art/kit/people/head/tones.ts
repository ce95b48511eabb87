/** Colours from few numbers: skin, hair and eyes. */

import { mix } from '#art/kit/tone';
import type { Complexion, Features } from './features';
import type { HairColours } from './hair';

const rose = { deep: '#ab5a60', edge: '#f07f68', line: '#582830', lips: '#cc5a58' };

export const skins = {
  fair: { light: '#fff1e6', skin: '#fbdac6', shade: '#e0988a', ...rose },
  pale: {
    light: '#fff6ee',
    skin: '#f8e0d4',
    shade: '#d3a09c',
    ...rose,
    deep: '#9c5c6a',
    edge: '#e48c80',
    lips: '#c4605e',
  },
  rosy: { light: '#ffeadc', skin: '#fbcdb6', shade: '#e08a78', ...rose, edge: '#f4745e', lips: '#d04e50' },
  warm: { light: '#ffe9d0', skin: '#f3c9a4', shade: '#cf8a66', ...rose, deep: '#96503f', edge: '#ea7a4c' },
  tan: {
    light: '#f8d6ae',
    skin: '#deaa7c',
    shade: '#b06f4c',
    deep: '#7a4234',
    edge: '#d6693c',
    line: '#42201c',
    lips: '#a8503e',
  },
} satisfies Record<string, Complexion>;

/** Hair between its colour and its tips; `fold` lies in its depths: night for dark hair, warm brown for light hair. */
export const hairOf = (colour: string, tip: string, shine: string, fold = '#1a0c22'): HairColours => ({
  root: mix(colour, fold, 0.3),
  colour,
  tip,
  shade: mix(colour, fold, 0.6),
  shine,
  line: mix(mix(colour, fold, 0.8), '#12081a', 0.35),
});
/** In the depths of fair hair. */
export const ember = '#6a2c14';

export const hairs = {
  black: hairOf('#2c2833', '#4a4356', '#a79fbe'),
  blue: hairOf('#262c44', '#434d70', '#9fb0dc'),
  soft: hairOf('#3c2e30', '#5f4a48', '#c0a498'),
  brown: hairOf('#5e3a28', '#8a5a3c', '#dcaa80'),
  pepper: hairOf('#55515c', '#85808c', '#dcd8e2'),
  grey: hairOf('#8a8794', '#bab7c2', '#f8f6fc', '#2c2440'),
  white: hairOf('#cbc7d2', '#efecf4', '#ffffff', '#4a4060'),
};

const eyesOf = (dark: string, colour: string, light: string): Features['iris'] => ({ dark, colour, light });
export const irises = {
  dark: eyesOf('#1c1014', '#5a3a30', '#a87c5c'),
  brown: eyesOf('#341810', '#7e4a2a', '#d09a5c'),
  amber: eyesOf('#4a1e10', '#a05a28', '#f4b964'),
  grey: eyesOf('#242c3c', '#66788c', '#c0d4e0'),
  green: eyesOf('#20381a', '#5e8c3a', '#c4dc84'),
  blue: eyesOf('#123a6a', '#3c80c4', '#a8e0fa'),
  teal: eyesOf('#103c3e', '#36908c', '#a0ecd8'),
  violet: eyesOf('#261a54', '#6252b4', '#beb0f4'),
  red: eyesOf('#561410', '#c8502c', '#ffb070'),
};
