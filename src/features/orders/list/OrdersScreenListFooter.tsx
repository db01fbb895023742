import { OrdersTrackingInteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { OrdersSignInCard } from "./OrdersSignInCard";

interface Props {
  isLoggedInUser: boolean;
  onViewArchivedOrders: () => void;
  showArchivedOrdersButton: boolean;
}

export const OrdersScreenListFooter = ({
  isLoggedInUser,
  onViewArchivedOrders,
  showArchivedOrdersButton,
}: Props) => (
  <VStack alignItems="center" gap="space-16" paddingHorizontal="space-32">
    {!isLoggedInUser && (
      <OrdersSignInCard
        interactionType={OrdersTrackingInteractionType.OrdersListNonEmptyStateSignIn}
        ctaProps={{ testID: "orders-list-with-items-guest-user-sign-in-button" }}
      />
    )}
    {showArchivedOrdersButton && (
      <TextButton
        testID="orders-home-archive-orders-button"
        accessibilityLabel={t("OrdersHome.ArchivedOrdersCTA")}
        onPress={onViewArchivedOrders}
      >
        {t("OrdersHome.ArchivedOrdersCTA")}
      </TextButton>
    )}
  </VStack>
);
