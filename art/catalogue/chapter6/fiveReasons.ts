/** What was written on the folded paper: five reasons, and one wish of hers that has been granted. */
import { inFolder, piece, whole } from '#art/kit/moment';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { inTheHall, slip } from '../chapter5/hisNotes';

const reasons = slip('一、我开车。', '二、有夜宵。', '三、不用说话。', '四、我也怕吵。', '五、她会赢。');

/** He has folded up the last one. */
const fourOfThem = (): Drawing =>
  stack(
    reasons,
    `<path d="M-210 138L210 132V250H-210z" fill="#e6e0ee" ${pen(6)}/><path d="M-207 240H207" stroke="#c4bcd4" stroke-width="6"/>`,
  );

const granted = (): Drawing =>
  stack(
    slip('灯，关一半。'),
    at(
      90,
      96,
      '<path d="M-45 0L-9 42L66 -60" fill="none" stroke="#d8443c" stroke-width="22" stroke-linecap="round" stroke-linejoin="round"/>',
    ),
  );

const written = [90, 220, 520, 620] as const;

export const fiveReasons = inFolder('pack/chapter6/bg_1/paper', {
  folded: whole(() => inTheHall(slip())),
  reasons: piece(written, () => inTheHall(fourOfThem())),
  fifth: piece(written, () => inTheHall(reasons)),
  granted: piece(written, () => inTheHall(granted())),
});
