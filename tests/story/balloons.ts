/**
 * What nobody can see of a strip: balloons that leave the screen, come too late, or lie behind the next panel,
 * and effects that wait for a line which their panel never reaches.
 */
import { Box, type Control, Image, Panel, Timeline, View } from '#engine';
import type { BaseEpisodeContext } from '#game/common/chapter/BaseEpisodeContext';
import type { StepInfoRow } from '#game/common/chapter/StepTable';
import type { PanelScript } from '#game/common/comic/BaseIconItem';
import type { Cue } from '#game/common/comic/BaseStepAnim';
import type { Fit, Row } from '#game/common/kit/story';
import type { ManagerClass } from './steps';

interface Size {
  width: number;
  height: number;
}

/** The lowest screens and the tallest phone that we know. */
const LOWEST: Fit = { height: 1000, bottom: -312 };
export const TALLEST: Fit = { height: 1750, bottom: 63 };

/** A rim and a tail may lie behind the next panel. */
const HIDDEN = 40;
/** Nobody misses so much of a balloon's edge. */
const RIM = 4;
/** Unless it says otherwise, a balloon comes when it has risen above this share of the screen. */
const LINE = 2 / 3;
/** The strip ends so far before the foot of its last panel stands at the edge of the screen. */
const PULL = 10;
/** An effect comes so far before the end of its strip, or it is gone as soon as it has come. */
const GLIMPSE = 30;

export const heightOf = ({ panel }: Row, fit: Fit): number => {
  const height = panel?.height ?? 0;
  return typeof height === 'number' ? height : height(fit);
};

export function checkBalloons(Manager: ManagerClass, sizeOf: (path: string) => Size): string[] {
  const { steps, episodes } = new Manager(new Box()).chapter;
  const { folder, episodes: words } = steps.story;
  const balloons = new Set(
    Object.values(words).flatMap(rows =>
      rows.flatMap(({ bubbles = {} }) => Object.keys(bubbles).map(name => `${folder}${name}.png`)),
    ),
  );
  return Object.entries(episodes).flatMap(([number, Context]) => {
    const { episode } = new Context(new Box()) as unknown as Partial<BaseEpisodeContext>;
    const { strip } = episode?.comic ?? {};
    const rows = steps.story.episodes[Number(number)] ?? [];
    return Object.entries(strip?.panels ?? {}).flatMap(([step, panel]) => {
      const { bubbles = [], cues = [] } = panel;
      const row = rows.find(one => one.step === Number(step));
      if (!row) return [`Episode ${number}: the strip draws step ${step}, which no row has`];
      const next = rows.find(one => one.step === row.step + 1 && one.panel?.level === row.panel?.level);
      const isLast = !next || heightOf(next, TALLEST) === 0;
      const built = steps.episode(Number(number)).find(one => one.step === row.step);
      const rest = rows.slice(rows.indexOf(row)).filter(one => one.panel?.level === row.panel?.level);
      const isLate = ({ line, at = 0 }: Cue): boolean =>
        [LOWEST, TALLEST].some(fit => {
          const highest = fit.height - rest.reduce((sum, one) => sum + heightOf(one, fit), 0);
          return highest + at + GLIMPSE > line * fit.height;
        });
      const late = cues
        .filter(isLate)
        .map(cue => `Episode ${number}, step ${step}: ${cue.plays ?? `sound ${cue.sound}`} never comes`);
      const unread = bubbles.flatMap(([x, y, anchorX, anchorY, { line = LINE } = {}], i) => {
        const path = String(built?.[`dialogUrl${i + 1}` as keyof StepInfoRow]);
        const { width, height } = sizeOf(path);
        const left = x - anchorX * width;
        const foot = y + (1 - anchorY) * height;
        const tooLow = [LOWEST, TALLEST].flatMap(fit => {
          const air = (strip?.pictureTop ?? 0) * fit.height;
          const needed = Math.max(air + foot - HIDDEN, isLast ? air + y + (1 - line) * fit.height - PULL : 0);
          return heightOf(row, fit) < needed ? Math.ceil(needed) : [];
        });
        const isCut = left < 0 || left + width > 750;
        const faults = [
          ...(isCut ? ['leave the screen'] : []),
          ...(tooLow.length > 0 ? [`cannot be read: the panel has to be ${Math.max(...tooLow)} high`] : []),
        ];
        return faults.map(
          fault => `Episode ${number}, step ${step}: the words of balloon ${i + 1} (${path}) ${fault}`,
        );
      });
      const drawn = drawnIn(panel, path => balloons.has(path), sizeOf);
      const cut = drawn
        .filter(({ left, right }) => left < 0 || right > 750)
        .map(
          ({ skin, left, right }) =>
            `Episode ${number}, step ${step}: the words of ${skin} leave the screen: they lie from ${left} to ${right}`,
        );
      const hidden = drawn
        .filter(({ below }) => below > RIM)
        .map(
          ({ skin, below }) =>
            `Episode ${number}, step ${step}: the panel in which ${skin} lies has to be ${below} higher`,
        );
      return [...late, ...unread, ...cut, ...hidden];
    });
  });
}

/**
 * Balloons that are part of a panel's picture, when everything on it has played: from where to where they reach, and
 * how far below what clips them.
 */
function drawnIn(
  { art = [], follows = [] }: PanelScript,
  isBalloon: (skin: string) => boolean,
  sizeOf: (path: string) => Size,
): { skin: string; left: number; right: number; below: number }[] {
  const panel = new View() as View & Record<string, unknown>;
  for (const part of art) part.place(panel, panel);
  for (const member of Object.values(panel)) if (member instanceof Timeline) member.finish();
  for (const { part, axis = 'y', by, min, max } of follows)
    Object.assign(panel[part] as Control, { [axis]: by > 0 ? min : max });
  const find = (control: Control): Image[] => [
    ...(control instanceof Image && isBalloon(control.skin) ? [control] : []),
    ...control.children.flatMap(find),
  ];
  return find(panel).map(balloon => {
    if (balloon.width === 0) Object.assign(balloon, sizeOf(balloon.skin));
    const [left, right] = [0, balloon.width].map(x => Math.round(balloon.localToGlobal({ x, y: 0 }).x));
    const foot = balloon.localToGlobal({ x: 0, y: balloon.height }).y;
    const below = clipsOf(balloon).map(one => foot - one.localToGlobal({ x: 0, y: one.height }).y);
    return { skin: balloon.skin, left, right, below: Math.round(Math.max(0, ...below)) };
  });
}

const clipsOf = ({ parent }: Control): Panel[] =>
  parent ? [...(parent instanceof Panel ? [parent] : []), ...clipsOf(parent)] : [];
