import { platform } from "@/platform/device";

/** Where a bundle's server tells that it is there. */
export const getMetroStatusUrl = (bundleUrl: string) => new URL("/status", bundleUrl).href;

/** Has the server make a bundle for this phone, as far as the address itself doesn't say otherwise. */
export function getCompleteBundleUrl(bundleUrl: string) {
  const url = new URL(bundleUrl);
  const usual = {
    minify: "false",
    modulesOnly: "false",
    runModule: "true",
    app: "app.tovo.TovoMinis",
    platform,
    dev: "true",
  };
  for (const [name, value] of Object.entries(usual)) {
    if (!url.searchParams.has(name)) url.searchParams.set(name, value);
  }
  return url.href;
}

/** With a server that a browser would ask, too. */
export const isBundleUrl = (value: unknown): value is string =>
  typeof value === "string" && /^https?:\/\/[^/]/i.test(value);
