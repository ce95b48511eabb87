/** The colours of the game: a warm night and the light that somebody leaves on. */
export const colours = {
  night: '#1d1230',
  plum: '#38224e',
  violet: '#5f3d78',
  mauve: '#a98bb8',
  lamp: '#ffc869',
  glow: '#ffe9b8',
  amber: '#f1953c',
  rose: '#ec6d80',
  paper: '#fffaf0',
  sand: '#f8e6cb',
  ink: '#3a2340',

  varen: '#e4503a',
  halden: '#3f9f7f',
  teoric: '#4f9fe0',
} as const;
