import { useMemo } from "react";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { AutomaticDiscountSheet } from "./AutomaticDiscountSheet";
import type { AutomaticDiscount } from "./automaticDiscount";

export function useAutomaticDiscountSheet() {
  const showSheet = useSheet();
  return useMemo(
    () => ({
      show: (discount: AutomaticDiscount, onPress?: () => void) =>
        showSheet(
          (dismiss) => (
            <AutomaticDiscountSheet discount={discount} onPress={onPress} dismissSheet={() => dismiss()} />
          ),
          { header: {} },
        ),
    }),
    [showSheet],
  );
}
