// Sample pictures: small objects set on soft gradients, so that they pass for product photos and logos.
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { hexOf, mix, type Rgb, rgbFromHex, rgbOf } from "./colors.mts";
import { type ObjectName, objects } from "./objects.mts";
import { between } from "./seeded.mts";
import { thumbhash } from "./thumbhash.mts";

/** An `Image` of the schema; its address gets this server's origin when it is sent. */
export type Picture = {
  url: string;
  altText: string;
  sensitive: boolean;
  width: number;
  height: number;
  readonly thumbhash: string;
  /** As `#rrggbb`. */
  readonly dominantColor: string;
};

/**
 * `tile`, `banner`, `poster` and those that fill a phone's screen, `backdrop` and `stage`, are dark enough for white
 * text. A `wordmark` is white, `lettering` dark.
 */
export type Scene =
  | "centred"
  | "close"
  | "pair"
  | "logo"
  | "cover"
  | "wordmark"
  | "lettering"
  | "tile"
  | "banner"
  | "poster"
  | "backdrop"
  | "stage";
type Drawing = {
  scene: Scene;
  objects: ObjectName[];
  hue: number;
  width: number;
  height: number;
  text: string;
};
/** An object's middle and size as shares of the picture's width. */
type Placed = { name: ObjectName; x: number; y: number; size: number; turn: number; opacity: number };

const SIZES: Record<Scene, [number, number]> = {
  centred: [1080, 1080],
  close: [1080, 1080],
  pair: [1080, 1080],
  logo: [512, 512],
  cover: [1600, 900],
  wordmark: [1200, 300],
  lettering: [1200, 300],
  tile: [600, 400],
  banner: [1600, 760],
  poster: [1600, 1400],
  backdrop: [1080, 2340],
  stage: [1080, 2340],
};

const drawings = new Map<string, Drawing>();

/** Draws a picture under `/cdn/<name>`; anyone may add their own, such as the cover of an event. */
export function picture(
  name: string,
  scene: Scene,
  hue: number,
  shown: ObjectName[],
  altText: string,
): Picture {
  const [width, height] = SIZES[scene];
  const drawing = { scene, objects: shown, hue, width, height, text: altText };
  drawings.set(name, drawing);
  let preview: string | undefined;
  return {
    url: `/cdn/${name}`,
    altText,
    sensitive: false,
    width,
    height,
    get thumbhash() {
      preview ??= previewOf(drawing);
      return preview;
    },
    get dominantColor() {
      return hexOf(background(drawing)[1]);
    },
  };
}

/** The picture as SVG, or nothing under a name that nobody drew. */
export function drawPicture(name: string, wantedWidth: number): string | undefined {
  const drawing = drawings.get(name);
  if (!drawing) return undefined;
  const { width, height, scene, text } = drawing;
  const size = `width="${wantedWidth}" height="${Math.round((wantedWidth * height) / width)}"`;
  const open = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">`;
  if (scene === "wordmark" || scene === "lettering") {
    const look =
      scene === "wordmark"
        ? // It lies on covers, many of them light, and on the things that they show.
          `x="50%" text-anchor="middle" fill="#fff" style="filter: drop-shadow(0 0 6px #0008) drop-shadow(0 0 16px #0008)"`
        : `x="0" fill="${hexOf(background(drawing)[0])}"`;
    return `${open}<text ${look} y="50%" dy=".36em" font-family="Georgia, serif" font-size="150" textLength="${Math.min(1120, text.length * 78)}" lengthAdjust="spacingAndGlyphs">${escapeXml(text)}</text></svg>`;
  }
  const [top, bottom] = background(drawing);
  const shadow = hexOf(mix(bottom, [0.1, 0.08, 0.12], 0.7));
  return `${open}
<defs>
<linearGradient id="ground" x1="0" y1="0" x2=".35" y2="1"><stop stop-color="${hexOf(top)}"/><stop offset="1" stop-color="${hexOf(bottom)}"/></linearGradient>
<radialGradient id="light"><stop stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
<radialGradient id="shadow"><stop stop-color="${shadow}" stop-opacity=".42"/><stop offset=".55" stop-color="${shadow}" stop-opacity=".16"/><stop offset="1" stop-color="${shadow}" stop-opacity="0"/></radialGradient>
</defs>
<rect width="100%" height="100%" fill="url(#ground)"/>
<ellipse cx="${width * 0.46}" cy="${height * 0.4}" rx="${width * 0.55}" ry="${height * 0.5}" fill="url(#light)"/>
${placed(drawing)
  .map((object) => drawObject(object, width, scene !== "logo"))
  .join("\n")}
</svg>`;
}

/** The first object alone, for those who cannot show an SVG. */
export function rasterPicture(name: string): Buffer | undefined {
  const shown = drawings.get(name)?.objects[0];
  return shown && objectFile(shown);
}

function drawObject({ name, x, y, size, turn, opacity }: Placed, width: number, hasShadow: boolean) {
  const [cx, cy, side] = [x * width, y * width, size * width];
  const shadow = `<ellipse cx="${cx}" cy="${cy + side * 0.49}" rx="${side * 0.46}" ry="${side * 0.08}" fill="url(#shadow)"/>`;
  const href = `data:image/webp;base64,${objectFile(name).toString("base64")}`;
  return `<g opacity="${opacity}">${hasShadow ? shadow : ""}<image x="${cx - side / 2}" y="${cy - side / 2}" width="${side}" height="${side}" transform="rotate(${turn} ${cx} ${cy})" href="${href}"/></g>`;
}

function background({ scene, hue, objects: shown }: Drawing): [Rgb, Rgb] {
  if (scene === "logo") return [rgbOf(hue, 0.5, 0.9), rgbOf((hue + 24) % 360, 0.55, 0.76)];
  if (scene === "cover") return [rgbOf(hue, 0.6, 0.9), rgbOf((hue + 340) % 360, 0.5, 0.74)];
  if (scene === "wordmark" || scene === "lettering") return [rgbOf(hue, 0.4, 0.5), rgbOf(hue, 0.4, 0.5)];
  if (scene === "tile" || scene === "banner" || scene === "poster") {
    return [rgbOf(hue, 0.42, 0.5), rgbOf((hue + 330) % 360, 0.46, 0.36)];
  }
  if (scene === "backdrop" || scene === "stage") {
    return [rgbOf(hue, 0.6, 0.42), rgbOf((hue + 330) % 360, 0.66, 0.2)];
  }
  const tone = between(-14, 14, `${scene}${hue}${shown[0]}`);
  return [rgbOf((hue + tone + 360) % 360, 0.34, 0.95), rgbOf((hue + tone + 378) % 360, 0.3, 0.85)];
}

function placed({ scene, objects: shown, hue }: Drawing): Placed[] {
  const [first, second = first] = shown as [ObjectName, ObjectName?];
  const one = (name: ObjectName, x: number, y: number, size: number, turn = 0, opacity = 1): Placed => {
    return { name, x, y, size, turn, opacity };
  };
  switch (scene) {
    case "centred":
      return [one(first, 0.5, 0.5, 0.66)];
    case "close":
      return [one(first, 0.54, 0.54, 0.88, -10)];
    case "pair":
      return [one(second, 0.67, 0.44, 0.4, 8, 0.92), one(first, 0.38, 0.55, 0.5, -4)];
    case "logo":
      return [one(first, 0.5, 0.5, 0.62)];
    case "wordmark":
    case "lettering":
      return [];
    case "tile":
      return [one(first, 0.72, 0.36, 0.5, 8, 0.7)];
    case "banner":
      // Text fills the left and the top.
      return shown.slice(0, 3).map((name, i) => {
        const [x = 0, y = 0, size = 0] = [
          [0.87, 0.32, 0.2],
          [0.7, 0.37, 0.13],
          [0.56, 0.38, 0.1],
        ][i] as number[];
        return one(name, x, y, size, between(-12, 12, `${hue}${name}`));
      });
    case "poster":
      // Text fills the lower half.
      return [
        one(first, 0.5, 0.24, 0.24, -4),
        one(second, 0.24, 0.27, 0.18, -12),
        one(shown[2] ?? first, 0.77, 0.27, 0.18, 10),
      ];
    case "backdrop":
      // Text can stand anywhere.
      return [
        one(first, 0.74, 0.5, 0.62, 24, 0.3),
        one(second, 0.28, 1.2, 0.5, -18, 0.24),
        one(shown[2] ?? first, 0.7, 1.84, 0.56, 12, 0.3),
      ];
    case "stage":
      // Text fills the lower third.
      return [one(second, 0.72, 0.56, 0.26, 16, 0.55), one(first, 0.48, 0.86, 0.52, -8)];
    case "cover":
      // The titles of a screen lie over the lower left, so the objects keep to the right and the top.
      return shown.slice(0, 5).map((name, i) => {
        const seed = `${hue}${name}${i}`;
        const [x = 0, y = 0, size = 0] = [
          [0.73, 0.3, 0.27],
          [0.52, 0.2, 0.17],
          [0.93, 0.22, 0.17],
          [0.32, 0.15, 0.13],
          [0.9, 0.46, 0.14],
        ][i] as number[];
        return one(name, x, y, size, between(-14, 14, seed), i > 2 ? 0.85 : 1);
      });
  }
}

/** A thumbhash shows soft patches only, so patches in the objects' colours are enough. */
function previewOf(drawing: Drawing): string {
  const width = drawing.width >= drawing.height ? 32 : Math.round((32 * drawing.width) / drawing.height);
  const height = Math.round((width * drawing.height) / drawing.width);
  const [top, bottom] = background(drawing);
  const pixels: Rgb[] = [];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      let color = mix(top, bottom, (x * 0.25) / width + (y * 0.75) / height);
      for (const object of placed(drawing)) {
        const distance = Math.hypot((x + 0.5) / width - object.x, (y + 0.5) / width - object.y) / object.size;
        // A hard edge would ring in the few waves that a thumbhash has.
        const cover = 0.6 * Math.exp(-((distance / 0.38) ** 2)) * object.opacity;
        color = mix(color, rgbFromHex(objects[object.name][1]), cover);
      }
      pixels.push(color);
    }
  }
  return thumbhash(width, height, pixels);
}

const assets = join(
  dirname(createRequire(import.meta.url).resolve("@lobehub/fluent-emoji-3d/package.json")),
  "assets",
);
const files = new Map<string, Buffer>();

export const objectFile = (name: ObjectName): Buffer => pictureFile(objects[name][0]);

/** A picture of the package, by the name that its file has there. */
export function pictureFile(name: string): Buffer {
  const file = files.get(name) ?? readFileSync(join(assets, `${name}.webp`));
  files.set(name, file);
  return file;
}

const escapeXml = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);
