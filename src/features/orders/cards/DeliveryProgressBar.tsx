import type { DeliveryMethodType, DeliveryStatus, OrderDeliveryType } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { formatDeliveryStatus } from "@/features/orders/status/deliveryStatus";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTheme } from "@/shared/components/theme/theme";
import { getProgress, getStepState } from "./deliverySteps";

interface Props {
  status: DeliveryStatus | null | undefined;
  /** How it reaches the buyer, as the order or the package says. */
  mode: DeliveryMethodType | OrderDeliveryType | null | undefined;
}

/** How far a package is, as a bar with a marker for each step still to come. Nothing for a state without progress. */
export function DeliveryProgressBar({ status, mode }: Props) {
  const { colors } = useTheme();
  const [width, setWidth] = useState(0);
  const { activeStepIndex, maxSteps } = getStepState(status, mode);
  if (activeStepIndex < 0) return null;
  return (
    <Box
      testID="ProgressBar"
      paddingVertical="space-8"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t("Orders.Progress", { status: formatDeliveryStatus(status, mode) ?? "" })}
      accessibilityValue={{ min: 0, max: maxSteps, now: activeStepIndex + 1 }}
    >
      <Box
        height={8}
        borderRadius="radius-max"
        backgroundColor="bg-fill-placeholder"
        overflow="hidden"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <LinearGradient
          testID="BarFilled"
          colors={[colors["bg-fill-brand"], colors["bg-fill-brand"]]}
          end={{ x: 1, y: 1 }}
          width={getProgress(activeStepIndex, maxSteps, width)}
          style={{ height: "100%", borderRadius: 4 }}
        />
        {Array.from({ length: maxSteps - 1 }, (_, step) => step + 1)
          .filter((step) => step > activeStepIndex)
          .map((step) => (
            <Box
              key={step}
              position="absolute"
              top={2}
              width={4}
              height={4}
              borderRadius="radius-max"
              backgroundColor="bg-fill"
              style={{ left: (width / (maxSteps - 1)) * step - (step === maxSteps - 1 ? 8 : 2) }}
            />
          ))}
      </Box>
    </Box>
  );
}
