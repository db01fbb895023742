import { useNativeAgent } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { AccountFeedPlaceholder } from "./AccountFeedPlaceholder";
import { BuyerProfileAccountHeaderPlaceholder } from "./BuyerProfileAccountHeaderPlaceholder";
import { OrderHistorySection } from "./OrderHistorySection";
import { PaymentCardsPlaceholder } from "./PaymentCardsPlaceholder";
import { HeaderCardFrame } from "./UserHeaderCard";

/** The account page until it is known whose it is. */
export function AccountLoadingScreen() {
  const headerCards = useNativeAgent() ? ["saved", "followed", "conversations"] : ["saved", "followed"];
  const { flexDirection } = useTextScaleSettings();
  return (
    <FullScreenPlaceholder>
      <Box flex={1} paddingHorizontal="screen-margin" testID="account-loading">
        <BuyerProfileAccountHeaderPlaceholder />
        <VStack flexGrow={1} marginTop="space-16" gap="space-36">
          <Box flexDirection={flexDirection} justifyContent="space-between" gap="space-8">
            {headerCards.map((card) => (
              <HeaderCardFrame
                key={card}
                testID="header-card-placeholder"
                padding="space-12"
                justifyContent="space-between"
              >
                <PlaceholderBox height={50} borderRadius="radius-16" />
                <PlaceholderBox isText width="50%" height={15} borderRadius="radius-16" />
              </HeaderCardFrame>
            ))}
          </Box>
          <OrderHistorySection.Skeleton />
          <AccountFeedPlaceholder />
          <PaymentCardsPlaceholder />
        </VStack>
      </Box>
    </FullScreenPlaceholder>
  );
}
