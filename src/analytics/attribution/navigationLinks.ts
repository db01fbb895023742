interface NavigationLinks {
  /** Looks a path up in the route table. */
  findMatches: (fullPath: string) => { matches: readonly string[] } | null;
  /** Calls back with what the server finds out about each launch. Gives back the function that ends it. */
  onSessionLaunch: (listener: (launch: { deepLinkPath?: string | null } | null) => void) => () => void;
}

/** What navigation knows of links. It lies above, and the app hands its functions down here. */
export const navigationLinks: NavigationLinks = {
  findMatches: () => null,
  onSessionLaunch: () => () => undefined,
};
