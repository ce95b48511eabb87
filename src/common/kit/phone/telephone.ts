/** Her telephone over the darkened scene: a message drops into its screen when `dropsIn` plays. */
import { animation, box, image, panel } from '#engine';
import { aboutMiddle, dusk } from '../parts';
import type { Track } from '../tracks';

export interface Screen {
  /** What can be seen of the message while it drops. */
  window: Record<'x' | 'y' | 'width' | 'height', number>;
  /** Where the message is before that. */
  message: { x: number; y: number };
  drops: Track<number>;
}

/** The phone as it lies behind the message, what is written there, and the edge of the phone. */
export const telephone = (phone: string, message: string, edge: string, screen: Screen) =>
  [
    box(
      'phone',
      aboutMiddle,
      dusk,
      image({ skin: phone }),
      panel(screen.window, image('message', { ...screen.message, skin: message })),
      image({ skin: edge }),
    ),
    animation('dropsIn', { message: { y: screen.drops } }),
  ] as const;
