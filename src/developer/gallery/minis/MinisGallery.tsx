import { Box, darkTheme, theme } from "@app/minis-sdk";
import { MiniStage } from "@app/minis-sdk/stage";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { CardViews } from "./CardViews";
import { ChoiceViews } from "./ChoiceViews";
import { KitViews } from "./KitViews";
import { ProductViews } from "./ProductViews";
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
      <MiniStage session={session} theme={type === "dark" ? darkTheme : theme}>
        <ScrollView>
          <AppThemeProvider forceTheme={type}>{above}</AppThemeProvider>
          <KitViews />
          <ChoiceViews />
          <CardViews />
          <ProductViews />
          <SheetViews />
        </ScrollView>
      </MiniStage>
    </Box>
  );
}
