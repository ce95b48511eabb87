import { telephone } from '#game/common/kit/phone/telephone';
import { goes } from '#game/common/kit/tracks';
import { pack8 } from '../chapter11';

/** Her telephone on Teoric's route: three pictures, the middle one a notice. */
export const phone = (back: string, notice: string, edge: string) =>
  telephone(pack8(back), pack8(notice), pack8(edge), {
    window: { x: 83, y: 215, width: 586, height: 205 },
    message: { x: -15, y: -15 },
    drops: goes(-200, -15, 5, 12),
  });
