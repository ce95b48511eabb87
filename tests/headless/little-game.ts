/** The smallest game there is, to prove that a headless game behaves like one in the page. */
export * as engine from '#engine';

import {
  button,
  create,
  label,
  layout,
  openStage,
  type platform,
  stage,
  startEngine,
  storage,
} from '#engine';

class CounterView extends layout(
  button('btn_more', { x: 100, y: 100, width: 200, height: 80 }),
  label('txt', { y: 300 }),
) {
  static taps = 0;

  onAdd(): void {
    this.txt.text = `${storage.get('taps') ?? 0}`;
    this.btn_more.on('click', this, this.more);
  }

  private more(): void {
    CounterView.taps += 1;
    this.txt.text = `${CounterView.taps}`;
    storage.set('taps', this.txt.text);
  }
}

export function startGameOn(given: ReturnType<typeof platform>): void {
  startEngine(given);
  openStage(750, 1624);
  stage.addChild(create(CounterView));
}
