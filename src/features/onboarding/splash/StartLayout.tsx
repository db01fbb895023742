import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { PoweredBy } from "./PoweredBy";
import { StartFooter } from "./StartFooter";

interface Props {
  /** In the middle. */
  children: ReactNode;
  /** Without it all but the logo is left out of sight, and keeps its place. */
  onStart?: () => void;
  /** The user has pressed, and the next screen is on its way. */
  isStarting?: boolean;
}

const CENTER_HEIGHT = 140;

/** What the splash and the start screen have in common, so that nothing moves from the one to the other. */
export function StartLayout({ children, onStart, isStarting }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { scaledDimension } = useTextScaleSettings();
  const hidden = !onStart && { ...hideFromAccessibility(true), style: { opacity: 0 } };

  return (
    <Box flex={1} backgroundColor="bg-fill" style={{ paddingTop: top, paddingBottom: bottom }}>
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <Box marginTop="space-16" {...hidden}>
          <PoweredBy />
        </Box>
        <VStack
          flexGrow={1}
          alignItems="center"
          justifyContent="center"
          marginVertical="space-16"
          style={{ minHeight: scaledDimension(CENTER_HEIGHT) }}
        >
          {children}
        </VStack>
        <Box
          marginHorizontal="screen-margin"
          marginBottom="space-16"
          pointerEvents={onStart ? "auto" : "none"}
          {...hidden}
        >
          <StartFooter isStarting={isStarting} onStart={onStart} />
        </Box>
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
