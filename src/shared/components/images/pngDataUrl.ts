import type { Pixels } from "./decodeThumbhash";

const SIGNATURE = [137, 80, 78, 71, 13, 10, 26, 10];
const EIGHT_BIT_RGBA = [8, 6, 0, 0, 0];

/** A PNG without compression: for previews of a few hundred pixels, quickly made. */
export function pngDataUrl({ width, height, rgba }: Pixels) {
  const rows: number[] = [];
  for (let y = 0; y < height; y++) rows.push(0, ...rgba.subarray(y * width * 4, (y + 1) * width * 4));
  const png = [
    ...SIGNATURE,
    ...chunk("IHDR", [...uint32(width), ...uint32(height), ...EIGHT_BIT_RGBA]),
    ...chunk("IDAT", storedAsZlib(rows)),
    ...chunk("IEND", []),
  ];
  return `data:image/png;base64,${btoa(String.fromCharCode(...png))}`;
}

const uint32 = (value: number) => [value >>> 24, (value >> 16) & 255, (value >> 8) & 255, value & 255];

function chunk(type: string, data: number[]) {
  const content = [...Array.from(type, (letter) => letter.charCodeAt(0)), ...data];
  return [...uint32(data.length), ...content, ...uint32(crc32(content))];
}

/** One block that holds up to 64 KB as they are. */
function storedAsZlib(data: number[]) {
  const [low, high] = [data.length & 255, data.length >> 8];
  let a = 1;
  let b = 0;
  for (const byte of data) {
    a = (a + byte) % 65521;
    b = (b + a) % 65521;
  }
  return [0x78, 1, 1, low, high, low ^ 255, high ^ 255, ...data, ...uint32(((b << 16) | a) >>> 0)];
}

function crc32(bytes: number[]) {
  let crc = -1;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  return ~crc;
}
