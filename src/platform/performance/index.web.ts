import type { MemoryStatistics, StartupTiming } from ".";

/** Browsers count from the start of the navigation. Called right after the app's bundle has run. */
export const startupTiming = (): StartupTiming => ({
  bundleStart: 0,
  bundleEnd: performance.now(),
  uiStart: 0,
});

export function observeLowPowerMode(_listener: (isOn: boolean) => void) {}

export const garbageCollector = (): string | undefined => undefined;

export const SCRIPT_RUNTIME = "Browser";

/** Not every browser tells. */
export function memoryStatistics(): MemoryStatistics | undefined {
  const { memory } = performance as { memory?: { totalJSHeapSize: number; usedJSHeapSize: number } };
  return memory && { heapSize: memory.totalJSHeapSize, allocatedBytes: memory.usedJSHeapSize };
}
