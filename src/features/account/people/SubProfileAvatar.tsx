/*
 * Draws a person as a disc with the first character of the name, followed by the name on one line.
 * The header variant reuses it with a `maxWidth`, the window's width less a margin and a button on
 * both sides, which reaches the row through the rest props. A longer name shrinks and is cut
 * there.
 */
import { useWindowDimensions } from "react-native";
import { HEADER_BUTTON_SIZE } from "@/navigation/chrome/HeaderButton";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import type { TextVariant } from "@/shared/components/theme/theme";
import type { BuyerProfile } from "./useBuyerPreferences";

/**
 * What the component doesn't take for itself goes to the row. Children are left out because it
 * makes its own.
 */
interface Props extends Omit<BoxProps, "children"> {
  profile: Pick<BuyerProfile, "name">;
  /** Points. */
  avatarSize?: number;
  nameTextVariant?: TextVariant;
  /** Of the name. */
  maxFontSizeMultiplier?: number;
}

/** Someone whom the user shops for: the initial on a disc, and the name. */
export function SubProfileAvatar({
  profile: { name },
  avatarSize = 30,
  nameTextVariant = "captionBold",
  maxFontSizeMultiplier,
  ...row
}: Props) {
  // Destructuring takes the first code point, so a simple emoji isn't cut in half. An empty or
  // missing name gives undefined, and the disc stays blank.
  const [initial] = name ?? "";
  // The caller's props are spread last, so they win over this alignment and gap.
  return (
    <HStack alignItems="center" gap="space-8" {...row}>
      <Box
        width={avatarSize}
        height={avatarSize}
        alignItems="center"
        justifyContent="center"
        backgroundColor="text"
        borderRadius="radius-max"
        borderWidth={1}
      >
        {initial && (
          <Text variant="captionBold" color="text-inverse" textAlign="center" maxFontSizeMultiplier={1.5}>
            {initial}
          </Text>
        )}
      </Box>
      <Text
        variant={nameTextVariant}
        numberOfLines={1}
        flexShrink={1}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
      >
        {name}
      </Text>
    </HStack>
  );
}

/** For the middle of a header, which has room for a button at each end. */
export const SubProfileHeaderTitle = ({ profile }: Pick<Props, "profile">) => (
  <Box accessible accessibilityRole="header">
    <SubProfileAvatar
      profile={profile}
      avatarSize={30}
      nameTextVariant="navigationTitle"
      maxFontSizeMultiplier={1.5}
      maxWidth={useWindowDimensions().width - 2 * (Spacing["screen-margin"] + HEADER_BUTTON_SIZE)}
    />
  </Box>
);
