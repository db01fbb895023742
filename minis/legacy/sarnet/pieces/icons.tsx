import { Box, minisFetch } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import { useEffect, useState } from "react";
import { parse, SvgXml } from "react-native-svg";

const PRELOADED = [
  "tovo-checkbox.svg",
  "tovo-checkbox-clicked.svg",
  "tovo-circle-filled.svg",
  "tovo-circle.svg",
  "tovo-continue-return.svg",
  "tovo-group-exchange.svg",
  "tovo-in-store.svg",
  "tovo-instant-exchange.svg",
  "tovo-standard-exchange.svg",
  "tovo-success-check.svg",
  "tovo-refund.svg",
  "tovo-variant-exchange.svg",
];

/** The drawings by their address. */
const icons = new Map<string, string>();

async function load(uri: string) {
  const response = await minisFetch(uri);
  if (!response.ok) throw new Error(`No icon at ${uri}: ${response.status}`);
  const xml = await response.text();
  // Throws for an error page, which would stand for the icon as long as the app runs.
  if (parse(xml)) icons.set(uri, xml);
}

/** Fetches the partner's usual icons before the page asks for them. */
export async function preloadSvgs() {
  try {
    for (const name of PRELOADED) {
      const uri = `${PARTNERS.sarnet}/${name}`;
      if (!icons.has(uri)) await load(uri);
    }
  } catch {
    // The others come when they are drawn.
  }
}

interface Props {
  uri?: string | null;
  width: number;
  height: number;
}

/** One of the partner's icons. Its room is kept while it loads. */
export function SvgUri({ uri, width, height }: Props) {
  const [, setLoaded] = useState<string>();
  useEffect(() => {
    if (!uri || icons.has(uri)) return;
    load(uri).then(
      () => setLoaded(uri),
      // Its place stays empty.
      () => undefined,
    );
  }, [uri]);
  const xml = uri && icons.get(uri);
  return xml ? <SvgXml {...{ xml, width, height }} /> : <Box {...{ width, height }} />;
}
