import { memo, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import type { RadiusToken, SpacingToken } from "@/shared/components/theme/theme";

interface Props {
  /** From the corner. Default: what suits the radius. */
  iconPadding?: SpacingToken;
  /** Of the picture below; default "radius-12". */
  imageBorderRadius?: RadiusToken;
  topRightOverlayAction?: ReactNode;
  bottomRightOverlayAction?: ReactNode;
}

/** Buttons in the right corners of a store's card. Presses beside them reach the card. */
export const MerchantCardOverlay = memo(function MerchantCardOverlay({
  imageBorderRadius = "radius-12",
  iconPadding = imageBorderRadius === "radius-16" ? "space-16" : "space-12",
  topRightOverlayAction,
  bottomRightOverlayAction,
}: Props) {
  if (!topRightOverlayAction && !bottomRightOverlayAction) return null;
  return (
    <Box
      testID="merchant-card-overlay"
      zIndex={9}
      padding={iconPadding}
      alignItems="flex-end"
      justifyContent="space-between"
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      <Box>{topRightOverlayAction}</Box>
      <Box>{bottomRightOverlayAction}</Box>
    </Box>
  );
});
