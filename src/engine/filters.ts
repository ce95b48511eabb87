/** Looks for controls: another colour, or a shine around them. */
import { ColorMatrixFilter, defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

/** Red, green, blue and alpha of the result, each made of red, green, blue, alpha and a part of 255. */
type Row = readonly [number, number, number, number, number];
export type ColourMatrix = readonly [Row, Row, Row, Row];

export function colourFilter(matrix: ColourMatrix): Filter {
  const filter = new ColorMatrixFilter();
  const rows = matrix.map(([red, green, blue, alpha, more]) => [red, green, blue, alpha, more / 255]);
  filter.matrix = rows.flat() as ColorMatrixFilter['matrix'];
  return filter;
}

const SHINE = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform vec4 uInputClamp;
uniform vec3 uColour;
uniform float uReach;
void main() {
  vec4 own = texture(uTexture, vTextureCoord);
  float around = 0.0;
  for (int x = -2; x <= 2; x++) {
    for (int y = -2; y <= 2; y++) {
      vec2 place = vTextureCoord + vec2(x, y) * 0.5 * uReach * uInputSize.zw;
      around += texture(uTexture, clamp(place, uInputClamp.xy, uInputClamp.zw)).a / 25.0;
    }
  }
  float shine = around * (1.0 - own.a);
  finalColor = own + vec4(uColour * shine, shine);
}`;

/** `reach` is how many pixels the shine goes beyond the edge. The colour is red, green and blue, up to 1. */
export function glowFilter(colour: readonly [number, number, number], reach: number): Filter {
  return new Filter({
    glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment: SHINE, name: 'glow' }),
    resources: {
      glow: new UniformGroup({
        uColour: { value: new Float32Array(colour), type: 'vec3<f32>' },
        uReach: { value: reach, type: 'f32' },
      }),
    },
    padding: reach,
  });
}
