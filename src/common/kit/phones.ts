/**
 * Calls and locked phones. They lie in a scene as parts of it, and begin at the beats that name them:
 *
 *   component('call', PhoneCall, {}, { phone: pack8('iphone1'), begins: 'slide' })
 *   …
 *   during: [{ from: 103, before: 116, shows: ['call'] }],
 *   beats: { 102: rings(() => this.call), 116: hangsUp(() => this.call) },
 */
import type { Control } from '#engine';
import { type Beat, onRow, type Then } from './beats';
import type { PhoneCall } from './phone/PhoneCall';
import type { Slider } from './phone/Slider';
import { freePlayer } from './player';

/** The phone rings until the reader answers, and soon somebody speaks. */
export const rings = (call: () => PhoneCall): Beat =>
  onRow((_scene, done) => call().play(() => done('next')));

/** The call is over, and the phone says so until the next tap. */
export const hangsUp = (call: () => PhoneCall, ends: Then = 'wait'): Beat =>
  onRow((_scene, done) => {
    call().hangUp();
    done(ends);
  });

/** A locked phone, until the reader has slid its knob to the end. */
export const unlocks = (phone: () => Control, slider: () => Slider, ends: Then = 'next'): Beat =>
  onRow((_scene, done) => {
    freePlayer(false);
    phone().visible = true;
    slider().play(() => {
      freePlayer(true);
      done(ends);
    });
  });
