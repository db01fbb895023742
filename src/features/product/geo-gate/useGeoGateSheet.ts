import type { DropFlowStep } from "@/features/product/drops/dropFlow";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";

interface Options {
  onPassChallenge: (step: DropFlowStep) => void;
  /** However the sheet is closed. */
  onResetFlow: () => void;
}

/** Gives what opens the sheet in which buyers prove that they are at the place of a drop. */
// TODO(product): no place can be proven yet.
export const useGeoGateSheet = ({ onResetFlow }: Options) => ({
  showGeoGateSheet: (_: { productDrop: ProductDropFragment }) => onResetFlow(),
});
