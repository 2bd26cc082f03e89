/**
 * Building blocks of the pictures: a seeded number generator, a picker, and helpers that return
 * SVG markup as strings. Larger y is lower, and the `top` of hills and road is a fraction of the
 * frame's height. Helpers that vary take the generator as an argument and advance it, which ties
 * the result to the order of calls.
 */
export interface Point {
  x: number;
  y: number;
}

export interface Frame {
  width: number;
  height: number;
}

/** Pseudo-random numbers from 0 to 1. They depend only on `text`, so a picture never changes. */
export function createRandom(text: string): () => number {
  let state = [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  return () => {
    // The product stays below 2 ** 53, so it is exact before `>>> 0` cuts it to 32 bits.
    state = (state * 1664525 + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

/**
 * Needs a list that isn't empty. With four items, 0.6 gives index 2.
 */
export function pick<Item>(items: readonly Item[], random: () => number): Item {
  return items[Math.floor(random() * items.length)]!;
}

/**
 * The fixed id allows one sky per picture.
 */
export function drawSky({ width, height }: Frame, [top, bottom]: readonly [string, string]): string {
  return `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/>
</linearGradient></defs><rect width="${width}" height="${height}" fill="url(#sky)"/>`;
}

/** A row of hills. `top` is the height where they begin, as a fraction of the picture. */
export function drawHills(
  { width, height }: Frame,
  color: string,
  top: number,
  random: () => number,
): string {
  const steps = 4;
  const rise = height * 0.16;
  const at = (index: number) => ({ x: (width * index) / steps, y: height * top - random() * rise });
  let previous = at(0);
  let path = `M0 ${height}V${previous.y}`;
  for (let index = 1; index <= steps; index++) {
    const next = at(index);
    // Both control points lie halfway across, level with their ends, so the segments join without
    // a kink.
    const middle = (previous.x + next.x) / 2;
    path += `C${middle} ${previous.y} ${middle} ${next.y} ${next.x} ${next.y}`;
    previous = next;
  }
  return `<path d="${path}V${height}Z" fill="${color}"/>`;
}

export function drawRoad({ width, height }: Frame, top: number): string {
  const y = height * top;
  const line = y + (height - y) * 0.72;
  return `<rect y="${y}" width="${width}" height="${height - y}" fill="#39414F"/>
<path d="M0 ${line}H${width}" stroke="#F5F7FA" stroke-opacity=".8" stroke-width="${height * 0.012}" stroke-dasharray="${width * 0.09} ${width * 0.06}"/>`;
}
