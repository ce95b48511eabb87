/** The swarm, moved by the engine's tweens; and a picture moved pixel by pixel, as a strip under a finger is. */
import { Box, Image, openStage, stage, startEngine, timer, tween } from '#engine';
import { pagePlatform } from '#game/engine/page';
import { GROUPS, goal, PERIOD, PICTURES, place, SIZE, watched } from './swarm';

startEngine(pagePlatform());
openStage(750, 1624);

const picture = (): Image => Object.assign(new Image(), { skin: 'pack/dot.png', width: SIZE, height: SIZE });

for (let i = 0; i < GROUPS; i++) {
  const group = stage.addChild(new Box());
  for (let j = 0; j < PICTURES; j++) Object.assign(group.addChild(picture()), place(j));
  let round = 0;
  const fly = (): void => {
    round += 1;
    tween.to(group, goal(i, round), PERIOD, { ended: fly });
  };
  Object.assign(group, goal(i, 0));
  fly();
}

const bench = {
  drawn: () => void watched.frames++,
};
timer.drawLoop(bench, bench.drawn);

watched.onePixelMoves = count => {
  const strip = stage.addChild(picture());
  for (let i = 0; i < count; i++) strip.y -= 1;
  stage.removeChild(strip);
};
