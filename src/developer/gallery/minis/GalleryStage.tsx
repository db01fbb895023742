import { Box, darkTheme, theme } from "@app/minis-sdk";
import { MiniStage, type MiniStageProps } from "@app/minis-sdk/stage";
import type { ComponentType, ReactNode } from "react";
import { ScrollView } from "react-native";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { useStageSession } from "./useStageSession";

interface Props {
  /** Scrolls with the views. */
  above: ReactNode;
  /** Default that of the current SDK. */
  Stage?: ComponentType<Pick<MiniStageProps, "session" | "theme" | "children">>;
  children: ReactNode;
}

/** A page of views for minis, on a stage where the user is signed in. */
export function GalleryStage({ above, Stage = MiniStage, children }: Props) {
  const { type } = useTheme();
  const session = useStageSession();
  if (!session) return null;
  return (
    // Sheets end above the tab bar, like the page.
    <Box flex={1}>
      <Stage session={session} theme={type === "dark" ? darkTheme : theme}>
        <ScrollView>
          <AppThemeProvider forceTheme={type}>{above}</AppThemeProvider>
          {children}
        </ScrollView>
      </Stage>
    </Box>
  );
}
