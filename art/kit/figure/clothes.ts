/** What people wear, as parts in drawing order: behind the body, on it, and the sleeves. */
import type { Drawing } from '#art/picture';
import { type Build, ink, type Sleeve, trunk } from './body';
import { flip, line, mix, shape, symmetric } from './draw';

export interface Outfit {
  top: 'shirt' | 'tee' | 'turtleneck' | 'hoodie' | 'jersey' | 'dress';
  colour: string;
  accent: string;
  trousers: string;
  shoes: string;
  over?: { kind: 'coat' | 'cloak' | 'apron' | 'blazer'; colour: string; lining: string };
  armour?: true;
}

const deep = (colour: string, share = 0.26): string => mix(colour, '#2b1238', share);

const drawn = (d: string, fill: string, width = 5): Drawing => shape(d, fill) + line(d, ink, width);
const pair = (drawing: Drawing): Drawing => flip(drawing) + drawing;

const tops: Record<Outfit['top'], (build: Build, outfit: Outfit) => Drawing> = {
  tee: ({ neck }, { colour }) =>
    line(`M ${-neck - 10} 206 C ${-neck} 262 ${neck} 262 ${neck + 10} 206`, deep(colour), 9),
  shirt: ({ neck }, { colour, accent }) =>
    shape(`M ${-neck} 206 L 0 330 L ${neck} 206 L 0 250 Z`, accent) +
    line('M 0 326 L 0 930', deep(colour), 4) +
    [400, 500, 600, 700, 800].map(y => line(`M 12 ${y} L 12.1 ${y}`, deep(colour, 0.4), 10)).join('') +
    pair(
      drawn(
        `M ${neck + 2} 176 C ${neck + 16} 200 ${neck + 22} 214 ${neck + 24} 232 L ${neck * 0.7 + 4} 296 L 0 250 C ${neck * 0.5} 240 ${neck} 210 ${neck + 2} 176 Z`,
        colour,
      ),
    ),
  turtleneck: ({ neck }, { colour }) => {
    const collar = `M ${-neck - 4} 152 C ${-neck * 0.4} 172 ${neck * 0.4} 172 ${neck + 4} 152 L ${neck + 16} 222 C ${neck * 0.5} 246 ${-neck * 0.5} 246 ${-neck - 16} 222 Z`;
    return (
      drawn(collar, colour) +
      line(`M ${-neck - 2} 184 C ${-neck * 0.4} 204 ${neck * 0.4} 204 ${neck + 2} 184`, deep(colour), 4)
    );
  },
  hoodie: ({ neck, waist }, { colour, accent }) =>
    pair(
      drawn(
        `M ${neck - 4} 168 C ${neck + 60} 180 ${neck + 84} 220 ${neck + 60} 262 C ${neck + 20} 306 20 322 0 322 L 0 268 C 20 262 ${neck - 8} 226 ${neck - 4} 168 Z`,
        deep(colour, 0.1),
      ),
    ) +
    pair(line('M 22 306 C 26 350 20 390 26 440', accent, 7)) +
    drawn(
      `M ${-waist * 0.62} 690 L ${waist * 0.62} 690 L ${waist * 0.92} 850 L ${-waist * 0.92} 850 Z`,
      deep(colour, 0.08),
      4,
    ),
  jersey: ({ neck, shoulder, waist }, { colour, accent }) =>
    pair(
      shape(
        `M ${neck + 30} 222 L ${shoulder - 20} 252 L ${shoulder - 24} 330 C ${shoulder * 0.6} 300 ${neck + 30} 300 ${neck * 0.4} 290 Z`,
        accent,
      ),
    ) +
    pair(line(`M ${shoulder - 34} 400 C ${waist + 4} 560 ${waist - 16} 700 ${waist - 8} 900`, accent, 14)) +
    line('M 0 250 L 0 936', deep(colour, 0.5), 5) +
    pair(
      drawn(
        `M ${neck} 160 C ${neck + 20} 190 ${neck + 22} 210 ${neck + 16} 232 L 4 290 L 0 252 C ${neck * 0.6} 240 ${neck - 2} 200 ${neck} 160 Z`,
        colour,
      ),
    ),
  dress: ({ neck }, { colour }) =>
    line(`M ${-neck - 16} 212 C ${-neck} 300 ${neck} 300 ${neck + 16} 212`, deep(colour), 8),
};

const skirt = ({ hip, waist }: Build, colour: string): Drawing => {
  const d = symmetric([
    [0, 660],
    [waist * 0.5, 660],
    [waist, 664],
    [waist, 680],
    [waist + 40, 860],
    [hip + 60, 1100],
    [hip + 84, 1340],
    [hip, 1366],
    [80, 1372],
    [0, 1372],
  ]);
  return (
    drawn(d, colour) +
    pair(
      line(`M ${waist * 0.5} 760 C ${hip * 0.6} 960 ${hip * 0.7} 1160 ${hip * 0.72} 1350`, deep(colour), 6),
    )
  );
};

/** Coat tails and cloaks that hang behind the legs. */
export const behind = (build: Build, { over }: Outfit): Drawing => {
  if (over?.kind === 'cloak') {
    const s = build.shoulder;
    return drawn(
      symmetric([
        [0, 190],
        [s * 0.6, 190],
        [s + 20, 230],
        [s + 40, 300],
        [s + 90, 700],
        [s + 130, 1300],
        [s + 170, 1850],
        [s + 60, 1900],
        [s, 1800],
        [s * 0.6, 1860],
        [90, 1900],
        [60, 1830],
        [0, 1850],
      ]),
      over.lining,
    );
  }
  if (over?.kind === 'coat') {
    const h = build.hip;
    return drawn(`M ${-h} 700 L ${h} 700 L ${h + 50} 1500 L ${-h - 50} 1500 Z`, over.lining);
  }
  return '';
};

export const onBody = (build: Build, outfit: Outfit): Drawing => {
  const { colour, top, over } = outfit;
  const outline = trunk(build, top === 'hoodie' || top === 'jersey' ? 14 : 0);
  const { shoulder, waist, hip, neck } = build;
  const shade = `M ${shoulder - 30} 380 C ${waist} 520 ${waist - 20} 640 ${waist - 10} 930 L ${waist - 56} 930 C ${waist - 70} 640 ${waist - 40} 500 ${shoulder - 76} 400 Z`;
  const body =
    drawn(outline, colour) + shape(shade, deep(colour, 0.2)) + (top === 'dress' ? skirt(build, colour) : '');
  return (
    body +
    tops[top](build, outfit) +
    (over ? overs[over.kind](build, over, { shoulder, waist, hip, neck }) : '')
  );
};

type Over = NonNullable<Outfit['over']>;

const front = (build: Build, over: Over, end: number, open: number): Drawing => {
  const { shoulder, waist, hip, neck } = build;
  const panel = `M ${neck + 4} 186 C ${neck + 40} 222 ${shoulder - 50} 228 ${shoulder - 10} 256 C ${shoulder + 12} 290 ${shoulder - 4} 360 ${shoulder - 14} 420 C ${waist + 26} 540 ${waist + 14} 620 ${waist + 16} 690 C ${hip + 20} 840 ${hip + 40} 1100 ${hip + 40 + (end - 900) * 0.04} ${end} L ${open + 34} ${end + 14} C ${open + 20} 1000 ${open} 760 ${open} 640 C ${open} 500 ${neck + 10} 330 ${neck + 4} 186 Z`;
  const lapel = `M ${neck + 2} 170 C ${neck + 34} 196 ${neck + 50} 214 ${neck + 58} 240 L ${neck + 86} 330 L ${neck + 50} 344 L ${neck + 62} 372 L ${open + 2} 600 C ${open - 6} 480 ${neck - 2} 300 ${neck + 2} 170 Z`;
  const fold = `M ${waist + 8} 640 C ${hip - 6} 820 ${hip + 6} 1100 ${hip + 10} ${end - 6} L ${hip + 36} ${end - 6} C ${hip + 34} 1000 ${hip + 10} 800 ${waist + 14} 690 Z`;
  return (
    drawn(panel, over.colour) +
    shape(fold, deep(over.colour, 0.18)) +
    drawn(lapel, mix(over.colour, over.lining, 0.12))
  );
};

const overs: Record<Over['kind'], (build: Build, over: Over, size: Build | Omit<Build, 'arm'>) => Drawing> = {
  coat: (build, over) => pair(front(build, over, 1480, 44)),
  blazer: (build, over) => pair(front(build, over, 960, 26)),
  apron: ({ waist, hip, neck }, over) =>
    pair(line(`M ${neck + 12} 204 L ${waist * 0.6} 420`, over.colour, 18)) +
    drawn(
      `M ${-waist * 0.62} 410 L ${waist * 0.62} 410 L ${waist * 0.72} 640 L ${hip + 8} 690 L ${hip + 14} 1220 L ${-hip - 14} 1220 L ${-hip - 8} 690 L ${-waist * 0.72} 640 Z`,
      over.colour,
    ) +
    drawn(
      `M ${-hip * 0.5} 780 L ${hip * 0.5} 780 L ${hip * 0.46} 940 L ${-hip * 0.46} 940 Z`,
      deep(over.colour, 0.08),
      4,
    ),
  cloak: () => '',
};

/** What lies on the shoulders above the arms. */
export const onShoulders = ({ shoulder, neck }: Build, { over }: Outfit): Drawing => {
  if (over?.kind !== 'cloak') return '';
  const half = `M ${neck + 6} 150 C ${neck + 40} 170 ${neck + 54} 190 ${neck + 60} 214 C ${shoulder} 222 ${shoulder + 44} 260 ${shoulder + 52} 330 C ${shoulder + 84} 700 ${shoulder + 110} 1200 ${shoulder + 150} 1700 L ${shoulder + 60} 1660 C ${shoulder + 40} 1200 ${shoulder + 6} 700 ${shoulder - 40} 420 C ${shoulder - 80} 350 60 330 0 320 C 30 270 ${neck} 230 ${neck + 6} 150 Z`;
  return (
    pair(
      drawn(half, over.colour) +
        shape(
          `M ${shoulder + 40} 420 C ${shoulder + 60} 800 ${shoulder + 80} 1200 ${shoulder + 120} 1680 L ${shoulder + 146} 1694 C ${shoulder + 106} 1200 ${shoulder + 80} 700 ${shoulder + 52} 400 Z`,
          deep(over.colour),
        ),
    ) + drawn('M 0 296 L 24 322 L 0 350 L -24 322 Z', '#f3b93f')
  );
};

export const sleeve = ({ top, colour, accent, over }: Outfit): Sleeve => {
  if (over?.kind === 'coat' || over?.kind === 'blazer')
    return { colour: over.colour, loose: 24, length: 0.95 };
  if (top === 'tee') return { colour, loose: 18, length: 0 };
  if (top === 'dress') return { colour, loose: 14, length: 0 };
  if (top === 'hoodie') return { colour, loose: 26, length: 0.92, cuff: deep(colour, 0.12) };
  if (top === 'jersey') return { colour, loose: 22, length: 0.94, cuff: accent };
  return { colour, loose: 14, length: 0.95 };
};
