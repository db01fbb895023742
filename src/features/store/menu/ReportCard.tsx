import { t } from "@/core/i18n/translator";
import { useReportReasonsSheet } from "@/features/store/overflow/useReportReasonsSheet";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";

export function ReportCard(store: Parameters<typeof useReportReasonsSheet>[0]) {
  const { showSheet } = useReportReasonsSheet(store);
  return (
    <DynamicStoreMenuCard>
      <StoreMenuRow
        text={t("DynamicStore.Report.Title")}
        subdued={false}
        textVariant="bodyLargeBold"
        iconName="exclamation-circle"
        onPress={showSheet}
      />
    </DynamicStoreMenuCard>
  );
}
