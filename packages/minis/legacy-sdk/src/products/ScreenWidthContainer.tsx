import { Box, type BoxProps } from "@app/minis-sdk";

/** Reaches over the margins of the screen around it, on both sides. */
export const ScreenWidthContainer = (props: BoxProps) => <Box marginHorizontal="-gutter" {...props} />;
