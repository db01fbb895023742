import { t } from "@/core/i18n/translator";
import type { CartOffer } from "@/features/cart/data/cart";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CartUpsellLabel } from "./CartUpsellLabel";
import { OfferProgressBar } from "./OfferProgressBar";

interface Props extends Omit<BoxProps, "children"> {
  offer: CartOffer;
  onPress: () => void;
  /** Shows the store's products that go with the cart. */
  onShowUpsellPress: () => void;
  hasProductRecommendations: boolean;
  /** Where the store is featured. */
  featuredIn?: readonly unknown[] | null;
  canAnimateProgressBar?: boolean;
  /** Of the texts. */
  overrideColor?: ColorToken;
}

/** Milliseconds: the row stands still before its bar moves. */
export const CART_UPSELL_ROW_ANIMATION_DELAY = 350;

/** What a cart is offered and how far it is from that, with the way to more products. */
export function CartUpsellRow({
  offer,
  onPress,
  onShowUpsellPress,
  hasProductRecommendations,
  featuredIn,
  canAnimateProgressBar = false,
  overrideColor,
  ...box
}: Props) {
  const { isAccessibleFontScale, flexDirection } = useTextScaleSettings();
  const color = overrideColor ?? (featuredIn?.length ? "text-oxblood" : "text");
  return (
    <Box
      flexDirection={flexDirection}
      alignItems={isAccessibleFontScale ? "stretch" : "center"}
      gap="space-12"
      padding="space-12"
      borderRadius="radius-12"
      backgroundColor="bg-fill-secondary"
      {...box}
    >
      <Touchable
        onPress={onPress}
        accessibilityLabel={offer.discountSummary ?? offer.title ?? undefined}
        style={isAccessibleFontScale ? undefined : { flex: 1 }}
      >
        <Box gap="space-8" minHeight={32} justifyContent="center">
          <CartUpsellLabel offer={offer} textColor={color} />
          <OfferProgressBar
            offer={offer}
            withAnimation={canAnimateProgressBar}
            animationDelay={CART_UPSELL_ROW_ANIMATION_DELAY}
          />
        </Box>
      </Touchable>
      {hasProductRecommendations && (
        // A button with a text would leave too little room for the offer's.
        <IconButton
          name="plus-sign"
          size="m"
          variant="outlined"
          accessibilityLabel={t("Cart.ListItem.AddItems")}
          onPress={onShowUpsellPress}
        />
      )}
    </Box>
  );
}
