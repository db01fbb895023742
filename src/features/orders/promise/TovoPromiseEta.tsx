import { type ReactNode, useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { TrackDeliveryPrediction } from "@/features/orders/reports/TrackDeliveryPrediction";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { Box } from "@/shared/components/box/Box";
import { Text, type TextProps } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatPromisedDay } from "./formatPromisedDay";
import type { OrderPromiseFragment } from "./promise.generated";
import { TovoPromiseLogo } from "./TovoPromiseLogo";
import { useBrandedPromiseReporter } from "./useBrandedPromiseReporter";
import { useTovoPromiseInfoSheet } from "./useTovoPromiseInfoSheet";

interface Props {
  brandedPromise: OrderPromiseFragment;
  orderId: string;
  /** The merchant's id. */
  brokerId?: string;
  /** Default true: a press tells what the promise means. */
  hasLearnMore?: boolean;
  onPress?: () => void;
  textColor?: TextProps["color"];
  textVariant?: TextProps["variant"];
}

/** The day by which an order was promised to arrive. */
export function TovoPromiseEta({
  brandedPromise,
  orderId,
  brokerId,
  hasLearnMore = true,
  onPress,
  textColor,
  textVariant,
}: Props) {
  const { reportOrderImpression, reportLearnMorePress } = useBrandedPromiseReporter();
  const { showTovoPromiseInfoSheet } = useTovoPromiseInfoSheet();
  const { maximumEstimatedDeliveryTime, formattedPromisedDeliveryDate, logoUrl } = brandedPromise;
  const eta = formatPromisedDay(maximumEstimatedDeliveryTime) || (formattedPromisedDeliveryDate ?? "");
  // biome-ignore lint/correctness/useExhaustiveDependencies: once an order, whatever becomes of its promise.
  useEffect(() => reportOrderImpression(brandedPromise, orderId), [orderId]);

  return (
    <TrackDeliveryPrediction
      metric={AcceptedMetric.OrderConfirmationScreenPredictionRendered}
      brandedPromises={[brandedPromise]}
    >
      <TovoPromiseEtaWrapper
        rightElement={<TovoPromiseLogo size="compact" src={logoUrl} />}
        canPress={hasLearnMore}
        accessibilityLabel={t("TovoPromiseEta.A11yLabel", { eta })}
        onPress={() => {
          showTovoPromiseInfoSheet({ brandedPromise });
          reportLearnMorePress(brandedPromise, brokerId);
          onPress?.();
        }}
      >
        <EtaText color={textColor} variant={textVariant}>
          {eta}
        </EtaText>
      </TovoPromiseEtaWrapper>
    </TrackDeliveryPrediction>
  );
}

interface WrapperProps {
  /** The day. */
  children: ReactNode;
  rightElement?: ReactNode;
  rightElementSeparator?: ReactNode;
  canPress: boolean;
  onPress: () => void;
  accessibilityLabel: string;
}

/** A day beside the sign of who stands by it; with very large text, above it. */
export function TovoPromiseEtaWrapper({
  children,
  rightElement,
  rightElementSeparator,
  canPress,
  onPress,
  accessibilityLabel,
}: WrapperProps) {
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Touchable
      isListItem
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={!canPress}
      onPress={onPress}
    >
      <Box
        flexDirection={flexDirection}
        alignItems={isAccessibleFontScale ? "flex-start" : "center"}
        gap="space-4"
      >
        <Box flexShrink={1}>{children}</Box>
        {rightElementSeparator}
        {rightElement}
      </Box>
    </Touchable>
  );
}

/** A day that is cut off rather than wrapped, unless the text is very large. */
export function EtaText({ color = "text-tertiary", variant = "caption", ...props }: TextProps) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Text
      color={color}
      variant={variant}
      numberOfLines={isAccessibleFontScale ? undefined : 1}
      ellipsizeMode="tail"
      {...props}
    />
  );
}
