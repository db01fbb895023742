import { OverlayItemKind, OverlayItemPosition } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { incentiveBadgeProps } from "@/features/feed/incentives/incentiveBadge";
import type { ServerContentNode } from "@/features/feed/serverTypes";
import type { IncentiveBadgeProps } from "@/features/feed/types";

type MerchantCard = Pick<ServerContentNode<"ProductFocusedMerchantCard">, "reze" | "overlayItems">;

export const toProductFocusedMerchantCard = ({ node }: { node: MerchantCard }) => ({
  badge: getProductFocusedMerchantCardBadgeProps({ node }),
});

/** The store's offer, or else its discount, as far as the server wants them in the top left corner. */
export function getProductFocusedMerchantCardBadgeProps({
  node: { reze, overlayItems },
}: {
  node: MerchantCard;
}): IncentiveBadgeProps | undefined {
  const wants = (wanted: OverlayItemKind) =>
    overlayItems?.some(
      ({ kind, position }) => kind === wanted && position === OverlayItemPosition.TOP_LEFT,
    ) ?? false;
  const incentive = incentiveBadgeProps(reze?.tovoCashIncentive, undefined, {
    showOffer: wants(OverlayItemKind.OFFER),
    showPercentCashback: wants(OverlayItemKind.TOVO_CASH_BACK),
  });
  if (incentive) return incentive;
  return wants(OverlayItemKind.AUTOMATIC_DISCOUNT)
    ? { badgeVariant: "discountFilled", badgeText: t("MerchantCard.StoreDiscount.Text") }
    : undefined;
}
