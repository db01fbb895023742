import type { ReactNode } from "react";
import { InSheetContext } from "./sheetContext";

export const InSheetProvider = ({ children }: { children: ReactNode }) => (
  <InSheetContext value={true}>{children}</InSheetContext>
);
