import { darkTheme, theme } from "@app/minis-sdk";
import { MiniStage } from "@app/minis-sdk/stage";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { KitViews } from "./KitViews";
import { useStageSession } from "./useStageSession";

/** What minis are written with, on a stage where the user is signed in. A new family of views adds its section. */
export default function MinisGallery() {
  const { type } = useTheme();
  const session = useStageSession();
  if (!session) return null;
  return (
    <MiniStage session={session}>
      <AppThemeProvider forceTheme={type} lightTheme={theme} darkTheme={darkTheme}>
        <KitViews />
      </AppThemeProvider>
    </MiniStage>
  );
}
