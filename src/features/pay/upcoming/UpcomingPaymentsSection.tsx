import type { Signal } from "@preact/signals-react";
import { useEffect, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { cardLook } from "@/shop/orders/cardLook";
import { CardBottomActionStrip } from "./CardBottomActionStrip";
import { OrderItem } from "./OrderItem";
import { useOpenUpcomingPayment } from "./useOpenUpcomingPayment";
import { type UpcomingPaymentsCard, useUpcomingPaymentsCard } from "./useUpcomingPaymentsCard";

interface Props {
  /** Is told once it is clear what stands here. */
  areKnown?: Signal<boolean>;
}

/** The next instalments, for the orders tab. Draws nothing for users who pay none. */
export function UpcomingPaymentsSection({ areKnown: known }: Props) {
  const { upcomingPaymentsCard, areKnown, refetchUpcomingPaymentsCard } = useUpcomingPaymentsCard();
  useEffect(() => {
    if (known && areKnown) known.value = true;
  }, [known, areKnown]);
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
          onRetry={upcomingPaymentsCard.kind === "error" ? refetchUpcomingPaymentsCard : undefined}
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
    <ElevatedBox {...cardLook}>
      <Box paddingTop="space-16" paddingHorizontal="space-16" paddingBottom="space-4">
        <Title />
      </Box>
      {payments.map((payment) => (
        <OrderItem key={payment.id} payment={payment} onPress={openPayment} paddingHorizontal="space-16" />
      ))}
      <CardBottomActionStrip
        size="s"
        borderRadius={cardLook.borderRadius}
        actions={[
          showViewAll ? { text: t("Account.UpcomingPayments.ViewAll"), onPress: viewAll } : undefined,
        ]}
      />
    </ElevatedBox>
  );
}

function ErrorCard({ onRetry }: { onRetry?: () => Promise<void> }) {
  const [isRetrying, setRetrying] = useState(false);
  return (
    <ElevatedBox {...cardLook} padding="space-16" gap="space-8">
      <Title />
      <Text variant="bodySmall" color="text-secondary">
        {t(`Account.UpcomingPayments.${onRetry ? "Error" : "Unavailable"}`)}
      </Text>
      {onRetry && (
        <Button
          variant="secondary"
          size="s"
          text={t("Account.UpcomingPayments.Retry")}
          loading={isRetrying}
          onPress={() => {
            setRetrying(true);
            void onRetry().finally(() => setRetrying(false));
          }}
        />
      )}
    </ElevatedBox>
  );
}
