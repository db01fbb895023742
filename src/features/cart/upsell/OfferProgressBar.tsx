import { t } from "@/core/i18n/translator";
import type { CartOffer } from "@/features/cart/data/cart";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";

interface Props {
  offer: CartOffer;
  /** Default true. */
  withAnimation?: boolean;
  /** Milliseconds. */
  animationDelay?: number;
}

/** How far a cart is from its offer. */
export function OfferProgressBar({
  offer: { hideProgressBar, percentThresholdMet, source },
  withAnimation = true,
  animationDelay,
}: Props) {
  if (hideProgressBar) return null;
  const percent = percentThresholdMet ?? 0;
  return (
    <ProgressBar
      variant={source?.__typename === "TovoCashOffer" ? "tovo-cash" : "default"}
      progress={percent / 100}
      withAnimation={withAnimation}
      animationDelay={animationDelay}
      accessibilityLabel={t("Cart.ListItem.ProgressToDiscount", { progress: Math.floor(percent) })}
    />
  );
}
