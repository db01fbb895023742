export interface Pixels {
  readonly width: number;
  readonly height: number;
  /** Red, green, blue and alpha of each pixel, row by row, from 0 to 255. */
  readonly rgba: Uint8ClampedArray;
}

/** Luminance, yellow to blue, red to green, and alpha: what a thumbhash stores instead of colours. */
type Channels = [number, number, number, number];

const FREQUENCIES = 7;

const bytesOf = (thumbhash: string) => Uint8Array.from(atob(thumbhash), (char) => char.charCodeAt(0));

/** Reads the numbers that stand in front of a thumbhash. */
function readHeader(bytes: Uint8Array) {
  if (bytes.length < 5) throw new Error("A thumbhash has at least five bytes");
  const [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0] = bytes;
  const first = a | (b << 8) | (c << 16);
  const second = d | (e << 8);
  const hasAlpha = first >> 23 === 1;
  const isLandscape = second >> 15 === 1;
  const long = hasAlpha ? 5 : 7;
  const short = second & 7;
  if (short === 0) throw new Error("A thumbhash has two sides");
  return {
    hasAlpha,
    columns: isLandscape ? long : short,
    rows: isLandscape ? short : long,
    average: [
      (first & 63) / 63,
      ((first >> 6) & 63) / 31.5 - 1,
      ((first >> 12) & 63) / 31.5 - 1,
      hasAlpha ? (f & 15) / 15 : 1,
    ] satisfies Channels,
    // Colours are stored a little too weak: 1.25 gives them back their strength.
    scales: [
      ((first >> 18) & 31) / 31,
      (((second >> 3) & 63) / 63) * 1.25,
      (((second >> 9) & 63) / 63) * 1.25,
      (f >> 4) / 15,
    ] satisfies Channels,
  };
}

/** Writes a pixel. The array rounds, and keeps what it holds between 0 and 255. */
function write(rgba: Uint8ClampedArray, offset: number, [luminance, yellow, red, alpha]: Channels) {
  const b = luminance - (2 / 3) * yellow;
  const r = (3 * luminance - b + red) / 2;
  rgba[offset] = 255 * r;
  rgba[offset + 1] = 255 * (r - red);
  rgba[offset + 2] = 255 * b;
  rgba[offset + 3] = 255 * alpha;
}

/** The average colour, from 0 to 255. */
export function averageColorOf(thumbhash: string) {
  const pixel = new Uint8ClampedArray(4);
  write(pixel, 0, readHeader(bytesOf(thumbhash)).average);
  const [r = 0, g = 0, b = 0] = pixel;
  return { r, g, b };
}

/** Draws a thumbhash as published: at most 32 pixels wide and high. Throws at text that is none. */
export function decodeThumbhash(thumbhash: string): Pixels {
  const bytes = bytesOf(thumbhash);
  const { hasAlpha, columns, rows, average, scales } = readHeader(bytes);
  const ratio = columns / rows;
  const width = Math.round(ratio > 1 ? 32 : 32 * ratio);
  const height = Math.round(ratio > 1 ? 32 / ratio : 32);

  let position = (hasAlpha ? 6 : 5) * 2;
  const nextNibble = () => {
    const byte = bytes[position >> 1];
    if (byte === undefined) throw new Error("The thumbhash is cut off");
    return (byte >> (position++ % 2 ? 4 : 0)) & 15;
  };
  /** The waves that a channel is made of, each with its frequencies and strength. */
  const readWaves = (nx: number, ny: number, scale: number) => {
    const waves: { x: number; y: number; strength: number }[] = [];
    for (let y = 0; y < ny; y++) {
      for (let x = y ? 0 : 1; x * ny < nx * (ny - y); x++) {
        waves.push({ x, y, strength: (nextNibble() / 7.5 - 1) * scale * 2 });
      }
    }
    return waves;
  };
  const channels = [
    readWaves(Math.max(3, columns), Math.max(3, rows), scales[0]),
    readWaves(3, 3, scales[1]),
    readWaves(3, 3, scales[2]),
    hasAlpha ? readWaves(5, 5, scales[3]) : [],
  ];

  const rgba = new Uint8ClampedArray(width * height * 4);
  const across = cosines(width);
  const down = cosines(height);
  const values: Channels = [0, 0, 0, 0];
  for (let y = 0, offset = 0; y < height; y++) {
    // Along one row, waves of the same frequency make one.
    const strengths = channels.map((waves) => {
      const sums = new Float64Array(FREQUENCIES);
      for (const wave of waves) sums[wave.x] = (sums[wave.x] ?? 0) + wave.strength * (down[wave.y]?.[y] ?? 0);
      return sums;
    });
    for (let x = 0; x < width; x++, offset += 4) {
      for (let channel = 0; channel < 4; channel++) {
        let value = average[channel] ?? 0;
        for (let frequency = 0; frequency < FREQUENCIES; frequency++) {
          value += (strengths[channel]?.[frequency] ?? 0) * (across[frequency]?.[x] ?? 0);
        }
        values[channel] = value;
      }
      write(rgba, offset, values);
    }
  }
  return { width, height, rgba };
}

/** For each frequency of a wave, its height at every pixel of a side. */
const cosines = (length: number) =>
  Array.from({ length: FREQUENCIES }, (_, frequency) =>
    Array.from({ length }, (_, pixel) => Math.cos((Math.PI / length) * (pixel + 0.5) * frequency)),
  );
