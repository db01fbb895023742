import { Box, type BoxProps } from "@/shared/components/box/Box";

/** Keeps a screen's content off its sides. @noUseSignals */
export const ContentMarginContainer = (props: BoxProps) => (
  <Box marginHorizontal="screen-margin" {...props} />
);
