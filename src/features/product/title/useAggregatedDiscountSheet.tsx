import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useSheet } from "@/shared/components/sheets/useSheet";
import {
  AggregatedDiscountBottomSheet,
  type AggregatedDiscountDetails,
} from "./AggregatedDiscountBottomSheet";

interface ShownDiscount extends AggregatedDiscountDetails {
  discountId?: string;
  title: string;
}

/** Gives the function that tells how a discount is used. */
export function useAggregatedDiscountSheet() {
  const showSheet = useSheet();
  const { reportEvent } = useQuillet();
  return ({ discountId, title, ...details }: ShownDiscount) => {
    showSheet(() => <AggregatedDiscountBottomSheet {...details} />, { header: { title, titleNumLines: 2 } });
    reportEvent({
      type: "entity_interaction",
      entityId: discountId ?? "",
      entityType: "",
      interactionType: InteractionType.CorvaneDiscountPressed,
    });
  };
}
