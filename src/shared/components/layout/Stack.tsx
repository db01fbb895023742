import { Box, type BoxProps } from "@/shared/components/box/Box";

/** A row; a column with `vertical`. @noUseSignals */
export function Stack({ vertical, ...props }: BoxProps & { vertical?: boolean }) {
  return <Box flexDirection={vertical ? "column" : "row"} {...props} />;
}

/** @noUseSignals */
export function HStack(props: BoxProps) {
  return <Box flexDirection="row" {...props} />;
}

/** @noUseSignals */
export function VStack(props: BoxProps) {
  return <Box flexDirection="column" {...props} />;
}
