// The same seed gives the same choice in every run.

export function numberFrom(seed: string): number {
  let hash = 0x811c9dc5;
  for (let i = 0; i < seed.length; i++) hash = Math.imul(hash ^ seed.charCodeAt(i), 0x01000193);
  // Similar seeds would otherwise give neighbouring numbers.
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return (hash ^ (hash >>> 15)) >>> 0;
}

export function pick<T>(list: readonly T[], seed: string): T {
  return list[numberFrom(seed) % list.length] as T;
}

/** A whole number from `low` to `high`, both included. */
export function between(low: number, high: number, seed: string): number {
  return low + (numberFrom(seed) % (high - low + 1));
}
