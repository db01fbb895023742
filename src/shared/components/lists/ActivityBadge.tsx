import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { type ColorToken, type SpacingToken, useTheme } from "@/shared/components/theme/theme";

/** Where screens pin a badge over an icon. */
export const ACTIVITY_BADGE_TOP = -4;

const MAX_TEXT_SCALE = 1.5;

export const formatIconBadgeCount = <Count,>(count: Count) =>
  typeof count === "number" && count > 99 ? "+99" : count;

export interface ActivityBadgeProps {
  count?: number | string;
  /** Of the dot without a count. Default 15 points. */
  size?: number | SpacingToken;
  /** Default true. Sets the badge off from what it lies on. */
  showInvisibleBorder?: boolean;
  backgroundColor?: ColorToken;
  /** The colour of what it lies on. */
  borderColor?: ColorToken;
  /** On a blurred ground there is no colour to set it off with. */
  isBlurred?: boolean;
  style?: ReanimatedBoxProps["style"];
}

/** A count in a pill, or a dot. */
export function ActivityBadge({
  count,
  size = 15,
  showInvisibleBorder = true,
  backgroundColor = "bg-fill-critical",
  borderColor = "bg-fill",
  isBlurred = false,
  style,
}: ActivityBadgeProps) {
  const { spacing } = useTheme();
  // As high as its text.
  const countWidth = useAccessibleSize(14, MAX_TEXT_SCALE) + (showInvisibleBorder ? 4 : 0);
  const points = typeof size === "number" ? size : Number(spacing[size]);
  return (
    <ReanimatedBox
      alignSelf="center"
      overflow="hidden"
      borderRadius="radius-max"
      borderWidth={showInvisibleBorder && !isBlurred ? 2 : 0}
      borderColor={borderColor}
      style={[count ? { minWidth: countWidth } : { width: points, height: points }, style]}
    >
      <Box
        flexGrow={1}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-max"
        backgroundColor={backgroundColor}
        paddingHorizontal={count ? "space-4" : undefined}
      >
        {count !== undefined && (
          <Text
            variant="badge"
            color="text-fixed-light"
            numberOfLines={1}
            ellipsizeMode="clip"
            maxFontSizeMultiplier={MAX_TEXT_SCALE}
          >
            {formatIconBadgeCount(count)}
          </Text>
        )}
      </Box>
    </ReanimatedBox>
  );
}
