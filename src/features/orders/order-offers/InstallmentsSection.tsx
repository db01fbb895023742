import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { PaymentStatus } from "@/features/pay/plan/PaymentStatus";
import {
  type PaymentStatusInput,
  standingOf,
  useMakePaymentStatus,
} from "@/features/pay/plan/useMakePaymentStatus";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Card } from "@/shared/components/small-views/Card";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import type { OrderInstallmentsFragment } from "./orderOffers.generated";

interface Props {
  section: OrderInstallmentsFragment;
  orderId: string;
  rezeId: string | undefined;
}

/** How far the order is paid, when that happens in instalments. */
export function InstallmentsSection({ section: { installmentDetails }, orderId, rezeId }: Props) {
  const { entityPressed } = useFeedTracking();
  const navigation = useTovoNavigation();
  switch (installmentDetails?.__typename) {
    case "InstallmentsDetails":
      return (
        <Box marginBottom="space-24">
          <InstallmentCard
            {...standingOf(installmentDetails)}
            onShowDetails={() => {
              entityPressed();
              navigation.navigate("InstallmentDetails", {
                orderId,
                referralSectionName: "installments",
                brokerId: rezeId,
              });
            }}
          />
        </Box>
      );
    case "InstallmentsDetailsError":
      return (
        <Box marginBottom="space-24">
          <InstallmentCardError
            showRetry
            onPress={() => produceEventBusEvent("order_management_refetch", { orderId })}
          />
        </Box>
      );
    default:
      return null;
  }
}

const cardLook = {
  padding: "space-24",
  marginTop: "space-16",
  marginHorizontal: "screen-margin",
  borderRadius: "radius-20",
  borderColor: "transparent",
  backgroundColor: "bg-fill-secondary",
} as const;

interface CardProps extends PaymentStatusInput {
  onShowDetails: () => void;
}

function InstallmentCard({ onShowDetails, ...standing }: CardProps) {
  const data = useMakePaymentStatus(standing);
  return (
    <Card {...cardLook}>
      {data && <PaymentStatus data={data} />}
      <TextButton
        textVariant="bodySmall"
        textPadding="space-0"
        containerProps={{ paddingTop: "space-8" }}
        accessibilityLabel={t("OrderManagement.Installments.ActionButtonA11yLabel")}
        accessibilityHint={t("OrderManagement.Installments.ActionButtonA11yHint")}
        onPress={onShowDetails}
      >
        {t("OrderManagement.Installments.ActionButton")}
      </TextButton>
    </Card>
  );
}

interface ErrorProps {
  onPress: () => void;
  description?: string;
  showRetry: boolean;
}

const InstallmentCardError = ({
  onPress,
  description = t("OrderManagement.Installments.Error.GenericDescription"),
  showRetry,
}: ErrorProps) => (
  <Card {...cardLook} marginBottom="space-8">
    <Text variant="bodyTitleLarge" marginBottom="space-8">
      {t("OrderManagement.Installments.Error.Title")}
    </Text>
    <Text variant="bodySmall" marginBottom={showRetry ? "space-24" : "space-0"}>
      {description}
    </Text>
    {showRetry && <Button text={t("OrderManagement.Installments.Error.Retry")} onPress={onPress} />}
  </Card>
);
