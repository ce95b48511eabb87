/** The small pictures of the menus. They come while the title shows, so that every window opens complete. */
import { loader } from '#engine';

const NAMES = [
  ...['btn1', 'btn2', 'tagbg1', 'tabbg2', 'rolebtn', 'rolebtn1', 'backbtn', 'cunbtn', 'closebg1'],
  ...['titlebg', 'titleline', 'point', 'redpoint', 'guidepoint', 'guideline'],
  ...['directorybg1', 'directorybg2', 'directorybg3', 'directorybg4'],
  ...['closebg3', 'closebg33', 'closebtn', 'closebtn1'],
  ...['heartbg', 'heartbg1', 'suobg', 'suobg2', 'jiesuobg'],
];

export function fetchMenuPictures(): void {
  loader.load(NAMES.map(name => ({ url: `pack/system/${name}.png`, type: 'image' })));
}
