import { keepFile } from "./outsideFiles.mts";
import type { Call } from "./routes.mts";
import { between } from "./samples/seeded.mts";

const RATE = 8000;
const CHARACTERS_A_SECOND = 15;
const SYLLABLES_A_SECOND = 4;
const HEADER = 44;

/** Somebody who hums a text instead of speaking it: each voice at its own pitch, and as long as the text takes. */
export function speak(text: string, voice: string, call: Call) {
  const duration = Math.max(1, text.length / CHARACTERS_A_SECOND);
  const content = hum(duration, between(110, 260, voice));
  const url = new URL(keepFile({ type: "audio/wav", content }, "wav"), call.url).href;
  return { url, content_type: "audio/wav", file_size: content.length, duration };
}

/** A WAV file with one channel of 16 bits. */
function hum(seconds: number, pitch: number) {
  const length = Math.round(seconds * RATE) * 2;
  const file = Buffer.alloc(HEADER + length);
  file.write("RIFF", 0);
  file.writeUInt32LE(HEADER - 8 + length, 4);
  file.write("WAVEfmt ", 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write("data", 36);
  file.writeUInt32LE(length, 40);
  for (let index = 0; index < length / 2; index++) {
    const time = index / RATE;
    const loudness = Math.sin(Math.PI * SYLLABLES_A_SECOND * time) ** 2;
    const tone = Math.sin(2 * Math.PI * pitch * time) + Math.sin(4 * Math.PI * pitch * time) / 3;
    file.writeInt16LE(Math.round(5000 * loudness * tone), HEADER + index * 2);
  }
  return file;
}
