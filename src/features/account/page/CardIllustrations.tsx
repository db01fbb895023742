import { Path, Rect, Svg } from "react-native-svg";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { useTheme } from "@/shared/components/theme/theme";
import { PackageDrawing } from "@/shop/orders/PackageDrawing";

const SIZE = 86;

/** A basket and a package at the right edge of a card, which cuts off what lies beyond. */
export const CardIllustrations = ({ packageRight }: { packageRight: number }) => (
  <Box
    {...accessibilityParams("decorative element")}
    position="absolute"
    top={0}
    right={0}
    bottom={0}
    width={SIZE + 16}
    pointerEvents="none"
  >
    <Box position="absolute" top={4} right={-16} style={{ transform: [{ rotate: "-19.24deg" }] }}>
      <Basket />
    </Box>
    <Box position="absolute" top={44} right={packageRight}>
      <PackageDrawing size={SIZE} />
    </Box>
  </Box>
);

function Basket() {
  const { colors } = useTheme();
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 86 86" fill="none">
      <Path
        d="M27 36C27 14 59 14 59 36"
        stroke={colors["bg-fill-brand"]}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path d="M16 40H70L64 70Q63 74 59 74H27Q23 74 22 70Z" fill={colors["bg-fill-brand"]} />
      <Rect x={11} y={34} width={64} height={11} rx={5.5} fill={colors["bg-fill-brand-secondary"]} />
      <Path
        d="M33 52L35 66M43 52V66M53 52L51 66"
        stroke={colors["bg-fill-brand-secondary"]}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
