import { memo } from "react";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { type TextVariant, useResponsiveProp } from "@/shared/components/theme/theme";
import { chunkPrediction } from "./chunkPrediction";

interface Props {
  search: string;
  /** What the user has typed. */
  currentQuery: string;
  /** "small" makes no difference between what was typed and the rest. */
  variant?: "default" | "small";
  /** Default 1. */
  numberOfLines?: number;
  standardTextVariant?: TextVariant;
  boldTextVariant?: TextVariant;
  lineHeight?: number;
  smallPhoneLineHeight?: number;
}

/** A search term. What the user hasn't typed of it stands out. */
export const ChunkedSearchTerm = memo(function ChunkedSearchTerm({
  search,
  currentQuery,
  variant = "default",
  numberOfLines = 1,
  standardTextVariant = "bodyLarge",
  boldTextVariant = "bodyTitleLarge",
  lineHeight = 22,
  smallPhoneLineHeight = 20,
}: Props) {
  const { maxLines } = useTextScaleSettings();
  const height = useResponsiveProp({ phone: lineHeight, smallPhone: smallPhoneLineHeight });
  return (
    <Text numberOfLines={maxLines(numberOfLines)} style={{ lineHeight: height }}>
      {chunkPrediction(currentQuery, search).map(({ chunk, matches }, place) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a term never change places.
          key={place}
          testID={matches ? "standard-query-fragment" : "bold-query-fragment"}
          variant={variant === "small" ? "bodySmall" : matches ? standardTextVariant : boldTextVariant}
          style={{ lineHeight: height }}
        >
          {chunk}
        </Text>
      ))}
    </Text>
  );
});
