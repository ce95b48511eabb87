/**
 * The stage of an episode: nine layers, each with a place for full pages, above it four strips, above them a
 * place for what covers both. Level L of the comic scrolls in strip L, which lies in layer (L + 3) div 4.
 */
import { Box, component, create, layout, View } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { CommFinishView } from './cards/CommFinishView';
import { ShareView } from './cards/ShareView';
import { curtains } from './changeItemUI';

const LAYERS = 9;
const STRIPS = 4;

class LayerView extends View {
  readonly pages = this.addPlace();
  readonly strips = Array.from({ length: STRIPS }, () => this.addPlace());
  readonly top = this.addPlace();

  private addPlace(): Box {
    const place = this.addChild(new Box());
    Object.assign(place, { width: 750, height: LayerManager.FitScreenLong });
    return place;
  }
}

export class EpisodeContextViewUI extends layout(
  component('layers', View),
  component('shareview', ShareView),
  curtains,
  component('comfinitem', CommFinishView),
) {
  private layer: LayerView[] = [];

  init(): void {
    this.layer = Array.from({ length: LAYERS }, () => this.layers.addChild(create(LayerView)));
    this.maskbg.height = LayerManager.FitScreenLong;
  }

  /** Where a full page lies: below the strips of its layer. */
  pages(layer: number): Box {
    return this.layer[layer - 1].pages;
  }

  /** Above the strips of its layer. */
  top(layer: number): Box {
    return this.layer[layer - 1].top;
  }

  strip(level: number): Box {
    return this.layer[Math.floor((level - 1) / STRIPS)].strips[(level - 1) % STRIPS];
  }

  static readonly levels = LAYERS * STRIPS;
}
