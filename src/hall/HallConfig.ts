/** How the scene on screen moves: as a strip under the finger, or as full pages. */
export class HallConfig {
  static readonly slideLayerType = 'slideLayerType';
  static readonly staticLayerType = 'staticLayerType';

  static layerType: string = HallConfig.slideLayerType;

  /** A strip follows the finger. */
  static get isSliding(): boolean {
    return HallConfig.layerType === HallConfig.slideLayerType;
  }

  static get isStatic(): boolean {
    return HallConfig.layerType === HallConfig.staticLayerType;
  }
}
