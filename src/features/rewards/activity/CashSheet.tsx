import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { GradientBackground } from "@/shared/components/gradient/GradientBackground";
import { ICON_SIZES } from "@/shared/components/icons/sizes";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";

interface Props {
  dismiss: () => void;
  closeTestID?: string;
  children: ReactNode;
}

const sheen = {
  colors: ["rgba(255, 255, 255, 0.3)", "rgba(255, 255, 255, 0)"],
  locations: [0, 0.8],
} as const;

/** The frame of all sheets about the user's cash, in its colour. */
export const CashSheet = ({ dismiss, closeTestID, children }: Props) => (
  <ScrollView bounces={false} style={{ flexGrow: 0 }}>
    <GradientBackground backgroundColor="bg-fill-brand" overlay={sheen} />
    <Box position="absolute" top={20} right={20} zIndex={1}>
      <SheetCloseButton
        blur
        variant="overlay"
        touchDiameter={ICON_SIZES.xxl}
        testID={closeTestID}
        onClose={dismiss}
      />
    </Box>
    <Box paddingTop="space-48" paddingBottom="space-32">
      {children}
    </Box>
  </ScrollView>
);
