import type { AutomaticDiscount } from "@/features/store/offers/automaticDiscount";
import { useAutomaticDiscountLabelProps } from "@/features/store/offers/useAutomaticDiscountLabelProps";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";

interface Props {
  discount: AutomaticDiscount;
  rezeId: string;
  onPress?: () => void;
}

/** What the checkout takes off an order from the store by itself. A press explains it. */
export function AutomaticDiscountBanner({ discount, rezeId, onPress }: Props) {
  const { onPress: explain, iconProps } = useAutomaticDiscountLabelProps({ discount, rezeId });
  return (
    <BannerPrompt
      variant="tertiary"
      hideChevron
      animateIn={false}
      text={discount.shortDescription ?? ""}
      iconProps={iconProps}
      onBannerPress={() => {
        explain();
        onPress?.();
      }}
    />
  );
}
