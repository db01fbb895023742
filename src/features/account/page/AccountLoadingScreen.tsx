import { useNativeAgent } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { AccountCardFrame } from "./AccountCardFrame";
import { AccountFeedPlaceholder } from "./AccountFeedPlaceholder";
import { BuyerProfileAccountHeaderPlaceholder } from "./BuyerProfileAccountHeaderPlaceholder";
import { OrderHistorySection } from "./OrderHistorySection";
import { PaymentCardsPlaceholder } from "./PaymentCardsPlaceholder";
import { HEADER_CARD_HEIGHT } from "./UserHeaderCard";

/** The account page until it is known whose it is. */
export function AccountLoadingScreen() {
  const headerCards = useNativeAgent() ? ["saved", "followed", "conversations"] : ["saved", "followed"];
  return (
    <FullScreenPlaceholder>
      <Box flex={1} paddingHorizontal="screen-margin" testID="account-loading">
        <BuyerProfileAccountHeaderPlaceholder />
        <VStack flexGrow={1} marginTop="space-16" gap="space-36">
          <HStack justifyContent="space-between" gap="space-8">
            {headerCards.map((card) => (
              <AccountCardFrame
                key={card}
                testID="header-card-placeholder"
                flex={1}
                height={HEADER_CARD_HEIGHT}
                padding="space-12"
                justifyContent="space-between"
              >
                <PlaceholderBox height={50} borderRadius="radius-16" />
                <PlaceholderBox isText width="50%" height={15} borderRadius="radius-16" />
              </AccountCardFrame>
            ))}
          </HStack>
          <OrderHistorySection.Skeleton />
          <AccountFeedPlaceholder />
          <PaymentCardsPlaceholder />
        </VStack>
      </Box>
    </FullScreenPlaceholder>
  );
}
