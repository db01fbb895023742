import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { getAvailabilityChallenge } from "./challenges";
import { DropCountdown } from "./DropCountdown";
import type { ProductDropFragment } from "./productDrop.generated";

interface Props {
  productDrop: ProductDropFragment;
}

/** What a drop is called, and when it opens. */
export function DropPreregistrationTitle({ productDrop }: Props) {
  const { currentTime, startDate, period } = getAvailabilityChallenge(productDrop) ?? {};
  const showBadge = !productDrop.displayCustomizations?.hideBadges;
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-16" alignItems="center">
      <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
        {productDrop.name}
      </Text>
      <Text variant="bodyTitleSmall" color="text-tertiary" textAlign="center" marginTop="space-4">
        {t("Products.Drops.PreregistrationTitle.Description")}
      </Text>
      {currentTime && startDate && period && (period === "before" || showBadge) && (
        <Box marginTop="space-8" minHeight={38}>
          <DropCountdown
            currentTime={currentTime}
            dropTime={startDate}
            period={period}
            showBadge={showBadge}
          />
        </Box>
      )}
    </Box>
  );
}
