/** Pictures by their width and height; sounds and dolls are all alike. */
export type Blanks = Record<string, [width: number, height: number] | 'alike' | undefined>;

/** Works in the page, which answers itself when it asks for a blank file: a walk asks for hundreds of them. */
export function answerWithBlanks(): void {
  const { fetch } = window;
  const alike = new Map<string | undefined, Promise<ArrayBuffer>>();
  let blanks: Promise<Blanks> | undefined;

  // A GIF first says how large it is, and may then leave out everything but one dot.
  const picture = (width: number, height: number): Uint8Array<ArrayBuffer> => {
    const size = [width % 256, width >> 8, height % 256, height >> 8];
    const colours = [0x80, 0, 0, 0, 0, 0, 0, 0, 0];
    const dot = [0x2c, 0, 0, 0, 0, 1, 0, 1, 0, 0, 2, 2, 0x44, 1, 0, 0x3b];
    return Uint8Array.of(...new TextEncoder().encode('GIF89a'), ...size, ...colours, ...dot);
  };

  window.fetch = async (file, ...more) => {
    const path = new URL(String(file), location.href).pathname.slice(1);
    if (!/^(pack|res)\//.test(path)) return fetch(file, ...more);
    blanks ??= fetch('/blanks.json').then(response => response.json());
    const blank = (await blanks)[path];
    if (!blank) return fetch(file, ...more);
    if (blank !== 'alike') return new Response(picture(...blank));
    const kind = path.split('.').pop();
    const found = alike.get(kind) ?? fetch(file).then(response => response.arrayBuffer());
    alike.set(kind, found);
    return new Response(await found);
  };

  // The browser keeps the files that have an address; so short a one can stand in its address itself.
  const addresses = new WeakMap<object, string>();
  const { createObjectURL } = URL;
  URL.createObjectURL = file => addresses.get(file) ?? createObjectURL(file);
  window.Blob = class extends Blob {
    constructor(parts: BlobPart[] = [], options?: BlobPropertyBag) {
      const [file] = parts;
      const isBlank = file instanceof ArrayBuffer && file.byteLength < 50;
      super(isBlank ? [] : parts, options);
      if (isBlank) addresses.set(this, `data:;base64,${btoa(String.fromCharCode(...new Uint8Array(file)))}`);
    }
  };
}
