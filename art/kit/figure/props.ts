/** What people have in their hands when they hold something in front of them. */
import type { Drawing } from '#art/picture';
import { drawn, line, oval, shape } from './draw';

export const props = {
  /** Always hot. */
  cup: () =>
    line(
      'M -18 596 C -34 570 -2 556 -16 528 M 16 596 C 0 570 32 556 18 528',
      '#ffffff',
      7,
      'stroke-opacity="0.7"',
    ) +
    line('M 46 640 C 84 632 84 690 40 690', '#5a4a44', 20) +
    line('M 46 640 C 84 632 84 690 40 690', '#f7efe0', 10) +
    drawn('M -52 616 L 52 616 C 54 680 40 720 0 722 C -40 720 -54 680 -52 616 Z', '#f7efe0') +
    drawn(oval(0, 616, 52, 11), '#b87a3c', 4) +
    line('M -48 650 C -20 660 20 660 48 650', '#3f9f7f', 6),
  knitting: () =>
    drawn(
      'M -66 640 L 66 640 C 78 720 70 800 60 850 C 20 870 -30 866 -62 846 C -72 780 -76 700 -66 640 Z',
      '#f3b93f',
    ) +
    [680, 720, 760, 800]
      .map(y => line(`M -64 ${y} C -30 ${y + 14} 30 ${y + 14} 66 ${y}`, '#c9882c', 5))
      .join('') +
    line('M -110 700 L 70 600 M 110 700 L -70 600', '#6a4a3a', 13) +
    line('M -110 700 L 70 600 M 110 700 L -70 600', '#d9b48a', 7),
  bubbleTea: () =>
    line('M 8 610 L 26 500', '#e2603c', 13) +
    drawn('M -44 606 L 44 606 L 32 750 L -32 750 Z', '#e9c79a') +
    [-18, 2, 20, -8, 12].map((x, i) => shape(oval(x, 728 - (i % 2) * 17, 8, 8), '#4a2f2a')).join('') +
    drawn('M -50 592 L 50 592 L 46 612 L -46 612 Z', '#ffffff', 4),
  phone: () =>
    line('M 44 242 C 66 260 58 290 66 306', '#f3b93f', 5) +
    shape(
      'M 66 304 L 72 318 L 86 319 L 75 329 L 79 343 L 66 335 L 53 343 L 57 329 L 46 319 L 60 318 Z',
      '#ffd24a',
    ) +
    drawn('M -46 216 C -46 208 46 208 46 216 L 46 384 C 46 392 -46 392 -46 384 Z', '#5a3f8c') +
    drawn('M -34 228 L -8 228 L -8 270 L -34 270 Z', '#8a70b8', 4) +
    line('M -21 239 L -21 239 M -21 258 L -21 258', '#1c1430', 13),
  clipboard: () =>
    drawn('M -78 560 L 78 560 L 78 770 L -78 770 Z', '#a8744a') +
    drawn('M -64 578 L 64 578 L 64 760 L -64 760 Z', '#fffaf0', 4) +
    drawn('M -26 548 L 26 548 L 26 580 L -26 580 Z', '#9aa4bd', 4) +
    line('M -44 610 L 44 610 M -44 636 L 30 636 M -44 662 L 40 662', '#a9b0c4', 6),
} satisfies Record<string, () => Drawing>;

export type Prop = keyof typeof props;
