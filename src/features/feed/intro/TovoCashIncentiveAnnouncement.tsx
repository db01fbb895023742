/*
 * Draws a store's cash rewards as a row with a badge and a text, or as one text without a badge.
 * Both halves of the sentence come from announcementInfo; the component adds only looks and
 * accessibility. The row is a single accessible element, so a screen reader gets the whole
 * sentence at once instead of two fragments.
 */
import { useMemo } from "react";
import type { NormalizedIncentive } from "@/features/feed/types";
import { Badge } from "@/shared/components/badge/Badge";
import type { BoxProps } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text, type TextProps } from "@/shared/components/text/Text";
import type { ColorToken, RadiusToken, TextVariant } from "@/shared/components/theme/theme";
import { announcementInfo } from "./announcementInfo";

interface Props {
  incentive: NormalizedIncentive;
  /** With it the texts follow the user's text size without limit. */
  allowTextGrowth?: boolean;
  /** Where the row stands. Default "center". */
  justify?: BoxProps["justifyContent"];
  /**
   * Colours the text after the badge, or the whole sentence when there is no badge. The badge
   * itself does not receive it.
   */
  textColor?: ColorToken;
  textStyle?: TextProps["style"];
  textVariant?: TextVariant;
  badgeTextVariant?: TextVariant;
  /** Of the badge. */
  borderRadius?: RadiusToken;
  /** One plain text. */
  hideBadgeAndIcon?: boolean;
  /**
   * Replaces the badge variant that announcementInfo chose, so it changes nothing together with
   * hideBadgeAndIcon.
   */
  isFeatured?: boolean;
}

/** Announces a store's cash rewards: what there is to gain in a badge, and on which orders after it. */
export function TovoCashIncentiveAnnouncement({
  incentive,
  allowTextGrowth = false,
  justify = "center",
  textColor,
  textStyle,
  textVariant = "caption",
  badgeTextVariant = "captionBold",
  borderRadius,
  hideBadgeAndIcon = false,
  isFeatured = false,
}: Props) {
  // Keyed on the object itself: a parent that builds a new incentive on each render has the texts
  // made again each time.
  const { variant, badgeText, afterBadgeText } = useMemo(() => announcementInfo(incentive), [incentive]);
  // badgeText is undefined for a cash type that offerText does not know. Without the filter, the
  // joined texts would then begin with a line break or a space.
  const texts = [badgeText, afterBadgeText].filter(Boolean);
  return (
    <HStack
      accessible
      accessibilityLabel={texts.join("\n")}
      flexWrap="wrap"
      alignItems="center"
      justifyContent={justify}
      gap="space-4"
    >
      {hideBadgeAndIcon ? (
        <Text variant={textVariant} color={textColor} flexShrink={1}>
          {texts.join(" ")}
        </Text>
      ) : (
        <>
          <Badge
            variant={isFeatured ? "bfcm2025" : variant}
            text={badgeText}
            textVariant={badgeTextVariant}
            borderRadius={borderRadius}
            allowTextGrowth={allowTextGrowth}
          />
          <Text
            variant={textVariant}
            color={textColor}
            style={textStyle}
            textAlign="center"
            flexShrink={1}
            maxFontSizeMultiplier={allowTextGrowth ? undefined : 1.5}
          >
            {afterBadgeText}
          </Text>
        </>
      )}
    </HStack>
  );
}
