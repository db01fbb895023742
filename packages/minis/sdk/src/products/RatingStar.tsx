import { useId } from "react";
import { Defs, LinearGradient, Path, Stop, Svg } from "react-native-svg";
import { STAR_OUTLINE } from "@/core/theme/starOutline";
import { useTheme } from "../theme/theme";

export interface RatingStarProps {
  /** Default: the colour of texts. */
  fillColor?: string;
  /** From the left. Default 100. */
  fillPercentage?: number;
  /** In points. Default 12. */
  size?: number;
}

/** @noUseSignals */
export function RatingStar({ fillColor, fillPercentage = 100, size = 12 }: RatingStarProps) {
  const { colors } = useTheme();
  // In a browser all drawings of a page share their ids.
  const gradientId = `rating-star-${useId()}`;
  const offset = `${fillPercentage}%`;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={{ marginHorizontal: 1 }}>
      <Defs>
        <LinearGradient id={gradientId}>
          <Stop offset={offset} stopColor={fillColor ?? colors.text} />
          <Stop offset={offset} stopColor={colors["bg-fill-tertiary"]} />
        </LinearGradient>
      </Defs>
      <Path d={STAR_OUTLINE} fill={`url(#${gradientId})`} />
    </Svg>
  );
}
