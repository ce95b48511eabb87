/** How the scene on screen moves: as a strip under the finger, or as full pages. */
export class HallConfig {
  static readonly slideLayerType = 'slideLayerType';
  static readonly staticLayerType = 'staticLayerType';

  static layerType: string = HallConfig.slideLayerType;

  /** From now on a strip follows the finger. */
  static slide(): void {
    HallConfig.layerType = HallConfig.slideLayerType;
  }

  /** From now on the page stands still, and swipes turn it. */
  static stand(): void {
    HallConfig.layerType = HallConfig.staticLayerType;
  }

  static get isSliding(): boolean {
    return HallConfig.layerType === HallConfig.slideLayerType;
  }

  static get isStatic(): boolean {
    return HallConfig.layerType === HallConfig.staticLayerType;
  }
}
