import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import { Debug } from '#game/tool/Debug';

/** Says on the console that the chapter player opens. */
export class HallController extends AbstractLayer {
  override onAdd(): void {
    Debug.log('HallController___onAdd___');
  }
}
