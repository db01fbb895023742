import { t } from "@/core/i18n/translator";
import { CanvasNotice } from "./CanvasNotice";

/** For a canvas without products. */
export const EmptyState = ({ query }: { query: string }) => (
  <CanvasNotice
    testID="empty-state"
    closeButtonTestID="empty-state-close-button"
    title={t("ProductCanvas.EmptyState.Title")}
    description={t("ProductCanvas.EmptyState.Message", { query })}
  />
);
