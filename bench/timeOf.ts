import { writeSync } from "node:fs";

/** The fastest of many runs, in nanoseconds, each with a fresh answer: known objects are not prepared again. */
export async function timeOf<Answer>(run: (parsed: Answer, text: string) => unknown, text: string) {
  const times: number[] = [];
  while (times.length < 41) {
    const parsed = JSON.parse(text);
    const start = process.hrtime.bigint();
    await run(parsed, text);
    times.push(Number(process.hrtime.bigint() - start));
  }
  return Math.min(...times);
}

export const print = (name: string, ratio: number) => writeSync(1, `${name}: ${ratio.toFixed(2)}\n`);
