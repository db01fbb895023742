import type { ReadonlySignal } from "@preact/signals-react";
import type { ReactNode } from "react";
import { NextPageError } from "@/shared/components/error-views/NextPageError";

interface Props {
  hasFailed: ReadonlySignal<boolean>;
  onRetry?: () => void;
  /** Shows that the next page loads. */
  children: ReactNode;
}

/** Below the last row. Without it a page that failed would seem to load for ever, or not to exist. */
export function NextPageFooter({ hasFailed, onRetry, children }: Props) {
  return hasFailed.value ? <NextPageError refetch={onRetry} /> : children;
}
