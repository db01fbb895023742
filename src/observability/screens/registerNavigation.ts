const startTimes = new Map<string, number>();

/** Marks the start of a navigation, so that the target screen is measured from here, not from its first render. */
export function registerNavigation(routeKey: string) {
  startTimes.set(routeKey, performance.now());
}

export const navigationStart = (routeKey: string | undefined) =>
  routeKey === undefined ? undefined : startTimes.get(routeKey);

export function forgetNavigation(routeKey: string | undefined) {
  if (routeKey !== undefined) startTimes.delete(routeKey);
}
