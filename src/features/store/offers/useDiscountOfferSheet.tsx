import { useMemo } from "react";
import { useSheet } from "@/shared/components/sheets/useSheet";
import type { OfferConstraint } from "./constraintTexts";
import { DiscountOfferSheet } from "./DiscountOfferSheet";

export interface OfferedDiscount {
  description?: string | null;
  conditions?: readonly OfferConstraint[] | null;
}

/** Tells what a purchase earns, and on which conditions. */
export function useDiscountOfferSheet() {
  const showSheet = useSheet();
  return useMemo(
    () => ({
      show: ({ description, conditions }: OfferedDiscount) =>
        showSheet((dismiss) => (
          <DiscountOfferSheet
            message={description ?? ""}
            conditions={conditions ?? []}
            onClose={() => dismiss()}
          />
        )),
    }),
    [showSheet],
  );
}
