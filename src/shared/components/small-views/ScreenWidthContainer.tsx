import { Box, type BoxProps } from "@/shared/components/box/Box";

/** Lets a view reach the screen's sides from within the screen's margins. @noUseSignals */
export const ScreenWidthContainer = (props: BoxProps) => <Box marginHorizontal="-screen-margin" {...props} />;
