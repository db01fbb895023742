import type { ReactNode } from "react";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { useStoreScreenColors } from "./context";
import { useStoreTheme } from "./useStoreTheme";

/** Whatever the app around it looks like. */
export const StoreThemeProvider = ({ children }: { children: ReactNode }) => (
  <AppThemeProvider
    forceTheme={useStoreTheme()}
    ground={useStoreScreenColors().adjustedBackgroundColor.value}
  >
    {children}
  </AppThemeProvider>
);
