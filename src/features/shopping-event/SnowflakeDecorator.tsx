import type { ComponentProps, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { SnowflakeOverlay } from "@/shared/components/motion/SnowflakeOverlay";
import { useShoppingEventToggles } from "./useShoppingEventToggles";

interface Props extends ComponentProps<typeof SnowflakeOverlay> {
  /** Fill their parent. They stay as they are when an event begins. */
  children: ReactNode;
}

/** Lets snow fall over its children while a shopping event wants it. */
export function SnowflakeDecorator({ children, ...snow }: Props) {
  const { backgroundAnimationEnabled } = useShoppingEventToggles();
  return (
    <>
      {children}
      {backgroundAnimationEnabled && (
        <Box
          testID="SnowflakeDecorator"
          style={StyleSheet.absoluteFill}
          overflow="hidden"
          pointerEvents="none"
        >
          <SnowflakeOverlay {...snow} />
        </Box>
      )}
    </>
  );
}
