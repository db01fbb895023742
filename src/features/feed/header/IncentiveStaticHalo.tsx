import type { ReactNode } from "react";
import {
  BORDER_WIDTH,
  GAP_WIDTH,
  outerBorderRadius,
  TOTAL_PADDING,
} from "@/shared/components/avatar/IncentiveHalo";
import { Box } from "@/shared/components/box/Box";
import { type RadiusToken, useTheme } from "@/shared/components/theme/theme";

interface Props {
  /** The avatar's. */
  borderRadius: RadiusToken;
  isFeatured?: boolean;
  /** The avatar. */
  children: ReactNode;
}

/** The ring of cash rewards in one colour that stands still. It leaves the avatar in its place. */
export function IncentiveStaticHalo({ borderRadius, isFeatured = false, children }: Props) {
  const { borderRadii } = useTheme();
  return (
    <Box
      borderWidth={BORDER_WIDTH}
      borderColor={isFeatured ? "bg-fill-oxblood-solid" : "bg-brand"}
      style={{
        padding: GAP_WIDTH,
        margin: -TOTAL_PADDING,
        borderRadius: outerBorderRadius({ innerBorderRadius: borderRadii[borderRadius] }),
      }}
      testID="incentive_static_halo"
    >
      {children}
    </Box>
  );
}
