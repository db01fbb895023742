import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo } from "react";
import type { ProductionTargetProps } from "@/shop/minis/extensions/blocks";
import { blockOf } from "../catalogue";
import { ProductionExtensionInstance } from "./ProductionExtensionInstance";

/** The blocks of one place, in the server's order. Each answer brings them anew: they are drawn again where they differ. */
export const ProductionExtensionTarget = memo(function ProductionExtensionTarget({
  extensionInstances = [],
  extensionContext,
  ...place
}: ProductionTargetProps) {
  return extensionInstances
    .filter(({ target }) => target === extensionContext.extensionTarget)
    .map(({ mini, target, data }, position) => {
      // A newer app may have the mini.
      const getBlock = mini && blockOf(mini.handle, target);
      if (!getBlock) return null;
      return (
        <ProductionExtensionInstance
          // biome-ignore lint/suspicious/noArrayIndexKey: one mini can have several here.
          key={position}
          {...place}
          extensionContext={extensionContext}
          instance={{ mini, target, data }}
          targetComponent={getBlock()}
        />
      );
    });
}, isEqual);
