/** What was written on the folded paper: five reasons, and one wish of hers that has been granted. */
import { inFolder, piece, whole } from '#art/kit/moment';
import { at, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { inTheHall, slip } from '../chapter5/hisNotes';

const reasons = slip('一、我开车。', '二、有夜宵。', '三、不用说话。', '四、我也怕吵。', '五、她会赢。');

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
  reasons: piece(written, () => inTheHall(reasons)),
  granted: piece(written, () => inTheHall(granted())),
});
