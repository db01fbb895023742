import type { ReactNode } from "react";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { useStoreTheme } from "./useStoreTheme";

/** Whatever the app around it looks like. */
export const StoreThemeProvider = ({ children }: { children: ReactNode }) => (
  <AppThemeProvider forceTheme={useStoreTheme()}>{children}</AppThemeProvider>
);
