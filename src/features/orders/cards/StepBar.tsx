import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTheme } from "@/shared/components/theme/theme";
import { getProgress } from "./deliverySteps";

interface Props {
  /** The one that is reached, from 0. */
  step: number;
  steps: number;
  /** What has been reached, in words. */
  status: string | null;
}

/** How far an order or a package is, as a bar with a marker for each step still to come. */
export function StepBar({ step: reached, steps, status }: Props) {
  const { colors } = useTheme();
  const [width, setWidth] = useState(0);
  return (
    <Box
      testID="ProgressBar"
      paddingVertical="space-8"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t("Orders.Progress", { status: status ?? "" })}
      accessibilityValue={{ min: 0, max: steps, now: reached + 1 }}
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
          width={getProgress(reached, steps, width)}
          style={{ height: "100%", borderRadius: 4 }}
        />
        {Array.from({ length: steps - 1 }, (_, step) => step + 1)
          .filter((step) => step > reached)
          .map((step) => (
            <Box
              key={step}
              position="absolute"
              top={2}
              width={4}
              height={4}
              borderRadius="radius-max"
              backgroundColor="bg-fill"
              style={{ left: (width / (steps - 1)) * step - (step === steps - 1 ? 8 : 2) }}
            />
          ))}
      </Box>
    </Box>
  );
}
