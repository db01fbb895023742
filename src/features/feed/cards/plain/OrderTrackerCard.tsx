import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Icon } from "@/shared/components/icons/Icon";
import { ListRow } from "@/shared/components/lists/ListRow";

/** The way to the user's orders. */
export function OrderTrackerCard() {
  const { navigate } = useTovoNavigation();
  return (
    <ListRow
      hideGutters
      iconName="shipment"
      text={t("FeedCards.OrderTracker.Title")}
      textVariant="bodyTitleSmall"
      subtext={t("FeedCards.OrderTracker.Subtitle")}
      rightElement={<Icon name="right-chevron" size="m" color="text-tertiary" />}
      onPress={() => navigate("Orders")}
    />
  );
}
