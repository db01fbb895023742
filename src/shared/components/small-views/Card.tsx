import { Box, type BoxProps } from "@/shared/components/box/Box";

export const DEFAULT_CARD_BORDER_RADIUS = "radius-12";

/** A framed box; each of its looks can be replaced. @noUseSignals */
export const Card = (props: BoxProps) => (
  <Box
    alignSelf="stretch"
    padding="space-16"
    borderRadius={DEFAULT_CARD_BORDER_RADIUS}
    backgroundColor="bg-fill"
    borderWidth={1}
    borderColor="border"
    {...props}
  />
);
