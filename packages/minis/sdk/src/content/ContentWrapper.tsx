import type { ReactNode } from "react";
import { ContentMonitor } from "./ContentMonitor";
import type { Content } from "./mapContent";
import { useContent } from "./useContent";

interface Props {
  publicId?: string;
  /** The mini's own id for it. */
  externalId?: string;
  /** Gets no content while it loads, and if there is none. If it didn't load, `retry` asks anew. */
  children: (shown: { content?: Content; loading: boolean; retry?: () => void }) => ReactNode;
}

/** Loads what somebody has made in a mini, and watches over it. */
export function ContentWrapper({ publicId, externalId, children }: Props) {
  const { content, loading, retry } = useContent({ identifiers: [{ publicId, externalId }] });
  const [item] = content;
  if (loading || !item) return children({ loading, retry });
  return <ContentMonitor publicId={item.publicId}>{children({ content: item, loading })}</ContentMonitor>;
}
