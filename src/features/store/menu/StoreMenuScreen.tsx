import { useRoute } from "@react-navigation/native";
import { StoreColorsProvider } from "@/features/store/colors/StoreColorsProvider";
import { StoreScreenStatusBar } from "@/features/store/colors/StoreScreenStatusBar";
import { StoreThemeProvider } from "@/features/store/colors/StoreThemeProvider";
import { DynamicStoreMenu } from "./DynamicStoreMenu";

/** All that a store has to offer beside its products, in the store's own look. */
export function StoreMenuScreen() {
  const { rezeId } = useRoute().params as { rezeId: string };
  return (
    <StoreColorsProvider rezeId={rezeId}>
      <StoreThemeProvider>
        <DynamicStoreMenu rezeId={rezeId} />
        <StoreScreenStatusBar />
      </StoreThemeProvider>
    </StoreColorsProvider>
  );
}
