import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { SectionHeaderText } from "@/shared/components/section-header/SectionHeaderText";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** Leads to all orders once it is known that there are some. */
export function OrderHistoryTitle({ navigatable }: { navigatable: boolean }) {
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const title = (
    <SectionHeaderText
      title={t("OrderHistory.Title")}
      titleVariant="sectionTitle"
      showArrow={navigatable}
      headerMaxLines={1}
      subHeaderMaxLines={1}
    />
  );
  if (!navigatable) return title;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t("OrderHistory.Title")}
      onPress={() => {
        reportEvent({
          type: "order_entity_interaction",
          entityId: "-1",
          entityType: OrderEntityType.Order,
          interactionType: InteractionType.OrderHistorySectionTitleTapped,
          yPos: -1,
        });
        navigation.navigate("OrderHistory");
      }}
    >
      {title}
    </Touchable>
  );
}
