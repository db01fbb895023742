import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { CardBottomActionStrip } from "./CardBottomActionStrip";
import { OrderItem } from "./OrderItem";
import { useOpenUpcomingPayment } from "./useOpenUpcomingPayment";
import { type UpcomingPaymentsCard, useUpcomingPaymentsCard } from "./useUpcomingPaymentsCard";

/** The next instalments, for the orders tab. Draws nothing for users who pay none. */
export function UpcomingPaymentsSection() {
  const { upcomingPaymentsCard, refetchUpcomingPaymentsCard } = useUpcomingPaymentsCard();
  if (!upcomingPaymentsCard) return null;
  return (
    <Box
      marginTop="space-12"
      marginBottom="space-24"
      marginHorizontal="screen-margin"
      testID="upcoming_payments_card"
    >
      {upcomingPaymentsCard.kind === "list" ? (
        <PaymentsCard {...upcomingPaymentsCard} />
      ) : (
        <ErrorCard
          onRetry={
            upcomingPaymentsCard.kind === "error" ? () => void refetchUpcomingPaymentsCard() : undefined
          }
        />
      )}
    </Box>
  );
}

const Title = () => (
  <Text variant="bodyTitleLarge" accessibilityRole="header">
    {t("Account.UpcomingPayments.Title")}
  </Text>
);

function PaymentsCard({ payments, showViewAll }: Extract<UpcomingPaymentsCard, { kind: "list" }>) {
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const openPayment = useOpenUpcomingPayment(PageType.OrdersList);
  const viewAll = () => {
    reportEvent({
      type: "interaction",
      pageType: PageType.OrdersList,
      interactionType: InteractionType.ViewAllInstallmentsOrders,
    });
    navigation.navigate("UpcomingPayments");
  };
  return (
    <Card padding="space-0">
      <Box paddingTop="space-16" paddingHorizontal="space-16" paddingBottom="space-4">
        <Title />
      </Box>
      {payments.map((payment) => (
        <OrderItem key={payment.id} payment={payment} onPress={openPayment} paddingHorizontal="space-16" />
      ))}
      <CardBottomActionStrip
        size="s"
        actions={[
          showViewAll ? { text: t("Account.UpcomingPayments.ViewAll"), onPress: viewAll } : undefined,
        ]}
      />
    </Card>
  );
}

const ErrorCard = ({ onRetry }: { onRetry?: () => void }) => (
  <Card gap="space-8">
    <Title />
    <Text variant="bodySmall" color="text-secondary">
      {t(`Account.UpcomingPayments.${onRetry ? "Error" : "Unavailable"}`)}
    </Text>
    {onRetry && (
      <Button variant="secondary" size="s" text={t("Account.UpcomingPayments.Retry")} onPress={onRetry} />
    )}
  </Card>
);
