import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { AnimatedActivityBadge } from "@/shared/components/lists/AnimatedActivityBadge";
import { MINIMUM_SEARCH_INPUT_HEIGHT } from "@/shared/components/search-input/searchInputSize";
import { Touchable } from "@/shared/components/touchable/Touchable";

const PILL_HEIGHT = 32;

interface Props {
  /** Without one it is a square. */
  variant?: "pill";
  /** As wide as what it holds. */
  expandableWidth?: boolean;
  accessibilityLabel: string;
  onPress?: () => void;
  /** A dot at its corner. */
  badge?: boolean;
  style?: ReanimatedBoxProps["style"];
  children: ReactNode;
}

/** A filled button beside the search input or a header's title. */
export function HeaderAction({
  variant,
  expandableWidth = false,
  accessibilityLabel,
  onPress,
  badge = false,
  style,
  children,
}: Props) {
  const isPill = variant === "pill";
  const height = isPill ? PILL_HEIGHT : MINIMUM_SEARCH_INPUT_HEIGHT;
  return (
    <Touchable hitSlop={HIT_SLOP_5} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      <ReanimatedBox
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        backgroundColor="bg-fill-secondary"
        borderRadius={isPill ? "radius-max" : "radius-12"}
        padding={isPill ? "space-8" : "space-4"}
        style={[
          { height },
          expandableWidth ? { minWidth: height } : { width: MINIMUM_SEARCH_INPUT_HEIGHT },
          style,
        ]}
      >
        {children}
        <Box position="absolute" top={-2} right={-2}>
          <AnimatedActivityBadge size="space-12" show={badge} />
        </Box>
      </ReanimatedBox>
    </Touchable>
  );
}
