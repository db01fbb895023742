import { useMiniAppContext } from "./useMiniAppContext";

/** Whether the mini around the page runs from a bundle of its own, and so has a header like one. */
export function useMinisStandaloneHeaderChrome() {
  const { encodedDevParams, mini } = useMiniAppContext();
  return Boolean(encodedDevParams || mini?.bundleUrl);
}
