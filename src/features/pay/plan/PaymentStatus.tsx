import type { StyleProp, ViewStyle } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize, useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { InstallmentMessageIcon } from "./InstallmentMessageIcon";
import type { PaymentStatusData } from "./useMakePaymentStatus";

/** How much of a plan is paid and what is left, in figures and as a bar, and what comes next. */
export function PaymentStatus({ data }: { data: PaymentStatusData }) {
  const { mainLabel, subLabel, paidRatio, initialPaidRatio, description, iconType, hasRedText } = data;
  const { isAccessibleFontScale } = useTextScaleSettings();
  const iconSize = useAccessibleSize(16);
  return (
    <Box gap="space-8">
      <HStack justifyContent="space-between" flexWrap="wrap" gap="space-8">
        <PaymentStatusLabel
          statusTitle={mainLabel.title}
          statusDesc={mainLabel.description}
          a11yLabel={mainLabel.title}
        />
        {subLabel && (
          <PaymentStatusLabel
            statusTitle={subLabel.title}
            statusDesc={subLabel.description}
            a11yLabel={subLabel.title}
            // Very large amounts stand below each other.
            style={{ alignItems: isAccessibleFontScale ? "flex-start" : "flex-end" }}
          />
        )}
      </HStack>
      <ProgressBar
        accessibilityLabel={t("Pay.PaymentStatus.ProgressBarA11yLabel")}
        progress={paidRatio}
        initialProgress={initialPaidRatio}
        withAnimation={initialPaidRatio !== undefined}
      />
      {!!description && (
        <HStack gap="space-4">
          {iconType && (
            <Box marginTop="space-2">
              <InstallmentMessageIcon iconType={iconType} size={iconSize} />
            </Box>
          )}
          <Text variant="bodySmall" color={hasRedText ? "text-critical" : "text"} flexShrink={1}>
            {description}
          </Text>
        </HStack>
      )}
    </Box>
  );
}

interface LabelProps {
  statusTitle: string;
  statusDesc?: string;
  a11yLabel: string;
  style?: StyleProp<ViewStyle>;
}

export function PaymentStatusLabel({ statusTitle, statusDesc = "", a11yLabel, style }: LabelProps) {
  const { maxLines } = useTextScaleSettings();
  return (
    // A screen reader would otherwise hear the title without its figure.
    <Box accessible accessibilityLabel={`${a11yLabel} ${statusDesc}`.trim()} style={style}>
      <Text variant="caption" opacity={0.7} numberOfLines={maxLines(1)}>
        {statusTitle}
      </Text>
      <Text variant="sectionTitle" numberOfLines={maxLines(1)}>
        {statusDesc}
      </Text>
    </Box>
  );
}
