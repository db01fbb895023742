import type { PageType } from "@/core/currentPage/pageType";

const nothing = async () => {};

/** Puts off the look for an order's buyer token in the clipboard until the user is inside the app. */
// TODO(onboarding): nothing is ever put off.
export const useDeferredOSPToken = (_: { pageType: PageType }) => ({
  deferOSPToken: nothing as (interactionValue: string) => Promise<void>,
  readDeferredOSPToken: nothing,
});
