import type { Pixels } from "@/core/lib/decodeThumbhash";

const SIGNATURE = [137, 80, 78, 71, 13, 10, 26, 10];
const EIGHT_BIT_RGBA = [8, 6, 0, 0, 0];

/** A PNG without compression: for previews of a few hundred pixels, quickly made. */
export function pngDataUrl({ width, height, rgba }: Pixels) {
  const length = width * 4;
  // Each row begins with a 0, for "as it is".
  const rows = new Uint8Array((length + 1) * height);
  for (let y = 0; y < height; y++) {
    rows.set(rgba.subarray(y * length, (y + 1) * length), y * (length + 1) + 1);
  }
  const png = [
    textOf(SIGNATURE),
    chunk("IHDR", [...uint32(width), ...uint32(height), ...EIGHT_BIT_RGBA]),
    chunk("IDAT", storedAsZlib(rows)),
    chunk("IEND", []),
  ];
  return `data:image/png;base64,${btoa(png.join(""))}`;
}

const uint32 = (value: number) => [value >>> 24, (value >> 16) & 255, (value >> 8) & 255, value & 255];

// Spreading thousands of bytes into a call takes several times as long.
const textOf = (bytes: ArrayLike<number>) => String.fromCharCode.apply(null, bytes as number[]);

function chunk(type: string, data: ArrayLike<number>) {
  const content = new Uint8Array(4 + data.length);
  for (let i = 0; i < 4; i++) content[i] = type.charCodeAt(i);
  content.set(data, 4);
  return textOf(uint32(data.length)) + textOf(content) + textOf(uint32(crc32(content)));
}

/** One block that holds up to 64 KB as they are. */
function storedAsZlib(data: Uint8Array) {
  const [low, high] = [data.length & 255, data.length >> 8];
  let a = 1;
  let b = 0;
  for (const byte of data) {
    a = (a + byte) % 65521;
    b = (b + a) % 65521;
  }
  const stored = new Uint8Array(data.length + 11);
  stored.set([0x78, 1, 1, low, high, low ^ 255, high ^ 255]);
  stored.set(data, 7);
  stored.set(uint32(((b << 16) | a) >>> 0), data.length + 7);
  return stored;
}

/** What each byte does to a checksum. */
const remainders = Int32Array.from({ length: 256 }, (_, byte) => {
  let crc = byte;
  for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  return crc;
});

function crc32(bytes: Uint8Array) {
  let crc = -1;
  for (const byte of bytes) crc = (crc >>> 8) ^ (remainders[(crc ^ byte) & 255] ?? 0);
  return ~crc;
}
