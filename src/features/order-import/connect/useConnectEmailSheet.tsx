import { useCallback } from "react";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { ConnectEmailSheet } from "./ConnectEmailSheet";

export function useConnectEmailSheet() {
  const showSheet = useSheet();
  return useCallback(() => {
    showSheet((dismiss) => <ConnectEmailSheet dismiss={() => dismiss()} />, {
      header: {},
      onlyShowCloseIcon: true,
    });
  }, [showSheet]);
}
