declare global {
  interface Window {
    /** Lets so many frames pass; only the last of them is drawn, and that only if somebody watches. */
    pass: (frames: number, isWatched?: boolean) => Promise<void>;
  }
}

/** Works in the page: time stands still there until `pass` moves it, one frame of the engine after another. */
export function holdTime(): void {
  let now = 0;
  let due: FrameRequestCallback[] = [];
  let coming = 0;
  const { fetch } = window;
  const rest = (ms: number): Promise<void> => new Promise(resolve => setTimeout(resolve, ms));
  performance.now = () => now;
  window.requestAnimationFrame = draw => due.push(draw);
  // A button is as large as its picture, and a busy machine takes its time to fetch and to decode one.
  window.fetch = async (file, ...more) => {
    if (!/\.(png|jpg)/.test(String(file))) return fetch(file, ...more);
    coming += 1;
    let isThere = false;
    try {
      const response = await fetch(file, ...more);
      isThere = response.ok;
      return response;
    } finally {
      if (!isThere) coming -= 1;
    }
  };
  // The game gives a picture's address back when it has been decoded.
  const { revokeObjectURL } = URL;
  URL.revokeObjectURL = address => {
    revokeObjectURL(address);
    void rest(0).then(() => (coming -= 1));
  };
  // Without a graphics card drawing takes most of the time, and only the last of these frames is looked at.
  let isSeen = true;
  const { clear, drawElements } = WebGL2RenderingContext.prototype;
  Object.assign(WebGL2RenderingContext.prototype, {
    clear(this: WebGL2RenderingContext, what: number) {
      if (isSeen) clear.call(this, what);
    },
    drawElements(this: WebGL2RenderingContext, ...shape: Parameters<typeof drawElements>) {
      if (isSeen) drawElements.apply(this, shape);
    },
  });
  window.pass = async (frames, isWatched = true) => {
    for (let i = 0; i < frames; i++) {
      now += 34;
      isSeen = isWatched && i + 1 >= frames;
      const draws = due;
      due = [];
      for (const draw of draws) draw(now);
      while (coming > 0) await rest(5);
    }
  };
}
