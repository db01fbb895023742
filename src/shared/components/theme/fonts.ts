import { loadAsync } from "expo-font";
import type { FontFamily } from "@/core/theme/fontOfWeight";

const files = {
  "GoodSansText-Regular": require("@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf"),
  "GoodSansText-Medium": require("@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf"),
  "GoodSansText-SemiBold": require("@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf"),
  "GoodSansText-Bold": require("@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf"),
  "GoodSansText-ExtraBold": require("@expo-google-fonts/figtree/800ExtraBold/Figtree_800ExtraBold.ttf"),
} satisfies Record<FontFamily, unknown>;

/** Text drawn before this has finished shows in the system's font. */
export const loadFonts = () => loadAsync(files);
