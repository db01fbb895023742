// Makes the chime for claimed cash anew, after a change to its notes:
//   node scripts/run.mjs rewardSound
import { writeFileSync } from "node:fs";

const RATE = 22_050;
const SECONDS = 0.9;
/** In hertz, and when each begins. */
const notes = [
  [1046.5, 0],
  [1318.5, 0.09],
  [1568, 0.18],
  [2093, 0.27],
] as const;

const samples = Int16Array.from({ length: RATE * SECONDS }, (_, index) => {
  const time = index / RATE;
  const sum = notes.reduce((total, [pitch, start]) => {
    const age = time - start;
    if (age < 0) return total;
    const loudness = Math.min(1, age / 0.004) * Math.exp(-age * 7);
    const phase = 2 * Math.PI * pitch * age;
    return total + loudness * (Math.sin(phase) + 0.3 * Math.sin(2.76 * phase));
  }, 0);
  const fadingOut = Math.min(1, (SECONDS - time) / 0.05);
  return Math.round(sum * fadingOut * 0.2 * 32_767);
});

const header = Buffer.alloc(44);
header.write("RIFF", 0);
header.writeUInt32LE(36 + samples.byteLength, 4);
header.write("WAVEfmt ", 8);
header.writeUInt32LE(16, 16);
header.writeUInt16LE(1, 20);
header.writeUInt16LE(1, 22);
header.writeUInt32LE(RATE, 24);
header.writeUInt32LE(RATE * 2, 28);
header.writeUInt16LE(2, 32);
header.writeUInt16LE(16, 34);
header.write("data", 36);
header.writeUInt32LE(samples.byteLength, 40);
const path = new URL("../src/assets/sounds/reward.wav", import.meta.url);
writeFileSync(path, Buffer.concat([header, Buffer.from(samples.buffer)]));
