import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { initialsOf } from "@/core/lib/initialsOf";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import type { AvatarSize } from "./avatarSizes";
import { type AvatarTextVariant, getAvatarVariant } from "./avatarTextVariants";

interface AvatarTextPlaceholderProps {
  sizeKey: AvatarSize;
  rezeName: string | null | undefined;
  color?: ColorToken;
  /** Each member wins over the size's own. */
  fontOverride?: Partial<AvatarTextVariant>;
}

/** A name's initials, drawn for an avatar of that size. */
export function AvatarTextPlaceholder({
  sizeKey,
  rezeName,
  color = "text-secondary",
  fontOverride,
}: AvatarTextPlaceholderProps) {
  return (
    <Text
      {...getAvatarVariant(sizeKey)}
      {...fontOverride}
      {...accessibilityParams("decorative element")}
      color={color}
      textTransform="uppercase"
      numberOfLines={1}
      // The avatar doesn't grow with the text size either.
      maxFontSizeMultiplier={1}
      testID="AVATAR_TEXT_PLACEHOLDER"
    >
      {initialsOf(rezeName)}
    </Text>
  );
}
