import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { useStoreTheme } from "./useStoreTheme";

export const StoreScreenStatusBar = () => (
  <FocusAwareStatusBar barStyle={useStoreTheme() === "dark" ? "light-content" : "dark-content"} />
);
