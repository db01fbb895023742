import { TovoCashIncentiveAnnouncement } from "@/features/feed/intro/TovoCashIncentiveAnnouncement";
import type { NormalizedIncentive } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { Icon } from "@/shared/components/icons/Icon";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { TovoCashIncentiveSheet } from "./TovoCashIncentiveSheet";

interface Props {
  incentive: NormalizedIncentive;
  /** The store takes part in the current shopping event. */
  isFeatured: boolean;
  hideBadgeAndIcon?: boolean;
}

/** What the store gives back on an order; a press tells the conditions. */
export function TovoCashIncentiveBanner({ incentive, isFeatured, hideBadgeAndIcon = false }: Props) {
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  const showSheet = useSheet();
  const color = TOVO_CASH_COLORS[isFeatured ? "featuredUnbadgedText" : "unbadgedText"];
  const open = () =>
    showSheet(
      (dismiss) => (
        <TovoCashIncentiveSheet incentive={incentive} onClose={() => dismiss()} isFeatured={isFeatured} />
      ),
      { cardPaddingBottom: "space-0" },
    );
  return (
    <Touchable accessibilityRole="button" onPress={open}>
      <Box
        flexDirection={flexDirection}
        alignItems={isAccessibleFontScale ? "flex-start" : "center"}
        gap="space-4"
      >
        <Box flexShrink={1}>
          <TovoCashIncentiveAnnouncement
            incentive={incentive}
            justify="flex-start"
            textColor={color}
            badgeTextVariant="bodyTitleSmall"
            textVariant="bodySmall"
            allowTextGrowth
            hideBadgeAndIcon={hideBadgeAndIcon}
            isFeatured={isFeatured}
          />
        </Box>
        {!hideBadgeAndIcon && (
          <Icon name="bold-down-chevron" color={color} size={isAccessibleFontScale ? "xxl" : "m"} />
        )}
      </Box>
    </Touchable>
  );
}
