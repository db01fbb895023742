import { Path, Svg } from "react-native-svg";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { SvgUriWithCache } from "@/shared/components/images/SvgUriWithCache";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";

export interface TovoPromiseLogoProps {
  /** The address of an SVG. Without one the app draws its own. */
  src?: string | null;
  /** Goes before `width`, `height` and `viewBox`. */
  size?: "compact" | "large";
  width?: number;
  height?: number;
  viewBox?: string;
}

const sizes = {
  compact: { width: 64, height: 12, viewBox: "0 0.75 55 10.286" },
  large: { width: 74, height: 14, viewBox: "0 0.75 55 10.5" },
};
const OWN_SIZE = { width: 55, height: 12 };
const MOST_GROWTH = 2;

/** The sign under which the app stands by a delivery's day. It grows with the text beside it. */
export function TovoPromiseLogo({ src, size, ...given }: TovoPromiseLogoProps) {
  const { colors } = useTheme();
  const growth = useAccessibleSize(1, MOST_GROWTH);
  const { width, height, viewBox } = src ? { ...OWN_SIZE, ...(size ? sizes[size] : given) } : OWN_SIZE_DRAWN;
  const drawing = {
    width: width * growth,
    height: height * growth,
    viewBox,
    preserveAspectRatio: "xMinYMid",
    color: colors["text-brand"],
  };
  return (
    <Box
      accessible
      accessibilityRole="image"
      accessibilityLabel={t("Promise.TovoPromiseA11yLabel")}
      // It keeps its place until it is drawn.
      minWidth={drawing.width}
      minHeight={drawing.height}
    >
      {src ? (
        <SvgUriWithCache uri={src} {...drawing} />
      ) : (
        <Svg {...drawing} fill="none">
          <Path
            d="M9.900 5.900a4.600 4.600 0 1 1-9.200 0a4.600 4.600 0 1 1 9.200 0ZM3.200 6l1.500 1.500l2.700-3M15.300 1.600v6.100q0 2.100 2.200 2.100M13.200 4.100h4.300M25.800 7a2.900 2.900 0 1 1-5.800 0a2.900 2.900 0 1 1 5.800 0ZM27.900 4.100l2.700 5.800l2.700-5.800M41.200 7a2.900 2.900 0 1 1-5.800 0a2.900 2.900 0 1 1 5.800 0Z"
            stroke="currentColor"
            strokeWidth={1.4}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </Box>
  );
}

const OWN_SIZE_DRAWN = { ...OWN_SIZE, viewBox: "0 0 55 12" };
