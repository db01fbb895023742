import { t } from "@/core/i18n/translator";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";

interface Props {
  onPress: () => void;
  /** What was searched for. */
  query?: string;
}

/** For who searches the shop for what they have bought already. */
export const OrdersTrackingBanner = ({ onPress, query }: Props) => (
  <BannerPrompt
    testID="ORDERS_TRACKING_BANNER"
    variant="tertiary"
    iconProps={{ name: "shipment" }}
    text={
      query
        ? t("DiscoverySearch.OrdersTrackingBanner.Title", { query })
        : t("DiscoverySearch.OrdersTrackingBanner.AltTitle")
    }
    onBannerPress={onPress}
    // A row that is drawn again would open again.
    animateIn={false}
  />
);
