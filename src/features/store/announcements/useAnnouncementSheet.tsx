import { useMemo } from "react";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { AnnouncementSheet, type AnnouncementSheetContents } from "./AnnouncementSheet";

export function useAnnouncementSheet() {
  const showSheet = useSheet();
  return useMemo(
    () => ({
      show: (contents: AnnouncementSheetContents) =>
        showSheet((dismiss) => <AnnouncementSheet {...contents} dismissSheet={() => dismiss()} />, {
          header: {},
        }),
    }),
    [showSheet],
  );
}
