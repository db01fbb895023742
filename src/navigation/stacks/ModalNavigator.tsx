import { Box } from "@/shared/components/box/Box";
import { SharedStack } from "./SharedStack";
import { useDefaultStackScreenOptions } from "./useDefaultStackScreenOptions";

// Painted, so that no other colour shows while a modal opens.

/** The stack for any screen that covers the tabs. */
export const ModalNavigator = () => (
  <Box flex={1} backgroundColor="bg-fill">
    <SharedStack screenOptions={useDefaultStackScreenOptions()} />
  </Box>
);

export const InstallmentsModalNavigator = () => (
  <Box flex={1} backgroundColor="bg-fill">
    <SharedStack screenOptions={{ ...useDefaultStackScreenOptions(), headerShown: false }} />
  </Box>
);
