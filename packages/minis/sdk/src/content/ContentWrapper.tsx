import type { ReactNode } from "react";
import { ContentMonitor } from "./ContentMonitor";
import type { Content } from "./mapContent";
import { useContent } from "./useContent";

interface Props {
  publicId?: string;
  /** The mini's own id for it. */
  externalId?: string;
  /** Gets no content while it loads, and if there is none. */
  children: (shown: {
    content?: Content;
    loading: boolean;
    /** Only where the content didn't load: it can be there all the same. */
    onTryAgain?: () => void;
  }) => ReactNode;
}

/** Loads what somebody has made in a mini, and watches over it. */
export function ContentWrapper({ publicId, externalId, children }: Props) {
  const { content, loading, hasFailed, refetch } = useContent({ identifiers: [{ publicId, externalId }] });
  const [item] = content;
  // Another failure shows as the first one did.
  const onTryAgain = () => void refetch().catch(() => undefined);
  if (loading || !item) return children({ loading, onTryAgain: hasFailed ? onTryAgain : undefined });
  return <ContentMonitor publicId={item.publicId}>{children({ content: item, loading })}</ContentMonitor>;
}
