import { useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { getGeoGateChallenge } from "@/features/product/drops/challenges";
import type { DropFlowStep } from "@/features/product/drops/dropFlow";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { DropGeoGate } from "./DropGeoGate";

interface Options {
  /** Asks the server anew; the page follows its answer. */
  refetchDrop: () => Promise<ProductDropFragment | undefined>;
  onPassChallenge: (step: DropFlowStep) => void;
  /** However the sheet is closed. */
  onResetFlow: () => void;
}

/** Gives what opens the sheet in which buyers prove that they are at the place of a drop. */
export function useGeoGateSheet({ refetchDrop, onPassChallenge, onResetFlow }: Options) {
  const showSheet = useSheet();
  const isOpen = useRef(false);
  const { send } = useActions(() => ({
    showGeoGateSheet({ productDrop }: { productDrop: ProductDropFragment }) {
      if (isOpen.current) return;
      const geoGate = getGeoGateChallenge(productDrop);
      if (!geoGate) return onResetFlow();
      isOpen.current = true;
      showSheet(
        (dismiss) => (
          <DropGeoGate
            displayCustomizations={productDrop.displayCustomizations}
            beaconsToMonitor={geoGate.beaconsToMonitor}
            refetchDrop={refetchDrop}
            onPassChallenge={onPassChallenge}
            onDismiss={() => dismiss()}
          />
        ),
        {
          header: {},
          onDismiss() {
            isOpen.current = false;
            onResetFlow();
          },
        },
      );
    },
  }));
  return { showGeoGateSheet: send.showGeoGateSheet };
}
