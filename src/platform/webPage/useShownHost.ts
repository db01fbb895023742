import { useState } from "react";
import { parseUrl } from "@/core/url";
import type { LivePageProps } from "./LivePage.tsx";

/**
 * Whose page can be seen, for the title above one that isn't ours. Empty while another site's is on its way: any page
 * can ask for that of a bank, and stay.
 */
export function useShownHost(url: string | null) {
  const [host, setHost] = useState(parseUrl(url).host);
  const onAddressChange: LivePageProps["onAddressChange"] = (address, isComing) => {
    const next = parseUrl(address).host;
    setHost((last) => (isComing && next !== last ? "" : next));
  };
  return { host, onAddressChange };
}
