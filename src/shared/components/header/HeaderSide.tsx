import { Box, type BoxProps } from "@/shared/components/box/Box";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";

/** What stands at one end of a header. */
export const HeaderSide = (props: BoxProps) => (
  <Box height={HEADER_HEIGHT} flexDirection="row" alignItems="center" gap="space-8" {...props} />
);
