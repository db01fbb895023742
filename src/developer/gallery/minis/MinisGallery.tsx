import { Box, darkTheme, theme } from "@app/minis-sdk";
import { MiniStage } from "@app/minis-sdk/stage";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { ChoiceViews } from "./ChoiceViews";
import { DeviceViews } from "./DeviceViews";
import { KitViews } from "./KitViews";
import { SheetViews } from "./SheetViews";
import { useStageSession } from "./useStageSession";

/**
 * What minis are written with, on a stage where the user is signed in. A new family of views adds its section.
 * `above` scrolls with them.
 */
export default function MinisGallery({ above }: { above: ReactNode }) {
  const { type } = useTheme();
  const session = useStageSession();
  if (!session) return null;
  return (
    // Sheets end above the tab bar, like the page.
    <Box flex={1}>
      <MiniStage
        session={session}
        theme={type === "dark" ? darkTheme : theme}
        miniName="Sample"
        permissions={["CAMERA", "GALLERY"]}
      >
        <ScrollView>
          <AppThemeProvider forceTheme={type}>{above}</AppThemeProvider>
          <KitViews />
          <ChoiceViews />
          <SheetViews />
          <DeviceViews />
        </ScrollView>
      </MiniStage>
    </Box>
  );
}
