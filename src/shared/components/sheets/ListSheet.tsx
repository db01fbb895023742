import { type ReadonlySignal, useSignal } from "@preact/signals-react";
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { type ListSheetRow, ListSheetRows } from "./ListSheetRows";
import type { SheetHeaderProps } from "./SheetHeader";
import { useSheet } from "./useSheet";

interface ListSheetProps {
  listData: readonly ListSheetRow[];
  header: SheetHeaderProps;
  isVisible: boolean;
  /** The user closed the sheet. A row does not: its `onPress` has to. */
  closeSheet: () => void;
}

/** A sheet of actions that is open for as long as its owner says. `useListSheet` needs no state. */
export function ListSheet({ listData, header, isVisible, closeSheet }: ListSheetProps) {
  const showSheet = useSheet();
  const rows = useSignal(listData);
  useEffect(() => {
    rows.value = listData;
  }, [rows, listData]);

  const { send } = useActions(() => ({
    closeSheet,
    open: (onClosed: () => void) =>
      showSheet(() => <LiveRows rows={rows} />, { header, onCancel: onClosed, onDismiss: onClosed }),
  }));

  useEffect(() => {
    if (!isVisible) return;
    // Told once, and never of what the owner did: its `closeSheet` may toggle.
    let isOpen = true;
    const dismiss = send.open(() => {
      if (isOpen) send.closeSheet();
      isOpen = false;
    });
    return () => {
      isOpen = false;
      dismiss();
    };
  }, [isVisible, send]);
  return null;
}

const LiveRows = ({ rows }: { rows: ReadonlySignal<readonly ListSheetRow[]> }) => (
  <ListSheetRows rows={rows.value} />
);

export default ListSheet;
