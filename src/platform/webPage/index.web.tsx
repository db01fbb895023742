import { NETWORK_CONSTANTS } from "@/core/endpoints";
import type { StillPageProps } from "./index.tsx";

/** Browsers keep other sites' pages from the app, so the server gets them. */
const getPage = (url: string, signal?: AbortSignal) =>
  fetch(`${NETWORK_CONSTANTS.TOVO_SERVER.URI}/page?url=${encodeURIComponent(url)}`, { signal });

export const isPageThere = async (url: string, signal: AbortSignal) => (await getPage(url, signal)).ok;

export async function fetchPage(url: string) {
  const response = await getPage(url);
  if (!response.ok) throw new Error(`The page answered with ${response.status}`);
  return response.text();
}

/** A frame without rights runs no scripts. Its links are sent to new windows, which it opens only where they may lead on. */
export function StillPage({ html, url, onLoad, openLink }: StillPageProps) {
  const base = document.createElement("base");
  base.href = url;
  base.target = "_blank";
  const page = html.replace(/^\s*(?:<!doctype[^>]*>)?/i, (start) => start + base.outerHTML);
  const rights = openLink ? "allow-popups allow-popups-to-escape-sandbox" : "";
  return (
    <iframe title={url} sandbox={rights} srcDoc={page} onLoad={onLoad} style={{ flex: 1, border: "none" }} />
  );
}
