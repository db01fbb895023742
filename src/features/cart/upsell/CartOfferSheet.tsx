import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import type { CartOffer } from "@/features/cart/data/cart";
import { getConstraintText } from "@/features/store/offers/constraintTexts";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { OfferProgressBar } from "./OfferProgressBar";

interface Props {
  offer: CartOffer;
  /** Shows the products that the offer is for. */
  onViewItemsPressed: () => void;
}

/** Explains what a cart is offered. */
export function CartOfferSheet({ offer, onViewItemsPressed }: Props) {
  const discount = offer.source?.__typename === "AutomaticDiscount" ? offer.source : undefined;
  const expiry = discount?.constraints?.find(({ type, text }) => type === "EXPIRY" && text);
  return (
    // Very large text needs more room than there is.
    <ScrollView bounces={false} style={{ flexGrow: 0 }}>
      <Box paddingHorizontal="screen-margin" paddingBottom="space-16" gap="space-16">
        <OfferProgressBar offer={offer} animationDelay={100} />
        {(!!offer.description || expiry) && (
          <Box gap="space-4">
            {!!offer.description && <Text variant="bodySmall">{offer.description}</Text>}
            {expiry && (
              <Text variant="bodySmall" color="text-secondary">
                {getConstraintText(expiry)}
              </Text>
            )}
          </Box>
        )}
        {discount?.discountClass === "PRODUCT" && (
          <Button
            size="l"
            variant="secondary"
            text={t("Cart.OfferSheet.ViewEligibleItemsCTA")}
            onPress={onViewItemsPressed}
            testID="CTA"
          />
        )}
      </Box>
    </ScrollView>
  );
}
