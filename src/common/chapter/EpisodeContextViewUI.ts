/**
 * The stage of an episode: nine layers, each with a place for full pages, above it four strips, above them a
 * place for what covers both. Level L of the comic scrolls in strip L, which lies in layer (L + 3) div 4.
 */
import { Box, component, create, layout, View } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { CommFinishView } from '../cards/CommFinishView';
import { ShareView } from '../cards/ShareView';
import { curtains } from '../kit/changeItemUI';

const LAYERS = 9;
const STRIPS = 4;

/** Most of them stay empty, so their places are made when the first is asked for. */
class LayerView extends View {
  private places: Box[] = [];

  get pages(): Box {
    return this.place(0);
  }

  strip(number: number): Box {
    return this.place(1 + number);
  }

  get top(): Box {
    return this.place(1 + STRIPS);
  }

  private place(number: number): Box {
    const size = { width: 750, height: LayerManager.FitScreenLong };
    if (this.places.length === 0)
      this.places = Array.from({ length: 2 + STRIPS }, () => this.addChild(Object.assign(new Box(), size)));
    return this.places[number];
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
    return this.layer[Math.floor((level - 1) / STRIPS)].strip((level - 1) % STRIPS);
  }

  static readonly levels = LAYERS * STRIPS;
}
