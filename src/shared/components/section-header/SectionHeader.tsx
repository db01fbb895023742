import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";
import { SectionHeaderText } from "./SectionHeaderText";

interface Props extends Omit<BoxProps, "children"> {
  title: string;
  titleVariant?: TextVariant;
  titleColor?: ColorToken;
  titleMaxLines?: number;
  subtitle?: string | null;
  /** A logo. */
  avatar?: ImageRecord | null;
  /** Stands at the end of the row. */
  action?: { text: string; onPress: () => void };
  /** Of the title. */
  accessibilityLabel?: string;
  /** Of the action. */
  accessibilityHint?: string;
}

/** The title row over a part of a screen. */
export function SectionHeader({
  title,
  titleVariant,
  titleColor,
  titleMaxLines,
  subtitle,
  avatar,
  action,
  accessibilityLabel,
  accessibilityHint,
  ...layout
}: Props) {
  const { flexDirection } = useTextScaleSettings();
  const isRow = flexDirection === "row";
  return (
    <Box
      flexDirection={flexDirection}
      alignItems={isRow ? "center" : "flex-start"}
      justifyContent="space-between"
      gap={isRow ? "space-12" : "space-4"}
      {...layout}
    >
      <HStack
        flexShrink={1}
        alignItems="center"
        gap="space-12"
        accessible={!!accessibilityLabel}
        accessibilityLabel={accessibilityLabel}
      >
        {avatar && <Avatar image={avatar} size="s" />}
        <Box flexShrink={1}>
          <SectionHeaderText
            title={title}
            titleVariant={titleVariant}
            titleColor={titleColor}
            headerMaxLines={titleMaxLines}
            subtitle={subtitle}
          />
        </Box>
      </HStack>
      {action && (
        <TextButton
          textVariant="buttonMedium"
          textPadding="space-0"
          accessibilityHint={accessibilityHint}
          onPress={() => action.onPress()}
        >
          {action.text}
        </TextButton>
      )}
    </Box>
  );
}
