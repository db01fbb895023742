import { Box, type SpacingToken } from "@app/minis-sdk";
import { type ReactNode, useEffect, useRef } from "react";
import { useTovoActions } from "../bridge/useTovoActions";
import { useMinisParams } from "../hooks/MinisParamsProvider";
import type { ExtensionTarget } from "../targets";

/** Above a block, by where it stands. The other places have their own space. */
const spacing: { readonly [target in ExtensionTarget]?: SpacingToken } = {
  "tovo.product.variants.render-before": "s",
  "tovo.product.policies.render-after": "s",
  "tovo.product.block.render": "s",
  "tovo.store.block.render": "s",
  "tovo.order-management.visit-reze.render-after": "xs",
};

interface Props {
  children: ReactNode;
}

/** Around all that a block draws. */
export const ExtensionProviders = ({ children }: Props) => (
  <ExtensionRenderingReporter>
    <ExtensionSpacingProvider>{children}</ExtensionSpacingProvider>
  </ExtensionRenderingReporter>
);

/** Tells the app once that the block was drawn. Within a mini that fills the screen it is no block of a page. */
export function ExtensionRenderingReporter({ children }: Props) {
  const { reportEvent } = useTovoActions();
  const { extensionContext } = useMinisParams();
  // A mini that was opened from a block knows that block's place too. Only it is handed extra data.
  const isInPage = !!extensionContext?.extensionTarget && !("extraData" in extensionContext);
  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current || !isInPage) return;
    isReported.current = true;
    void reportEvent({ type: "impression" });
  }, [reportEvent, isInPage]);
  return children;
}

export function ExtensionSpacingProvider({ children }: Props) {
  const target = useMinisParams().extensionContext?.extensionTarget;
  return <Box marginTop={target && spacing[target]}>{children}</Box>;
}
