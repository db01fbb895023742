import { useCallback } from "react";
import { type ListSheetRow, ListSheetRows } from "./ListSheetRows";
import type { SheetHeaderProps } from "./SheetHeader";
import { useSheet } from "./useSheet";

interface ListSheetOptions {
  header?: SheetHeaderProps;
  onDismiss?: () => void;
  /** Default true. */
  showCloseButton?: boolean;
}

/** Gives the function that opens a sheet of actions. A press on one closes the sheet and runs it. */
export function useListSheet() {
  const showSheet = useSheet();
  return useCallback(
    (rows: readonly ListSheetRow[], options?: ListSheetOptions): void => {
      showSheet(
        (dismissModal) => (
          <ListSheetRows
            rows={rows.map((row) => ({
              ...row,
              onPress: () => {
                if (dismissModal()) row.onPress();
              },
            }))}
          />
        ),
        options,
      );
    },
    [showSheet],
  );
}
