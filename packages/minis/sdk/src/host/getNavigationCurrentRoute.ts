interface Navigation {
  getState(): { index: number; routes: readonly { name?: string }[] } | undefined;
}

/** The route in front, of the navigator itself and not of those inside it. */
export function getNavigationCurrentRoute(navigation?: Navigation | null): string {
  const state = navigation?.getState();
  return state?.routes[state.index]?.name || "unknown";
}
