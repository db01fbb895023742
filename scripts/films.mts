// Records the sample films anew, after a change to them or for a new one:
//   node scripts/run.mjs films
import { writeFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { chromiumPath } from "../e2e/chromium.mts";
import type { ObjectName } from "../server/samples/objects.mts";
import { objectFile } from "../server/samples/pictures.mts";

interface Film {
  hue: number;
  objects: ObjectName[];
  isWide?: boolean;
  /** In hertz, one after the other, over and over. */
  tune?: number[];
}

const films: Record<string, Film> = {
  "film-care": {
    hue: 344,
    objects: ["lotion", "soap", "lipstick", "nailPolish"],
    tune: [523.3, 659.3, 784, 659.3, 587.3, 698.5, 880, 698.5],
  },
  "film-evening": {
    hue: 284,
    objects: ["dress", "heel", "clutch", "gem"],
    tune: [440, 523.3, 659.3, 523.3, 392, 493.9, 587.3, 493.9],
  },
  "film-home": { hue: 28, objects: ["vase", "candle", "chair", "lantern"] },
  "film-jewellery": { hue: 226, objects: ["ring", "watch", "crown", "beads"] },
  "film-outdoors": { hue: 150, objects: ["tent", "bike", "compass", "canoe"], isWide: true },
  "film-plants": { hue: 96, objects: ["plant", "tulip", "cactus", "sunflower"] },
};

const browser = await chromium.launch({ executablePath: chromiumPath() });
const page = await browser.newPage();
for (const [name, { objects, ...film }] of Object.entries(films)) {
  const pictures = objects.map((object) => `data:image/webp;base64,${objectFile(object).toString("base64")}`);
  const file = Buffer.from(await page.evaluate(record, { ...film, pictures }), "base64");
  writeFileSync(new URL(`../server/samples/files/${name}.mp4`, import.meta.url), file);
  console.log(`${name}: ${Math.round(file.length / 1000)} kB`);
}
await browser.close();

/** Runs in the page, and takes as long as the film. */
async function record({ hue, pictures, isWide, tune }: Omit<Film, "objects"> & { pictures: string[] }) {
  const SECONDS = 8;
  const [width, height] = isWide ? [640, 360] : [360, 640];
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  const images = await Promise.all(
    pictures.map(async (src) => {
      const image = Object.assign(new Image(), { src });
      await image.decode();
      return image;
    }),
  );
  const each = SECONDS / images.length;

  function drawObject(index: number, share: number) {
    const image = images[index % images.length] as HTMLImageElement;
    // It comes in from below, stays a while and goes on upwards.
    const coming = Math.max(0, 1 - share * 5) ** 3;
    const leaving = Math.max(0, share * 5 - 4) ** 3;
    const side = Math.min(width, height) * (0.62 + 0.08 * share);
    const y = height * (0.46 + coming - leaving);
    context.save();
    context.translate(width / 2, y);
    context.fillStyle = `hsl(${hue} 40% 20% / 0.18)`;
    context.beginPath();
    context.ellipse(0, side * 0.56, side * 0.4, side * 0.05, 0, 0, 2 * Math.PI);
    context.fill();
    context.rotate(Math.sin(share * Math.PI * 2) * 0.06);
    context.drawImage(image, -side / 2, -side / 2, side, side);
    context.restore();
  }

  function draw(time: number) {
    const turned = hue + 24 * Math.sin((time / SECONDS) * 2 * Math.PI);
    const ground = context.createLinearGradient(0, 0, width * 0.4, height);
    ground.addColorStop(0, `hsl(${turned} 56% 86%)`);
    ground.addColorStop(1, `hsl(${turned + 26} 46% 62%)`);
    context.fillStyle = ground;
    context.fillRect(0, 0, width, height);
    context.fillStyle = "rgb(255 255 255 / 0.2)";
    for (let ring = 1; ring <= 3; ring++) {
      context.beginPath();
      const radius = Math.min(width, height) * (0.2 * ring + 0.02 * Math.sin(time * 1.6 + ring));
      context.arc(width / 2, height * 0.46, radius, 0, 2 * Math.PI);
      context.fill();
    }
    drawObject(Math.floor(time / each), (time % each) / each);
  }

  const stream = canvas.captureStream(25);
  const audio = new AudioContext();
  if (tune) {
    await audio.resume();
    const output = audio.createMediaStreamDestination();
    for (const [beat, pitch] of [...tune, ...tune, ...tune, ...tune].entries()) {
      const [note, loudness] = [audio.createOscillator(), audio.createGain()];
      const start = audio.currentTime + (beat * SECONDS) / 32;
      note.type = "triangle";
      note.frequency.value = pitch;
      loudness.gain.setValueAtTime(0, start);
      loudness.gain.linearRampToValueAtTime(0.25, start + 0.01);
      loudness.gain.exponentialRampToValueAtTime(0.001, start + 0.6);
      note.connect(loudness).connect(output);
      note.start(start);
      note.stop(start + 0.6);
    }
    for (const track of output.stream.getAudioTracks()) stream.addTrack(track);
  }

  const recorder = new MediaRecorder(stream, {
    mimeType: `video/mp4;codecs=avc1.42E01E${tune ? ",opus" : ""}`,
    videoBitsPerSecond: 280_000,
    audioBitsPerSecond: 32_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  draw(0);
  recorder.start();
  const start = performance.now();
  await new Promise<void>((resolve) => {
    const next = () => {
      const time = (performance.now() - start) / 1000;
      if (time >= SECONDS) return resolve();
      draw(time);
      requestAnimationFrame(next);
    };
    next();
  });
  recorder.stop();
  await stopped;
  await audio.close();
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  return btoa(bytes.reduce((text, byte) => text + String.fromCharCode(byte), ""));
}
