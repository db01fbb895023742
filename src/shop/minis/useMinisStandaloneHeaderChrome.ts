import { useMiniAppContext } from "./useMiniAppContext";

/**
 * Whether the mini around the page runs from a bundle of its own, with a header that isn't like the app's. The headers
 * of pages above it have a line below them, which tells where the app's own begins.
 */
export function useMinisStandaloneHeaderChrome() {
  const { encodedDevParams, mini } = useMiniAppContext();
  return Boolean(encodedDevParams || mini?.bundleUrl);
}
