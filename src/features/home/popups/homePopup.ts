import type { ReactNode } from "react";
import type { SheetOptions } from "@/shared/components/sheets/useSheet";

/** What a feature asks the home screen to show over itself. One popup at a time gets its turn. */
export interface HomePopup {
  id: string;
  /** One that is loading holds back those after it. */
  status: "active" | "loading" | "inactive";
  type: "sheet" | "alert" | "systemPrompt";
  render?: (popup: { onDismiss: () => void }) => ReactNode;
  /** Runs after `render`'s `onDismiss`, not when the user closes the sheet otherwise. */
  dismiss?: () => void;
  showSheetOptions?: SheetOptions;
  /** Starts a system prompt. */
  onActivate?: () => void;
}
