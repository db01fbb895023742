import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { ActivityBadge } from "@/shared/components/lists/ActivityBadge";
import { Text, type TextProps } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

interface Props {
  title?: string | null;
  titleVariant?: TextVariant;
  titleColor?: ColorToken;
  headerMaxLines?: number;
  subtitle?: ReactNode;
  subtitleVariant?: TextVariant;
  subtitleColor?: ColorToken;
  subHeaderMaxLines?: number;
  /** False for a subtitle that is a view of its own. */
  wrapSubtitleInText?: boolean;
  /** The title leads somewhere. */
  showArrow?: boolean;
  /** What is new there; stands with the arrow. */
  badgeLabel?: string;
}

/** A section's title with what is said below it. */
export function SectionHeaderText({
  title,
  titleVariant = "subtitle",
  titleColor,
  headerMaxLines,
  subtitle,
  subtitleVariant = "bodySmall",
  subtitleColor = "text-tertiary",
  subHeaderMaxLines,
  wrapSubtitleInText = true,
  showArrow = false,
  badgeLabel,
}: Props) {
  const { flexDirection } = useTextScaleSettings();
  const titleText = {
    variant: titleVariant,
    numberOfLines: headerMaxLines,
    ellipsizeMode: "tail",
    accessibilityRole: "header",
    testID: "SECTION_HEADER_TITLE",
  } as const satisfies TextProps;
  const isRow = !badgeLabel || flexDirection === "row";

  return (
    <Box gap="space-2">
      {showArrow ? (
        <Box flexDirection={isRow ? "row" : "column"} alignItems={isRow ? "center" : "flex-start"}>
          <Box flexShrink={1}>
            {/* The space keeps the arrow away, also from a title that fills its line. */}
            <Text {...titleText}>{`${title ?? ""}\u00A0`}</Text>
          </Box>
          {badgeLabel ? <BadgeWithArrow label={badgeLabel} /> : <Arrow />}
        </Box>
      ) : (
        <Text {...titleText} color={titleColor}>
          {title}
        </Text>
      )}
      {subtitle && wrapSubtitleInText ? (
        <Text
          variant={subtitleVariant}
          color={subtitleColor}
          numberOfLines={subHeaderMaxLines}
          ellipsizeMode="tail"
        >
          {subtitle}
        </Text>
      ) : (
        subtitle
      )}
    </Box>
  );
}

const Arrow = () => (
  <Box backgroundColor="bg-fill-secondary" borderRadius="radius-max">
    <Icon name="bold-right-chevron" size="l" color="text" />
  </Box>
);

const BadgeWithArrow = ({ label }: { label: string }) => (
  <HStack
    alignItems="center"
    gap="space-4"
    paddingLeft="space-8"
    backgroundColor="bg-fill-secondary"
    borderRadius="radius-max"
  >
    <ActivityBadge size={7} showInvisibleBorder={false} />
    <Text variant="badgeBold" color="text" numberOfLines={1}>
      {label}
    </Text>
    <Icon name="bold-right-chevron" size="l" color="text" />
  </HStack>
);
