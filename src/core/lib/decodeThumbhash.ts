export interface Pixels {
  readonly width: number;
  readonly height: number;
  /** Red, green, blue and alpha of each pixel, row by row, from 0 to 255. */
  readonly rgba: Uint8ClampedArray;
}

/** Luminance, yellow to blue, red to green, and alpha: what a thumbhash stores instead of colours. */
type Channels = [number, number, number, number];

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
function write(
  rgba: Uint8ClampedArray,
  offset: number,
  luminance: number,
  yellow: number,
  red: number,
  alpha: number,
) {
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
  write(pixel, 0, ...readHeader(bytesOf(thumbhash)).average);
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
  /** Adds up the waves that a channel is made of: `nx` frequencies across, `ny` down. */
  const drawChannel = (nx: number, ny: number, scale: number, average: number) => {
    // Along one row, waves of the same frequency make one.
    const rowWaves = Array.from({ length: nx }, () => new Float64Array(height));
    for (let y = 0; y < ny; y++) {
      for (let x = y ? 0 : 1; x * ny < nx * (ny - y); x++) {
        add(rowWaves[x], 0, cosines(height, y), (nextNibble() / 7.5 - 1) * scale * 2);
      }
    }
    const values = new Float64Array(width * height).fill(average);
    for (let x = 0; x < nx; x++) {
      for (let y = 0; y < height; y++) add(values, y * width, cosines(width, x), rowWaves[x]?.[y]);
    }
    return values;
  };
  const luminance = drawChannel(Math.max(3, columns), Math.max(3, rows), scales[0], average[0]);
  const yellow = drawChannel(3, 3, scales[1], average[1]);
  const red = drawChannel(3, 3, scales[2], average[2]);
  const alpha = hasAlpha ? drawChannel(5, 5, scales[3], average[3]) : undefined;

  const rgba = new Uint8ClampedArray(width * height * 4);
  luminance.forEach((value, i) => {
    write(rgba, i * 4, value, yellow[i] ?? 0, red[i] ?? 0, alpha?.[i] ?? 1);
  });
  return { width, height, rgba };
}

/** Adds a wave of this strength to the values from `start` on. */
function add(values: Float64Array | undefined, start: number, wave: Float64Array, strength = 0) {
  if (!values) return;
  for (let i = 0; i < wave.length; i++)
    values[start + i] = (values[start + i] ?? 0) + strength * (wave[i] ?? 0);
}

const waves = new Map<number, Float64Array>();

/** The height of a wave at every pixel of a side. */
function cosines(length: number, frequency: number) {
  const key = length * 8 + frequency;
  const wave =
    waves.get(key) ??
    Float64Array.from({ length }, (_, pixel) => Math.cos((Math.PI / length) * (pixel + 0.5) * frequency));
  waves.set(key, wave);
  return wave;
}
