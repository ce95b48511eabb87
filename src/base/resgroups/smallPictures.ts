/** The small pictures of menus, buttons and boxes. They come before the story's own, so that everything opens complete. */
import { loader } from '#engine';

const NAMES = {
  common: [
    ...['zhezhao', 'heibg', 'BG', 'linebg2', 'sdk_menu_back', 'save', 'huigu', 'name-frame'],
    ...['autobtn1', 'autobtn2', 'autobtn3', 'autobtn4', 'btn1', 'btn2', 'arrow', 'finger', 'upSlide'],
  ],
  // A question may say that the connection is lost; its pictures can't come any more then.
  common2: ['dialog2', 'linebg', 'btnclose', 'btnsure'],
  system: [
    ...['btn1', 'btn2', 'tagbg1', 'tabbg2', 'rolebtn', 'rolebtn1', 'backbtn', 'cunbtn', 'closebg1'],
    ...['titlebg', 'titleline', 'point', 'redpoint', 'guidepoint', 'guideline'],
    ...['directorybg1', 'directorybg2', 'directorybg3', 'directorybg4'],
    ...['closebg3', 'closebg33', 'closebtn', 'closebtn1'],
    ...['heartbg', 'heartbg1', 'suobg', 'suobg2', 'jiesuobg'],
  ],
};

export function fetchSmallPictures(): void {
  for (const [folder, names] of Object.entries(NAMES))
    loader.load(names.map(name => ({ url: `pack/${folder}/${name}.png`, type: 'image' })));
}
