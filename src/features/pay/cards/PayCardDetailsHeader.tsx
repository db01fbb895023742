import type { PaymentCardBrand } from "@app/schema";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { formatCardBrand } from "./formatCardBrand";

export const MIN_HEADER_HEIGHT = 72;

interface Props {
  card?: { brand?: PaymentCardBrand | null; lastDigits?: string | null };
  /** Told of every layout. */
  onUpdateHeight?: (height: number) => void;
}

/** Names the card whose details stand below. */
export const PayCardDetailsHeader = ({ card, onUpdateHeight }: Props) => (
  <Box
    testID="pay-card-details-header-container"
    alignItems="center"
    justifyContent="center"
    minHeight={MIN_HEADER_HEIGHT}
    onLayout={({ nativeEvent }) => onUpdateHeight?.(nativeEvent.layout.height)}
  >
    <Text testID="pay-card-details-header" variant="subtitle" textAlign="center" accessibilityRole="header">
      {card ? [formatCardBrand(card.brand), "••••", card.lastDigits].filter(Boolean).join(" ") : ""}
    </Text>
  </Box>
);
