import { useId } from "react";
import { Defs, LinearGradient, Path, Stop, Svg } from "react-native-svg";
import { STAR_OUTLINE } from "@/core/theme/starOutline";
import { useTheme } from "@/shared/components/theme/theme";
import { REVIEW_STAR_DEFAULT_SIZE } from "@/shop/reviews/rating";

interface Props {
  /** Default: the colour of texts. */
  fillColor?: string;
  /** From the left. */
  fillPercentage?: number;
  /** In points. */
  size?: number;
  testID?: string;
}

const FAINT = 0.2;

/** A star that is solid up to a share of its width, and faint after it. */
export function RatingStar({
  fillColor,
  fillPercentage = 100,
  size = REVIEW_STAR_DEFAULT_SIZE,
  testID,
}: Props) {
  const { colors } = useTheme();
  // In a browser all drawings of a page share their ids.
  const gradientId = `fill-gradient-${useId()}`;
  const solid = fillColor ?? colors.text;
  const faint = colors["bg-inverse"];
  const offset = `${fillPercentage}%`;
  const isWhole = fillPercentage === 100;

  return (
    <Svg testID={testID} width={size} height={size} viewBox="0 0 24 24" style={{ marginHorizontal: 1 }}>
      {isWhole || fillPercentage === 0 ? (
        // Most are, and a store shows hundreds.
        <Path d={STAR_OUTLINE} fill={isWhole ? solid : faint} fillOpacity={isWhole ? 1 : FAINT} />
      ) : (
        <>
          <Defs>
            <LinearGradient id={gradientId}>
              <Stop offset={offset} stopColor={solid} />
              <Stop offset={offset} stopColor={faint} stopOpacity={FAINT} />
            </LinearGradient>
          </Defs>
          <Path d={STAR_OUTLINE} fill={`url(#${gradientId})`} />
        </>
      )}
    </Svg>
  );
}
