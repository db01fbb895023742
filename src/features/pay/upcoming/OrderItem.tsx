import { formatShortCard } from "@/features/pay/plan/installmentCards";
import { Box } from "@/shared/components/box/Box";
import { ProductCollage } from "@/shared/components/images/ProductCollage";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { SpacingToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { InstallmentsOrderDateLabelStatus, UpcomingPayment } from "./upcomingPayment";

const colors = {
  due: "text-success-secondary",
  overdue: "text-critical",
  upcoming: "text",
} as const satisfies Record<InstallmentsOrderDateLabelStatus, string>;

interface Props {
  payment: UpcomingPayment;
  onPress: (payment: UpcomingPayment) => void;
  paddingHorizontal?: SpacingToken;
}

/** A plan with its next payment. */
export function OrderItem({ payment, onPress, paddingHorizontal = "screen-margin" }: Props) {
  const { title, statusLine, amount, orderLabelStatus, productImageUrls, repaymentProgressLabel } = payment;
  const { flexDirection } = useTextScaleSettings();
  const { creditCardBrand: brand, creditCardLastDigits: lastDigits } = payment;
  const card = brand && formatShortCard({ brand, lastDigits });
  const progress = [repaymentProgressLabel, card].filter(Boolean).join(" · ");
  return (
    <Touchable
      isListItem
      accessibilityRole="button"
      accessibilityLabel={[statusLine, amount, title, progress].filter(Boolean).join(", ")}
      onPress={() => onPress(payment)}
    >
      <Box
        flexDirection="row"
        alignItems="flex-start"
        paddingVertical="space-12"
        paddingHorizontal={paddingHorizontal}
      >
        <ProductCollage
          title={title}
          images={productImageUrls.map((url) => ({ url }))}
          cardWidth={60}
          aspectRatio={1}
        />
        <Box flex={1} marginLeft="space-16" marginBottom="space-4">
          <Box flexDirection={flexDirection} justifyContent="space-between" columnGap="space-16">
            <Text variant="bodyTitleSmall" color={colors[orderLabelStatus]} flexShrink={1}>
              {statusLine}
            </Text>
            {!!amount && <Text variant="bodyTitleSmall">{amount}</Text>}
          </Box>
          <Text variant="bodySmall" color="text-tertiary">
            {title}
          </Text>
          {!!progress && (
            <Text variant="bodySmall" color="text-tertiary">
              {progress}
            </Text>
          )}
        </Box>
      </Box>
    </Touchable>
  );
}
