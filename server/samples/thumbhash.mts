// Encodes an opaque picture in the published thumbhash format.

type Channel = { constant: number; terms: number[]; scale: number };

/** `pixels` holds red, green and blue from 0 to 1, row by row; neither side may be longer than 100. */
export function thumbhash(width: number, height: number, pixels: [number, number, number][]): string {
  const long = Math.max(width, height);
  const columns = Math.max(1, Math.round((7 * width) / long));
  const rows = Math.max(1, Math.round((7 * height) / long));
  const encode = (value: (pixel: [number, number, number]) => number, nx: number, ny: number) =>
    cosineTerms(pixels.map(value), width, height, nx, ny);

  const light = encode(([r, g, b]) => (r + g + b) / 3, Math.max(3, columns), Math.max(3, rows));
  const yellow = encode(([r, g, b]) => (r + g) / 2 - b, 3, 3);
  const red = encode(([r, g]) => r - g, 3, 3);

  const isLandscape = width > height;
  const first =
    Math.round(63 * light.constant) |
    (Math.round(31.5 + 31.5 * yellow.constant) << 6) |
    (Math.round(31.5 + 31.5 * red.constant) << 12) |
    (Math.round(31 * light.scale) << 18);
  const second =
    (isLandscape ? rows : columns) |
    (Math.round(63 * yellow.scale) << 3) |
    (Math.round(63 * red.scale) << 9) |
    (Number(isLandscape) << 15);
  const bytes = [first & 255, (first >> 8) & 255, first >> 16, second & 255, second >> 8];
  const terms = [light, yellow, red].flatMap((channel) => channel.terms.map((term) => Math.round(15 * term)));
  for (let i = 0; i < terms.length; i += 2) bytes.push((terms[i] ?? 0) | ((terms[i + 1] ?? 0) << 4));
  return Buffer.from(bytes).toString("base64");
}

function cosineTerms(channel: number[], width: number, height: number, nx: number, ny: number): Channel {
  const terms: number[] = [];
  let constant = 0;
  for (let cy = 0; cy < ny; cy++) {
    for (let cx = 0; cx * ny < nx * (ny - cy); cx++) {
      let sum = 0;
      for (let y = 0; y < height; y++) {
        const fy = Math.cos((Math.PI / height) * cy * (y + 0.5));
        for (let x = 0; x < width; x++) {
          sum += (channel[x + y * width] ?? 0) * Math.cos((Math.PI / width) * cx * (x + 0.5)) * fy;
        }
      }
      if (cx || cy) terms.push(sum / (width * height));
      else constant = sum / (width * height);
    }
  }
  const scale = Math.max(...terms.map(Math.abs));
  return { constant, scale, terms: terms.map((term) => (scale ? 0.5 + (0.5 / scale) * term : 0)) };
}
