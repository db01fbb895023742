import { addLowPowerModeListener, isLowPowerModeEnabledAsync } from "expo-battery";
import { Platform } from "react-native";

/** Moments of the start on the performance timeline; absent where the platform did not note them. */
export interface StartupTiming {
  bundleStart?: number;
  bundleEnd?: number;
  /** When the platform began to put up the app's view. */
  uiStart?: number;
}

interface ToolkitTiming {
  startTime?: number | null;
  initializeRuntimeStart?: number | null;
  executeJavaScriptBundleEntryPointStart?: number | null;
  endTime?: number | null;
}

/** Complete only after the app's bundle has run. */
export function startupTiming(): StartupTiming {
  const timing = (performance as { rnStartupTiming?: ToolkitTiming }).rnStartupTiming ?? {};
  const runtimeStart = timing.initializeRuntimeStart ?? undefined;
  return {
    bundleStart: timing.executeJavaScriptBundleEntryPointStart ?? undefined,
    bundleEnd: timing.endTime ?? undefined,
    uiStart: Platform.OS === "ios" ? (timing.startTime ?? runtimeStart) : runtimeStart,
  };
}

/** Tells the low-power mode as soon as it is known and after each change, for the app's lifetime. */
export function observeLowPowerMode(listener: (isOn: boolean) => void) {
  addLowPowerModeListener(({ lowPowerMode }) => listener(lowPowerMode));
  isLowPowerModeEnabledAsync().then(listener, () => {
    // A device without the mode is not saving power.
  });
}

interface Hermes {
  getRuntimeProperties?: () => Record<string, string>;
  getInstrumentedStats?: () => Record<string, unknown>;
}

const engine = () => (globalThis as { HermesInternal?: Hermes }).HermesInternal;

/** The name of the engine's garbage collector, where the engine tells it. */
export const garbageCollector = () => engine()?.getRuntimeProperties?.().GC;

/** What runs the app's code. */
export const SCRIPT_RUNTIME = "Hermes";

/** What the engine knows of its memory. Browsers tell only the first two. */
export interface MemoryStatistics {
  /** Bytes, like the next two. */
  heapSize: number;
  allocatedBytes: number;
  /** Since the start, also what was freed. */
  totalAllocatedBytes?: number;
  /** Milliseconds spent on collecting garbage, like the next one. */
  gcTime?: number;
  gcCPUTime?: number;
  numGCs?: number;
}

export function memoryStatistics(): MemoryStatistics | undefined {
  const stats = engine()?.getInstrumentedStats?.();
  if (!stats) return undefined;
  const number = (name: string) => Number(stats[name] ?? 0);
  return {
    heapSize: number("js_heapSize"),
    allocatedBytes: number("js_allocatedBytes"),
    totalAllocatedBytes: number("js_totalAllocatedBytes"),
    // The engine counts in seconds.
    gcTime: number("js_gcTime") * 1000,
    gcCPUTime: number("js_gcCPUTime") * 1000,
    numGCs: number("js_numGCs"),
  };
}
