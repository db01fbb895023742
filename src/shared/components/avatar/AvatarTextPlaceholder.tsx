import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import type { AvatarSize } from "./avatarSizes";
import { type AvatarTextVariant, getAvatarVariant } from "./avatarTextVariants";

/** The first letters of a name of two words, else of its first word; a leading "the" doesn't count. */
export function getMerchantPlaceholderAbbreviation(rezeName: string | null | undefined) {
  const words = (rezeName ?? "").split(/\s+/).filter(Boolean);
  if (words[0]?.toLowerCase() === "the") words.shift();
  // By characters, not by halves of an emoji.
  return words
    .slice(0, words.length === 2 ? 2 : 1)
    .map((word) => Array.from(word)[0])
    .join("");
}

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
      color={color}
      textTransform="uppercase"
      numberOfLines={1}
      // The avatar doesn't grow with the text size either.
      maxFontSizeMultiplier={1}
      testID="AVATAR_TEXT_PLACEHOLDER"
    >
      {getMerchantPlaceholderAbbreviation(rezeName)}
    </Text>
  );
}
