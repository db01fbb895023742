import { useId } from "react";
import { Defs, LinearGradient, Path, Stop, Svg } from "react-native-svg";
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

const OUTLINE =
  "M12 1a1.5 1.5 0 0 1 1.4.9l2.1 5.2 5.6.4a1.5 1.5 0 0 1 .9 2.7l-4.3 3.6 1.4 5.4a1.5 1.5 0 0 1-2.3 1.6L12 17.9l-4.8 2.9a1.5 1.5 0 0 1-2.3-1.6l1.4-5.4L2 10.2a1.5 1.5 0 0 1 .9-2.7l5.6-.4 2.1-5.2A1.5 1.5 0 0 1 12 1Z";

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

  return (
    <Svg testID={testID} width={size} height={size} viewBox="0 0 24 24" style={{ marginHorizontal: 1 }}>
      <Defs>
        <LinearGradient id={gradientId}>
          <Stop offset={offset} stopColor={solid} />
          <Stop offset={offset} stopColor={faint} stopOpacity={0.2} />
        </LinearGradient>
      </Defs>
      <Path d={OUTLINE} fill={`url(#${gradientId})`} />
    </Svg>
  );
}
