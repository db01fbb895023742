import type { ReadonlySignal } from "@preact/signals-react";
import type { ReactNode } from "react";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";

interface Props {
  hasFailed: ReadonlySignal<boolean>;
  loadingMore?: ReadonlySignal<boolean>;
  onRetry?: () => void;
  /** Shows that the next page loads. */
  children: ReactNode;
}

/** Below the last section. Without it a page that failed would look like the end of the feed. */
export function NextPageFooter({ hasFailed, loadingMore, onRetry, children }: Props) {
  if (!hasFailed.value || loadingMore?.value) return children;
  return <QueryErrorView refetch={onRetry} />;
}
