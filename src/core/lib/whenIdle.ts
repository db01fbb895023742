/**
 * Calls back once nothing more urgent is left to do, such as drawing the screen that has just opened. Gives back
 * the function that cancels it.
 */
export function whenIdle(callback: () => void) {
  // Not every browser has it.
  if (typeof requestIdleCallback !== "function") {
    const timer = setTimeout(callback);
    return () => clearTimeout(timer);
  }
  // A busy app must not wait forever.
  const handle = requestIdleCallback(callback, { timeout: 1000 });
  return () => cancelIdleCallback(handle);
}
